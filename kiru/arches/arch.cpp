/*
 * Lines up the teeth of one jaw along an arch wire shape, draws them, and finds and moves what the
 * mouse is over. The shape's points go through a matrix made of the position, rotation and scale
 * in data to give the curve, and LineUpTeeth lays the tooth segments on it with the gaps from
 * data. Curve and segments are worked out anew at each call, so a change of data shows at the next
 * one.
 */
#include "kiru/arches/arch.h"

#include "kiru/arches/casearches.h"
#include "kiru/brackets/casebrackets.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "kiru/math/transforms.h"
#include "kiru/measurements/casemeasurements.h"
#include "kiru/measurements/figure.h"
#include "kiru/opengl/drawvertex.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/utils/stringutils.h"

#include <algorithm>

namespace Kiru::Arches
{

namespace
{

// Only dragging is held to it; SetGap takes any value.
constexpr float LargestGap = 10;

bool IsOverLine(Math::Point mouse, Math::Point a, Math::Point b)
{
    constexpr float Slack = 0.01f;
    mouse.z = a.z = b.z = 0;
    const float length = a.Distance(b);
    const float along = (mouse - a).Dot(b - a);
    // The cross product is the distance from the line times the length, so both sides carry the
    // length: at a length of 2 with the mouse 0.005 aside, 0.01 is less than 0.02 and hits. A
    // segment seen end-on has length 0 and is never hit, since the comparison is strict.
    return along >= 0 && along <= length * length && std::abs((b - a).Cross(mouse - a).z) < Slack * length;
}

Polyline Place(std::vector<Math::Point> points, const Math::Matrix& matrix)
{
    for (Math::Point& p : points)
        p = p * matrix;
    return Polyline(std::move(points));
}

} // namespace

void ArchShape::Draw(const Arch* pArch, float fHeight) const
{
    const Math::Matrix matrix = pArch->GetMatrix();
    // Half goes below the curve and half above, before the matrix, so the band turns and scales
    // with the arch.
    const Math::Vector up(0, 0, fHeight / 2);
    glBegin(GL_QUAD_STRIP);
    for (const Math::Point& p : points_) {
        OpenGL::DrawVertex((p - up) * matrix);
        OpenGL::DrawVertex((p + up) * matrix);
    }
    glEnd();
    // From above the band is not seen.
    glBegin(GL_LINE_STRIP);
    for (const Math::Point& p : points_)
        OpenGL::DrawVertex(p * matrix);
    glEnd();
}

void ArchShape::DrawEndMarkers(const Arch* pArch) const
{
    // The marker distances are measured on the placed curve, so after scaling.
    const Polyline curve = Place(points_, pArch->GetMatrix());
    glPointSize(7);
    glBegin(GL_POINTS);
    for (const auto& marker : {curve.GetPointAt(pArch->data.fStartDistance),
                               curve.GetReversed().GetPointAt(pArch->data.fEndDistance)}) {
        if (marker)
            OpenGL::DrawVertex(*marker);
    }
    glEnd();
}

Arch::Arch(Geometry::Geometry& document, bool bUpper) : document_(document), bUpper_(bUpper)
{
    Reset();
}

// The list of shapes stays, but the choice goes back to the first.
void Arch::Reset()
{
    data = {};
    data.position.z = bUpper_ ? 3 : 0;
}

void Arch::SetCurrentShape(uint32_t nShape)
{
    if (nShape < vShapes.size())
        data.nShape = nShape;
}

Polyline Arch::GetCurve() const
{
    return GetCurrentShape() ? Place(GetCurrentShape()->GetPoints(), GetMatrix()) : Polyline({});
}

ToothSegments Arch::GetToothSegments() const
{
    return LineUpTeeth(document_, GetSides(), GetCurve(), data.fMidlineShift, [this](uint32_t id) {
        return ToothRoom{GetParameter(id), 0};
    });
}

float Arch::GetTotalToothWidth() const
{
    double hundredths = 0;
    // Adds up whole hundredths: 8.456 and 7.124 count as 846 and 712, which makes 15.58. Teeth
    // without a measured width are passed over.
    for (uint32_t id = bUpper_ ? 0 : 16; GetSides().Has(id); ++id) {
        if (const Measurements::Measurement* pWidth = document_.GetMeasurements().FindDistance(id))
            hundredths += std::floor(pWidth->GetValue() * 100.0 + 0.5);
    }
    return static_cast<float>(hundredths * 0.01);
}

std::wstring Arch::GetToothName(uint32_t id) const
{
    // With eight teeth on a side, id 10 gives 10 * (1 + 1) + 2 + 1 = 23.
    return GetSides().Has(id) ? std::to_wstring(10 * (id / TeethOfSide + 1) + id % TeethOfSide + 1) : L"";
}

// The id must belong to this jaw: one of the other would land among the gaps of the right side.
// The third tooth on the left gets place 2, the third on the right TeethOfSide + 2.
size_t Arch::GetGapPlace(uint32_t id) const
{
    return id % TeethOfSide + (id / TeethOfSide == GetSides().nLeftStart / TeethOfSide ? 0 : TeethOfSide);
}

float Arch::GetParameter(uint32_t id) const
{
    return GetSides().Has(id) ? data.gaps[GetGapPlace(id)] : 0;
}

void Arch::SetGap(uint32_t id, float fValue)
{
    if (GetSides().Has(id))
        data.gaps[GetGapPlace(id)] = fValue;
}

void Arch::SetParameter(uint32_t id, float fValue, History::HistorySet* pSet)
{
    // The command goes in before the change, while data still holds what undo has to bring back.
    if (pSet)
        pSet->Add(std::make_unique<HistoryCommandArch>(pSet, &document_, this));
    SetGap(id, fValue);
}

Math::Matrix& Arch::GetPlacementMatrix(Math::Matrix& out) const
{
    return out = Product(Translation(data.position), RotateZFirst(data.rotation));
}

Math::Matrix& Arch::GetScaleMatrix(Math::Matrix& out) const
{
    out.SetIdentity();
    out.Scale(data.scale.x, data.scale.y, data.scale.z);
    return out;
}

Math::Matrix Arch::GetMatrix() const
{
    Math::Matrix placement, scale;
    return Product(GetPlacementMatrix(placement), GetScaleMatrix(scale));
}

Math::Matrix& Arch::GetToothFrame(Math::Matrix& out, const Math::Point& a, const Math::Point& b) const
{
    const Math::Matrix matrix = GetMatrix();
    // Taking away the mapped origin leaves only a direction. At position (0, -20, 3), without
    // rotation or scaling, this is (0, -20, 4) - (0, -20, 3) = (0, 0, 1).
    return out = MakeSegmentFrame(a, b, Math::Point(0, 0, 1) * matrix - Math::Point() * matrix);
}

uint32_t Arch::Pick(float x, float y, const Math::Matrix& view) const
{
    if (data.bLocked)
        return NothingPicked;
    // Seen from the side the two halves cover each other; then the left one is taken.
    const ToothSegments segments = data.bShowTeeth ? GetToothSegments() : ToothSegments();
    // Teeth are tried before the curve, which lies so close to them that it could take the hit
    // instead.
    for (uint32_t id : {GetSides().nLeftStart, GetSides().nRightStart}) {
        do {
            const auto found = segments.find(id);
            if (found != segments.end() &&
                IsOverLine({x, y, 0}, found->second.first * view, found->second.second * view))
                return id;
        } while (NextToothSlot(id));
    }
    const Polyline curve = GetCurve();
    const std::vector<Math::Point>& points = curve.GetPoints();
    for (size_t i = 1; i < points.size(); ++i) {
        if (IsOverLine({x, y, 0}, points[i - 1] * view, points[i] * view))
            return CurvePicked;
    }
    return NothingPicked;
}

// The delta is in the frame of the jaw, like the position and the segments it is compared with.
void Arch::MovePoint(uint32_t nElement, const Math::Vector& delta, bool bRecord)
{
    if (bRecord) {
        // A change of the current arch goes into the same set as the move, so one undo takes back
        // both.
        auto pSet = std::make_unique<History::HistorySet>();
        pSet->Add(std::make_unique<HistoryCommandArch>(pSet.get(), &document_, this));
        if (nElement == CurvePicked)
            document_.GetArches().SetCurrentArch(this, pSet.get());
        History::HistoryStack::Instance()->AddSet(std::move(pSet));
    }
    if (nElement == CurvePicked) {
        data.position += delta;
        document_.GetBrackets().RecalculateBracketsCollisions(false, false, nullptr);
        document_.ObjectAppearanceChanged();
        document_.ObjectRedraw();
        return;
    }
    const ToothSegments segments = GetToothSegments();
    if (const auto found = segments.find(nElement); found != segments.end()) {
        const Math::Vector leftwards = found->second.first - found->second.second;
        const bool bLeftSide = GetGapPlace(nElement) < TeethOfSide;
        const bool bOutwards = delta.Dot(bLeftSide ? leftwards : -leftwards) > 0;
        // The direction only decides between growing and shrinking; the amount is delta's whole
        // length. A gap of 9.5 dragged outwards by 1 stops at 10, and one of 0.5 dragged inwards
        // by 1 stops at 0.
        const auto way = static_cast<float>(delta.Length());
        const float gap = GetParameter(nElement);
        SetGap(nElement, bOutwards ? std::min(gap + way, LargestGap) : std::max(gap - way, 0.0f));
    }
    document_.ObjectAppearanceChanged();
    document_.ObjectChanged();
}

void Arch::Draw() const
{
    if (!GetCurrentShape())
        return;
    glDisable(GL_LIGHTING);
    // Without the depth test, parts behind other objects are drawn too, at alpha 0.3; the second
    // pass paints the visible ones fully over them. Depth testing is on afterwards, and lighting
    // stays off.
    glDisable(GL_DEPTH_TEST);
    DrawPass(0.3f);
    glEnable(GL_DEPTH_TEST);
    DrawPass(1);
}

// Needs a current shape, which Draw checks.
void Arch::DrawPass(float alpha) const
{
    const int nEntry = bUpper_ ? 2 : 4;
    Measurements::GetPen(nEntry, nEntry).Use(alpha);
    GetCurrentShape()->Draw(this, 0.4f);
    GetCurrentShape()->DrawEndMarkers(this);
    if (!data.bShowTeeth)
        return;
    for (const auto& [id, ends] : GetToothSegments())
        DrawTooth(id, ends.first, ends.second, alpha);
}

// A label mode beyond WidthLabels leaves out the text.
void Arch::DrawTooth(uint32_t id, const Math::Point& a, const Math::Point& b, float alpha) const
{
    const ApplicationSettings* pSettings = ApplicationSettings::GetInstance();
    const int nEntry = bUpper_ ? 3 : 5;
    const Geometry::Colour colour = pSettings->GetColor(nEntry);
    glColor4f(colour.r, colour.g, colour.b, alpha);
    OpenGL::DrawLine(a, b);
    Measurements::DrawEndPlates(a, b, true, true, static_cast<float>(pSettings->GetPlaneSize(nEntry)));

    // Texts are painted over all, so once is enough.
    if (alpha < 1 || data.nLabelMode > ArchData::WidthLabels)
        return;
    const float width = document_.GetMeasurements().FindDistance(id)->GetValue();
    Math::Plane upright;
    // The plane holds the segment and the z direction, so its normal is level and square to the
    // tooth; the label stands off the middle along it.
    upright.SetFromPoints(a, b, b + Math::Vector(0, 0, 1));
    OpenGL::DrawTextLabel((a + b) / 2 + upright.vNormal * 2,
                          data.nLabelMode == ArchData::NumberLabels ? GetToothName(id)
                                                                    : StringUtils::NumberToWString(width, 2),
                          colour.GetRGBA() & 0xFFFFFF, &document_);
}

} // namespace Kiru::Arches

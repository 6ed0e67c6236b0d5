/*
 * Derives coordinate frames for a tooth from the points marked on it, and uses frames to pick,
 * draw and test positions. Two methods return a frame, one for the tooth as it stands and one
 * carried through a world matrix. The others hit-test the bracket points, draw the axis between
 * the two reference points, follow that axis into the faces, or tell whether the bracket has left
 * the tooth sideways or over its edge. Apart from SelectBracketFaces, which starts a new section,
 * they change no members.
 */
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/math/transforms.h"
#include "kiru/opengl/drawvertex.h"
#include "kiru/opengl/glcontext.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/surface/facesearch.h"

namespace Kiru::Brackets
{

namespace
{

constexpr int AxisColour = 22;

} // namespace

// In the lower jaw fSign reverses both z and width. The two minus signs cancel in their cross
// product, so y is the same in both jaws and the frame is turned half round about y, not mirrored.
Math::Matrix ToothBracket::GetToothFrame(bool bFromWidthPoints, float fBackOffset, float fFrontOffset) const
{
    if (!HasReferencePoints())
        return {};
    const float fSign = IsLowerJaw() ? -1 : 1;
    const Math::Vector z = GetUnit(GetReferencePoint(0) - GetReferencePoint(1)) * fSign;
    const Math::Point a = GetSidePoint(0), b = GetSidePoint(1);
    const Math::Vector along = GetUnit(b - a);
    const Math::Vector width = along * fSign;
    const Math::Vector y = z.Cross(width);
    // The offsets lengthen the span between the side points at its two ends, and the origin is the
    // middle of that span: 1 at the back and 3 at the front shift it by 1 towards b. Crossing
    // width with y gives z without its part along width, so this frame is square to the width even
    // where the reference axis leans.
    if (bFromWidthPoints)
        return IntoFrame((a - along * fBackOffset + (b + along * fFrontOffset)) * 0.5f, y, width.Cross(y));
    return IntoFrame(IsFrontTooth() ? GetBracketPoint(1) : (GetBracketPoint(1) + GetBracketPoint(2)) * 0.5f,
                     y, z);
}

Math::Matrix ToothBracket::GetToothWorldFrame(const Math::Matrix& world) const
{
    const Math::Point centre = (GetSidePoint(1) + GetSidePoint(0)) * 0.5f;
    const Math::Vector up = GetReferencePoint(0) - GetReferencePoint(1);
    const Math::Vector y = up.Cross(GetToothMeasurementPoint(0) - GetToothMeasurementPoint(1));
    // Directions go through the matrix as the difference of two points, so that the translation in
    // world drops out.
    const Math::Point origin = centre * world;
    return IntoFrame(origin, (centre + GetUnit(y)) * world - origin, (centre + GetUnit(up)) * world - origin);
}

int ToothBracket::PickBracketPoint(float x, float y, const Math::Matrix& view) const
{
    for (uint32_t i = 0; i < 4; ++i) {
        if (!data.bracketPointsSet[i])
            continue;
        Math::Matrix place;
        bool bVisible = true;
        if (pOwner)
            pOwner->GetObjectMatrixAndVisibility(place, data.bracketPoints[i].nObjectId, bVisible);
        const Math::Point shown = GetBracketPoint(i) * place * view;
        // Depth is left out of the comparison. Where two points lie under the mouse, the lower
        // index wins, not the nearer point.
        if (Math::Point(shown.x, shown.y, 0).IsNear({x, y, 0}, 0.01))
            return static_cast<int>(i);
    }
    return -1;
}

void ToothBracket::DrawAxis(const Math::Matrix& m) const
{
    if (!HasReferencePoints())
        return;
    const Geometry::Colour colour = ApplicationSettings::GetInstance()->GetColor(AxisColour);
    // These groups hold what is changed below: enable switches, line width, current colour and
    // blend function. Every path from here must reach the pop, or the attribute stack grows with
    // each call.
    glPushAttrib(GL_ENABLE_BIT | GL_LINE_BIT | GL_CURRENT_BIT | GL_COLOR_BUFFER_BIT);
    glDisable(GL_LIGHTING);
    glEnable(GL_BLEND);
    glBlendFunc(GL_SRC_ALPHA, GL_ONE_MINUS_SRC_ALPHA);
    glLineWidth(3);
    // What is inside the tooth shines through.
    for (const bool bInFront : {false, true}) {
        bInFront ? glEnable(GL_DEPTH_TEST) : glDisable(GL_DEPTH_TEST);
        OpenGL::GLContext::Instance()->SetColor(colour.r, colour.g, colour.b, bInFront ? 1.0f : 0.5f);
        OpenGL::DrawLine(GetReferencePoint(0) * m, GetReferencePoint(1) * m);
    }
    glPopAttrib();
}

void ToothBracket::SelectBracketFaces()
{
    section = {};
    section.region = GetCrownRegion(data);
    data.axisPoints = data.referencePoints;
    bFitted_ = true;
}

std::optional<Math::GeometryObjectPoint>
ToothBracket::IntersectAxisWithFaces(Geometry::GeometryObject* pTooth) const
{
    if (!pTooth)
        return {};
    const Math::Point above = GetReferencePoint(1);
    const Math::Vector inwards = GetUnit(GetReferencePoint(0) - above);
    const Math::Vector across = GetPerpendicular(inwards);
    // All faces: the axis may pass those of the section by. The crown ends at the gum line.
    float fDepth = above.Distance(GetReferencePoint(0));
    Geometry::PickHit hit;
    // The ray is the z axis of this frame, hence 0, 0 for x and y, and any perpendicular will do
    // for across. The condition on z drops places behind reference point 1.
    if (!Geometry::PickFace(pTooth->GetFaceHierarchy(), pTooth->vecVertices, pTooth->vecFaces, 0, 0,
                            IntoFrame(above, GetUnit(across), inwards), fDepth, hit,
                            [](const Math::Point& p) { return p.z >= 0; }))
        return {};
    return Math::GeometryObjectPoint{hit.ptPosition, static_cast<uint32_t>(pTooth->typeCode), hit.nFace};
}

bool ToothBracket::StandsBesideTooth() const
{
    // In millimetres. Marks are never quite at the ends.
    constexpr double Beyond = 1;
    const Math::Point a = GetToothMeasurementPoint(0), b = GetToothMeasurementPoint(1),
                      place = Math::Point() * GetCatalogPointFrame();
    // Only the offset along the line through the marks counts, not one across it. With marks 8
    // apart, the bracket is beside the tooth when it is more than 4 + 1 = 5 from their middle.
    return std::abs((place - (a + b) * 0.5f).Dot(GetUnit(b - a))) > a.Distance(b) / 2 + Beyond;
}

bool ToothBracket::StandsOverEdge() const
{
    if (!HasReferencePoints())
        return false;
    constexpr double Below = 1;
    const Math::Point edge = GetBitingEdge(), place = Math::Point() * GetCatalogPointFrame();
    const Math::Vector toEdge =
        GetUnit(edge - (GetFirstBracketPoint() + GetBracketPointForFrontTooth()) * 0.5f);
    // The signed distance past the edge. A place 0.6 short of it gives -0.6 and already counts as
    // over; one 3 short gives -3 and doesn't.
    return (place - edge).Dot(toEdge) > -Below;
}

} // namespace Kiru::Brackets

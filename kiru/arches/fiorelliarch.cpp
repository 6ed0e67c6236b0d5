/*
 * Lays the teeth of a design along its two curves and gives their gaps, strippings, frames and
 * markers. Each side in toothPairs has two points per tooth, inner end first, counted outwards
 * from the midline: tooth k is at 2k and 2k + 1, and two points that nearly coincide stand for a
 * missing tooth. CalculateArches turns curves, pairs and records into segments_ with the same
 * layout. It has to run after a change to any of these, as the setters here do; Assign copies the
 * finished segments instead.
 */
#include "kiru/arches/fiorelliarch.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historyset.h"
#include "kiru/measurements/figure.h"
#include "kiru/opengl/drawvertex.h"
#include "kiru/opengl/markers.h"
#include "kiru/settings/applicationsettings.h"

#include <algorithm>

namespace Kiru::Arches
{

namespace
{

using Points = std::vector<Math::Point>;

constexpr float SamePoint = 0.01f;
constexpr uint32_t NoTooth = Geometry::GeometryObjectTypes::NoTooth;

/// The tooth whose two points begin at k.
bool IsPresent(const Points& pairs, size_t k)
{
    // A pair beyond the end of the list counts as missing, so callers may ask for a tooth that a
    // shorter side does not have.
    return k + 1 < pairs.size() && pairs[k].Distance(pairs[k + 1]) >= SamePoint;
}

uint32_t GetToothIndex(uint32_t bracketToothCode)
{
    const bool bLower = bracketToothCode >= 256;
    const uint32_t nNumber = bracketToothCode - (bLower ? 256 : 0);
    // Code 23 gives quadrant 1 and place 2; code 287 is 256 + 31 and gives quadrant 2 and place 0.
    // A digit of 0 wraps round to a huge unsigned number, which the tests below refuse. They also
    // refuse an eighth tooth, and a quadrant that does not fit the jaw, such as 31 without the
    // 256.
    const uint32_t nQuadrant = nNumber / 10 - 1, nPlace = nNumber % 10 - 1;
    return nQuadrant < 4 && nPlace < 7 && bLower == (nQuadrant >= 2) ? nQuadrant * TeethOfSide + nPlace
                                                                     : NoTooth;
}

/// Outwards along the way, from the foot of the point.
Points PlaceSide(const Polyline& way, const Math::Point& from, const Points& pairs,
                 const FiorelliArchToothParameters& record, uint32_t nFirstId)
{
    Points segments;
    std::optional<double> distance = way.FindFoot(from);
    for (uint32_t k = 0; k + 1 < pairs.size(); k += 2) {
        if (!IsPresent(pairs, k)) {
            // Two equal points hold the place of the missing tooth, so later teeth keep their
            // index. The distance does not advance, so the next tooth closes the space.
            segments.resize(segments.size() + 2);
            continue;
        }
        if (!distance)
            break;
        const ToothRoom room = record.GetRoom(nFirstId + k / 2);
        // The distance runs on from tooth to tooth. From 10, with a gap of 0.5, a width of 8 and
        // an extra of 0.2, the tooth lies from 10.5 to 18.7, and the next gap starts there.
        const auto start = way.GetPointAt(*distance += room.fGap);
        const auto end = way.GetPointAt(*distance += pairs[k].Distance(pairs[k + 1]) + room.fExtra);
        // Where the curve gives no point, the remaining teeth are left out, and IsPresent takes
        // them as missing.
        if (!start || !end)
            break;
        segments.insert(segments.end(), {*start, *end});
    }
    return segments;
}

/// The inner end of the first tooth that is there; the origin when none is.
Math::Point GetMidlinePoint(const Points& pairs)
{
    for (size_t k = 0; k < pairs.size(); k += 2) {
        if (IsPresent(pairs, k))
            return pairs[k];
    }
    return {};
}

/// Between the hindmost teeth that both jaws have on one side.
Math::Point GetBackPoint(const Points& upper, const Points& lower)
{
    // Goes from the seventh tooth down to the second. The first is not tried, and the origin is
    // returned if no pair matches.
    for (size_t k = 12; k > 0; k -= 2) {
        if (IsPresent(upper, k) && IsPresent(lower, k))
            return (upper[k] + lower[k]) / 2;
    }
    return {};
}

void DrawPairs(const Points& pairs, const Math::Matrix& jaw, float alpha)
{
    for (size_t k = 0; k < pairs.size(); k += 2) {
        if (!IsPresent(pairs, k))
            continue;
        // The canine and the first molar, which are also told by their corners.
        const bool bHighlighted = k == 4 || k == 10;
        const Geometry::Colour colour = ApplicationSettings::GetInstance()->GetColor(bHighlighted ? 26 : 25);
        glColor4f(colour.r, colour.g, colour.b, alpha);
        OpenGL::DrawSphere(pairs[k] * jaw, bHighlighted ? 0.45f : 0.35f, bHighlighted ? 3 : 10);
        // Teeth in contact share a point, which the next tooth draws as its inner end; the outer
        // end gets its own sphere only at a gap or at the end of the list.
        if (k + 2 >= pairs.size() || pairs[k + 1].Distance(pairs[k + 2]) >= SamePoint)
            OpenGL::DrawSphere(pairs[k + 1] * jaw, 0.35f, 10);
    }
}

} // namespace

void FiorelliArch::Assign(const FiorelliArch& other)
{
    // A new member has to be added here by hand. document_ is left out, so the design stays with
    // its own document.
    vUpperCurve = other.vUpperCurve;
    vLowerCurve = other.vLowerCurve;
    toothPairs = other.toothPairs;
    parameters = other.parameters;
    segments_ = other.segments_;
}

bool FiorelliArch::IsCalculated() const
{
    // Looks at the loaded pairs, not at segments_. All four sides must have points, which lets
    // GetOcclusalPlane read their first elements.
    return std::ranges::none_of(toothPairs, &Points::empty);
}

void FiorelliArch::CalculateArches()
{
    for (const bool bUpper : {true, false}) {
        const Polyline curve(bUpper ? vUpperCurve : vLowerCurve);
        const FiorelliArchToothParameters& record = bUpper ? parameters.upper : parameters.lower;
        const Side right = bUpper ? UpperRight : LowerRight, left = bUpper ? UpperLeft : LowerLeft;
        // The right side has to come first: the left one starts from the inner end of the first
        // right tooth as just laid, so the gap of the first left tooth is the one at the midline.
        // The curves run from right to left, hence the reversed one for walking outwards on the
        // right.
        segments_[right] = PlaceSide(curve.GetReversed(), GetMidlinePoint(toothPairs[right]),
                                     toothPairs[right], record, record.sides.nRightStart);
        segments_[left] = PlaceSide(curve, GetMidlinePoint(segments_[right]), toothPairs[left], record,
                                    record.sides.nLeftStart);
    }
}

void FiorelliArch::Record(History::HistorySet* pSet)
{
    if (pSet)
        pSet->Add(std::make_unique<HistoryCommandFiorelliArch>(pSet, &document_, this));
}

float FiorelliArch::GetStripping(uint32_t toothCode, int nSide) const
{
    const uint32_t id = document_.GetToothSlot(toothCode);
    return (UpperSides.Has(id) ? parameters.upper : parameters.lower).GetStripping(id, nSide);
}

void FiorelliArch::SetStripping(uint32_t toothCode, int nSide, float fValue, History::HistorySet* pSet)
{
    Record(pSet);
    const uint32_t id = document_.GetToothSlot(toothCode);
    (UpperSides.Has(id) ? parameters.upper : parameters.lower).SetStripping(id, nSide, fValue);
    // The room of each tooth comes from the record, so segments_ would be out of date without
    // this.
    CalculateArches();
}

float FiorelliArch::GetToothGap(uint32_t bracketToothCode) const
{
    const uint32_t id = GetToothIndex(bracketToothCode);
    return (UpperSides.Has(id) ? parameters.upper : parameters.lower).GetGap(id);
}

void FiorelliArch::SetToothGap(uint32_t bracketToothCode, float fValue, History::HistorySet* pSet)
{
    Record(pSet);
    const uint32_t id = GetToothIndex(bracketToothCode);
    (UpperSides.Has(id) ? parameters.upper : parameters.lower).SetGap(id, fValue);
    CalculateArches();
}

Math::Matrix& FiorelliArch::GetBracketToothFrame(Math::Matrix& out, uint32_t bracketToothCode,
                                                 const Math::Plane& occlusal,
                                                 const ToothPoints& segments) const
{
    // The index counts the lower left side before the lower right. Index 2 * TeethOfSide + 3 is
    // thus the fourth lower left tooth, with its points at 6 and 7. Wherever no tooth is found,
    // the identity stays as the answer.
    constexpr Side SideOfQuadrant[] = {UpperRight, UpperLeft, LowerLeft, LowerRight};
    out.SetIdentity();
    const uint32_t id = GetToothIndex(bracketToothCode);
    if (!IsCalculated() || id == NoTooth)
        return out;
    const Points& side = segments[SideOfQuadrant[id / TeethOfSide]];
    if (const size_t k = 2 * (id % TeethOfSide); IsPresent(side, k))
        out = MakeSegmentFrame(side[k], side[k + 1], occlusal.vNormal);
    return out;
}

void FiorelliArch::GetOcclusalPlane(Math::Plane& out) const
{
    if (IsCalculated()) {
        out.SetFromPoints((toothPairs[UpperRight][0] + toothPairs[LowerLeft][0]) / 2,
                          GetBackPoint(toothPairs[UpperLeft], toothPairs[LowerLeft]),
                          GetBackPoint(toothPairs[UpperRight], toothPairs[LowerRight]));
    }
}

uint32_t FiorelliArch::PickBracket(float x, float y, const Math::Matrix& view) const
{
    const uint32_t id = PickBracketOnRecord(parameters.upper, document_, x, y, view);
    return id != NothingPicked ? id : PickBracketOnRecord(parameters.lower, document_, x, y, view);
}

void FiorelliArch::Draw(bool bUpper, const Math::Matrix& jaw) const
{
    const int nEntry = bUpper ? 23 : 24;
    // A faint pass through everything, then a solid one with the depth test. Lighting changes
    // within each pass, as the line is drawn without it and the spheres with it. The spheres show
    // the loaded pairs, not the laid segments.
    for (const bool bThrough : {true, false}) {
        const float alpha = bThrough ? 0.3f : 1;
        bThrough ? glDisable(GL_DEPTH_TEST) : glEnable(GL_DEPTH_TEST);
        glDisable(GL_LIGHTING);
        Measurements::GetPen(nEntry, nEntry).Use(alpha);
        glBegin(GL_LINE_STRIP);
        for (const Math::Point& p : bUpper ? vUpperCurve : vLowerCurve)
            OpenGL::DrawVertex(p * jaw);
        glEnd();
        glEnable(GL_LIGHTING);
        DrawPairs(toothPairs[bUpper ? UpperRight : LowerRight], jaw, alpha);
        DrawPairs(toothPairs[bUpper ? UpperLeft : LowerLeft], jaw, alpha);
        DrawBracketMarkers(bUpper ? parameters.upper : parameters.lower, document_, bThrough ? 0.4f : 1);
    }
}

} // namespace Kiru::Arches

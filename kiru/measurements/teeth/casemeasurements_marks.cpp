/*
 * Collects the marked teeth of a jaw, finds where teeth are or should be, and reports marks that
 * look doubtful. GetMarkedTeeth turns width and bracket points into world positions.
 * FindMarkDoubts takes its list for each jaw and compares tooth with tooth, then marks with the
 * surface, then the arch measurements with the teeth. Two searches keep their results: the crowns
 * of each jaw, until its vertex count or matrix changes, and the gum line check of each tooth,
 * until its faces, size or points change.
 */
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/contours/spatial.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/jawcodes.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/geometryjob/keptscan.h"
#include "kiru/measurements/casemeasurements.h"
#include "kiru/measurements/teeth/crownplaces.h"
#include "kiru/measurements/teeth/gumline.h"
#include "kiru/measurements/teeth/toothpairs.h"

namespace Kiru::Measurements
{

using Math::Point;

namespace
{

// True if the jaw has surface beyond the place in the biting direction, within fRadius of the
// vertical line through it. Upper teeth bite downwards, so there a smaller z counts, and for the
// lower jaw a larger one.
bool IsReached(Geometry::GeometryObject& jaw, const Point& place, float fRadius, bool bUpper)
{
    Math::Matrix world;
    jaw.GetWorldMatrix(world);
    // With no room, this is the exact test of a corner. A box gets half its diagonal as room, so
    // that one with a hit inside isn't skipped. That room is measured in the jaw's own space,
    // which takes a world matrix that keeps lengths.
    const auto isIn = [&](const Point& local, float fRoom) {
        const Point p = local * world;
        return (bUpper ? place.z - p.z : p.z - place.z) > -fRoom &&
               std::hypot(p.x - place.x, p.y - place.y) < fRadius + fRoom;
    };
    bool bReached = false;
    jaw.GetFaceHierarchy().Visit(
        [&](const Math::BoundingBox& box) {
            return !bReached && isIn(box.GetCenter(), box.ptMin.Distance(box.ptMax) / 2);
        },
        [&](uint32_t f) {
            const auto& [a, b, c] = jaw.vecFaces[f].nVertices;
            const auto getPlace = [&](uint32_t v) { return jaw.vecVertices[v].ptPosition; };
            // Of a coarse scan, no corner may be so near.
            constexpr float Above = 100;
            // The corners alone would miss a large triangle around the line through the place, so
            // the line is also tested against the face itself.
            bReached = bReached || isIn(getPlace(a), 0) || isIn(getPlace(b), 0) || isIn(getPlace(c), 0) ||
                       Contours::IsPierced({getPlace(a) * world, getPlace(b) * world, getPlace(c) * world},
                                           place, place + Point(0, 0, bUpper ? -Above : Above));
        });
    return bReached;
}

// The returned function keeps the bare pointer, so it must not outlive the jaw object. Without a
// jaw, nothing is reached.
JawReach GetReach(const Geometry::Geometry& document, bool bUpper)
{
    Geometry::GeometryObject* pJaw = document.GetGeometryObjectOfType(Geometry::GetJawCode(bUpper));
    return [pJaw, bUpper](const Point& p, float fRadius) {
        return pJaw && IsReached(*pJaw, p, fRadius, bUpper);
    };
}

/// The point is one of the surface's own space.
bool IsOff(Geometry::GeometryObject& surface, const Point& p, float fFarthest)
{
    // A surface without faces leaves this false, so the point counts as off.
    bool bNear = false;
    surface.GetFaceHierarchy().Visit(
        [&](const Math::BoundingBox& box) {
            // A box lies within half its diagonal of its centre. With a diagonal of 4 and a limit
            // of 3, a box whose centre is 5 or more away can't hold a near face.
            return !bNear && p.Distance(box.GetCenter()) < box.ptMin.Distance(box.ptMax) / 2 + fFarthest;
        },
        [&](uint32_t f) {
            const auto& [a, b, c] = surface.vecFaces[f].nVertices;
            const auto getPlace = [&](uint32_t v) { return surface.vecVertices[v].ptPosition; };
            const Math::PointD place(p);
            bNear =
                bNear ||
                Contours::GetNearestPoint({getPlace(a), getPlace(b), getPlace(c)}, place).Distance(place) <
                    fFarthest;
        });
    return !bNear;
}

/// A cut may have taken the tooth away since it was marked.
bool HangsInAir(Geometry::GeometryObject& jaw, const MarkedTooth& tooth)
{
    // In millimetres. Smoothing and filling move the surface by less.
    constexpr float FarthestOff = 3;
    Math::Matrix world;
    // The few marks are brought into the space of the jaw, so that its many faces needn't be
    // transformed.
    const Math::Matrix toJaw = Math::Inverse(jaw.GetWorldMatrix(world));
    const auto isOff = [&](const Point& mark) { return IsOff(jaw, mark * toJaw, FarthestOff); };
    return std::ranges::any_of(tooth.width, isOff) || std::ranges::any_of(tooth.anatomical, isOff);
}

/// Seen from above, a click beside a crown may meet the base that the program has given to the scan.
bool HasGumOnBase(const Geometry::GeometryObject& jaw, const MarkedTooth& tooth)
{
    // In millimetres. Holes at the gum line that were filled are narrower than twice this.
    constexpr float FarthestOff = 2;
    const Geometry::ModelScan scan = Geometry::FindKeptScan(jaw);
    if (!scan.pScan || tooth.anatomical.empty())
        return false;
    Math::Matrix world;
    const Math::Matrix toScan =
        Math::Product(Math::Inverse(scan.way), Math::Inverse(jaw.GetWorldMatrix(world)));
    // The first and the last anatomical point are those at the outer and the inner gum line. If
    // one is far from the kept scan, it was set on surface that the scan didn't have.
    return IsOff(*scan.pScan, tooth.anatomical.front() * toScan, FarthestOff) ||
           IsOff(*scan.pScan, tooth.anatomical.back() * toScan, FarthestOff);
}

} // namespace

// Lists the teeth of one jaw in ascending order. A tooth is left out until both ends of its width
// have a world position. Its anatomical points stay empty until the bracket has them all, so
// callers must expect that.
std::vector<MarkedTooth> CaseMeasurements::GetMarkedTeeth(bool bUpper) const
{
    std::vector<MarkedTooth> teeth;
    for (uint32_t nTooth = bUpper ? 0 : ToothCount / 2; nTooth < (bUpper ? ToothCount / 2 : ToothCount);
         ++nTooth) {
        const PointToPointMeasurement* pWidth = FindDistance(nTooth);
        MarkedTooth tooth{nTooth, {}};
        if (!pWidth || !pWidth->GetWorldPoint(0, tooth.width[0]) || !pWidth->GetWorldPoint(1, tooth.width[1]))
            continue;
        const Brackets::ToothBracket* pBracket = document_.GetBrackets().GetToothBracket(nTooth);
        for (uint32_t i = 0;
             pBracket && pBracket->AreBracketPointsSet() && i < pBracket->CountBracketPoints(); ++i)
            tooth.anatomical.push_back(GetWorldPosition(&document_, pBracket->GetBracketObjectPoint(i)));
        teeth.push_back(std::move(tooth));
    }
    return teeth;
}

Math::BoundingBox CaseMeasurements::GetExtentOfJaw(bool bUpper) const
{
    using Types = Geometry::GeometryObjectTypes;
    Math::BoundingBox box;
    uint32_t nCount;
    return document_.GetBoundingBoxOfObjects(box, bUpper ? 0 : Types::GetLowerJawModelType(),
                                             bUpper ? Types::GetUpperJawEnd() : Types::GetLowerJawEnd(),
                                             nCount);
}

// Returns a reference into the store, which a later call for the same jaw may fill anew.
const CrownPlaces& CaseMeasurements::GetCrowns(bool bUpper) const
{
    const Geometry::GeometryObject* pJaw = document_.GetGeometryObjectOfType(Geometry::GetJawCode(bUpper));
    FoundCrowns& known = foundCrowns_[bUpper];
    Math::Matrix world;
    if (!pJaw || pJaw->vecVertices.empty()) {
        // The count of 0 differs from that of a jaw with vertices, so one that comes later is
        // searched.
        known = {0, {}, {GetExtentOfJaw(bUpper), {}}};
    } else if (pJaw->GetWorldMatrix(world);
               known.nVertices != pJaw->vecVertices.size() || known.world != world) {
        // The places are kept in world space, so a jaw that was only moved needs new ones too.
        known = {pJaw->vecVertices.size(), world, FindCrowns(pJaw->GetRelief(), bUpper, world)};
        // Without crowns, the box of the whole jaw stands in for theirs.
        if (known.crowns.places.empty())
            known.crowns.extent = GetExtentOfJaw(bUpper);
    }
    return known.crowns;
}

// The user's marks win. An unmarked tooth is placed by the marked ones of its jaw and the crowns
// that were found.
Point CaseMeasurements::GetPlaceOfTooth(uint32_t nTooth) const
{
    const bool bUpper = nTooth < ToothCount / 2;
    const std::vector<MarkedTooth> teeth = GetMarkedTeeth(bUpper);
    const auto marked = std::ranges::find(teeth, nTooth, &MarkedTooth::nTooth);
    return marked != teeth.end() ? marked->GetMiddle() : GetExpectedPlace(nTooth, teeth, GetCrowns(bUpper));
}

// One marked tooth in the jaw is enough, whichever it is. Without one, the crowns must be more
// than a part of an arch.
bool CaseMeasurements::IsPlaceOfToothKnown(uint32_t nTooth) const
{
    const bool bUpper = nTooth < ToothCount / 2;
    return !GetMarkedTeeth(bUpper).empty() || !IsPartOfArch(bUpper, GetCrowns(bUpper));
}

std::vector<MarkDoubt> CaseMeasurements::FindMarkDoubts()
{
    std::vector<MarkDoubt> doubts;
    for (const bool bUpper : {true, false}) {
        const std::vector<MarkedTooth> teeth = GetMarkedTeeth(bUpper);
        // Kept apart from the full list, as the loop below looks up which teeth of this jaw are
        // already in doubt.
        const std::vector<MarkDoubt> ofJaw = Measurements::FindMarkDoubts(
            teeth, GetExtentOfJaw(bUpper).GetCenter(), GetReach(document_, bUpper));
        doubts.insert(doubts.end(), ofJaw.begin(), ofJaw.end());
        // Of two, each says more about the other.
        if (teeth.size() == 1) {
            const uint32_t nOther = FindToothInPlace(teeth.front(), GetCrowns(bUpper));
            if (nOther != teeth.front().nTooth)
                doubts.push_back({MarkDoubt::OtherTooth, teeth.front().nTooth, nOther});
        }
        // Scales the usual crown heights to this patient in the gum line check.
        const float fSize = GetSizeOfTeeth(teeth);
        // One that is cut into teeth keeps them.
        Geometry::GeometryObject* pJaw = document_.GetGeometryObjectOfType(Geometry::GetJawCode(bUpper));
        for (const MarkedTooth& tooth : teeth) {
            // The points of a tooth that is out of place say nothing more.
            if (std::ranges::find(ofJaw, tooth.nTooth, &MarkDoubt::nTooth) == ofJaw.end() &&
                (HasMisplacedPoint(tooth, teeth) ||
                 (pJaw && (HangsInAir(*pJaw, tooth) || HasGumOnBase(*pJaw, tooth)))))
                doubts.push_back({MarkDoubt::MisplacedPoint, tooth.nTooth, tooth.nTooth});
            else if (IsGumLineOnCrown(tooth.nTooth, fSize))
                doubts.push_back({MarkDoubt::GumOnCrown, tooth.nTooth, tooth.nTooth});
            else if (HasWidthOnGum(tooth))
                doubts.push_back({MarkDoubt::WidthOnGum, tooth.nTooth, tooth.nTooth});
        }
        for (const std::span<const ToothPair> pairs :
             {std::span<const ToothPair>(ArchWidths), {ArchLengths}}) {
            for (const ToothPair& pair : pairs) {
                // A pair belongs to the jaw of its first tooth. Its doubt carries the id of the
                // measurement in both places.
                if ((pair.nFirst < ToothCount / 2) == bUpper && IsBesideTeeth(pair, teeth))
                    doubts.push_back({MarkDoubt::MisplacedPoint, pair.id, pair.id});
            }
        }
    }
    return doubts;
}

// True if a measurement between two teeth doesn't fit the marked ones. An unfinished one raises no
// doubt.
bool CaseMeasurements::IsBesideTeeth(const ToothPair& pair, std::span<const MarkedTooth> teeth) const
{
    const auto found = mToothMeasurements.find(pair.id);
    if (found == mToothMeasurements.end() || !found->second->AreAllPointsSet())
        return false;
    std::vector<Point> ends(found->second->GetPointCount());
    for (uint32_t i = 0; i < ends.size(); ++i)
        found->second->GetWorldPoint(i, ends[i]);
    // A length begins on one of the two.
    size_t nWanted = ends.size(), nMarked = 0, nHit = 0;
    // Each tooth takes away the ends that lie on it. Two ends on the same tooth are thus one hit,
    // and the other tooth goes without.
    for (const MarkedTooth& tooth : teeth) {
        if (!pair.Has(tooth.nTooth))
            continue;
        ++nMarked;
        nHit += std::erase_if(ends, [&](const Point& end) { return !LiesBeside(tooth, end); }) > 0;
    }
    const bool bUpper = pair.nFirst < ToothCount / 2;
    // Two ends and two marked teeth need two hits; with only one of the teeth marked, min(2, 1)
    // asks for one. The ends left over lie on no marked tooth of the pair and are tested against
    // the crowns instead.
    return nHit < std::min(nWanted, nMarked) || std::ranges::any_of(ends, [&](const Point& end) {
               return LiesBelow(GetCrowns(bUpper), end, bUpper);
           });
}

bool CaseMeasurements::IsGumLineOnCrown(uint32_t nTooth, float fSize)
{
    const Brackets::ToothBracket* pBracket = document_.GetBrackets().GetToothBracket(nTooth);
    Geometry::GeometryObject* pJaw = document_.GetToothObjectByIndex(nTooth);
    // A tooth that is cut out has no gum line any more.
    if (!pBracket || !pBracket->AreBracketPointsSet() || !pJaw || pJaw->IsTooth())
        return false;
    // Each further tooth changes the size a little.
    GumLineCheck check{pJaw->vecFaces.size(), std::round(fSize * 20) / 20, {}};
    // The rounding above goes in steps of 0.05: sizes of 1.03 and 1.04 both become 1.05 and share
    // one result.
    for (uint32_t i = 0; i < pBracket->CountBracketPoints(); ++i)
        check.points.push_back(pBracket->GetBracketPoint(i));
    GumLineCheck& last = gumLineChecks_[nTooth];
    if (last.nFaces != check.nFaces || last.fSize != check.fSize || last.points != check.points) {
        // The search gets the rounded size, so its result fits the key it is stored under.
        check.bOnCrown = Measurements::IsGumLineOnCrown(pJaw->GetFaceHierarchy(), pJaw->vecVertices,
                                                        pJaw->vecFaces, nTooth, check.points, check.fSize);
        last = std::move(check);
    }
    return last.bOnCrown;
}

// Without a complete width there is nothing to measure against, and the point is accepted.
bool CaseMeasurements::IsOnTooth(uint32_t nTooth, const Math::GeometryObjectPoint& point) const
{
    const PointToPointMeasurement* pWidth = FindDistance(nTooth);
    MarkedTooth tooth{nTooth, {}};
    if (!pWidth || !pWidth->GetWorldPoint(0, tooth.width[0]) || !pWidth->GetWorldPoint(1, tooth.width[1]))
        return true;
    constexpr float MiddleShare = 0.4f;
    return tooth.GetShareFromMiddle(GetWorldPosition(&document_, point)) <= MiddleShare;
}

} // namespace Kiru::Measurements

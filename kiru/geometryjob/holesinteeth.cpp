/*
 * Finds where a scan lacks parts of its teeth and puts it into the user's words. FindHolesInTeeth
 * collects round holes, missing sides, half teeth and unseen sides, then drops those that another
 * finding explains. GetHolesInTeeth keeps the result in the relief of the scan, and the functions
 * that describe it read from there. For a finished model, FindKeptScan gives the scan and the way
 * from it to the model, so places are moved before left and right are told. Whoever changes the
 * findings for such a model does so on a copy.
 */
#include "kiru/geometryjob/holesinteeth.h"

#include "kiru/contours/cutcrowns.h"
#include "kiru/geometry/object/geometryobject.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/geometryjob/keptscan.h"
#include "kiru/geometryjob/modelwords.h"
#include "kiru/geometryjob/partswithteeth.h"
#include "kiru/measurements/teeth/crownplaces.h"
#include "kiru/surface/archcrest.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/flaps.h"
#include "kiru/surface/gumlines.h"
#include "kiru/surface/halfteeth.h"
#include "kiru/surface/lastlook.h"
#include "kiru/surface/missingsides.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/surface/seenfromabove.h"
#include "kiru/surface/skippedteeth.h"

#include <algorithm>
#include <cmath>
#include <utility>

namespace Kiru::Geometry
{

namespace
{

/// Cheek, lip and tongue are full of holes, and end anywhere, but no model has them.
void DropOpeningsOfFlaps(const GeometryObject& scan, std::span<const Mesh::BorderLoop> borders,
                         HolesInTeeth& found, std::vector<RoundHole>& sides)
{
    // In millimetres.
    constexpr float AroundPlace = 5;
    // With nothing found there is nothing to drop, and the search for flaps is spared.
    if (found.holes.empty() && sides.empty() && found.halfTeeth.empty() && found.unseenSides.empty())
        return;
    std::vector<uint8_t> onFlap(scan.vecVertices.size());
    for (const uint32_t f :
         FindFacesOfFlaps(scan.vecVertices, scan.vecFaces, scan.GetRelief(), scan.IsUpperJawObject())) {
        // One face of a flap is enough to put a vertex on it, so vertices along its edge count as
        // well.
        for (const uint32_t v : scan.vecFaces[f].nVertices)
            onFlap[v] = true;
    }
    const auto isNear = [&](uint32_t v, const Math::Point& place) {
        return scan.vecVertices[v].ptPosition.Distance(place) < AroundPlace;
    };
    // One side of a tooth may be taken for a flap as well, but not all around.
    const auto isOfFlap = [&](const RoundHole& hole) {
        // Rim vertices 5 mm or more from the middle have no say. One that is nearer and not on a
        // flap is enough to keep the opening.
        return std::ranges::all_of(hole.rim,
                                   [&](uint32_t v) { return onFlap[v] || !isNear(v, hole.middle); });
    };
    std::erase_if(found.holes, isOfFlap);
    std::erase_if(sides, isOfFlap);
    // Where the scan ends in a tooth, next to nothing is.
    const auto isBesideFlap = [&](const Math::Point& place) {
        int nOnFlap = 0, nNear = 0;
        for (const Mesh::BorderLoop& border : borders) {
            for (const Mesh::BorderEdge& edge : border) {
                // Of each edge just the start counts, so that a vertex where two edges of a border
                // meet isn't counted for both.
                const auto v = static_cast<uint32_t>(edge.nFrom);
                const bool bNear = isNear(v, place);
                nNear += bNear;
                nOnFlap += bNear && onFlap[v];
            }
        }
        // More than half is needed: of 10 border vertices nearby, 6 on a flap drop the place, 5
        // don't. With none nearby, 0 > 0 is false and the place stays.
        return 2 * nOnFlap > nNear;
    };
    std::erase_if(found.halfTeeth, [&](const HalfTooth& tooth) { return isBesideFlap(tooth.place); });
    std::erase_if(found.unseenSides, isBesideFlap);
}

/// By the grooves between the teeth before it. The place is where an upright scan ends in the tooth.
bool IsWisdomTooth(const Math::Point& place, const Relief& relief, bool bUpper)
{
    const Measurements::CrownPlaces crowns = Measurements::FindCrowns(relief, bUpper, {});
    if (!crowns.teeth)
        return false;
    // Places are numbered in four quarters of eight, so nFirst + 6 is the seventh tooth of its
    // quarter. In a lower jaw, right of the centre in x, that gives 30 and 31 for the last two.
    const uint32_t nFirst = place.x > crowns.extent.GetCenter().x ? (bUpper ? 0 : 24) : (bUpper ? 8 : 16);
    const Math::Point seventh = Measurements::GetExpectedPlace(nFirst + 6, {}, crowns),
                      eighth = Measurements::GetExpectedPlace(nFirst + 7, {}, crowns);
    // The length of the row seen from above, from tooth to tooth; height is left out so that a
    // steep row doesn't seem longer.
    double fRow = 0;
    for (size_t i = 1; i < crowns.teeth->size(); ++i) {
        const Math::Vector next = (*crowns.teeth)[i] - (*crowns.teeth)[i - 1];
        fRow += std::hypot(next.x, next.y);
    }
    // In millimetres. Where the last teeth seem to be narrower, one was counted twice. In a small jaw, all
    // teeth are.
    constexpr double WithinTooth = 3, NarrowestTooth = 8.7, ShortestUsualRow = 118;
    const Math::Vector way(eighth.x - seventh.x, eighth.y - seventh.y, 0);
    // A row of 100 mm lowers the least width to 8.7 * 100 / 118, about 7.4 mm. With 10 mm between
    // the two places, the scan must end more than 10 / 2 + 3 = 8 mm beyond the seventh, towards
    // the eighth. Since way has no height, that of the place doesn't matter.
    return way.Length() > NarrowestTooth * std::min(1.0, fRow / ShortestUsualRow) &&
           Math::GetUnit(way).Dot(place - seventh) > way.Length() / 2 + WithinTooth;
}

QStringList DescribeMissingSides(const GeometryObject& object, const HolesInTeeth& found,
                                 const Math::Matrix& way = {})
{
    // That explains all others.
    if (found.bSeenFromAbove)
        return {
            SayAbout(QT_TRANSLATE_NOOP("Geometry", "\"%1\" was scanned from above only, so that sides of its "
                                                   "teeth are missing. Scan it from several sides."),
                     object)};
    QStringList lines;
    // The place is moved by way first, as the patient's right is where x is above 0 in the model,
    // which may stand otherwise than its scan.
    for (const Math::Point& place : found.unseenSides)
        lines << SayAbout(
            (place * way).x > 0
                ? QT_TRANSLATE_NOOP("Geometry", "The teeth of \"%1\" weren't scanned down to the gum, on the "
                                                "patient's right. Scan them there from the side as well.")
                : QT_TRANSLATE_NOOP("Geometry", "The teeth of \"%1\" weren't scanned down to the gum, on the "
                                                "patient's left. Scan them there from the side as well."),
            object);
    return lines;
}

QStringList DescribeRestOfTeeth(const GeometryObject& scan, const HolesInTeeth& found)
{
    QStringList lines = DescribeMissingSides(scan, found);
    // Half teeth that nobody needs are passed over here; DescribeHalfTeeth tells of them.
    for (const HalfTooth& tooth : found.halfTeeth) {
        if (tooth.bNeeded)
            lines << SayToCut(
                tooth.place.x > 0
                    ? QT_TRANSLATE_NOOP("Geometry", "\"%1\" ends in the middle of a tooth, on the patient's "
                                                    "right. Scan the whole tooth, or cut the rest of it off "
                                                    "the scan.")
                    : QT_TRANSLATE_NOOP("Geometry", "\"%1\" ends in the middle of a tooth, on the patient's "
                                                    "left. Scan the whole tooth, or cut the rest of it off "
                                                    "the scan."),
                scan);
    }
    // Two findings on the same side give the same line.
    lines.removeDuplicates();
    return lines;
}

QStringList DescribeHolesInTeeth(const GeometryObject& scan, const HolesInTeeth& found)
{
    QStringList lines;
    // The index is whether x is above 0, so the text for the left has to stay first.
    static const char* const Texts[] = {
        QT_TRANSLATE_NOOP("Geometry",
                          "A tooth of \"%1\" has a hole too large to be closed in its shape, on the "
                          "patient's left. Scan the tooth anew or, if you have cut it, undo that."),
        QT_TRANSLATE_NOOP("Geometry",
                          "A tooth of \"%1\" has a hole too large to be closed in its shape, on the "
                          "patient's right. Scan the tooth anew or, if you have cut it, undo that.")};
    // Of a scan seen from above, DescribeMissingSides tells it all in one line, so single holes
    // are left out.
    for (const RoundHole& hole : found.holes) {
        if (!found.bSeenFromAbove)
            lines << SayAbout(Texts[hole.middle.x > 0], scan);
    }
    lines.removeDuplicates();
    // Once the user has gone on without the rest, just the holes proper are told here.
    // DescribeHalfTeeth takes over the others.
    return scan.GetRelief().IsRestForgone() ? lines : lines + DescribeRestOfTeeth(scan, found);
}

/// The model may be the scan itself.
QStringList DescribeHalfTeeth(const GeometryObject& model, const GeometryObject& scan,
                              const HolesInTeeth& found, const Math::Matrix& way)
{
    // The unseen sides are told here just when DescribeHolesInTeeth leaves them out.
    // DescribeGapsOfCutOutTeeth joins both lists, and would tell them twice otherwise.
    const QStringList sides =
        scan.GetRelief().IsRestForgone() ? DescribeMissingSides(model, found, way) : QStringList();
    const std::vector<Math::Plane> cuts = GetCutPlanes(model);
    bool bLeft = false, bRight = false;
    for (const HalfTooth& tooth : found.halfTeeth) {
        const Math::Point place = tooth.place * way;
        // The planes are those of the model, so the place has to be moved before it is compared.
        // What lies on the positive side of one was cut off, and needs no word.
        const bool bCutOff =
            std::ranges::any_of(cuts, [&](const Math::Plane& plane) { return plane.Evaluate(place) > 0; });
        // A needed half tooth is a matter for DescribeRestOfTeeth, until the rest is forgone; from
        // then on it counts here as closed by the program.
        if ((!tooth.bNeeded || scan.GetRelief().IsRestForgone()) && !bCutOff)
            (place.x > 0 ? bRight : bLeft) = true;
    }
    if (!bLeft && !bRight)
        return sides;
    return sides +
           QStringList(SayAbout(
               bLeft && bRight
                   ? QT_TRANSLATE_NOOP("Geometry", "The last teeth of \"%1\" weren't scanned whole, and were "
                                                   "closed by the program. That does no harm unless you "
                                                   "need them.")
               : bLeft ? QT_TRANSLATE_NOOP("Geometry",
                                           "The last tooth of \"%1\" on the patient's left wasn't scanned "
                                           "whole, and was closed by the program. That does no harm "
                                           "unless you need it.")
                       : QT_TRANSLATE_NOOP("Geometry",
                                           "The last tooth of \"%1\" on the patient's right wasn't scanned "
                                           "whole, and was closed by the program. That does no harm "
                                           "unless you need it."),
               model));
}

} // namespace

HolesInTeeth FindHolesInTeeth(const GeometryObject& scan)
{
    // In millimetres.
    constexpr float OnCrown = 0.7f, LongestStump = 6, InBite = 3;
    constexpr double LeastUpwards = 0.5, FlattestStump = 0.8, LeastFalling = 0.65;
    // The border of a scrap that floats over a tooth is none of its own.
    std::vector<Face> faces = scan.vecFaces;
    // The faces are emptied first and erased afterwards in one go, since erasing here would shift
    // the indices still to come. The vertices stay as they are, so the rims found below still
    // index those of the scan.
    for (const uint32_t f : FindFacesBesideTeeth(scan))
        faces[f] = {};
    std::erase_if(faces, [](const Face& face) { return face.nVertices[0] == face.nVertices[1]; });
    auto [holes, borders] = FindOpenings(scan.vecVertices, faces);
    const Relief& relief = scan.GetRelief();
    const Math::Vector toRoots = FindWayToRoots(relief, scan.IsUpperJawObject());
    const std::vector<Cusp> cusps = FindBitingCusps(relief.cusps, toRoots);
    const std::vector<Cusp> crowns = GetCrowns(GetScanRecord(relief, scan.IsUpperJawObject()));
    const JawStance stance = FindStance(relief).value_or(JawStance());
    const auto front = std::ranges::max_element(
        cusps, {}, [&](const Cusp& cusp) { return stance.GetWayToFront().Dot(cusp.place); });
    // Without a biting cusp there is no front to start from, and nothing is reported. Everything
    // below relies on front being valid.
    if (front == cusps.end())
        return {};
    const ArchCrest crest(relief.samples.places, cusps, toRoots, front->place);
    // Without its cusps a tooth isn't known to be one, but it still stands in the bite, or falls off all
    // around where palate would rise to the teeth.
    const auto isStump = [&](const RoundHole& hole) {
        const auto getAside = [&](const Cusp& cusp) {
            return std::hypot(cusp.place.x - hole.middle.x, cusp.place.y - hole.middle.y);
        };
        // The nearest cusp is sought as seen from above, so that its height is left to fBelow.
        const auto next = std::ranges::min_element(cusps, {}, getAside);
        // The opening has to face away from the roots; for unit vectors, -0.5 means at most 60
        // degrees off.
        if (next == cusps.end() || toRoots.Dot(hole.outwards) > -LeastUpwards ||
            hole.fFlatness > FlattestStump)
            return false;
        // The depth below the cusp, towards the roots. At 2 mm the hole is taken for a stump at
        // once, at 5 mm only if fFalling is above 0.65, at 7 mm not at all.
        const float fBelow = toRoots.Dot(hole.middle - next->place);
        return fBelow < InBite || (fBelow < LongestStump && hole.fFalling > LeastFalling);
    };
    std::erase_if(holes, [&](const RoundHole& hole) {
        std::vector<Math::Point> rim;
        for (const uint32_t v : hole.rim)
            rim.push_back(scan.vecVertices[v].ptPosition);
        // The rest may be gum.
        const auto nOnCrown = std::ranges::count(FindPlacesNear(rim, crowns, OnCrown), true);
        // A hole goes only if nothing speaks for a tooth. Of 20 rim vertices, 10 near a crown keep
        // it; with 9 it must be a stump or cut the crest.
        return 2 * nOnCrown < std::ssize(rim) && !isStump(hole) && !crest.FindCut(rim);
    });
    // The sides are kept apart from the holes until the end, because they are weighed against half
    // teeth and unseen sides, and the holes aren't.
    std::vector<RoundHole> sides =
        FindMissingSides(scan.vecVertices, faces, borders, crowns, cusps, toRoots, front->place, crest);
    // From here on the holes are in found, and the local ones are moved from.
    HolesInTeeth found{std::move(holes), {}, IsSeenFromAbove(relief, cusps, toRoots)};
    if (stance.IsFrontCertain())
        found.halfTeeth = FindHalfTeeth(scan.vecVertices, borders, relief, stance, scan.IsUpperJawObject());
    if (stance.IsFrontCertain() && stance.IsOfWholeArch() && !found.bSeenFromAbove)
        found.unseenSides = FindUnseenSides(
            scan.vecVertices, borders, GetScanRecord(relief, scan.IsUpperJawObject()).crowns, cusps, stance);
    // This has to come before one finding may silence another, or an opening in a cheek could hide
    // a real gap and then be dropped itself.
    DropOpeningsOfFlaps(scan, borders, found, sides);
    if (stance.IsFrontCertain()) {
        // The partition puts the holes to keep first and returns the range of the others, which
        // still lies in found.holes. So they are copied to the half teeth before they are erased.
        const auto behind = std::ranges::partition(found.holes, [&](const RoundHole& hole) {
            return !IsBehindRow(hole, scan.vecVertices, cusps, crowns, stance);
        });
        // With false they count as not needed: the user is told that they were closed, but isn't
        // asked to scan them anew.
        for (const RoundHole& hole : behind)
            found.halfTeeth.push_back({hole.middle, false});
        found.holes.erase(behind.begin(), behind.end());
    }
    // This can take the need away but not bring it back, and teeth that aren't needed are spared
    // the search for crowns.
    for (HalfTooth& tooth : found.halfTeeth)
        tooth.bNeeded = tooth.bNeeded && !IsWisdomTooth(tooth.place, relief, scan.IsUpperJawObject());
    // What explains the others is told alone: first that many sides are missing, then that half a tooth is.
    const auto isToldWithOthers = [&](const Math::Point& place) {
        return found.bSeenFromAbove || std::ranges::any_of(found.unseenSides, [&](const Math::Point& other) {
                   return (place.x > 0) == (other.x > 0);
               });
    };
    // Both lists are thinned by what remains of unseenSides, by the sign of x: an unseen side at x
    // = 20 silences a half tooth at x = 25, but not one at x = -25.
    std::erase_if(sides, [&](const RoundHole& side) { return isToldWithOthers(side.middle); });
    std::erase_if(found.halfTeeth, [&](const HalfTooth& tooth) { return isToldWithOthers(tooth.place); });
    // Skipped teeth join after that, so an unseen side doesn't silence them. They still take part
    // in the comparison with the half teeth below.
    if (stance.IsFrontCertain())
        std::ranges::move(
            FindSkippedTeeth(scan.vecVertices, faces, relief.samples.places, cusps, toRoots, stance),
            std::back_inserter(sides));
    const auto isOfSameTooth = [](const RoundHole& side, const HalfTooth& tooth) {
        constexpr float LongestTooth = 12;
        return side.middle.Distance(tooth.place) < LongestTooth;
    };
    // The order of these two steps decides who wins within 12 mm. A needed half tooth removes the
    // side beside it, and so has none left that could remove it in the next step. One that isn't
    // needed gives way to the side.
    std::erase_if(sides, [&](const RoundHole& side) {
        return std::ranges::any_of(found.halfTeeth, [&](const HalfTooth& tooth) {
            return tooth.bNeeded && isOfSameTooth(side, tooth);
        });
    });
    std::erase_if(found.halfTeeth, [&](const HalfTooth& tooth) {
        return std::ranges::any_of(sides, [&](const RoundHole& side) { return isOfSameTooth(side, tooth); });
    });
    std::ranges::move(sides, std::back_inserter(found.holes));
    return found;
}

const HolesInTeeth& GetHolesInTeeth(const GeometryObject& scan)
{
    // There is one result for each jaw, as the same shape is judged differently as an upper and as
    // a lower one. The reference points into the relief, so it mustn't outlive that.
    return scan.GetRelief().holesInTeeth[scan.IsUpperJawObject()].Get([&] { return FindHolesInTeeth(scan); });
}

QStringList DescribeHolesInTeeth(const GeometryObject& scan)
{
    return DescribeHolesInTeeth(scan, GetHolesInTeeth(scan));
}

QStringList DescribeRestOfTeeth(const GeometryObject& scan)
{
    return DescribeRestOfTeeth(scan, GetHolesInTeeth(scan));
}

QStringList DescribeHalfTeeth(const GeometryObject& model, const Geometry* pCutOut)
{
    const auto [pScan, way] = FindKeptScan(model);
    if (!pScan)
        return {};
    // A copy on purpose: the cut crowns and the need are looked at for this model alone, and
    // mustn't get into what the relief keeps for others.
    HolesInTeeth found = GetHolesInTeeth(*pScan);
    if (pCutOut)
        Contours::LookAtCutCrowns(found.halfTeeth, *pScan, way, *pCutOut);
    // A study doesn't tell that the user went on without the rest.
    for (HalfTooth& tooth : found.halfTeeth)
        tooth.bNeeded = tooth.bNeeded && model.parameters.origin;
    return DescribeHalfTeeth(model, *pScan, found, way);
}

QStringList DescribeGapsOfCutOutTeeth(const GeometryObject& jaw, const Geometry& cutOut)
{
    const auto [pScan, way] = FindKeptScan(jaw);
    // A jaw without a kept scan can stand for its own scan if it is open. A closed one no longer
    // shows what was missing, so nothing is told.
    if (!pScan && !IsOpenScan(jaw))
        return {};
    const GeometryObject& scan = pScan ? *pScan : jaw;
    HolesInTeeth found = GetHolesInTeeth(scan);
    // The crowns have to be looked at before either list is made, since both go by the half teeth.
    Contours::LookAtCutCrowns(found.halfTeeth, scan, way, cutOut);
    return DescribeHolesInTeeth(scan, found) + DescribeHalfTeeth(jaw, scan, found, way);
}

} // namespace Kiru::Geometry

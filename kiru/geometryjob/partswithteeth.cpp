/*
 * Sorts the connected parts of a jaw's mesh into those that belong to it and those that don't. A
 * part number for a face comes in through parts, and the results are flags indexed by that number,
 * or face indices made from them. FindLarge gathers the flags of size, appliances, place and
 * palate; the public functions combine these with further tests, such as the one for standing
 * parts. KeepLargePartsWithTeeth is the one that changes the jaw, and part numbers and face
 * indices taken before it don't fit the mesh afterwards.
 */
#include "kiru/geometryjob/partswithteeth.h"

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/geometryjob/sewpalate.h"
#include "kiru/mesh/surfacedistance.h"
#include "kiru/mesh/vertexcells.h"
#include "kiru/surface/archhull.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/flaps.h"
#include "kiru/surface/jawstance.h"
#include "kiru/surface/lastlook.h"
#include "kiru/surface/meshnormals.h"
#include "kiru/surface/meshparts.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <cfloat>
#include <functional>
#include <iterator>
#include <optional>

namespace Kiru::Geometry
{

namespace
{

// All four are indexed by part number, and they overlap: FindLarge adds inPlace and palate to all,
// and only a part in all can become an appliance.
struct LargeParts {
    std::vector<uint8_t> all;
    /// Solids that hardly reach up to where the teeth beside them bite, and wires.
    std::vector<uint8_t> appliances;
    /// Those that stand on the gum without being joined to it.
    std::vector<uint8_t> inPlace;
    /// Those that only a slit parts from the rest.
    std::vector<uint8_t> palate;
};

/// Where the teeth of a jaw bite.
class TipsBeside
{
public:
    explicit TipsBeside(const GeometryObject& jaw)
        : toRoots_(GetWayToRoots(jaw.IsUpperJawObject())), tips_(GetTips(jaw, toRoots_), Reach)
    {
    }

    // Takes how far the highest tip within 8 mm stands above the place, away from the roots. With
    // tips 1 and 3 mm higher that is 3, which isn't below 2, so the answer is false; with the
    // first alone it is true. Without a tip in reach fHighest keeps its start value, and the
    // answer is false as well.
    bool MayBite(const Math::Point& place) const
    {
        constexpr float BelowTips = 2;
        float fHighest = -FLT_MAX;
        tips_.VisitWithin(place, Reach, [&](uint32_t, const Math::Vector& way) {
            fHighest = std::max(fHighest, -static_cast<float>(toRoots_.Dot(way)));
        });
        return fHighest > -FLT_MAX && fHighest < BelowTips;
    }

private:
    static constexpr float Reach = 8;

    static std::vector<Math::Point> GetTips(const GeometryObject& jaw, const Math::Vector& toRoots)
    {
        std::vector<Math::Point> tips;
        for (const Cusp& cusp : FindBitingCusps(jaw.GetRelief().cusps, toRoots))
            tips.push_back(cusp.place);
        return tips;
    }

    // Has to stay declared before tips_: members are initialised in this order, and GetTips reads
    // it.
    const Math::Vector toRoots_;
    const Mesh::VertexCells tips_;
};

std::vector<uint8_t> FindPalate(const GeometryObject& jaw, std::span<const uint32_t> parts,
                                std::span<const PartSize> sizes)
{
    std::vector<uint8_t> palate(sizes.size());
    // For no parts this is the end iterator. It is only dereferenced once isPiece has found a
    // part, or inside isPiece, which isn't called for an empty range.
    const auto largest = std::ranges::max_element(sizes, {}, &PartSize::fArea);
    const auto isPiece = [&](const PartSize& size) {
        return size.fArea > LargestCrumb && &size != &*largest;
    };
    if (std::ranges::none_of(sizes, isPiece))
        return palate;
    // Seam faces use the vertex numbers of the jaw, so a part that borders a seam is found by the
    // vertices they share.
    std::vector<uint8_t> onSeam(jaw.vecVertices.size());
    for (const Face& face : FindSeamsOfPalate(jaw, parts)) {
        for (const uint32_t v : face.nVertices)
            onSeam[v] = true;
    }
    for (size_t f = 0; f < parts.size(); ++f)
        palate[parts[f]] |= onSeam[jaw.vecFaces[f].nVertices[0]];
    // A seam joins a piece to the rest, so the largest part may be flagged along with it. It is
    // what the pieces belong to, not one of them.
    palate[largest - sizes.begin()] = false;
    return palate;
}

/// A tooth whose gum wasn't scanned lies loose, and is as small as a scrap. But a scrap floats over the jaw,
/// all of it. What lies below another tooth is the same one after it was prepared.
void AddLooseTeeth(const GeometryObject& jaw, std::span<const uint32_t> parts,
                   std::span<const PartSize> sizes, std::vector<uint8_t>& large)
{
    // In square millimetres, and in millimetres.
    constexpr float LeastCrown = 25, OnSurface = 1, Over = 0.7f;
    constexpr float MostOver = 0.75f;
    // Reads large at the time of the call. The answers agree throughout because large isn't
    // written before the last loop.
    const auto isSmall = [&](uint32_t nPart) { return !large[nPart] && sizes[nPart].fArea > LeastCrown; };
    if (std::ranges::none_of(parts, isSmall))
        return;
    const Relief& relief = jaw.GetRelief();
    // Times z, this gives a depth that grows towards the roots in either jaw.
    const float fToRoots = jaw.IsUpperJawObject() ? 1.0f : -1.0f;
    std::vector<Math::Point> places = relief.samples.places, others;
    std::vector<float> depths;
    std::vector<std::optional<uint32_t>> partOf =
        FindPartsAt(places, OnSurface, jaw.vecVertices, jaw.vecFaces, parts);
    for (size_t i = 0; i < places.size(); ++i) {
        // Samples on the candidates are left out, so that a loose tooth isn't held against itself.
        if (!partOf[i] || isSmall(*partOf[i]))
            continue;
        // With z at 0, the search below measures distance across the jaw only. The height goes
        // into depths under the same index.
        others.emplace_back(places[i].x, places[i].y, 0.0f);
        depths.push_back(fToRoots * places[i].z);
    }
    const Mesh::VertexCells below(others, Over);
    const std::vector<ScanPlace>& crowns = GetScanRecord(relief, jaw.IsUpperJawObject()).crowns;
    places.clear();
    std::ranges::transform(crowns, std::back_inserter(places), &ScanPlace::place);
    partOf = FindPartsAt(places, OnSurface, jaw.vecVertices, jaw.vecFaces, parts);
    std::vector<float> areas(sizes.size()), over(sizes.size());
    for (size_t i = 0; i < places.size(); ++i) {
        if (!partOf[i] || !isSmall(*partOf[i]))
            continue;
        bool bOver = false;
        below.VisitWithin({places[i].x, places[i].y, 0}, Over, [&](uint32_t other, const Math::Vector&) {
            // In a lower jaw, a crown at z = 8 has the depth -8 and a surface at z = 5 has -5. As
            // -5 is greater, that surface lies below the crown, which counts as floating over it.
            bOver |= depths[other] > fToRoots * places[i].z;
        });
        areas[*partOf[i]] += crowns[i].fArea;
        over[*partOf[i]] += bOver ? crowns[i].fArea : 0;
    }
    // Of 40 square millimetres of crown, 28 over other parts stay under 0.75 * 40 = 30, and the
    // part is added; 32 would keep it out. With 25 or less of crown it isn't added at all.
    for (size_t i = 0; i < sizes.size(); ++i)
        large[i] |= areas[i] > LeastCrown && over[i] < MostOver * areas[i];
}

// Starts from size, adds what stands in place, the palate and loose teeth, and looks for
// appliances only among these. The order matters: AddLooseTeeth measures its candidates against
// the parts that are large by then.
LargeParts FindLarge(const GeometryObject& jaw, std::span<const uint32_t> parts)
{
    const std::vector<PartSize> sizes = MeasureParts(jaw.vecVertices, jaw.vecFaces, parts);
    LargeParts large{
        FindLargeParts(jaw.vecVertices, jaw.vecFaces, parts, sizes), std::vector<uint8_t>(sizes.size()),
        FindPartsInPlace(jaw.vecVertices, jaw.vecFaces, parts, sizes), FindPalate(jaw, parts, sizes)};
    for (size_t i = 0; i < sizes.size(); ++i)
        large.all[i] |= large.inPlace[i] | large.palate[i];
    AddLooseTeeth(jaw, parts, sizes, large.all);
    // A single large part has to be the jaw itself, even if it is closed, so no appliance is
    // looked for.
    if (std::ranges::count(large.all, true) < 2)
        return large;

    const TipsBeside tips(jaw);
    // The cavity of a hollow model is inside out.
    const std::vector<uint8_t> solids = FindClosedParts(jaw.vecFaces, jaw.GetVertexCount(), parts);
    // What is large, closed and not inside out counts as an appliance until its faces speak
    // against it below.
    for (size_t i = 0; i < sizes.size(); ++i)
        large.appliances[i] = large.all[i] && solids[i] && sizes[i].fVolume > 0;
    // In square millimetres, as much as a cusp has. The end of a wire may reach as high.
    constexpr double LeastBite = 4;
    // In millimetres, half the radius of a wire. No crown is as thin.
    constexpr double Wire = 0.35;
    std::vector<double> bites(sizes.size());
    for (size_t f = 0; f < parts.size(); ++f) {
        const Face& face = jaw.vecFaces[f];
        const PartSize& size = sizes[parts[f]];
        // Thin parts are passed over and keep the flag however high they reach: with 200 of area,
        // a volume of 60 is under 0.35 * 200 = 70. A part that has lost its flag is passed over
        // too, as it can't win it back.
        if (!large.appliances[parts[f]] || size.fVolume < Wire * size.fArea ||
            !tips.MayBite(jaw.vecVertices[face.nVertices[0]].ptPosition))
            continue;
        // The length of the outward vector serves as the area of the face. The flag goes as soon
        // as the sum reaches LeastBite.
        bites[parts[f]] += GetOutwards(jaw.vecVertices, face).Length();
        large.appliances[parts[f]] = bites[parts[f]] < LeastBite;
    }
    // That is the jaw, though it may have no teeth that bite.
    large.appliances[std::ranges::max_element(sizes, {}, &PartSize::fArea) - sizes.begin()] = false;
    return large;
}

/// The outer sides of its front teeth get into a scan while the patient closes his mouth. They look away from
/// where this jaw bites.
std::vector<uint8_t> FindPartsOfOtherJaw(const GeometryObject& jaw, std::span<const uint32_t> parts)
{
    constexpr float OnSurface = 1;
    constexpr double LeastAway = 0.1;
    // In square millimetres. The edges of a front tooth have several times as much, a stump has less.
    constexpr double LeastEdge = 2;
    std::vector<Math::Point> places;
    const std::vector<Cusp>& cusps = jaw.GetRelief().cusps;
    std::ranges::transform(cusps, std::back_inserter(places), &Cusp::place);
    const std::vector<std::optional<uint32_t>> partOf =
        FindPartsAt(places, OnSurface, jaw.vecVertices, jaw.vecFaces, parts);
    const Math::Vector toRoots = GetWayToRoots(jaw.IsUpperJawObject());
    // Needs at least one face, since an empty range has no maximum. The highest number plus one
    // gives a slot for every part.
    std::vector<double> away(std::ranges::max(parts) + size_t{1}), all(away.size());
    for (size_t i = 0; i < cusps.size(); ++i) {
        if (!partOf[i])
            continue;
        // What points to the roots adds to away, and what points to the biting side is subtracted.
        // If a part has 10 square millimetres of cusps in all, more than 1 has to remain for it to
        // count as the other jaw.
        away[*partOf[i]] += toRoots.Dot(cusps[i].outwards);
        all[*partOf[i]] += cusps[i].outwards.Length();
    }
    std::vector<uint8_t> found(away.size());
    for (size_t i = 0; i < found.size(); ++i)
        found[i] = all[i] > LeastEdge && away[i] > LeastAway * all[i];
    return found;
}

/// In square millimetres, how much healed ridge each of them has.
std::vector<float> MeasureRidges(const GeometryObject& jaw, std::span<const uint32_t> parts)
{
    constexpr float OnSurface = 0.5f;
    std::vector<float> areas(std::ranges::max(parts) + size_t{1});
    const std::vector<ScanPlace>& ridge = GetScanRecord(jaw.GetRelief(), jaw.IsUpperJawObject()).ridge;
    std::vector<Math::Point> places;
    std::ranges::transform(ridge, std::back_inserter(places), &ScanPlace::place);
    const std::vector<std::optional<uint32_t>> partOf =
        FindPartsAt(places, OnSurface, jaw.vecVertices, jaw.vecFaces, parts);
    // Ridge that lies on no part is left out of the sums.
    for (size_t i = 0; i < ridge.size(); ++i) {
        if (partOf[i])
            areas[*partOf[i]] += ridge[i].fArea;
    }
    return areas;
}

/// With teeth or the ridge of lost ones, or as teeth do.
std::vector<uint8_t> FindStandingParts(const GeometryObject& jaw, std::span<const uint32_t> parts,
                                       const LargeParts& large)
{
    // Decided in two rounds: teeth or a place on the gum settle it at once, and the other large
    // parts are doubtful. These get in by the area of their ridge, but only beside a part that is
    // settled.
    const std::vector<uint8_t> withTeeth =
        FindPartsWithTeeth(jaw.vecVertices, jaw.vecFaces, parts, jaw.GetRelief().cusps);
    // In square millimetres. A strip of gum has less.
    constexpr float LeastRidge = 30;
    std::vector<uint8_t> found(withTeeth.size()), isDoubtful(withTeeth.size());
    for (size_t i = 0; i < found.size(); ++i) {
        const bool bMayStand = large.all[i] && !large.appliances[i] && !large.palate[i];
        found[i] = bMayStand && (withTeeth[i] || large.inPlace[i]);
        isDoubtful[i] = bMayStand && !found[i];
    }
    // Without any teeth, the parts of a ridge aren't told from what lies beside it.
    if (std::ranges::count(found, true) > 0 && std::ranges::count(isDoubtful, true) > 0) {
        const std::vector<float> ridges = MeasureRidges(jaw, parts);
        for (size_t i = 0; i < found.size(); ++i)
            found[i] |= isDoubtful[i] && ridges[i] > LeastRidge;
    }
    // The test for flaps only chooses between several parts, and a lone one is kept without it.
    if (std::ranges::count(found, true) < 2)
        return found;
    // The edge of a lip may be as sharp as a tooth.
    std::vector<uint8_t> isFlap(parts.size()), isJaw = large.inPlace;
    for (const uint32_t f :
         FindFacesOfFlaps(jaw.vecVertices, jaw.vecFaces, jaw.GetRelief(), jaw.IsUpperJawObject()))
        isFlap[f] = true;
    // A single face off the flaps is enough to make a part jaw. Parts in place have passed
    // already, by the start value of isJaw.
    for (size_t f = 0; f < parts.size(); ++f)
        isJaw[parts[f]] |= !isFlap[f];
    std::ranges::transform(found, isJaw, found.begin(), std::bit_and());
    return found;
}

} // namespace

// On flags of 0 and 1, std::greater is true just for 1 against 0, so it means large and not an
// appliance. FindPartsToShow uses it the same way.
std::vector<uint8_t> FindLargeParts(const GeometryObject& jaw, std::span<const uint32_t> parts)
{
    LargeParts large = FindLarge(jaw, parts);
    std::ranges::transform(large.all, large.appliances, large.all.begin(), std::greater());
    return large.all;
}

std::vector<uint8_t> FindAppliances(const GeometryObject& jaw, std::span<const uint32_t> parts)
{
    return FindLarge(jaw, parts).appliances;
}

// Takes the appliances from the large parts, and then what came from the other jaw. If a lower jaw
// still has several parts, it is also searched for tongue: no teeth, not in place, and mostly
// inside the arch. In an upper jaw that description would fit palate, so it returns before.
std::vector<uint8_t> FindPartsToShow(const GeometryObject& jaw, std::span<const uint32_t> parts)
{
    const LargeParts large = FindLarge(jaw, parts);
    std::vector<uint8_t> found(large.all.size());
    std::ranges::transform(large.all, large.appliances, found.begin(), std::greater());
    std::ranges::transform(found, FindPartsOfOtherJaw(jaw, parts), found.begin(), std::greater());
    if (jaw.IsUpperJawObject() || std::ranges::count(found, true) < 2)
        return found;
    // Fixed to the lower jaw, as an upper one has returned already.
    const Math::Vector toRoots(0, 0, -1);
    const std::vector<Cusp>& cusps = jaw.GetRelief().cusps;
    const std::vector<uint8_t> withTeeth = FindPartsWithTeeth(jaw.vecVertices, jaw.vecFaces, parts, cusps);
    const ArchHull hull(FindBitingCusps(cusps, toRoots), toRoots);
    // More of the part lies between the teeth than doesn't.
    std::vector<double> within(found.size());
    for (size_t f = 0; f < parts.size(); ++f) {
        const Face& face = jaw.vecFaces[f];
        const double fArea = GetOutwards(jaw.vecVertices, face).Length();
        // A signed sum: 60 inside the arch and 40 outside leave 20, so the part goes unless it has
        // teeth or stands in place. At exactly 0 it stays.
        within[parts[f]] += hull.Contains(jaw.vecVertices[face.nVertices[0]].ptPosition) ? fArea : -fArea;
    }
    for (size_t i = 0; i < found.size(); ++i)
        found[i] &= withTeeth[i] || large.inPlace[i] || within[i] <= 0;
    return found;
}

// Palate is added only if some part stands. Otherwise the result is all false, by which
// FindFacesBesideTeeth knows that it has to fall back on size.
std::vector<uint8_t> FindLargePartsWithTeeth(const GeometryObject& jaw, std::span<const uint32_t> parts)
{
    const LargeParts large = FindLarge(jaw, parts);
    std::vector<uint8_t> found = FindStandingParts(jaw, parts, large);
    if (std::ranges::count(found, true) > 0)
        std::ranges::transform(found, large.palate, found.begin(), std::bit_or());
    return found;
}

// The indices come in ascending order. A jaw in one piece gives an empty list without any search
// for teeth.
std::vector<uint32_t> FindFacesBesideTeeth(const GeometryObject& jaw)
{
    std::vector<uint32_t> faces;
    const std::vector<uint32_t> parts = NumberParts(jaw.vecFaces, jaw.GetVertexCount());
    if (IsOnePart(parts))
        return faces;
    std::vector<uint8_t> isKept = FindLargePartsWithTeeth(jaw, parts);
    if (std::ranges::count(isKept, true) == 0)
        isKept = FindLargeParts(jaw, parts);
    for (uint32_t f = 0; f < parts.size(); ++f) {
        if (!isKept[parts[f]])
            faces.push_back(f);
    }
    return faces;
}

void KeepLargePartsWithTeeth(GeometryObject& jaw)
{
    if (const std::vector<uint32_t> faces = FindFacesBesideTeeth(jaw); !faces.empty())
        jaw.RemoveFaces(faces);
}

// Palate isn't counted, because FindStandingParts leaves it out. The check for one part comes
// first and saves the whole search.
bool HasLooseTeeth(const GeometryObject& jaw)
{
    const std::vector<uint32_t> parts = NumberParts(jaw.vecFaces, jaw.GetVertexCount());
    return !IsOnePart(parts) &&
           std::ranges::count(FindStandingParts(jaw, parts, FindLarge(jaw, parts)), true) > 1;
}

bool HidesLooseTeeth(const GeometryObject& model, const GeometryObject& jaw)
{
    // In millimetres, and square ones around one place.
    constexpr float OnSurface = 1, Moved = 0.4f, MostHidden = 20;
    const std::vector<uint32_t> parts = NumberParts(jaw.vecFaces, jaw.GetVertexCount());
    if (IsOnePart(parts))
        return false;
    const std::vector<uint8_t> isStanding = FindStandingParts(jaw, parts, FindLarge(jaw, parts));
    if (std::ranges::count(isStanding, true) < 2)
        return false;
    // Crown places of the jaw are looked up on the model as they are, so both have to share their
    // coordinates.
    const std::vector<ScanPlace>& crowns = GetScanRecord(jaw.GetRelief(), jaw.IsUpperJawObject()).crowns;
    std::vector<Math::Point> places;
    std::ranges::transform(crowns, std::back_inserter(places), &ScanPlace::place);
    const std::vector<std::optional<uint32_t>> partOf =
        FindPartsAt(places, OnSurface, jaw.vecVertices, jaw.vecFaces, parts);
    const Mesh::SurfaceDistance surface(model.vecVertices, model.vecFaces);
    std::vector<uint8_t> isSeen(places.size());
    // Blocks may run side by side and write neighbouring entries. Bytes allow that, where the
    // packed bits of std::vector<bool> would clash.
    Utils::ForBlocks(places.size(), 256, [&](size_t begin, size_t end) {
        // Crowns on no part, or on one that doesn't stand, are marked as seen too and so drop out.
        // The others need a face of the model within 0.4 mm.
        for (size_t i = begin; i < end; ++i)
            isSeen[i] = !partOf[i] || !isStanding[*partOf[i]] || surface.Find(places[i], Moved).nFace >= 0;
    });
    // Judged by the worst place and not by the total, so that specks spread over the jaw don't add
    // up to a hidden tooth.
    return FindWorst(DropMarked(crowns, isSeen)).fArea > MostHidden;
}

} // namespace Kiru::Geometry

#include "kiru/surface/crowns.h"

#include "kiru/math/middle.h"
#include "kiru/mesh/vertexcells.h"
#include "kiru/surface/archhull.h"
#include "kiru/surface/crownsurface.h"
#include "kiru/surface/drawnbase.h"
#include "kiru/surface/edgetable.h"
#include "kiru/surface/linearequations.h"
#include "kiru/surface/meshbox.h"
#include "kiru/surface/meshparts.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <cfloat>
#include <cmath>
#include <iterator>
#include <numeric>

namespace Kiru::Geometry
{

namespace
{

using Math::Point;
using Math::Vector;

/// In millimetres.
constexpr float Reach = 2;
constexpr float LargestGap = 1.2f;
/// In square millimetres. A flap of the border, or a fold of the palate, has less.
constexpr float SmallestCusp = 4;
constexpr float CertainSharpness = 0.3f;
/// Of a sample that a patch has.
constexpr float Taken = 0;

/// What lies near each other stands together.
struct SortedSamples {
    SortedSamples(const SurfaceSamples& samples, const Mesh::VertexCells& cells)
    {
        for (const uint32_t i : cells.GetOrder()) {
            normals.push_back(samples.normals[i]);
            areas.push_back(samples.areas[i]);
        }
    }

    std::vector<Vector> normals;
    std::vector<float> areas;
};

Bend MeasureBend(const SortedSamples& samples, const Mesh::VertexCells& cells, size_t i)
{
    // Of the reach, from a sample to the middle of the surface around.
    constexpr float Aside = 0.35f;
    const Point place = cells.GetPoints()[i];
    const Vector normal = samples.normals[i];
    Vector outwards, toMiddle;
    float fArea = 0;
    cells.VisitNear(place, Reach, [&](uint32_t begin, uint32_t end) {
        for (uint32_t k = begin; k < end; ++k) {
            const Vector way = cells.GetPoints()[k] - place;
            // The neighbour's side across a narrow gap belongs to another body.
            if (way.Dot(way) > Reach * Reach || normal.Dot(samples.normals[k]) < 0)
                continue;
            outwards += samples.normals[k];
            toMiddle += way * samples.areas[k];
            fArea += samples.areas[k];
        }
    });
    const float fLength = outwards.Length();
    if (!(fLength > 0) || !(fArea > 0))
        return {};
    const float fAbove = outwards.Dot(toMiddle) / (fLength * fArea);
    const Vector aside = toMiddle / fArea - outwards * (fAbove / fLength);
    return {-fAbove * 4 / (Reach * Reach), aside.Length() > Aside * Reach};
}

/// Sharp samples that hang together.
struct Patch {
    std::vector<uint32_t> samples;
    float fArea = 0;
    /// The mean, by area.
    float fSharpness = 0;
};

Patch TakePatch(uint32_t nFirst, const SurfaceSamples& samples, const Mesh::VertexCells& cells,
                std::vector<float>& sharpness)
{
    Patch patch;
    const auto take = [&](uint32_t i) {
        if (!(sharpness[i] > SharpnessOfCusp))
            return;
        patch.samples.push_back(i);
        patch.fArea += samples.areas[i];
        patch.fSharpness += (sharpness[i] - patch.fSharpness) * samples.areas[i] / patch.fArea;
        sharpness[i] = Taken;
    };
    take(nFirst);
    for (size_t k = 0; k < patch.samples.size(); ++k)
        cells.VisitWithin(samples.places[patch.samples[k]], LargestGap,
                          [&](uint32_t j, const Vector&) { take(j); });
    return patch;
}

/// A ridge of gum is smooth on all sides, and a crumb that is sharp all over has nothing around. A tooth has
/// its fissures, its neighbours and the gum line. The marks are all off before and after.
bool HasGrooves(const SurfaceSamples& samples, const Mesh::VertexCells& cells,
                std::span<const float> sharpness, std::span<const uint32_t> patch,
                std::vector<uint8_t>& isMet)
{
    constexpr float Around = 3;
    constexpr float Groove = -0.16f;
    constexpr float LeastShare = 0.06f;
    for (const uint32_t i : patch)
        isMet[i] = true;
    std::vector<uint32_t> around;
    for (const uint32_t i : patch)
        cells.VisitWithin(samples.places[i], Around, [&](uint32_t j, const Vector&) {
            if (!isMet[j])
                around.push_back(j);
            isMet[j] = true;
        });
    float fArea = 0, fGrooves = 0;
    for (const uint32_t i : around) {
        fArea += samples.areas[i];
        fGrooves += sharpness[i] < Groove ? samples.areas[i] : 0;
        isMet[i] = false;
    }
    for (const uint32_t i : patch)
        isMet[i] = false;
    return fGrooves > LeastShare * fArea;
}

std::vector<Cusp> FindCusps(const Relief& relief, const Mesh::VertexCells& cells,
                            std::span<const uint8_t> onTeeth = {})
{
    const SurfaceSamples& samples = relief.samples;
    std::vector<float> sharpness(relief.bends.size());
    std::ranges::transform(relief.bends, sharpness.begin(), &Bend::fSharpness);
    for (size_t i = 0; i < relief.bends.size(); ++i) {
        if (relief.bends[i].bInWall)
            cells.VisitWithin(samples.places[i], BesideWall, [&](uint32_t j, const Vector&) {
                if (onTeeth.empty() || !onTeeth[j])
                    sharpness[j] = Taken;
            });
    }
    std::vector<Cusp> cusps;
    std::vector<uint8_t> isMet(sharpness.size());
    for (uint32_t i = 0; i < sharpness.size(); ++i) {
        const Patch patch = TakePatch(i, samples, cells, sharpness);
        if (patch.fArea < SmallestCusp || !HasGrooves(samples, cells, sharpness, patch.samples, isMet))
            continue;
        for (const uint32_t nSample : patch.samples)
            cusps.push_back(
                {samples.places[nSample], patch.fSharpness > CertainSharpness, samples.normals[nSample]});
    }
    return cusps;
}

/// Whether the surface also goes down away from the walls there, as it does behind a tooth.
bool HasOtherSide(const Relief& relief, const Mesh::VertexCells& cells, const Point& place)
{
    // In square millimetres, and of a cosine.
    constexpr float LeastOfSide = 12, Opposite = 0.5f;
    const SurfaceSamples& samples = relief.samples;
    Vector outwards;
    cells.VisitWithin(place, AroundCusp, [&](uint32_t i, const Vector&) {
        outwards += relief.bends[i].bInWall ? samples.normals[i] : Vector();
    });
    outwards = Math::GetUnit(outwards);
    float fArea = 0;
    cells.VisitWithin(place, AroundCusp, [&](uint32_t i, const Vector&) {
        fArea += outwards.Dot(samples.normals[i]) < -Opposite * samples.areas[i] ? samples.areas[i] : 0;
    });
    return fArea > LeastOfSide;
}

/// Those of teeth that were trimmed with the walls as well, but not the edge of the plaster, which may run
/// close behind a last molar. Where all cusps lie beside walls, there are no teeth.
std::vector<Cusp> FindCuspsOfTeeth(const Relief& relief, const Mesh::VertexCells& cells)
{
    // In millimetres, from one cusp of a molar to the farthest.
    constexpr float WithinTooth = 7;
    const std::vector<Cusp> awayFromWalls = FindCusps(relief, cells);
    if (awayFromWalls.empty())
        return {};
    std::vector<Point> places;
    std::ranges::transform(relief.cusps, std::back_inserter(places), &Cusp::place);
    // Only the edge that all walls go up to is known as such.
    const std::vector<uint8_t> isNear = relief.block->HasEdge() && !relief.block->HasOnlySomeWalls()
                                            ? std::vector<uint8_t>(places.size())
                                            : FindPlacesNear(places, awayFromWalls, WithinTooth);
    std::vector<Cusp> found;
    for (size_t i = 0; i < places.size(); ++i) {
        if (isNear[i] || HasOtherSide(relief, cells, places[i]))
            found.push_back(relief.cusps[i]);
    }
    return found;
}

/// Whether there are walls on both sides of the arch, as a horseshoe has them.
bool StandInArch(const SurfaceSamples& samples, std::span<const uint8_t> inWalls, const Vector& toRoots)
{
    constexpr float LeastOfOuter = 0.25f;
    Vector sum;
    float fArea = 0;
    for (size_t i = 0; i < inWalls.size(); ++i) {
        sum += inWalls[i] ? (samples.places[i] - Point()) * samples.areas[i] : Vector();
        fArea += inWalls[i] ? samples.areas[i] : 0;
    }
    const Point middle = Point() + sum / std::max(fArea, FLT_MIN);
    float fOuter = 0, fInner = 0;
    for (size_t i = 0; i < inWalls.size(); ++i) {
        const Vector way = samples.places[i] - middle;
        const auto fOutwards =
            static_cast<float>(samples.normals[i].Dot(Math::GetUnit(way - toRoots * toRoots.Dot(way))));
        if (inWalls[i])
            (fOutwards > 0 ? fOuter : fInner) += std::abs(fOutwards);
    }
    return fInner > LeastOfOuter * fOuter;
}

/// Unless they are bare necks, which may be as straight as the walls of plaster, but belong to teeth.
void TakeWalls(Relief& relief, const Mesh::VertexCells& cells, const PlasterBlock& block)
{
    // Of the walls. The edges of true ones pass for teeth as well, but have less.
    constexpr float MostOfTeeth = 0.18f;
    // Of a cosine. The flat cover over a gap in the wall may be larger than the floor.
    constexpr float Opposite = 0.7f;
    // Of the whole surface. Without teeth, only edges of the plaster are sharp, and look to all sides.
    constexpr float LeastOfTeeth = 0.01f, LeastBiting = 0.014f;
    const SurfaceSamples& samples = relief.samples;
    const float fArea = std::reduce(samples.areas.begin(), samples.areas.end());
    const Vector& toRoots = block.GetWayToFloor();
    // Edges of the plaster may be as sharp.
    Vector outwards;
    for (const Cusp& cusp : relief.cusps)
        outwards += cusp.bCertain && !block.Contains(cusp.place, cusp.outwards) ? cusp.outwards : Vector();
    if (outwards.Length() > LeastOfTeeth * fArea && -outwards.Dot(toRoots) < Opposite * outwards.Length())
        return;
    const std::vector<Cusp> biting = FindBitingCusps(relief.cusps, toRoots);
    float fBiting = 0;
    for (const Cusp& cusp : biting)
        fBiting += static_cast<float>(cusp.outwards.Length());
    // A closed model may have been cut flat through its gum, which is as upright. What is sharp right at the
    // walls is their own edge, and tells nothing, nor do the folds of a toothless ridge.
    const float fBelowTips = block.GetReach({}, toRoots) - GetHighestTip(biting, toRoots);
    if (relief.bClosed && !block.HasEdge() && fBelowTips > AroundCusp && fBelowTips < LongestCrown &&
        fBiting > LeastBiting * fArea)
        return;
    const std::vector<uint8_t> onCrowns = FindSamplesOfCrowns(relief, biting, toRoots);
    std::vector<uint8_t> inWalls(onCrowns.size());
    Utils::ForBlocks(inWalls.size(), 1024, [&](size_t begin, size_t end) {
        for (size_t i = begin; i < end; ++i)
            inWalls[i] = block.Contains(samples.places[i], samples.normals[i]);
    });
    float fWalls = 0, fTeeth = 0;
    for (size_t i = 0; i < inWalls.size(); ++i) {
        fWalls += inWalls[i] ? samples.areas[i] : 0;
        fTeeth += onCrowns[i] && inWalls[i] ? samples.areas[i] : 0;
    }
    // Gum that was cut flat has two sides, as a horseshoe does, but teeth close above.
    if (fTeeth > MostOfTeeth * fWalls ||
        ((fBelowTips < LongestCrown || block.HasOnlySomeWalls()) && StandInArch(samples, inWalls, toRoots)))
        return;
    relief.block = block;
    for (size_t i = 0; i < inWalls.size(); ++i)
        relief.bends[i].bInWall = inWalls[i] != 0;
    const std::vector<uint8_t> onTeeth =
        FindSamplesOfCrowns(relief, FindBitingCusps(FindCuspsOfTeeth(relief, cells), toRoots), toRoots);
    for (size_t i = 0; i < inWalls.size(); ++i)
        relief.bends[i].bInWall &= !onTeeth[i];
    relief.cusps = FindCusps(relief, cells, onTeeth);
}

/// How far the biting plane is towards the roots at a place, and the cusps that lie in it. Folds of the
/// palate lie far above it, and where a tooth stands too low or too high its neighbours count as well.
struct BitingPlane {
    double GetHeight(const Point& p) const { return slopes[0] * x.Dot(p) + slopes[1] * y.Dot(p) + slopes[2]; }

    /// The two axes that are most level, however the jaw lies.
    Vector x;
    Vector y;
    std::array<double, 3> slopes{};
    std::vector<size_t> tips;
};

/// Lays a plane through cusps, and through those near it again, until it has settled.
class BiteFit
{
public:
    BiteFit(std::span<const Cusp> cusps, const Vector& toRoots) : cusps_(cusps)
    {
        for (const Cusp& cusp : cusps)
            heights_.push_back(toRoots.Dot(cusp.place));
        std::vector<float> sorted = heights_;
        std::ranges::nth_element(sorted, sorted.begin() + sorted.size() / 4);
        const float x = std::abs(toRoots.x), y = std::abs(toRoots.y), z = std::abs(toRoots.z);
        plane_ = {x > std::max(y, z) ? Vector(0, 0, 1) : Vector(1, 0, 0),
                  y > std::max(x, z) ? Vector(0, 0, 1) : Vector(0, 1, 0),
                  {0, 0, sorted[sorted.size() / 4]},
                  {}};
    }

    const BitingPlane& GetPlane() const { return plane_; }
    /// With as much below it as above, or with all that a tooth may stand higher.
    void Settle(bool bEvenly)
    {
        constexpr int Passes = 10;
        for (int nPass = 0; nPass <= Passes; ++nPass) {
            // A tilted jaw has its tips far from the level place where this begins.
            const double fBelow = std::max(Below, 6 - 0.6 * nPass);
            TakeTips(fBelow, bEvenly ? fBelow : BeyondBite);
            if (nPass == Passes || !LayThroughTips())
                break;
        }
    }
    /// Level on both sides, and in front and behind, with the middle of all cusps there. A few count for
    /// nothing, however high they stand.
    void LayThroughMiddles()
    {
        plane_.slopes = {FindSlope(plane_.x), FindSlope(plane_.y), 0};
        std::vector<double> levels;
        for (size_t i = 0; i < cusps_.size(); ++i)
            levels.push_back(heights_[i] - plane_.GetHeight(cusps_[i].place));
        plane_.slopes[2] = Math::TakeMiddle(levels);
    }
    void TakeTips() { TakeTips(Below, BeyondBite); }
    /// Cusps that lie about as high as the plane.
    size_t CountNear() const
    {
        constexpr double Near = 4;
        size_t nNear = 0;
        for (size_t i = 0; i < cusps_.size(); ++i)
            nNear += std::abs(heights_[i] - plane_.GetHeight(cusps_[i].place)) < Near;
        return nNear;
    }

private:
    /// In millimetres.
    static constexpr double Below = 1.5;

    void TakeTips(double fBelow, double fAbove)
    {
        plane_.tips.clear();
        for (size_t i = 0; i < cusps_.size(); ++i) {
            const double fOff = heights_[i] - plane_.GetHeight(cusps_[i].place);
            if (fOff <= fBelow && fOff >= -fAbove)
                plane_.tips.push_back(i);
        }
    }
    /// False when they lie in a row.
    bool LayThroughTips()
    {
        std::array<std::array<double, 4>, 3> rows{};
        for (const size_t i : plane_.tips) {
            const std::array<double, 4> row{plane_.x.Dot(cusps_[i].place), plane_.y.Dot(cusps_[i].place), 1,
                                            heights_[i]};
            for (size_t k = 0; k < rows.size(); ++k) {
                for (size_t j = 0; j < row.size(); ++j)
                    rows[k][j] += row[k] * row[j];
            }
        }
        const auto slopes = Solve(rows);
        plane_.slopes = slopes.value_or(plane_.slopes);
        return slopes.has_value();
    }
    double FindSlope(const Vector& along) const
    {
        std::vector<double> places;
        for (const Cusp& cusp : cusps_)
            places.push_back(along.Dot(cusp.place));
        std::vector<double> sorted = places;
        const double fMiddle = Math::TakeMiddle(sorted);
        std::array<std::vector<double>, 2> ways, heights;
        for (size_t i = 0; i < places.size(); ++i) {
            ways[places[i] > fMiddle].push_back(places[i]);
            heights[places[i] > fMiddle].push_back(heights_[i]);
        }
        const double fWay = Math::TakeMiddle(ways[1]) - Math::TakeMiddle(ways[0]);
        return fWay > 0 ? (Math::TakeMiddle(heights[1]) - Math::TakeMiddle(heights[0])) / fWay : 0;
    }

    const std::span<const Cusp> cusps_;
    std::vector<float> heights_;
    BitingPlane plane_;
};

std::optional<BitingPlane> FindBitingPlane(std::span<const Cusp> cusps, const Vector& toRoots)
{
    if (cusps.empty())
        return {};
    BiteFit usual(cusps, toRoots), ofMost = usual;
    usual.Settle(false);
    // Cheek with an edge as sharp as teeth may have drawn it up to itself, away from those of the other side.
    constexpr double FarMore = 1.33;
    ofMost.LayThroughMiddles();
    ofMost.Settle(true);
    if (static_cast<double>(ofMost.CountNear()) < FarMore * static_cast<double>(usual.CountNear()))
        return usual.GetPlane();
    ofMost.TakeTips();
    return ofMost.GetPlane();
}

/// A gap may part a blunt molar from all that makes teeth certain. But what lies loose beside a row of teeth
/// and bites with them is one, and no ridge of gum.
void MakeLooseTeethCertain(std::vector<Cusp>& cusps, std::span<const Vertex> vertices,
                           std::span<const Face> faces, std::span<const uint32_t> parts)
{
    // In millimetres, and square ones. A fold of loose gum or cheek has less.
    constexpr float OnSurface = 1, InBite = 2.5f, LeastOfTooth = 2 * SmallestCusp;
    const std::vector<uint8_t> hasTeeth = FindPartsWithTeeth(vertices, faces, parts, cusps);
    if (std::ranges::all_of(parts, [&](uint32_t nPart) { return hasTeeth[nPart] != 0; }))
        return;
    Vector outwards;
    for (const Cusp& cusp : cusps)
        outwards += cusp.bCertain ? cusp.outwards : Vector();
    const std::vector<float> distances = GetDistancesFromBite(cusps, -Math::GetUnit(outwards));
    std::vector<Point> places;
    std::vector<Cusp*> doubtful;
    for (size_t i = 0; i < distances.size(); ++i) {
        if (cusps[i].bCertain || distances[i] > InBite)
            continue;
        places.push_back(cusps[i].place);
        doubtful.push_back(&cusps[i]);
    }
    const std::vector<std::optional<uint32_t>> nearest =
        FindPartsAt(places, OnSurface, vertices, faces, parts);
    std::vector<float> areas(hasTeeth.size());
    for (size_t i = 0; i < places.size(); ++i) {
        if (nearest[i])
            areas[*nearest[i]] += doubtful[i]->outwards.Length();
    }
    for (size_t i = 0; i < places.size(); ++i)
        doubtful[i]->bCertain = nearest[i] && !hasTeeth[*nearest[i]] && areas[*nearest[i]] > LeastOfTooth;
}

/// Without any teeth it is that of all.
Math::BoundingBox GetBoxOfTeeth(std::span<const Vertex> vertices, std::span<const Face> faces,
                                std::span<const uint32_t> parts, std::span<const Cusp> cusps)
{
    if (faces.empty())
        return {};
    if (IsOnePart(parts))
        return GetBox(vertices, faces);
    const std::vector<uint8_t> hasTeeth = FindPartsWithTeeth(vertices, faces, parts, cusps),
                               isLarge = FindLargeParts(vertices, faces, parts,
                                                        MeasureParts(vertices, faces, parts));
    std::vector<Face> kept;
    for (size_t f = 0; f < faces.size(); ++f) {
        if (hasTeeth[parts[f]] && isLarge[parts[f]])
            kept.push_back(faces[f]);
    }
    return GetBox(vertices, kept.empty() ? faces : std::span<const Face>(kept));
}

std::vector<Point> GetPlaces(std::span<const Vertex> vertices)
{
    std::vector<Point> places(vertices.size());
    std::ranges::transform(vertices, places.begin(), &Vertex::ptPosition);
    return places;
}

} // namespace

std::vector<Face> DropCrumbs(std::span<const Vertex> vertices, std::span<const Face> faces,
                             std::vector<uint32_t>& parts)
{
    const std::vector<PartSize> sizes = MeasureParts(vertices, faces, parts);
    std::vector<Face> kept;
    for (size_t f = 0; f < faces.size(); ++f) {
        if (sizes[parts[f]].fArea > LargestCrumb) {
            parts[kept.size()] = parts[f];
            kept.push_back(faces[f]);
        }
    }
    parts.resize(kept.size());
    return kept;
}

Relief FindRelief(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    std::vector<uint32_t> parts = NumberParts(faces, static_cast<uint32_t>(vertices.size()));
    std::vector<Face> kept;
    if (!IsOnePart(parts))
        faces = kept = DropCrumbs(vertices, faces, parts);
    // Without its base it is the scan that this was drawn for.
    const auto& [inBase, bEndsAtScan, toFloor] = FindDrawnBase(vertices, faces);
    std::vector<Face> above;
    for (size_t f = 0; f < inBase.size(); ++f) {
        if (!inBase[f])
            above.push_back(faces[f]);
    }
    Relief relief;
    relief.bOnDrawnBase = !inBase.empty();
    relief.toBase = toFloor;
    relief.bClosed = !HasRim(MeasureExtent(vertices, faces));
    const std::span<const Face> scanned = relief.bOnDrawnBase ? above : faces;
    relief.samples = TakeSurfaceSamples(vertices, scanned);
    const SurfaceSamples& samples = relief.samples;
    const Mesh::VertexCells cells(samples.places, Reach);
    relief.bends.resize(samples.areas.size());
    std::optional<PlasterBlock> block;
    Utils::ForBlocks(2, 1, [&](size_t nTask, size_t) {
        if (nTask == 0) {
            // The side of a ledge is no wall of plaster, and no other walls lie above upright ones.
            if (!bEndsAtScan)
                block = PlasterBlock::Find(vertices, scanned);
            return;
        }
        const SortedSamples sorted(samples, cells);
        Utils::ForBlocks(cells.GetOrder().size(), 1024, [&](size_t begin, size_t end) {
            for (size_t i = begin; i < end; ++i)
                relief.bends[cells.GetOrder()[i]] = MeasureBend(sorted, cells, i);
        });
    });
    relief.cusps = FindCusps(relief, cells);
    if (block)
        TakeWalls(relief, cells, *block);
    if (relief.bOnDrawnBase)
        relief.block = block;
    if (!IsOnePart(parts))
        MakeLooseTeethCertain(relief.cusps, vertices, faces, parts);
    relief.box = GetBoxOfTeeth(vertices, faces, parts, relief.cusps);
    return relief;
}

std::vector<Cusp> FindBitingCusps(std::span<const Cusp> cusps, const Vector& toRoots)
{
    std::vector<Cusp> biting;
    if (const std::optional<BitingPlane> plane = FindBitingPlane(cusps, toRoots)) {
        for (const size_t i : plane->tips) {
            if (cusps[i].bCertain)
                biting.push_back(cusps[i]);
        }
    }
    return biting;
}

std::vector<Cusp> DropOtherJaw(std::vector<Cusp> cusps, const Vector& toCusps)
{
    constexpr double Opposite = -0.5;
    std::erase_if(cusps, [&](const Cusp& cusp) {
        return cusp.outwards.Dot(toCusps) < Opposite * cusp.outwards.Length() * toCusps.Length();
    });
    return cusps;
}

std::vector<Cusp> DropPosts(std::span<const Cusp> cusps)
{
    // In millimetres.
    constexpr float Around = 6;
    constexpr float LeastToOneSide = 0.25f;
    std::vector<Point> places;
    std::ranges::transform(cusps, std::back_inserter(places), &Cusp::place);
    const Mesh::VertexCells cells(places, Around);
    std::vector<uint8_t> isPost(cusps.size());
    Utils::ForBlocks(cusps.size(), 256, [&](size_t begin, size_t end) {
        for (size_t i = begin; i < end; ++i) {
            Vector outwards;
            float fArea = 0;
            cells.VisitWithin(places[i], Around, [&](uint32_t j, const Vector&) {
                outwards += cusps[j].outwards;
                fArea += static_cast<float>(cusps[j].outwards.Length());
            });
            isPost[i] = outwards.Length() < LeastToOneSide * fArea;
        }
    });
    std::vector<Cusp> posts, kept;
    for (size_t i = 0; i < cusps.size(); ++i) {
        if (isPost[i])
            posts.push_back(cusps[i]);
    }
    // The gum below one looks like a part of it.
    const std::vector<uint8_t> isNear = FindPlacesNear(places, posts, AroundCusp);
    for (size_t i = 0; i < cusps.size(); ++i) {
        if (!isNear[i])
            kept.push_back(cusps[i]);
    }
    return kept;
}

float GetHighestTip(std::span<const Cusp> tips, const Vector& toRoots)
{
    constexpr size_t Few = 10;
    std::vector<float> heights;
    for (const Cusp& tip : tips)
        heights.push_back(toRoots.Dot(tip.place));
    if (heights.empty())
        return FLT_MAX;
    const auto highest = heights.begin() + static_cast<std::ptrdiff_t>(heights.size() / Few);
    std::ranges::nth_element(heights, highest);
    return *highest;
}

std::vector<float> GetDistancesFromBite(std::span<const Cusp> cusps, const Vector& toRoots)
{
    std::vector<float> distances;
    if (const std::optional<BitingPlane> plane = FindBitingPlane(cusps, toRoots)) {
        for (const Cusp& cusp : cusps)
            distances.push_back(
                static_cast<float>(std::abs(toRoots.Dot(cusp.place) - plane->GetHeight(cusp.place))));
    }
    return distances;
}

std::vector<uint8_t> FindPlacesNear(std::span<const Point> places, std::span<const Cusp> cusps, float fReach,
                                    const Vector& toRoots)
{
    constexpr float AboveCusp = 2;
    std::vector<Point> tips;
    for (const Cusp& cusp : cusps)
        tips.push_back(cusp.place);
    const Mesh::VertexCells cells(tips, fReach);
    std::vector<uint8_t> near(places.size());
    Utils::ForBlocks(places.size(), 4096, [&](size_t begin, size_t end) {
        for (size_t i = begin; i < end; ++i) {
            cells.VisitNear(places[i], fReach, [&](uint32_t from, uint32_t to) {
                for (; !near[i] && from < to; ++from) {
                    const Vector way = cells.GetPoints()[from] - places[i];
                    near[i] = way.Dot(way) <= fReach * fReach && toRoots.Dot(way) <= AboveCusp;
                }
            });
        }
    });
    return near;
}

std::vector<uint8_t> FindVerticesOfCrowns(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    return FindPlacesNear(GetPlaces(vertices), FindRelief(vertices, faces).cusps, AroundCusp);
}

std::vector<uint8_t> FindPartsWithTeeth(std::span<const Vertex> vertices, std::span<const Face> faces,
                                        std::span<const uint32_t> parts, std::span<const Cusp> cusps)
{
    constexpr float OnSurface = 1;
    std::vector<Point> certain;
    for (const Cusp& cusp : cusps) {
        if (cusp.bCertain)
            certain.push_back(cusp.place);
    }
    const Mesh::VertexCells cells(certain, OnSurface);
    std::vector<uint8_t> hasTeeth(std::ranges::max(parts) + size_t{1});
    for (size_t f = 0; f < faces.size(); ++f) {
        if (!hasTeeth[parts[f]])
            cells.VisitWithin(vertices[faces[f].nVertices[0]].ptPosition, OnSurface,
                              [&](uint32_t, const Vector&) { hasTeeth[parts[f]] = true; });
    }
    return hasTeeth;
}

std::vector<bool> FindFacesBesideJaw(std::span<const Vertex> vertices, std::span<const Face> faces,
                                     std::span<const Cusp> cusps, const Vector& toRoots)
{
    std::vector<bool> beside(faces.size());
    const std::vector<uint32_t> parts = NumberParts(faces, static_cast<uint32_t>(vertices.size()));
    if (IsOnePart(parts))
        return beside;
    std::vector<uint8_t> isKept = FindPartsWithTeeth(vertices, faces, parts, cusps);
    if (std::ranges::count(isKept, true) == 0)
        return beside;
    const ArchHull hull(FindBitingCusps(cusps, toRoots), toRoots);
    for (size_t f = 0; f < faces.size(); ++f)
        isKept[parts[f]] |= hull.Contains(vertices[faces[f].nVertices[0]].ptPosition);
    for (size_t f = 0; f < faces.size(); ++f)
        beside[f] = !isKept[parts[f]];
    return beside;
}

Crowns::Crowns(std::span<const Vertex> vertices, std::span<const Cusp> cusps, const Math::Matrix& toFrame)
    : cusps_(cusps.begin(), cusps.end()), scanEnds_{-FLT_MAX, -FLT_MAX}
{
    for (Cusp& cusp : cusps_)
        cusp.place = cusp.place * toFrame;
    for (const Vertex& vertex : vertices) {
        const Point p = vertex.ptPosition * toFrame;
        scanEnds_[p.x > 0] = std::max(scanEnds_[p.x > 0], p.y);
    }
}

std::optional<Crowns::RowEnd> Crowns::GetRowEnd(bool bRight) const
{
    float yLast = -FLT_MAX;
    std::optional<Point> lastCusp;
    for (const Cusp& cusp : cusps_) {
        if ((cusp.place.x > 0) != bRight)
            continue;
        yLast = std::max(yLast, cusp.place.y);
        if (cusp.bCertain && (!lastCusp || lastCusp->y < cusp.place.y))
            lastCusp = cusp.place;
    }
    if (!lastCusp)
        return {};
    return RowEnd{std::min(scanEnds_[bRight], yLast + HalfATooth), *lastCusp};
}

std::optional<float> Crowns::GetReach(const Vector& toRoots) const
{
    const std::optional<BitingPlane> plane = FindBitingPlane(cusps_, toRoots);
    if (!plane || plane->tips.empty())
        return {};
    double fReach = -DBL_MAX;
    for (const size_t i : plane->tips)
        fReach = std::max(fReach, plane->GetHeight(cusps_[i].place));
    return static_cast<float>(fReach) + LongestCrown;
}

} // namespace Kiru::Geometry

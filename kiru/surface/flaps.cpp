#include "kiru/surface/flaps.h"

#include "kiru/math/middle.h"
#include "kiru/mesh/vertexcells.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/edgetable.h"
#include "kiru/surface/gumreach.h"
#include "kiru/surface/jawstance.h"
#include "kiru/surface/meshparts.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/surface/ridge.h"
#include "kiru/surface/ridgestance.h"
#include "kiru/surface/slopes.h"
#include "kiru/surface/tongue.h"
#include "kiru/surface/turnedover.h"
#include "kiru/utils/disjointsets.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <atomic>
#include <cfloat>
#include <cmath>
#include <unordered_map>
#include <utility>

namespace Kiru::Geometry
{

namespace
{

using Math::Point;
using Math::Vector;

/// In millimetres. Gum behind a last tooth may rise as far.
constexpr float AboveTeeth = 2.5f;

std::vector<Point> GetPlaces(std::span<const Vertex> vertices)
{
    std::vector<Point> places(vertices.size());
    std::ranges::transform(vertices, places.begin(), &Vertex::ptPosition);
    return places;
}

std::vector<uint32_t> GetNumbers(std::span<const uint8_t> found)
{
    std::vector<uint32_t> numbers;
    for (uint32_t f = 0; f < found.size(); ++f) {
        if (found[f])
            numbers.push_back(f);
    }
    return numbers;
}

/// Where the other jaw meets the teeth.
class Bite
{
    /// Behind the last tooth gum rises.
    static constexpr float Slope = 0.15f;

public:
    Bite(std::span<const Cusp> tips, const Vector& toRoots)
        : toRoots_(toRoots), tips_(Flatten(tips)), cells_(tips_)
    {
        for (const Cusp& tip : tips)
            heights_.push_back(toRoots.Dot(tip.place));
        fDeepest_ = heights_.empty() ? -FLT_MAX : std::ranges::max(heights_);
    }

    /// Above the tip of the nearest tooth.
    float GetHeight(const Point& p) const
    {
        const int nNearest = cells_.FindNearest(Flatten(p));
        if (nNearest < 0)
            return -FLT_MAX;
        const auto fAway = static_cast<float>(tips_[nNearest].Distance(Flatten(p)));
        return heights_[nNearest] - toRoots_.Dot(p) - Slope * fAway;
    }
    /// From the nearest tip, as seen from there.
    float GetDistance(const Point& p) const
    {
        const int nNearest = cells_.FindNearest(Flatten(p));
        return nNearest < 0 ? FLT_MAX : static_cast<float>(tips_[nNearest].Distance(Flatten(p)));
    }
    bool IsAbove(const Point& p, float fHeight) const
    {
        return toRoots_.Dot(p) < fDeepest_ - fHeight && GetHeight(p) > fHeight;
    }

private:
    Point Flatten(const Point& p) const { return p - toRoots_ * toRoots_.Dot(p); }
    std::vector<Point> Flatten(std::span<const Cusp> tips) const
    {
        std::vector<Point> places;
        for (const Cusp& tip : tips)
            places.push_back(Flatten(tip.place));
        return places;
    }

    const Vector toRoots_;
    /// As seen from the bite.
    const std::vector<Point> tips_;
    const Mesh::VertexCells cells_;
    std::vector<float> heights_;
    float fDeepest_;
};

/// No gum has faces as high as the walls of a plaster model.
bool IsInWall(std::span<const Vertex> vertices, const Face& face, const Vector& toRoots)
{
    const auto& [a, b, c] = face.nVertices;
    const auto [lowest, highest] =
        std::ranges::minmax({toRoots.Dot(vertices[a].ptPosition), toRoots.Dot(vertices[b].ptPosition),
                             toRoots.Dot(vertices[c].ptPosition)});
    return highest - lowest > LongestCrown;
}

/// The scan body of an implant may have faces as high, but they stand on the gum, and bear nothing but its
/// own end.
std::vector<Face> DropWalls(std::span<const Vertex> vertices, std::span<const Face> faces,
                            const Vector& toRoots)
{
    // In square millimetres.
    constexpr float LargestEnd = 150;
    std::vector<Face> kept, high;
    for (const Face& face : faces)
        (IsInWall(vertices, face, toRoots) ? high : kept).push_back(face);
    if (high.empty())
        return kept;
    const std::vector<uint32_t> parts = NumberParts(kept, static_cast<uint32_t>(vertices.size()));
    const std::vector<PartSize> sizes = MeasureParts(vertices, kept, parts);
    std::vector<uint8_t> onWall(vertices.size());
    for (size_t f = 0; f < kept.size(); ++f) {
        for (const uint32_t v : kept[f].nVertices)
            onWall[v] = sizes[parts[f]].fArea > LargestEnd;
    }
    const auto getDepth = [&](uint32_t v) { return toRoots.Dot(vertices[v].ptPosition); };
    std::ranges::copy_if(high, std::back_inserter(kept), [&](const Face& face) {
        return !onWall[*std::ranges::min_element(face.nVertices, {}, getDepth)];
    });
    return kept;
}

/// For each vertex whether it lies on the rim of a socket from which a die was taken. Its walls are as high
/// as those around a plaster model, but the jaw goes on beyond it.
std::vector<uint8_t> FindRimsOfSockets(std::span<const Point> places, std::span<const Face> faces,
                                       std::span<const Face> gum, const EdgeTable& edgesOfGum,
                                       const Vector& toRoots)
{
    constexpr double Closed = 0.01;
    struct Rim {
        Vector way;
        /// Seen from the teeth. Around a hole it is negative.
        double fArea = 0;
        bool bAtWalls = true;
    };
    std::vector<uint8_t> onRim(places.size());
    if (gum.size() == faces.size())
        return onRim;
    const EdgeTable edges(faces, static_cast<uint32_t>(places.size()));
    Utils::DisjointSets sets(places.size());
    edgesOfGum.VisitEdges(IsBorder,
                          [&](uint32_t a, uint32_t b, std::span<const FaceSide>) { sets.Join(a, b); });
    std::unordered_map<uint32_t, Rim> rims;
    edgesOfGum.VisitEdges(IsBorder, [&](uint32_t a, uint32_t b, std::span<const FaceSide> sides) {
        const auto& corners = gum[sides[0].GetFace()].nVertices;
        const uint32_t nCorner = sides[0].GetCorner();
        const Point &from = places[corners[nCorner]], &to = places[corners[(nCorner + 1) % 3]];
        Rim& rim = rims[sets.Find(a)];
        rim.way += to - from;
        rim.fArea += toRoots.Dot(from.Cross(to)) / 2;
        rim.bAtWalls &= edges.GetSides(a, b).size() > 1;
    });
    for (uint32_t v = 0; v < places.size(); ++v) {
        const auto rim = rims.find(sets.Find(v));
        onRim[v] = rim != rims.end() && rim->second.bAtWalls && rim->second.fArea < 0 &&
                   rim->second.way.Length() < Closed;
    }
    return onRim;
}

/// Few scans do, beyond the little that gum may rise behind a last tooth.
bool RisesAbove(const Bite& bite, std::span<const Vertex> vertices)
{
    std::atomic<bool> bFound = false;
    Utils::ForBlocks(vertices.size(), 4096, [&](size_t begin, size_t end) {
        for (size_t v = begin; v < end && !bFound; ++v) {
            if (bite.IsAbove(vertices[v].ptPosition, AboveTeeth))
                bFound = true;
        }
    });
    return bFound;
}

/// A flap may be so small that it lies between the samples, but not between the vertices, of which a dense
/// scan has far more than are needed.
SurfaceSamples AddVertices(SurfaceSamples samples, std::span<const Vertex> vertices)
{
    constexpr size_t Enough = 30000;
    for (size_t v = 0; v < vertices.size(); v += vertices.size() / Enough + 1)
        samples.places.push_back(vertices[v].ptPosition);
    return samples;
}

/// What rises at each vertex. What lies beyond the gum would move the middle of the jaw.
std::vector<Rise> FindRisesOfVertices(std::span<const Vertex> vertices, std::span<const Point> places,
                                      std::vector<Face> faces, const GumReach& reach, const Vector& toRoots)
{
    std::vector<uint32_t> near;
    for (uint32_t v = 0; v < places.size(); ++v) {
        if (!reach.IsBeyond(places[v]))
            near.push_back(v);
    }
    if (near.size() < places.size())
        std::erase_if(faces, [&](const Face& face) { return reach.IsBeyond(places[face.nVertices[0]]); });
    SurfaceSamples samples = TakeSurfaceSamples(vertices, faces);
    const size_t nSamples = samples.places.size();
    for (const uint32_t v : near)
        samples.places.push_back(places[v]);
    const std::vector<Rise> found = FindRises(samples, toRoots, {});
    std::vector<Rise> rises(places.size(), Rise::Outside);
    for (size_t i = 0; i < near.size(); ++i)
        rises[near[i]] = found[nSamples + i];
    return rises;
}

/// For each vertex whether it lies on a ridge that has lost its teeth. What looks like one beside or behind
/// the last tooth, and ends soon, may be cheek.
std::vector<uint8_t> FindSaddles(std::span<const Point> places, std::span<const Rise> rises,
                                 const EdgeTable& edges, const Bite& allTeeth)
{
    // In millimetres from the nearest tip: the crown, and more than gum or cheek is seen behind it.
    constexpr float OnCrown = 3, BehindTeeth = 20;
    std::vector<float> distances(places.size());
    Utils::ForBlocks(places.size(), 4096, [&](size_t begin, size_t end) {
        for (size_t v = begin; v < end; ++v)
            distances[v] = rises[v] == Rise::Ridge ? allTeeth.GetDistance(places[v]) : 0;
    });
    Utils::DisjointSets sets(places.size());
    edges.VisitEdges([&](uint32_t a, uint32_t b, std::span<const FaceSide>) {
        if (std::min(distances[a], distances[b]) > OnCrown)
            sets.Join(a, b);
    });
    std::vector<uint8_t> isSaddle(places.size());
    for (uint32_t v = 0; v < places.size(); ++v)
        isSaddle[sets.Find(v)] |= distances[v] > BehindTeeth;
    std::vector<uint8_t> onSaddle(places.size());
    for (uint32_t v = 0; v < places.size(); ++v)
        onSaddle[v] = isSaddle[sets.Find(v)] || (rises[v] == Rise::Ridge && distances[v] <= OnCrown);
    return onSaddle;
}

/// For each vertex whether it lies on a tooth, an implant or a ridge without teeth.
std::vector<uint8_t> FindTopsOfJaw(std::span<const Point> places, std::span<const Rise> rises,
                                   std::span<const uint8_t> onSaddle, std::span<const Cusp> teeth,
                                   const Bite& bite)
{
    // In millimetres. A ridge may be higher than the teeth that are left, but not by much.
    constexpr float HighestRidge = 5;
    std::vector<uint8_t> onJaw(places.size());
    // Cheek may touch a cusp.
    const Mesh::VertexCells cells(places);
    for (const Cusp& cusp : teeth) {
        if (const int nNearest = cells.FindNearest(cusp.place); nNearest >= 0)
            onJaw[nNearest] = 1;
    }
    for (size_t v = 0; v < places.size(); ++v) {
        if (rises[v] == Rise::Post || onSaddle[v])
            onJaw[v] |= !bite.IsAbove(places[v], HighestRidge);
        else if (IsForeign(rises[v]))
            onJaw[v] = 0;
    }
    return onJaw;
}

/// As if the jaw sloped down to all sides. Cheek is steeper than that, so there is a valley before it even
/// where it rises right beside the ridge.
std::vector<float> GetHeights(std::span<const Point> places, std::span<const Cusp> teeth,
                              const Vector& toRoots)
{
    constexpr float Slope = 0.8f;
    Math::BoundingBox box;
    for (const Cusp& cusp : teeth) {
        if (&cusp == &teeth.front())
            box.Set(cusp.place);
        box.Extend(cusp.place);
    }
    const Point middle = box.GetCenter();
    std::vector<float> heights(places.size());
    std::ranges::transform(places, heights.begin(), [&](const Point& p) {
        const Vector way = p - middle;
        // The lowest of all where it isn't a number.
        return std::max(-FLT_MAX,
                        static_cast<float>(-toRoots.Dot(way) - Slope * toRoots.Cross(way).Length()));
    });
    return heights;
}

/// What hung on the flaps alone, and would float beside the jaw without them.
void AddWhatFloats(std::span<const Vertex> vertices, std::span<const Face> faces,
                   std::span<const uint8_t> onJaw, std::vector<uint8_t>& found)
{
    std::vector<uint8_t> atFlap(onJaw.size());
    std::vector<Face> rest;
    std::vector<uint32_t> places;
    for (uint32_t f = 0; f < faces.size(); ++f) {
        if (!found[f]) {
            rest.push_back(faces[f]);
            places.push_back(f);
        } else {
            for (const uint32_t v : faces[f].nVertices)
                atFlap[v] = 1;
        }
    }
    const std::vector<uint32_t> parts = NumberParts(rest, static_cast<uint32_t>(onJaw.size()));
    if (rest.empty() || IsOnePart(parts))
        return;
    const std::vector<uint8_t> isLarge =
        FindLargeParts(vertices, rest, parts, MeasureParts(vertices, rest, parts));
    std::vector<uint8_t> hung(isLarge.size()), isJaw(isLarge.size());
    for (size_t f = 0; f < rest.size(); ++f) {
        for (const uint32_t v : rest[f].nVertices) {
            hung[parts[f]] |= atFlap[v];
            isJaw[parts[f]] |= onJaw[v];
        }
    }
    for (size_t f = 0; f < rest.size(); ++f)
        found[places[f]] = hung[parts[f]] && !(isJaw[parts[f]] && isLarge[parts[f]]);
}

/// What hangs together, as numbers of the places.
std::vector<std::vector<uint32_t>> PartPlaces(std::span<const Point> places)
{
    constexpr float LargestGap = 2;
    const Mesh::VertexCells cells(places, LargestGap);
    std::vector<uint8_t> isTaken(places.size());
    std::vector<std::vector<uint32_t>> parts;
    for (uint32_t nFirst = 0; nFirst < places.size(); ++nFirst) {
        std::vector<uint32_t> part;
        const auto take = [&](uint32_t i) {
            if (!isTaken[i])
                part.push_back(i);
            isTaken[i] = true;
        };
        take(nFirst);
        for (size_t k = 0; k < part.size(); ++k)
            cells.VisitWithin(places[part[k]], LargestGap, [&](uint32_t i, const Vector&) { take(i); });
        if (!part.empty())
            parts.push_back(std::move(part));
    }
    return parts;
}

/// The ridge of a jaw that has lost most of its teeth. The upper edge of cheek may look like one, but is
/// shorter.
std::vector<Cusp> FindBareRidge(const SurfaceSamples& surface, std::span<const Cusp> tips,
                                const Vector& toRoots)
{
    constexpr float LeastShare = 0.2f;
    const Bite bite(tips, toRoots);
    const std::vector<Rise> rises = FindRises(surface, toRoots, {});
    std::vector<Point> crest, bare;
    for (size_t i = 0; i < rises.size(); ++i) {
        if (rises[i] != Rise::Ridge)
            continue;
        crest.push_back(surface.places[i]);
        if (bite.GetDistance(crest.back()) > AroundCusp)
            bare.push_back(crest.back());
    }
    // Beside a row of teeth it is cheek that leans outwards.
    if (2 * bare.size() < crest.size())
        return {};
    size_t nLargest = 0;
    for (const std::vector<uint32_t>& part : PartPlaces(crest))
        nLargest = std::max(nLargest, part.size());
    std::vector<Cusp> ridge;
    for (const std::vector<uint32_t>& part : PartPlaces(bare)) {
        for (size_t k = 0; k < part.size() && part.size() > LeastShare * nLargest; ++k)
            ridge.push_back({bare[part[k]], true, {}});
    }
    return ridge;
}

/// Where teeth are missing, gum begins at the ridge, however far that is from the teeth that are left.
GumReach FindReach(const SurfaceSamples& surface, std::span<const Cusp> tips, const Vector& toRoots)
{
    GumReach reach(surface.places, tips, {}, toRoots);
    if (!reach.IsAnythingBeyond())
        return reach;
    return GumReach(surface.places, tips, FindBareRidge(surface, tips, toRoots), toRoots);
}

/// Of a toothless jaw, which lies around its ridge.
std::vector<uint32_t> FindFacesBeyondRidge(std::span<const Vertex> vertices, std::span<const Face> faces,
                                           const Relief& relief, bool bUpper)
{
    const std::optional<JawStance> stance = FindStanceOfRidge(relief, bUpper);
    if (!stance)
        return {};
    const Vector toRoots = GetWayToRoots(bUpper);
    const SurfaceSamples surface = AddVertices(relief.samples, vertices);
    const GumReach reach(surface.places, FindBareRidge(surface, {}, toRoots), {}, toRoots);
    std::vector<uint32_t> numbers;
    for (uint32_t f = 0; f < faces.size() && reach.IsAnythingBeyond(); ++f) {
        if (std::ranges::any_of(faces[f].nVertices,
                                [&](uint32_t v) { return reach.IsBeyond(vertices[v].ptPosition); }))
            numbers.push_back(f);
    }
    return numbers;
}

/// Next to tongue, gum would look like cheek.
std::vector<uint32_t> AddFlapsBesideTongue(std::span<const Vertex> vertices, std::span<const Face> faces,
                                           const Relief& relief, const Vector& toRoots,
                                           std::span<const uint32_t> tongue)
{
    std::vector<uint8_t> found(faces.size()), isLeft(vertices.size());
    for (const uint32_t f : tongue)
        found[f] = true;
    std::vector<Face> rest;
    std::vector<uint32_t> numbers;
    for (uint32_t f = 0; f < faces.size(); ++f) {
        if (found[f])
            continue;
        rest.push_back(faces[f]);
        numbers.push_back(f);
        for (const uint32_t v : faces[f].nVertices)
            isLeft[v] = true;
    }
    // The edges of tongue may be as sharp as cusps.
    std::vector<Cusp> cusps;
    std::vector<uint8_t> onJaw(vertices.size());
    const Mesh::VertexCells cells(GetPlaces(vertices));
    for (const Cusp& cusp : relief.cusps) {
        const int nNearest = cells.FindNearest(cusp.place);
        if (nNearest < 0 || !isLeft[nNearest])
            continue;
        cusps.push_back(cusp);
        onJaw[nNearest] = true;
    }
    std::vector<Vertex> verticesLeft(vertices.begin(), vertices.end());
    RemoveUnusedVertices(verticesLeft, rest);
    for (const uint32_t f :
         FindFacesOfFlaps(verticesLeft, rest, TakeSurfaceSamples(verticesLeft, rest), cusps, toRoots))
        found[numbers[f]] = true;
    AddWhatFloats(vertices, faces, onJaw, found);
    return GetNumbers(found);
}

/// The edge of cheek may be as sharp as a tooth, but stands higher than the molars beside it, or farther out
/// than they are wide.
std::vector<Cusp> DropEdgesOfCheek(std::span<const Cusp> cusps, const Vector& toRoots)
{
    // In millimetres, and of a cosine.
    constexpr float LeastWidth = 40, Farthest = 25, Above = 4, WidestTooth = 12, Inwards = 0.87f;
    constexpr size_t Least = 8;
    const Vector u = Math::GetUnit(Vector(0, 1, 0).Cross(toRoots)), v = toRoots.Cross(u);
    const auto turn = [&](const Cusp& cusp) {
        return Point(u.Dot(cusp.place), v.Dot(cusp.place), -toRoots.Dot(cusp.place));
    };
    std::vector<Cusp> kept(cusps.begin(), cusps.end());
    std::vector<Point> tips;
    std::ranges::transform(FindBitingCusps(cusps, toRoots), std::back_inserter(tips), turn);
    if (tips.empty())
        return kept;
    const auto [left, right] = std::ranges::minmax(tips, {}, &Point::x);
    const auto [front, back] = std::ranges::minmax(tips, {}, &Point::y);
    // Else the middle isn't between two sides.
    if (right.x - left.x < LeastWidth)
        return kept;
    const float xMiddle = (left.x + right.x) / 2, yMiddle = (front.y + back.y) / 2;
    std::vector<float> heights, ways;
    std::erase_if(kept, [&](const Cusp& cusp) {
        const Point p = turn(cusp);
        if (p.y < yMiddle)
            return false;
        heights.clear();
        ways.clear();
        for (const Point& tip : tips) {
            const float fInwards = p.x > xMiddle ? p.x - tip.x : tip.x - p.x,
                        fAway = std::hypot(p.x - tip.x, p.y - tip.y);
            // Beside incisors, those of the other side would count.
            const bool bSameSide = (p.x > xMiddle) == (tip.x > xMiddle);
            if (bSameSide && fAway < Farthest && fInwards > Inwards * fAway) {
                heights.push_back(tip.z);
                ways.push_back(fInwards);
            }
        }
        return heights.size() >= Least &&
               (p.z > Math::TakeMiddle(heights) + Above || Math::TakeMiddle(ways) > WidestTooth);
    });
    return kept;
}

} // namespace

std::vector<uint32_t> FindFacesOfFlaps(std::span<const Vertex> vertices, std::span<const Face> faces,
                                       const SurfaceSamples& samples, std::span<const Cusp> allCusps,
                                       const Vector& toRoots)
{
    if (faces.empty())
        return {};
    const std::vector<Cusp> cusps = DropEdgesOfCheek(allCusps, toRoots);
    const std::vector<Cusp> tips = FindBitingCusps(cusps, toRoots);
    const Bite bite(tips, toRoots);
    const SurfaceSamples surface = AddVertices(samples, vertices);
    const GumReach reach = FindReach(surface, tips, toRoots);
    const std::vector<TurnedFace> turned = FindFacesTurnedOver(vertices, faces, toRoots);
    const bool bAnyForeign = !turned.empty() || reach.IsAnythingBeyond() ||
                             std::ranges::any_of(FindRises(surface, toRoots, {}), IsForeign);
    if (!bAnyForeign && !RisesAbove(bite, vertices))
        return {};

    // A flap may have folds as sharp as cusps, but they are upright, or lie alone.
    constexpr float OnTooth = 2;
    std::vector<Cusp> sharp, teeth;
    std::ranges::copy_if(cusps, std::back_inserter(sharp), [&](const Cusp& cusp) {
        return std::abs(bite.GetHeight(cusp.place)) < BeyondBite &&
               -toRoots.Dot(cusp.outwards) > 0.5 * cusp.outwards.Length();
    });
    std::ranges::copy_if(sharp, std::back_inserter(teeth), [&](const Cusp& cusp) {
        return std::ranges::count_if(
                   sharp, [&](const Cusp& other) { return other.place.Distance(cusp.place) < OnTooth; }) > 1;
    });
    // A last tooth may stand higher than those whose cusps are certain.
    const Bite allTeeth(teeth, toRoots);
    if (!bAnyForeign && !RisesAbove(allTeeth, vertices))
        return {};

    const std::vector<Face> gum = DropWalls(vertices, faces, toRoots);
    // A closed model has lost its flaps when it got its base.
    if (gum.size() < faces.size() && IsSolid(vertices, faces))
        return {};
    const std::vector<Point> places = GetPlaces(vertices);
    const std::vector<Rise> rises = FindRisesOfVertices(vertices, places, gum, reach, toRoots);
    const EdgeTable edges(gum, static_cast<uint32_t>(places.size()));
    const std::vector<uint8_t> onSaddle = FindSaddles(places, rises, edges, allTeeth);
    const std::vector<uint8_t> onJaw = FindTopsOfJaw(places, rises, onSaddle, teeth, bite);
    const std::vector<uint8_t> onRim = FindRimsOfSockets(places, faces, gum, edges, toRoots);
    std::vector<Top> tops(places.size());
    edges.VisitEdges(IsBorder, [&](uint32_t a, uint32_t b, std::span<const FaceSide>) {
        if (!onRim[a])
            tops[a] = tops[b] = Top::EndOfScan;
    });
    for (size_t v = 0; v < places.size(); ++v)
        tops[v] = onJaw[v] ? Top::Jaw : tops[v];
    const std::vector<float> heights = GetHeights(places, teeth, toRoots);
    Slopes slopes(heights, tops, edges);
    std::vector<uint8_t> isFlap(places.size());
    for (uint32_t v = 0; v < places.size(); ++v) {
        const bool bBeyond = rises[v] == Rise::Beyond;
        if (!bBeyond && (!bite.IsAbove(places[v], AboveTeeth) || !allTeeth.IsAbove(places[v], AboveTeeth)))
            continue;
        isFlap[slopes.FindHighest(v)] |= slopes.FindTop(v) == Top::EndOfScan;
    }

    std::vector<float> turnedOfSlopes(places.size());
    for (const TurnedFace& face : turned) {
        const uint32_t v = faces[face.nFace].nVertices[0], nHighest = slopes.FindHighest(v);
        turnedOfSlopes[nHighest] += face.fArea;
        isFlap[nHighest] |= turnedOfSlopes[nHighest] > MostOfRags && slopes.FindTop(v) == Top::EndOfScan;
    }

    // Gum that rises right behind a last tooth may begin in its fissure.
    const std::vector<uint8_t> onCrowns = FindPlacesNear(places, teeth, AroundCusp, toRoots);
    const auto looksAtOtherJaw = [&](const Face& face) {
        const auto& [a, b, c] = face.nVertices;
        const Vector inwards = (places[b] - places[a]).Cross(places[c] - places[a]);
        return toRoots.Dot(inwards) > 0.5 * inwards.Length();
    };
    std::vector<uint8_t> found(faces.size());
    for (size_t f = 0; f < faces.size(); ++f) {
        const auto& corners = faces[f].nVertices;
        const uint32_t nHighest =
            *std::ranges::max_element(corners, {}, [&](uint32_t v) { return heights[v]; });
        const bool bOnCrown = std::ranges::any_of(corners, [&](uint32_t v) { return onCrowns[v] != 0; });
        const bool bOutside =
            std::ranges::any_of(corners, [&](uint32_t v) { return rises[v] == Rise::Outside; });
        found[f] = (bOutside && !bOnCrown) ||
                   (isFlap[slopes.FindHighest(nHighest)] && !(bOnCrown && looksAtOtherJaw(faces[f])));
    }
    AddWhatFloats(vertices, faces, onJaw, found);
    return GetNumbers(found);
}

std::vector<uint32_t> FindFacesOfFlaps(std::span<const Vertex> vertices, std::span<const Face> faces,
                                       const Relief& relief, bool bUpper)
{
    if (!FindStance(relief))
        return FindFacesBeyondRidge(vertices, faces, relief, bUpper);
    const Vector toRoots = FindWayToRoots(relief, bUpper);
    const std::vector<uint32_t> tongue =
        bUpper ? std::vector<uint32_t>() : FindFacesOfTongue(vertices, faces, relief);
    if (tongue.empty())
        return FindFacesOfFlaps(vertices, faces, relief.samples, relief.cusps, toRoots);
    return AddFlapsBesideTongue(vertices, faces, relief, toRoots, tongue);
}

} // namespace Kiru::Geometry

#include "kiru/surface/flaps.h"

#include "kiru/mesh/vertexcells.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/edgetable.h"
#include "kiru/surface/meshparts.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/utils/collectinblocks.h"
#include "kiru/utils/disjointsets.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <cfloat>
#include <cmath>
#include <map>
#include <numeric>
#include <optional>
#include <utility>

namespace Kiru::Geometry
{

namespace
{

using Math::Point;
using Math::Vector;

/// What a surface leads up to.
enum class Top : uint8_t {
    /// A bump of gum belongs to the first of the others that the surface around it leads to.
    None,
    Tooth,
    EndOfScan,
};

/// Parts a surface where it is lowest between its tops, as valleys part mountains.
class Slopes
{
public:
    Slopes(std::span<const float> heights, std::span<const Top> tops, const EdgeTable& edges);

    /// The highest vertex of the slope on which this one lies, if the scan ends there.
    std::optional<uint32_t> FindEndOfScan(uint32_t v)
    {
        const uint32_t nTop = sets_.Find(ranks_[v]);
        return tops_[nTop] == Top::EndOfScan ? std::optional(order_[nTop]) : std::nullopt;
    }

private:
    /// From the highest vertex down. A set of ranks goes by its top.
    std::vector<uint32_t> order_, ranks_;
    std::vector<Top> tops_;
    Utils::DisjointSets sets_;
};

Slopes::Slopes(std::span<const float> heights, std::span<const Top> tops, const EdgeTable& edges)
    : order_(heights.size()), ranks_(heights.size()), sets_(heights.size())
{
    // In millimetres. The border of a scan is ragged.
    constexpr float Ragged = 3;
    std::iota(order_.begin(), order_.end(), 0);
    std::ranges::sort(order_, std::greater(), [&](uint32_t v) { return std::pair(heights[v], v); });
    for (uint32_t nRank = 0; nRank < order_.size(); ++nRank) {
        ranks_[order_[nRank]] = nRank;
        tops_.push_back(tops[order_[nRank]]);
    }
    // Each vertex joins the highest of its neighbours first.
    std::vector<std::pair<uint32_t, uint32_t>> ways;
    edges.VisitEdges([&](uint32_t a, uint32_t b, std::span<const FaceSide>) {
        ways.emplace_back(std::max(ranks_[a], ranks_[b]), std::min(ranks_[a], ranks_[b]));
    });
    std::ranges::sort(ways);
    for (const auto& [nFoot, nHead] : ways) {
        const auto [nHigher, nLower] = std::minmax({sets_.Find(nFoot), sets_.Find(nHead)});
        const Top higher = tops_[nHigher], lower = tops_[nLower];
        const float fRise = heights[order_[nLower]] - heights[order_[nFoot]];
        if (higher == lower ? higher == Top::EndOfScan && fRise > Ragged
                            : higher != Top::None && lower != Top::None)
            continue;
        sets_.Join(nHigher, nLower);
        tops_[nHigher] = std::max(higher, lower);
    }
}

/// Where the other jaw meets the teeth.
class Bite
{
    /// In millimetres. A little gum behind a last tooth does less harm than a tooth that is cut.
    static constexpr float Below = 1;
    /// In millimetres, as long as a tooth and half of the next.
    static constexpr float Beside = 12;

public:
    Bite(std::span<const Cusp> tips, const Vector& toRoots)
        : toRoots_(toRoots), tips_(Flatten(tips)), cells_(tips_), rows_(tips.size())
    {
        for (const Cusp& tip : tips)
            heights_.push_back(toRoots.Dot(tip.place));
        fDeepest_ = heights_.empty() ? fDeepest_ : std::ranges::max(heights_) + Below;
    }

    struct Position {
        bool IsInBite() const { return fHeight > -Below; }

        /// Above the tip of the nearest tooth.
        float fHeight = -FLT_MAX;
        Vector toTip;
        int nTip = -1;
        /// Far from all teeth nobody knows where they would bite.
        bool bBesideTooth = false;
    };
    Position Find(const Point& p) const
    {
        const Point place = Flatten(p);
        const int nNearest = cells_.FindNearest(place);
        if (nNearest < 0)
            return {};
        const Vector way = tips_[nNearest] - place;
        return {heights_[nNearest] - toRoots_.Dot(p), way, nNearest, way.Length() < Beside};
    }
    bool Contains(const Point& p) const { return toRoots_.Dot(p) < fDeepest_ && Find(p).IsInBite(); }
    /// Behind the last tooth, or where some are missing, gum may stand as high as they do.
    bool IsBesideRow(const Position& position)
    {
        if (position.nTip < 0)
            return false;
        std::optional<Vector>& row = rows_[position.nTip];
        if (!row)
            row = FindRow(tips_[position.nTip]);
        return std::abs(row->Dot(position.toTip)) < row->Cross(position.toTip).Length();
    }

private:
    /// The way in which the tips around this place reach farthest.
    Vector FindRow(const Point& place) const
    {
        constexpr int Passes = 5;
        std::vector<Point> near;
        std::ranges::copy_if(tips_, std::back_inserter(near),
                             [&](const Point& p) { return p.Distance(place) < Beside; });
        const Point middle =
            std::accumulate(near.begin(), near.end(), Point()) / static_cast<float>(near.size());
        Vector row = std::ranges::max(near, {}, [&](const Point& p) { return p.Distance(middle); }) - middle;
        for (int i = 0; i < Passes; ++i) {
            Vector sum;
            for (const Point& p : near)
                sum += (p - middle) * row.Dot(p - middle);
            row = GetUnit(sum);
        }
        return row;
    }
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
    /// For each tip, once it is asked for.
    std::vector<std::optional<Vector>> rows_;
    float fDeepest_ = -FLT_MAX;
};

/// What rises into the bite and ends there with the scan.
struct Rise {
    /// Beside a row of teeth gum looks away from them, and cheek and tongue look at them, even if they are
    /// folded. Elsewhere gum has two sides, and of cheek and tongue only one is seen. What rises with them
    /// below the bite may be gum, and what ends at the height of the teeth the rest of one.
    bool IsFlap() const
    {
        constexpr float AboveTeeth = 2.5f;
        return top.fHeight > AboveTeeth &&
               (LooksAtRow() || sideways.Length() > 0.65 * fArea || sidewaysInBite.Length() > 0.75 * fInBite);
    }
    /// The ridge behind the last tooth isn't beside any.
    bool LooksAtRow() const { return fTowardsRow > 0.15 * fArea && fBesideTeeth > 0.05 * fInBite; }
    /// What is left of a tooth where the scan ends in it looks away from the others.
    bool IsPartOfTooth() const { return top.fHeight < BeyondBite && fTowardsTeeth < -0.3 * fArea; }
    /// Where teeth are missing, it may be higher than those that are left. Of cheek only a tip does.
    bool IsRidge() const { return fInBite > 0.05 * fArea && fBesideTeeth < 0.75 * fInBite; }

    Bite::Position top;
    /// Only where it is in the bite.
    std::vector<uint32_t> faces;
    double fArea = 0;
    Vector sideways;
    /// How much of it looks to the nearest tooth.
    double fTowardsTeeth = 0;
    /// The same, only where it lies beside a row of them.
    double fTowardsRow = 0;
    double fInBite = 0;
    Vector sidewaysInBite;
    double fBesideTeeth = 0;
};

/// As long as twice the area of the face.
Vector GetInwards(std::span<const Point> places, const Face& face)
{
    const auto& [a, b, c] = face.nVertices;
    return (places[b] - places[a]).Cross(places[c] - places[a]);
}

/// No gum has faces as high as the walls of a plaster model.
bool IsInWall(std::span<const Point> places, const Face& face, const Vector& toRoots)
{
    const auto& [a, b, c] = face.nVertices;
    const auto [lowest, highest] =
        std::ranges::minmax({toRoots.Dot(places[a]), toRoots.Dot(places[b]), toRoots.Dot(places[c])});
    return highest - lowest > LongestCrown;
}

/// Few scans do, beside their walls.
bool EndsInBite(std::span<const Point> places, std::span<const Face> faces, const Bite& bite,
                const Vector& toRoots)
{
    constexpr size_t PlacesAtOnce = 4096, FacesAtOnce = 16384;
    std::vector<uint8_t> inBite(places.size());
    Utils::ForBlocks(places.size(), PlacesAtOnce, [&](size_t begin, size_t end) {
        for (size_t v = begin; v < end; ++v)
            inBite[v] = bite.Contains(places[v]);
    });
    const auto high = Utils::CollectInBlocks<Face>(
        faces.size(), FacesAtOnce, [&](size_t begin, size_t end, std::vector<Face>& found) {
            for (const Face& face : faces.subspan(begin, end - begin)) {
                const auto& [a, b, c] = face.nVertices;
                if (inBite[a] + inBite[b] + inBite[c] > 1 && !IsInWall(places, face, toRoots))
                    found.push_back(face);
            }
        });
    bool bFound = false;
    EdgeTable(high, static_cast<uint32_t>(places.size()))
        .VisitEdges(IsBorder, [&](uint32_t a, uint32_t b, std::span<const FaceSide>) {
            bFound = bFound || (inBite[a] && inBite[b]);
        });
    return bFound;
}

std::map<uint32_t, Rise> FindRises(std::span<const Point> places, std::span<const Face> faces,
                                   std::span<const Cusp> teeth, Bite& bite, const Vector& toRoots)
{
    constexpr float OnCusp = 1;
    const EdgeTable edges(faces, static_cast<uint32_t>(places.size()));
    std::vector<Top> tops(places.size());
    edges.VisitEdges(IsBorder, [&](uint32_t a, uint32_t b, std::span<const FaceSide>) {
        tops[a] = tops[b] = Top::EndOfScan;
    });
    const std::vector<uint8_t> onCusps = FindPlacesNear(places, teeth, OnCusp);
    std::vector<float> heights;
    for (size_t v = 0; v < places.size(); ++v) {
        tops[v] = onCusps[v] ? Top::Tooth : tops[v];
        // The lowest of all where it isn't a number.
        heights.push_back(std::max(-FLT_MAX, -toRoots.Dot(places[v])));
    }
    Slopes slopes(heights, tops, edges);
    std::map<uint32_t, Rise> rises;
    for (uint32_t f = 0; f < faces.size(); ++f) {
        const auto& corners = faces[f].nVertices;
        const uint32_t nHighest =
            *std::ranges::max_element(corners, {}, [&](uint32_t v) { return heights[v]; });
        const std::optional<uint32_t> nEnd =
            corners[0] == corners[1] ? std::nullopt : slopes.FindEndOfScan(nHighest);
        if (!nEnd)
            continue;
        const auto [found, bNew] = rises.try_emplace(*nEnd);
        Rise& rise = found->second;
        if (bNew)
            rise.top = bite.Find(places[*nEnd]);
        if (!rise.top.IsInBite())
            continue;
        const Vector inwards = GetInwards(places, faces[f]);
        const Vector sideways = inwards - toRoots * toRoots.Dot(inwards);
        rise.faces.push_back(f);
        rise.fArea += inwards.Length();
        rise.sideways += sideways;
        const Bite::Position position = bite.Find(places[nHighest]);
        const double fTowards =
            -inwards.Dot(position.toTip) / std::max(1.0f, static_cast<float>(position.toTip.Length()));
        rise.fTowardsTeeth += fTowards;
        rise.fTowardsRow += bite.IsBesideRow(position) ? fTowards : 0;
        if (position.IsInBite()) {
            rise.fInBite += inwards.Length();
            rise.sidewaysInBite += sideways;
            rise.fBesideTeeth += position.bBesideTooth ? inwards.Length() : 0;
        }
    }
    return rises;
}

/// What hung on the flaps alone, and would float beside the teeth without them.
void AddWhatFloats(std::span<const Vertex> vertices, std::span<const Face> faces, std::span<const Cusp> teeth,
                   std::vector<uint32_t>& found)
{
    std::vector<uint8_t> inFlap(faces.size()), atFlap(vertices.size());
    for (const uint32_t f : found) {
        inFlap[f] = 1;
        for (const uint32_t v : faces[f].nVertices)
            atFlap[v] = 1;
    }
    std::vector<Face> rest;
    std::vector<uint32_t> places;
    for (uint32_t f = 0; f < faces.size(); ++f) {
        if (!inFlap[f]) {
            rest.push_back(faces[f]);
            places.push_back(f);
        }
    }
    const std::vector<uint32_t> parts = NumberParts(rest, static_cast<uint32_t>(vertices.size()));
    if (found.empty() || IsOnePart(parts))
        return;
    const std::vector<uint8_t> hasTeeth = FindPartsWithTeeth(vertices, rest, parts, teeth);
    if (std::ranges::count(hasTeeth, true) == 0)
        return;
    std::vector<uint8_t> hung(hasTeeth.size());
    for (size_t f = 0; f < rest.size(); ++f)
        hung[parts[f]] |= std::ranges::any_of(rest[f].nVertices, [&](uint32_t v) { return atFlap[v] != 0; });
    for (size_t f = 0; f < rest.size(); ++f) {
        if (hung[parts[f]] && !hasTeeth[parts[f]])
            found.push_back(places[f]);
    }
}

} // namespace

std::vector<uint32_t> FindFacesOfFlaps(std::span<const Vertex> vertices, std::span<const Face> faces,
                                       std::span<const Cusp> cusps, const Vector& toRoots)
{
    constexpr float BesideCrown = AroundCusp + 1.5f, LeastAlong = 0.5f;
    const std::vector<Cusp> tips = FindBitingCusps(cusps, toRoots);
    Bite bite(tips, toRoots);
    std::vector<Point> places(vertices.size());
    std::ranges::transform(vertices, places.begin(), &Vertex::ptPosition);

    if (!EndsInBite(places, faces, bite, toRoots))
        return {};

    std::vector<Face> gum(faces.begin(), faces.end());
    std::vector<uint32_t> walls;
    for (uint32_t f = 0; f < faces.size(); ++f) {
        if (IsInWall(places, faces[f], toRoots)) {
            walls.push_back(f);
            gum[f] = {};
        }
    }
    // A closed model has lost its flaps when it got its base.
    if (!walls.empty() && IsSolid(vertices, faces))
        return {};

    // A flap may have folds as sharp as cusps, but they are upright, or lie alone.
    constexpr float OnTooth = 2;
    std::vector<Cusp> sharp, teeth;
    std::ranges::copy_if(cusps, std::back_inserter(sharp), [&](const Cusp& cusp) {
        return std::abs(bite.Find(cusp.place).fHeight) < BeyondBite &&
               -toRoots.Dot(cusp.outwards) > 0.5 * cusp.outwards.Length();
    });
    std::ranges::copy_if(sharp, std::back_inserter(teeth), [&](const Cusp& cusp) {
        return std::ranges::count_if(
                   sharp, [&](const Cusp& other) { return other.place.Distance(cusp.place) < OnTooth; }) > 1;
    });
    const std::map<uint32_t, Rise> rises = FindRises(places, gum, teeth, bite, toRoots);
    std::vector<uint32_t> found;
    const std::vector<uint8_t> onCrowns = FindPlacesNear(places, teeth, BesideCrown, toRoots);
    const auto isOnCrown = [&](uint32_t v) { return onCrowns[v] != 0; };
    std::vector<uint8_t> inFlap(places.size());
    for (const auto& [nEnd, rise] : rises) {
        if (rise.IsPartOfTooth())
            continue;
        const bool bFlap = rise.IsFlap(), bRidge = rise.IsRidge();
        for (const uint32_t f : rise.faces) {
            const auto& corners = faces[f].nVertices;
            const Vector inwards = GetInwards(places, faces[f]);
            const bool bOnCrown = std::ranges::any_of(corners, isOnCrown);
            const bool bAlong =
                inwards.Dot(rise.sideways) > LeastAlong * inwards.Length() * rise.sideways.Length();
            const auto isInBite = [&](uint32_t v) { return bite.Contains(places[v]); };
            if (bFlap ? bOnCrown && !bAlong : bOnCrown || bRidge || !std::ranges::all_of(corners, isInBite))
                continue;
            found.push_back(f);
            for (const uint32_t v : corners)
                inFlap[v] = 1;
        }
    }
    const auto isInFlap = [&](uint32_t v) { return inFlap[v] != 0; };
    std::ranges::copy_if(walls, std::back_inserter(found),
                         [&](uint32_t f) { return std::ranges::any_of(faces[f].nVertices, isInFlap); });
    // Between the faces of a flap, others would be left as spikes.
    for (uint32_t f = 0; f < gum.size(); ++f) {
        const auto& corners = gum[f].nVertices;
        if (corners[0] != corners[1] && std::ranges::all_of(corners, isInFlap) &&
            std::ranges::none_of(corners, isOnCrown))
            found.push_back(f);
    }
    AddWhatFloats(vertices, faces, teeth, found);
    std::ranges::sort(found);
    found.erase(std::ranges::unique(found).begin(), found.end());
    return found;
}

} // namespace Kiru::Geometry

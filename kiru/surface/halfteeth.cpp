#include "kiru/surface/halfteeth.h"

#include "kiru/mesh/vertexcells.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/missingsides.h"

#include <algorithm>
#include <array>
#include <cfloat>
#include <cmath>
#include <utility>

namespace Kiru::Geometry
{

namespace
{

using Math::Point;
using Math::Vector;

/// The surface around a place.
struct Surroundings {
    /// How much it bends, one way or the other.
    float fRoughness = 0;
    Vector outwards;
};

Surroundings LookAround(const Relief& relief, const Mesh::VertexCells& samples, const Point& place)
{
    constexpr float Around = 2.5f;
    float fArea = 0, fSharpness = 0;
    Vector outwards;
    samples.VisitWithin(place, Around, [&](uint32_t i, const Vector&) {
        fArea += relief.samples.areas[i];
        fSharpness += relief.samples.areas[i] * std::abs(relief.bends[i].fSharpness);
        outwards += relief.samples.normals[i];
    });
    return {fArea > 0 ? fSharpness / fArea : 0, Math::GetUnit(outwards)};
}

/// No farther down than the biting surface of a tooth.
bool IsInBite(const Point& place, std::span<const Cusp> cusps, const Vector& toRoots)
{
    constexpr float Beside = 6, Deepest = 3;
    float fHighest = FLT_MAX;
    for (const Cusp& cusp : cusps) {
        const Vector way = cusp.place - place;
        const auto fBelow = static_cast<float>(toRoots.Dot(way));
        if ((way - toRoots * fBelow).Length() < Beside)
            fHighest = std::min(fHighest, fBelow);
    }
    return fHighest == FLT_MAX || fHighest > -Deepest;
}

} // namespace

std::vector<Point> FindHalfTeeth(std::span<const Vertex> vertices, std::span<const Mesh::BorderLoop> borders,
                                 const Relief& relief, std::span<const Cusp> crowns, const Vector& toRoots,
                                 const Point& front)
{
    // In millimetres.
    constexpr float WidthOfTooth = 6, OnCrown = 1;
    // The cosine: the sides of a tooth look aside.
    constexpr double LooksAtBite = 0.7;
    // In millimetres of the border, by their roughness. Gum that was trimmed close behind a short tooth goes
    // on from it as level as its other half.
    constexpr double MostOfWhole = 1.2, MostOfTrimmed = 2.1;
    const std::vector<Cusp> cusps = FindBitingCusps(relief.cusps, toRoots);
    const Mesh::VertexCells samples(relief.samples.places, WidthOfTooth / 2);
    // From the front, on each side. A palate that ends beside the other teeth leaves them whole.
    std::array<double, 2> rowEnds{};
    for (const Cusp& crown : crowns) {
        if (const double fAway = crown.place.Distance(front); fAway < SevenTeeth)
            rowEnds[crown.place.x > 0] = std::max(rowEnds[crown.place.x > 0], fAway);
    }
    std::vector<Mesh::BorderEdge> edges;
    std::vector<Point> middles;
    for (const Mesh::BorderLoop& border : borders) {
        for (const Mesh::BorderEdge& edge : border) {
            edges.push_back(edge);
            const Point& from = vertices[edge.nFrom].ptPosition;
            middles.push_back(from + (vertices[edge.nTo].ptPosition - from) / 2);
        }
    }
    const std::vector<uint8_t> onCrowns = FindPlacesNear(middles, crowns, OnCrown);
    std::vector<Point> places;
    std::vector<Vector> onwards;
    for (size_t i = 0; i < edges.size(); ++i) {
        const double fAway = middles[i].Distance(front);
        if (!onCrowns[i] || fAway > SevenTeeth || fAway < rowEnds[middles[i].x > 0] - WidthOfTooth)
            continue;
        const Surroundings around = LookAround(relief, samples, middles[i]);
        if (toRoots.Dot(around.outwards) > -LooksAtBite || !IsInBite(middles[i], cusps, toRoots))
            continue;
        const Point& from = vertices[edges[i].nFrom].ptPosition;
        const Vector side = vertices[edges[i].nTo].ptPosition - from,
                     inwards = vertices[edges[i].nOpposite].ptPosition - from;
        const Vector out = Math::GetUnit(side.Cross(side.Cross(inwards)));
        places.push_back(middles[i]);
        onwards.push_back((out - toRoots * toRoots.Dot(out)) *
                          (static_cast<float>(side.Length()) * around.fRoughness));
    }
    const Mesh::VertexCells cells(places, WidthOfTooth);
    // The sides of notches and seams cancel each other out.
    std::array<std::pair<double, Point>, 2> most{};
    for (const Point& place : places) {
        Vector sum;
        cells.VisitWithin(place, WidthOfTooth, [&](uint32_t i, const Vector&) { sum += onwards[i]; });
        auto& [fMost, worst] = most[place.x > 0];
        if (sum.Length() > fMost) {
            fMost = sum.Length();
            worst = place;
        }
    }
    const double fMostOfWhole = IsTrimmedToTeeth(vertices, borders, crowns) ? MostOfTrimmed : MostOfWhole;
    std::vector<Point> found;
    for (const auto& [fMost, worst] : most) {
        if (fMost > fMostOfWhole)
            found.push_back(worst);
    }
    return found;
}

} // namespace Kiru::Geometry

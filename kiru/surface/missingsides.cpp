#include "kiru/surface/missingsides.h"

#include "kiru/surface/crowns.h"
#include "kiru/surface/meshparts.h"

#include <algorithm>
#include <array>

namespace Kiru::Geometry
{

namespace
{

using Math::Point;
using Math::Vector;

/// Where a tooth bites that has others on both sides. The gum line is farther down, a row ends in its last
/// tooth, and the scan of a quadrant across any other.
bool IsInBiteOfRow(const Point& place, std::span<const Cusp> cusps, const Vector& toRoots)
{
    // In millimetres: down from the tips of the tooth, beyond the tooth, and this side of the other half of
    // the arch.
    constexpr float Deepest = 3, Beside = 6, Nearest = 5, Farthest = 16;
    std::vector<Vector> others;
    for (const Cusp& cusp : cusps) {
        const float fBelow = toRoots.Dot(place - cusp.place);
        const Vector way = cusp.place - place + toRoots * fBelow;
        const double fAside = way.Length();
        if (fAside < Beside && fBelow > Deepest)
            return false;
        if (fAside > Nearest && fAside < Farthest)
            others.push_back(way);
    }
    const auto farthest = std::ranges::max_element(others, {}, &Vector::Length);
    return std::ranges::any_of(others, [&](const Vector& way) { return way.Dot(*farthest) < 0; });
}

/// Short crowns then end near the border, though nothing of them is missing.
bool IsTrimmedToTeeth(std::span<const Vertex> vertices, std::span<const Mesh::BorderLoop> borders,
                      std::span<const Cusp> crowns)
{
    // In millimetres.
    constexpr float BesideCrown = 2;
    std::vector<Point> places;
    for (const Mesh::BorderLoop& border : borders) {
        for (const Mesh::BorderEdge& edge : border)
            places.push_back(vertices[edge.nFrom].ptPosition);
    }
    const auto nBeside = std::ranges::count(FindPlacesNear(places, crowns, BesideCrown), true);
    return nBeside > std::ssize(places) / 2;
}

/// Another piece of the scan goes on there.
bool IsSeam(const RoundHole& side, std::span<const Vertex> vertices, std::span<const Face> faces)
{
    constexpr float WidestStep = 1;
    const std::vector<uint32_t> parts = NumberParts(faces, static_cast<uint32_t>(vertices.size()));
    const auto own = std::ranges::find_if(
        faces, [&](const Face& face) { return std::ranges::count(face.nVertices, side.rim.front()) > 0; });
    const uint32_t nOwn = parts[own - faces.begin()];
    for (size_t f = 0; f < faces.size(); ++f) {
        if (parts[f] != nOwn && vertices[faces[f].nVertices[0]].ptPosition.Distance(side.middle) < WidestStep)
            return true;
    }
    return false;
}

} // namespace

std::vector<RoundHole> FindMissingSides(std::span<const Vertex> vertices, std::span<const Face> faces,
                                        std::span<const Mesh::BorderLoop> borders,
                                        std::span<const Cusp> crowns, std::span<const Cusp> cusps,
                                        const Vector& toRoots)
{
    // In millimetres. Half of a tooth ends in a longer border than a few rags do, or the side of a whole one.
    constexpr float OnCrown = 1, LongestRag = 9, LongestSide = 17;
    const float fLongest = IsTrimmedToTeeth(vertices, borders, crowns) ? LongestSide : LongestRag;
    std::vector<RoundHole> sides;
    for (const Mesh::BorderLoop& border : borders) {
        std::vector<uint32_t> rim;
        std::vector<Point> places;
        for (const Mesh::BorderEdge& edge : border) {
            rim.push_back(static_cast<uint32_t>(edge.nFrom));
            places.push_back(vertices[edge.nFrom].ptPosition);
        }
        const std::vector<uint8_t> onCrowns = FindPlacesNear(places, crowns, OnCrown);
        std::array<std::vector<ScanPlace>, 2> missing;
        for (size_t i = 0; i < places.size(); ++i) {
            if (onCrowns[i] && IsInBiteOfRow(places[i], cusps, toRoots))
                missing[places[i].x > 0].push_back(
                    {places[i], static_cast<float>(places[i].Distance(vertices[border[i].nTo].ptPosition))});
        }
        for (const std::vector<ScanPlace>& half : missing) {
            if (const ScanPlace worst = FindWorst(half); worst.fArea > fLongest)
                sides.push_back({worst.place, {}, 1, rim});
        }
    }
    std::erase_if(sides, [&](const RoundHole& side) { return IsSeam(side, vertices, faces); });
    return sides;
}

} // namespace Kiru::Geometry

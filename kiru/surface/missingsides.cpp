#include "kiru/surface/missingsides.h"

#include "kiru/surface/archcrest.h"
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

/// How a place lies to the teeth.
enum class Bite {
    /// The gum line is farther down, a row ends in its last tooth, and the scan of a quadrant across any
    /// other.
    None,
    /// There are cusps on both sides, if only its own.
    OfTooth,
    /// Other teeth are on both sides, where no gum is as high as they are.
    OfRow,
};

/// The gum line may lie so far down from the tips of the tooth.
Bite FindBite(const Point& place, std::span<const Cusp> cusps, const ArchCrest& crest, const Vector& toRoots,
              float fGumLine)
{
    // In millimetres: beyond the tooth, this side of the other half of the arch, and from one neighbour to
    // the other.
    constexpr float Beside = 6, Nearest = 5, Farthest = 16, WidestGap = 17;
    constexpr double Opposite = -0.5;
    std::vector<Vector> others;
    bool bOwn = false, bBeside = false;
    for (const Cusp& cusp : cusps) {
        const float fBelow = toRoots.Dot(place - cusp.place);
        const Vector way = cusp.place - place + toRoots * fBelow;
        const double fAside = way.Length();
        if (fAside < Beside && fBelow > fGumLine)
            return Bite::None;
        bBeside |= fAside < Beside;
        bOwn |= fAside < Nearest;
        if (fAside > Nearest && fAside < Farthest)
            others.push_back(way);
    }
    // In the gap that a lost tooth has left, there is only a ridge.
    if (!bBeside && !crest.RisesToTeeth(place))
        return Bite::None;
    // Seen from the palate, both canines may be opposite to each other, but nothing is to the nearest tooth.
    auto next = std::ranges::min_element(others, {}, &Vector::Length);
    const bool bBehind = !bOwn && next != others.end() && next->Dot(crest.GetMiddle() - place) < 0;
    if (!bBehind)
        next = std::ranges::max_element(others, {}, &Vector::Length);
    double fLeast = 0;
    for (const Vector& way : others) {
        if (!bBehind || way.Distance(*next) < WidestGap)
            fLeast = std::min<double>(fLeast, Math::GetUnit(way).Dot(Math::GetUnit(*next)));
    }
    return fLeast < Opposite ? Bite::OfRow : !bBehind && fLeast < 0 ? Bite::OfTooth : Bite::None;
}

/// Of the surface that ends there.
Vector GetOutwards(std::span<const Vertex> vertices, const Mesh::BorderEdge& edge)
{
    const Point& from = vertices[edge.nFrom].ptPosition;
    return Math::GetUnit(
        (vertices[edge.nOpposite].ptPosition - from).Cross(vertices[edge.nTo].ptPosition - from));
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

/// Whether most of the border runs close to the teeth. Short crowns then end beside it, though nothing of
/// them is missing.
bool IsTrimmedToTeeth(std::span<const Vertex> vertices, std::span<const Mesh::BorderLoop> borders,
                      std::span<const Cusp> crowns)
{
    constexpr float CloseToTeeth = 2;
    std::vector<Point> places;
    for (const Mesh::BorderLoop& border : borders) {
        for (const Mesh::BorderEdge& edge : border)
            places.push_back(vertices[edge.nFrom].ptPosition);
    }
    const auto nBeside = std::ranges::count(FindPlacesNear(places, crowns, CloseToTeeth), true);
    return nBeside > std::ssize(places) / 2;
}

} // namespace

std::vector<RoundHole> FindMissingSides(std::span<const Vertex> vertices, std::span<const Face> faces,
                                        std::span<const Mesh::BorderLoop> borders,
                                        std::span<const Cusp> crowns, std::span<const Cusp> cusps,
                                        const Vector& toRoots, const Point& front, const ArchCrest& crest)
{
    // In millimetres. Half of a tooth ends in a longer border than a few rags do, or the side of a whole one.
    constexpr float OnCrown = 1, LongestRag = 9, LongestSide = 17;
    // How far seven teeth reach from the front of the arch. Few scans show more than a part of the eighth,
    // and nobody needs the rest.
    constexpr double SevenTeeth = 53;
    // A tooth that has lost its cusps isn't known as one, but its neighbours are.
    constexpr float BesideCrown = 1.8f;
    // Where gum was trimmed to a short tooth, and where it was seen beyond the border.
    constexpr float HighestGumLine = 3, UsualGumLine = 5;
    const bool bTrimmed = IsTrimmedToTeeth(vertices, borders, crowns);
    const float fLongest = bTrimmed ? LongestSide : LongestRag;
    std::vector<RoundHole> sides;
    for (const Mesh::BorderLoop& border : borders) {
        std::vector<uint32_t> rim;
        std::vector<Point> places;
        for (const Mesh::BorderEdge& edge : border) {
            rim.push_back(static_cast<uint32_t>(edge.nFrom));
            places.push_back(vertices[edge.nFrom].ptPosition);
        }
        const std::vector<uint8_t> onCrowns = FindPlacesNear(places, crowns, OnCrown);
        const std::vector<uint8_t> besideCrowns = FindPlacesNear(places, crowns, BesideCrown);
        std::array<std::vector<ScanPlace>, 2> missing;
        for (size_t i = 0; i < places.size(); ++i) {
            if (!besideCrowns[i] || places[i].Distance(front) > SevenTeeth)
                continue;
            const bool bGumBeyond =
                !bTrimmed && crest.GoesOnBelow(places[i], GetOutwards(vertices, border[i]));
            const Bite bite =
                FindBite(places[i], cusps, crest, toRoots, bGumBeyond ? UsualGumLine : HighestGumLine);
            if (bite == Bite::OfRow || (bite == Bite::OfTooth && onCrowns[i]))
                missing[places[i].x > 0].push_back(
                    {places[i], static_cast<float>(places[i].Distance(vertices[border[i].nTo].ptPosition))});
        }
        if (const std::optional<Point> cut = crest.FindCut(places))
            sides.push_back({*cut, {}, 1, rim, {}});
        for (const std::vector<ScanPlace>& half : missing) {
            if (const ScanPlace worst = FindWorst(half); worst.fArea > fLongest)
                sides.push_back({worst.place, {}, 1, rim, {}});
        }
    }
    std::erase_if(sides, [&](const RoundHole& side) { return IsSeam(side, vertices, faces); });
    return sides;
}

} // namespace Kiru::Geometry

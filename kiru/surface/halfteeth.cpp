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

/// The crowns as they are seen from the bite.
class CrownsFromAbove
{
public:
    CrownsFromAbove(std::span<const Cusp> crowns, const Vector& toRoots)
        : toRoots_(toRoots), cells_(Flatten(crowns, toRoots), AroundTip)
    {
        for (const Cusp& crown : crowns)
            heights_.push_back(toRoots.Dot(crown.place));
    }

    /// On a crown, and not farther down than its biting surface.
    bool IsOnTop(const Point& place) const
    {
        constexpr float OnCrown = 1, Deepest = 3;
        float fNearest = FLT_MAX, fHighest = FLT_MAX;
        cells_.VisitWithin(Flatten(place, toRoots_), AroundTip, [&](uint32_t i, const Vector& way) {
            fNearest = std::min(fNearest, static_cast<float>(way.Length()));
            fHighest = std::min(fHighest, heights_[i]);
        });
        return fNearest <= OnCrown && toRoots_.Dot(place) <= fHighest + Deepest;
    }

private:
    static constexpr float AroundTip = 4;

    static Point Flatten(const Point& place, const Vector& toRoots)
    {
        return place - toRoots * toRoots.Dot(place);
    }
    static std::vector<Point> Flatten(std::span<const Cusp> crowns, const Vector& toRoots)
    {
        std::vector<Point> places;
        for (const Cusp& crown : crowns)
            places.push_back(Flatten(crown.place, toRoots));
        return places;
    }

    const Vector toRoots_;
    const Mesh::VertexCells cells_;
    std::vector<float> heights_;
};

/// How much the surface bends around a place, one way or the other.
float GetRoughness(const Relief& relief, const Mesh::VertexCells& samples, const Point& place)
{
    constexpr float Around = 2.5f;
    float fArea = 0, fSharpness = 0;
    samples.VisitWithin(place, Around, [&](uint32_t i, const Vector&) {
        fArea += relief.samples.areas[i];
        fSharpness += relief.samples.areas[i] * std::abs(relief.bends[i].fSharpness);
    });
    return fArea > 0 ? fSharpness / fArea : 0;
}

} // namespace

std::vector<Point> FindHalfTeeth(std::span<const Vertex> vertices, std::span<const Mesh::BorderLoop> borders,
                                 const Relief& relief, std::span<const Cusp> crowns, const Vector& toRoots,
                                 const Point& front)
{
    constexpr float WidthOfTooth = 6;
    // In millimetres of the border, by their roughness. A whole tooth that is half erupted lies level in its
    // gum, and has a little less.
    constexpr double MostOfWhole = 2.1;
    const CrownsFromAbove teeth(crowns, toRoots);
    const Mesh::VertexCells samples(relief.samples.places, WidthOfTooth / 2);
    std::vector<Point> places;
    std::vector<Vector> onwards;
    for (const Mesh::BorderLoop& border : borders) {
        for (const Mesh::BorderEdge& edge : border) {
            const Point &from = vertices[edge.nFrom].ptPosition, &to = vertices[edge.nTo].ptPosition;
            const Point place = from + (to - from) / 2;
            if (!teeth.IsOnTop(place))
                continue;
            const Vector side = to - from, inwards = vertices[edge.nOpposite].ptPosition - from;
            const Vector out = Math::GetUnit(side.Cross(side.Cross(inwards)));
            places.push_back(place);
            onwards.push_back((out - toRoots * toRoots.Dot(out)) *
                              (static_cast<float>(side.Length()) * GetRoughness(relief, samples, place)));
        }
    }
    const Mesh::VertexCells cells(places, WidthOfTooth);
    // The sides of notches and seams cancel each other out.
    std::array<std::pair<double, Point>, 2> most{};
    for (const Point& place : places) {
        if (place.Distance(front) > SevenTeeth)
            continue;
        Vector sum;
        cells.VisitWithin(place, WidthOfTooth, [&](uint32_t i, const Vector&) { sum += onwards[i]; });
        auto& [fMost, worst] = most[place.x > 0];
        if (sum.Length() > fMost) {
            fMost = sum.Length();
            worst = place;
        }
    }
    std::vector<Point> found;
    for (const auto& [fMost, worst] : most) {
        if (fMost > MostOfWhole)
            found.push_back(worst);
    }
    return found;
}

} // namespace Kiru::Geometry

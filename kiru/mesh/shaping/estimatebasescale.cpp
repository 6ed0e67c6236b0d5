/*
 * Fits a base outline around a jaw by measuring how far the vertices lie inside each of its sides.
 * A jaw is reduced to its places and the back edge of its longest border; the size is then
 * searched upwards in small steps, and the depth by halving at a given size. For two jaws, a row
 * of middles is tried and the areas of the common base are compared. JawToHold only refers to the
 * places, so their vector has to outlive it.
 */
#include "kiru/mesh/shaping/estimatebasescale.h"

#include "kiru/math/convexhull.h"
#include "kiru/mesh/borderloops.h"
#include "kiru/mesh/shaping/baseoutline.h"

#include <algorithm>
#include <cmath>
#include <limits>
#include <optional>

namespace Kiru::Mesh
{

namespace
{

constexpr float Clearance = 1.0f;

/// A side of the outline. Its direction doesn't change with the size, so neither does the vertex that lies
/// farthest out.
struct Side {
    Point ptBegin;
    /// Unit vector into the outline.
    Vector vInwards;
    // The least product of vInwards with a place, measured from the origin; without places it
    // stays huge and the side counts as clear.
    float fOutermost = std::numeric_limits<float>::max();
};

std::vector<Side> GetSides(std::span<const Point> places, bool bUpper, float fDepth = 1)
{
    const std::vector<Point> outline = GetBaseOutline(bUpper, fDepth);
    const Vector towardsTeeth(0, 0, bUpper ? -1.0f : 1.0f);
    std::vector<Side> sides;
    for (size_t i = 0; i + 1 < outline.size(); ++i) {
        // Points inwards because both outlines run clockwise seen from the teeth: for the lower
        // jaw's first side, (0.14, -0.3) gives (-0.3, -0.14).
        Vector inwards = (outline[i + 1] - outline[i]).Cross(towardsTeeth);
        inwards.Normalize();
        sides.push_back({outline[i], inwards});
    }
    for (const Point& place : places) {
        for (Side& side : sides)
            side.fOutermost = std::min(side.fOutermost, side.vInwards.Dot(place));
    }
    return sides;
}

std::vector<Point> GetPlaces(const Mesh& mesh)
{
    std::vector<Point> places;
    for (int v = 0; v < mesh.GetVertexCount(); ++v) {
        if (!mesh.GetVertex(v).bDeleted)
            places.push_back(mesh.GetVertexPosition(v));
    }
    return places;
}

/// Nothing without a border.
std::optional<JawToHold> FindBackEdge(const Mesh& mesh, std::span<const Point> places)
{
    std::vector<int> border;
    for (const BorderEdge& edge : GetLongestLoop(GetBorderLoops(mesh.GetBorderEdges())))
        border.push_back(edge.nFrom);
    if (border.empty())
        return {};
    const float yBack = GetVerticesBounds(mesh, border).second.y;
    std::erase_if(border, [&](int v) { return !(std::abs(mesh.GetVertexPosition(v).y - yBack) < 0.001f); });
    const auto [left, right] = GetVerticesBounds(mesh, border);
    return JawToHold{places, yBack, left.x, right.x};
}

/// The corners of its outline, which are all that a base has to go around.
std::vector<Point> FindCorners(std::span<const Point> places)
{
    std::vector<Math::FlatPlace> flat;
    for (const Point& p : places)
        flat.push_back({p.x, p.y});
    // The sides have no z, and the least product with a direction is reached at a corner of the
    // hull, so the places within it change nothing.
    std::vector<Point> corners;
    for (const uint32_t i : Math::FindConvexHull(flat))
        corners.push_back(places[i]);
    return corners;
}

/// In squares as wide as half a base.
float EstimateBaseArea(const std::array<JawToHold, 2>& jaws, float xMiddle)
{
    std::array<std::vector<Point>, 2> places;
    const auto getJaw = [&](bool bUpper) {
        const JawToHold& jaw = jaws[bUpper];
        return JawToHold{places[bUpper], jaw.yBack, jaw.xLeft - xMiddle, jaw.xRight - xMiddle};
    };
    float fScale = 0, fDepth = 0;
    for (const bool bUpper : {false, true}) {
        for (const Point& p : jaws[bUpper].places)
            places[bUpper].push_back(p - Vector(xMiddle, 0, 0));
        if (!places[bUpper].empty())
            fScale = std::max(fScale, EstimateBaseScale(getJaw(bUpper), bUpper, LargestBaseScale));
    }
    // A second pass, since the depth depends on the size that both jaws share. A size of 30 and a
    // depth of 0.8 give 30 * 30 * 0.8 = 720.
    for (const bool bUpper : {false, true}) {
        if (!places[bUpper].empty())
            fDepth = std::max(fDepth, EstimateBaseDepth(getJaw(bUpper), bUpper, fScale));
    }
    return fScale * fScale * fDepth;
}

bool IsClear(std::span<const Side> sides, float fScale, float yBack)
{
    // The outline is moved so that its ends, at y = 0.3, come to yBack: for a size of 30 and a
    // yBack of 10 they go from 9 to 10.
    return std::ranges::all_of(sides, [&](const Side& side) {
        const Point begin = side.ptBegin * fScale + Vector(0, yBack - 0.3f * fScale, 0);
        return side.fOutermost - side.vInwards.Dot(begin) >= Clearance;
    });
}

} // namespace

float EstimateBaseScale(const Mesh& mesh, bool bUpper, float fLargest)
{
    const std::vector<Point> places = GetPlaces(mesh);
    const auto jaw = FindBackEdge(mesh, places);
    return jaw ? EstimateBaseScale(*jaw, bUpper, fLargest) : 0;
}

float EstimateBaseScale(const JawToHold& jaw, bool bUpper, float fLargest)
{
    // The jaw's back edge fits between the ends of the outline at least.
    float scale = std::max(-jaw.xLeft, jaw.xRight) / 0.86f;
    const std::vector<Side> sides = GetSides(jaw.places, bUpper);
    // The same sides serve for each size tried. If none up to fLargest is clear, the result lies
    // more than 0.5 above it.
    while (scale <= fLargest && !IsClear(sides, scale, jaw.yBack))
        scale += 0.1f;
    return scale + 0.5f;
}

float EstimateBaseDepth(const Mesh& mesh, bool bUpper, float fScale)
{
    const std::vector<Point> places = GetPlaces(mesh);
    const auto jaw = FindBackEdge(mesh, places);
    return jaw ? EstimateBaseDepth(*jaw, bUpper, fScale) : 1;
}

float EstimateBaseDepth(const JawToHold& jaw, bool bUpper, float fScale)
{
    constexpr int Halvings = 7;
    // At the back corners the width decides: no depth would help a jaw that is too wide there.
    const auto isClear = [&](float fDepth) {
        // The depth turns the sides, so they are made anew. The first and the last, which touch
        // the back corners, are left out.
        const std::vector<Side> sides = GetSides(jaw.places, bUpper, fDepth);
        return IsClear(std::span(sides).subspan(1, sides.size() - 2), fScale, jaw.yBack);
    };
    // A depth of 1 is not tested and comes back when no smaller one tried is clear. If 0.7 is
    // needed, 0.5 fails, 0.75 passes, and the seven halvings end at 0.703125.
    float fTooLittle = 0, fEnough = 1;
    for (int i = 0; i < Halvings; ++i) {
        const float fDepth = (fTooLittle + fEnough) / 2;
        (isClear(fDepth) ? fEnough : fTooLittle) = fDepth;
    }
    return fEnough;
}

float FindBaseMiddle(const std::array<const Mesh*, 2>& jaws)
{
    std::array<std::vector<Point>, 2> places;
    std::array<JawToHold, 2> found{};
    for (const bool bUpper : {false, true}) {
        if (!jaws[bUpper])
            continue;
        places[bUpper] = GetPlaces(*jaws[bUpper]);
        found[bUpper] = FindBackEdge(*jaws[bUpper], places[bUpper]).value_or(JawToHold{});
    }
    return FindBaseMiddle(found);
}

float FindBaseMiddle(const std::array<JawToHold, 2>& jaws)
{
    // In millimetres, and as shares of the smallest area. Jaws in their place are hardly ever quite even.
    constexpr float Step = 0.5f, Uneven = 1.08f, AsGood = 1.03f;
    constexpr int MostSteps = 24;
    std::array<std::vector<Point>, 2> corners;
    std::array<JawToHold, 2> outlines = jaws;
    for (const bool bUpper : {false, true}) {
        corners[bUpper] = FindCorners(jaws[bUpper].places);
        outlines[bUpper].places = corners[bUpper];
    }
    std::vector<std::pair<float, float>> areas;
    // Up to 12 to either side, from 0 outwards, so that the first match below is also the nearest
    // to 0.
    for (int i = 0; i <= MostSteps; ++i) {
        for (const float x : {i * Step, -i * Step})
            areas.emplace_back(EstimateBaseArea(outlines, x), x);
    }
    const float fSmallest = std::ranges::min(areas).first;
    // With a smallest area of 700, x = 0 is kept up to an area of 756; beyond that, the first x
    // with at most 721 is taken.
    const float fMost = fSmallest * (areas.front().first <= Uneven * fSmallest ? Uneven : AsGood);
    return std::ranges::find_if(areas, [&](const auto& area) { return area.first <= fMost; })->second;
}

} // namespace Kiru::Mesh

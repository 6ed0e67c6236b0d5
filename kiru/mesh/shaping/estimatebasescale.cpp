#include "kiru/mesh/shaping/estimatebasescale.h"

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
    float fOutermost = std::numeric_limits<float>::max();
};

std::vector<Side> GetSides(std::span<const Point> places, bool bUpper, float fDepth = 1)
{
    const std::vector<Point> outline = GetBaseOutline(bUpper, fDepth);
    const Vector towardsTeeth(0, 0, bUpper ? -1.0f : 1.0f);
    std::vector<Side> sides;
    for (size_t i = 0; i + 1 < outline.size(); ++i) {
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
    JawToHold jaw{places, GetVerticesBounds(mesh, border).second.y, 0};
    for (const int v : border) {
        const Point p = mesh.GetVertexPosition(v);
        if (std::abs(p.y - jaw.yBack) < 0.001f)
            jaw.fHalfWidth = std::max(jaw.fHalfWidth, std::abs(p.x));
    }
    return jaw;
}

bool IsClear(std::span<const Side> sides, float fScale, float yBack)
{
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
    float scale = jaw.fHalfWidth / 0.86f;
    const std::vector<Side> sides = GetSides(jaw.places, bUpper);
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
        const std::vector<Side> sides = GetSides(jaw.places, bUpper, fDepth);
        return IsClear(std::span(sides).subspan(1, sides.size() - 2), fScale, jaw.yBack);
    };
    float fTooLittle = 0, fEnough = 1;
    for (int i = 0; i < Halvings; ++i) {
        const float fDepth = (fTooLittle + fEnough) / 2;
        (isClear(fDepth) ? fEnough : fTooLittle) = fDepth;
    }
    return fEnough;
}

} // namespace Kiru::Mesh

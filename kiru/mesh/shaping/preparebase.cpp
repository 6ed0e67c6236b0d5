#include "kiru/mesh/shaping/preparebase.h"

#include "kiru/math/boundingbox.h"
#include "kiru/mesh/cutbyplane.h"
#include "kiru/mesh/findseenfaces.h"
#include "kiru/mesh/groupfacesbelowplane.h"
#include "kiru/mesh/planesection.h"
#include "kiru/mesh/shaping/intraoralextrude.h"
#include "kiru/utils/trace.h"

#include <algorithm>
#include <cfloat>
#include <cmath>
#include <utility>

namespace Kiru::Mesh
{

namespace
{

constexpr float Margin = 0.001f;

/// The rearmost vertex of an outer quarter of the jaw that the base plane leaves.
std::optional<Point> FindArchEnd(const Mesh& mesh, bool bUpper, float fSide, float fQuarter,
                                 const Math::GenericPlane<float>& base)
{
    std::optional<Point> end;
    for (int v = 0; v < mesh.GetVertexCount(); ++v) {
        const Vertex& vertex = mesh.GetVertex(v);
        const Point& p = vertex.ptPosition;
        if (vertex.bDeleted || (p.x - fQuarter) * fSide <= Margin || base.Evaluate(p) <= Margin)
            continue;
        if (!end || p.y > end->y || (p.y == end->y && (bUpper ? p.z < end->z : p.z > end->z)))
            end = p;
    }
    return end;
}

/// Of one side of an arch by itself, where the other one would be: -1 or 1. 0 for a jaw that rises again
/// across the mouth.
int FindMissingSide(const Mesh& mesh, bool bUpper)
{
    // In millimetres. A palate is less uneven, and a side rises more.
    constexpr float LeastRise = 5, Step = 2;
    const auto [low, high] = GetMeshBounds(mesh);
    const float fUp = bUpper ? -1.0f : 1.0f, fGum = fUp * (low.z + high.z) / 2;
    std::vector<Point> places;
    std::optional<Point> front;
    for (int v = 0; v < mesh.GetVertexCount(); ++v) {
        if (mesh.GetVertex(v).bDeleted)
            continue;
        const Point& p = places.emplace_back(mesh.GetVertexPosition(v));
        if (fUp * p.z > fGum && (!front || p.y < front->y))
            front = p;
    }
    if (!front)
        return 0;
    // Nothing may have been scanned between the sides.
    std::vector<float> heights(static_cast<size_t>((high.x - low.x) / Step) + 1, -FLT_MAX);
    for (const Point& p : places) {
        float& fHighest = heights[static_cast<size_t>((p.x - low.x) / Step)];
        fHighest = p.y > (front->y + high.y) / 2 ? std::max(fHighest, fUp * p.z) : fHighest;
    }
    const auto crest = std::ranges::max_element(heights);
    const auto nCrest = crest - heights.begin();
    const int nSide = front->x < low.x + (static_cast<float>(nCrest) + 0.5f) * Step ? -1 : 1;
    float fLowest = *crest;
    for (auto i = nCrest; i >= 0 && i < std::ssize(heights); i += nSide) {
        fLowest = std::min(fLowest, heights[i]);
        if (heights[i] - fLowest > LeastRise)
            return 0;
    }
    return nSide;
}

bool LiesBetween(const Mesh& mesh, const std::vector<int>& faces, float fLeft, float fRight)
{
    return std::ranges::all_of(faces, [&](int f) {
        return std::ranges::all_of(mesh.GetFace(f).nVertices, [&](int v) {
            const float x = mesh.GetVertex(v).ptPosition.x;
            return fLeft - Margin <= x && x <= fRight + Margin;
        });
    });
}

/// A few places in the mouth, from the front to the back, between the base plane and the tongue.
std::vector<Point> GetPlacesInMouth(const Mesh& mesh, const Math::GenericPlane<float>& base)
{
    // In millimetres. The gum is higher all around.
    constexpr float AbovePlane = 3;
    std::vector<int> arch;
    for (int v = 0; v < mesh.GetVertexCount(); ++v) {
        if (!mesh.GetVertex(v).bDeleted && base.Evaluate(mesh.GetVertex(v).ptPosition) > AbovePlane)
            arch.push_back(v);
    }
    const auto [low, high] = GetVerticesBounds(mesh, arch);
    std::vector<Point> places;
    for (const float fDepth : {0.35f, 0.5f, 0.65f, 0.8f}) {
        Point place((low.x + high.x) / 2, low.y + fDepth * (high.y - low.y), 0);
        place.z = (AbovePlane - base.Evaluate(place)) / base.vNormal.z;
        places.push_back(place);
    }
    return places;
}

bool LiesOver(const Mesh& mesh, int f, const Point& place)
{
    const auto getSide = [&](int i) {
        const Point a = mesh.GetVertexPosition(mesh.GetFace(f).nVertices[i]),
                    b = mesh.GetVertexPosition(mesh.GetFace(f).nVertices[(i + 1) % 3]);
        return (b.x - a.x) * (place.y - a.y) - (b.y - a.y) * (place.x - a.x) > 0;
    };
    return getSide(0) == getSide(1) && getSide(1) == getSide(2);
}

/// Of the faces beyond the base plane, the palate or the floor of the mouth: what can be seen from there and
/// closes it. The walls of a plaster model may go on from its edge.
std::vector<int> FindPalate(const Mesh& mesh, const std::vector<int>& faces, std::span<const Point> places)
{
    std::vector<uint8_t> inner(mesh.GetFaceCount());
    const std::vector<uint8_t> seen = FindSeenFaces(mesh, faces, places);
    for (size_t i = 0; i < faces.size(); ++i)
        inner[faces[i]] = seen[i];
    std::vector<int> palate;
    for (const std::vector<int>& group : GroupFaces(mesh, inner)) {
        const bool bCloses = std::ranges::any_of(places, [&](const Point& place) {
            return std::ranges::any_of(group, [&](int f) { return LiesOver(mesh, f, place); });
        });
        if (bCloses)
            palate.insert(palate.end(), group.begin(), group.end());
    }
    return palate;
}

/// On one side of x = 0, the place of the border that lies farthest out, or farthest out and back.
std::optional<Point> FindFarthest(const Mesh& mesh, std::span<const BorderEdge> border, bool bRight,
                                  float fShareOfBack)
{
    std::optional<Point> farthest;
    const auto getReach = [&](const Point& p) { return std::abs(p.x) + fShareOfBack * p.y; };
    for (const BorderEdge& edge : border) {
        const Point p = mesh.GetVertexPosition(edge.nFrom);
        if ((p.x > 0.0001f) == bRight && (!farthest || getReach(p) > getReach(*farthest)))
            farthest = p;
    }
    return farthest;
}

} // namespace

std::optional<ArchEnds> CutUpJaw(Mesh& mesh, bool bUpper, const Math::GenericPlane<float>& base,
                                 const Math::GenericPlane<float>& back)
{
    const auto [low, high] = GetMeshBounds(mesh);
    const float fMiddle = (low.x + high.x) / 2;
    const std::optional<Point> left = FindArchEnd(mesh, bUpper, -1, (low.x + fMiddle) / 2, base);
    const std::optional<Point> right = FindArchEnd(mesh, bUpper, 1, (high.x + fMiddle) / 2, base);

    std::optional<ArchEnds> ends;
    if (left && right && back.Evaluate(*left) < -Margin && back.Evaluate(*right) < -Margin) {
        Math::Matrix slant;
        slant.RotateX(bUpper ? 30 : -30);
        ends = {*left, *right, *left + Point(0, 0, 5) * slant};
        CutByPlane(mesh, {ends->ptLeft, ends->ptRight, ends->ptTop});
    }

    const int nMissing = FindMissingSide(mesh, bUpper);
    const float fLeft = nMissing < 0 ? -FLT_MAX
                        : left       ? left->x
                                     : FLT_MAX,
                fRight = nMissing > 0 ? FLT_MAX
                         : right      ? right->x
                                      : -FLT_MAX;
    for (int f = 0; f < mesh.GetFaceCount(); ++f)
        mesh.GetFace(f).bSelected = 0;
    std::vector<int> kept, others;
    for (const std::vector<int>& group : GroupFacesBelowPlane(mesh, base)) {
        const bool bWithin = LiesBetween(mesh, group, fLeft, fRight);
        std::ranges::copy(group, std::back_inserter(bWithin ? kept : others));
    }
    std::ranges::copy(FindPalate(mesh, others, GetPlacesInMouth(mesh, base)), std::back_inserter(kept));
    for (const int f : kept)
        mesh.GetFace(f).bSelected = 0;
    CutMarkedFacesByPlane(mesh, base);
    return ends;
}

bool ExtrudeJaw(Mesh& mesh, bool bUpper, float yBack)
{
    // Each draws it out by a millimetre, of which smoothing takes some back.
    constexpr int LeastSteps = 10, MostSteps = 40;
    // Walls that kept the rags of the border would fold over.
    constexpr int SmoothingPasses = 25;
    const std::vector<BorderEdge> border = mesh.GetBorderEdges();
    std::optional<Point> left = FindFarthest(mesh, border, false, 0),
                         right = FindFarthest(mesh, border, true, 0);
    if (!left || !right)
        return false;

    // The edge of the middle incisors says where the front is.
    std::optional<Point> front;
    for (const SectionSegment& segment :
         CalculatePlaneSection(mesh, {(*left + *right) * 0.5f, Vector(1, 0, 0)})) {
        if (!front || (bUpper ? segment.ptFirst.z < front->z : segment.ptFirst.z > front->z))
            front = segment.ptFirst;
    }
    if (!front)
        return false;
    if (front->y > std::min(left->y, right->y) || FindMissingSide(mesh, bUpper) != 0) {
        // One side of an arch runs across, and has its ends at the corners.
        left = FindFarthest(mesh, border, false, 1);
        right = FindFarthest(mesh, border, true, 1);
        front = (*left + *right) * 0.5f - Vector(0, 10, 0);
    } else {
        front = mesh.GetVertexPosition(mesh.FindNearestVertex(*front));
    }
    float yEnd = left->y;
    for (const BorderEdge& edge : border)
        yEnd = std::max(yEnd, mesh.GetVertexPosition(edge.nFrom).y);
    const int nSteps =
        std::clamp(static_cast<int>(std::ceil(1.3f * (yBack - yEnd))) + 1, LeastSteps, MostSteps);
    return IntraoralExtrude(mesh, bUpper, bUpper ? *right : *left, bUpper ? *left : *right, *front, nSteps,
                            false, 0, false, false, SmoothingPasses, yBack);
}

} // namespace Kiru::Mesh

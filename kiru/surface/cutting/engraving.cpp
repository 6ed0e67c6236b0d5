/*
 * Cuts letters into one flat side of a closed mesh, or adds them, by running the boolean on a
 * small piece alone. EngraveFlatSide copies the faces near the letters into a Patch, has
 * FindNormal check that they are flat and lets Close make a solid of them. In the result, points
 * are matched by place to their old vertices, and the closing walls are dropped. All checks come
 * before the first write to the mesh, so a refusal leaves it as it was.
 */
#include "kiru/surface/cutting/engraving.h"

#include "kiru/mesh/boolean/meshboolean.h"
#include "kiru/surface/meshbox.h"
#include "kiru/surface/meshparts.h"

#include <algorithm>
#include <cfloat>
#include <cmath>
#include <map>
#include <optional>
#include <set>
#include <tuple>

namespace Kiru::Geometry
{

namespace
{

using Corners = std::array<uint32_t, 3>;
using Math::Point;
using Math::Vector;

std::vector<uint32_t> FindFacesIn(const Math::BoundingBox& box, std::span<const Vertex> vertices,
                                  std::span<const Face> faces)
{
    std::vector<uint32_t> found;
    for (uint32_t f = 0; f < faces.size(); ++f) {
        const auto& [a, b, c] = faces[f].nVertices;
        if (box.IntersectsTriangleBounds(vertices[a].ptPosition, vertices[b].ptPosition,
                                         vertices[c].ptPosition))
            found.push_back(f);
    }
    return found;
}

/// Some faces of a solid, with vertices of their own.
struct Patch {
    Patch(std::span<const Vertex> vertices, std::span<const Face> faces, std::span<const uint32_t> chosen)
    {
        std::map<uint32_t, uint32_t> numbers;
        for (const uint32_t f : chosen) {
            for (uint32_t& v : corners.emplace_back(faces[f].nVertices)) {
                // Corners 7, 9, 4 become 0, 1, 2 and origins holds 7, 9, 4; a next face 9, 7, 12
                // becomes 1, 0, 3. The old number is needed until the last line, which overwrites
                // it in the copy.
                const auto [place, bNew] = numbers.try_emplace(v, static_cast<uint32_t>(points.size()));
                if (bNew) {
                    points.push_back(vertices[v].ptPosition);
                    origins.push_back(v);
                }
                v = place->second;
            }
        }
    }

    std::vector<Point> points;
    std::vector<Corners> corners;
    /// The numbers that the points have in the solid.
    std::vector<uint32_t> origins;
};

/// Out of the solid; nothing when the patch isn't flat.
std::optional<Vector> FindNormal(const Patch& patch)
{
    constexpr float Flat = 0.002f;
    const auto getNormal = [&patch](const Corners& c) {
        // This order points outwards when the corners run clockwise as seen from outside. The
        // length is twice the area, so large faces weigh more in the sum.
        return (patch.points[c[2]] - patch.points[c[0]]).Cross(patch.points[c[1]] - patch.points[c[0]]);
    };
    Vector sum;
    for (const Corners& c : patch.corners)
        sum += getNormal(c);
    // Stops an empty patch before minmax, which needs a point, and also a sum that isn't a number.
    if (!(sum.Length() > 0))
        return {};
    const Vector normal = Math::GetUnit(sum);
    const auto [low, high] =
        std::ranges::minmax(patch.points, {}, [&normal](const Point& p) { return normal.Dot(p); });
    // Thickness alone isn't enough: a face folded back within the same plane has none, but looks
    // against the normal.
    if (normal.Dot(high - low) > Flat ||
        std::ranges::any_of(patch.corners, [&](const Corners& c) { return getNormal(c).Dot(normal) < 0; }))
        return {};
    return normal;
}

/// A point far within the solid closes the patch: nothing else is there, as far as the letters know.
void Close(Patch& patch, const Vector& normal)
{
    constexpr float Far = 1000;
    std::set<std::array<uint32_t, 2>> edges;
    for (const auto& [a, b, c] : patch.corners)
        edges.insert({{a, b}, {b, c}, {c, a}});
    const auto nApex = static_cast<uint32_t>(patch.points.size());
    for (const auto& [a, b] : edges) {
        // An edge that no neighbour runs the other way is on the border. Its wall takes it
        // reversed, so that the closed patch is wound consistently: a lone face 0, 1, 2 gets the
        // walls 1, 0, 3 and 2, 1, 3 and 0, 2, 3.
        if (!edges.contains({b, a}))
            patch.corners.push_back({b, a, nApex});
    }
    patch.points.push_back(patch.points[0] - normal * Far);
}

constexpr uint32_t New = 0xFFFFFFFF;

struct ByPlace {
    bool operator()(const Point& a, const Point& b) const
    {
        return std::tie(a.x, a.y, a.z) < std::tie(b.x, b.y, b.z);
    }
};

} // namespace

bool EngraveFlatSide(std::vector<Vertex>& vertices, std::vector<Face>& faces,
                     std::span<const Vertex> letterVertices, std::span<const Face> letterFaces,
                     bool bSubtract)
{
    // In millimetres, between the letters and the end of the patch.
    constexpr float Rim = 0.1f;
    if (letterFaces.empty())
        return false;
    std::vector<Point> letterPoints;
    std::vector<Corners> letterCorners;
    for (const Vertex& vertex : letterVertices)
        letterPoints.push_back(vertex.ptPosition);
    for (const Face& face : letterFaces)
        letterCorners.push_back(face.nVertices);
    // With the rim, a letter that ends 0.05 from an edge of the side also brings in faces from
    // around the corner. These aren't in the same plane, so FindNormal refuses the patch.
    Math::BoundingBox box = GetBox(letterVertices);
    box.Inflate(Rim);

    const std::vector<uint32_t> chosen = FindFacesIn(box, vertices, faces);
    Patch patch(vertices, faces, chosen);
    const std::optional<Vector> normal = FindNormal(patch);
    if (!normal)
        return false;
    Close(patch, *normal);
    Mesh::BooleanResult result;
    if (!Mesh::ComputeBoolean({patch.points, patch.corners}, {letterPoints, letterCorners},
                              bSubtract ? Mesh::Subtract : Mesh::Union, FLT_EPSILON, result))
        return false;

    // Close appended the walls, so parents are numbered in three runs: with 12 chosen faces and 8
    // walls, 0 to 11 are the side, 12 to 19 the walls, and the letters begin at 20.
    const auto nWalls = patch.corners.size() - chosen.size();
    const auto isWall = [&](uint32_t nParent) {
        return nParent >= chosen.size() && nParent < patch.corners.size();
    };
    std::map<Point, uint32_t, ByPlace> origins;
    for (size_t i = 0; i < patch.origins.size(); ++i)
        origins[patch.points[i]] = patch.origins[i];
    std::vector<uint32_t> places(result.points.size(), New);
    size_t nKept = 0;
    for (size_t i = 0; i < result.points.size(); ++i) {
        if (const auto found = origins.find(result.points[i]); found != origins.end()) {
            places[i] = found->second;
            ++nKept;
        }
    }
    // Where the patch ends, all must be as it was.
    size_t nWhole = 0;
    for (size_t f = 0; f < result.faces.size(); ++f) {
        if (isWall(result.parentFaces[f]))
            nWhole +=
                std::ranges::count_if(result.faces[f], [&](uint32_t v) { return places[v] != New; }) == 2;
    }
    // A whole wall has two old corners and the apex, which has no origin. A cut border would no
    // longer fit the faces around the patch. Two patch vertices at one place would leave only one
    // of them in the map. Fewer faces than were chosen couldn't fill their places below.
    if (nWhole != nWalls || origins.size() != patch.origins.size() ||
        result.faces.size() - nWalls < chosen.size())
        return false;

    std::vector<Face> engraved;
    for (size_t f = 0; f < result.faces.size(); ++f) {
        const uint32_t nParent = result.parentFaces[f];
        if (isWall(nParent))
            continue;
        // Copying the parent keeps whatever else its record holds; only the corners are replaced.
        Face& face = engraved.emplace_back(
            nParent < chosen.size() ? faces[chosen[nParent]] : letterFaces[nParent - patch.corners.size()]);
        face.nVertices = result.faces[f];
        for (uint32_t& v : face.nVertices) {
            // New points are added when a face first uses them, so those that only walls use, such
            // as the apex, never reach the mesh.
            if (places[v] == New) {
                places[v] = static_cast<uint32_t>(vertices.size());
                vertices.emplace_back(result.points[v]);
            }
            v = places[v];
        }
    }
    // Letters have more faces than the side had.
    for (size_t i = 0; i < chosen.size(); ++i)
        faces[chosen[i]] = engraved[i];
    faces.insert(faces.end(), engraved.begin() + static_cast<ptrdiff_t>(chosen.size()), engraved.end());
    // An old vertex that is missing from the result, such as one inside a cut letter, may have no
    // face left.
    if (nKept < patch.origins.size())
        RemoveUnusedVertices(vertices, faces);
    return true;
}

} // namespace Kiru::Geometry

/*
 * Makes, combines and measures the solids for boolean tests, as plain indexed surfaces. Combine
 * turns int corners into the unsigned ones that ComputeBoolean takes, and its result back again.
 * The measuring functions rest on Fixtures::Examine. CloseBorder goes through a mesh to find the
 * border loops, then adds walls and a base to the surface itself.
 */
#include "tests/mesh/boolean/solids.h"

#include "kiru/math/matrix.h"
#include "kiru/mesh/boolean/areatriangulator.h"
#include "kiru/mesh/borderloops.h"

namespace Kiru::Mesh
{

using Fixtures::Surface;

namespace
{

std::vector<std::array<uint32_t, 3>> GetCorners(const Surface& surface)
{
    std::vector<std::array<uint32_t, 3>> corners;
    for (const auto& [a, b, c] : surface.faces)
        corners.push_back({static_cast<uint32_t>(a), static_cast<uint32_t>(b), static_cast<uint32_t>(c)});
    return corners;
}

} // namespace

Surface Combine(const Surface& first, uint32_t nOperation, const Surface& second, double dTolerance)
{
    const auto firstFaces = GetCorners(first), secondFaces = GetCorners(second);
    BooleanResult result;
    if (!ComputeBoolean({first.points, firstFaces}, {second.points, secondFaces}, nOperation, dTolerance,
                        result))
        return {};
    Surface surface;
    surface.points.assign(result.points.begin(), result.points.end());
    for (const auto& [a, b, c] : result.faces)
        surface.faces.push_back({static_cast<int>(a), static_cast<int>(b), static_cast<int>(c)});
    return surface;
}

Surface Place(Surface surface, const Math::Point& turn, const Math::Point& offset)
{
    Math::Matrix matrix;
    // The move is set first although the points are turned before they are moved. Turning and
    // moving do not commute, so another order of these calls puts the surface elsewhere.
    matrix.Translate(offset.x, offset.y, offset.z);
    matrix.RotateX(turn.x);
    matrix.RotateY(turn.y);
    matrix.RotateZ(turn.z);
    for (Math::Point& p : surface.points)
        p = p * matrix;
    return surface;
}

Surface TurnInsideOut(Surface surface)
{
    // Swapping two corners reverses the winding, (0, 1, 2) to (2, 1, 0), and with it the sign of
    // GetVolume.
    for (auto& face : surface.faces)
        std::swap(face[0], face[2]);
    return surface;
}

double GetVolume(const Surface& surface)
{
    return -Fixtures::Examine(surface).fVolume;
}

bool HasNoBorder(const Surface& surface)
{
    // Weaker than IsClosed, as flipped edges are let through.
    return Fixtures::Examine(surface).nBorderEdges == 0;
}

bool IsClosed(const Surface& surface)
{
    const Fixtures::SurfaceFacts facts = Fixtures::Examine(surface);
    return facts.nBorderEdges == 0 && facts.nFlippedEdges == 0;
}

Surface CloseBorder(Surface scan)
{
    const Mesh mesh = Fixtures::ToMesh(scan);
    // Read back from the mesh, so that the vertex numbers in its border loops also index
    // scan.points.
    scan = Fixtures::ToSurface(mesh);
    // The gum of an upper jaw reaches up, that of a lower one down.
    const auto [low, high] = GetMeshBounds(mesh);
    // With z from -2 to 10 the base lies at 13, with z from -10 to 2 at -13.
    const float base = high.z > -low.z ? high.z + 3 : low.z - 3;
    for (const BorderLoop& loop : GetBorderLoops(mesh.GetBorderEdges())) {
        const int first = static_cast<int>(scan.points.size()), count = static_cast<int>(loop.size());
        Boolean::AreaTriangulator triangulator;
        std::vector<Boolean::PolygonLoop> areas(1);
        for (int i = 0; i < count; ++i) {
            const Math::Point p = mesh.GetVertexPosition(loop[i].nFrom);
            scan.points.emplace_back(p.x, p.y, base);
            triangulator.points.push_back({p.x, p.y});
            // The base runs against the order of the walls' lower edges, so that each of these is
            // used once in either direction.
            areas[0].push_back(count - 1 - i);
            // The last corner wraps to the first: with four corners, i = 3 leads to first + 0.
            // This needs a loop that closes.
            const int below = first + i, nextBelow = first + (i + 1) % count;
            scan.faces.push_back({loop[i].nTo, loop[i].nFrom, below});
            scan.faces.push_back({loop[i].nTo, below, nextBelow});
        }
        triangulator.Triangulate2D(areas);
        for (const auto& [a, b, c] : triangulator.triangles)
            scan.faces.push_back(
                {static_cast<int>(first + a), static_cast<int>(first + b), static_cast<int>(first + c)});
    }
    return scan;
}

} // namespace Kiru::Mesh

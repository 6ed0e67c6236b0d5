#include "kiru/surface/generatehollow.h"

#include "kiru/mesh/borderloops.h"
#include "kiru/mesh/shaping/marchingcubestable.h"
#include "kiru/mesh/surfacedistance.h"
#include "kiru/surface/edgetable.h"
#include "kiru/surface/meshbox.h"
#include "kiru/utils/log.h"
#include "kiru/utils/parallel.h"
#include "kiru/utils/reservefresh.h"
#include "kiru/utils/trace.h"

#include <algorithm>
#include <cmath>
#include <unordered_map>

namespace Kiru::Geometry
{

namespace
{

using Math::Point;
using Math::Vector;

/// In millimetres.
constexpr float Spacing = 0.75f;
/// The surface between the points of the grid may come this much nearer to the outside than they tell.
constexpr float Reserve = 0.2f;
/// 256 MB: a cube of 40 cm.
constexpr double MaximumGridPoints = 1 << 26;
/// No jaw has room for a cavity behind such a wall.
constexpr float MaximumThickness = 20;
/// In cubic millimetres. A smaller cavity is no saving, and no drain would find it.
constexpr float SmallestCavity = 250;

/// Regular points around the model, in cubes of the block size.
struct Grid {
    static constexpr int BlockSize = 8;

    Point ptOrigin;
    int nX;
    int nY;
    int nZ;

    size_t GetCount() const { return GetNumber(nX, 0, 0); }
    size_t GetNumber(int x, int y, int z) const { return (static_cast<size_t>(x) * nY + y) * nZ + z; }
    Point GetPlace(int x, int y, int z) const
    {
        return ptOrigin +
               Vector(static_cast<float>(x), static_cast<float>(y), static_cast<float>(z)) * Spacing;
    }
    /// From a point to those beside it. What leads over an end of the grid leads to its other side.
    std::array<ptrdiff_t, 6> GetSteps() const
    {
        const ptrdiff_t row = nZ, slab = row * nY;
        return {1, -1, row, -row, slab, -slab};
    }
};

enum PointState : uint8_t { Wall, Cavity, Unseen };

/// Leaves those unseen that lie farther from the surface than the wall is thick. A cube of points is asked
/// for at once, where its middle is far enough from the wall's inner side.
void FindFarPoints(const Grid& grid, const Mesh::SurfaceDistance& surface, float fWall, int x, int y, int z,
                   int nSize, int nHint, std::vector<PointState>& states)
{
    constexpr float Rounding = 0.01f;
    const float half = static_cast<float>(nSize - 1) / 2 * Spacing;
    const float reach = half * 1.001f * std::sqrt(3.0f);
    const auto [distance, face] =
        surface.Find(grid.GetPlace(x, y, z) + Vector(half, half, half), fWall + reach + Rounding, nHint,
                     std::max(0.0f, fWall - reach));
    if (std::abs(distance - fWall) >= reach) {
        for (int i = 0; i < nSize * nSize; ++i)
            std::fill_n(&states[grid.GetNumber(x + i / nSize, y + i % nSize, z)], nSize,
                        distance > fWall ? Unseen : Wall);
        return;
    }
    const int part = nSize / 2;
    for (int k = 0; k < 8; ++k)
        FindFarPoints(grid, surface, fWall, x + (k & 1) * part, y + (k >> 1 & 1) * part, z + (k >> 2) * part,
                      part, face, states);
}

/// Those beyond the wall that hang together with the corner of the grid are outside.
std::vector<PointState> FindCavities(const Grid& grid, const Mesh::SurfaceDistance& surface, float fWall)
{
    std::vector<PointState> states(grid.GetCount());
    const int blocksY = grid.nY / Grid::BlockSize, blocksZ = grid.nZ / Grid::BlockSize;
    Utils::ForBlocks(static_cast<size_t>(grid.nX / Grid::BlockSize) * blocksY * blocksZ, 1,
                     [&](size_t i, size_t) {
                         const int block = static_cast<int>(i);
                         FindFarPoints(grid, surface, fWall, block / (blocksY * blocksZ) * Grid::BlockSize,
                                       block / blocksZ % blocksY * Grid::BlockSize,
                                       block % blocksZ * Grid::BlockSize, Grid::BlockSize, -1, states);
                     });

    // A layer of the grid's border may take part as neighbours: they are outside anyway.
    std::vector<size_t> part;
    for (size_t first = 0; first < states.size(); ++first) {
        if (states[first] != Unseen)
            continue;
        part.assign(1, first);
        states[first] = Cavity;
        for (size_t i = 0; i < part.size(); ++i) {
            for (const ptrdiff_t step : grid.GetSteps()) {
                const size_t next = part[i] + static_cast<size_t>(step);
                if (next < states.size() && states[next] == Unseen) {
                    states[next] = Cavity;
                    part.push_back(next);
                }
            }
        }
        if (first == 0 || static_cast<float>(part.size()) * Spacing * Spacing * Spacing < SmallestCavity) {
            for (const size_t i : part)
                states[i] = Wall;
        }
    }
    return states;
}

/// How far the points on both sides of a cavity's boundary are from the surface.
std::vector<float> MeasureAtCavities(const Grid& grid, const Mesh::SurfaceDistance& surface, float fWall,
                                     const std::vector<PointState>& states)
{
    std::vector<float> distances(states.size());
    // No cavity reaches the border of the grid.
    Utils::ForBlocks(static_cast<size_t>(grid.nX) - 2, 1, [&](size_t slab, size_t) {
        const int x = static_cast<int>(slab) + 1;
        int nHint = -1;
        for (int y = 1; y < grid.nY - 1; ++y) {
            for (int z = 1; z < grid.nZ - 1; ++z) {
                const size_t point = grid.GetNumber(x, y, z);
                if (std::ranges::all_of(grid.GetSteps(), [&](ptrdiff_t step) {
                        return states[point + static_cast<size_t>(step)] == states[point];
                    }))
                    continue;
                const auto nearest = surface.Find(grid.GetPlace(x, y, z), fWall + 1.01f * Spacing, nHint);
                distances[point] = nearest.fDistance;
                nHint = nearest.nFace;
            }
        }
    });
    return distances;
}

/// The boundary of the cavities, looking away from them.
MeshArrays MakeCavities(const Grid& grid, const Mesh::SurfaceDistance& surface, float fWall,
                        uint32_t nFirstVertex)
{
    MeshArrays added;
    const std::vector<PointState> states = FindCavities(grid, surface, fWall);
    const std::vector<float> distances = MeasureAtCavities(grid, surface, fWall, states);
    const std::unique_ptr<Mesh::MarchingCubesTable> table = Mesh::CreateMarchingCubesTable();
    // By the edge of the grid that they lie on.
    std::unordered_map<size_t, uint32_t> vertices;
    const auto getVertex = [&](int x, int y, int z, int edge) {
        const std::array<float, 3>& middle = table->vecEdgePoints[edge];
        const int axis = middle[0] == 0.5f ? 0 : middle[1] == 0.5f ? 1 : 2;
        x += middle[0] == 1;
        y += middle[1] == 1;
        z += middle[2] == 1;
        const size_t from = grid.GetNumber(x, y, z);
        const size_t to = grid.GetNumber(x + (axis == 0), y + (axis == 1), z + (axis == 2));
        const auto [vertex, bNew] =
            vertices.try_emplace(3 * from + axis, static_cast<uint32_t>(nFirstVertex + vertices.size()));
        if (bNew) {
            // Not at its ends, where it would meet the vertices of other edges.
            const float a = distances[from], b = distances[to];
            const float part = std::clamp((fWall - a) / (b - a), 0.05f, 0.95f) * Spacing;
            Point place = grid.GetPlace(x, y, z);
            (axis == 0 ? place.x : axis == 1 ? place.y : place.z) += part;
            added.vertices.emplace_back(place);
        }
        return vertex->second;
    };
    Face face;
    face.nFlags = FaceSelected;
    for (int x = 0; x < grid.nX - 1; ++x) {
        for (int y = 0; y < grid.nY - 1; ++y) {
            for (int z = 0; z < grid.nZ - 1; ++z) {
                int cell = 0;
                for (int k = 0; k < 8; ++k)
                    cell |= (states[grid.GetNumber(x + (k & 1), y + (k >> 1 & 1), z + (k >> 2))] != Cavity)
                            << k;
                for (const std::array<int, 3>& t : table->vecCaseTriangles[cell]) {
                    for (int corner = 0; corner < 3; ++corner)
                        face.nVertices[corner] = getVertex(x, y, z, t[(3 - corner) % 3]);
                    added.faces.push_back(face);
                }
            }
        }
    }
    return added;
}

std::vector<Face> CloseTriangularHoles(std::span<const Face> faces, uint32_t nVertices)
{
    std::vector<Mesh::BorderEdge> borders;
    const auto take = [&](uint32_t low, uint32_t high, std::span<const FaceSide> sides) {
        const bool bUp = faces[sides[0].GetFace()].nVertices[sides[0].GetCorner()] == low;
        borders.push_back({static_cast<int>(bUp ? low : high), static_cast<int>(bUp ? high : low),
                           static_cast<int>(sides[0].GetFace())});
    };
    EdgeTable(faces, nVertices).VisitEdges(IsBorder, take);
    std::vector<Face> lids;
    for (const Mesh::BorderLoop& loop : Mesh::GetBorderLoops(borders)) {
        qCDebug(Utils::Trace).nospace() << "Dziura : " << loop.size();
        if (loop.size() != 3)
            continue;
        Face& face = lids.emplace_back();
        for (int corner = 0; corner < 3; ++corner)
            face.nVertices[corner] = static_cast<uint32_t>(loop[(3 - corner) % 3].nFrom);
    }
    return lids;
}

} // namespace

bool GenerateHollow(std::vector<Vertex>& vertices, std::vector<Face>& faces, float fThickness)
{
    if (!(fThickness > 0 && fThickness <= MaximumThickness)) {
        Utils::Log("GenerateHollow: can't make a wall of %g mm", fThickness);
        return false;
    }
    if (faces.empty()) {
        Utils::Log("GenerateHollow: no faces");
        return false;
    }
    const float wall = fThickness + Reserve;
    // With a free layer around, through which the outside hangs together.
    const float room = wall + 2 * Spacing;
    const Math::BoundingBox box = GetBox(vertices);
    const Point size = box.ptMax - box.ptMin;
    std::array<int, 3> counts{};
    double points = 1;
    for (int i = 0; i < 3; ++i) {
        const double count = std::ceil((std::array{size.x, size.y, size.z}[i] + 2 * double(room)) / Spacing /
                                       Grid::BlockSize) *
                             Grid::BlockSize;
        points *= count;
        if (!(points <= MaximumGridPoints)) {
            Utils::Log("GenerateHollow: the model is too large");
            return false;
        }
        counts[i] = static_cast<int>(count);
    }
    const Grid grid{box.ptMin - Point(room, room, room), counts[0], counts[1], counts[2]};
    qCDebug(Utils::Trace) << grid.nX << grid.nY << grid.nZ;
    const auto nVertices = static_cast<uint32_t>(vertices.size());
    MeshArrays cavities;
    std::vector<Face> lids;
    Utils::ForBlocks(2, 1, [&](size_t task, size_t) {
        if (task == 0)
            cavities = MakeCavities(grid, Mesh::SurfaceDistance(vertices, faces), wall, nVertices);
        else
            lids = CloseTriangularHoles(faces, nVertices);
    });
    if (cavities.faces.empty())
        return false;
    Utils::ReserveFresh(vertices, vertices.size() + cavities.vertices.size());
    Utils::ReserveFresh(faces, faces.size() + cavities.faces.size() + lids.size());
    vertices.insert(vertices.end(), cavities.vertices.begin(), cavities.vertices.end());
    faces.insert(faces.end(), cavities.faces.begin(), cavities.faces.end());
    faces.insert(faces.end(), lids.begin(), lids.end());
    return true;
}

} // namespace Kiru::Geometry

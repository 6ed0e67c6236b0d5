#include "kiru/mesh/shaping/generatehollow.h"

#include "kiru/mesh/borderloops.h"
#include "kiru/mesh/shaping/marchingcubestable.h"
#include "kiru/mesh/surfacedistance.h"
#include "kiru/utils/log.h"
#include "kiru/utils/parallel.h"
#include "kiru/utils/trace.h"

#include <algorithm>
#include <cmath>
#include <unordered_map>

namespace Kiru::Mesh
{

namespace
{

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

/// How far the points of a regular grid are from a surface, exactly at the places where the distance passes
/// the thickness of the wall. Elsewhere it only lies on the right side of it.
class DistanceGrid
{
public:
    DistanceGrid(const Mesh& mesh, float fThickness, const Point& origin, const std::array<int, 3>& blocks)
        : fWall(fThickness), ptOrigin(origin), nX(blocks[0] * BlockSize), nY(blocks[1] * BlockSize),
          nZ(blocks[2] * BlockSize), vecDistances(static_cast<size_t>(nX) * nY * nZ)
    {
        const SurfaceDistance surface(mesh);
        Utils::ForBlocks(static_cast<size_t>(blocks[0]) * blocks[1] * blocks[2], 1, [&](size_t i, size_t) {
            const int block = static_cast<int>(i);
            Measure(surface, block / (blocks[1] * blocks[2]) * BlockSize,
                    block / blocks[2] % blocks[1] * BlockSize, block % blocks[2] * BlockSize, BlockSize, -1);
        });
    }

    size_t GetNumber(int x, int y, int z) const { return (static_cast<size_t>(x) * nY + y) * nZ + z; }
    float GetDistance(size_t nPoint) const { return vecDistances[nPoint]; }
    Point GetPlace(int x, int y, int z) const
    {
        return ptOrigin +
               Vector(static_cast<float>(x), static_cast<float>(y), static_cast<float>(z)) * Spacing;
    }

    static constexpr int BlockSize = 8;
    const float fWall;
    const Point ptOrigin;
    const int nX;
    const int nY;
    const int nZ;

private:
    /// A cube of points at once, where its middle is far enough from the wall's inner side.
    void Measure(const SurfaceDistance& surface, int x, int y, int z, int nSize, int nHint)
    {
        const float half = static_cast<float>(nSize - 1) / 2 * Spacing;
        const float reach = half * std::sqrt(3.0f) + 1.01f * Spacing;
        const auto [distance, face] =
            surface.Find(GetPlace(x, y, z) + Vector(half, half, half), fWall + 1.01f * reach, nHint);
        if (nSize == 1) {
            vecDistances[GetNumber(x, y, z)] = distance;
        } else if (std::abs(distance - fWall) >= reach) {
            for (int i = 0; i < nSize * nSize; ++i)
                std::fill_n(&vecDistances[GetNumber(x + i / nSize, y + i % nSize, z)], nSize, distance);
        } else {
            const int part = nSize / 2;
            for (int k = 0; k < 8; ++k)
                Measure(surface, x + (k & 1) * part, y + (k >> 1 & 1) * part, z + (k >> 2) * part, part,
                        face);
        }
    }

    std::vector<float> vecDistances;
};

/// The points of the grid that lie in a cavity. Those beyond the wall that hang together with the corner of
/// the grid are outside.
std::vector<uint8_t> FindCavities(const DistanceGrid& grid)
{
    constexpr uint8_t Wall = 0, Cavity = 1, Unseen = 2;
    const size_t count = static_cast<size_t>(grid.nX) * grid.nY * grid.nZ;
    std::vector<uint8_t> states(count);
    for (size_t i = 0; i < count; ++i)
        states[i] = grid.GetDistance(i) > grid.fWall ? Unseen : Wall;

    // A layer of the grid's border may take part as neighbours: they are outside anyway.
    const auto row = static_cast<ptrdiff_t>(grid.nZ), slab = row * grid.nY;
    std::vector<size_t> part;
    for (size_t first = 0; first < count; ++first) {
        if (states[first] != Unseen)
            continue;
        part.assign(1, first);
        states[first] = Cavity;
        for (size_t i = 0; i < part.size(); ++i) {
            for (const ptrdiff_t step : {ptrdiff_t(1), ptrdiff_t(-1), row, -row, slab, -slab}) {
                const size_t next = part[i] + static_cast<size_t>(step);
                if (next < count && states[next] == Unseen) {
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

/// Adds the boundary of the cavities, looking away from them.
void AddCavities(Mesh& mesh, const DistanceGrid& grid, const std::vector<uint8_t>& cavities)
{
    const std::unique_ptr<MarchingCubesTable> table = CreateMarchingCubesTable();
    // By the edge of the grid that they lie on.
    std::unordered_map<size_t, int> vertices;
    const auto getVertex = [&](int x, int y, int z, int edge) {
        const std::array<float, 3>& middle = table->vecEdgePoints[edge];
        const int axis = middle[0] == 0.5f ? 0 : middle[1] == 0.5f ? 1 : 2;
        x += middle[0] == 1;
        y += middle[1] == 1;
        z += middle[2] == 1;
        const size_t from = grid.GetNumber(x, y, z);
        const size_t to = grid.GetNumber(x + (axis == 0), y + (axis == 1), z + (axis == 2));
        const auto [vertex, bNew] = vertices.try_emplace(3 * from + axis, -1);
        if (bNew) {
            // Not at its ends, where it would meet the vertices of other edges.
            const float a = grid.GetDistance(from), b = grid.GetDistance(to);
            const float part = std::clamp((grid.fWall - a) / (b - a), 0.05f, 0.95f) * Spacing;
            Point place = grid.GetPlace(x, y, z);
            (axis == 0 ? place.x : axis == 1 ? place.y : place.z) += part;
            vertex->second = mesh.AddVertex(place);
        }
        return vertex->second;
    };
    for (int x = 0; x < grid.nX - 1; ++x) {
        for (int y = 0; y < grid.nY - 1; ++y) {
            for (int z = 0; z < grid.nZ - 1; ++z) {
                int cell = 0;
                for (int k = 0; k < 8; ++k)
                    cell |= !cavities[grid.GetNumber(x + (k & 1), y + (k >> 1 & 1), z + (k >> 2))] << k;
                for (const std::array<int, 3>& t : table->vecCaseTriangles[cell]) {
                    const int f = mesh.AddFace(getVertex(x, y, z, t[0]), getVertex(x, y, z, t[2]),
                                               getVertex(x, y, z, t[1]), true);
                    if (f >= 0)
                        mesh.GetFace(f).bSelected = 1;
                }
            }
        }
    }
}

void CloseTriangularHoles(Mesh& mesh)
{
    for (const BorderLoop& loop : GetBorderLoops(mesh.GetBorderEdges())) {
        qCDebug(Utils::Trace).nospace() << "Dziura : " << loop.size();
        if (loop.size() == 3)
            mesh.AddFace(loop[0].nFrom, loop[2].nFrom, loop[1].nFrom, true);
    }
}

} // namespace

bool GenerateHollow(Mesh& mesh, float fThickness)
{
    if (!(fThickness > 0 && fThickness <= MaximumThickness)) {
        Utils::Log("GenerateHollow: can't make a wall of %g mm", fThickness);
        return false;
    }
    if (mesh.GetLiveFaceCount() == 0) {
        Utils::Log("GenerateHollow: no faces");
        return false;
    }
    const float wall = fThickness + Reserve;
    // With a free layer around, through which the outside hangs together.
    const float room = wall + 2 * Spacing;
    const auto [low, high] = GetMeshBounds(mesh);
    std::array<int, 3> blocks{};
    double points = 1;
    for (int i = 0; i < 3; ++i) {
        const double size = std::array{high.x - low.x, high.y - low.y, high.z - low.z}[i];
        const double count = std::ceil((size + 2 * room) / Spacing / DistanceGrid::BlockSize);
        points *= count * DistanceGrid::BlockSize;
        if (!(points <= MaximumGridPoints)) {
            Utils::Log("GenerateHollow: the model is too large");
            return false;
        }
        blocks[i] = static_cast<int>(count);
    }
    const DistanceGrid grid(mesh, wall, low - Point(room, room, room), blocks);
    qCDebug(Utils::Trace) << grid.nX << grid.nY << grid.nZ;
    const int nFaces = mesh.GetLiveFaceCount();
    AddCavities(mesh, grid, FindCavities(grid));
    const bool bHollow = mesh.GetLiveFaceCount() > nFaces;
    CloseTriangularHoles(mesh);
    return bHollow;
}

} // namespace Kiru::Mesh

#include "kiru/mesh/shaping/generatehollow.h"

#include "kiru/mesh/borderloops.h"
#include "kiru/mesh/shaping/marchingcubestable.h"
#include "kiru/utils/log.h"
#include "kiru/utils/parallel.h"
#include "kiru/utils/trace.h"

#include <algorithm>
#include <atomic>
#include <cmath>

namespace Kiru::Mesh
{

namespace
{

/// 128 MB: a cube of one metre.
constexpr double MaximumGridPoints = 1 << 30;
/// No jaw has room for a cavity behind such a wall.
constexpr float MaximumThickness = 20;

/// On and off points, one millimetre apart. Those along z share the words of a row, so that most steps work
/// on 64 of them at once.
class VoxelGrid
{
public:
    VoxelGrid(const Point& origin, int nx, int ny, int nz)
        : ptOrigin(origin), nX(nx), nY(ny), nZ(nz), nRowWords((nz + 63) / 64),
          vecWords(static_cast<size_t>(nx) * ny * nRowWords)
    {
    }

    uint64_t* GetRow(int x, int y) { return vecWords.data() + (static_cast<size_t>(x) * nY + y) * nRowWords; }
    const uint64_t* GetRow(int x, int y) const { return const_cast<VoxelGrid*>(this)->GetRow(x, y); }
    bool IsOn(int x, int y, int z) const { return GetRow(x, y)[z / 64] >> (z % 64) & 1; }
    void SetOn(int x, int y, int z) { GetRow(x, y)[z / 64] |= uint64_t(1) << (z % 64); }

    Point ptOrigin;
    int nX;
    int nY;
    int nZ;
    int nRowWords;

private:
    std::vector<uint64_t> vecWords;
};

/// A triangle seen as lines from one corner to the points of the opposite side. The side across from the
/// corner is never the shortest one, which keeps the lines well spread on slivers.
struct Fan {
    Point ptApex;
    Point ptStart;
    Point ptEnd;
    /// 0 for a triangle without size, or with a corner that isn't finite.
    float fBase;
};

Fan GetFan(const Mesh& mesh, int f)
{
    const std::array<int, 3>& corners = mesh.GetFace(f).nVertices;
    const Point& u = mesh.GetVertex(corners[0]).ptPosition;
    const Point& v = mesh.GetVertex(corners[1]).ptPosition;
    const Point& w = mesh.GetVertex(corners[2]).ptPosition;
    const float uv = u.Distance(v);
    const float vw = v.Distance(w);
    const float wu = w.Distance(u);
    if (!std::isfinite(uv + vw + wu))
        return {u, v, w, 0};
    if (vw > uv && wu > uv)
        return {u, v, w, vw};
    if (uv > vw && wu > vw)
        return {v, u, w, wu};
    return {w, v, u, uv};
}

/// Calls visit with points at most half a thickness apart all over the triangle.
template <typename Visitor>
void SampleFan(const Fan& fan, float fThickness, const Visitor& visit)
{
    visit(fan.ptApex);
    const int lines = static_cast<int>(std::ceil(2 * fan.fBase / fThickness));
    for (int i = 0; lines > 0 && i <= lines; ++i) {
        const float s = static_cast<float>(i) / lines;
        const Point foot = fan.ptStart * (1 - s) + fan.ptEnd * s;
        const int steps = static_cast<int>(std::ceil(2 * foot.Distance(fan.ptApex) / fThickness));
        for (int j = 1; j <= steps; ++j) {
            const float r = static_cast<float>(j) / steps;
            visit(fan.ptApex * (1 - r) + foot * r);
        }
    }
}

/// The grid points nearest to the samples of the surface: rounding down would make the wall thinner on one
/// side, and pierce one of a millimetre.
void MarkSurface(const Mesh& mesh, float fThickness, VoxelGrid& grid)
{
    // A thinner wall is one point thick all the same.
    const float thickness = std::max(fThickness, 0.5f);
    const auto mark = [&grid](const Point& p) {
        const Point at = p - grid.ptOrigin + Point(0.5f, 0.5f, 0.5f);
        // Also false for what is not a number.
        if (!(at.x >= 0 && at.y >= 0 && at.z >= 0 && at.x < grid.nX && at.y < grid.nY && at.z < grid.nZ))
            return;
        const int z = static_cast<int>(at.z);
        std::atomic_ref word(grid.GetRow(static_cast<int>(at.x), static_cast<int>(at.y))[z / 64]);
        const uint64_t bit = uint64_t(1) << (z % 64);
        // Most samples fall on points that are on already.
        if (!(word.load(std::memory_order_relaxed) & bit))
            word.fetch_or(bit, std::memory_order_relaxed);
    };
    Utils::ForBlocks(static_cast<size_t>(mesh.GetFaceCount()), 2048, [&](size_t begin, size_t end) {
        for (auto f = static_cast<int>(begin); f < static_cast<int>(end); ++f) {
            if (mesh.IsFaceValid(f))
                SampleFan(GetFan(mesh, f), thickness, mark);
        }
    });
}

/// target |= source, each bit spread over the reach points before and after it.
void SpreadRow(const uint64_t* source, uint64_t* target, int nWords, int nReach)
{
    for (int w = 0; w < nWords; ++w) {
        const uint64_t before = w > 0 ? source[w - 1] : 0;
        const uint64_t after = w + 1 < nWords ? source[w + 1] : 0;
        uint64_t spread = source[w];
        for (int d = 1; d <= nReach; ++d)
            spread |= source[w] << d | before >> (64 - d) | source[w] >> d | after << (64 - d);
        target[w] |= spread;
    }
}

/// Switches on every point that is nearer than the thickness to one of the surface.
VoxelGrid GetShell(const VoxelGrid& surface, float fThickness)
{
    VoxelGrid shell(surface.ptOrigin, surface.nX, surface.nY, surface.nZ);
    struct Offset {
        int nX;
        int nY;
        int nReach;
    };
    std::vector<Offset> offsets;
    const int r = static_cast<int>(std::ceil(fThickness));
    for (int dx = -r; dx <= r; ++dx) {
        for (int dy = -r; dy <= r; ++dy) {
            int reach = -1;
            while (static_cast<float>(std::hypot(dx, dy, reach + 1)) < fThickness)
                ++reach;
            if (reach >= 0)
                offsets.push_back({dx, dy, reach});
        }
    }
    for (int x = 0; x < shell.nX; ++x) {
        for (int y = 0; y < shell.nY; ++y) {
            for (const auto& [dx, dy, reach] : offsets) {
                if (x + dx >= 0 && x + dx < shell.nX && y + dy >= 0 && y + dy < shell.nY)
                    SpreadRow(surface.GetRow(x + dx, y + dy), shell.GetRow(x, y), shell.nRowWords, reach);
            }
        }
    }
    return shell;
}

/// The points of a word of a row that lie between two that are on and are off, or are on with less than two
/// on beside them.
uint64_t GetDefects(const VoxelGrid& grid, int x, int y, int w)
{
    const uint64_t* row = grid.GetRow(x, y);
    const uint64_t below = row[w] << 1 | (w > 0 ? row[w - 1] >> 63 : 0);
    const uint64_t above = row[w] >> 1 | (w + 1 < grid.nRowWords ? row[w + 1] << 63 : 0);
    const std::array<std::array<uint64_t, 2>, 3> pairs{{{grid.GetRow(x - 1, y)[w], grid.GetRow(x + 1, y)[w]},
                                                        {grid.GetRow(x, y - 1)[w], grid.GetRow(x, y + 1)[w]},
                                                        {below, above}}};
    uint64_t between = 0;
    uint64_t one = 0;
    uint64_t two = 0;
    for (const auto& [a, b] : pairs) {
        between |= a & b;
        two |= (one & (a | b)) | (a & b);
        one |= a | b;
    }
    uint64_t inside = ~uint64_t(0);
    if (w == 0)
        inside &= ~uint64_t(1);
    if (grid.nZ - 1 < (w + 1) * 64)
        inside &= (uint64_t(1) << ((grid.nZ - 1) % 64)) - 1;
    return inside & ((between & ~row[w]) | (row[w] & ~two));
}

/// Closes pores and removes loose points, always the first defect of a slab until it has none.
void RepairShell(VoxelGrid& grid)
{
    for (int x = 1; x < grid.nX - 1; ++x) {
        for (int y = 1; y < grid.nY - 1;) {
            uint64_t defects = 0;
            int w = 0;
            while (w < grid.nRowWords && (defects = GetDefects(grid, x, y, w)) == 0)
                ++w;
            if (defects == 0) {
                ++y;
                continue;
            }
            grid.GetRow(x, y)[w] ^= defects & -defects;
            // What lies further back has not changed its neighbours.
            y = std::max(1, y - 1);
        }
    }
}

/// Switches on all off points that hang together with the first one, which leaves the cavity.
void FillOutside(VoxelGrid& grid)
{
    std::vector<std::array<int, 3>> pending{{0, 0, 0}};
    while (!pending.empty()) {
        const auto [x, y, z] = pending.back();
        pending.pop_back();
        if (grid.IsOn(x, y, z))
            continue;
        int first = z;
        int last = z;
        while (first > 0 && !grid.IsOn(x, y, first - 1))
            --first;
        while (last < grid.nZ - 1 && !grid.IsOn(x, y, last + 1))
            ++last;
        for (int i = first; i <= last; ++i)
            grid.SetOn(x, y, i);
        for (const auto& [nx, ny] : {std::pair(x - 1, y), {x + 1, y}, {x, y - 1}, {x, y + 1}}) {
            if (nx < 0 || nx >= grid.nX || ny < 0 || ny >= grid.nY)
                continue;
            for (int i = first; i <= last; ++i) {
                // One for each run.
                if (!grid.IsOn(nx, ny, i) && (i == first || grid.IsOn(nx, ny, i - 1)))
                    pending.push_back({nx, ny, i});
            }
        }
    }
}

/// Adds the boundary of the points that are off, looking away from them.
void AddCavity(Mesh& mesh, const VoxelGrid& grid)
{
    const std::unique_ptr<MarchingCubesTable> table = CreateMarchingCubesTable();
    const Point& o = grid.ptOrigin;
    for (int x = 0; x < grid.nX - 1; ++x) {
        for (int y = 0; y < grid.nY - 1; ++y) {
            for (int z = 0; z < grid.nZ - 1; ++z) {
                int cell = 0;
                for (int k = 0; k < 8; ++k)
                    cell |= grid.IsOn(x + (k & 1), y + (k >> 1 & 1), z + (k >> 2)) << k;
                // Each bound is computed as the neighbour computes it: a last digit would tear the surface.
                for (const CellTriangle& t : GetCellTriangles(*table, cell, x + o.x, y + o.y, z + o.z,
                                                              x + 1 + o.x, y + 1 + o.y, z + 1 + o.z)) {
                    const int a = mesh.AddVertex(t[0], t[1], t[2]);
                    const int b = mesh.AddVertex(t[3], t[4], t[5]);
                    const int c = mesh.AddVertex(t[6], t[7], t[8]);
                    const int f = mesh.AddFace(a, c, b, true);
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
    // Room for the shell and a free layer around it, through which the outside hangs together.
    const float room = std::max(5.0f, std::ceil(fThickness) + 1);
    const auto [low, high] = GetMeshBounds(mesh);
    const Math::PointD size = Math::PointD(high) - Math::PointD(low) + Math::PointD(2, 2, 2) * room;
    if (!(size.x * size.y * size.z <= MaximumGridPoints)) {
        Utils::Log("GenerateHollow: the model is too large: %g x %g x %g mm", size.x, size.y, size.z);
        return false;
    }
    VoxelGrid grid(low - Point(room, room, room), static_cast<int>(std::ceil(size.x)),
                   static_cast<int>(std::ceil(size.y)), static_cast<int>(std::ceil(size.z)));
    qCDebug(Utils::Trace) << grid.nX << grid.nY << grid.nZ;
    MarkSurface(mesh, fThickness, grid);
    grid = GetShell(grid, fThickness);
    RepairShell(grid);
    FillOutside(grid);
    AddCavity(mesh, grid);
    CloseTriangularHoles(mesh);
    return true;
}

} // namespace Kiru::Mesh

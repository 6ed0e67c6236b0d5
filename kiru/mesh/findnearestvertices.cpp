#include "kiru/mesh/findnearestvertices.h"

#include <algorithm>
#include <cmath>

namespace Kiru::Mesh
{

namespace
{

/// For fewer points, sorting the vertices into cells takes longer than it saves.
constexpr size_t WorthGrid = 8;

/// The vertices sorted into cubes, as many cubes as vertices.
class VertexCells
{
public:
    explicit VertexCells(const Mesh& mesh)
    {
        std::vector<int> vertices = mesh.GetValidVertices();
        std::erase_if(vertices, [&](int v) { return !IsFinite(mesh.GetVertex(v).ptPosition); });
        if (vertices.empty())
            return;
        double size[3];
        double volume = 1;
        for (int v : vertices) {
            const Point& p = mesh.GetVertex(v).ptPosition;
            for (int axis = 0; axis < 3; ++axis) {
                const double coordinate = Get(p, axis);
                aLow[axis] = v == vertices.front() ? coordinate : std::min(aLow[axis], coordinate);
                aHigh[axis] = v == vertices.front() ? coordinate : std::max(aHigh[axis], coordinate);
            }
        }
        const double longest = std::max({aHigh[0] - aLow[0], aHigh[1] - aLow[1], aHigh[2] - aLow[2], 1e-6});
        for (int axis = 0; axis < 3; ++axis) {
            // A flat mesh still gets cubes.
            size[axis] = std::max(aHigh[axis] - aLow[axis], longest / 100);
            volume *= size[axis];
        }
        fCellSize = std::cbrt(volume / static_cast<double>(vertices.size()));
        for (int axis = 0; axis < 3; ++axis)
            aCount[axis] = 1 + static_cast<int>(size[axis] / fCellSize);

        vecFirst.resize(static_cast<size_t>(aCount[0]) * aCount[1] * aCount[2] + 1);
        std::vector<size_t> cells;
        cells.reserve(vertices.size());
        for (int v : vertices) {
            int cell[3];
            GetCell(mesh.GetVertex(v).ptPosition, cell);
            cells.push_back(GetNumber(cell[0], cell[1], cell[2]));
            ++vecFirst[cells.back() + 1];
        }
        for (size_t i = 1; i < vecFirst.size(); ++i)
            vecFirst[i] += vecFirst[i - 1];
        vecEntries.resize(vertices.size());
        std::vector<int> next(vecFirst.begin(), vecFirst.end() - 1);
        for (size_t i = 0; i < vertices.size(); ++i)
            vecEntries[next[cells[i]]++] = {mesh.GetVertex(vertices[i]).ptPosition, vertices[i]};
    }

    int Find(const Point& p) const
    {
        if (vecEntries.empty() || !IsFinite(p))
            return -1;
        int centre[3];
        GetCell(p, centre);
        int nearest = -1;
        float best = 1e12f;
        // Shell after shell of cells, until all that are left lie farther away than what was found.
        for (int shell = 0;; ++shell) {
            VisitShell(centre, shell, [&](const Entry& entry) {
                const Vector offset = entry.p - p;
                const float distance = offset.Dot(offset);
                if (distance < best || (distance == best && entry.nVertex < nearest)) {
                    best = distance;
                    nearest = entry.nVertex;
                }
            });
            const double reach = GetDistanceBeyond(p, centre, shell);
            // The margin covers the rounding of the distances.
            if (reach * reach * 0.999 > best)
                return nearest;
        }
    }

private:
    struct Entry {
        Point p;
        int nVertex;
    };

    static double Get(const Point& p, int axis) { return axis == 0 ? p.x : axis == 1 ? p.y : p.z; }
    size_t GetNumber(int x, int y, int z) const
    {
        return (static_cast<size_t>(z) * aCount[1] + y) * aCount[0] + x;
    }
    void GetCell(const Point& p, int cell[3]) const
    {
        for (int axis = 0; axis < 3; ++axis) {
            const double place = (Get(p, axis) - aLow[axis]) / fCellSize;
            cell[axis] = static_cast<int>(std::clamp(place, 0.0, aCount[axis] - 1.0));
        }
    }

    /// The cells that are this many steps from the centre, as far as there are any.
    template <typename Visitor>
    void VisitShell(const int centre[3], int shell, Visitor visit) const
    {
        const auto first = [&](int axis) { return std::max(0, centre[axis] - shell); };
        const auto last = [&](int axis) { return std::min(aCount[axis] - 1, centre[axis] + shell); };
        for (int z = first(2); z <= last(2); ++z) {
            for (int y = first(1); y <= last(1); ++y) {
                const bool isFace = std::abs(z - centre[2]) == shell || std::abs(y - centre[1]) == shell;
                // Within the shell only its two ends belong to it.
                const int step = isFace || shell == 0 ? 1 : 2 * shell;
                for (int x = isFace ? first(0) : centre[0] - shell; x <= last(0); x += step) {
                    if (x < 0)
                        continue;
                    const size_t cell = GetNumber(x, y, z);
                    for (int i = vecFirst[cell]; i < vecFirst[cell + 1]; ++i)
                        visit(vecEntries[i]);
                }
            }
        }
    }

    /// From p to the nearest cell beyond the shell; infinite where there is none.
    double GetDistanceBeyond(const Point& p, const int centre[3], int shell) const
    {
        double distance = std::numeric_limits<double>::infinity();
        for (int axis = 0; axis < 3; ++axis) {
            const double place = Get(p, axis) - aLow[axis];
            if (centre[axis] - shell > 0)
                distance = std::min(distance, place - (centre[axis] - shell) * fCellSize);
            if (centre[axis] + shell < aCount[axis] - 1)
                distance = std::min(distance, (centre[axis] + shell + 1) * fCellSize - place);
        }
        return std::max(distance, 0.0);
    }

    double aLow[3] = {};
    double aHigh[3] = {};
    double fCellSize = 1;
    int aCount[3] = {1, 1, 1};
    /// Where the entries of each cell begin.
    std::vector<int> vecFirst;
    std::vector<Entry> vecEntries;
};

} // namespace

std::vector<int> FindNearestVertices(const Mesh& mesh, std::span<const Point> points)
{
    std::vector<int> nearest;
    nearest.reserve(points.size());
    if (points.size() < WorthGrid) {
        for (const Point& p : points)
            nearest.push_back(mesh.FindNearestVertex(p));
        return nearest;
    }
    const VertexCells cells(mesh);
    for (const Point& p : points)
        nearest.push_back(cells.Find(p));
    return nearest;
}

} // namespace Kiru::Mesh

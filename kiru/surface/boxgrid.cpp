/*
 * Sorts the vertices and faces of a mesh, as indices, into a tree of boxes. The root starts with
 * every index; Divide cuts a box into a grid of cells, hands down what fits them, drops the cells
 * that got nothing and keeps the rest as children. The first grid is made in one go, then each of
 * its boxes is divided further on its own, in parallel. What no cell takes stays in the lists of
 * the box around it, so no index is lost.
 */
#include "kiru/surface/boxgrid.h"

#include "kiru/utils/parallel.h"

#include <algorithm>
#include <cmath>
#include <iterator>
#include <limits>
#include <numeric>

namespace Kiru::Geometry
{

namespace
{

using Math::BoxTree;
using Math::Point;

/// In millimetres; each further level has half of it.
constexpr float FirstCell = 40;
constexpr uint32_t Levels = 5;
constexpr size_t WorthDividing = 50;
constexpr int FewestCells = 4;
/// A mesh with a vertex far away still gets a grid of reasonable size.
constexpr int MostCells = 32;
constexpr float Margin = 0.001f;

/// How a box is divided along one axis.
class Axis
{
public:
    // The cells are stretched or shrunk to fill the size exactly: a size of 200 with cells of 40
    // gives 6 of 33.3, while 100 would give 3 and is raised to 4 of 25.
    Axis(float min, float size, float cell)
        : nCells_(static_cast<int>(
              std::clamp(std::floor(size / cell) + 1, float(FewestCells), float(MostCells)))),
          fMin_(min), fStep_(size / static_cast<float>(nCells_))
    {
    }

    int GetCount() const { return nCells_; }
    float GetMin(int cell) const { return fMin_ + static_cast<float>(cell) * fStep_; }
    float GetMax(int cell) const { return GetMin(cell) + fStep_; }
    /// The first cell that reaches up to the value, and the last that reaches down to it.
    int FindFirst(float value) const
    {
        // Starts one cell early, as the estimate may be off by rounding, and ends at GetCount()
        // for a value beyond the last cell. With cells of 25 from 0, a value of 50 gives cell 1
        // here and cell 2 in FindLast, so that a face on a border touches both sides.
        int cell = Estimate(value) - 1;
        for (cell = std::max(cell, 0); cell < nCells_ && GetMax(cell) + Epsilon < value;)
            ++cell;
        return cell;
    }
    int FindLast(float value) const
    {
        // Ends at -1 for a value below the first cell, which leaves a loop up to it empty.
        int cell = Estimate(value) + 1;
        for (cell = std::min(cell, nCells_ - 1); cell >= 0 && GetMin(cell) - Epsilon > value;)
            --cell;
        return cell;
    }

private:
    static constexpr float Epsilon = std::numeric_limits<float>::epsilon();

    int Estimate(float value) const
    {
        // A flat box has steps of 0, by which nothing can be divided. The clamp has to come before
        // the cast, since a number too large for an int has no defined result.
        return fStep_ > 0 ? static_cast<int>(std::clamp((value - fMin_) / fStep_, -1.0f, float(MostCells)))
                          : 0;
    }

    int nCells_;
    float fMin_;
    float fStep_;
};

class GridBuilder
{
public:
    GridBuilder(std::span<const Vertex> vertices, std::span<const Face> faces)
        : vertices_(vertices), faces_(faces)
    {
    }

    /// Divides the root into its cells and those by SubdivideBoundBox.
    void Build(BoxTree& root) const;

private:
    const Point& GetPosition(uint32_t v) const { return vertices_[v].ptPosition; }
    /// Returns the id after those of the new boxes.
    uint32_t Divide(BoxTree& node, const Point& min, const Point& size, float cell, uint32_t nNextId) const;
    void SubdivideBoundBox(BoxTree& node, float cell, uint32_t nNextId, uint32_t nDepth) const;

    std::span<const Vertex> vertices_;
    std::span<const Face> faces_;
};

uint32_t GridBuilder::Divide(BoxTree& node, const Point& min, const Point& size, float cell,
                             uint32_t nNextId) const
{
    const Axis x(min.x, size.x, cell), y(min.y, size.y, cell), z(min.z, size.z, cell);
    std::vector<BoxTree> cells;
    cells.reserve(static_cast<size_t>(x.GetCount()) * y.GetCount() * z.GetCount());
    for (int i = 0; i < x.GetCount(); ++i) {
        for (int j = 0; j < y.GetCount(); ++j) {
            for (int k = 0; k < z.GetCount(); ++k)
                cells.emplace_back(Point(x.GetMin(i), y.GetMin(j), z.GetMin(k)),
                                   Point(x.GetMax(i), y.GetMax(j), z.GetMax(k)), 0);
        }
    }
    const auto getCell = [&](int i, int j, int k) -> BoxTree& {
        // Has to match the order of the loops above, where k runs fastest.
        return cells[(static_cast<size_t>(i) * y.GetCount() + j) * z.GetCount() + k];
    };

    // The test also hands the vertex down, which works because erase_if asks once for each
    // element. A vertex that isn't finite, or that its cell doesn't contain after rounding, stays
    // in this box.
    std::erase_if(node.vertices, [&](uint32_t v) {
        const Point& p = GetPosition(v);
        if (!IsFinite(p))
            return false;
        const int i = x.FindFirst(p.x), j = y.FindFirst(p.y), k = z.FindFirst(p.z);
        if (i == x.GetCount() || j == y.GetCount() || k == z.GetCount() || !getCell(i, j, k).Contains(p))
            return false;
        getCell(i, j, k).vertices.push_back(v);
        return true;
    });
    std::erase_if(node.faces, [&](uint32_t f) {
        const Point& a = GetPosition(faces_[f].nVertices[0]);
        const Point& b = GetPosition(faces_[f].nVertices[1]);
        const Point& c = GetPosition(faces_[f].nVertices[2]);
        if (!IsFinite(a) || !IsFinite(b) || !IsFinite(c))
            return false;
        Math::BoundingBox extent(a, a, 0);
        extent.Extend(b);
        extent.Extend(c);
        const int iLast = x.FindLast(extent.ptMax.x), jLast = y.FindLast(extent.ptMax.y),
                  kLast = z.FindLast(extent.ptMax.z);
        const int jFirst = y.FindFirst(extent.ptMin.y), kFirst = z.FindFirst(extent.ptMin.z);
        // Each cell that the face touches gets it, and this box keeps it too, unless one cell
        // contains all three corners. Then the whole face lies in there, as a box is convex, and
        // the search ends.
        for (int i = x.FindFirst(extent.ptMin.x); i <= iLast; ++i) {
            for (int j = jFirst; j <= jLast; ++j) {
                for (int k = kFirst; k <= kLast; ++k) {
                    BoxTree& box = getCell(i, j, k);
                    const int nInside = box.Contains(a) + box.Contains(b) + box.Contains(c);
                    // A large face can pass through a cell without having a corner in it.
                    if (nInside == 0 && !box.IntersectsTriangleBounds(a, b, c))
                        continue;
                    box.faces.push_back(f);
                    if (nInside == 3)
                        return true;
                }
            }
        }
        return false;
    });

    // Erased before the numbering, so that the ids of the children follow each other without gaps.
    std::erase_if(cells, [](const BoxTree& box) { return box.vertices.empty() && box.faces.empty(); });
    for (BoxTree& box : cells)
        box.nId = nNextId++;
    node.children.reserve(cells.size());
    std::move(cells.begin(), cells.end(), std::back_inserter(node.children));
    return nNextId;
}

void GridBuilder::SubdivideBoundBox(BoxTree& node, float cell, uint32_t nNextId, uint32_t nDepth) const
{
    // Called first with cells of 20 and a depth of 4, this goes down to cells of 2.5 at a depth of
    // 1.
    if (nDepth == 0 || node.vertices.size() < WorthDividing || node.faces.size() < WorthDividing)
        return;
    nNextId = Divide(node, node.ptMin, node.ptMax - node.ptMin, cell, nNextId);
    // Every child counts on from the same id. Ids differ among siblings and along a branch, but
    // separate branches may repeat them.
    for (BoxTree& child : node.children)
        SubdivideBoundBox(child, cell / 2, nNextId, nDepth - 1);
}

void GridBuilder::Build(BoxTree& root) const
{
    const Point margin(Margin, Margin, Margin);
    // The grid reaches beyond the box on both sides, hence twice the margin in the size; otherwise
    // rounding could leave vertices on the border without a cell.
    const uint32_t nNextId =
        Divide(root, root.ptMin - margin, root.ptMax - root.ptMin + margin * 2, FirstCell, root.nId + 1);
    // Each task changes only its own child and reads the mesh, so no lock is needed as long as
    // root.children doesn't grow meanwhile.
    Utils::ForBlocks(root.children.size(), 1, [&](size_t nChild, size_t) {
        SubdivideBoundBox(root.children[nChild], FirstCell / 2, nNextId, Levels - 1);
    });
}

} // namespace

BoxTree BuildBoxGrid(const Math::BoundingBox& box, std::span<const Vertex> vertices,
                     std::span<const Face> faces)
{
    BoxTree root(box);
    // The tree holds indices only, so it has to be used with the same vertices and faces in the
    // same order.
    root.vertices.resize(vertices.size());
    std::iota(root.vertices.begin(), root.vertices.end(), 0u);
    root.faces.resize(faces.size());
    std::iota(root.faces.begin(), root.faces.end(), 0u);
    GridBuilder(vertices, faces).Build(root);
    return root;
}

} // namespace Kiru::Geometry

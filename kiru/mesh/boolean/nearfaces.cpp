/*
 * Narrows two meshes down to the faces that can meet the other one, and finds the boxes among such
 * faces that meet a given box. FindNearFaces lets the operand with fewer faces mark cells of a bit
 * grid over the region that both share, keeps the faces of the other that touch a mark, and then
 * goes the other way round with only the kept ones. FaceTree orders a face list along a curve
 * through space and stacks boxes of eight over it, which CollectMeeting descends. Both may let
 * through a face that meets nothing, but must not drop one that does.
 */
#include "kiru/mesh/boolean/nearfaces.h"

#include "kiru/math/cellkeys.h"
#include "kiru/utils/collectinblocks.h"

#include <atomic>
#include <bit>
#include <cmath>

namespace Kiru::Mesh::Boolean
{

namespace
{

using Utils::ForBlocks;

/// Marks the cells of a coarse grid over a region that a surface can pass through, one bit for each.
class CellMarks
{
public:
    /// Faces are marked with a margin, in steps of the grid. Many faces are worth finer cells.
    CellMarks(const GridBox& region, int32_t nMargin, size_t nFaces)
        : region_(region), nMargin_(nMargin), nAxisBits_(nFaces < Many ? WordBits : WordBits + 1)
    {
        const auto extent =
            static_cast<uint32_t>(std::max({region.upper.x - region.lower.x, region.upper.y - region.lower.y,
                                            region.upper.z - region.lower.z}));
        // The cells are the smallest powers of two with which the region fits the grid. An extent
        // of 1000 has 10 bits, so with 6 bits for each axis the shift is 4, and the last cell is
        // 1000 >> 4 = 62, below 64.
        nShift_ = std::max(0, static_cast<int>(std::bit_width(extent)) - nAxisBits_);
        words_.resize(size_t{1} << (3 * nAxisBits_ - WordBits));
    }

    void Mark(const WorkingMesh& mesh, const Corners& c)
    {
        VisitWords(mesh, c, nMargin_, [](uint64_t& word, uint64_t bits) {
            std::atomic_ref marks(word);
            // Neighbouring faces share most cells, so a plain read first saves many threads from
            // writing to the same word. Relaxed order is enough, as the marks are read only after
            // all marking has ended.
            if (bits & ~marks.load(std::memory_order_relaxed))
                marks.fetch_or(bits, std::memory_order_relaxed);
            return false;
        });
    }
    /// Not while others mark.
    bool IsMarked(const WorkingMesh& mesh, const Corners& c)
    {
        // The margin is already in the marks. Adding it here too would only let more faces
        // through.
        return VisitWords(mesh, c, 0, [](uint64_t word, uint64_t bits) { return (word & bits) != 0; });
    }

private:
    static constexpr size_t Many = 100'000;
    static constexpr int WordBits = 6;

    /// Calls visit for the words with the cells of a face until it returns true.
    template <typename Visitor>
    bool VisitWords(const WorkingMesh& mesh, const Corners& c, int32_t nMargin, const Visitor& visit)
    {
        GridBox box = mesh.GetBox(c);
        box.Expand(nMargin);
        // Clipping to the region keeps the cell numbers below within the grid. A face outside it
        // has no cells and so neither marks nor finds any.
        box = box.Common(region_);
        if (box.IsEmpty())
            return false;
        const GridPoint low = GetCell(box.lower), high = GetCell(box.upper);
        // With few rows the whole box is taken, as working out the plane wouldn't pay. Rows of 2
        // by 4 give 1 * 3 = 3 and go this way, 3 by 3 give 2 * 2 = 4 and follow the plane.
        if ((high.y - low.y) * (high.z - low.z) < 4) {
            for (int z = low.z; z <= high.z; ++z) {
                for (int y = low.y; y <= high.y; ++y) {
                    if (VisitRow(y, z, low.x, high.x, visit))
                        return true;
                }
            }
            return false;
        }
        return VisitAlongPlane(mesh, c, nMargin, low, high, visit);
    }

    /// A large face fills little of its box: of each row only what the plane passes counts.
    template <typename Visitor>
    bool VisitAlongPlane(const WorkingMesh& mesh, const Corners& c, int32_t nMargin, const GridPoint& low,
                         const GridPoint& high, const Visitor& visit)
    {
        const GridPoint& origin = mesh.grid[c[0]];
        Math::VectorD normal = mesh.GetPlane(c).GetNormal();
        normal.Normalize();
        const double size = std::ldexp(1.0, nShift_);
        // How far from the plane the middle line of a row may run while the row still counts: half
        // a cell in y and z as seen along the normal, the margin, and 2 steps to spare for
        // rounding.
        const double reach = (std::abs(normal.y) + std::abs(normal.z)) * size / 2 + nMargin + 2;
        for (int z = low.z; z <= high.z; ++z) {
            for (int y = low.y; y <= high.y; ++y) {
                // The distance of the row's middle line from the plane, still without the share of
                // x.
                const double middle = normal.y * (region_.lower.y + (y + 0.5) * size - origin.y) +
                                      normal.z * (region_.lower.z + (z + 0.5) * size - origin.z);
                int from = low.x, to = high.x;
                // Here the plane runs almost along the row, and dividing by normal.x would be
                // useless. The distance changes by less than reach over the whole row, so one look
                // at its middle, with twice the reach, decides for all its cells.
                if (std::abs(normal.x) * size * (high.x - low.x + 1) < reach) {
                    const double x = region_.lower.x + (low.x + high.x + 1) * size / 2 - origin.x;
                    if (std::abs(middle + normal.x * x) > 2 * reach)
                        continue;
                } else {
                    const double x = origin.x - middle / normal.x - region_.lower.x;
                    const double width = reach / std::abs(normal.x);
                    // Clamped while still a double, since a crossing far away may not fit an int.
                    // The limits go one cell past the row at the far ends, so that a miss leaves
                    // from above to: with cells 0 to 63 and a plane that passes at 70, from is 64
                    // and to is 63.
                    from = static_cast<int>(std::clamp((x - width) / size, double(low.x), high.x + 1.0));
                    to = static_cast<int>(std::clamp((x + width) / size, low.x - 1.0, double(high.x)));
                }
                if (from <= to && VisitRow(y, z, from, to, visit))
                    return true;
            }
        }
        return false;
    }

    template <typename Visitor>
    bool VisitRow(int y, int z, int from, int to, const Visitor& visit)
    {
        // A row takes one word with 64 cells and two with 128, so x picks the word within the row
        // and then the bit.
        const size_t row = (static_cast<size_t>(z) << nAxisBits_ | y) << (nAxisBits_ - WordBits);
        for (int word = from >> WordBits; word <= to >> WordBits; ++word) {
            const int first = std::max(from - (word << WordBits), 0);
            const int last = std::min(to - (word << WordBits), 63);
            // The mask has the bits first to last. Cells 60 to 70 give bits 60 to 63 of the first
            // word and 0 to 6 of the second. Callers must pass from <= to, or the shift could
            // leave its range.
            if (visit(words_[row + word], ~uint64_t{0} >> (63 - last + first) << first))
                return true;
        }
        return false;
    }

    GridPoint GetCell(const GridPoint& p) const
    {
        return {(p.x - region_.lower.x) >> nShift_, (p.y - region_.lower.y) >> nShift_,
                (p.z - region_.lower.z) >> nShift_};
    }

    GridBox region_;
    int32_t nMargin_;
    int nAxisBits_;
    int nShift_ = 0;
    std::vector<uint64_t> words_;
};

/// Few large faces are as much work as many small ones.
size_t GetBlockSize(size_t nCount)
{
    // 1200 faces go in blocks of 50. From 98,304 faces on, a block stays at 4096.
    return std::clamp<size_t>(nCount / 24, 1, 4096);
}

} // namespace

FaceLists FindNearFaces(const WorkingMesh& mesh)
{
    FaceLists near;
    // ComputeBoolean shifts the first operand only after this search, so the margin has to leave
    // room for that.
    const int32_t margin = 2 * mesh.nShift;
    GridBox region = mesh.operands[0].box.Common(mesh.operands[1].box);
    region.Expand(margin);
    if (region.IsEmpty())
        return near;

    const uint32_t faceCount = static_cast<uint32_t>(mesh.faces.size());
    constexpr uint32_t NotWorthTheSearch = 1000;
    // Small meshes skip the grid, and all their faces with three different corners count as near.
    // That costs later stages some time but loses nothing.
    if (faceCount < NotWorthTheSearch) {
        for (uint32_t f = 0; f < faceCount; ++f) {
            if (!IsDegenerate(mesh.faces[f]))
                near[mesh.GetFaceOperand(f)].push_back(f);
        }
        return near;
    }

    // The operand with fewer faces goes first: what it leaves unmarked, most of the other one, drops out.
    const auto countFaces = [&](int operand) {
        return mesh.operands[operand].nFaceEnd - mesh.operands[operand].nFirstFace;
    };
    const int smaller = countFaces(1) < countFaces(0), larger = 1 - smaller;
    CellMarks smallerMarks(region, margin, faceCount);
    const uint32_t smallerFirst = mesh.operands[smaller].nFirstFace;
    ForBlocks(countFaces(smaller), GetBlockSize(countFaces(smaller)), [&](size_t begin, size_t end) {
        for (size_t f = smallerFirst + begin; f < smallerFirst + end; ++f)
            smallerMarks.Mark(mesh, mesh.faces[f]);
    });

    const auto collect = [&](int operand, CellMarks& otherMarks) {
        const uint32_t first = mesh.operands[operand].nFirstFace;
        return Utils::CollectInBlocks<uint32_t>(countFaces(operand), GetBlockSize(countFaces(operand)),
                                                [&](size_t begin, size_t end, std::vector<uint32_t>& found) {
                                                    for (size_t f = first + begin; f < first + end; ++f) {
                                                        if (!IsDegenerate(mesh.faces[f]) &&
                                                            otherMarks.IsMarked(mesh, mesh.faces[f]))
                                                            found.push_back(static_cast<uint32_t>(f));
                                                    }
                                                });
    };
    near[larger] = collect(larger, smallerMarks);

    // Needs the finished list of the larger operand. A face that was dropped from it touches no
    // cell marked by the smaller one, so leaving it out here can't lose a face of the smaller one.
    CellMarks largerMarks(region, margin, faceCount);
    ForBlocks(near[larger].size(), GetBlockSize(near[larger].size()), [&](size_t begin, size_t end) {
        for (size_t i = begin; i < end; ++i)
            largerMarks.Mark(mesh, mesh.faces[near[larger][i]]);
    });
    near[smaller] = collect(smaller, largerMarks);
    return near;
}

FaceTree::FaceTree(const WorkingMesh& mesh, const std::vector<uint32_t>& faces) : faces_(faces.size())
{
    const GridBox region = mesh.operands[0].box.Common(mesh.operands[1].box);
    const auto extent =
        static_cast<uint32_t>(std::max({region.upper.x - region.lower.x, region.upper.y - region.lower.y,
                                        region.upper.z - region.lower.z, 0}));
    const int shift = std::max(0, static_cast<int>(std::bit_width(extent)) - 10);
    const auto getCell = [&](int lower, int upper, int origin) {
        // Halving the difference instead of the sum avoids an overflow, as two coordinates near
        // 2^30 add up to about 2^31. Faces can reach out of the common region, so middles beyond
        // it are clamped to the outermost cells.
        return static_cast<uint32_t>(std::clamp((lower + (upper - lower) / 2 - origin) >> shift, 0, 1023));
    };
    std::vector<Math::PlaceOnCurve> placed;
    placed.reserve(faces.size());
    for (const uint32_t f : faces) {
        const GridBox box = mesh.GetBox(mesh.faces[f]);
        placed.push_back({Math::GetPlaceOnCurve(getCell(box.lower.x, box.upper.x, region.lower.x),
                                                getCell(box.lower.y, box.upper.y, region.lower.y),
                                                getCell(box.lower.z, box.upper.z, region.lower.z)),
                          f});
    }
    Math::SortAlongCurve(placed);

    levels_.emplace_back(faces.size());
    for (size_t i = 0; i < faces.size(); ++i) {
        faces_[i] = placed[i].nItem;
        levels_[0][i] = mesh.GetBox(mesh.faces[faces_[i]]);
    }
    // Runs at least once, so that even a single face has a level of groups, which GetGroupBox and
    // CollectMeeting rely on. 100 faces give levels of 100, 13, 2 and 1 boxes.
    do {
        const std::vector<GridBox>& children = levels_.back();
        // Built apart and pushed at the end, because growing levels_ can invalidate the reference
        // to the children.
        std::vector<GridBox> boxes((children.size() + FanOut - 1) / FanOut);
        for (size_t i = 0; i < children.size(); ++i)
            boxes[i / FanOut].Extend(children[i]);
        levels_.push_back(std::move(boxes));
    } while (levels_.back().size() > 1);
}

void FaceTree::CollectMeeting(const GridBox& box, std::vector<size_t>& places) const
{
    struct Node {
        size_t nLevel;
        size_t nIndex;
    };
    // Each level adds fewer nodes than FanOut, as one of them is taken out to go on.
    std::array<Node, MaxLevels * FanOut> open;
    size_t nOpen = 0;
    open[nOpen++] = {levels_.size() - 1, 0};
    while (nOpen > 0) {
        const Node node = open[--nOpen];
        const std::vector<GridBox>& children = levels_[node.nLevel - 1];
        const size_t begin = node.nIndex * FanOut, end = std::min(children.size(), begin + FanOut);
        // Without branches, as in Meets: what doesn't is overwritten.
        if (node.nLevel > 1) {
            for (size_t i = begin; i < end; ++i) {
                open[nOpen] = {node.nLevel - 1, i};
                nOpen += children[i].Meets(box);
            }
            continue;
        }
        // At the lowest level the children are the faces themselves. Room for a full group is made
        // first, so that each write is in bounds, and what wasn't used is cut off again. Places
        // found earlier are kept.
        size_t nPlaces = places.size();
        places.resize(nPlaces + FanOut);
        for (size_t i = begin; i < end; ++i) {
            places[nPlaces] = i;
            nPlaces += children[i].Meets(box);
        }
        places.resize(nPlaces);
    }
}

} // namespace Kiru::Mesh::Boolean

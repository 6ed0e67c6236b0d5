#pragma once

#include "kiru/math/meshrecords.h"
#include "kiru/utils/collectinblocks.h"
#include "kiru/utils/workarray.h"

#include <cstdint>
#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// Side i of a face runs from its corner i to the next one.
class FaceSide
{
public:
    FaceSide() = default;
    FaceSide(uint32_t nFace, uint32_t nCorner, uint32_t nHigherVertex)
        : nKey_(static_cast<uint64_t>(nHigherVertex) << 32 | (3 * nFace + nCorner))
    {
    }

    uint32_t GetFace() const { return static_cast<uint32_t>(nKey_) / 3; }
    uint32_t GetCorner() const { return static_cast<uint32_t>(nKey_) % 3; }
    uint32_t GetHigherVertex() const { return static_cast<uint32_t>(nKey_ >> 32); }

    friend bool operator<(FaceSide a, FaceSide b) { return a.nKey_ < b.nKey_; }

private:
    uint64_t nKey_ = 0;
};

/// For EdgeTable::VisitEdges: the edges with one face.
inline bool IsBorder(uint32_t, uint32_t, std::span<const FaceSide> sides)
{
    return sides.size() == 1;
}

/// The edges of a mesh, each with the sides of the faces that meet there, in one flat array. An edge is the
/// same in both directions. A side from a vertex to itself is no edge.
class EdgeTable
{
public:
    /// Every corner of every face is below the number of vertices.
    EdgeTable(std::span<const Face> faces, uint32_t nVertices);

    /// Calls visit(lower vertex, higher vertex, sides) for each edge, in ascending order of the two; the
    /// sides are in the order of their faces.
    template <typename Visitor>
    void VisitEdges(Visitor visit) const;
    /// The same for the few edges that are wanted, of which many threads ask at once.
    template <typename Wanted, typename Visitor>
    void VisitEdges(const Wanted& isWanted, Visitor visit) const;
    /// The sides along the edge between two vertices; none when there is no such edge.
    std::span<const FaceSide> GetSides(uint32_t a, uint32_t b) const;

private:
    std::span<const FaceSide> GetSidesAt(uint32_t nLow) const
    {
        return std::span(sides_).subspan(begins_[nLow], begins_[nLow + 1] - begins_[nLow]);
    }

    template <typename Visitor>
    void VisitEdgesAt(uint32_t nLow, Visitor& visit) const;

    Utils::WorkArray<FaceSide> sides_;
    /// Where the sides under each vertex begin, and where the last ones end.
    std::vector<uint32_t> begins_;
};

/// The faces across the sides from corner 0 to 1, 1 to 2 and 2 to 0, the last of several. Where there is
/// none, the number stays as it was.
void GetFaceNeighbours(const EdgeTable& edges, std::span<const Face> faces, uint32_t nFace,
                       uint32_t& nAcross01, uint32_t& nAcross12, uint32_t& nAcross20);

template <typename Visitor>
void EdgeTable::VisitEdgesAt(uint32_t nLow, Visitor& visit) const
{
    const std::span<const FaceSide> sides = GetSidesAt(nLow);
    for (size_t first = 0, last = 0; first < sides.size(); first = last) {
        const uint32_t high = sides[first].GetHigherVertex();
        while (last < sides.size() && sides[last].GetHigherVertex() == high)
            ++last;
        visit(nLow, high, sides.subspan(first, last - first));
    }
}

template <typename Visitor>
void EdgeTable::VisitEdges(Visitor visit) const
{
    for (uint32_t low = 0; low + 1 < begins_.size(); ++low)
        VisitEdgesAt(low, visit);
}

template <typename Wanted, typename Visitor>
void EdgeTable::VisitEdges(const Wanted& isWanted, Visitor visit) const
{
    struct Edge {
        uint32_t nLow;
        uint32_t nHigh;
        std::span<const FaceSide> sides;
    };
    constexpr size_t BlockSize = 16384;
    const auto edges = Utils::CollectInBlocks<Edge>(
        begins_.size() - 1, BlockSize, [&](size_t begin, size_t end, std::vector<Edge>& found) {
            const auto collect = [&](uint32_t low, uint32_t high, std::span<const FaceSide> sides) {
                if (isWanted(low, high, sides))
                    found.push_back({low, high, sides});
            };
            for (size_t low = begin; low < end; ++low)
                VisitEdgesAt(static_cast<uint32_t>(low), collect);
        });
    for (const Edge& edge : edges)
        visit(edge.nLow, edge.nHigh, edge.sides);
}

} // namespace Kiru::Geometry

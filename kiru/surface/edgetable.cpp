#include "kiru/surface/edgetable.h"

#include <algorithm>

namespace Kiru::Geometry
{

namespace
{

template <typename Visitor>
void VisitSides(std::span<const Face> faces, Visitor visit)
{
    for (uint32_t f = 0; f < faces.size(); ++f) {
        const auto& corners = faces[f].nVertices;
        for (uint32_t i = 0; i < 3; ++i) {
            const auto [low, high] = std::minmax(corners[i], corners[i == 2 ? 0 : i + 1]);
            if (low != high)
                visit(low, high, f, i);
        }
    }
}

/// The few sides of one vertex.
void Sort(FaceSide* first, FaceSide* last)
{
    if (last - first > 32) {
        std::sort(first, last);
        return;
    }
    for (FaceSide* next = first; next < last; ++next) {
        const FaceSide side = *next;
        FaceSide* place = next;
        for (; place > first && side < place[-1]; --place)
            *place = place[-1];
        *place = side;
    }
}

} // namespace

EdgeTable::EdgeTable(std::span<const Face> faces, uint32_t nVertices)
{
    // The sides of a vertex are counted two places further on. While they are filled in, the beginning of its
    // part moves on to the end, where the next one begins.
    begins_.resize(size_t(nVertices) + 2);
    VisitSides(faces, [this](uint32_t low, uint32_t, uint32_t, uint32_t) { ++begins_[low + 2]; });
    uint32_t nSides = 0;
    for (uint32_t& begin : begins_)
        begin = nSides += begin;
    sides_.resize(nSides);
    VisitSides(faces, [this](uint32_t low, uint32_t high, uint32_t f, uint32_t i) {
        sides_[begins_[low + 1]++] = FaceSide(f, i, high);
    });
    begins_.pop_back();
    for (size_t v = 0; v < nVertices; ++v)
        Sort(sides_.data() + begins_[v], sides_.data() + begins_[v + 1]);
}

std::span<const FaceSide> EdgeTable::GetSides(uint32_t a, uint32_t b) const
{
    const auto [low, high] = std::minmax(a, b);
    if (high + size_t(1) >= begins_.size())
        return {};
    const std::span<const FaceSide> sides = GetSidesAt(low);
    const auto first = std::lower_bound(sides.begin(), sides.end(), FaceSide(0, 0, high));
    const auto last = std::find_if(first, sides.end(),
                                   [high = high](FaceSide side) { return side.GetHigherVertex() != high; });
    return {first, last};
}

void GetFaceNeighbours(const EdgeTable& edges, std::span<const Face> faces, uint32_t nFace,
                       uint32_t& nAcross01, uint32_t& nAcross12, uint32_t& nAcross20)
{
    uint32_t* const across[] = {&nAcross01, &nAcross12, &nAcross20};
    for (int i = 0; i < 3; ++i) {
        if (nFace >= faces.size()) {
            *across[i] = 0;
            continue;
        }
        const auto& corners = faces[nFace].nVertices;
        for (FaceSide side : edges.GetSides(corners[i], corners[(i + 1) % 3])) {
            if (side.GetFace() != nFace)
                *across[i] = side.GetFace();
        }
    }
}

} // namespace Kiru::Geometry

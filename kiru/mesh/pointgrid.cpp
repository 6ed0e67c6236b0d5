#include "kiru/mesh/pointgrid.h"

#include <algorithm>
#include <bit>
#include <cmath>

namespace Kiru::Mesh
{

namespace
{

constexpr float Tolerance = 1e-6f;
/// Small against the distances in a scan, so that a cell holds one point, and large against the tolerance, so
/// that nearly every look-up stays within one cell.
constexpr float CellsPerUnit = 2048.0f;
/// Between 16 and 32 one step of a float, 1.9e-6, still counts as the same; farther out only equality does.
constexpr float Margin = 2e-6f * CellsPerUnit;
/// Added to a float below 2^22, this leaves its nearest integer in the lowest bits.
constexpr float Rounder = 12582912.0f;
constexpr float LargestRounded = 4194304.0f;

/// The cell of one coordinate, and the one beyond the border when that is within reach of the tolerance.
struct Cells {
    uint32_t nFirst;
    uint32_t nSecond;

    explicit Cells(float coordinate)
    {
        const float scaled = coordinate * CellsPerUnit;
        if (std::abs(scaled) >= LargestRounded) {
            nFirst = nSecond = std::bit_cast<uint32_t>(scaled);
            return;
        }
        const float rounded = scaled + Rounder;
        nFirst = nSecond = std::bit_cast<uint32_t>(rounded);
        const float offset = scaled - (rounded - Rounder);
        if (std::abs(offset) > 0.5f - Margin)
            nSecond += offset > 0 ? 1 : -1;
    }
};

size_t Hash(uint32_t x, uint32_t y, uint32_t z)
{
    uint64_t hash = x * 0x9E3779B97F4A7C15u + y * 0xC2B2AE3D27D4EB4Fu + z * 0x165667B19E3779F9u;
    hash = (hash ^ hash >> 32) * 0xD6E8FEB86659FD93u;
    return hash ^ hash >> 32;
}

bool IsSame(float p, float q)
{
    return !(p < q - Tolerance) && !(p > q + Tolerance);
}

bool IsSame(const Math::Point& p, const Math::Point& q)
{
    return IsSame(p.x, q.x) && IsSame(p.y, q.y) && IsSame(p.z, q.z);
}

bool IsFinite(const Math::Point& p)
{
    return std::isfinite(p.x) && std::isfinite(p.y) && std::isfinite(p.z);
}

} // namespace

/// Calls visit with the number of each slot that holds this place.
template <typename Visitor>
void PointGrid::VisitSame(const Math::Point& p, Visitor visit) const
{
    if (vecSlots.empty() || !IsFinite(p))
        return;
    const size_t mask = vecSlots.size() - 1;
    const auto visitCell = [&](uint32_t cellX, uint32_t cellY, uint32_t cellZ) {
        for (size_t i = Hash(cellX, cellY, cellZ) & mask; vecSlots[i].nIndex != Free; i = (i + 1) & mask) {
            if (vecSlots[i].nIndex != Erased && IsSame(p, vecSlots[i].ptPosition))
                visit(i);
        }
    };

    const Cells x(p.x), y(p.y), z(p.z);
    visitCell(x.nFirst, y.nFirst, z.nFirst);
    if (x.nFirst == x.nSecond && y.nFirst == y.nSecond && z.nFirst == z.nSecond)
        return;
    for (int corner = 1; corner < 8; ++corner) {
        const bool otherX = corner & 1, otherY = corner & 2, otherZ = corner & 4;
        if ((otherX && x.nFirst == x.nSecond) || (otherY && y.nFirst == y.nSecond) ||
            (otherZ && z.nFirst == z.nSecond))
            continue;
        visitCell(otherX ? x.nSecond : x.nFirst, otherY ? y.nSecond : y.nFirst,
                  otherZ ? z.nSecond : z.nFirst);
    }
}

void PointGrid::Clear()
{
    vecSlots.clear();
    nUsed = 0;
}

void PointGrid::Reserve(size_t nPoints)
{
    const size_t needed = std::bit_ceil(std::max<size_t>(16, 2 * nPoints));
    if (needed > vecSlots.size())
        Rehash(needed);
}

int PointGrid::Find(const Math::Point& p) const
{
    int found = -1;
    VisitSame(p, [&](size_t slot) {
        if (found < 0 || vecSlots[slot].nIndex < found)
            found = vecSlots[slot].nIndex;
    });
    return found;
}

void PointGrid::Insert(const Math::Point& p, int nIndex)
{
    if (!IsFinite(p))
        return;
    if (2 * (nUsed + 1) > vecSlots.size())
        Rehash(std::max<size_t>(16, 2 * vecSlots.size()));
    const size_t mask = vecSlots.size() - 1;
    size_t slot = Hash(Cells(p.x).nFirst, Cells(p.y).nFirst, Cells(p.z).nFirst) & mask;
    while (vecSlots[slot].nIndex != Free)
        slot = (slot + 1) & mask;
    vecSlots[slot] = {p, nIndex};
    ++nUsed;
}

void PointGrid::Erase(const Math::Point& p)
{
    VisitSame(p, [&](size_t slot) { vecSlots[slot].nIndex = Erased; });
}

void PointGrid::Erase(const Math::Point& p, int nIndex)
{
    VisitSame(p, [&](size_t slot) {
        if (vecSlots[slot].nIndex == nIndex)
            vecSlots[slot].nIndex = Erased;
    });
}

void PointGrid::Rehash(size_t nSlots)
{
    std::vector<Slot> old(nSlots);
    old.swap(vecSlots);
    nUsed = 0;
    for (const Slot& slot : old) {
        if (slot.nIndex >= 0)
            Insert(slot.ptPosition, slot.nIndex);
    }
}

} // namespace Kiru::Mesh

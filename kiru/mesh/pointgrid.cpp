#include "kiru/mesh/pointgrid.h"

#include "kiru/math/cellkeys.h"

#include <algorithm>
#include <bit>
#include <cmath>

namespace Kiru::Mesh
{

namespace
{

/// A cell is small against the distances in a scan, so that it holds one point, and large against the
/// tolerance, so that nearly every look-up stays within one cell: at least this many tolerances wide.
constexpr float TolerancesPerCell = 500;
/// Of a cell. Rounding lets one step of a float count as the same while it is below two tolerances.
constexpr float Reach = 2 / TolerancesPerCell;
/// Added to a float below 2^22, this leaves its nearest integer in the lowest bits.
constexpr float Rounder = 12582912.0f;
constexpr float LargestRounded = 4194304.0f;

bool IsSame(float p, float q, float tolerance)
{
    return !(p < q - tolerance) & !(p > q + tolerance);
}

bool IsSame(const Math::Point& p, const Math::Point& q, float tolerance)
{
    return IsSame(p.x, q.x, tolerance) & IsSame(p.y, q.y, tolerance) & IsSame(p.z, q.z, tolerance);
}

} // namespace

/// The cell of one coordinate.
struct PointGrid::Cell {
    uint32_t nNumber;
    /// From -0.5 to 0.5 within the cell.
    float fOffset;

    Cell(float coordinate, float cellsPerUnit)
    {
        const float scaled = coordinate * cellsPerUnit;
        const float rounded = scaled + Rounder;
        // Farther out, each number is a cell of its own.
        const bool far = !(std::abs(scaled) < LargestRounded);
        nNumber = std::bit_cast<uint32_t>(far ? scaled : rounded);
        fOffset = far ? 0.0f : scaled - (rounded - Rounder);
    }
    bool IsNearBorder() const { return std::abs(fOffset) > 0.5f - Reach; }
    /// The cell beyond the nearer border.
    uint32_t GetNeighbour() const { return fOffset > 0 ? nNumber + 1 : nNumber - 1; }
};

PointGrid::PointGrid(float tolerance)
    : fTolerance(tolerance),
      // A power of two, by which coordinates are scaled without rounding.
      fCellsPerUnit(std::exp2(std::floor(std::log2(1 / (TolerancesPerCell * tolerance)))))
{
}

size_t PointGrid::GetHash(const Math::Point& p) const
{
    return Math::HashCell(Cell(p.x, fCellsPerUnit).nNumber, Cell(p.y, fCellsPerUnit).nNumber,
                          Cell(p.z, fCellsPerUnit).nNumber);
}

int64_t PointGrid::FindInCell(const Math::Point& p, size_t nHash) const
{
    const size_t mask = vecSlots.size() - 1;
    int64_t found = -1;
    for (size_t i = nHash & mask; vecSlots[i].nIndex != Free; i = (i + 1) & mask) {
        const Slot& slot = vecSlots[i];
        if (slot.nIndex == Erased || !IsSame(p, slot.ptPosition, fTolerance))
            continue;
        // Nothing that came before is the same as an entry, so an exact match is the lowest.
        if (slot.ptPosition.x == p.x && slot.ptPosition.y == p.y && slot.ptPosition.z == p.z)
            return static_cast<int64_t>(i);
        if (found < 0 || slot.nIndex < vecSlots[found].nIndex)
            found = static_cast<int64_t>(i);
    }
    return found;
}

int64_t PointGrid::FindSlot(const Math::Point& p) const
{
    if (vecSlots.empty() || !IsFinite(p))
        return -1;
    const Cell x(p.x, fCellsPerUnit), y(p.y, fCellsPerUnit), z(p.z, fCellsPerUnit);
    int64_t found = FindInCell(p, Math::HashCell(x.nNumber, y.nNumber, z.nNumber));
    const int borders = x.IsNearBorder() | y.IsNearBorder() << 1 | z.IsNearBorder() << 2;
    for (int beyond = 1; beyond <= borders; ++beyond) {
        if (beyond & ~borders)
            continue;
        const int64_t other = FindInCell(p, Math::HashCell(beyond & 1 ? x.GetNeighbour() : x.nNumber,
                                                           beyond & 2 ? y.GetNeighbour() : y.nNumber,
                                                           beyond & 4 ? z.GetNeighbour() : z.nNumber));
        if (other >= 0 && (found < 0 || vecSlots[other].nIndex < vecSlots[found].nIndex))
            found = other;
    }
    return found;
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
    const int64_t slot = FindSlot(p);
    return slot < 0 ? -1 : vecSlots[slot].nIndex;
}

void PointGrid::Prefetch(const Math::Point& p) const
{
    if (!vecSlots.empty())
        __builtin_prefetch(&vecSlots[GetHash(p) & (vecSlots.size() - 1)]);
}

void PointGrid::Insert(const Math::Point& p, int nIndex)
{
    if (!IsFinite(p))
        return;
    if (2 * (nUsed + 1) > vecSlots.size()) {
        // Where many are erased, the same size may do.
        const auto isTaken = [](const Slot& slot) { return slot.nIndex >= 0; };
        const size_t taken = std::count_if(vecSlots.begin(), vecSlots.end(), isTaken);
        Rehash(std::bit_ceil(std::max<size_t>(16, 4 * taken)));
    }
    const size_t mask = vecSlots.size() - 1;
    size_t slot = GetHash(p) & mask;
    while (vecSlots[slot].nIndex != Free)
        slot = (slot + 1) & mask;
    vecSlots[slot] = {p, nIndex};
    ++nUsed;
}

void PointGrid::Erase(const Math::Point& p)
{
    const int64_t slot = FindSlot(p);
    if (slot >= 0)
        vecSlots[slot].nIndex = Erased;
}

void PointGrid::Rehash(size_t nSlots)
{
    Slots old(nSlots);
    old.swap(vecSlots);
    nUsed = 0;
    for (const Slot& slot : old) {
        if (slot.nIndex >= 0)
            Insert(slot.ptPosition, slot.nIndex);
    }
}

} // namespace Kiru::Mesh

#pragma once

#include "kiru/math/points.h"

#include <cstddef>
#include <cstdint>
#include <vector>

namespace Kiru::Mesh
{

/// Finds the vertex at a place. Two places are the same when they differ by at most the tolerance on each
/// axis; of several the lowest index is found. A place that isn't finite is the same as no other.
class PointGrid
{
public:
    explicit PointGrid(float tolerance = 1e-6f);

    void Clear();
    void Reserve(size_t nPoints);
    /// -1 when there is none.
    int Find(const Math::Point& p) const;
    /// Has the memory brought in that a look-up of p will need.
    void Prefetch(const Math::Point& p) const;
    /// For a place where Find finds nothing, with an index above those that are there.
    void Insert(const Math::Point& p, int nIndex);
    /// Removes the entry that Find finds at this place.
    void Erase(const Math::Point& p);

private:
    struct Cell;

    static constexpr int Free = -1;
    static constexpr int Erased = -2;

    struct Slot {
        Math::Point ptPosition;
        int nIndex = Free;
    };
    using Slots = std::vector<Slot>;

    /// The number of the slot, or -1.
    int64_t FindSlot(const Math::Point& p) const;
    int64_t FindInCell(const Math::Point& p, size_t nHash) const;
    size_t GetHash(const Math::Point& p) const;
    void Rehash(size_t nSlots);

    float fTolerance;
    float fCellsPerUnit;
    /// Open addressing, a power of two in size and never more than half full. A place lies in the run of
    /// slots that begins at the hash of its cell.
    Slots vecSlots;
    /// Erased slots included.
    size_t nUsed = 0;
};

} // namespace Kiru::Mesh

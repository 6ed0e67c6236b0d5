#pragma once

#include "kiru/math/points.h"

#include <cstddef>
#include <cstdint>
#include <vector>

namespace Kiru::Mesh
{

/// Finds the vertex at a place. Two places are the same when they differ by at most 1e-6 on each axis; of
/// several the lowest index is found. A place that isn't finite is the same as no other.
class PointGrid
{
public:
    void Clear();
    void Reserve(size_t nPoints);
    /// -1 when there is none.
    int Find(const Math::Point& p) const;
    void Insert(const Math::Point& p, int nIndex);
    /// Removes every entry at this place.
    void Erase(const Math::Point& p);
    /// Removes the entry of one index at this place.
    void Erase(const Math::Point& p, int nIndex);

private:
    static constexpr int Free = -1;
    static constexpr int Erased = -2;

    struct Slot {
        Math::Point ptPosition;
        int nIndex = Free;
    };

    template <typename Visitor>
    void VisitSame(const Math::Point& p, Visitor visit) const;
    void Rehash(size_t nSlots);

    /// Open addressing, a power of two in size and never more than half full. A place lies in the run of
    /// slots that begins at the hash of its cell.
    std::vector<Slot> vecSlots;
    /// Erased slots included.
    size_t nUsed = 0;
};

} // namespace Kiru::Mesh

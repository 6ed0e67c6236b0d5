#pragma once

#include "kiru/math/points.h"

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

private:
    struct Entry {
        Math::Point ptPosition;
        int nIndex;
    };
    std::vector<Entry> vecEntries;
};

} // namespace Kiru::Mesh

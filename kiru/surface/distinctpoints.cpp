#include "kiru/surface/distinctpoints.h"

#include "kiru/math/cellkeys.h"
#include "kiru/utils/collectinblocks.h"

#include <algorithm>
#include <array>
#include <atomic>
#include <bit>
#include <cfloat>
#include <cmath>

namespace Kiru::Geometry
{

namespace
{

using Math::Point;

constexpr uint32_t Free = 0xFFFFFFFF;
constexpr size_t BlockSize = 16384;

bool IsIdentical(const Point& a, const Point& b)
{
    return a.x == b.x && a.y == b.y && a.z == b.z;
}

size_t GetTableSize(size_t nPoints)
{
    return std::bit_ceil(nPoints + nPoints / 4 + 1);
}

/// For each point the first identical one.
std::vector<uint32_t> FindFirstIdentical(std::span<const Point> points)
{
    // The table is too large for the cache, so each slot is asked for well before it is needed.
    constexpr size_t Ahead = 16;
    std::vector<uint32_t> table(GetTableSize(points.size()), Free);
    const size_t mask = table.size() - 1;
    const auto findSlot = [&](const Point& p) {
        // Adding 0 makes one of the two zeros.
        const size_t slot =
            Math::HashCell(std::bit_cast<uint32_t>(p.x + 0.0f), std::bit_cast<uint32_t>(p.y + 0.0f),
                           std::bit_cast<uint32_t>(p.z + 0.0f)) &
            mask;
        __builtin_prefetch(&table[slot], 1);
        return slot;
    };
    // Each place has the slot that was free first, whoever of those there took it; the first point stays.
    const auto take = [&](size_t slot, uint32_t nPoint) {
        for (;; slot = (slot + 1) & mask) {
            const std::atomic_ref entry(table[slot]);
            uint32_t other = Free;
            if (entry.compare_exchange_strong(other, nPoint, std::memory_order_relaxed))
                return slot;
            if (!IsIdentical(points[other], points[nPoint]))
                continue;
            while (nPoint < other && !entry.compare_exchange_weak(other, nPoint, std::memory_order_relaxed)) {
            }
            return slot;
        }
    };

    std::vector<uint32_t> first(points.size());
    Utils::ForBlocks(points.size(), BlockSize, [&](size_t begin, size_t end) {
        std::array<size_t, Ahead> upcoming{};
        for (size_t i = begin; i < std::min(begin + Ahead, end); ++i)
            upcoming[i % Ahead] = findSlot(points[i]);
        for (size_t i = begin; i < end; ++i) {
            const size_t slot = upcoming[i % Ahead];
            if (i + Ahead < end)
                upcoming[i % Ahead] = findSlot(points[i + Ahead]);
            if (IsFinite(points[i]))
                first[i] = static_cast<uint32_t>(take(slot, static_cast<uint32_t>(i)));
        }
    });
    Utils::ForBlocks(points.size(), BlockSize, [&](size_t begin, size_t end) {
        for (size_t i = begin; i < end; ++i)
            first[i] = IsFinite(points[i]) ? table[first[i]] : static_cast<uint32_t>(i);
    });
    return first;
}

/// Finds points that are equal without being identical. Only coordinates up to 1 lie so close together.
class NearPoints
{
public:
    explicit NearPoints(std::span<const Point> points) : points_(points) {}

    static bool CanHaveNeighbours(const Point& p)
    {
        return IsFinite(p) && (std::abs(p.x) <= 1 || std::abs(p.y) <= 1 || std::abs(p.z) <= 1);
    }

    void Reserve(size_t nPoints) { table_.assign(GetTableSize(nPoints), Free); }

    /// The first point that was added and equals this one, or else the point itself, which is added.
    uint32_t FindOrAdd(uint32_t nPoint)
    {
        const Point& p = points_[nPoint];
        const Cells x(p.x), y(p.y), z(p.z);
        uint32_t found = Free;
        size_t nFree = 0;
        // Its own cell comes last.
        for (int corner = 7; corner >= 0; --corner) {
            if ((corner & 1 && !x.bTwo) || (corner & 2 && !y.bTwo) || (corner & 4 && !z.bTwo))
                continue;
            nFree = Visit(Math::HashCell(corner & 1 ? x.nOther : x.nOwn, corner & 2 ? y.nOther : y.nOwn,
                                         corner & 4 ? z.nOther : z.nOwn),
                          [&](uint32_t other) {
                              if (points_[other] == p)
                                  found = std::min(found, other);
                          });
        }
        if (found != Free)
            return found;
        table_[nFree] = nPoint;
        return nPoint;
    }

private:
    /// So many times the distance of equal points: few of them look into a second cell, and however small the
    /// mesh is, few others are in the same one.
    static constexpr double CellSize = 64 * FLT_EPSILON;

    static uint32_t GetCell(double coordinate)
    {
        // Above 0, where to cut off is to round down.
        constexpr double Offset = 0x1p40;
        return static_cast<uint32_t>(
            static_cast<int64_t>(std::clamp(coordinate, -1e6, 1e6) / CellSize + Offset));
    }

    /// The cells in which an equal coordinate can lie.
    struct Cells {
        uint32_t nOwn;
        uint32_t nOther;
        bool bTwo;

        explicit Cells(double coordinate)
            : nOwn(GetCell(coordinate)), nOther(GetCell(coordinate - FLT_EPSILON))
        {
            if (nOther == nOwn)
                nOther = GetCell(coordinate + FLT_EPSILON);
            bTwo = nOther != nOwn;
        }
    };

    /// All points of a cell lie between the slot of its hash and the next free one, which is returned.
    template <typename Visitor>
    size_t Visit(size_t slot, Visitor visit) const
    {
        const size_t mask = table_.size() - 1;
        for (slot &= mask; table_[slot] != Free; slot = (slot + 1) & mask)
            visit(table_[slot]);
        return slot;
    }

    std::span<const Point> points_;
    std::vector<uint32_t> table_;
};

} // namespace

std::vector<uint32_t> NumberDistinctPoints(std::span<const Point> points)
{
    std::vector<uint32_t> numbers = FindFirstIdentical(points);

    const auto candidates = Utils::CollectInBlocks<uint32_t>(
        points.size(), BlockSize, [&](size_t begin, size_t end, std::vector<uint32_t>& found) {
            for (auto i = static_cast<uint32_t>(begin); i < end; ++i) {
                if (numbers[i] == i && NearPoints::CanHaveNeighbours(points[i]))
                    found.push_back(i);
            }
        });
    NearPoints near(points);
    near.Reserve(candidates.size());
    for (uint32_t i : candidates)
        numbers[i] = near.FindOrAdd(i);

    // The first of equal points comes before the others, so it has its number by then.
    uint32_t next = 0;
    for (uint32_t i = 0; i < numbers.size(); ++i)
        numbers[i] = numbers[i] == i ? next++ : numbers[numbers[i]];
    return numbers;
}

} // namespace Kiru::Geometry

#pragma once

#include <array>
#include <cstddef>
#include <cstdint>
#include <set>
#include <utility>
#include <vector>

namespace Kiru::Mesh::Boolean
{

struct Point2D {
    double x;
    double y;

    friend bool operator==(const Point2D&, const Point2D&) = default;
};

using PolygonLoop = std::vector<uint32_t>;
using Triangle = std::array<uint32_t, 3>;

/// Twice the area of a, b, c, positive when they run counter-clockwise.
inline double GetArea(const Point2D& a, const Point2D& b, const Point2D& c)
{
    return (b.x - a.x) * (c.y - a.y) - (b.y - a.y) * (c.x - a.x);
}

/// Cuts a polygon into triangles, the best shaped corner first. Keeps its memory from one polygon to the
/// next.
class EarClipper
{
public:
    /// Adds the triangles of a counter-clockwise loop of numbered points, two fewer than it has corners. A
    /// tangled loop gets them too: where no clean corner is left, the best one goes.
    void Clip(const std::vector<Point2D>& points, const PolygonLoop& loop, std::vector<Triangle>& triangles);

private:
    struct Ear {
        double dQuality;
        uint32_t nCorner;
        uint32_t nVersion;

        bool operator<(const Ear& b) const
        {
            return dQuality != b.dQuality ? dQuality < b.dQuality : nCorner > b.nCorner;
        }
    };
    /// An ear that can't be cut until the corner within it is gone.
    struct WaitingEar {
        Ear ear;
        uint32_t nNext;
    };

    void FillGrid();
    /// False when no clean ear is left.
    bool CutBestEar();
    void CutLeastBadCorner();
    void Cut(uint32_t i);
    void Offer(uint32_t i);
    void Release(uint32_t nBlocker);
    void AddSide(uint32_t a, uint32_t b);
    bool IsSideTaken(uint32_t i) const;
    uint32_t FindBlocker(uint32_t i) const;
    double GetQuality(uint32_t i) const;

    const Point2D& At(uint32_t i) const { return (*pPoints_)[(*pLoop_)[i]]; }
    double GetTurn(uint32_t i) const { return GetArea(At(previous_[i]), At(i), At(next_[i])); }
    uint32_t GetCell(double coordinate, double lower, double cellsPerUnit) const;

    static constexpr uint32_t None = UINT32_MAX;

    const std::vector<Point2D>* pPoints_ = nullptr;
    const PolygonLoop* pLoop_ = nullptr;
    std::vector<Triangle>* pTriangles_ = nullptr;
    uint32_t nLeft_ = 0;
    std::vector<uint32_t> previous_;
    std::vector<uint32_t> next_;
    std::vector<uint32_t> versions_;
    std::vector<Ear> ears_;
    std::vector<uint32_t> firstWaiting_;
    std::vector<WaitingEar> waiting_;
    /// The corners that turn inwards, by the cells of a grid: only they can lie within an ear.
    std::vector<uint8_t> reflex_;
    std::vector<uint32_t> firstInCell_;
    std::vector<uint32_t> nextInCell_;
    uint32_t nCells_ = 1;
    Point2D lower_{};
    Point2D cellsPerUnit_{};
    /// The corners whose points occur twice in the loop, and all sides there so far, which could too.
    std::vector<uint8_t> repeated_;
    std::set<std::pair<uint32_t, uint32_t>> sides_;
};

} // namespace Kiru::Mesh::Boolean

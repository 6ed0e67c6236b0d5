#pragma once

#include "kiru/math/matrix.h"

#include <cstdint>
#include <vector>

namespace Kiru::Geometry
{
class Geometry;
}
namespace Kiru::History
{
class HistorySet;
}

namespace Kiru::Measurements
{

/// Undo copies it whole.
struct SymetryData {
    bool lowerJaw = false;
    uint32_t currentPair = 0;
    bool showAllPairs = false;
    /// Off, the pairs are the middles of the teeth's widths.
    bool manualPairs = true;
    /// Two give the midline, the third the line across it.
    std::vector<Math::GeometryObjectPoint> axisPoints;
    /// Two by two, each pair beginning on the side of the first point.
    std::vector<Math::GeometryObjectPoint> upperPoints;
    std::vector<Math::GeometryObjectPoint> lowerPoints;
};

/// Shows how far the two sides of an arch lie from its midline and from a line across it.
class Symetry
{
public:
    explicit Symetry(Geometry::Geometry& document) : document_(document) {}

    /// An undo step of its own. False for a point on the wrong side of the midline.
    bool AddPoint(const Math::GeometryObjectPoint& point);
    /// The axis points count from 0, then come those of the jaw; -1 for none.
    int Pick(float x, float y, const Math::Matrix& view, bool bWithHistory);
    /// Nothing is recorded.
    void MovePoint(int nIndex, const Math::GeometryObjectPoint& point);
    void Draw() const;
    void Record(History::HistorySet* pSet);

    SymetryData data;

private:
    /// A point of a pair, in the world.
    struct Side {
        uint32_t nPair;
        bool bFirst;
        Math::Point place;
    };

    std::vector<Math::GeometryObjectPoint>& GetJawPoints();
    /// Null beyond the last one.
    Math::GeometryObjectPoint* GetPoint(size_t nIndex);
    /// On the level z = 0.
    Math::Point GetAxisPoint(size_t nIndex) const;
    bool GetSide(const Math::GeometryObjectPoint& point) const;
    std::vector<Side> GetSides() const;
    void NotifyChanged() const;

    Geometry::Geometry& document_;
};

} // namespace Kiru::Measurements

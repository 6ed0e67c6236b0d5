#pragma once

#include "kiru/surface/columngrid.h"

#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// The room that a scan needs for itself when its model stands in the bite: what is built onto the other jaw
/// must leave it free, or the printed models don't close.
class OpposingJaw
{
public:
    /// Of the scan, without what no model has.
    OpposingJaw(std::span<const Vertex> vertices, std::span<const Face> faces, bool bUpper);

    /// The place itself, or one that lies clear of the scan, straight towards the other jaw's base. Places on
    /// an upright line keep their order.
    Math::Point KeepClear(const Math::Point& place) const;

private:
    void GoOnBehind();
    void Widen();
    float& GetHeight(int nColumn, int nRow) { return heights_[nColumn * grid_.nRows + nRow]; }

    /// Towards the other jaw, heights grow.
    float fUp_;
    ColumnGrid grid_;
    std::vector<float> heights_;
};

} // namespace Kiru::Geometry

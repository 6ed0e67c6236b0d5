#pragma once

#include "kiru/math/boundingbox.h"
#include "kiru/math/meshrecords.h"

#include <cmath>
#include <cstdint>
#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// A printed model as a drill meets it that comes upright out of its base: for each place on a grid, where
/// there is air above it.
class SolidColumns
{
public:
    /// In millimetres.
    static constexpr float Spacing = 0.5f;

    /// The base lies below the rest, or above it.
    SolidColumns(std::span<const Vertex> vertices, std::span<const Face> faces, bool bBaseBelow);

    /// Heights grow from the base into the model, whichever way that lies.
    float GetHeight(const Math::Point& p) const { return fUp * p.z; }
    /// The base may be inclined.
    Math::Point GetBasePoint(float x, float y) const { return {x, y, fUp * GetBaseHeight(x, y)}; }
    /// Square to it, out of the model.
    Math::Vector GetWayToBase() const { return Math::GetUnit(Math::Vector(fSlopeX, fSlopeY, -fUp)); }

    /// A recess is open to the base alone, as a letter is, the hole for a magnet, or the cavity of a model
    /// without a floor.
    enum : int { Outside = -1, Recess = -2 };
    struct Air {
        float fFrom;
        float fTo;
        /// The number of the cavity, Outside or Recess. A cavity stays one when it has been drained through
        /// the base.
        int nCavity;
    };
    struct Column {
        float x;
        float y;
        /// First what there is between the base and the solid, which may be nothing: then it ends before it
        /// begins. Then what lies above something solid.
        std::span<const Air> air;
    };
    /// Calls visit for each column within the radius, until that returns false.
    template <typename Visitor>
    void VisitAround(float x, float y, float fRadius, const Visitor& visit) const
    {
        const int reach = static_cast<int>(fRadius / Spacing) + 1;
        const int column = static_cast<int>(std::lround((x - fLeft) / Spacing));
        const int row = static_cast<int>(std::lround((y - fFront) / Spacing));
        for (int i = column - reach; i <= column + reach; ++i) {
            for (int j = row - reach; j <= row + reach; ++j) {
                const Column c = GetColumn(i, j);
                if ((c.x - x) * (c.x - x) + (c.y - y) * (c.y - y) <= fRadius * fRadius && !visit(c))
                    return;
            }
        }
    }
    /// How many columns each cavity has.
    const std::vector<int>& GetCavities() const { return vecCavities; }
    int GetColumnCount() const { return nColumns; }
    int GetRowCount() const { return nRows; }
    /// Beyond the grid there is only air.
    Column GetColumn(int nColumn, int nRow) const;

private:
    float GetBaseHeight(float x, float y) const { return fBase + fSlopeX * x + fSlopeY * y; }
    void FindBase(std::span<const Vertex> vertices, std::span<const Face> faces,
                  const Math::BoundingBox& box);
    void FindAir(std::span<const Vertex> vertices, std::span<const Face> faces);
    void FindCavities();
    template <typename Visitor>
    void VisitBeside(uint32_t nAir, uint32_t nPlace, const Visitor& visit) const;

    float fUp;
    float fBase = 0;
    float fSlopeX = 0;
    float fSlopeY = 0;
    float fLeft = 0;
    float fFront = 0;
    int nColumns = 0;
    int nRows = 0;
    /// The air of one column after the other, and where that of each begins.
    std::vector<Air> vecAir;
    std::vector<uint32_t> vecStarts;
    std::vector<int> vecCavities;
};

} // namespace Kiru::Geometry

#pragma once

#include "kiru/geometry/object/jawcodes.h"

#include <QPoint>
#include <QString>

#include <cstdint>

/// Where the teeth stand in a chart of the two arches: the upper front teeth at the top, the lower ones at
/// the bottom, the patient's right on the left. A tooth covers two by two cells.
namespace Kiru::Components
{

inline constexpr int ChartColumns = 18;
inline constexpr int ChartRows = 29;

/// Its upper left cell, by the index of the tooth.
inline QPoint GetChartCell(uint32_t nTooth)
{
    constexpr QPoint UpperRight[] = {{7, 0}, {5, 1}, {3, 2}, {2, 4}, {1, 6}, {0, 8}, {0, 10}, {0, 12}};
    const QPoint cell = UpperRight[nTooth % 8];
    const bool bLeft = 8 <= nTooth && nTooth < 24;
    return {bLeft ? ChartColumns - 2 - cell.x() : cell.x(),
            nTooth < 16 ? cell.y() : ChartRows - 2 - cell.y()};
}

/// "11" to "48".
inline QString GetToothNumber(uint32_t nTooth)
{
    return QString::number(Geometry::GetFdiNumber(nTooth));
}

} // namespace Kiru::Components

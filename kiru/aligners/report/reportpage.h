#pragma once

#include <functional>

class QDate;
class QPainter;
class QString;

namespace Kiru::Geometry
{
class Geometry;
}

namespace Kiru::Aligners
{

/// The report is laid out for A4 with so many dots to the inch.
inline constexpr int ReportResolution = 400;

/// Fills the painter's page. On the way progress is told the percent.
void PaintReportPage(QPainter& painter, const Geometry::Geometry& document, const QString& caseName,
                     const QDate& date, const std::function<void(int)>& progress);

} // namespace Kiru::Aligners

#pragma once

#include <QColor>
#include <QRectF>

class QPainter;

namespace Kiru::Math
{
struct Matrix;
}

namespace Kiru::Components
{

/// A scale in the lower right corner of the view, with a round length that suits the zoom.
void PaintRuler(QPainter& painter, const QRectF& view, double fPixelsPerMillimetre, const QColor& colour);

/// The axes of the case in the lower left corner of the view, as the rotation shows them.
void PaintAxes(QPainter& painter, const QRectF& view, const Math::Matrix& rotation);

} // namespace Kiru::Components

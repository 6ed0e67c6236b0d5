/*
 * Paints a ruler and a small axis cross over a finished view, with sizes in the painter's units.
 * Both functions keep no state between calls, but they leave their pen, and the ruler its layout
 * direction, set on the painter.
 */
#include "kiru/components/viewoverlays.h"

#include "kiru/math/matrix.h"
#include "kiru/opengl/axislabel.h"

#include <QPainter>

#include <algorithm>
#include <array>

namespace Kiru::Components
{

namespace
{

constexpr double Margin = 16;
constexpr double LongestRuler = 160;
constexpr double AxisLength = 26;

} // namespace

void PaintRuler(QPainter& painter, const QRectF& view, double fPixelsPerMillimetre, const QColor& colour)
{
    constexpr std::array Lengths{0.1, 0.2, 0.5, 1.0, 2.0, 5.0, 10.0, 20.0, 50.0, 100.0, 200.0, 500.0};
    const double longest = std::min(LongestRuler, view.width() / 3);
    // The last length that fits wins, so the table must ascend. With 8 pixels per millimetre and a
    // view 900 wide the limit is 160: 20 mm takes just 160, 50 mm would take 400. If nothing fits,
    // 0.1 mm stays, however long it gets.
    double length = Lengths.front();
    for (const double candidate : Lengths) {
        if (candidate * fPixelsPerMillimetre <= longest)
            length = candidate;
    }
    constexpr int Parts = 10;
    const QPointF end = view.bottomRight() - QPointF(Margin, Margin);
    const double part = length * fPixelsPerMillimetre / Parts;
    const QPointF begin = end - QPointF(part * Parts, 0);

    painter.setPen(QPen(colour, 1.5));
    painter.drawLine(begin, end);
    for (int i = 0; i <= Parts; ++i) {
        // Tall ticks at both ends, a middle one at the fifth part, short ones between.
        const double height = i % Parts == 0 ? 9 : i % 5 == 0 ? 6 : 4;
        const QPointF foot = begin + QPointF(i * part, 0);
        painter.drawLine(foot, foot - QPointF(0, height));
    }
    // "10 mm" also where texts run from right to left.
    painter.setLayoutDirection(Qt::LeftToRight);
    const QRectF above(begin - QPointF(40, 30), end + QPointF(40, -12));
    painter.drawText(above, Qt::AlignHCenter | Qt::AlignBottom, QStringLiteral("%L1 mm").arg(length));
}

void PaintAxes(QPainter& painter, const QRectF& view, const Math::Matrix& rotation)
{
    struct Axis {
        const AxisLabel* label;
        Math::Point tip;
    };
    std::array<Axis, 3> axes{{{&GetSagittalAxis(), Math::Point(1, 0, 0) * rotation},
                              {&GetCoronalAxis(), Math::Point(0, 1, 0) * rotation},
                              {&GetAxialAxis(), Math::Point(0, 0, 1) * rotation}}};
    // The nearest last.
    std::ranges::sort(axes, std::greater(), [](const Axis& axis) { return axis.tip.z; });

    // 48 from either edge. A name is centred 35 out at most and its box adds 10, so it stays
    // inside the view.
    const QPointF centre = view.bottomLeft() + QPointF(Margin + AxisLength + 6, -(Margin + AxisLength + 6));
    for (const Axis& axis : axes) {
        // The painter's y axis runs downwards, hence the minus. Dropping z shortens an axis that
        // leans towards the viewer or away.
        const QPointF direction(axis.tip.x, -axis.tip.y);
        QColor colour = QColor::fromRgbF(axis.label->colour.r, axis.label->colour.g, axis.label->colour.b);
        // Softer than the signal colours of the handles, and fainter towards the back.
        colour = QColor::fromHsvF(std::max(colour.hsvHueF(), 0.0), 0.55, 0.9, axis.tip.z > 0.1 ? 0.45 : 0.9);
        painter.setPen(QPen(colour, 2, Qt::SolidLine, Qt::RoundCap));
        painter.drawLine(centre, centre + direction * AxisLength);
        // An axis that points at the viewer has no room for its name.
        if (QPointF::dotProduct(direction, direction) > 0.05) {
            const QPointF name = centre + direction * (AxisLength + 9);
            painter.drawText(QRectF(name - QPointF(10, 10), QSizeF(20, 20)), Qt::AlignCenter,
                             QString::fromStdWString(axis.label->wsShortName));
        }
    }
}

} // namespace Kiru::Components

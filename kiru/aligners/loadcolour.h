#pragma once

#include "kiru/aligners/casealigners.h"

#include <QColor>

namespace Kiru::Aligners
{

/// Of a step that takes this part of the limits, in the stage table and in the report.
inline QColor GetLoadColour(float fLoad)
{
    const float fRounded = RoundStep(fLoad);
    if (!(fRounded > 0))
        return Qt::transparent;
    // Between two hundredths: 0.95 is green and 1.05 red.
    return fRounded < 0.945f ? QColor(144, 238, 144) : QColor(fRounded < 1.045f ? Qt::green : Qt::red);
}

} // namespace Kiru::Aligners

#pragma once

#include "tests/support/fixtures/teeth.h"

#include <QString>

#include <map>

namespace Kiru::Scans
{

/// How many contours were told to run across their crown, of how many, by what was done to them.
using ToldDrags = std::map<QString, std::pair<int, int>>;

/// Drags a point of each contour onto the crown. Then corrects all contours to the labels, of which nobody
/// should be told.
void TryDrags(const Fixtures::LabelledJaw& jaw, const QString& title, float fJitter, uint32_t nSeed,
              ToldDrags& told);

} // namespace Kiru::Scans

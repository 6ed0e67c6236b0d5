#pragma once

#include "kiru/geometry/object/geometryobject.h"
#include "tests/support/fixtures/teeth.h"

#include <QString>

#include <map>

namespace Kiru::Scans
{

/// How many were told, of how many, by the kind of the loss.
using ToldSides = std::map<QString, std::pair<int, int>>;

/// Takes a side off each tooth, as if the scanner hadn't seen it, and names those of which nobody is told.
void TrySides(const Fixtures::LabelledJaw& jaw, const QString& title, ToldSides& told);

} // namespace Kiru::Scans

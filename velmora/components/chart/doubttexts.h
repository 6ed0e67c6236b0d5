#pragma once

#include "kiru/measurements/teeth/markdoubts.h"

#include <QStringList>

namespace Kiru::Components
{

/// What speaks against the marks of a tooth, in the user's words; empty when nothing does.
QStringList GetDoubtTexts(const std::vector<Measurements::MarkDoubt>& doubts, uint32_t nTooth);

} // namespace Kiru::Components

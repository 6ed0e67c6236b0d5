#pragma once

#include "kiru/history/commands/itemcommands.h"
#include "kiru/measurements/customplane.h"

namespace Kiru::History::Measurements
{

using HistoryCommandCustomPlane =
    StateCommand<&Kiru::Measurements::CustomPlane::data, Utils::Ref<Kiru::Measurements::CustomPlane>>;

} // namespace Kiru::History::Measurements

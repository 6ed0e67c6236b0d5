#pragma once

#include "kiru/history/commands/itemcommands.h"
#include "kiru/measurements/casemeasurements.h"

namespace Kiru::History::Measurements
{

using namespace Kiru::Measurements;

/// Of every kind, since all keep the same record.
using HistoryCommandMeasurement = StateCommand<&Measurement::data, Utils::Ref<Measurement>>;
using HistoryCommandCustomPlane = StateCommand<&CustomPlane::data, Utils::Ref<CustomPlane>>;
using HistoryCommandGuideLine = StateCommand<&GuideLine::data, Utils::Ref<GuideLine>>;
using HistoryCommandSymetry = StateCommand<&Symetry::data>;
using HistoryCommandMeasurementState = StateCommand<&CaseMeasurements::state>;

} // namespace Kiru::History::Measurements

namespace Kiru::History::Notes
{

using HistoryCommandRegionNote =
    StateCommand<&Kiru::Notes::RegionNote::data, Utils::Ref<Kiru::Notes::RegionNote>>;

} // namespace Kiru::History::Notes

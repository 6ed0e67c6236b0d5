#pragma once

#include "kiru/aligners/stageplan.h"

namespace Kiru::Geometry
{
class GeometryObject;
}

namespace Kiru::Aligners
{

/// From a tooth's initial place to its set-up, both with the matrix of the lower jaw where that carries it.
/// A tooth without an axis can't be shown on a way: it stands at its set-up all along.
struct ToothWay {
    explicit ToothWay(const Geometry::GeometryObject& tooth);

    Math::Matrix GetPose(uint32_t nPosition) const { return gauge.GetPose(start, end, nPosition); }
    StepSize Measure(uint32_t nPosition = WholeWay) const { return gauge.Measure(start, GetPose(nPosition)); }

    ToothGauge gauge;
    Math::Matrix start;
    Math::Matrix end;
};

/// False for null, and for an attachment.
bool IsPlannedTooth(const Geometry::GeometryObject* pObject);

} // namespace Kiru::Aligners

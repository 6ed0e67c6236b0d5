#pragma once

#include "kiru/brackets/directions.h"

/// Poses that follow from another one without a look at the tooth. The torque is in degrees, negated for a
/// lingual bracket.
namespace Kiru::Brackets
{

/// The last point turned about the slot, away from the tooth for a positive torque.
Pose ApplyTorque(Pose pose, float fTorque);

struct AfterModePose {
    Pose pose;
    std::array<Math::Point, 3> guidePoints;
};

/// The record's torqued points, turned by its three angles and shifted by its three offsets.
AfterModePose GetAfterModePose(const BracketData& data, float fTorque);

} // namespace Kiru::Brackets

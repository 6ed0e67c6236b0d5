/*
 * Turns and shifts a pose by the record's values alone: first the angles, then the guide points
 * that give the offsets their directions, and last the torque and the shift.
 */
#include "kiru/brackets/placing/aftermodepose.h"

namespace Kiru::Brackets
{

Pose ApplyTorque(Pose pose, float fTorque)
{
    pose[3] = pose[1] + GetUnit(Turn(GetUnit(pose[3] - pose[1]), -GetBaseNormal(pose), fTorque));
    return pose;
}

AfterModePose GetAfterModePose(const BracketData& data, float fTorque)
{
    Pose pose = GetPose(data.torquedPoints);
    const Math::Point c = pose[1];
    const Math::Vector up = GetUnit(Turn(GetUnit(pose[3] - c), GetUnit(pose[0] - c), -data.GetAngulation()));
    const Math::Vector slot = GetUnit(up.Cross(-GetBaseNormal(pose)));
    pose = {c + slot, c, c - slot, c + up};

    const Math::Vector back = GetUnit(Turn(-slot, -GetBaseNormal(pose), -data.valueAroundSagittal));
    pose = ApplyTorque({c - back, c, c + back, pose[3]}, -data.valueAroundAxial);

    // The offsets run along the tooth's surface, not along the bracket's own axes.
    const std::array guides{c, c - back * 10.0f, pose[3] + GetUnit(pose[3] - c) * 10.0f};
    const Math::Vector shift = GetNormal(guides[0], guides[1], guides[2]) * -data.offset +
                               back * data.secondOffset + GetUnit(c - guides[2]) * data.thirdOffset;
    // Applied after the guides are taken, so the torque turns the bracket without bending the
    // directions of its offsets.
    pose = ApplyTorque(pose, -fTorque);
    for (Math::Point& p : pose)
        p += shift;
    // The guides still start at the unshifted centre.
    return {pose, guides};
}

} // namespace Kiru::Brackets

#include "kiru/brackets/placing/contactsearch.h"

#include "kiru/math/transforms.h"

#include <algorithm>
#include <cfloat>

namespace Kiru::Brackets
{

namespace
{

using Math::Matrix;
using Math::Point;

/// The surface on which a bracket stands reaches so far beyond its contact points.
constexpr float Footing = 1.3f;

/// The pad's plane, into the tooth, in the bracket's frame: the mean of those through any three points.
Math::Vector GetPadNormal(std::span<const Point> contacts)
{
    Math::Vector sum;
    for (size_t i = 0; i < contacts.size(); ++i) {
        for (size_t j = 0; j < i; ++j) {
            for (size_t k = 0; k < j; ++k) {
                const Math::Vector normal = (contacts[j] - contacts[i]).Cross(contacts[k] - contacts[i]);
                sum += normal.x < 0 ? -normal : normal;
            }
        }
    }
    return sum == Math::Vector() ? Math::Vector(1, 0, 0) : GetUnit(sum);
}

/// Half a turn about an axis of the length 1.
Math::Vector TurnOver(const Math::Vector& v, const Math::Vector& axis)
{
    return axis * (2 * axis.Dot(v)) - v;
}

} // namespace

Matrix GetPoseFrame(const Pose& pose)
{
    Matrix rotation;
    rotation.SetRotationFromAxes(pose[1] - pose[2], pose[1] - pose[3]);
    return Product(Translation((pose[0] + pose[2]) * 0.5f), Inverse(rotation));
}

bool SlideOntoSurface(const ToothSurface& surface, std::span<const Point> contacts, Pose& pose,
                      float fDeepest)
{
    const Matrix frame = GetPoseFrame(pose);
    const Math::Vector inward = GetBaseNormal(pose);
    float fNearest = FLT_MAX;
    for (const Point& contact : contacts) {
        const auto hit = surface.CastRay(contact * frame, inward);
        if (hit && hit->fDistance > -fDeepest)
            fNearest = std::min(fNearest, hit->fDistance);
    }
    if (fNearest == FLT_MAX)
        return false;
    for (Point& p : pose)
        p += inward * fNearest;
    return true;
}

bool SettleOnSurface(ToothSurface surface, std::span<const Point> contacts, Pose& pose)
{
    if (contacts.size() < 2)
        return false;
    // A corner of the pad that reaches over the gum line can sink in there too.
    surface.region.floor.reset();
    const Matrix frame = GetPoseFrame(pose);
    Point middle;
    for (const Point& contact : contacts)
        middle += contact / static_cast<float>(contacts.size());
    float fReach = 0;
    for (const Point& contact : contacts)
        fReach = std::max(fReach, contact.Distance(middle));
    const Math::Vector down = GetBaseNormal(pose);
    Point from = middle * frame;
    std::optional<RayHit> below = surface.CastRay(from, down);
    // One that hangs over the side of its tooth stands by a corner.
    for (size_t i = 0; !below && i < contacts.size(); ++i)
        below = surface.CastRay(from = contacts[i] * frame, down);
    if (!below)
        return false;

    // What the ray met faces it, so there is a normal.
    Math::Vector inward = down;
    for (int i = 0; i < 2; ++i)
        inward = surface.GetMeanNormal(below->point, Footing * fReach, inward);
    const Math::Vector pad = GetPadNormal(contacts) * frame - Point() * frame;
    const Math::Vector between = GetUnit(pad + inward);
    Pose settled = pose;
    for (Point& p : settled)
        p = below->point + TurnOver(TurnOver(p - from, pad), between);
    // From outside, so that the first of several layers is met.
    const Math::Vector back = GetBaseNormal(settled) * (-2 * fReach);
    for (Point& p : settled)
        p += back;
    if (!SlideOntoSurface(surface, contacts, settled, FLT_MAX))
        return false;
    pose = settled;
    return true;
}

} // namespace Kiru::Brackets

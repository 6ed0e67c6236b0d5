#include "kiru/brackets/placing/contactsearch.h"

#include "kiru/math/transforms.h"

#include <cfloat>

namespace Kiru::Brackets
{

namespace
{

using Math::Matrix;
using Math::Point;

/// What a point counts that is inside the tooth or beside it.
constexpr float MissedGap = 10;
/// What a degree of turning counts. Where several turns fit nearly as well, the bracket doesn't leap between
/// them.
constexpr float TurnCost = 0.02f;
/// A point that touches is as likely to be found just behind the surface as just before it.
constexpr float Rounding = 0.001f;

Math::Vector GetInward(const Matrix& frame)
{
    return Math::Vector(Math::VectorD(frame.m[0], frame.m[1], frame.m[2]));
}

struct Trial {
    Matrix frame;
    float fGaps = FLT_MAX;
    /// Of the points that have the surface before them.
    std::optional<size_t> nNearest = std::nullopt;
};

/// The best turn of the frame about the Y axis of another frame within it. Two points stay where they are.
Trial FindBestTurn(const ToothSurface& surface, std::span<const Point> contacts, std::array<size_t, 2> fixed,
                   const Matrix& frame, const Matrix& axis, const AngleRange& range)
{
    const bool bNeedsHit = fixed[0] == fixed[1];
    const Matrix before = Product(frame, axis), after = Inverse(axis);
    Trial best{frame};
    for (float fAngle = -range.fLimit; fAngle < range.fLimit; fAngle += range.fStep) {
        Trial trial{before, TurnCost * std::abs(fAngle)};
        trial.frame.RotateY(fAngle);
        trial.frame.Multiply(after);
        float fNearest = FLT_MAX;
        for (size_t i = 0; i < contacts.size(); ++i) {
            if (i == fixed[0] || i == fixed[1])
                continue;
            const auto hit = surface.CastRay(contacts[i] * trial.frame, GetInward(trial.frame));
            const bool bBefore = hit && hit->fDistance > -Rounding;
            trial.fGaps += bBefore ? hit->fDistance : MissedGap;
            if (bBefore && hit->fDistance < fNearest) {
                fNearest = hit->fDistance;
                trial.nNearest = i;
            }
        }
        if ((trial.nNearest || !bNeedsHit) && trial.fGaps < best.fGaps)
            best = trial;
    }
    return best;
}

} // namespace

Matrix GetPoseFrame(const Pose& pose)
{
    Matrix rotation;
    rotation.SetRotationFromAxes(pose[1] - pose[2], pose[1] - pose[3]);
    return Product(Translation((pose[0] + pose[2]) * 0.5f), Inverse(rotation));
}

std::optional<size_t> SlideOntoSurface(const ToothSurface& surface, std::span<const Point> contacts,
                                       Pose& pose)
{
    const Matrix frame = GetPoseFrame(pose);
    const Math::Vector inward = GetBaseNormal(pose);
    std::optional<size_t> nTouching;
    float fNearest = FLT_MAX;
    for (size_t i = 0; i < contacts.size(); ++i) {
        const auto hit = surface.CastRay(contacts[i] * frame, inward);
        if (hit && hit->fDistance > 0 && hit->fDistance < fNearest) {
            fNearest = hit->fDistance;
            nTouching = i;
        }
    }
    if (nTouching) {
        for (Point& p : pose)
            p += inward * fNearest;
    }
    return nTouching;
}

bool SettleOnSurface(ToothSurface surface, std::span<const Point> contacts, size_t nTouching,
                     const AngleRange& range, Pose& pose)
{
    // A corner of the pad that reaches over the gum line can sink in there too.
    surface.region.floor.reset();
    const Matrix frame = GetPoseFrame(pose);
    const Point first = contacts[nTouching];
    const Trial tipped =
        FindBestTurn(surface, contacts, {nTouching, nTouching}, frame, Translation(first), range);
    if (!tipped.nNearest)
        return false;

    const Point second = contacts[*tipped.nNearest];
    Matrix line;
    line.SetRotationFromAxes(first - second, GetNormal(first, second, {}));
    const Trial settled = FindBestTurn(surface, contacts, {nTouching, *tipped.nNearest}, tipped.frame,
                                       Product(Translation(second), Inverse(line)), range);
    const Matrix move = Product(settled.frame, Inverse(frame));
    for (Point& p : pose)
        p = p * move;
    return true;
}

} // namespace Kiru::Brackets

/*
 * Cuts the movement of one tooth between two poses into steps, measured against a limit of travel
 * and one of turn. SearchStages walks the way in samples, asks the gauge for the pose at each and
 * measures it from the start, less what earlier steps have reached. Sizes are thus differences of
 * distances from `from`, not lengths of the path. The last step is then made to end at `to`
 * itself.
 */
#include "kiru/aligners/stageplan.h"

#include "kiru/geometry/scene/toothpose.h"

#include <algorithm>
#include <cfloat>
#include <cmath>

namespace Kiru::Aligners
{

namespace
{

/// Not quite that of pi: the angles in stored plans were made with it.
constexpr double DegreesPerRadian = 180 / 3.1415;

/// Whichever way it goes. The axes tell small turns better than the cosine of one does.
double GetTurn(const Math::Matrix& from, const Math::Matrix& to)
{
    // For unit axes the squared distances add up to 4 - 4 cos of the turn. A turn of 90 degrees
    // about z gives 2 + 2 + 0 = 4, so a cosine of 0.
    double fApart = 0;
    for (const size_t i : {0, 4, 8}) {
        const auto getAxis = [i](const Math::Matrix& place) {
            return GetUnit(Math::VectorD(place.m[i], place.m[i + 1], place.m[i + 2]));
        };
        fApart += (getAxis(from) - getAxis(to)).LengthSquared();
    }
    // Rounding may push a half turn just under -1, which GetAngleOfCosine would answer with 0
    // degrees.
    return GetAngleOfCosine(std::max(-1.0, 1 - fApart / 4));
}

StepSize operator-(const StepSize& a, const StepSize& b)
{
    return {a.fMove - b.fMove, a.fTurn - b.fTurn};
}

// A difference is negative when the tooth comes back towards its start; that counts as none.
bool IsMeasurable(const StepSize& size)
{
    return RoundStep(size.fMove) > 0 || RoundStep(size.fTurn) > 0;
}

} // namespace

float GetLoad(const StepSize& step, const StepSize& limits)
{
    return static_cast<float>(std::max(step.fMove / limits.fMove, step.fTurn / limits.fTurn));
}

bool IsWithin(const StepSize& step, const StepSize& limits)
{
    return step.fMove <= limits.fMove && step.fTurn <= limits.fTurn;
}

float RoundStep(double value)
{
    // The 0.05 is in hundredths: 0.2496 becomes 24.96 + 0.05 and gives 0.25, while 0.249 comes to
    // 24.95 and gives 0.24.
    const double whole = std::floor(value);
    return static_cast<float>(whole + std::floor((value - whole) * 100 + 0.05) / 100);
}

double GetAngleOfCosine(double cosine)
{
    return std::abs(cosine) <= 1 ? std::acos(cosine) * DegreesPerRadian : 0;
}

double GetCosineOfAngle(double degrees)
{
    return std::cos(degrees / DegreesPerRadian);
}

StepSize ToothGauge::Measure(const Math::Matrix& from, const Math::Matrix& to) const
{
    StepSize size;
    if (from == to || vPoints.empty())
        return size;
    for (const Math::Point& point : vPoints)
        size.fMove = std::max(size.fMove, (Math::PointD(point) * from - Math::PointD(point) * to).Length());
    if (bHasAxis)
        size.fTurn = GetTurn(from, to);
    return size;
}

Math::Matrix ToothGauge::GetPose(const Math::Matrix& from, const Math::Matrix& to, double fPosition) const
{
    if (fPosition >= WholeWay || from == to)
        return to;
    if (fPosition <= 0)
        return from;
    const auto fShare = static_cast<float>(fPosition / WholeWay);
    return Product(Geometry::GetToothMovement(from, to, axis.data(), fShare, fShare), from);
}

std::vector<Step> SearchStages(const ToothGauge& gauge, const Math::Matrix& from, const Math::Matrix& to,
                               const StageSearch& search)
{
    const StepSize whole = gauge.Measure(from, to);
    if (!IsMeasurable(whole))
        return {};

    std::vector<Step> steps;
    StepSize reached;
    for (uint32_t nPosition = 1; nPosition < WholeWay;) {
        double factor = 1;
        if (!search.factors.empty()) {
            if (steps.size() == search.factors.size())
                break;
            factor = search.factors[steps.size()];
            // A pause repeats the last pose and leaves nPosition alone, so the next factor goes on
            // from the same sample.
            if (!(factor > FLT_EPSILON)) {
                steps.push_back({steps.empty() ? from : steps.back().pose, {}});
                continue;
            }
        }
        const auto reachesLimit = [&](double fPosition) {
            const StepSize step = gauge.Measure(from, gauge.GetPose(from, to, fPosition)) - reached;
            return step.fMove >= factor * search.limits.fMove || step.fTurn >= factor * search.limits.fTurn;
        };
        if (reachesLimit(nPosition)) {
            // What steps went too far would be missing from the last one, an aligner that hardly moves.
            double fBefore = nPosition - 1.0, fEnd = nPosition;
            // Ten halvings narrow the sample to 1/1024 of it. fEnd stays on the side that reaches
            // the limit, so the step ends there or a hair beyond.
            for (int i = 0; i < 10; ++i) {
                const double fMiddle = (fBefore + fEnd) / 2;
                (reachesLimit(fMiddle) ? fEnd : fBefore) = fMiddle;
            }
            const Math::Matrix pose = gauge.GetPose(from, to, fEnd);
            const StepSize here = gauge.Measure(from, pose);
            steps.push_back({pose, here - reached});
            reached = here;
        }
        ++nPosition;
    }

    const StepSize rest = whole - reached;
    // With a limit of 0.25 mm and a straight way of 1.08, four steps reach 1.0 and 0.08 is left. A
    // remainder of 0.1 makes the last step 0.33; one of 0.05 gives a fifth step.
    if (steps.empty() || (IsMeasurable(rest) && !IsWithin(rest, search.remainder))) {
        steps.push_back({to, rest});
    } else {
        Step& last = steps.back();
        last = {to, {last.size.fMove + rest.fMove, last.size.fTurn + rest.fTurn}};
    }
    return steps;
}

} // namespace Kiru::Aligners

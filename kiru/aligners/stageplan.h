#pragma once

#include "kiru/math/matrix.h"
#include "kiru/math/points.h"

#include <array>
#include <span>
#include <vector>

/// The division of a tooth's way into aligner stages. A way is sampled in thousandths, and a step ends where
/// it reaches a limit, before the first sample beyond.
namespace Kiru::Aligners
{

inline constexpr uint32_t WholeWay = 1000;

/// In millimetres and in degrees: smaller ones count as none.
inline constexpr double TinyStep = 0.05;

/// In millimetres and degrees: a step, or the limits of one.
struct StepSize {
    double fMove = 0;
    double fTurn = 0;
};

/// What the way of a tooth is measured by, in its own coordinates.
struct ToothGauge {
    /// The bracket points.
    std::vector<Math::Point> vPoints;
    /// The reference points.
    std::array<Math::Point, 2> axis;
    bool bHasAxis = false;

    /// The farthest that a point travels, and the whole turn of the tooth; 0 without an axis.
    StepSize Measure(const Math::Matrix& from, const Math::Matrix& to) const;
    /// Exactly `from` at 0 and `to` at the end of the way.
    Math::Matrix GetPose(const Math::Matrix& from, const Math::Matrix& to, double fPosition) const;
};

struct Step {
    Math::Matrix pose;
    StepSize size;
};

struct StageSearch {
    StepSize limits;
    /// What remains after the last whole step is added to it when it is no more than this.
    StepSize remainder;
    /// When there are any: so many steps, each with its factor of the limits, and then the rest in one. A
    /// factor of 0 is a pause.
    std::span<const float> factors;
};

/// The steps after `from`. The last one ends exactly at `to`; a way too short to be measured has none.
std::vector<Step> SearchStages(const ToothGauge& gauge, const Math::Matrix& from, const Math::Matrix& to,
                               const StageSearch& search);

/// The larger part of the two limits that a step takes.
float GetLoad(const StepSize& step, const StepSize& limits);
bool IsWithin(const StepSize& step, const StepSize& limits);
/// Down to hundredths, but for what lacks less than 0.0005 to the next one.
float RoundStep(double value);
/// In degrees; 0 for what is no cosine.
double GetAngleOfCosine(double cosine);
double GetCosineOfAngle(double degrees);

} // namespace Kiru::Aligners

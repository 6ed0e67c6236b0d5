#pragma once

#include "kiru/math/points.h"

#include <optional>

/// What the work tabs set for the jobs that they start. There is one record of each for the whole run, which
/// a new case doesn't reset.
namespace Kiru::Tabs
{

/// In millimetres.
struct HollowParameters {
    float fThickness = 3;
    float fHoleRadius = 4;
    float fHoleHeight = 4;
};

/// Which wafers are made, and how thick in millimetres.
struct WaferParameters {
    bool bMaxilla = true;
    bool bMandible = true;
    float fThickness = 2.5f;
};

/// The red plane cuts the back of both jaws, the blue and the green one the bases of the upper and the lower
/// jaw. Positions are in steps of 1/300 mm, angles in degrees. A reversed plane cuts away its other side.
struct CutPlanesParameters {
    bool bRedReversed = false;
    bool bBlueReversed = false;
    bool bGreenReversed = false;
    int nRedPosition = 0;
    /// About the vertical axis, of the red plane; at 45 it looks straight back.
    int nRotation = 45;
    int nBluePosition = 0;
    /// About the axis from left to right, of all three.
    int nInclination = 0;
    int nGreenPosition = 0;
    /// Points of the case that the planes are placed by at first. They are forgotten with it.
    std::optional<Math::Point> ptBack;
    std::optional<Math::Point> ptUpper;
    std::optional<Math::Point> ptLower;
};

HollowParameters* GetHollowParameters();
WaferParameters* GetWaferParameters();
CutPlanesParameters* GetCutPlanesParameters();

} // namespace Kiru::Tabs

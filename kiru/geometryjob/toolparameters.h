#pragma once

#include "kiru/math/points.h"

#include <optional>

/// What the work tabs set for the jobs that they start. The first two are the user's habits, one record of
/// each for the whole run; the planes belong to the open case.
namespace Kiru::Tabs
{

/// In millimetres.
struct HollowParameters {
    float fThickness = 3;
    float fHoleRadius = 4;
    float fHoleHeight = 4;
};

/// So far a drain has to reach to get through a wall, and so deep letters may go into it.
inline float GetHoleHeight(float fWall)
{
    return fWall + 1.5f;
}
inline float GetTextDepth(float fWall)
{
    return fWall / 2;
}

/// Which wafers are made, and how thick in millimetres.
struct WaferParameters {
    bool bMaxilla = true;
    bool bMandible = true;
    float fThickness = 2.5f;
};

/// The red plane cuts the back of both jaws, the blue and the green one the bases of the upper and the lower
/// jaw. Angles are in degrees. A reversed plane cuts away its other side.
struct CutPlanesParameters {
    /// Of the positions.
    static constexpr int StepsPerMillimetre = 300;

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
    /// Points of the case that the planes are placed by at first.
    std::optional<Math::Point> ptBack;
    std::optional<Math::Point> ptUpper;
    std::optional<Math::Point> ptLower;
    /// By the user, since Auto has cut by them.
    bool bMoved = false;
    /// By the user, since they have last cut at all.
    bool bMovedSinceCut = false;
};

HollowParameters* GetHollowParameters();
WaferParameters* GetWaferParameters();
/// Those of the open case; without one, a record that belongs to nobody.
CutPlanesParameters* GetCutPlanesParameters();
/// The case keeps them alive until it says null, or another case its own.
void SetCutPlanesParameters(CutPlanesParameters* pParameters);

} // namespace Kiru::Tabs

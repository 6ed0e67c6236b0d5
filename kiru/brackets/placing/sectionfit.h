#pragma once

#include "kiru/brackets/placing/toothsurface.h"

#include <array>

/// Where on its tooth a bracket belongs: the tooth is cut across, and the cut is followed from the biting
/// edge towards the gum.
namespace Kiru::Brackets
{

struct BracketData;

struct Section {
    /// The faces that were cut, and on which the bracket comes to rest.
    FaceRegion region;
    /// The cut; a closed one ends where it begins.
    std::vector<Math::Point> line;
    /// Its part from the selected edge point down the bracket's side.
    std::vector<Math::Point> walk;
    std::array<Math::Point, 2> edgePoints;
    uint32_t nEdgePoint = 0;
    /// Where the bracket belongs, and how far that is from the edge in a straight line.
    Math::Point anchor;
    float fEdgeDistance = 0;
    /// Of the walk.
    float fMaxArcLength = 0;

    const Math::Point& GetEdgePoint() const { return edgePoints[nEdgePoint]; }
};

struct FitOptions {
    bool bLingual = false;
    bool bArticulated = false;
};

// Both need the four tooth-measurement points. They write the section, the guide points and a first pose,
// well off the tooth; false when the walk doesn't reach the record's arc length. The guide points then stand
// where it does reach, so that the bracket can be dragged from there.
/// Through the bracket points.
bool FitFromBracketPoints(ToothSurface surface, const FitOptions& options, BracketData& data,
                          Section& section);
/// Half-way between the width points. The outer side is the one farther from the z axis.
bool FitFromToothMeasurementPoints(ToothSurface surface, const FitOptions& options, BracketData& data,
                                   Section& section);

/// Sets the arc length at which the walk is first so far from the edge; false when it never is.
bool ApplyEdgeDistance(const Section& section, float fDistance, BracketData& data);

/// The faces of the crown alone.
FaceRegion GetCrownRegion(const BracketData& data);

} // namespace Kiru::Brackets

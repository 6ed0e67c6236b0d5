#pragma once

#include "kiru/math/matrix.h"

#include <array>
#include <cstdint>
#include <optional>

namespace Kiru::Geometry
{

class Geometry;

/// A grid of small moves around no move at all.
struct OcclusionSearchParameters {
    /// Along the document's x, y and z in millimetres, or about them in degrees.
    struct Moves {
        bool bOn = false;
        std::array<bool, 3> bAxes{};
        /// On each of these axes.
        uint32_t nCount = 0;
        float fStep = 0;
    };

    Moves translation;
    Moves rotation;
    /// The type code of an object, or the id of an outermost group.
    uint32_t nTargetId = 0;
    bool bTargetIsGroup = false;
};

/// One of the moves.
struct OcclusionSearchStep {
    /// The lower, the more of the target is near the other jaw without penetrating it.
    double fScore = 0;
    Math::Vector rotation;
    Math::Vector translation;
    Math::Matrix matrix;
};

/// Tries every move of the grid as a job of the document, and makes the best one as an undo step; of equally
/// good ones no move, or else the first. Turns are about the pivot of what is selected, or else the middle of
/// the target. Afterwards the occlusion is shown. Without the target nothing happens or is returned.
std::optional<OcclusionSearchStep> FindBestOcclusion(Geometry& document,
                                                     const OcclusionSearchParameters& parameters);

} // namespace Kiru::Geometry

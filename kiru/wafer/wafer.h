#pragma once

#include "kiru/math/matrix.h"
#include "kiru/math/meshrecords.h"

#include <array>
#include <functional>
#include <optional>
#include <vector>

/// The wafer of one jaw, on plain arrays. All is in a frame of the world's handedness in which z leads from
/// the teeth to the flat side, and x runs along the back of the outline.
namespace Kiru::Wafer
{

/// A point and a direction of length 1; as a bound, what lies ahead of the point.
struct Ray {
    Math::Point point;
    Math::Vector direction;

    float GetHeight(const Math::Point& p) const { return direction.Dot(p - point); }
};

/// The share of one tooth with a bracket.
struct Segment {
    uint32_t nSlot = 0;
    bool bMolar = false;
    bool bLingual = false;
    /// The bracket's own frame: X into the tooth, Y along the slot.
    Math::Matrix frame;
    std::vector<Math::Point> base;
    /// A solid; without faces for a bracket that isn't accepted.
    Geometry::MeshArrays jig;
    std::array<Math::Point, 2> widthPoints;
    Math::Point centre;
    /// At the outer gum line, the biting edge and the inner gum line.
    std::optional<std::array<Math::Point, 3>> references;
    /// Upright, towards its two neighbours.
    std::array<Ray, 2> bounds;
};

struct WaferPlan {
    /// All teeth and gum of the jaw.
    std::vector<Math::Point> points;
    std::vector<std::array<uint32_t, 3>> faces;
    /// Where the points and the faces of each of its objects end. What follows is cheek, which is in the way
    /// of nothing but the plate.
    std::vector<std::pair<size_t, size_t>> ends;
    /// Of the teeth that get an impression, where all are objects of their own. What stands higher makes the
    /// wafer no thicker.
    std::optional<float> highestCusp;
    std::vector<Segment> segments;
    /// Between neighbours, along the arch.
    std::vector<Ray> bridges;
    /// From centre to centre, over teeth without brackets.
    std::vector<std::array<Math::Point, 2>> links;
    /// The middle of the outline's back, and the way to its front.
    Ray back;
    float fThickness = 0;
};

enum class WaferFault { None, NoMemory, NoImpression, NoJig, NoRoom, NoUnion, InPieces };

struct WaferResult {
    /// One solid piece, unless there is a fault.
    Geometry::MeshArrays mesh;
    WaferFault fault = WaferFault::None;
    /// The teeth that the fault is about, where that is known.
    std::vector<uint32_t> teeth;
};

/// The steps of a jaw besides one for each segment.
inline constexpr int StepsOfWafer = 34;

/// advance is told the number of steps that are done since its last call.
WaferResult MakeWafer(const WaferPlan& plan, const std::function<void(int)>& advance);

} // namespace Kiru::Wafer

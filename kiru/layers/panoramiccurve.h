#pragma once

#include "kiru/math/points.h"

#include <array>
#include <functional>
#include <span>
#include <vector>

namespace Kiru::Layers
{

/// The place of one tooth on the curve.
struct ArchToothSlot {
    Math::Point ptPoint;
    /// Across the curve.
    Math::Vector vDirection;
    /// FDI.
    uint32_t nTooth = 0;
    /// Before the scale of the jaw.
    float fHalfWidth = 0;
    /// Of its middle, along the curve.
    float fPosition = 0;
    bool bSelected = false;
};

/// One step along a curve. Returns whether to go on.
using CurveStep = std::function<bool(const Math::Point& from, const Math::Point& to)>;

/// The smooth curve through the points, in at least nine steps from each to the next. A point that repeats
/// the one before it is left out.
void WalkSpline(std::span<const Math::Point> points, const CurveStep& step);

/// The dental arch of each jaw as drawn in the volume, in the model frame. All operations work on the current
/// jaw.
class PanoramicCurve
{
public:
    static constexpr size_t SlotCount = 16;

    struct Jaw {
        std::vector<Math::Point> vPoints;
        /// From the patient's right to the left; none until UpdateScale.
        std::vector<ArchToothSlot> vSlots;
        /// The first two span the plane of the arch in the volume, the others that of the slots' directions.
        std::array<Math::Vector, 4> frameVectors;
        /// Half the length at the last update.
        float fCentre = 0;
        /// Of the slots, when the curve is too short for them.
        float fScale = 1;
    };

    /// 0 upper, 1 lower. Nothing of the other jaw stays selected.
    void SetCurrentJaw(uint32_t nJaw);
    uint32_t GetCurrentJaw() const { return nCurrentJaw_; }
    Jaw& GetJaw() { return jaws[nCurrentJaw_]; }
    const Jaw& GetJaw() const { return jaws[nCurrentJaw_]; }

    /// To both jaws, whose slots go.
    void AddPoint(const Math::Point& point);
    void ForEachCurvePoint(const CurveStep& step) const { WalkSpline(GetJaw().vPoints, step); }
    float GetLength() const;
    void CreateDefaultSlots(std::vector<ArchToothSlot>& toothSlots);
    /// Pushes slots that stand out at an end onto the curve, and their neighbours on.
    void ResolveOverlaps();
    /// Lays the slots on the curve as it is now.
    void UpdateScale();

    std::array<Jaw, 2> jaws;

private:
    uint32_t nCurrentJaw_ = 0;
};

} // namespace Kiru::Layers

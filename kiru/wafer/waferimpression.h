#pragma once

#include "kiru/surface/zbuffer.h"
#include "kiru/wafer/wafer.h"

namespace Kiru::Wafer
{

/// Upright along the slot, 1 mm within the tooth from the bracket's base, and facing the bracket. The two
/// slabs of a segment meet there, and its pad begins.
Ray GetBracketLine(const Segment& segment);
/// From here up the wafer passes over the bracket.
float GetHeightOverBracket(const Segment& segment);

/// The side of the wafer that faces the teeth, as heights on a grid. The wafer comes off along z, so it has
/// no undercuts.
class Impression
{
public:
    /// Of a cell, in millimetres.
    static constexpr float Spacing = 0.05f;
    /// Between the wafer and the teeth.
    static constexpr float Clearance = 0.1f;

    /// False when there is no memory for the grid.
    bool Create(const WaferPlan& plan);
    /// The crown with a plate around it: above the bracket on its side, further down on the other. False when
    /// nothing of the tooth stands out of either plate.
    bool AddSlabs(const WaferPlan& plan, const Segment& segment);
    /// After all slabs: cheek makes them no wider, or what lies on it would hang on nothing.
    void PassOverFlaps(const WaferPlan& plan);
    /// So thick over the cusps, and hardly thinner over brackets that reach up to them.
    float GetFlatSide(float fThickness) const;
    /// At last: level pieces with four corners, that reach down to them where the teeth leave room.
    void AddBars(const std::vector<std::array<Math::Point, 4>>& bars);
    /// The solid from here to a flat side at this height, with few triangles. It uses the impression up.
    Geometry::MeshArrays MakeSolid(float fFlatSide);

private:
    /// From the plate up, within the bounds.
    bool AddSlab(const WaferPlan& plan, const Segment& segment, const std::vector<uint32_t>& nearFaces,
                 const Ray& plate, const std::array<Ray, 4>& bounds);
    /// What the wafer stays above.
    void Draw(const WaferPlan& plan, std::span<const Math::Point> points,
              std::span<const std::array<uint32_t, 3>> faces);
    /// Thin ones hang down between teeth where slabs meet.
    void DropNeedles();
    /// Of the teeth that get an impression, seen where their marks say that they stand.
    float FindHighestCusp(const WaferPlan& plan) const;
    /// The least height that keeps the clearance from teeth and gum.
    float GetClearHeight(int nColumn, int nRow) const;

    Math::Point corner_;
    Geometry::ZBuffer jaw_;
    Geometry::ZBuffer teethSide_;
    float fHighestCusp_ = 0;
    /// With the clearance, of the teeth and of the plates around them.
    float fHighestTooth_ = 0;
    float fHighestPlate_ = 0;
};

} // namespace Kiru::Wafer

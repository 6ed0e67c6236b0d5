#pragma once

#include "kiru/math/boundingbox.h"
#include "kiru/math/colour.h"
#include "kiru/math/planes.h"

#include <array>
#include <optional>
#include <vector>

/// How measurements, planes and guides are drawn. The caller has switched lighting off and blending on.
namespace Kiru::Measurements
{

inline constexpr float Translucent = 0.5f;

struct Pen {
    Geometry::Colour colour;
    float fThickness = 2;

    /// Makes it OpenGL's colour and line width.
    void Use(float alpha) const;
};

/// By the entries of the settings' tables.
Pen GetPen(int nColour, int nThickness);
Pen GetMeasurementPen(bool bHighlighted);

/// Lines and points in the world.
class Figure
{
public:
    void AddLine(const Math::Point& a, const Math::Point& b);
    void AddPoint(const Math::Point& p) { points_.push_back(p); }
    /// With a plane, also its foot there and the line to it.
    void AddPoint(const Math::Point& p, const std::optional<Math::Plane>& projection);

    /// With the colour, width and depth test that are set.
    void Draw() const;
    /// Faint and thin through the models, then in full where nothing hides it. Leaves the depth test on.
    void DrawTwice(const Pen& pen) const;

private:
    std::vector<Math::Point> ends_;
    std::vector<Math::Point> points_;
};

/// Its corners run around it. Seen from both sides, in the colour that is set.
void DrawQuad(const std::array<Math::Point, 4>& corners);
/// Squares across the line from a to b, as the jaws of a caliper.
void DrawEndPlates(const Math::Point& a, const Math::Point& b, bool bPlateAtA, bool bPlateAtB,
                   float fHalfSize);

} // namespace Kiru::Measurements

#pragma once

#include "kiru/math/colour.h"
#include "kiru/math/points.h"

#include <array>
#include <vector>

namespace Kiru::Geometry
{

class Geometry;

/// Where the middle plane of the patient, x = 0 of the world, cuts all that is visible of a case: the outline
/// to compare with an X-ray picture taken from the side.
class CrossSectionOutline
{
public:
    struct Part {
        Colour colour;
        std::vector<std::array<Math::Point, 2>> vecSegments;
    };

    explicit CrossSectionOutline(const Geometry& document);

    /// Under the view's matrices, with its line width.
    void Draw() const;

    /// One for each object that the plane cuts.
    std::vector<Part> vecParts;
};

} // namespace Kiru::Geometry

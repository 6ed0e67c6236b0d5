#pragma once

#include "kiru/math/boundingbox.h"
#include "kiru/math/matrix.h"

#include <array>
#include <cstdint>
#include <optional>
#include <span>
#include <vector>

namespace Kiru::Geometry
{
class GeometryObject;
}

namespace Kiru::Text
{

/// The place on a model's surface where a text lies, in the frame of the text, whose z leads out of the
/// model: the plane in which most of the surface under the letters lies.
struct Ground {
    float GetHeight(float x, float y) const { return fSlopeX * x + fSlopeY * y + fLevel; }

    float fSlopeX = 0;
    float fSlopeY = 0;
    float fLevel = 0;
    /// How far the surface under the letters rises above the plane, and falls below it.
    float fHighest = 0;
    float fLowest = 0;
    /// Of the corners of the letters, those that have the plane under them.
    float fShare = 0;
};

/// A model that a text lies on, wherever it is moved to without being turned.
class Site
{
public:
    /// The text stays within the reach, of which only x and y count.
    Site(const Geometry::GeometryObject& model, const Math::Matrix& toText, const Math::BoundingBox& reach);

    /// Only x and y of the corners count, and only those towards the share under which the model is so thick.
    /// Nothing when no outer surface lies under any of them.
    std::optional<Ground> FindGround(std::span<const Math::Point> corners, float fThickness = 0) const;

private:
    using Corners = std::array<Math::Point, 3>;

    /// Faces by the small squares that they lie over.
    class Cells
    {
    public:
        Cells() = default;
        Cells(std::vector<Corners> faces, const Math::BoundingBox& reach);

        /// Calls visit with each face that may lie over the place.
        template <class Visit>
        void VisitAt(const Math::Point& place, const Visit& visit) const;

    private:
        /// Its column and row, with the place in it.
        Math::Point GetCell(const Math::Point& place) const;
        template <class Visit>
        void VisitCells(const Corners& face, const Visit& visit) const;

        std::vector<Corners> faces_;
        Math::Point low_;
        int nColumns_ = 0;
        int nRows_ = 0;
        /// Where the list of each cell ends.
        std::vector<uint32_t> ends_;
        std::vector<uint32_t> lists_;
    };

    Cells front_;
    /// Turned round.
    Cells back_;
};

} // namespace Kiru::Text

#pragma once

#include "kiru/math/matrix.h"
#include "kiru/math/meshrecords.h"

#include <array>
#include <optional>
#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// Places on the cusps and edges of the teeth of a scan that nobody has marked yet, about two to a
/// millimetre. Teeth bend far more sharply than gum does, and lie between grooves. A ridge of gum may do so
/// as well, so there can be too many places, but hardly too few. Faces run clockwise seen from outside; their
/// normals aren't needed.
std::vector<Math::Point> FindCusps(std::span<const Vertex> vertices, std::span<const Face> faces);

/// Where the teeth of a scan end, in the frame that the matrix leads to: the patient's right is at +x and the
/// back at +y.
class Crowns
{
public:
    struct RowEnd {
        /// From here on there is no tooth.
        float y;
        /// The scan ends there as well, if not in the tooth.
        bool bWithoutRoom;
    };

    Crowns(std::span<const Vertex> vertices, std::span<const Face> faces, const Math::Matrix& toFrame);

    /// Of the last tooth on that side of x = 0; nothing where there is none.
    std::optional<RowEnd> GetRowEnd(bool bRight) const;
    /// The gum lines lie no farther along this direction, which leads from the cusps to the roots. Crowns
    /// are taken to have their usual length.
    std::optional<float> GetReach(const Math::Vector& toRoots) const;

private:
    std::vector<Math::Point> cusps_;
    /// Of the scan, on the left and on the right.
    std::array<float, 2> scanEnds_;
};

} // namespace Kiru::Geometry

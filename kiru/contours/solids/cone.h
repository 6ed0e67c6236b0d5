#pragma once

#include "kiru/contours/toothpoints.h"
#include "kiru/contours/workmesh.h"

#include <functional>
#include <span>

/// The stump that stands in for the root of a tooth.
namespace Kiru::Contours
{

/// What a tooth stands in.
struct RootBed {
    /// For each place whether it lies in the gum.
    std::function<std::vector<uint8_t>(std::span<const Math::Point>)> findInGum;
    /// Of length 1: the way in which a tooth points that stands as it should.
    VectorD upright;
};

/// Rows of faces, 0.2 mm each, that carry the border on and turn it towards the root. The first has one point
/// for so many edges. False when the mesh has no faces at the border.
bool GenerateAdditionalLayer(WorkMesh& mesh, Ring& border, const VectorD& axis, size_t nFirstGroup,
                             int nLayers);
/// Moves these points towards their neighbours, by no more than the shift along each axis in each pass.
void SmoothFacePoints(WorkMesh& mesh, std::span<const uint32_t> points, double fLargestShift, int nPasses);

/// By the measurement points; without them the longest chord of the contour through the centre, and the one
/// across it.
std::array<double, 2> MeasureToothWidths(const OutlinedTooth& tooth, const PointD& centre);

/// Closes the border with a band that narrows to a tube of 36 sides around the tooth's axis, 1 mm long and
/// flat at its end. The tube begins the cone size below the deepest point of the border. Where it would come
/// out of the gum, it is upright, or nearer and narrower. False without a border.
bool MergeToothAndCone(WorkMesh& mesh, const Ring& border, const OutlinedTooth& tooth, double fConeSize,
                       const RootBed& bed = {});

} // namespace Kiru::Contours

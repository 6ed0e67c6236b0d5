/*
 * Finds the first visible voxel under a view position. The inverted view turns the position into a
 * ray in model space, the ray is cut to the box of the volume, and the voxels along it are visited
 * in order until one has a sample within volumeWindow and isn't clipped away. The parameter t is
 * the same in voxels and in model space, so a wall found in voxels also places the hit. `out` is
 * written only on a hit.
 */
#include "kiru/layers/layercontainer.h"

#include <algorithm>
#include <limits>

namespace Kiru::Layers
{

bool LayerContainer::PickVolumePoint(const Math::Matrix& view, float x, float y, Math::VolumePoint& out) const
{
    constexpr double Never = std::numeric_limits<double>::infinity();
    const std::array size = GetSize();
    Math::Matrix toModel = view;
    if (std::ranges::min(size) == 0 || !toModel.Invert())
        return false;
    const Math::PointD ptNear = Math::PointD(x, y, -1) * toModel;
    const Math::VectorD vRay = Math::PointD(x, y, 0) * toModel - ptNear;

    // From here on in voxels, from the corner of the volume.
    const Math::Vector vVoxel = GetUsableVoxelSize();
    const auto toVoxels = [&](const Math::VectorD& inModel) {
        const Math::VectorD v = SwitchSpace(inModel);
        return std::array{v.x / vVoxel.x, v.y / vVoxel.y, v.z / vVoxel.z};
    };
    std::array start = toVoxels(ptNear);
    const std::array ray = toVoxels(vRay);
    // Starting at 0 leaves out what lies before ptNear. With 100 voxels, a start of -10 and a ray
    // of 20, the axis is entered at t = 0.5 and left at 5.5.
    double t = 0;
    double dExit = Never;
    for (int axis = 0; axis < 3; ++axis) {
        start[axis] += size[axis] / 2.0;
        if (!std::isfinite(start[axis]) || !std::isfinite(ray[axis]))
            return false;
        if (ray[axis] != 0) {
            const double dLow = -start[axis] / ray[axis];
            const double dHigh = (size[axis] - start[axis]) / ray[axis];
            t = std::max(t, std::min(dLow, dHigh));
            dExit = std::min(dExit, std::max(dLow, dHigh));
        } else if (start[axis] < 0 || start[axis] >= size[axis]) {
            return false;
        }
    }
    if (t >= dExit || dExit == Never)
        return false;

    std::array<int64_t, 3> voxel{};
    const auto getWall = [&](size_t axis) {
        const auto dWall = static_cast<double>(voxel[axis] + (ray[axis] > 0 ? 1 : 0));
        return ray[axis] == 0 ? Never : (dWall - start[axis]) / ray[axis];
    };
    // Rounding can put the entry slightly outside. The upper bound size - 0.5 truncates to the
    // last index.
    for (int axis = 0; axis < 3; ++axis)
        voxel[axis] = static_cast<int64_t>(std::clamp(start[axis] + ray[axis] * t, 0.0, size[axis] - 0.5));
    std::array walls{getWall(0), getWall(1), getWall(2)};
    for (;;) {
        const size_t axis = std::ranges::min_element(walls) - walls.begin();
        const uint16_t nSample = vLayers[voxel[2]]->GetRow(voxel[1])[voxel[0]];
        if (nSample >= volumeWindow.nLow && nSample <= volumeWindow.nHigh) {
            // The middle of the stretch inside this voxel, between its entry t and its nearest
            // wall.
            const Math::Point ptHit(ptNear + vRay * ((t + walls[axis]) / 2));
            if (!bClipped_ || clipPlane_.IsNotBelow(ptHit, DBL_EPSILON)) {
                out = {ptHit, nSample};
                return true;
            }
        }
        t = walls[axis];
        voxel[axis] += ray[axis] > 0 ? 1 : -1;
        if (voxel[axis] < 0 || voxel[axis] >= size[axis])
            return false;
        walls[axis] = getWall(axis);
    }
}

} // namespace Kiru::Layers

/*
 * Reads two points, first angles and then a position, and turns them through a matrix into the
 * position and Euler angles of a grid.
 */
#include "kiru/geometry/files/gridsection.h"

#include "kiru/geometry/files/sectionerror.h"
#include "kiru/geometry/files/studychunk.h"
#include "kiru/geometry/scene/grid.h"

namespace Kiru::Geometry
{

bool LoadKIRUGrid(std::span<const char> payload, Grid& grid)
{
    Utils::ChunkReader in(payload);
    Math::Point angles, position;
    if (!TransferNumbers(in, angles, position))
        return FailSection("Grid", in.GetReadNumber());
    Math::Matrix frame;
    // Stored (1, 2, 3) is placed at (-2, 1, 3). A section that can't be read has returned before
    // the grid is touched.
    frame.Translate(-position.y, position.x, position.z);
    frame.RotateY(angles.y);
    frame.RotateX(angles.x);
    frame.RotateZ(angles.z);
    frame.RotateZ(90);
    frame.GetTranslation(grid.fPosition);
    frame.GetEulerAngles(grid.fRotation);
    grid.fRotation[0] *= -1;
    grid.fRotation[1] *= -1;
    return true;
}

} // namespace Kiru::Geometry

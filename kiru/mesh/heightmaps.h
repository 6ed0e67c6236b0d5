#pragma once

#include "kiru/mesh/mesh.h"

#include <vector>

namespace Kiru::Mesh
{

/// How close two bodies come, as two jaws do: the lowest surface of the upper and the highest one of the
/// lower one, seen along z.
struct HeightMaps {
    static constexpr int Size = 1024;
    static constexpr float Nothing = 1e6f;

    /// As many rows as columns; Nothing above, -Nothing below where there is no surface.
    std::vector<float> vecUpper;
    std::vector<float> vecLower;
};

/// Triangles, three corners each, and the factors that bring what counts to between -1 and 1 on each axis:
/// all of it along z, what the maps show along x and y.
struct HeightMapInput {
    std::vector<Point> vecUpper;
    std::vector<Point> vecLower;
    Vector vScale;
    int nSize = HeightMaps::Size;
};

/// On the graphics card if that can do it, else without. False when a shader doesn't compile or link.
bool FindHeightMaps(const HeightMapInput& input, HeightMaps& maps);

/// Whether an OpenGL context is current on this thread that can do it.
bool CanDrawHeightMaps();
/// Leaves the OpenGL state as it was.
bool DrawHeightMaps(const HeightMapInput& input, HeightMaps& maps);
/// The same maps without a graphics card.
void ComputeHeightMaps(const HeightMapInput& input, HeightMaps& maps);

} // namespace Kiru::Mesh

#pragma once

#include "kiru/mesh/mesh.h"

#include <vector>

namespace Kiru::Mesh
{

/// How close two jaws come: the lowest surface of the upper and the highest one of the lower jaw, seen along
/// z.
struct HeightMaps {
    static constexpr int Size = 1024;
    static constexpr float Nothing = 1e6f;

    /// Size rows of Size heights; Nothing above, -Nothing below where there is no surface.
    std::vector<float> vecUpper;
    std::vector<float> vecLower;
};

/// Triangles, three corners each, and the factors that bring all of them to between -1 and 1 on each axis.
struct HeightMapInput {
    std::vector<Point> vecUpper;
    std::vector<Point> vecLower;
    Vector vScale;
};

/// Whether an OpenGL context is current on this thread that can do it.
bool CanDrawHeightMaps();
/// Draws the maps on the graphics card and leaves the OpenGL state as it was. False when a shader doesn't
/// compile or link.
bool DrawHeightMaps(const HeightMapInput& input, HeightMaps& maps);
/// The same maps without a graphics card.
void ComputeHeightMaps(const HeightMapInput& input, HeightMaps& maps);

} // namespace Kiru::Mesh

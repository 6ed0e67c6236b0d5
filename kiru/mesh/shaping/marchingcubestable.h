#pragma once

#include <array>
#include <memory>
#include <vector>

namespace Kiru::Mesh
{

/// How a surface runs through a cube of eight grid points that are on or off. Corner k lies at (k & 1, k >> 1
/// & 1, k >> 2 & 1); the case of a cube has bit k set when corner k is on.
struct MarchingCubesTable {
    /// The middles of the cube's twelve edges.
    std::vector<std::array<float, 3>> vecEdgePoints;
    /// For each of the 256 cases triangles over those points, whose right-hand normals look to the corners
    /// that are off. The triangles of neighbouring cubes always meet in whole edges, so surfaces have no
    /// cracks.
    std::vector<std::vector<std::array<int, 3>>> vecCaseTriangles;
};

std::unique_ptr<MarchingCubesTable> CreateMarchingCubesTable();

/// x, y and z of the three corners.
using CellTriangle = std::array<float, 9>;

/// The triangles of one case in the cell from (x0, y0, z0) to (x1, y1, z1).
std::vector<CellTriangle> GetCellTriangles(const MarchingCubesTable& table, int nCase, float x0, float y0,
                                           float z0, float x1, float y1, float z1);

} // namespace Kiru::Mesh

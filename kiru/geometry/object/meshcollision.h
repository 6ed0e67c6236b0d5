#pragma once

#include <cstdint>
#include <utility>
#include <vector>

namespace Kiru::Math
{
struct Matrix;
}

namespace Kiru::Geometry
{

class Renderable;

/// Whether the surfaces of two meshes, each placed by its matrix, cut or touch each other. One inside the
/// other does neither.
bool DoSurfacesMeet(const Renderable& a, const Math::Matrix& placeOfA, const Renderable& b,
                    const Math::Matrix& placeOfB);

using FacePair = std::pair<uint32_t, uint32_t>;
/// Where they do: each face of the first with each of the second that it meets.
std::vector<FacePair> CalculateCollisions(const Renderable& a, const Math::Matrix& placeOfA,
                                          const Renderable& b, const Math::Matrix& placeOfB);

} // namespace Kiru::Geometry

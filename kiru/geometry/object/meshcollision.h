#pragma once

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

} // namespace Kiru::Geometry

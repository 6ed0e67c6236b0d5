#pragma once

#include "kiru/math/meshrecords.h"

#include <cstdint>
#include <span>
#include <vector>

namespace Kiru::Geometry
{

struct TurnedFace {
    uint32_t nFace;
    /// As seen from the other jaw.
    float fArea;
};

/// In square millimetres. The ragged border of a scan shows as much of its back.
inline constexpr float MostOfRags = 10;

/// The faces of a scan that show their back to the other jaw, if they are more than rags. Gum and teeth never
/// do: it is cheek or tongue that rises beside them and turns over, and walls that began at its end would run
/// through the model. The direction leads from the cusps to the roots; nothing is found in a jaw that doesn't
/// stand upright.
std::vector<TurnedFace> FindFacesTurnedOver(std::span<const Vertex> vertices, std::span<const Face> faces,
                                            const Math::Vector& toRoots);

} // namespace Kiru::Geometry

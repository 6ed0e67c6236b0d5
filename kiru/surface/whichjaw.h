#pragma once

#include "kiru/math/meshrecords.h"

#include <optional>
#include <span>

namespace Kiru::Geometry
{

struct Relief;

/// How much the shape of a whole arch speaks for an upper jaw, or against it where it is negative: a palate
/// does, a row of teeth that is hollow along the cheek, and side teeth that lean to the tongue, don't.
/// Beyond 1 either way it is hardly the other one. Nothing for a part of a jaw, or one without teeth. The
/// relief keeps it.
const std::optional<float>& FindUpperSigns(const Relief& relief, std::span<const Vertex> vertices,
                                           std::span<const Face> faces);

} // namespace Kiru::Geometry

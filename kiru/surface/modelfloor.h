#pragma once

#include "kiru/math/meshrecords.h"

#include <cstdint>
#include <optional>
#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// Whether many of the faces lie in one plane, as the floor of a model does that was cut level, whichever way
/// it lies. Neither a mouth has one nor the lid that closes a scan, however smooth that is.
bool HasFloor(std::span<const Vertex> vertices, std::span<const Face> faces);

/// The flat piece of a closed model that looks away from the teeth and lies farthest from them. Of a hollow
/// one without a floor, that is the rim of its walls. It may stand on feet.
std::vector<uint32_t> FindFloor(std::span<const Vertex> vertices, std::span<const Face> faces,
                                const Math::Vector& toFloor, bool bWithFeet = false);

/// Where the floor of a closed model looks to exactly, as that of plaster does that was ground on a flat
/// stone. Nothing where most of it isn't flat.
std::optional<Math::Vector> FindWayOfFlatFloor(std::span<const Vertex> vertices, std::span<const Face> faces,
                                               const Math::Vector& toFloor);

/// Draws the floor of a closed model out to one level, as deep as its deepest place: it may have been askew,
/// a dome or wavy. Feet are taken off it. False without a floor.
bool LevelFloor(std::vector<Vertex>& vertices, std::span<const Face> faces, const Math::Vector& toFloor);

/// Closes a scan that is open below: its walls go on straight down from its longest border to a level floor,
/// deeper than all of it. False without a border.
bool AddFloor(std::vector<Vertex>& vertices, std::vector<Face>& faces, const Math::Vector& toFloor);

/// Whether the walls of a closed model are full of fins, seen at its floor. Those of plaster are smooth,
/// however rough it is, unlike what was drawn straight down from the ragged border of a scan.
bool HasRaggedWalls(std::span<const Vertex> vertices, std::span<const Face> faces,
                    const Math::Vector& toFloor);

/// Makes a hollow model the solid that it was before, with a whole floor. False, and all as it was, where no
/// cavity and no drain ends there.
bool FillCavity(MeshArrays& model, const Math::Vector& toFloor);

} // namespace Kiru::Geometry

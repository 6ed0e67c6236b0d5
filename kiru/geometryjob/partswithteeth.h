#pragma once

#include <cstdint>
#include <span>
#include <vector>

namespace Kiru::Geometry
{

class GeometryObject;

/// Of a jaw, by the numbers of its parts: those that are neither crumbs, as bits of the wire of braces are,
/// nor appliances.
std::vector<uint8_t> FindLargeParts(const GeometryObject& jaw, std::span<const uint32_t> parts);
/// Whatever else a base would reach for, as a marker beside the jaw or a bit of a wire.
void KeepLargeParts(GeometryObject& jaw);
/// A retainer or an expander that was saved with its jaw: a solid of its own, however sharp, that lies deeper
/// than the teeth bite. No base can hold it.
std::vector<uint8_t> FindAppliances(const GeometryObject& jaw, std::span<const uint32_t> parts);
/// Those of them that have teeth. There are several in a plaster model that was sawn apart, where a molar was
/// scanned by itself, and in a file that holds both jaws.
std::vector<uint8_t> FindLargePartsWithTeeth(const GeometryObject& jaw, std::span<const uint32_t> parts);
/// In more than one of them.
bool HasLooseTeeth(const GeometryObject& jaw);

} // namespace Kiru::Geometry

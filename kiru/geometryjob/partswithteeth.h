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
/// A retainer or an expander that was saved with its jaw: a solid of its own, however sharp, that lies deeper
/// than the teeth bite. No base can hold it.
std::vector<uint8_t> FindAppliances(const GeometryObject& jaw, std::span<const uint32_t> parts);
/// The large ones that a model has to show. Tongue that was scanned by itself lies between the teeth of a
/// lower jaw, and nobody misses it as one would a palate.
std::vector<uint8_t> FindPartsToShow(const GeometryObject& jaw, std::span<const uint32_t> parts);
/// Those of the large ones that have teeth, what stands on the gum as teeth do, and palate that only a slit
/// parts from them. There are several in a plaster model that was sawn apart, where a molar or a scan body
/// was scanned by itself, and in a file that holds both jaws.
std::vector<uint8_t> FindLargePartsWithTeeth(const GeometryObject& jaw, std::span<const uint32_t> parts);
/// All but those parts: a marker beside the jaw, a finger, a bit of a wire, or a scrap that floats over a
/// tooth. Without any teeth it may be a ridge, and no large one is among them.
std::vector<uint32_t> FindFacesBesideTeeth(const GeometryObject& jaw);
/// A base would reach for the others.
void KeepLargePartsWithTeeth(GeometryObject& jaw);
/// In more than one of them, which no slit of the palate explains.
bool HasLooseTeeth(const GeometryObject& jaw);
/// And the model doesn't show all of them: one lies in another, as a tooth before it was prepared and after,
/// or the base has grown without it.
bool HidesLooseTeeth(const GeometryObject& model, const GeometryObject& jaw);

} // namespace Kiru::Geometry

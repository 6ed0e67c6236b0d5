#pragma once

#include "kiru/math/meshrecords.h"

#include <cstdint>
#include <optional>
#include <span>
#include <vector>

namespace Kiru::Geometry
{

/// The number of the part that each face belongs to, counted in the order of their first faces. Faces that
/// touch, if only at one vertex, are in the same part.
std::vector<uint32_t> NumberParts(std::span<const Face> faces, uint32_t nVertices);
/// By these numbers. Without faces there is none too many.
bool IsOnePart(std::span<const uint32_t> numbers);
/// The faces in the same part as this one.
std::vector<bool> GetPartOfFace(std::span<const Face> faces, uint32_t nVertices, uint32_t nFace);

/// For each place the number of the part that has the nearest corner, if one is within reach. The corners are
/// those that faces begin with.
std::vector<std::optional<uint32_t>> FindPartsAt(std::span<const Math::Point> places, float fReach,
                                                 std::span<const Vertex> vertices,
                                                 std::span<const Face> faces,
                                                 std::span<const uint32_t> numbers);

struct PartSize {
    /// Of its first face.
    Math::Point corner;
    double fArea = 0;
    /// Seen from that corner, so that an open chip has next to none. Negative for a solid turned inside out.
    double fVolume = 0;
};
/// By the numbers of NumberParts, of which some may have gone.
std::vector<PartSize> MeasureParts(std::span<const Vertex> vertices, std::span<const Face> faces,
                                   std::span<const uint32_t> numbers);
/// For each of them whether it has no border.
std::vector<uint8_t> FindClosedParts(std::span<const Face> faces, uint32_t nVertices,
                                     std::span<const uint32_t> numbers);
/// In square millimetres. The smallest tooth has more.
inline constexpr double LargestCrumb = 20;
/// In cubic millimetres. The largest molar has less, with its roots.
inline constexpr double ThickestTooth = 1300;
/// For each of them whether it is a piece of a jaw that the scanner hasn't joined: its border lies at the
/// others, but not its middle. So do a front tooth, a scan body, and a false tooth that stands on the gum,
/// but no scraps, which hang free or lie over the jaw. With any, the largest one is marked as well.
std::vector<uint8_t> FindPartsInPlace(std::span<const Vertex> vertices, std::span<const Face> faces,
                                      std::span<const uint32_t> numbers, std::span<const PartSize> sizes);
/// For each of them whether it may be a part of a jaw: it is large next to the largest, or stands in a gap of
/// the others, as a front tooth does that the scanner hasn't joined to its gum. Bits of a wire aren't, nor
/// are scraps that lie over the jaw.
std::vector<uint8_t> FindLargeParts(std::span<const Vertex> vertices, std::span<const Face> faces,
                                    std::span<const uint32_t> numbers, std::span<const PartSize> sizes);

/// Of a solid: 2 for each of its surfaces, less 2 for each way through it.
int64_t GetEulerNumber(std::span<const Face> faces, uint32_t nVertices);

/// The others keep their order. False when none is marked.
bool DropMarked(std::vector<Face>& faces, std::span<const uint8_t> isMarked);
/// The others keep their order, and the faces follow them.
void RemoveUnusedVertices(std::vector<Vertex>& vertices, std::span<Face> faces);

} // namespace Kiru::Geometry

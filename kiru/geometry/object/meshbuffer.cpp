/*
 * Unpacks a mesh from raw bytes into local vectors, checks it, and only then writes it to the
 * target. TakeTriples moves the span past what it has read, so the vertices must be taken before
 * the faces.
 */
#include "kiru/geometry/object/meshbuffer.h"

#include <algorithm>
#include <cstring>

namespace Kiru::Geometry
{

namespace
{

/// Takes the number of triples and then the triples from the front of the bytes.
template <typename Triple>
bool TakeTriples(std::span<const unsigned char>& bytes, std::vector<Triple>& triples)
{
    static_assert(sizeof(Triple) == 12);
    uint32_t nCount;
    if (bytes.size() < sizeof nCount)
        return false;
    std::memcpy(&nCount, bytes.data(), sizeof nCount);
    bytes = bytes.subspan(sizeof nCount);
    // Dividing the bytes left, rather than multiplying the count, can't overflow, and a count that
    // is too high is turned down before memory is asked for.
    if (nCount > bytes.size() / sizeof(Triple))
        return false;
    triples.resize(nCount);
    std::copy_n(bytes.data(), nCount * sizeof(Triple), reinterpret_cast<unsigned char*>(triples.data()));
    bytes = bytes.subspan(nCount * sizeof(Triple));
    return true;
}

} // namespace

bool ReadMeshBuffer(std::span<const unsigned char> bytes, Renderable& mesh)
{
    std::vector<Math::Point> positions;
    std::vector<std::array<uint32_t, 3>> corners;
    if (!TakeTriples(bytes, positions) || !TakeTriples(bytes, corners))
        return false;
    // Corners are unsigned, so checking the largest of a face is enough.
    for (const auto& face : corners) {
        if (*std::max_element(face.begin(), face.end()) >= positions.size())
            return false;
    }
    mesh.vecVertices = {positions.begin(), positions.end()};
    mesh.vecFaces.assign(corners.size(), Face());
    for (size_t i = 0; i < corners.size(); ++i)
        mesh.vecFaces[i].nVertices = corners[i];
    mesh.vecTexCoords.clear();
    return true;
}

} // namespace Kiru::Geometry

/*
 * Moves the sides of solids that face the jaw from close by onto its surface and a little into it.
 * The jaw near the solids is gathered first, and the distance search is built on that alone. Each
 * face of a solid is then sampled for its contact with the jaw, and the results are summed by
 * part, since a single face can't tell whether its part belongs there. Faces that pass the limits
 * of their part add their outward directions to their vertices, which move last of all.
 */
#include "kiru/surface/repair/fillgluegaps.h"

#include "kiru/math/boundingbox.h"
#include "kiru/mesh/surfacedistance.h"
#include "kiru/surface/meshnormals.h"
#include "kiru/surface/meshparts.h"

#include <algorithm>
#include <optional>
#include <utility>
#include <vector>

namespace Kiru::Geometry
{

namespace
{

/// In millimetres.
constexpr float WidestGap = 1;

/// Of the jaw, what is near the solids.
std::vector<Face> FindJawAround(std::span<const Vertex> vertices, std::span<const Face> faces,
                                std::span<const uint32_t> numbers, std::span<const uint8_t> isSolid)
{
    std::optional<Math::BoundingBox> solids;
    for (size_t f = 0; f < faces.size(); ++f) {
        for (const uint32_t v : faces[f].nVertices) {
            if (!isSolid[numbers[f]])
                continue;
            if (!solids)
                solids.emplace().Set(vertices[v].ptPosition);
            solids->Extend(vertices[v].ptPosition);
        }
    }
    std::vector<Face> jaw;
    if (!solids)
        return jaw;
    // A jaw face left out by the box is then farther than WidestGap from every solid, where the
    // search wouldn't look anyway.
    solids->Inflate(WidestGap);
    for (size_t f = 0; f < faces.size(); ++f) {
        const auto& [a, b, c] = faces[f].nVertices;
        if (!isSolid[numbers[f]] &&
            solids->IntersectsTriangleBounds(vertices[a].ptPosition, vertices[b].ptPosition,
                                             vertices[c].ptPosition))
            jaw.push_back(faces[f]);
    }
    return jaw;
}

/// What of a solid looks at the jaw from close by.
struct Contact {
    /// In millimetres, where it is nearest.
    float fGap = WidestGap;
    /// In square millimetres.
    double fArea = 0;
    /// Behind the jaw's surface.
    double fWithin = 0;
};

// Lays a triangular grid of places over the face and asks for the nearest jaw face at each. Every
// place stands for an equal share of the area, so a face that is only partly near counts in part.
Contact MeasureContact(std::span<const Vertex> vertices, const Face& face, std::span<const Face> jaw,
                       const Mesh::SurfaceDistance& surface)
{
    // In millimetres, and of the cosine between both.
    constexpr double BitSize = 0.5, MostBits = 50;
    constexpr float LeastOpposed = 0.5f;
    const auto& [a, b, c] = face.nVertices;
    const Math::Point& corner = vertices[a].ptPosition;
    const Math::Vector toB = vertices[b].ptPosition - corner, toC = vertices[c].ptPosition - corner,
                       outwards = GetOutwards(vertices, face);
    // A longest side of 1 mm gives 1 / 0.5 + 1 = 3 rows with 3 + 2 + 1 = 6 places. The added row
    // keeps even the smallest face from having none.
    const auto nRows =
        static_cast<int>(std::min(std::max(toB.Length(), toC.Length()) / BitSize + 1, MostBits));
    const auto fRows = static_cast<float>(nRows);
    const double fBit = outwards.Length() * 2 / (fRows * (fRows + 1));
    Contact contact;
    for (int i = 0; i < nRows; ++i) {
        for (int j = 0; i + j < nRows; ++j) {
            const Math::Point place = corner + toB * ((static_cast<float>(i) + 1 / 3.0f) / fRows) +
                                      toC * ((static_cast<float>(j) + 1 / 3.0f) / fRows);
            const auto [fDistance, nFace] = surface.Find(place, WidestGap);
            if (nFace < 0)
                continue;
            const Math::Vector ofJaw = Math::GetUnit(GetOutwards(vertices, jaw[nFace]));
            // The length stands on the right because outwards isn't a unit vector. Only jaw faces
            // whose normal is at least 120 degrees from that of this face count.
            if (ofJaw.Dot(outwards) > -LeastOpposed * outwards.Length())
                continue;
            contact.fGap = std::min(contact.fGap, fDistance);
            contact.fArea += fBit;
            if (ofJaw.Dot(place - vertices[jaw[nFace].nVertices[0]].ptPosition) < 0)
                contact.fWithin += fBit;
        }
    }
    return contact;
}

} // namespace

bool FillGlueGaps(std::span<Vertex> vertices, std::span<const Face> faces, std::span<const uint32_t> numbers,
                  std::span<const uint8_t> isSolid)
{
    // In millimetres.
    constexpr float IntoJaw = 0.2f;
    // The gap for the glue is about as wide everywhere. Farther away is the next tooth.
    constexpr float Usual = 0.5f, Uneven = 0.4f;
    // Of the surface of a solid. What hangs below a palate may touch it somewhere.
    constexpr double LeastContact = 0.01;
    // Of the contact. What has more sticks in the jaw already.
    constexpr double MostWithin = 0.3;
    const std::vector<PartSize> sizes = MeasureParts(vertices, faces, numbers);
    const std::vector<Face> jaw = FindJawAround(vertices, faces, numbers, isSolid);
    const Mesh::SurfaceDistance surface(vertices, jaw);
    std::vector<Contact> contacts(isSolid.size());
    std::vector<std::pair<uint32_t, float>> touching;
    for (uint32_t f = 0; f < faces.size(); ++f) {
        if (!isSolid[numbers[f]] || sizes[numbers[f]].fArea < LargestCrumb)
            continue;
        const Contact contact = MeasureContact(vertices, faces[f], jaw, surface);
        if (contact.fArea == 0)
            continue;
        Contact& all = contacts[numbers[f]];
        all.fGap = std::min(all.fGap, contact.fGap);
        all.fArea += contact.fArea;
        all.fWithin += contact.fWithin;
        touching.emplace_back(f, contact.fGap);
    }
    // This has to wait for the sums over all faces. A part that comes as near as 0.3 mm keeps its
    // faces up to 0.7 mm away, one at 0.05 mm those up to 0.5 mm.
    std::erase_if(touching, [&](const auto& face) {
        const auto& [f, fGap] = face;
        const Contact& contact = contacts[numbers[f]];
        return fGap > std::max(Usual, contact.fGap + Uneven) ||
               contact.fArea < LeastContact * sizes[numbers[f]].fArea ||
               contact.fWithin > MostWithin * contact.fArea;
    });
    // Larger faces weigh more in the direction of a shared vertex. Vertices without a touching
    // face keep a zero vector and stay where they are.
    std::vector<Math::Vector> ways(vertices.size());
    for (const auto& [f, fGap] : touching) {
        for (const uint32_t v : faces[f].nVertices)
            ways[v] += GetOutwards(vertices, faces[f]);
    }
    // Each vertex goes its own distance, so the back takes on the shape of the jaw: one that is
    // 0.3 mm away moves by 0.5 mm.
    for (size_t v = 0; v < ways.size(); ++v) {
        if (Math::Point& place = vertices[v].ptPosition; ways[v].Length() > 0)
            place += Math::GetUnit(ways[v]) * (surface.Find(place, WidestGap).fDistance + IntoJaw);
    }
    return !touching.empty();
}

} // namespace Kiru::Geometry

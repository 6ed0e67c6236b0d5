/*
 * Pushes two sides of a surface apart where they lie closer than Thickness or have passed through
 * each other. PartSides finds the way from one side to the other, gathers the faces near the place
 * and measures along their edges how far the corners are from it. From each corner in reach it
 * then looks along that way for the opposed side. The moves are only gathered at first and made at
 * the end, so that all are measured on the unmoved surface.
 */
#include "kiru/surface/repair/partsides.h"

#include "kiru/math/boundingbox.h"
#include "kiru/mesh/boxhierarchy.h"
#include "kiru/surface/columngrid.h"
#include "kiru/surface/meshnormals.h"

#include <algorithm>
#include <cfloat>
#include <cmath>
#include <unordered_map>

namespace Kiru::Geometry
{

namespace
{

using Math::Point;
using Math::Vector;

/// In millimetres: how thick the edge gets, and how far around it the surface may follow.
constexpr float Thickness = 0.2f, Around = 1;
/// In millimetres. Sides that are farther behind each other aren't those of an edge.
constexpr float Deepest = 1;

/// From the back to the front or the reverse.
Vector FindWayThrough(std::span<const Vertex> vertices, std::span<const Face> faces,
                      std::span<const uint32_t> place)
{
    Vector way;
    for (const uint32_t f : place) {
        const Vector outwards = GetOutwards(vertices, faces[f]);
        if (outwards.Length() > way.Length())
            way = outwards;
    }
    constexpr int Rounds = 4;
    for (int i = 0; i < Rounds; ++i) {
        Vector sum;
        for (const uint32_t f : place) {
            const Vector outwards = GetOutwards(vertices, faces[f]);
            // A normal that looks against the way is reversed, else front and back would cancel
            // out: (0, 0, 1) and (0, 0, -1) add up to (0, 0, 2) here.
            sum = sum + outwards * (outwards.Dot(way) < 0 ? -1.0f : 1.0f);
        }
        way = sum;
    }
    return Math::GetUnit(way);
}

struct Corner {
    Vector outwards;
    float fFromPlace = FLT_MAX;
};

} // namespace

void PartSides(std::vector<Vertex>& vertices, std::span<const Face> faces, std::span<const uint32_t> place)
{
    const Vector up = FindWayThrough(vertices, faces, place);
    if (up.Length() == 0)
        return;
    // The axis to cross with must not be parallel to up, or nothing would be left. With up at (1,
    // 0, 0) it is the y axis, and right becomes (0, 0, 1).
    const Vector right = Math::GetUnit(up.Cross(std::abs(up.x) < 0.5f ? Vector(1, 0, 0) : Vector(0, 1, 0))),
                 behind = up.Cross(right);

    Math::BoundingBox box(vertices[faces[place.front()].nVertices[0]].ptPosition,
                          vertices[faces[place.front()].nVertices[0]].ptPosition, 0);
    std::unordered_map<uint32_t, Corner> corners;
    for (const uint32_t f : place) {
        for (const uint32_t v : faces[f].nVertices) {
            box.Extend(vertices[v].ptPosition);
            corners[v].fFromPlace = 0;
        }
    }
    // A way along edges is never shorter than the straight one, so what can be reached within
    // Around lies in this box.
    box.Inflate(Around);
    std::vector<Face> near;
    std::vector<uint8_t> ofPlace;
    for (size_t f = 0; f < faces.size(); ++f) {
        if (std::ranges::any_of(faces[f].nVertices,
                                [&](uint32_t v) { return box.Contains(vertices[v].ptPosition); })) {
            near.push_back(faces[f]);
            // The search needs place in ascending order.
            ofPlace.push_back(std::ranges::binary_search(place, f));
        }
    }
    for (const Face& face : near) {
        for (const uint32_t v : face.nVertices)
            corners[v].outwards = corners[v].outwards + GetOutwards(vertices, face);
    }
    // Goes over the edges until no way gets shorter. Along edges of 0.4, 0.5 and 0.2 the corners
    // get 0.4 and 0.9; the third would be at 1.1 and stays at FLT_MAX.
    for (bool bCloser = true; bCloser;) {
        bCloser = false;
        for (const Face& face : near) {
            for (int k = 0; k < 3; ++k) {
                const uint32_t a = face.nVertices[k], b = face.nVertices[(k + 1) % 3];
                const float fLength = vertices[a].ptPosition.Distance(vertices[b].ptPosition);
                for (const auto& [from, to] : {std::pair(a, b), {b, a}}) {
                    const float fWay = corners[from].fFromPlace + fLength;
                    if (fWay < Around && fWay < corners[to].fFromPlace) {
                        corners[to].fFromPlace = fWay;
                        bCloser = true;
                    }
                }
            }
        }
    }

    // Seen along the way through, both sides lie above each other.
    const auto turn = [&](uint32_t v) {
        const Vector p = vertices[v].ptPosition - box.ptMin;
        return Point(p.Dot(right), p.Dot(behind), p.Dot(up));
    };
    std::vector<Math::BoundingBox> boxes;
    for (const Face& face : near) {
        const Point a = turn(face.nVertices[0]);
        boxes.emplace_back(a, a, 0);
        boxes.back().Extend(turn(face.nVertices[1]));
        boxes.back().Extend(turn(face.nVertices[2]));
    }
    const Mesh::BoxHierarchy hierarchy(boxes);
    std::vector<std::pair<uint32_t, Vector>> moves;
    for (const auto& [v, corner] : corners) {
        if (corner.fFromPlace >= Around)
            continue;
        const Point p = turn(v);
        const float fSlope = Math::GetUnit(corner.outwards).Dot(up), fSide = fSlope < 0 ? -1.0f : 1.0f;
        // Without an opposed side this stays above Thickness, and the vertex where it is.
        float fThick = Deepest;
        const auto isAt = [&p](const Math::BoundingBox& b) {
            return b.ptMin.x <= p.x && b.ptMax.x >= p.x && b.ptMin.y <= p.y && b.ptMax.y >= p.y;
        };
        hierarchy.Visit(isAt, [&](uint32_t f) {
            if (!isAt(boxes[f]) || GetOutwards(vertices, near[f]).Dot(up) * fSide >= 0)
                return;
            const auto& [a, b, c] = near[f].nVertices;
            const auto crossing = FindCrossing(turn(a), turn(b), turn(c), p.x, p.y);
            if (!crossing)
                return;
            // What lies before a side elsewhere is another tooth.
            const float fHere = (p.z - crossing->z) * fSide;
            // Less than zero where the sides have changed places: a front at 5.0 with its back at
            // 5.1 gives -0.1, seen from either. That counts only between a corner and a face that
            // both belong to the place.
            if (std::abs(fHere) < std::abs(fThick) && (fHere >= 0 || (ofPlace[f] && corner.fFromPlace == 0)))
                fThick = fHere;
        });
        if (fThick >= Thickness)
            continue;
        // On the edge itself, neither side goes on.
        const float fShare = std::min(1.0f, 2 * std::abs(fSlope)) * (1 - corner.fFromPlace / Around);
        // Each side goes half the way: at -0.1 and with a full share both move by 0.15 and end 0.2
        // apart. A slope of 0.25 halves the share, and so does a distance of 0.5 from the place.
        moves.emplace_back(v, up * (fSide * fShare * (Thickness - fThick) / 2));
    }
    for (const auto& [v, move] : moves)
        vertices[v].ptPosition = vertices[v].ptPosition + move;
}

} // namespace Kiru::Geometry

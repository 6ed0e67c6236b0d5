#include "kiru/surface/drawnbase.h"

#include "kiru/surface/linearequations.h"
#include "kiru/surface/meshnormals.h"
#include "kiru/surface/meshparts.h"
#include "kiru/surface/repair/mendsurface.h"

#include <algorithm>
#include <array>
#include <cfloat>
#include <cmath>
#include <map>

namespace Kiru::Geometry
{

namespace
{

using Math::Vector;

/// Of a sine, what the numbers of a file round off.
constexpr double Parallel = 0.004;

/// That most of the surface looks to exactly, whatever else the model has.
Vector FindWayOfLargestPlane(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    constexpr float Coarse = 50;
    std::map<std::array<int, 3>, Vector> planes;
    for (const Face& face : faces) {
        const Vector outwards = GetOutwards(vertices, face);
        const Vector way = Math::GetUnit(outwards) * Coarse;
        planes[{static_cast<int>(std::lround(way.x)), static_cast<int>(std::lround(way.y)),
                static_cast<int>(std::lround(way.z))}] += outwards;
    }
    Vector largest;
    for (const auto& [key, sum] : planes)
        largest = sum.Length() > largest.Length() ? sum : largest;
    return Math::GetUnit(largest);
}

/// The same way as exactly as the walls run. A rim may have a notch.
Vector FollowWalls(std::span<const Vertex> vertices, std::span<const Face> faces, Vector way)
{
    for (const double fParallel : {0.05, 0.01}) {
        std::array<std::array<double, 4>, 3> rows{};
        double fArea = 0;
        for (const Face& face : faces) {
            const Vector outwards = GetOutwards(vertices, face);
            const double fLength = outwards.Length();
            if (!(fLength > 0) || std::abs(way.Dot(outwards)) > fParallel * fLength)
                continue;
            fArea += fLength;
            const std::array<double, 3> normal{outwards.x, outwards.y, outwards.z};
            for (size_t i = 0; i < rows.size(); ++i) {
                for (size_t k = 0; k < rows.size(); ++k)
                    rows[i][k] += normal[i] * normal[k] / fLength;
            }
        }
        // What the walls don't look to is what this makes longest.
        constexpr double Little = 1e-6;
        for (size_t i = 0; i < rows.size(); ++i)
            rows[i][i] += Little * fArea;
        rows[0][3] = way.x * Little * fArea;
        rows[1][3] = way.y * Little * fArea;
        rows[2][3] = way.z * Little * fArea;
        if (const auto next = Solve(rows))
            way = Math::GetUnit(Vector(static_cast<float>((*next)[0]), static_cast<float>((*next)[1]),
                                       static_cast<float>((*next)[2])));
    }
    return way;
}

} // namespace

std::vector<uint8_t> FindDrawnBase(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    // In millimetres, and in square ones.
    constexpr float Flat = 0.02f;
    constexpr double LeastWalls = 300;
    // Of the walls that stand on the floor. A blade may cut one side of a plaster model as straight.
    constexpr double AllAround = 0.9;
    const Extent extent = MeasureExtent(vertices, faces);
    // The sum of all normals of what ends in a plane is upright to that.
    const Vector opening(static_cast<float>(extent.opening.x), static_cast<float>(extent.opening.y),
                         static_cast<float>(extent.opening.z));
    const Vector toFloor = FollowWalls(
        vertices, faces, HasRim(extent) ? Math::GetUnit(opening) : FindWayOfLargestPlane(vertices, faces));
    float fFloor = -FLT_MAX;
    for (const Face& face : faces) {
        for (const uint32_t v : face.nVertices)
            fFloor = std::max(fFloor, static_cast<float>(toFloor.Dot(vertices[v].ptPosition)));
    }

    const auto isAtFloor = [&](const Face& face) {
        return std::ranges::any_of(
            face.nVertices, [&](uint32_t v) { return toFloor.Dot(vertices[v].ptPosition) > fFloor - Flat; });
    };

    // Its ledges are as flat as the floor.
    std::vector<uint32_t> numbers;
    std::vector<Face> straight;
    std::vector<double> walls;
    double fAtFloor = 0, fStraight = 0;
    for (uint32_t f = 0; f < faces.size(); ++f) {
        const Vector outwards = GetOutwards(vertices, faces[f]);
        const double fLength = outwards.Length();
        const bool bWall = std::abs(toFloor.Dot(outwards)) <= Parallel * fLength;
        const bool bLevel = toFloor.Cross(outwards).Length() <= Parallel * fLength;
        if (!bLevel && isAtFloor(faces[f])) {
            fAtFloor += fLength;
            fStraight += bWall ? fLength : 0;
        }
        if (!bWall && !bLevel)
            continue;
        numbers.push_back(f);
        straight.push_back(faces[f]);
        walls.push_back(bWall ? fLength : 0);
    }
    if (fStraight < AllAround * fAtFloor)
        return {};
    const std::vector<uint32_t> parts = NumberParts(straight, static_cast<uint32_t>(vertices.size()));
    std::vector<uint8_t> isBase(straight.size());
    for (size_t i = 0; i < straight.size(); ++i)
        isBase[parts[i]] |= isAtFloor(straight[i]);
    std::vector<uint8_t> found(faces.size());
    double fWalls = 0;
    for (size_t i = 0; i < straight.size(); ++i) {
        found[numbers[i]] = isBase[parts[i]];
        fWalls += isBase[parts[i]] ? walls[i] : 0;
    }
    // A box by itself is no base of anything.
    return fWalls < LeastWalls || std::ranges::count(found, 0) == 0 ? std::vector<uint8_t>() : found;
}

} // namespace Kiru::Geometry

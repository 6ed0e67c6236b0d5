#include "kiru/surface/drawnbase.h"

#include "kiru/surface/linearequations.h"
#include "kiru/surface/meshnormals.h"
#include "kiru/surface/meshparts.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/utils/collectinblocks.h"

#include <algorithm>
#include <array>
#include <cfloat>
#include <cmath>

namespace Kiru::Geometry
{

namespace
{

using Math::Vector;

/// Of a sine, what the numbers of a file round off.
constexpr double Parallel = 0.004;

constexpr size_t BlockSize = 16384;

/// That most of the surface looks to exactly, whatever else the model has.
Vector FindWayOfLargestPlane(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    constexpr int Coarse = 50, Ways = 2 * Coarse + 1;
    struct Look {
        size_t nPlane;
        Vector outwards;
    };
    const auto looks =
        Utils::CollectInBlocks<Look>(faces.size(), BlockSize, [&](size_t begin, size_t end, auto& found) {
            for (const Face& face : faces.subspan(begin, end - begin)) {
                const Vector outwards = GetOutwards(vertices, face);
                const Vector way = Math::GetUnit(outwards) * static_cast<float>(Coarse);
                size_t nPlane = 0;
                for (const float f : {way.x, way.y, way.z})
                    nPlane = nPlane * Ways + std::lround(f) + Coarse;
                if (way.Dot(way) > 0)
                    found.push_back({nPlane, outwards});
            }
        });
    std::vector<Vector> planes(static_cast<size_t>(Ways) * Ways * Ways);
    for (const auto& [nPlane, outwards] : looks)
        planes[nPlane] += outwards;
    return Math::GetUnit(
        *std::ranges::max_element(planes, {}, [](const Vector& sum) { return sum.Dot(sum); }));
}

/// The same way as exactly as the walls run. A rim may have a notch.
Vector FollowWalls(std::span<const Vertex> vertices, std::span<const Face> faces, Vector way)
{
    for (const double fParallel : {0.05, 0.01}) {
        std::array<std::array<double, 4>, 3> rows{};
        double fArea = 0;
        const auto walls = Utils::CollectInBlocks<Vector>(
            faces.size(), BlockSize, [&](size_t begin, size_t end, std::vector<Vector>& found) {
                for (const Face& face : faces.subspan(begin, end - begin)) {
                    const Vector outwards = GetOutwards(vertices, face);
                    const double fLength = outwards.Length();
                    if (fLength > 0 && std::abs(way.Dot(outwards)) <= fParallel * fLength)
                        found.push_back(outwards);
                }
            });
        for (const Vector& outwards : walls) {
            const double fLength = outwards.Length();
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
    if (faces.empty())
        return {};
    const Extent extent = MeasureExtent(vertices, faces);
    // The sum of all normals of what ends in a plane is upright to that.
    const Vector opening(static_cast<float>(extent.opening.x), static_cast<float>(extent.opening.y),
                         static_cast<float>(extent.opening.z));
    const Vector toFloor = FollowWalls(
        vertices, faces, HasRim(extent) ? Math::GetUnit(opening) : FindWayOfLargestPlane(vertices, faces));
    const float fFloor = std::ranges::max(Utils::CollectInBlocks<float>(
        faces.size(), BlockSize, [&](size_t begin, size_t end, std::vector<float>& found) {
            found.push_back(-FLT_MAX);
            for (const Face& face : faces.subspan(begin, end - begin)) {
                for (const uint32_t v : face.nVertices)
                    found.back() =
                        std::max(found.back(), static_cast<float>(toFloor.Dot(vertices[v].ptPosition)));
            }
        }));

    struct Side {
        uint32_t nFace;
        double fLength;
        bool bWall, bLevel, bAtFloor;
    };
    std::vector<Side> sides = Utils::CollectInBlocks<Side>(
        faces.size(), BlockSize, [&](size_t begin, size_t end, std::vector<Side>& found) {
            for (size_t f = begin; f < end; ++f) {
                const Vector outwards = GetOutwards(vertices, faces[f]);
                const double fLength = outwards.Length();
                const Side side{static_cast<uint32_t>(f), fLength,
                                std::abs(toFloor.Dot(outwards)) <= Parallel * fLength,
                                toFloor.Cross(outwards).Length() <= Parallel * fLength,
                                std::ranges::any_of(faces[f].nVertices, [&](uint32_t v) {
                                    return toFloor.Dot(vertices[v].ptPosition) > fFloor - Flat;
                                })};
                if (side.bWall || side.bLevel || side.bAtFloor)
                    found.push_back(side);
            }
        });
    double fAtFloor = 0, fStraight = 0;
    for (const Side& side : sides) {
        if (side.bAtFloor && !side.bLevel) {
            fAtFloor += side.fLength;
            fStraight += side.bWall ? side.fLength : 0;
        }
    }
    if (fStraight < AllAround * fAtFloor)
        return {};
    // Its ledges are as flat as the floor.
    std::erase_if(sides, [](const Side& side) { return !side.bWall && !side.bLevel; });
    std::vector<Face> straight;
    for (const Side& side : sides)
        straight.push_back(faces[side.nFace]);
    const std::vector<uint32_t> parts = NumberParts(straight, static_cast<uint32_t>(vertices.size()));
    std::vector<uint8_t> isBase(straight.size());
    for (size_t i = 0; i < sides.size(); ++i)
        isBase[parts[i]] |= sides[i].bAtFloor;
    std::vector<uint8_t> found(faces.size());
    double fWalls = 0;
    for (size_t i = 0; i < sides.size(); ++i) {
        found[sides[i].nFace] = isBase[parts[i]];
        fWalls += isBase[parts[i]] && sides[i].bWall ? sides[i].fLength : 0;
    }
    // A box by itself is no base of anything.
    return fWalls < LeastWalls || std::ranges::count(found, 0) == 0 ? std::vector<uint8_t>() : found;
}

} // namespace Kiru::Geometry

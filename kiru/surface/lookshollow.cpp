#include "kiru/surface/lookshollow.h"

#include "kiru/surface/meshparts.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/surface/solidcolumns.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <cfloat>
#include <cmath>
#include <map>
#include <utility>

namespace Kiru::Geometry
{

namespace
{

/// The first lies below the base, as it does where that has lost its edge.
std::span<const SolidColumns::Air> GetEnclosedAir(const SolidColumns::Column& column)
{
    return column.air.subspan(std::min<size_t>(column.air.size(), 1));
}

bool IsHigh(const SolidColumns::Air& air)
{
    constexpr float LeastHeight = 2;
    return std::isfinite(air.fTo) && air.fTo - air.fFrom > LeastHeight;
}

/// Looking level from there to all four sides, one sees walls: below the widest part of a tooth at most
/// three.
bool IsBetweenWalls(const SolidColumns& columns, int nColumn, int nRow, float fHeight)
{
    const auto isSolid = [&](int i, int j) {
        const std::span<const SolidColumns::Air> air = columns.GetColumn(i, j).air;
        // What lies below the base is no wall either.
        return fHeight > air.front().fTo && std::ranges::none_of(air, [&](const SolidColumns::Air& part) {
                   return part.fFrom < fHeight && fHeight < part.fTo;
               });
    };
    const std::pair<int, int> ways[] = {{1, 0}, {-1, 0}, {0, 1}, {0, -1}};
    return std::ranges::all_of(ways, [&](const auto& way) {
        for (int i = nColumn, j = nRow;
             i >= 0 && j >= 0 && i < columns.GetColumnCount() && j < columns.GetRowCount();
             i += way.first, j += way.second) {
            if (isSolid(i, j))
                return true;
        }
        return false;
    });
}

} // namespace

bool LooksHollow(std::span<const Vertex> vertices, std::span<const Face> faces, bool bBaseBelow)
{
    if (CountBodies(vertices, faces).nCavities > 0)
        return true;
    // Of all columns. Behind walls of 4 mm the cavity of a narrow jaw has 0.07 of them, and what flaps of
    // cheek enclose has 0.04.
    constexpr float LeastCavity = 0.055f;
    const SolidColumns columns(vertices, faces, bBaseBelow);
    int nSolid = 0, nHollow = 0;
    for (int i = 0; i < columns.GetColumnCount(); ++i) {
        for (int j = 0; j < columns.GetRowCount(); ++j) {
            const auto column = columns.GetColumn(i, j);
            nSolid += column.air.size() > 1;
            nHollow += std::ranges::any_of(GetEnclosedAir(column), [&](const SolidColumns::Air& air) {
                return IsHigh(air) && IsBetweenWalls(columns, i, j, (air.fFrom + air.fTo) / 2);
            });
        }
    }
    return static_cast<float>(nHollow) > LeastCavity * static_cast<float>(nSolid);
}

bool LooksLabelled(std::span<const Vertex> vertices, std::span<const Face> faces, bool bBaseBelow)
{
    // In millimetres, how deep letters are, and square millimetres of their floors.
    constexpr float Shallowest = 0.3f, Deepest = 5.5f, Step = 0.05f, LeastArea = 1;
    const SolidColumns columns(vertices, faces, bBaseBelow);
    // All of them are as deep, and level with the base.
    std::map<int, float> floors;
    for (const Face& face : faces) {
        float fLowest = FLT_MAX, fHighest = -FLT_MAX;
        for (const uint32_t v : face.nVertices) {
            const Math::Point& p = vertices[v].ptPosition;
            const float fDepth = columns.GetHeight(p) - columns.GetHeight(columns.GetBasePoint(p.x, p.y));
            fLowest = std::min(fLowest, fDepth);
            fHighest = std::max(fHighest, fDepth);
        }
        if (fLowest < Shallowest || fHighest > Deepest || fHighest - fLowest > Step / 5)
            continue;
        const Math::Point &a = vertices[face.nVertices[0]].ptPosition,
                          &b = vertices[face.nVertices[1]].ptPosition,
                          &c = vertices[face.nVertices[2]].ptPosition;
        const Math::Vector outwards = (c - a).Cross(b - a);
        // Towards the base.
        if ((outwards.z < 0) == bBaseBelow)
            floors[static_cast<int>(std::lround(fLowest / Step))] += std::abs(outwards.z) / 2;
    }
    return std::ranges::any_of(floors, [](const auto& floor) { return floor.second > LeastArea; });
}

bool LooksBased(std::span<const Vertex> vertices, std::span<const Face> faces, bool bBaseBelow)
{
    // In millimetres, and of all columns: teeth hang over a narrow base.
    constexpr float Flat = 0.2f, LeastPart = 0.6f;
    const SolidColumns columns(vertices, faces, bBaseBelow);
    int nSolid = 0, nStanding = 0;
    for (int i = 0; i < columns.GetColumnCount(); ++i) {
        for (int j = 0; j < columns.GetRowCount(); ++j) {
            const auto column = columns.GetColumn(i, j);
            if (column.air.size() < 2)
                continue;
            const float fBase = columns.GetHeight(columns.GetBasePoint(column.x, column.y));
            ++nSolid;
            nStanding += std::abs(column.air.front().fTo - fBase) < Flat;
        }
    }
    return static_cast<float>(nStanding) > LeastPart * static_cast<float>(nSolid);
}

std::vector<Face> FindFacesOfJaw(std::span<const Vertex> vertices, std::span<const Face> faces, bool bLower)
{
    // In millimetres.
    constexpr float DeepestLetter = 2;
    const bool bUpsideDown = !LooksBased(vertices, faces, bLower) && LooksBased(vertices, faces, !bLower);
    const SolidColumns columns(vertices, faces, bLower != bUpsideDown);
    std::vector<uint8_t> isDropped(faces.size());
    Utils::ForBlocks(faces.size(), 4096, [&](size_t begin, size_t end) {
        for (size_t f = begin; f < end; ++f) {
            const Math::Point &a = vertices[faces[f].nVertices[0]].ptPosition,
                              &b = vertices[faces[f].nVertices[1]].ptPosition,
                              &c = vertices[faces[f].nVertices[2]].ptPosition;
            const Math::Point before =
                (a + b + c) / 3.0f + Math::GetUnit((c - a).Cross(b - a)) * SolidColumns::Spacing;
            const float fHeight = columns.GetHeight(before);
            const float fBase = columns.GetHeight(columns.GetBasePoint(before.x, before.y));
            isDropped[f] = fHeight < fBase + DeepestLetter;
            if (isDropped[f])
                continue;
            columns.VisitAround(before.x, before.y, SolidColumns::Spacing, [&](const auto& column) {
                isDropped[f] = std::ranges::any_of(GetEnclosedAir(column), [&](const SolidColumns::Air& air) {
                    return IsHigh(air) && air.fFrom < fHeight && fHeight < air.fTo;
                });
                return !isDropped[f];
            });
        }
    });
    std::vector<Face> kept;
    for (size_t f = 0; f < faces.size(); ++f) {
        if (!isDropped[f])
            kept.push_back(faces[f]);
    }
    return kept;
}

} // namespace Kiru::Geometry

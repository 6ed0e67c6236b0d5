#include "kiru/surface/lookshollow.h"

#include "kiru/surface/meshparts.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/surface/solidcolumns.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <cmath>
#include <numeric>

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

} // namespace

bool LooksHollow(std::span<const Vertex> vertices, std::span<const Face> faces, bool bBaseBelow)
{
    if (CountBodies(vertices, faces).nCavities > 0)
        return true;
    const SolidColumns columns(vertices, faces, bBaseBelow);
    constexpr float LeastCavity = 0.1f, LeastPart = 0.2f;
    int nSolid = 0, nEnclosed = 0;
    for (int i = 0; i < columns.GetColumnCount(); ++i) {
        for (int j = 0; j < columns.GetRowCount(); ++j) {
            const auto air = columns.GetColumn(i, j).air;
            nSolid += air.size() > 1;
            nEnclosed += std::ranges::any_of(GetEnclosedAir(columns.GetColumn(i, j)), IsHigh);
        }
    }
    // Plaster has a hole for a magnet or a pin.
    const std::vector<int>& cavities = columns.GetCavities();
    const int nInCavities = std::accumulate(cavities.begin(), cavities.end(), 0);
    if (static_cast<float>(nInCavities) > LeastCavity * static_cast<float>(nSolid))
        return true;
    // A drained cavity can seem to hang together with the air around the model. But several drains make rings
    // of it, and there is air above a fifth of its columns, where that of undercuts alone is less.
    return GetEulerNumber(faces, static_cast<uint32_t>(vertices.size())) < 2 &&
           static_cast<float>(nEnclosed) > LeastPart * static_cast<float>(nSolid);
}

std::vector<Face> FindFacesOfJaw(std::span<const Vertex> vertices, std::span<const Face> faces,
                                 bool bBaseBelow)
{
    // In millimetres.
    constexpr float DeepestLetter = 2;
    const SolidColumns columns(vertices, faces, bBaseBelow);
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

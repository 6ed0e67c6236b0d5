#include "kiru/surface/lookshollow.h"

#include "kiru/surface/meshparts.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/surface/solidcolumns.h"

#include <algorithm>
#include <cmath>
#include <numeric>

namespace Kiru::Geometry
{

bool LooksHollow(std::span<const Vertex> vertices, std::span<const Face> faces, bool bBaseBelow)
{
    if (CountBodies(vertices, faces).nCavities > 0)
        return true;
    const SolidColumns columns(vertices, faces, bBaseBelow);
    constexpr float LeastHeight = 2, LeastCavity = 0.1f, LeastPart = 0.2f;
    int nSolid = 0, nEnclosed = 0;
    for (int i = 0; i < columns.GetColumnCount(); ++i) {
        for (int j = 0; j < columns.GetRowCount(); ++j) {
            const auto air = columns.GetColumn(i, j).air;
            nSolid += air.size() > 1;
            // The first lies below the base, as it does where that has lost its edge.
            nEnclosed += std::ranges::any_of(air.subspan(std::min<size_t>(air.size(), 1)), [](const auto& a) {
                return std::isfinite(a.fTo) && a.fTo - a.fFrom > LeastHeight;
            });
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

} // namespace Kiru::Geometry

/*
 * Collects the planes of the grid that are switched on and lists an angle for each as text. Both
 * functions share the slot order of GridPlanes, so a plane, its angle and its head belong together
 * by index.
 */
#include "kiru/measurements/gridplanes.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/scene/grid.h"
#include "kiru/utils/stringutils.h"

namespace Kiru::Measurements
{

GridPlanes GetShownGridPlanes(const Geometry::Geometry* pDocument)
{
    GridPlanes planes;
    if (!pDocument || !pDocument->bGridShown)
        return planes;
    // The names of the texts are those of the settings, which aren't those of the axes.
    const Geometry::Grid& grid = *pDocument->pGrid;
    // Slot 0 gets the grid's XZ plane although its head below is XY; reordering either side would
    // mislabel the angles.
    if (grid.bFirstPlane)
        grid.GetPlaneXZ(planes[0].emplace());
    if (grid.bSecondPlane)
        grid.GetPlaneYZ(planes[1].emplace());
    if (grid.bThirdPlane)
        grid.GetPlaneXY(planes[2].emplace());
    return planes;
}

std::wstring ListGridAngles(const GridPlanes& planes, const std::array<float, 3>& angles)
{
    constexpr const wchar_t* Heads[] = {L"\n XY: ", L"\n YZ: ", L"\n ZX: "};
    std::wstring text;
    for (size_t i = 0; i < planes.size(); ++i) {
        // Angles of empty slots are ignored, so with no plane shown the text is empty.
        if (planes[i])
            text += Heads[i] + StringUtils::NumberToWString(angles[i], 2) + L" deg.";
    }
    return text;
}

} // namespace Kiru::Measurements

/*
 * Finds the faces of an upright scan whose back is what the other jaw would meet first. One pass
 * over a grid of vertical columns keeps the crossing nearest the teeth in each, and which side it
 * shows. A second takes the faces that point away from the teeth close to such a crossing.
 */
#include "kiru/surface/turnedover.h"

#include "kiru/surface/columngrid.h"
#include "kiru/surface/facesearch.h"
#include "kiru/surface/meshbox.h"
#include "kiru/surface/meshnormals.h"

#include <algorithm>
#include <cfloat>
#include <cmath>

namespace Kiru::Geometry
{

std::vector<TurnedFace> FindFacesTurnedOver(std::span<const Vertex> vertices, std::span<const Face> faces,
                                            const Math::Vector& toRoots)
{
    constexpr float Upright = 0.7f;
    // In millimetres. What is larger is no jaw.
    constexpr float Spacing = 0.25f, Largest = 300, Thickness = 1;
    const Math::BoundingBox box = GetBox(vertices);
    const Math::Vector size = box.ptMax - box.ptMin;
    const bool bUpper = toRoots.z > 0;
    if (!(std::max(size.x, size.y) < Largest) || std::abs(toRoots.z) < Upright)
        return {};
    // The division cuts off but the lookup below rounds, hence 2 more: 10.2 mm gives 42 columns,
    // and lround(40.8) is 41, the last.
    const ColumnGrid grid{box.ptMin.x, box.ptMin.y, Spacing, static_cast<int>(size.x / Spacing) + 2,
                          static_cast<int>(size.y / Spacing) + 2};
    const float fToTeeth = bUpper ? -1.0f : 1.0f;
    struct Sight {
        float fHeight = -FLT_MAX;
        bool bBack = false;
    };
    std::vector<Sight> sights(static_cast<size_t>(grid.nColumns) * grid.nRows);
    grid.VisitCrossings(vertices, faces, [&](int i, int j, float z, bool bBegins) {
        Sight& sight = sights[static_cast<size_t>(i) * grid.nRows + j];
        // Heights grow towards the teeth: in an upper jaw z = -12 beats z = -9.
        if (fToTeeth * z > sight.fHeight)
            sight = {fToTeeth * z, bBegins != bUpper};
    });
    std::vector<TurnedFace> found;
    float fArea = 0;
    for (uint32_t f = 0; f < faces.size(); ++f) {
        const float fAway = -fToTeeth * static_cast<float>(GetOutwards(vertices, faces[f]).z);
        if (!(fAway > 0))
            continue;
        const Math::Point middle = GetCentroid(vertices, faces[f]);
        const auto i = static_cast<size_t>(std::lround((middle.x - grid.fLeft) / Spacing)),
                   j = static_cast<size_t>(std::lround((middle.y - grid.fFront) / Spacing));
        const Sight& sight = sights[i * grid.nRows + j];
        // Under a top at 12, a middle at 11.3 counts, one at 10.8 is a deeper layer. Columns
        // without a crossing keep bBack false.
        if (sight.bBack && fToTeeth * middle.z > sight.fHeight - Thickness) {
            found.push_back({f, fAway});
            fArea += fAway;
        }
    }
    return fArea > MostOfRags ? found : std::vector<TurnedFace>();
}

} // namespace Kiru::Geometry

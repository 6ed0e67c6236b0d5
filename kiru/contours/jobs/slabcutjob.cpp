/*
 * Parts objects along the loops in their contourPreview by subtracting a thin square slab laid
 * through each loop. The results are put aside as replacements, and one failed cut drops them all.
 */
#include "kiru/contours/jobs/slabcutjob.h"

#include "kiru/geometry/document/geometry.h"

#include <algorithm>
#include <cmath>

namespace Kiru::Geometry
{

namespace
{

using Math::Point;
using Math::Vector;

void MakeSlab(GeometryObject& slab, const std::vector<Point>& loop)
{
    constexpr float Margin = 0.1f, HalfThickness = 0.025f;
    constexpr std::array<uint32_t, 3> Faces[] = {{0, 2, 3}, {3, 1, 0}, {7, 6, 4}, {5, 7, 4},
                                                 {4, 0, 1}, {1, 5, 4}, {6, 2, 0}, {0, 4, 6},
                                                 {3, 7, 5}, {5, 1, 3}, {2, 6, 7}, {7, 3, 2}};
    Point centre;
    for (const Point& p : loop)
        centre += p / static_cast<float>(loop.size());
    float fRadius = 0;
    Vector normal;
    for (size_t i = 0; i < loop.size(); ++i) {
        fRadius = std::max(fRadius, centre.Distance(loop[i]) + Margin);
        // Each cross product is as long as twice its triangle's area, so the sum gives a mean
        // direction even for a loop that isn't flat.
        normal += (loop[i] - centre).Cross(loop[(i + 1) % loop.size()] - centre);
    }
    normal.Normalize();
    // The axis furthest from the normal keeps u from vanishing: normal (0, 0, 1) picks (1, 0, 0),
    // and u points along (-1, 0, 0).
    const Vector axis = std::ranges::min({Vector(1, 0, 0), Vector(0, 1, 0), Vector(0, 0, 1)}, {},
                                         [&normal](const Vector& a) { return std::abs(normal.Dot(a)); });
    const Vector u = GetUnit(normal * normal.Dot(axis) - axis) * fRadius, v = normal.Cross(u);
    // The bits of i choose the corner: 5 is 4 + 1, so it lies at +u, +v and on the side away from
    // the normal. The table Faces relies on this numbering.
    for (int i = 0; i < 8; ++i)
        slab.vecVertices.emplace_back(centre + (i & 2 ? -u : u) + (i & 1 ? v : -v) +
                                      normal * (i & 4 ? -HalfThickness : HalfThickness));
    for (const auto& corners : Faces)
        slab.vecFaces.emplace_back().nVertices = corners;
    slab.GeometryChanged();
}

} // namespace

void SlabCutJob::DoThreadJob()
{
    for (GeometryObject* pObject : pGeometry->vObjects) {
        // Fewer than three points span no plane.
        if (pObject->contourPreview.size() < 3)
            continue;
        const auto pSlab = Utils::MakeRef<GeometryObject>(pGeometry);
        MakeSlab(*pSlab, pObject->contourPreview);
        GeometryObjectRef pResult = Subtract(*pObject, *pSlab);
        if (!pResult) {
            DropReplacements();
            return SetSucceeded(false);
        }
        ReplaceLater(pObject, std::move(pResult));
    }
}

} // namespace Kiru::Geometry

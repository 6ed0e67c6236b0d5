/*
 * Decides which half teeth can go by how much of a cut contour lies at the end of the scan. The
 * place of a half tooth is moved into the frame of the contours, where the contour reaching
 * farthest back on the same side of the same jaw is picked. Its outline is then moved the other
 * way, into the frame of the scan, and ScanEnd compares its distances to the surface and to the
 * border. Without a contour near enough, the half tooth stays on the list.
 */
#include "kiru/contours/wholeteeth.h"

#include "kiru/contours/casecontours.h"
#include "kiru/contours/toothcontour.h"
#include "kiru/geometry/object/geometryobject.h"
#include "kiru/mesh/surfacedistance.h"
#include "kiru/surface/crowns.h"

#include <algorithm>
#include <cfloat>
#include <utility>

namespace Kiru::Contours
{

namespace
{

using Geometry::Face;
using Geometry::HalfTooth;

/// The surface of a scan, and where it ends.
class ScanEnd
{
public:
    explicit ScanEnd(const Geometry::GeometryObject& scan)
        : surface_(scan.vecVertices, scan.vecFaces), border_(scan.vecVertices, GetBorder(scan))
    {
    }

    /// In millimetres, how much of the contour runs along the border, or beyond it where a base has closed
    /// the tooth.
    double Measure(std::span<const Math::Point> contour) const
    {
        constexpr float Beside = 0.3f, Farthest = 10;
        double fLength = 0;
        int nSurface = -1, nBorder = -1;
        for (size_t i = 0; i < contour.size(); ++i) {
            const Math::Point &from = contour[i], &to = contour[(i + 1) % contour.size()];
            // The middle stands for the whole edge, which counts in full or not at all.
            const Math::Point middle = from + (to - from) / 2;
            const auto surface = surface_.Find(middle, Farthest, nSurface);
            const auto border = border_.Find(middle, Farthest, nBorder);
            nSurface = surface.nFace;
            nBorder = border.nFace;
            // Past the border the nearest place on the surface is on the border itself, so the two
            // distances are equal and the edge counts. The margin adds edges just inside: with the
            // surface 0.1 away, a border at 0.35 counts and one at 0.45 doesn't.
            if (border.fDistance < surface.fDistance + Beside)
                fLength += from.Distance(to);
        }
        return fLength;
    }

private:
    /// Triangles without an area.
    static std::vector<Face> GetBorder(const Geometry::GeometryObject& scan)
    {
        std::vector<Face> edges;
        for (const Mesh::BorderLoop& border :
             Geometry::FindOpenings(scan.vecVertices, scan.vecFaces).borders) {
            for (const Mesh::BorderEdge& edge : border) {
                Face& face = edges.emplace_back();
                face.nVertices[0] = static_cast<uint32_t>(edge.nFrom);
                // The repeated corner makes the triangle a bare line, so the distance to it is
                // that to the border edge.
                face.nVertices[1] = face.nVertices[2] = static_cast<uint32_t>(edge.nTo);
            }
        }
        return edges;
    }

    const Mesh::SurfaceDistance surface_;
    const Mesh::SurfaceDistance border_;
};

} // namespace

void DropWholeTeeth(std::vector<HalfTooth>& halfTeeth, const Geometry::GeometryObject& scan,
                    const Math::Matrix& way, const CaseContours& contours)
{
    // In millimetres. Half a tooth has no gum on a quarter of its way around. Farther behind the last tooth
    // that was cut out, another one was not.
    constexpr double LeastOfHalf = 4, Behind = 3;
    if (halfTeeth.empty() || contours.cutContours.empty())
        return;
    const ScanEnd end(scan);
    const Math::Matrix toScan = Math::Inverse(way);
    std::erase_if(halfTeeth, [&](const HalfTooth& tooth) {
        const Math::Point place = tooth.place * way;
        const ToothContour* pLast = nullptr;
        float fBack = -FLT_MAX;
        for (const auto& [nTooth, pContour] : contours.cutContours) {
            for (const Math::GeometryObjectPoint& point : pContour->aPoints) {
                const auto& [x, y, z] = point.ptPosition;
                // The back is where y grows. A place at x = 0 belongs with the negative side.
                if (pContour->bUpperJaw == scan.IsUpperJawObject() && (x > 0) == (place.x > 0) && y > fBack) {
                    fBack = y;
                    pLast = pContour.get();
                }
            }
        }
        // With fBack at 40, a half tooth at 42 is measured and one at 43.5 is kept.
        if (!pLast || place.y > fBack + Behind)
            return false;
        std::vector<Math::Point> outline;
        for (const Math::GeometryObjectPoint& point : pLast->aPoints)
            outline.push_back(point.ptPosition * toScan);
        return end.Measure(outline) < LeastOfHalf;
    });
}

} // namespace Kiru::Contours

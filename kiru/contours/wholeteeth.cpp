#include "kiru/contours/wholeteeth.h"

#include "kiru/contours/casecontours.h"
#include "kiru/contours/toothcontour.h"
#include "kiru/geometry/object/geometryobject.h"
#include "kiru/mesh/surfacedistance.h"
#include "kiru/surface/crowns.h"

#include <algorithm>
#include <cfloat>
#include <cmath>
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
            const Math::Point middle = from + (to - from) / 2;
            const auto surface = surface_.Find(middle, Farthest, nSurface);
            const auto border = border_.Find(middle, Farthest, nBorder);
            nSurface = surface.nFace;
            nBorder = border.nFace;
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
    // In millimetres. Half a tooth has no gum on a quarter of its way around.
    constexpr double LeastOfHalf = 4;
    if (halfTeeth.empty() || contours.cutContours.empty())
        return;
    const ScanEnd end(scan);
    const Math::Matrix toScan = Math::Inverse(way);
    std::erase_if(halfTeeth, [&](const HalfTooth& tooth) {
        std::vector<Math::Point> nearest;
        double fNearest = Geometry::HalfATooth;
        for (const auto& [nTooth, pContour] : contours.cutContours) {
            if (pContour->bUpperJaw != scan.IsUpperJawObject())
                continue;
            std::vector<Math::Point> places;
            double fAside = DBL_MAX;
            for (const Math::GeometryObjectPoint& point : pContour->aPoints) {
                const Math::Point place = point.ptPosition * toScan;
                places.push_back(place);
                fAside =
                    std::min<double>(fAside, std::hypot(place.x - tooth.place.x, place.y - tooth.place.y));
            }
            if (fAside < fNearest) {
                fNearest = fAside;
                nearest = std::move(places);
            }
        }
        return !nearest.empty() && end.Measure(nearest) < LeastOfHalf;
    });
}

} // namespace Kiru::Contours

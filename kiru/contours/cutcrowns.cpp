#include "kiru/contours/cutcrowns.h"

#include "kiru/contours/casecontours.h"
#include "kiru/contours/toothcontour.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/geometryobject.h"
#include "kiru/mesh/surfacedistance.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/edgetable.h"

#include <algorithm>
#include <array>
#include <cfloat>
#include <iterator>
#include <optional>

namespace Kiru::Contours
{

namespace
{

using Geometry::GeometryObject;
using Geometry::HalfTooth;
using Math::Point;
using Math::Vector;

/// Where a scan ends, and how it lies there.
class ScanEnd
{
public:
    ScanEnd(const GeometryObject& scan, const Math::Matrix& toScan)
        : samples_(scan.GetRelief().samples), toScan_(toScan),
          toRoots_(Point(0, 0, scan.IsUpperJawObject() ? 1 : -1) * toScan - Point() * toScan)
    {
        Geometry::EdgeTable(scan.vecFaces, static_cast<uint32_t>(scan.vecVertices.size()))
            .VisitEdges(Geometry::IsBorder, [&](uint32_t, uint32_t, const auto& sides) {
                const auto& corners = scan.vecFaces[sides[0].GetFace()].nVertices;
                const uint32_t nCorner = sides[0].GetCorner();
                const Point &from = scan.vecVertices[corners[nCorner]].ptPosition,
                            &to = scan.vecVertices[corners[(nCorner + 1) % 3]].ptPosition;
                edges_.push_back({from + (to - from) / 2, to - from});
            });
    }

    /// The middle of where the scan ends in a tooth. Around a whole crown its surface falls off to the
    /// border, however closely the gum was cut away. Where a part is missing, it leads on aside.
    std::optional<Point> FindOn(const GeometryObject& tooth) const
    {
        // In millimetres. The edge of a crown is smoothed when it becomes a solid, and its contour may run so
        // far before the border.
        constexpr float OnTooth = 0.4f, BeforeBorder = 1.3f, Around = 2.5f;
        // How much more of the border the surface crosses aside than down. Notches cancel themselves out.
        constexpr double LeastOfMissing = 5.5;
        Math::BoundingBox box = tooth.CalculateTransformedBoundBox(toScan_);
        box.Inflate(BeforeBorder);
        if (std::ranges::none_of(edges_, [&box](const Edge& edge) { return box.Contains(edge.middle); }))
            return {};
        std::vector<Geometry::Vertex> vertices = tooth.vecVertices;
        for (Geometry::Vertex& vertex : vertices)
            vertex.ptPosition = vertex.ptPosition * toScan_;
        const Mesh::SurfaceDistance surface(vertices, tooth.vecFaces);
        const auto isNear = [&](const Point& place, float fReach) {
            return box.Contains(place) && surface.Find(place, fReach).nFace >= 0;
        };
        std::vector<uint32_t> crown;
        Vector outwards;
        for (uint32_t i = 0; i < samples_.places.size(); ++i) {
            if (isNear(samples_.places[i], OnTooth)) {
                crown.push_back(i);
                outwards += samples_.normals[i];
            }
        }
        Vector onwards, middle;
        float fLength = 0;
        for (const Edge& edge : edges_) {
            if (!isNear(edge.middle, BeforeBorder))
                continue;
            Vector normal;
            for (const uint32_t i : crown) {
                const Vector off = samples_.places[i] - edge.middle;
                if (off.Dot(off) < Around * Around)
                    normal += samples_.normals[i];
            }
            onwards += Math::GetUnit(normal).Cross(edge.way);
            const auto fOwn = static_cast<float>(edge.way.Length());
            middle += edge.middle * fOwn;
            fLength += fOwn;
        }
        // A tilted tooth looks aside, and so does the half of an upright one.
        const Vector down = Math::GetUnit(toRoots_ - Math::GetUnit(outwards));
        if (down.Cross(onwards).Length() - down.Dot(onwards) < LeastOfMissing)
            return {};
        return middle / fLength;
    }

private:
    struct Edge {
        Point middle;
        /// The surface lies to its right, seen from outside.
        Vector way;
    };

    const Geometry::SurfaceSamples& samples_;
    const Math::Matrix toScan_;
    const Vector toRoots_;
    std::vector<Edge> edges_;
};

} // namespace

void LookAtCutCrowns(std::vector<HalfTooth>& halfTeeth, const GeometryObject& scan, const Math::Matrix& way,
                     const CaseContours& contours)
{
    const ScanEnd end(scan, Math::Inverse(way));
    std::vector<HalfTooth> found;
    // How far back the teeth reach that were cut out, on either side.
    std::array<float, 2> backs{-FLT_MAX, -FLT_MAX};
    for (const auto& [nTooth, pContour] : contours.cutContours) {
        const GeometryObject* pTooth = pContour->pGeometry->GetToothObjectByIndex(nTooth);
        if (pContour->bUpperJaw != scan.IsUpperJawObject() || !pTooth || !pTooth->IsTooth())
            continue;
        for (const Math::GeometryObjectPoint& point : pContour->aPoints) {
            float& fBack = backs[point.ptPosition.x > 0];
            fBack = std::max(fBack, point.ptPosition.y);
        }
        constexpr uint32_t OfSide = 8, WisdomTooth = 7;
        if (const std::optional<Point> place = end.FindOn(*pTooth))
            found.push_back({*place, nTooth % OfSide != WisdomTooth});
    }
    // In millimetres. Farther behind the last tooth that was cut out, another one was not.
    constexpr float Behind = 3;
    std::erase_if(halfTeeth, [&](const HalfTooth& tooth) {
        const Point place = tooth.place * way;
        return place.y < backs[place.x > 0] + Behind;
    });
    std::ranges::move(found, std::back_inserter(halfTeeth));
}

} // namespace Kiru::Contours

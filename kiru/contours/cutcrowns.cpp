#include "kiru/contours/cutcrowns.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/geometryobject.h"
#include "kiru/mesh/surfacedistance.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/edgetable.h"
#include "kiru/surface/lastlook.h"

#include <algorithm>
#include <array>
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
          toRoots_(Geometry::FindWayToRoots(scan.GetRelief(), scan.IsUpperJawObject())),
          crowns_(Geometry::GetCrowns(Geometry::GetScanRecord(scan.GetRelief(), scan.IsUpperJawObject())))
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
    /// border, however closely the gum was cut away. Where a part is missing, it leads on aside. What the
    /// border alone seemed to tell needs less of that. Otherwise it may be gum that leads on: some of that is
    /// cut out with a tooth that was marked low, or beside which there is little.
    std::optional<Point> FindOn(const GeometryObject& tooth, bool bSeemsHalf) const
    {
        // In millimetres. The edge of a crown is smoothed when it becomes a solid, and its contour may run so
        // far before the border.
        constexpr float OnTooth = 0.4f, BeforeBorder = 1.3f, Around = 2.5f;
        // Of the border that the surface crosses aside, against what it crosses down, and against all of it.
        constexpr double ForDown = 0.5, ForLength = 0.4, Certain = 3.6;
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
        std::vector<Edge> border;
        std::ranges::copy_if(edges_, std::back_inserter(border),
                             [&](const Edge& edge) { return isNear(edge.middle, BeforeBorder); });
        if (border.empty())
            return {};
        Vector onwards, middle;
        float fLength = 0;
        for (const Edge& edge : border) {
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
        const double fMissing = down.Cross(onwards).Length() - ForDown * down.Dot(onwards) -
                                ForLength * GetLengthWithoutNotches(border);
        if (fMissing < (bSeemsHalf ? 0 : Certain) || !(bSeemsHalf || CrossesCrown(border)))
            return {};
        return middle / fLength;
    }

private:
    struct Edge {
        Point middle;
        /// The surface lies to its right, seen from outside.
        Vector way;
    };

    bool CrossesCrown(const std::vector<Edge>& border) const
    {
        // In millimetres, and of the border.
        constexpr float OnCrown = 0.7f;
        constexpr double LeastShare = 0.3;
        std::vector<Point> middles;
        std::ranges::transform(border, std::back_inserter(middles), &Edge::middle);
        const std::vector<uint8_t> onCrown = Geometry::FindPlacesNear(middles, crowns_, OnCrown);
        double fOnCrown = 0, fAll = 0;
        for (size_t i = 0; i < border.size(); ++i) {
            fAll += border[i].way.Length();
            fOnCrown += onCrown[i] ? border[i].way.Length() : 0;
        }
        return fOnCrown > LeastShare * fAll;
    }

    static double GetLengthWithoutNotches(const std::vector<Edge>& border)
    {
        // In millimetres.
        constexpr double WidestNotch = 2;
        double fLength = 0;
        for (const Edge& edge : border) {
            Vector way;
            double fOfAll = 0;
            for (const Edge& other : border) {
                if (other.middle.Distance(edge.middle) < WidestNotch) {
                    way += other.way;
                    fOfAll += other.way.Length();
                }
            }
            fLength += edge.way.Length() * way.Length() / fOfAll;
        }
        return fLength;
    }

    const Geometry::SurfaceSamples& samples_;
    const Math::Matrix toScan_;
    const Vector toRoots_;
    const std::vector<Geometry::Cusp> crowns_;
    std::vector<Edge> edges_;
};

} // namespace

void LookAtCutCrowns(std::vector<HalfTooth>& halfTeeth, const GeometryObject& scan, const Math::Matrix& way,
                     const Geometry::Geometry& cutOut)
{
    std::vector<std::pair<uint32_t, const GeometryObject*>> teeth;
    // On either side.
    std::array<const GeometryObject*, 2> last{};
    const auto getSide = [](const Point& place) { return static_cast<size_t>(place.x > 0); };
    constexpr uint32_t Teeth = 32, OfSide = 8, WisdomTooth = 7;
    for (uint32_t nTooth = 0; nTooth < Teeth; ++nTooth) {
        const GeometryObject* pTooth = cutOut.GetToothObjectByIndex(nTooth);
        if (!pTooth || !pTooth->IsTooth() || pTooth->IsUpperJawObject() != scan.IsUpperJawObject())
            continue;
        teeth.emplace_back(nTooth, pTooth);
        const GeometryObject*& pLast = last[getSide(pTooth->boundBox.GetCenter())];
        if (!pLast || pTooth->boundBox.ptMax.y > pLast->boundBox.ptMax.y)
            pLast = pTooth;
    }
    std::array<bool, 2> seemsHalf{};
    std::erase_if(halfTeeth, [&](const HalfTooth& tooth) {
        // In millimetres. Farther behind the last tooth that was cut out, another one was not.
        constexpr float Behind = 3;
        const Point place = tooth.place * way;
        const size_t nSide = getSide(place);
        const bool bOfLast = last[nSide] && place.y < last[nSide]->boundBox.ptMax.y + Behind;
        seemsHalf[nSide] |= bOfLast;
        return bOfLast;
    });
    const ScanEnd end(scan, Math::Inverse(way));
    for (const auto& [nTooth, pTooth] : teeth) {
        const size_t nSide = getSide(pTooth->boundBox.GetCenter());
        if (const auto place = end.FindOn(*pTooth, pTooth == last[nSide] && seemsHalf[nSide]))
            halfTeeth.push_back({*place, nTooth % OfSide != WisdomTooth});
    }
}

} // namespace Kiru::Contours

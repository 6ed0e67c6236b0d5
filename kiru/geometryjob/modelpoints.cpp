#include "kiru/geometryjob/modelpoints.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometryjob/drains.h"
#include "kiru/geometryjob/geometryjob.h"
#include "kiru/geometryjob/keptscan.h"
#include "kiru/geometryjob/modelworks.h"
#include "kiru/geometryjob/toolparameters.h"
#include "kiru/geometryjob/updatecutplanes.h"
#include "kiru/mesh/planesection.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/edgetable.h"
#include "kiru/surface/flaps.h"
#include "kiru/surface/jawstance.h"
#include "kiru/surface/lastlook.h"
#include "kiru/surface/meshnormals.h"
#include "kiru/surface/meshparts.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/surface/solidcolumns.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <cfloat>
#include <optional>
#include <ranges>

namespace Kiru::Geometry
{

namespace
{

using Math::Point;

/// With fewer open edges a mesh is as good as closed.
constexpr size_t LeastBorder = 20;

/// Keeps the first of the values with the least score.
template <typename Value>
struct Least {
    void Offer(const Value& candidate, float fCandidate)
    {
        if (value && !(fCandidate < fScore))
            return;
        value = candidate;
        fScore = fCandidate;
    }

    std::optional<Value> value;
    float fScore = 0;
};

/// The first corner of each open edge that there is once these flaps are cut off.
std::vector<Math::GeometryObjectPoint> GetBorderPoints(const GeometryObject& object,
                                                       std::span<const uint32_t> flaps = {})
{
    std::vector<uint8_t> isLeft(object.GetFaceCount(), true);
    for (const uint32_t f : flaps)
        isLeft[f] = false;
    const auto isSide = [&](FaceSide side) { return isLeft[side.GetFace()] != 0; };
    const auto isOpen = [&](uint32_t, uint32_t, std::span<const FaceSide> sides) {
        return std::ranges::count_if(sides, isSide) == 1;
    };
    std::vector<Math::GeometryObjectPoint> points;
    EdgeTable(object.vecFaces, object.GetVertexCount())
        .VisitEdges(isOpen, [&](uint32_t, uint32_t, std::span<const FaceSide> sides) {
            const FaceSide side = *std::ranges::find_if(sides, isSide);
            const uint32_t v = object.vecFaces[side.GetFace()].nVertices[side.GetCorner()];
            points.push_back(
                {object.vecVertices[v].ptPosition, static_cast<uint32_t>(object.typeCode), side.GetFace()});
        });
    return points;
}

/// The vertex next to the tip of the teeth in the plane of this x. On a tilted scan the palate reaches as
/// far, but not in front of this y.
std::optional<Math::GeometryObjectPoint> FindCrest(const GeometryObject& object, float x, float y)
{
    const float fTowardsBase = object.IsUpperJawObject() ? 1 : -1;
    Least<Math::GeometryObjectPoint> crest;
    for (uint32_t f = 0; f < object.GetFaceCount(); ++f) {
        const auto& corners = object.vecFaces[f].nVertices;
        for (int i = 0; i < 3; ++i) {
            const Point& a = object.vecVertices[corners[i]].ptPosition;
            const Point& b = object.vecVertices[corners[(i + 1) % 3]].ptPosition;
            if ((a.x < x) == (b.x < x))
                continue;
            const float t = (x - a.x) / (b.x - a.x);
            if (a.y + t * (b.y - a.y) > y)
                continue;
            crest.Offer({t < 0.5f ? a : b, static_cast<uint32_t>(object.typeCode), f},
                        fTowardsBase * (a.z + t * (b.z - a.z)));
        }
    }
    return crest.value;
}

/// The ends of an open scan, left and then right.
struct BorderEnds {
    Least<Math::GeometryObjectPoint> widest[2];
    Least<Point> rearmost[2];
};

/// Nothing for a scan that is as good as closed.
std::optional<BorderEnds> FindBorderEnds(const GeometryObject& object)
{
    if (HasNewForm(object))
        return {};
    std::vector<Math::GeometryObjectPoint> border = GetBorderPoints(object);
    if (border.size() < LeastBorder)
        return {};
    // The form is made without cheek and tongue.
    const std::vector<uint32_t> flaps =
        FindFacesOfFlaps(object.vecVertices, object.vecFaces, object.GetRelief(), object.IsUpperJawObject());
    if (!flaps.empty())
        border = GetBorderPoints(object, flaps);
    // A quadrant is as wide all along its middle, and only ends at its rear corner.
    const auto& stance = FindStance(object.GetRelief());
    const bool bPart = stance && !stance->IsOfWholeArch();
    const float fRearmost = bPart ? 1 : 0;
    // Beside a whole jaw, or a part of the other side, it lies off the midline for good.
    constexpr float Midline = 1e-4f;
    const auto [left, right] = std::ranges::minmax(
        border, {}, [](const Math::GeometryObjectPoint& point) { return point.ptPosition.x; });
    const float fMiddle = bPart ? (left.ptPosition.x + right.ptPosition.x) / 2 : Midline;
    BorderEnds ends;
    for (const Math::GeometryObjectPoint& point : border) {
        const Point& p = point.ptPosition;
        const bool bRight = p.x > fMiddle;
        ends.widest[bRight].Offer(point, (bRight ? -p.x : p.x) - fRearmost * p.y);
        ends.rearmost[bRight].Offer(p, -p.y);
    }
    return ends;
}

/// Those that its form was made by, where they are now; else what the border of the scan gives.
std::vector<Math::GeometryObjectPoint> ProposeFormPoints(const GeometryObject& object,
                                                         const std::optional<BorderEnds>& ends)
{
    if (const auto base = FindWork<BaseWork>(object)) {
        std::vector<Math::GeometryObjectPoint> points;
        for (const Point& p : base->points)
            points.push_back({p, static_cast<uint32_t>(object.typeCode), 0});
        return points;
    }
    if (!ends || !ends->widest[0].value || !ends->widest[1].value)
        return {};
    const auto &left = *ends->widest[0].value, &right = *ends->widest[1].value;
    // In millimetres. The last molar of a quadrant lies between its ends, and says nothing of the way back.
    constexpr float LeastWay = 8;
    const Point middle = (left.ptPosition + right.ptPosition) / 2;
    auto crest = FindCrest(object, middle.x, middle.y - LeastWay);
    if (!crest)
        crest = FindCrest(object, middle.x, object.boundBox.ptMax.y);
    if (!crest)
        return {};
    return object.IsUpperJawObject() ? std::vector{left, right, *crest} : std::vector{right, left, *crest};
}

/// Returns the nearer one of the two rear ends of the border.
std::optional<Point> SetIntraoralPoints(GeometryObject& object, bool bKeepGivenPoints)
{
    const std::optional<BorderEnds> ends = FindBorderEnds(object);
    std::vector<Math::GeometryObjectPoint>& points = object.parameters.objectPoints;
    if (!bKeepGivenPoints || points.empty())
        points = ProposeFormPoints(object, ends);
    if (!ends)
        return {};
    const auto& rearmost = ends->rearmost;
    if (!rearmost[0].value || !rearmost[1].value)
        return {};
    return rearmost[rearmost[1].fScore > rearmost[0].fScore].value;
}

/// Where all ends that a model of the scan has to show: its teeth, and the ridge where it has none. The rear
/// cusps of a last molar may pass for gum, from which hardly a groove parts them, but they are as sharp as
/// those in front of them, and as high.
float GetBackOfRecord(const GeometryObject& model)
{
    // In millimetres, from the front cusps of a molar to its rear ones.
    constexpr float ToRearCusps = 7;
    const bool bUpper = model.IsUpperJawObject();
    const Math::Vector toRoots = GetWayToRoots(bUpper);
    const auto [pScan, way] = FindScan(model);
    const Relief& relief = (pScan ? *pScan : model).GetRelief();
    const ScanRecord& record = GetScanRecord(relief, bUpper);
    float yBack = -FLT_MAX;
    for (const std::vector<ScanPlace>* pPlaces : {&record.crowns, &record.ridge}) {
        for (const ScanPlace& place : *pPlaces)
            yBack = std::max(yBack, (place.place * way).y);
    }
    std::vector<Point> sharp;
    for (size_t i = 0; i < relief.bends.size(); ++i) {
        const Point& place = relief.samples.places[i];
        if (relief.bends[i].fSharpness > SharpnessOfCusp && !relief.bends[i].bInWall &&
            (place * way).y > yBack)
            sharp.push_back(place);
    }
    // Turned round, the direction leaves out what lies below a cusp instead of above.
    const std::vector<uint8_t> besideCusps =
        FindPlacesNear(sharp, FindBitingCusps(relief.cusps, toRoots), ToRearCusps, -toRoots);
    for (size_t i = 0; i < sharp.size(); ++i) {
        if (besideCusps[i])
            yBack = std::max(yBack, (sharp[i] * way).y);
    }
    return yBack;
}

/// What the plane of this x cuts out of the faces. Needs no topology mesh, unlike a section by any plane.
std::vector<Mesh::SectionSegment> GetMiddleSection(const GeometryObject& object, float x)
{
    std::vector<Mesh::SectionSegment> section;
    for (const Face& face : object.vecFaces) {
        Point ends[2];
        int nEnds = 0;
        for (int i = 0; i < 3; ++i) {
            const Point& a = object.vecVertices[face.nVertices[i]].ptPosition;
            const Point& b = object.vecVertices[face.nVertices[(i + 1) % 3]].ptPosition;
            if ((a.x < x) != (b.x < x))
                ends[nEnds++] = a + (b - a) * ((x - a.x) / (b.x - a.x));
        }
        if (nEnds > 0)
            section.push_back({ends[0], ends[1]});
    }
    return section;
}

/// 1 for a base that lies below, -1 for one above.
float GetUp(const SolidColumns& columns)
{
    return columns.GetHeight({0, 0, 1});
}

/// Whether the model rises on the patient's left and on the right of this column.
bool LiesInArch(const SolidColumns& columns, int i, int j)
{
    // In millimetres.
    constexpr float LeastRise = 2;
    const float fFloor = columns.GetColumn(i, j).air.back().fFrom;
    const auto rises = [&](int nFrom, int nTo) {
        return std::ranges::any_of(std::views::iota(nFrom, nTo), [&](int k) {
            const SolidColumns::Column other = columns.GetColumn(k, j);
            return other.air.size() > 1 && other.air.back().fFrom > fFloor + LeastRise;
        });
    };
    return rises(0, i) && rises(i + 1, columns.GetColumnCount());
}

/// How near to the base the palate, or the floor of the mouth, comes; upwards from the base. It is what one
/// sees from the teeth, but for the flanks of the model. The plate that a plaster model stands on may be
/// wider than these. Nothing for an open scan.
std::optional<float> FindFloor(const SolidColumns& columns, float fHighest, bool bMayHavePlate)
{
    constexpr float Flank = 3;
    std::optional<float> floor;
    for (int i = 0; i < columns.GetColumnCount(); ++i) {
        for (int j = 0; j < columns.GetRowCount(); ++j) {
            const SolidColumns::Column column = columns.GetColumn(i, j);
            if (column.air.size() < 2 || column.air.back().fFrom >= floor.value_or(fHighest))
                continue;
            bool bWithin = true;
            columns.VisitAround(column.x, column.y, Flank, [&](const SolidColumns::Column& other) {
                return bWithin = other.air.size() > 1;
            });
            if (bWithin && (!bMayHavePlate || LiesInArch(columns, i, j)))
                floor = column.air.back().fFrom;
        }
    }
    return floor;
}

/// Those that hang together with the base. A cavity doesn't.
std::vector<bool> FindOuterFaces(const GeometryObject& model, float fUp)
{
    const auto getLowest = [&](const Face& face) {
        const auto& [a, b, c] = face.nVertices;
        const auto getHeight = [&](uint32_t v) { return fUp * model.vecVertices[v].ptPosition.z; };
        return std::min({getHeight(a), getHeight(b), getHeight(c)});
    };
    const auto base = std::ranges::min_element(model.vecFaces, {}, getLowest);
    return GetPartOfFace(model.vecFaces, model.GetVertexCount(),
                         static_cast<uint32_t>(base - model.vecFaces.begin()));
}

/// The deepest place of the pits that a cut at this height would make holes of, however narrow they are: a
/// groove beside the rim of a plaster model, or the fold beside a last molar. What of one lies beyond the cut
/// looks to the teeth, and hangs together with nothing else there.
std::optional<float> FindPit(const GeometryObject& model, const std::vector<bool>& outside, float fUp,
                             float fCut)
{
    const auto getHeight = [&](uint32_t v) { return fUp * model.vecVertices[v].ptPosition.z; };
    const auto getLowest = [&](const Face& face) {
        return *std::ranges::min_element(face.nVertices, {}, getHeight);
    };
    std::vector<Face> beyond;
    std::vector<float> areas;
    for (size_t f = 0; f < outside.size(); ++f) {
        Face face = model.vecFaces[f];
        const uint32_t nLowest = getLowest(face);
        if (!outside[f] || getHeight(nLowest) >= fCut)
            continue;
        const auto [a, b, c] = face.nVertices;
        const Point& corner = model.vecVertices[a].ptPosition;
        areas.push_back(
            -fUp *
            (model.vecVertices[b].ptPosition - corner).Cross(model.vecVertices[c].ptPosition - corner).z);
        // What meets on this side of the cut is parted by it.
        std::ranges::replace_if(
            face.nVertices, [&](uint32_t v) { return getHeight(v) >= fCut; }, nLowest);
        beyond.push_back(face);
    }
    const std::vector<uint32_t> parts = NumberParts(beyond, model.GetVertexCount());
    std::vector<float> upwards(beyond.size());
    for (size_t i = 0; i < beyond.size(); ++i)
        upwards[parts[i]] += areas[i];
    std::optional<float> deepest;
    for (size_t i = 0; i < beyond.size(); ++i) {
        if (upwards[parts[i]] > 0)
            deepest = std::min(deepest.value_or(fCut), getHeight(getLowest(beyond[i])));
    }
    return deepest;
}

/// How far the crowns reach towards the base, upwards from it.
float GetHeightOfCrowns(std::span<const Cusp> cusps, float fUp)
{
    return -Crowns({}, cusps, {}).GetReach({0, 0, -fUp}).value_or(-FLT_MAX);
}

/// The cusps of the scan, where they are now.
std::vector<Cusp> FindCuspsOfScan(const GeometryObject& model)
{
    const auto [pScan, way] = FindScan(model);
    std::vector<Cusp> cusps = (pScan ? *pScan : model).GetRelief().cusps;
    for (Cusp& cusp : cusps)
        cusp.place = cusp.place * way;
    return cusps;
}

/// Where the plane of the base goes by, in the middle of a model. Keeps the section there.
std::optional<Point> FindPointOfBase(GeometryObject& object, const Point& centre, bool bMayHavePlate = false)
{
    constexpr float ThinnestFloor = 1.5f, ThinnerFloor = BasePlaneBehindPoint - ThinnestFloor;
    object.sections = {GetMiddleSection(object, centre.x)};
    Least<Point> nearest;
    for (const Point& p :
         Mesh::IntersectSectionWithPlane(object.sections[0], {centre, Math::Vector(0, 1, 0)}))
        nearest.Offer(p, p.Distance(centre));
    if (!nearest.value)
        return {};
    const SolidColumns columns(object.vecVertices, object.vecFaces, object.IsLowerJawObject());
    const float fUp = GetUp(columns);
    // Beside the middle it may lie deeper, and a plane through it would leave a hole.
    float fHeight = columns.GetHeight(*nearest.value);
    if (const auto floor = FindFloor(columns, fHeight - ThinnerFloor, bMayHavePlate))
        fHeight = *floor + ThinnerFloor;
    // In a tilted jaw the front teeth may come nearer to the base than the palate. Only then are they sought
    // on the model itself, which takes longer than all the rest.
    constexpr float Near = 2;
    if (GetHeightOfCrowns(FindCuspsOfScan(object), fUp) < fHeight + Near)
        fHeight = std::min(fHeight, GetHeightOfCrowns(object.GetRelief().cusps, fUp));
    // What is open to the side above a thin floor may still end in a pit.
    const std::vector<bool> outside = FindOuterFaces(object, fUp);
    for (const float fBehind : {ThinnerFloor, BasePlaneBehindPoint}) {
        if (const auto pit = FindPit(object, outside, fUp, fHeight - fBehind))
            fHeight = *pit + ThinnerFloor;
    }
    nearest.value->z = fHeight * fUp;
    return nearest.value;
}

/// How deep a cut has to lie to spare a wide socle. One that lies wholly beyond may go, but where the cut
/// runs through the ledge on top of it, half of it would stay, with an edge like a blade.
float SpareLedges(const GeometryObject& jaw, const Math::Vector& toBase, float fCut)
{
    // In millimetres, and the cosine of what a ledge is inclined.
    constexpr float Thinnest = 1;
    constexpr double LeastCosine = 0.7;
    std::vector<Face> toTeeth;
    for (const Face& face : jaw.vecFaces) {
        const Math::Vector outwards = GetOutwards(jaw.vecVertices, face);
        if (-outwards.Dot(toBase) > LeastCosine * outwards.Length())
            toTeeth.push_back(face);
    }
    struct Ledge {
        float fFirst = FLT_MAX, fLast = -FLT_MAX;
    };
    const std::vector<uint32_t> parts = NumberParts(toTeeth, jaw.GetVertexCount());
    const std::vector<PartSize> sizes = MeasureParts(jaw.vecVertices, toTeeth, parts);
    std::vector<Ledge> ledges(sizes.size());
    for (size_t i = 0; i < toTeeth.size(); ++i) {
        Ledge& ledge = ledges[parts[i]];
        for (const uint32_t v : toTeeth[i].nVertices) {
            const float fDepth = toBase.Dot(jaw.vecVertices[v].ptPosition);
            ledge.fFirst = std::min(ledge.fFirst, fDepth);
            ledge.fLast = std::max(ledge.fLast, fDepth);
        }
    }
    size_t nLedge = 0;
    for (size_t i = 0; i < ledges.size(); ++i) {
        if (sizes[i].fArea > LargestCrumb)
            ledges[nLedge++] = ledges[i];
    }
    ledges.resize(nLedge);
    std::ranges::sort(ledges, {}, &Ledge::fFirst);
    for (const Ledge& ledge : ledges) {
        if (ledge.fFirst < fCut && ledge.fLast > fCut - Thinnest)
            fCut = ledge.fLast + BasePlaneBehindPoint;
    }
    return fCut;
}

} // namespace

void CalculateIntraoralPoints(Geometry& document, bool bKeepGivenPoints)
{
    // In millimetres, between a tooth and the plane.
    constexpr float BehindTeeth = 2;
    struct Back {
        std::optional<Point> border;
        float yRecord = -FLT_MAX;
    };
    std::vector<Back> backs(document.vObjects.size());
    Utils::ForBlocks(backs.size(), 1, [&](size_t i, size_t) {
        GeometryObject& object = *document.vObjects[i];
        backs[i].border = SetIntraoralPoints(object, bKeepGivenPoints);
        if (backs[i].border || HasNewForm(object))
            backs[i].yRecord = GetBackOfRecord(object);
    });
    Least<Point> back;
    for (const Back& jaw : backs) {
        if (jaw.border)
            back.Offer(*jaw.border, jaw.border->y);
    }
    if (!back.value)
        return;
    // Where one side was scanned less far than the other, or one jaw, its end may lie beside a tooth.
    for (const Back& jaw : backs)
        back.value->y = std::max(back.value->y, jaw.yRecord + BehindTeeth - RedPlaneBehindPoint);
    Tabs::GetCutPlanesParameters()->ptBack = back.value;
}

void ForgetProposedPoints(Geometry& document)
{
    Utils::ForBlocks(document.vObjects.size(), 1, [&](size_t i, size_t) {
        GeometryObject& object = *document.vObjects[i];
        std::vector<Math::GeometryObjectPoint>& points = object.parameters.objectPoints;
        if (!points.empty() && std::ranges::equal(points, ProposeFormPoints(object, FindBorderEnds(object)),
                                                  {}, &Math::GeometryObjectPoint::ptPosition,
                                                  &Math::GeometryObjectPoint::ptPosition))
            points.clear();
    });
}

bool AreProposedPoints(const GeometryObject& scan, std::span<const Point> points)
{
    return std::ranges::is_permutation(ProposeFormPoints(scan, FindBorderEnds(scan)), points, {},
                                       &Math::GeometryObjectPoint::ptPosition);
}

bool HasProposedForm(const GeometryObject& model)
{
    for (const ModelOrigin* p = model.parameters.origin.get(); p; p = GetOriginBefore(*p)) {
        if (const auto* pBase = std::get_if<BaseWork>(&p->work))
            return FindMeshBefore(*p) && AreProposedPoints(*p->pBefore, pBase->points);
    }
    return false;
}

void InverseIntraoralPoints(Geometry& document)
{
    for (const GeometryObjectRef& pObject : document.vObjects) {
        if (GeometryJob::IsApplied(*pObject))
            pObject->SwapFirstTwoObjectPoints();
    }
}

Math::Vector GetWayToBase(std::span<const Point> points)
{
    return Math::GetUnit((points[2] - points[0]).Cross(points[1] - points[0]));
}

void CalculatePlaneCutPoints(const Geometry& document)
{
    if (document.vObjects.empty())
        return;
    Math::BoundingBox box = document.vObjects.front()->boundBox;
    for (const GeometryObjectRef& pObject : document.vObjects)
        box.Extend(pObject->boundBox);
    Tabs::CutPlanesParameters& parameters = *Tabs::GetCutPlanesParameters();
    const Point centre = box.GetCenter();
    std::vector<std::optional<Point>> points(document.vObjects.size());
    Utils::ForBlocks(points.size(), 1, [&](size_t i, size_t) {
        GeometryObject& object = *document.vObjects[i];
        points[i] = FindPointOfBase(object, centre);
        // A part of a jaw may lie beside the middle of both.
        if (!points[i])
            points[i] = FindPointOfBase(object, object.boundBox.GetCenter());
    });
    for (size_t i = 0; i < points.size(); ++i) {
        if (points[i])
            (document.vObjects[i]->IsLowerJawObject() ? parameters.ptLower : parameters.ptUpper) = points[i];
    }
}

std::optional<Math::Plane> ProposeBasePlane(GeometryObject& jaw)
{
    const bool bUpper = jaw.IsUpperJawObject();
    const Math::Vector toBase = GetWayToRoots(bUpper);
    Point beforeTeeth = jaw.boundBox.GetCenter();
    beforeTeeth.z = bUpper ? jaw.boundBox.ptMin.z : jaw.boundBox.ptMax.z;
    std::optional<Point> point = FindPointOfBase(jaw, beforeTeeth, true);
    if (const auto& section = jaw.sections.front(); !point && !section.empty()) {
        // A horseshoe has something in the middle only at its front.
        const auto getPlace = [](const Mesh::SectionSegment& segment) { return segment.ptFirst.y; };
        const auto [front, back] = std::ranges::minmax_element(section, {}, getPlace);
        beforeTeeth.y = (getPlace(*front) + getPlace(*back)) / 2;
        point = FindPointOfBase(jaw, beforeTeeth, true);
    }
    if (!point)
        return {};
    Math::Plane plane;
    const float fCut = SpareLedges(jaw, toBase, toBase.Dot(*point) + BasePlaneBehindPoint);
    plane.SetFromPointAndNormal(*point + toBase * (fCut - toBase.Dot(*point)), toBase);
    return plane;
}

bool PlaceHolePoints(GeometryObject& model)
{
    const Tabs::HollowParameters& parameters = *Tabs::GetHollowParameters();
    model.parameters.secondPoints.clear();
    std::vector<Point> places;
    const bool bDrained = DrainFinder(SeeBefore(model, DrainWork()))
                              .FindPlaces(parameters.fHoleRadius, parameters.fHoleHeight, places);
    for (const Point& place : places) {
        Least<uint32_t> nearest;
        for (uint32_t v = 0; v < model.GetVertexCount(); ++v) {
            const Math::Vector way = model.vecVertices[v].ptPosition - place;
            nearest.Offer(v, way.Dot(way));
        }
        model.parameters.secondPoints.push_back(
            {place, static_cast<uint32_t>(model.typeCode), nearest.value.value_or(UINT32_MAX)});
    }
    return bDrained;
}

} // namespace Kiru::Geometry

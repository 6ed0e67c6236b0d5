#include "kiru/brackets/bracketsurvey.h"
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/geometryjob/holesinteeth.h"
#include "kiru/geometryjob/keptscan.h"
#include "kiru/geometryjob/toolparameters.h"
#include "kiru/geometryjob/wrongscans.h"
#include "kiru/history/commands/geometrycommands.h"
#include "kiru/history/historystack.h"
#include "kiru/mesh/clipplane.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/flaps.h"
#include "kiru/surface/meshnormals.h"
#include "kiru/surface/meshparts.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/utils/log.h"
#include "kiru/utils/palette.h"
#include "kiru/utils/parallel.h"
#include "kiru/wafer/casewafer.h"
#include "kiru/wafer/wafer.h"

#include <QCoreApplication>
#include <QLocale>
#include <QStringList>

#include <algorithm>
#include <array>
#include <atomic>
#include <cfloat>
#include <cmath>
#include <iterator>
#include <map>
#include <span>
#include <thread>

namespace Kiru::Wafer
{

namespace
{

using Brackets::ToothBracket;
using Geometry::GeometryObject;
using Geometry::GeometryObjectRef;
using Math::Matrix;
using Math::Point;
using Math::Vector;
using Types = Geometry::GeometryObjectTypes;

constexpr int UpperWafer = 0x900;
constexpr int LowerWafer = 0x10900;
// Of the palette. In bite the two wafers reach through each other.
constexpr uint32_t UpperColour = 18;
constexpr uint32_t LowerColour = 13;

struct Texts {
    Q_DECLARE_TR_FUNCTIONS(CaseWafer)
};

QString Describe(const WaferResult& result, bool bUpper)
{
    QString reason;
    if (result.fault == WaferFault::NoMemory)
        reason = Texts::tr("There is not enough memory.");
    else if (result.fault == WaferFault::NoImpression)
        reason = Texts::tr("No impression can be taken.");
    else if (result.fault == WaferFault::NoJig)
        reason = Texts::tr("A jig does not reach the wafer.");
    else if (result.fault == WaferFault::NoRoom)
        reason =
            Texts::tr("The gum or a neighbouring tooth is in the way of a jig. Move the bracket away from "
                      "it, or release it: click \"Accept bracket\" once more.");
    else if (result.fault == WaferFault::NoUnion)
        reason = Texts::tr("The jigs cannot be joined to it.");
    else
        reason = Texts::tr("It would fall into pieces.");
    QStringList text{bUpper ? Texts::tr("The upper wafer cannot be made.")
                            : Texts::tr("The lower wafer cannot be made."),
                     reason};
    if (!result.teeth.empty())
        text << Texts::tr("Please check these teeth: %1.").arg(Brackets::ListTeeth(result.teeth));
    return text.join(' ');
}

/// The making of one jaw's wafer.
struct Jaw {
    bool bUpper = false;
    /// Of the teeth that get an impression, in the order of the arch.
    std::vector<uint32_t> teeth;
    /// From the world to the frame of the plan.
    Matrix toPlan;
    WaferPlan plan;
    WaferResult result;
};

std::vector<uint32_t> FindBracketedTeeth(const Geometry::Geometry& document, bool bUpper)
{
    std::vector<uint32_t> teeth;
    uint32_t nSlot = bUpper ? 7 : 23;
    do {
        const ToothBracket* pBracket = document.GetBrackets().GetToothBracket(nSlot);
        if (pBracket && document.GetToothObjectByIndex(nSlot) && pBracket->HasToothMeasurementPoints() &&
            pBracket->IsBracketPlaced() && pBracket->GetLibraryId() != 0xFFFFFFFF)
            teeth.push_back(nSlot);
    } while (document.GetNextToothIndexAlongArch(nSlot));
    return teeth;
}

Matrix GetPlanMatrix(const Jaw& jaw, const GeometryObject& object)
{
    Matrix world;
    return Product(jaw.toPlan, object.GetWorldMatrix(world));
}

Ray ToPlan(const Jaw& jaw, const Point& point, const Vector& direction)
{
    Vector level = direction * jaw.toPlan - Point() * jaw.toPlan;
    level.z = 0;
    return {point * jaw.toPlan, GetUnit(level)};
}

/// Of the teeth that get an impression.
float FindHighestCusp(const WaferPlan& plan, std::span<const Geometry::Cusp> cusps)
{
    // Of the width of a tooth, to either side of its middle. What is farther out may be gum beside it.
    constexpr float Within = 0.4f;
    float fHighest = -FLT_MAX;
    for (const Segment& segment : plan.segments) {
        const auto& [a, b] = segment.widthPoints;
        const float fRadius = Within * std::hypot(a.x - b.x, a.y - b.y);
        fHighest = std::max(fHighest, segment.centre.z);
        for (const auto& [place, bCertain, outwards] : cusps) {
            if (bCertain && std::hypot(place.x - segment.centre.x, place.y - segment.centre.y) < fRadius)
                fHighest = std::max(fHighest, place.z);
        }
    }
    return fHighest;
}

/// In the frame of the plan the front teeth lie ahead, in that of a case the other way round.
std::vector<uint32_t> FindFlaps(Geometry::MeshArrays surface, std::vector<Geometry::Cusp> cusps,
                                const Vector& toRoots)
{
    const auto turn = [](Vector& v) {
        v.x = -v.x;
        v.y = -v.y;
    };
    for (Geometry::Vertex& vertex : surface.vertices)
        turn(vertex.ptPosition);
    for (Geometry::Cusp& cusp : cusps) {
        turn(cusp.place);
        turn(cusp.outwards);
    }
    Vector turned = toRoots;
    turn(turned);
    return FindFacesOfFlaps(surface.vertices, surface.faces,
                            TakeSurfaceSamples(surface.vertices, surface.faces), cusps, turned);
}

/// Cheek that was scanned beside the teeth gives way to a wafer, and would leave a slit in it. Takes it out
/// of the surface, and returns it as high as the cusps, over which the wafer passes.
Geometry::MeshArrays TakeFlaps(const WaferPlan& plan, std::span<const Geometry::Cusp> cusps,
                               const Vector& toRoots, Geometry::MeshArrays& surface)
{
    Geometry::MeshArrays flaps{surface.vertices, {}};
    for (const uint32_t f : FindFlaps(surface, {cusps.begin(), cusps.end()}, toRoots))
        flaps.faces.push_back(std::exchange(surface.faces[f], {}));
    std::erase_if(surface.faces,
                  [](const Geometry::Face& face) { return face.nVertices[0] == face.nVertices[1]; });
    RemoveUnusedVertices(surface.vertices, surface.faces);
    RemoveUnusedVertices(flaps.vertices, flaps.faces);
    const float fHighest = FindHighestCusp(plan, cusps);
    for (Geometry::Vertex& vertex : flaps.vertices)
        vertex.ptPosition.z = std::min(vertex.ptPosition.z, fHighest);
    return flaps;
}

void Add(WaferPlan& plan, const Geometry::MeshArrays& surface)
{
    const auto nFirst = static_cast<uint32_t>(plan.points.size());
    for (const Geometry::Vertex& vertex : surface.vertices)
        plan.points.push_back(vertex.ptPosition);
    for (const Geometry::Face& face : surface.faces)
        for (uint32_t& v : plan.faces.emplace_back(face.nVertices))
            v += nFirst;
}

/// A scan in bite may have the tips of the other jaw in it, which look the other way, and any scan a mirror
/// or a finger. Scraps that float over the teeth would make the wafer as high. Takes the numbers of
/// NumberParts.
void DropWhatIsNoJaw(Geometry::MeshArrays& surface, std::span<const uint32_t> parts,
                     std::span<const Geometry::Cusp> cusps)
{
    // Of its area. A whole crown has twice as much.
    constexpr float MostDownwards = 0.1f;
    if (cusps.empty())
        return;
    struct Part {
        float fArea = 0;
        float fUpwards = 0;
    };
    std::map<uint32_t, Part> sums;
    for (size_t f = 0; f < parts.size(); ++f) {
        const Vector outwards = GetOutwards(surface.vertices, surface.faces[f]);
        sums[parts[f]].fArea += static_cast<float>(outwards.Length());
        sums[parts[f]].fUpwards += outwards.z;
    }
    const std::vector<uint8_t> hasTeeth =
        Geometry::FindPartsWithTeeth(surface.vertices, surface.faces, parts, cusps);
    const std::vector<uint8_t> isLarge = Geometry::FindLargeParts(
        surface.vertices, surface.faces, parts, MeasureParts(surface.vertices, surface.faces, parts));
    // A tooth or a retainer that is a solid of its own can be small.
    const std::vector<uint8_t> isClosed =
        Geometry::FindClosedParts(surface.faces, static_cast<uint32_t>(surface.vertices.size()), parts);
    size_t nKept = 0;
    for (size_t f = 0; f < parts.size(); ++f) {
        if (const Part& part = sums[parts[f]]; hasTeeth[parts[f]] &&
                                               (isLarge[parts[f]] || isClosed[parts[f]]) &&
                                               part.fUpwards > -MostDownwards * part.fArea)
            surface.faces[nKept++] = surface.faces[f];
    }
    surface.faces.resize(nKept);
}

/// An object in the frame of the plan, without what floats above its teeth and would make the wafer as high.
/// Cusps are those of a whole jaw.
Geometry::MeshArrays TakeSurface(const GeometryObject& object, const Matrix& toPlan, bool bWhole,
                                 std::vector<Geometry::Cusp>& cusps)
{
    Geometry::MeshArrays surface{object.vecVertices, object.vecFaces};
    for (Geometry::Vertex& vertex : surface.vertices)
        vertex.ptPosition = vertex.ptPosition * toPlan;
    if (bWhole)
        cusps = object.GetRelief().cusps;
    for (Geometry::Cusp& cusp : cusps) {
        cusp.place = cusp.place * toPlan;
        cusp.outwards = cusp.outwards * toPlan - Point() * toPlan;
    }
    if (std::vector<uint32_t> parts = Geometry::NumberParts(surface.faces, object.GetVertexCount());
        !Geometry::IsOnePart(parts)) {
        surface.faces = Geometry::DropCrumbs(surface.vertices, surface.faces, parts);
        if (bWhole)
            DropWhatIsNoJaw(surface, parts, cusps);
        RemoveUnusedVertices(surface.vertices, surface.faces);
    }
    // Through a hole the wafer would go into the tooth. In gum, the sockets are open as well. A tooth can
    // be a small part of its own.
    if (bWhole || object.IsTooth())
        MendSurface(surface.vertices, surface.faces, nullptr, false);
    return surface;
}

/// Of a jaw and its surface. Its base may have dropped them, but the patient still has them.
Geometry::MeshArrays TakeFlapsOfJaw(const WaferPlan& plan, const GeometryObject& jaw, const Matrix& toPlan,
                                    std::span<const Geometry::Cusp> cusps, Geometry::MeshArrays& surface)
{
    const auto take = [&plan](const GeometryObject& object, const Matrix& m,
                              std::span<const Geometry::Cusp> cuspsOfObject, Geometry::MeshArrays& whole) {
        const Point toRoots = FindWayToRoots(object.GetRelief(), object.IsUpperJawObject());
        return TakeFlaps(plan, cuspsOfObject, GetUnit(toRoots * m - Point() * m), whole);
    };
    const auto [pScan, way] = Geometry::FindKeptScan(jaw);
    if (!pScan)
        return take(jaw, toPlan, cusps, surface);
    const Matrix m = Product(toPlan, way);
    std::vector<Geometry::Cusp> cuspsOfScan;
    Geometry::MeshArrays scan = TakeSurface(*pScan, m, true, cuspsOfScan);
    return take(*pScan, m, cuspsOfScan, scan);
}

/// The jaw that this gum was cut out of, in the same frame. Null where it is gone or was moved since.
const GeometryObject* FindJawOfGum(const Geometry::Geometry* pScans, const GeometryObject& gum)
{
    const auto getPlace = [](const Geometry::Vertex& vertex) {
        const Point& p = vertex.ptPosition;
        return std::array{p.x, p.y, p.z};
    };
    const GeometryObject* pJaw =
        pScans ? pScans->GetGeometryObjectOfType(gum.IsUpperJawObject() ? 0 : 0x10000) : nullptr;
    if (!pJaw)
        return nullptr;
    // The cut leaves most vertices where they were.
    std::vector<std::array<float, 3>> places(gum.vecVertices.size());
    std::ranges::transform(gum.vecVertices, places.begin(), getPlace);
    std::ranges::sort(places);
    const auto isShared = [&](const Geometry::Vertex& vertex) {
        return std::ranges::binary_search(places, getPlace(vertex));
    };
    return std::ranges::any_of(pJaw->vecVertices, isShared) ? pJaw : nullptr;
}

/// No tooth of this gum was moved in a plan since it was cut out.
bool StandsAsScanned(const Geometry::Geometry& document, const Jaw& jaw, const GeometryObject& gum)
{
    constexpr double Same = 0.01;
    const Matrix ofGum = GetPlanMatrix(jaw, gum);
    return std::ranges::all_of(document.vObjects, [&](const GeometryObjectRef& pTooth) {
        if (!pTooth->IsTooth() || pTooth->IsUpperJawObject() != jaw.bUpper)
            return true;
        const Matrix ofTooth = GetPlanMatrix(jaw, *pTooth);
        return std::ranges::all_of(pTooth->vecVertices, [&](const Geometry::Vertex& vertex) {
            const Point& p = vertex.ptPosition;
            return Point(p * ofGum).Distance(p * ofTooth) < Same;
        });
    });
}

void GatherSurface(const Geometry::Geometry& document, const Geometry::Geometry* pScans, Jaw& jaw)
{
    const bool bCutOut = std::ranges::all_of(
        jaw.teeth, [&](uint32_t nSlot) { return document.GetToothObjectByIndex(nSlot)->IsTooth(); });
    Geometry::MeshArrays flaps;
    for (const GeometryObjectRef& pObject : document.vObjects) {
        const int code = pObject->typeCode;
        const bool bTooth = pObject->IsTooth();
        const bool bJaw = jaw.bUpper ? Types::IsUpperJawModel(code) : Types::IsLowerJawModel(code);
        const bool bGum = jaw.bUpper ? Types::IsUpperGingiva(code) : Types::IsLowerGingiva(code);
        if (!bJaw && !bGum && !((jaw.bUpper ? Types::IsUpper(code) : Types::IsLower(code)) && bTooth))
            continue;
        const bool bHasBrackets = std::ranges::any_of(
            jaw.teeth, [&](uint32_t nSlot) { return document.GetToothObjectByIndex(nSlot) == pObject; });
        // The cut has taken some of what lies between the teeth, and dropped cheek, but the patient still has
        // them.
        const GeometryObject* pJaw = bGum ? FindJawOfGum(pScans, *pObject) : nullptr;
        const bool bAsScanned = pJaw && StandsAsScanned(document, jaw, *pObject);
        // Where only the other jaw's teeth were cut out, this one counts as gum.
        const bool bWhole = bJaw || bAsScanned || (bHasBrackets && !bTooth);
        const Matrix m = GetPlanMatrix(jaw, *pObject);
        std::vector<Geometry::Cusp> cusps;
        const GeometryObject& source = bAsScanned ? *pJaw : *pObject;
        Geometry::MeshArrays surface = TakeSurface(source, m, bWhole, cusps);
        if (bWhole) {
            flaps = TakeFlapsOfJaw(jaw.plan, source, m, cusps, surface);
        } else if (pJaw) {
            Geometry::MeshArrays scan = TakeSurface(*pJaw, m, true, cusps);
            flaps = TakeFlapsOfJaw(jaw.plan, *pJaw, m, cusps, scan);
        }
        Add(jaw.plan, surface);
        for (const Geometry::Vertex& vertex : surface.vertices) {
            const float z = vertex.ptPosition.z;
            if (bHasBrackets && bCutOut)
                jaw.plan.highestCusp = std::max(jaw.plan.highestCusp.value_or(z), z);
        }
        jaw.plan.ends.emplace_back(jaw.plan.points.size(), jaw.plan.faces.size());
    }
    Add(jaw.plan, flaps);
}

/// Without a base when the catalogue lacks something that the tooth needs.
Segment GatherSegment(const Geometry::Geometry& document, const Jaw& jaw, uint32_t nSlot)
{
    const ToothBracket& bracket = *document.GetBrackets().GetToothBracket(nSlot);
    const Matrix m = GetPlanMatrix(jaw, *document.GetToothObjectByIndex(nSlot));
    Segment segment;
    segment.nSlot = nSlot;
    segment.bMolar = nSlot % 8 >= 5;
    segment.bLingual = bracket.IsLingual();
    segment.frame = Product(m, bracket.GetCatalogPointFrame());
    segment.widthPoints = {bracket.GetToothMeasurementPoint(0) * m, bracket.GetToothMeasurementPoint(1) * m};
    for (uint32_t i = 0; i < 4; ++i)
        segment.centre += bracket.GetToothMeasurementPoint(i) * m * 0.25f;
    if (bracket.HasReferencePoints()) {
        segment.references = {bracket.GetFirstBracketPoint() * m, bracket.GetBitingEdge() * m,
                              bracket.GetBracketPointForFrontTooth() * m};
    }
    if (bracket.IsAccepted()) {
        const GeometryObjectRef pJig = bracket.BuildJigMesh(segment.frame);
        if (!pJig) {
            Utils::Log("JIG NOT FOUND");
            return segment;
        }
        segment.jig = {pJig->vecVertices, pJig->vecFaces};
    }
    if (const GeometryObjectRef pBase = bracket.BuildBaseMesh(segment.frame))
        for (const Geometry::Vertex& vertex : pBase->vecVertices)
            segment.base.push_back(vertex.ptPosition);
    return segment;
}

/// Between the ends that face each other.
float GetGap(const Segment& a, const Segment& b)
{
    float fGap = FLT_MAX;
    for (const Point& p : a.widthPoints) {
        for (const Point& q : b.widthPoints)
            fGap = std::min(fGap, std::hypot(p.x - q.x, p.y - q.y));
    }
    return fGap;
}

/// All but the surface of the jaw. Returns the teeth that can't have a segment.
std::vector<uint32_t> GatherPlan(const CaseWafer& wafer, Jaw& jaw)
{
    const Geometry::Geometry& document = wafer.GetDocument();
    const std::vector<Point>& points = document.parameters.vWaferPoints;
    Math::Plane plane;
    plane.SetFromPoints(points[0], points[1], points[2]);
    const Point middle = (points[5] + points[6]) * 0.5f;
    jaw.toPlan.SetRotationFromAxes(points[4] - points[5], jaw.bUpper ? -plane.vNormal : plane.vNormal);
    jaw.toPlan.Translate(-middle.x, -middle.y, -middle.z);
    jaw.plan.back = ToPlan(jaw, middle, points[4] - points[5]);

    std::vector<uint32_t> faulty;
    for (const uint32_t nSlot : jaw.teeth) {
        Segment segment = GatherSegment(document, jaw, nSlot);
        Math::ClipPlane bounds[2];
        if (segment.base.empty() ||
            !wafer.GetBracketsSegmentClipPlanes(nSlot, nSlot, plane, bounds[0], bounds[1])) {
            faulty.push_back(nSlot);
            continue;
        }
        // The splint follows the brackets also where it doesn't carry them.
        const ToothBracket& bracket = *document.GetBrackets().GetToothBracket(nSlot);
        if (segment.jig.faces.empty() && (bracket.StandsBesideTooth() || bracket.StandsOverEdge()))
            continue;
        for (int i = 0; i < 2; ++i)
            segment.bounds[i] = ToPlan(jaw, bounds[i].GetPoints()[0], bounds[i].GetPlane().vNormal);

        if (!jaw.plan.segments.empty()) {
            const Segment& before = jaw.plan.segments.back();
            uint32_t nNext = before.nSlot;
            document.GetNextToothIndexAlongArch(nNext);
            if (Ray gap; nNext == nSlot && wafer.GetBracketsSegmentMiddlePointAndPlane(
                                               before.nSlot, nSlot, gap.point, gap.direction, false))
                jaw.plan.bridges.push_back(ToPlan(jaw, gap.point, gap.direction));
            // A bridge reaches neither of two where one stands behind the arch.
            if (constexpr float Beside = 2; nNext != nSlot || GetGap(before, segment) > Beside)
                jaw.plan.links.push_back({before.centre, segment.centre});
        }
        // The outline is about what comes near the other jaw: in an open bite, that isn't all teeth. In
        // millimetres, from the marks of a last tooth to behind it.
        constexpr float Behind = 3;
        Ray& back = jaw.plan.back;
        for (const Point& p : segment.widthPoints)
            back.point += back.direction * std::min(0.0f, back.GetHeight(p) - Behind);
        jaw.plan.segments.push_back(std::move(segment));
    }
    return faulty;
}

/// The teeth point at it, as far as their marks tell: jaws that aren't in bite have a plane that means
/// nothing. A single tooth may lean far, so those without brackets are asked too. Front teeth may all lean
/// forward by 50 degrees, and count where no others are marked.
bool FacesFlatSide(const Geometry::Geometry& document, const Jaw& jaw)
{
    constexpr float WellEnough = 0.75f, EnoughInFront = 0.5f;
    Vector front, back;
    for (const auto& [nSlot, pBracket] : document.GetBrackets().mapBrackets) {
        const GeometryObject* pTooth = document.GetToothObjectByIndex(nSlot);
        if ((nSlot < 16) != jaw.bUpper || !pBracket || !pTooth || !pBracket->HasReferencePoints())
            continue;
        const Matrix m = GetPlanMatrix(jaw, *pTooth);
        const Point outer = pBracket->GetFirstBracketPoint() * m, edge = pBracket->GetBitingEdge() * m,
                    inner = pBracket->GetBracketPointForFrontTooth() * m;
        (nSlot % 8 < 3 ? front : back) += GetUnit(edge - (outer + inner) * 0.5f);
    }
    if (back.Length() > 0)
        return GetUnit(back).z > WellEnough;
    return front.Length() == 0 || GetUnit(front).z > EnoughInFront;
}

/// Of these teeth. Empty where all stand on them. In the user's words.
QString DescribeBracketsOffTeeth(const Geometry::Geometry& document, std::span<const uint32_t> of,
                                 bool (ToothBracket::*isOff)() const)
{
    std::vector<uint32_t> teeth;
    std::ranges::copy_if(of, std::back_inserter(teeth), [&](uint32_t nSlot) {
        const ToothBracket* pBracket = document.GetBrackets().GetToothBracket(nSlot);
        return pBracket && pBracket->IsAccepted() && (pBracket->*isOff)();
    });
    return teeth.empty() ? QString()
                         : Texts::tr("A bracket stands off its tooth: %1. Move it back onto the tooth, or "
                                     "release it: click \"Accept bracket\" once more.")
                               .arg(Brackets::ListTeeth(teeth));
}

/// Bracketed teeth of which the scan lacks a side: the wafer wouldn't sit on them. In the user's words, empty
/// for none.
QString DescribeHoles(const Geometry::Geometry& document, const Geometry::Geometry* pScans, const Jaw& jaw)
{
    // In millimetres, from the middle of a tooth's marks to the border on it.
    constexpr double OnTooth = 6;
    QStringList lines;
    std::vector<uint32_t> teeth;
    for (const uint32_t nSlot : jaw.teeth) {
        const bool bCutOut = document.GetToothObjectByIndex(nSlot)->IsTooth();
        const Geometry::Geometry& source = bCutOut && pScans ? *pScans : document;
        const GeometryObject* pJaw = source.GetToothObjectByIndex(nSlot);
        const ToothBracket* pBracket = source.GetBrackets().GetToothBracket(nSlot);
        if (!pJaw || pJaw->IsTooth() || !pBracket)
            continue;
        // Its base has closed them.
        const auto [pBefore, way] = Geometry::FindKeptScan(*pJaw);
        const GeometryObject& scan = pBefore ? *pBefore : *pJaw;
        lines << Geometry::DescribeHolesInTeeth(scan) << Geometry::DescribeRestOfTeeth(scan);
        Point middle;
        for (uint32_t i = 0; i < 4; ++i)
            middle += pBracket->GetToothMeasurementPoint(i) * 0.25f;
        const auto isOnTooth = [&, &toJaw = way](const Point& place) {
            return (place * toJaw).Distance(middle) < OnTooth;
        };
        const Geometry::HolesInTeeth& found = Geometry::GetHolesInTeeth(scan);
        const auto isHole = [&](const Geometry::RoundHole& hole) { return isOnTooth(hole.middle); };
        const auto isHalf = [&](const Geometry::HalfTooth& tooth) {
            return tooth.bNeeded && isOnTooth(tooth.place);
        };
        const auto isBeside = [&, &toJaw = way](const Point& place) {
            return ((place * toJaw).x > 0) == (middle.x > 0);
        };
        if (found.bSeenFromAbove || std::ranges::any_of(found.unseenSides, isBeside) ||
            std::ranges::any_of(found.holes, isHole) || std::ranges::any_of(found.halfTeeth, isHalf))
            teeth.push_back(nSlot);
    }
    if (teeth.empty())
        return {};
    lines.removeDuplicates();
    lines << Texts::tr("Please check these teeth: %1.").arg(Brackets::ListTeeth(teeth));
    return lines.join(' ');
}

/// What explains that a wafer fails: a whole scan that is none of a jaw, or doesn't stand as one where its
/// teeth can't be found. In the user's words, empty for none.
QString DescribeScan(const Geometry::Geometry& document, const Jaw& jaw, bool bTeethFound)
{
    const GeometryObject* const scans[] = {document.GetToothObjectByIndex(jaw.teeth.front())};
    if (scans[0]->IsTooth())
        return {};
    const Geometry::StanceWords stance = Geometry::DescribeStance(scans);
    if (stance.bToBeTurned && bTeethFound)
        return {};
    return stance.bToBeTurned
               ? Texts::tr("The jaws of this study don't stand upright, or don't face forward. Turn them in "
                           "the program that made it, and open it again.")
               : QString::fromStdWString(stance.wrong);
}

void PutIntoWorld(Jaw& jaw)
{
    auto& [vertices, faces] = jaw.result.mesh;
    const Matrix toWorld = Inverse(jaw.toPlan);
    for (Geometry::Vertex& vertex : vertices)
        vertex.ptPosition = vertex.ptPosition * toWorld;
    // Rounding may have brought the ends of a tiny edge to one place, and pinched off what lay between.
    if (jaw.result.fault == WaferFault::None && !IsSolid(vertices, faces) &&
        MendSolid(vertices, faces, true) == Geometry::SolidState::Broken)
        jaw.result.fault = WaferFault::NoUnion;
}

/// Its vertices are in the world, and its matrix takes back whatever else would move it.
GeometryObjectRef MakeObject(Geometry::Geometry& document, Jaw& jaw)
{
    auto pWafer = Utils::MakeRef<GeometryObject>(&document);
    pWafer->SetType(jaw.bUpper ? UpperWafer : LowerWafer);
    pWafer->vecVertices = std::move(jaw.result.mesh.vertices);
    pWafer->vecFaces = std::move(jaw.result.mesh.faces);
    Matrix carried;
    pWafer->parameters.matrix = Inverse(pWafer->GetWorldMatrix(carried));
    pWafer->GeometryChanged();
    pWafer->CalculateAxes();
    return pWafer;
}

} // namespace

GeometryObject* CaseWafer::GetWaferOfJaw(bool bUpper) const
{
    return document_.GetGeometryObjectOfType(bUpper ? UpperWafer : LowerWafer);
}

void CaseWafer::RemoveWafer(bool bUpper, History::HistorySet& set)
{
    const GeometryObject* pWafer = GetWaferOfJaw(bUpper);
    if (!pWafer)
        return;
    document_.RecordParameters(&set);
    document_.RemoveGeometryObjectOfType(static_cast<uint32_t>(pWafer->typeCode), &set, false);
    // The removal has selected the first object.
    document_.UnselectObject();
}

bool CaseWafer::CreateWafers(const std::wstring& name, const Geometry::Geometry* pScans)
{
    sFailure_.clear();
    std::vector<GeometryObjectRef> wafers;
    auto pSet = std::make_unique<History::HistorySet>();
    document_.RecordParameters(pSet.get());
    PrepareWaferPoints(pSet.get());
    bool bMade = false;
    document_.RunJob(Geometry::Geometry::JobCreateWafers, Texts::tr("Creating wafers").toStdWString(),
                     [&] { bMade = ThreadCreateWafers(wafers, pScans); });
    if (!bMade) {
        // The views show no more of the jaws than the wafer needs while it has its points.
        pSet->Execute();
        return false;
    }

    for (const GeometryObjectRef& pWafer : wafers) {
        std::wstring colourName;
        pWafer->parameters.colour.SetFromRGB(
            Utils::GetColor(colourName, pWafer->IsUpperJawObject() ? UpperColour : LowerColour));
        pWafer->AssignName(name);
        SetOrigin(*pWafer, Geometry::WaferWork{Tabs::GetWaferParameters()->fThickness}, nullptr);
        RemoveWafer(pWafer->IsUpperJawObject(), *pSet);
        pSet->Add(std::make_unique<History::Geometry::HistoryCommandGeometryObject>(
            pSet.get(), History::Added, &document_, pWafer));
        document_.AddObject(pWafer);
    }
    document_.parameters.vWaferPoints.clear();
    document_.SortGeometryObjects();
    History::HistoryStack::Instance()->AddSet(std::move(pSet));
    document_.ObjectRedraw();
    document_.ObjectAppearanceChanged();
    document_.ObjectChanged();
    return true;
}

std::wstring CaseWafer::GetMissingMarks() const
{
    return IsAloneWithoutPlane()
               ? Texts::tr("A jaw alone gets its wafer by its own teeth: a front tooth and a "
                           "back tooth on each side must have their points marked.")
                     .toStdWString()
               : std::wstring();
}

bool CaseWafer::ThreadCreateWafers(std::vector<GeometryObjectRef>& wafers, const Geometry::Geometry* pScans)
{
    const auto fail = [this](const QString& reason) {
        sFailure_ = reason.toStdWString();
        return false;
    };
    const auto failAtScan = [&](const Jaw& jaw, const QString& reason, bool bTeethFound = false) {
        const QString wrong = DescribeScan(document_, jaw, bTeethFound);
        return fail(wrong.isEmpty() ? reason : wrong);
    };
    const Tabs::WaferParameters wanted = *Tabs::GetWaferParameters();
    if (!(wanted.fThickness >= LeastThickness && wanted.fThickness <= GreatestThickness))
        return fail(Texts::tr("The jig height must lie between %1 and %2 mm.")
                        .arg(QLocale().toString(LeastThickness), QLocale().toString(GreatestThickness)));
    if (!wanted.bMaxilla && !wanted.bMandible)
        return fail(Texts::tr("No jaw is chosen."));
    if (const std::wstring missing = GetMissingMarks(); !missing.empty())
        return fail(QString::fromStdWString(missing));
    const QString noPlane =
        Texts::tr("The plane of the bite cannot be found. A wafer needs both jaws, in bite.");
    if (!document_.HasWaferPoints())
        return fail(noPlane);
    // The points may have been picked or moved since.
    CalculateWaferOutline();
    if (!std::ranges::all_of(document_.parameters.vWaferPoints, Math::IsFinite<float>))
        return fail(Texts::tr("The wafer points lie on one line."));

    std::vector<Jaw> jaws;
    bool bAnyBracket = false;
    int nSteps = 0;
    for (const bool bUpper : {false, true}) {
        if (!(bUpper ? wanted.bMaxilla : wanted.bMandible))
            continue;
        Jaw jaw;
        jaw.bUpper = bUpper;
        jaw.teeth = FindBracketedTeeth(document_, bUpper);
        jaw.plan.fThickness = wanted.fThickness;
        bAnyBracket = bAnyBracket || !jaw.teeth.empty();
        if (std::ranges::none_of(jaw.teeth, [this](uint32_t nSlot) {
                return document_.GetBrackets().GetToothBracket(nSlot)->IsAccepted();
            }))
            continue;
        if (const std::vector<uint32_t> faulty = GatherPlan(*this, jaw); !faulty.empty())
            return fail(
                Texts::tr("The catalogue has no bracket or no jig for these teeth: %1. Their library is "
                          "unknown here.")
                    .arg(Brackets::ListTeeth(faulty)));
        if (!FacesFlatSide(document_, jaw))
            return failAtScan(jaw, noPlane);
        if (const QString holes = DescribeHoles(document_, pScans, jaw); !holes.isEmpty())
            return fail(holes);
        if (const QString off =
                DescribeBracketsOffTeeth(document_, jaw.teeth, &ToothBracket::StandsBesideTooth);
            !off.isEmpty())
            return fail(off);
        nSteps += StepsOfWafer + static_cast<int>(jaw.teeth.size());
        jaws.push_back(std::move(jaw));
    }
    if (jaws.empty())
        return fail(bAnyBracket ? Texts::tr("No bracket of the chosen jaws is accepted.")
                                : Texts::tr("The chosen jaws have no brackets."));

    Utils::Progress* pProgress = document_.GetProgress();
    if (pProgress)
        pProgress->SetRange(0, nSteps);
    const Utils::ProgressGuard guard(pProgress, nSteps);
    std::atomic<int> nDone = 0;
    const std::thread::id jobThread = std::this_thread::get_id();
    Utils::ForBlocks(jaws.size(), 1, [&](size_t i, size_t) {
        GatherSurface(document_, pScans, jaws[i]);
        jaws[i].result = MakeWafer(jaws[i].plan, [&](int nMore) {
            const int nValue = nDone += nMore;
            if (pProgress && std::this_thread::get_id() == jobThread)
                pProgress->SetValue(nValue);
        });
        PutIntoWorld(jaws[i]);
    });
    for (Jaw& jaw : jaws) {
        // Where it fails at such a tooth, this is why.
        const QString off =
            DescribeBracketsOffTeeth(document_, jaw.result.teeth, &ToothBracket::StandsOverEdge);
        if (!off.isEmpty())
            return fail(off);
        if (jaw.result.fault != WaferFault::None)
            return failAtScan(jaw, Describe(jaw.result, jaw.bUpper),
                              jaw.result.fault != WaferFault::NoImpression);
        wafers.push_back(MakeObject(document_, jaw));
    }
    return true;
}

} // namespace Kiru::Wafer

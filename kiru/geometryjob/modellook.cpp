#include "kiru/geometryjob/modellook.h"

#include "kiru/brackets/jobs/geometryjobthermalbrackets.h"
#include "kiru/contours/cutcrowns.h"
#include "kiru/geometry/object/geometryobject.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/geometry/object/shownname.h"
#include "kiru/geometryjob/jawturn.h"
#include "kiru/geometryjob/modelpoints.h"
#include "kiru/geometryjob/modelworks.h"
#include "kiru/geometryjob/openbelow.h"
#include "kiru/geometryjob/partswithteeth.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/measurements/teeth/crownplaces.h"
#include "kiru/surface/archcrest.h"
#include "kiru/surface/closing.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/flaps.h"
#include "kiru/surface/halfteeth.h"
#include "kiru/surface/jawbite.h"
#include "kiru/surface/missingsides.h"
#include "kiru/surface/placeswithin.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/surface/seenfromabove.h"
#include "kiru/surface/stilts.h"
#include "kiru/surface/thinneck.h"
#include "kiru/text/labels.h"
#include "kiru/utils/parallel.h"

#include <QCoreApplication>
#include <QLocale>

#include <algorithm>
#include <cfloat>
#include <cmath>
#include <utility>

namespace Kiru::Geometry
{

namespace
{

Math::Vector GetWayToRoots(const GeometryObject& jaw)
{
    return {0, 0, jaw.IsUpperJawObject() ? 1.0f : -1.0f};
}

QString Say(const char* text, const GeometryObject& model)
{
    return QCoreApplication::translate("Geometry", text).arg(GetShownName(model));
}

/// That the model was cut by, where it stands now.
std::vector<Math::Plane> GetCutPlanes(const GeometryObject& model)
{
    std::vector<Math::Plane> planes;
    Math::Matrix way;
    for (const ModelOrigin* p = model.parameters.origin.get(); p; p = GetOriginBefore(*p)) {
        way.Multiply(p->way);
        ModelWork work = p->work;
        MoveWork(work, way);
        if (const auto* pCut = std::get_if<PlaneWork>(&work))
            planes.insert(planes.end(), pCut->planes.begin(), pCut->planes.end());
    }
    return planes;
}

constexpr const char* UndoCut =
    QT_TRANSLATE_NOOP("Geometry", "Undo the cut in step 5, and place its planes farther away.");
constexpr const char* UndoHandwork = QT_TRANSLATE_NOOP("Geometry", "Undo what was cut off by hand.");
constexpr const char* CheckPosition =
    QT_TRANSLATE_NOOP("Geometry", "Check the position of the jaw and of the planes.");

constexpr const char* CutByBrush = QT_TRANSLATE_NOOP(
    "Geometry", "To cut something off, mark it with the brush in step 3, and click 'Cut off "
                "what is selected'.");
constexpr const char* CutElsewhere = QT_TRANSLATE_NOOP(
    "Geometry", "To cut a scan, load it under \"Working models for 3D printing\", cut it in "
                "step 3 there, and save a working copy (Ctrl+S). That copy can be loaded "
                "here.");

/// How to cut a scan, where that isn't at hand.
QString SayToCut(const char* text, const GeometryObject& model, bool bBrushToo = false)
{
    using Hooks = ApplicationHooks;
    const uint32_t nWorkflow = Hooks::Get()->GetWorkflowType();
    const char* pHow = nWorkflow == Hooks::DiagnosticModels           ? CutElsewhere
                       : nWorkflow == Hooks::PrintModels && bBrushToo ? CutByBrush
                                                                      : nullptr;
    return Say(text, model) + (pHow ? ' ' + QCoreApplication::translate("Geometry", pHow) : QString());
}

double GetDistanceToVertices(const Math::Point& place, const GeometryObject& model)
{
    double fNearest = FLT_MAX;
    for (const Vertex& vertex : model.vecVertices)
        fNearest = std::min<double>(fNearest, vertex.ptPosition.Distance(place));
    return fNearest;
}

/// What was at this place went by the brush or the like.
bool WasCutByHand(Math::Point place, const GeometryObject& model)
{
    // In millimetres.
    constexpr double Gone = 0.5;
    const GeometryObject* pAfter = &model;
    for (const ModelOrigin* p = model.parameters.origin.get(); p; p = GetOriginBefore(*p)) {
        const GeometryObject* pBefore = FindMeshBefore(*p);
        if (!pBefore)
            return false;
        const Math::Point before = place * Math::Inverse(p->way);
        if (std::holds_alternative<OtherWork>(p->work) &&
            GetDistanceToVertices(place, *pAfter) > GetDistanceToVertices(before, *pBefore) + Gone)
            return true;
        pAfter = pBefore;
        place = before;
    }
    return false;
}

QString SayRemedy(const ModelFinding& finding, const GeometryObject& model)
{
    const auto isBeyond = [&finding](const Math::Plane& plane) { return plane.Evaluate(finding.place) > 0; };
    const char* pRemedy = std::ranges::any_of(GetCutPlanes(model), isBeyond) ? UndoCut
                          : WasCutByHand(finding.place, model)               ? UndoHandwork
                                                                             : CheckPosition;
    return ' ' + QCoreApplication::translate("Geometry", pRemedy);
}

QStringList Describe(std::span<const ModelFinding> findings, const GeometryObject& model)
{
    QStringList lines;
    for (const ModelFinding& finding : findings)
        lines << Describe(finding, model);
    return lines;
}

std::vector<ScanPlace> DropNear(std::span<const Cusp> hidden, std::span<const ScanPlace> parts)
{
    constexpr float Near = 0.5f;
    std::vector<Math::Point> places;
    for (const ScanPlace& part : parts)
        places.push_back(part.place);
    return DropMarked(parts, FindPlacesNear(places, hidden, Near));
}

/// As a base would cut them off.
std::vector<Math::Point> FindFlaps(const GeometryObject& scan, bool bUpper)
{
    // Between walls they show when the model is opened, as it is for another base.
    const GeometryObjectRef pOpen = Utils::MakeRef<GeometryObject>(scan.owner);
    pOpen->SetType(scan.typeCode);
    const bool bOpen = scan.GetRelief().HasWalls() && pOpen->CopyGeometry(&scan, 0) && OpenBelow(*pOpen);
    const GeometryObject& surface = bOpen ? *pOpen : scan;
    if (bOpen)
        surface.GetRelief().SetOpened(true);
    std::vector<Face> faces;
    for (const uint32_t f :
         FindFacesOfFlaps(surface.vecVertices, surface.vecFaces, surface.GetRelief(), bUpper))
        faces.push_back(surface.vecFaces[f]);
    return TakeSurfaceSamples(surface.vecVertices, faces).places;
}

/// Cheek may look like a ridge, or like a part of the tooth that it has grown to, but no model has it: what
/// the base cuts off is no part of the jaw.
ScanRecord RecordWithoutFlaps(const GeometryObject& scan, bool bUpper)
{
    const Relief& relief = scan.GetRelief();
    ScanRecord record = GetScanRecord(relief, bUpper);
    const std::vector<Math::Point>& places =
        relief.flaps[bUpper].Get([&] { return FindFlaps(scan, bUpper); });
    if (places.empty())
        return record;
    std::vector<Cusp> flaps;
    for (const Math::Point& p : places)
        flaps.push_back({p, true, {}});
    record.crowns = DropNear(flaps, record.crowns);
    record.ridge = DropNear(flaps, record.ridge);
    record.palate = DropNear(flaps, record.palate);
    return record;
}

const ScanRecord& GetRecordWithoutFlaps(const GeometryObject& scan)
{
    const bool bUpper = scan.IsUpperJawObject();
    return scan.GetRelief().recordsWithoutFlaps[bUpper].Get([&] { return RecordWithoutFlaps(scan, bUpper); });
}

/// Where the scan shows no outside of a tooth. It lies within the solid that it bounds, as behind the wings
/// of a bracket, or there is nothing behind it, as in a fold of cheek.
std::vector<Cusp> FindPlacesOffTeeth(const GeometryObject& scan)
{
    // In millimetres, before the surface and behind it.
    constexpr float Before = 0.1f, Behind = 0.5f;
    // Seen from the other jaw: no scan is open there.
    const float fUp = scan.IsUpperJawObject() ? -1.0f : 1.0f;
    std::vector<Vertex> vertices = scan.vecVertices;
    for (Vertex& vertex : vertices)
        vertex.ptPosition.z *= fUp;
    const SurfaceSamples& samples = scan.GetRelief().samples;
    const auto findWithin = [&](float fOut) {
        std::vector<Math::Point> places;
        for (size_t i = 0; i < samples.places.size(); ++i) {
            places.push_back(samples.places[i] + Math::GetUnit(samples.normals[i]) * fOut);
            places.back().z *= fUp;
        }
        return FindPlacesWithin(places, vertices, scan.vecFaces);
    };
    const std::vector<uint8_t> isCovered = findWithin(Before), isSolid = findWithin(-Behind);
    std::vector<Cusp> found;
    for (size_t i = 0; i < samples.places.size(); ++i) {
        if (isCovered[i] || !isSolid[i])
            found.push_back({samples.places[i], true, {}});
    }
    return found;
}

/// What a model of the scan has to show.
ScanRecord RecordForModel(const GeometryObject& scan)
{
    ScanRecord record = GetRecordWithoutFlaps(scan);
    record.crowns = DropNear(FindPlacesOffTeeth(scan), record.crowns);
    return record;
}

/// What all works, by hand or not, have begun with, as it would stand now; of a closed model from a file that
/// is the model itself.
ScanRecord RecordOrigin(const GeometryObject& model)
{
    GeometryObjectRef pScan;
    Math::Matrix way, toScan;
    for (const ModelOrigin* p = model.parameters.origin.get(); p; p = GetOriginBefore(*p)) {
        if (!FindMeshBefore(*p))
            break;
        way.Multiply(p->way);
        pScan = p->pBefore;
        toScan = way;
        if (std::holds_alternative<BaseWork>(p->work))
            break;
    }
    if (!pScan)
        return {{}, {}, {}, model.boundBox};
    if (toScan.IsIdentity())
        return RecordForModel(*pScan);
    std::vector<Vertex> vertices = pScan->vecVertices;
    for (Vertex& vertex : vertices)
        vertex.ptPosition = vertex.ptPosition * toScan;
    return RecordScan(FindRelief(vertices, pScan->vecFaces), GetWayToRoots(model));
}

/// To be near to.
std::vector<Cusp> GetCrowns(const ScanRecord& scan)
{
    std::vector<Cusp> crowns;
    for (const ScanPlace& crown : scan.crowns)
        crowns.push_back({crown.place, true, {}});
    return crowns;
}

/// Planes may leave so little below the gum that teeth hang on the others by a skin. The walls around a
/// cavity are as thin as they are meant to be.
bool WouldTeethBreakOff(const ScanRecord& scan, const GeometryObject& model)
{
    // In millimetres, and cubic ones.
    constexpr float BelowCrown = 2;
    constexpr double LeastVolume = 100;
    const GeometryObject& solid = SeeBefore(model, HollowWork());
    const auto given = FindWork<GivenWork>(solid);
    if (!FindWork<PlaneWork>(solid) || FindWork<HollowWork>(solid) || (given && given->bHollow))
        return false;
    const LooseEnd end = FindLooseEnd(solid.vecVertices, solid.vecFaces);
    if (end.fVolume < LeastVolume)
        return false;
    return std::ranges::count(FindPlacesNear(end.places, GetCrowns(scan), BelowCrown), true) > 0;
}

std::vector<Cusp> MoveTips(std::vector<Cusp> tips, const Math::Matrix& way)
{
    for (Cusp& tip : tips)
        tip.place = tip.place * way;
    return tips;
}

const std::vector<Cusp>& GetTips(const GeometryObject& scan)
{
    return scan.GetRelief().tips[scan.IsUpperJawObject()].Get([&] {
        return FindTipsOfTeeth(scan.vecVertices, scan.vecFaces, scan.GetRelief(), GetWayToRoots(scan));
    });
}

/// What of the scan stands higher on its model than any tooth, such as cheek or tongue, in the user's words.
/// Empty when there is none.
QString DescribeTower(const GeometryObject& scan, const Math::Matrix& way, const GeometryObject& model)
{
    // In millimetres. A tooth that has outgrown the others stands out by up to 7 mm.
    constexpr float Highest = 8;
    // What is sharp on a toothless jaw stands in no arch.
    const std::optional<JawStance>& stance = FindStance(scan.GetRelief());
    if (!stance || !(stance->IsFrontCertain() || stance->bMostlyTeeth))
        return {};
    const Math::Vector toRoots = GetWayToRoots(scan);
    const float fTip = GetHighestTip(MoveTips(GetTips(scan), way), toRoots);
    const float fAbove =
        fTip - std::min(toRoots.Dot(model.boundBox.ptMin), toRoots.Dot(model.boundBox.ptMax));
    if (fTip == FLT_MAX || fAbove < Highest)
        return {};
    return SayToCut(QT_TRANSLATE_NOOP("Geometry",
                                      "Something in the scan of \"%1\" stands out %2 mm beyond the "
                                      "teeth, such as cheek or tongue. Cut it off the scan, or scan "
                                      "the jaw anew."),
                    model)
        .arg(QLocale().toString(fAbove, 'f', 0));
}

/// Nobody has moved its points.
bool HasProposedForm(const GeometryObject& model)
{
    for (const ModelOrigin* p = model.parameters.origin.get(); p; p = GetOriginBefore(*p)) {
        if (const auto* pBase = std::get_if<BaseWork>(&p->work))
            return FindMeshBefore(*p) && AreProposedPoints(*p->pBefore, pBase->points);
    }
    return false;
}

bool IsAtFront(const Math::Point& place, const Math::BoundingBox& box)
{
    // In millimetres, half as wide as the incisors.
    constexpr float BesideMiddle = 12;
    const Math::Point middle = box.GetCenter();
    return std::abs(place.x - middle.x) < BesideMiddle && place.y < middle.y;
}

QStringList DescribeUselessDrains(const GeometryObject& model)
{
    const auto drains = FindWork<DrainWork>(model);
    if (drains && drains->bOpensSlit)
        return {
            Say(QT_TRANSLATE_NOOP("Geometry", "A drain hole of \"%1\" opens only a slit of the cavity. Undo "
                                              "it, and place it elsewhere by a right click."),
                model)};
    if (!drains || drains->places.empty() || !HasClosedCavity(model))
        return {};
    return {Say(QT_TRANSLATE_NOOP("Geometry", "\"%1\" has a cavity that no hole reaches. Place one below it, "
                                              "and make it deep enough."),
                model)};
}

/// Cheek, lip and tongue are full of holes, and end anywhere, but no model has them.
void DropOpeningsOfFlaps(const GeometryObject& scan, std::span<const Mesh::BorderLoop> borders,
                         std::vector<RoundHole>& holes, std::vector<RoundHole>& sides,
                         std::vector<HalfTooth>& halfTeeth)
{
    // In millimetres.
    constexpr float AroundPlace = 5;
    if (holes.empty() && sides.empty() && halfTeeth.empty())
        return;
    std::vector<uint8_t> onFlap(scan.vecVertices.size());
    for (const uint32_t f :
         FindFacesOfFlaps(scan.vecVertices, scan.vecFaces, scan.GetRelief(), scan.IsUpperJawObject())) {
        for (const uint32_t v : scan.vecFaces[f].nVertices)
            onFlap[v] = true;
    }
    const auto isNear = [&](uint32_t v, const Math::Point& place) {
        return scan.vecVertices[v].ptPosition.Distance(place) < AroundPlace;
    };
    // One side of a tooth may be taken for a flap as well, but not all around.
    const auto isOfFlap = [&](const RoundHole& hole) {
        return std::ranges::all_of(hole.rim,
                                   [&](uint32_t v) { return onFlap[v] || !isNear(v, hole.middle); });
    };
    std::erase_if(holes, isOfFlap);
    std::erase_if(sides, isOfFlap);
    // Of the end of half a tooth, next to nothing is.
    std::erase_if(halfTeeth, [&](const HalfTooth& tooth) {
        int nOnFlap = 0, nNear = 0;
        for (const Mesh::BorderLoop& border : borders) {
            for (const Mesh::BorderEdge& edge : border) {
                const auto v = static_cast<uint32_t>(edge.nFrom);
                const bool bNear = isNear(v, tooth.place);
                nNear += bNear;
                nOnFlap += bNear && onFlap[v];
            }
        }
        return 2 * nOnFlap > nNear;
    });
}

/// By the grooves between the teeth before it. The place is where an upright scan ends in the tooth.
bool IsWisdomTooth(const Math::Point& place, const Relief& relief, bool bUpper)
{
    const Measurements::CrownPlaces crowns = Measurements::FindCrowns(relief, bUpper, {});
    if (!crowns.teeth)
        return false;
    const uint32_t nFirst = place.x > crowns.extent.GetCenter().x ? (bUpper ? 0 : 24) : (bUpper ? 8 : 16);
    const Math::Point seventh = Measurements::GetExpectedPlace(nFirst + 6, {}, crowns),
                      eighth = Measurements::GetExpectedPlace(nFirst + 7, {}, crowns);
    double fRow = 0;
    for (size_t i = 1; i < crowns.teeth->size(); ++i) {
        const Math::Vector next = (*crowns.teeth)[i] - (*crowns.teeth)[i - 1];
        fRow += std::hypot(next.x, next.y);
    }
    // In millimetres. Where the last teeth seem to be narrower, one was counted twice. In a small jaw, all
    // teeth are.
    constexpr double WithinTooth = 3, NarrowestTooth = 8.7, ShortestUsualRow = 118;
    const Math::Vector way(eighth.x - seventh.x, eighth.y - seventh.y, 0);
    return way.Length() > NarrowestTooth * std::min(1.0, fRow / ShortestUsualRow) &&
           Math::GetUnit(way).Dot(place - seventh) > way.Length() / 2 + WithinTooth;
}

QStringList DescribeNeededHalfTeeth(const GeometryObject& scan, const HolesInTeeth& found)
{
    QStringList lines;
    for (const HalfTooth& tooth : found.halfTeeth) {
        if (tooth.bNeeded && !found.bSeenFromAbove)
            lines << SayToCut(
                tooth.place.x > 0
                    ? QT_TRANSLATE_NOOP("Geometry", "\"%1\" ends in the middle of a tooth, on the patient's "
                                                    "right. Scan the whole tooth, or cut the rest of it off "
                                                    "the scan.")
                    : QT_TRANSLATE_NOOP("Geometry", "\"%1\" ends in the middle of a tooth, on the patient's "
                                                    "left. Scan the whole tooth, or cut the rest of it off "
                                                    "the scan."),
                scan);
    }
    lines.removeDuplicates();
    return lines;
}

QStringList DescribeHolesInTeeth(const GeometryObject& scan, const HolesInTeeth& found)
{
    QStringList lines;
    static const char* const Texts[] = {
        QT_TRANSLATE_NOOP("Geometry",
                          "A tooth of \"%1\" has a hole too large to be closed in its shape, on the "
                          "patient's left. Scan the tooth anew or, if you have cut it, undo that."),
        QT_TRANSLATE_NOOP("Geometry",
                          "A tooth of \"%1\" has a hole too large to be closed in its shape, on the "
                          "patient's right. Scan the tooth anew or, if you have cut it, undo that.")};
    // That explains all others.
    if (found.bSeenFromAbove)
        return {Say(QT_TRANSLATE_NOOP("Geometry", "\"%1\" was scanned from above only, so that sides of its "
                                                  "teeth are missing. Scan it from several sides."),
                    scan)};
    for (const RoundHole& hole : found.holes)
        lines << Say(Texts[hole.middle.x > 0], scan);
    lines.removeDuplicates();
    return scan.GetRelief().IsRestForgone() ? lines : lines + DescribeNeededHalfTeeth(scan, found);
}

/// The model may be the scan itself.
QStringList DescribeHalfTeeth(const GeometryObject& model, const GeometryObject& scan,
                              std::span<const HalfTooth> halfTeeth, const Math::Matrix& way)
{
    const std::vector<Math::Plane> cuts = GetCutPlanes(model);
    bool bLeft = false, bRight = false;
    for (const HalfTooth& tooth : halfTeeth) {
        const Math::Point place = tooth.place * way;
        const bool bCutOff =
            std::ranges::any_of(cuts, [&](const Math::Plane& plane) { return plane.Evaluate(place) > 0; });
        if ((!tooth.bNeeded || scan.GetRelief().IsRestForgone()) && !bCutOff)
            (place.x > 0 ? bRight : bLeft) = true;
    }
    if (!bLeft && !bRight)
        return {};
    return {Say(
        bLeft && bRight
            ? QT_TRANSLATE_NOOP("Geometry", "The last teeth of \"%1\" weren't scanned whole, and were "
                                            "closed by the program. That does no harm unless you "
                                            "need them.")
        : bLeft
            ? QT_TRANSLATE_NOOP("Geometry", "The last tooth of \"%1\" on the patient's left wasn't scanned "
                                            "whole, and was closed by the program. That does no harm "
                                            "unless you need it.")
            : QT_TRANSLATE_NOOP("Geometry", "The last tooth of \"%1\" on the patient's right wasn't scanned "
                                            "whole, and was closed by the program. That does no harm "
                                            "unless you need it."),
        model)};
}

} // namespace

bool HasClosedCavity(const GeometryObject& model)
{
    // An open part may seem to be one.
    return CountBodies(model.vecVertices, model.vecFaces).nCavities > 0 &&
           IsSolid(model.vecVertices, model.vecFaces);
}

HolesInTeeth FindHolesInTeeth(const GeometryObject& scan)
{
    // In millimetres.
    constexpr float OnCrown = 0.7f, LongestStump = 6, InBite = 3;
    constexpr double LeastUpwards = 0.5, FlattestStump = 0.8, LeastFalling = 0.65;
    // The border of a scrap that floats over a tooth is none of its own.
    std::vector<Face> faces = scan.vecFaces;
    for (const uint32_t f : FindFacesBesideTeeth(scan))
        faces[f] = {};
    std::erase_if(faces, [](const Face& face) { return face.nVertices[0] == face.nVertices[1]; });
    auto [holes, borders] = FindOpenings(scan.vecVertices, faces);
    const Math::Vector toRoots = GetWayToRoots(scan);
    const Relief& relief = scan.GetRelief();
    const std::vector<Cusp> cusps = FindBitingCusps(relief.cusps, toRoots);
    const std::vector<Cusp> crowns = GetCrowns(GetScanRecord(relief, scan.IsUpperJawObject()));
    const JawStance stance = FindStance(relief).value_or(JawStance());
    const auto front = std::ranges::max_element(
        cusps, {}, [&](const Cusp& cusp) { return stance.GetWayToFront().Dot(cusp.place); });
    if (front == cusps.end())
        return {};
    const ArchCrest crest(relief.samples.places, cusps, toRoots, front->place);
    // Without its cusps a tooth isn't known to be one, but it still stands in the bite, or falls off all
    // around where palate would rise to the teeth.
    const auto isStump = [&](const RoundHole& hole) {
        const auto getAside = [&](const Cusp& cusp) {
            return std::hypot(cusp.place.x - hole.middle.x, cusp.place.y - hole.middle.y);
        };
        const auto next = std::ranges::min_element(cusps, {}, getAside);
        if (next == cusps.end() || toRoots.Dot(hole.outwards) > -LeastUpwards ||
            hole.fFlatness > FlattestStump)
            return false;
        const float fBelow = toRoots.Dot(hole.middle - next->place);
        return fBelow < InBite || (fBelow < LongestStump && hole.fFalling > LeastFalling);
    };
    std::erase_if(holes, [&](const RoundHole& hole) {
        std::vector<Math::Point> rim;
        for (const uint32_t v : hole.rim)
            rim.push_back(scan.vecVertices[v].ptPosition);
        // The rest may be gum.
        const auto nOnCrown = std::ranges::count(FindPlacesNear(rim, crowns, OnCrown), true);
        return 2 * nOnCrown < std::ssize(rim) && !isStump(hole) && !crest.FindCut(rim);
    });
    std::vector<RoundHole> sides =
        FindMissingSides(scan.vecVertices, faces, borders, crowns, cusps, toRoots, front->place, crest);
    std::vector<HalfTooth> halfTeeth;
    if (stance.IsFrontCertain())
        halfTeeth = FindHalfTeeth(scan.vecVertices, borders, relief, stance, scan.IsUpperJawObject());
    DropOpeningsOfFlaps(scan, borders, holes, sides, halfTeeth);
    if (stance.IsFrontCertain()) {
        const auto behind = std::ranges::partition(holes, [&](const RoundHole& hole) {
            return !IsBehindRow(hole, scan.vecVertices, cusps, crowns, stance);
        });
        for (const RoundHole& hole : behind)
            halfTeeth.push_back({hole.middle, false});
        holes.erase(behind.begin(), behind.end());
    }
    for (HalfTooth& tooth : halfTeeth)
        tooth.bNeeded = tooth.bNeeded && !IsWisdomTooth(tooth.place, relief, scan.IsUpperJawObject());
    // The half that is missing has a side as well, and one of the two is told.
    const auto isOfSameTooth = [](const RoundHole& side, const HalfTooth& tooth) {
        constexpr float LongestTooth = 12;
        return side.middle.Distance(tooth.place) < LongestTooth;
    };
    std::erase_if(sides, [&](const RoundHole& side) {
        return std::ranges::any_of(
            halfTeeth, [&](const HalfTooth& tooth) { return tooth.bNeeded && isOfSameTooth(side, tooth); });
    });
    std::erase_if(halfTeeth, [&](const HalfTooth& tooth) {
        return std::ranges::any_of(sides, [&](const RoundHole& side) { return isOfSameTooth(side, tooth); });
    });
    std::ranges::move(sides, std::back_inserter(holes));
    return {std::move(holes), std::move(halfTeeth), IsSeenFromAbove(relief, cusps, toRoots)};
}

const HolesInTeeth& GetHolesInTeeth(const GeometryObject& scan)
{
    return scan.GetRelief().holesInTeeth[scan.IsUpperJawObject()].Get([&] { return FindHolesInTeeth(scan); });
}

QStringList DescribeHolesInTeeth(const GeometryObject& scan)
{
    return DescribeHolesInTeeth(scan, GetHolesInTeeth(scan));
}

QStringList DescribeNeededHalfTeeth(const GeometryObject& scan)
{
    return DescribeNeededHalfTeeth(scan, GetHolesInTeeth(scan));
}

QStringList DescribeHalfTeeth(const GeometryObject& model, const Contours::CaseContours* pCutOut)
{
    const auto [pScan, way] = FindScan(model);
    if (!pScan)
        return {};
    std::vector<HalfTooth> halfTeeth = GetHolesInTeeth(*pScan).halfTeeth;
    if (pCutOut)
        Contours::LookAtCutCrowns(halfTeeth, *pScan, way, *pCutOut);
    return DescribeHalfTeeth(model, *pScan, halfTeeth, way);
}

QStringList DescribeGapsOfCutOutTeeth(const GeometryObject& jaw, const Contours::CaseContours& contours)
{
    const auto [pScan, way] = FindScan(jaw);
    if (!pScan && !IsOpenScan(jaw))
        return {};
    const GeometryObject& scan = pScan ? *pScan : jaw;
    HolesInTeeth found = GetHolesInTeeth(scan);
    Contours::LookAtCutCrowns(found.halfTeeth, scan, way, contours);
    return DescribeHolesInTeeth(scan, found) + DescribeHalfTeeth(jaw, scan, found.halfTeeth, way);
}

bool IsJawModel(const GeometryObject& object)
{
    return !object.IsAttachment() && (GeometryObjectTypes::IsUpperJawModel(object.typeCode) ||
                                      GeometryObjectTypes::IsLowerJawModel(object.typeCode));
}

bool IsJawCutOut(std::span<const GeometryObject* const> objects, bool bUpper)
{
    const auto isPart = [&](const GeometryObject* pObject) {
        return pObject->IsJawObject() && GeometryObjectTypes::IsUpper(pObject->typeCode) == bUpper;
    };
    return std::ranges::any_of(objects, isPart) && std::ranges::none_of(objects, [&](const auto* pObject) {
               return isPart(pObject) && IsJawModel(*pObject);
           });
}

QString SayThatTeethAreCutOut()
{
    return QCoreApplication::translate(
        "GeometryJobHolder", "The teeth of this model are cut out, so it can't get a new base. Load the "
                             "scans that it was made from.");
}

QString DescribeCutOutTeeth(std::span<const GeometryObject* const> objects)
{
    const bool bUpper = IsJawCutOut(objects, true), bLower = IsJawCutOut(objects, false);
    if (!bUpper && !bLower)
        return {};
    const std::wstring other = ApplicationHooks::Get()->GetModelWithJaws(bUpper, bLower);
    if (!other.empty())
        return QCoreApplication::translate("GeometryJobHolder",
                                           "The teeth of this model are cut out, so it can't get a new base. "
                                           "Choose \"%1\" in the list of models.")
            .arg(QString::fromStdWString(other));
    return SayThatTeethAreCutOut();
}

QString DescribeWrongScans(std::span<const GeometryObject* const> scans)
{
    if (const QString cutOut = DescribeCutOutTeeth(scans); !cutOut.isEmpty())
        return cutOut;
    const StanceWords stance = DescribeStance(scans);
    // Teeth that hang loose stand as they like, and nobody should turn the jaw after them.
    if (stance.wrong.empty() || stance.bToBeTurned) {
        if (const QString loose = DescribeLooseTeeth(scans); !loose.isEmpty())
            return loose;
    }
    return QString::fromStdWString(stance.wrong);
}

QString DescribeLooseTeeth(std::span<const GeometryObject* const> scans)
{
    QStringList lines;
    for (const GeometryObject* pScan : scans) {
        if (IsOpenScan(*pScan) && HasLooseTeeth(*pScan))
            lines << Describe({ModelFault::InPieces, 0, {}}, *pScan);
    }
    SayRemediesOnce(lines);
    return lines.join('\n');
}

QString Describe(const ModelFinding& finding, const GeometryObject& model)
{
    const bool bRight = finding.place.x > 0;
    switch (finding.fault) {
    case ModelFault::Open:
        return Say(QT_TRANSLATE_NOOP("Geometry", "\"%1\" isn't closed."), model);
    case ModelFault::InPieces:
        // The button that removes small objects keeps all that has teeth.
        return SayToCut(QT_TRANSLATE_NOOP("Geometry",
                                          "\"%1\" consists of several pieces that don't join. Cut "
                                          "off the loose ones, or scan the jaw anew in one piece."),
                        model, true);
    case ModelFault::Folded:
        return SayToCut(QT_TRANSLATE_NOOP("Geometry",
                                          "The surface of \"%1\" crosses itself. Check its position, "
                                          "or cut the ragged parts off its border."),
                        model);
    case ModelFault::Pierced:
        return Say(QT_TRANSLATE_NOOP("Geometry",
                                     "A hole goes through \"%1\". Check the position of the planes, "
                                     "and the scan for holes."),
                   model);
    case ModelFault::StandsOnLittle:
        return Say(QT_TRANSLATE_NOOP("Geometry",
                                     "\"%1\" would stand on a small part of its base. Cut off what "
                                     "hangs below it, or place the plane of the base nearer to "
                                     "the teeth."),
                   model);
    case ModelFault::Uneven:
        return Say(QT_TRANSLATE_NOOP("Geometry",
                                     "The underside of \"%1\" isn't flat, so that it would wobble. "
                                     "Place the plane of the base nearer to the teeth."),
                   model);
    case ModelFault::TeethHang:
        // Only a form for printing has points.
        if (const auto base = FindWork<BaseWork>(model); base && !base->points.empty())
            return Say(HasProposedForm(model)
                           ? QT_TRANSLATE_NOOP("Geometry", "Teeth of \"%1\" hang beside its base. Cut the "
                                                           "ragged parts off the border of its scan.")
                           : QT_TRANSLATE_NOOP("Geometry", "Teeth of \"%1\" hang beside its base. Undo it, "
                                                           "and place its points at both ends of the arch "
                                                           "and on the front teeth."),
                       model);
        [[fallthrough]];
    case ModelFault::Thin:
        return SayToCut(
            IsAtFront(finding.place, model.boundBox)
                ? QT_TRANSLATE_NOOP("Geometry", "\"%1\" has a thin part at the front that would break "
                                                "off. Cut the ragged parts off the border of its scan.")
            : bRight
                ? QT_TRANSLATE_NOOP("Geometry", "\"%1\" has a thin part on the patient's right that would "
                                                "break off. Cut the ragged parts off the border of its "
                                                "scan.")
                : QT_TRANSLATE_NOOP("Geometry", "\"%1\" has a thin part on the patient's left that would "
                                                "break off. Cut the ragged parts off the border of its "
                                                "scan."),
            model);
    case ModelFault::TooCoarse:
        return Say(QT_TRANSLATE_NOOP("Geometry",
                                     "The triangles of \"%1\" are too large to show all its teeth. "
                                     "Export the scan anew with a finer resolution."),
                   model);
    case ModelFault::TeethLost:
        return Say(bRight ? QT_TRANSLATE_NOOP("Geometry",
                                              "A tooth of \"%1\" is cut or covered, on the patient's right.")
                          : QT_TRANSLATE_NOOP("Geometry",
                                              "A tooth of \"%1\" is cut or covered, on the patient's left."),
                   model) +
               SayRemedy(finding, model);
    case ModelFault::RidgeLost:
        return Say(QT_TRANSLATE_NOOP("Geometry", "The ridge of \"%1\" is cut where it has no teeth."),
                   model) +
               SayRemedy(finding, model);
    case ModelFault::PalateLost:
        return Say(QT_TRANSLATE_NOOP("Geometry", "Much of what lies between the teeth of \"%1\" is missing."),
                   model) +
               SayRemedy(finding, model);
    case ModelFault::TooLarge:
        return Say(QT_TRANSLATE_NOOP("Geometry", "\"%1\" reaches %2 mm beyond its scan."), model)
                   .arg(QLocale().toString(finding.fAmount, 'f', 0)) +
               SayRemedy(finding, model);
    }
    return {};
}

void SayRemediesOnce(QStringList& faults)
{
    for (const char* text : {UndoCut, UndoHandwork, CheckPosition, CutByBrush, CutElsewhere}) {
        const QString remedy = ' ' + QCoreApplication::translate("Geometry", text);
        bool bSaid = false;
        for (auto fault = faults.rbegin(); fault != faults.rend(); ++fault) {
            if (fault->endsWith(remedy) && std::exchange(bSaid, true))
                fault->chop(remedy.size());
        }
    }
}

QStringList DescribeFaults(const GeometryObject& scan, const GeometryObject& model, const ModelLimits& limits)
{
    QStringList lines =
        Describe(LookAtModel(RecordForModel(scan), model.vecVertices, model.vecFaces, limits), model) +
        DescribeHolesInTeeth(scan);
    if (const QString tower = DescribeTower(scan, {}, model); !tower.isEmpty())
        lines << tower;
    return lines;
}

QStringList DescribeObstacle(std::span<const GeometryObject* const> models, std::span<const ModelScan> scans)
{
    if (models.size() != 2 || models[0]->IsUpperJawObject() == models[1]->IsUpperJawObject() ||
        !scans[0].pScan || !scans[1].pScan)
        return {};
    // Brackets may meet first, and nobody closes these.
    if (std::ranges::any_of(models, [](const GeometryObject* pModel) {
            return GeometryJobThermalBrackets::IsThermalModel(*pModel);
        }))
        return {};
    const size_t nUpper = !models[0]->IsUpperJawObject(), nLower = !nUpper;
    std::vector<Cusp> tips[2];
    Utils::ForBlocks(2, 1,
                     [&](size_t i, size_t) { tips[i] = MoveTips(GetTips(*scans[i].pScan), scans[i].way); });
    const auto getModel = [&](size_t i) {
        return ClosingModel{models[i]->vecVertices, models[i]->vecFaces, tips[i]};
    };
    const std::optional<Obstacle> obstacle = FindObstacle(getModel(nUpper), getModel(nLower));
    if (!obstacle || !CanBeBite(scans[nUpper].pScan->GetRelief(), scans[nLower].pScan->GetRelief()))
        return {};
    for (size_t i = 0; i < 2; ++i) {
        if (!DescribeTower(*scans[i].pScan, scans[i].way, *models[i]).isEmpty())
            return {};
    }
    return {SayToCut(QT_TRANSLATE_NOOP(
                         "Geometry",
                         "The models can't close: what stands out beside the teeth of \"%1\", such as "
                         "gum, cheek or a scan body, keeps them %2 mm apart. Cut it off the scan, or "
                         "scan the jaw anew."),
                     *models[obstacle->bUpper ? nUpper : nLower])
                .arg(QLocale().toString(obstacle->fApart, 'f', 0))};
}

QStringList DescribePrintFaults(const GeometryObject& model, bool bToBeCut)
{
    const auto base = FindWork<BaseWork>(model);
    // As it comes out of its form: the planes may leave all of that.
    ModelLimits limits = base && base->points.empty() ? LimitsOfDiagnostics : ModelLimits{{5, 25, 25}};
    const std::vector<Math::Plane> cuts = GetCutPlanes(model);
    limits.cuts = cuts;
    // Brackets cover teeth, as they should. The jaw itself was looked at when it got its base.
    if (GeometryJobThermalBrackets::IsThermalModel(model)) {
        QStringList lines = Describe(
            LookAtModel({{}, {}, {}, model.boundBox}, model.vecVertices, model.vecFaces, limits), model);
        if (base)
            lines << QString::fromStdWString(base->faults).split('\n', Qt::SkipEmptyParts);
        return lines << DescribeUselessDrains(model);
    }
    const auto given = FindWork<GivenWork>(model);
    // Whoever else has made its base may have had reasons.
    if (!base)
        limits.fUneven = 1;
    limits.bMayBePierced = !base && !FindWork<PlaneWork>(model);
    // The planes take what teeth hang over, unless somebody has placed the points of the form wrongly.
    limits.bMayHang = !base || (bToBeCut && !FindWork<PlaneWork>(model) && HasProposedForm(model));
    // The walls around a cavity are as thin as they are meant to be.
    constexpr float ThinWall = 1.5f;
    const auto hollow = FindWork<HollowWork>(model);
    limits.bHollow = hollow.has_value();
    if (hollow && hollow->fWall < ThinWall)
        limits.fThin = FLT_MAX;
    // It may have no floor, and stand on its walls.
    if (given && given->bHollow && given->bBased)
        limits.fStanding = 0;
    // Letters and drains would go into its print supports.
    if (given && StandsOnStilts(model.vecVertices, model.vecFaces, model.boundBox, model.IsUpperJawObject()))
        return {Describe({ModelFault::StandsOnLittle, 0, {}}, model)};
    const ScanRecord scan = RecordOrigin(model);
    std::vector<ModelFinding> findings = LookAtModel(scan, model.vecVertices, model.vecFaces, limits);
    const auto drains = FindWork<DrainWork>(model);
    const bool bDrain = drains && drains->bOpensSide;
    if (bDrain)
        std::erase_if(findings, [](const ModelFinding& f) { return f.fault == ModelFault::Pierced; });
    QStringList lines = Describe(findings, model);
    if (bDrain)
        lines << Say(QT_TRANSLATE_NOOP("Geometry",
                                       "A drain hole of \"%1\" comes through the wall. Undo it, and "
                                       "place it elsewhere by a right click."),
                     model);
    lines << DescribeUselessDrains(model) << Text::DescribeLabelFaults(model);
    if (const ModelScan found = FindScan(model); found.pScan) {
        lines << DescribeHolesInTeeth(*found.pScan);
        if (const QString tower = DescribeTower(*found.pScan, found.way, model); !tower.isEmpty())
            lines << tower;
    }
    if (lines.isEmpty() && WouldTeethBreakOff(scan, model))
        lines << Say(QT_TRANSLATE_NOOP("Geometry",
                                       "\"%1\" is so thin that teeth would break off. Undo the cut, "
                                       "and place the planes farther from the teeth."),
                     model);
    return lines;
}

} // namespace Kiru::Geometry

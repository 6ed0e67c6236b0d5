#include "kiru/geometryjob/modellook.h"

#include "kiru/brackets/jobs/geometryjobthermalbrackets.h"
#include "kiru/geometry/object/geometryobject.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/geometryjob/holesinteeth.h"
#include "kiru/geometryjob/modelpoints.h"
#include "kiru/geometryjob/modelwords.h"
#include "kiru/geometryjob/modelworks.h"
#include "kiru/geometryjob/openbelow.h"
#include "kiru/geometryjob/partswithteeth.h"
#include "kiru/surface/closing.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/flaps.h"
#include "kiru/surface/jawbite.h"
#include "kiru/surface/placeswithin.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/surface/scanbody.h"
#include "kiru/surface/stilts.h"
#include "kiru/surface/thinneck.h"
#include "kiru/text/labels.h"
#include "kiru/utils/parallel.h"

#include <QCoreApplication>
#include <QLocale>

#include <algorithm>
#include <cfloat>
#include <cmath>
#include <functional>
#include <iterator>
#include <numeric>
#include <utility>

namespace Kiru::Geometry
{

namespace
{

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

std::vector<Math::Point> TakePlacesOn(const GeometryObject& surface, std::span<const uint32_t> numbers)
{
    std::vector<Face> faces;
    for (const uint32_t f : numbers)
        faces.push_back(surface.vecFaces[f]);
    return TakeSurfaceSamples(surface.vecVertices, faces).places;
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
    return TakePlacesOn(surface,
                        FindFacesOfFlaps(surface.vecVertices, surface.vecFaces, surface.GetRelief(), bUpper));
}

/// Cheek may look like a ridge, or like a part of the tooth that it has grown to, but no model has it: what
/// the base cuts off is no part of the jaw. Nor is what lies loose beside it, even if it shows a bit of a
/// tooth.
ScanRecord RecordWithoutFlaps(const GeometryObject& scan, bool bUpper)
{
    const Relief& relief = scan.GetRelief();
    ScanRecord record = GetScanRecord(relief, bUpper);
    std::vector<Math::Point> places = relief.flaps[bUpper].Get([&] { return FindFlaps(scan, bUpper); });
    std::ranges::copy(TakePlacesOn(scan, FindFacesBesideTeeth(scan)), std::back_inserter(places));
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

/// What all works, by hand or not, have begun with, and the way from there; null of a closed model from a
/// file that is the model itself.
ModelScan FindBeginning(const GeometryObject& model)
{
    ModelScan found;
    Math::Matrix way;
    for (const ModelOrigin* p = model.parameters.origin.get(); p; p = GetOriginBefore(*p)) {
        if (!FindMeshBefore(*p))
            break;
        way.Multiply(p->way);
        found = {p->pBefore, way};
        if (std::holds_alternative<BaseWork>(p->work))
            break;
    }
    return found;
}

/// That, as it would stand now.
GeometryObjectRef MakeBeginning(const GeometryObject& model)
{
    const auto [pScan, toScan] = FindBeginning(model);
    if (!pScan || toScan.IsIdentity())
        return pScan;
    const GeometryObjectRef pMoved = Utils::MakeRef<GeometryObject>(pScan->owner);
    pMoved->SetType(model.typeCode);
    if (!pMoved->CopyGeometry(pScan, 0))
        return nullptr;
    pMoved->TransformMesh(toScan);
    return pMoved;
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

/// Of an upper jaw whose palate was scanned, whether the planes of the base have opened it. Gum beside the
/// teeth ends at the planes as it does outside.
bool IsPalateCut(const ScanRecord& scan, const GeometryObject& model, std::span<const Math::Plane> cuts)
{
    // In square millimetres. The floor of the mouth has less than any palate.
    constexpr float LeastPalate = 800, MostCut = 20;
    // The cosine of how far a base is inclined at most.
    constexpr double LeastCosine = 0.7;
    const auto getArea = [](std::span<const ScanPlace> places) {
        return std::transform_reduce(places.begin(), places.end(), 0.0f, std::plus(),
                                     [](const ScanPlace& place) { return place.fArea; });
    };
    if (!model.IsUpperJawObject() || cuts.empty() || getArea(scan.palate) < LeastPalate)
        return false;
    const Math::Vector toRoots = GetWayToRoots(true);
    std::vector<Math::Plane> ofBase, ofBack;
    for (const Math::Plane& plane : cuts) {
        const double fAlong = plane.a * toRoots.x + plane.b * toRoots.y + plane.c * toRoots.z;
        const bool bBase = fAlong > LeastCosine * std::hypot(plane.a, plane.b, plane.c);
        (bBase ? ofBase : ofBack).push_back(plane);
    }
    const std::vector<ScanPlace> beyond = FindPlacesBeyond(scan.palate, ofBase);
    return getArea(beyond) - getArea(FindPlacesBeyond(beyond, ofBack)) > MostCut;
}

/// A model before the first cut by planes, and after the last one.
struct ModelCut {
    const GeometryObject* pBefore = nullptr;
    const GeometryObject* pAfter = nullptr;
};

/// Nothing where the model was moved since.
ModelCut FindCut(const GeometryObject& model)
{
    ModelCut cut;
    const GeometryObject* pAfter = &model;
    for (const ModelOrigin* p = model.parameters.origin.get(); p; p = GetOriginBefore(*p)) {
        const GeometryObject* pBefore = p->way.IsIdentity() ? FindMeshBefore(*p) : nullptr;
        if (!pBefore)
            break;
        if (std::holds_alternative<PlaneWork>(p->work))
            cut = {pBefore, cut.pAfter ? cut.pAfter : pAfter};
        pAfter = pBefore;
    }
    return cut;
}

/// What the planes have done to a good base isn't told of its scan.
void NameCut(std::vector<ModelFinding>& findings, const ScanRecord& scan, const GeometryObject& model,
             const ModelLimits& limits)
{
    const auto mayBeOfCut = [](const ModelFinding& f) {
        return f.fault == ModelFault::Pierced || f.fault == ModelFault::Thin ||
               f.fault == ModelFault::InPieces;
    };
    const auto erase = [&findings](const auto& isOfCut) { return std::erase_if(findings, isOfCut) > 0; };
    bool bTooClose = IsPalateCut(scan, model, limits.cuts);
    if (bTooClose)
        erase([](const ModelFinding& f) { return f.fault == ModelFault::PalateLost; });
    if (const ModelCut cut = FindCut(model); cut.pBefore && std::ranges::any_of(findings, mayBeOfCut)) {
        const auto look = [&](const GeometryObject& object) {
            return LookAtModel(scan, object.vecVertices, object.vecFaces, limits);
        };
        const std::vector<ModelFinding> before = look(*cut.pBefore),
                                        after = cut.pAfter == &model ? findings : look(*cut.pAfter);
        const auto isIn = [](const std::vector<ModelFinding>& others, const ModelFinding& finding) {
            return std::ranges::find(others, finding.fault, &ModelFinding::fault) != others.end();
        };
        bTooClose |=
            erase([&](const ModelFinding& f) { return mayBeOfCut(f) && isIn(after, f) && !isIn(before, f); });
    }
    if (bTooClose)
        findings.insert(findings.begin(), {ModelFault::CutTooClose, 0, {}});
}

std::vector<Cusp> MoveTips(std::vector<Cusp> tips, const Math::Matrix& way)
{
    for (Cusp& tip : tips)
        tip.place = tip.place * way;
    return tips;
}

/// What is sharp on a toothless jaw stands in no arch.
bool HasTeeth(const GeometryObject& scan)
{
    const std::optional<JawStance>& stance = FindStance(scan.GetRelief());
    return stance && (stance->IsFrontCertain() || stance->bMostlyTeeth);
}

/// Of its teeth. Nothing without any.
std::vector<Cusp> GetTips(const GeometryObject& scan)
{
    if (!HasTeeth(scan))
        return {};
    return scan.GetRelief().tips[scan.IsUpperJawObject()].Get([&] {
        return FindTipsOfTeeth(scan.vecVertices, scan.vecFaces, scan.GetRelief(),
                               GetWayToRoots(scan.IsUpperJawObject()));
    });
}

/// What of the scan stands higher on its model than any tooth, such as cheek or tongue, in the user's words.
/// Empty when there is none.
QString DescribeTower(const GeometryObject& scan, const Math::Matrix& way, const GeometryObject& model)
{
    // In millimetres. A tooth that has outgrown the others stands out by up to 7 mm.
    constexpr float Highest = 8;
    if (model.vecVertices.empty())
        return {};
    const bool bUpper = scan.IsUpperJawObject();
    const std::vector<Cusp> tips = MoveTips(GetTips(scan), way);
    // The back of a jaw that leans is higher than its front, and few bites are quite level. What stands out
    // does so either way.
    float fAbove = FLT_MAX;
    for (const Math::Vector& toRoots :
         {GetWayToRoots(bUpper), FindWayToRoots(scan.GetRelief(), bUpper) * way - Math::Point() * way}) {
        const float fTip = GetHighestTip(tips, toRoots);
        if (fTip == FLT_MAX)
            return {};
        fAbove = std::min(fAbove, fTip + GetHeightBesideScanBodies(model.vecVertices, model.vecFaces, toRoots,
                                                                   Highest - fTip));
        if (fAbove < Highest)
            return {};
    }
    return SayToCut(QT_TRANSLATE_NOOP("Geometry",
                                      "Something in the scan of \"%1\" stands out %2 mm beyond the "
                                      "teeth, such as cheek or tongue. Cut it off the scan, or scan "
                                      "the jaw anew."),
                    model)
        .arg(QLocale().toString(fAbove, 'f', 0));
}

QStringList DescribeUselessDrains(const GeometryObject& model)
{
    const auto drains = FindWork<DrainWork>(model);
    if (!drains || drains->places.empty())
        return {};
    if (HasClosedCavity(model))
        return {SayAbout(QT_TRANSLATE_NOOP("Geometry",
                                           "\"%1\" has a cavity that no hole reaches. Place one below it, "
                                           "and make it deep enough."),
                         model)};
    if (!drains->bOpensSlit)
        return {};
    return {
        SayAbout(QT_TRANSLATE_NOOP("Geometry", "A drain hole of \"%1\" opens only a slit of the cavity. Undo "
                                               "it, and place it elsewhere by a right click."),
                 model)};
}

} // namespace

bool HasClosedCavity(const GeometryObject& model)
{
    // An open part may seem to be one.
    return CountBodies(model.vecVertices, model.vecFaces).nCavities > 0 &&
           IsSolid(model.vecVertices, model.vecFaces);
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
        for (const std::wstring& faults :
             {base ? base->faults : std::wstring(), FindWork<OtherWork>(model).value_or(OtherWork()).faults})
            lines << QString::fromStdWString(faults).split('\n', Qt::SkipEmptyParts);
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
    const GeometryObjectRef pScan = MakeBeginning(model);
    const ScanRecord scan = pScan ? RecordForModel(*pScan) : ScanRecord{{}, {}, {}, model.boundBox};
    std::vector<ModelFinding> findings = LookAtModel(scan, model.vecVertices, model.vecFaces, limits);
    NameCut(findings, scan, model, limits);
    // A base grows out of one piece of the scan, and the planes have taken nothing.
    const auto isLost = [](const ModelFinding& f) { return f.fault == ModelFault::TeethLost; };
    if (const auto lost = std::ranges::find_if(findings, isLost);
        lost != findings.end() && pScan && HidesLooseTeeth(model, *pScan))
        *lost = {ModelFault::InPieces, 0, {}};
    const auto drains = FindWork<DrainWork>(model);
    const bool bDrain = drains && drains->bOpensSide;
    if (bDrain)
        std::erase_if(findings, [](const ModelFinding& f) { return f.fault == ModelFault::Pierced; });
    QStringList lines = Describe(findings, model);
    if (bDrain)
        lines << SayAbout(QT_TRANSLATE_NOOP("Geometry",
                                            "A drain hole of \"%1\" comes through the wall. Undo it, and "
                                            "place it elsewhere by a right click."),
                          model);
    lines << DescribeUselessDrains(model) << Text::DescribeLabelFaults(model);
    const ModelScan known = FindScan(model);
    if (known.pScan)
        lines << DescribeHolesInTeeth(*known.pScan);
    // Nobody has cut cheek off a model that came closed, as that of an impression with a fold.
    const ModelScan beginning = known.pScan ? known : FindBeginning(model);
    if (const QString tower = DescribeTower(beginning.pScan ? *beginning.pScan : model, beginning.way, model);
        !tower.isEmpty())
        lines << tower;
    if (lines.isEmpty() && WouldTeethBreakOff(scan, model))
        lines << SayAbout(QT_TRANSLATE_NOOP("Geometry",
                                            "\"%1\" is so thin that teeth would break off. Undo the cut, "
                                            "and place the planes farther from the teeth."),
                          model);
    return lines;
}

} // namespace Kiru::Geometry

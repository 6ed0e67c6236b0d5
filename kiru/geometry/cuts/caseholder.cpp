#include "kiru/geometry/cuts/caseholder.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/mouseway.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/geometryjob/geometryjobholder.h"
#include "kiru/geometryjob/modelwords.h"
#include "kiru/geometryjob/movessincebase.h"
#include "kiru/geometryjob/wrongscans.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/history/commands/itemcommands.h"
#include "kiru/history/historystack.h"
#include "kiru/math/boxcorners.h"
#include "kiru/mesh/shaping/baseoutline.h"
#include "kiru/mesh/shaping/estimatebasescale.h"
#include "kiru/mesh/vertexcells.h"
#include "kiru/progressfactory/progressfactory.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/flaps.h"
#include "kiru/surface/gumends.h"
#include "kiru/surface/lastlook.h"
#include "kiru/utils/keyboardmodifiers.h"
#include "kiru/utils/log.h"

#include <QCoreApplication>

#include <algorithm>
#include <cfloat>
#include <cmath>
#include <new>
#include <numbers>

namespace Kiru::Geometry
{

namespace
{

/// Where the planes are when their parameters are 0.
constexpr float Back = 30;
constexpr float UpperBase = 12;
constexpr float LowerBase = -10;
/// In degrees; the base planes come nearer to the teeth at the back.
constexpr float UpperTilt = 3;
constexpr float LowerTilt = 1;
constexpr float SteepestBack = 25;

/// How far a jaw has crowns along a direction that leads from the cusps to the roots. They are taken to have
/// their usual length; of those that are longer, the scan shows it, unless its gum goes on into walls.
std::optional<float> FindEndOfCrowns(const Crowns& crowns, const ScanRecord& scan,
                                     const Math::Matrix& toFrame, const Math::Vector& toRoots, bool bGoesOn)
{
    // In millimetres, as exactly as the gum line is found.
    constexpr float BelowCrown = 2;
    // The record follows a crown a little farther than this, and a long one not to its end.
    constexpr float SureOfCrown = 6.5f;
    std::optional<float> end = crowns.GetReach(toRoots);
    std::vector<Math::Point> seenFromBite;
    std::vector<float> reaches;
    for (const ScanPlace& crown : scan.crowns) {
        const Math::Point place = crown.place * toFrame;
        seenFromBite.emplace_back(place.x, place.y, 0);
        reaches.push_back(static_cast<float>(toRoots.Dot(place)));
    }
    if (bGoesOn) {
        // Beside a last tooth, the wall of a finished model passes for a part of it, as far as it likes.
        // In square millimetres, and in others.
        constexpr float OfWall = 10, BelowOthers = 2.5f;
        std::vector<std::pair<float, float>> sorted;
        for (size_t i = 0; i < reaches.size(); ++i)
            sorted.emplace_back(reaches[i], scan.crowns[i].fArea);
        std::ranges::sort(sorted, std::greater());
        float fArea = 0;
        for (const auto& [fReach, fOfPlace] : sorted) {
            if ((fArea += fOfPlace) > OfWall)
                return std::max(end, std::optional(fReach + BelowOthers));
        }
        return end;
    }
    for (const float fReach : reaches)
        end = std::max(end, std::optional(fReach + BelowCrown));
    // A tooth may stand higher in the gum than the others.
    const Mesh::VertexCells cells(seenFromBite, AroundCusp);
    for (size_t i = 0; i < reaches.size(); ++i) {
        if (reaches[i] - SureOfCrown + LongestCrown <= *end)
            continue;
        float fTip = reaches[i];
        cells.VisitNear(seenFromBite[i], AroundCusp, [&](uint32_t from, uint32_t to) {
            for (; from < to; ++from) {
                if (cells.GetPoints()[from].Distance(seenFromBite[i]) < AroundCusp)
                    fTip = std::min(fTip, reaches[cells.GetOrder()[from]]);
            }
        });
        if (reaches[i] - fTip > SureOfCrown)
            end = std::max(*end, fTip + LongestCrown);
    }
    return end;
}

/// The gum of a finished model goes on into its walls, but its crest is as high as it ever was. Nothing where
/// teeth stand all along the arch.
std::optional<float> FindEndOfRidge(const ScanRecord& scan, const Math::Matrix& toFrame,
                                    const Math::Vector& toRoots)
{
    // In millimetres, as far as scans show more of it.
    constexpr float BelowCrest = 3;
    std::optional<float> end;
    for (const ScanPlace& place : scan.ridge)
        end =
            std::max(end, std::optional(static_cast<float>(toRoots.Dot(place.place * toFrame)) + BelowCrest));
    return end;
}

/// The outline of a base, with its middle and its back in their place.
void AddWalls(CaseHolder::Jaw& jaw, bool bUpper, std::span<const Math::Point> outline)
{
    constexpr float Height = 14;
    const float z = jaw.quads[CaseHolder::BaseQuad].centre.z + (bUpper ? 4 : -4);
    for (size_t i = 0; i + 1 < outline.size(); ++i) {
        HolderClipPlane& wall = jaw.quads.emplace_back();
        wall.colour = {1, 0, 0, 0.5f};
        const Math::Point from(outline[i].x, outline[i].y, z), to(outline[i + 1].x, outline[i + 1].y, z);
        wall.SetFromSegment(from, to, bUpper ? Height : -Height);
    }
}

void AddCaps(CaseHolder::Jaw& jaw, bool bUpper)
{
    for (const bool bFar : {true, false}) {
        HolderClipPlane cap;
        cap.centre = jaw.quads[CaseHolder::BaseQuad].centre;
        cap.centre.z += (bFar ? 18.0f : 4.0f) * (bUpper ? 1.0f : -1.0f);
        cap.size = jaw.quads[CaseHolder::BaseQuad].size;
        cap.angles[0] = bFar && !bUpper ? 180 : 0;
        cap.colour = {0, bUpper && !bFar ? 1.0f : 0.0f, 1, 0.5f};
        cap.UpdateCorners();
        jaw.quads.push_back(cap);
    }
}

/// What gets the next base: of a model that has one already, its scan. The matrix leads to where that stands,
/// around x = 0.
const GeometryObject& FindSource(const GeometryObject& model, float fMiddle, Math::Matrix& toFrame)
{
    const ModelScan scan = FindScan(model);
    Math::Matrix world;
    toFrame = {};
    toFrame.Translate(-fMiddle, 0, 0);
    toFrame = Product(toFrame, model.GetWorldMatrix(world));
    if (!scan.pScan)
        return model;
    toFrame = Product(toFrame, scan.way);
    // The model keeps it.
    return *scan.pScan;
}

/// What the planes leave of a jaw, around x = 0.
std::vector<Math::Point> GetPlacesToHold(const GeometryObject& model, const CaseHolder::Jaw& jaw,
                                         float fMiddle)
{
    Math::Matrix toFrame;
    const Relief& relief = FindSource(model, fMiddle, toFrame).GetRelief();
    const HolderClipPlane& base = jaw.quads[CaseHolder::BaseQuad];
    const Math::GenericPlane<float> plane(base.corners[0], base.corners[1], base.corners[2]);
    const float yBack = jaw.quads[CaseHolder::BackQuad].centre.y;
    std::vector<Math::Point> places;
    for (const Math::Point& place : relief.samples.places) {
        const Math::Point p = place * toFrame;
        if (relief.box.Contains(place) && p.y < yBack && plane.Evaluate(p + Math::Vector(fMiddle, 0, 0)) > 0)
            places.push_back(p);
    }
    return places;
}

const GeometryObject* FindModel(const Geometry& document, bool bUpper)
{
    return document.GetGeometryObjectOfType(bUpper ? GeometryObjectTypes::UpperJawModel
                                                   : GeometryObjectTypes::GetLowerJawModelType());
}

/// Of the bases that would be built now, as far as the scans tell.
BaseOutlines FindOutlines(const CaseHolder& holder, const Geometry& document, float yBack)
{
    // In millimetres. The gum is drawn out to the back plane as wide as it ends.
    constexpr float EndOfGum = 3, LargestDifference = 0.5f;
    BaseOutlines outlines;
    std::array<std::vector<Math::Point>, 2> places;
    const auto getJaw = [&](bool bUpper) {
        if (places[bUpper].empty())
            return Mesh::JawToHold{};
        const float yEnd = std::ranges::max(places[bUpper], {}, &Math::Point::y).y;
        Mesh::JawToHold jaw{places[bUpper], yBack, FLT_MAX, -FLT_MAX};
        for (const Math::Point& p : places[bUpper]) {
            jaw.xLeft = p.y > yEnd - EndOfGum ? std::min(jaw.xLeft, p.x) : jaw.xLeft;
            jaw.xRight = p.y > yEnd - EndOfGum ? std::max(jaw.xRight, p.x) : jaw.xRight;
        }
        return jaw;
    };
    for (const bool bUpper : {true, false}) {
        const CaseHolder::Jaw& planes = holder.GetJaw(bUpper);
        if (const GeometryObject* pModel = FindModel(document, bUpper); pModel && planes.bEnabled)
            places[bUpper] = GetPlacesToHold(*pModel, planes, holder.GetMiddle());
    }
    const float fWay = Mesh::FindBaseMiddle({getJaw(false), getJaw(true)});
    outlines.xMiddle = holder.GetMiddle() + fWay;
    for (const bool bUpper : {true, false}) {
        for (Math::Point& p : places[bUpper])
            p.x -= fWay;
        if (!places[bUpper].empty())
            outlines.sizes[bUpper] = Mesh::EstimateBaseScale(getJaw(bUpper), bUpper, Mesh::LargestBaseScale);
    }
    // As the bases will be: of nearly one size, and as deep as each other.
    const float fLargest = std::ranges::max(outlines.sizes);
    for (const bool bUpper : {true, false}) {
        float& fSize = outlines.sizes[bUpper];
        if (places[bUpper].empty())
            continue;
        if (fSize < fLargest)
            fSize = fLargest + (bUpper ? LargestDifference : -LargestDifference);
        outlines.fDepth = std::max(outlines.fDepth, Mesh::EstimateBaseDepth(getJaw(bUpper), bUpper, fSize));
    }
    return outlines;
}

bool IsHeld(int nKey)
{
    return Utils::KeyboardModifiers::Instance().IsPressed(nKey);
}

} // namespace

bool CaseHolder::Models::IsLike(const Models& other) const
{
    // By so much a file may round.
    constexpr float Tolerance = 0.001f;
    return nFaces == other.nFaces && ptMin.Distance(other.ptMin) <= Tolerance &&
           ptMax.Distance(other.ptMax) <= Tolerance;
}

Math::BoundingBox CaseHolder::GetBoxOfJaws() const
{
    std::optional<Math::BoundingBox> all;
    for (const GeometryObject* pObject : document_.vObjects) {
        if (pObject->vecVertices.empty())
            continue;
        Math::Matrix world;
        pObject->GetWorldMatrix(world);
        const Math::BoundingBox& own = pObject->IsJawObject() ? pObject->GetRelief().box : pObject->boundBox;
        for (const Math::Point& corner : GetCorners(own, world)) {
            if (!all)
                all.emplace().Set(corner);
            all->Extend(corner);
        }
    }
    return all.value_or(Math::BoundingBox());
}

float CaseHolder::FindMiddle() const
{
    // In millimetres. A jaw that has been placed by its midline may lack some teeth of one side.
    constexpr float LargestAsymmetry = 6;
    const auto getMiddle = [](const Math::BoundingBox& box) {
        const float fMiddle = box.GetCenter().x;
        return std::abs(fMiddle) > LargestAsymmetry ? fMiddle : 0;
    };
    const float fMiddle = getMiddle(GetBoxOfJaws());
    return fMiddle == 0 ? 0 : getMiddle(GetBoxWithoutFlaps());
}

Math::BoundingBox CaseHolder::GetBoxWithoutFlaps() const
{
    std::optional<Math::BoundingBox> all;
    for (const GeometryObject* pObject : document_.vObjects) {
        if (!pObject->IsJawObject() || pObject->vecVertices.empty())
            continue;
        Math::Matrix world;
        pObject->GetWorldMatrix(world);
        const Relief& relief = pObject->GetRelief();
        std::vector<uint8_t> isFlap(pObject->vecFaces.size());
        for (const uint32_t f :
             FindFacesOfFlaps(pObject->vecVertices, pObject->vecFaces, relief, pObject->IsUpperJawObject()))
            isFlap[f] = true;
        for (size_t f = 0; f < isFlap.size(); ++f) {
            const Math::Point& p = pObject->vecVertices[pObject->vecFaces[f].nVertices[0]].ptPosition;
            // Nor does what lies loose beside the jaw count.
            if (isFlap[f] || !relief.box.Contains(p))
                continue;
            if (!all)
                all.emplace().Set(p * world);
            all->Extend(p * world);
        }
    }
    return all ? *all : GetBoxOfJaws();
}

void CaseHolder::BeginQuads()
{
    fMiddle_ = FindMiddle();
    for (Jaw* pJaw : {&planes_.upper, &planes_.lower}) {
        pJaw->quads.assign(2, {});
        pJaw->quads[BaseQuad].colour = {1, 1, 0, 0.5f};
        pJaw->quads[BackQuad].colour = {1, 0, 1, 0.5f};
    }
}

void CaseHolder::ResetHolderClipPlanes()
{
    constexpr float UsualDistance = 11;
    planes_.built.reset();
    planes_.beyondExpected = {};
    BeginQuads();
    float yBack = Back + Jaw().fBackPosition;
    // A scan that ends before is drawn out to the back, but not from anywhere.
    constexpr float FarthestDrawn = 10;
    const float yEnd = GetBoxOfJaws().ptMax.y;
    if (!document_.vObjects.empty() && yEnd < yBack - FarthestDrawn)
        yBack = yEnd;
    for (Jaw* pJaw : {&planes_.upper, &planes_.lower}) {
        const bool bUpper = pJaw == &planes_.upper;
        float fDistance = UsualDistance;
        if (const GeometryObject* pModel = FindModel(document_, bUpper)) {
            Math::Matrix toFrame;
            const GeometryObject& scan = FindSource(*pModel, fMiddle_, toFrame);
            const Relief& relief = scan.GetRelief();
            const Crowns crowns(scan.vecVertices, relief.cusps, toFrame);
            for (const bool bRight : {false, true}) {
                if (const auto end = crowns.GetRowEnd(bRight))
                    yBack = std::max(yBack, end->y);
            }
            const float fSlope = std::tan((bUpper ? UpperTilt : LowerTilt) * std::numbers::pi_v<float> / 180);
            const Math::Vector toRoots(0, fSlope, bUpper ? 1.0f : -1.0f);
            // Where no teeth stand, it's the ridge itself that is needed. And no crown ends beyond the gum.
            yBack = std::max(yBack, FindBackOfGum(relief, toFrame).value_or(yBack));
            const GumReach gum = FindGumReach(relief, toFrame, toRoots);
            const ScanRecord& record = GetScanRecord(relief, bUpper);
            const bool bGumEnds = relief.ShowsEndOfGum();
            // The walls of plaster are told from its gum.
            const auto end = FindEndOfCrowns(crowns, record, toFrame, toRoots, !bGumEnds && !relief.block);
            // Crowns are longer where it has receded.
            const auto most = bGumEnds ? gum.most : std::nullopt;
            const auto ridge =
                bGumEnds || !end ? gum.ridge : std::min(gum.ridge, FindEndOfRidge(record, toFrame, toRoots));
            fDistance = std::max({std::min(end, gum.all), most, ridge}).value_or(UsualDistance);
        }
        pJaw->fBaseHeight = (bUpper ? UpperBase : -LowerBase) - fDistance;
        pJaw->bHeightPicked = false;
    }
    planes_.upper.fBackPosition = planes_.lower.fBackPosition = yBack - Back;
}

CaseHolder::Models CaseHolder::MeasureModels() const
{
    Models present;
    for (const GeometryObject* pObject : document_.vObjects)
        present.nFaces += pObject->GetFaceCount();
    Math::BoundingBox box;
    document_.GetBoundingBoxOfObjects(box);
    present.ptMin = box.ptMin;
    present.ptMax = box.ptMax;
    return present;
}

bool CaseHolder::TakeChangeOfModels()
{
    const Models last = std::exchange(planes_.models, MeasureModels());
    return !last.IsLike(planes_.models);
}

void CaseHolder::FollowModels()
{
    if (TakeChangeOfModels())
        ResetHolderClipPlanes();
}

void CaseHolder::LayOut(bool bUpper, const Math::BoundingBox& box)
{
    Jaw& jaw = GetJaw(bUpper);
    const Math::Vector extent = box.ptMax - box.ptMin;
    const Math::Point middle = box.GetCenter();
    // Without any size a quad has no plane.
    const float fLying = std::max(std::hypot(extent.x, extent.y) / 2, 1.0f);
    const float fStanding = std::max(std::hypot(extent.x, extent.z) / 2, 1.0f);
    jaw.quads.resize(2);

    HolderClipPlane& base = jaw.quads[BaseQuad];
    base.centre.z = bUpper ? UpperBase - jaw.fBaseHeight : LowerBase + jaw.fBaseHeight;
    base.size = fLying;
    base.angles[0] = bUpper ? jaw.fBaseTilt + 180 - UpperTilt : LowerTilt - jaw.fBaseTilt;
    base.UpdateCorners();

    HolderClipPlane& back = jaw.quads[BackQuad];
    back.centre = {bUpper ? middle.x / 5 : middle.x, Back + jaw.fBackPosition, middle.z};
    back.size = bUpper ? fLying : fStanding;
    back.angles[0] = 90;
    back.UpdateCorners();
    backCutPlane_ = {Math::Point(0, back.centre.y, 0), Math::Vector(0, -1, 0)};
    if (!jaw.bEnabled)
        return;

    for (float& tilt : jaw.backTilts)
        tilt = std::clamp(tilt, -SteepestBack, SteepestBack);
    HolderClipPlane& sloped = jaw.quads.emplace_back();
    sloped.colour = {0.6f, 0, 0.6f, 0.5f};
    sloped.centre = {middle.x, Back + jaw.fBackPosition + jaw.fBackOffset, middle.z};
    sloped.size = fStanding;
    sloped.angles = {jaw.backTilts[0] + (bUpper ? 110.0f : 70.0f), 0, jaw.backTilts[1]};
    sloped.UpdateCornersXY();
}

void CaseHolder::AddOutlines()
{
    const float yBack = planes_.upper.fBackPosition + Back;
    const BaseOutlines outlines = FindOutlines(*this, document_, yBack);
    const BaseOutlines& beyond = planes_.beyondExpected;
    for (const bool bUpper : {true, false}) {
        if (outlines.sizes[bUpper] == 0)
            continue;
        const float fSize = outlines.sizes[bUpper] + beyond.sizes[bUpper];
        Jaw& jaw = GetJaw(bUpper);
        std::vector<Math::Point> outline = Mesh::GetBaseOutline(bUpper, outlines.fDepth + beyond.fDepth);
        const float yEnds = outline.front().y;
        for (Math::Point& p : outline)
            p = {outlines.xMiddle + beyond.xMiddle + jaw.fWidth * fSize * p.x,
                 yBack + jaw.fWidth * fSize * (p.y - yEnds), 0};
        AddWalls(jaw, bUpper, outline);
        AddCaps(jaw, bUpper);
    }
}

void CaseHolder::EnsureQuads()
{
    if (!planes_.upper.quads.empty() && !planes_.lower.quads.empty())
        return;
    // A file has brought the planes along, but not their quads.
    if (planes_.models.nFaces > 0)
        BeginQuads();
    else
        ResetHolderClipPlanes();
}

void CaseHolder::LayOutJaws()
{
    const Math::BoundingBox box = GetBoxOfJaws();
    bool bUpper, bLower;
    document_.AreJawObjectsPresent(bUpper, bLower);
    if (bUpper)
        LayOut(true, box);
    if (bLower)
        LayOut(false, box);
}

void CaseHolder::CalculaterHolderClipPlanes()
{
    EnsureQuads();
    LayOutJaws();
    AddOutlines();
    ApplicationHooks::Get()->UpdateViews();
}

void CaseHolder::UpdateHolderClipPlanes()
{
    CalculaterHolderClipPlanes();
    document_.ObjectChanged();
    document_.ObjectTransformChanged();
}

void CaseHolder::RecordPlanes(History::HistorySet* pSet)
{
    History::Record(pSet, std::make_unique<History::StateCommand<&CaseHolder::planes_>>(
                              pSet, &document_, this, [this] { CalculaterHolderClipPlanes(); }));
}

void CaseHolder::SetBackPosition(float fPosition, bool bGoesOn)
{
    EnsureQuads();
    const History::HistoryStack& history = *History::HistoryStack::Instance();
    if (!bGoesOn || nBackCommand_ == 0 || !history.TopSetContainsCommand(nBackCommand_)) {
        RecordPlanes(nullptr);
        nBackCommand_ = history.GetTopCommandId();
    }
    planes_.upper.fBackPosition = planes_.lower.fBackPosition = fPosition;
    CalculaterHolderClipPlanes();
}

void CaseHolder::PickHeight(const Math::Point& point, bool bOnUpperModel)
{
    EnsureQuads();
    RecordPlanes(nullptr);
    if (bOnUpperModel) {
        planes_.upper.quads[BaseQuad].centre = point;
        planes_.upper.fBaseHeight = UpperBase - point.z;
    }
    planes_.lower.quads[BaseQuad].centre = point;
    planes_.lower.fBaseHeight = (bOnUpperModel ? -point.z : point.z) - LowerBase;
    planes_.upper.bHeightPicked |= bOnUpperModel;
    planes_.lower.bHeightPicked = !bOnUpperModel;
    CalculaterHolderClipPlanes();
}

void CaseHolder::PickBack(const Math::Point& point)
{
    SetBackPosition(point.y - Back);
}

bool CaseHolder::BuildHolder(const HolderSteps& steps, std::wstring& message)
{
    document_.ApplyJawDrags();
    document_.SetContourEditing(true);
    document_.vRefObjects = document_.vObjects;
    UpdateHolderClipPlanes();
    GeometryJobHolder job(&document_, steps);
    try {
        job.Run(ProgressFactory::GetModalProgress(),
                QCoreApplication::translate("Geometry", "Create holder...").toStdWString());
    } catch (const std::bad_alloc&) {
        Utils::Log("CaseHolder::BuildHolder Memory error");
        job.SetSucceeded(false);
    }
    message = job.IsSucceeded() ? job.GetFaults().join('\n').toStdWString() : job.GetFailure();
    // The planes are those of these bases.
    TakeChangeOfModels();
    const bool bHasBase = std::ranges::any_of(document_.vObjects, [](const GeometryObjectRef& pObject) {
        return FindWork<BaseWork>(*pObject).has_value();
    });
    const bool bHasJaw = std::ranges::any_of(
        document_.vObjects, [](const GeometryObjectRef& pObject) { return IsJawModel(*pObject); });
    // An earlier base is none the worse for it, and cut-out teeth alone need none.
    refusal_ = job.IsSucceeded() || bHasBase || !bHasJaw ? std::wstring() : message;
    refused_ = planes_.models;
    if (job.IsSucceeded()) {
        planes_.built = planes_.GetPlaces();
        if (steps.bAddBase)
            LearnFrom(job.GetOutlines());
    }
    UpdateHolderClipPlanes();
    return job.IsSucceeded();
}

void CaseHolder::LearnFrom(const BaseOutlines& bases)
{
    // As they will be laid out around the new models.
    LayOutJaws();
    const BaseOutlines expected = FindOutlines(*this, document_, planes_.upper.fBackPosition + Back);
    BaseOutlines& beyond = planes_.beyondExpected;
    beyond = {{}, bases.fDepth - expected.fDepth, bases.xMiddle - expected.xMiddle};
    for (size_t i = 0; i < bases.sizes.size(); ++i)
        beyond.sizes[i] = bases.sizes[i] > 0 ? bases.sizes[i] - expected.sizes[i] : 0;
}

bool CaseHolder::AreMovedSinceBuilt() const
{
    // In millimetres: the control of the back has steps.
    const auto isNear = [](float a, float b) { return std::abs(a - b) < 0.01f; };
    return planes_.built && !std::ranges::equal(*planes_.built, planes_.GetPlaces(), isNear) &&
           std::ranges::any_of(document_.vObjects, [](const GeometryObjectRef& pObject) {
               return FindWork<BaseWork>(*pObject).has_value();
           });
}

QStringList CaseHolder::GetFaults() const
{
    QStringList faults;
    const auto add = [&](const std::wstring& lines) {
        faults << QString::fromStdWString(lines).split('\n', Qt::SkipEmptyParts);
    };
    if (!refusal_.empty() && refused_.IsLike(MeasureModels()))
        add(refusal_);
    // What was said of the old bases may have been the reason to turn the jaws. They need new ones anyway.
    if (std::ranges::any_of(document_.vObjects,
                            [](const auto& pObject) { return GetTurnSinceBase(*pObject) > 0; }))
        return faults;
    for (const GeometryObject* pObject : document_.vObjects) {
        if (const auto base = FindWork<BaseWork>(*pObject))
            add(base->faults);
    }
    faults.removeDuplicates();
    SayRemediesOnce(faults);
    return faults;
}

void CaseHolder::Clear()
{
    planes_ = {};
    refusal_.clear();
    refused_ = {};
}

void CaseHolder::CopyFrom(const Geometry& source)
{
    const CaseHolder& other = source.GetHolder();
    planes_ = other.planes_;
    backCutPlane_ = other.backCutPlane_;
    fMiddle_ = other.fMiddle_;
}

void CaseHolder::OGLDraw(const JawMotionTransform&)
{
    if (!document_.bContourEditing)
        return;
    bool bUpper, bLower;
    document_.AreJawObjectsPresent(bUpper, bLower);
    Math::BoundingBox box;
    const Math::Point middle = document_.GetBoundingBoxOfObjects(box).GetCenter();
    const auto draw = [&](const Jaw& jaw, bool bWithBack) {
        if (jaw.quads.size() <= BackQuad)
            return;
        // The two that cut are panes. The outline only hints at the base, and the rest would hide the jaw.
        for (size_t i = 0; i < jaw.quads.size(); ++i) {
            HolderClipPlane quad = jaw.quads[i];
            const bool bWall = i > SlopedBackQuad && i + 2 < jaw.quads.size();
            quad.colour.a = bWall ? 0.0f : 0.15f;
            if (i == BaseQuad)
                quad.Cover(middle, quad.size);
            if (bWall || (i == BaseQuad && jaw.bEnabled) || (i == BackQuad && bWithBack))
                quad.OGLDraw();
        }
    };
    bUpper &= document_.bMaxillaShown;
    bLower &= document_.bMandibleShown;
    if (bUpper)
        draw(planes_.upper, !bLower);
    if (bLower)
        draw(planes_.lower, true);
}

bool CaseHolder::Pick(const MousePlace& mouse, bool bBack)
{
    Math::GeometryObjectPoint hit;
    Math::Point point;
    if (!document_.bContourEditing || !document_.IsSelecting() ||
        !document_.PickSurface(mouse.position.x, mouse.position.y, mouse.view, hit) ||
        !document_.GetPointPosition(hit, point))
        return false;
    if (bBack)
        PickBack(point);
    else
        PickHeight(point, GeometryObjectTypes::IsUpper(static_cast<int>(hit.nObjectId)));
    ApplicationHooks::Get()->UpdateCurrentTab();
    return true;
}

bool CaseHolder::Click(const MousePlace& mouse)
{
    return IsHeld(Qt::Key_Control) != IsHeld(Qt::Key_Shift) && Pick(mouse, IsHeld(Qt::Key_Shift));
}

bool CaseHolder::RightClick(const MousePlace& mouse)
{
    const Math::Vector sight = MouseRay(mouse).direction;
    return Click(mouse) || Pick(mouse, std::abs(sight.z) > std::hypot(sight.x, sight.y));
}

} // namespace Kiru::Geometry

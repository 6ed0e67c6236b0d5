/*
 * Cuts the objects of a case by planes and lets the kept half stand in the document in place of
 * the whole. The public cuts choose the objects, the plane and the side to keep, and then go
 * through Cut, which swaps the half into vObjects and links it to its whole and its other half.
 * The planes are held apart from the halves, so RecalculateSections can put the wholes back and
 * cut them anew, first by the section planes and then by the merge planes. Wholes have to come
 * back before a cut is repeated, since a half lacks what an earlier cut took away.
 */
#include "kiru/geometry/cuts/casesections.h"

#include "kiru/aligners/casealigners.h"
#include "kiru/aligners/models/mergeplanes.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/scene/jawmotiontransform.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/history/commands/geometrycommands.h"
#include "kiru/history/commands/itemcommands.h"
#include "kiru/history/historyset.h"
#include "kiru/history/historystack.h"
#include "kiru/math/boxcorners.h"
#include "kiru/mesh/clipplane.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <cmath>

namespace Kiru::Geometry
{

namespace
{

using Types = GeometryObjectTypes;

Math::ClipPlane MakeClipPlane(const Math::Point& p1, const Math::Point& p2, const Math::Point& p3)
{
    Math::ClipPlane plane;
    plane.SetPoints(p1, p2, p3);
    return plane;
}

/// Spares the many objects that are nowhere near the plane their copy.
bool IsCrossed(const GeometryObject& object, const Math::Plane& plane)
{
    Math::Matrix world;
    object.GetWorldMatrix(world);
    bool bAbove = false, bBelow = false;
    // A corner exactly on the plane counts as below. With a plane at z = 5 that looks up, a box
    // from 5 to 9 passes as crossed and is left to the split to decide, while one from 1 to 5 does
    // not.
    for (const Math::Point& corner : GetCorners(object.boundBox, world))
        (plane.Evaluate(corner) > 0 ? bAbove : bBelow) = true;
    return bAbove && bBelow;
}

} // namespace

void CaseSections::Cut(GeometryObject& object, Math::ClipPlane plane, bool bKeepAbove,
                       History::HistorySet* pSet)
{
    // The slot is needed to put the half where the object stood, and an object that is not in the
    // document is left alone.
    const auto slot =
        std::ranges::find_if(document_.vObjects, [&](const auto& pOther) { return pOther.get() == &object; });
    if (slot == document_.vObjects.end() || !IsCrossed(object, plane.GetPlane()))
        return;
    Math::Matrix motion;
    JawMotionTransform(&document_, JawMotionTransform::All).GetObjectMatrix(motion, &object);
    std::vector<GeometryObjectRef> halves;
    object.SplitByClipPlane(document_.parameters.documentMatrix, motion, plane, halves);
    // The box can cross the plane where the mesh does not. Nothing has been changed up to here, so
    // the object simply stays as it is.
    if (halves.size() != 2 || halves[0]->vecFaces.empty() || halves[1]->vecFaces.empty())
        return;
    // From here on halves[0] is the one that stays in the case.
    if (!bKeepAbove)
        std::swap(halves[0], halves[1]);

    // A half that is cut again passes on its own origin. If A was cut to B and B is now cut to C,
    // C points to A, so one step back gives the uncut object however many cuts there were.
    const GeometryObjectRef pWhole = object.sectionOrigin ? object.sectionOrigin : *slot;
    for (const GeometryObjectRef& pHalf : halves) {
        pHalf->sectionOrigin = pWhole;
        pHalf->sourceTypeCode = pWhole->sourceTypeCode;
        pHalf->matrices = pWhole->matrices;
        pHalf->attachments = pWhole->attachments;
    }
    halves[0]->sectionPartner = halves[1];
    halves[0]->AddObserver(&document_);
    // The attachments now belong to the half that stays. Their state is recorded before the owner
    // changes, so that undo can give them back to the former one.
    for (GeometryObject* pAttachment : pWhole->attachments) {
        if (pSet)
            pAttachment->RecordState(pSet);
        pAttachment->parameters.attachmentOwner = halves[0];
    }
    if (pSet) {
        using Command = History::Geometry::HistoryCommandGeometryObject;
        pSet->Add(std::make_unique<Command>(pSet, History::Added, &document_, halves[0]));
        pSet->Add(std::make_unique<Command>(pSet, History::Removed, &document_, &object));
    }
    // This has to come before the slot is overwritten, which may drop a reference that keeps the
    // object alive when it is itself a half.
    object.ClearObservers();
    *slot = halves[0];
}

void CaseSections::SectionByPlane(const Math::ClipPlane& plane, History::HistorySet* pSet)
{
    if (!pSet)
        return;
    // The loop runs over a copy because Cut replaces the entry in vObjects while the object is
    // still in use.
    for (const GeometryObjectRef& pObject : std::vector(document_.vObjects))
        Cut(*pObject, plane, true, pSet);
}

void CaseSections::SectionByThreePoints(const Math::Point& p1, const Math::Point& p2, const Math::Point& p3,
                                        History::HistorySet* pSet)
{
    SectionByPlane(MakeClipPlane(p1, p2, p3), pSet);
}

void CaseSections::SectionObjectsByPlane(std::vector<GeometryObject*> objects, const Math::ClipPlane& plane,
                                         History::HistorySet* pSet)
{
    // Which side counts as above depends on where the normal points, so the side to keep follows
    // its sign. If it looks up, a lower object keeps the part above and an upper one the part
    // below; if it looks down, both answers flip and the same parts of space stay. Whatever is not
    // lower is treated as upper.
    const bool bLooksUp = plane.GetPlane().c > 0;
    for (GeometryObject* pObject : objects)
        Cut(*pObject, plane, Types::IsLower(pObject->typeCode) == bLooksUp, pSet);
}

void CaseSections::CutByMergePlane(bool bUpper, History::HistorySet* pSet)
{
    const std::optional<HolderClipPlane>& quad = bUpper ? upperMergePlane : lowerMergePlane;
    if (!quad)
        return;
    // Gathered first, since the cuts change vObjects.
    std::vector<GeometryObject*> objects;
    for (GeometryObject* pObject : document_.vObjects) {
        if (bUpper ? Types::IsUpper(pObject->typeCode) : Types::IsLower(pObject->typeCode))
            objects.push_back(pObject);
    }
    // Three corners fix the plane, which cuts without end; the size of the quad does not limit it.
    SectionObjectsByPlane(objects, MakeClipPlane(quad->corners[0], quad->corners[1], quad->corners[2]), pSet);
}

bool CaseSections::HasHalves() const
{
    return std::ranges::any_of(document_.vObjects, [](const auto& p) { return p->sectionOrigin != nullptr; });
}

void CaseSections::BringBackWholes(History::HistorySet& set)
{
    // The stages are read from the halves while these still stand in vObjects, so this comes
    // before ResetSection. Halves that are not teeth hand nothing over.
    for (const GeometryObjectRef& pHalf : document_.vObjects) {
        if (!pHalf->sectionOrigin || !pHalf->IsTooth())
            continue;
        GeometryObject& whole = *pHalf->sectionOrigin;
        whole.RecordState(&set);
        whole.parameters.stageMatrices = pHalf->parameters.stageMatrices;
        whole.parameters.stageTranslations = pHalf->parameters.stageTranslations;
        whole.parameters.stageRotations = pHalf->parameters.stageRotations;
    }
    document_.ResetSection(&set, true);
}

void CaseSections::RestoreMergeCut()
{
    if (!bSectionsCut || HasHalves())
        return;
    // The commands go into a local set that never reaches the history stack, so this cut makes no
    // undo step.
    History::HistorySet dropped;
    CutByMergePlane(true, &dropped);
    CutByMergePlane(false, &dropped);
}

void CaseSections::RecalculateSections(History::HistorySet* pSet)
{
    if (!pSet)
        return;
    BringBackWholes(*pSet);
    // Each plane cuts what the one before it has left, so the list of objects is copied afresh for
    // every plane.
    for (const auto& [points, bReverse] : vSectionPlanes) {
        const Math::ClipPlane plane = MakeClipPlane(points[0], points[1], points[2]);
        for (const GeometryObjectRef& pObject : std::vector(document_.vObjects))
            Cut(*pObject, plane, !bReverse, pSet);
    }
    if (bSectionsCut) {
        CutByMergePlane(true, pSet);
        CutByMergePlane(false, pSet);
    }
    document_.ObjectChanged();
    document_.ObjectAppearanceChanged();
}

void CaseSections::ClearSectionPlanes(History::HistorySet* pSet, bool bRecord)
{
    // Recorded while the planes are still there, so that undo has them to bring back.
    if (bRecord)
        History::Record(pSet, std::make_unique<History::StateCommand<&CaseSections::vSectionPlanes>>(
                                  pSet, &document_, this));
    vSectionPlanes.clear();
}

HolderClipPlane CaseSections::MakeMergePlane(const Math::Point& centre, float fSize)
{
    HolderClipPlane quad;
    quad.colour = {1, 1, 0, 0.5f};
    quad.centre = centre;
    quad.size = fSize;
    // CutByMergePlane reads the corners, so they must be worked out again whenever the centre or
    // size is set.
    quad.UpdateCorners();
    return quad;
}

void CaseSections::ResetMergeCutPlanes()
{
    // If just one plane is missing, both are placed anew, the one that was there included.
    if (upperMergePlane && lowerMergePlane)
        return;
    std::array<std::optional<float>, 2> heights;
    // The two jaws are handled as separate blocks, and each writes only its own element, so no
    // lock is needed.
    Utils::ForBlocks(heights.size(), 1,
                     [&](size_t i, size_t) { heights[i] = Aligners::ProposeMergeHeight(document_, i == 0); });
    const auto place = [&](bool bUpper) {
        Math::BoundingBox box;
        document_.GetBoundingBoxOfObjects(box);
        for (const GeometryObjectRef& pObject : document_.vObjects) {
            if (bUpper ? Types::IsUpperJawModel(pObject->typeCode)
                       : Types::IsLowerJawModel(pObject->typeCode))
                box = pObject->boundBox;
        }
        // The offset is the fallback for a jaw without a proposed height. An upper box centred at
        // z = 4 gives 19, but a proposal of 17 replaces that; x and y come from the box either
        // way.
        Math::Point centre = box.GetCenter() + Math::Vector(0, 0, bUpper ? 15.0f : -10.0f);
        centre.z = heights[bUpper ? 0 : 1].value_or(centre.z);
        return MakeMergePlane(centre, 1);
    };
    upperMergePlane = place(true);
    lowerMergePlane = place(false);
}

void CaseSections::ClearMergeCutPlanes()
{
    upperMergePlane.reset();
    lowerMergePlane.reset();
}

float CaseSections::GetHalfWidthOfCase() const
{
    Math::BoundingBox box;
    document_.GetBoundingBoxOfObjects(box);
    // Half the diagonal seen along z: a case 60 wide and 80 deep gives 50. Its height plays no
    // part.
    return std::hypot(box.ptMax.x - box.ptMin.x, box.ptMax.y - box.ptMin.y) / 2;
}

void CaseSections::PlaceMergeCutPlane(bool bUpper, const Math::Point& point)
{
    auto pSet = std::make_unique<History::HistorySet>();
    using Self = CaseSections;
    // Both planes are recorded, whichever jaw was picked, because ResetMergeCutPlanes below may
    // place the two of them.
    pSet->Add(std::make_unique<History::StateCommand<&Self::upperMergePlane>>(pSet.get(), &document_, this));
    pSet->Add(std::make_unique<History::StateCommand<&Self::lowerMergePlane>>(pSet.get(), &document_, this));
    if (HasHalves()) {
        // On what a cut has left, the plane could only go nearer to the teeth.
        document_.RecordParameters(pSet.get());
        BringBackWholes(*pSet);
        // They lie as they were scanned.
        document_.GetAligners().CalculateTeethPlacement(true, true, pSet.get(), true);
    }
    History::HistoryStack::Instance()->AddSet(std::move(pSet));
    // Makes sure that both planes exist before one is dereferenced; the picked one is then moved
    // to the point.
    ResetMergeCutPlanes();
    HolderClipPlane& quad = bUpper ? *upperMergePlane : *lowerMergePlane;
    quad.centre = point;
    // At least 1, so that the corners stay apart even in a tiny case.
    quad.size = std::max(GetHalfWidthOfCase(), 1.0f);
    quad.UpdateCorners();
    document_.GetAligners().bModelsBuilt = false;
    // OGLDraw shows the planes only in this mode.
    document_.bMergeCutMode = true;
    document_.ObjectTransformChanged();
    document_.ObjectChanged();
    ApplicationHooks::Get()->UpdateCurrentTab();
}

bool CaseSections::RightClick(const MousePlace& mouse)
{
    constexpr int MergeTab = 31;
    Math::GeometryObjectPoint hit;
    Math::Point point;
    if (ApplicationHooks::Get()->GetCurrentTabId() != MergeTab ||
        !document_.PickSurface(mouse.position.x, mouse.position.y, mouse.view, hit) ||
        !document_.GetPointPosition(hit, point))
        return false;
    // A hit on anything that is not lower moves the upper plane.
    PlaceMergeCutPlane(!Types::IsLower(static_cast<int>(hit.nObjectId)), point);
    return true;
}

void CaseSections::Clear()
{
    // Only the planes and the flag go; halves that stand in vObjects are not touched here.
    vSectionPlanes.clear();
    ClearMergeCutPlanes();
    bSectionsCut = false;
}

void CaseSections::CopyFrom(const Geometry& source)
{
    const CaseSections& other = source.GetSections();
    vSectionPlanes = other.vSectionPlanes;
    upperMergePlane = other.upperMergePlane;
    lowerMergePlane = other.lowerMergePlane;
    bSectionsCut = other.bSectionsCut;
}

void CaseSections::OGLDraw(const JawMotionTransform&)
{
    if (!document_.bMergeCutMode)
        return;
    Math::BoundingBox box;
    const Math::Point middle = document_.GetBoundingBoxOfObjects(box).GetCenter();
    // The quad is taken by value, so that stretching it for the view leaves the stored plane as it
    // was placed.
    const auto draw = [&](std::optional<HolderClipPlane> quad, bool bJawShown) {
        if (!quad || !bJawShown)
            return;
        // Across the whole case, wherever it was placed.
        quad->Cover(middle, GetHalfWidthOfCase());
        quad->OGLDraw();
    };
    draw(upperMergePlane, document_.bMaxillaShown);
    draw(lowerMergePlane, document_.bMandibleShown);
}

} // namespace Kiru::Geometry

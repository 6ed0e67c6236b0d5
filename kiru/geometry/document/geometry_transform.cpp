/*
 * Moves the meshes of whole jaws for good, instead of only placing them. ApplyTransform takes a
 * given matrix, and ApplyJawDrags turns dragged placements into one; both go through Bake, which
 * moves the meshes and records the way back, and then Commit, which puts a set that isn't empty on
 * the history stack and signals. TransformMeshes does the moving itself: objects first, then
 * parts, axes and teeth placement, and the observers last.
 */
#include "kiru/aligners/casealigners.h"
#include "kiru/geometry/document/casepart.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/commands/geometrycommands.h"
#include "kiru/history/commands/namedmatricescommands.h"
#include "kiru/history/historystack.h"
#include "kiru/utils/log.h"

#include <algorithm>

namespace Kiru::Geometry
{

namespace
{

/// Wherever the object stands or has a place, it goes there by the same movement in its jaw as before. inCase
/// places the whole case.
void MoveWithJaw(GeometryObject& object, const Math::Matrix& inCase, const Math::Matrix& m,
                 History::HistorySet* pSet)
{
    if (pSet)
        pSet->Add(
            std::make_unique<History::NamedMatrices::HistoryCommandNamedMatrices>(pSet, nullptr, &object));
    // The places below are worked out from these old values, so whatever TransformMesh does to the
    // parameters is dropped by putting them back.
    const MoveableParameters before = object.parameters;
    object.TransformMesh(m, pSet);
    MoveableParameters& now = object.parameters;
    now = before;

    const Math::Matrix back = Math::Inverse(m);
    // The frame leads to the world from where the place counts.
    const auto lead = [&](Math::Matrix& place, const Math::Matrix& frame) {
        // A place equal to this cancels the frame and leaves the mesh where its own coordinates
        // say. The formula would give the same matrix again, so skipping it keeps the place free
        // of rounding.
        const Math::Matrix atRest = Math::Inverse(frame);
        // Undoes m on the moved mesh, applies the old place, then m in the world. With an identity
        // frame, a shift by (5,0,0) and a quarter turn from x to y, the place becomes a shift by
        // (0,5,0). The mesh point (1,0,0), seen at (6,0,0) before, is now (0,1,0) and seen at
        // (0,6,0), which is the old spot turned.
        if (place != atRest)
            place = Math::Product(atRest, Math::Product(m, Math::Product(frame, Math::Product(place, back))));
    };
    Math::Matrix carrier;
    // Only whether there is a carrier counts here; its matrix isn't used. With one, the place is
    // led without the case's matrix.
    const Math::Matrix frame = object.GetCarrierMatrix(carrier) ? Math::Matrix() : inCase;
    lead(now.matrix, frame);
    for (auto& [id, place] : object.matrices)
        lead(place, frame);
    for (auto& [nStage, place] : now.stageMatrices)
        lead(place, inCase);
    // The latter is that of an attachment on its tooth.
    lead(now.secondMatrix, {});
    lead(now.localMatrix, {});
    // Pivots lie outside the place, on the frame's side, so they take m as seen from the frame,
    // without the inverse that the mesh needs. A pivot at the default point counts as not set and
    // stays.
    const Math::Matrix ofPivots = Math::Product(Math::Inverse(frame), Math::Product(m, frame));
    for (int i = 0; i < 2; ++i) {
        if (now.pivotPoints[i] != Math::Point())
            now.pivotPoints[i] = now.pivotPoints[i] * ofPivots;
    }
}

void Bake(Geometry& document, const Math::Matrix& m, bool bUpper, bool bLower, History::HistorySet& set)
{
    Math::Matrix inverse = m;
    if (!inverse.Invert()) {
        Utils::Log("Geometry::ApplyTransform The matrix has no inverse");
        return;
    }
    // Called after the inverse is known, so a matrix without one moves nothing. The command added
    // next holds that inverse: for a shift by 5 it keeps one by -5.
    document.TransformMeshes(m, bUpper, bLower, &set);
    if (!set.IsEmpty())
        set.Add(std::make_unique<History::Geometry::HistoryCommandTransform>(&set, &document, bUpper, bLower,
                                                                             inverse));
}

void Commit(Geometry& document, std::unique_ptr<History::HistorySet> pSet)
{
    if (pSet->IsEmpty())
        return;
    History::HistoryStack::Instance()->AddSet(std::move(pSet));
    document.ObjectTransformChanged();
    document.ObjectChanged();
    document.ObjectAppearanceChanged();
}

} // namespace

void Geometry::TransformMeshes(const Math::Matrix& m, bool bUpper, bool bLower, History::HistorySet* pSet)
{
    // These tell which jaws had objects that moved, not which were asked for. Asking for both in a
    // case with only lower jaw objects passes false and true on.
    bool bUpperMoved = false, bLowerMoved = false;
    for (const GeometryObjectRef& pObject : vObjects) {
        const int code = pObject->typeCode;
        if (!(bUpper && GeometryObjectTypes::IsUpper(code)) &&
            !(bLower && GeometryObjectTypes::IsLower(code)))
            continue;
        MoveWithJaw(*pObject, parameters.documentMatrix, m, pSet);
        bUpperMoved |= pObject->IsUpperJawObject();
        bLowerMoved |= pObject->IsLowerJawObject();
    }
    for (const auto& pPart : vParts_)
        pPart->MoveWithJaws(m, bUpperMoved, bLowerMoved);
    CalculatePerObjectAxes();
    // The gum follows its teeth the other way round now.
    GetAligners().CalculateTeethPlacement(bUpperMoved, bLowerMoved, nullptr, false);
    TellAll(vObservers, &GeometryObserver::JawsMoved, *this, m, bUpperMoved, bLowerMoved);
}

void Geometry::ApplyTransform(bool bUpper, bool bLower, const Math::Matrix& m)
{
    auto pSet = std::make_unique<History::HistorySet>();
    Bake(*this, m, bUpper, bLower, *pSet);
    Commit(*this, std::move(pSet));
}

void Geometry::ApplyJawDrags()
{
    if (History::HistoryStack::Instance()->IsBusy())
        return;
    const Math::Matrix atRest = Math::Inverse(parameters.documentMatrix);
    auto pSet = std::make_unique<History::HistorySet>();
    for (const bool bUpper : {true, false}) {
        std::vector<GeometryObject*> objects;
        for (GeometryObject* pObject : vObjects) {
            if (bUpper ? pObject->IsUpperJawObject() : pObject->IsLowerJawObject())
                objects.push_back(pObject);
        }
        // Teeth have places of their own: they are the plan of the treatment.
        if (objects.empty() ||
            std::ranges::any_of(objects, [](const auto* pObject) { return pObject->IsTooth(); }))
            continue;
        const auto dragged = std::ranges::find_if(
            objects, [&](const auto* pObject) { return pObject->parameters.matrix != atRest; });
        if (dragged == objects.end())
            continue;
        // The drag as a movement in the world, taken from the first object out of its rest place
        // and used for the whole jaw. If the case is shifted by 10, rest is -10; an object at -7
        // gives a way of 3.
        const Math::Matrix way = Math::Product(parameters.documentMatrix, (*dragged)->parameters.matrix);
        if (!Math::Matrix(way).Invert())
            continue;
        for (GeometryObject* pObject : objects) {
            // The state is recorded before the object returns to rest. Then the way goes into the
            // mesh instead, so the drag doesn't count twice.
            pObject->RecordState(pSet.get());
            Math::Matrix old;
            pObject->SetMatrix(old, atRest);
        }
        Bake(*this, way, bUpper, !bUpper, *pSet);
    }
    // Both jaws share one set, so they are undone in one step.
    Commit(*this, std::move(pSet));
}

void Geometry::SetPositioningMatrix(const Math::Matrix& m, bool bMaxilla, bool bMandible)
{
    // A placement on trial: the meshes and the objects' own matrices stay untouched, and nothing
    // is recorded for undo.
    positioningMatrix = m;
    parameters.bPositioningUpper = bMaxilla;
    parameters.bPositioningLower = bMandible;
    ObjectRedraw();
    ObjectTransformChanged();
}

} // namespace Kiru::Geometry

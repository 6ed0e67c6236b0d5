/*
 * Builds the objects of teeth and gums out of a jaw's mesh and puts them into the document as one
 * undoable change. A derived job makes its objects with MakeTooth, MakeGum or Remake and gathers
 * them in a list, while the document keeps the objects it has. ChangeDocument then runs the job's
 * callback, which can pass the list and the history set on to ExchangeObjects. Recording comes
 * before the change and the notifications after it, so that undo has the old state and listeners
 * meet the new one.
 */
#include "kiru/contours/jobs/toothjob.h"

#include "kiru/contours/casecontours.h"
#include "kiru/contours/markedteeth.h"
#include "kiru/contours/toothcontour.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/history/commands/geometrycommands.h"
#include "kiru/history/historyset.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/plasteredge.h"

#include <algorithm>

namespace Kiru::Geometry
{

GeometryObjectRef ToothJob::Remake(const GeometryObject& source, MeshArrays&& mesh) const
{
    auto pObject = Utils::MakeRef<GeometryObject>(pGeometry);
    pObject->vecVertices = std::move(mesh.vertices);
    pObject->vecFaces = std::move(mesh.faces);
    pObject->GeometryChanged();
    TakeOverState(*pObject, source);
    return pObject;
}

// Remakes the jaw with the tooth's mesh and then resets the parameters, so that of the jaw's own
// only the motion flag, the group and, without a carrier, the matrix get through.
GeometryObjectRef ToothJob::MakeTooth(const GeometryObject& jaw, uint32_t nTooth, MeshArrays&& mesh) const
{
    const GeometryObjectRef pTooth = Remake(jaw, std::move(mesh));
    pTooth->parameters = {};
    pTooth->parameters.useMotionMatrix = jaw.parameters.useMotionMatrix;
    pTooth->parameters.groupId = jaw.parameters.groupId;
    pTooth->typeCode = pTooth->sourceTypeCode = GeometryObjectTypes::ToothIndexToType(nTooth);
    GeometryObjectTypes::GetToothName(pTooth->parameters.name, nTooth);
    // Most lower teeth are carried by their gum. Nobody has planned anything yet: all positions are the same.
    Math::Matrix carrier;
    if (!pTooth->GetCarrierMatrix(carrier))
        pTooth->parameters.matrix = jaw.parameters.matrix;
    for (const auto& [id, name] : pGeometry->names)
        pTooth->matrices[id] = pTooth->parameters.matrix;
    return pTooth;
}

GeometryObjectRef ToothJob::MakeGum(const GeometryObject& jaw, bool bUpper, MeshArrays&& mesh) const
{
    const GeometryObjectRef pGum = Remake(jaw, std::move(mesh));
    pGum->SetType(static_cast<int>(Contours::GetGingivaCode(bUpper)));
    pGum->parameters.colour = {233 / 255.0f, 188 / 255.0f, 182 / 255.0f, jaw.parameters.colour.a};
    pGum->parameters.visible = true;
    // It can't be made anew, but still stands on the jaw's base.
    pGum->parameters.origin = nullptr;
    // A jaw without a way since its base leaves the gum without an origin. Otherwise the faults
    // stay empty without a BaseWork, and the plaster edge without a scan.
    if (const auto way = FindWaySinceBase(jaw)) {
        const auto base = FindWork<BaseWork>(jaw);
        BaseWork kept{{}, {}, base ? base->faults : std::wstring()};
        if (const ModelScan scan = FindScan(jaw); scan.pScan) {
            const GeometryObject& plaster = *scan.pScan;
            // The edge is found in the scan's frame but kept in that of the base, hence the
            // inverse of the way; MoveOrigin below applies the way itself.
            const Math::Matrix toBase = Math::Product(Math::Inverse(*way), scan.way);
            for (const Math::Point& p :
                 FindPlasterEdge(plaster.GetRelief(), plaster.vecVertices, plaster.vecFaces))
                kept.plasterEdge.push_back(p * toBase);
        }
        SetOrigin(*pGum, std::move(kept), Utils::MakeRef<GeometryObject>(pGeometry));
        MoveOrigin(*pGum, *way);
    }
    return pGum;
}

Math::VectorD ToothJob::GetUpright(const GeometryObject& jaw, bool bUpper)
{
    Math::Matrix world;
    jaw.GetWorldMatrix(world);
    world.Invert();
    const Math::Point up(0, 0, bUpper ? -1.0f : 1.0f);
    // Subtracting the moved origin drops the shift and keeps the turn. If the inverse only shifts
    // by (5, 0, 0), a lower jaw gives (5, 0, 1) - (5, 0, 0) = (0, 0, 1).
    return GetUnit(Math::VectorD(up * world - Math::Point() * world));
}

void ToothJob::NoteFailedTooth(uint32_t nTooth)
{
    aFailedTeeth.push_back(nTooth);
    aFailedNames.push_back(Contours::ToothContour(pGeometry, nTooth).sName);
}

void ToothJob::ExchangeObjects(const std::vector<GeometryObjectRef>& objects, History::HistorySet& set)
{
    using Command = History::Geometry::HistoryCommandGeometryObject;
    // A copy, because RemoveObject changes the document's list during the loop. It also tells the
    // second loop which objects were there already; those in both lists get no command.
    const std::vector<GeometryObjectRef> before = pGeometry->vObjects;
    for (const GeometryObjectRef& pObject : before) {
        if (std::find(objects.begin(), objects.end(), pObject) != objects.end())
            continue;
        set.Add(std::make_unique<Command>(&set, History::Removed, pGeometry, pObject));
        pGeometry->RemoveObject(pObject);
    }
    for (const GeometryObjectRef& pObject : objects) {
        if (std::find(before.begin(), before.end(), pObject) != before.end())
            continue;
        set.Add(std::make_unique<Command>(&set, History::Added, pGeometry, pObject));
        pGeometry->AddObject(pObject);
    }
    pGeometry->SortGeometryObjects();
    // Looks the teeth and gums up in the document, so it must follow the exchange.
    Contours::RebindPickedPoints(*pGeometry, set);
    pGeometry->GetContours().ReleaseJawSurfaces();
    pGeometry->DisableBrushMode();
}

void ToothJob::ChangeDocument(const std::function<void(History::HistorySet&)>& change)
{
    auto pOwnSet = pHistorySet ? nullptr : std::make_unique<History::HistorySet>();
    History::HistorySet& set = pHistorySet ? *pHistorySet : *pOwnSet;
    pGeometry->RecordParameters(&set);
    // Read before the change, which may remove the selected object.
    const bool bSelection = pGeometry->GetSelectedMoveable();
    change(set);
    if (bSelection)
        pGeometry->CheckCurrentObject(&set);
    // The set is moved away here, so whatever records into it has to come earlier. A caller's set
    // is left for the caller to finish.
    if (pOwnSet && bPushToHistory)
        FinishStep(std::move(pOwnSet));
    pGeometry->ObjectAppearanceChanged();
    pGeometry->ObjectChanged();
    pGeometry->ObjectRedraw();
}

} // namespace Kiru::Geometry

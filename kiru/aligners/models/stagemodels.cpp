/*
 * Stage models live in two forms: a compact StageMesh in the aligners' map, under the model's type
 * code, and an object of the document that holds that mesh only while it is shown. SetPreviewList
 * moves models between the two, filling in a mesh for one that enters the list and putting a bare
 * object in place of one that leaves. OpenStageModel makes a separate filled object and leaves the
 * document alone. Everything finds the kept mesh by type code, so a code has to stay with its
 * model.
 */
#include "kiru/aligners/models/stagemodels.h"

#include "kiru/aligners/casealigners.h"
#include "kiru/geometry/document/geometry.h"

#include <algorithm>

namespace Kiru::Aligners
{

using Geometry::GeometryObject;
using Geometry::GeometryObjectRef;

namespace
{

/// Another object of the same model, without what was made to draw and to pick it.
GeometryObjectRef MakeBareTwin(const GeometryObject& model)
{
    auto pTwin = Utils::MakeRef<GeometryObject>(model.owner);
    pTwin->typeCode = model.typeCode;
    pTwin->parameters = model.parameters;
    pTwin->boundBox = model.boundBox;
    return pTwin;
}

/// Null for a model that came in a file: it has its mesh itself.
const StageMesh* FindStageMesh(const GeometryObject& model)
{
    // The result points into the case's map, so it must not be used after its entry is erased.
    const auto& kept = model.owner->GetAligners().mapStageMeshes;
    const auto found = kept.find(static_cast<uint32_t>(model.typeCode));
    return found == kept.end() ? nullptr : &found->second;
}

void FillIn(GeometryObject& model, const StageMesh& kept)
{
    // Vertices and faces change under one lock, so that nobody who takes it meets faces that
    // number vertices not yet there.
    const std::lock_guard lock(model.meshLock);
    Geometry::MeshArrays arrays = kept.mesh.ToArrays();
    model.vecVertices = std::move(arrays.vertices);
    model.vecFaces = std::move(arrays.faces);
    // The flags follow the order of the faces, so there must not be more of them than faces.
    for (size_t f = 0; f < kept.smooth.size(); ++f)
        model.vecFaces[f].nFlags = model.vecFaces[f].nSmooth = kept.smooth[f];
}

} // namespace

StageMesh::StageMesh(const GeometryObject& model)
{
    mesh.points.reserve(model.vecVertices.size());
    for (const Geometry::Vertex& vertex : model.vecVertices)
        mesh.points.push_back(vertex.ptPosition);
    mesh.faces.reserve(model.vecFaces.size());
    smooth.reserve(model.vecFaces.size());
    for (const Geometry::Face& face : model.vecFaces) {
        mesh.faces.push_back(face.nVertices);
        // Any value but zero becomes true, and FillIn gives it back as 1.
        smooth.push_back(face.nSmooth != 0);
    }
}

std::vector<GeometryObject*> GetStageModels(const Geometry::Geometry& document, bool bUpper)
{
    std::vector<GeometryObject*> models;
    for (GeometryObject* pObject : document.vObjects) {
        if (IsStageModel(pObject->typeCode) && pObject->IsUpperJawObject() == bUpper)
            models.push_back(pObject);
    }
    // A code is the base of the jaw plus the number of the model, so ascending codes are ascending
    // stages.
    std::ranges::sort(models, {}, &GeometryObject::typeCode);
    return models;
}

GeometryObjectRef OpenStageModel(const GeometryObject& model)
{
    GeometryObjectRef pOpen = MakeBareTwin(model);
    if (const StageMesh* pKept = FindStageMesh(model)) {
        FillIn(*pOpen, *pKept);
    } else {
        pOpen->vecVertices = model.vecVertices;
        pOpen->vecFaces = model.vecFaces;
    }
    return pOpen;
}

void RemoveStageModels(Geometry::Geometry& document, bool bUpper)
{
    // This has to come before the models are gathered: hiding one swaps its object for another,
    // and pointers taken earlier would miss the new one. It empties the preview of both jaws.
    SetPreviewList(document, {});
    // The loop runs over a list of its own, so taking objects out of the document doesn't disturb
    // it.
    for (GeometryObject* pModel : GetStageModels(document, bUpper)) {
        if (pModel == document.GetSelectedObject())
            document.UnselectObject();
        document.GetAligners().mapStageMeshes.erase(static_cast<uint32_t>(pModel->typeCode));
        document.RemoveObject(pModel);
    }
    document.GetAligners().OutdateModels();
}

void SetPreviewList(Geometry::Geometry& document, std::vector<uint32_t> codes)
{
    // By reference, because hiding a model replaces the object in this very slot.
    for (GeometryObjectRef& pModel : document.vObjects) {
        if (!IsStageModel(pModel->typeCode))
            continue;
        const bool bShown = std::ranges::count(codes, static_cast<uint32_t>(pModel->typeCode)) > 0;
        const StageMesh* pKept = FindStageMesh(*pModel);
        // A model that stays shown or hidden keeps its object and its mesh.
        if (bShown == pModel->parameters.visible)
            continue;
        if (bShown && pKept) {
            FillIn(*pModel, *pKept);
            pModel->GeometryChanged();
        } else if (pKept) {
            // The twin takes over the slot without vertices and faces. The document has to observe
            // it in place of the old object, which may live on elsewhere.
            const GeometryObjectRef pBare = MakeBareTwin(*pModel);
            pBare->AddObserver(&document);
            pModel->ClearObservers();
            pModel = pBare;
        }
        // The twin has copied the parameters while they still said visible, so this must follow
        // the swap. A model without a kept mesh gets here with nothing but this flag to change.
        pModel->parameters.visible = bShown;
    }
    document.GetAligners().vPreviewCodes = std::move(codes);
}

bool IsHiddenByPreview(const Geometry::Geometry& document, int code)
{
    const std::vector<uint32_t>& codes = document.GetAligners().vPreviewCodes;
    // With the list {0x1D02}, 0x1D03 is hidden and so is every object that is no stage model; with
    // an empty list only stage models are.
    return codes.empty() ? IsStageModel(code) : std::ranges::count(codes, static_cast<uint32_t>(code)) == 0;
}

} // namespace Kiru::Aligners

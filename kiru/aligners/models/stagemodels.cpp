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

/// The mesh moves into a new object: what was made to draw and to pick it goes with the old one.
void PutAway(Geometry::Geometry& document, GeometryObjectRef& pModel)
{
    auto pBare = Utils::MakeRef<GeometryObject>(&document);
    {
        const std::lock_guard lock(pModel->meshLock);
        pBare->vecVertices.swap(pModel->vecVertices);
        pBare->vecFaces.swap(pModel->vecFaces);
        pBare->boundBox = pModel->boundBox;
        pModel->GeometryChanged();
    }
    pBare->typeCode = pModel->typeCode;
    pBare->parameters = pModel->parameters;
    pBare->parameters.visible = false;
    pBare->AddObserver(&document);
    pModel->ClearObservers();
    pModel = pBare;
}

} // namespace

std::vector<GeometryObject*> GetStageModels(const Geometry::Geometry& document, bool bUpper)
{
    std::vector<GeometryObject*> models;
    for (GeometryObject* pObject : document.vObjects) {
        if (IsStageModel(pObject->typeCode) && pObject->IsUpperJawObject() == bUpper)
            models.push_back(pObject);
    }
    std::ranges::sort(models, {}, &GeometryObject::typeCode);
    return models;
}

void RemoveStageModels(Geometry::Geometry& document, bool bUpper)
{
    SetPreviewList(document, {});
    for (GeometryObject* pModel : GetStageModels(document, bUpper)) {
        if (pModel == document.GetSelectedObject())
            document.UnselectObject();
        document.RemoveObject(pModel);
    }
    document.GetAligners().bModelsBuilt = false;
}

void SetPreviewList(Geometry::Geometry& document, std::vector<uint32_t> codes)
{
    for (GeometryObjectRef& pModel : document.vObjects) {
        if (!IsStageModel(pModel->typeCode))
            continue;
        if (std::ranges::count(codes, static_cast<uint32_t>(pModel->typeCode)) > 0)
            pModel->parameters.visible = true;
        else if (pModel->parameters.visible)
            PutAway(document, pModel);
    }
    document.GetAligners().vPreviewCodes = std::move(codes);
}

bool IsHiddenByPreview(const Geometry::Geometry& document, int code)
{
    const std::vector<uint32_t>& codes = document.GetAligners().vPreviewCodes;
    return codes.empty() ? IsStageModel(code) : std::ranges::count(codes, static_cast<uint32_t>(code)) == 0;
}

} // namespace Kiru::Aligners

#include "kiru/geometry/document/casepart.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/commands/geometrycommands.h"
#include "kiru/history/historystack.h"
#include "kiru/utils/log.h"

#include <algorithm>

namespace Kiru::Geometry
{

namespace
{

void Bake(Geometry& document, const Math::Matrix& m, bool bUpper, bool bLower, History::HistorySet& set)
{
    Math::Matrix inverse = m;
    if (!inverse.Invert()) {
        Utils::Log("Geometry::ApplyTransform The matrix has no inverse");
        return;
    }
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
    bool bUpperMoved = false, bLowerMoved = false;
    for (const GeometryObjectRef& pObject : vObjects) {
        const int code = pObject->typeCode;
        if (!(bUpper && GeometryObjectTypes::IsUpper(code)) &&
            !(bLower && GeometryObjectTypes::IsLower(code)))
            continue;
        pObject->TransformMesh(m, pSet);
        bUpperMoved |= pObject->IsUpperJawObject();
        bLowerMoved |= pObject->IsLowerJawObject();
    }
    for (const auto& pPart : vParts_)
        pPart->MoveWithJaws(m, bUpperMoved, bLowerMoved);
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
        Bake(*this, Math::Product(parameters.documentMatrix, (*dragged)->parameters.matrix), bUpper, !bUpper,
             *pSet);
    }
    Commit(*this, std::move(pSet));
}

void Geometry::SetPositioningMatrix(const Math::Matrix& m, bool bMaxilla, bool bMandible)
{
    positioningMatrix = m;
    parameters.bPositioningUpper = bMaxilla;
    parameters.bPositioningLower = bMandible;
    ObjectRedraw();
    ObjectTransformChanged();
}

} // namespace Kiru::Geometry

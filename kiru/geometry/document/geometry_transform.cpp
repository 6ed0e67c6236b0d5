#include "kiru/geometry/document/casepart.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/commands/geometrycommands.h"
#include "kiru/history/historystack.h"
#include "kiru/utils/log.h"

namespace Kiru::Geometry
{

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
}

void Geometry::ApplyTransform(bool bUpper, bool bLower, const Math::Matrix& m)
{
    Math::Matrix inverse = m;
    if (!inverse.Invert()) {
        Utils::Log("Geometry::ApplyTransform The matrix has no inverse");
        return;
    }
    auto pSet = std::make_unique<History::HistorySet>();
    TransformMeshes(m, bUpper, bLower, pSet.get());
    if (pSet->IsEmpty())
        return;
    using Command = History::Geometry::HistoryCommandTransform;
    pSet->Add(std::make_unique<Command>(pSet.get(), this, bUpper, bLower, inverse));
    History::HistoryStack::Instance()->AddSet(std::move(pSet));
    ObjectTransformChanged();
    ObjectChanged();
    ObjectAppearanceChanged();
}

} // namespace Kiru::Geometry

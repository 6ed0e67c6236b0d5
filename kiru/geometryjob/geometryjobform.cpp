#include "kiru/geometryjob/geometryjobform.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "kiru/mesh/mesh.h"
#include "kiru/mesh/shaping/intraoralextrude.h"

namespace Kiru::Geometry
{

namespace
{

constexpr size_t PointsOfForm = 3;
constexpr int Steps = 20;
constexpr int SmoothingPasses = 25;
/// In millimetres, behind the border of the scan.
constexpr float Height = 15;

bool MakeForm(GeometryObject& object)
{
    const auto points = std::exchange(object.parameters.objectPoints, {});
    object.BuildMesh();
    Mesh::Mesh* pMesh = object.GetMesh();
    if (!pMesh ||
        !Mesh::IntraoralExtrude(*pMesh, object.IsUpperJawObject(), points[1].ptPosition, points[0].ptPosition,
                                points[2].ptPosition, Steps, true, Height, true, true, SmoothingPasses))
        return false;
    object.RebuildFromMesh();
    return true;
}

} // namespace

void GeometryJobForm::DoThreadJob()
{
    SetProgressRange(0, 2);
    StepProgress();
    if (pGeometry) {
        for (const GeometryObjectRef& pObject : pGeometry->vObjects) {
            if (pObject->parameters.objectPoints.size() < PointsOfForm || !IsApplied(*pObject))
                continue;
            GeometryObjectRef pForm = MakeCopy(*pObject);
            if (pForm && MakeForm(*pForm))
                forms.emplace_back(pObject, std::move(pForm));
            else
                SetSucceeded(false);
        }
    }
    StepProgress();
}

void GeometryJobForm::Finish()
{
    for (const auto& form : forms) {
        pGeometry->parameters.bObjectSelected = true;
        pGeometry->parameters.nSelectedObject = static_cast<uint32_t>(form.second->typeCode);
        auto pSet = std::make_unique<History::HistorySet>();
        pGeometry->ReplaceObjects({&form, 1}, *pSet);
        History::HistoryStack::Instance()->AddSet(std::move(pSet));
    }
    forms.clear();
}

} // namespace Kiru::Geometry

#include "velmora/tabs/print/printtab.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometryjob/updatecutplanes.h"

namespace Kiru::Tabs
{

void PrintTab::RunAfterShow()
{
    ToolTab::RunAfterShow();
    UpdateViews();
}

void PrintTab::ClearMarks(Geometry::Geometry& document)
{
    for (Geometry::GeometryObject* pObject : document.vObjects)
        pObject->ClearMarkedFaces();
}

Geometry::StepLook PrintTab::GetCavityLook() const
{
    Geometry::StepLook look = ToolTab::GetLook();
    look.fModelAlpha = SeeThrough;
    look.bMarkedFacesShown = true;
    return look;
}

void PrintTab::FollowUndoInCavity()
{
    ToolTab::AfterUndoRedo();
    const Geometry::Geometry* pDocument = GetDocument();
    for (size_t i = 0; pDocument && i < pDocument->vObjects.size(); ++i) {
        if (pDocument->vObjects[i]->redCutPlane)
            pDocument->vObjects[i]->ClearMarkedFaces();
    }
}

QStringList PrintTab::DescribeTeethAtBack(const Geometry::GeometryObject& model)
{
    QStringList lines;
    for (const auto& tooth : Geometry::FindTeethAtBack(model)) {
        const QString text =
            tooth.bRight ? tr("The back of \"%1\" comes close to the last tooth on the patient's right.")
                         : tr("The back of \"%1\" comes close to the last tooth on the patient's left.");
        lines << text.arg(QString::fromStdWString(model.parameters.name));
    }
    return lines;
}

bool PrintTab::ChangeModels(Geometry::GeometryJob& job, const QString& label)
{
    Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument)
        return true;
    const bool bDone = RunJob(job, label);
    pDocument->UnselectObject();
    ApplyLook();
    UpdateViews();
    return bDone;
}

} // namespace Kiru::Tabs

/*
 * Makes a cavity in a copy of a model, so the model itself stays as it was whether or not the
 * cavity succeeds. ChooseWork picks the wall for each model, Do carries it out, and DoThreadJob
 * reads afterwards what ChooseWork noted about models that it passed over.
 */
#include "kiru/geometryjob/geometryjobhollow.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/shownname.h"
#include "kiru/geometryjob/toolparameters.h"
#include "kiru/surface/generatehollow.h"

#include <QCoreApplication>
#include <QLocale>

namespace Kiru::Geometry
{

GeometryObjectRef Do(GeometryJob& job, const GeometryObjectRef& pModel, HollowWork& work)
{
    const GeometryObjectRef pCopy = job.MakeCopy(*pModel);
    if (!pCopy)
        return {};
    const bool bHollow = GenerateHollow(pCopy->vecVertices, pCopy->vecFaces, work.fWall);
    // Comes in as leave to stay solid and goes out as the record that the model did: true only if
    // it was allowed and no cavity was made.
    work.bStaysSolid = work.bStaysSolid && !bHollow;
    if (!bHollow && !work.bStaysSolid) {
        job.SetFailure(QCoreApplication::translate(
                           "Geometry", "\"%1\" has no room for a cavity behind walls of %2 mm. Make "
                                       "them thinner, or go on with the model as it is.")
                           .arg(GetShownName(*pModel), QLocale().toString(work.fWall))
                           .toStdWString());
        return {};
    }
    pCopy->GeometryChanged();
    return job.KeepSolid(pCopy, *pModel);
}

std::optional<ModelWork> GeometryJobHollow::ChooseWork(GeometryObject& model)
{
    // A second cavity would hang in the first one, or in its wall.
    if (IsHollow(model) && !FindWork<HollowWork>(model)) {
        pGiven_ = &model;
        return {};
    }
    bOthers_ = true;
    return HollowWork{Tabs::GetHollowParameters()->fThickness, bUnattended};
}

void GeometryJobHollow::DoThreadJob()
{
    GeometryJobWork::DoThreadJob();
    // These two are set in ChooseWork, so they count only after the base's run. One model with
    // work to do is enough to keep the message back.
    if (const GeometryObject* pGiven = pGiven_; pGiven && !bOthers_ && !bUnattended)
        SetFailure(QCoreApplication::translate("Geometry", "\"%1\" is hollow already.")
                       .arg(GetShownName(*pGiven))
                       .toStdWString());
}

} // namespace Kiru::Geometry

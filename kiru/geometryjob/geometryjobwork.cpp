/*
 * Does one work on each chosen model by way of ReplaceObjects: ChooseWork of the subclass picks
 * it, DoInTurn makes the new model, and Complete gets to see old and new together. FindLosses and
 * IsAskedOtherwise ask the same ChooseWork about the same models, so that what the user is asked
 * beforehand fits what the run would do.
 */
#include "kiru/geometryjob/geometryjobwork.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/shownname.h"
#include "kiru/utils/tickcount.h"
#include "kiru/utils/trace.h"

#include <algorithm>

namespace Kiru::Geometry
{

void GeometryJobWork::DoThreadJob()
{
    const uint32_t start = Utils::GetTickCount();
    ReplaceObjects([](const GeometryObject&) { return true; },
                   [this](const GeometryObjectRef& pModel) {
                       const std::optional<ModelWork> work = ChooseWork(*pModel);
                       // Without work the model itself goes back, and a pointer that is the same,
                       // or null, passes by Complete.
                       const GeometryObjectRef pResult = work ? DoInTurn(*this, pModel, *work) : pModel;
                       if (pResult && pResult != pModel)
                           Complete(*pModel, *pResult);
                       return pResult;
                   });
    qCDebug(Utils::Trace).noquote() << QString::fromStdWString(wsDescription)
                                    << Utils::GetTickCount() - start;
}

QStringList GeometryJobWork::FindLosses()
{
    QStringList names;
    // Without a document the loop doesn't start, and no names come back.
    for (size_t i = 0; pGeometry && i < pGeometry->vObjects.size(); ++i) {
        GeometryObject& model = *pGeometry->vObjects[i];
        if (!IsApplied(model))
            continue;
        if (const std::optional<ModelWork> work = ChooseWork(model); work && LosesHandwork(model, *work))
            names.push_back(GetShownName(model));
    }
    return names;
}

bool GeometryJobWork::IsAskedOtherwise()
{
    return pGeometry && std::ranges::any_of(pGeometry->vObjects, [this](const GeometryObjectRef& pModel) {
               const std::optional<ModelWork> work = IsApplied(*pModel) ? ChooseWork(*pModel) : std::nullopt;
               return work && IsDoneOtherwise(*pModel, *work);
           });
}

} // namespace Kiru::Geometry

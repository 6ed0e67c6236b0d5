#include "kiru/geometryjob/geometryjobhollow.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometryjob/drains.h"
#include "kiru/geometryjob/toolparameters.h"
#include "kiru/mesh/mesh.h"
#include "kiru/mesh/shaping/generatehollow.h"
#include "kiru/utils/tickcount.h"
#include "kiru/utils/trace.h"

#include <QCoreApplication>

#include <atomic>

namespace Kiru::Geometry
{

void GeometryJobHollow::DoThreadJob()
{
    const uint32_t start = Utils::GetTickCount();
    std::atomic<const GeometryObject*> pFinished = nullptr;
    std::atomic<bool> bAnyNew = false;
    ReplaceObjects([](const GeometryObject&) { return true; },
                   [&](const GeometryObjectRef& pSource) -> GeometryObjectRef {
                       // A second cavity would hang in the first one, or in its wall.
                       if (IsHollow(*pSource)) {
                           pFinished = pSource.get();
                           return pSource;
                       }
                       bAnyNew = true;
                       const GeometryObjectRef pCopy = MakeCopy(*pSource);
                       if (pCopy)
                           pCopy->BuildMesh();
                       if (!pCopy || !pCopy->GetMesh() ||
                           !Mesh::GenerateHollow(*pCopy->GetMesh(), Tabs::GetHollowParameters()->fThickness))
                           return {};
                       pCopy->RebuildFromMesh();
                       return KeepSolid(pCopy, *pSource);
                   });
    // Of two jaws, one may have come later.
    if (!bAnyNew && pFinished)
        SetFailure(QCoreApplication::translate("Geometry", "\"%1\" is hollow already.")
                       .arg(QString::fromStdWString(pFinished.load()->parameters.name))
                       .toStdWString());
    qCDebug(Utils::Trace) << "All hollows in" << Utils::GetTickCount() - start;
}

} // namespace Kiru::Geometry

#include "kiru/geometryjob/geometryjobhollow.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometryjob/drains.h"
#include "kiru/geometryjob/toolparameters.h"
#include "kiru/mesh/mesh.h"
#include "kiru/mesh/shaping/generatehollow.h"
#include "kiru/utils/tickcount.h"
#include "kiru/utils/trace.h"

#include <QCoreApplication>

namespace Kiru::Geometry
{

void GeometryJobHollow::DoThreadJob()
{
    const uint32_t start = Utils::GetTickCount();
    ReplaceObjects([](const GeometryObject&) { return true; },
                   [this](const GeometryObjectRef& pSource) -> GeometryObjectRef {
                       // A second cavity would hang in the first one, or in its wall.
                       if (IsHollow(*pSource)) {
                           SetFailure(QCoreApplication::translate("Geometry", "\"%1\" is hollow already.")
                                          .arg(QString::fromStdWString(pSource->parameters.name))
                                          .toStdWString());
                           return {};
                       }
                       const GeometryObjectRef pCopy = MakeCopy(*pSource);
                       if (pCopy)
                           pCopy->BuildMesh();
                       if (!pCopy || !pCopy->GetMesh() ||
                           !Mesh::GenerateHollow(*pCopy->GetMesh(), Tabs::GetHollowParameters()->fThickness))
                           return {};
                       pCopy->RebuildFromMesh();
                       return KeepSolid(pCopy, *pSource);
                   });
    qCDebug(Utils::Trace) << "All hollows in" << Utils::GetTickCount() - start;
}

} // namespace Kiru::Geometry

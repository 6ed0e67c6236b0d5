#include "kiru/geometryjob/geometryjobhollow.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometryjob/toolparameters.h"
#include "kiru/mesh/mesh.h"
#include "kiru/mesh/shaping/generatehollow.h"
#include "kiru/utils/tickcount.h"
#include "kiru/utils/trace.h"

namespace Kiru::Geometry
{

void GeometryJobHollow::DoThreadJob()
{
    const uint32_t start = Utils::GetTickCount();
    ReplaceObjects([](const GeometryObject&) { return true; },
                   [this](const GeometryObjectRef& pSource) -> GeometryObjectRef {
                       const GeometryObjectRef pCopy = MakeCopy(*pSource);
                       if (pCopy)
                           pCopy->BuildMesh();
                       if (!pCopy || !pCopy->GetMesh() ||
                           !Mesh::GenerateHollow(*pCopy->GetMesh(), Tabs::GetHollowParameters()->fThickness))
                           return {};
                       pCopy->RebuildFromMesh();
                       return pCopy;
                   });
    qCDebug(Utils::Trace) << "All hollows in" << Utils::GetTickCount() - start;
}

} // namespace Kiru::Geometry

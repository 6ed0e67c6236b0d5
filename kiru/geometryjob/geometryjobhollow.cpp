#include "kiru/geometryjob/geometryjobhollow.h"

#include "kiru/geometry/geometry.h"
#include "kiru/geometryjob/toolparameters.h"
#include "kiru/mesh/build/generatehollow.h"
#include "kiru/utils/parallel.h"
#include "kiru/utils/tickcount.h"

#include <QDebug>

#include <algorithm>

namespace Kiru::Geometry
{

void GeometryJobHollow::DoThreadJob()
{
    if (!pGeometry)
        return;
    const uint32_t start = Utils::GetTickCount();
    const float fThickness = Tabs::GetHollowParameters()->fThickness;

    std::vector<GeometryObjectRef> sources;
    for (const GeometryObjectRef& pObject : pGeometry->vObjects) {
        if (!pObject->IsAttachment() && IsApplied(*pObject))
            sources.push_back(pObject);
    }
    SetProgressRange(0, 2 * static_cast<int>(sources.size()));
    std::vector<GeometryObjectRef> copies(sources.size());
    Utils::ForBlocks(sources.size(), 1, [&](size_t i, size_t) {
        StepProgress();
        const GeometryObjectRef pCopy = MakeCopy(*sources[i]);
        if (pCopy)
            pCopy->BuildMesh();
        if (!pCopy || !pCopy->GetMesh())
            return;
        // What can't be hollowed stays as it is.
        if (Mesh::GenerateHollow(*pCopy->GetMesh(), fThickness)) {
            pCopy->RebuildFromMesh();
            copies[i] = pCopy;
        } else {
            copies[i] = sources[i];
        }
        StepProgress();
    });
    SetSucceeded(std::find(copies.begin(), copies.end(), nullptr) == copies.end());
    for (size_t i = 0; IsSucceeded() && i < sources.size(); ++i) {
        if (copies[i] != sources[i])
            ReplaceLater(sources[i], copies[i]);
    }
    qDebug() << "All hollows in" << Utils::GetTickCount() - start;
}

} // namespace Kiru::Geometry

/*
 * Runs the hole search on one object in place. SetTarget must come before DoThreadJob: until then
 * the mode is -1 and nothing happens.
 */
#include "kiru/geometryjob/geometryjobmeshrepair.h"

namespace Kiru::Geometry
{

GeometryJobMeshRepair::GeometryJobMeshRepair(Geometry* pDocument, bool bWithoutLongest)
    : GeometryJob(pDocument), bSkipLongest(bWithoutLongest)
{
}

void GeometryJobMeshRepair::SetTarget(GeometryObject* pObject, int nWantedMode)
{
    pTarget = pObject;
    nMode = nWantedMode;
}

void GeometryJobMeshRepair::DoThreadJob()
{
    if (pGeometry && pTarget && nMode == SearchHoles)
        pTarget->SearchHoles(bSkipLongest);
}

} // namespace Kiru::Geometry

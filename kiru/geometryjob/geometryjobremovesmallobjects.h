#pragma once

#include "kiru/geometryjob/geometryjob.h"

namespace Kiru::Geometry
{

/// Leaves of each mesh the parts that have at least this many faces. Faces that touch, if only at one vertex,
/// are in the same part. A mesh that is smaller as a whole, as a tooth is, stays as it is.
class GeometryJobRemoveSmallObjects final : public GeometryJob
{
public:
    GeometryJobRemoveSmallObjects(Geometry* pDocument, uint32_t nMinimum);

    void DoThreadJob() override;

private:
    const uint32_t nMinimumFaces;
};

} // namespace Kiru::Geometry

#pragma once

#include "kiru/geometryjob/geometryjob.h"

namespace Kiru::Geometry
{

/// Makes a new object of those parts of a mesh that have at least this many faces. Faces that touch, if only
/// at one vertex, are in the same part.
class GeometryJobRemoveSmallObjects final : public GeometryJob
{
public:
    using GeometryJob::GeometryJob;

    void SetTarget(GeometryObject* pObject, uint32_t nFaces);
    void DoThreadJob() override;
    /// Once; null when there is nothing to remove, or nothing would be left.
    GeometryObjectRef TakeResult() { return std::move(pResult); }

private:
    GeometryObject* pTarget = nullptr;
    uint32_t nMinimumFaces = 20000;
    GeometryObjectRef pResult;
};

} // namespace Kiru::Geometry

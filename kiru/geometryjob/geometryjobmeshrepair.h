#pragma once

#include "kiru/geometryjob/geometryjob.h"

namespace Kiru::Geometry
{

/// Finds the holes of an object, as GeometryObject::SearchHoles does.
class GeometryJobMeshRepair final : public GeometryJob
{
public:
    static constexpr int SearchHoles = 1;

    GeometryJobMeshRepair(Geometry* pDocument, bool bWithoutLongest);

    /// Other modes do nothing.
    void SetTarget(GeometryObject* pObject, int nWantedMode);
    void DoThreadJob() override;

private:
    GeometryObject* pTarget = nullptr;
    int nMode = -1;
    bool bSkipLongest;
};

} // namespace Kiru::Geometry

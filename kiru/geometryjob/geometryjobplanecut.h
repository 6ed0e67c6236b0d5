#pragma once

#include "kiru/geometryjob/geometryjob.h"

namespace Kiru::Math
{
struct Plane;
}

namespace Kiru::Geometry
{

/// Cuts the models of the chosen jaws by the planes that the parameters of the cut give: both jaws by the red
/// one, the upper jaw by the blue and the lower jaw by the green one. All of them or, if one fails, none; one
/// undo step. A model that lies wholly on one side of a plane isn't cut by it.
class GeometryJobPlaneCut final : public GeometryJob
{
public:
    GeometryJobPlaneCut(Geometry* pDocument, bool bRed, bool bBlue, bool bGreen);

    void DoThreadJob() override;

    /// What is hollow has had its cut.
    bool bSpareHollow = false;
    /// True also when there was nothing to cut.
    bool bResult = false;

private:
    GeometryObjectRef Cut(const GeometryObjectRef& pObject, const Math::Plane& plane) const;
    GeometryObjectRef CutByAll(const GeometryObjectRef& pSource);

    bool bRedPlane;
    bool bBluePlane;
    bool bGreenPlane;
};

} // namespace Kiru::Geometry

#pragma once

#include "kiru/geometryjob/geometryjobwork.h"

namespace Kiru::Geometry
{

/// Cuts the models of the chosen jaws by the planes that the parameters of the cut give: both jaws by the red
/// one, the upper jaw by the blue and the lower jaw by the green one. A model that lies wholly on one side of
/// a plane isn't cut by it.
class GeometryJobPlaneCut final : public GeometryJobWork
{
public:
    GeometryJobPlaneCut(Geometry* pDocument, bool bRed, bool bBlue, bool bGreen);

    void DoThreadJob() override;

    /// Models whose base is finished are left alone.
    bool bSpareCut = false;
    /// True also when there was nothing to cut.
    bool bResult = false;

private:
    std::optional<ModelWork> ChooseWork(GeometryObject& model) override;
    void Complete(const GeometryObject& before, GeometryObject& result) override;

    bool bRedPlane;
    bool bBluePlane;
    bool bGreenPlane;
};

} // namespace Kiru::Geometry

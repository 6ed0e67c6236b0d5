#pragma once

#include "kiru/geometryjob/geometryjob.h"

namespace Kiru::Geometry
{

/// Drills a hole at each hole point of the models of the chosen jaws, so that resin can drain from them, and
/// forgets the points. One undo step; a model that can't be drilled stays as it is, with its points.
class GeometryJobHoles final : public GeometryJob
{
public:
    using GeometryJob::GeometryJob;

    void DoThreadJob() override;

    /// Each model is left in the case's folder as it is before the drilling, with the list of its vertices.
    bool bLeaveSnapshots = false;
    /// What is still closed after that gets filled: no resin may stay in it.
    bool bFillClosedCavities = false;

private:
    GeometryObjectRef Drill(const GeometryObjectRef& pSource) const;
    /// The model itself when it has none.
    static GeometryObjectRef FillCavities(const GeometryObjectRef& pModel);
};

} // namespace Kiru::Geometry

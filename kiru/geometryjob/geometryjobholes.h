#pragma once

#include "kiru/geometryjob/geometryjobwork.h"

namespace Kiru::Geometry
{

/// Drills a hole at each hole point of the models of the chosen jaws, so that resin can drain from them, and
/// forgets the points. They take the place of the drains that a model has.
class GeometryJobHoles final : public GeometryJobWork
{
public:
    using GeometryJobWork::GeometryJobWork;

    /// Places are found for all models, and what is still closed after that gets filled: no resin may stay in
    /// it. Otherwise each model is left in the case's folder as it is before the drilling, with the list of
    /// its vertices.
    bool bUnattended = false;

private:
    std::optional<ModelWork> ChooseWork(GeometryObject& model) override;
    void Complete(const GeometryObject& before, GeometryObject& result) override;
};

} // namespace Kiru::Geometry

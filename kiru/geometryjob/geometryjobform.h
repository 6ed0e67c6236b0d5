#pragma once

#include "kiru/geometryjob/geometryjobwork.h"

namespace Kiru::Geometry
{

/// Turns the scans on which three points were picked into models with walls and a base, and makes models
/// anew whose points have changed. Each is an undo step of its own, and the last one becomes the selected
/// object.
class GeometryJobForm final : public GeometryJobWork
{
public:
    using GeometryJobWork::GeometryJobWork;

    /// Not succeeded when a scan stayed as it was, with its points: it has no border, they don't say where
    /// the base goes, or what comes out is no solid.
    void DoThreadJob() override;

private:
    std::optional<ModelWork> ChooseWork(GeometryObject& model) override;
    void Finish() override;

    std::vector<std::pair<GeometryObjectRef, GeometryObjectRef>> forms;
};

} // namespace Kiru::Geometry

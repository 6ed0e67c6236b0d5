#pragma once

#include "kiru/geometryjob/geometryjob.h"

namespace Kiru::Geometry
{

/// Turns the scans on which three points were picked into models with walls and a base. Each is an undo step
/// of its own, and the last one becomes the selected object.
class GeometryJobForm final : public GeometryJob
{
public:
    using GeometryJob::GeometryJob;

    /// Not succeeded when a scan stayed as it was, with its points: it has no border, they don't say where
    /// the base goes, or what comes out is no solid.
    void DoThreadJob() override;

private:
    void Finish() override;

    std::vector<std::pair<GeometryObjectRef, GeometryObjectRef>> forms;
};

} // namespace Kiru::Geometry

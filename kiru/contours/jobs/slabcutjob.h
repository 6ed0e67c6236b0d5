#pragma once

#include "kiru/geometryjob/geometryjob.h"

namespace Kiru::Geometry
{

/// Parts what a scanner has joined, such as a wire from tooth to tooth: each object loses a slab of 0.05 mm
/// that covers the loop drawn on it. One undo step.
class SlabCutJob final : public GeometryJob
{
public:
    explicit SlabCutJob(Geometry* pDocument) : GeometryJob(pDocument) {}

    void DoThreadJob() override;
};

} // namespace Kiru::Geometry

#pragma once

#include "kiru/geometryjob/geometryjob.h"

namespace Kiru::Geometry
{

/// Replaces every object, whichever jaws are chosen, by one with fewer triangles: all in one undo step, or
/// none. Attachments stay as they are, and go over to the new tooth.
class GeometryJobOptimize : public GeometryJob
{
public:
    using GeometryJob::GeometryJob;

    void DoThreadJob() override;

    /// Of all objects together.
    uint32_t nFacesBefore = 0;
    uint32_t nFacesAfter = 0;
};

} // namespace Kiru::Geometry

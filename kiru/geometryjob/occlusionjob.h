#pragma once

#include "kiru/geometryjob/geometryjob.h"

namespace Kiru::Geometry
{

struct OcclusionModel;

/// The vertices of the object where they are seen.
OcclusionModel GetWorldModel(const GeometryObject& object);

/// Measures how far each vertex of the case is from the nearest other object, where they stand in the world.
/// The result is the alpha of the vertices' colours: millimetres up to 1.5, negative where the objects
/// penetrate each other, 10 where nothing is near. Nothing is drawn anew: that is for whoever makes colours
/// of it.
class OcclusionJob final : public GeometryJob
{
public:
    using GeometryJob::GeometryJob;

    void DoThreadJob() override;
};

} // namespace Kiru::Geometry

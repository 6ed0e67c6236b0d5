#pragma once

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/math/planes.h"

#include <QString>

#include <optional>
#include <vector>

namespace Kiru::Geometry
{
class Text3D;
}

namespace Kiru::Aligners
{

/// A mesh in its place at one stage, in the frame of the document.
struct StagePart {
    Geometry::GeometryObjectRef pMesh;
    Math::Matrix place;
    bool bAttachment = false;
};

/// All that one stage model is made of, so that making it asks nothing of the case.
struct StageRecipe {
    /// With their bumps. Neighbours that follow each other are united sooner.
    std::vector<StagePart> teeth;
    std::vector<StagePart> recesses;
    /// One, or none.
    std::vector<StagePart> gingiva;
    /// Looks to the side that goes.
    std::optional<Math::Plane> cut;
    std::shared_ptr<Geometry::Text3D> pLabel;
    /// A model with an open border is a failure.
    bool bClosed = false;
};

/// The gingiva of a jaw that is cut, for all of its stages: without most of what the plane takes, which
/// nobody has to walk then, and without flaps of cheek that reach up to the cusps, over which no aligner can
/// be formed.
StagePart TrimGingiva(const StageRecipe& recipe);
/// A new object in no case. Null when a part can't be joined, or would break off; failure then says which, in
/// the user's words. Several may be made at once.
Geometry::GeometryObjectRef MergeStage(const StageRecipe& recipe, QString& failure);
/// No edge lacks a face on one side.
bool IsClosed(const Geometry::GeometryObject& object);

} // namespace Kiru::Aligners

#pragma once

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/math/planes.h"
#include "kiru/surface/lastlook.h"

#include <QString>

#include <map>
#include <optional>
#include <vector>

namespace Kiru::Geometry
{
class SolidCells;
class Text3D;
} // namespace Kiru::Geometry

namespace Kiru::Aligners
{

/// A mesh in its place at one stage, in the frame of the document.
struct StagePart {
    Geometry::GeometryObjectRef pMesh;
    Math::Matrix place;
    bool bAttachment = false;
    /// Null unless the mesh is a clean solid that takes part in several stages.
    std::shared_ptr<const Geometry::SolidCells> pCells = {};
    /// Of a tooth: its quadrant from 1 on, and its place in that. Zero where nobody knows it.
    uint32_t nFdiNumber = 0;
};

/// All that one stage model is made of, so that making it asks nothing of the case.
struct StageRecipe {
    std::wstring name;
    /// With their bumps. Neighbours that follow each other are united sooner.
    std::vector<StagePart> teeth;
    std::vector<StagePart> recesses;
    /// One, or none.
    std::vector<StagePart> gingiva;
    /// Before the plane has cut it.
    std::vector<StagePart> wholeGingiva;
    /// Where the teeth of this stage take the whole one, which is cut after that. Nowhere when it is empty.
    std::map<uint32_t, Math::Matrix> pulls;
    std::shared_ptr<const Geometry::VertexWeights> pPulled;
    /// Looks to the side that goes.
    std::optional<Math::Plane> cut;
    /// Nobody has cut the base off: the plane only tells where it begins.
    bool bKeepsBase = false;
    std::shared_ptr<Geometry::Text3D> pLabel;
    /// What the model has to show; null for one that may be open.
    std::shared_ptr<const Geometry::ScanRecord> pCrowns;
};

/// As it was before a plane cut it. A tooth moves, so where it was cut in the case isn't where a stage cuts
/// it.
Geometry::GeometryObjectRef GetUncut(Geometry::GeometryObject& object);
/// For a mesh that is a clean solid, unless it has them.
void AddCells(StagePart& part);
/// The gingiva of a jaw as the plane leaves it. Failure says why there is none.
StagePart CutGingiva(const StageRecipe& recipe, QString& failure);
/// A new object in no case, without normals and box. Null when a part can't be joined, or would break off;
/// failure then says which, in the user's words. Several may be made at once. With pCovered, returns the
/// numbers of the teeth of which one side has gone into what nobody has cut out.
Geometry::GeometryObjectRef MergeStage(const StageRecipe& recipe, QString& failure,
                                       std::vector<uint32_t>* pCovered = nullptr);
/// No edge lacks a face on one side.
bool IsClosed(const Geometry::GeometryObject& object);

} // namespace Kiru::Aligners

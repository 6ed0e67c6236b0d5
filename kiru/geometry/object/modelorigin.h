#pragma once

#include "kiru/math/matrix.h"
#include "kiru/math/planes.h"
#include "kiru/utils/ref.h"

#include <optional>
#include <string>
#include <variant>
#include <vector>

/// What the program has done to a model, one work after the other, so that nobody has to guess it from the
/// mesh. A work says all that it needs to be done again; its places are those of the mesh that it found.
namespace Kiru::Geometry
{

class GeometryObject;

/// A change by hand, or one that nobody has described: it can't be done again.
struct OtherWork {
    /// What was found wrong with it, in the user's words and a line for each.
    std::wstring faults{};
};
/// The model came closed from a file.
struct GivenWork {
    bool bHollow = false;
    /// Letters, or something like them, are cut into its base.
    bool bLabelled = false;
    /// It stands on a flat base.
    bool bBased = false;
};
/// The scan got walls and a base: by the three points of its form or, without them, by the planes of a
/// diagnostic model.
struct BaseWork {
    std::vector<Math::Point> points;
    /// From where the scan stands to where it got the base, or to where that was moved since.
    Math::Matrix way{};
    /// What was found wrong with a diagnostic one, in the user's words and a line for each.
    std::wstring faults{};
    /// Of gum whose teeth were cut out: where the walls of its plaster had begun, if it was of that. The base
    /// leaves their edge, but not the walls that would tell it.
    std::vector<Math::Point> plasterEdge{};
};
/// What lay beyond these planes went.
struct PlaneWork {
    std::vector<Math::Plane> planes;
};
struct HollowWork {
    float fWall = 0;
    /// It may stay solid where there is no room for a cavity; once it is done, it has.
    bool bStaysSolid = false;
};
struct DrainWork {
    std::vector<Math::Point> places;
    float fRadius = 0;
    float fHeight = 0;
    /// A cavity that none of them opens is filled.
    bool bFillsCavities = false;
    /// One came out at another side of the model than its base.
    bool bOpensSide = false;
    /// A cavity is open by a slit at the rim of a hole that has room elsewhere.
    bool bOpensSlit = false;
};
struct LabelWork {
    std::wstring text;
    /// In points of the font.
    float fSize = 0;
    float fDepth = 0;
    Math::Matrix frame;
    Math::Point place;
    /// Its letters came through the wall.
    bool bOpensWall = false;
    /// Some of them had no base below them.
    bool bBesideBase = false;
};

/// It is a transfer wafer, made for the teeth.
struct WaferWork {
    float fThickness = 0;
};

/// Files hold the number of the kind: new ones come last.
using ModelWork =
    std::variant<OtherWork, GivenWork, BaseWork, PlaneWork, HollowWork, DrainWork, LabelWork, WaferWork>;

/// The last work that was done to a model, and the model that it found, which knows its own origin. That is
/// the one which undo keeps, and no copy. Of a reopened case it may have no mesh: then it can be made again
/// from its own origin.
struct ModelOrigin {
    ModelWork work;
    /// Null for a given model. FindMeshBefore gives it with its mesh.
    Utils::Ref<GeometryObject> pBefore;
    /// How the model was moved since the work.
    Math::Matrix way;
};

/// Notes what has made the model of the other one.
void SetOrigin(GeometryObject& model, ModelWork work, const Utils::Ref<GeometryObject>& pBefore);
/// After the model's mesh was moved by the matrix.
void MoveOrigin(GeometryObject& model, const Math::Matrix& matrix);
/// Null at the scan, and where the model came from a file.
const ModelOrigin* GetOriginBefore(const ModelOrigin& origin);

/// Null where the model has no mesh. One that undo has packed is unpacked.
GeometryObject* FindMeshBefore(const ModelOrigin& origin);
/// For a model that has given way to another one: packs it, and what only it was made from.
void PackFormer(GeometryObject& former, GeometryObject& present);
/// The model as its file gave it, or the earliest that the case still has.
GeometryObject& FindFirst(GeometryObject& model);

/// Whether it does more than shift.
bool IsTurn(const Math::Matrix& way);

/// The work with its places moved.
void MoveWork(ModelWork& work, const Math::Matrix& way);
/// The latest work of a kind, which is its place in ModelWork.
std::optional<ModelWork> FindWorkOfKind(const GeometryObject& model, size_t nKind);

/// The latest work of this kind that was done to the model, with its places where the model stands now:
///     if (const auto hollow = FindWork<HollowWork>(model))
template <typename Work>
std::optional<Work> FindWork(const GeometryObject& model)
{
    const auto work = FindWorkOfKind(model, ModelWork(Work()).index());
    return work ? std::optional(std::get<Work>(*work)) : std::nullopt;
}

/// The scan that a model was made from, and the way from there to the model as it stands now.
struct ModelScan {
    /// Null when the model came closed from a file.
    Utils::Ref<GeometryObject> pScan;
    Math::Matrix way;
};
ModelScan FindScan(const GeometryObject& model);

/// How the model was moved since it got its base, or planes that gave it a new one; nothing without any.
std::optional<Math::Matrix> FindWaySinceBase(const GeometryObject& model);

} // namespace Kiru::Geometry

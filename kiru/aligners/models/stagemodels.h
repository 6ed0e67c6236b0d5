#pragma once

#include "kiru/surface/baremesh.h"
#include "kiru/utils/ref.h"

namespace Kiru::Geometry
{
class Geometry;
class GeometryObject;
} // namespace Kiru::Geometry

/// The merged models of the stages. They are objects of the case, but only those in the preview list are
/// seen.
namespace Kiru::Aligners
{

/// As many as a jaw has type codes for.
inline constexpr uint32_t MostStageModels = 256;

constexpr uint32_t GetStageModelCode(bool bUpper, uint32_t nModel)
{
    return (bUpper ? 0x1D00 : 0x13100) + nModel;
}
constexpr bool IsStageModel(int code)
{
    const auto first = static_cast<uint32_t>(code) & ~(MostStageModels - 1);
    return first == GetStageModelCode(true, 0) || first == GetStageModelCode(false, 0);
}

/// What a model is kept as: forty of them with all that is drawn would fill the memory.
struct StageMesh {
    explicit StageMesh(const Geometry::GeometryObject& model);

    Geometry::BareMesh mesh;
    /// For each face whether it is drawn round.
    std::vector<bool> smooth;
    /// The FDI numbers of those of which one side has gone into what nobody has cut out.
    std::vector<uint32_t> coveredTeeth;
};

/// In the order of their stages. Those that aren't shown have no mesh.
std::vector<Geometry::GeometryObject*> GetStageModels(const Geometry::Geometry& document, bool bUpper);
/// The same with its mesh, but no normals, beside the case.
Utils::Ref<Geometry::GeometryObject> OpenStageModel(const Geometry::GeometryObject& model);
/// No undo step.
void RemoveStageModels(Geometry::Geometry& document, bool bUpper);
/// The views show the models with these codes and nothing else; without codes, the case. No undo step. A
/// model that leaves the list is another object afterwards.
void SetPreviewList(Geometry::Geometry& document, std::vector<uint32_t> codes);
bool IsHiddenByPreview(const Geometry::Geometry& document, int code);

} // namespace Kiru::Aligners

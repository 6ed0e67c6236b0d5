#pragma once

#include "kiru/aligners/models/stagemerge.h"

/// Whether a stage model is what its teeth have promised.
namespace Kiru::Aligners
{

/// The crowns of a jaw, for all of its stages: each place in the frame of its own mesh, numbered as the teeth
/// of the recipe, which tells where they stand first. After them come those that nobody has cut out, in the
/// frame of the gum.
std::shared_ptr<const Geometry::ScanRecord> RecordCrowns(const StageRecipe& first,
                                                         const Math::Vector& toRoots,
                                                         std::span<const Geometry::ScanPlace> uncut = {});
/// What the user reads of a tooth that has no hold in the model, or next to none.
QString DescribeBreakOff(const StagePart& tooth, const StageRecipe& recipe);
/// The worst fault, in the user's words, and what to do about it; empty for a good model. With pCovered,
/// returns the numbers of the teeth of which one side has gone into what nobody has cut out.
QString DescribeStageFault(const Geometry::GeometryObject& model, const StageRecipe& recipe, bool bKnownSolid,
                           std::vector<uint32_t>* pCovered = nullptr);

} // namespace Kiru::Aligners

#pragma once

#include "kiru/aligners/models/stagemerge.h"

namespace Kiru::Aligners
{

/// In millimetres. What lies so much lower than the last tooth doesn't sink with it, and may be a tooth.
inline constexpr float LowBehindTooth = 1;

/// What is certain of the crowns that nobody has cut out, in the frame of the gum, and numbered after the
/// teeth of the recipe, which stand where they grew.
std::vector<Geometry::ScanPlace> FindUncutCrowns(const StageRecipe& recipe, const Math::Vector& toRoots);
/// All that is seen of these teeth from the other jaw, also where they are worn, in the frame of the gum, and
/// numbered from 1 on.
std::vector<Geometry::ScanPlace> FindUncutTops(const StageRecipe& recipe, const Math::Vector& toRoots);
/// The numbers of teeth that were cut out.
struct TeethAtGum {
    /// Something rises above them in the model: gum, cheek, or a tooth that nobody has cut out.
    std::vector<uint32_t> below;
    /// Next to them stands one that nobody has cut out, and gum or cheek rises above that.
    std::vector<uint32_t> besideUncut;
    /// The last ones, behind which something stands that would sink with them like gum, but may be a tooth.
    std::vector<uint32_t> beforeDoubt;
};
/// They stand where they grew.
TeethAtGum FindTeethAtGum(const StageRecipe& recipe, const Math::Vector& toRoots);
/// The gum that a foil meets, trimmed as a technician does it: along a smooth line a few millimetres outside
/// the teeth. What rises again within it belongs to cheek, lip or tongue, and goes with all that hangs on the
/// rest by a thread. The teeth stand where they grew. With pUncut, adds what FindUncutCrowns returns.
Geometry::GeometryObjectRef CutGumAround(const StageRecipe& recipe, const Math::Vector& toRoots,
                                         std::vector<Geometry::ScanPlace>* pUncut = nullptr);

} // namespace Kiru::Aligners

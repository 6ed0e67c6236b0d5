#pragma once

#include "kiru/surface/jawstance.h"

#include <optional>

namespace Kiru::Geometry
{

struct RidgeStance {
    JawStance stance;
    /// Of the ridge on an arch.
    double fMisfit;
    /// It goes from one end of a jaw to the other.
    bool bWhole;
    /// Much of it isn't there, but the gum on both sides.
    bool bOpenAtCrest;
};

/// How a whole jaw stands that has no teeth, or too few to tell: its ridge lies in one plane, and bends as an
/// arch does. Nothing for a part of a jaw, and for what isn't open towards its base, but for the walls of
/// plaster. The relief keeps it.
std::optional<JawStance> FindStanceOfRidge(const Relief& relief);
/// Behind the teeth that it had, a lower one rises.
std::optional<JawStance> FindStanceOfRidge(const Relief& relief, bool bUpper);
/// Such a ridge tells how the jaw stands as well with a few teeth on it as without. What was scanned of half
/// a jaw may tell it wrongly.
bool HasWholeRidge(const Relief& relief);
/// Whether anything rises from an upright scan as the ridge of a whole jaw does. A table or the outside of an
/// impression may be as wide, but has none.
bool HasRidge(const Relief& relief, bool bUpper);
/// The same question for a closed body without teeth, which tells no stance since it opens to no side: a cube
/// or a printed part. It is seen as it stands. False for what may be a part of a jaw.
bool IsClosedWithoutRidge(const Relief& relief, bool bUpper);
/// Whether the surface is open where the teeth should stand, with gum on both sides, however the jaw stands.
bool HasTeethCutOut(const Relief& relief);
/// As the die of a single tooth, which may be smooth and tell nothing.
bool IsAsSmallAsDie(const Relief& relief);

} // namespace Kiru::Geometry

#pragma once

#include "kiru/math/matrix.h"
#include "kiru/surface/jawstance.h"

#include <optional>
#include <span>
#include <vector>

namespace Kiru::Geometry
{

class GeometryObject;

/// In degrees. From here on nobody should work on a jaw.
inline constexpr float TiltedTooFar = 12;
/// On its own base, a model that is off by more stands on an edge.
inline constexpr float OffBase = 0.25f;

/// In degrees.
float GetAngle(const Math::Vector& a, const Math::Vector& b);
/// In degrees, how far the cusps look away from a direction, beyond what is uncertain along their row and
/// across it. The teeth of a part that was scanned by itself may all lean, and only a long row of them tells
/// the way along it. Else a share of the tilt counts where that is more: so little that an upright one hardly
/// ever reaches what is too far. Up to there its models come out right.
float GetTilt(const JawStance& stance, const Math::Vector& direction);
/// Its directions; the middle of its cusps stays.
void Turn(JawStance& stance, const Math::Matrix& way);

/// An upper and a lower one.
bool ArePair(std::span<const GeometryObject* const> jaws);
bool AreWhole(std::span<const std::optional<JawStance>> stances);
/// How jaws stand. A model tells less than the scan that it was made from, and a base that it got askew is no
/// measure for the next one. Two in their bite are one piece, however their own planes rise to the back. Jaws
/// that are still being moved are each on its way.
std::vector<std::optional<JawStance>> FindStances(std::span<const GeometryObject* const> jaws,
                                                  std::span<const Math::Matrix> moves = {});
/// As the upper one of two jaws stands, when both came in one frame. Their bite would be lost if each went
/// its own way. Of a toothless jaw, the other one knows.
std::optional<JawStance> FindSharedStance(std::span<const GeometryObject* const> jaws,
                                          std::span<const std::optional<JawStance>> stances);
/// Of two whole arches that aren't parallel one is tilted for certain: that which is clearly less upright.
/// Where neither is, nobody knows.
const GeometryObject* FindLessUpright(std::span<const GeometryObject* const> jaws,
                                      std::span<const std::optional<JawStance>> stances);
/// Of two upright jaws with teeth. They may be as far open as they like where only their places on a plate
/// matter.
bool AreOutOfBite(std::span<const GeometryObject* const> jaws,
                  std::span<const std::optional<JawStance>> stances, bool bMayBeOpen = false);

} // namespace Kiru::Geometry

#pragma once

#include "kiru/math/matrix.h"
#include "kiru/surface/jawstance.h"

#include <QStringList>

#include <array>
#include <optional>
#include <span>
#include <vector>

namespace Kiru::Geometry
{

class GeometryObject;

/// What the three rotation fields of the positioning step do, in degrees. Their axes have the names of the
/// laboratory, not those of the model.
Math::Matrix MakeTurn(const std::array<float, 3>& angles);

/// The angles that bring a jaw upright, its front to the front: the simplest ones that do. All are 0 for one
/// that is hardly off.
std::array<float, 3> FindTurn(const JawStance& stance, bool bUpper);

/// What to say of jaws that have to be turned, in the user's words.
struct Turns {
    /// Of jaws that nobody should work on.
    QStringList tooFar;
    /// Of others.
    QStringList tilted;
    bool bFrontKnown = true;
    /// They ask already whether a scan is that of the other jaw.
    bool bJawAsked = false;
};
/// Without fronts, a jaw may face anywhere. Of jaws that are still being turned, each on its way, the angles
/// are those that the fields have to hold.
Turns DescribeTurns(std::span<const GeometryObject* const> jaws,
                    std::vector<std::optional<JawStance>> stances, bool bFronts, bool bOnBases,
                    std::span<const Math::Matrix> ways = {});
/// Else a base shows what it is off, but the jaw can be worked on.
bool IsTooFarOff(const JawStance& stance, bool bUpper);

/// The first jaw whose teeth look so far beside the upright that no level base fits it, wherever its front
/// is. Null when there is none, or no teeth that tell. Those that are still being moved are judged as
/// they are seen, each on its way.
const GeometryObject* FindTiltedJaw(std::span<const GeometryObject* const> jaws,
                                    std::span<const Math::Matrix> ways = {});

/// How finished models stand askew on their bases, or scans would on those that they are to get, and how to
/// turn them. Those that know their scan are judged by it, and others by their own teeth.
QStringList DescribeLean(std::span<const GeometryObject* const> models, bool bOnBases);

} // namespace Kiru::Geometry

#pragma once

#include "kiru/math/matrix.h"
#include "kiru/surface/jawstance.h"

#include <QStringList>

#include <array>
#include <span>
#include <string>

namespace Kiru::Geometry
{

class GeometryObject;

/// What the three rotation fields of the positioning step do, in degrees. Their axes have the names of the
/// laboratory, not those of the model.
Math::Matrix MakeTurn(const std::array<float, 3>& angles);

/// The angles that bring a jaw upright, its front to the front: the simplest ones that do. All are 0 for one
/// that is hardly off.
std::array<float, 3> FindTurn(const JawStance& stance, bool bUpper);

/// What there is to say about how jaws stand. All are empty when they stand well, or have no teeth that
/// tell.
struct StanceWords {
    /// How jaws lie that nobody should work on, and how each has to be turned, or both as one; or that they
    /// aren't in millimetres or are exchanged, or that one scan holds both jaws or was loaded as both.
    std::wstring wrong = {};
    /// A turn is all that they need.
    bool bToBeTurned = false;
    /// How others would stand askew on their bases, while they can still be turned.
    std::wstring tilted = {};
    /// What to look at once a base is there: the teeth don't tell where it has to point, as two molars don't,
    /// or the jaws aren't in their bite, or one of them looks like the other jaw.
    std::wstring doubt = {};
};
/// Jaws that are still being moved are judged as they are seen, each on its way; their doubts aren't.
StanceWords DescribeStance(std::span<const GeometryObject* const> jaws,
                           std::span<const Math::Matrix> ways = {});

/// The other jaw is in the same scan, in its bite or beside this one.
bool HoldsOtherJaw(const GeometryObject& scan);

/// One scan was loaded as both jaws, wherever each of them was moved since.
bool AreOfOneScan(std::span<const GeometryObject* const> jaws);

/// The first jaw whose teeth look so far beside the upright that no level base fits it, wherever its front
/// is. Null when there is none, or no teeth that tell. Those that are still being moved as above.
const GeometryObject* FindTiltedJaw(std::span<const GeometryObject* const> jaws,
                                    std::span<const Math::Matrix> ways = {});

/// How finished models stand askew on their bases, or scans would on those that they are to get, and how to
/// turn them. Those that know their scan are judged by it, and others by their own teeth.
QStringList DescribeLean(std::span<const GeometryObject* const> models, bool bOnBases);

/// One back plane has cut both models, and one of them reaches far behind its scan, since the jaws aren't in
/// their bite.
QStringList DescribeEmptyPlate(std::span<const GeometryObject* const> models);

/// By their shapes, the scans of two jaws were loaded as each other, or one as the other jaw. It doesn't
/// matter how they stand.
QStringList DescribeExchange(std::span<const GeometryObject* const> scans);

/// In degrees, how far a model was turned since it got its base, which doesn't fit it any more. 0 where that
/// does no harm.
float GetTurnSinceBase(const GeometryObject& model);

/// That models were turned since they got their bases, and what to do about it.
QStringList DescribeTurnsSinceBase(std::span<const GeometryObject* const> models);

/// The same and, where none was turned, that two jaws were moved against each other since.
QStringList DescribeMovesSinceBase(std::span<const GeometryObject* const> models);

} // namespace Kiru::Geometry

#pragma once

#include "kiru/math/matrix.h"

#include <QStringList>

#include <span>
#include <string>

namespace Kiru::Geometry
{

class GeometryObject;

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
    /// Bases that reach from one to the other are no better than their bite.
    bool bOutOfBite = false;
};
/// Jaws that are still being moved are judged as they are seen, each on its way; their doubts aren't.
StanceWords DescribeStance(std::span<const GeometryObject* const> jaws,
                           std::span<const Math::Matrix> ways = {});

/// The other jaw is in the same scan, in its bite or beside this one.
bool HoldsOtherJaw(const GeometryObject& scan);

/// One scan was loaded as both jaws, wherever each of them was moved since.
bool AreOfOneScan(std::span<const GeometryObject* const> jaws);

/// Teeth and gum that were cut out of one aren't.
bool IsJawModel(const GeometryObject& object);
/// Whether one is there only as its teeth and gum.
bool IsJawCutOut(std::span<const GeometryObject* const> objects, bool bUpper);
QString SayThatTeethAreCutOut();
/// That a jaw is, in the user's words. Empty where none is.
QString DescribeCutOutTeeth(std::span<const GeometryObject* const> objects);
/// Why no model can be made of these scans, however good their border is, in the user's words. Empty for good
/// ones.
QString DescribeWrongScans(std::span<const GeometryObject* const> scans);
/// Which of them have teeth in several pieces, in the user's words. Empty where none has, and for closed
/// models.
QString DescribeLooseTeeth(std::span<const GeometryObject* const> scans);

} // namespace Kiru::Geometry

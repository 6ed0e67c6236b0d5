#pragma once

#include "kiru/geometryjob/wrongscans.h"

#include <QStringList>

#include <cstdint>
#include <optional>
#include <vector>

namespace Kiru::Geometry
{
class Geometry;
}

/// The level planes, one for each jaw, that give the models of aligner stages their bases.
namespace Kiru::Aligners
{

/// So far from the middle of the jaw lies the usual place of a label: a horseshoe is empty in the middle.
inline constexpr float LabelTowardsIncisors = 13;

/// How the jaws of a set-up stand, told by what is seen of their teeth and gum, as of scans. Wrong are those
/// that no level base fits, and in doubt those that seem to be exchanged.
Geometry::StanceWords DescribeSetUpStance(const Geometry::Geometry& document);

/// The height in the world at which the plane leaves the crowns whole, and a base on which a label has room.
/// Nothing for a jaw without separate teeth.
std::optional<float> ProposeMergeHeight(const Geometry::Geometry& document, bool bUpper);

/// What the user reads where gum stays that is higher than the teeth beside it, or a tooth that nobody has
/// cut out, once it is trimmed above the planes; and where what sinks with its neighbour may be a
/// tooth.
QStringList DescribeDoubtfulGum(const Geometry::Geometry& document);

struct MergeCutCheck {
    /// There would be no base at all.
    bool bMissesGum = false;
    /// The indices, from 0 to 31, of those whose crowns are cut, and wouldn't be nearer to the base.
    std::vector<uint32_t> teeth;

    bool IsGood() const { return !bMissesGum && teeth.empty(); }
};
/// What the jaw's plane does at its present height. A jaw without a plane or without gum is good.
MergeCutCheck CheckMergePlane(const Geometry::Geometry& document, bool bUpper);
/// What the user reads of planes that go through crowns; empty when they don't.
QString DescribeCutCrowns(const Geometry::Geometry& document);

} // namespace Kiru::Aligners

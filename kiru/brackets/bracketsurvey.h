#pragma once

#include <cstdint>
#include <span>
#include <vector>

class QString;

namespace Kiru::Geometry
{
class Geometry;
}

namespace Kiru::Brackets
{

/// The slots of the brackets that are set, by what can be done with them.
struct BracketSurvey {
    explicit BracketSurvey(const Geometry::Geometry& document);

    bool IsEmpty() const { return placed.empty() && unplaced.empty() && foreign.empty(); }

    std::vector<uint32_t> placed;
    /// Those of them that nobody has accepted.
    std::vector<uint32_t> unaccepted;
    /// They have found no place on their tooth, or the tooth isn't there.
    std::vector<uint32_t> unplaced;
    /// The catalogue doesn't have them.
    std::vector<uint32_t> foreign;
};

/// The numbers of the teeth, ascending and each once, as in "11, 12, 35".
QString ListTeeth(std::span<const uint32_t> teeth);

} // namespace Kiru::Brackets

#pragma once

#include "kiru/brackets/bracket.h"

namespace Kiru::Brackets
{

/// An articulated bracket: a head on a first molar, and an arm that is hinged to it.
class Motion : public Bracket
{
public:
    Motion(Geometry::Geometry* pDocument, uint32_t nToothIndex, uint32_t nTork);

    static bool IsFirstMolarIndex(uint32_t nToothIndex) { return nToothIndex < 32 && nToothIndex % 8 == 5; }

    /// A study file has said more of it than the bracket of its tooth does; the next one has to as well.
    bool bHasOwnChunk = false;
};

} // namespace Kiru::Brackets

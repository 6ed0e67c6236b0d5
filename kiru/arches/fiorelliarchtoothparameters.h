#pragma once

#include "kiru/arches/toothrow.h"
#include "kiru/math/matrix.h"

#include <array>

namespace Kiru::Arches
{

/// The room that each tooth of a jaw takes on its arch beside its width. An index that is no tooth's reads 0
/// and writes nothing.
struct FiorelliArchToothParameters {
    struct Entry {
        /// Added to the tooth's length at its two sides; what is stripped off is negative.
        float fStripping1 = 0;
        float fStripping2 = 0;
        /// Left free towards the midline.
        float fGap = 0;
    };

    float GetStripping1(uint32_t id) const { return Get(id).fStripping1; }
    float GetStripping2(uint32_t id) const { return Get(id).fStripping2; }
    float GetGap(uint32_t id) const { return Get(id).fGap; }
    void SetStripping1(uint32_t id, float fValue) { Set(id, &Entry::fStripping1, fValue); }
    void SetStripping2(uint32_t id, float fValue) { Set(id, &Entry::fStripping2, fValue); }
    void SetGap(uint32_t id, float fValue) { Set(id, &Entry::fGap, fValue); }
    /// The sides are 1 and 2.
    float GetStripping(uint32_t id, int nSide) const;
    void SetStripping(uint32_t id, int nSide, float fValue);
    ToothRoom GetRoom(uint32_t id) const { return {GetGap(id), GetStripping1(id) + GetStripping2(id)}; }

    JawSides sides;
    /// The left side from the midline outwards, then the right one.
    std::array<Entry, 2 * TeethOfSide> entries{};

private:
    Entry Get(uint32_t id) const;
    void Set(uint32_t id, float Entry::*pValue, float fValue);
};

// On an arch, a tooth of this jaw is marked and picked by the middle between its inner and outer point. These
// are in the world.
uint32_t PickBracketOnRecord(const FiorelliArchToothParameters& record, const Geometry::Geometry& document,
                             float x, float y, const Math::Matrix& view);
void DrawBracketMarkers(const FiorelliArchToothParameters& record, const Geometry::Geometry& document,
                        float alpha);

} // namespace Kiru::Arches

#pragma once

#include "kiru/math/points.h"

#include <cstdint>
#include <map>
#include <utility>
#include <vector>

namespace Kiru::Math
{
struct Matrix;
}

namespace Kiru::Geometry
{

class Geometry;
class GeometryObject;

/// Two teeth, by their type codes.
using ToothPair = std::pair<uint32_t, uint32_t>;

/// How deep teeth reach into each other, at an aligner stage or in a named position; the lower code of a pair
/// first.
struct ToothDistances {
    uint32_t nRow = 0;
    std::map<ToothPair, float> mapDistances;

    ToothDistances() = default;
    explicit ToothDistances(uint32_t nNumber) : nRow(nNumber) {}
};

/// Where neighbouring teeth touch or nearly do, which is where the technician takes material off between
/// them.
class ToothStripping
{
public:
    struct Contact {
        /// In the world.
        Math::Point ptPosition;
        /// Negative for an overlap.
        float fGap;
    };

    void Clear();
    /// For both jaws, as the teeth are now. Teeth on both sides of a gap in the row are neighbours.
    void Calculate(const Geometry& document);
    /// Each tooth in the place given with it. The gap is the largest float when the ends of a tooth aren't
    /// known.
    static Contact CalculateContact(const Geometry& document, const GeometryObject* pFirst,
                                    const Math::Matrix& firstPlace, const GeometryObject* pSecond,
                                    const Math::Matrix& secondPlace);

    std::vector<Contact> vContacts;
    /// Which of them belongs to two teeth, the first of the two on the way along the arch first.
    std::map<ToothPair, uint32_t> mapContacts;
    std::vector<ToothDistances> vStageDistances;
    std::vector<ToothDistances> vPositionDistances;

private:
    /// From the last tooth on the patient's left to the last on the right.
    void CalculateArch(const Geometry& document, uint32_t nIndex);
};

} // namespace Kiru::Geometry

#pragma once

#include "kiru/math/boundingbox.h"
#include "kiru/math/points.h"

#include <array>
#include <cstdint>
#include <functional>
#include <optional>
#include <span>
#include <vector>

namespace Kiru::Measurements
{

/// A tooth whose width is marked, in the world.
struct MarkedTooth {
    Math::Point GetMiddle() const { return (width[0] + width[1]) / 2; }
    float GetWidth() const { return width[0].Distance(width[1]); }
    /// How far the point is from the middle, along the width, whose ends are at a half.
    float GetShareFromMiddle(const Math::Point& p) const;

    /// Its index.
    uint32_t nTooth = 0;
    std::array<Math::Point, 2> width;
    /// From the outer gum line to the inner one; none until all are marked.
    std::vector<Math::Point> anatomical{};
};

/// What speaks against the marks of a tooth. Rare teeth are like that, so the user has the last word.
struct MarkDoubt {
    enum Kind {
        /// Its gum points lie on the crown.
        GumOnCrown,
        /// An anatomical point lies on a neighbour, or they were marked in another order.
        MisplacedPoint,
        /// An end of its width lies beside the crown.
        WidthOnGum,
        /// These concern another tooth too: both are marked on one crown, they stand the wrong way round, or
        /// one more has room between them.
        SharedCrown,
        WrongOrder,
        LeftOutTooth,
        /// On the other half of the jaw.
        WrongSide,
        /// By the crowns, it is where the other tooth should be.
        OtherTooth,
        /// For its kind, as wide as the others are.
        TooWide,
        TooNarrow,
        /// An end of its width lies before its side, as on the chewing surface, and its crown goes on there.
        WiderThanMarked,
    };

    Kind kind;
    /// Or the number of a measurement across the arch.
    uint32_t nTooth;
    uint32_t nOther;
};

/// How large the teeth are, where 1 is usual.
float GetSizeOfTeeth(std::span<const MarkedTooth> teeth);

/// Whether a jaw reaches higher than a point, seen from its gum, within the radius around it. All in the
/// world.
using JawReach = std::function<bool(const Math::Point&, float)>;

/// Of the teeth of one jaw, which lies around this point. A jaw that is cut into teeth reaches nowhere.
std::vector<MarkDoubt> FindMarkDoubts(std::span<const MarkedTooth> teeth, const Math::Point& middleOfJaw,
                                      const JawReach& isReached);

/// Among the teeth of its jaw, itself included.
bool HasMisplacedPoint(const MarkedTooth& tooth, std::span<const MarkedTooth> teeth);

/// An end of its width lies far below its contact, on the gum. Told when its other points are marked.
bool HasWidthOnGum(const MarkedTooth& tooth);

/// For an end of a measurement across the arch: on a neighbour, on the gum or on the base.
bool LiesBeside(const MarkedTooth& tooth, const Math::Point& end);

/// Of a jaw, as far as they can be told.
struct CrownPlaces {
    Math::BoundingBox extent;
    /// On the biting edges; there may be none.
    std::vector<Math::Point> places;
    /// Where the middle of each tooth lies, from the patient's right to the left, if none is missing. Known
    /// of a whole arch.
    std::optional<std::array<Math::Point, 16>> teeth{};
};

/// A bit of the surface that lies in a groove.
struct GroovePlace {
    Math::Point place;
    float fDepth;
};
/// Finds the teeth of a whole arch by the grooves between them.
void FindTeeth(bool bUpper, std::span<const GroovePlace> grooves, CrownPlaces& crowns);

/// So far below the biting edges that it can't be on a tooth.
bool LiesBelow(const CrownPlaces& crowns, const Math::Point& end, bool bUpper);

/// Which tooth should be where the only marked one of a jaw is. Only front teeth are told apart so surely.
uint32_t FindToothInPlace(const MarkedTooth& tooth, const CrownPlaces& crowns);

/// Part of an arch, or a jaw with a few teeth side by side. Until one of them is marked, nobody knows which
/// they are.
bool IsPartOfArch(bool bUpper, const CrownPlaces& crowns);

/// Where a tooth should be, by the crowns of its jaw and by the teeth that are marked. The others may be
/// missing or not marked yet: they count as there. Where nobody knows, the middle of the crowns.
Math::Point GetExpectedPlace(uint32_t nTooth, std::span<const MarkedTooth> teeth, const CrownPlaces& crowns);

} // namespace Kiru::Measurements

#pragma once

#include "kiru/math/points.h"

#include <array>
#include <optional>
#include <span>
#include <vector>

namespace Kiru::Geometry
{

struct Cusp;

/// The highest of a jaw's surface along its front teeth. Across the arch it falls off to both sides, so where
/// the surface ends there, it lacks one side of the teeth, whether their edges are left or not. Palate and
/// gum end lower than the teeth beside them.
class ArchCrest
{
public:
    /// The cusps are those that bite, the direction leads from them to the roots, and the front is that of
    /// the arch.
    ArchCrest(std::span<const Math::Point> surface, std::span<const Cusp> cusps, const Math::Vector& toRoots,
              const Math::Point& front);

    /// Where most of a closed border lies on it, beside one tooth; nothing if that is no more than a few
    /// rags.
    std::optional<Math::Point> FindCut(std::span<const Math::Point> border) const;
    /// Whether a surface that looks this way out of the arch ends above more of the jaw, which the scanner
    /// saw beyond it.
    bool GoesOnBelow(const Math::Point& place, const Math::Vector& outwards) const;
    /// Whether the jaw is about as high here as the teeth beside it, as even one without cusps is.
    bool RisesToTeeth(const Math::Point& place) const;
    /// Of the arch.
    const Math::Point& GetMiddle() const { return middle_; }

private:
    /// From the middle of the arch.
    struct Sight {
        /// Level.
        Math::Vector way;
        float fHeight;
    };
    Sight See(const Math::Point& place) const;
    static bool IsOutwards(const Sight& sight, const Math::Vector& outwards);
    static size_t GetSector(const Math::Vector& way);
    /// Of the surface in this direction.
    bool AnyAround(const Math::Vector& way, const auto& test) const;
    bool Holds(const Math::Point& place) const;

    const Math::Vector toRoots_;
    Math::Point middle_;
    Math::Vector toFront_;
    std::vector<Sight> cusps_;
    static constexpr size_t Sectors = 180;
    std::array<std::vector<Sight>, Sectors> surface_;
};

} // namespace Kiru::Geometry

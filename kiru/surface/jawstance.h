#pragma once

#include "kiru/math/meshrecords.h"

#include <optional>
#include <span>

namespace Kiru::Geometry
{

struct Relief;

/// How a jaw stands in its frame.
struct JawStance {
    /// From the roots to the cusps, a unit vector.
    Math::Vector toCusps;
    /// In degrees, by how much that may be off.
    float fUncertainty;
    /// Square to that, and as long as it is certain, up to 1.
    Math::Vector toFront;
    /// In degrees as well: more for a part of an arch than for a whole one.
    float fFrontUncertainty = 0;
    /// Of its cusps.
    Math::Point middle{};
    /// Half a row of teeth may lean to its side, but hardly over its ends: the way along it, and how far the
    /// cusps may be off that way.
    Math::Vector alongRow{};
    float fRowUncertainty = 0;
    /// Across the row, how far aside of the cusps' way the surfaces of the crowns look by themselves, and the
    /// row of the cusps: tangents.
    float fCrownsAside = 0;
    float fRowAside = 0;
    /// As the teeth behind the front ones lie by themselves; those rise and sink with the bite. Of a whole
    /// arch.
    Math::Vector toCuspsOfSides{};
    /// Not much lies around the teeth. Where few are left in a jaw, each may lean as it likes.
    bool bMostlyTeeth = false;
    /// It has no teeth that tell. Ridges are lost unevenly.
    bool bOfRidge = false;
    /// Square to the base that it keeps, and out of the jaw; zero where it is to get one.
    Math::Vector toBase{};
    /// That tells it exactly, but for the front.
    bool bOfBase = false;

    bool IsFrontCertain() const
    {
        constexpr float Certain = 0.8f;
        return toFront.Length() >= Certain;
    }
    /// What isn't known stands as it should.
    Math::Vector GetWayToFront() const { return IsFrontCertain() ? toFront : Math::Vector(0, -1, 0); }
    /// As far as teeth tell it that spread so wide.
    static bool IsCertain(float fUncertainty)
    {
        constexpr float LeastOfFew = 8;
        return fUncertainty < LeastOfFew;
    }
    /// A part of one tells nothing to a few degrees, nor does a ridge.
    bool IsOfWholeArch() const { return IsCertain(fUncertainty) && !bOfRidge; }
    /// A quadrant, a half or front teeth, scanned by themselves.
    bool IsOfPartAlone() const { return !IsOfWholeArch() && bMostlyTeeth; }
};

/// Told by the teeth alone, so a closed model has one as well as an open scan. Nothing without teeth,
/// whatever folds a toothless ridge may have. The relief keeps it.
const std::optional<JawStance>& FindStance(const Relief& relief);
/// A part of an arch tells it better when one knows of which jaw it is.
std::optional<JawStance> FindStance(const Relief& relief, bool bUpper);
/// Of a jaw that stands as it should.
inline Math::Vector GetWayToRoots(bool bUpper)
{
    return {0, 0, bUpper ? 1.0f : -1.0f};
}
/// Upright to the bite, which may rise to the back, or to the ridge that bears a few teeth. A part of an arch
/// doesn't tell that, and is taken to stand as it should.
Math::Vector FindWayToRoots(const Relief& relief, bool bUpper);

/// As the scan of a bite does, in one piece or in several.
bool HoldsBothJaws(const Relief& relief);
/// Two whole rows of teeth lie beside each other, or one above the other, as far as no bite brings them.
bool HoldsTwoJaws(std::span<const Vertex> vertices, std::span<const Face> faces);
/// Those of teeth, which no scanner sees: it was exported from a plan.
bool HasRoots(const Relief& relief);

/// Its teeth are hollows, with more cusps in the surface than on it: those of an impression, or of a jaw
/// whose faces run the other way round than they should. Only what looks to the other jaw tells: a base or a
/// tray has edges as sharp.
bool HasHollowTeeth(std::span<const Vertex> vertices, std::span<const Face> faces,
                    const Math::Vector& toCusps);

} // namespace Kiru::Geometry

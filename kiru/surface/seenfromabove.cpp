#include "kiru/surface/seenfromabove.h"

#include "kiru/surface/crowns.h"

#include <cmath>
#include <numbers>

namespace Kiru::Geometry
{

using Math::Vector;

bool IsSeenFromAbove(const Relief& relief, std::span<const Cusp> cusps, const Vector& toRoots)
{
    // In millimetres from a cusp, with some of the gum: prepared teeth have no necks, but that leans as well.
    constexpr float AroundTeeth = 9;
    // Of the surface. A whole scan hides ten times as much, and three times with all its teeth prepared.
    constexpr float MostHidden = 0.002f;
    // The sine, of what is no more than rough.
    constexpr float LeastTurned = 0.1f;
    // In degrees, how askew the jaw may have lain.
    constexpr int Farthest = 28, Step = 4;
    // Whoever has finished a model may have filled its undercuts as well, for a foil. Of a few teeth, or of a
    // ridge, little may be hidden.
    const std::optional<JawStance>& stance = FindStance(relief);
    if (relief.bClosed || !stance || !stance->IsOfWholeArch())
        return false;
    const SurfaceSamples& samples = relief.samples;
    const std::vector<uint8_t> nearTeeth = FindPlacesNear(samples.places, cusps, AroundTeeth);
    std::vector<Vector> normals;
    float fSurface = 0;
    for (size_t i = 0; i < nearTeeth.size(); ++i) {
        if (nearTeeth[i] && !relief.bends[i].bInWall) {
            normals.push_back(samples.normals[i]);
            fSurface += samples.areas[i];
        }
    }
    const Vector aside(1, 0, 0), across = toRoots.Cross(aside);
    const auto isSeenFrom = [&](const Vector& way) {
        float fHidden = 0;
        for (const Vector& normal : normals) {
            const float fAway = -way.Dot(normal);
            if (fAway > 0 && fAway > LeastTurned * normal.Length())
                fHidden += normal.Length();
            if (fHidden > MostHidden * fSurface)
                return false;
        }
        return true;
    };
    const auto getTangent = [](int nDegrees) {
        return std::tan(static_cast<float>(nDegrees) * std::numbers::pi_v<float> / 180);
    };
    for (int x = -Farthest; x <= Farthest; x += Step) {
        for (int y = -Farthest; y <= Farthest; y += Step) {
            if (isSeenFrom(Math::GetUnit(aside * getTangent(x) + across * getTangent(y) - toRoots)))
                return true;
        }
    }
    return false;
}

} // namespace Kiru::Geometry

#include "kiru/geometryjob/updatecutplanes.h"

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/geometryjob/toolparameters.h"
#include "kiru/measurements/customplane.h"

#include <utility>

namespace Kiru::Geometry
{

namespace
{

constexpr float StepsPerMillimetre = 300;
/// Where the planes are with their sliders in the middle.
constexpr float BackOfArch = 15;
constexpr float HeightOfBase = 10;

/// It looks to where the three places run clockwise.
Utils::Ref<Measurements::CustomPlane> MakePlane(const GeometryObject& object, const Math::Point& first,
                                                Math::Point second, Math::Point third, bool bReversed)
{
    if (bReversed)
        std::swap(second, third);
    return Utils::MakeRef<Measurements::CustomPlane>(object.owner,
                                                     std::array<Math::Point, 3>{first, second, third});
}

} // namespace

void UpdateCutPlanes(GeometryObject& object)
{
    const Tabs::CutPlanesParameters& parameters = *Tabs::GetCutPlanesParameters();
    Math::Matrix inclination;
    inclination.RotateX(static_cast<float>(parameters.nInclination));
    Math::Matrix rotation;
    rotation.RotateZ(static_cast<float>(parameters.nRotation));

    const Math::Vector back(0, static_cast<float>(parameters.nRedPosition) / StepsPerMillimetre + BackOfArch,
                            0);
    object.redCutPlane =
        MakePlane(object, Math::Point(0, 0, 3) * inclination + back, Math::Point(-5, 5, 0) * rotation + back,
                  Math::Point(5, -5, 0) * rotation + back, parameters.bRedReversed);

    const bool bLower = object.IsLowerJawObject();
    const int nPosition = bLower ? parameters.nGreenPosition : parameters.nBluePosition;
    const Math::Vector base(
        0, 0, static_cast<float>(nPosition) / StepsPerMillimetre + (bLower ? -HeightOfBase : HeightOfBase));
    const bool bReversed =
        bLower ? parameters.bGreenReversed : object.IsUpperJawObject() && parameters.bBlueReversed;
    // The base of the lower jaw lies below it.
    object.sideCutPlane = MakePlane(object, base, Math::Point(-5, 5, 0) * inclination + base,
                                    Math::Point(5, 5, 0) * inclination + base, bReversed != bLower);
}

} // namespace Kiru::Geometry

/*
 * Places the cut planes of a jaw from the slider positions and tells what lies beyond them.
 * ProposeCutPlanes turns points of the case into positions, and UpdateCutPlanes turns positions
 * into the planes of an object. GetPlaneInObject then brings a plane into the object's own
 * coordinates, where teeth and faces are tested. MarkFacesBeyondCutPlanes updates the planes
 * itself, while FindTeethBeyondRedPlane takes the red one as it stands.
 */
#include "kiru/geometryjob/updatecutplanes.h"

#include "kiru/geometry/object/geometryobject.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/measurements/customplane.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/lastlook.h"
#include "kiru/utils/log.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <cmath>
#include <utility>
#include <vector>

namespace Kiru::Geometry
{

namespace
{

// A float, so that dividing whole steps by it keeps the fractions of a millimetre.
constexpr float StepsPerMillimetre = Tabs::CutPlanesParameters::StepsPerMillimetre;
/// Where the planes are with their sliders in the middle.
constexpr float BackOfArch = 15;
constexpr float HeightOfBase = 10;

/// It looks to where the three places run clockwise.
Utils::Ref<Measurements::CustomPlane> MakePlane(const GeometryObject& object, const Math::Point& first,
                                                Math::Point second, Math::Point third, bool bReversed)
{
    // Swapping two of the three points turns their order around, and with it the side that is cut
    // away.
    if (bReversed)
        std::swap(second, third);
    return Utils::MakeRef<Measurements::CustomPlane>(object.owner,
                                                     std::array<Math::Point, 3>{first, second, third});
}

} // namespace

// The inverse of the sums in UpdateCutPlanes: a red plane wanted at y = 25 gives 25 - 15 = 10 mm,
// so 3000 steps, which become 10 + 15 again there. Where the case lacks a point, a corner of the
// box stands in for it.
void ProposeCutPlanes(const Math::BoundingBox& box)
{
    // In millimetres. That is 300000 steps at most, so the result fits an int even for a box with
    // absurd corners.
    constexpr float Farthest = 1000;
    const auto getSteps = [&](float fPosition) {
        return static_cast<int>(std::lround(std::clamp(fPosition, -Farthest, Farthest) * StepsPerMillimetre));
    };
    Tabs::CutPlanesParameters& parameters = *Tabs::GetCutPlanesParameters();
    parameters.nRedPosition =
        getSteps(parameters.ptBack.value_or(box.ptMax).y + RedPlaneBehindPoint - BackOfArch);
    parameters.nBluePosition =
        getSteps(parameters.ptUpper.value_or(box.ptMax).z + BasePlaneBehindPoint - HeightOfBase);
    parameters.nGreenPosition =
        getSteps(parameters.ptLower.value_or(box.ptMin).z - BasePlaneBehindPoint + HeightOfBase);
}

void UpdateCutPlanes(GeometryObject& object)
{
    const Tabs::CutPlanesParameters& parameters = *Tabs::GetCutPlanesParameters();
    Math::Matrix inclination;
    inclination.RotateX(static_cast<float>(parameters.nInclination));
    Math::Matrix rotation;
    rotation.RotateZ(static_cast<float>(parameters.nRotation));

    const Math::Vector back(0, static_cast<float>(parameters.nRedPosition) / StepsPerMillimetre + BackOfArch,
                            0);
    // At a rotation of 45 the second and the third point lie on the axis from left to right, and
    // the plane looks back. The first one, above the centre, carries the inclination.
    object.redCutPlane =
        MakePlane(object, Math::Point(0, 0, 3) * inclination + back, Math::Point(-5, 5, 0) * rotation + back,
                  Math::Point(5, -5, 0) * rotation + back, parameters.bRedReversed);

    const bool bLower = object.IsLowerJawObject();
    const int nPosition = bLower ? parameters.nGreenPosition : parameters.nBluePosition;
    const Math::Vector base(
        0, 0, static_cast<float>(nPosition) / StepsPerMillimetre + (bLower ? -HeightOfBase : HeightOfBase));
    // What is neither jaw is placed like an upper one but can't be reversed. For a lower jaw the
    // comparison with bLower below swaps the points once more, so its own switch undoes that swap.
    const bool bReversed =
        bLower ? parameters.bGreenReversed : object.IsUpperJawObject() && parameters.bBlueReversed;
    // The base of the lower jaw lies below it.
    object.sideCutPlane = MakePlane(object, base, Math::Point(-5, 5, 0) * inclination + base,
                                    Math::Point(5, 5, 0) * inclination + base, bReversed != bLower);
}

// Moves the three points and not the plane, and keeps their order. Nothing comes back if the world
// matrix can't be inverted, as with a scale of 0, so callers have to test the result.
std::optional<Math::Plane> GetPlaneInObject(const Measurements::CustomPlane& plane,
                                            const GeometryObject& object)
{
    Math::Matrix toObject;
    if (!object.GetWorldMatrix(toObject).Invert()) {
        Utils::Log("GetPlaneInObject The object has no place in the world");
        return {};
    }
    std::array<Math::Point, 3> places;
    for (int i = 0; i < 3; ++i) {
        plane.GetPlanePoint(i, places[i]);
        places[i] = places[i] * toObject;
    }
    Math::Plane result;
    result.SetFromPoints(places[0], places[1], places[2]);
    return result;
}

std::array<bool, 2> FindTeethBeyondRedPlane(const GeometryObject& model)
{
    const std::optional<Math::Plane> red =
        model.redCutPlane ? GetPlaneInObject(*model.redCutPlane, model) : std::nullopt;
    if (!red)
        return {};
    // Crowns are taken from the scan if there is one, and way brings them into the model, where
    // the plane is. The first entry is for x up to 0, the second for x above it.
    const auto [pScan, way] = FindScan(model);
    std::array<std::vector<ScanPlace>, 2> crowns;
    for (ScanPlace crown :
         GetScanRecord((pScan ? *pScan : model).GetRelief(), model.IsUpperJawObject()).crowns) {
        crown.place = crown.place * way;
        crowns[crown.place.x > 0].push_back(crown);
    }
    const auto isCut = [&red](std::span<const ScanPlace> side) {
        return FindWorst(FindPlacesBeyond(side, {&*red, 1})).fArea > MostCutOfTooth;
    };
    return {isCut(crowns[0]), isCut(crowns[1])};
}

void MarkFacesBeyondCutPlanes(GeometryObject& object)
{
    UpdateCutPlanes(object);
    const std::optional<Math::Plane> red = GetPlaneInObject(*object.redCutPlane, object);
    const std::optional<Math::Plane> side = GetPlaneInObject(*object.sideCutPlane, object);
    if (!red || !side)
        return;
    constexpr size_t BlockSize = 16384;
    // Vertices are tested first, since faces share them. A face then goes by its first vertex
    // alone.
    std::vector<uint8_t> beyond(object.GetVertexCount());
    Utils::ForBlocks(beyond.size(), BlockSize, [&](size_t begin, size_t end) {
        for (size_t v = begin; v < end; ++v) {
            const Math::Point& p = object.vecVertices[v].ptPosition;
            beyond[v] = red->Evaluate(p) > OnCutPlane || side->Evaluate(p) > OnCutPlane;
        }
    });
    // A step of a slider changes few marks: for each block, the faces that lose theirs and that get one.
    std::vector<std::array<std::vector<uint32_t>, 2>> changes(object.GetFaceCount() / BlockSize + 1);
    // For 40000 faces there are blocks at 0, 16384 and 32768, and 40000 / 16384 + 1 = 3 slots. A
    // block writes only to its own slot, so no lock is needed.
    Utils::ForBlocks(object.GetFaceCount(), BlockSize, [&](size_t begin, size_t end) {
        for (size_t f = begin; f < end; ++f) {
            const Face& face = object.vecFaces[f];
            const bool bBeyond = beyond[face.nVertices[0]];
            if (bBeyond != ((face.nFlags & FaceSelected) != 0))
                changes[begin / BlockSize][bBeyond].push_back(static_cast<uint32_t>(f));
        }
    });
    // Applied one after another once all blocks are done, since these calls change the object that
    // the blocks read.
    for (const auto& [unmarked, marked] : changes) {
        object.SetFacesMarked(unmarked, false);
        object.SetFacesMarked(marked, true);
    }
}

} // namespace Kiru::Geometry

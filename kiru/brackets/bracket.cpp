/*
 * Fits a bracket to its tooth and brings it to rest on the surface. A fit works on data and
 * section together; RestOnTooth starts from that fit, slides and settles the catalogue pose, and
 * derives the torqued points from it. UpdateSection repeats the fit but keeps the pose. The
 * section also supplies the region to which GetSurface limits contacts and rays, so it has to be
 * fitted before they are used.
 */
#include "kiru/brackets/bracket.h"

#include "kiru/brackets/placing/aftermodepose.h"
#include "kiru/brackets/placing/contactsearch.h"
#include "kiru/geometry/object/geometryobject.h"

#include <algorithm>
#include <utility>

namespace Kiru::Brackets
{

using Geometry::GeometryObject;

Bracket::Bracket(Geometry::Geometry* pDocument, uint32_t nToothIndex, uint32_t nTork) : pOwner(pDocument)
{
    data.toothIndex = data.bracketNumber = nToothIndex;
    data.tork = nTork;
}

Math::Matrix Bracket::GetCatalogPointFrame() const
{
    return GetPoseFrame(GetPose(data.cataloguePoints));
}

ToothSurface Bracket::GetSurface(GeometryObject& tooth) const
{
    return {tooth.vecVertices.data(), tooth.vecFaces.data(), tooth.GetFaceHierarchy(), section.region};
}

bool Bracket::FitFromBracketPoints(GeometryObject* pTooth, bool bForce)
{
    // A section from an earlier fit would no longer match, so it is emptied. bFitted_ isn't
    // touched, so a later call without bForce can still fit.
    if (!pTooth || !HasToothMeasurementPoints()) {
        section = {};
        return false;
    }
    // The flag is shared with the fit from the measurement points: whichever runs first makes
    // later unforced calls of both return here.
    if (std::exchange(bFitted_, true) && !bForce)
        return true;
    return Brackets::FitFromBracketPoints(GetSurface(*pTooth), GetFitOptions(), data, section);
}

bool Bracket::FitFromToothMeasurementPoints(GeometryObject* pTooth, bool bForce)
{
    if (!pTooth || !HasToothMeasurementPoints()) {
        section = {};
        return false;
    }
    if (std::exchange(bFitted_, true) && !bForce)
        return true;
    return Brackets::FitFromToothMeasurementPoints(GetSurface(*pTooth), GetFitOptions(), data, section);
}

bool Bracket::Fit(GeometryObject* pTooth)
{
    // Old studies have reference points without bracket points.
    return HasReferencePoints() && data.AreBracketPointsSet(true)
               ? FitFromBracketPoints(pTooth, true)
               : FitFromToothMeasurementPoints(pTooth, true);
}

void Bracket::UpdateSection(GeometryObject* pTooth)
{
    // The fit writes into data, so all of it is put back from this copy except the new guide
    // points.
    BracketData kept = data;
    Fit(pTooth);
    kept.guidePoints = data.guidePoints;
    data = std::move(kept);
    // What follows derives from the pose on the tooth, which exists only after a placement.
    if (!data.placed)
        return;
    // A model file doesn't hold the torqued points either.
    if (data.torquedPoints[0].ptPosition == data.torquedPoints[1].ptPosition)
        SetPose(data.torquedPoints, ApplyTorque(GetPose(data.cataloguePoints), GetTorque()));
    // In after mode the guide points belong to the moved pose, so those of the fit are replaced.
    if (data.afterMode && !GetFitOptions().bArticulated)
        data.guidePoints = GetAfterModePose(data, GetTorque()).guidePoints;
}

std::optional<RayHit> Bracket::CastRayOnFaces(GeometryObject* pTooth, const Math::Point& origin,
                                              const Math::Vector& direction) const
{
    return pTooth ? GetSurface(*pTooth).CastRay(origin, GetUnit(direction)) : std::nullopt;
}

void Bracket::RestOnTooth(GeometryObject* pTooth, std::span<const Math::Point> contacts, bool bTranslateOnly)
{
    // Cleared first, so that a failed fit leaves the bracket unplaced.
    data.placed = false;
    data.SetSelected(true);
    if (!Fit(pTooth))
        return;
    // A copy, so the smaller radius below holds for this search only and section.region keeps its
    // own. With the anchor 4 from the centre, a radius of 10 becomes 7, while one of 5 stays.
    ToothSurface surface = GetSurface(*pTooth);
    // The bracket comes from far outside, and would rest on cheek that was scanned beside the tooth.
    if (constexpr float Beyond = 3; !GetFitOptions().bArticulated)
        surface.region.fRadius =
            std::min(surface.region.fRadius,
                     static_cast<float>(section.anchor.Distance(surface.region.centre)) + Beyond);
    Pose pose = GetPose(data.cataloguePoints);
    // Settling needs the contact that sliding has found, so it is left out when that fails.
    data.placed = SlideOntoSurface(surface, contacts, pose) && SettleOnSurface(surface, contacts, pose);
    // The catalogue points take the pose even when the bracket found no rest; the torqued ones
    // follow only a successful placement.
    SetPose(data.cataloguePoints, pose);
    if (data.placed && !bTranslateOnly)
        SetPose(data.torquedPoints, ApplyTorque(pose, GetTorque()));
}

Utils::Ref<GeometryObject> Bracket::BuildMesh(std::span<const Math::Point> points,
                                              std::span<const std::array<uint32_t, 3>> faces,
                                              const Math::Matrix& frame)
{
    // An empty library mesh gives a null reference, which callers have to expect.
    if (points.empty() || faces.empty())
        return {};
    const auto pObject = Utils::MakeRef<GeometryObject>(nullptr);
    for (const Math::Point& point : points)
        pObject->vecVertices.emplace_back(point * frame);
    // The points were added in their order to an empty object, so the library's indices hold
    // unchanged.
    for (const auto& corners : faces) {
        Geometry::Face& face = pObject->vecFaces.emplace_back();
        face.nVertices = corners;
        face.nFlags = Geometry::FaceInVertexNormals;
    }
    pObject->SetType(0);
    // Called last, when the vertices and faces are complete.
    pObject->GeometryChanged();
    return pObject;
}

} // namespace Kiru::Brackets

/*
 * Poses a bracket on its tooth when its library, edge distance or one of its angles changes.
 * PlaceOnTooth chooses between two ways by data.afterMode: it rests the contact points on the
 * tooth, or takes a pose computed from data and the torque. The angle setters copy data first and
 * try the new value; then they record that copy for undo or put it back.
 */
#include "kiru/brackets/placing/aftermodepose.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"

#include <algorithm>

namespace Kiru::Brackets
{

using Geometry::GeometryObject;

void ToothBracket::SetLibrary(uint32_t nLibrary, GeometryObject* pTooth, bool bRecord,
                              History::HistorySet* pSet)
{
    if (bRecord)
        RecordStep(pSet);
    data.SetLibraryId(nLibrary);
    const std::vector<uint32_t> numbers = GetAvailableTeeth(nLibrary);
    // Takes the greatest available number that isn't above the present one, or the first when all
    // are above. The numbers must be in ascending order: from {11, 13, 16}, 14 becomes 13 and 9
    // becomes 11. Searching from the second element keeps [-1] within the list.
    if (!numbers.empty())
        data.bracketNumber = std::upper_bound(numbers.begin() + 1, numbers.end(), data.bracketNumber)[-1];
    data.tork = 0;
    data.accepted = false;
    data.UpdateHandles();
    // With a set, placing and notifying are left to the caller.
    if (pSet)
        return;
    PlaceOnTooth(pTooth, false);
    NotifyOwner();
}

bool ToothBracket::EnsureLibrary(History::HistorySet* pSet)
{
    if (data.libraryId != NoLibrary)
        return false;
    RecordState(pSet);
    data.libraryId = GetCurrentLibrary();
    data.tork = 0;
    return true;
}

void ToothBracket::PlaceOnTooth(GeometryObject* pTooth, bool bTranslateOnly)
{
    if (!data.afterMode) {
        RestOnTooth(pTooth, GetContactPoints(), bTranslateOnly);
        return;
    }
    UpdateSection(pTooth);
    const AfterModePose after = GetAfterModePose(data, GetTorque());
    SetPose(data.cataloguePoints, after.pose);
    data.guidePoints = after.guidePoints;
    data.SetSelected(true);
    // There is no pose without a normal placement before.
    data.placed = GetBaseNormal(after.pose) != Math::Vector();
}

bool ToothBracket::FitAtEdgeDistance(GeometryObject* pTooth, double fDistance, bool bRecord,
                                     History::HistorySet* pSet)
{
    if (!HasToothMeasurementPoints())
        return false;
    if (bRecord)
        RecordStep(pSet);
    data.afterMode = false;
    data.UpdateHandles();
    data.placed = false;
    data.SetSelected(true);
    // Fits once before the edge distance is applied and again after it, the second time only if it
    // could be applied.
    Fit(pTooth);
    return ApplyEdgeDistance(section, static_cast<float>(fDistance), data) && Fit(pTooth);
}

void ToothBracket::ReplaceOnTooth(GeometryObject* pTooth, double fEdgeDistance, bool bRecord,
                                  History::HistorySet* pSet)
{
    if (pTooth && FitAtEdgeDistance(pTooth, fEdgeDistance, bRecord, pSet))
        PlaceOnTooth(pTooth, false);
}

// In after mode the new pose is set first and judged afterwards: a ray from each contact point
// along the base normal must not meet the tooth nearer than 0.01. On false the bad pose is still
// in data, and RefitOrRestore takes it back.
bool ToothBracket::RefitAfterMode(GeometryObject* pTooth)
{
    if (!data.afterMode)
        return false;
    UpdateSection(pTooth);
    const Pose pose = GetAfterModePose(data, GetTorque()).pose;
    SetPose(data.cataloguePoints, pose);
    const Math::Matrix frame = GetCatalogPointFrame();
    const std::vector<Math::Point> contacts = GetContactPoints();
    return std::none_of(contacts.begin(), contacts.end(), [&](const Math::Point& contact) {
        const auto hit = CastRayOnFaces(pTooth, contact * frame, GetBaseNormal(pose));
        return hit && hit->fDistance < 0.01f;
    });
}

bool ToothBracket::RefitOrRestore(GeometryObject* pTooth, const BracketData& former, bool bKeep)
{
    // RefitAfterMode must stand first: bKeep overrules its answer, but the pose it sets is still
    // needed.
    if (RefitAfterMode(pTooth) || bKeep)
        return true;
    data = former;
    return false;
}

void ToothBracket::SetAngulation(GeometryObject* pTooth, float fAngle, bool bRecord)
{
    const BracketData former = data;
    data.SetAngulation(fAngle);
    if (!data.afterMode)
        PlaceOnTooth(pTooth, false);
    else if (!RefitOrRestore(pTooth, former))
        return;
    // Recording waits until the angle is accepted, so a refused one leaves no undo step. By now
    // data has changed, hence the copy.
    if (bRecord)
        RecordFormerState(former);
    NotifyOwner();
}

void ToothBracket::SetValueAroundAxial(float fAngle, GeometryObject* pTooth, bool bKeep, bool bRecord)
{
    const BracketData former = data;
    data.SetValueAroundAxial(fAngle);
    // Outside after mode the refit returns false, so without bKeep the value is put back.
    if (RefitOrRestore(pTooth, former, bKeep) && bRecord)
        RecordFormerState(former);
    NotifyOwner();
}

void ToothBracket::SetValueAroundSagittal(float fAngle, GeometryObject* pTooth, bool bKeep, bool bRecord)
{
    const BracketData former = data;
    data.SetValueAroundSagittal(fAngle);
    if (RefitOrRestore(pTooth, former, bKeep) && bRecord)
        RecordFormerState(former);
    NotifyOwner();
}

} // namespace Kiru::Brackets

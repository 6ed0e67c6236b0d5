/*
 * Keeps the rules for changing a bracket's record: setters bring values into range, and clicked
 * bracket points yield the reference points, the axis and two of the tooth-measurement points. A
 * position at the origin counts as absent, so the checks for complete tooth-measurement and
 * reference points look at positions as well as flags. The fields are public and file loading
 * writes them directly, which is why GetAngulation brings its value into range again. The current
 * library is shared by all records.
 */
#include "kiru/brackets/bracketdata.h"

#include "kiru/math/matrix.h"
#include "kiru/math/planes.h"
#include "platform/sorvel/sorvel.h"

#include <algorithm>
#include <atomic>
#include <cfloat>
#include <cmath>

namespace Kiru::Brackets
{

namespace
{

template <size_t Count>
Math::GeometryObjectPoint GetAt(const ObjectPoints<Count>& points, uint32_t i)
{
    return i < Count ? points[i] : Math::GeometryObjectPoint();
}

bool IsEmpty(const Math::GeometryObjectPoint& point)
{
    return point.ptPosition == Math::Point();
}

/// A half turn keeps its sign.
float NormalizeAngle(float fAngle)
{
    if (!std::isfinite(fAngle))
        return 0;
    // The remainder of 270 is -90 and that of 540 is -180; the second is a half turn and takes the
    // sign of the input, so it becomes 180.
    const double fRest = std::remainder(static_cast<double>(fAngle), 360.0);
    return static_cast<float>(std::abs(fRest) == 180 ? std::copysign(180.0, fAngle) : fRest);
}

// The neck is halfway between bracket points nLast and 0. Going 15 from the neck towards top gives
// the second reference point: with the neck at height 2 and top straight above it at 10, that is
// 17.
void DerivePoints(BracketData& data, uint32_t nLast, const Math::Point& top)
{
    const Math::Point inner = data.GetBracketPoint(nLast);
    const Math::Point neck = inner + (data.GetBracketPoint(0) - inner) * 0.5f;
    data.SetReferencePoint(0, neck);
    data.SetReferencePoint(1, neck - GetUnit(neck - top) * 15.0f);
    for (uint32_t i = 0; i < 2; ++i)
        data.SetAxisPoint(i, data.GetReferencePoint(i));
    data.toothMeasurementPoints[2] = data.bracketPoints[nLast];
    data.toothMeasurementPoints[3] = data.bracketPoints[0];
    data.toothMeasurementPointsSet[2] = data.toothMeasurementPointsSet[3] = true;
}

std::atomic<uint32_t>& AccessCurrentLibrary()
{
    static std::atomic<uint32_t> nLibrary = Sorvel::GetLibraryID(0);
    return nLibrary;
}

} // namespace

uint32_t GetCurrentLibrary()
{
    return AccessCurrentLibrary();
}

void BracketData::SetLibraryId(uint32_t nLibrary)
{
    // Loading a record writes libraryId directly and so leaves the current library alone.
    AccessCurrentLibrary() = libraryId = nLibrary;
}

Math::GeometryObjectPoint BracketData::GetToothMeasurementObjectPoint(uint32_t i) const
{
    return GetAt(toothMeasurementPoints, i);
}

void BracketData::SetToothMeasurementPoint(const Math::GeometryObjectPoint& point, uint32_t i)
{
    // Points 2 and 3 follow from the bracket points in DerivePoints, so they can't be set here.
    if (i > 1)
        return;
    toothMeasurementPoints[i] = point;
    toothMeasurementPointsSet[i] = true;
}

void BracketData::SwapToothMeasurementPoints()
{
    std::swap(toothMeasurementPoints[0], toothMeasurementPoints[1]);
    std::swap(toothMeasurementPointsSet[0], toothMeasurementPointsSet[1]);
}

bool BracketData::HasToothMeasurementPoints() const
{
    return toothMeasurementPointsSet == std::array{true, true, true, true} &&
           std::none_of(toothMeasurementPoints.begin(), toothMeasurementPoints.end(), IsEmpty);
}

void BracketData::ValidateToothMeasurementPoints()
{
    if (std::none_of(toothMeasurementPoints.begin(), toothMeasurementPoints.end(), IsEmpty))
        return;
    for (Math::GeometryObjectPoint& point : toothMeasurementPoints)
        point.ptPosition = {};
    ClearToothMeasurementFlags();
}

Math::Point BracketData::GetToothMeasurementCenter() const
{
    Math::Point sum;
    for (const Math::GeometryObjectPoint& point : toothMeasurementPoints)
        sum += point.ptPosition;
    return sum * 0.25f;
}

Math::Point BracketData::GetOrderedToothMeasurementPoint(uint32_t i, bool bUpper) const
{
    if (i > 1)
        return GetToothMeasurementPoint(i);
    const Math::Point first = GetToothMeasurementPoint(0), second = GetToothMeasurementPoint(1);
    const Math::Point above = GetToothMeasurementPoint(3) + Math::Vector(0, 0, 1);
    Math::Plane middle;
    middle.SetFromPoints(GetToothMeasurementPoint(2), GetToothMeasurementPoint(3), above);
    const bool bFirstAbove = middle.IsNotBelow(first, DBL_EPSILON);
    const bool bSecondAbove = middle.IsNotBelow(second, DBL_EPSILON);
    // With a point on each side of the upright plane, index 0 gives the one below it if bUpper is
    // true, and the one above it otherwise.
    bool bSwapped = bSecondAbove != bUpper;
    if (bFirstAbove == bSecondAbove) {
        const double difference = middle.Distance(first) - middle.Distance(second);
        // With both on one side bUpper no longer counts. Above the plane at distances 3 and 1 the
        // difference is 2, so index 0 gives the second, nearer point.
        bSwapped = bFirstAbove ? difference > 0 : difference < 0;
    }
    return (i == 0) == bSwapped ? second : first;
}

Math::GeometryObjectPoint BracketData::GetBracketObjectPoint(uint32_t i) const
{
    return GetAt(bracketPoints, i);
}

void BracketData::SetBracketObjectPoint(const Math::GeometryObjectPoint& point, uint32_t i)
{
    if (i > 3)
        return;
    bracketPoints[i] = point;
    bracketPointsSet[i] = true;
}

void BracketData::ClearBracketObjectPoint(const Math::GeometryObjectPoint& point, uint32_t i)
{
    if (i > 3)
        return;
    bracketPoints[i] = point;
    bracketPointsSet[i] = false;
}

bool BracketData::AreBracketPointsSet(bool bThree) const
{
    return bracketPointsSet[0] && bracketPointsSet[1] && bracketPointsSet[2] &&
           (bThree || bracketPointsSet[3]);
}

Math::Point BracketData::GetReferencePoint(uint32_t i) const
{
    return GetAt(referencePoints, i).ptPosition;
}

bool BracketData::HasReferencePoints() const
{
    return referencePointsValid && std::none_of(referencePoints.begin(), referencePoints.end(), IsEmpty);
}

Math::Vector BracketData::GetAxisDirection() const
{
    return axisReversed ? GetAxisPoint(0) - GetAxisPoint(1) : GetAxisPoint(1) - GetAxisPoint(0);
}

bool BracketData::UpdateFromThreeBracketPoints()
{
    referencePointsValid = AreBracketPointsSet(true);
    referencePointsSet.fill(referencePointsValid);
    if (referencePointsValid)
        DerivePoints(*this, 2, GetBracketPoint(1));
    return referencePointsValid;
}

bool BracketData::UpdateFromFourBracketPoints()
{
    referencePointsValid = AreBracketPointsSet(false);
    // Of four points the last is the inner end, and the top is the middle between points 1 and 2.
    if (referencePointsValid)
        DerivePoints(*this, 3, GetBracketPoint(2) + (GetBracketPoint(1) - GetBracketPoint(2)) * 0.5f);
    return referencePointsValid;
}

void BracketData::UpdateFromAxisPoints()
{
    const Math::Point first = GetAxisPoint(0);
    const Math::Vector along = first - GetAxisPoint(1);
    if (along.Length() <= 0.001)
        return;
    // Both ends are measured from the old first point, 12 + 10 = 22, so it is read before this
    // overwrites it. A second call would start from the moved point and push the axis 12 further
    // out.
    SetAxisPoint(0, first + GetUnit(along) * 12.0f);
    SetAxisPoint(1, first + GetUnit(along) * -10.0f);
}

float BracketData::GetAngulation() const
{
    return NormalizeAngle(afterMode ? afterModeAngulation : angulation);
}

void BracketData::SetAngulation(float fAngle)
{
    (afterMode ? afterModeAngulation : angulation) = NormalizeAngle(fAngle);
}

void BracketData::SetValueAroundAxial(float fAngle)
{
    valueAroundAxial = NormalizeAngle(fAngle);
}

void BracketData::SetValueAroundSagittal(float fAngle)
{
    valueAroundSagittal = NormalizeAngle(fAngle);
}

void BracketData::SetMesialDistalFraction(float fFraction)
{
    // The lower limit also keeps a chosen fraction apart from 0, which means not set. NaN fails
    // the comparison and gives 0.01.
    mesialDistalFraction = fFraction > 0.01f ? std::min(fFraction, 0.99f) : 0.01f;
}

void BracketData::SetEdgeArcLength(float fLength)
{
    edgeArcLength = fLength > 1 ? fLength : 1;
}

void BracketData::UpdateHandles()
{
    // Keeps the arm's bit as it was and builds the others anew. In after mode and not accepted
    // they are 1 + 4 + 16 + 32 + 8 = 61; accepted in normal mode leaves none of them.
    shownHandles &= ArmHandle;
    if (afterMode || !accepted)
        shownHandles |= MesialDistalHandle | VerticalHandle;
    if (!accepted)
        shownHandles |= AngulationHandle;
    if (afterMode && !accepted)
        shownHandles |= SagittalHandle | AxialHandle;
}

void BracketData::Transform(const Math::Matrix& m)
{
    const auto move = [&m](Math::Point& point) {
        // A shift would give an empty point a position, and the checks for the origin would then
        // take it for a real one.
        if (point != Math::Point())
            point = point * m;
    };
    const auto moveAll = [&move](auto& points) {
        for (Math::GeometryObjectPoint& point : points)
            move(point.ptPosition);
    };
    moveAll(toothMeasurementPoints);
    moveAll(referencePoints);
    moveAll(bracketPoints);
    moveAll(axisPoints);
    moveAll(cataloguePoints);
    moveAll(torquedPoints);
    moveAll(legacyPoints);
    for (Math::Point& point : guidePoints)
        move(point);
}

} // namespace Kiru::Brackets

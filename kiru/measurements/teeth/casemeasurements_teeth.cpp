/*
 * Takes the user through the measurements on teeth: creates them when first asked for, chooses the
 * next one on Tab, turns the view to it and takes the clicks. The current id is in
 * state.nToothMeasurement, and the objects stay in mToothMeasurements. Changes are gathered in a
 * HistorySet, which FinishStep hands to the history before it refreshes the document. Methods that
 * are given a set leave that call to their caller, so a click and what follows from it make one
 * step.
 */
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/document/jaws.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/history/historystack.h"
#include "kiru/measurements/casemeasurements.h"
#include "kiru/measurements/kinds/linemeasurements.h"
#include "kiru/measurements/kinds/referencepointmeasurement.h"
#include "kiru/measurements/teeth/phantomtable.h"
#include "kiru/measurements/teeth/toothview.h"
#include "kiru/settings/applicationsettings.h"

#include <QtCore/qnamespace.h>

#include <algorithm>

namespace Kiru::Measurements
{

namespace
{

using History::HistorySet;
using Math::GeometryObjectPoint;
using Utils::MakeRef;

// The id decides the kind and the projection. What no case names is a distance between two points.
Utils::Ref<Measurement> CreateStandardMeasurement(Geometry::Geometry* pDocument, uint32_t id)
{
    // The lengths of the arches are taken from the lines between their first premolars.
    if (id == 52 || id == 53)
        return MakeRef<PointToPTPMeasurement>(pDocument, id == 52 ? 50 : 49).get();
    if (id == 111 || id == 112 || id == 115 || id == 116)
        return MakeRef<PointToLineMeasurement>(pDocument, LowerProjection).get();
    if (id == 126 || id == 127)
        return MakeRef<ReferencePointMeasurement>(pDocument, id == 126 ? UpperProjection : LowerProjection)
            .get();
    uint32_t nMode = GetJawProjectionMode(id);
    // These ids don't follow the mode of their jaw: 121 gets the upper projection, 110 and 125 the
    // lower one.
    if (108 <= id && id <= 125)
        nMode = 120 <= id && id <= 122 ? UpperProjection : LowerProjection;
    return MakeRef<PointToPointMeasurement>(pDocument, nMode).get();
}

/// Tab goes through it backwards: from 48 to 38 and from 28 to 18.
std::vector<uint32_t> PrepareToothMeasurementOrder()
{
    constexpr int Runs[][2] = {{75, 75}, {7, 0},   {8, 15},  {23, 16}, {24, 47}, {49, 48},   {129, 129},
                               {50, 51}, {53, 52}, {83, 76}, {84, 91}, {99, 92}, {100, 107}, {54, 74}};
    std::vector<uint32_t> order;
    for (const auto& [nFirst, nLast] : Runs) {
        // Both ends belong to a run. {7, 0} gives 7, 6 and so on down to 0 and stops at -1, so the
        // ids must be signed here.
        const int nStep = nFirst <= nLast ? 1 : -1;
        for (int id = nFirst; id != nLast + nStep; id += nStep)
            order.push_back(static_cast<uint32_t>(id));
    }
    return order;
}

} // namespace

// Creates the measurement on first use. The map owns it, and the result isn't null. 128 and 129
// must be looked for before the subscript, which would itself add an empty entry.
Measurement* CaseMeasurements::GetToothMeasurement(uint32_t id)
{
    if ((id == 128 || id == 129) && !mToothMeasurements.contains(id))
        CalculateAutomaticToothMeasurements();
    Utils::Ref<Measurement>& pMeasurement = mToothMeasurements[id];
    if (!pMeasurement)
        pMeasurement = CreateStandardMeasurement(&document_, id);
    return pMeasurement;
}

PointToPointMeasurement* CaseMeasurements::GetDistance(uint32_t id)
{
    return dynamic_cast<PointToPointMeasurement*>(GetToothMeasurement(id));
}

// Adds nothing to the map, unlike GetDistance, so const methods can ask whether there is a width
// at all.
PointToPointMeasurement* CaseMeasurements::FindDistance(uint32_t id) const
{
    const auto found = mToothMeasurements.find(id);
    return found == mToothMeasurements.end() ? nullptr
                                             : dynamic_cast<PointToPointMeasurement*>(found->second.get());
}

void CaseMeasurements::FinishStep(std::unique_ptr<HistorySet> pSet)
{
    History::HistoryStack::Instance()->AddSet(std::move(pSet));
    ApplicationHooks::Get()->UpdateCurrentTab();
    document_.ObjectChanged();
    document_.ObjectAppearanceChanged();
}

// Tries three sources in turn: a view derived from the tooth's own marked width, the stored view,
// and for measurements between teeth the whole arch. If none fits, the camera stays as it is.
void CaseMeasurements::TurnView(uint32_t id, int nViewIndex, HistorySet& set)
{
    const bool bUpper = IsUpperJawToothMeasurement(id);
    // Index 0 asks for the view of the width. From 1 on, it is that of an anatomical point, which
    // can be derived only once the width is marked.
    const Measurement* pWidth = id < ToothCount && nViewIndex > 0 ? FindDistance(id) : nullptr;
    const auto stored = ApplicationSettings::GetInstance()->GetView(static_cast<int32_t>(id), nViewIndex);
    if (Math::Point a, b; pWidth && pWidth->GetWorldPoint(0, a) && pWidth->GetWorldPoint(1, b)) {
        const ToothView view = GetAnatomicalView(id, static_cast<uint32_t>(nViewIndex - 1), a, b,
                                                 GetExtentOfJaw(bUpper).GetCenter());
        document_.SetCurrentViewCamera(view.pan, view.angles, view.fZoom, &set);
        document_.SetJawsVisibleInCurrentView(bUpper, !bUpper, &set);
    } else if (stored.Measure >= 0) {
        const float angles[] = {stored.RotX, stored.RotY, stored.RotZ};
        Math::Point pan(stored.TransX, stored.TransY, stored.TransZ);
        // The place in it is that of a tooth in another mouth.
        if (id < ToothCount) {
            // The place is turned by the stored angles and negated to centre the view on this
            // tooth. If it is turned to (10, 5, 0), the pan is (-10, -5, 0).
            Math::Matrix rotation;
            rotation.RotateZ(angles[2]);
            rotation.RotateY(angles[1]);
            rotation.RotateX(angles[0]);
            pan = -(GetPlaceOfTooth(id) * rotation);
        }
        document_.SetCurrentViewCamera(pan, angles, stored.Scale, &set);
        document_.SetJawsVisibleInCurrentView(stored.Upper, stored.Lower, &set);
    } else if (id >= ToothCount && (bUpper || IsLowerJawToothMeasurement(id))) {
        // Between teeth: the biting surface of the whole arch.
        const float angles[] = {bUpper ? 0.0f : 180.0f, 0, 180};
        Math::Matrix rotation;
        rotation.RotateZ(angles[2]);
        rotation.RotateX(angles[0]);
        document_.SetCurrentViewCamera(-(GetExtentOfJaw(bUpper).GetCenter() * rotation), angles, 0.7f, &set);
        document_.SetJawsVisibleInCurrentView(bUpper, !bUpper, &set);
    }
}

// With a set from the caller, the changes join that step and the caller finishes it. Without one,
// the method makes its own set and finishes it here.
void CaseMeasurements::SetCurrentToothMeasurement(uint32_t id, int nSubIndex, HistorySet* pSet)
{
    auto pOwnSet = pSet ? nullptr : std::make_unique<HistorySet>();
    HistorySet& set = pSet ? *pSet : *pOwnSet;
    document_.SetDisplayMode(Geometry::MeasurementDisplayMode);
    document_.RecordParameters(&set);
    RecordState(&set);
    Geometry::GeometryParameters& parameters = document_.parameters;
    parameters.vViewPoints.clear();
    parameters.vWaferPoints.clear();
    parameters.vOrientationPoints.clear();
    parameters.planePoints.Reset();
    document_.SetTool(Geometry::ToothMeasurementTool, &set);
    state.nToothMeasurement = id;
    // Anatomical points are being marked when only the first flag is set. Point 2 then asks for
    // view 3, as view 0 is that of the width.
    const bool bAnatomical = parameters.bBracketEditingFirst && !parameters.bBracketEditingSecond;
    TurnView(id, bAnatomical ? nSubIndex + 1 : 0, set);
    if (pOwnSet)
        FinishStep(std::move(pOwnSet));
}

// Starts a measurement from its first point, also on a tooth that was marked before. The caller
// has to finish the step.
void CaseMeasurements::BeginToothMeasurement(uint32_t id, HistorySet& set)
{
    Geometry::GeometryParameters& parameters = document_.parameters;
    document_.RecordParameters(&set);
    RecordState(&set);
    state.bToothFinished = false;
    state.bArchWidthFocus = FirstArchWidthId <= id && id < FirstContactId;
    // In the sequence, a tooth begins with its width. AddToothMeasurementPoint goes on to the
    // anatomical points once that is complete.
    if (bSequence) {
        parameters.bBracketEditingFirst = false;
        parameters.bBracketEditingSecond = true;
    }
    // Cleared first, so that a measurement without a bracket doesn't keep the tooth of the last
    // one.
    parameters.nBracketTooth = Geometry::GeometryObjectTypes::NoTooth;
    if (id < ToothCount)
        document_.SetCurrentTooth(id, &set);
    // Not SetCurrentBracket, which would give the tooth a bracket of the catalogue and turn the views to it.
    if (Brackets::ToothBracket* pBracket = document_.GetBrackets().GetToothBracket(id)) {
        parameters.nBracketTooth = id;
        pBracket->RecordState(&set);
        // Only the turn goes back to the first point. The points themselves stay here.
        pBracket->data.nextBracketPoint = 0;
    }
    SetCurrentToothMeasurement(id, 0, &set);
}

// An id of neither jaw passes, and one of both needs both.
bool CaseMeasurements::HasJawOf(uint32_t id) const
{
    return (!IsUpperJawToothMeasurement(id) || HasJaw(document_, true)) &&
           (!IsLowerJawToothMeasurement(id) || HasJaw(document_, false));
}

bool CaseMeasurements::PressKey(int nKey, bool bShift)
{
    if (nKey != Qt::Key_Tab || document_.nDisplayMode != Geometry::MeasurementDisplayMode)
        return false;
    static const std::vector<uint32_t> order = PrepareToothMeasurementOrder();
    const auto current = std::ranges::find(order, state.nToothMeasurement);
    // From a measurement outside the order there is no next one, but the key still counts as used.
    if (current == order.end())
        return true;
    auto nPlace = static_cast<size_t>(current - order.begin());
    for (size_t i = 0; i < order.size(); ++i) {
        // Adding the size less one steps back without going below zero: from place 0 of 5, (0 + 4)
        // % 5 is 4. The last try of the loop is the current measurement itself.
        nPlace = (nPlace + (bShift ? 1 : order.size() - 1)) % order.size();
        if (!GetCurrentAnalysis().UsesMeasurement(order[nPlace]) || !HasJawOf(order[nPlace]))
            continue;
        auto pSet = std::make_unique<HistorySet>();
        BeginToothMeasurement(order[nPlace], *pSet);
        FinishStep(std::move(pSet));
        break;
    }
    return true;
}

// An empty result means that the click can't belong to the measurement, and callers refuse it. A
// measurement bound to no jaw takes points from either.
std::optional<GeometryObjectPoint> CaseMeasurements::AdaptPoint(uint32_t id,
                                                                const GeometryObjectPoint& point) const
{
    if (id > LastStandardId)
        return {};
    const bool bUpper = IsUpperJawToothMeasurement(id);
    const bool bLower = IsLowerJawToothMeasurement(id);
    if ((bUpper || bLower) && !LiesInJaws(point, bUpper, bLower))
        return {};
    // At the gum line or at a contact, the click may have hit the gum or the neighbour.
    const Geometry::GeometryObject* pTooth = id < ToothCount ? document_.GetToothObjectByIndex(id) : nullptr;
    return pTooth ? GetPointOn(*pTooth, point) : point;
}

// Copies the width into the bracket, which keeps points and flags of its own. What depends on the
// tooth is updated even without a bracket.
void CaseMeasurements::FollowWidth(uint32_t nTooth, HistorySet* pSet)
{
    const PointToPointMeasurement* pWidth = FindDistance(nTooth);
    Brackets::ToothBracket* pBracket = document_.GetBrackets().GetToothBracket(nTooth);
    if (pWidth && pBracket) {
        pBracket->RecordState(pSet);
        for (size_t i = 0; i < 2; ++i) {
            pBracket->data.toothMeasurementPoints[i] = pWidth->data.points[i].point;
            pBracket->data.toothMeasurementPointsSet[i] = pWidth->data.points[i].picked;
        }
        // This is 1 only while the first end waits for the second, and 0 otherwise.
        pBracket->data.nextToothMeasurementPoint = pWidth->IsPointSet(0) && !pWidth->IsPointSet(1) ? 1 : 0;
    }
    UpdateDependentToothDistances(nTooth, pSet);
}

bool CaseMeasurements::AddToothMeasurementPoint(const GeometryObjectPoint& point)
{
    const uint32_t id = state.nToothMeasurement;
    const std::optional<GeometryObjectPoint> adapted = AdaptPoint(id, point);
    // A second click on the same spot isn't the other end. Contacts may well be as short.
    constexpr float ShortestWidth = 1;
    const Measurement* pMarked = id < FirstContactId ? GetDistance(id) : nullptr;
    if (Math::Point first; adapted && pMarked && !pMarked->IsPointSet(1) &&
                           pMarked->GetWorldPoint(0, first) &&
                           GetWorldPosition(&document_, *adapted).Distance(first) < ShortestWidth)
        return false;
    // If the point is refused, the set is dropped with it, and the history gets no empty step.
    auto pSet = std::make_unique<HistorySet>();
    if (!adapted || !GetToothMeasurement(id)->AddPoint(*adapted, pSet.get()))
        return false;
    FollowWidth(id, pSet.get());
    CalculateParIndexSegments(pSet.get());
    if (bSequence && id < ToothCount && GetToothMeasurement(id)->IsComplete()) {
        // The change to the anatomical points goes into the set of the click, so undo takes back
        // both together.
        document_.RecordParameters(pSet.get());
        document_.parameters.bBracketEditingFirst = true;
        document_.parameters.bBracketEditingSecond = false;
        SetCurrentToothMeasurement(id, 0, pSet.get());
    }
    FinishStep(std::move(pSet));
    return true;
}

bool CaseMeasurements::AddAnatomicalPoint(const GeometryObjectPoint& point)
{
    const uint32_t nTooth = state.nToothMeasurement;
    const std::optional<GeometryObjectPoint> adapted = AdaptPoint(nTooth, point);
    // A click that doesn't fit the tooth must not create a bracket.
    Brackets::ToothBracket* pBracket = adapted ? document_.GetBrackets().EnsureBracket(nTooth) : nullptr;
    // Who forgets Tab goes on with the next tooth.
    if (!pBracket || (state.bToothFinished && !IsOnTooth(nTooth, *adapted)))
        return false;
    auto pSet = std::make_unique<HistorySet>();
    pBracket->AddBracketPoint(*adapted, pSet.get());
    // A tooth that is marked a second time has all its points all along.
    pBracket->UpdateFromBracketPoints();
    UpdateDependentToothDistances(nTooth, pSet.get());
    SetCurrentToothMeasurement(nTooth, static_cast<int>(pBracket->data.nextBracketPoint), pSet.get());
    // The next point is 0 again after the last one was set. The flag then stays until
    // BeginToothMeasurement, and meanwhile clicks away from the tooth are refused. It changes only
    // after the call above has recorded the state.
    state.bToothFinished |= pBracket->data.nextBracketPoint == 0;
    FinishStep(std::move(pSet));
    return true;
}

// Makes no step if the tooth already is as wanted. Taking it back as present lifts only the flag;
// the cleared points don't return by it.
void CaseMeasurements::SetToothMissing(uint32_t nTooth, bool bMissing)
{
    if (nTooth >= ToothCount || GetToothMeasurement(nTooth)->IsDisabled() == bMissing)
        return;
    auto pSet = std::make_unique<HistorySet>();
    Measurement* pWidth = GetToothMeasurement(nTooth);
    if (bMissing) {
        pWidth->Disable(pSet.get());
        ClearDependents(nTooth, *pSet);
    } else {
        pWidth->Record(pSet.get());
        pWidth->data.disabled = false;
    }
    Brackets::ToothBracket* pBracket = document_.GetBrackets().GetToothBracket(nTooth);
    if (bMissing && pBracket) {
        pBracket->RecordState(pSet.get());
        for (uint32_t i = 0; i < pBracket->data.bracketPoints.size(); ++i)
            pBracket->data.ClearBracketObjectPoint({}, i);
        pBracket->UpdateFromBracketPoints();
        pBracket->ClearToothMeasurementFlags();
    }
    // The tooth that is being marked starts anew within the same step, as its points may just have
    // gone.
    if (nTooth == state.nToothMeasurement && IsMarkingTeeth())
        BeginToothMeasurement(nTooth, *pSet);
    FinishStep(std::move(pSet));
}

void CaseMeasurements::PrepareToothMarking()
{
    // Disable takes a set, but this one is never handed to the history, so the preparation makes
    // no step to undo.
    HistorySet dropped;
    for (uint32_t nTooth = 0; nTooth < ToothCount; ++nTooth) {
        document_.GetBrackets().EnsureBracket(nTooth);
        if (!GetToothMeasurement(nTooth)->IsComplete())
            GetToothMeasurement(nTooth)->Disable(&dropped);
    }
}

// Sets the width and the bracket points of a tooth from a table. Without an entry there or without
// a bracket, nothing changes.
void CaseMeasurements::SetPhantomMeasuremenst(int code, HistorySet* pSet)
{
    const uint32_t nTooth = document_.GetToothSlot(static_cast<uint32_t>(code));
    const PhantomPoints* pPoints = GetPhantomPoints(nTooth);
    Brackets::ToothBracket* pBracket = document_.GetBrackets().GetToothBracket(nTooth);
    PointToPointMeasurement* pWidth = pPoints && pBracket ? GetDistance(nTooth) : nullptr;
    if (!pWidth)
        return;
    const uint32_t nObject = document_.GetToothTypeFromIndex(nTooth);
    pBracket->RecordState(pSet);
    // The table must hold a point for each one the bracket counts.
    for (uint32_t i = 0; i < pBracket->CountBracketPoints(); ++i)
        pBracket->data.SetBracketObjectPoint({pPoints->bracket[i], nObject, 0}, i);
    pBracket->UpdateFromBracketPoints();
    if (pSet)
        pWidth->Record(pSet);
    // Comes before FollowWidth, which copies these ends into the bracket.
    pWidth->SetPoints({pPoints->width[0], nObject, 0}, {pPoints->width[1], nObject, 0});
    FollowWidth(nTooth, pSet);
}

} // namespace Kiru::Measurements

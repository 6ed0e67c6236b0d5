/*
 * Turns picked points into measurements, guides and planes. AddPickedPoint chooses by the active
 * tool; the Add methods then offer the point to an unfinished item through Extend or a search of
 * their own, and otherwise make a new one. A new item passes through Append, which records the old
 * state and puts the item in its list, and then PushAndAnnounce, which hands the set to the
 * history and tells the document. EndTool closes what is still open, so that the next pick starts
 * afresh.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/commands/itemcommands.h"
#include "kiru/history/historystack.h"
#include "kiru/measurements/casemeasurements.h"
#include "kiru/measurements/kinds/anglemeasurement.h"
#include "kiru/measurements/kinds/overlapmeasurements.h"
#include "kiru/measurements/kinds/planemeasurements.h"
#include "kiru/measurements/kinds/referencepointmeasurement.h"
#include "kiru/measurements/kinds/segmentmeasurement.h"

#include <QCoreApplication>

namespace Kiru::Measurements
{

namespace
{

using Math::GeometryObjectPoint;
using Utils::MakeRef;

// The three plane tools must stay together and in this order, because their distance from
// SagittalPlaneTool is the kind of the plane.
enum MeasurementTool : uint32_t {
    PointToPointTool = Geometry::FirstMeasurementTool,
    SegmentTool,
    SegmentAreaTool,
    AngleTool,
    PointToPlaneTool,
    SagittalPlaneTool,
    FrontalPlaneTool,
    HorizontalPlaneTool,
};

// The name must be marked with QT_TRANSLATE_NOOP in the same context where it is written, or Qt's
// tools won't collect it for translation.
std::wstring Translate(const char* name)
{
    return QCoreApplication::translate("QLabel", name).toStdWString();
}

// Takes over the set, so everything that belongs to the step must be in it before the call.
void PushAndAnnounce(Geometry::Geometry& document, std::unique_ptr<History::HistorySet> pSet)
{
    History::HistoryStack::Instance()->AddSet(std::move(pSet));
    document.ObjectAppearanceChanged();
    document.ObjectRedraw();
    document.ObjectChanged();
}

// A chain has no fixed number of points, so it is the flag that ends it and not a count.
bool IsOpenChain(const Measurement& chain)
{
    return !chain.data.allFinish;
}

bool LacksPoints(const Measurement& measurement)
{
    return !measurement.AreAllPointsSet();
}

} // namespace

template <typename Item>
void CaseMeasurements::Append(std::vector<Utils::Ref<Item>>& list, Item* pItem, History::HistorySet& set)
{
    // Must come before the current place changes, so that undo brings the old one back.
    RecordState(&set);
    set.Add(std::make_unique<History::ListCommand<Utils::Ref<Item>>>(&set, History::Added, &document_, &list,
                                                                     pItem));
    // The size before the item is added is its place: with three in the list, the new one becomes
    // number 3. Guides have no current place in the state.
    if constexpr (std::is_same_v<Item, Measurement>)
        state.nCurrentMeasurement = static_cast<uint32_t>(list.size());
    if constexpr (std::is_same_v<Item, CustomPlane>)
        state.nCurrentPlane = static_cast<uint32_t>(list.size());
    // From here the list shares ownership. Until then the caller's reference keeps the item alive,
    // which a temporary from MakeRef does to the end of the call.
    list.emplace_back(pItem);
}

void CaseMeasurements::Begin(Measurement* pMeasurement, const GeometryObjectPoint& first)
{
    // The first point is written directly, before the item enters the list, so the undo step needs
    // just the state and the addition. A kind that starts without points gets its first place
    // here.
    std::vector<MeasuredPoint>& points = pMeasurement->data.points;
    (points.empty() ? points.emplace_back() : points.front()) = {first, true};
    auto pSet = std::make_unique<History::HistorySet>();
    Append(vMeasurements, pMeasurement, *pSet);
    PushAndAnnounce(document_, std::move(pSet));
}

template <typename Kind, typename IsOpen>
bool CaseMeasurements::Extend(const GeometryObjectPoint& point, IsOpen isOpen)
{
    // Stops at the first measurement in list order that is of the kind, open and accepts the
    // point; one that refuses it lets the search go on.
    return std::ranges::any_of(vMeasurements, [&](Measurement* pMeasurement) {
        return dynamic_cast<Kind*>(pMeasurement) && isOpen(*pMeasurement) && pMeasurement->AddPoint(point);
    });
}

bool CaseMeasurements::AddPointToPointMeasurement(const GeometryObjectPoint& point)
{
    const char* name = QT_TRANSLATE_NOOP("QLabel", "Point to point");
    if (!Extend<PointToPointMeasurement>(point, LacksPoints))
        Begin(MakeRef<PointToPointMeasurement>(&document_, FreeProjection, Translate(name)), point);
    return true;
}

bool CaseMeasurements::AddSegmentMeasurement(const GeometryObjectPoint& point)
{
    const char* name = QT_TRANSLATE_NOOP("QLabel", "Segment");
    if (!Extend<SegmentMeasurement>(point, IsOpenChain))
        Begin(MakeRef<SegmentMeasurement>(&document_, FreeProjection, Translate(name)), point);
    return true;
}

bool CaseMeasurements::AddSegmentAreaMeasurement(const GeometryObjectPoint& point)
{
    const char* name = QT_TRANSLATE_NOOP("QLabel", "Segment Area");
    if (!Extend<SegmentAreaMeasurement>(point, IsOpenChain))
        Begin(MakeRef<SegmentAreaMeasurement>(&document_, FreeProjection, Translate(name)), point);
    return true;
}

bool CaseMeasurements::AddAngleMeasurement(const GeometryObjectPoint& point)
{
    if (!Extend<AngleMeasurement>(point, LacksPoints))
        Begin(MakeRef<AngleMeasurement>(&document_, Translate(QT_TRANSLATE_NOOP("QLabel", "Angle"))), point);
    return true;
}

bool CaseMeasurements::AddPointToPlaneMeasurement(const GeometryObjectPoint& point)
{
    // An unfinished measurement keeps the plane it was made with, even if another has become
    // current since.
    if (Extend<PointToPlaneMeasurement>(point, LacksPoints))
        return true;
    const char* name = QT_TRANSLATE_NOOP("QLabel", "Point to plane");
    CustomPlane* pPlane = GetCustomPlane(state.nCurrentPlane);
    // Without a current plane nothing is made, and the pick counts as not taken.
    if (pPlane)
        Begin(MakeRef<PointToPlaneMeasurement>(&document_, Translate(name), pPlane), point);
    return pPlane != nullptr;
}

bool CaseMeasurements::AddReferencePointMeasurement(const GeometryObjectPoint& point)
{
    const char* name = QT_TRANSLATE_NOOP("QLabel", "Reference point");
    // One point completes it, so there is no open one to look for and each pick makes a new
    // measurement.
    Begin(MakeRef<ReferencePointMeasurement>(&document_, NoProjection, Translate(name)), point);
    return true;
}

template <typename Kind>
bool CaseMeasurements::AddOverlap(const GeometryObjectPoint& point, const char* name)
{
    // While one is pending, a point goes to it or is refused; a second is not begun beside it.
    if (state.pPending)
        return dynamic_cast<Kind*>(state.pPending.get()) && state.pPending->AddPoint(point);
    const auto pNew = MakeRef<Kind>(&document_, Translate(name));
    auto pSet = std::make_unique<History::HistorySet>();
    // The type is named because the reference to the derived kind wouldn't let the compiler deduce
    // it.
    Append<Measurement>(vMeasurements, pNew, *pSet);
    // Set after Append has recorded the state, so undo returns to a state with nothing pending.
    state.pPending = pNew.get();
    // Given the same set, so that the new measurement and its first point are undone together.
    pNew->AddPoint(point, pSet.get());
    PushAndAnnounce(document_, std::move(pSet));
    return true;
}

bool CaseMeasurements::AddOverbiteMeasurement(const GeometryObjectPoint& point)
{
    return AddOverlap<OverbiteMeasurement>(point, QT_TRANSLATE_NOOP("QLabel", "Overbite"));
}

bool CaseMeasurements::AddOverjetMeasurement(const GeometryObjectPoint& point)
{
    return AddOverlap<OverjetMeasurement>(point, QT_TRANSLATE_NOOP("QLabel", "Overjet"));
}

bool CaseMeasurements::AddGuideLine(const GeometryObjectPoint& point)
{
    for (const auto& pGuide : vGuideLines) {
        // The first guide that lacks a point decides the result, even if it refuses this one.
        if (!pGuide->AreBothPointsSet())
            return pGuide->AddPoint(point);
    }
    const auto pNew = MakeRef<GuideLine>(&document_);
    pNew->data.name = Translate(QT_TRANSLATE_NOOP("QLabel", "Guide"));
    pNew->data.points[0] = {point, true};
    auto pSet = std::make_unique<History::HistorySet>();
    Append(vGuideLines, pNew.get(), *pSet);
    PushAndAnnounce(document_, std::move(pSet));
    return true;
}

bool CaseMeasurements::AddCustomPlane(const GeometryObjectPoint& point, uint32_t nKind)
{
    constexpr const char* Names[] = {QT_TRANSLATE_NOOP("QLabel", "Sagittal plane"),
                                     QT_TRANSLATE_NOOP("QLabel", "Frontal plane"),
                                     QT_TRANSLATE_NOOP("QLabel", "Horizontal plane")};
    if (nKind >= std::size(Names))
        return false;
    // For a horizontal plane, each plane in the list is asked first whether it takes the point.
    // The other two kinds get a new plane with each pick.
    if (nKind == CustomPlane::Horizontal && std::ranges::any_of(vCustomPlanes, [&](CustomPlane* pPlane) {
            return pPlane->AddPoint(point, nullptr);
        }))
        return true;
    auto pSet = std::make_unique<History::HistorySet>();
    Append(vCustomPlanes, MakeRef<CustomPlane>(&document_, Translate(Names[nKind]), point, nKind).get(),
           *pSet);
    PushAndAnnounce(document_, std::move(pSet));
    return true;
}

// Tools without a rule of their own may pick at any time. The symmetry tool needs the symmetry
// analysis to be current; outside of marking, the tooth tool needs the opposite, and the tooth
// measurements shown.
bool CaseMeasurements::AllowsPick(uint32_t nTool) const
{
    if (nTool == Geometry::ToothMeasurementTool)
        return IsMarkingTeeth() || (document_.bToothMeasurementsShown && !IsSymetryCurrent());
    return nTool != Geometry::SymmetryPointTool || IsSymetryCurrent();
}

bool CaseMeasurements::AddPickedPoint(const GeometryObjectPoint& point, const Math::Matrix&)
{
    const uint32_t nTool = document_.parameters.nTool;
    switch (nTool) {
    case PointToPointTool:
        return AddPointToPointMeasurement(point);
    case SegmentTool:
        return AddSegmentMeasurement(point);
    case SegmentAreaTool:
        return AddSegmentAreaMeasurement(point);
    case AngleTool:
        return AddAngleMeasurement(point);
    case PointToPlaneTool:
        return AddPointToPlaneMeasurement(point);
    case SagittalPlaneTool:
    case FrontalPlaneTool:
    case HorizontalPlaneTool:
        // FrontalPlaneTool, for example, gives 1, the place of its name in AddCustomPlane.
        return AddCustomPlane(point, nTool - SagittalPlaneTool);
    case Geometry::ToothMeasurementTool:
        // While teeth are marked, the point is an anatomical one unless the flag for the ends of
        // the width is set.
        if (IsMarkingTeeth() && !document_.parameters.bBracketEditingSecond)
            return AddAnatomicalPoint(point);
        return AddToothMeasurementPoint(point);
    case Geometry::SymmetryPointTool:
        return symetry.AddPoint(point);
    case Geometry::OverbiteTool:
        return AddOverbiteMeasurement(point);
    case Geometry::OverjetTool:
        return AddOverjetMeasurement(point);
    case Geometry::RegionTool: {
        const bool bPainted = AddRegionPoint(point);
        // A single click is a whole stroke, so it is closed at once and becomes its own undo step.
        EndRegionStroke();
        return bPainted;
    }
    case Geometry::GuideLineTool:
        return AddGuideLine(point);
    case Geometry::MacroPointTool:
        return macros.AddPoint(point);
    case Geometry::ReferencePointTool:
        return AddReferencePointMeasurement(point);
    default:
        return false;
    }
}

// Measurements with a fixed number of points stay open and take the next point when their tool is
// used again; chains would go on growing, so they are finished here.
void CaseMeasurements::EndTool(History::HistorySet* pSet)
{
    // The stroke becomes an undo step of its own and doesn't go into the set.
    EndRegionStroke();
    if (state.pPending) {
        // Comes before the reset, so that undo makes the measurement pending again.
        RecordState(pSet);
        state.pPending = {};
    }
    for (const auto& pMeasurement : vMeasurements) {
        auto* pChain = dynamic_cast<ChainMeasurement*>(pMeasurement.get());
        if (!pChain || !IsOpenChain(*pChain))
            continue;
        // Recorded while the chain is still open, so that undo opens it again.
        if (pSet)
            pChain->Record(pSet);
        pChain->SetAllFinish(true);
    }
}

} // namespace Kiru::Measurements

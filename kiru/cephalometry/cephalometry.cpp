/*
 * Holds the editing side of a tracing: landmarks, help lines and soft-tissue contours. An edit
 * checks its index or looks for the nearest point, records the lists it is about to change,
 * changes them and then notifies the document. That order matters, since the undo commands are
 * made from the state before the change. Landmarks are placed one after another along
 * nCurrentPoint. Contours keep their points in coordinates of their own, and a matrix brings these
 * into the picture, so moving or turning one leaves its points untouched.
 */
#include "kiru/cephalometry/cephalometry.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/history/commands/itemcommands.h"
#include "kiru/history/historystack.h"

#include <QCoreApplication>

#include <algorithm>
#include <tuple>

namespace Kiru::Cephalometry
{

using History::HistorySet;
using Math::Point;

namespace
{

// The lists are short, so undo exchanges them whole.
template <auto Member>
using HistoryCommandCephalometry = History::StateCommand<Member, std::shared_ptr<Cephalometry>>;
using CurrentPointCommand = HistoryCommandCephalometry<&Cephalometry::nCurrentPoint>;
using PointsCommand = HistoryCommandCephalometry<&Cephalometry::points>;
using FlagsCommand = HistoryCommandCephalometry<&Cephalometry::flags>;
using HistoryCommandCephalometryHelpLine = HistoryCommandCephalometry<&Cephalometry::helpLines>;
using HistoryCommandCephalometryContour = HistoryCommandCephalometry<&Cephalometry::softTissues>;

/// From the ring, on either side.
constexpr float RingReach = 1;

// Compares signed numbers, so that -1 is refused and not taken for a huge index.
bool IsIndexOf(int32_t nIndex, const auto& list)
{
    return nIndex >= 0 && nIndex < std::ssize(list);
}

std::wstring MakeHelpLineName()
{
    // One counter serves all tracings, and undo doesn't turn it back: after an undone second line
    // the next one is still number 3.
    static int nCount = 0;
    return QCoreApplication::translate("Cephalometry", "Line").toStdWString() + L' ' +
           std::to_wstring(++nCount);
}

void CentreRing(SoftTissueContour& contour)
{
    Point sum;
    for (size_t i = 0; i < contour.points.size(); ++i)
        sum += contour.GetPoint(i);
    // The mean of the points as they stand in the picture. Without points the former centre stays,
    // since there is nothing to divide by.
    if (!contour.points.empty())
        contour.centre = sum / static_cast<float>(contour.points.size());
}

} // namespace

template <typename... Commands>
void Cephalometry::Record(HistorySet* pSet)
{
    auto pOwnSet = std::make_unique<HistorySet>();
    // A set from the caller is only filled here, and putting it on the history stack stays the
    // caller's task. Several edits can share one undo step that way. The commands share ownership
    // of the tracing, so it lives as long as they do.
    HistorySet* pStep = pSet ? pSet : pOwnSet.get();
    (pStep->Add(std::make_unique<Commands>(pStep, pGeometry, shared_from_this())), ...);
    if (!pSet)
        History::HistoryStack::Instance()->AddSet(std::move(pOwnSet));
}

void Cephalometry::SetPointPosition(int32_t nIndex, const Point& point, HistorySet* pSet, bool bRecord)
{
    // Checked before recording, so that a wrong index leaves no undo step.
    if (!IsIndexOf(nIndex, points))
        return;
    if (bRecord)
        Record<PointsCommand>(pSet);
    points[nIndex].position = point;
    points[nIndex].bPlaced = true;
    NotifyOwner();
}

void Cephalometry::SetCurrentPoint(int32_t nIndex, HistorySet* pSet, bool bRecord)
{
    // The points are recorded along with the index because bPlaced is cleared below.
    if (bRecord)
        Record<CurrentPointCommand, PointsCommand>(pSet);
    nCurrentPoint = std::clamp(nIndex, -1, static_cast<int32_t>(points.size()));
    if (IsIndexOf(nCurrentPoint, points))
        points[nCurrentPoint].bPlaced = false;
    NotifyOwner();
}

void Cephalometry::GoToNextPoint(HistorySet* pSet, bool bRecord)
{
    if (bRecord)
        Record<CurrentPointCommand, PointsCommand>(pSet);
    const auto nCount = static_cast<int32_t>(points.size());
    // Starts one after the current index: -1 gives 0, and the count stays the count. Constructed
    // landmarks on the way are marked as placed and passed. With 0 current, 1 placed, 2 a midpoint
    // and 3 open, it stops at 3. Open landmarks before the start aren't looked at.
    nCurrentPoint = std::clamp(nCurrentPoint, -1, nCount - 1) + 1;
    for (; nCurrentPoint < nCount; ++nCurrentPoint) {
        CephalometryPoint& point = points[nCurrentPoint];
        point.bPlaced |= point.nConstruction != CephalometryPoint::ByUser;
        if (!point.bPlaced)
            break;
    }
    NotifyOwner();
}

void Cephalometry::AddHelpLinePoint(const Point& point)
{
    Record<HistoryCommandCephalometryHelpLine, FlagsCommand>(nullptr);
    // The first point opens a line, the second completes it and the third opens the next. The
    // index of a new line is the size of the list before it is added.
    if (helpLines.empty() || (helpLines.back().bSet[0] && helpLines.back().bSet[1])) {
        flags.nHighlightedHelpLine = static_cast<int32_t>(helpLines.size());
        helpLines.emplace_back().name = MakeHelpLineName();
    }
    HelpLine& line = helpLines.back();
    const size_t nEnd = line.bSet[0] ? 1 : 0;
    line.ends[nEnd] = point;
    line.bSet[nEnd] = true;
    NotifyOwner();
}

bool Cephalometry::MoveHelpLinePoint(const Point& point, int32_t nLine, int32_t nEnd, bool bRecord)
{
    if (!IsIndexOf(nLine, helpLines) || !IsIndexOf(nEnd, helpLines[nLine].ends))
        return false;
    // A drag passes true for a move that begins a new step; the moves after it belong to the same
    // undo.
    if (bRecord)
        Record<HistoryCommandCephalometryHelpLine>(nullptr);
    helpLines[nLine].ends[nEnd] = point;
    NotifyOwner();
    return true;
}

bool Cephalometry::FindNearestHelpLinePoint(const Point& point, float fMaximum, int32_t& nLine,
                                            int32_t& nEnd) const
{
    float fNearest = fMaximum;
    for (int32_t i = 0; i < std::ssize(helpLines); ++i) {
        for (int32_t k : {0, 1}) {
            const float fDistance = point.Distance(helpLines[i].ends[k]);
            // An end that isn't set has a position too, which must not count. Of equal distances
            // the first one stays, and an end exactly fMaximum away isn't found. When nothing is
            // found, nLine and nEnd keep their values.
            if (helpLines[i].bSet[k] && fDistance < fNearest)
                std::tie(fNearest, nLine, nEnd) = std::tuple(fDistance, i, k);
        }
    }
    return fNearest < fMaximum;
}

void Cephalometry::AddSoftTissuePoint(const Point& point, bool bNewContour)
{
    Record<HistoryCommandCephalometryContour, FlagsCommand>(nullptr);
    if (bNewContour || !HasCurrentSoftTissue()) {
        flags.nCurrentSoftTissue = static_cast<int32_t>(softTissues.size());
        softTissues.emplace_back();
    }
    // Taken only now, because adding a contour can move the list in memory.
    SoftTissueContour& contour = softTissues[flags.nCurrentSoftTissue];
    // The inverse makes GetPoint return the very place of the click: in a contour moved by 10
    // along y, a click at y = 12 is stored as 2.
    contour.points.push_back({point * Inverse(contour.matrix)});
    CentreRing(contour);
    NotifyOwner();
}

void Cephalometry::RemoveSoftTissue(const Point& point, float fRadius, bool bWholeContour)
{
    int32_t nContour = 0, nPoint = 0;
    if (!FindNearestSoftTissuePoint(point, fRadius, nContour, nPoint))
        return;
    Record<HistoryCommandCephalometryContour, FlagsCommand>(nullptr);
    SoftTissueContour& contour = softTissues[nContour];
    // Nothing could ever pick one without points.
    if (bWholeContour || contour.points.size() == 1) {
        softTissues.erase(softTissues.begin() + nContour);
        // Keeps the same contour current when an earlier one goes: with 2 current, removing 1
        // gives 1. When the current one goes, the one before it takes over. Index 0 stays and then
        // means the following contour, if there is one. The reference taken above is invalid after
        // the erase.
        if (flags.nCurrentSoftTissue > 0 && flags.nCurrentSoftTissue >= nContour)
            --flags.nCurrentSoftTissue;
    } else {
        contour.points.erase(contour.points.begin() + nPoint);
        CentreRing(contour);
    }
    NotifyOwner();
}

bool Cephalometry::MoveSoftTissuePoint(const Point& point, int32_t nContour, int32_t nPoint, bool bRecord)
{
    if (!IsIndexOf(nContour, softTissues) || !IsIndexOf(nPoint, softTissues[nContour].points))
        return false;
    if (bRecord)
        Record<HistoryCommandCephalometryContour>(nullptr);
    SoftTissueContour& contour = softTissues[nContour];
    // Stored in the contour's own coordinates, as in AddSoftTissuePoint. The ring is centred anew,
    // so it shifts along while a point is dragged.
    contour.points[nPoint].ptPosition = point * Inverse(contour.matrix);
    CentreRing(contour);
    NotifyOwner();
    return true;
}

bool Cephalometry::FindNearestSoftTissuePoint(const Point& point, float fMaximum, int32_t& nContour,
                                              int32_t& nPoint) const
{
    float fNearest = fMaximum;
    for (int32_t i = 0; i < std::ssize(softTissues); ++i) {
        for (int32_t k = 0; k < std::ssize(softTissues[i].points); ++k) {
            // Measured in the picture, since each contour has its own matrix.
            const float fDistance = point.Distance(softTissues[i].GetPoint(k));
            if (fDistance < fNearest)
                std::tie(fNearest, nContour, nPoint) = std::tuple(fDistance, i, k);
        }
    }
    return fNearest < fMaximum;
}

void Cephalometry::SetCurrentSoftTissue(int32_t nContour)
{
    // Choosing the current contour again leaves no undo step.
    if (nContour == flags.nCurrentSoftTissue)
        return;
    Record<FlagsCommand>(nullptr);
    flags.nCurrentSoftTissue = nContour;
    NotifyOwner();
}

bool Cephalometry::HasCurrentSoftTissue() const
{
    // The index alone proves nothing: it starts at 0 without any contour, and stays 0 when the
    // last one is removed.
    return IsIndexOf(flags.nCurrentSoftTissue, softTissues);
}

bool Cephalometry::IsOnCurrentSoftTissueRing(const Point& point) const
{
    return HasCurrentSoftTissue() && std::abs(point.Distance(softTissues[flags.nCurrentSoftTissue].centre) -
                                              SoftTissueContour::RingRadius) < RingReach;
}

void Cephalometry::TransformCurrentSoftTissue(const Math::Matrix& change, SoftTissueContour::State state,
                                              bool bRecord)
{
    if (!HasCurrentSoftTissue())
        return;
    if (bRecord)
        Record<HistoryCommandCephalometryContour>(nullptr);
    SoftTissueContour& contour = softTissues[flags.nCurrentSoftTissue];
    // The change is one in the picture, where the centre already is, so the centre takes it
    // directly. CentreRing isn't needed: a shift or turn of all the points carries their mean
    // along.
    contour.matrix = Product(change, contour.matrix);
    contour.centre = contour.centre * change;
    contour.nState = state;
    NotifyOwner();
}

void Cephalometry::ClearSoftTissueState()
{
    if (HasCurrentSoftTissue())
        softTissues[flags.nCurrentSoftTissue].nState = SoftTissueContour::Resting;
}

void Cephalometry::NotifyOwner() const
{
    if (!pGeometry)
        return;
    pGeometry->ObjectChanged();
    pGeometry->ObjectAppearanceChanged();
    pGeometry->ObjectRedraw();
}

void Cephalometry::Clear()
{
    // Neither records nor notifies. The current indices stay as they are, and the edits check them
    // against the lists before use.
    points.clear();
    lines.clear();
    measurements.clear();
    images.clear();
    softTissues.clear();
    helpLines.clear();
}

} // namespace Kiru::Cephalometry

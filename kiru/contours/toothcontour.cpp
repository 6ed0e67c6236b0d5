/*
 * Edits the points of a contour and keeps its undo steps and its geometry informed. Adding,
 * inserting, removing and resetting record the state before they change it, while reversing and
 * dragging record nothing. Only adding, inserting and removing notify the owner, the latter two
 * even if nothing has changed.
 */
#include "kiru/contours/toothcontour.h"

#include "kiru/contours/casecontours.h"
#include "kiru/contours/contourcommands.h"
#include "kiru/contours/tracing/refinement.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historyset.h"

#include <QCoreApplication>

#include <algorithm>

namespace Kiru::Contours
{

void ToothContour::SetToothIndex(uint32_t nTooth)
{
    nToothIndex_ = nTooth;
    // An index from 32 on counts as the lower jaw and gets no tooth number in its name.
    bUpperJaw = nTooth < 16;
    sName = nTooth < 32 ? QCoreApplication::translate("QLabel", "Tooth:").toStdWString() + L" " +
                              std::to_wstring(GetFdiNumber(nTooth))
                        : L"Object";
}

void ToothContour::RecordState(History::HistorySet* pSet)
{
    History::Record(pSet, std::make_unique<History::Contours::HistoryCommandToothContourPoint>(pSet, *this));
}

void ToothContour::NotifyOwner() const
{
    pGeometry->ObjectRedraw();
    pGeometry->ObjectTransformChanged();
    pGeometry->ObjectChanged();
}

void ToothContour::AddPoint(const Math::GeometryObjectPoint& point, History::HistorySet* pSet)
{
    RecordState(pSet);
    aPoints.push_back(point);
    NotifyOwner();
}

void ToothContour::InsertPoint(int nIndex)
{
    const auto n = static_cast<int>(aPoints.size());
    const auto pJaw = pGeometry->GetContours().GetJawSurface(bUpperJaw);
    if (pJaw && nIndex >= 0 && nIndex < n) {
        Math::GeometryObjectPoint point = aPoints[nIndex];
        const int nNext = (nIndex + 1) % n;
        const Math::Point before = aPoints[(nIndex + n - 1) % n].ptPosition,
                          after = aPoints[nNext].ptPosition;
        const bool bBefore = point.ptPosition.Distance(before) > point.ptPosition.Distance(after);
        const Math::Point middle = (point.ptPosition + (bBefore ? before : after)) * 0.5f;
        // The point is a copy that is moved first, so a surface that doesn't lead to the middle
        // leaves neither a change nor an undo step.
        if (FindFaceAgain(*pJaw, point) && MovePointOnSurface(*pJaw, point, middle)) {
            RecordState(nullptr);
            // Inserting at nIndex fills the gap before the point, at nNext the one after it. For
            // the last of 4 points nNext is 0: the new point goes to the front, which is the same
            // gap in a closed chain.
            aPoints.insert(aPoints.begin() + (bBefore ? nIndex : nNext), point);
        }
    }
    NotifyOwner();
}

void ToothContour::RemovePoint(int nIndex)
{
    if (nIndex >= 0 && nIndex < std::ssize(aPoints)) {
        RecordState(nullptr);
        aPoints.erase(aPoints.begin() + nIndex);
    }
    NotifyOwner();
}

void ToothContour::Reset(History::HistorySet* pSet)
{
    RecordState(pSet);
    aPoints.clear();
    bBuilt = false;
}

void ToothContour::ReversePoints()
{
    std::ranges::reverse(aPoints);
}

void ToothContour::DragPoint(const JawSurface& jaw, int nIndex, uint32_t nNeighbours,
                             const Math::GeometryObjectPoint& target)
{
    const auto n = static_cast<int>(aPoints.size());
    if (nIndex < 0 || nIndex >= n)
        return;
    // Has to be taken before the point is overwritten.
    const VectorD way = target.ptPosition - aPoints[nIndex].ptPosition;
    aPoints[nIndex] = target;
    // No point follows twice.
    const int nFollowing = static_cast<int>(std::min(nNeighbours, static_cast<uint32_t>(n - 1) / 2));
    // With 6 points at most 2 follow on either side, and the opposite one stays.
    for (int j = 1; j <= nFollowing; ++j) {
        for (int i : {nIndex + n - j, nIndex + j}) {
            Math::GeometryObjectPoint point = aPoints[i % n];
            // With 3 followers the shares of the way are 0.85, 0.6 and 0.35. A point that can't be
            // moved along the surface keeps its old place, as only the copy was touched.
            if (FindFaceAgain(jaw, point) &&
                MovePointOnSurface(jaw, point, way * (1.1 - j / (nFollowing + 1.0)) + point.ptPosition))
                aPoints[i % n] = point;
        }
    }
}

} // namespace Kiru::Contours

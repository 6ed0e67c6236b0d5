/*
 * Passes calls on the document to its observers, so that other code can report a change or ask for
 * a view without knowing who shows the case. Reports of changes and camera or visibility requests
 * are dropped while IsUpdating holds, and nothing here keeps them for later. Redraws, the flags,
 * the refresh and the text drawing go out even then. Two requests about the current view also go
 * to the application hooks, after the observers.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/applicationhooks.h"

namespace Kiru::Geometry
{

void Geometry::ObjectTransformChanged()
{
    if (IsUpdating())
        return;
    TellAll(vObservers, &GeometryObserver::TransformChanged);
}

// Code that changes the case during an update has to report the change again once the update is
// over, because a call made in between reaches nobody.
void Geometry::ObjectChanged()
{
    if (IsUpdating())
        return;
    TellAll(vObservers, &GeometryObserver::Changed);
}

void Geometry::ObjectAppearanceChanged()
{
    if (IsUpdating())
        return;
    TellAll(vObservers, &GeometryObserver::AppearanceChanged);
}

void Geometry::ObjectStateChanged()
{
    if (IsUpdating())
        return;
    TellAll(vObservers, &GeometryObserver::StateChanged);
}

void Geometry::ImagesChanged()
{
    if (IsUpdating())
        return;
    TellAll(vObservers, &GeometryObserver::ImagesChanged);
}

// Not held back by an update, unlike the reports above.
void Geometry::ObjectRedraw()
{
    TellAll(vObservers, &GeometryObserver::Redraw);
}

void Geometry::NotifyFlagA(bool bFlag)
{
    TellAll(vObservers, &GeometryObserver::FlagA, bFlag);
}

void Geometry::NotifyFlagB(bool bFlag)
{
    TellAll(vObservers, &GeometryObserver::FlagB, bFlag);
}

void Geometry::NotifyRefresh()
{
    TellAll(vObservers, &GeometryObserver::Refresh);
}

// The two numbers and the point are handed on unread.
void Geometry::NotifyPointEvent(uint64_t nFirst, const Math::Point& point, uint64_t nSecond)
{
    if (IsUpdating())
        return;
    TellAll(vObservers, &GeometryObserver::PointEvent, nFirst, point, nSecond);
}

void Geometry::SetViewCameras(const Math::Point& target, const float angles[3], float zoom,
                              History::HistorySet* pSet)
{
    if (IsUpdating())
        return;
    TellAll(vObservers, &GeometryObserver::SetViewCameras, target, angles, zoom, pSet);
}

void Geometry::SetBracketViewCameras(const Math::Point& target, const float angles[3], float zoom,
                                     uint32_t nMode, History::HistorySet* pSet)
{
    if (IsUpdating())
        return;
    TellAll(vObservers, &GeometryObserver::SetBracketViewCameras, target, angles, zoom, nMode, pSet);
}

// The history set is passed along as it came, so observers and hooks can record into the same undo
// step.
void Geometry::SetCurrentViewCamera(const Math::Point& target, const float angles[3], float zoom,
                                    History::HistorySet* pSet)
{
    if (IsUpdating())
        return;
    TellAll(vObservers, &GeometryObserver::SetCurrentViewCamera, target, angles, zoom, pSet);
    // Asked a second time because an observer may have begun an update during the call above; the
    // hooks are then left out.
    if (!IsUpdating())
        ApplicationHooks::Get()->SetCurrentViewCamera(target, angles, zoom, pSet);
}

void Geometry::SetJawsVisibleInLayout(bool bMaxilla, bool bMandible, uint32_t nLayout,
                                      History::HistorySet* pSet)
{
    if (IsUpdating())
        return;
    TellAll(vObservers, &GeometryObserver::SetJawsVisibleInLayout, bMaxilla, bMandible, nLayout, pSet);
}

// Works like SetCurrentViewCamera: observers first, then the hooks, unless an update has begun
// meanwhile.
void Geometry::SetJawsVisibleInCurrentView(bool bMaxilla, bool bMandible, History::HistorySet* pSet)
{
    if (IsUpdating())
        return;
    TellAll(vObservers, &GeometryObserver::SetJawsVisibleInCurrentView, bMaxilla, bMandible, pSet);
    if (!IsUpdating())
        ApplicationHooks::Get()->SetJawsVisibleInCurrentView(bMaxilla, bMandible, pSet);
}

void Geometry::DrawTextOverlay(double x1, double y1, double x2, double y2, const std::wstring& text,
                               uint32_t nColour, int nSize, uint32_t nFlags)
{
    TellAll(vObservers, &GeometryObserver::DrawTextOverlay, x1, y1, x2, y2, text, nColour, nSize, nFlags);
}

void Geometry::DrawTextAt(double x, double y, const std::wstring& text, uint32_t nColour)
{
    TellAll(vObservers, &GeometryObserver::DrawTextAt, x, y, text, nColour);
}

void Geometry::DrawTextAtPixel(uint32_t x, uint32_t y, const std::wstring& text, uint32_t nColour)
{
    TellAll(vObservers, &GeometryObserver::DrawTextAtPixel, x, y, text, nColour);
}

// A width can't be gathered from several observers, so the first one answers for all. Without
// observers the width is 0, which callers must not divide by.
uint32_t Geometry::GetTextWidth(const std::wstring& text)
{
    return vObservers.empty() ? 0 : vObservers.front()->GetTextWidth(text);
}

} // namespace Kiru::Geometry

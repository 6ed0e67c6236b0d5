#pragma once

#include "kiru/math/matrix.h"
#include "kiru/math/points.h"

#include <cstdint>
#include <string>

namespace Kiru::History
{
class HistorySet;
}

namespace Kiru::Geometry
{

class Geometry;

/// Told what happens in a case document. The study listens and passes it on.
class GeometryObserver
{
public:
    virtual void TransformChanged() = 0;
    virtual void AppearanceChanged() = 0;
    virtual void Changed() = 0;
    virtual void StateChanged() = 0;
    virtual void ImagesChanged() = 0;
    /// The meshes of these jaws were moved for good, or back by undo.
    virtual void JawsMoved(const Geometry& document, const Math::Matrix& m, bool bUpper, bool bLower) = 0;
    virtual void SetViewCameras(const Math::Point& target, const float angles[3], float zoom,
                                History::HistorySet* pSet) = 0;
    virtual void SetCurrentViewCamera(const Math::Point& target, const float angles[3], float zoom,
                                      History::HistorySet* pSet) = 0;
    virtual void SetBracketViewCameras(const Math::Point& target, const float angles[3], float zoom,
                                       uint32_t nMode, History::HistorySet* pSet) = 0;
    virtual void SetJawsVisibleInLayout(bool bMaxilla, bool bMandible, uint32_t nLayout,
                                        History::HistorySet* pSet) = 0;
    virtual void SetJawsVisibleInCurrentView(bool bMaxilla, bool bMandible, History::HistorySet* pSet) = 0;
    virtual void PointEvent(uint64_t nFirst, const Math::Point& point, uint64_t nSecond) = 0;
    /// A label between two places on the screen, in device pixels.
    virtual void DrawTextOverlay(double x1, double y1, double x2, double y2, const std::wstring& text,
                                 uint32_t nColour, int nSize, uint32_t nFlags) = 0;
    virtual void DrawTextAt(double x, double y, const std::wstring& text, uint32_t nColour) = 0;
    virtual void DrawTextAtPixel(uint32_t x, uint32_t y, const std::wstring& text, uint32_t nColour) = 0;
    /// The width of one line of text in pixels.
    virtual uint32_t GetTextWidth(const std::wstring& text) = 0;
    virtual void Redraw() = 0;
    virtual void Refresh() = 0;
    virtual void FlagA(bool bFlag) = 0;
    virtual void FlagB(bool bFlag) = 0;
    virtual void Notify(uint32_t nValue) = 0;

protected:
    ~GeometryObserver() = default;
};

/// Calls one operation of every observer, in the order in which they came.
template <typename Observers, typename Operation, typename... Arguments>
void TellAll(const Observers& observers, Operation operation, const Arguments&... arguments)
{
    for (auto* pObserver : observers)
        (pObserver->*operation)(arguments...);
}

} // namespace Kiru::Geometry

/*
 * Gives the events of the open case empty bodies, so a view overrides just those it handles and
 * ignores the rest. A new pure virtual in GeometryObserver needs an empty body here as well, or
 * each view has to write its own.
 */
#pragma once

#include "kiru/geometry/document/geometryobserver.h"

namespace Kiru::Studies
{

/// Told what happens in the open case: all that its documents tell, and that another document is current.
/// Views that paint text overlays listen here. Override what matters.
class StudyObserver : public Geometry::GeometryObserver
{
public:
    virtual void CurrentGeometryChanged() {}

    void TransformChanged() override {}
    void AppearanceChanged() override {}
    void Changed() override {}
    void StateChanged() override {}
    void ImagesChanged() override {}
    void JawsMoved(const Geometry::Geometry&, const Math::Matrix&, bool, bool) override {}
    void SetViewCameras(const Math::Point&, const float[3], float, History::HistorySet*) override {}
    void SetCurrentViewCamera(const Math::Point&, const float[3], float, History::HistorySet*) override {}
    void SetBracketViewCameras(const Math::Point&, const float[3], float, uint32_t,
                               History::HistorySet*) override
    {
    }
    void SetJawsVisibleInLayout(bool, bool, uint32_t, History::HistorySet*) override {}
    void SetJawsVisibleInCurrentView(bool, bool, History::HistorySet*) override {}
    void PointEvent(uint64_t, const Math::Point&, uint64_t) override {}
    void DrawTextOverlay(double, double, double, double, const std::wstring&, uint32_t, int,
                         uint32_t) override
    {
    }
    void DrawTextAt(double, double, const std::wstring&, uint32_t) override {}
    void DrawTextAtPixel(uint32_t, uint32_t, const std::wstring&, uint32_t) override {}
    // The one call that answers: a listener that doesn't measure text says 0.
    uint32_t GetTextWidth(const std::wstring&) override { return 0; }
    void Redraw() override {}
    void Refresh() override {}
    void FlagA(bool) override {}
    void FlagB(bool) override {}
    void Notify(uint32_t) override {}

protected:
    // Protected, so outside code can't delete a view through a StudyObserver pointer; that is left
    // to whoever owns the view by its own type.
    ~StudyObserver() = default;
};

} // namespace Kiru::Studies

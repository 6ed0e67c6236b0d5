#pragma once

#include "kiru/math/matrix.h"
#include "kiru/math/points.h"
#include "velmora/controller/enums.h"

#include <cstdint>
#include <vector>

namespace Kiru::Components
{
class BaseViewWidget;
class GLWidget;
class WorkspaceWidget;
} // namespace Kiru::Components

namespace Kiru::History
{
class HistorySet;
}

namespace Kiru::Studies
{
class Study;
}

namespace Kiru::Controller
{

/// The way to the 3D views, whichever layout is shown. What is not there is passed over.
class ViewsController
{
public:
    static ViewsController* GetInstance();

    /// Until the view ends. Of several views of one class the first one counts.
    void RegisterView(Components::BaseViewWidget* pView);
    /// The workspace registers itself, and null when it ends.
    void SetWorkspace(Components::WorkspaceWidget* pWorkspace) { pWorkspace_ = pWorkspace; }

    void SetView(Enums::ViewEnum view);
    Enums::ViewEnum GetView() const { return view_; }
    /// Null for pages that are no layout.
    Components::BaseViewWidget* GetViewWidget(Enums::ViewEnum view) const;
    Components::GLWidget* GetFirstGLWidget() const;

    // All views
    void SetStudy(Studies::Study* pStudy);
    void UpdateViews();
    /// The jaws come back in place of a picture. It is no undo step.
    void PutPictureAway();

    // The layout that is shown
    void SetViewDirection(uint32_t nPreset);
    void ResetCurrentView();
    /// Shows the case from where each view looks. If only lost, where it is out of the picture.
    void FitCurrentView(bool bOnlyIfLost);
    void SetJawsVisibleInCurrentView(bool bMaxilla, bool bMandible, History::HistorySet* pSet);
    void SetCurrentViewCamera(const Math::Point& target, const float angles[3], float zoom,
                              History::HistorySet* pSet);
    void ApplyVisibleCategories(const std::vector<int>& categories);

    // The layout with one view
    void FocusOneView();
    void GetCamera(Math::Matrix& rotation, Math::Point& pan, float& zoom) const;
    void SetCamera(const Math::Matrix& rotation, const Math::Point& pan, float zoom);
    /// The layout for texts on the bases as well.
    void SetDisplayMode(uint32_t nMode);

private:
    ViewsController() = default;
    template <typename View>
    View* Find() const;
    /// The current layout, or the view of the single-file dialog.
    Components::BaseViewWidget* GetCurrentViewWidget() const;

    Components::WorkspaceWidget* pWorkspace_ = nullptr;
    std::vector<Components::BaseViewWidget*> views_;
    Enums::ViewEnum view_ = Enums::One;
};

} // namespace Kiru::Controller

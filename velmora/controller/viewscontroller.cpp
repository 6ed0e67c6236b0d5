/*
 * Keeps a list of the registered views and sends each request to all of them, to the current
 * layout or to one found by its class. Find does the search by class on which the lookup by layout
 * builds. Only SetView changes view_, so calls for the current layout act on what was last set
 * there. Calls for the layout with one view go by class alone and reach it even while another
 * layout is shown.
 */
#include "velmora/controller/viewscontroller.h"

#include "kiru/components/glwidget.h"
#include "kiru/components/layouts/alignerdoubleviewwidget.h"
#include "kiru/components/layouts/doubleviewwidget.h"
#include "kiru/components/layouts/fourviewwidget.h"
#include "kiru/components/layouts/occlusionviewwidget.h"
#include "kiru/components/layouts/oneviewwidget.h"
#include "kiru/components/layouts/picturepicker.h"
#include "kiru/components/layouts/revdoubleviewwidget.h"
#include "kiru/components/layouts/revrotdoubleviewwidget.h"
#include "kiru/history/applicationhooks.h"
#include "velmora/components/workspacewidget.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/hintscontroller.h"
#include "velmora/controller/workflow.h"

namespace Kiru::Controller
{

using namespace Components;

ViewsController* ViewsController::GetInstance()
{
    static ViewsController controller;
    return &controller;
}

void ViewsController::RegisterView(BaseViewWidget* pView)
{
    views_.push_back(pView);
    // The tooltip is read at this moment, so a view has to set it before it registers.
    if (PicturePicker* pPicker = pView->GetPicturePicker())
        HintsController::GetInstance()->AddHint(pPicker, pPicker->toolTip());
    // The address is only compared, not followed: when destroyed is emitted, the derived parts of
    // the view are gone already. Without this the loops over views_ would reach a dead view.
    QObject::connect(pView, &QObject::destroyed, [this, pView] { std::erase(views_, pView); });
}

template <typename View>
View* ViewsController::Find() const
{
    // The cast accepts subclasses too, so the order of registration decides where one view class
    // derives from another.
    for (BaseViewWidget* pView : views_)
        if (auto* pFound = qobject_cast<View*>(pView))
            return pFound;
    return nullptr;
}

void ViewsController::SetView(Enums::ViewEnum view)
{
    if (!pWorkspace_)
        return;
    // Runs on each call, even if the layout stays the same. view_ is set before the workspace
    // switches, so whatever the switch calls back reads the new layout. Without a workspace view_
    // keeps its old value.
    PutPictureAway();
    view_ = view;
    pWorkspace_->SetView(view);
}

BaseViewWidget* ViewsController::GetViewWidget(Enums::ViewEnum view) const
{
    switch (view) {
    case Enums::One:
        return Find<OneViewWidget>();
    case Enums::Four:
        return Find<FourViewWidget>();
    case Enums::Double:
        return Find<DoubleViewWidget>();
    case Enums::RevDouble:
        return Find<RevDoubleViewWidget>();
    case Enums::RevRotDouble:
        return Find<RevRotDoubleViewWidget>();
    case Enums::Occlusion:
        return Find<OcclusionViewWidget>();
    case Enums::Aligner:
        return Find<AlignerDoubleViewWidget>();
    default:
        return nullptr;
    }
}

BaseViewWidget* ViewsController::GetCurrentViewWidget() const
{
    // GetViewWidget has no case for the dialog, whose view belongs to FileControler.
    return view_ == Enums::SingleFileDialog ? FileControler::GetInstance()->GetSingleFileView()
                                            : GetViewWidget(view_);
}

GLWidget* ViewsController::GetFirstGLWidget() const
{
    // The view that registered first answers, whether its layout is shown or not.
    return views_.empty() ? nullptr : views_.front()->m_pFocusedGLWidget;
}

void ViewsController::SetStudy(Studies::Study* pStudy)
{
    for (BaseViewWidget* pView : views_)
        pView->SetStudy(pStudy);
}

void ViewsController::UpdateViews()
{
    // Layouts that are hidden get the update as well, not just the current one.
    for (BaseViewWidget* pView : views_)
        pView->UpdateViews();
    // Every edit of the case ends here.
    Workflow::GetInstance()->UpdateFinish();
}

void ViewsController::PutPictureAway()
{
    if (const GLWidget* pView = GetFirstGLWidget())
        pView->GetLayout()->GetPicturePicker()->PutAway(false);
}

void ViewsController::SetViewDirection(uint32_t nPreset)
{
    if (BaseViewWidget* pView = GetCurrentViewWidget())
        pView->SetViewDirection(nPreset, false);
}

void ViewsController::ResetCurrentView()
{
    if (BaseViewWidget* pView = GetViewWidget(view_))
        pView->ResetView(nullptr);
}

void ViewsController::FitCurrentView(bool bOnlyIfLost)
{
    if (BaseViewWidget* pView = GetCurrentViewWidget())
        pView->Fit(bOnlyIfLost);
}

void ViewsController::SetJawsVisibleInCurrentView(bool bMaxilla, bool bMandible, History::HistorySet* pSet)
{
    if (BaseViewWidget* pView = GetCurrentViewWidget())
        pView->SetJawsVisible(bMaxilla, bMandible, pSet);
}

void ViewsController::SetCurrentViewCamera(const Math::Point& target, const float angles[3], float zoom,
                                           History::HistorySet* pSet)
{
    if (BaseViewWidget* pView = GetCurrentViewWidget())
        pView->SetCameraPose(target, angles, zoom, pSet);
}

void ViewsController::ApplyVisibleCategories(const std::vector<int>& categories)
{
    auto* pFourViews = Find<FourViewWidget>();
    // Depends on view_, so SetView has to come first. In other layouts the categories change
    // nothing here.
    if (!pFourViews || view_ != Enums::Four)
        return;
    // If a step lists both overlays, both calls are made, in the order of the list. Other
    // categories are passed over.
    for (const int nCategory : categories) {
        if (nCategory == SameContentOverlay)
            pFourViews->ShowSameContentInAllViews();
        else if (nCategory == SplitContentOverlay)
            pFourViews->ShowSplitContent();
    }
}

void ViewsController::FocusOneView()
{
    if (auto* pView = Find<OneViewWidget>()) {
        pView->setFocus(Qt::OtherFocusReason);
        // The second call takes the focus from the first, so the keyboard ends up with the GL
        // widget inside the layout.
        pView->m_pFocusedGLWidget->setFocus(Qt::OtherFocusReason);
    }
}

void ViewsController::GetCamera(Math::Matrix& rotation, Math::Point& pan, float& zoom) const
{
    // Without that layout the three outputs keep what the caller put in, so they need starting
    // values.
    if (const auto* pView = Find<OneViewWidget>())
        pView->GetCamera(rotation, pan, zoom);
}

void ViewsController::SetCamera(const Math::Matrix& rotation, const Math::Point& pan, float zoom)
{
    if (auto* pView = Find<OneViewWidget>())
        pView->SetCamera(rotation, pan, zoom);
}

void ViewsController::SetDisplayMode(uint32_t nMode)
{
    if (auto* pView = Find<OneViewWidget>())
        pView->SetDisplayMode(nMode);
    // No alternative to the first: both layouts get the mode if they exist, whichever is shown.
    if (auto* pView = Find<RevRotDoubleViewWidget>())
        pView->SetDisplayMode(nMode);
}

} // namespace Kiru::Controller

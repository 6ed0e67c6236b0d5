/*
 * Carries out the undo and redo of cameras and layout settings. Apply only exchanges the stored
 * state with the live one, so the same call serves both directions; redraws and signals wait for
 * EndUpdate. A deleted view or layout turns the calls into no-ops.
 */
#include "kiru/components/viewcommands.h"

#include <utility>

namespace Kiru::History::Components
{

using Kiru::Components::BaseViewWidget;
using Kiru::Components::GLWidget;

HistoryCommandGLWidget::HistoryCommandGLWidget(HistorySet* pOwner, GLWidget* pView)
    : HistoryCommand(pOwner), pView_(pView), camera_(pView->GetCamera())
{
}

void HistoryCommandGLWidget::BeginUpdate()
{
    if (pView_)
        pView_->BeginUpdate();
}

void HistoryCommandGLWidget::Apply()
{
    if (!pView_)
        return;
    const Kiru::Components::GLWidgetCamera live = pView_->GetCamera();
    pView_->SetCamera(camera_);
    camera_ = live;
}

void HistoryCommandGLWidget::EndUpdate()
{
    if (!pView_)
        return;
    pView_->EndUpdate();
    // While another update of this view is still open, signal and repaint are left to the
    // EndUpdate that closes the last one.
    if (pView_->IsUpdating())
        return;
    if (BaseViewWidget* pLayout = pView_->GetLayout())
        emit pLayout->UpdateComponentsSignal();
    pView_->update();
}

HistoryCommandBaseViewWidget::HistoryCommandBaseViewWidget(HistorySet* pOwner, BaseViewWidget* pLayout,
                                                           std::function<void()> listener)
    : HistoryCommand(pOwner), pLayout_(pLayout), state_(pLayout->state), listener_(std::move(listener))
{
}

void HistoryCommandBaseViewWidget::Apply()
{
    if (pLayout_)
        std::swap(pLayout_->state, state_);
}

void HistoryCommandBaseViewWidget::EndUpdate()
{
    if (!pLayout_)
        return;
    // Comes before the listener and the signal, so that both find the colours of the restored
    // state.
    pLayout_->ApplyColorFactors();
    if (listener_)
        listener_();
    emit pLayout_->UpdateComponentsSignal();
    pLayout_->UpdateViews();
}

} // namespace Kiru::History::Components

/*
 * Holds the 3D view layouts in a stack and brings the one asked for to the front. The constructor
 * puts each layout both in the stack and in ViewsController; SetView then gets it back from there
 * by its ViewEnum, sets which jaws its views show according to ApplyToController, and resets it.
 * Apart from that, an event filter on the whole application watches for sizes and positions that
 * come from the window system and has the layout around the widget done again.
 */
#include "velmora/components/viewcontainer.h"

#include "kiru/components/glwidget.h"
#include "kiru/components/layouts/alignerdoubleviewwidget.h"
#include "kiru/components/layouts/doubleviewwidget.h"
#include "kiru/components/layouts/fourviewwidget.h"
#include "kiru/components/layouts/occlusionviewwidget.h"
#include "kiru/components/layouts/oneviewwidget.h"
#include "kiru/components/layouts/revdoubleviewwidget.h"
#include "kiru/components/layouts/revrotdoubleviewwidget.h"
#include "velmora/controller/applytocontroller.h"
#include "velmora/controller/viewscontroller.h"

#include <QApplication>
#include <QHBoxLayout>
#include <QStackedWidget>

namespace Kiru::Components
{

using Controller::ApplyToController;
using Controller::ViewsController;

ViewContainer::ViewContainer(QWidget* pParent) : QWidget(pParent), pStack_(new QStackedWidget(this))
{
    const auto add = [this](BaseViewWidget* pLayout) {
        pStack_->addWidget(pLayout);
        ViewsController::GetInstance()->RegisterView(pLayout);
    };
    add(new OneViewWidget(pStack_));
    add(new FourViewWidget(pStack_));
    add(new DoubleViewWidget(pStack_));
    add(new RevDoubleViewWidget(pStack_));
    add(new RevRotDoubleViewWidget(pStack_));
    add(new OcclusionViewWidget(pStack_));
    add(new AlignerDoubleViewWidget(pStack_));
    pStack_->setCurrentIndex(0);

    auto* pLayout = new QHBoxLayout(this);
    pLayout->setContentsMargins(0, 0, 0, 0);
    pLayout->addWidget(pStack_);
    qApp->installEventFilter(this);
}

bool ViewContainer::eventFilter(QObject* pWatched, QEvent* pEvent)
{
    const bool bPlaced = pEvent->type() == QEvent::Resize || pEvent->type() == QEvent::Move;
    // Only the layout places what isn't a window to the user.
    if (bPlaced && pEvent->spontaneous() && pWatched->isWidgetType()) {
        const auto* pWidget = static_cast<const QWidget*>(pWatched);
        // A widget that isn't a window has a parent, so only the layout can be null.
        if (QLayout* pAround = pWidget->isWindow() ? nullptr : pWidget->parentWidget()->layout())
            pAround->invalidate();
    }
    // The event is only watched and still reaches its widget.
    return QWidget::eventFilter(pWatched, pEvent);
}

void ViewContainer::SetView(Enums::ViewEnum view)
{
    if (BaseViewWidget* pLayout = ViewsController::GetInstance()->GetViewWidget(view)) {
        pStack_->setCurrentWidget(pLayout);
        const ApplyToController* pJaws = ApplyToController::GetInstance();
        // One jaw is moved against the other there.
        const bool bAll = pJaws->GetSelectedJaws() == Controller::ApplyToNone || view == Enums::Occlusion;
        // With only the maxilla chosen the views get (true, false), in the occlusion layout (true,
        // true).
        for (GLWidget* pView : pLayout->GetViews())
            pView->SetJawsVisible(bAll || pJaws->IsMaxillaApplied(), bAll || pJaws->IsMandibleApplied());
        pLayout->ResetView(nullptr);
    }
}

} // namespace Kiru::Components

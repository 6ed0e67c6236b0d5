/*
 * Stacks a row of two jaw views on the stage tables and shifts room between them. Clicks in the
 * tables toggle the whole row, while right clicks in a view come through the event filter to
 * RightClick, which hides or shows the other view. GiveRoomToOnlyJaw runs at each update and reset
 * and overrides this when the document has just one jaw. View 0 is the upper jaw and view 1 the
 * lower; the code relies on that order.
 */
#include "kiru/components/layouts/alignerdoubleviewwidget.h"

#include "kiru/components/aligners/alignerwidget.h"
#include "kiru/components/glwidget.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/document/jaws.h"

#include <QApplication>
#include <QBoxLayout>
#include <QMouseEvent>

#include <algorithm>

namespace Kiru::Components
{

namespace
{

constexpr int ViewsShare = 5, TablesShare = 4;

} // namespace

// The tables are made before any view exists, so their callback must not run until AddView has
// filled the list.
AlignerDoubleViewWidget::AlignerDoubleViewWidget(QWidget* pParent)
    : BaseViewWidget(pParent),
      pTables_(new AlignerWidget([this] { return GetViews().front()->GetGeometry(); }, this)),
      pRow_(new QHBoxLayout)
{
    pRow_->setSpacing(2);
    for (GLWidget* pView : {AddView(UpperTeethView, true, false), AddView(LowerTeethView, false, true)}) {
        pRow_->addWidget(pView, 1);
        pView->installEventFilter(this);
    }
    auto* pColumn = new QVBoxLayout(this);
    pColumn->setContentsMargins(0, 0, 0, 0);
    pColumn->addLayout(pRow_, ViewsShare);
    pColumn->addWidget(pTables_, TablesShare);
    // One view still showing is enough to hide both; only when both are hidden do they come back.
    connect(pTables_, &AlignerWidget::tableWidgetClicked, this,
            [this] { ShowViews(std::ranges::all_of(GetViews(), &QWidget::isHidden)); });
}

void AlignerDoubleViewWidget::ShowViews(bool bShow)
{
    for (GLWidget* pView : GetViews())
        pView->setVisible(bShow);
    // A row without views would keep its share.
    static_cast<QBoxLayout*>(layout())->setStretchFactor(pRow_, bShow ? ViewsShare : 0);
}

void AlignerDoubleViewWidget::ResetView(History::HistorySet* pSet)
{
    // Showing both comes first, since GiveRoomToOnlyJaw then hides the view of a missing jaw
    // again.
    ShowViews(true);
    GiveRoomToOnlyJaw();
    BaseViewWidget::ResetView(pSet);
}

void AlignerDoubleViewWidget::GiveRoomToOnlyJaw()
{
    const Geometry::Geometry* pDocument = GetViews().front()->GetGeometry();
    const bool bUpper = pDocument && HasJaw(*pDocument, true);
    const bool bOnlyJaw = pDocument && bUpper != HasJaw(*pDocument, false);
    if (bOnlyJaw) {
        GetViews()[bUpper ? 1 : 0]->hide();
        // The focus moves along, or camera commands would act on the hidden view.
        m_pFocusedGLWidget = GetViews()[bUpper ? 0 : 1];
    } else if (bOnlyJaw_) {
        // Only on leaving the state with one jaw. Done at each update, it would bring back a view
        // that the user has hidden.
        for (GLWidget* pView : GetViews())
            pView->show();
    }
    bOnlyJaw_ = bOnlyJaw;
}

void AlignerDoubleViewWidget::UpdateViews()
{
    GiveRoomToOnlyJaw();
    BaseViewWidget::UpdateViews();
    pTables_->UpdateTables();
}

bool AlignerDoubleViewWidget::eventFilter(QObject* pWatched, QEvent* pEvent)
{
    const bool bRelease = pEvent->type() == QEvent::MouseButtonRelease;
    if (bRelease || pEvent->type() == QEvent::MouseButtonPress) {
        const auto& mouse = *static_cast<QMouseEvent*>(pEvent);
        // A right drag also ends in a release, so only one that ends near its press counts as a
        // click.
        if (!bRelease)
            pressPlace_ = mouse.pos();
        else if (mouse.button() == Qt::RightButton &&
                 (mouse.pos() - pressPlace_).manhattanLength() < QApplication::startDragDistance())
            RightClick(*static_cast<GLWidget*>(pWatched), mouse.pos());
    }
    return BaseViewWidget::eventFilter(pWatched, pEvent);
}

void AlignerDoubleViewWidget::RightClick(GLWidget& view, const QPoint& place)
{
    GLWidget* pOther = GetViews()[&view == GetViews()[0] ? 1 : 0];
    Geometry::Geometry* pDocument = view.GetGeometry();
    if (bOnlyJaw_)
        return;
    if (pOther->isHidden() || !pDocument) {
        pOther->show();
        return;
    }
    bool bMaxilla, bMandible;
    view.GetShownJaws(bMaxilla, bMandible);
    // The pick asks the document and not the view, so the document first gets the jaws that this
    // view shows. Otherwise a tooth that isn't seen here could be hit.
    pDocument->SetVisibleJaws(bMaxilla, bMandible);
    const Math::Point mouse = view.GetDevicePosition(place);
    if (Math::GeometryObjectPoint hit;
        pDocument->PickSurface(mouse.x, mouse.y, view.GetViewMatrix(), hit) &&
        Geometry::GeometryObjectTypes::IsTooth(static_cast<int>(hit.nObjectId)))
        pOther->hide();
}

} // namespace Kiru::Components

#pragma once

#include "kiru/components/layouts/baseviewwidget.h"

namespace Kiru::Components
{

class AlignerWidget;

/// The biting surfaces of both jaws side by side, and the stage table below them. A right click on a tooth
/// gives its view the room of both, one beside the steps gives the table all; another brings the rest back,
/// and so does each new begin of the step.
class AlignerDoubleViewWidget : public BaseViewWidget
{
    Q_OBJECT

public:
    explicit AlignerDoubleViewWidget(QWidget* pParent);

    void UpdateViews() override;
    void ResetView(History::HistorySet* pSet) override;
    bool eventFilter(QObject* pWatched, QEvent* pEvent) override;

private:
    /// Without them the tables have all the room.
    void ShowViews(bool bShow);
    /// The other view would have nothing to show.
    void GiveRoomToOnlyJaw();
    void RightClick(GLWidget& view, const QPoint& place);

    AlignerWidget* pTables_;
    QBoxLayout* pRow_;
    QPoint pressPlace_;
    bool bOnlyJaw_ = false;
};

} // namespace Kiru::Components

#pragma once

#include "kiru/components/aligners/stagecolumn.h"

#include <QHeaderView>
#include <QStyledItemDelegate>
#include <QTableWidget>

#include <optional>

namespace Kiru::Components
{

/// A press only says where it was.
class MyHeaderView : public QHeaderView
{
    Q_OBJECT

public:
    explicit MyHeaderView(QWidget* pParent) : QHeaderView(Qt::Vertical, pParent) {}

signals:
    void rowClicked(int nRow);

protected:
    void mousePressEvent(QMouseEvent* pEvent) override;
};

/// The stages of one jaw: a column for each tooth, a row for each stage. A step is dragged to another stage;
/// a block of steps, selected with Shift or the right button, is stretched by its end with Control or the
/// middle button. The right button on a step or on the number of a tooth has a menu. A gesture changes the
/// cells only, and ends with a signal upon which they are filled anew.
class MyTableWidget : public QTableWidget
{
    Q_OBJECT

public:
    enum Role { LoadRole = Qt::UserRole, MovementRole, RotationRole };

    MyTableWidget(bool bUpper, QWidget* pParent);

    /// FDI.
    int GetToothNumber(int nColumn) const;
    /// Empty, with so many stages.
    void Reset(int nRows, const Aligners::StepSize& limits);
    /// With its colour and its tooltip.
    QTableWidgetItem& SetCell(int nRow, int nColumn, const StageCell& cell);
    /// Down to its last cell, which is the last stage of the tooth.
    StageColumn GetColumn(int nColumn) const;
    /// Outlined in red. False when it was that already.
    bool SetCurrentStage(int nRow);
    void ScrollToCurrentStage();

signals:
    /// A right press beside the steps.
    void tableWidgetClicked();
    /// The way of the tooth is to be spread over all stages, or to be planned anew.
    void SpreadWanted(int nNumber);
    void RestoreWanted(int nNumber);
    void ColumnMoved(int nNumber);
    void ColumnStretched(int nNumber, int nFirstRow);
    void GestureDropped();

protected:
    void mousePressEvent(QMouseEvent* pEvent) override;
    void mouseDoubleClickEvent(QMouseEvent* pEvent) override { mousePressEvent(pEvent); }
    void mouseMoveEvent(QMouseEvent* pEvent) override;
    void mouseReleaseEvent(QMouseEvent* pEvent) override;
    void keyPressEvent(QKeyEvent* pEvent) override;
    void keyReleaseEvent(QKeyEvent* pEvent) override;
    void wheelEvent(QWheelEvent* pEvent) override;
    void resizeEvent(QResizeEvent* pEvent) override;

private:
    /// The same for who has no Alt key to click with: many window managers keep it.
    void ShowToothMenu(int nColumn, const QPoint& place);
    /// A click selects a cell unless it becomes one of the others.
    enum class Gesture { None, Click, Drag, Stretch, Range };

    void Drag(const QModelIndex& target);
    void ShowBlock();
    void SelectRangeTo(const QPoint& place);
    void CommitStretch();
    void ShowColumn(const StageColumn& column);
    void SelectRows(int nFirst, int nLast);

    bool bUpper_;
    Aligners::StepSize limits_;
    Gesture gesture_ = Gesture::None;
    QPoint pressPlace_;
    int nPressRow_ = 0;
    int nPressColumn_ = 0;
    bool bMoved_ = false;
    /// Of a drag: the column as it was at the press, and whether the step can stay where it is held.
    StageColumn before_;
    bool bDroppable_ = false;
    std::optional<StretchedBlock> block_;
};

class RowColorerItemDelegate : public QStyledItemDelegate
{
public:
    using QStyledItemDelegate::QStyledItemDelegate;
    void paint(QPainter* pPainter, const QStyleOptionViewItem& option,
               const QModelIndex& index) const override;
};

} // namespace Kiru::Components

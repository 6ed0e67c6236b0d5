/*
 * Draws the stage table of a jaw and turns mouse, wheel and key events into gestures on one
 * column. A press chooses the gesture, movement shows a provisional result through ShowColumn, and
 * a release or the wheel ends it, with a signal if the plan is to change. The cells are the
 * working data: movement and rotation lie in item roles, from which GetColumn rebuilds the steps.
 * Gestures replace items and lose their extra marks, so the receiver of the signal has to fill the
 * table again. The marked stage is the dynamic property "row", which the delegate reads while
 * painting.
 */
#include "kiru/components/aligners/mytablewidget.h"

#include "kiru/aligners/loadcolour.h"

#include <QApplication>
#include <QMenu>
#include <QMouseEvent>
#include <QPainter>

#include <algorithm>
#include <cmath>
#include <utility>

namespace Kiru::Components
{

namespace
{

// Eight teeth on each side of the midline.
constexpr int Columns = 16;
constexpr int CellSize = 22;

} // namespace

// The base class isn't called, so a press selects nothing. Below the last row the index is -1,
// which the receiver has to expect.
void MyHeaderView::mousePressEvent(QMouseEvent* pEvent)
{
    emit rowClicked(logicalIndexAt(pEvent->pos()));
}

// Paints in layers: background, shade or hover frame, text, and the outline of the current stage
// on top. The painter is shared between cells, hence the save and restore.
void RowColorerItemDelegate::paint(QPainter* pPainter, const QStyleOptionViewItem& option,
                                   const QModelIndex& index) const
{
    const QRect& cell = option.rect;
    const bool bSelected = option.state.testFlag(QStyle::State_Selected);
    pPainter->save();
    pPainter->fillRect(cell, index.data(Qt::BackgroundRole).value<QBrush>());
    const QColor shade(0, 0, 0, 150);
    if (option.state.testFlag(QStyle::State_MouseOver)) {
        pPainter->setPen(QPen(QColor(255, 165, 0), 2));
        pPainter->setBrush(bSelected ? shade : QColor(255, 255, 255, 50));
        pPainter->drawRect(cell.adjusted(2, 2, -2, -2));
    } else if (bSelected) {
        pPainter->fillRect(cell, shade);
    }
    QFont font = option.font;
    font.setPixelSize(9);
    pPainter->setFont(font);
    // Black can't be read in the shade.
    const QColor ink = index.data(Qt::ForegroundRole).value<QBrush>().color();
    pPainter->setPen(bSelected && ink == Qt::black ? Qt::white : ink);
    pPainter->drawText(cell, Qt::AlignCenter, index.data().toString());
    // The parent is the table, whose SetCurrentStage sets the property. Before the first call it
    // reads as 0, the hidden start row. Each cell draws its top and bottom edge, and the outer
    // columns close the sides, so the row gets one common outline.
    if (index.row() == parent()->property("row").toInt()) {
        pPainter->setPen(Qt::red);
        pPainter->drawLine(cell.topLeft(), cell.topRight());
        pPainter->drawLine(cell.bottomLeft(), cell.bottomRight());
        if (index.column() == 0)
            pPainter->drawLine(cell.topLeft(), cell.bottomLeft());
        if (index.column() == Columns - 1)
            pPainter->drawLine(cell.topRight(), cell.bottomRight());
    }
    pPainter->restore();
}

MyTableWidget::MyTableWidget(bool bUpper, QWidget* pParent)
    : QTableWidget(0, Columns, pParent), bUpper_(bUpper)
{
    setObjectName(bUpper ? "UpperAlignerTable" : "LowerAlignerTable");
    // His sides don't change with the language.
    setLayoutDirection(Qt::LeftToRight);
    setMouseTracking(true);
    viewport()->setAttribute(Qt::WA_Hover);
    setEditTriggers(NoEditTriggers);
    setCornerButtonEnabled(false);
    // The delegate needs the table as its parent, because it reads the property "row" from there.
    setItemDelegate(new RowColorerItemDelegate(this));
    setVerticalHeader(new MyHeaderView(this));
    verticalHeader()->setObjectName("AlingersTabVerticalHeader");
    verticalHeader()->setStyleSheet("::section {color: yellow; }");
    horizontalHeader()->setStyleSheet("::section {padding: 2px 0; }");
    horizontalHeader()->setSectionsClickable(false);
    for (QHeaderView* pHeader : {verticalHeader(), horizontalHeader()}) {
        pHeader->setMinimumSectionSize(CellSize);
        pHeader->setDefaultSectionSize(CellSize);
        pHeader->setSectionResizeMode(QHeaderView::Fixed);
    }
    horizontalHeader()->setContextMenuPolicy(Qt::CustomContextMenu);
    connect(horizontalHeader(), &QWidget::customContextMenuRequested, this, [this](const QPoint& place) {
        ShowToothMenu(horizontalHeader()->logicalIndexAt(place), horizontalHeader()->mapToGlobal(place));
    });
    for (int i = 0; i < Columns; ++i)
        setHorizontalHeaderItem(i, new QTableWidgetItem(QString::number(GetToothNumber(i))));
}

// Does nothing beside the columns or in a table without stages. The menu is shown without waiting
// for a choice, so it lives on the heap, deletes itself on closing, and its actions hold a copy of
// the number.
void MyTableWidget::ShowToothMenu(int nColumn, const QPoint& place)
{
    if (nColumn < 0 || rowCount() == 0)
        return;
    auto* pMenu = new QMenu(this);
    pMenu->setAttribute(Qt::WA_DeleteOnClose);
    const int nNumber = GetToothNumber(nColumn);
    pMenu->addAction(tr("Spread the movement of tooth %1 over all steps").arg(nNumber), this,
                     [this, nNumber] { emit SpreadWanted(nNumber); });
    pMenu->addAction(tr("Restore the movement of tooth %1").arg(nNumber), this,
                     [this, nNumber] { emit RestoreWanted(nNumber); });
    pMenu->popup(place);
}

int MyTableWidget::GetToothNumber(int nColumn) const
{
    // From the patient's right to his left, as in the views above.
    if (nColumn < 8)
        return (bUpper_ ? 18 : 48) - nColumn;
    // Column 8 is 21 or 31, and column 15 is 28 or 38. The branch above runs from 18 or 48 down to
    // 11 or 41.
    return (bUpper_ ? 13 : 23) + nColumn;
}

// Ending the gesture here keeps a later release from acting on cells that are no longer there.
// Rows that a gesture had added go too, as the count is set anew. The property "row" stays as it
// was.
void MyTableWidget::Reset(int nRows, const Aligners::StepSize& limits)
{
    limits_ = limits;
    gesture_ = Gesture::None;
    clearSelection();
    clearContents();
    setRowCount(nRows);
    for (int nRow = 0; nRow < nRows; ++nRow)
        setVerticalHeaderItem(nRow, new QTableWidgetItem(nRow == 0 ? tr("Start") : QString::number(nRow)));
    // The start row is hidden rather than left out, so that a row index is equal to its stage.
    if (nRows > 0)
        hideRow(0);
}

// The table owns the item and deletes the one it replaces, so the reference holds until the cell
// is set again. An empty cell is an item too, which tells a pause from a row past the tooth's end.
QTableWidgetItem& MyTableWidget::SetCell(int nRow, int nColumn, const StageCell& cell)
{
    auto* pItem = new QTableWidgetItem;
    pItem->setData(LoadRole, cell.fLoad);
    pItem->setData(MovementRole, cell.fMovement);
    pItem->setData(RotationRole, cell.fRotation);
    pItem->setBackground(Aligners::GetLoadColour(cell.fLoad));
    pItem->setForeground(Qt::black);
    if (cell.fLoad > 0)
        pItem->setToolTip(QString("%L1 mm\n%L2 ").arg(cell.fMovement).arg(cell.fRotation) + QChar(0xB0));
    setItem(nRow, nColumn, pItem);
    return *pItem;
}

// Growing to each row that has an item fills gaps with empty cells: items in rows 1 to 5 give a
// size of 6. After ShowColumn each row from 1 on has an item, so the column then reaches the end
// of the table. The load is computed again from the limits, not read from its role.
StageColumn MyTableWidget::GetColumn(int nColumn) const
{
    StageColumn column(1);
    for (int nRow = 1; nRow < rowCount(); ++nRow) {
        if (const QTableWidgetItem* pItem = item(nRow, nColumn)) {
            column.resize(nRow + 1);
            column[nRow] = {{pItem->data(MovementRole).toFloat(), pItem->data(RotationRole).toFloat()},
                            limits_};
        }
    }
    return column;
}

// A stage past the end marks the last row. The outline is painted by the delegate, so a change
// needs a repaint of the viewport.
bool MyTableWidget::SetCurrentStage(int nRow)
{
    nRow = std::min(nRow, rowCount() - 1);
    if (property("row") == nRow)
        return false;
    setProperty("row", nRow);
    viewport()->update();
    return true;
}

void MyTableWidget::ScrollToCurrentStage()
{
    scrollTo(model()->index(std::max(property("row").toInt(), 1), columnAt(0)), PositionAtCenter);
}

// Adds rows if a gesture made the column longer than the table, and empties those below a shorter
// one. It writes to the pressed column, so a press has to come first.
void MyTableWidget::ShowColumn(const StageColumn& column)
{
    for (int nRow = rowCount(); nRow < std::ssize(column); ++nRow) {
        insertRow(nRow);
        setVerticalHeaderItem(nRow, new QTableWidgetItem(QString::number(nRow)));
    }
    for (int nRow = 1; nRow < rowCount(); ++nRow)
        SetCell(nRow, nPressColumn_, nRow < std::ssize(column) ? column[nRow] : StageCell());
}

void MyTableWidget::SelectRows(int nFirst, int nLast)
{
    clearSelection();
    setRangeSelected({std::min(nFirst, nLast), nPressColumn_, std::max(nFirst, nLast), nPressColumn_}, true);
}

// Chooses the gesture from the button, the keys and the cell. The base class isn't called, so
// selection is wholly in the hands of this class.
void MyTableWidget::mousePressEvent(QMouseEvent* pEvent)
{
    const Qt::MouseButton button = pEvent->button();
    // A second button doesn't disturb what the first is doing.
    if (gesture_ != Gesture::None && (pEvent->buttons() & ~button))
        return;
    gesture_ = Gesture::None;
    const Qt::KeyboardModifiers keys = pEvent->modifiers();
    // With Alt the right button spreads the tooth and the left one restores it, on any row of the
    // column.
    if (const int nColumn = columnAt(pEvent->x());
        nColumn >= 0 && (keys & Qt::AltModifier) && button != Qt::MiddleButton) {
        button == Qt::RightButton ? emit SpreadWanted(GetToothNumber(nColumn))
                                  : emit RestoreWanted(GetToothNumber(nColumn));
        return;
    }
    // A place without a cell gives an invalid index, whose load reads as 0, so it is handled like
    // an empty cell.
    const QModelIndex pressed = indexAt(pEvent->pos());
    const bool bLoaded = pressed.data(LoadRole).toFloat() > 0;
    const bool bOnSelection = bLoaded && selectionModel()->isSelected(pressed);
    // A press on the selection has to keep it, because a stretch takes its block from there.
    if (!bOnSelection)
        clearSelection();
    if (!bLoaded) {
        if (button == Qt::RightButton)
            emit tableWidgetClicked();
        return;
    }

    pressPlace_ = pEvent->pos();
    nPressRow_ = pressed.row();
    nPressColumn_ = pressed.column();
    bMoved_ = bDroppable_ = false;
    if (bOnSelection && (button == Qt::MiddleButton || (keys & Qt::ControlModifier))) {
        gesture_ = Gesture::Stretch;
        // This class selects one run of cells in one column at a time, so the first range is the
        // whole block.
        const QTableWidgetSelectionRange rows = selectedRanges().first();
        block_.emplace(GetColumn(nPressColumn_), rows.topRow(), rows.bottomRow(), nPressRow_, limits_);
    } else if (button != Qt::LeftButton && button != Qt::RightButton) {
        gesture_ = Gesture::Click;
    } else if (button == Qt::RightButton || (keys & (Qt::ShiftModifier | Qt::ControlModifier))) {
        gesture_ = Gesture::Range;
    } else {
        gesture_ = Gesture::Drag;
        // Kept so that each movement of the drag can start from the untouched column.
        before_ = GetColumn(nPressColumn_);
    }
}

void MyTableWidget::mouseMoveEvent(QMouseEvent* pEvent)
{
    if (gesture_ == Gesture::None || gesture_ == Gesture::Click)
        return;
    // Once the drag distance is passed it stays passed, even if the mouse returns to where it was
    // pressed.
    bMoved_ |= (pEvent->pos() - pressPlace_).manhattanLength() > QApplication::startDragDistance();
    if (!bMoved_)
        return;
    // Valid only inside the viewport, in the pressed column and below the start row. An invalid
    // target puts a drag back and leaves a stretch as it is.
    QModelIndex target = viewport()->rect().contains(pEvent->pos()) ? indexAt(pEvent->pos()) : QModelIndex();
    if (target.column() != nPressColumn_ || target.row() < 1)
        target = {};
    if (gesture_ == Gesture::Drag) {
        Drag(target);
    } else if (gesture_ == Gesture::Range) {
        SelectRangeTo(pEvent->pos());
    } else if (target.isValid()) {
        block_->StretchTo(target.row());
        ShowBlock();
    }
}

// Begins again from the column at the press, so that steps pushed aside on the way return once the
// mouse has moved on. MoveCell may leave a half-changed copy when it fails; then the old column is
// shown and the pressed step selected.
void MyTableWidget::Drag(const QModelIndex& target)
{
    const int nRow = target.row();
    StageColumn column = before_;
    // Gives each row of the table a cell, since the target may lie below the last stage of the
    // tooth.
    column.resize(rowCount());
    bDroppable_ = nRow > 0 && nRow != nPressRow_ && MoveCell(column, nPressRow_, nRow);
    ShowColumn(bDroppable_ ? column : before_);
    clearSelection();
    if (bDroppable_)
        item(nRow, nPressColumn_)->setBackground(QColor(5, 102, 8));
    else
        SelectRows(nPressRow_, nPressRow_);
}

void MyTableWidget::ShowBlock()
{
    // Row 0 never changes, so 0 means that nothing has been spread yet.
    if (block_->GetFirstChanged() == 0)
        return;
    const StageColumn& column = block_->GetColumn();
    ShowColumn(column);
    // The percentage is cut off, not rounded: a load of 0.256 shows 25%.
    for (int i = block_->GetFirst(); i <= block_->GetLast(); ++i)
        item(i, nPressColumn_)->setText(QString::number(std::trunc(column[i].fLoad * 100)) + "%");
    SelectRows(block_->GetFirst(), block_->GetLast());
}

// Between cells the selection stays as it is; over another column or an empty cell it is cleared.
void MyTableWidget::SelectRangeTo(const QPoint& place)
{
    const QTableWidgetItem* pItem = itemAt(place);
    if (!pItem)
        return;
    if (pItem->column() == nPressColumn_ && pItem->data(LoadRole).toFloat() > 0)
        SelectRows(nPressRow_, pItem->row());
    else
        clearSelection();
}

// Ends the gesture before the signal, so that a release that follows does nothing more. An
// unchanged block sends no signal.
void MyTableWidget::CommitStretch()
{
    gesture_ = Gesture::None;
    if (block_->GetFirstChanged() > 0)
        emit ColumnStretched(GetToothNumber(nPressColumn_), block_->GetFirstChanged());
}

void MyTableWidget::mouseReleaseEvent(QMouseEvent* pEvent)
{
    if (gesture_ == Gesture::None)
        return;
    // Takes the last position into account, in case no movement was reported there.
    mouseMoveEvent(pEvent);
    const Gesture gesture = std::exchange(gesture_, Gesture::None);
    // The range stays selected, ready to be stretched by the next press.
    if (bMoved_ && gesture == Gesture::Range)
        return;
    // A signal is sent either way, as the drag has replaced the items of the column.
    if (bMoved_ && gesture == Gesture::Drag) {
        if (bDroppable_)
            emit ColumnMoved(GetToothNumber(nPressColumn_));
        else
            emit GestureDropped();
        return;
    }
    if (gesture == Gesture::Stretch)
        CommitStretch();
    // Comes after the commit, whose receiver may have refilled the table. What remains is a click
    // or a stretch, and it selects the cell under the mouse.
    clearSelection();
    if (QTableWidgetItem* pItem = itemAt(pEvent->pos()))
        pItem->setSelected(true);
    if (gesture == Gesture::Range && pEvent->button() == Qt::RightButton)
        ShowToothMenu(nPressColumn_, pEvent->globalPos());
}

void MyTableWidget::keyPressEvent(QKeyEvent* pEvent)
{
    // They are for the window: undo, and the steps.
    pEvent->ignore();
}

// Letting go of the key commits a stretch while the button is still down.
void MyTableWidget::keyReleaseEvent(QKeyEvent* pEvent)
{
    if (gesture_ == Gesture::Stretch && (pEvent->key() == Qt::Key_Control || pEvent->key() == Qt::Key_Shift))
        CommitStretch();
    pEvent->ignore();
}

void MyTableWidget::wheelEvent(QWheelEvent* pEvent)
{
    const bool bLeft = pEvent->buttons().testFlag(Qt::LeftButton);
    if (gesture_ == Gesture::Stretch && bLeft) {
        // Without a movement it evens the block out.
        block_->SpreadSelection();
        ShowBlock();
        CommitStretch();
        return;
    }
    if (gesture_ != Gesture::Range || !bLeft) {
        QTableWidget::wheelEvent(pEvent);
        return;
    }
    // With Shift it would turn a page.
    QWheelEvent plain(pEvent->position(), pEvent->globalPosition(), pEvent->pixelDelta(),
                      pEvent->angleDelta(), pEvent->buttons(), Qt::NoModifier, pEvent->phase(),
                      pEvent->inverted());
    QTableWidget::wheelEvent(&plain);
    // Counts as movement, so that the release keeps the range instead of selecting a single cell.
    bMoved_ = true;
    SelectRangeTo(pEvent->position().toPoint());
}

void MyTableWidget::resizeEvent(QResizeEvent* pEvent)
{
    QTableWidget::resizeEvent(pEvent);
    // The columns share the width but don't shrink below CellSize: 480 pixels give 30 each, 320
    // give 22.
    horizontalHeader()->setDefaultSectionSize(std::max(CellSize, viewport()->width() / Columns));
}

} // namespace Kiru::Components

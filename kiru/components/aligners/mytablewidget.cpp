#include "kiru/components/aligners/mytablewidget.h"

#include "kiru/aligners/loadcolour.h"

#include <QApplication>
#include <QMouseEvent>
#include <QPainter>

#include <algorithm>
#include <utility>

namespace Kiru::Components
{

namespace
{

constexpr int Columns = 16;
constexpr int CellSize = 22;

} // namespace

void MyHeaderView::mousePressEvent(QMouseEvent* pEvent)
{
    emit rowClicked(logicalIndexAt(pEvent->pos()));
}

void RowColorerItemDelegate::paint(QPainter* pPainter, const QStyleOptionViewItem& option,
                                   const QModelIndex& index) const
{
    const QRect& cell = option.rect;
    const bool bSelected = option.state.testFlag(QStyle::State_Selected);
    pPainter->save();
    pPainter->fillRect(cell, index.data(Qt::BackgroundRole).value<QBrush>());
    QFont font = option.font;
    font.setPixelSize(9);
    pPainter->setFont(font);
    pPainter->setPen(index.data(Qt::ForegroundRole).value<QBrush>().color());
    pPainter->drawText(cell, Qt::AlignCenter, index.data().toString());
    if (bSelected)
        pPainter->fillRect(cell, QColor(0, 0, 0, 100));
    if (option.state.testFlag(QStyle::State_MouseOver)) {
        pPainter->setPen(QPen(QColor(255, 165, 0), 2));
        pPainter->setBrush(QColor(255, 255, 255, bSelected ? 0 : 50));
        pPainter->drawRect(cell.adjusted(2, 2, -2, -2));
    }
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
    setMouseTracking(true);
    viewport()->setAttribute(Qt::WA_Hover);
    setEditTriggers(NoEditTriggers);
    setCornerButtonEnabled(false);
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
    for (int i = 0; i < Columns; ++i)
        setHorizontalHeaderItem(i, new QTableWidgetItem(QString::number(GetToothNumber(i))));
}

int MyTableWidget::GetToothNumber(int nColumn) const
{
    return (nColumn < 8 ? 18 - nColumn : 13 + nColumn) + (bUpper_ ? 0 : 20);
}

void MyTableWidget::Reset(int nRows)
{
    gesture_ = Gesture::None;
    clearContents();
    setRowCount(nRows);
    for (int nRow = 0; nRow < nRows; ++nRow)
        setVerticalHeaderItem(nRow, new QTableWidgetItem(nRow == 0 ? tr("Start") : QString::number(nRow)));
    if (nRows > 0)
        hideRow(0);
}

QTableWidgetItem& MyTableWidget::SetCell(int nRow, int nColumn, const StageCell& cell)
{
    auto* pItem = new QTableWidgetItem;
    pItem->setData(LoadRole, cell.fLoad);
    pItem->setData(MovementRole, cell.fMovement);
    pItem->setData(RotationRole, cell.fRotation);
    pItem->setBackground(Aligners::GetLoadColour(cell.fLoad));
    if (cell.fLoad > 0)
        pItem->setToolTip(QString("%1 mm\n%2 ").arg(cell.fMovement).arg(cell.fRotation) + QChar(0xB0));
    setItem(nRow, nColumn, pItem);
    return *pItem;
}

StageColumn MyTableWidget::GetColumn(int nColumn) const
{
    StageColumn column(rowCount());
    for (int nRow = 0; nRow < rowCount(); ++nRow) {
        if (const QTableWidgetItem* pItem = item(nRow, nColumn))
            column[nRow] = {pItem->data(LoadRole).toFloat(), pItem->data(MovementRole).toFloat(),
                            pItem->data(RotationRole).toFloat()};
    }
    return column;
}

void MyTableWidget::SetCurrentStage(int nRow)
{
    nRow = std::min(nRow, rowCount() - 1);
    if (property("row") == nRow)
        return;
    setProperty("row", nRow);
    scrollTo(model()->index(std::max(nRow, 1), 0));
    viewport()->update();
}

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

void MyTableWidget::mousePressEvent(QMouseEvent* pEvent)
{
    if (gesture_ != Gesture::None)
        return;
    const QModelIndex pressed = indexAt(pEvent->pos());
    const Qt::MouseButton button = pEvent->button();
    if (const int nColumn = columnAt(pEvent->x()); nColumn >= 0 && (pEvent->modifiers() & Qt::AltModifier)) {
        emit AltClicked(GetToothNumber(nColumn), button);
        return;
    }
    if (!(pressed.data(LoadRole).toFloat() > 0)) {
        clearSelection();
        if (button == Qt::RightButton)
            emit tableWidgetClicked();
        return;
    }

    pressPlace_ = pEvent->pos();
    nPressRow_ = nBlockFirst_ = nBlockLast_ = pressed.row();
    nPressColumn_ = pressed.column();
    before_ = GetColumn(nPressColumn_);
    bMoved_ = false;
    nFirstChanged_ = 0;
    if (button == Qt::MiddleButton || (pEvent->modifiers() & Qt::ControlModifier)) {
        gesture_ = Gesture::Stretch;
        if (selectionModel()->isSelected(pressed)) {
            for (const QModelIndex& selected : selectedIndexes()) {
                nBlockFirst_ = std::min(nBlockFirst_, selected.row());
                nBlockLast_ = std::max(nBlockLast_, selected.row());
            }
        }
    } else {
        gesture_ = button == Qt::RightButton || (pEvent->modifiers() & Qt::ShiftModifier) ? Gesture::Range
                                                                                          : Gesture::Drag;
    }
    SelectRows(nBlockFirst_, nBlockLast_);
}

void MyTableWidget::mouseMoveEvent(QMouseEvent* pEvent)
{
    if (gesture_ == Gesture::None)
        return;
    bMoved_ |= (pEvent->pos() - pressPlace_).manhattanLength() > QApplication::startDragDistance();
    if (!bMoved_)
        return;
    QModelIndex target = viewport()->rect().contains(pEvent->pos()) ? indexAt(pEvent->pos()) : QModelIndex();
    if (target.column() != nPressColumn_ || target.row() < 1)
        target = {};
    if (gesture_ == Gesture::Drag)
        Drag(target);
    else if (gesture_ == Gesture::Stretch && target.isValid())
        Stretch(target);
    else if (gesture_ == Gesture::Range && target.data(LoadRole).toFloat() > 0)
        SelectRows(nPressRow_, target.row());
}

void MyTableWidget::Drag(const QModelIndex& target)
{
    const int nRow = target.row();
    StageColumn column = before_;
    column.resize(rowCount());
    const bool bTaken = nRow > 0 && nRow != nPressRow_ && MoveCell(column, nPressRow_, nRow);
    ShowColumn(bTaken ? column : before_);
    nFirstChanged_ = bTaken ? std::min(nRow, nPressRow_) : 0;
    clearSelection();
    if (bTaken)
        item(nRow, nPressColumn_)->setBackground(QColor(5, 102, 8));
}

void MyTableWidget::Stretch(const QModelIndex& target)
{
    // The end that is nearer to the press follows the mouse; a single cell grows either way.
    const int nRow = target.row();
    const bool bLastEnd = nBlockFirst_ == nBlockLast_ ? nRow >= nPressRow_
                                                      : nPressRow_ - nBlockFirst_ >= nBlockLast_ - nPressRow_;
    const int nFirst = bLastEnd ? nBlockFirst_ : std::min(nRow, nBlockLast_);
    const int nLast = bLastEnd ? std::max(nRow, nBlockFirst_) : nBlockLast_;
    StageColumn column = before_;
    if (!SpreadCells(column, nBlockFirst_, nBlockLast_, nFirst, nLast))
        return;
    ShowColumn(column);
    for (int i = nFirst; i <= nLast; ++i)
        item(i, nPressColumn_)->setText(QString::number(static_cast<int>(column[i].fLoad * 100)) + "%");
    SelectRows(nFirst, nLast);
    nFirstChanged_ = std::min(nFirst, nBlockFirst_);
}

void MyTableWidget::EndGesture()
{
    const Gesture gesture = std::exchange(gesture_, Gesture::None);
    if (!bMoved_ || (gesture != Gesture::Drag && gesture != Gesture::Stretch))
        return;
    if (nFirstChanged_ == 0)
        emit GestureDropped();
    else if (gesture == Gesture::Drag)
        emit ColumnMoved(GetToothNumber(nPressColumn_));
    else
        emit ColumnStretched(GetToothNumber(nPressColumn_), nFirstChanged_);
}

void MyTableWidget::mouseReleaseEvent(QMouseEvent* pEvent)
{
    mouseMoveEvent(pEvent);
    EndGesture();
}

void MyTableWidget::keyPressEvent(QKeyEvent* pEvent)
{
    // They are for the window: undo, and the steps.
    pEvent->ignore();
}

void MyTableWidget::keyReleaseEvent(QKeyEvent* pEvent)
{
    if (gesture_ == Gesture::Stretch && (pEvent->key() == Qt::Key_Control || pEvent->key() == Qt::Key_Shift))
        EndGesture();
    pEvent->ignore();
}

void MyTableWidget::wheelEvent(QWheelEvent* pEvent)
{
    if (gesture_ != Gesture::Stretch) {
        QTableWidget::wheelEvent(pEvent);
        return;
    }
    // Without a movement it evens the block out.
    if (!std::exchange(bMoved_, true))
        Stretch(
            model()->index(nPressRow_ - nBlockFirst_ >= nBlockLast_ - nPressRow_ ? nBlockLast_ : nBlockFirst_,
                           nPressColumn_));
    EndGesture();
}

void MyTableWidget::resizeEvent(QResizeEvent* pEvent)
{
    QTableWidget::resizeEvent(pEvent);
    horizontalHeader()->setDefaultSectionSize(std::max(CellSize, viewport()->width() / Columns));
}

} // namespace Kiru::Components

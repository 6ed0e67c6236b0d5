/*
 * Plays a user at the stage table by sending mouse events straight to its viewport, and reads back
 * what the cells show. Press sets the place, the button and the modifier keys, Move and Wheel
 * carry on with them, and Release clears button and keys, so a gesture is a Press, its moves and a
 * Release. Click, Drag and Stretch are built from these.
 */
#include "tests/support/tablehand.h"

#include <QCoreApplication>
#include <QMouseEvent>

namespace Kiru::Fixtures
{

using Components::MyTableWidget;

TableHand::TableHand(const QWidget& window, int nNumber)
    : table(*window.findChild<MyTableWidget*>(nNumber < 30 ? "UpperAlignerTable" : "LowerAlignerTable"))
{
    // The number must be among the headers, as nothing else ends the search.
    while (table.horizontalHeaderItem(nColumn)->text().toInt() != nNumber)
        ++nColumn;
}

std::string TableHand::Read() const
{
    std::string loads;
    for (int nRow = 1; nRow < table.rowCount(); ++nRow) {
        const float fLoad = GetCell(nRow) ? GetCell(nRow)->data(MyTableWidget::LoadRole).toFloat() : 0;
        // A load of 0.25 reads 1 and 1.0 reads 4; from 2.25 on it stays 9, to keep one character
        // for a row. A load of 0.1 reads 0, which still differs from a pause.
        loads += fLoad > 0 ? static_cast<char>('0' + std::min(qRound(4 * fLoad), 9)) : '.';
    }
    // With nothing but pauses npos + 1 wraps to 0, and the result is empty.
    return loads.substr(0, loads.find_last_not_of('.') + 1);
}

std::string TableHand::ReadSelection() const
{
    std::string rows;
    for (const QTableWidgetItem* pItem : table.selectedItems())
        rows += std::to_string(pItem->row());
    return rows;
}

QPoint TableHand::At(int nRow, int nAside) const
{
    return table.visualRect(table.model()->index(nRow, nColumn + nAside)).center();
}

void TableHand::Send(QEvent::Type type, Qt::MouseButton button, Qt::MouseButtons held)
{
    QMouseEvent event(type, place_, button, held, keys_);
    QCoreApplication::sendEvent(table.viewport(), &event);
}

void TableHand::Press(int nRow, Qt::MouseButton button, Qt::KeyboardModifiers keys)
{
    // Scrolling comes first, because At gives viewport coordinates that change with it.
    table.scrollTo(table.model()->index(nRow, nColumn));
    place_ = At(nRow);
    button_ = button;
    keys_ = keys;
    Send(QEvent::MouseButtonPress, button, button);
}

void TableHand::Move(const QPoint& to)
{
    place_ = to;
    Send(QEvent::MouseMove, Qt::NoButton, button_);
}

void TableHand::Wheel(int nNotches)
{
    // Qt counts in eighths of a degree, 120 to a usual notch. A button held since Press goes
    // along, so the wheel can turn during a drag.
    QWheelEvent event(place_, table.viewport()->mapToGlobal(place_), {}, {0, 120 * nNotches}, button_, keys_,
                      Qt::NoScrollPhase, false);
    QCoreApplication::sendEvent(table.viewport(), &event);
}

void TableHand::Release()
{
    // The button counts as up before the event is handled; the keys are cleared after it, since
    // Send still needs them.
    Send(QEvent::MouseButtonRelease, std::exchange(button_, Qt::NoButton), {});
    keys_ = {};
}

void TableHand::Click(int nRow, Qt::MouseButton button, Qt::KeyboardModifiers keys)
{
    Press(nRow, button, keys);
    Release();
}

void TableHand::Drag(int nFrom, int nTo, Qt::MouseButton button, Qt::KeyboardModifiers keys)
{
    Press(nFrom, button, keys);
    Move(nTo);
    Release();
}

void TableHand::Stretch(int nFirst, int nGrip, int nLast)
{
    // Stretch(2, 4, 7) drags from 2 to 4 with Shift, lets go, then drags from 4 to 7 with Control.
    Drag(nFirst, nGrip, Qt::LeftButton, Qt::ShiftModifier);
    Drag(nGrip, nLast, Qt::LeftButton, Qt::ControlModifier);
}

std::vector<std::string> ReadStageTables(const QWidget& window)
{
    std::vector<std::string> steps;
    for (const MyTableWidget* pTable : window.findChildren<MyTableWidget*>()) {
        for (int nColumn = 0; nColumn < pTable->columnCount(); ++nColumn) {
            for (int nRow = 1; nRow < pTable->rowCount(); ++nRow) {
                const QTableWidgetItem* pItem = pTable->item(nRow, nColumn);
                if (!pItem || pItem->toolTip().isEmpty())
                    continue;
                const QStringList facts{
                    pTable->horizontalHeaderItem(nColumn)->text(), QString::number(nRow), pItem->toolTip(),
                    pItem->background().color().name(),
                    pItem->text().isEmpty() ? "" : "dot " + pItem->foreground().color().name()};
                // Simplifying drops the space left by a missing dot and puts a tooltip of several
                // lines on one.
                steps.push_back(facts.join(' ').simplified().toStdString());
            }
        }
    }
    return steps;
}

} // namespace Kiru::Fixtures

#pragma once

#include "kiru/components/aligners/mytablewidget.h"

#include <string>

namespace Kiru::Fixtures
{

/// Reads the column of one tooth in the stage table, and works in it with the mouse.
class TableHand
{
public:
    /// The table of the tooth's jaw is somewhere in the window.
    TableHand(const QWidget& window, int nNumber);

    /// For each stage of the jaw a dot for a pause, else the load in quarters; without the pauses at the end.
    std::string Read() const;
    /// The selected rows, as "234".
    std::string ReadSelection() const;
    QTableWidgetItem* GetCell(int nRow) const { return table.item(nRow, nColumn); }
    /// Of a row in this column, or so many to its right.
    QPoint At(int nRow, int nAside = 0) const;

    void Press(int nRow, Qt::MouseButton button = Qt::LeftButton, Qt::KeyboardModifiers keys = {});
    void Move(const QPoint& to);
    void Move(int nRow) { Move(At(nRow)); }
    void Wheel(int nNotches);
    void Release();
    void Click(int nRow, Qt::MouseButton button = Qt::LeftButton, Qt::KeyboardModifiers keys = {});
    void Drag(int nFrom, int nTo, Qt::MouseButton button = Qt::LeftButton, Qt::KeyboardModifiers keys = {});
    /// Selects from the first row to the grip, and takes that to the last with Control.
    void Stretch(int nFirst, int nGrip, int nLast);

    Components::MyTableWidget& table;
    int nColumn = 0;

private:
    void Send(QEvent::Type type, Qt::MouseButton button, Qt::MouseButtons held);

    QPoint place_;
    Qt::MouseButton button_ = Qt::NoButton;
    Qt::KeyboardModifiers keys_;
};

/// Every step in both tables: its tooth, stage, tooltip, colour and dot.
std::vector<std::string> ReadStageTables(const QWidget& window);

} // namespace Kiru::Fixtures

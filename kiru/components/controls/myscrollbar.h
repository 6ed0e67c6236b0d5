#pragma once

#include <QScrollBar>

class QAction;

namespace Kiru::Components
{

/// A scroll bar whose context menu brings it back to the middle.
class MyScrollBar : public QScrollBar
{
    Q_OBJECT

public:
    explicit MyScrollBar(QWidget* pParent);

    /// So does a double click from now on. Not for bars on which users page along by quick clicks.
    void ResetByDoubleClick() { bResetByDoubleClick_ = true; }

public slots:
    void ResetToDefault();

protected:
    void contextMenuEvent(QContextMenuEvent* pEvent) override;
    void mouseDoubleClickEvent(QMouseEvent* pEvent) override;

private:
    bool bResetByDoubleClick_ = false;
    QAction* pResetAction_ = nullptr;
};

} // namespace Kiru::Components

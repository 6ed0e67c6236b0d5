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

public slots:
    void ResetToDefault();

protected:
    void contextMenuEvent(QContextMenuEvent* pEvent) override;

private:
    QAction* pResetAction_ = nullptr;
};

} // namespace Kiru::Components

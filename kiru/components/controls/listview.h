#pragma once

#include <QListView>

namespace Kiru::Components
{

/// A picker of pictures or notes.
class ListView : public QListView
{
    Q_OBJECT

public:
    ListView() = default;

    QSize sizeHint() const override { return {200, 100}; }

signals:
    void mouseDoubleClicked();

protected:
    /// In place of the list's own handling, which would edit the entry.
    void mouseDoubleClickEvent(QMouseEvent* pEvent) override;
};

} // namespace Kiru::Components

#pragma once

#include <QListWidget>
#include <QStyledItemDelegate>

namespace Kiru::Components
{

class ListItemDelegate : public QStyledItemDelegate
{
    Q_OBJECT

public:
    using QStyledItemDelegate::QStyledItemDelegate;
};

/// A list with one selected row that is as high as its place.
class ListWidget : public QListWidget
{
    Q_OBJECT

public:
    explicit ListWidget(QWidget* pParent);

    QSize sizeHint() const override { return {150, 0}; }

signals:
    /// Takes the place of the list's own handler.
    void mouseDoubleClickEvent(QMouseEvent* event) override;

private slots:
    void SelectionChanged();
};

} // namespace Kiru::Components

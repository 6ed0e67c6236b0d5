#pragma once

#include <QItemDelegate>

namespace Kiru::Studies
{
class Study;
}

namespace Kiru::Components
{

/// Paints each row of a list as the picture that has its place in the study.
class PicturesItemDelegate : public QItemDelegate
{
public:
    using QItemDelegate::QItemDelegate;

    /// May be null.
    void SetStudy(const Studies::Study* pStudy) { pStudy_ = pStudy; }

    void paint(QPainter* pPainter, const QStyleOptionViewItem& option,
               const QModelIndex& index) const override;
    QSize sizeHint(const QStyleOptionViewItem& option, const QModelIndex& index) const override;
    QWidget* createEditor(QWidget*, const QStyleOptionViewItem&, const QModelIndex&) const override
    {
        return nullptr;
    }

private:
    const Studies::Study* pStudy_ = nullptr;
};

} // namespace Kiru::Components

/*
 * Paints rows as small pictures of the study. The model gives only the row number, which is the
 * index into the study's picture list, so the model's rows must keep to the order of that list.
 */
#include "kiru/components/controls/picturesitemdelegate.h"

#include "kiru/images/casepictures.h"
#include "kiru/studies/picturelistcreator.h"

#include <QPainter>

namespace Kiru::Components
{

void PicturesItemDelegate::paint(QPainter* pPainter, const QStyleOptionViewItem& option,
                                 const QModelIndex& index) const
{
    if (!pPainter)
        return;
    const QRect& row = option.rect;
    // Filled before the picture is looked up, so a row without one still shows whether it is
    // selected.
    pPainter->fillRect(row, option.palette.color(option.state & QStyle::State_Selected ? QPalette::Highlight
                                                                                       : QPalette::Window));
    Images::InternalImage* pPicture = Images::GetPictureAt(
        Images::PictureListCreator::GetInternalImageList(pStudy_, false, {}, false), index.row());
    if (const QImage* pSmall = pPicture ? pPicture->GetSmallImageVersion() : nullptr)
        pPainter->drawImage((row.right() - row.left() - pSmall->width()) / 2, row.bottom() - pSmall->height(),
                            *pSmall);
}

QSize PicturesItemDelegate::sizeHint(const QStyleOptionViewItem& option, const QModelIndex& index) const
{
    // Leaves one and a half lines of height besides the picture: a font 16 high adds 24.
    const int nLine = QFontMetrics(option.font).height();
    return {QItemDelegate::sizeHint(option, index).width(),
            nLine + Images::InternalImage::SmallHeight + nLine / 2};
}

} // namespace Kiru::Components

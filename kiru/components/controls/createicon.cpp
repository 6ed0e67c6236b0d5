/*
 * Makes both states of a tool button's icon from one picture: the picture itself, and for the
 * disabled state a copy that is greyed pixel by pixel with a third of the opacity.
 */
#include "kiru/components/controls/createicon.h"

#include <QImage>
#include <QPixmap>

namespace Kiru::Components
{

QIcon CreateIcon(const QString& picturePath)
{
    const QPixmap picture(picturePath);
    if (picture.isNull())
        qWarning("CreateIcon: no picture \"%s\"", qUtf8Printable(picturePath));
    // In this format a pixel is one QRgb with its colours not multiplied by alpha, which the cast
    // below needs. A picture that wasn't found has height 0, so the loop is skipped.
    QImage disabled = picture.toImage().convertToFormat(QImage::Format_ARGB32);
    for (int y = 0; y < disabled.height(); ++y) {
        auto* line = reinterpret_cast<QRgb*>(disabled.scanLine(y));
        for (int x = 0; x < disabled.width(); ++x) {
            // The weights add up to 32, so white gives 32 * 255 / 128 = 63; an opaque pixel keeps
            // an alpha of 85.
            const QRgb pixel = line[x];
            // A quarter of the usual grey.
            const int grey = (11 * qRed(pixel) + 16 * qGreen(pixel) + 5 * qBlue(pixel)) / 128;
            line[x] = qRgba(grey, grey, grey, qAlpha(pixel) / 3);
        }
    }

    QIcon icon(picture);
    icon.addPixmap(QPixmap::fromImage(disabled), QIcon::Disabled);
    return icon;
}

} // namespace Kiru::Components

#include "kiru/utils/picturebytes.h"

#include <QBuffer>
#include <QImageReader>

namespace Kiru::Utils
{

QImage DecodePicture(const QByteArray& bytes)
{
    constexpr qint64 MostPixels = qint64{1} << 27;
    // Each is asked by name: left to itself, Qt would show the bytes to every plug-in that is installed.
    for (const char* format : {"jpeg", "png", "bmp", "gif", "tiff", "ppm"}) {
        QBuffer buffer;
        buffer.setData(bytes);
        QImageReader reader(&buffer, format);
        reader.setAutoDetectImageFormat(false);
        if (!reader.canRead())
            continue;
        const QSize size = reader.size();
        if (size.isValid() && qint64{size.width()} * size.height() <= MostPixels)
            return reader.read();
    }
    return {};
}

} // namespace Kiru::Utils

#pragma once

#include <QImage>

namespace Kiru::Utils
{

/// A picture from a case file, whose format its bytes tell. Null for what is none, for one that would fill
/// the memory, and for formats that are drawings and could name other files.
QImage DecodePicture(const QByteArray& bytes);

} // namespace Kiru::Utils

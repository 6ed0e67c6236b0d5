#pragma once

class QImage;
class QString;
class QWidget;

namespace Kiru::Fixtures
{

/// With VELMORA_PICTURES set, it goes into that folder.
void KeepPicture(const QImage& picture, const QString& name);
void KeepPicture(QWidget& widget, const QString& name);

} // namespace Kiru::Fixtures

/*
 * Saves pictures from tests as PNG files, if an environment variable names a folder for them.
 */
#include "tests/support/keeppicture.h"

#include <QDir>
#include <QImage>
#include <QWidget>

namespace Kiru::Fixtures
{

void KeepPicture(const QImage& picture, const QString& name)
{
    // An empty variable counts as an unset one.
    if (const QString folder = qEnvironmentVariable("VELMORA_PICTURES"); !folder.isEmpty())
        picture.save(QDir(folder).filePath(name + ".png"));
}

void KeepPicture(QWidget& widget, const QString& name)
{
    KeepPicture(widget.grab().toImage(), name);
}

} // namespace Kiru::Fixtures

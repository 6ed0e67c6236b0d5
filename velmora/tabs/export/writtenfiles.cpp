#include "velmora/tabs/export/writtenfiles.h"

#include <QCoreApplication>
#include <QDir>
#include <QFileInfo>
#include <QHideEvent>

#include <utility>

namespace Kiru::Tabs
{

WrittenFiles::WrittenFiles(QWidget* pParent) : QLabel(pParent)
{
    setObjectName("writtenFiles");
    setTextFormat(Qt::PlainText);
    setWordWrap(true);
    // A long path must not widen the panel.
    setSizePolicy(QSizePolicy::Ignored, QSizePolicy::Preferred);
    hide();
}

void WrittenFiles::hideEvent(QHideEvent* pEvent)
{
    QLabel::hideEvent(pEvent);
    // With its step. When that is shown again, the case may be another patient's.
    if (!pEvent->spontaneous())
        hide();
}

void WrittenFiles::ShowFiles(const std::vector<std::wstring>& paths)
{
    setVisible(!paths.empty());
    if (paths.empty())
        return;
    QString text = QCoreApplication::translate("Kiru::Tabs::ExportJigsIpaTab",
                                               "The files have been written to this folder:");
    QString folder;
    for (const std::wstring& path : paths) {
        const QFileInfo file(QString::fromStdWString(path));
        if (std::exchange(folder, file.absolutePath()) != file.absolutePath())
            text += "\n" + QDir::toNativeSeparators(folder) + "\n" + file.fileName();
        else
            text += ", " + file.fileName();
    }
    setToolTip(text);
    // Where a path may be broken.
    setText(text.replace(QDir::separator(), QDir::separator() + QString(QChar(0x200B)))
                .replace('_', "_" + QString(QChar(0x200B))));
}

} // namespace Kiru::Tabs

/*
 * Turns a list of written paths into text grouped by folder and shows it in a label. ShowFiles
 * passes its paths through DescribeFiles, and the result stays up until the label is hidden or
 * gets an empty list.
 */
#include "velmora/tabs/export/writtenfiles.h"

#include <QCoreApplication>
#include <QDir>
#include <QFileInfo>
#include <QHideEvent>

#include <utility>

namespace Kiru::Tabs
{

QString DescribeFiles(const QStringList& paths)
{
    QString text, folder;
    for (const QString& path : paths) {
        const QFileInfo file(path);
        // The exchange hands back the former folder and stores the new one, so both branches
        // already see the new one. /a/x, /a/y, /b/z give /a with "x, y" below it, then /b with z.
        if (std::exchange(folder, file.absolutePath()) != file.absolutePath())
            text += "\n" + QDir::toNativeSeparators(folder) + "\n" + file.fileName();
        else
            text += ", " + file.fileName();
    }
    return text;
}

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
    QStringList files;
    for (const std::wstring& path : paths)
        files << QString::fromStdWString(path);
    QString text = QCoreApplication::translate("Kiru::Tabs::ExportJigsIpaTab",
                                               "The files have been written to this folder:") +
                   DescribeFiles(files);
    // Set before the replacing below, which changes text itself: the tooltip keeps the paths
    // without the invisible break characters.
    setToolTip(text);
    // Where a path may be broken.
    setText(text.replace(QDir::separator(), QDir::separator() + QString(QChar(0x200B)))
                .replace('_', "_" + QString(QChar(0x200B))));
}

} // namespace Kiru::Tabs

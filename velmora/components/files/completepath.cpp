/*
 * Makes the names under which files of the open case are saved. ProposeFileName turns the name of
 * the case into one that can be a file name, and CompletePath finishes a chosen path and asks
 * before another file is replaced.
 */
#include "velmora/components/files/completepath.h"

#include "kiru/utils/paths.h"
#include "velmora/controller/filecontroler.h"

#include <QCoreApplication>
#include <QDir>
#include <QFileInfo>
#include <QMessageBox>

namespace Kiru::Components
{

QString ProposeFileName(const QString& ending)
{
    // Many scanners call the scans of every patient "upper" and "lower".
    const Controller::FileControler* pFiles = Controller::FileControler::GetInstance();
    const QString name = pFiles->GetCase().GetProposedName(!pFiles->GetMaxillaName().isEmpty()) + ending;
    return QString::fromStdWString(Utils::MakeFileName(name.toStdWString()));
}

QString CompletePath(QWidget* pParent, const QString& title, QString path, const QString& extension)
{
    if (path.isEmpty() || path.endsWith(extension, Qt::CaseInsensitive))
        return path;
    // With .stl as the extension, scan.v2 becomes scan.v2.stl, while scan.STL has already been
    // returned as it is.
    path += extension;
    if (!QFileInfo::exists(path) ||
        QMessageBox::question(pParent, title,
                              QCoreApplication::translate("Kiru::Components::StepWidget",
                                                          "%1 already exists.\nDo you want to replace it?")
                                  .arg(QDir::toNativeSeparators(path)),
                              QMessageBox::Yes | QMessageBox::No, QMessageBox::No) == QMessageBox::Yes)
        return path;
    return {};
}

} // namespace Kiru::Components

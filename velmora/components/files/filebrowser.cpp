#include "velmora/components/files/filebrowser.h"

#include "kiru/settings/applicationsettings.h"
#include "kiru/utils/paths.h"

#include <QDialogButtonBox>
#include <QDir>
#include <QFileInfo>
#include <QFileSystemModel>
#include <QLineEdit>
#include <QPushButton>
#include <QSplitter>
#include <QTreeView>
#include <QUrl>

namespace Kiru::Components
{

FileBrowser::FileBrowser(QWidget* pParent) : FileDialog(pParent)
{
    setWindowFlags(Qt::Widget);
    setOption(QFileDialog::DontUseNativeDialog);
    // It opens files. What is renamed, moved or deleted here by a slip of the hand would be a patient's.
    setOption(QFileDialog::ReadOnly);
    setFileMode(QFileDialog::ExistingFile);
    // Slices may have any extension, and mostly have none.
    setNameFilters({tr("Models and cases (*.stl *.ply *.obj *.wrl *.qz7 *.zev)"),
                    tr("CT, DICOM (*.dcm)").replace("*.dcm", "*"), tr("All files (*)")});
    setViewMode(QFileDialog::Detail);
    setSizeGripEnabled(false);
    auto* pButtons = findChild<QDialogButtonBox*>();
    QPushButton* pCancel = pButtons->button(QDialogButtonBox::Cancel);
    pButtons->removeButton(pCancel);
    delete pCancel;
    const QString models = QString::fromStdWString(ApplicationSettings::GetModelsPath());
    setSidebarUrls({QUrl("file:"), QUrl::fromLocalFile(QDir::homePath()), QUrl::fromLocalFile(models)});
    findChild<QSplitter*>()->setSizes({140, 600});

    GoToLastFolder();

    // The list would go on to the next file, which may be another patient's.
    connect(findChild<QTreeView*>("treeView")->selectionModel(), &QItemSelectionModel::currentChanged, this,
            [this](const QModelIndex&, const QModelIndex& before) {
                const QString path = before.data(QFileSystemModel::FilePathRole).toString();
                if (!path.isEmpty() && !QFileInfo::exists(path))
                    ForgetFile();
            });

    connect(this, &QFileDialog::fileSelected, this, [this](const QString& path) {
        ApplicationSettings::GetInstance()->WorkingDirectory = Utils::GetDirectory(path.toStdWString());
        emit FilePicked(path);
    });
}

void FileBrowser::done(int)
{
    // A part of a page doesn't close.
}

void FileBrowser::setVisible(bool bVisible)
{
    // A dialog would tell its field that it has the keyboard, and the caret would blink there for ever.
    QWidget::setVisible(bVisible);
}

void FileBrowser::GoToLastFolder()
{
    setDirectory(QString::fromStdWString(ApplicationSettings::GetInstance()->GetOpenPath()));
}

void FileBrowser::LookForVolume(bool bVolume)
{
    selectNameFilter(nameFilters().at(bVolume ? 1 : 0));
}

void FileBrowser::ForgetFile()
{
    // Return would open the current file, which needn't be selected.
    findChild<QTreeView*>("treeView")->selectionModel()->clear();
    auto* pName = findChild<QLineEdit*>();
    // Without a name, the dialog would take its folder.
    const QSignalBlocker silence(pName);
    pName->clear();
    findChild<QDialogButtonBox*>()->button(QDialogButtonBox::Open)->setEnabled(false);
}

void FileBrowser::FocusList()
{
    findChild<QTreeView*>("treeView")->setFocus();
}

} // namespace Kiru::Components

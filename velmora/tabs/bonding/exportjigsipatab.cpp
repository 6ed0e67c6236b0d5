/*
 * Writes the wafers as STL files and the brackets as an XML report into one folder, under names
 * that the user can edit. An export gathers the files, looks for outdated wafer files, checks
 * names and asks about both, and only then writes. The path of each written wafer is noted in the
 * case, where the search for outdated files finds it later. Names and folder_ are shared by the
 * notices, the checks and the writing, and have to be set before any of them.
 */
#include "velmora/tabs/bonding/exportjigsipatab.h"

#include "kiru/brackets/bracketsurvey.h"
#include "kiru/brackets/casebrackets.h"
#include "kiru/components/dialogs/filedialog.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/progressfactory/progressfactory.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/utils/paths.h"
#include "kiru/wafer/casewafer.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/tabs/export/plainstl.h"
#include "velmora/tabs/export/writtenfiles.h"

#include <QDir>
#include <QLineEdit>
#include <QMessageBox>
#include <QPushButton>
#include <QVBoxLayout>

#include <algorithm>

namespace Kiru::Tabs
{

using Controller::FileControler;
using Controller::OpenCase;

namespace
{

// ChooseFolder stores the folder in the case under this key and RunAfterShow reads it back, so
// both must use the same one.
constexpr char FolderField[] = "wafer folder";

/// With its last separator. Scans that became a case here came without a study.
QString GetFolderOfStudy()
{
    const QString folder = FileControler::GetInstance()->GetStudyFolder();
    return folder.isEmpty()
               ? QString::fromStdWString(ApplicationSettings::GetInstance()->GetBarcodeModelsPath())
               : folder;
}

QString MakePlain(const QString& name)
{
    return QString::fromStdWString(Utils::MakeFileName(name.toStdWString()));
}

/// With its extension, or no other program would know what it is.
QString GetFileName(const QLineEdit& field, const QString& extension)
{
    // An empty name stays empty, so that CheckNames can refuse it rather than accept a file called
    // just ".stl". "jaw" becomes "jaw.stl", while "jaw.STL" is left as it is.
    const QString name = field.text().trimmed();
    return name.isEmpty() || name.endsWith(extension, Qt::CaseInsensitive) ? name : name + extension;
}

} // namespace

ExportJigsIpaTab::ExportJigsIpaTab(QStackedWidget*, std::wstring title, int tabId)
    : BondingTab(std::move(title), tabId),
      pUpperName_(AddNameField(tr("Upper JIGS"), tr("Name of the file of the upper wafer"))),
      pLowerName_(AddNameField(tr("Lower JIGS"), tr("Name of the file of the lower wafer"))),
      pReportName_(AddNameField(tr("XML report"), tr("Name of the file that lists the brackets"))),
      pFiles_(new WrittenFiles(this))
{
    // ListNotices looks for files by these two names, so the notices have to follow the typing.
    // The name of the report plays no part there. textEdited isn't emitted for text that the code
    // sets itself.
    for (const QLineEdit* pName : {pUpperName_, pLowerName_})
        connect(pName, &QLineEdit::textEdited, this, &ExportJigsIpaTab::UpdateGUI);
    QPushButton* pExport =
        CreateMainButton(tr("Export JIGS"), tr("Write the wafers and the report"), "upload", 70);
    connect(pExport, &QPushButton::clicked, this, &ExportJigsIpaTab::ExportJigs);
    QPushButton* pFolder = CreateButton(tr("Folder..."), tr("Choose another folder for the files"));
    connect(pFolder, &QPushButton::clicked, this, &ExportJigsIpaTab::ChooseFolder);
    auto* pRow = new QHBoxLayout;
    pRow->addWidget(pFiles_, 1);
    pRow->addWidget(pFolder);
    GetColumn()->addLayout(pRow);
    GetColumn()->addWidget(pExport);
}

void ExportJigsIpaTab::RunAfterShow()
{
    // ListNotices builds paths from the names and folder_, so all of them are set before the base
    // class shows the step.
    const QString name = FileControler::GetInstance()->GetCase().GetName();
    ProposeName(pUpperName_, MakePlain(name + "_u.stl"));
    ProposeName(pLowerName_, MakePlain(name + "_l.stl"));
    ProposeName(pReportName_, MakePlain(name + "_report.xml"));
    folder_ = FileControler::GetInstance()->GetCase().GetTypedText(FolderField, GetFolderOfStudy());
    BondingTab::RunAfterShow();
    ShowFolder();
}

QStringList ExportJigsIpaTab::ListNotices(const Geometry::Geometry& document) const
{
    QStringList lines = BondingTab::ListNotices(document) + DescribeUnaccepted(document);
    // Slots 0 to 15 belong to the upper jaw and those from 16 on to the lower. A jaw is passed
    // over if it has a wafer or none of its slots is placed: with only slot 20 placed and no
    // wafers, just the lower jaw is named.
    const std::vector<uint32_t> placed = Brackets::BracketSurvey(document).placed;
    for (const bool bUpper : {true, false}) {
        if (document.GetWafer().GetWaferOfJaw(bUpper) ||
            std::ranges::none_of(placed, [bUpper](uint32_t nSlot) { return (nSlot < 16) == bUpper; }))
            continue;
        lines << (bUpper ? tr("The upper jaw has no wafer for its brackets as they are now.")
                         : tr("The lower jaw has no wafer for its brackets as they are now."));
        // Perhaps from another day.
        const QString name = GetFileName(bUpper ? *pUpperName_ : *pLowerName_, ".stl");
        if (!name.isEmpty() && QFile::exists(folder_ + name))
            lines << tr("The file \"%1\" in the folder doesn't fit them.").arg(name);
    }
    return lines + ListUnused();
}

void ExportJigsIpaTab::ChooseFolder()
{
    Components::FileDialog dialog(window(), tr("Choose another folder for the files"), folder_);
    dialog.setFileMode(QFileDialog::Directory);
    dialog.setOption(QFileDialog::ShowDirsOnly);
    if (dialog.exec() != QDialog::Accepted)
        return;
    folder_ = dialog.selectedFiles().first();
    // Paths are made by joining folder_ and a name as they are. Without the separator, "D:/case"
    // and "a.stl" would become "D:/casea.stl".
    if (!folder_.endsWith('/'))
        folder_ += '/';
    FileControler::GetInstance()->GetCase().SetTypedText(FolderField, folder_);
    UpdateGUI();
    ShowFolder();
}

void ExportJigsIpaTab::ShowFolder()
{
    pFiles_->setText(tr("The files go to this folder:") + "\n" + QDir::toNativeSeparators(folder_));
    pFiles_->setToolTip({});
    pFiles_->show();
}

std::vector<ExportJigsIpaTab::File> ExportJigsIpaTab::GetFiles() const
{
    std::vector<File> files;
    // A wafer takes the name of its jaw, so two wafers of one jaw would share a name, which
    // CheckNames refuses. The report always comes last and has no object; a list of one file
    // therefore means that there is no wafer.
    for (Geometry::GeometryObject* pObject : GetDocument()->vObjects) {
        if (Geometry::GeometryObjectTypes::IsWafer(pObject->typeCode))
            files.push_back(
                {pObject, GetFileName(pObject->IsUpperJawObject() ? *pUpperName_ : *pLowerName_, ".stl")});
    }
    files.push_back({nullptr, GetFileName(*pReportName_, ".xml")});
    return files;
}

QStringList ExportJigsIpaTab::FindOutdated(const std::vector<File>& files) const
{
    QStringList outdated;
    // A file is outdated if its jaw has no wafer now, the path noted in the case still exists, and
    // this export doesn't write to that same path. Without the last test, ExportJigs would delete
    // a file that it has just written.
    for (const bool bUpper : {true, false}) {
        const QString path = FileControler::GetInstance()->GetCase().GetWaferPath(bUpper);
        if (!GetDocument()->GetWafer().GetWaferOfJaw(bUpper) && QFile::exists(path) &&
            std::ranges::none_of(files, [&](const File& file) { return folder_ + file.name == path; }))
            outdated << path;
    }
    return outdated;
}

bool ExportJigsIpaTab::CheckNames(const std::vector<File>& files, const QStringList& outdated)
{
    QStringList names, existing;
    for (const File& file : files) {
        // A name is plain if MakePlain gives it back unchanged. The comparison below ignores case,
        // since "a.stl" and "A.stl" are one file on Windows.
        if (file.name.isEmpty() || MakePlain(file.name) != file.name) {
            ReportFailure(tr("\"%1\" is no plain name of a file.").arg(file.name));
            return false;
        }
        if (names.contains(file.name, Qt::CaseInsensitive)) {
            ReportFailure(tr("Two files would be named \"%1\".").arg(file.name));
            return false;
        }
        names << file.name;
        if (QFile::exists(folder_ + file.name))
            existing << file.name;
    }
    QStringList questions;
    if (!existing.isEmpty())
        questions << tr("These files are there already. Replace them?") + "\n" + existing.join('\n');
    if (!outdated.isEmpty())
        questions << tr("These are of brackets that have changed since, and will be deleted:") + "\n" +
                         QDir::toNativeSeparators(outdated.join('\n'));
    // Both questions come in one box, with No as the default; if there is nothing to ask, the
    // export goes on at once. Nothing has been written or deleted up to here, so No leaves the
    // folder as it was.
    return questions.isEmpty() ||
           QMessageBox::question(window(), tr("Export JIGS"), questions.join("\n\n"),
                                 QMessageBox::Yes | QMessageBox::No, QMessageBox::No) == QMessageBox::Yes;
}

void ExportJigsIpaTab::ExportJigs()
{
    Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument)
        return;
    const std::vector<File> files = GetFiles();
    // The folder is shown again first, so that an export that is refused or fails doesn't leave
    // the files of the one before on display.
    ShowFolder();
    const QStringList outdated = FindOutdated(files);
    if (!CheckNames(files, outdated))
        return;

    Utils::MakePath(folder_.toStdWString());
    pDocument->SetProgress(ProgressFactory::GetModalProgress());
    std::vector<std::wstring> paths;
    for (const File& file : files) {
        // The reference points into the vector and holds only until the next emplace_back, which
        // may move the strings. It must not be kept beyond this pass of the loop.
        const std::wstring& path = paths.emplace_back((folder_ + file.name).toStdWString());
        if (file.pWafer ? WritePlainStl(*file.pWafer, pDocument->GetProgress(), path)
                        : pDocument->GetBrackets().SaveBracketsXml(path)) {
            // Noted only after the file has been written, so a failed wafer leaves the earlier
            // path in the case. The report has no such path.
            if (file.pWafer)
                FileControler::GetInstance()->GetCase().SetWaferPath(file.pWafer->IsUpperJawObject(),
                                                                     folder_ + file.name);
            continue;
        }
        // The first failure ends the export: files written before it stay, but nothing outdated is
        // deleted and the case isn't set as saved.
        ReportFailure(tr("Error during file export") + "\n" + QDir::toNativeSeparators(folder_ + file.name));
        return;
    }
    pFiles_->ShowFiles(paths);
    // The old files go only after all the new ones have been written. One that can't be deleted is
    // reported, and the rest are still tried.
    for (const QString& path : outdated) {
        if (!QFile::remove(path))
            ReportFailure(tr("This file is outdated, but can't be deleted:") + "\n" +
                          QDir::toNativeSeparators(path));
    }
    // With the wafers written, a case that lacked nothing else counts as saved. One with other
    // unsaved changes keeps its state.
    if (OpenCase& open = FileControler::GetInstance()->GetCase(); open.IsSavedButForWafers())
        open.SetSaved();
    UpdateGUI();
    if (files.size() == 1)
        ReportRemark(tr("There is no wafer yet: only the report has been written."));
}

} // namespace Kiru::Tabs

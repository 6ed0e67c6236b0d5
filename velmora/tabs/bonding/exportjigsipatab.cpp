#include "velmora/tabs/bonding/exportjigsipatab.h"

#include "kiru/brackets/casebrackets.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/progressfactory/progressfactory.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/utils/paths.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/tabs/export/plainstl.h"
#include "velmora/tabs/export/uploadfolder.h"

#include <QDir>
#include <QGroupBox>
#include <QLabel>
#include <QLineEdit>
#include <QMessageBox>
#include <QPushButton>
#include <QVBoxLayout>

namespace Kiru::Tabs
{

using Controller::FileControler;

namespace
{

/// With its last separator. A case that was recovered after a crash doesn't know where its study lies.
QString GetFolder()
{
    const QString folder = FileControler::GetInstance()->GetStudyFolder();
    if (!folder.isEmpty() &&
        QDir(folder) != QDir(QString::fromStdWString(ApplicationSettings::GetAutosavePath())))
        return folder;
    return QString::fromStdWString(ApplicationSettings::GetInstance()->GetBarcodeModelsPath());
}

QString MakePlain(const QString& name)
{
    return QString::fromStdWString(GetUploadName(name.toStdWString()));
}

} // namespace

ExportJigsIpaTab::ExportJigsIpaTab(QStackedWidget*, std::wstring title, int tabId)
    : BondingTab(std::move(title), tabId),
      pUpperName_(AddNameField(tr("Upper JIGS"), tr("Name of the file of the upper wafer"))),
      pLowerName_(AddNameField(tr("Lower JIGS"), tr("Name of the file of the lower wafer"))),
      pReportName_(AddNameField(tr("XML report"), tr("Name of the file that lists the brackets"))),
      pStatus_(new QLabel(this))
{
    QPushButton* pExport =
        CreateMainButton(tr("Export JIGS"), tr("Write the wafers and the report"), "upload", 100);
    connect(pExport, &QPushButton::clicked, this, &ExportJigsIpaTab::ExportJigs);
    pStatus_->setTextFormat(Qt::PlainText);
    pStatus_->setWordWrap(true);
    // A long path must not widen the panel.
    pStatus_->setSizePolicy(QSizePolicy::Ignored, QSizePolicy::Preferred);
    GetColumn()->addWidget(pExport);
    GetColumn()->addWidget(pStatus_);
}

QLineEdit* ExportJigsIpaTab::AddNameField(const QString& title, const QString& hint)
{
    auto* pGroup = new QGroupBox(title, this);
    auto* pName = new QLineEdit(pGroup);
    AddHint(pName, hint);
    (new QVBoxLayout(pGroup))->addWidget(pName);
    GetColumn()->addWidget(pGroup);
    return pName;
}

void ExportJigsIpaTab::RunAfterShow()
{
    BondingTab::RunAfterShow();
    const QString name = FileControler::GetInstance()->GetMaxillaName();
    pUpperName_->setText(MakePlain(name + "_u.stl"));
    pLowerName_->setText(MakePlain(name + "_l.stl"));
    pReportName_->setText(MakePlain(name + "_report.xml"));
    ShowStatus(tr("The files go to this folder:"));
}

void ExportJigsIpaTab::ShowStatus(const QString& text)
{
    pStatus_->setText(text + "\n" + QDir::toNativeSeparators(GetFolder()));
}

std::vector<ExportJigsIpaTab::File> ExportJigsIpaTab::GetFiles() const
{
    std::vector<File> files;
    for (Geometry::GeometryObject* pObject : GetDocument()->vObjects) {
        if (Geometry::GeometryObjectTypes::IsWafer(pObject->typeCode))
            files.push_back(
                {pObject, (pObject->IsUpperJawObject() ? pUpperName_ : pLowerName_)->text().trimmed()});
    }
    files.push_back({nullptr, pReportName_->text().trimmed()});
    return files;
}

bool ExportJigsIpaTab::CheckNames(const std::vector<File>& files, const QString& folder)
{
    QStringList names, existing;
    for (const File& file : files) {
        if (file.name.count('.') == file.name.size() || MakePlain(file.name) != file.name) {
            ReportFailure(tr("\"%1\" is no plain name of a file.").arg(file.name));
            return false;
        }
        if (names.contains(file.name, Qt::CaseInsensitive)) {
            ReportFailure(tr("Two files would be named \"%1\".").arg(file.name));
            return false;
        }
        names << file.name;
        if (QFile::exists(folder + file.name))
            existing << file.name;
    }
    return existing.isEmpty() ||
           QMessageBox::question(window(), tr("Export JIGS"),
                                 tr("These files are there already. Replace them?") + "\n" +
                                     existing.join('\n'),
                                 QMessageBox::Yes | QMessageBox::No, QMessageBox::No) == QMessageBox::Yes;
}

void ExportJigsIpaTab::ExportJigs()
{
    Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument)
        return;
    const std::vector<File> files = GetFiles();
    const QString folder = GetFolder();
    ShowStatus(tr("The files go to this folder:"));
    if (!CheckNames(files, folder))
        return;

    Utils::MakePath(folder.toStdWString());
    pDocument->SetProgress(ProgressFactory::ProgressFactory::Instance()->GetProgress());
    for (const File& file : files) {
        const std::wstring path = (folder + file.name).toStdWString();
        if (file.pWafer ? WritePlainStl(*file.pWafer, pDocument->GetProgress(), path)
                        : pDocument->GetBrackets().SaveBracketsXml(path))
            continue;
        ReportFailure(tr("Error during file export") + "\n" + QDir::toNativeSeparators(folder + file.name));
        return;
    }
    if (files.size() == 1)
        ReportFailure(tr("There is no wafer yet: only the report has been written."));
    else
        ShowStatus(tr("The files have been written to this folder:"));
}

} // namespace Kiru::Tabs

/*
 * Gathers what speaks against sending a case, shows it on the tab, and writes the case twice: a
 * copy in the models folder and a file for the uploader. FindDoubts joins the lines of the
 * Describe helpers that count as doubts, and both the notice and the question before an upload
 * come from it. The automatic run goes by the text of the notice, so UpdateGUI must have filled
 * that before. ExportPrintings asks its questions first, then goes through MayReplace and
 * WriteCase, and marks the case as uploaded only once both files are written.
 */
#include "velmora/tabs/diagnostics/exportzevtab.h"

#include "kiru/brackets/jobs/geometryjobthermalbrackets.h"
#include "kiru/contours/casecontours.h"
#include "kiru/geometry/cuts/caseholder.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/geometry/object/shownname.h"
#include "kiru/geometryjob/holesinteeth.h"
#include "kiru/geometryjob/movessincebase.h"
#include "kiru/geometryjob/wrongscans.h"
#include "kiru/measurements/casemeasurements.h"
#include "kiru/progressfactory/progressfactory.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/study.h"
#include "kiru/studies/studydata.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/utils/paths.h"
#include "kiru/utils/replacingfile.h"
#include "kiru/utils/trace.h"
#include "velmora/controller/autosave.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/workflow.h"
#include "velmora/tabs/diagnostics/setupupdate.h"
#include "velmora/tabs/export/newcase.h"
#include "velmora/tabs/export/uploadfolder.h"
#include "velmora/tabs/export/writtenfiles.h"
#include "velmora/tabs/import/importstltab.h"
#include "velmora/tabs/tabid.h"

#include <QBoxLayout>
#include <QDesktopServices>
#include <QDir>
#include <QFileInfo>
#include <QLabel>
#include <QLineEdit>
#include <QMessageBox>
#include <QPushButton>
#include <QUrl>

namespace Kiru::Tabs
{

using Controller::FileControler;

namespace
{

QString ToShown(const std::wstring& path)
{
    return QDir::toNativeSeparators(QString::fromStdWString(path));
}

/// One jaw has a base and the other is still a scan, as one that was loaded again since.
QStringList DescribeMissingBase()
{
    const Contours::CaseContours& jaws =
        FileControler::GetInstance()->GetStudy()->GetGeometry(0)->GetContours();
    // Whether the lines count is known only after both jaws were seen, so they are collected first
    // and judged at the end. A jaw without base work that passes IsSolid adds no line and doesn't
    // set this flag either.
    bool bHasBase = false;
    QStringList lines;
    for (const bool bUpper : {true, false}) {
        const Geometry::GeometryObject* pModel = jaws.FindJaw(bUpper);
        if (pModel && Geometry::FindWork<Geometry::BaseWork>(*pModel))
            bHasBase = true;
        else if (pModel && !Geometry::IsSolid(pModel->vecVertices, pModel->vecFaces))
            lines << ExportZEVTab::tr("\"%1\" has no base, but the other jaw has one.")
                         .arg(Geometry::GetShownName(*pModel));
    }
    // Two plain scans give an empty list, as nobody has begun with bases yet. An upper jaw with a
    // base and an open lower scan give one line, for the lower jaw.
    return bHasBase ? lines : QStringList();
}

/// The teeth were cut out before their jaw got its base, and the user has kept them.
QStringList DescribeSetupWithoutBase()
{
    Studies::Study& study = *FileControler::GetInstance()->GetStudy();
    const Geometry::Geometry& scans = *study.GetGeometry(0);
    const Geometry::Geometry* pSetup = study.GetSetupGeometry(false);
    QStringList lines;
    // Where the set-up is the document of the scans itself, there is no second model that could
    // lag behind.
    if (!pSetup || pSetup == &scans)
        return lines;
    QStringList models;
    for (const bool bUpper : {true, false}) {
        const Geometry::GeometryObject* pModel = scans.GetContours().FindJaw(bUpper);
        // The gingiva is looked for first, and the jaw's own code is the fallback. A set-up that
        // holds neither for this jaw gives no line.
        const Geometry::GeometryObject* pCut =
            pSetup->GetGeometryObjectOfType(Geometry::GetGingivaCode(bUpper));
        if (!pCut)
            pCut = pSetup->GetGeometryObjectOfType(Geometry::GetJawCode(bUpper));
        // One for thermoforming is finished, and would lose its brackets.
        if (pModel && pCut && Geometry::FindWork<Geometry::BaseWork>(*pModel) &&
            !Geometry::FindWork<Geometry::BaseWork>(*pCut) &&
            !Geometry::GeometryJobThermalBrackets::IsThermalModel(*pCut))
            models << Geometry::GetShownName(*pModel);
    }
    // Asked only when there is a model to report. An empty text means that the teeth can still be
    // cut out anew, and only then does the line send the user to the segmentation.
    const QString obstacle = models.isEmpty() ? QString() : DescribeNoWayBack();
    for (const QString& model : models) {
        // FindStep counts from zero and the user from one, so index 4 is shown as step 5.
        lines << (obstacle.isEmpty()
                      ? ExportZEVTab::tr("In Model B, \"%1\" doesn't have its new base. Click 'Segmentation' "
                                         "in step %2 to cut its teeth out anew.")
                            .arg(model)
                            .arg(Controller::Workflow::GetInstance()->FindStep(TabId::ToothSegmentation) + 1)
                      : ExportZEVTab::tr("In Model B, \"%1\" doesn't have its new base.").arg(model) + ' ' +
                            obstacle);
    }
    return lines;
}

/// The user has brought their contours back, and not cut them out anew.
QStringList DescribeUncutTeeth()
{
    const Geometry::Geometry* pSetup = FileControler::GetInstance()->GetStudy()->GetSetupGeometry(false);
    // The origin is tested before it is read, so keep this order. Its bWereCut tells teeth that
    // were cut out once from a set-up that never got so far, which needs no line.
    const bool bUncut = pSetup && !pSetup->IsSegmentationFinished() && pSetup->GetContours().origin &&
                        pSetup->GetContours().origin->bWereCut;
    if (!bUncut)
        return {};
    return {
        ExportZEVTab::tr("The teeth of Model B aren't cut out any more. Click 'Segmentation' in step %1 to "
                         "cut them out anew.")
            .arg(Controller::Workflow::GetInstance()->FindStep(TabId::ToothSegmentation) + 1)};
}

/// The user was told when they were cut out.
QStringList DescribeTornCrowns()
{
    const Geometry::Geometry* pSetup = FileControler::GetInstance()->GetStudy()->GetSetupGeometry(false);
    const std::wstring torn = pSetup && pSetup->IsSegmentationFinished()
                                  ? pSetup->GetContours().DescribeTornCrowns()
                                  : std::wstring();
    // A blank line within the text becomes a space, so that the whole text stays one entry among
    // the doubts, which are later joined by line breaks.
    return torn.empty() ? QStringList() : QStringList(QString::fromStdWString(torn).replace("\n\n", " "));
}

/// "Add base" asks how jaws stand. Of those that came without it, nobody has asked yet.
QStringList DescribeStanceWithoutBase()
{
    const Contours::CaseContours& jaws =
        FileControler::GetInstance()->GetStudy()->GetGeometry(0)->GetContours();
    // Both jaws go into one call, so that they can be judged together. A jaw with base work is
    // left out even if the other one has none.
    std::vector<const Geometry::GeometryObject*> models;
    for (const bool bUpper : {true, false}) {
        const Geometry::GeometryObject* pModel = jaws.FindJaw(bUpper);
        if (pModel && !Geometry::FindWork<Geometry::BaseWork>(*pModel))
            models.push_back(pModel);
    }
    // An empty text has to give an empty list. Without SkipEmptyParts it would give one empty
    // line, and FindDoubts would take that for a doubt.
    return QString::fromStdWString(Geometry::DescribeStance(models).wrong).split('\n', Qt::SkipEmptyParts);
}

/// Few need the rest of a wisdom tooth, so this keeps no case back.
QStringList DescribeHalfTeeth()
{
    Studies::Study& study = *FileControler::GetInstance()->GetStudy();
    const Contours::CaseContours& jaws = study.GetGeometry(0)->GetContours();
    const Geometry::Geometry* pSetup = study.GetSetupGeometry(false);
    const bool bCutOut = pSetup && pSetup->IsSegmentationFinished();
    QStringList lines;
    for (const bool bUpper : {true, false}) {
        const Geometry::GeometryObject* pModel = jaws.FindJaw(bUpper);
        if (!pModel)
            continue;
        // Stays null until the segmentation is finished, so half-cut teeth aren't used for the
        // check.
        const Geometry::Geometry* pCutOut = bCutOut ? pSetup : nullptr;
        // What else is wrong with teeth was told when they got their base.
        const bool bBased = Geometry::FindWork<Geometry::BaseWork>(*pModel).has_value();
        // Only a jaw without a base whose teeth are cut out is checked for gaps against the
        // set-up. In the other three combinations DescribeHalfTeeth gets the jaw, with null where
        // nothing is cut out.
        lines << (pCutOut && !bBased ? Geometry::DescribeGapsOfCutOutTeeth(*pModel, *pCutOut)
                                     : Geometry::DescribeHalfTeeth(*pModel, pCutOut));
    }
    return lines;
}

/// What stays behind, as with a working copy.
QStringList DescribeLosses()
{
    const std::wstring losses = FileControler::GetInstance()->GetStudy()->GetSaveObstacle();
    return losses.empty() ? QStringList() : QStringList(QString::fromStdWString(losses));
}

// Each call needs an EndProduction on the same document's measurements afterwards, which WriteCase
// sees to. The digest is stored in the document as well, so this is more than a trace.
void Seal(Geometry::Geometry& document)
{
    document.GetMeasurements().PrepareForProduction();
    document.StoreModelDigest();
    // The 16 bytes are copied for the trace alone and appear there as 32 hexadecimal digits. The
    // digest's buffer must be at least that long.
    const QByteArray digest(reinterpret_cast<const char*>(document.originalModelDigest.data()), 16);
    qCDebug(Utils::Trace) << "Checksum : " << digest.toHex().toUpper();
}

} // namespace

ExportZEVTab::ExportZEVTab(QStackedWidget*, std::wstring title, int tabId) : ToolTab(std::move(title), tabId)
{
    AddJawChooser();
    // The two labels differ in weight. Text in the notice holds up the automatic run, while the
    // remark on half teeth is only shown.
    pNotice_ = AddNotice();
    pHalfTeeth_ = AddRemark();
    pName_ = AddNameField(tr("Model name"), tr("Name model for upload"));

    constexpr int Height = 100;
    QPushButton* pUpload =
        CreateMainButton(tr("Upload models"), tr("Upload the case for production"), "upload", Height);
    QPushButton* pNewCase = CreateButton(tr(" \nNew\ncase\n "), tr("Begin a new case"), "new");
    pNewCase->setFixedHeight(Height);
    auto* pOthers = new QHBoxLayout;
    pOthers->addWidget(pNewCase);
    AddMainRow(pUpload, pOthers);
    GetColumn()->addWidget(pWritten_ = new WrittenFiles(this));
    connect(pUpload, &QPushButton::clicked, this, &ExportZEVTab::ExportPrintings);
    connect(pNewCase, &QPushButton::clicked, this, &BeginNewCase);
}

void ExportZEVTab::RunAfterShow()
{
    // The set-up comes first, so that whatever the base class and the doubts read from it is up to
    // date.
    UpdateSetupModel();
    ToolTab::RunAfterShow();
    const FileControler* pFiles = FileControler::GetInstance();
    // Every "_start" is taken out of the proposal, so "case7_start" is offered as "case7".
    ProposeName(pName_,
                pFiles->GetCase().GetProposedName(!pFiles->GetMaxillaName().isEmpty()).remove("_start"));
}

QStringList ExportZEVTab::FindDoubts() const
{
    // The helpers below use the study's first document without a test, so the return for a missing
    // model has to stay ahead of them.
    const Geometry::Geometry* pDocument = FindModel();
    if (!pDocument)
        return {};
    const std::vector<const Geometry::GeometryObject*> models(pDocument->vObjects.begin(),
                                                              pDocument->vObjects.end());
    // The order here is the order on the screen and in the question. ListUnused brings in what was
    // begun in the tabs but not applied.
    QStringList doubts = DescribeMissingBase() + DescribeSetupWithoutBase() + DescribeUncutTeeth() +
                         DescribeTornCrowns() + DescribeStanceWithoutBase() +
                         pDocument->GetHolder().GetFaults() + Geometry::DescribeMovesSinceBase(models) +
                         ListUnused() + DescribeLosses();
    // Two checks may word the same trouble alike. The first of equal lines stays, so the order
    // isn't disturbed.
    doubts.removeDuplicates();
    return doubts;
}

void ExportZEVTab::UpdateGUI()
{
    ShowNotices(pNotice_, FindDoubts());
    // DescribeHalfTeeth doesn't test for a missing document, hence the test here.
    ShowNotices(pHalfTeeth_, FindModel() ? DescribeHalfTeeth() : QStringList());
}

// Nothing is worked out here: the notice's text is the verdict. ExportPrintings finds the doubts
// again after it has updated the set-up, so it can still ask a question in an automatic run.
bool ExportZEVTab::RunAutomatically()
{
    if (!ApplicationSettings::GetInstance()->PrintingsAutoMode_UploadModel)
        return false;
    // Who wants to send such a case has to do so by hand.
    if (pNotice_->text().isEmpty())
        ExportPrintings();
    else
        ReportFailure(pNotice_->text());
    return false;
}

bool ExportZEVTab::MayReplace(const Studies::Study& study, const std::wstring& path)
{
    // What it was saved to, or opened from, is its own.
    const QFileInfo file(QString::fromStdWString(path));
    // Compared as files and not as text, so that another spelling of the same location still
    // counts as the study's own file.
    if (!file.exists() || file == QFileInfo(QString::fromStdWString(study.GetModelFilePath())) ||
        file == QFileInfo(QString::fromStdWString(study.GetName())))
        return true;
    QMessageBox box(
        QMessageBox::Question, tr("Upload models"),
        tr("%1 already exists. It may hold another case.\nDo you want to replace it?").arg(ToShown(path)),
        QMessageBox::Yes | QMessageBox::No, window());
    // A path may hold characters that would otherwise be read as rich text.
    box.setTextFormat(Qt::PlainText);
    // Enter on its own replaces nothing, and neither does closing the box.
    box.setDefaultButton(QMessageBox::No);
    return box.exec() == QMessageBox::Yes;
}

bool ExportZEVTab::WriteCase(Studies::Study& study, const std::wstring& copyPath,
                             const std::wstring& uploadPath)
{
    // Both failures end here, so that the message names the very file that couldn't be written.
    const auto fail = [this](const std::wstring& path) {
        ReportFailure(tr("Error during file export") + "\n" + ToShown(path));
        return false;
    };
    // All documents of the study are sealed, not just the scans, because the save takes in the
    // whole study.
    for (uint32_t i = 0; i < study.GetGeometryCount(); ++i)
        Seal(*study.GetGeometry(i));
    // The copy first: the uploader takes the other file away as soon as it is there.
    study.SetModelFilePath(copyPath, ProgressFactory::GetModalProgress(), true);
    const bool bSaved = Controller::SaveWithNames(study, [&] {
        // They are for the user's own copies.
        study.GetData().editorNotes.clear();
        return study.SaveAsProduction();
    });
    // Comes before the result of the save is looked at. A return ahead of this loop would leave
    // the measurements prepared for production after a failed save.
    for (uint32_t i = 0; i < study.GetGeometryCount(); ++i)
        study.GetGeometry(i)->GetMeasurements().EndProduction();
    // The upload is made from the bytes of the finished copy, so both files have the same content
    // and the study is saved only once.
    Utils::FileBytes bytes;
    if (!bSaved || !bytes.Read(copyPath))
        return fail(copyPath);
    if (Utils::ReplaceFile(uploadPath, bytes.Get()))
        return true;
    // Before the next try, the barcode in its name may be corrected.
    FileControler::GetInstance()->GetCase().SetSentFiles("study", {copyPath}, true);
    return fail(uploadPath);
}

void ExportZEVTab::ExportPrintings()
{
    FileControler* pFiles = FileControler::GetInstance();
    if (!pFiles->HasObjects()) {
        ReportFailure(tr("There is no model to upload."));
        return;
    }
    if (!ImportSTLTab::HasBarcode(window()))
        return;
    // This only informs: the upload goes on afterwards.
    if (pFiles->IsUploaded())
        QMessageBox::information(window(), tr("Upload models"), tr("This case is already uploaded."));
    // A step before the segmentation may have led here.
    pFiles->GetGeometry()->ApplyJawDrags();
    // Has to follow the jaw drags and precede the doubts. Otherwise the set-up, and what is said
    // about it, would belong to the jaws as they stood before.
    UpdateSetupModel();
    QStringList doubts = FindDoubts();
    // Not part of FindDoubts, so this loss appears in the question but not in the notice on the
    // tab.
    if (const QString changes = DescribeSetupLoss(); !changes.isEmpty()) {
        const QString obstacle = DescribeNoWayBack();
        doubts << changes
               << (obstacle.isEmpty()
                       ? tr("To cut the teeth out anew, go on from step %1 once more.")
                             .arg(Controller::Workflow::GetInstance()->FindStep(TabId::Measurements) + 1)
                       : obstacle);
    }
    if (!doubts.isEmpty() &&
        QMessageBox::question(window(), tr("Upload models"),
                              doubts.join('\n') + "\n\n" + tr("Do you want to upload the case all the same?"),
                              QMessageBox::Yes | QMessageBox::No, QMessageBox::No) != QMessageBox::Yes)
        return;
    // Tested after the conversion and not before, since a name of blanks alone is empty only once
    // it is trimmed.
    const std::wstring name = Utils::MakeFileName(pName_->text().trimmed().toStdWString());
    if (name.empty()) {
        ReportFailure(tr("Please give the model a name."));
        return;
    }
    const std::wstring folder = ApplicationSettings::GetModelsPath();
    // Joined without a separator, so the folder must end in one: "models/" and "case7" give
    // "models/case7.qz7".
    const std::wstring copyPath = folder + name + L".qz7";
    // Clears the list of an earlier upload, so that a failure below doesn't leave old files on
    // display as if they were new.
    pWritten_->ShowFiles({});
    std::wstring uploadPath;
    MakeUploadFilePath(uploadPath, name, L".qz7");
    // A refusal skips WriteCase, and a failure there has been reported already. In both cases the
    // auto-save and the uploaded mark stay as they were.
    if (!MayReplace(*pFiles->GetStudy(), copyPath) || !WriteCase(*pFiles->GetStudy(), copyPath, uploadPath))
        return;
    // A low screen hasn't room for both.
    pNotice_->hide();
    pWritten_->ShowFiles({copyPath, uploadPath});
    // Only now are both files on the disk, so the auto-save is no longer needed.
    Controller::DiscardAutoSave();
    // Must run before SetUploaded at the end. It passes on whether the case had been uploaded
    // earlier, and after that call a first upload would look like a repeated one.
    pFiles->GetCase().SetSentFiles("study", {copyPath, uploadPath}, pFiles->IsUploaded());
    ReleaseKeyboard();
    DeleteOutdatedFiles(window());
    QDesktopServices::openUrl(QUrl::fromLocalFile(QString::fromStdWString(folder)));
    pFiles->SetUploaded(true);
}

} // namespace Kiru::Tabs

/*
 * Looks for reasons not to print the models, asks the user, and writes each model into the upload
 * folder as a plain STL file and a container. UpdateGUI collects the reasons in doubts_ and notes
 * the history's change count in nLookedAt_, by which the upload can tell whether it has to look
 * again. ExportPrintings leaves out what was uploaded already, confirms, and calls Export, which
 * records finished files in written_. That list outlives a failed run, so another try writes just
 * what is still lacking; a successful run empties it.
 */
#include "velmora/tabs/print/exportprintingstab.h"

#include "kiru/brackets/jobs/geometryjobthermalbrackets.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/jawsize.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/geometry/object/shownname.h"
#include "kiru/geometryjob/holesinteeth.h"
#include "kiru/geometryjob/modellook.h"
#include "kiru/geometryjob/modelwords.h"
#include "kiru/geometryjob/modelworks.h"
#include "kiru/geometryjob/wrongscans.h"
#include "kiru/history/historystack.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/study.h"
#include "kiru/text/labels.h"
#include "kiru/utils/parallel.h"
#include "kiru/utils/paths.h"
#include "kiru/utils/progress.h"
#include "velmora/controller/applytocontroller.h"
#include "velmora/controller/autosave.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/workflow.h"
#include "velmora/tabs/bonding/bondingtab.h"
#include "velmora/tabs/diagnostics/exportzevtab.h"
#include "velmora/tabs/export/geometryobjectexporter.h"
#include "velmora/tabs/export/newcase.h"
#include "velmora/tabs/export/plainstl.h"
#include "velmora/tabs/export/uploadfolder.h"
#include "velmora/tabs/export/writtenfiles.h"
#include "velmora/tabs/import/importstltab.h"

#include <QBoxLayout>
#include <QDesktopServices>
#include <QDir>
#include <QLineEdit>
#include <QMessageBox>
#include <QPushButton>
#include <QUrl>

#include <algorithm>
#include <functional>
#include <span>
#include <utility>

namespace Kiru::Tabs
{

using namespace Controller;
using History::HistoryStack;

namespace
{

/// Why a model shouldn't be printed.
QStringList FindFaults(const Geometry::GeometryObject& model)
{
    QStringList faults = Geometry::DescribePrintFaults(model);
    if (const QString size = Geometry::DescribeWrongSize(model); !size.isEmpty())
        faults << size;
    const auto cavity = Geometry::FindWork<Geometry::HollowWork>(model);
    const auto drains = Geometry::FindWork<Geometry::DrainWork>(model);
    // At most one of the three sentences is chosen, and their order matters. A closed cavity
    // without a drain comes first, so the last branch, where a drain was tried and no place found,
    // can say that the model isn't hollow.
    const char* hollow = nullptr;
    if ((!drains || drains->places.empty()) && Geometry::HasClosedCavity(model))
        hollow =
            QT_TRANSLATE_NOOP("Kiru::Tabs::ExportPrintingsTab", "\"%1\" is hollow, and has no drain hole.");
    else if (cavity && cavity->bStaysSolid)
        hollow = QT_TRANSLATE_NOOP("Kiru::Tabs::ExportPrintingsTab",
                                   "\"%1\" isn't hollow: there was no room for a cavity behind its walls.");
    else if (drains && drains->places.empty())
        hollow =
            QT_TRANSLATE_NOOP("Kiru::Tabs::ExportPrintingsTab",
                              "\"%1\" isn't hollow: behind its wall there was no room for a drain hole.");
    // The macro above merely marks the text for translation. The lookup happens here, in the
    // context named there, and %1 becomes the model's name.
    if (hollow)
        faults << ExportPrintingsTab::tr(hollow).arg(Geometry::GetShownName(model));
    return faults;
}

/// Works that don't need each other, behind the progress.
class SideBySide : public Utils::ThreadJob
{
public:
    explicit SideBySide(const QString& label) { wsDescription = label.toStdWString(); }

    /// They are done once.
    void Run(Utils::Progress* pHost)
    {
        // With a host the works run behind its progress; without one the caller runs them directly
        // and waits.
        if (pHost)
            pHost->Execute(this);
        else
            DoThreadJob();
        // Lets the same object take a second batch, as Export does.
        works.clear();
    }
    void DoThreadJob() override
    {
        // Blocks of one, as each work is large. They may overlap in time, so a work mustn't write
        // what another one uses.
        Utils::ForBlocks(works.size(), 1, [this](size_t i, size_t) { works[i](); });
    }

    // What a work captures by reference has to stay in place until Run returns.
    std::vector<std::function<void()>> works;
};

QString GetLabel(const Geometry::GeometryObject& model)
{
    // Trimmed, so a text of nothing but spaces counts as no label.
    return FileControler::GetInstance()->GetCase().GetLabel(model.IsUpperJawObject()).trimmed();
}

/// The text was corrected since, as the barcode in it may have been.
QStringList DescribeOldLabel(const Geometry::GeometryObject& model)
{
    const auto label = Geometry::FindWork<Geometry::LabelWork>(model);
    const QString text = GetLabel(model);
    // Compares what was cut with what the case says now. If "A1" was cut and the text is "A2" or
    // empty by now, the model is reported; a model without a cut label never is.
    if (!label || label->text == text.toStdWString())
        return {};
    return {
        ExportPrintingsTab::tr("The label on \"%1\" still says \"%2\". Cut the text once more to change it.")
            .arg(Geometry::GetShownName(model), QString::fromStdWString(label->text))};
}

/// The step before shows the text whether it is cut or not.
bool LacksLabel(const Geometry::GeometryObject& model)
{
    // Thermal models take no label. For the others a text has to be given and not be cut yet.
    return Workflow::GetInstance()->GetType() != WorkflowThermal && !GetLabel(model).isEmpty() &&
           !Geometry::FindWork<Geometry::LabelWork>(model);
}

/// Nobody but the user can read what it says. It may be another patient's.
QStringList DescribeGivenLabel(Geometry::GeometryObject& model)
{
    if (!LacksLabel(model) || !Geometry::CameLabelled(model))
        return {};
    return {ExportPrintingsTab::tr("\"%1\" came with a label, so the text \"%2\" isn't cut into it.")
                .arg(Geometry::GetShownName(model), GetLabel(model))};
}

QStringList DescribeMissingLabel(Geometry::GeometryObject& model)
{
    // The counterpart of DescribeGivenLabel: CameLabelled decides between them, so a model gets at
    // most one of the two remarks. This one is shown but doesn't count as a doubt.
    if (!LacksLabel(model) || Geometry::CameLabelled(model))
        return {};
    const QString text = Text::LacksRoom(model)
                             ? ExportPrintingsTab::tr("\"%1\" has no room for a label, so the text \"%2\" "
                                                      "isn't cut into it.")
                             : ExportPrintingsTab::tr("The text \"%2\" isn't cut into \"%1\".");
    // Both values go in with one call, by their numbers, which is why the second sentence can name
    // the text before the model.
    return {text.arg(Geometry::GetShownName(model), GetLabel(model))};
}

} // namespace

ExportPrintingsTab::ExportPrintingsTab(QStackedWidget*, std::wstring title, int tabId)
    : PrintTab(std::move(title), tabId)
{
    AddJawChooser();
    pNotice_ = AddNotice();
    pHalfTeeth_ = AddRemark();
    pUpperName_ = AddNameField(tr("Upper model"), tr("Name of Upper Model for upload"));
    pLowerName_ = AddNameField(tr("Lower model"), tr("Name of Lower Model for upload"));

    constexpr int Height = 90;
    QPushButton* pUpload =
        CreateMainButton(tr("Upload models"), tr("Upload models for Conversion"), "upload", Height);
    QPushButton* pNextModule =
        CreateButton(tr("#2"), tr("Upload the models, and go on with them as diagnostic models"), "new");
    QPushButton* pNewCase = CreateButton(tr(" \nNew\ncase\n "), tr("Begin a new case"), "new");
    auto* pOthers = new QHBoxLayout;
    for (QPushButton* pButton : {pNextModule, pNewCase}) {
        pButton->setFixedHeight(Height);
        pOthers->addWidget(pButton);
    }
    AddMainRow(pUpload, pOthers);
    GetColumn()->addWidget(pWritten_ = new WrittenFiles(this));
    // The signal carries a bool that a direct connection would pass on as bConfirm. The lambda
    // drops it, so the defaults hold.
    connect(pUpload, &QPushButton::clicked, this, [this] { ExportPrintings(); });
    connect(pNextModule, &QPushButton::clicked, this, &ExportPrintingsTab::GoToNextModuleClicked);
    connect(pNewCase, &QPushButton::clicked, this, &ExportPrintingsTab::NewCase);
}

void ExportPrintingsTab::RunAfterShow()
{
    const FileControler* pFiles = FileControler::GetInstance();
    // A jaw that the case lacks gets an empty proposal.
    QString upper = pFiles->HasMaxilla() ? pFiles->GetCase().GetProposedName(true) + "_done" : QString();
    QString lower = pFiles->HasMandible() ? pFiles->GetCase().GetProposedName(false) + "_done" : QString();
    // Both jaws of a study bear its name.
    if (!upper.isEmpty() && upper == lower) {
        // Two proposals of "study_done" become "study_done_u" and "study_done_l".
        upper += "_u";
        lower += "_l";
    }
    ProposeName(pUpperName_, upper);
    ProposeName(pLowerName_, lower);
    // Files from an earlier visit to this step don't count as the first part of a new run.
    written_.clear();
    PrintTab::RunAfterShow();
}

void ExportPrintingsTab::RunBeforeHide()
{
    HistoryStack::Instance()->SetModelsCBEnabled(true);
}

void ExportPrintingsTab::UpdateGUI()
{
    // Noted before the early return below, so that this look counts as well.
    nLookedAt_ = HistoryStack::Instance()->GetChangeCount();
    const std::vector<Model> models = GetModels();
    if (const QString cutOut = Geometry::DescribeCutOutTeeth(GetObjects(models)); !cutOut.isEmpty()) {
        // Nothing else is worth saying about models that are cut out as single teeth. This
        // replaces all other doubts and empties the remark about half teeth.
        doubts_ = QStringList(cutOut);
        ShowNotices(pNotice_, doubts_);
        ShowNotices(pHalfTeeth_, {});
        return;
    }
    std::vector<QStringList> faults(models.size());
    // Each model fills its own slot, so the blocks share nothing that they write and the notices
    // keep the order of the models.
    Utils::ForBlocks(models.size(), 1, [&](size_t i, size_t) { faults[i] = FindFaults(*models[i].pObject); });
    for (size_t i = 0; i < models.size(); ++i)
        faults[i] << DescribeOldLabel(*models[i].pObject) << DescribeGivenLabel(*models[i].pObject);
    // These concern the case as a whole; the faults of single models are added below.
    doubts_ = FindDoubts() + ListUnused();
    if (GetDocument() && Workflow::GetInstance()->GetType() == WorkflowThermal) {
        const ApplyToController* pJaws = ApplyToController::GetInstance();
        doubts_ << BondingTab::DescribeMissingBrackets(*GetDocument(), pJaws->IsMaxillaApplied(),
                                                       pJaws->IsMandibleApplied());
    }
    // From here two lists grow side by side. doubts_ is what the upload asks about and what may
    // stop an automatic run; notices is what the user sees, and has the missing labels besides.
    QStringList notices = doubts_;
    for (size_t i = 0; i < models.size(); ++i) {
        doubts_ << faults[i];
        // Some never want a label, so this doesn't keep a model back.
        notices << faults[i] << DescribeMissingLabel(*models[i].pObject);
    }
    // Only the shown list is shortened; doubts_ keeps its wording.
    Geometry::SayRemediesOnce(notices);
    ShowNotices(pNotice_, notices);
    // So many patients have such a wisdom tooth that nobody would read a message box about it. This stays
    // beside the files that were written.
    QStringList halfTeeth;
    for (const Model& model : models)
        halfTeeth << Geometry::DescribeHalfTeeth(*model.pObject);
    ShowNotices(pHalfTeeth_, halfTeeth);
}

Geometry::StepLook ExportPrintingsTab::GetLook() const
{
    Geometry::StepLook look = PrintTab::GetLook();
    look.bManipulatorsEnabled = false;
    return look;
}

Geometry::Geometry* ExportPrintingsTab::FindModel() const
{
    // In the thermal workflow the user doesn't choose: the first geometry with a thermal model is
    // taken, the open document before those of the study. If none has one, the open document is
    // returned, which may be null.
    if (Workflow::GetInstance()->GetType() != WorkflowThermal)
        return PrintTab::FindModel();
    const Studies::Study* pStudy = FileControler::GetInstance()->GetStudy();
    std::vector models{GetDocument()};
    for (uint32_t i = 0; pStudy && i < pStudy->GetGeometryCount(); ++i)
        models.push_back(pStudy->GetGeometry(i));
    const auto made = std::ranges::find_if(models, [](const Geometry::Geometry* pModel) {
        return pModel && Geometry::GeometryJobThermalBrackets::HasThermalModel(*pModel);
    });
    return made == models.end() ? GetDocument() : *made;
}

bool ExportPrintingsTab::MayChooseModel() const
{
    // FindModel picks the thermal model by itself.
    return Workflow::GetInstance()->GetType() != WorkflowThermal && PrintTab::MayChooseModel();
}

bool ExportPrintingsTab::RunAutomatically()
{
    if (!ApplicationSettings::GetInstance()->PrintingsAutoMode_UploadModel)
        return false;
    // The models have changed since the last look, so doubts_ would speak of a former state.
    if (nLookedAt_ != HistoryStack::Instance()->GetChangeCount())
        UpdateGUI();
    // Who wants to send such a model has to do so by hand.
    if (!MayPass(doubts_))
        return false;
    if (!doubts_.isEmpty())
        UpdateGUI();
    // No question is asked, and jaws that were uploaded already aren't sent again. The result is
    // false even after a successful upload.
    ExportPrintings(false, false);
    return false;
}

std::vector<ExportPrintingsTab::Model> ExportPrintingsTab::GetModels() const
{
    std::vector<Model> models;
    const Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument)
        return models;
    const ApplyToController* pJaws = ApplyToController::GetInstance();
    // Keeps the objects of the applied jaws except clipped teeth. Several parts of one jaw all get
    // the name from its one field, trimmed.
    for (Geometry::GeometryObject* pObject : pDocument->vObjects) {
        const bool bUpper = pObject->IsUpperJawObject();
        if (Geometry::GeometryObjectTypes::IsClippedTeeth(pObject->typeCode))
            continue;
        if (bUpper ? pJaws->IsMaxillaApplied() : pJaws->IsMandibleApplied())
            models.push_back({pObject, (bUpper ? pUpperName_ : pLowerName_)->text().trimmed()});
    }
    if (Workflow::GetInstance()->GetType() == WorkflowThermal) {
        // A jaw without brackets got no model, and may lie there as teeth that are cut out.
        const std::vector<const Geometry::GeometryObject*> objects = GetObjects(models);
        for (const bool bUpper : {true, false}) {
            if (Geometry::IsJawCutOut(objects, bUpper))
                std::erase_if(models, [bUpper](const Model& model) {
                    return model.pObject->IsUpperJawObject() == bUpper;
                });
        }
    }
    return models;
}

std::vector<const Geometry::GeometryObject*> ExportPrintingsTab::GetObjects(const std::vector<Model>& models)
{
    std::vector<const Geometry::GeometryObject*> objects;
    for (const Model& model : models)
        objects.push_back(model.pObject);
    return objects;
}

bool ExportPrintingsTab::ExportPrintings(bool bConfirm, bool bAgain)
{
    std::vector<Model> models = GetModels();
    const bool bThermal = Workflow::GetInstance()->GetType() == WorkflowThermal;
    // The order protects the dereference: without a document the list is empty, and the second
    // half isn't reached.
    if (models.empty() ||
        (bThermal && !Geometry::GeometryJobThermalBrackets::HasThermalModel(*GetDocument()))) {
        ReportFailure(tr("There is no model to upload."));
        return false;
    }
    if (const QString cutOut = Geometry::DescribeCutOutTeeth(GetObjects(models)); !cutOut.isEmpty()) {
        ReportFailure(cutOut);
        return false;
    }
    // Studies have their own, and no field for it.
    if (!bThermal && !ImportSTLTab::HasBarcode(window()))
        return false;
    // The names were trimmed in GetModels, so a field of spaces counts as empty.
    if (std::ranges::any_of(models, &QString::isEmpty, &Model::name)) {
        ReportFailure(tr("Please give each model a name."));
        return false;
    }
    OpenCase& open = FileControler::GetInstance()->GetCase();
    // Moves the models still to be sent to the front, in their order; sent is the rest. A jaw
    // counts as uploaded under its present name, so a renamed one goes out again.
    const auto sent = std::ranges::stable_partition(models, [&open](const Model& model) {
        return !open.IsJawUploaded(model.pObject->IsUpperJawObject(), model.name);
    });
    QString unchanged;
    // With bAgain, uploaded models are left out only if others remain. If the upper of two was
    // sent, 1 < 2 and just the lower goes; if both were sent, 2 < 2 fails and both go once more.
    // Without bAgain, uploaded models are dropped in either case.
    if (!bAgain || sent.size() < models.size()) {
        // The case may be complete by now: without the other jaw.
        if (!bAgain && !sent.empty())
            open.SetJawsUploaded({});
        // Their names are needed before the erasing, which invalidates sent.
        for (const Model& model : sent)
            unchanged += "\n" + model.name;
        models.erase(sent.begin(), sent.end());
        // Reached only without bAgain, because otherwise at least one model is left.
        if (models.empty()) {
            if (open.IsUploaded())
                DiscardAutoSave();
            // A caller that asked for confirmation simply goes on, as GoToNextModuleClicked does.
            if (!bConfirm)
                QMessageBox::information(window(), tr("Upload models"),
                                         ExportZEVTab::tr("This case is already uploaded."));
            return true;
        }
    }
    QString names;
    for (const Model& model : models) {
        names += "\n" + model.name;
        // All parts of a jaw have its name.
        if (std::ranges::count(models, model.name, &Model::name) > 1)
            names += " (" + Geometry::GetShownName(*model.pObject) + ")";
    }
    if (!unchanged.isEmpty())
        names += "\n\n" + tr("Uploaded already, and not changed since:") + unchanged;
    const QString earlier = DescribeEarlierModels();
    if (bConfirm) {
        // The question quotes doubts_, so it has to fit the models as they are now.
        if (nLookedAt_ != HistoryStack::Instance()->GetChangeCount())
            UpdateGUI();
        QStringList question{
            doubts_.join('\n'),
            tr("Please confirm that you would like to upload %1 models: %2").arg(models.size()).arg(names),
            earlier};
        // Empty parts would leave blank paragraphs in the question.
        question.removeAll({});
        if (!ConfirmUpload(this, question.join("\n\n")))
            return false;
    }

    // Comes before the edit count is compared and before anything is written.
    GetDocument()->ApplyJawDrags();
    // A file from a failed run is kept only if nothing was edited since, it still lies on the
    // disk, and its model is among those asked for. Export writes the others anew.
    std::erase_if(written_, [&](const Written& file) {
        return file.nChanges != HistoryStack::Instance()->GetEditCount() || !Utils::FileExists(file.path) ||
               std::ranges::count(models, file.model) == 0;
    });
    const bool bWritten = Export(models);
    std::vector<std::wstring> paths;
    for (const Written& file : written_)
        paths.push_back(file.path);
    QStringList unread;
    // Nobody was asked, so the user may not have read these. The notice is saved here because its
    // text is replaced further down.
    if (!bConfirm)
        unread << (pNotice_->isVisible() ? pNotice_->text() : QString()) << earlier;
    unread.removeAll({});
    // Who uploads them has read what speaks against the models, and a low screen hasn't room for all. But a
    // label that fits neither the files nor the case is a matter of the models from now on.
    QStringList labels;
    for (const Model& model : models)
        labels << DescribeOldLabel(*model.pObject);
    ShowNotices(pNotice_, labels);
    pWritten_->ShowFiles(paths);
    // written_ keeps the files that succeeded, for the next try.
    if (!bWritten)
        return false;
    std::array<OpenCase::JawUpload, 2> jaws;
    bool bSent = false;
    // Empties written_ while the loop goes through its former content, so a later upload starts
    // afresh.
    for (const Written& file : std::exchange(written_, {})) {
        // The user declined the container of this one. Its plain file stays, but the jaw doesn't
        // count as uploaded.
        if (!file.bSent)
            continue;
        // Index 0 is the upper jaw and 1 the lower. Parts of a jaw add their files to the same
        // entry, under the same name.
        auto& [name, files] = jaws[!file.model.pObject->IsUpperJawObject()];
        name = file.model.name;
        files.insert(files.end(), {file.path, file.containerPath});
        bSent = true;
    }
    if (bSent)
        open.SetJawsUploaded(jaws);
    if (open.IsUploaded())
        DiscardAutoSave();
    if (!unread.isEmpty()) {
        // No fault is among them: with one, nothing goes out by itself.
        QMessageBox box(QMessageBox::Information, tr("Upload models"), unread.join('\n'), QMessageBox::Ok,
                        window());
        box.setTextFormat(Qt::PlainText);
        box.exec();
    }
    ReleaseKeyboard();
    DeleteOutdatedFiles(window());
    QDesktopServices::openUrl(
        QUrl::fromLocalFile(QString::fromStdWString(ApplicationSettings::GetUploadPath())));
    return true;
}

// Finds one number for all files of a run, so that the jaws written together bear the same one.
int ExportPrintingsTab::FindNumber(const std::vector<Model>& models) const
{
    // What this case has sent of the other jaw stays, and so does what was written before a failure.
    const OpenCase& open = FileControler::GetInstance()->GetCase();
    QStringList staying;
    for (const Written& file : written_)
        staying << QString::fromStdWString(file.path);
    for (const bool bUpper : {true, false}) {
        // A jaw that is being exported now doesn't add the files it sent before; only a jaw left
        // out of this run does.
        if (std::ranges::none_of(
                models, [&](const Model& model) { return model.pObject->IsUpperJawObject() == bUpper; }))
            staying += open.GetSentFiles(open.GetPart(bUpper));
    }
    const std::wstring names[] = {pUpperName_->text().trimmed().toStdWString(),
                                  pLowerName_->text().trimmed().toStdWString()};
    return FindNextNumber(names, ".stl", staying);
}

QString ExportPrintingsTab::DescribeEarlierModels() const
{
    const OpenCase& open = FileControler::GetInstance()->GetCase();
    // Changed as file names are, because it is compared with names in the folder. Without a
    // barcode nothing could be told apart, so nothing is reported.
    const QString barcode = QString::fromStdWString(Utils::MakeFileName(open.GetBarcode().toStdWString()));
    if (barcode.isEmpty())
        return {};
    // What this case has sent or just written isn't an earlier model, even though it bears the
    // same barcode.
    QStringList own = open.GetSentFiles(), earlier;
    for (const Written& file : written_)
        own << QString::fromStdWString(file.path);
    const QDir folder(QString::fromStdWString(ApplicationSettings::GetUploadPath()));
    for (const QString& name : folder.entryList({"*.stl"}, QDir::Files)) {
        if (Controller::BeginsWithBarcode(name, barcode, Qt::CaseInsensitive) &&
            !own.contains(folder.filePath(name)))
            earlier << folder.filePath(name);
    }
    return earlier.isEmpty()
               ? QString()
               : tr("Earlier models with this barcode are in the upload folder, and stay there:") +
                     DescribeFiles(earlier);
}

// Works in turns: the exporters begin on the calling thread, plain files and containers are
// prepared side by side, the content is confirmed in between, the containers are written side by
// side, and each upload is ended here again. Returns false if any file failed, while the others
// stay recorded in written_.
bool ExportPrintingsTab::Export(const std::vector<Model>& models)
{
    struct File {
        Model model;
        std::wstring plainPath;
        Geometry::Exporters::GeometryObjectExporter exporter;
        bool bPlain = false;
        // Set only when the plain file was written and the content was confirmed too.
        bool bPacked = false;
    };
    std::vector<File> files;
    // Paths given out in this run. Their files don't exist yet, so FindFreePath has to be told of
    // them, or two parts with one name would get the same path.
    std::vector<std::wstring> paths;
    const int nNumber = FindNumber(models);
    for (const Model& model : models) {
        // Left over from a run that failed on another model.
        if (std::ranges::count(written_, model, &Written::model) > 0)
            continue;
        paths.push_back(FindFreePath(ApplicationSettings::GetUploadPath() +
                                         Utils::MakeFileName(model.name.toStdWString()),
                                     L".stl", paths, nNumber));
        // Valid only until the next file is added, since the vector may move its elements.
        File& file = files.emplace_back(
            File{model, paths.back(), Geometry::Exporters::GeometryObjectExporter(model.pObject)});
        file.exporter.SetSilent(true);
        file.exporter.SetExportName(Utils::GetFileStem(file.plainPath));
        file.exporter.BeginUpload(this);
    }
    SideBySide job(tr("Exporting STL file..."));
    // The works capture references into files, so they are made only now that the vector has
    // stopped growing.
    for (File& file : files) {
        job.works.emplace_back(
            [&file] { file.bPlain = WritePlainStl(*file.model.pObject, nullptr, file.plainPath); });
        job.works.emplace_back([&file] { file.exporter.Pack(); });
    }
    Utils::Progress* pHost = GetDocument()->GetProgress();
    job.Run(pHost);
    // The plain files are complete now: the uploader may take a container as soon as it is there.
    for (File& file : files) {
        // Asked between the two batches, outside the parallel works.
        file.bPacked = file.bPlain && file.exporter.ConfirmContent(this);
        if (file.bPacked)
            job.works.emplace_back([&file] { file.exporter.Write(); });
    }
    job.Run(pHost);

    std::wstring failed;
    for (File& file : files) {
        // The upload is ended only for what was packed; the rest falls through to the checks
        // below.
        const bool bSent = file.bPacked && file.exporter.EndUpload(this);
        // A declined container isn't a failure: the plain file is recorded, with bSent false.
        if (bSent || (file.bPlain && file.exporter.WasDeclined())) {
            written_.push_back({file.model, HistoryStack::Instance()->GetEditCount(), file.plainPath,
                                file.exporter.GetPath(), bSent});
            continue;
        }
        // Only the first failure is named. If its plain file was written, the container is what
        // went wrong, so that path is shown.
        if (failed.empty())
            failed = file.bPlain ? file.exporter.GetPath() : file.plainPath;
        // A plain file isn't left behind without its container.
        if (file.bPlain)
            Utils::RemoveFile(file.plainPath);
    }
    if (!failed.empty())
        ReportFailure(tr("Error during file export") + "\n" +
                      QDir::toNativeSeparators(QString::fromStdWString(failed)));
    return failed.empty();
}

void ExportPrintingsTab::GoToNextModuleClicked()
{
    // Models that were uploaded already count as success here, so the user can go on without
    // sending them twice.
    if (!ExportPrintings(true, false))
        return;
    FileControler::GetInstance()->SetUploaded(false);
    Workflow::GetInstance()->ContinueAs(WorkflowDiagnostics, 1);
}

void ExportPrintingsTab::NewCase()
{
    BeginNewCase();
}

} // namespace Kiru::Tabs

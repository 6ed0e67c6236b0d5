#include "velmora/controller/filecontroler.h"

#include "kiru/brackets/casebrackets.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/document/jaws.h"
#include "kiru/geometry/files/importers/importer.h"
#include "kiru/geometry/files/importsettings.h"
#include "kiru/geometry/object/meshcreationthread.h"
#include "kiru/history/historystack.h"
#include "kiru/images/casepictures.h"
#include "kiru/layers/layercontainer.h"
#include "kiru/opengl/glcontext.h"
#include "kiru/progressfactory/progressfactory.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/study.h"
#include "kiru/studies/studydata.h"
#include "kiru/utils/paths.h"
#include "platform/system.h"
#include "velmora/components/files/kirufiledialog.h"
#include "velmora/components/files/singlekirufiledialog.h"
#include "velmora/components/objectlist.h"
#include "velmora/components/stepwidget.h"
#include "velmora/controller/autosave.h"
#include "velmora/controller/opencase.h"
#include "velmora/controller/tabscontroller.h"
#include "velmora/controller/viewscontroller.h"
#include "velmora/controller/workflow.h"
#include "velmora/tabs/aligners/alignerstabwidget.h"

#include <QApplication>
#include <QDir>
#include <QFileInfo>
#include <QMessageBox>
#include <QUrl>

#include <algorithm>
#include <limits>
#include <utility>

namespace Kiru::Controller
{

using History::HistoryStack;

namespace
{

/// A case in many pieces would start as many threads; its meshes are built when they are needed.
constexpr size_t MostObjectsForThreads = 4;

bool HasExtension(const std::wstring& path, std::initializer_list<const wchar_t*> extensions)
{
    const QString extension = QString::fromStdWString(Utils::GetFileExtension(path));
    return std::any_of(extensions.begin(), extensions.end(), [&](const wchar_t* known) {
        return extension.compare(QString::fromWCharArray(known), Qt::CaseInsensitive) == 0;
    });
}

bool IsCaseFile(const std::wstring& path)
{
    return HasExtension(path, {L".qz7", L".zev"});
}

bool IsScan(const std::wstring& path)
{
    return Geometry::Importers::CanImport(path);
}

QString GetModelName(const std::wstring& path)
{
    return QString::fromStdWString(Utils::GetFileStem(path));
}

/// As the case was called when its working copy got a name.
QString GetCaseNameOf(const std::wstring& path)
{
    const QString file = QFileInfo(QString::fromStdWString(path)).fileName();
    for (const QString& ending : {Components::StepWidget::tr("_working_copy.qz7"),
                                  Tabs::AlignersTabWidget::tr("_working_copy.zev")}) {
        if (file.endsWith(ending))
            return file.chopped(ending.size());
    }
    return GetModelName(path);
}

/// What remains of a damaged model file can be a case with nothing in it. A study needs no mesh: it may be
/// one of a CT, of pictures or of records.
bool HoldsObjects(const Studies::Study& study)
{
    const bool bStudyFile = HasExtension(study.GetName(), {L".zev"});
    for (uint32_t i = 0; i < study.GetGeometryCount(); ++i) {
        const Geometry::Geometry& document = *study.GetGeometry(i);
        if (bStudyFile || !document.vObjects.empty() || !document.GetPictures().vImages.empty())
            return true;
    }
    return study.GetData().pVolume && !study.GetData().pVolume->IsEmpty();
}

/// Passes the result on.
bool ReportLoading(bool bLoaded, const std::wstring& path, const std::wstring& reason)
{
    if (!bLoaded)
        QMessageBox::critical(QApplication::activeWindow(), FileControler::tr("Loading error"),
                              FileControler::tr("Error during loading file") + "\n" +
                                  QDir::toNativeSeparators(QString::fromStdWString(path)) +
                                  (reason.empty() ? "" : "\n\n") + QString::fromStdWString(reason));
    return bLoaded;
}

/// A scan may be read and still not be what its file was meant to be.
void ShowRemark(const std::wstring& path, const Studies::Study& study)
{
    if (const std::wstring& remark = study.GetLoadRemark(); !remark.empty())
        QMessageBox::warning(QApplication::activeWindow(), GetModelName(path),
                             QString::fromStdWString(remark));
}

} // namespace

FileControler* FileControler::GetInstance()
{
    static FileControler controller;
    return &controller;
}

FileControler::FileControler() : pCase_(std::make_unique<OpenCase>())
{
    // Made first, the history ends last: it speaks of the case.
    HistoryStack::Instance();
    Tabs::SetCutPlanesParameters(&pCase_->work.cutPlanes);
}

FileControler::~FileControler()
{
    ReplaceCase(std::make_unique<OpenCase>());
    Tabs::SetCutPlanesParameters(nullptr);
}

Studies::Study* FileControler::GetStudy() const
{
    return pCase_->pStudy.get();
}

Geometry::Geometry* FileControler::GetGeometry() const
{
    return pCase_->pStudy ? pCase_->pStudy->GetCurrentGeometry() : nullptr;
}

bool FileControler::HasObjects() const
{
    const Geometry::Geometry* pGeometry = GetGeometry();
    return pGeometry && !pGeometry->vObjects.empty();
}

bool FileControler::HasMaxilla() const
{
    const Geometry::Geometry* pGeometry = GetGeometry();
    return pGeometry && Geometry::HasJaw(*pGeometry, true);
}

bool FileControler::HasMandible() const
{
    const Geometry::Geometry* pGeometry = GetGeometry();
    return pGeometry && Geometry::HasJaw(*pGeometry, false);
}

void FileControler::DetachViews()
{
    ViewsController::GetInstance()->PutPictureAway();
    OpenGL::GLContext::Instance()->SetUpdatesEnabled(false);
    ViewsController::GetInstance()->SetStudy(nullptr);
}

void FileControler::AttachViews()
{
    ViewsController::GetInstance()->SetStudy(pCase_->pStudy.get());
    if (const WorkflowStep* pStep = Workflow::GetInstance()->GetCurrentStep())
        TabsController::GetInstance()->SetCurrentTab(pStep->tabId);
    UpdateFileDialogs();
    OpenGL::GLContext::Instance()->SetUpdatesEnabled(true);
}

void FileControler::ReplaceCase(std::unique_ptr<OpenCase> pCase)
{
    std::swap(pCase_, pCase);
    Tabs::SetCutPlanesParameters(&pCase_->work.cutPlanes);
    ApplicationSettings::GetInstance()->nMaxillaSnapshotCounter = 1;
    ApplicationSettings::GetInstance()->nMandibleSnapshotCounter = 1;
    ShareBarcode();
    // The history speaks of the old case, and tells the toolbar about the new one.
    HistoryStack::Instance()->Clear();
    for (const auto& pThread : std::exchange(meshThreads_, {})) {
        if (!pThread)
            continue;
        pThread->wait();
        delete pThread;
    }
    // A day has many patients.
    pCase.reset();
    Platform::ReturnFreeMemory();
}

void FileControler::ShareBarcode()
{
    ApplicationSettings* pSettings = ApplicationSettings::GetInstance();
    pSettings->wsCaseBarcode = pCase_->bFolderClaimed ? pCase_->barcode : std::wstring();
    for (uint32_t i = 0; pCase_->pStudy && i < pCase_->pStudy->GetGeometryCount(); ++i)
        pCase_->pStudy->GetGeometry(i)->sBarCode = pCase_->barcode;
}

Studies::Study* FileControler::NewStudy()
{
    OpenGL::GLContext* pContext = OpenGL::GLContext::Instance();
    pContext->SetUpdatesEnabled(false);
    ViewsController::GetInstance()->SetStudy(nullptr);
    auto pCase = std::make_unique<OpenCase>();
    pCase->pStudy = std::make_unique<Studies::Study>(false);
    ReplaceCase(std::move(pCase));
    CountLoading(false);
    // Nobody wants that case back after a crash.
    DiscardAutoSave();
    ViewsController::GetInstance()->SetStudy(GetStudy());
    pContext->SetUpdatesEnabled(true);
    return GetStudy();
}

void FileControler::CloseStudy()
{
    ViewsController::GetInstance()->SetStudy(nullptr);
    ReplaceCase(std::make_unique<OpenCase>());
}

bool FileControler::LoadFile(std::wstring path)
{
    const bool bCaseFile = IsCaseFile(path);
    if (!bCaseFile && !IsScan(path))
        return LoadVolume(path);
    std::wstring reason;
    const bool bLoaded = Replace(path, bCaseFile, &reason);
    if (bLoaded && bCaseFile)
        Workflow::GetInstance()->ReturnToSavedStep();
    if (bLoaded)
        ShowRemark(path, *pCase_->pStudy);
    return ReportLoading(bLoaded, path, reason);
}

bool FileControler::LoadVolume(const std::wstring& path)
{
    DetachViews();
    if (!pCase_->pStudy)
        pCase_->pStudy = std::make_unique<Studies::Study>(false);
    pCase_->pStudy->SetDICOMToLoad(path, false, ProgressFactory::GetModalProgress());
    const bool bLoaded = pCase_->pStudy->Load(nullptr, false, false);
    if (bLoaded)
        HistoryStack::Instance()->CountChange();
    AttachViews();
    if (bLoaded)
        QMessageBox::information(QApplication::activeWindow(), tr("CT"),
                                 QString::fromStdWString(pCase_->pStudy->GetVolumeReport()));
    return ReportLoading(bLoaded, path, pCase_->pStudy->GetLoadFailure());
}

bool FileControler::LoadCaseFile(const std::wstring& path)
{
    return Replace(path, true);
}

bool FileControler::Replace(const std::wstring& path, bool bCaseFile, std::wstring* pReason)
{
    auto pCase = std::make_unique<OpenCase>();
    // A case file that knows better says so while it is read.
    pCase->names.fill({GetCaseNameOf(path), !bCaseFile, {}});
    pCase->pStudy = std::make_unique<Studies::Study>(false);
    Studies::Study& study = *pCase->pStudy;

    DetachViews();
    if (bCaseFile)
        study.SetFileToLoad(path, ProgressFactory::GetModalProgress());
    else
        study.SetMaxillaFileToLoad(path, Studies::ImportSettings(), ProgressFactory::GetModalProgress());
    pLoading_ = pCase.get();
    const bool bLoaded = study.Load(nullptr, false, false) && HoldsObjects(study);
    pLoading_ = nullptr;
    if (bLoaded) {
        if (bCaseFile) {
            pCase->studyFilePath = QString::fromStdWString(path);
            if (const Geometry::Geometry* pModel = study.GetGeometry(0))
                pCase->barcode = pModel->sBarCode;
            for (OpenCase::ModelName& name : pCase->names)
                name.PartFromBarcode(QString::fromStdWString(pCase->barcode));
            // It has written there before.
            pCase->bFolderClaimed = !pCase->barcode.empty();
            if (const std::string notes = std::exchange(study.GetData().editorNotes, {}); !notes.empty())
                pCase->ReadNotes(notes);
        }
        // The barcode may be typed before the first file is picked.
        if (pCase->barcode.empty() && !HasObjects())
            pCase->barcode = pCase_->barcode;
        if (!bCaseFile)
            pCase->newScans[0] = pCase->earlierScans[0] = true;
        ReplaceCase(std::move(pCase));
        if (path != Studies::Study::GetAutoSavePath())
            DiscardAutoSave();
        if (bCaseFile) {
            pCase_->earlierScans = {HasMaxilla(), HasMandible()};
            study.GlueAttachmentsAfterOpen();
        }
        for (uint32_t i = 0; i < study.GetGeometryCount(); ++i) {
            Geometry::Geometry* pGeometry = study.GetGeometry(i);
            if (pGeometry->sCaseName.empty() && HasExtension(path, {L".zev"}))
                pGeometry->SetCaseName(GetCaseNameOf(path).toStdWString());
            pGeometry->ResetObjectAppearance();
            // A study may have been saved with its teeth lined up on the wire; no step works on them there.
            History::HistorySet dropped;
            pGeometry->GetBrackets().ShowBracketsCollisions(false, &dropped);
            // Reading selects the first object, which nobody has asked for.
            pGeometry->UnselectObject();
            if (pGeometry->HasTeeth()) {
                pGeometry->StoreCurrentMatrices();
                // The last one is the furthest in the treatment.
                study.SetCurrentGeometry(i);
            }
        }
        if (!bCaseFile)
            CountLoading(false);
        TabsController::GetInstance()->UpdateAlignerTabs();
        CreateMeshes(MostObjectsForThreads);
    } else if (pReason) {
        *pReason = study.GetLoadFailure();
    }
    AttachViews();
    return bLoaded;
}

bool FileControler::LoadMaxillaFile(std::wstring path)
{
    return LoadJaw(path, Jaw::Upper);
}

bool FileControler::LoadMandibleFile(std::wstring path)
{
    return LoadJaw(path, Jaw::Lower);
}

bool FileControler::LoadPickedFiles(const QList<QUrl>& files)
{
    return files.size() == 2 && LoadMaxillaFile(files[0].toLocalFile().toStdWString()) &&
           LoadMandibleFile(files[1].toLocalFile().toStdWString());
}

bool FileControler::PickJawFile(const std::wstring& path, bool bUpper)
{
    const Jaw jaw = bUpper ? Jaw::Upper : Jaw::Lower;
    const auto load = [&] { return LoadJaw(path, jaw); };
    if (IsCaseFile(path))
        return MayCloseCase() && load();
    // One that was picked by mistake, and taken back at once, has left nothing behind.
    if (!IsScan(path) || !pCase_->earlierScans[!bUpper] || (pCase_->newScans[!bUpper] && !HasWork()))
        return load();
    switch (QMessageBox::question(QApplication::activeWindow(), tr("Another scan"),
                                  tr("Is this the scan of another patient?\n\"Yes\" begins a new case. "
                                     "\"No\" keeps this case, but not what "
                                     "was done on the earlier scan of this jaw."),
                                  QMessageBox::Yes | QMessageBox::No | QMessageBox::Cancel,
                                  QMessageBox::Cancel)) {
    case QMessageBox::Yes: {
        // Until the scan is read, the old case stays.
        Studies::Study trial(false);
        trial.SetMaxillaFileToLoad(path, Studies::ImportSettings(), ProgressFactory::GetModalProgress());
        if (!trial.Load(nullptr, false, false))
            return ReportLoading(false, path, trial.GetLoadFailure());
        NewStudy();
        return load();
    }
    case QMessageBox::No:
        return load();
    default:
        return false;
    }
}

bool FileControler::LoadJaw(const std::wstring& path, Jaw jaw)
{
    if (!IsScan(path))
        return LoadFile(path);

    const bool bUpper = jaw == Jaw::Upper;
    const bool bExchanged = pCase_->earlierScans[!bUpper];
    DetachViews();
    if (!pCase_->pStudy)
        pCase_->pStudy = std::make_unique<Studies::Study>(false);
    Studies::Study& study = *pCase_->pStudy;
    if (bUpper)
        study.SetMaxillaFileToLoad(path, Studies::ImportSettings(), ProgressFactory::GetModalProgress());
    else
        study.SetMandibleFileToLoad(path, Studies::ImportSettings(), ProgressFactory::GetModalProgress());
    const bool bWorked = IsTouched();
    const bool bLoaded = study.Load(nullptr, false, false);
    if (bLoaded) {
        pCase_->scanPaths[!bUpper] = QString::fromStdWString(path);
        pCase_->names[!bUpper] = {GetModelName(path), true, {}};
        pCase_->newScans[!bUpper] = pCase_->earlierScans[!bUpper] = true;
        HistoryStack::Instance()->Clear();
        if (bExchanged) {
            // What was made of the case before stands for the earlier scan.
            GetGeometry()->ForgetJaw(bUpper);
            for (uint32_t i = study.GetGeometryCount(); i-- > 0;) {
                if (study.GetGeometryCount() > 1 && i != study.GetCurrentGeometryIndex())
                    study.RemoveGeometry(i);
            }
        }
        study.SetCurrentGeometry(study.GetGeometryCount() - 1);
        pCase_->work = {};
        ShareBarcode();
        CreateMeshes(std::numeric_limits<size_t>::max());
    }
    CountLoading(bWorked);
    AttachViews();
    if (bExchanged && bLoaded)
        PostAutoSave();
    if (bLoaded)
        ShowRemark(path, study);
    return ReportLoading(bLoaded, path, study.GetLoadFailure());
}

void FileControler::CreateMeshes(size_t nMostObjects)
{
    std::erase(meshThreads_, nullptr);
    for (uint32_t i = 0; i < pCase_->pStudy->GetGeometryCount(); ++i) {
        const auto& objects = pCase_->pStudy->GetGeometry(i)->vObjects;
        if (objects.size() > nMostObjects)
            continue;
        for (const Geometry::GeometryObjectRef& pObject : objects) {
            auto* pThread = new Geometry::MeshCreationThread(pObject);
            meshThreads_.emplace_back(pThread);
            pThread->start(QThread::InheritPriority);
        }
    }
}

void FileControler::RemoveMaxilla()
{
    RemoveJaw(Jaw::Upper);
}

void FileControler::RemoveMandible()
{
    RemoveJaw(Jaw::Lower);
}

void FileControler::RemoveJaw(Jaw jaw)
{
    if (!GetGeometry())
        return;
    const bool bUpper = jaw == Jaw::Upper;
    const bool bWorked = IsTouched();
    const bool bUploaded = IsUploaded();
    HistoryStack::Instance()->Clear();
    for (uint32_t i = 0; i < GetStudy()->GetGeometryCount(); ++i)
        GetStudy()->GetGeometry(i)->RemoveJaw(bUpper);
    if (HasObjects()) {
        (bUpper ? GetStudy()->wsMaxillaName : GetStudy()->wsMandibleName).clear();
        pCase_->names[!bUpper] = {};
        pCase_->scanPaths[!bUpper].clear();
        pCase_->newScans[!bUpper] = false;
        pCase_->earlierScans[!bUpper] &= bWorked;
        pCase_->work = {};
        CountLoading(bWorked);
        SetUploaded(bUploaded);
        PostAutoSave();
    } else {
        // The barcode of the next case may have been typed before its first scan was picked.
        const std::wstring barcode = bWorked ? std::wstring() : pCase_->barcode;
        NewStudy();
        pCase_->barcode = barcode;
    }
    UpdateFileDialogs();
    Workflow::GetInstance()->SetNextEnabled(HasObjects());
    TabsController::GetInstance()->UpdateCurrentTab();
    ViewsController::GetInstance()->UpdateViews();
}

void FileControler::RemoveJawAsUser(bool bUpper)
{
    if (HasWork() && !IsUploaded() &&
        QMessageBox::question(
            QApplication::activeWindow(), tr("Remove"),
            tr("What was done on this jaw goes with it, and can't be brought back.\nDo you want "
               "to remove it?"),
            QMessageBox::Yes | QMessageBox::No, QMessageBox::No) != QMessageBox::Yes)
        return;
    RemoveJaw(bUpper ? Jaw::Upper : Jaw::Lower);
}

void FileControler::CountLoading(bool bWorked)
{
    HistoryStack::Instance()->CountChange();
    if (!bWorked)
        pCase_->nUntouched = HistoryStack::Instance()->GetChangeCount();
}

bool FileControler::IsTouched() const
{
    return pCase_->nUntouched != HistoryStack::Instance()->GetChangeCount();
}

bool FileControler::HasWork() const
{
    return HasObjects() && IsTouched();
}

bool FileControler::MayCloseCase() const
{
    return !HasWork() || IsUploaded() || ConfirmClosing();
}

bool FileControler::ConfirmClosing() const
{
    QString text = Components::StepWidget::tr("Do You really want close this case?");
    if (HasWork() && !IsUploaded())
        text += "\n" + tr("What was done on it will be lost, but for what is in a working copy (Ctrl+S).");
    return QMessageBox::question(QApplication::activeWindow(), Components::StepWidget::tr("Close case?"),
                                 text, QMessageBox::Yes | QMessageBox::No,
                                 QMessageBox::No) == QMessageBox::Yes;
}

void FileControler::ResetCase()
{
    NewStudy();
    if (pFileDialog_)
        pFileDialog_->Reset();
    if (pSingleFileDialog_)
        pSingleFileDialog_->Reset();
}

QString FileControler::GetCaseName() const
{
    const QString upper = GetMaxillaName();
    return upper.isEmpty() ? GetMandibleName() : upper;
}

QString FileControler::GetMaxillaName() const
{
    return pCase_->names[0].Get();
}

QString FileControler::GetMandibleName() const
{
    return pCase_->names[1].Get();
}

void FileControler::SetModelNames(const QString& maxilla, const QString& mandible)
{
    (pLoading_ ? *pLoading_ : *pCase_).names = {OpenCase::ModelName{maxilla}, OpenCase::ModelName{mandible}};
}

QString FileControler::GetProposedName(bool bUpper) const
{
    return pCase_->names[!bUpper].Propose(GetBarcode());
}

QString FileControler::GetLabel(bool bUpper) const
{
    return pCase_->names[!bUpper].label.value_or(GetProposedName(bUpper));
}

void FileControler::SetLabel(bool bUpper, const QString& text)
{
    pCase_->names[!bUpper].label = text;
    HistoryStack::Instance()->CountChange();
}

QString FileControler::GetTypedText(const QString& field, const QString& proposal) const
{
    const auto found = pCase_->typedTexts.find(field);
    return found == pCase_->typedTexts.end() ? proposal : found->second;
}

void FileControler::SetTypedText(const QString& field, const QString& text)
{
    if (text.isEmpty())
        pCase_->typedTexts.erase(field);
    else
        pCase_->typedTexts[field] = text;
    HistoryStack::Instance()->CountChange();
}

std::string FileControler::GetNotes() const
{
    return pCase_->WriteNotes();
}

QString FileControler::GetUpperFilePath() const
{
    return pCase_->scanPaths[0];
}

QString FileControler::GetLowerFilePath() const
{
    return pCase_->scanPaths[1];
}

QString FileControler::GetBarcode() const
{
    return QString::fromStdWString(pCase_->barcode);
}

void FileControler::SetBarcode(const QString& barcode)
{
    const std::wstring typed = barcode.trimmed().toStdWString();
    if (typed == pCase_->barcode)
        return;
    const bool bWorked = IsTouched();
    pCase_->barcode = typed;
    pCase_->bFolderClaimed = false;
    // The scans belong into the other folder too.
    pCase_->newScans = {HasMaxilla() && !pCase_->scanPaths[0].isEmpty(),
                        HasMandible() && !pCase_->scanPaths[1].isEmpty()};
    CountLoading(bWorked);
    ShareBarcode();
}

bool FileControler::ClaimFolder(bool bAsk)
{
    if (pCase_->bFolderClaimed || pCase_->barcode.empty())
        return pCase_->bFolderClaimed;
    pCase_->bFolderClaimed = true;
    ShareBarcode();
    const QString folder =
        QString::fromStdWString(ApplicationSettings::GetInstance()->GetBarcodeModelsPath());
    if (QDir(folder).entryList({"*.stl"}, QDir::Files).isEmpty())
        return true;
    pCase_->bFolderClaimed =
        bAsk &&
        QMessageBox::question(QApplication::activeWindow(), tr("Barcode"),
                              tr("There are files of a case with this barcode already:\n%1\nDo you want to "
                                 "replace them?")
                                  .arg(QDir::toNativeSeparators(folder)),
                              QMessageBox::Yes | QMessageBox::No, QMessageBox::No) == QMessageBox::Yes;
    ShareBarcode();
    return pCase_->bFolderClaimed;
}

std::array<bool, 2> FileControler::TakeNewScans()
{
    return std::exchange(pCase_->newScans, {});
}

void FileControler::SetStudyFilePath(const QString& path)
{
    pCase_->studyFilePath = path;
}

QString FileControler::GetStudyFolder() const
{
    return QString::fromStdWString(Utils::GetDirectory(pCase_->studyFilePath.toStdWString()));
}

bool FileControler::IsUploaded() const
{
    return pCase_->nUploaded == HistoryStack::Instance()->GetChangeCount();
}

void FileControler::SetUploaded(bool bUploaded)
{
    pCase_->nUploaded.reset();
    if (!bUploaded)
        return;
    HistoryStack::Instance()->CountChange();
    pCase_->nUploaded = HistoryStack::Instance()->GetChangeCount();
}

void FileControler::SetJawUploaded(bool bUpper)
{
    const uint64_t nNow = HistoryStack::Instance()->GetEditCount();
    auto& jaws = pCase_->work.jawsUploaded;
    jaws[!bUpper] = nNow;
    HistoryStack::Instance()->CountChange();
    SetUploaded((jaws[0] == nNow || !HasMaxilla()) && (jaws[1] == nNow || !HasMandible()));
}

bool FileControler::AreCutPlanesSetUp() const
{
    return pCase_->work.bCutPlanesSetUp;
}

void FileControler::SetCutPlanesSetUp(bool bSetUp)
{
    pCase_->work.bCutPlanesSetUp = bSetUp;
}

void FileControler::RegisterObjectList(Components::ObjectList* pList)
{
    objectLists_.push_back(pList);
    connect(pList, &QObject::destroyed, this, [this, pList] { std::erase(objectLists_, pList); });
}

void FileControler::UpdateObjectLists()
{
    for (Components::ObjectList* pList : objectLists_)
        pList->UpdateObjectsList();
}

void FileControler::SetFileDialog(Components::KiruFileDialog* pDialog)
{
    pFileDialog_ = pDialog;
}

void FileControler::SetSingleFileDialog(Components::SingleKiruFileDialog* pDialog)
{
    pSingleFileDialog_ = pDialog;
}

Components::BaseViewWidget* FileControler::GetSingleFileView() const
{
    return pSingleFileDialog_ ? pSingleFileDialog_->GetView() : nullptr;
}

void FileControler::UpdateFileDialogs()
{
    if (pFileDialog_)
        pFileDialog_->Update();
    if (pSingleFileDialog_)
        pSingleFileDialog_->Update();
}

} // namespace Kiru::Controller

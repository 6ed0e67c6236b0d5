/*
 * Owns the open case and carries out each exchange or change of it. A file that begins a case is
 * read by Replace into a fresh OpenCase, which takes the place of the open one if the reading
 * succeeds; a further scan or a CT is read into the open case itself. Around both, DetachViews
 * takes the study from the views and AttachViews gives it back. After construction pCase_ changes
 * in ReplaceCase alone, which redirects what points into the old case before destroying it.
 * References and study pointers obtained earlier end there.
 */
#include "velmora/controller/filecontroler.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/files/importers/importer.h"
#include "kiru/history/historystack.h"
#include "kiru/opengl/glcontext.h"
#include "kiru/progressfactory/progressfactory.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/study.h"
#include "kiru/utils/paths.h"
#include "platform/system.h"
#include "velmora/components/files/kirufiledialog.h"
#include "velmora/components/files/singlekirufiledialog.h"
#include "velmora/components/objectlist.h"
#include "velmora/controller/autosave.h"
#include "velmora/controller/tabscontroller.h"
#include "velmora/controller/viewscontroller.h"
#include "velmora/controller/workflow.h"

#include <QApplication>
#include <QDir>
#include <QMessageBox>
#include <QUrl>

#include <utility>

namespace Kiru::Controller
{

using History::HistoryStack;

namespace
{

/// Says why the study couldn't load the file, or that it may not be what it was meant to be. Passes the
/// result on.
bool TellOfLoading(bool bLoaded, const Studies::Study& study)
{
    const QString path = QString::fromStdWString(study.GetName());
    const QString remark = QString::fromStdWString(study.GetLoadRemark());
    const QString reason = QString::fromStdWString(study.GetLoadFailure());
    if (!bLoaded)
        QMessageBox::critical(QApplication::activeWindow(), FileControler::tr("Loading error"),
                              FileControler::tr("Error during loading file") + "\n" +
                                  QDir::toNativeSeparators(path) + (reason.isEmpty() ? "" : "\n\n") + reason);
    else if (!remark.isEmpty())
        QMessageBox::warning(QApplication::activeWindow(),
                             QString::fromStdWString(Utils::GetFileStem(study.GetName())), remark);
    return bLoaded;
}

} // namespace

FileControler* FileControler::GetInstance()
{
    static FileControler controller;
    return &controller;
}

FileControler::FileControler() : pCase_(std::make_unique<OpenCase>())
{
    // The history speaks of the case, and has to end after it. It is there already: the case has asked it.
    Tabs::SetCutPlanesParameters(&pCase_->work.cutPlanes);
}

FileControler::~FileControler()
{
    ReplaceCase(std::make_unique<OpenCase>());
    // ReplaceCase has just pointed the cut planes at the empty case, which dies with this object.
    Tabs::SetCutPlanesParameters(nullptr);
}

QString FileControler::GetStudyFolder() const
{
    return QString::fromStdWString(Utils::GetDirectory(pCase_->GetStudyPath().toStdWString()));
}

void FileControler::DetachViews()
{
    ViewsController::GetInstance()->PutPictureAway();
    // Updates go off before the study is taken away, so that nothing is drawn in between.
    OpenGL::GLContext::Instance()->SetUpdatesEnabled(false);
    ViewsController::GetInstance()->SetStudy(nullptr);
}

// Also runs after a failed read, and then shows the study that was open before. Updates come on
// last, when study, tab and file dialogs agree again.
void FileControler::AttachViews()
{
    ViewsController::GetInstance()->SetStudy(GetStudy());
    if (const WorkflowStep* pStep = Workflow::GetInstance()->GetCurrentStep())
        TabsController::GetInstance()->SetCurrentTab(pStep->tabId);
    UpdateFileDialogs();
    OpenGL::GLContext::Instance()->SetUpdatesEnabled(true);
}

void FileControler::ReplaceCase(std::unique_ptr<OpenCase> pCase)
{
    // After the swap the parameter keeps the old case alive until the reset below. By then the cut
    // planes, the file dialogs and the history no longer refer to it.
    std::swap(pCase_, pCase);
    Tabs::SetCutPlanesParameters(&pCase_->work.cutPlanes);
    ApplicationSettings::GetInstance()->nMaxillaSnapshotCounter = 1;
    ApplicationSettings::GetInstance()->nMandibleSnapshotCounter = 1;
    pCase_->ShareBarcode();
    if (pFileDialog_)
        pFileDialog_->ForgetFiles();
    if (pSingleFileDialog_)
        pSingleFileDialog_->ForgetFile();
    // The history speaks of the old case, and tells the toolbar about the new one.
    HistoryStack::Instance()->Clear();
    // A day has many patients.
    pCase.reset();
    // Has to follow the reset, since the old case holds its memory until then.
    Platform::ReturnFreeMemory();
}

// The views get the new study here, but tabs and file dialogs aren't brought up to date as in
// AttachViews; BeginCase does that with UpdateStep. The pointer returned is good until the next
// exchange.
Studies::Study* FileControler::NewStudy()
{
    OpenGL::GLContext* pContext = OpenGL::GLContext::Instance();
    pContext->SetUpdatesEnabled(false);
    ViewsController::GetInstance()->SetStudy(nullptr);
    ReplaceCase(std::make_unique<OpenCase>(std::make_unique<Studies::Study>(false)));
    // Nobody wants that case back after a crash.
    DiscardAutoSave();
    ViewsController::GetInstance()->SetStudy(GetStudy());
    pContext->SetUpdatesEnabled(true);
    return GetStudy();
}

void FileControler::ResetCase()
{
    NewStudy();
    if (pFileDialog_)
        pFileDialog_->Reset();
    if (pSingleFileDialog_)
        pSingleFileDialog_->Reset();
}

// The barcode must not be a reference into the open case, which NewStudy destroys before the text
// is used. HasNextPatientBegun and RemoveJaw pass copies of their own.
void FileControler::BeginCase(const QString& barcode)
{
    NewStudy();
    pCase_->SetBarcode(barcode);
    UpdateStep();
}

void FileControler::CloseStudy()
{
    ViewsController::GetInstance()->SetStudy(nullptr);
    // This OpenCase is made without a study, so GetStudy returns null afterwards while pCase_
    // still points to a case.
    ReplaceCase(std::make_unique<OpenCase>());
}

bool FileControler::Replace(const std::function<bool(OpenCase&)>& read, bool bSilent)
{
    auto pCase = std::make_unique<OpenCase>(std::make_unique<Studies::Study>(false));
    DetachViews();
    // The function fills the new case and not pCase_, so a failure leaves the open one untouched.
    const bool bRead = read(*pCase);
    if (bRead) {
        // The barcode may be typed before the first file is picked.
        if (pCase->GetBarcode().isEmpty() && !HasObjects()) {
            // Noted before SetBarcode, because a new barcode counts as a change; the saved state
            // is put back after it.
            const bool bSaved = pCase->IsSaved();
            pCase->SetBarcode(pCase_->GetBarcode());
            // Nobody has worked on it yet.
            if (bSaved)
                pCase->SetSaved();
        }
        ReplaceCase(std::move(pCase));
        // A case that was read from the automatic save itself keeps that file, which is still its
        // recovery copy.
        if (GetStudy()->GetName() != Studies::Study::GetAutoSavePath())
            DiscardAutoSave();
        TabsController::GetInstance()->UpdateAlignerTabs();
    }
    AttachViews();
    // After a success pCase has been moved from and is null, so the study comes from the open
    // case; after a failure the rejected one still holds the reason.
    return bSilent ? bRead : TellOfLoading(bRead, bRead ? *GetStudy() : *pCase->GetStudy());
}

bool FileControler::IsBarcodeNew(const QString& typed) const
{
    QMessageBox box(
        QMessageBox::Question, tr("Barcode"),
        tr("This case has the barcode \"%1\", but \"%2\" was typed before it was opened.\nShall its "
           "barcode be \"%2\" from now on?")
            .arg(pCase_->GetBarcode(), typed),
        QMessageBox::Yes | QMessageBox::No, QApplication::activeWindow());
    box.setTextFormat(Qt::PlainText);
    box.setDefaultButton(QMessageBox::No);
    return box.exec() == QMessageBox::Yes;
}

bool FileControler::LoadFile(std::wstring path)
{
    // Any scan counts as an upper jaw here; callers who know the jaw use LoadFirstScan or LoadJaw.
    if (!OpenCase::IsCaseFile(path))
        return Geometry::Importers::CanImport(path) ? LoadFirstScan(path, true) : LoadVolume(path);
    // Taken before Replace destroys the case that holds it. With objects present the barcode
    // belongs to that work and isn't carried over.
    const QString typed = HasObjects() ? QString() : pCase_->GetBarcode();
    if (!Replace([&](OpenCase& newCase) { return newCase.ReadCaseFile(path); }))
        return false;
    // Example: "12" was typed and the file brings "15", so he is asked. If the file brings none,
    // Replace has already given it "12", both are equal and no question comes.
    if (!typed.isEmpty() && typed != pCase_->GetBarcode() && IsBarcodeNew(typed)) {
        pCase_->SetBarcode(typed);
        TabsController::GetInstance()->UpdateCurrentTab();
    }
    Workflow::GetInstance()->ReturnToSavedStep();
    return true;
}

// Silent, and without LoadFile's question about the barcode or its return to the saved step.
bool FileControler::LoadCaseFile(const std::wstring& path)
{
    return Replace([&](OpenCase& newCase) { return newCase.ReadCaseFile(path); }, true);
}

bool FileControler::LoadFirstScan(const std::wstring& path, bool bUpper)
{
    return Replace([&](OpenCase& newCase) { return newCase.ReadScan(path, bUpper); });
}

bool FileControler::LoadJaw(const std::wstring& path, bool bUpper)
{
    // This can't go round in circles: LoadFile hands on to Replace, LoadFirstScan or LoadVolume,
    // none of which calls LoadJaw.
    if (!Geometry::Importers::CanImport(path))
        return LoadFile(path);
    if (!GetStudy())
        NewStudy();
    // Asked before ReadScan, after which the answer would include the new scan.
    const bool bExchanged = pCase_->HadScan(bUpper);
    DetachViews();
    const bool bLoaded = pCase_->ReadScan(path, bUpper);
    AttachViews();
    // Saved at once when the scan took the place of an earlier one; a first scan of a jaw posts
    // nothing here.
    if (bLoaded && bExchanged)
        PostAutoSave();
    return TellOfLoading(bLoaded, *GetStudy());
}

bool FileControler::LoadPickedFiles(const QList<QUrl>& files)
{
    // Exactly two files are taken. If the first fails the second isn't tried; if the second fails
    // the first stays loaded.
    return files.size() == 2 && LoadMaxillaFile(files[0].toLocalFile().toStdWString()) &&
           LoadMandibleFile(files[1].toLocalFile().toStdWString());
}

bool FileControler::LoadVolume(const std::wstring& path)
{
    if (!GetStudy())
        NewStudy();
    DetachViews();
    Studies::Study& study = *GetStudy();
    study.SetDICOMToLoad(path, false, ProgressFactory::GetModalProgress());
    const bool bLoaded = study.Load(nullptr, false, false);
    if (bLoaded)
        pCase_->SetVolume(QString::fromStdWString(path));
    // Comes before the message boxes, whose event loop would otherwise run while the views are
    // without a study.
    AttachViews();
    if (bLoaded)
        QMessageBox::information(QApplication::activeWindow(), tr("CT"),
                                 QString::fromStdWString(study.GetVolumeReport()));
    // A loaded volume with a remark gives a second message after the report.
    return TellOfLoading(bLoaded, study);
}

void FileControler::RemoveJaw(bool bUpper)
{
    if (!GetGeometry())
        return;
    // The barcode of the next case may have been typed before its first scan was picked.
    const QString nextBarcode = pCase_->IsTouched() ? QString() : pCase_->GetBarcode();
    pCase_->RemoveJaw(bUpper);
    if (!HasObjects()) {
        // What the new case is to know of the old one is taken out before BeginCase destroys it,
        // and handed over afterwards, when pCase_ is already the new case.
        OpenCase::Remains remains = pCase_->GetRemains();
        BeginCase(nextBarcode);
        return pCase_->SetFormer(std::move(remains));
    }
    // Reached while a jaw is left; with the last one, NewStudy has discarded the automatic save
    // instead.
    PostAutoSave();
    UpdateStep();
}

void FileControler::UpdateStep()
{
    UpdateFileDialogs();
    Workflow::GetInstance()->SetNextEnabled(HasObjects());
    TabsController::GetInstance()->UpdateCurrentTab();
    ViewsController::GetInstance()->UpdateViews();
}

void FileControler::RegisterObjectList(Components::ObjectList* pList)
{
    objectLists_.push_back(pList);
    // Takes the list out when it is destroyed, so UpdateObjectLists meets no dead pointer. At that
    // moment the pointer may be compared but not used as an ObjectList.
    connect(pList, &QObject::destroyed, this, [this, pList] { std::erase(objectLists_, pList); });
}

void FileControler::UpdateObjectLists()
{
    for (Components::ObjectList* pList : objectLists_)
        pList->UpdateObjectsList();
}

// Kept in a QPointer, which turns null when the dialog is destroyed; that is why each use tests it
// first.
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

#include "velmora/controller/filecontroler.h"

#include "kiru/brackets/casebrackets.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/files/importers/importer.h"
#include "kiru/geometry/files/importsettings.h"
#include "kiru/geometry/object/meshcreationthread.h"
#include "kiru/geometryjob/toolparameters.h"
#include "kiru/history/historystack.h"
#include "kiru/images/casepictures.h"
#include "kiru/layers/layercontainer.h"
#include "kiru/opengl/glcontext.h"
#include "kiru/progressfactory/progressfactory.h"
#include "kiru/studies/study.h"
#include "kiru/studies/studydata.h"
#include "kiru/utils/paths.h"
#include "velmora/components/files/kirufiledialog.h"
#include "velmora/components/files/singlekirufiledialog.h"
#include "velmora/components/objectlist.h"
#include "velmora/controller/tabscontroller.h"
#include "velmora/controller/viewscontroller.h"
#include "velmora/controller/workflow.h"

#include <QApplication>
#include <QDir>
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

} // namespace

FileControler* FileControler::GetInstance()
{
    static FileControler controller;
    return &controller;
}

FileControler::FileControler()
{
    // Made first, the history ends last: it speaks of the case.
    HistoryStack::Instance();
}

FileControler::~FileControler()
{
    ReplaceStudy(nullptr);
}

Geometry::Geometry* FileControler::GetGeometry() const
{
    return pStudy_ ? pStudy_->GetCurrentGeometry() : nullptr;
}

bool FileControler::HasObjects() const
{
    const Geometry::Geometry* pGeometry = GetGeometry();
    return pGeometry && !pGeometry->vObjects.empty();
}

bool FileControler::HasMaxilla() const
{
    const Geometry::Geometry* pGeometry = GetGeometry();
    return pGeometry && std::any_of(pGeometry->vObjects.begin(), pGeometry->vObjects.end(),
                                    [](const auto& pObject) { return pObject->IsUpperJawObject(); });
}

bool FileControler::HasMandible() const
{
    const Geometry::Geometry* pGeometry = GetGeometry();
    return pGeometry && std::any_of(pGeometry->vObjects.begin(), pGeometry->vObjects.end(),
                                    [](const auto& pObject) { return pObject->IsLowerJawObject(); });
}

void FileControler::DetachViews()
{
    ViewsController::GetInstance()->PutPictureAway();
    OpenGL::GLContext::Instance()->SetUpdatesEnabled(false);
    ViewsController::GetInstance()->SetStudy(nullptr);
}

void FileControler::AttachViews()
{
    ViewsController::GetInstance()->SetStudy(pStudy_.get());
    if (const WorkflowStep* pStep = Workflow::GetInstance()->GetCurrentStep())
        TabsController::GetInstance()->SetCurrentTab(pStep->tabId);
    UpdateFileDialogs();
    OpenGL::GLContext::Instance()->SetUpdatesEnabled(true);
}

void FileControler::ReplaceStudy(std::unique_ptr<Studies::Study> pStudy)
{
    std::swap(pStudy_, pStudy);
    ForgetWork();
    // The history speaks of the old case, and tells the toolbar about the new one.
    HistoryStack::Instance()->Clear();
    for (const auto& pThread : std::exchange(meshThreads_, {})) {
        if (!pThread)
            continue;
        pThread->wait();
        delete pThread;
    }
    pStudy.reset();
}

Studies::Study* FileControler::NewStudy()
{
    OpenGL::GLContext* pContext = OpenGL::GLContext::Instance();
    pContext->SetUpdatesEnabled(false);
    ViewsController::GetInstance()->SetStudy(nullptr);
    ReplaceStudy(std::make_unique<Studies::Study>(false));
    ViewsController::GetInstance()->SetStudy(pStudy_.get());
    pContext->SetUpdatesEnabled(true);
    return pStudy_.get();
}

void FileControler::CloseStudy()
{
    ViewsController::GetInstance()->SetStudy(nullptr);
    ReplaceStudy(nullptr);
}

bool FileControler::LoadFile(std::wstring path)
{
    const bool bCaseFile = IsCaseFile(path);
    if (!bCaseFile && !IsScan(path))
        return LoadVolume(path);
    std::wstring reason;
    const bool bLoaded = Replace(path, bCaseFile, &reason);
    return ReportLoading(bLoaded, path, reason);
}

bool FileControler::LoadVolume(const std::wstring& path)
{
    DetachViews();
    if (!pStudy_)
        pStudy_ = std::make_unique<Studies::Study>(false);
    pStudy_->SetDICOMToLoad(path, false, ProgressFactory::GetModalProgress());
    const bool bLoaded = pStudy_->Load(nullptr, false, false);
    AttachViews();
    if (bLoaded)
        QMessageBox::information(QApplication::activeWindow(), tr("CT"),
                                 QString::fromStdWString(pStudy_->GetVolumeReport()));
    return ReportLoading(bLoaded, path, pStudy_->GetLoadFailure());
}

bool FileControler::LoadCaseFile(const std::wstring& path)
{
    return Replace(path, true);
}

bool FileControler::Replace(const std::wstring& path, bool bCaseFile, std::wstring* pReason)
{
    const Source before = source_;
    // A case file that knows better says so while it is read.
    SetModelNames(GetModelName(path), GetModelName(path));

    DetachViews();
    auto pStudy = std::make_unique<Studies::Study>(false);
    if (bCaseFile)
        pStudy->SetFileToLoad(path, ProgressFactory::GetModalProgress());
    else
        pStudy->SetMaxillaFileToLoad(path, Studies::ImportSettings(), ProgressFactory::GetModalProgress());
    const bool bLoaded = pStudy->Load(nullptr, false, false) && HoldsObjects(*pStudy);
    if (bLoaded) {
        ReplaceStudy(std::move(pStudy));
        if (bCaseFile) {
            pStudy_->GlueAttachmentsAfterOpen();
            SetStudyFilePath(QString::fromStdWString(path));
        }
        for (uint32_t i = 0; i < pStudy_->GetGeometryCount(); ++i) {
            Geometry::Geometry* pGeometry = pStudy_->GetGeometry(i);
            pGeometry->m_bTabDrawing = false;
            pGeometry->ResetObjectAppearance();
            // A study may have been saved with its teeth lined up on the wire; no step works on them there.
            History::HistorySet dropped;
            pGeometry->GetBrackets().ShowBracketsCollisions(false, &dropped);
            // Reading selects the first object, which nobody has asked for.
            pGeometry->UnselectObject();
            if (pGeometry->HasTeeth()) {
                pGeometry->StoreCurrentMatrices();
                // The last one is the furthest in the treatment.
                pStudy_->SetCurrentGeometry(i);
            }
        }
        TabsController::GetInstance()->UpdateAlignerTabs();
        CreateMeshes(MostObjectsForThreads);
    } else {
        source_ = before;
        if (pReason)
            *pReason = pStudy->GetLoadFailure();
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

bool FileControler::LoadJaw(const std::wstring& path, Jaw jaw)
{
    if (!IsScan(path))
        return LoadFile(path);

    DetachViews();
    if (!pStudy_)
        pStudy_ = std::make_unique<Studies::Study>(false);
    if (jaw == Jaw::Upper)
        pStudy_->SetMaxillaFileToLoad(path, Studies::ImportSettings(), ProgressFactory::GetModalProgress());
    else
        pStudy_->SetMandibleFileToLoad(path, Studies::ImportSettings(), ProgressFactory::GetModalProgress());
    const bool bLoaded = pStudy_->Load(nullptr, false, false);
    if (bLoaded) {
        (jaw == Jaw::Upper ? source_.upperPath : source_.lowerPath) = QString::fromStdWString(path);
        (jaw == Jaw::Upper ? source_.maxillaName : source_.mandibleName) = GetModelName(path);
        pStudy_->SetCurrentGeometry(pStudy_->GetGeometryCount() - 1);
        HistoryStack::Instance()->Clear();
        ForgetWork();
        CreateMeshes(std::numeric_limits<size_t>::max());
    }
    AttachViews();
    return ReportLoading(bLoaded, path, pStudy_->GetLoadFailure());
}

void FileControler::CreateMeshes(size_t nMostObjects)
{
    std::erase(meshThreads_, nullptr);
    for (uint32_t i = 0; i < pStudy_->GetGeometryCount(); ++i) {
        const auto& objects = pStudy_->GetGeometry(i)->vObjects;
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
    if (pStudy_)
        (jaw == Jaw::Upper ? pStudy_->wsMaxillaName : pStudy_->wsMandibleName).clear();
    (jaw == Jaw::Upper ? source_.maxillaName : source_.mandibleName).clear();
    (jaw == Jaw::Upper ? source_.upperPath : source_.lowerPath).clear();
    if (Geometry::Geometry* pGeometry = GetGeometry()) {
        const int type = jaw == Jaw::Upper ? Geometry::GeometryObjectTypes::UpperJawModel
                                           : Geometry::GeometryObjectTypes::GetLowerJawModelType();
        HistoryStack::Instance()->Clear();
        while (pGeometry->GetGeometryObjectOfType(type))
            pGeometry->RemoveGeometryObjectOfType(type, nullptr, false);
        Workflow::GetInstance()->SetNextEnabled(HasObjects());
        TabsController::GetInstance()->UpdateCurrentTab();
        ViewsController::GetInstance()->UpdateViews();
    }
    UpdateFileDialogs();
}

void FileControler::ResetCase()
{
    if (pFileDialog_)
        pFileDialog_->Reset();
    if (pSingleFileDialog_)
        pSingleFileDialog_->Reset();
    source_ = {};
    ForgetWork();
}

void FileControler::ForgetWork()
{
    bUploaded_ = false;
    bCutPlanesSetUp_ = false;
    Tabs::CutPlanesParameters& planes = *Tabs::GetCutPlanesParameters();
    planes.ptBack = planes.ptUpper = planes.ptLower = std::nullopt;
}

void FileControler::SetModelNames(const QString& maxilla, const QString& mandible)
{
    source_.maxillaName = maxilla;
    source_.mandibleName = mandible;
}

QString FileControler::GetStudyFolder() const
{
    return QString::fromStdWString(Utils::GetDirectory(studyFilePath_.toStdWString()));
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

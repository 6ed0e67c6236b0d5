/*
 * Keeps the case models of the open case, loads files into it, and passes on what the models
 * report to the study's own observers. Loading takes two calls: a setter stores the path, the
 * progress and the kind of load, and Load then acts on that kind. Models made here go through
 * Adopt, which connects them to the study, and one made for a file joins the list only after that
 * file was read. Where models are replaced or removed, the undo history is cleared first, since
 * its commands may refer to them.
 */
#include "kiru/studies/study.h"

#include "kiru/contours/casecontours.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/history/historystack.h"
#include "kiru/images/casepictures.h"
#include "kiru/progressfactory/progressfactory.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/picturelistcreator.h"
#include "kiru/studies/studyfile.h"
#include "kiru/studies/studyobserver.h"
#include "kiru/utils/log.h"
#include "kiru/utils/paths.h"
#include "kiru/zebris/casejawmotion.h"

#include <QCoreApplication>
#include <QFile>

#include <algorithm>
#include <utility>

namespace Kiru::Studies
{

namespace
{

// One name for all studies of the process. It is created at first use, so it doesn't depend on the
// order in which static objects are initialised, and the reference lets SetAutoSaveName write to
// it.
std::wstring& AutoSaveName()
{
    static std::wstring name = L"autosave";
    return name;
}

// Pictures of all models, the copies in the set-up model included. The call isn't a mere lookup:
// it also renews the model index and list index in each picture.
Images::PictureList ListPictures(const Study& study)
{
    return Images::PictureListCreator::GetInternalImageList(&study, false, {}, true);
}

// Only the first three bytes decide. A file that can't be opened counts as no model file, so Load
// hands it to LoadStudy, which then has to report the failure.
bool IsModelFile(const std::wstring& path)
{
    QFile file(QString::fromStdWString(path));
    return file.open(QIODevice::ReadOnly) && file.read(4).startsWith("QZ7");
}

} // namespace

Study::Study(bool bCreateModel) : pData_(std::make_unique<StudyData>())
{
    if (bCreateModel)
        vGeometries_.push_back(MakeGeometry());
}

// The header only declares StudyData, and the unique_ptr needs the full type to delete it, so the
// destructor can't be defaulted there.
Study::~Study() = default;

// The new document isn't in the list yet. Callers add it themselves, so that they can drop it when
// its file fails to load.
std::shared_ptr<Geometry::Geometry> Study::MakeGeometry()
{
    auto pGeometry = std::make_shared<Geometry::Geometry>(this);
    Adopt(*pGeometry);
    return pGeometry;
}

void Study::Adopt(Geometry::Geometry& document)
{
    document.AddObserver(this);
    // The function holds the address of this study and builds the list anew at each call. It must
    // not be called once the study is gone.
    document.GetPictures().listStudyPictures = [this] { return ListPictures(*this); };
    document.SetProgress(ProgressFactory::GetModalProgress());
}

// The numbers run on from model to model: with three pictures in the first and two in the second,
// the second has 3 and 4. The list index, in contrast, starts from 0 in each model.
void Study::NumberPictures()
{
    uint32_t nNumber = 0;
    for (Images::InternalImage* pPicture : ListPictures(*this))
        pPicture->nType = nNumber++;
}

// Expects a case that was read completely, and leaves it spent, as its documents and data are
// moved out. Documents and data have to be in place before the set-up model is looked for, because
// GetSetupGeometry goes by both.
void Study::TakeOver(LoadedCase& loaded)
{
    // Its commands speak of the documents that go now. Without any it is that of another case, still open.
    if (!vGeometries_.empty())
        History::HistoryStack::Instance()->Clear();
    vGeometries_ = std::move(loaded.vGeometries);
    wsMaxillaName = loaded.wsMaxillaName;
    wsMandibleName = loaded.wsMandibleName;
    m_nWorkflowType = loaded.nWorkflowType;
    m_nWorkflowStep = loaded.nWorkflowStep;
    customViewSettings = loaded.customViewSettings;
    *pData_ = std::move(loaded.data);
    // A set-up model without an origin has no state of the case to be compared with, so the case
    // as it is now becomes that state.
    if (const Geometry::Geometry* pSetup = GetSetupGeometry(false); pSetup && !pSetup->GetContours().origin)
        KeepSetupGeometry();
    NumberPictures();
    // The last model becomes the current one. Without any model, 0 - 1 wraps round to 0xFFFFFFFF,
    // which SetCurrentGeometry turns away as out of range.
    SetCurrentGeometry(GetGeometryCount() - 1);
}

Geometry::Geometry* Study::AddGeometry()
{
    // The pointer stays valid while the list grows, because the vector moves only the shared
    // pointers and not the documents.
    return vGeometries_.emplace_back(MakeGeometry()).get();
}

void Study::RemoveGeometry(uint32_t nIndex)
{
    if (nIndex >= vGeometries_.size())
        return;
    History::HistoryStack::Instance()->Clear();
    // Until the observers know, they may still point to it.
    const std::shared_ptr<Geometry::Geometry> pRemoved = vGeometries_[nIndex];
    vGeometries_.erase(vGeometries_.begin() + nIndex);
    // Keeps the same document current when one before it goes: with model 2 current, removing
    // model 1 makes it model 1. If the current one itself goes, the one before it follows, or the
    // new first one at index 0.
    if (nCurrentGeometry_ >= nIndex && nCurrentGeometry_ > 0)
        --nCurrentGeometry_;
    Geometry::TellAll(vObservers_, &StudyObserver::CurrentGeometryChanged);
    History::HistoryStack::Instance()->TellListener();
}

Geometry::Geometry* Study::GetSetupGeometry(bool bCreate)
try {
    // bZeroModel hides a set-up model only from callers that don't ask for one to be made. A
    // comparison has none for either.
    if (pData_->bComparison || (pData_->bZeroModel && !bCreate))
        return nullptr;
    for (const auto& pGeometry : vGeometries_) {
        if (pGeometry->bSetupModel)
            return pGeometry.get();
    }
    // A new one is copied from the current model, so without that there is nothing to start from.
    if (!bCreate || !GetCurrentGeometry())
        return nullptr;
    const auto pSetup = std::make_shared<Geometry::Geometry>(this);
    pSetup->CopyFrom(*GetCurrentGeometry());
    pSetup->bSetupModel = true;
    pSetup->GetContours().origin = Contours::SetupOrigin(*GetCurrentGeometry());
    Adopt(*pSetup);
    // Appended last, when it is complete: if memory runs out on the way, the unfinished copy is
    // dropped and the list is as before. At the end it also leaves the indices of the other models
    // alone.
    return vGeometries_.emplace_back(pSetup).get();
} catch (const std::bad_alloc&) {
    Utils::Log("Study::GetSetupGeometry Memory error");
    return nullptr;
}

void Study::AddObserver(StudyObserver* pObserver)
{
    // A second entry would make the observer hear each event twice, so null and known observers
    // are passed over.
    if (pObserver && std::find(vObservers_.begin(), vObservers_.end(), pObserver) == vObservers_.end())
        vObservers_.push_back(pObserver);
}

void Study::RemoveObserver(StudyObserver* pObserver)
{
    std::erase(vObservers_, pObserver);
}

Geometry::Geometry* Study::GetGeometry(uint32_t nIndex) const
{
    // The special index is replaced before the range is checked, so asking for the current
    // document of an empty study gives null.
    if (nIndex == CurrentGeometry)
        nIndex = nCurrentGeometry_;
    return nIndex < vGeometries_.size() ? vGeometries_[nIndex].get() : nullptr;
}

// The special index for the current document isn't resolved here and counts as out of range.
// Observers are told even if the index stays the same.
void Study::SetCurrentGeometry(uint32_t nIndex)
{
    if (nIndex >= vGeometries_.size())
        return;
    nCurrentGeometry_ = nIndex;
    Geometry::TellAll(vObservers_, &StudyObserver::CurrentGeometryChanged);
    History::HistoryStack::Instance()->TellListener();
}

// The other setters call this first and set their own kind afterwards, since it resets the kind to
// CaseFile. It also clears the texts of the previous load, so that they can't be taken for those
// of the next.
void Study::SetFileToLoad(const std::wstring& path, Utils::Progress* pProgress)
{
    wsFileToLoad_ = path;
    wsLoadFailure_.clear();
    wsLoadRemark_.clear();
    pProgress_ = pProgress;
    loadKind_ = LoadKind::CaseFile;
}

void Study::SetMaxillaFileToLoad(const std::wstring& path, const ImportSettings& settings,
                                 Utils::Progress* pProgress)
{
    SetFileToLoad(path, pProgress);
    importSettings_ = settings;
    // Set after the copy, which would overwrite them: the import has to write its texts into this
    // study, whatever pointers the given settings had.
    importSettings_.pFailure = &wsLoadFailure_;
    importSettings_.pRemark = &wsLoadRemark_;
    loadKind_ = LoadKind::Maxilla;
}

void Study::SetMandibleFileToLoad(const std::wstring& path, const ImportSettings& settings,
                                  Utils::Progress* pProgress)
{
    SetMaxillaFileToLoad(path, settings, pProgress);
    // The call above has left the kind at Maxilla, so it must be set after it.
    loadKind_ = LoadKind::Mandible;
}

void Study::SetStudyFileToLoad(const std::wstring& path, Utils::Progress* pProgress)
{
    SetFileToLoad(path, pProgress);
    loadKind_ = LoadKind::StudyFile;
}

void Study::SetJawMotionFileToLoad(const std::wstring& path, Utils::Progress* pProgress)
{
    SetFileToLoad(path, pProgress);
    loadKind_ = LoadKind::JawMotion;
}

void Study::SetMeshFileToAdd(const std::wstring& path, const ImportSettings& settings, int nObjectCode,
                             Utils::Progress* pProgress)
{
    SetMaxillaFileToLoad(path, settings, pProgress);
    nPendingObjectCode_ = nObjectCode;
    loadKind_ = LoadKind::AddedModel;
}

void Study::SetDICOMToLoad(const std::wstring& path, bool bOneFile, Utils::Progress* pProgress)
{
    SetFileToLoad(path, pProgress);
    bOneFile_ = bOneFile;
    loadKind_ = LoadKind::Dicom;
}

// The kind is not reset afterwards, so another call without a setter loads the same path again.
// The two unnamed parameters have no effect.
bool Study::Load(History::HistorySet*, bool, bool bDropPictures)
{
    switch (loadKind_) {
    case LoadKind::Dicom:
        return LoadDICOM();
    case LoadKind::StudyFile:
        return LoadStudy(false);
    case LoadKind::JawMotion:
        // A recording belongs to a model, so without a current one the load fails before the file
        // is touched.
        return GetCurrentGeometry() &&
               GetCurrentGeometry()->GetJawMotion().LoadZebrisRecording(wsFileToLoad_, pProgress_);
    case LoadKind::AddedModel:
        return AddModelFromMeshFile();
    case LoadKind::CaseFile:
        // The content and not the extension picks the reader. bDropPictures reaches only the study
        // format.
        if (!(IsModelFile(wsFileToLoad_) ? LoadKIRUFile(wsFileToLoad_, pProgress_)
                                         : LoadStudy(bDropPictures)))
            return false;
        // An autosave goes when its case is left: it is no file to come back to.
        if (Utils::GetDirectory(wsFileToLoad_) != ApplicationSettings::GetAutosavePath())
            ApplicationSettings::GetInstance()->UpdateLastOpenedModels(wsFileToLoad_);
        return true;
    case LoadKind::Maxilla:
    case LoadKind::Mandible:
        return LoadJaw();
    case LoadKind::Nothing:
        break;
    }
    Utils::Log("Study::Load nothing to load");
    return false;
}

bool Study::LoadJaw()
{
    const bool bMaxilla = loadKind_ == LoadKind::Maxilla;
    // The second jaw joins the first.
    const bool bNew = !GetCurrentGeometry();
    // A new document stays out of the list until its jaw is loaded, and a failure simply drops it.
    // With a current model, the jaw is loaded straight into that one.
    const std::shared_ptr<Geometry::Geometry> pGeometry =
        bNew ? MakeGeometry() : vGeometries_[nCurrentGeometry_];
    const bool bDone = bMaxilla ? pGeometry->LoadMaxilla(wsFileToLoad_, importSettings_, pProgress_)
                                : pGeometry->LoadMandible(wsFileToLoad_, importSettings_, pProgress_);
    if (!bDone)
        return false;
    pGeometry->CreateDefaultPositions();
    (bMaxilla ? wsMaxillaName : wsMandibleName) = Utils::GetFileStem(wsFileToLoad_);
    // A jaw that joined an existing document changes neither the list nor the current index.
    if (bNew) {
        vGeometries_.push_back(pGeometry);
        SetCurrentGeometry(GetGeometryCount() - 1);
    }
    return true;
}

bool Study::AddModelFromMeshFile()
{
    const std::shared_ptr<Geometry::Geometry> pGeometry = MakeGeometry();
    if (!pGeometry->LoadSTLFile(wsFileToLoad_, importSettings_, pProgress_))
        return false;
    // Fetches the code and resets it in one step, so that it serves for one model only. It comes
    // after the reading, so a file that fails doesn't use it up.
    const int code = std::exchange(nPendingObjectCode_, Geometry::GeometryObjectTypes::NoType);
    if (code != Geometry::GeometryObjectTypes::NoType) {
        // Relies on a successful load having left at least one object in the document.
        Geometry::GeometryObject& object = *pGeometry->vObjects.front();
        object.SetType(code);
        object.parameters.useMotionMatrix = object.IsLowerJawObject();
    }
    vGeometries_.push_back(pGeometry);
    SetCurrentGeometry(GetGeometryCount() - 1);
    // The assignment marks the case as modified and gives the result, true, at once.
    return bModified_ = true;
}

void Study::SetModelFilePath(const std::wstring& path, Utils::Progress* pProgress, bool)
{
    const QString extension = '.' + ApplicationSettings::GetModelFileExtension();
    // Upper and lower case are alike, so plan.QZ7 is kept as it is, while plan.zev becomes
    // plan.qz7. The dot is part of the comparison, so a name like planqz7 doesn't count as having
    // the extension.
    const bool bModelFile = QString::fromStdWString(path).endsWith(extension, Qt::CaseInsensitive);
    wsModelFilePath_ = bModelFile ? path : Utils::ChangeExtension(path, extension.toStdWString());
    pSaveProgress_ = pProgress;
}

std::wstring Study::GetAutoSavePath()
{
    // Nothing is put between folder and name, so the folder has to end with a separator.
    return ApplicationSettings::GetAutosavePath() + AutoSaveName() + L".qz7";
}

void Study::SetAutoSaveName(const std::wstring& name)
{
    AutoSaveName() = name;
}

// Unlike Changed or StateChanged, this and AppearanceChanged also have the application update its
// views, and only after the observers were told.
void Study::TransformChanged()
{
    Geometry::TellAll(vObservers_, &StudyObserver::TransformChanged);
    ApplicationHooks::Get()->UpdateViews();
}

void Study::AppearanceChanged()
{
    Geometry::TellAll(vObservers_, &StudyObserver::AppearanceChanged);
    ApplicationHooks::Get()->UpdateViews();
}

void Study::Changed()
{
    Geometry::TellAll(vObservers_, &StudyObserver::Changed);
}

void Study::StateChanged()
{
    Geometry::TellAll(vObservers_, &StudyObserver::StateChanged);
}

void Study::ImagesChanged()
{
    Geometry::TellAll(vObservers_, &StudyObserver::ImagesChanged);
}

// The angles arrive as a pointer to the caller's three floats, here and in the two calls that
// follow. An observer that wants to keep them has to copy them.
void Study::SetViewCameras(const Math::Point& target, const float angles[3], float zoom,
                           History::HistorySet* pSet)
{
    Geometry::TellAll(vObservers_, &StudyObserver::SetViewCameras, target, angles, zoom, pSet);
}

void Study::SetCurrentViewCamera(const Math::Point& target, const float angles[3], float zoom,
                                 History::HistorySet* pSet)
{
    Geometry::TellAll(vObservers_, &StudyObserver::SetCurrentViewCamera, target, angles, zoom, pSet);
}

void Study::SetBracketViewCameras(const Math::Point& target, const float angles[3], float zoom,
                                  uint32_t nMode, History::HistorySet* pSet)
{
    Geometry::TellAll(vObservers_, &StudyObserver::SetBracketViewCameras, target, angles, zoom, nMode, pSet);
}

void Study::SetJawsVisibleInLayout(bool bMaxilla, bool bMandible, uint32_t nLayout, History::HistorySet* pSet)
{
    Geometry::TellAll(vObservers_, &StudyObserver::SetJawsVisibleInLayout, bMaxilla, bMandible, nLayout,
                      pSet);
}

void Study::SetJawsVisibleInCurrentView(bool bMaxilla, bool bMandible, History::HistorySet* pSet)
{
    Geometry::TellAll(vObservers_, &StudyObserver::SetJawsVisibleInCurrentView, bMaxilla, bMandible, pSet);
}

void Study::PointEvent(uint64_t nFirst, const Math::Point& point, uint64_t nSecond)
{
    Geometry::TellAll(vObservers_, &StudyObserver::PointEvent, nFirst, point, nSecond);
}

void Study::DrawTextOverlay(double x1, double y1, double x2, double y2, const std::wstring& text,
                            uint32_t nColour, int nSize, uint32_t nFlags)
{
    Geometry::TellAll(vObservers_, &StudyObserver::DrawTextOverlay, x1, y1, x2, y2, text, nColour, nSize,
                      nFlags);
}

void Study::DrawTextAt(double x, double y, const std::wstring& text, uint32_t nColour)
{
    Geometry::TellAll(vObservers_, &StudyObserver::DrawTextAt, x, y, text, nColour);
}

void Study::DrawTextAtPixel(uint32_t x, uint32_t y, const std::wstring& text, uint32_t nColour)
{
    Geometry::TellAll(vObservers_, &StudyObserver::DrawTextAtPixel, x, y, text, nColour);
}

// Several observers could give several widths, so only the one registered longest is asked.
// Without observers the width is 0.
uint32_t Study::GetTextWidth(const std::wstring& text)
{
    return vObservers_.empty() ? 0 : vObservers_.front()->GetTextWidth(text);
}

void Study::Redraw()
{
    Geometry::TellAll(vObservers_, &StudyObserver::Redraw);
}

void Study::Refresh()
{
    Geometry::TellAll(vObservers_, &StudyObserver::Refresh);
}

void Study::FlagA(bool bFlag)
{
    Geometry::TellAll(vObservers_, &StudyObserver::FlagA, bFlag);
}

void Study::FlagB(bool bFlag)
{
    Geometry::TellAll(vObservers_, &StudyObserver::FlagB, bFlag);
}

void Study::Notify(uint32_t nValue)
{
    Geometry::TellAll(vObservers_, &StudyObserver::Notify, nValue);
}

} // namespace Kiru::Studies

#include "velmora/controller/autosave.h"

#include "kiru/history/historystack.h"
#include "kiru/opengl/glcontext.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/study.h"
#include "kiru/studies/studydata.h"
#include "kiru/utils/log.h"
#include "kiru/utils/ownerlock.h"
#include "kiru/utils/paths.h"
#include "kiru/utils/replacingfile.h"
#include "velmora/components/busynote.h"
#include "velmora/components/stepwidget.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/workflow.h"

#include <QApplication>
#include <QDateTime>
#include <QDir>
#include <QLockFile>
#include <QMessageBox>
#include <QThread>
#include <QTimer>

#include <algorithm>
#include <chrono>
#include <functional>
#include <new>
#include <optional>
#include <utility>

namespace Kiru::Controller
{

using namespace std::chrono_literals;

namespace
{

/// So long the user has to stay at a step: it is drawn first, and a walk through several steps is saved once.
constexpr auto Delay = 150ms;
constexpr int MostDelays = 30;
constexpr auto Regularly = 2min;
constexpr int MostEditors = 100;
constexpr const wchar_t* FirstName = L"autosave";

/// The history's count of changes at the last save; none when it has failed, so that it is tried again.
std::optional<uint64_t> nSavedChanges = 0;

void Report(bool bFailed)
{
    if (bFailed)
        nSavedChanges.reset();
    // Not in front of a job.
    if (bFailed && !OpenGL::GLContext::Instance()->IsUpdatesEnabled())
        return QTimer::singleShot(Delay, qApp, [] { Report(true); });
    static bool bReported = false;
    // Once is enough for a full disk.
    if (bFailed && !std::exchange(bReported, true))
        QMessageBox::warning(
            QApplication::activeWindow(), Components::StepWidget::tr("Saving error"),
            Components::StepWidget::tr("Error during saving model file") + "\n" +
                QDir::toNativeSeparators(QString::fromStdWString(Studies::Study::GetAutoSavePath())));
    bReported = bFailed;
}

/// The disk may be slow: the user works on meanwhile.
class Writer
{
public:
    ~Writer() { Wait(); }

    bool IsBusy() const { return pThread_ && pThread_->isRunning(); }
    void Wait()
    {
        if (pThread_)
            pThread_->wait();
    }
    void Start(std::wstring path, QByteArray file)
    {
        Wait();
        pThread_.reset(QThread::create([path = std::move(path), file = std::move(file)]() mutable {
            bool bFailed = true;
            try {
                bFailed = !Utils::ReplaceFile(path, {file.constData(), static_cast<size_t>(file.size())});
            } catch (const std::bad_alloc&) {
            }
            file = {};
            QMetaObject::invokeMethod(qApp, [bFailed] { Report(bFailed); });
        }));
        pThread_->start(QThread::LowPriority);
    }

private:
    std::unique_ptr<QThread> pThread_;
};

Writer& GetWriter()
{
    static Writer writer;
    return writer;
}

/// The open editor's.
AutoSaveFile* pOwnFile = nullptr;

/// Without a file of its own the editor would write over the case that another one has left. At the start
/// there may have been none to be had, with the folder out of reach.
bool HasFile()
{
    return !pOwnFile || pOwnFile->IsTaken() || pOwnFile->TakeFree();
}

void Save()
{
    // Of an empty case there is nothing to bring back, nor of one that was uploaded and may have the next
    // patient's barcode by now.
    const FileControler* pFiles = FileControler::GetInstance();
    if (!pFiles->HasObjects() || pFiles->GetCase().HasBarcodeSinceUpload())
        return;
    if (!HasFile())
        return Report(true);
    const Components::BusyNote note(QCoreApplication::translate("Study", "Saving model..."));
    Studies::Study& study = *pFiles->GetStudy();
    nSavedChanges = History::HistoryStack::Instance()->GetChangeCount();
    if (QByteArray file; SaveWithNames(study, [&] { return study.PackAutoSave(file); }))
        GetWriter().Start(Studies::Study::GetAutoSavePath(), std::move(file));
    else
        // There may still be the memory for one part after the other.
        Report(!SaveWithNames(study, [&] { return study.AutoSave(); }));
}

QTimer& GetTimer()
{
    static auto* const pTimer = [] {
        auto* pNew = new QTimer(qApp);
        pNew->setSingleShot(true);
        pNew->setInterval(Delay);
        QObject::connect(pNew, &QTimer::timeout, [pNew, nDelays = 0]() mutable {
            // A drag is not to falter, but the release of a button can get lost.
            const bool bDrags = QGuiApplication::mouseButtons() != Qt::NoButton && nDelays++ < MostDelays;
            // The views' updates are off while a job has the case.
            if (bDrags || !OpenGL::GLContext::Instance()->IsUpdatesEnabled() || GetWriter().IsBusy())
                return pNew->start();
            nDelays = 0;
            Save();
        });
        return pNew;
    }();
    return *pTimer;
}

/// Nothing when it isn't so, or another editor has it.
std::optional<LockedAutoSave> Lock(int nNumber, bool bWithCase)
{
    const std::wstring folder = ApplicationSettings::GetAutosavePath();
    const std::wstring name = nNumber == 1 ? FirstName : FirstName + (L"_" + std::to_wstring(nNumber));
    const std::wstring path = folder + name + L".qz7";
    if (!Utils::FileExists(folder) || Utils::FileExists(path) != bWithCase)
        return std::nullopt;
    const QString lock = QString::fromStdWString(folder + name + L".lock");
    const bool bLockLeft = QFile::exists(lock);
    auto pLock = std::make_unique<QLockFile>(lock);
    if (!Utils::TakeLock(*pLock))
        return std::nullopt;
    return LockedAutoSave{name, path, std::move(pLock), bLockLeft};
}

} // namespace

std::vector<LockedAutoSave> FindCasesLeftBehind()
{
    std::vector<LockedAutoSave> files;
    for (int n = 1; n <= MostEditors; ++n) {
        if (std::optional<LockedAutoSave> file = Lock(n, true))
            files.push_back(std::move(*file));
    }
    std::ranges::stable_sort(files, std::greater(), [](const LockedAutoSave& file) {
        return QFileInfo(QString::fromStdWString(file.path)).lastModified();
    });
    return files;
}

bool SaveWithNames(Studies::Study& study, const std::function<bool()>& save)
{
    const FileControler& files = *FileControler::GetInstance();
    const auto upperName =
        std::exchange(study.wsMaxillaName, files.GetCase().GetProposedName(true).toStdWString());
    const auto lowerName =
        std::exchange(study.wsMandibleName, files.GetCase().GetProposedName(false).toStdWString());
    study.GetData().editorNotes = files.GetCase().WriteNotes();
    const bool bSaved = save();
    study.GetData().editorNotes.clear();
    study.wsMaxillaName = upperName;
    study.wsMandibleName = lowerName;
    return bSaved;
}

bool AutoSaveNow()
{
    GetWriter().Wait();
    const Components::BusyNote note(QCoreApplication::translate("Study", "Saving model..."));
    Studies::Study& study = *FileControler::GetInstance()->GetStudy();
    return HasFile() && SaveWithNames(study, [&] { return study.AutoSave(); });
}

void PostAutoSave()
{
    GetTimer().start();
}

void PostAutoSaveOfChanges()
{
    if (nSavedChanges != History::HistoryStack::Instance()->GetChangeCount() &&
        !FileControler::GetInstance()->IsUploaded())
        PostAutoSave();
}

void DiscardAutoSave()
{
    GetTimer().stop();
    GetWriter().Wait();
    // One that another editor has left is not ours to remove.
    if (pOwnFile && !pOwnFile->IsTaken())
        return;
    const std::wstring path = Studies::Study::GetAutoSavePath();
    if (Utils::FileExists(path))
        Utils::RemoveFile(path);
}

void RenewAutoSave(bool bHoldsAll)
{
    if (bHoldsAll)
        DiscardAutoSave();
    PostAutoSave();
}

AutoSaveFile::AutoSaveFile() : pRegularly_(std::make_unique<QTimer>())
{
    QObject::connect(pRegularly_.get(), &QTimer::timeout, &PostAutoSaveOfChanges);
    pRegularly_->start(Regularly);
    pOwnFile = this;
}

AutoSaveFile::~AutoSaveFile()
{
    // Without its lock, the file may be another editor's.
    GetWriter().Wait();
    pOwnFile = nullptr;
    Studies::Study::SetAutoSaveName(FirstName);
}

void AutoSaveFile::Take(LockedAutoSave file)
{
    pLock_ = std::move(file.pLock);
    folder_ = Utils::GetDirectory(file.path);
    Studies::Study::SetAutoSaveName(file.name);
}

bool AutoSaveFile::TakeFree()
{
    pLock_.reset();
    for (int n = 1; n <= MostEditors; ++n) {
        if (std::optional<LockedAutoSave> file = Lock(n, false)) {
            Take(std::move(*file));
            return true;
        }
    }
    Utils::Log("AutoSaveFile::TakeFree no file can be locked");
    return false;
}

bool AutoSaveFile::IsTaken() const
{
    return pLock_ && folder_ == ApplicationSettings::GetAutosavePath();
}

} // namespace Kiru::Controller

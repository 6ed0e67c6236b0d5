#pragma once

#include <functional>
#include <memory>
#include <string>
#include <vector>

class QLockFile;
class QTimer;

namespace Kiru::Studies
{
class Study;
}

namespace Kiru::Controller
{

/// The file that save writes keeps the names of the case, else it would come back named after the file, and
/// what was typed and placed for it.
bool SaveWithNames(Studies::Study& study, const std::function<bool()>& save);
/// There has to be a study. False when it fails.
bool AutoSaveNow();
/// Saves the open case for a crash, from the event loop and not before a running job has ended.
void PostAutoSave();
/// The same, if the case was changed since the last time: marking all teeth takes long, within one step.
void PostAutoSaveOfChanges();
/// The user has saved the case under a name of his. What a crash would bring back is never older than that; a
/// file that can't hold all of the case doesn't stand in for it.
void RenewAutoSave(bool bHoldsAll);
/// The case needs no recovery any more: its file goes, and none that was posted is written.
void DiscardAutoSave();

/// A file for automatic saves that no other editor has, nor gets while this exists.
struct LockedAutoSave {
    /// Without folder and extension.
    std::wstring name;
    std::wstring path;
    std::unique_ptr<QLockFile> pLock;
    /// Whether the editor that had it before has ended without giving it back.
    bool bOfCrash = false;
};

/// The cases that were open when an editor ended, the newest first.
std::vector<LockedAutoSave> FindCasesLeftBehind();

/// The file to which this editor saves by itself, with every step and every few minutes. Several editors may
/// run: a lock beside the file keeps the others from it.
class AutoSaveFile
{
public:
    AutoSaveFile();
    ~AutoSaveFile();

    /// The editor goes on with its case.
    void Take(LockedAutoSave file);
    /// One without a case. False when none can be locked; then the next save tries again.
    bool TakeFree();
    /// The user may move his documents meanwhile, and the lock stays behind.
    bool IsTaken() const;

private:
    std::unique_ptr<QLockFile> pLock_;
    std::wstring folder_;
    std::unique_ptr<QTimer> pRegularly_;
};

} // namespace Kiru::Controller

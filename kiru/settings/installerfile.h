#pragma once

#include <string>

namespace Kiru
{

/// Where the updater works.
std::wstring GetUpgradeFolder();
/// The installer that it fetches and starts.
std::wstring GetInstallerPath();
/// Whoever has this lock is at work with it.
std::wstring GetUpdaterLockPath();
/// An installer can't remove itself when it has done its work.
void RemoveUsedInstaller();

} // namespace Kiru

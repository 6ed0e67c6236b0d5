/*
 * Builds the paths in the upgrade folder and deletes a used installer, but only while holding the
 * updater's lock.
 */
#include "kiru/settings/installerfile.h"

#include "kiru/settings/applicationsettings.h"
#include "kiru/utils/ownerlock.h"
#include "kiru/utils/paths.h"

#include <QLockFile>

namespace Kiru
{

std::wstring GetUpgradeFolder()
{
    return ApplicationSettings::GetApplicationDataPath() + L"upgrade/";
}

std::wstring GetInstallerPath()
{
    return GetUpgradeFolder() + L"Velmorainstall.exe";
}

std::wstring GetUpdaterLockPath()
{
    return GetUpgradeFolder() + L"updater.lock";
}

void RemoveUsedInstaller()
{
    if (!Utils::FileExists(GetInstallerPath()))
        return;
    // Lives until the function ends, so the lock still covers the removal.
    QLockFile lock(QString::fromStdWString(GetUpdaterLockPath()));
    if (Utils::TakeLock(lock))
        Utils::RemoveFile(GetInstallerPath());
}

} // namespace Kiru

/*
 * Copies the application's data and upload paths from the settings into globals, which stay empty
 * until FindUploadPaths has run.
 */
#include "kiru/settings/uploadpaths.h"

#include "kiru/settings/applicationsettings.h"

namespace Kiru
{

std::wstring ApplicationFolderPath;
std::wstring UploadFolderPath;
std::wstring UploadHistoryFilePath;

void FindUploadPaths()
{
    const ApplicationSettings* pSettings = ApplicationSettings::GetInstance();
    ApplicationFolderPath = pSettings->GetApplicationDataPath();
    UploadFolderPath = pSettings->GetUploadPath();
    // No separator is added here between the folder and the file name.
    UploadHistoryFilePath = ApplicationFolderPath + pSettings->GetProductName() + L"Uploads.xml";
}

} // namespace Kiru

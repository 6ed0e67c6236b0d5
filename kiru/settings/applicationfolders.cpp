#include "kiru/settings/applicationsettings.h"
#include "kiru/utils/paths.h"

#include <initializer_list>

namespace Kiru
{

namespace
{

std::wstring GetSubFolder(const wchar_t* name)
{
    return Utils::AddTrailingSeparator(ApplicationSettings::GetApplicationDataPath() + name);
}

/// One that may be tidied away whole while the program runs.
std::wstring MakeSubFolder(const wchar_t* name)
{
    const std::wstring folder = GetSubFolder(name);
    Utils::MakePath(folder);
    return folder;
}

/// A folder that can't be made shows when the first file is written to it.
void MakeFolders(std::initializer_list<std::wstring> folders)
{
    for (const std::wstring& folder : folders)
        Utils::MakePath(folder);
}

} // namespace

std::wstring ApplicationSettings::GetApplicationDataPath()
{
    return Utils::AddTrailingSeparator(Utils::AddTrailingSeparator(Utils::GetDocumentsFolder()) +
                                       GetProductName());
}

std::wstring ApplicationSettings::GetAttachmentsPath()
{
    return GetSubFolder(L"attachments");
}

std::wstring ApplicationSettings::GetAutosavePath()
{
    return MakeSubFolder(L"autosave");
}

std::wstring ApplicationSettings::GetDbModelsPath()
{
    return GetSubFolder(L"dbmodels");
}

std::wstring ApplicationSettings::GetImagesPath()
{
    return GetSubFolder(L"images");
}

std::wstring ApplicationSettings::GetInterviewPath()
{
    return GetSubFolder(L"interview");
}

std::wstring ApplicationSettings::GetLogsPath()
{
    return GetSubFolder(L"logs");
}

std::wstring ApplicationSettings::GetMacroPath()
{
    return GetSubFolder(L"macro");
}

std::wstring ApplicationSettings::GetMetaPath()
{
    return GetSubFolder(L"meta");
}

std::wstring ApplicationSettings::GetModelsPath()
{
    return MakeSubFolder(L"models");
}

std::wstring ApplicationSettings::GetMoviesPath()
{
    return GetSubFolder(L"movies");
}

std::wstring ApplicationSettings::GetStudiesPath()
{
    return GetSubFolder(L"studies");
}

std::wstring ApplicationSettings::GetTemporaryPath()
{
    return GetSubFolder(L"temporary");
}

std::wstring ApplicationSettings::GetUploadPath()
{
    return MakeSubFolder(L"upload");
}

std::wstring ApplicationSettings::GetBarcodeModelsPath() const
{
    // The barcode is typed by hand: whatever it holds, the folder lies within the models folder.
    return Utils::AddTrailingSeparator(GetModelsPath() + Utils::MakeFileName(wsCaseBarcode));
}

void ApplicationSettings::CreateFolders()
{
    MakeFolders({GetApplicationDataPath(), GetImagesPath(), GetAutosavePath(), GetLogsPath(), GetMetaPath(),
                 GetModelsPath(), GetDbModelsPath(), GetTemporaryPath(), GetMacroPath(), GetInterviewPath()});
}

void ApplicationSettings::CreateUploaderFolders()
{
    MakeFolders({GetApplicationDataPath(), GetImagesPath(), GetAutosavePath(), GetLogsPath(), GetMetaPath(),
                 GetStudiesPath(), GetDbModelsPath(), GetTemporaryPath(), GetInterviewPath(),
                 GetUploadPath()});
}

} // namespace Kiru

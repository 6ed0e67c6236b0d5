#pragma once

#include <string>

namespace Kiru
{

/// Where the upload queue and its history lie. Found once, at the start of the editor, and the same for the
/// whole run.
extern std::wstring ApplicationFolderPath;
extern std::wstring UploadFolderPath;
extern std::wstring UploadHistoryFilePath;
inline constexpr wchar_t UploadFileExtension[] = L".stlx";

/// Makes the settings object if there is none yet, and the upload folder.
void FindUploadPaths();

} // namespace Kiru

#pragma once

#include <cstdint>
#include <list>
#include <string>

/// File names and files. Both "/" and "\" separate folders when a path is read; what is added is "/".
namespace Kiru::Utils
{

std::wstring AddTrailingSeparator(const std::wstring& path);
/// Creates the folder with its missing parents; true when it exists afterwards.
bool MakePath(const std::wstring& folder);
/// From the last dot of the file name, the dot included; empty without one.
std::wstring GetFileExtension(const std::wstring& path);
std::wstring GetFileName(const std::wstring& path);
/// The file name without its extension.
std::wstring GetFileStem(const std::wstring& path);
/// Up to and including the last separator; empty without one.
std::wstring GetDirectory(const std::wstring& path);
std::wstring ChangeExtension(const std::wstring& path, const std::wstring& extension);

bool RemoveFile(const std::wstring& path);
bool FileExists(const std::wstring& path);
/// Never overwrites.
bool RenameFile(const std::wstring& oldPath, const std::wstring& newPath);
int64_t GetFileSize(const std::wstring& path);

std::wstring GetDocumentsFolder();
std::wstring GetExecutablePath();

/// The names in a folder that match the comma-separated patterns.
void ListDirectory(std::list<std::wstring>& out, const std::wstring& folder, const std::wstring& filters,
                   bool bFiles, bool bFolders);
/// A typed text as the name of a file or folder. What would lead to another folder becomes "_", and so does
/// what any of the systems forbids that the files go on to.
std::wstring MakeFileName(std::wstring text);
/// All but ASCII letters and digits become "_".
std::wstring MakeSafeFileName(const std::wstring& text);

} // namespace Kiru::Utils

/*
 * Cuts paths into folder, name and extension, passes file operations on to Qt, and turns free text
 * into file names. The cutting looks at the text alone and never at the disk. It rests on two
 * positions, the beginning of the file name and that of the extension, so folder and name together
 * give the path again.
 */
#include "kiru/utils/paths.h"

#include "platform/system.h"

#include <QDir>
#include <QFile>
#include <QFileInfo>
#include <QRegularExpression>
#include <QStandardPaths>

#include <algorithm>
#include <string_view>

namespace Kiru::Utils
{

namespace
{

QString ToQt(const std::wstring& path)
{
    return QString::fromStdWString(path);
}

bool IsSeparator(wchar_t character)
{
    return character == L'/' || character == L'\\';
}

/// Where the file name begins in the path.
std::size_t FindFileName(const std::wstring& path)
{
    // In "a/b\c.stl" the last separator is at 3, so the name begins at 4. After a trailing
    // separator the name is empty.
    const std::size_t separator = path.find_last_of(L"/\\");
    return separator == std::wstring::npos ? 0 : separator + 1;
}

/// Where the extension begins, the end of the path without one. A dot in a folder's name is no extension.
std::size_t FindExtension(const std::wstring& path)
{
    // "jaw.v2/scan" has its dot at 3 but its name at 7, so it has no extension.
    const std::size_t dot = path.rfind(L'.');
    return dot == std::wstring::npos || dot < FindFileName(path) ? path.size() : dot;
}

} // namespace

std::wstring AddTrailingSeparator(const std::wstring& path)
{
    // An empty path stays empty: with a separator it would mean the root.
    return path.empty() || IsSeparator(path.back()) ? path : path + L'/';
}

bool MakePath(const std::wstring& folder)
{
    return !folder.empty() && QDir().mkpath(ToQt(folder));
}

std::wstring GetFileExtension(const std::wstring& path)
{
    return path.substr(FindExtension(path));
}

std::wstring GetFileName(const std::wstring& path)
{
    return path.substr(FindFileName(path));
}

std::wstring GetFileStem(const std::wstring& path)
{
    return ChangeExtension(GetFileName(path), L"");
}

std::wstring GetDirectory(const std::wstring& path)
{
    return path.substr(0, FindFileName(path));
}

std::wstring ChangeExtension(const std::wstring& path, const std::wstring& extension)
{
    // The new extension brings its own dot. Only the last one is replaced: "a.tar.gz" with ".zip"
    // gives "a.tar.zip".
    return path.substr(0, FindExtension(path)) + extension;
}

bool RemoveFile(const std::wstring& path)
{
    return QFile::remove(ToQt(path));
}

bool FileExists(const std::wstring& path)
{
    return QFile::exists(ToQt(path));
}

bool RenameFile(const std::wstring& oldPath, const std::wstring& newPath)
{
    return QFile::rename(ToQt(oldPath), ToQt(newPath));
}

int64_t GetFileSize(const std::wstring& path)
{
    // Qt gives 0 for a missing file too, so 0 alone doesn't mean that the file exists.
    return QFileInfo(ToQt(path)).size();
}

std::wstring GetDocumentsFolder()
{
    const QString folder = QStandardPaths::writableLocation(QStandardPaths::DocumentsLocation);
    return folder.isEmpty() ? std::wstring() : QDir::cleanPath(folder).toStdWString();
}

std::wstring GetExecutablePath()
{
    return Platform::GetExecutablePath().toStdWString();
}

void ListDirectory(std::list<std::wstring>& out, const std::wstring& folder, const std::wstring& filters,
                   bool bFiles, bool bFolders)
{
    out.clear();
    QDir::Filters types;
    types.setFlag(QDir::Files, bFiles);
    types.setFlag(QDir::Dirs, bFolders);
    if (!types)
        return;
    // Hidden entries are left out, as QDir::Hidden isn't set. When folders are wanted, "*" also
    // matches "." and "..".
    for (const QString& name : QDir(ToQt(folder)).entryList(ToQt(filters).split(','), types))
        out.push_back(name.toStdWString());
}

// The cut comes before the care for the end, since it can lay bare a space or a dot there. A text
// of nothing but spaces gives an empty name, which the caller has to expect.
std::wstring MakeFileName(std::wstring text)
{
    constexpr std::wstring_view Forbidden = L"/\\:*?\"<>|";
    std::ranges::replace_if(
        text, [&](wchar_t c) { return c < L' ' || Forbidden.find(c) != Forbidden.npos; }, L'_');
    // File systems take 255, with an extension and whatever else comes to it.
    constexpr int MostBytes = 200;
    // Each wide character takes at least one byte in UTF-8, so this drops nothing that the loop
    // below would keep.
    text.resize(std::min<size_t>(text.size(), MostBytes));
    while (ToQt(text).toUtf8().size() > MostBytes)
        text.pop_back();
    // Windows takes these off, and then it is another name, if any.
    text.erase(text.find_last_not_of(L' ') + 1);
    // One replacement is enough: "a.." becomes "a._".
    if (text.ends_with(L'.'))
        text.back() = L'_';
    // Elsewhere, this hides a file from whoever looks for it.
    if (text.starts_with(L'.'))
        text.front() = L'_';
    // There, they are devices in every folder and with every extension.
    static const QRegularExpression device("^(con|prn|aux|nul|conin\\$|conout\\$|(com|lpt)[0-9¹²³]) *(\\.|$)",
                                           QRegularExpression::CaseInsensitiveOption);
    // "con.stl" becomes "_con.stl", but "contour" stays, as neither a dot nor the end follows
    // "con".
    return device.match(ToQt(text)).hasMatch() ? L'_' + text : text;
}

std::wstring MakeSafeFileName(const std::wstring& text)
{
    std::wstring safe = text;
    for (wchar_t& character : safe) {
        // The length stays, but different texts can meet in one name: "a b" and "a-b" both give
        // "a_b".
        const bool bKeep = (character >= L'0' && character <= L'9') ||
                           (character >= L'a' && character <= L'z') ||
                           (character >= L'A' && character <= L'Z');
        if (!bKeep)
            character = L'_';
    }
    return safe;
}

} // namespace Kiru::Utils

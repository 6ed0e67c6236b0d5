#include "platform/system.h"

#include "platform/memory.h"

#include <QDir>
#include <QFileInfo>
#include <QSaveFile>
#include <io.h>

#include <cstdlib>

// They must come in this order.
// clang-format off
#include <winsock2.h>
#include <windows.h>
#include <shellapi.h>
#include <tlhelp32.h>
// clang-format on

namespace Kiru::Platform
{

QString GetExecutablePath()
{
    std::wstring path(MAX_PATH, 0);
    for (;;) {
        const DWORD nLength = GetModuleFileNameW(nullptr, path.data(), static_cast<DWORD>(path.size()));
        if (nLength < path.size())
            return QDir::fromNativeSeparators(
                QString::fromWCharArray(path.data(), static_cast<int>(nLength)));
        path.resize(2 * path.size());
    }
}

QString GetCompanionPath(const QString& name)
{
    return QFileInfo(GetExecutablePath()).path() + '/' + name + ".exe";
}

QString GetRuntimeFolder()
{
    // Qt knows no better one than the user's home, where all his files lie before his eyes.
    return QDir::tempPath();
}

bool IsProgramRunning(const QString& name)
{
    const HANDLE snapshot = CreateToolhelp32Snapshot(TH32CS_SNAPPROCESS, 0);
    if (snapshot == INVALID_HANDLE_VALUE)
        return false;
    PROCESSENTRY32W process{};
    process.dwSize = sizeof process;
    bool bFound = false;
    for (BOOL bMore = Process32FirstW(snapshot, &process); bMore && !bFound;
         bMore = Process32NextW(snapshot, &process)) {
        const QString found = QString::fromWCharArray(process.szExeFile);
        bFound = found.compare(name, Qt::CaseInsensitive) == 0 ||
                 found.compare(name + ".exe", Qt::CaseInsensitive) == 0;
    }
    CloseHandle(snapshot);
    return bFound;
}

bool OpenProgram(const QString& path)
{
    const std::wstring native = QDir::toNativeSeparators(path).toStdWString();
    // Up to 32, the answer is the number of an error.
    return reinterpret_cast<INT_PTR>(
               ShellExecuteW(nullptr, L"open", native.c_str(), nullptr, nullptr, SW_SHOWNORMAL)) > 32;
}

bool IsStillUnderItsName(const QFile& file)
{
    // As long as it is open here, nobody can rename, remove or replace it.
    return file.isOpen();
}

bool IsBeingWritten(const QFile& file)
{
    // To open it without leave for writers fails while there are any.
    const std::wstring path = QDir::toNativeSeparators(file.fileName()).toStdWString();
    const HANDLE handle = CreateFileW(path.c_str(), GENERIC_READ, FILE_SHARE_READ | FILE_SHARE_DELETE,
                                      nullptr, OPEN_EXISTING, FILE_ATTRIBUTE_NORMAL, nullptr);
    if (handle == INVALID_HANDLE_VALUE)
        return GetLastError() == ERROR_SHARING_VIOLATION;
    CloseHandle(handle);
    return false;
}

void PrepareToReplace(const QSaveFile& file)
{
    // Or the commit would do it, and give others the time to open the old file again.
    FlushFileBuffers(reinterpret_cast<HANDLE>(_get_osfhandle(file.handle())));
    QString path = QDir::toNativeSeparators(QFileInfo(file.fileName()).absoluteFilePath());
    // Only in this form may it be longer than 260 characters.
    path = path.startsWith("\\\\") ? "\\\\?\\UNC" + path.mid(1) : "\\\\?\\" + path;
    for (int i = 0; i < 60; ++i) {
        const HANDLE old =
            CreateFileW(path.toStdWString().c_str(), DELETE, 0, nullptr, OPEN_EXISTING, 0, nullptr);
        if (old != INVALID_HANDLE_VALUE)
            CloseHandle(old);
        else if (GetLastError() == ERROR_SHARING_VIOLATION) {
            Sleep(50);
            continue;
        }
        return;
    }
}

void SurviveClosedConnections()
{
    // Such a connection never ends a program here.
}

void StopListening(qintptr nSocket)
{
    shutdown(static_cast<SOCKET>(nSocket), SD_RECEIVE);
}

// The heap goes its own way.
void KeepFreeMemory() {}
void ReturnFreeMemory() {}

void PreferLargePages(void*, size_t) {}

} // namespace Kiru::Platform

#include "platform/system.h"

#include <QDir>
#include <QFileInfo>
#include <QProcess>
#include <QStandardPaths>
#include <fcntl.h>
#include <malloc.h>
#include <sys/socket.h>
#include <sys/stat.h>

#include <algorithm>
#include <cerrno>
#include <csignal>
#include <cstdint>
#include <cstdlib>
#include <limits>

namespace Kiru::Platform
{

QString GetExecutablePath()
{
    return QFile::symLinkTarget(QStringLiteral("/proc/self/exe"));
}

QString GetCompanionPath(const QString& name)
{
    return QFileInfo(GetExecutablePath()).path() + '/' + name;
}

QString GetRuntimeFolder()
{
    return QStandardPaths::writableLocation(QStandardPaths::RuntimeLocation);
}

bool IsProgramRunning(const QString& name)
{
    const QStringList processes = QDir("/proc").entryList({"[0-9]*"}, QDir::Dirs, QDir::Unsorted);
    return std::ranges::any_of(processes, [&](const QString& process) {
        QFile file("/proc/" + process + "/stat");
        if (!file.open(QIODevice::ReadOnly))
            return false;
        // "123 (name) S ...", where Z stands for one that has ended and only waits for its parent.
        const QString line = QString::fromLocal8Bit(file.readAll());
        const int nBegin = line.indexOf('(') + 1;
        const int nEnd = line.lastIndexOf(')');
        const QString found = line.mid(nBegin, nEnd - nBegin).toLower();
        return (found == name.toLower() || found == name.toLower() + ".exe") && line.mid(nEnd + 2, 1) != "Z";
    });
}

bool OpenProgram(const QString& path)
{
    const QFile::Permissions permissions = QFile::permissions(path);
    return (permissions.testFlag(QFile::ExeOwner) ||
            QFile::setPermissions(path, permissions | QFile::ExeOwner)) &&
           QProcess::startDetached(path, {});
}

bool IsStillUnderItsName(const QFile& file)
{
    struct stat opened {
    };
    struct stat named {
    };
    return fstat(file.handle(), &opened) == 0 &&
           stat(QFile::encodeName(file.fileName()).constData(), &named) == 0 &&
           opened.st_dev == named.st_dev && opened.st_ino == named.st_ino;
}

bool IsBeingWritten(const QFile& file)
{
    // A lease for reading is refused while anybody writes. Whoever begins to in this very moment makes the
    // system send a signal, which by default would end the program.
    fcntl(file.handle(), F_SETSIG, SIGURG);
    if (fcntl(file.handle(), F_SETLEASE, F_RDLCK) != 0)
        return errno == EAGAIN;
    fcntl(file.handle(), F_SETLEASE, F_UNLCK);
    return false;
}

void PrepareToReplace(const QSaveFile&)
{
    // A file may be replaced at any time.
}

void SurviveClosedConnections()
{
    std::signal(SIGPIPE, SIG_IGN);
}

void StopListening(qintptr nSocket)
{
    shutdown(static_cast<int>(nSocket), SHUT_RD);
}

void KeepFreeMemory()
{
    // Where threads share an arena, they wait for each other: two at each of four cost a fifth of the time in
    // which eight make stage models. With more arenas, each keeps what the others lack. Large blocks have
    // room in the first only.
    mallopt(M_ARENA_MAX, 8);
    mallopt(M_MMAP_MAX, 0);
    mallopt(M_TRIM_THRESHOLD, std::numeric_limits<int>::max());
}

void ReturnFreeMemory()
{
    malloc_trim(0);
}

} // namespace Kiru::Platform

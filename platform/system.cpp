/*
 * Asks Linux directly: /proc for the processes that run, the permission bits and a detached start
 * for launching, and device and inode numbers to tell whether a path still leads to an open file.
 */
#include "platform/system.h"

#include <QDir>
#include <QProcess>
#include <sys/stat.h>

#include <algorithm>

namespace Kiru::Platform
{

bool IsProgramRunning(const QString& name)
{
    const QStringList processes = QDir("/proc").entryList({"[0-9]*"}, QDir::Dirs, QDir::Unsorted);
    return std::ranges::any_of(processes, [&](const QString& process) {
        QFile file("/proc/" + process + "/stat");
        if (!file.open(QIODevice::ReadOnly))
            return false;
        // "123 (name) S ...", where Z stands for one that has ended and only waits for its parent.
        const QString line = QString::fromLocal8Bit(file.readAll());
        // The name may hold brackets itself, so it reaches from the first '(' to the last ')'. The
        // state letter stands one blank behind that, at nEnd + 2.
        const int nBegin = line.indexOf('(') + 1;
        const int nEnd = line.lastIndexOf(')');
        const QString found = line.mid(nBegin, nEnd - nBegin).toLower();
        return (found == name.toLower() || found == name.toLower() + ".exe") && line.mid(nEnd + 2, 1) != "Z";
    });
}

bool OpenProgram(const QString& path)
{
    return QFile::setPermissions(path, QFile::permissions(path) | QFile::ExeOwner) &&
           QProcess::startDetached(path, {});
}

bool IsStillUnderItsName(const QFile& file)
{
    struct stat opened {
    };
    struct stat named {
    };
    // A file put in place of the old one has another inode under the same name. A path that is
    // gone makes stat fail, which answers no too.
    return fstat(file.handle(), &opened) == 0 &&
           stat(QFile::encodeName(file.fileName()).constData(), &named) == 0 &&
           opened.st_dev == named.st_dev && opened.st_ino == named.st_ino;
}

} // namespace Kiru::Platform

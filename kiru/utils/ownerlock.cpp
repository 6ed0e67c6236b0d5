#include "kiru/utils/ownerlock.h"

#include <QLockFile>
#include <QSysInfo>

namespace Kiru::Utils
{

bool TakeLock(QLockFile& lock)
{
    // Only the owner's end frees it, however long he runs.
    lock.setStaleLockTime(0);
    if (lock.tryLock(0))
        return true;
    // The name that the lock has been given: on Windows it is that of this variable, and not the host's.
    const QString thisComputer = qEnvironmentVariable("COMPUTERNAME", QSysInfo::machineHostName());
    qint64 nOwner = 0;
    QString computer, program;
    // In a folder that several computers share, the system may not see who holds a file elsewhere.
    return lock.error() == QLockFile::LockFailedError && lock.getLockInfo(&nOwner, &computer, &program) &&
           (computer.isEmpty() || computer == thisComputer) && lock.removeStaleLockFile() && lock.tryLock(0);
}

} // namespace Kiru::Utils

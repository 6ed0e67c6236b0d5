#pragma once

class QLockFile;

namespace Kiru::Utils
{

/// Takes the lock unless the program that has it is alive. That program holds the lock file open, which says
/// it surely. Its number in the file doesn't: after a crash another one may have got it, even this one.
bool TakeLock(QLockFile& lock);

} // namespace Kiru::Utils

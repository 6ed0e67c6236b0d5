#pragma once

#include <cstddef>

namespace Kiru::Platform
{

/// Fresh memory in pages as large as the system has them, where it lets anybody have them: filling it then
/// costs a tenth of the time, which otherwise goes into one page fault for every 4 KB. Null without memory.
void* AllocateLargePages(size_t nSize);
void FreeLargePages(void* pMemory);
/// The same for memory that was taken in another way and is about to be filled.
void PreferLargePages(void* pMemory, size_t nSize);

} // namespace Kiru::Platform

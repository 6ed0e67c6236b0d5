#pragma once

#include <cstddef>

namespace Kiru::Platform
{

/// Has memory that is about to be filled, and didn't come from new, in pages as large as the system lets
/// anybody have them. Filling it then costs a fraction of the time, which otherwise goes into one page fault
/// for every 4 KB.
void PreferLargePages(void* pMemory, size_t nSize);

} // namespace Kiru::Platform

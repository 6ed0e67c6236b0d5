/*
 * Fills an attached file's buffer, with zeros or from the complemented bytes of a case file.
 */
#include "kiru/geometry/files/attachedfile.h"

#include <algorithm>
#include <limits>
#include <new>

namespace Kiru::Geometry
{

bool AttachedFile::Allocate(int nSize, const std::wstring& newName)
try {
    // Emptied before the size is looked at, so a negative size leaves no data behind.
    data = std::vector<char>();
    if (nSize < 0)
        return false;
    data.resize(static_cast<size_t>(nSize));
    name = newName;
    return true;
} catch (const std::bad_alloc&) {
    return false;
}

void AttachedFile::InvertBytes()
{
    // The complement is its own inverse, so this serves both ways: 0x41 becomes 0xBE and then 0x41
    // again.
    for (char& byte : data)
        byte = static_cast<char>(~byte);
}

bool AttachedFile::SetStoredBytes(std::span<const char> stored, const std::wstring& newName)
{
    // The size is compared before it is narrowed to int, which could turn a large one negative.
    if (stored.size() > std::numeric_limits<int>::max() ||
        !Allocate(static_cast<int>(stored.size()), newName))
        return false;
    std::copy(stored.begin(), stored.end(), data.begin());
    InvertBytes();
    return true;
}

} // namespace Kiru::Geometry

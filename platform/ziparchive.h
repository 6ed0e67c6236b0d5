#pragma once

#include <span>
#include <string>
#include <vector>

namespace Kiru::Platform
{

struct ZipEntry {
    /// Without a folder.
    std::string name;
    std::vector<unsigned char> bytes;
};

/// Stores the entries as they are, in their order. The file gets its name when it is whole; a failure, which
/// no entries are too, leaves nothing behind and its reason in error.
bool WriteZipArchive(const std::string& path, std::span<const ZipEntry> entries, std::string& error);

} // namespace Kiru::Platform

#pragma once

#include <functional>
#include <span>
#include <string>
#include <vector>

class QIODevice;

namespace Kiru::Platform
{

struct ZipEntry {
    /// Without a folder.
    std::string name;
    /// Makes the content when its turn has come, and once. It may throw; an empty one is a failure too.
    std::function<std::vector<unsigned char>()> getBytes;
};

/// Stores the entries as they are, in their order, and keeps one of them at a time. The file is open for
/// writing and can seek. A failure, which no entries are too, leaves its reason in error.
bool WriteZipArchive(QIODevice& file, std::span<const ZipEntry> entries, std::string& error);

} // namespace Kiru::Platform

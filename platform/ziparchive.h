#pragma once

#include <span>
#include <string>
#include <vector>

class QIODevice;

namespace Kiru::Platform
{

struct ZipEntry {
    /// Without a folder.
    std::string name;
    std::vector<unsigned char> bytes;
};

/// Stores the entries as they are, in their order. The file is open for writing and can seek. A failure,
/// which no entries are too, leaves its reason in error.
bool WriteZipArchive(QIODevice& file, std::span<const ZipEntry> entries, std::string& error);

} // namespace Kiru::Platform

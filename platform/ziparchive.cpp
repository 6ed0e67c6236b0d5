#include "platform/ziparchive.h"

#include <zip.h>

#include <algorithm>

namespace Kiru::Platform
{

namespace
{

bool Add(zip_t* pArchive, const ZipEntry& entry)
{
    zip_source_t* pSource = zip_source_buffer(pArchive, entry.bytes.data(), entry.bytes.size(), 0);
    if (!pSource)
        return false;
    const zip_int64_t nIndex = zip_file_add(pArchive, entry.name.c_str(), pSource, ZIP_FL_ENC_UTF_8);
    if (nIndex < 0) {
        zip_source_free(pSource);
        return false;
    }
    return zip_set_file_compression(pArchive, static_cast<zip_uint64_t>(nIndex), ZIP_CM_STORE, 0) == 0;
}

} // namespace

bool WriteZipArchive(const std::string& path, std::span<const ZipEntry> entries, std::string& error)
{
    // The library would call it a success, and write no file.
    if (entries.empty()) {
        error = "Nothing to store";
        return false;
    }
    int nCode = 0;
    zip_t* pArchive = zip_open(path.c_str(), ZIP_CREATE | ZIP_TRUNCATE, &nCode);
    if (!pArchive) {
        zip_error_t reason;
        zip_error_init_with_code(&reason, nCode);
        error = zip_error_strerror(&reason);
        zip_error_fini(&reason);
        return false;
    }
    // Closing writes a file of another name and renames it.
    if (std::ranges::all_of(entries, [&](const ZipEntry& entry) { return Add(pArchive, entry); }) &&
        zip_close(pArchive) == 0)
        return true;
    error = zip_strerror(pArchive);
    zip_discard(pArchive);
    return false;
}

} // namespace Kiru::Platform

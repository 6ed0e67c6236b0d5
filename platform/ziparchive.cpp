#include "platform/ziparchive.h"

#include <QIODevice>
#include <zip.h>

#include <algorithm>
#include <cerrno>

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

/// An empty archive that the library writes into the device. It can't be read.
struct Target {
    QIODevice& file;
    zip_error_t error{};

    zip_int64_t Fail(int nCode, int nSystem = 0)
    {
        zip_error_set(&error, nCode, nSystem);
        return -1;
    }

    zip_int64_t Seek(void* pData, zip_uint64_t nSize)
    {
        const auto* pPlace = ZIP_SOURCE_GET_ARGS(zip_source_args_seek_t, pData, nSize, &error);
        if (!pPlace)
            return -1;
        const qint64 nBase = pPlace->whence == SEEK_SET   ? 0
                             : pPlace->whence == SEEK_CUR ? file.pos()
                                                          : file.size();
        return file.seek(nBase + pPlace->offset) ? 0 : Fail(ZIP_ER_SEEK);
    }

    static zip_int64_t Answer(void* pSelf, void* pData, zip_uint64_t nSize, zip_source_cmd_t command)
    {
        Target& self = *static_cast<Target*>(pSelf);
        switch (command) {
        case ZIP_SOURCE_SUPPORTS:
            return ZIP_SOURCE_SUPPORTS_WRITABLE;
        case ZIP_SOURCE_WRITE: {
            const auto nBytes = static_cast<qint64>(nSize);
            return self.file.write(static_cast<const char*>(pData), nBytes) == nBytes
                       ? nBytes
                       : self.Fail(ZIP_ER_WRITE, ENOSPC);
        }
        case ZIP_SOURCE_SEEK_WRITE:
            return self.Seek(pData, nSize);
        case ZIP_SOURCE_TELL_WRITE:
            return self.file.pos();
        case ZIP_SOURCE_BEGIN_WRITE:
        case ZIP_SOURCE_COMMIT_WRITE:
        case ZIP_SOURCE_ROLLBACK_WRITE:
        case ZIP_SOURCE_FREE:
            return 0;
        case ZIP_SOURCE_ERROR:
            return zip_error_to_data(&self.error, pData, nSize);
        default:
            // Asked first of all, this is the sign for a file that isn't there yet.
            return self.Fail(ZIP_ER_READ, ENOENT);
        }
    }
};

} // namespace

bool WriteZipArchive(QIODevice& file, std::span<const ZipEntry> entries, std::string& error)
{
    // The library would call it a success, and write no file.
    if (entries.empty()) {
        error = "Nothing to store";
        return false;
    }
    Target target{file};
    zip_error_t reason{};
    zip_source_t* pSource = zip_source_function_create(&Target::Answer, &target, &reason);
    zip_t* pArchive = pSource ? zip_open_from_source(pSource, ZIP_CREATE | ZIP_TRUNCATE, &reason) : nullptr;
    if (!pArchive) {
        error = zip_error_strerror(&reason);
        zip_error_fini(&reason);
        zip_source_free(pSource);
        return false;
    }
    if (std::ranges::all_of(entries, [&](const ZipEntry& entry) { return Add(pArchive, entry); }) &&
        zip_close(pArchive) == 0)
        return true;
    error = zip_strerror(pArchive);
    zip_discard(pArchive);
    return false;
}

} // namespace Kiru::Platform

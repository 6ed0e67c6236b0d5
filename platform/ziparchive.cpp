/*
 * Writes a zip archive with libzip, which fetches and delivers its data through two callbacks: a
 * source for each entry makes the bytes when they are wanted, and a target passes the finished
 * archive on to a QIODevice. Adding an entry merely registers it; contents are made and written
 * during zip_close. The library holds bare pointers to the Content and Target objects, so they
 * must stay in place until the archive is closed or discarded.
 */
#include "platform/ziparchive.h"

#include <QIODevice>
#include <zip.h>

#include <algorithm>
#include <cerrno>
#include <exception>

namespace Kiru::Platform
{

namespace
{

/// What the library reads of an entry.
struct Content {
    explicit Content(const ZipEntry& source) : entry(source) {}

    // Called for the size as well as for opening, and whichever comes first makes the bytes. A
    // size above 0 marks them as made; it outlives the bytes that ZIP_SOURCE_CLOSE drops, so a
    // later question doesn't run getBytes again. A standard exception becomes an error code here,
    // as it must not pass through the C library.
    bool Load()
    try {
        if (nSize == 0) {
            bytes = entry.getBytes();
            nSize = bytes.size();
        }
        if (nSize > 0)
            return true;
        zip_error_set(&error, ZIP_ER_INVAL, 0);
        return false;
    } catch (const std::exception&) {
        zip_error_set(&error, ZIP_ER_MEMORY, 0);
        return false;
    }

    static zip_int64_t Answer(void* pSelf, void* pData, zip_uint64_t nLength, zip_source_cmd_t command)
    {
        Content& self = *static_cast<Content*>(pSelf);
        switch (command) {
        case ZIP_SOURCE_SUPPORTS:
            return zip_source_make_command_bitmap(ZIP_SOURCE_OPEN, ZIP_SOURCE_READ, ZIP_SOURCE_CLOSE,
                                                  ZIP_SOURCE_STAT, ZIP_SOURCE_ERROR, ZIP_SOURCE_FREE, -1);
        case ZIP_SOURCE_STAT: {
            if (!self.Load())
                return -1;
            auto* pFacts = static_cast<zip_stat_t*>(pData);
            zip_stat_init(pFacts);
            pFacts->size = self.nSize;
            // Tells the library which of the fields are filled in: the size alone.
            pFacts->valid = ZIP_STAT_SIZE;
            return sizeof *pFacts;
        }
        case ZIP_SOURCE_OPEN:
            self.nRead = 0;
            return self.Load() ? 0 : -1;
        case ZIP_SOURCE_READ: {
            // Ten bytes read in parts of eight come as 8, 2 and 0, and the 0 tells the library
            // that the end is reached.
            const size_t nPart = std::min<size_t>(nLength, self.bytes.size() - self.nRead);
            std::copy_n(self.bytes.data() + self.nRead, nPart, static_cast<unsigned char*>(pData));
            self.nRead += nPart;
            return static_cast<zip_int64_t>(nPart);
        }
        case ZIP_SOURCE_CLOSE:
            self.bytes = {};
            return 0;
        case ZIP_SOURCE_ERROR:
            return zip_error_to_data(&self.error, pData, nLength);
        default:
            return 0;
        }
    }

    // Belongs to the caller, whose entries must therefore outlive the archive.
    const ZipEntry& entry;
    std::vector<unsigned char> bytes;
    size_t nSize = 0;
    size_t nRead = 0;
    zip_error_t error{};
};

bool Add(zip_t* pArchive, Content& content)
{
    const ZipEntry& entry = content.entry;
    zip_source_t* pSource = zip_source_function(pArchive, &Content::Answer, &content);
    if (!pSource)
        return false;
    const zip_int64_t nIndex = zip_file_add(pArchive, entry.name.c_str(), pSource, ZIP_FL_ENC_UTF_8);
    // The archive takes the source over only when the entry was added; until then it has to be
    // freed here.
    if (nIndex < 0) {
        zip_source_free(pSource);
        return false;
    }
    // Without this the library would deflate the entry.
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
        // In a file of 100 bytes, at place 40, an offset of 10 leads to 10, 50 or 110, depending
        // on whence.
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
        // Bytes go straight into the device, so there is nothing to prepare or commit, and a
        // rollback leaves in it what was already written.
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
    // Complete before the first Add: a vector that grew in between would move the objects whose
    // addresses the library already has.
    std::vector<Content> contents(entries.begin(), entries.end());
    if (std::ranges::all_of(contents, [&](Content& content) { return Add(pArchive, content); }) &&
        zip_close(pArchive) == 0)
        return true;
    // A zip_close that fails leaves the archive alive. Its message is copied before zip_discard
    // frees both.
    error = zip_strerror(pArchive);
    zip_discard(pArchive);
    return false;
}

} // namespace Kiru::Platform

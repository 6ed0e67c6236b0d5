/*
 * Reads a binary STL in blocks of records. The number of triangles in the header is checked
 * against the file size before memory is reserved by it. Stored normals and attributes are passed
 * over.
 */
#include "kiru/mesh/stlreader.h"

#include <QFile>

#include <algorithm>
#include <cstdint>
#include <cstring>

namespace Kiru::Mesh
{

namespace
{

constexpr int64_t HeaderSize = 84;
/// A normal, three corners and two bytes of attributes.
constexpr int64_t RecordSize = 50;
/// Small enough for the cache, which spares a second pass through memory.
constexpr int64_t RecordsAtOnce = 4096;

} // namespace

StlResult ReadStl(const std::wstring& path, std::vector<Math::Point>& corners)
{
    corners.clear();
    QFile file(QString::fromStdWString(path));
    if (!file.open(QIODevice::ReadOnly | QIODevice::Unbuffered))
        return StlResult::CannotOpen;

    char header[HeaderSize];
    uint32_t count;
    if (file.read(header, HeaderSize) != HeaderSize)
        return StlResult::NotValid;
    std::memcpy(&count, header + 80, sizeof count);
    // One triangle needs 84 + 50 = 134 bytes. RecordSize makes the product 64 bits wide, so a
    // large count doesn't overflow.
    if (count == 0 || file.size() != HeaderSize + count * RecordSize)
        return StlResult::NotValid;

    corners.reserve(3 * static_cast<size_t>(count));
    std::vector<char> buffer(RecordsAtOnce * RecordSize);
    for (int64_t left = count; left > 0;) {
        const int64_t records = std::min(left, RecordsAtOnce);
        if (file.read(buffer.data(), records * RecordSize) != records * RecordSize) {
            corners.clear();
            return StlResult::ReadError;
        }
        for (int64_t i = 0; i < records; ++i) {
            float values[9];
            // Skips the 12 bytes of the normal. Records of 50 bytes leave the floats unaligned,
            // hence the copy.
            std::memcpy(values, buffer.data() + i * RecordSize + 12, sizeof values);
            // Negating one axis mirrors the model: corners kept in file order turn the other way
            // round.
            for (int corner = 0; corner < 9; corner += 3)
                corners.emplace_back(-values[corner], values[corner + 1], values[corner + 2]);
        }
        left -= records;
    }
    return StlResult::Read;
}

} // namespace Kiru::Mesh

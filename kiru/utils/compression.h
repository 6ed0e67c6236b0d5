#pragma once

#include <cstdint>

/// zlib for the compressed chunks of the case files. A length is the room in the destination on entry and
/// what was written there on return.
namespace Kiru::Utils
{

/// False when zlib fails, above all when the result does not fit.
bool Compress(unsigned char* pDestination, uint32_t* pDestinationLength, const unsigned char* pSource,
              uint32_t nSourceLength);
/// How much longer than its source the destination of Compress has to be, whatever the data.
uint32_t GetCompressOverhead(uint32_t nSourceLength);
/// False when the data is damaged or cut off, or doesn't fit.
bool Uncompress(unsigned char* pDestination, uint32_t* pDestinationLength, const unsigned char* pSource,
                uint32_t nSourceLength);

/// While one lives, Compress only wraps what it gets: quick, and readable as ever. For files that are soon
/// replaced.
class WithoutCompression
{
public:
    WithoutCompression();
    ~WithoutCompression();
    WithoutCompression(const WithoutCompression&) = delete;
    WithoutCompression& operator=(const WithoutCompression&) = delete;
};

} // namespace Kiru::Utils

#include "kiru/utils/compression.h"

#include <zlib.h>

namespace Kiru::Utils
{

bool Compress(unsigned char* pDestination, uint32_t* pDestinationLength, const unsigned char* pSource,
              uint32_t nSourceLength)
{
    uLongf nLength = *pDestinationLength;
    const bool bDone = compress2(pDestination, &nLength, pSource, nSourceLength, Z_BEST_SPEED) == Z_OK;
    *pDestinationLength = static_cast<uint32_t>(nLength);
    return bDone;
}

uint32_t GetCompressOverhead(uint32_t nSourceLength)
{
    return static_cast<uint32_t>(compressBound(nSourceLength) - nSourceLength);
}

bool Uncompress(unsigned char* pDestination, uint32_t* pDestinationLength, const unsigned char* pSource,
                uint32_t nSourceLength)
{
    uLongf nLength = *pDestinationLength;
    const bool bDone = uncompress(pDestination, &nLength, pSource, nSourceLength) == Z_OK;
    *pDestinationLength = static_cast<uint32_t>(nLength);
    return bDone;
}

} // namespace Kiru::Utils

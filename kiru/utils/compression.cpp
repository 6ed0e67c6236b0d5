#include "kiru/utils/compression.h"

#include "kiru/utils/parallel.h"

#include <zlib.h>

#include <algorithm>
#include <atomic>
#include <vector>

namespace Kiru::Utils
{

namespace
{

/// Larger data are compressed side by side in blocks of this size, which together are one zlib stream.
constexpr uint32_t BlockSize = 1 << 20;
/// What the end of a block adds.
constexpr uint32_t BlockEnd = 16;
/// How far back deflate looks.
constexpr uint32_t Window = 1 << 15;

/// Asked by many threads, which all compress for the same file.
std::atomic<int> nWithout = 0;

int GetLevel()
{
    return nWithout > 0 ? Z_NO_COMPRESSION : Z_BEST_SPEED;
}

struct Block {
    std::vector<unsigned char> packed;
    uLong nCheck = 0;
    bool bDone = false;
};

Block PackBlock(const unsigned char* pSource, size_t nBegin, size_t nEnd, bool bLast)
{
    Block block;
    z_stream stream{};
    constexpr int WithoutHeader = -15;
    if (deflateInit2(&stream, GetLevel(), Z_DEFLATED, WithoutHeader, 8, Z_DEFAULT_STRATEGY) != Z_OK)
        return block;
    const auto nSize = static_cast<uInt>(nEnd - nBegin);
    const auto nBefore = static_cast<uInt>(std::min<size_t>(nBegin, Window));
    deflateSetDictionary(&stream, pSource + nBegin - nBefore, nBefore);
    block.packed.resize(compressBound(nSize) + BlockEnd);
    stream.next_in = const_cast<unsigned char*>(pSource + nBegin);
    stream.avail_in = nSize;
    stream.next_out = block.packed.data();
    stream.avail_out = static_cast<uInt>(block.packed.size());
    const int nResult = deflate(&stream, bLast ? Z_FINISH : Z_SYNC_FLUSH);
    block.bDone = bLast ? nResult == Z_STREAM_END : nResult == Z_OK && stream.avail_out > 0;
    block.packed.resize(stream.total_out);
    block.nCheck = adler32(adler32(0, nullptr, 0), pSource + nBegin, nSize);
    deflateEnd(&stream);
    return block;
}

bool CompressInBlocks(unsigned char* pDestination, uint32_t* pDestinationLength, const unsigned char* pSource,
                      uint32_t nSourceLength)
{
    std::vector<Block> blocks((size_t{nSourceLength} + BlockSize - 1) / BlockSize);
    ForBlocks(nSourceLength, BlockSize, [&](size_t nBegin, size_t nEnd) {
        blocks[nBegin / BlockSize] = PackBlock(pSource, nBegin, nEnd, nEnd == nSourceLength);
    });

    constexpr unsigned char Header[] = {0x78, 0x01};
    uLong nCheck = adler32(0, nullptr, 0);
    uint64_t nSize = sizeof Header + 4;
    for (size_t i = 0; i < blocks.size(); ++i) {
        if (!blocks[i].bDone)
            return false;
        const size_t nBegin = i * BlockSize;
        const size_t nLength = std::min<size_t>(BlockSize, nSourceLength - nBegin);
        nCheck = adler32_combine(nCheck, blocks[i].nCheck, static_cast<z_off_t>(nLength));
        nSize += blocks[i].packed.size();
    }
    if (nSize > *pDestinationLength)
        return false;
    *pDestinationLength = static_cast<uint32_t>(nSize);
    unsigned char* pOut = std::copy(std::begin(Header), std::end(Header), pDestination);
    for (const Block& block : blocks)
        pOut = std::copy(block.packed.begin(), block.packed.end(), pOut);
    for (int nShift = 24; nShift >= 0; nShift -= 8)
        *pOut++ = static_cast<unsigned char>(nCheck >> nShift);
    return true;
}

} // namespace

WithoutCompression::WithoutCompression()
{
    ++nWithout;
}

WithoutCompression::~WithoutCompression()
{
    --nWithout;
}

bool Compress(unsigned char* pDestination, uint32_t* pDestinationLength, const unsigned char* pSource,
              uint32_t nSourceLength)
{
    if (nSourceLength > BlockSize)
        return CompressInBlocks(pDestination, pDestinationLength, pSource, nSourceLength);
    uLongf nLength = *pDestinationLength;
    const bool bDone = compress2(pDestination, &nLength, pSource, nSourceLength, GetLevel()) == Z_OK;
    *pDestinationLength = static_cast<uint32_t>(nLength);
    return bDone;
}

uint32_t GetCompressOverhead(uint32_t nSourceLength)
{
    const uLong nBlockEnds = uLong{BlockEnd} * (nSourceLength / BlockSize);
    return static_cast<uint32_t>(compressBound(nSourceLength) + nBlockEnds - nSourceLength);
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

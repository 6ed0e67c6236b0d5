/*
 * Writes and reads zlib streams in memory. Compress takes one of three ways: plain wrapping while
 * a WithoutCompression lives, a single compress2 call up to 1 MiB, or blocks packed on several
 * threads above that. The threaded ways work alike: each block gets its own bytes and its own
 * Adler-32, and the sums are then combined in order into the one at the end. Uncompress can read
 * what each way wrote, as each result is one zlib stream. The counter nWithout belongs to the
 * whole process, so it also acts on calls from other threads.
 */
#include "kiru/utils/compression.h"

#include "kiru/utils/parallel.h"
#include "kiru/utils/workarray.h"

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

/// How many of them live.
std::atomic<int> nWithout = 0;

// One packed piece of a stream. bDone stays false when zlib failed; nCheck is the Adler-32 of the
// bytes before packing.
struct Block {
    WorkArray<unsigned char> packed;
    uLong nCheck = 0;
    bool bDone = false;
};

// Packs one block as raw deflate that can be joined to its neighbours. Up to 32768 bytes before
// the block serve as dictionary, so matches reach back across the border: the block at 1048576 is
// primed from 1015808, the first one with nothing.
Block PackBlock(const unsigned char* pSource, size_t nBegin, size_t nEnd, bool bLast)
{
    Block block;
    z_stream stream{};
    // A negative window size makes zlib leave out its header and checksum, which may stand in the
    // joined stream just once.
    constexpr int WithoutHeader = -15;
    if (deflateInit2(&stream, Z_BEST_SPEED, Z_DEFLATED, WithoutHeader, 8, Z_DEFAULT_STRATEGY) != Z_OK)
        return block;
    const auto nSize = static_cast<uInt>(nEnd - nBegin);
    const auto nBefore = static_cast<uInt>(std::min<size_t>(nBegin, Window));
    deflateSetDictionary(&stream, pSource + nBegin - nBefore, nBefore);
    block.packed.resize(compressBound(nSize) + BlockEnd);
    stream.next_in = const_cast<unsigned char*>(pSource + nBegin);
    stream.avail_in = nSize;
    stream.next_out = block.packed.data();
    stream.avail_out = static_cast<uInt>(block.packed.size());
    // A sync flush ends on a whole byte without marking the end of the stream, so the next block
    // can follow directly; the last block alone finishes it.
    const int nResult = deflate(&stream, bLast ? Z_FINISH : Z_SYNC_FLUSH);
    // With no room left over, the flush may be incomplete even though zlib says Z_OK.
    block.bDone = bLast ? nResult == Z_STREAM_END : nResult == Z_OK && stream.avail_out > 0;
    block.packed.resize(stream.total_out);
    block.nCheck = adler32(adler32(0, nullptr, 0), pSource + nBegin, nSize);
    deflateEnd(&stream);
    return block;
}

constexpr unsigned char Header[] = {0x78, 0x01};

// Highest byte first, as zlib wants it: 0x11E60398 becomes 11 E6 03 98.
void WriteCheck(unsigned char* pOut, uLong nCheck)
{
    for (int nShift = 24; nShift >= 0; nShift -= 8)
        *pOut++ = static_cast<unsigned char>(nCheck >> nShift);
}

/// The same stream, of blocks that hold their bytes as they are.
bool Wrap(unsigned char* pDestination, uint32_t* pDestinationLength, const unsigned char* pSource,
          uint32_t nSourceLength)
{
    constexpr size_t MostInBlock = 65535;
    constexpr size_t BlockHead = 5;
    constexpr size_t BlocksAtOnce = 16;
    // An empty source still needs one final block. For 100000 bytes there are 2 blocks, and the
    // size is 2 + 2 * 5 + 100000 + 4 = 100016.
    const size_t nBlocks = std::max<size_t>((nSourceLength + MostInBlock - 1) / MostInBlock, 1);
    const uint64_t nSize = sizeof Header + nBlocks * BlockHead + nSourceLength + 4;
    if (nSize > *pDestinationLength)
        return false;
    *pDestinationLength = static_cast<uint32_t>(nSize);
    unsigned char* pBlocks = std::copy(std::begin(Header), std::end(Header), pDestination);
    std::vector<uLong> checks(nBlocks);
    ForBlocks(nBlocks, BlocksAtOnce, [&](size_t nBegin, size_t nEnd) {
        for (size_t i = nBegin; i < nEnd; ++i) {
            const unsigned char* pBytes = pSource + i * MostInBlock;
            const auto nLength =
                static_cast<uint32_t>(std::min(MostInBlock, nSourceLength - i * MostInBlock));
            // All blocks but the last are full, so the place of each is known beforehand and the
            // threads need not wait for one another.
            unsigned char* pOut = pBlocks + i * (BlockHead + MostInBlock);
            *pOut++ = i + 1 == nBlocks;
            for (const uint32_t n : {nLength, ~nLength}) {
                *pOut++ = static_cast<unsigned char>(n);
                *pOut++ = static_cast<unsigned char>(n >> 8);
            }
            std::copy_n(pBytes, nLength, pOut);
            checks[i] = adler32(adler32(0, nullptr, 0), pBytes, nLength);
        }
    });
    uLong nCheck = adler32(0, nullptr, 0);
    for (size_t i = 0; i < nBlocks; ++i)
        nCheck = adler32_combine(
            nCheck, checks[i], static_cast<z_off_t>(std::min(MostInBlock, nSourceLength - i * MostInBlock)));
    WriteCheck(pDestination + nSize - 4, nCheck);
    return true;
}

bool CompressInBlocks(unsigned char* pDestination, uint32_t* pDestinationLength, const unsigned char* pSource,
                      uint32_t nSourceLength)
{
    std::vector<Block> blocks((size_t{nSourceLength} + BlockSize - 1) / BlockSize);
    ForBlocks(nSourceLength, BlockSize, [&](size_t nBegin, size_t nEnd) {
        blocks[nBegin / BlockSize] = PackBlock(pSource, nBegin, nEnd, nEnd == nSourceLength);
    });

    uLong nCheck = adler32(0, nullptr, 0);
    uint64_t nSize = sizeof Header + 4;
    for (size_t i = 0; i < blocks.size(); ++i) {
        // One failed block spoils the whole stream; nothing has been written to the destination
        // yet.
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
    WriteCheck(pOut, nCheck);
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
    if (nWithout > 0)
        return Wrap(pDestination, pDestinationLength, pSource, nSourceLength);
    if (nSourceLength > BlockSize)
        return CompressInBlocks(pDestination, pDestinationLength, pSource, nSourceLength);
    uLongf nLength = *pDestinationLength;
    const bool bDone = compress2(pDestination, &nLength, pSource, nSourceLength, Z_BEST_SPEED) == Z_OK;
    *pDestinationLength = static_cast<uint32_t>(nLength);
    return bDone;
}

uint32_t GetCompressOverhead(uint32_t nSourceLength)
{
    // Room for the flush that ends each block but the last: 3000000 bytes make 3 blocks, and
    // 3000000 / 1048576 gives 2 ends of 16 bytes.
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

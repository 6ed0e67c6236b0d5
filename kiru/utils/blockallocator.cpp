/*
 * Serves each request from the last block and opens another when the rest is too small.
 */
#include "kiru/utils/blockallocator.h"

#include <new>

namespace Kiru::Utils
{

void* BlockAllocator::Allocate(uint32_t nSize)
{
    if (nSize > nBlockSize_)
        return nullptr;
    // With 90 of 100 bytes used, a request for 20 leaves the last 10 unused.
    if (vBlocks_.empty() || nSize > nBlockSize_ - nUsed_) {
        std::unique_ptr<std::byte[]> pBlock(new (std::nothrow) std::byte[nBlockSize_]);
        if (!pBlock)
            return nullptr;
        vBlocks_.push_back(std::move(pBlock));
        nUsed_ = 0;
    }
    void* pPiece = vBlocks_.back().get() + nUsed_;
    nUsed_ += nSize;
    return pPiece;
}

void BlockAllocator::Reset()
{
    vBlocks_.clear();
    nUsed_ = 0;
}

} // namespace Kiru::Utils

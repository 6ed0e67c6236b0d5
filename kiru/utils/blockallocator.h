#pragma once

#include <cstddef>
#include <cstdint>
#include <memory>
#include <vector>

namespace Kiru::Utils
{

/// Hands out millions of small pieces of memory from a few large blocks, for one thread at a time. The pieces
/// go back all at once. They lie without gaps: a piece is aligned for 32-bit values as long as every size
/// asked for is a multiple of 4.
class BlockAllocator
{
public:
    explicit BlockAllocator(uint32_t nBlockSize) : nBlockSize_(nBlockSize) {}

    /// Null when the size is larger than a block or the memory has run out.
    void* Allocate(uint32_t nSize);
    void Reset();

private:
    uint32_t nBlockSize_;
    std::vector<std::unique_ptr<std::byte[]>> vBlocks_;
    uint32_t nUsed_ = 0; ///< of the last block
};

} // namespace Kiru::Utils

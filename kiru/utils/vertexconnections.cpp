/*
 * Keeps a list of 32-bit numbers in one block, from the heap or, if the list has one, from its
 * pool. The adding methods see to the room first, and store and count only once that has
 * succeeded, so a failure leaves the old block and count in place. Grow moves the values to a new
 * block and deletes the old one only if it came from the heap.
 */
#include "kiru/utils/vertexconnections.h"

#include "kiru/utils/blockallocator.h"
#include "kiru/utils/log.h"

#include <algorithm>
#include <limits>
#include <new>

void VertexConnections::Swap(VertexConnections& other) noexcept
{
    std::swap(nCount, other.nCount);
    std::swap(nCapacity_, other.nCapacity_);
    // The pool goes with its block, since Grow and Free tell by it whether the block is theirs to
    // delete.
    std::swap(pPool_, other.pPool_);
    std::swap(pItems_, other.pItems_);
}

bool VertexConnections::Grow(uint64_t nCapacity)
{
    const uint64_t size = nCapacity * sizeof(uint32_t);
    if (size > std::numeric_limits<uint32_t>::max())
        return false;
    auto* items = pPool_ ? static_cast<uint32_t*>(pPool_->Allocate(static_cast<uint32_t>(size)))
                         : new (std::nothrow) uint32_t[nCapacity];
    if (!items)
        return false;
    // MemoryAlloc comes here with nCount already raised above the capacity, and the old block has
    // no more than its capacity to read.
    std::copy_n(pItems_, std::min(nCount, nCapacity_), items);
    if (!pPool_)
        delete[] pItems_;
    pItems_ = items;
    nCapacity_ = static_cast<uint32_t>(nCapacity);
    return true;
}

bool VertexConnections::AddConnection(uint32_t nValue)
{
    // Grows while one place is still free: an empty list gets 11 places, and one with 10 values
    // goes on to 21.
    if (nCapacity_ <= nCount + 1 && !Grow(uint64_t(nCount) + 11)) {
        Kiru::Utils::Log("VertexConnections::AddConnection memory error %d", pPool_ ? 12 : 11);
        return false;
    }
    pItems_[nCount++] = nValue;
    return true;
}

bool VertexConnections::AddConnection(uint32_t a, uint32_t b, uint32_t c)
{
    if (nCapacity_ <= nCount + 3 && !Grow(uint64_t(nCount) + 18)) {
        Kiru::Utils::Log("VertexConnections::AddConnection memory error %d", pPool_ ? 32 : 31);
        return false;
    }
    for (const uint32_t value : {a, b, c})
        pItems_[nCount++] = value;
    return true;
}

bool VertexConnections::AddConnections(const VertexConnections& other, std::span<const uint32_t> bits)
{
    // Value 37 is bit 5 of word 1. The words must reach as far as the largest value of the other
    // list.
    const auto isSet = [bits](uint32_t value) { return bits[value / 32] >> value % 32 & 1; };
    const uint64_t needed = nCount + std::count_if(other.begin(), other.end(), isSet);
    if (nCapacity_ < needed && !Grow(needed)) {
        Kiru::Utils::Log("VertexConnections::AddConnections memory error vc%d", pPool_ ? 2 : 1);
        return false;
    }
    nCount = static_cast<uint32_t>(std::copy_if(other.begin(), other.end(), end(), isSet) - pItems_);
    return true;
}

bool VertexConnections::MemoryAlloc()
{
    if (nCapacity_ >= nCount || Grow(nCount))
        return true;
    Kiru::Utils::Log("VertexConnections::MemoryAlloc memory error 1");
    return false;
}

void VertexConnections::Remove(uint32_t nIndex, uint32_t nNumber)
{
    if (nCount == 0)
        return;
    // A number of 0 still removes one value. The rest moves down in order: 2 values from index 1
    // of 4, 7, 9, 2 leave 4, 2.
    nNumber = std::max(nNumber, 1u);
    std::copy(begin() + nIndex + nNumber, end(), begin() + nIndex);
    nCount -= nNumber;
}

void VertexConnections::Free()
{
    if (!pPool_)
        delete[] pItems_;
    pItems_ = nullptr;
    nCount = 0;
    nCapacity_ = 0;
}

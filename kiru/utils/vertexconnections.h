#pragma once

#include <cstdint>
#include <span>
#include <utility>

namespace Kiru::Utils
{
class BlockAllocator;
}

/// What belongs to one vertex of a mesh: its neighbours, or triples such as a neighbour and two faces. There
/// is one list for each vertex, so it is small, and the lists of a mesh can share an allocator, which must
/// outlive them.
class VertexConnections
{
public:
    VertexConnections() = default;
    explicit VertexConnections(Kiru::Utils::BlockAllocator* pPool) : pPool_(pPool) {}
    VertexConnections(VertexConnections&& other) noexcept { Swap(other); }
    VertexConnections& operator=(VertexConnections&& other) noexcept
    {
        Swap(other);
        return *this;
    }
    ~VertexConnections() { Free(); }

    /// Before anything is added.
    void SetPool(Kiru::Utils::BlockAllocator* pPool) { pPool_ = pPool; }

    /// These three return false, and leave the list as it was, when memory is short.
    bool AddConnection(uint32_t nValue);
    bool AddConnection(uint32_t a, uint32_t b, uint32_t c);
    /// Adds those values of the other list whose bit is set: bit v % 32 of word v / 32.
    bool AddConnections(const VertexConnections& other, std::span<const uint32_t> bits);

    /// Makes room for nCount values, whose contents are undefined. For lists that are counted first, then
    /// emptied with nCount = 0 and filled.
    bool MemoryAlloc();
    /// Removes at least one value; all of them must be in the list.
    void Remove(uint32_t nIndex, uint32_t nNumber);
    void Free();

    uint32_t* begin() { return pItems_; }
    uint32_t* end() { return pItems_ + nCount; }
    const uint32_t* begin() const { return pItems_; }
    const uint32_t* end() const { return pItems_ + nCount; }
    uint32_t GetCapacity() const { return nCapacity_; }

    uint32_t nCount = 0;

private:
    void Swap(VertexConnections& other) noexcept;
    bool Grow(uint64_t nCapacity);

    uint32_t nCapacity_ = 0;
    Kiru::Utils::BlockAllocator* pPool_ = nullptr;
    uint32_t* pItems_ = nullptr;
};

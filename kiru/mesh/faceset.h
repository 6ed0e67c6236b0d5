/*
 * Keeps a short list of face numbers inside the object and moves it to the heap when a ninth face
 * comes. The capacity also tells which member of the union is in use: exactly eight means the
 * array in place, more means the heap pointer. Release, Assign, Take and Grow keep this rule for
 * copies, moves and insertions, and Data relies on it.
 */
#pragma once

#include <algorithm>
#include <cstdint>
#include <memory>
#include <span>
#include <utility>

namespace Kiru::Mesh
{

/// The faces at one vertex, in the order in which they came. Most vertices have six, so eight lie in place.
class FaceSet
{
public:
    FaceSet() = default;
    FaceSet(const FaceSet& other) { Assign(other); }
    FaceSet(FaceSet&& other) noexcept { Take(other); }
    FaceSet& operator=(const FaceSet& other)
    {
        if (this != &other) {
            Release();
            Assign(other);
        }
        return *this;
    }
    FaceSet& operator=(FaceSet&& other) noexcept
    {
        if (this != &other) {
            Release();
            Take(other);
        }
        return *this;
    }
    ~FaceSet() { Release(); }

    const int* begin() const { return Data(); }
    const int* end() const { return Data() + nSize; }
    size_t size() const { return nSize; }
    bool empty() const { return nSize == 0; }
    bool contains(int face) const { return std::find(begin(), end(), face) != end(); }

    /// The caller knows that the face isn't there yet.
    void push_back(int face)
    {
        if (nSize == nCapacity)
            Grow();
        Data()[nSize++] = face;
    }
    void insert(int face)
    {
        if (!contains(face))
            push_back(face);
    }
    // Closes the gap, so the order stays; a face that isn't there changes nothing. A heap array is
    // kept even when few faces are left.
    void erase(int face)
    {
        int* last = Data() + nSize;
        int* found = std::find(Data(), last, face);
        if (found != last) {
            std::copy(found + 1, last, found);
            --nSize;
        }
    }
    template <typename Predicate>
    void erase_if(Predicate isUnwanted)
    {
        nSize = static_cast<uint32_t>(std::remove_if(Data(), Data() + nSize, isUnwanted) - Data());
    }
    void clear() { nSize = 0; }

private:
    static constexpr uint32_t InPlace = 8;

    int* Data() { return nCapacity == InPlace ? aInPlace : pHeap; }
    const int* Data() const { return nCapacity == InPlace ? aInPlace : pHeap; }
    void Release()
    {
        if (nCapacity != InPlace)
            delete[] pHeap;
        nCapacity = InPlace;
        nSize = 0;
    }
    // Needs an empty object with its storage in place, as after Release or at construction; an
    // older heap array would leak.
    void Assign(const FaceSet& other)
    {
        if (other.nSize > InPlace) {
            pHeap = new int[other.nSize];
            nCapacity = other.nSize;
        }
        // Data picks the target by nCapacity, which is why the capacity is set before.
        std::copy(other.begin(), other.end(), Data());
        nSize = other.nSize;
    }
    void Take(FaceSet& other)
    {
        if (other.nCapacity == InPlace) {
            std::copy(other.aInPlace, other.aInPlace + other.nSize, aInPlace);
        } else {
            pHeap = other.pHeap;
            // The other set falls back to its own place, so its destructor doesn't delete the
            // array that moved here.
            nCapacity = std::exchange(other.nCapacity, InPlace);
        }
        nSize = std::exchange(other.nSize, 0);
    }
    void Grow()
    {
        // From 8 to 16, then 32: a heap array never gets the capacity that marks the array in
        // place.
        int* larger = new int[2 * nCapacity];
        std::copy(begin(), end(), larger);
        if (nCapacity != InPlace)
            delete[] pHeap;
        pHeap = larger;
        nCapacity *= 2;
    }

    uint32_t nSize = 0;
    uint32_t nCapacity = InPlace;
    union {
        int aInPlace[InPlace];
        int* pHeap;
    };
};

} // namespace Kiru::Mesh

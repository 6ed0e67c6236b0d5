#pragma once

#include <memory>
#include <utility>
#include <vector>

namespace Kiru::Utils
{

/// Leaves new elements unset, so that the threads that fill an array are the first to touch its memory.
template <typename T>
struct UnsetAllocator : std::allocator<T> {
    template <typename U>
    struct rebind {
        using other = UnsetAllocator<U>;
    };

    template <typename U>
    void construct(U*) noexcept
    {
    }
    template <typename U, typename... Arguments>
    void construct(U* p, Arguments&&... arguments)
    {
        std::construct_at(p, std::forward<Arguments>(arguments)...);
    }
};

template <typename T>
using WorkArray = std::vector<T, UnsetAllocator<T>>;

} // namespace Kiru::Utils

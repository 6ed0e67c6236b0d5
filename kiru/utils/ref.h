#pragma once

#include <atomic>
#include <utility>

namespace Kiru::Utils
{

/// Counts its holders. A new object has the count 1: the reference of its creator, which Ref takes over with
/// Adopt.
class RefCounted
{
public:
    RefCounted(const RefCounted&) = delete;
    RefCounted& operator=(const RefCounted&) = delete;

    void AddRef() { nReferenceCount_.fetch_add(1, std::memory_order_relaxed); }
    /// True for the last holder, who deletes the object then.
    bool Release() { return nReferenceCount_.fetch_sub(1, std::memory_order_acq_rel) == 1; }
    int GetReferenceCount() const { return nReferenceCount_.load(std::memory_order_relaxed); }

protected:
    RefCounted() = default;
    ~RefCounted() = default;

private:
    std::atomic<int> nReferenceCount_{1};
};

/// Holds one reference to a counted object and deletes it with the last one. Reads like a plain pointer.
template <typename T>
class Ref
{
public:
    Ref() = default;
    /// A further reference to an object that somebody holds already.
    Ref(T* p) : p_(p)
    {
        if (p_)
            p_->AddRef();
    }
    Ref(const Ref& other) : Ref(other.p_) {}
    Ref(Ref&& other) noexcept : p_(std::exchange(other.p_, nullptr)) {}
    Ref& operator=(Ref other) noexcept
    {
        std::swap(p_, other.p_);
        return *this;
    }
    ~Ref()
    {
        if (p_ && p_->Release())
            delete p_;
    }

    /// Takes over the creator's reference.
    static Ref Adopt(T* p)
    {
        Ref ref;
        ref.p_ = p;
        return ref;
    }

    T* get() const { return p_; }
    T* operator->() const { return p_; }
    T& operator*() const { return *p_; }
    operator T*() const { return p_; }

private:
    T* p_ = nullptr;
};

/// MakeRef<Thing>(arguments): a new object with one holder.
template <typename T, typename... Arguments>
Ref<T> MakeRef(Arguments&&... arguments)
{
    return Ref<T>::Adopt(new T(std::forward<Arguments>(arguments)...));
}

} // namespace Kiru::Utils

#pragma once

#include <atomic>
#include <memory>
#include <mutex>

namespace Kiru::Utils
{

/// Made by the first who asks for it, from any thread. Copies share it.
template <typename T>
class Kept
{
public:
    template <typename Make>
    const T& Get(const Make& make) const
    {
        std::call_once(state_->made, [&] {
            state_->value = make();
            state_->bMade = true;
        });
        return state_->value;
    }
    /// Null until then.
    const T* Find() const { return state_->bMade ? &state_->value : nullptr; }

private:
    struct State {
        std::once_flag made;
        std::atomic<bool> bMade = false;
        T value;
    };
    std::shared_ptr<State> state_ = std::make_shared<State>();
};

} // namespace Kiru::Utils

#pragma once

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
        std::call_once(state_->made, [&] { state_->value = make(); });
        return state_->value;
    }

private:
    struct State {
        std::once_flag made;
        T value;
    };
    std::shared_ptr<State> state_ = std::make_shared<State>();
};

} // namespace Kiru::Utils

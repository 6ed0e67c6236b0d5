#pragma once

#include <chrono>
#include <cstdint>

namespace Kiru::Utils
{

/// Milliseconds since the system started, to time work with. Wraps after 49.7 days; differences don't mind.
inline uint32_t GetTickCount()
{
    using namespace std::chrono;
    return static_cast<uint32_t>(duration_cast<milliseconds>(steady_clock::now().time_since_epoch()).count());
}

} // namespace Kiru::Utils

#pragma once

#include <cstdint>

namespace Kiru::History
{

/// While the counter is above 0, its holder keeps its change notifications back.
class HistoryUpdateCounter
{
public:
    void BeginUpdate() { ++nCounter_; }
    void EndUpdate()
    {
        if (nCounter_ > 0)
            --nCounter_;
    }
    bool IsUpdating() const { return nCounter_ > 0; }

private:
    uint32_t nCounter_ = 0;
};

} // namespace Kiru::History

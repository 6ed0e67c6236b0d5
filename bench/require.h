#pragma once

#include <benchmark/benchmark.h>

/// Work that failed or did nothing has no figure. After a false the timing must not be paused or resumed.
inline bool Require(benchmark::State& state, bool bHolds, const char* failure)
{
    if (!bHolds)
        state.SkipWithError(failure);
    return bHolds;
}

/*
 * Times the making of wafers for generated jaws with brackets and reports the peak of memory
 * beside the time.
 */
#include "bench/memory.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "kiru/wafer/casewafer.h"
#include "tests/support/fixtures/brackets.h"

#include <benchmark/benchmark.h>

namespace Kiru::Wafer
{
namespace
{

void WafersOfBothJaws(benchmark::State& state)
{
    // Stands before the document is built, so that the peak includes the document as well as the
    // wafers.
    ForgetPeakMemory();
    Geometry::Geometry document{nullptr};
    AddTeeth(document, Fixtures::GeneratedTeeth(static_cast<int>(state.range(0))),
             Fixtures::TeethForm::WholeJaws);
    Fixtures::PutBrackets(document, Fixtures::StandardLibrary, true);
    for (auto _ : state) {
        document.GetWafer().PrepareWaferPoints();
        if (!document.GetWafer().CreateWafers(L"JIGS"))
            state.SkipWithError("No wafers");
    }
    state.counters["peak_MB"] = TakePeakMegabytes();
    // The history is shared by the whole process and would otherwise carry entries over to the
    // next size.
    History::HistoryStack::Instance()->Clear();
}

BENCHMARK(WafersOfBothJaws)
    ->Arg(235'000)
    ->Arg(1'000'000)
    ->Unit(benchmark::kMillisecond)
    ->UseRealTime()
    ->MeasureProcessCPUTime()
    ->Iterations(1);

} // namespace
} // namespace Kiru::Wafer

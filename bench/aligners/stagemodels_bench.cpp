/*
 * Times what is made from a finished plan, namely the merged stage models, their archive and the
 * report, and records how much memory the first two take. CutCase sets up a study in a temporary
 * folder, places the merge cut planes and turns the cut on; the benchmarks then work on its one
 * geometry. Archiving needs the models, so it merges once before its loop. The peak counters
 * depend on the order of calls, as each peak is counted from the last time it was taken or
 * forgotten.
 */
#include "bench/memory.h"
#include "bench/require.h"
#include "kiru/aligners/models/geometryjobmerger.h"
#include "kiru/aligners/models/mergecut.h"
#include "kiru/aligners/models/stagearchive.h"
#include "kiru/aligners/report/alignerspdfgenerator.h"
#include "kiru/geometry/cuts/casesections.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historyset.h"
#include "kiru/studies/study.h"
#include "kiru/utils/log.h"
#include "tests/support/fixtures/teethstudy.h"

#include <QFile>
#include <QTemporaryDir>
#include <benchmark/benchmark.h>

namespace Kiru::Aligners
{
namespace
{

/// The arguments are the triangles of a jaw and the stages.
struct CutCase {
    explicit CutCase(const benchmark::State& state)
    {
        // Comes first, so that peaks of an earlier benchmark in the same process don't count for
        // this one.
        ForgetPeakMemory();
        Utils::LogFilePrefix = folder.filePath("Log").toStdWString();
        Fixtures::MakeTeethStudy(study, Fixtures::GeneratedTeeth(static_cast<int>(state.range(0))),
                                 {.nStages = static_cast<int>(state.range(1))});
        pCase = study.GetGeometry(1);
        pCase->GetSections().PlaceMergeCutPlane(true, {0, 0, 20});
        pCase->GetSections().PlaceMergeCutPlane(false, {0, 0, -20});
        History::HistorySet set;
        // The planes are placed before the cut is switched on. The set is local and is dropped at
        // the end of the constructor.
        SetMergeCut(*pCase, true, set);
    }

    // Can be const although the case is worked on, because pCase points to a geometry that isn't
    // const. An error text that isn't empty marks the benchmark as failed.
    void Merge(benchmark::State& state) const
    {
        Geometry::GeometryJobMerger merger(pCase);
        merger.mergeAllObjects();
        if (!merger.GetError().isEmpty())
            state.SkipWithError(qPrintable(merger.GetError()));
    }

    // Declared before study, so the folder is deleted only after the study has been destroyed.
    QTemporaryDir folder;
    Studies::Study study{false};
    Geometry::Geometry* pCase;
};

void MergeStageModels(benchmark::State& state)
{
    const CutCase planned(state);
    state.counters["case_MB"] = GetMegabytes("VmRSS:");
    for (auto _ : state)
        planned.Merge(state);
    state.counters["peak_MB"] = TakePeakMegabytes();
    // A second merge of the same case, outside the timed loop, shows whether building again needs
    // a different peak than the first time.
    planned.Merge(state);
    state.counters["second_build_MB"] = TakePeakMegabytes();
}

void AlignerArchive(benchmark::State& state)
{
    const CutCase planned(state);
    planned.Merge(state);
    // The result is thrown away on purpose: the call ends the peak of the merge, so that peak_MB
    // covers the archive alone.
    TakePeakMegabytes();
    for (auto _ : state) {
        if (!WriteStageArchive(*planned.pCase, planned.folder.filePath("models.zip").toStdWString(), {},
                               nullptr))
            state.SkipWithError("not written");
    }
    state.counters["peak_MB"] = TakePeakMegabytes();
}

void AlignerReport(benchmark::State& state)
{
    const CutCase planned(state);
    for (auto _ : state) {
        Geometry::AlignersPdfGenerator generator(planned.pCase);
        generator.wsPath = planned.folder.filePath("report.pdf").toStdWString();
        generator.GeneratePDF();
    }
    // The folder is new for each case, so a report found here was written by this benchmark.
    Require(state, QFile::exists(planned.folder.filePath("report.pdf")), "not written");
}

void OnPlans(benchmark::internal::Benchmark* pBenchmark)
{
    pBenchmark->Args({235'000, 20})->Args({235'000, 40})->Args({1'000'000, 20});
    // One pass per plan, so the peak is that of a single run. Processor time is counted for the
    // whole process and so includes worker threads.
    pBenchmark->Iterations(1)->Unit(benchmark::kMillisecond)->UseRealTime()->MeasureProcessCPUTime();
}

BENCHMARK(MergeStageModels)->Apply(OnPlans);
BENCHMARK(AlignerArchive)->Apply(OnPlans);
BENCHMARK(AlignerReport)->Apply(OnPlans);

} // namespace
} // namespace Kiru::Aligners

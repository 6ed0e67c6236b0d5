/*
 * Times saving and opening a study file that holds two geometries. TwoModels builds the study in a
 * temporary folder before the clock starts. Saving repeats on that one study, while opening reads
 * the file saved once beforehand into a new Study each time.
 */
#include "bench/require.h"
#include "kiru/studies/study.h"
#include "kiru/utils/log.h"
#include "tests/support/fixtures/teethstudy.h"

#include <QTemporaryDir>
#include <benchmark/benchmark.h>

namespace Kiru::Studies
{
namespace
{

/// Both scans, and both jaws as teeth and gums, each jaw with so many triangles.
struct TwoModels {
    explicit TwoModels(int64_t nTriangles)
    {
        Utils::LogFilePrefix = folder.filePath("Log").toStdWString();
        Fixtures::MakeTeethStudy(study, Fixtures::GeneratedTeeth(static_cast<int>(nTriangles)),
                                 {.form = Fixtures::TeethForm::SeparateTeethOpenGums});
    }

    // The order of these members matters: path is made from folder, and folder must outlive the
    // study, so it comes first and is destroyed last.
    QTemporaryDir folder;
    const std::wstring path = folder.filePath("case.zev").toStdWString();
    Study study{false};
};

void SaveStudyFile(benchmark::State& state)
{
    TwoModels models(state.range(0));
    for (auto _ : state) {
        if (!Fixtures::SaveStudy(models.study, models.path))
            state.SkipWithError("not saved");
    }
}

void OpenStudyFile(benchmark::State& state)
{
    TwoModels models(state.range(0));
    Fixtures::SaveStudy(models.study, models.path);
    for (auto _ : state) {
        auto pStudy = std::make_unique<Study>(false);
        // A file that opens but lacks one of the two geometries counts as a failure. The break
        // comes before the clock is touched again.
        if (!Require(state, Fixtures::OpenStudy(*pStudy, models.path) && pStudy->GetGeometryCount() == 2,
                     "not read"))
            break;
        // Freeing the opened study isn't part of opening, so it is done with the clock stopped.
        state.PauseTiming();
        pStudy.reset();
        state.ResumeTiming();
    }
}

// Next to wall time, this reports the CPU time of the whole process, worker threads included.
BENCHMARK(SaveStudyFile)
    ->Arg(235'000)
    ->Arg(1'000'000)
    ->Unit(benchmark::kMillisecond)
    ->UseRealTime()
    ->MeasureProcessCPUTime();
BENCHMARK(OpenStudyFile)
    ->Arg(235'000)
    ->Arg(1'000'000)
    ->Unit(benchmark::kMillisecond)
    ->UseRealTime()
    ->MeasureProcessCPUTime();

} // namespace
} // namespace Kiru::Studies

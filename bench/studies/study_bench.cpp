/*
 * Times loading, saving, auto-saving and reopening a case with two generated jaws. CaseFiles
 * writes the scans to a temporary folder and loads them into a Study, which then saves to or reads
 * from that same folder. The history stack is a singleton shared by all these benchmarks, so it is
 * cleared between loads and at the end of each benchmark.
 */
#include "bench/require.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "kiru/studies/study.h"
#include "kiru/utils/log.h"
#include "tests/support/fixtures/surfaces.h"

#include <QByteArray>
#include <QTemporaryDir>
#include <benchmark/benchmark.h>

namespace Kiru::Studies
{
namespace
{

/// The files of a case whose two jaws have this many triangles each.
class CaseFiles
{
public:
    explicit CaseFiles(int64_t nTriangles)
    {
        // Set before any other work, so that logs go to the temporary folder too. The folder
        // exists by now, since members are built before this body runs.
        Utils::LogFilePrefix = GetPath("Log");
        Fixtures::WriteStl(Fixtures::JawScan(static_cast<int>(nTriangles), true), GetPath("upper.stl"));
        Fixtures::WriteStl(Fixtures::JawScan(static_cast<int>(nTriangles), false), GetPath("lower.stl"));
    }
    // The history outlives the benchmark, and the next one would start with its entries. CaseFiles
    // is declared before the Study, so this runs after the Study is gone and just before the
    // folder is deleted.
    ~CaseFiles() { History::HistoryStack::Instance()->Clear(); }

    std::wstring GetPath(const char* name) const { return folder_.filePath(name).toStdWString(); }

    bool LoadScans(Study& study) const
    {
        study.SetMaxillaFileToLoad(GetPath("upper.stl"), {}, nullptr);
        const bool bUpper = study.Load(nullptr, false, false);
        study.SetMandibleFileToLoad(GetPath("lower.stl"), {}, nullptr);
        // The second load stands on the left of &&, so it runs even if the upper jaw wasn't read.
        return study.Load(nullptr, false, false) && bUpper;
    }

private:
    QTemporaryDir folder_;
};

void LoadScans(benchmark::State& state)
{
    const CaseFiles files(state.range(0));
    for (auto _ : state) {
        Study study(false);
        Require(state, files.LoadScans(study), "not read");
        // Without this the entries would pile up from one iteration to the next.
        History::HistoryStack::Instance()->Clear();
    }
}

/// With bases, the file keeps the jaws as they were before, too.
void SaveCase(benchmark::State& state, bool bWithBases)
{
    const CaseFiles files(state.range(0));
    Study study(false);
    files.LoadScans(study);
    if (bWithBases)
        study.GetCurrentGeometry()->vRefObjects = study.GetCurrentGeometry()->vObjects;
    // The path is set once, so each Save writes to the same file again.
    study.SetModelFilePath(files.GetPath("case.qz7"), nullptr, true);
    for (auto _ : state)
        if (!study.Save())
            state.SkipWithError("not saved");
}

/// The user waits for it at each step.
void PackAutoSave(benchmark::State& state)
{
    const CaseFiles files(state.range(0));
    Study study(false);
    files.LoadScans(study);
    study.GetCurrentGeometry()->vRefObjects = study.GetCurrentGeometry()->vObjects;
    for (auto _ : state) {
        // A new array each time, so that no iteration profits from memory the one before has
        // allocated.
        QByteArray file;
        Require(state, study.PackAutoSave(file), "not packed");
    }
}

void ReopenCase(benchmark::State& state)
{
    const CaseFiles files(state.range(0));
    Study study(false);
    files.LoadScans(study);
    study.SetModelFilePath(files.GetPath("case.qz7"), nullptr, true);
    study.Save();
    // The same Study opens the file over and over, so each iteration starts with a case already
    // loaded.
    for (auto _ : state)
        if (!study.LoadKIRUFile(files.GetPath("case.qz7"), nullptr))
            state.SkipWithError("not read");
}

BENCHMARK(LoadScans)->Arg(200'000)->Arg(1'000'000)->Unit(benchmark::kMillisecond)->UseRealTime();
// The capture fixes bWithBases and adds its label to the name, as in SaveCase/Scans/200000.
BENCHMARK_CAPTURE(SaveCase, Scans, false)
    ->Arg(200'000)
    ->Arg(250'000)
    ->Arg(1'000'000)
    ->Unit(benchmark::kMillisecond)
    ->UseRealTime();
BENCHMARK_CAPTURE(SaveCase, WithBases, true)->Arg(1'000'000)->Unit(benchmark::kMillisecond)->UseRealTime();
BENCHMARK(PackAutoSave)->Arg(1'000'000)->Unit(benchmark::kMillisecond)->UseRealTime();
BENCHMARK(ReopenCase)->Arg(200'000)->Arg(1'000'000)->Unit(benchmark::kMillisecond)->UseRealTime();

} // namespace
} // namespace Kiru::Studies

/*
 * Times the planning of aligner stages for crowded teeth: the search for the stages, the distances
 * between teeth, and the edit of one molar with its tables. CrowdedCase builds the document and
 * its first steps before the timed loop, and the benchmarks then call the aligners of that
 * document again and again. The history stack is shared by the whole process, so the case empties
 * it when it goes. The functions at the end pair sizes with stage counts, which reach the case
 * through state.range.
 */
#include "kiru/aligners/casealigners.h"
#include "kiru/components/aligners/alignerwidget.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "tests/support/fixtures/teethstudy.h"

#include <QCoreApplication>
#include <benchmark/benchmark.h>

namespace Kiru::Aligners
{
namespace
{

/// Every tooth moves 4 mm inwards, which crowds the front. The arguments are the triangles of a jaw and the
/// stages. Real teeth touch in more places than generated ones.
struct CrowdedCase {
    // The 4 mm are shared out over the stages: 40 stages give a limit of 0.1 mm, 20 stages give
    // 0.2 mm.
    CrowdedCase(benchmark::State& state, bool bReal) : fLimit(4.0f / static_cast<float>(state.range(1)))
    {
        const Fixtures::Dentition teeth =
            bReal ? Fixtures::RealTeeth() : Fixtures::GeneratedTeeth(static_cast<int>(state.range(0)));
        if (teeth.IsEmpty()) {
            // After this error the range loop over state makes no pass, so the loop bodies never
            // look for teeth in the empty document.
            state.SkipWithError("the sample scans aren't there");
            return;
        }
        Fixtures::AddTeeth(document, teeth, Fixtures::TeethForm::SeparateTeethOpenGums);
        document.CreateDefaultPositions();
        for (const Fixtures::LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
            for (const Fixtures::ToothPoints& tooth : Fixtures::GetToothPoints(*pJaw)) {
                const Math::Vector way = tooth.outward * -4;
                document.GetToothObjectByNumber(tooth.nNumber)
                    ->parameters.matrix.Translate(way.x, way.y, way.z);
            }
        }
        // Has to follow the shift, so that the steps are planned for teeth that already stand
        // crowded.
        aligners.CreateSteps(fLimit, 2, 0.2f);
    }
    ~CrowdedCase() { History::HistoryStack::Instance()->Clear(); }

    Geometry::Geometry document{nullptr};
    // Refers into document, which therefore has to be declared before it.
    CaseAligners& aligners = document.GetAligners();
    float fLimit;
};

void AlignerStageSearch(benchmark::State& state)
{
    CrowdedCase crowded(state, false);
    for (auto _ : state)
        crowded.aligners.CreateAlignerStages(BothJaws, crowded.fLimit, 2);
}

void AlignerAllDistances(benchmark::State& state, bool bReal)
{
    CrowdedCase crowded(state, bReal);
    for (auto _ : state)
        crowded.aligners.CalculateToothDistances();
}

/// All stages of a molar change, and the table is filled and painted anew.
void AlignerCellEdit(benchmark::State& state, bool bReal)
{
    CrowdedCase crowded(state, bReal);
    Components::AlignerWidget tables([&crowded] { return &crowded.document; }, nullptr);
    tables.resize(1000, 300);
    tables.show();
    // Handles the events of the first showing now, so that they don't fall into the timed loop.
    QCoreApplication::processEvents();
    const std::vector<float> loads(static_cast<size_t>(state.range(1)) + 2, 0.9f);
    for (auto _ : state) {
        if (!crowded.aligners.StretchToothSteps(crowded.document.GetToothObjectByNumber(16), 1, loads))
            state.SkipWithError("refused");
        tables.RebuildTables();
        // repaint() paints at once; update() would only ask for it and leave the painting outside
        // the measured time.
        tables.repaint();
    }
}

void OnRealJaws(benchmark::internal::Benchmark* pBenchmark)
{
    // RealTeeth takes no size, so for the real jaws 235000 is only a label, while 40 still sets
    // the limit.
    pBenchmark->Args({235000, 40})->Iterations(1)->UseRealTime()->MeasureProcessCPUTime();
    pBenchmark->Unit(benchmark::kMillisecond);
}

void OnBothSizes(benchmark::internal::Benchmark* pBenchmark)
{
    pBenchmark->Apply(OnRealJaws)->Args({1000000, 20});
}

BENCHMARK(AlignerStageSearch)->Apply(OnBothSizes);
BENCHMARK_CAPTURE(AlignerAllDistances, generated, false)->Apply(OnBothSizes);
BENCHMARK_CAPTURE(AlignerAllDistances, real, true)->Apply(OnRealJaws);
BENCHMARK_CAPTURE(AlignerCellEdit, generated, false)->Apply(OnBothSizes);
BENCHMARK_CAPTURE(AlignerCellEdit, real, true)->Apply(OnRealJaws);

} // namespace
} // namespace Kiru::Aligners

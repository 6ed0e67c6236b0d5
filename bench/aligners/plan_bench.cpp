#include "kiru/aligners/casealigners.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "tests/support/fixtures/teethstudy.h"

#include <benchmark/benchmark.h>

namespace Kiru::Aligners
{
namespace
{

/// Every tooth moves 4 mm inwards, which crowds the front. The arguments are the triangles of a jaw and the
/// stages.
struct CrowdedCase {
    explicit CrowdedCase(const benchmark::State& state) : fLimit(4.0f / static_cast<float>(state.range(1)))
    {
        const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth(static_cast<int>(state.range(0)));
        Fixtures::AddTeeth(document, teeth, Fixtures::TeethForm::SeparateTeethOpenGums);
        document.CreateDefaultPositions();
        for (const Fixtures::LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
            for (const Fixtures::ToothPoints& tooth : Fixtures::GetToothPoints(*pJaw)) {
                const Math::Vector way = tooth.outward * -4;
                document.GetToothObjectByNumber(tooth.nNumber)
                    ->parameters.matrix.Translate(way.x, way.y, way.z);
            }
        }
        aligners.CreateSteps(fLimit, 2, 0.2f);
    }
    ~CrowdedCase() { History::HistoryStack::Instance()->Clear(); }

    Geometry::Geometry document{nullptr};
    CaseAligners& aligners = document.GetAligners();
    float fLimit;
};

void AlignerStageSearch(benchmark::State& state)
{
    CrowdedCase crowded(state);
    for (auto _ : state)
        crowded.aligners.CreateAlignerStages(BothJaws, crowded.fLimit, 2);
}

void AlignerAllDistances(benchmark::State& state)
{
    CrowdedCase crowded(state);
    for (auto _ : state)
        crowded.aligners.CalculateToothDistances();
}

void AlignerCellEdit(benchmark::State& state)
{
    CrowdedCase crowded(state);
    const std::vector<float> loads(static_cast<size_t>(state.range(1)) + 2, 0.9f);
    for (auto _ : state)
        crowded.aligners.StretchToothSteps(crowded.document.GetToothObjectByNumber(16), 1, loads);
}

void UseCases(benchmark::internal::Benchmark* pBenchmark)
{
    pBenchmark->Args({235000, 40})
        ->Args({1000000, 20})
        ->Iterations(1)
        ->UseRealTime()
        ->Unit(benchmark::kMillisecond);
}

BENCHMARK(AlignerStageSearch)->Apply(UseCases);
BENCHMARK(AlignerAllDistances)->Apply(UseCases);
BENCHMARK(AlignerCellEdit)->Apply(UseCases);

} // namespace
} // namespace Kiru::Aligners

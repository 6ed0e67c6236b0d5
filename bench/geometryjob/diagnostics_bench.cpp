/*
 * Times what a user waits for with two jaws in their bite: distances between them, a move followed
 * by new distances, a base, the search for the best bite and collisions between teeth. Each
 * benchmark builds its own Case before its loop and checks that there was a real result. Jobs that
 * enter the history are undone in each round.
 */
#include "bench/require.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/occlusion/bestocclusion.h"
#include "kiru/geometryjob/geometryjobholder.h"
#include "kiru/history/historystack.h"
#include "tests/support/fixtures/teeth.h"

#include <benchmark/benchmark.h>

namespace Kiru::Geometry
{
namespace
{

/// Two jaws in their bite.
struct Case {
    explicit Case(const benchmark::State& state, Fixtures::TeethForm form = Fixtures::TeethForm::WholeJaws)
    {
        AddTeethObjects(document, Fixtures::GeneratedTeeth(static_cast<int>(state.range(0))), form);
    }
    // The history outlives this case as a single instance. It is emptied before the document goes,
    // since the body of a destructor runs before the members are destroyed.
    ~Case() { History::HistoryStack::Instance()->Clear(); }

    Geometry document{nullptr};
};

void ShowOcclusionTab(benchmark::State& state)
{
    Case jaws(state);
    for (auto _ : state)
        jaws.document.CalculateOcclusion(true);
    Require(state, jaws.document.HasOcclusionDistance(), "no distance");
}

void ApplyWithOcclusion(benchmark::State& state)
{
    Case jaws(state);
    Math::Matrix move;
    // Small enough that the jaws stay in their bite: even 100 such moves added up come to only
    // 0.1.
    move.Translate(0, 0, -0.001f);
    for (auto _ : state) {
        jaws.document.ApplyTransform(false, true, move);
        jaws.document.CalculateOcclusion(true);
    }
    Require(state, jaws.document.HasOcclusionDistance(), "no distance");
}

void AddBase(benchmark::State& state)
{
    Case jaws(state);
    // Needed by the job but not part of it, so done once ahead of the loop.
    jaws.document.GetHolder().CalculaterHolderClipPlanes();
    for (auto _ : state) {
        GeometryJobHolder job(&jaws.document, HolderSteps::All());
        job.Run(nullptr, L"");
        if (!Require(state, job.IsSucceeded(), "no solid"))
            break;
        state.PauseTiming();
        History::HistoryStack::Instance()->Undo();
        History::HistoryStack::Instance()->Clear();
        state.ResumeTiming();
    }
}

void BestOcclusionOf125(benchmark::State& state)
{
    Case jaws(state);
    OcclusionSearchParameters search;
    // Five steps along each of three axes give the 125 places of the name, 5 x 5 x 5.
    search.translation = {true, {true, true, true}, 5, 0.1f};
    search.nTargetId = GeometryObjectTypes::GetLowerJawModelType();
    for (auto _ : state) {
        Require(state, FindBestOcclusion(jaws.document, search).has_value(), "no target");
        // Undone on the clock here, so its time is part of the result.
        History::HistoryStack::Instance()->Undo();
    }
}

void CollisionsOf28Teeth(benchmark::State& state)
{
    Case jaws(state, Fixtures::TeethForm::SeparateTeethOpenGums);
    for (GeometryObject* pObject : jaws.document.vObjects) {
        // Lowers the upper teeth into the lower ones; the check after the loop makes sure that
        // they do meet.
        if (pObject->IsTooth() && pObject->IsUpperJawObject())
            pObject->parameters.matrix.Translate(0, 0, -2);
    }
    for (auto _ : state)
        jaws.document.UpdateCollisions();
    Require(state, jaws.document.nCollisionTriangles > 0, "nothing collides");
    state.counters["hit"] = jaws.document.nCollisionTriangles;
}

void OnJaws(benchmark::internal::Benchmark* pBenchmark)
{
    // Processor time is summed over all threads of the process, beside the wall clock, so the two
    // together show how well the work is spread.
    pBenchmark->Arg(235'000)
        ->Arg(1'000'000)
        ->Unit(benchmark::kMillisecond)
        ->MeasureProcessCPUTime()
        ->UseRealTime();
}

BENCHMARK(ShowOcclusionTab)->Apply(OnJaws);
BENCHMARK(ApplyWithOcclusion)->Apply(OnJaws);
BENCHMARK(AddBase)->Apply(OnJaws);
BENCHMARK(BestOcclusionOf125)->Apply(OnJaws);
BENCHMARK(CollisionsOf28Teeth)->Apply(OnJaws);

} // namespace
} // namespace Kiru::Geometry

/*
 * Times whole jobs that cut, hollow and drill the model of a lower jaw, from the job's constructor
 * to its result in the document. RunJobs sets up one document and model for all rounds; the job
 * type and its constructor arguments come from the small functions below it. After each round the
 * change is undone with the clock stopped, so that the next job meets the same model.
 */
#include "bench/geometry/objects.h"
#include "bench/require.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometryjob/geometryjobholes.h"
#include "kiru/geometryjob/geometryjobhollow.h"
#include "kiru/geometryjob/geometryjobplanecut.h"
#include "kiru/history/historystack.h"

#include <benchmark/benchmark.h>

namespace Kiru::Geometry
{
namespace
{

/// On the model of a lower jaw with this many triangles. Undoing the job isn't measured.
template <typename Job, typename... Arguments>
void RunJobs(benchmark::State& state, Arguments... arguments)
{
    Geometry document(nullptr);
    const GeometryObjectRef pModel = MakeObject(Fixtures::JawModel(static_cast<int>(state.range(0)), false));
    pModel->SetType(GeometryObjectTypes::GetLowerJawModelType());
    // The shift below brings the largest y to 25 and the lowest z to -12: a box with ptMax.y 30
    // and ptMin.z -10 is moved by -5 and -2.
    const Math::BoundingBox& box = pModel->boundBox;
    // The planes cut off the back teeth and a slice of the base.
    pModel->parameters.matrix.Translate(0, 25 - box.ptMax.y, -12 - box.ptMin.z);
    // Three points in a row across the jaw, 12 apart, in the coordinates of the box and so without
    // the shift above.
    for (const float x : {-12.0f, 0.0f, 12.0f})
        pModel->parameters.secondPoints.push_back({{x, box.ptMin.y + 20, box.ptMin.z}});
    document.AddObject(pModel);
    auto* pHistory = History::HistoryStack::Instance();
    for (auto _ : state) {
        Job job(&document, arguments...);
        job.Run(nullptr, L"");
        // A job that worked puts another object in the place of the model, so the pointers have to
        // differ.
        if (!Require(state, job.IsSucceeded() && document.vObjects.front() != pModel,
                     "The model is as it was"))
            break;
        state.PauseTiming();
        pHistory->Undo();
        // The history is one for the whole process; emptied here, it doesn't grow with the number
        // of rounds.
        pHistory->Clear();
        state.ResumeTiming();
    }
}

void CutByPlane(benchmark::State& state)
{
    RunJobs<GeometryJobPlaneCut>(state, true, false, false);
}
void CutByTwoPlanes(benchmark::State& state)
{
    RunJobs<GeometryJobPlaneCut>(state, true, false, true);
}
void Hollow(benchmark::State& state)
{
    RunJobs<GeometryJobHollow>(state);
}
void DrillThreeHoles(benchmark::State& state)
{
    RunJobs<GeometryJobHoles>(state);
}

BENCHMARK(CutByPlane)->Arg(200000)->Arg(1000000)->Unit(benchmark::kMillisecond)->UseRealTime();
BENCHMARK(CutByTwoPlanes)->Arg(200000)->Arg(1000000)->Unit(benchmark::kMillisecond)->UseRealTime();
BENCHMARK(Hollow)->Arg(200000)->Arg(1000000)->Unit(benchmark::kMillisecond)->UseRealTime();
BENCHMARK(DrillThreeHoles)->Arg(200000)->Arg(1000000)->Unit(benchmark::kMillisecond)->UseRealTime();

} // namespace
} // namespace Kiru::Geometry

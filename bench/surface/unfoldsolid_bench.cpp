/*
 * Times the repair of a jaw that passes through itself, and the mere search for folds in one
 * without the added lump. The repair changes its arrays, so they are copied afresh with the clock
 * stopped; the search runs on the object's own.
 */
#include "bench/geometry/objects.h"
#include "bench/require.h"
#include "kiru/surface/repair/unfoldsolid.h"

#include <benchmark/benchmark.h>

using namespace Kiru;

namespace
{

/// A jaw with a lump in its wall that passes through it.
void UnfoldJaw(benchmark::State& state)
{
    // The sphere gets 2000 at both sizes, so only the jaw grows with the argument.
    const Geometry::GeometryObjectRef pJaw =
        MakeObject(Join(Fixtures::JawModel(static_cast<int>(state.range(0)), false),
                        Fixtures::Sphere({27.6f, -24.4f, -13.5f}, 2, 2000)));
    for (auto _ : state) {
        state.PauseTiming();
        std::vector<Geometry::Vertex> vertices = pJaw->vecVertices;
        std::vector<Geometry::Face> faces = pJaw->vecFaces;
        state.ResumeTiming();
        Require(state, UnfoldSolid(vertices, faces), "nothing was unfolded");
    }
}
BENCHMARK(UnfoldJaw)->Arg(200000)->Arg(1000000)->Unit(benchmark::kMillisecond)->UseRealTime();

void FindFoldsOfJaw(benchmark::State& state)
{
    const Geometry::GeometryObjectRef pJaw =
        MakeObject(Fixtures::JawModel(static_cast<int>(state.range(0)), false));
    for (auto _ : state)
        benchmark::DoNotOptimize(Geometry::FindFolds(pJaw->vecVertices, pJaw->vecFaces));
}
BENCHMARK(FindFoldsOfJaw)->Arg(200000)->Arg(1000000)->Unit(benchmark::kMillisecond)->UseRealTime();

} // namespace

/*
 * Times hollowing a generated jaw model held as a Mesh, with a thickness of 2.
 */
#include "kiru/mesh/build/generatehollow.h"
#include "kiru/mesh/heightmaps.h"
#include "tests/support/fixtures/surfaces.h"

#include <benchmark/benchmark.h>

using namespace Kiru;

namespace
{

void GenerateHollow(benchmark::State& state)
{
    const Mesh::Mesh model = Fixtures::ToMesh(Fixtures::JawModel(static_cast<int>(state.range(0)), false));
    for (auto _ : state) {
        // Hollowing changes the mesh, so each iteration gets its own copy. Copying and reserving
        // happen while the clock is stopped.
        state.PauseTiming();
        Mesh::Mesh mesh = model;
        // As a case builds its meshes, with room to grow.
        mesh.Reserve(model.GetVertexCount() + 200000, model.GetFaceCount() + 200000);
        state.ResumeTiming();
        Mesh::GenerateHollow(mesh, 2);
    }
}
BENCHMARK(GenerateHollow)->Arg(200000)->Arg(1000000)->Unit(benchmark::kMillisecond)->UseRealTime();

} // namespace

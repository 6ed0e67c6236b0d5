/*
 * Times the steps that turn scans into printable models, base and hollow, and the occlusion
 * between two jaws. The base works on a Mesh and uses RunOnCopies. The hollow works on separate
 * vertex and face arrays, so RunHollow does the same job for those. The occlusion runs again and
 * again on one pair of jaws built ahead of the loop.
 */
#include "bench/mesh/runoncopies.h"
#include "kiru/mesh/calculateocclusion.h"
#include "kiru/mesh/shaping/generatebase.h"
#include "kiru/surface/generatehollow.h"
#include "tests/support/fixtures/outlines.h"
#include "tests/support/fixtures/surfaces.h"

#include <benchmark/benchmark.h>

using namespace Kiru;

namespace
{

void GenerateBase(benchmark::State& state)
{
    const Mesh::Mesh scan = Fixtures::ToMesh(Fixtures::JawScan(static_cast<int>(state.range(0)), false));
    const Math::GenericPlane<float> plane({0, 0, -16}, {0, 0, 1});
    RunOnCopies(state, scan, [&](Mesh::Mesh& mesh) { Mesh::GenerateBase(mesh, false, 40, plane); });
}
BENCHMARK(GenerateBase)->Arg(200000)->Arg(1000000)->Unit(benchmark::kMillisecond)->UseRealTime();

// GenerateHollow writes into the arrays it is given, so every iteration needs a new copy, made
// while the clock is stopped. On failure it returns at once, with no further pausing or resuming.
void RunHollow(benchmark::State& state, const Fixtures::Surface& model, float fThickness)
{
    const Geometry::MeshArrays original = Fixtures::ToArrays(model);
    for (auto _ : state) {
        state.PauseTiming();
        Geometry::MeshArrays copy = original;
        state.ResumeTiming();
        if (!Require(state, Geometry::GenerateHollow(copy.vertices, copy.faces, fThickness), "Failed"))
            return;
    }
}

void GenerateHollow(benchmark::State& state)
{
    RunHollow(state, Fixtures::JawModel(static_cast<int>(state.range(0)), false), 2);
}
BENCHMARK(GenerateHollow)->Arg(200000)->Arg(1000000)->Unit(benchmark::kMillisecond)->UseRealTime();

/// Five times the size gives as many grid points as a grid of 0.2 mm would.
void GenerateFineHollow(benchmark::State& state)
{
    Fixtures::Surface jaw = Fixtures::JawModel(static_cast<int>(state.range(0)), false);
    for (Math::Point& p : jaw.points)
        p = p * 5.0f;
    // The wall is scaled like the jaw, 2 * 5 = 10, so it keeps its proportion to the model.
    RunHollow(state, jaw, 10);
}
BENCHMARK(GenerateFineHollow)->Arg(200000)->Arg(1000000)->Unit(benchmark::kMillisecond)->UseRealTime();

/// Without a graphics card; the triangles are shared by both jaws.
void CalculateOcclusion(benchmark::State& state)
{
    // The argument counts both jaws together: 200,000 gives 100,000 for each.
    const int triangles = static_cast<int>(state.range(0)) / 2;
    Mesh::Mesh upper = Fixtures::ToMesh(Fixtures::JawScan(triangles, true));
    Mesh::Mesh lower = Fixtures::ToMesh(Fixtures::JawScan(triangles, false));
    for (auto _ : state)
        Mesh::CalculateOcclusionOnGroup({upper}, {lower});
}
BENCHMARK(CalculateOcclusion)->Arg(200000)->Arg(1000000)->Unit(benchmark::kMillisecond)->UseRealTime();

} // namespace

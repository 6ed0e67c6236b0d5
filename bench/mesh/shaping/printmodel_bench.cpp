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

void GenerateHollow(benchmark::State& state)
{
    const auto model = Fixtures::ToArrays(Fixtures::JawModel(static_cast<int>(state.range(0)), false));
    RunOnCopies(state, model, [](Geometry::MeshArrays& arrays) {
        return Geometry::GenerateHollow(arrays.vertices, arrays.faces, 2);
    });
}
BENCHMARK(GenerateHollow)->Arg(200000)->Arg(1000000)->Unit(benchmark::kMillisecond)->UseRealTime();

/// Five times the size gives as many grid points as a grid of 0.2 mm would.
void GenerateFineHollow(benchmark::State& state)
{
    Fixtures::Surface jaw = Fixtures::JawModel(static_cast<int>(state.range(0)), false);
    for (Mesh::Point& p : jaw.points)
        p = p * 5.0f;
    const auto model = Fixtures::ToArrays(jaw);
    RunOnCopies(state, model, [](Geometry::MeshArrays& arrays) {
        return Geometry::GenerateHollow(arrays.vertices, arrays.faces, 10);
    });
}
BENCHMARK(GenerateFineHollow)->Arg(200000)->Arg(1000000)->Unit(benchmark::kMillisecond)->UseRealTime();

/// Without a graphics card; the triangles are shared by both jaws.
void CalculateOcclusion(benchmark::State& state)
{
    const int triangles = static_cast<int>(state.range(0)) / 2;
    Mesh::Mesh upper = Fixtures::ToMesh(Fixtures::JawScan(triangles, true));
    Mesh::Mesh lower = Fixtures::ToMesh(Fixtures::JawScan(triangles, false));
    for (auto _ : state)
        Mesh::CalculateOcclusionOnGroup({upper}, {lower});
}
BENCHMARK(CalculateOcclusion)->Arg(200000)->Arg(1000000)->Unit(benchmark::kMillisecond)->UseRealTime();

} // namespace

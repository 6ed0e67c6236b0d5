/*
 * Times hole filling, border smoothing, scale estimation and extrusion on generated jaws. Four of
 * the five change the mesh and run through RunOnCopies; the estimate leaves it alone and repeats
 * on a single one. Where the operation returns whether it worked, a false ends the benchmark with
 * an error.
 */
#include "bench/mesh/runoncopies.h"
#include "kiru/mesh/shaping/estimatebasescale.h"
#include "kiru/mesh/shaping/fillallholes.h"
#include "kiru/mesh/shaping/intraoralextrude.h"
#include "kiru/mesh/shaping/smoothborderedges.h"
#include "tests/support/fixtures/surfaces.h"

#include <QtGlobal>
#include <benchmark/benchmark.h>

#include <cmath>

using namespace Kiru;

namespace
{

Mesh::Mesh MakeScan(const benchmark::State& state)
{
    return Fixtures::ToMesh(Fixtures::JawScan(static_cast<int>(state.range(0)), false));
}

void FillTwelveSmallHoles(benchmark::State& state)
{
    Mesh::Mesh mesh = Fixtures::ToMesh(Fixtures::JawModel(static_cast<int>(state.range(0)), false));
    for (int hole = 0; hole < 12; ++hole) {
        // Takes the vertex in the middle of each of twelve equal stretches of the index range:
        // with 100,000 vertices, 4166, then 12,500, and at last 95,833. The position is copied,
        // because the centre vertex lies within its own radius and is removed as well.
        const Mesh::Point centre = mesh.GetVertexPosition((2 * hole + 1) * mesh.GetVertexCount() / 24);
        for (int v = 0; v < mesh.GetVertexCount(); ++v) {
            if (mesh.GetVertexPosition(v).Distance(centre) < 0.7f)
                mesh.RemoveVertex(v);
        }
    }
    // Done once before timing, so that the copies don't carry vertices left without faces.
    mesh.RemoveUnusedVertices();
    RunOnCopies(state, mesh, Mesh::FillAllHoles);
}

void CapOpenBorder(benchmark::State& state)
{
    RunOnCopies(state, MakeScan(state), Mesh::FillAllHoles);
}

void SmoothBorderEdges(benchmark::State& state)
{
    RunOnCopies(state, MakeScan(state), [](Mesh::Mesh& mesh) { Mesh::SmoothBorderEdges(mesh, 5); });
}

void EstimateBaseScale(benchmark::State& state)
{
    const Mesh::Mesh mesh = MakeScan(state);
    // The mesh is const and stays as it is, so no fresh copy is needed here.
    for (auto _ : state)
        benchmark::DoNotOptimize(Mesh::EstimateBaseScale(mesh, false));
}

void IntraoralExtrude(benchmark::State& state)
{
    RunOnCopies(state, MakeScan(state), [](Mesh::Mesh& mesh) {
        // The result is passed on, so that RunOnCopies can tell a failed extrusion from a fast
        // one.
        return Mesh::IntraoralExtrude(mesh, false, {-31, 0, -10}, {31, 0, -10}, {0, -50, 0}, 20, true, 15,
                                      true, true, 25);
    });
}

#define ON_SCANS(name)                                                                                       \
    BENCHMARK(name)->Arg(200'000)->Arg(1'000'000)->Unit(benchmark::kMillisecond)->UseRealTime()
ON_SCANS(FillTwelveSmallHoles);
ON_SCANS(CapOpenBorder);
ON_SCANS(SmoothBorderEdges);
ON_SCANS(EstimateBaseScale);
ON_SCANS(IntraoralExtrude);

} // namespace

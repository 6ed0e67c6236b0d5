/*
 * Times the check of two finished jaws, from finding the relief through recording the scan to
 * LookAtModel. The generated surfaces are first copied into plain vertex and face arrays, untimed.
 * The loop then gives each jaw its own block, so that they can be worked on in parallel.
 */
#include "kiru/surface/crowns.h"
#include "kiru/surface/lastlook.h"
#include "kiru/utils/parallel.h"
#include "tests/support/fixtures/teeth.h"

#include <benchmark/benchmark.h>

#include <array>

using namespace Kiru;

namespace
{

/// Both jaws at once, each with so many triangles, as before an export.
void LookAtTwoModels(benchmark::State& state)
{
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth(static_cast<int>(state.range(0)));
    std::array<Geometry::MeshArrays, 2> jaws;
    for (const bool bUpper : {true, false}) {
        const Fixtures::Surface& surface = (bUpper ? teeth.upper : teeth.lower).surface;
        // The bool serves as index: the lower jaw goes to 0, the upper to 1. The loop below relies
        // on it.
        for (const Math::Point& p : surface.points)
            jaws[bUpper].vertices.emplace_back(p);
        for (const auto& [a, b, c] : surface.faces)
            jaws[bUpper].faces.push_back({{uint32_t(a), uint32_t(b), uint32_t(c)}, {}});
    }
    for (auto _ : state) {
        Utils::ForBlocks(2, 1, [&](size_t i, size_t) {
            const auto& [vertices, faces] = jaws[i];
            // The direction follows from the index: (0, 0, 1) for the upper jaw at 1, (0, 0, -1)
            // for the lower at 0.
            benchmark::DoNotOptimize(Geometry::LookAtModel(
                Geometry::RecordScan(Geometry::FindRelief(vertices, faces), {0, 0, i > 0 ? 1.0f : -1.0f}),
                vertices, faces));
        });
    }
}
BENCHMARK(LookAtTwoModels)->Arg(235000)->Arg(1000000)->Unit(benchmark::kMillisecond)->UseRealTime();

} // namespace

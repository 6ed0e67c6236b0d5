/*
 * Times the distances between two jaw scans, alone or with the colours that show them. The upper
 * jaw is added first, and the check at the end relies on that when it looks at the front object.
 */
#include "bench/geometry/objects.h"
#include "bench/require.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometryjob/occlusionjob.h"

#include <benchmark/benchmark.h>

#include <algorithm>

namespace Kiru::Geometry
{
namespace
{

/// Two jaws in their bite, measured and perhaps coloured.
void OcclusionOfJaws(benchmark::State& state, bool bColours)
{
    Geometry document(nullptr);
    for (const bool bUpper : {true, false}) {
        const auto pScan = MakeObject(Fixtures::JawScan(static_cast<int>(state.range(0)), bUpper));
        pScan->SetType(bUpper ? 0 : 0x10000);
        // Brings the jaws closer by 2 in all, so that there is contact to measure.
        pScan->parameters.matrix.Translate(0, 0, bUpper ? -1 : 1);
        document.AddObject(pScan);
    }
    for (auto _ : state) {
        OcclusionJob(&document).DoThreadJob();
        if (bColours)
            document.StartOcclusionColorsUpdate();
    }
    // Grey has equal parts of red and blue, so a difference between them means a colour was set.
    // One such vertex is enough, and without colours the vertices aren't looked at.
    const auto isColoured = [](const Vertex& vertex) { return vertex.colour.r != vertex.colour.b; };
    Require(state, !bColours || std::ranges::any_of(document.vObjects.front()->vecVertices, isColoured),
            "The jaws don't meet");
}

BENCHMARK_CAPTURE(OcclusionOfJaws, distances, false)
    ->Arg(235'000)
    ->Arg(1'000'000)
    ->Unit(benchmark::kMillisecond)
    ->UseRealTime();
BENCHMARK_CAPTURE(OcclusionOfJaws, distancesAndColours, true)
    ->Arg(235'000)
    ->Arg(1'000'000)
    ->Unit(benchmark::kMillisecond)
    ->UseRealTime();

} // namespace
} // namespace Kiru::Geometry

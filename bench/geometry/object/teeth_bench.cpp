/*
 * Times two measurements on generated shapes: how deep one ball sits in another, and the outline
 * of a cross section through a jaw scan. Shapes and documents are built before the loops, so that
 * only the calculation is counted.
 */
#include "bench/geometry/objects.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/penetrationdepth.h"
#include "kiru/geometry/scene/crosssectionoutline.h"

#include <benchmark/benchmark.h>

namespace Kiru::Geometry
{
namespace
{

/// Without a graphics card.
void TeethPenetrationDepth(benchmark::State& state)
{
    const auto pTooth = MakeObject(Fixtures::Sphere({0, 0, 0}, 5, static_cast<int>(state.range(0))));
    const Math::Matrix here;
    Math::Matrix beside;
    // Both balls have radius 5, so centres 9.8 apart leave an overlap of 5 + 5 - 9.8 = 0.2.
    beside.Translate(9.8f, 0, 0);
    for (auto _ : state)
        benchmark::DoNotOptimize(Mesh::CalculatePenetrationDept(pTooth, here, pTooth, beside));
}

/// With every picture.
void CaseCrossSection(benchmark::State& state)
{
    Geometry document(nullptr);
    document.AddObject(MakeObject(Fixtures::JawScan(static_cast<int>(state.range(0)), true)));
    for (auto _ : state)
        benchmark::DoNotOptimize(CrossSectionOutline(document).vecParts.size());
}

BENCHMARK(TeethPenetrationDepth)->Arg(20000)->Arg(200000)->Unit(benchmark::kMillisecond);
BENCHMARK(CaseCrossSection)->Arg(200000)->Arg(1000000)->Unit(benchmark::kMillisecond);

} // namespace
} // namespace Kiru::Geometry

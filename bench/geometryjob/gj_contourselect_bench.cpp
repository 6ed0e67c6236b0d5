#include "bench/geometry/objects.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometryjob/gj_contourselect.h"

#include <benchmark/benchmark.h>

#include <cmath>

namespace Kiru::Geometry
{
namespace
{

/// A contour of twenty points around the front teeth, from the picked points to the marked faces.
void SelectByContour(benchmark::State& state)
{
    Geometry document(nullptr);
    const auto pScan = MakeScan(state.range(0));
    pScan->SetType(0);
    document.AddObject(pScan);
    const Math::BoundingBox& box = pScan->boundBox;
    const Math::Point front((box.ptMin.x + box.ptMax.x) / 2, box.ptMin.y + 8, box.ptMin.z);
    for (int i = 0; i < 20; ++i) {
        const double angle = 2 * M_PI * i / 20;
        const Math::Vector way(static_cast<float>(10 * std::cos(angle)),
                               static_cast<float>(4 * std::sin(angle)), 0);
        pScan->parameters.contourPoints.push_back({front + way, 0, 0});
    }
    pScan->parameters.contourClosed = true;
    // The first points have it built.
    pScan->BuildMesh();
    for (auto _ : state)
        GJ_ContourSelect(&document, true, true).DoThreadJob();
    if (pScan->GetMarkedFaces().empty())
        state.SkipWithError("The contour doesn't divide the surface");
}

BENCHMARK(SelectByContour)->Arg(200'000)->Arg(1'000'000)->Unit(benchmark::kMillisecond)->UseRealTime();

} // namespace
} // namespace Kiru::Geometry

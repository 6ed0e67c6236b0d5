/*
 * Times what the mouse does over a large jaw, dragging by a handle and hovering, and also the
 * thinning of the mesh to coarse faces. ShownJaw holds the document, the selected jaw and the view
 * matrix; points in the model are multiplied by that matrix to get the view coordinates which the
 * mouse calls take.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/viewmouse.h"
#include "kiru/surface/thinning/coarsefaces.h"
#include "tests/support/fixtures/surfaces.h"

#include <benchmark/benchmark.h>

namespace Kiru::Geometry
{
namespace
{

/// A selected lower jaw before a view from the front, 100 mm wide.
struct ShownJaw {
    explicit ShownJaw(int64_t nTriangles)
    {
        std::vector<Math::Point> corners;
        const Fixtures::Surface surface = Fixtures::JawScan(static_cast<int>(nTriangles), false);
        for (const auto& face : surface.faces)
            for (const int v : face)
                corners.push_back(surface.points[v]);
        pJaw = Utils::MakeRef<GeometryObject>(&document);
        pJaw->SetTriangles(corners);
        pJaw->SetType(0x10000);
        document.AddObject(pJaw);
        // The jaw has to be in the document before it can be selected by its type.
        document.SelectItem(0x10000, true, nullptr);
        // A width of 100 mm becomes 100 * 0.02 = 2, which is a view from -1 to 1. Depth is pressed
        // together much more, so 100 mm become 0.1.
        view.Scale(0.02f, 0.02f, 0.001f);
        view.RotateX(-90);
        view.RotateZ(180);
    }

    Geometry document{nullptr};
    GeometryObjectRef pJaw;
    Math::Matrix view;
};

void JawDrag(benchmark::State& state)
{
    ShownJaw shown(state.range(0));
    ViewMouse& mouse = shown.document.GetMouse();
    // Comes before GetPivot, so that the pivot belongs to the axes of this jaw.
    shown.pJaw->CalculateAxes();
    const Math::Point centre = shown.pJaw->GetPivot() * shown.view;
    // Grips beside the pivot, 0.2 in the view or 0.2 / 0.02 = 10 mm away. If the handles change
    // their size, this point may miss them and the benchmark reports it.
    const Math::Point from(centre.x + 0.2f, centre.y, 0);
    if (!mouse.Press(from, shown.view))
        state.SkipWithError("no handle there");
    float way = 0;
    for (auto _ : state)
        mouse.Move(from + Math::Point(way = 0.1f - way, 0, 0), shown.view);
    mouse.Release();
}

void JawHover(benchmark::State& state)
{
    ShownJaw shown(state.range(0));
    // The place is always the same, 25 mm to the right of and above the origin of the view.
    for (auto _ : state)
        benchmark::DoNotOptimize(shown.document.GetMouse().Hover({0.5f, 0.5f, 0}, shown.view));
}

void CoarseFaces(benchmark::State& state)
{
    const ShownJaw shown(state.range(0));
    for (auto _ : state)
        benchmark::DoNotOptimize(GetCoarseCorners(shown.pJaw->vecVertices, shown.pJaw->vecFaces));
}

BENCHMARK(JawDrag)->Arg(200000)->Arg(1000000)->Unit(benchmark::kMicrosecond);
BENCHMARK(JawHover)->Arg(200000)->Arg(1000000)->Unit(benchmark::kMicrosecond);
BENCHMARK(CoarseFaces)->Arg(200000)->Arg(1000000)->Unit(benchmark::kMillisecond);

} // namespace
} // namespace Kiru::Geometry

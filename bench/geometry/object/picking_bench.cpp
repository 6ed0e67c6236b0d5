/*
 * Times picking and the marking brush on one large scan, from a single pick to fifty cuts with
 * their history. Case puts the scan into a document, turns the brush on and holds the view; PickAt
 * takes a place on the model through that view to the scan, and the brush then gets the point
 * found. GetNextPlace spreads the places over the scan, so that passes don't repeat one spot. Cuts
 * fill the shared history, which is emptied between passes or with the case.
 */
#include "bench/geometry/objects.h"
#include "bench/memory.h"
#include "bench/require.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/selection.h"
#include "kiru/geometry/mouse/viewmouse.h"
#include "kiru/history/historystack.h"

#include <benchmark/benchmark.h>

namespace Kiru::Geometry
{
namespace
{

/// A case with one scan, which is seen from above.
struct Case {
    explicit Case(int64_t nTriangles) : pScan(MakeScan(nTriangles))
    {
        pScan->typeCode = 0;
        pScan->BuildMesh();
        document.AddObject(pScan);
        document.GetSelection()->EnableBrush();
        // The view only scales, so x and y on the screen depend on x and y of the model alone, and
        // the scan is seen along z.
        view.Scale(0.03f, 0.03f, 0.001f);
    }
    ~Case() { History::HistoryStack::Instance()->Clear(); }

    bool PickAt(const Math::Point& place, Math::GeometryObjectPoint& found)
    {
        const Math::Point seen = place * view;
        // The starting depth lies far behind everything, as the view shrinks z to a thousandth, so
        // no hit is ruled out by it.
        float fDepth = 1e5f;
        return pScan->Pick(seen.x, seen.y, &fDepth, view, &found);
    }
    /// Every time somewhere else on the scan.
    Math::Point GetNextPlace()
    {
        // The step is a prime number, so all vertices are visited before one returns, unless their
        // count is a multiple of it. With 250,000 vertices the places are 99,991, 199,982, then
        // 49,973. A scan without vertices would divide by zero.
        nNext = (nNext + 99'991) % pScan->GetVertexCount();
        return pScan->vecVertices[nNext].ptPosition;
    }
    bool PickNext(Math::GeometryObjectPoint& found) { return PickAt(GetNextPlace(), found); }

    Geometry document{nullptr};
    GeometryObjectRef pScan;
    Math::Matrix view;
    uint32_t nNext = 0;
};

void ObjectPick(benchmark::State& state)
{
    Case scan(state.range(0));
    Math::GeometryObjectPoint found;
    // The first pick prepares the search in the scan; done here, it stays out of the loop.
    // ObjectFirstPick measures that part.
    scan.PickNext(found);
    int64_t nHits = 0;
    for (auto _ : state)
        nHits += scan.PickNext(found);
    // Divided by the number of passes, so 1 means that each pick has hit the scan.
    state.counters["hits"] =
        benchmark::Counter(static_cast<double>(nHits), benchmark::Counter::kAvgIterations);
}

/// With the sphere brush, for which it matters whether the mouse is over the scan.
void ObjectHover(benchmark::State& state)
{
    Case scan(state.range(0));
    scan.document.GetSelection()->SetBrushType(SphereBrush);
    // Prepares the search ahead of the loop, so the first hover costs no more than the others.
    scan.pScan->PreparePicking();
    int64_t nHits = 0;
    for (auto _ : state)
        nHits += scan.document.GetMouse().Hover(scan.GetNextPlace() * scan.view, scan.view);
    Require(state, nHits > 0, "Beside the scan");
}

/// After each change of the mesh.
void ObjectFirstPick(benchmark::State& state)
{
    Case scan(state.range(0));
    Math::GeometryObjectPoint found;
    for (auto _ : state) {
        state.PauseTiming();
        // Makes the scan forget what was prepared for picking, so the pick below has to prepare it
        // again within the measured time.
        scan.pScan->GeometryChanged();
        state.ResumeTiming();
        scan.PickNext(found);
    }
}

/// From the mouse to the list of triangles for the graphics card.
void BrushStroke(benchmark::State& state)
{
    Case scan(state.range(0));
    Selection& brush = *scan.document.GetSelection();
    brush.SetBrushType(SphereBrush);
    scan.pScan->PreparePicking();
    Math::GeometryObjectPoint found;
    for (auto _ : state) {
        // A miss leaves the brush alone, as there is no new point to paint at. The marks of
        // earlier passes stay, so the marked area grows during the run.
        if (scan.PickNext(found))
            brush.BrushAt(found);
    }
    Require(state, !scan.pScan->GetMarkedFaces().empty(), "Nothing is marked");
}

/// The press that begins a new marking.
void BrushTakeMarkedFaces(benchmark::State& state)
{
    Case scan(state.range(0));
    for (auto _ : state)
        scan.document.GetSelection()->TakeMarkedFaces(true, true);
}

void BrushRemoveSelectedFaces(benchmark::State& state)
{
    Case scan(state.range(0));
    Selection& brush = *scan.document.GetSelection();
    brush.SetBrushType(SphereBrush);
    for (auto _ : state) {
        brush.RemoveSelectedFaces();
        state.PauseTiming();
        // Emptied in paused time, so that the entries of earlier passes neither fill the memory
        // nor count as work of the brush.
        History::HistoryStack::Instance()->Clear();
        state.ResumeTiming();
    }
}

/// What the history holds after fifty cuts here and there.
void BrushFiftyCuts(benchmark::State& state)
{
    for (auto _ : state) {
        state.PauseTiming();
        // Each pass starts with a new scan and an empty history, as the cuts change the mesh for
        // good.
        Case scan(state.range(0));
        Selection& brush = *scan.document.GetSelection();
        brush.SetBrushType(SphereBrush);
        const double dBefore = ForgetPeakMemory();
        state.ResumeTiming();
        for (int i = 0; i < 50; ++i) {
            // Taken from the document for each cut and not from scan.pScan, so the loop follows
            // the object that is there after the last cut. Its vertex count changes as well, hence
            // the new remainder below.
            GeometryObject& jaw = *scan.document.vObjects.front();
            scan.nNext = (scan.nNext + 99'991) % jaw.GetVertexCount();
            // Marks the faces within 2 mm of the chosen vertex, which the next line removes.
            jaw.SetFacesMarked(jaw.FindFacesAround(jaw.vecVertices[scan.nNext].ptPosition, 2), true);
            brush.RemoveSelectedFaces();
        }
        state.PauseTiming();
        ForgetPeakMemory();
        // The growth of resident memory since before the cuts. Each pass overwrites the counter,
        // so the last one is reported.
        state.counters["MB"] = GetMegabytes("VmRSS:") - dBefore;
        state.ResumeTiming();
    }
}

/// A contour around some teeth is closed.
void BrushContour(benchmark::State& state)
{
    Case scan(state.range(0));
    Selection& brush = *scan.document.GetSelection();
    Math::GeometryObjectPoint found;
    for (auto _ : state) {
        state.PauseTiming();
        // Takes away the marks of the pass before, so that every contour is closed on an unmarked
        // scan.
        brush.TakeMarkedFaces(true, true);
        History::HistoryStack::Instance()->Clear();
        const Math::Point front = scan.pScan->boundBox.ptMin;
        // Looks for the surface 2 mm behind the front edge of the box. The z given here has no
        // effect, because only x and y of the seen place are used.
        scan.PickAt({0, front.y + 2, 0}, found);
        const Math::Point middle = found.ptPosition;
        // The corners of a rectangle of 8 by 4 mm, in order around it, so that the contour doesn't
        // cross itself. A corner beside the scan is left out.
        for (const Math::Vector& step :
             {Math::Vector(-4, 2, 0), Math::Vector(4, 2, 0), Math::Vector(4, 6, 0), Math::Vector(-4, 6, 0)}) {
            if (scan.PickAt(middle + step, found))
                brush.BrushAt(found);
        }
        state.ResumeTiming();
        // Has to come before the last touch, which then closes the contour instead of adding a
        // point. Only these two calls are measured.
        brush.SetCloseRequest(true);
        brush.BrushAt(found);
    }
    state.counters["marked"] = static_cast<double>(scan.pScan->GetMarkedFaces().size());
}

#define ON_SCANS(name)                                                                                       \
    BENCHMARK(name)->Arg(200'000)->Arg(1'000'000)->Unit(benchmark::kMillisecond)->UseRealTime()
ON_SCANS(ObjectPick);
ON_SCANS(ObjectHover);
ON_SCANS(ObjectFirstPick);
ON_SCANS(BrushStroke);
ON_SCANS(BrushTakeMarkedFaces);
ON_SCANS(BrushRemoveSelectedFaces);
ON_SCANS(BrushFiftyCuts);
ON_SCANS(BrushContour);

} // namespace
} // namespace Kiru::Geometry

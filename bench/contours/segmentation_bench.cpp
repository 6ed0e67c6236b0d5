/*
 * Times the contours of teeth on jaws: tracing them all, creating, removing, dragging and
 * colouring them, and cutting the jaws into closed teeth. OutlinedCase adds marked jaws to a
 * document, traces them once and chooses the molar, on which the calls without a tooth argument
 * then work. Some benchmarks change the case, and they put it back in paused time or rebuild their
 * input at the start of a pass. Checks on painted faces, moved neighbours or counted teeth make
 * sure that the measured work has taken place.
 */
#include "kiru/contours/casecontours.h"
#include "kiru/contours/jobs/geometryjobsegmentation.h"
#include "kiru/contours/jobs/gj_segmentation.h"
#include "kiru/contours/toothcontour.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "tests/support/fixtures/outlines.h"

#include <benchmark/benchmark.h>

#include <algorithm>

namespace Kiru::Contours
{
namespace
{

using namespace Geometry;

constexpr uint32_t Molar = Fixtures::GetToothIndex(36);

/// Both jaws with this many triangles each; 0 stands for the sample jaws, with 235,000.
struct OutlinedCase {
    explicit OutlinedCase(benchmark::State& state)
    {
        const auto nTriangles = static_cast<int>(state.range(0));
        const Fixtures::Dentition teeth =
            nTriangles == 0 ? Fixtures::RealTeeth() : Fixtures::GeneratedTeeth(nTriangles);
        if (teeth.IsEmpty()) {
            state.SkipWithError("no sample data");
            // The case stays empty here: no tooth is marked or chosen, and the loops over state
            // make no pass.
            return;
        }
        for (const Fixtures::LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
            for (const int nNumber : pJaw->GetToothNumbers())
                marked.push_back(Fixtures::GetToothIndex(nNumber));
        }
        Fixtures::AddMarkedJaws(document, teeth);
        Trace();
        // Has to follow Trace, as the contours come from there. The choice lasts for the benchmark
        // and tells CreateToothContour and RemoveToothContour which tooth is meant.
        contours.ChooseTooth(Molar, nullptr);
    }
    ~OutlinedCase() { history.Clear(); }

    // Traces the contours of both jaws. What the job notes in the history set is dropped with the
    // set and is never executed here.
    void Trace()
    {
        History::HistorySet dropped;
        GJ_Segmentation(&document, true, true, dropped).Run(nullptr, L"");
    }

    // A tooth without a contour and one whose contour has coloured no face both count as not
    // painted.
    bool IsPainted(uint32_t nTooth) const
    {
        const ToothContour* pContour = contours.GetToothContour(nTooth);
        return pContour && pContour->nColoredFaces > 0;
    }

    /// Every marked tooth.
    void ExpectPainted(benchmark::State& state) const
    {
        // Stops at the first bare tooth. With no marked teeth, as when the sample is missing, it
        // passes, and the earlier message stands.
        for (const uint32_t nTooth : marked) {
            if (!IsPainted(nTooth))
                return state.SkipWithError("a tooth is not painted");
        }
    }

    std::vector<uint32_t> marked;
    // Written out in full because the using directive shows the class Geometry beside the
    // namespace of the same name, which would make the short form ambiguous.
    Kiru::Geometry::Geometry document{nullptr};
    CaseContours& contours = document.GetContours();
    History::HistoryStack& history = *History::HistoryStack::Instance();
};

void AllContoursWithColours(benchmark::State& state)
{
    OutlinedCase c(state);
    for (auto _ : state) {
        // Without this, later passes could use the surfaces of the pass before, and only the first
        // would pay for building them.
        c.contours.ReleaseJawSurfaces();
        c.Trace();
    }
    c.ExpectPainted(state);
}

void CreateContour(benchmark::State& state)
{
    OutlinedCase c(state);
    // Keeps the points of the automatic contour across the passes. They are taken in the first
    // pass only, so that every pass starts from the same four points and not from what the last
    // one built.
    for (Chain traced; auto _ : state) {
        ToothContour& contour = *c.contours.GetToothContour(Molar);
        if (traced.empty())
            traced = contour.aPoints;
        const size_t n = traced.size();
        // Four points spread evenly along the chain stand for the clicks of a user: with 100
        // points these are 0, 25, 50 and 75. The chain mustn't be empty.
        contour.aPoints = {traced[0], traced[n / 4], traced[n / 2], traced[3 * n / 4]};
        // Marks the contour as not built, since its points have just been replaced.
        contour.bBuilt = false;
        c.contours.CreateToothContour();
    }
    c.ExpectPainted(state);
}

void RemoveContour(benchmark::State& state)
{
    OutlinedCase c(state);
    for (auto _ : state) {
        c.contours.RemoveToothContour();
        state.PauseTiming();
        // Brings the contour back in paused time, so that the next pass has one to remove.
        c.history.Undo();
        state.ResumeTiming();
    }
    // This comes after the last Undo, so a contour may exist again; what counts is that it has no
    // coloured faces.
    if (c.IsPainted(Molar))
        state.SkipWithError("the tooth has kept its colour");
}

void ColoursAfterContourDrag(benchmark::State& state)
{
    OutlinedCase c(state);
    for (auto _ : state)
        c.contours.ColourTeeth();
    c.ExpectPainted(state);
}

void ContourDragStep(benchmark::State& state)
{
    OutlinedCase c(state);
    const auto pJaw = c.contours.GetJawSurface(false);
    for (auto _ : state) {
        // Works on a copy, so each pass drags the same untouched contour and the case keeps its
        // own.
        ToothContour contour = *c.contours.GetToothContour(Molar);
        const Math::Point neighbour = contour.aPoints[2].ptPosition;
        // Moves point 0 to the place of point 1. Point 2 isn't dragged itself, so a new position
        // there shows that the neighbours are pulled along.
        contour.DragPoint(*pJaw, 0, 10, contour.aPoints[1]);
        if (contour.aPoints[2].ptPosition == neighbour)
            return state.SkipWithError("the neighbours did not follow");
    }
}

void SegmentationButton(benchmark::State& state)
{
    OutlinedCase c(state);
    for (auto _ : state) {
        History::HistorySet set;
        GeometryJobSegmentation(&c.document, GeometryJobSegmentation::ClipTeeth, &set).Run(nullptr, L"");
        // Runs on the teeth that the first job has just cut, and writes to the same set, so that
        // both are undone or applied together.
        GeometryJobContour cones(&c.document);
        cones.SetParameters({.bAddCones = true}, &set, false);
        cones.Run(nullptr, L"");
        state.PauseTiming();
        // The new teeth are counted before the set is executed; there must be one for each marked
        // tooth, and none may have failed.
        const auto nTeeth =
            std::ranges::count_if(c.document.vObjects, [](const auto& p) { return p->IsTooth(); });
        if (nTeeth != std::ssize(c.marked) || !cones.aFailedTeeth.empty())
            return state.SkipWithError("not every tooth came out closed");
        // Prepares the next pass in paused time: it has to find jaws with coloured teeth to cut
        // again, and the same count has to come out.
        set.Execute();
        c.contours.ColourTeeth();
        state.ResumeTiming();
    }
}

void OnJaws(benchmark::internal::Benchmark* pBenchmark)
{
    // No number of passes is given, so the library chooses it. The 0 selects the sample jaws.
    pBenchmark->Arg(0)
        ->Arg(235000)
        ->Arg(1000000)
        ->Unit(benchmark::kMillisecond)
        ->UseRealTime()
        ->MeasureProcessCPUTime();
}

BENCHMARK(AllContoursWithColours)->Apply(OnJaws);
BENCHMARK(CreateContour)->Apply(OnJaws);
BENCHMARK(RemoveContour)->Apply(OnJaws);
BENCHMARK(ColoursAfterContourDrag)->Apply(OnJaws);
BENCHMARK(ContourDragStep)->Apply(OnJaws);
BENCHMARK(SegmentationButton)->Apply(OnJaws);

} // namespace
} // namespace Kiru::Contours

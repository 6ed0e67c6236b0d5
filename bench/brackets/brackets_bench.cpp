/*
 * Times work with brackets on whole jaws: placing them all, dragging one, gluing an articulated
 * one and making the thermoforming models. Jaws places the brackets once in its constructor, so
 * each loop starts from a finished case, and it empties the shared history at its end. A placement
 * that fails could look fast, so the benchmarks also check that brackets were placed or moved, or
 * that the job succeeded.
 */
#include "bench/require.h"
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/jobs/geometryjobthermalbrackets.h"
#include "kiru/brackets/motion.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "tests/support/fixtures/brackets.h"

#include <benchmark/benchmark.h>

#include <algorithm>

namespace Kiru::Brackets
{
namespace
{

constexpr uint32_t Molar = 5;

/// Whole jaws with brackets, which have been picked before, as every jaw in a view has.
struct Jaws {
    explicit Jaws(const benchmark::State& state)
    {
        AddTeeth(document, Fixtures::GeneratedTeeth(static_cast<int>(state.range(0))),
                 Fixtures::TeethForm::WholeJaws);
        Fixtures::PutBrackets(document);
        // Can only be fetched after PutBrackets, which fills the document with brackets.
        pBracket = document.GetBrackets().GetToothBracket(Molar);
        pJaw = document.GetToothObjectByIndex(Molar);
    }
    // The body runs before the members are destroyed, so the history is emptied while the document
    // still exists.
    ~Jaws() { History::HistoryStack::Instance()->Clear(); }

    // Wants exactly 28 placed brackets; entries that exist but aren't placed don't count, so 27
    // placed ones are a failure.
    bool AreAllPlaced() const
    {
        return std::ranges::count_if(document.GetBrackets().mapBrackets,
                                     [](const auto& entry) { return entry.second->IsBracketPlaced(); }) == 28;
    }

    Geometry::Geometry document{nullptr};
    ToothBracket* pBracket;
    Geometry::GeometryObject* pJaw;
};

void BracketLibraryOn28Teeth(benchmark::State& state)
{
    Jaws jaws(state);
    for (auto _ : state)
        Fixtures::PutBrackets(jaws.document);
    Require(state, jaws.AreAllPlaced(), "Not placed");
}

/// With the time to sort the faces of both jaws.
void BracketLibraryOnFreshJaws(benchmark::State& state)
{
    Jaws jaws(state);
    for (auto _ : state) {
        // The change is announced outside the measured time; only the sorting that it causes in
        // the next placement is measured.
        state.PauseTiming();
        for (Geometry::GeometryObject* pJaw : jaws.document.vObjects)
            pJaw->GeometryChanged();
        state.ResumeTiming();
        Fixtures::PutBrackets(jaws.document);
    }
    Require(state, jaws.AreAllPlaced(), "Not placed");
}

// Drags the bracket along one short way and back again in turn. With bRelease the end of the drag
// belongs to the measured time of every pass.
void DragBracket(benchmark::State& state, bool bRelease)
{
    Jaws jaws(state);
    Math::Matrix view;
    view.RotateX(90);
    jaws.pBracket->dragHandle = VerticalHandle;
    Math::Point from, to(0, 0.5f, 0);
    for (auto _ : state) {
        const float fBefore = jaws.pBracket->data.edgeArcLength;
        jaws.pBracket->GlueToTooth(jaws.pJaw, view, from, to, false);
        if (bRelease)
            jaws.pBracket->FinishDrag(jaws.pJaw);
        // Each single pass has to change the arc length, as a drag that does nothing would
        // otherwise give a fine time.
        Require(state, jaws.pBracket->data.edgeArcLength != fBefore && jaws.pBracket->IsBracketPlaced(),
                "Not moved");
        // The next pass goes the opposite way, so the bracket swings about its place. With a fixed
        // direction it would creep along the tooth from pass to pass.
        std::swap(from, to);
    }
}

void BracketDragMove(benchmark::State& state)
{
    DragBracket(state, false);
}

void BracketDragMoveAndRelease(benchmark::State& state)
{
    DragBracket(state, true);
}

void BracketArticulatedGlue(benchmark::State& state)
{
    Jaws jaws(state);
    Motion motion(&jaws.document, Molar, 0);
    // Starts from the data of a bracket that is already placed, then changes the numbers and flags
    // that make it an articulated one.
    motion.data = jaws.pBracket->data;
    motion.data.libraryId = motion.data.bracketNumber = 0;
    motion.data.firstMotionFlag = motion.data.secondMotionFlag = true;
    for (auto _ : state)
        motion.GlueBracket(jaws.pJaw, false);
    if (!motion.IsBracketPlaced())
        state.SkipWithError("Not placed");
}

void ThermoformingModelsOfBothJaws(benchmark::State& state)
{
    Jaws jaws(state);
    for (auto _ : state) {
        if (std::wstring failure; !ThermalBracketJob(jaws.document, failure)) {
            state.SkipWithError("No models");
            // SkipWithError doesn't leave the loop by itself, and without the break the Undo below
            // would run although the job had failed.
            break;
        }
        state.PauseTiming();
        // Takes the models back outside the measured time, so that each pass starts from the same
        // case and the models don't pile up.
        History::HistoryStack::Instance()->Undo();
        state.ResumeTiming();
    }
}

void OnBothSizes(benchmark::internal::Benchmark* pBenchmark)
{
    // The number of passes is fixed at ten, so the swinging drag makes five moves each way.
    pBenchmark->Arg(235'000)->Arg(1'000'000)->Unit(benchmark::kMillisecond)->UseRealTime()->Iterations(10);
}

BENCHMARK(BracketLibraryOn28Teeth)->Apply(OnBothSizes);
BENCHMARK(BracketLibraryOnFreshJaws)->Apply(OnBothSizes);
BENCHMARK(ThermoformingModelsOfBothJaws)->Apply(OnBothSizes);
BENCHMARK(BracketDragMove)->Apply(OnBothSizes);
BENCHMARK(BracketDragMoveAndRelease)->Apply(OnBothSizes);
BENCHMARK(BracketArticulatedGlue)->Apply(OnBothSizes);

} // namespace
} // namespace Kiru::Brackets

/*
 * Times measuring on two jaws of a case: clicks and drags on a tooth, painted regions, areas, the
 * automatic set, outlines and the export. MarkedCase does the slow preparation once, outside the
 * loops: it builds the jaws, sets the width of each tooth and readies the surfaces for picking. It
 * also begins the measurement of tooth 14, which the click and drag benchmarks carry on with.
 * Those that fill the history or a list empty it in each round, so that every round does the same
 * work.
 */
#include "bench/require.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/viewmouse.h"
#include "kiru/history/historystack.h"
#include "kiru/measurements/casemeasurements.h"
#include "kiru/studies/study.h"
#include "kiru/utils/replacingfile.h"
#include "tests/support/fixtures/teeth.h"

#include <QTemporaryDir>
#include <benchmark/benchmark.h>

namespace Kiru::Measurements
{
namespace
{

using Math::Point;

/// Two jaws of so many triangles each, with all teeth marked; the upper one is seen from below.
struct MarkedCase {
    explicit MarkedCase(const benchmark::State& state)
    {
        const Fixtures::Dentition dentition = Fixtures::GeneratedTeeth(static_cast<int>(state.range(0)));
        AddTeeth(document, dentition, Fixtures::TeethForm::WholeJaws);
        for (const Fixtures::LabelledJaw* pJaw : {&dentition.upper, &dentition.lower}) {
            for (const Fixtures::ToothPoints& tooth : GetToothPoints(*pJaw)) {
                teeth[tooth.nNumber] = tooth;
                measurements.GetDistance(Fixtures::GetToothIndex(tooth.nNumber))
                    ->SetPoints(tooth.widthPoints[0], tooth.widthPoints[1]);
            }
        }
        // Done ahead, or the first pick in a loop would pay for it.
        for (const auto& pJaw : document.vObjects)
            pJaw->PreparePicking();
        // Only the upper jaw is shown, so that picks from below aren't caught by the lower one.
        document.SetVisibleJaws(true, false);
        document.bBracketsShown = document.bBracketEditing = measurements.bSequence = true;
        // Takes the history of this step and is thrown away with it at the end of the constructor.
        History::HistorySet dropped;
        measurements.BeginToothMeasurement(Fixtures::GetToothIndex(14), dropped);
    }
    // Empties the shared history while the study still exists; the members go only after this
    // body.
    ~MarkedCase() { History::HistoryStack::Instance()->Clear(); }

    Math::GeometryObjectPoint PickAt(float x, float y) const
    {
        Math::GeometryObjectPoint hit;
        document.PickSurface(x, y, {}, hit);
        return hit;
    }

    // The order of these members matters: the document is taken from the study and the
    // measurements from the document, and members are initialised as they are declared.
    Studies::Study study{true};
    Geometry::Geometry& document = *study.GetCurrentGeometry();
    CaseMeasurements& measurements = document.GetMeasurements();
    std::map<int, Fixtures::ToothPoints> teeth;
};

/// On a tooth from which the width of the arch is derived.
void MeasureToothClick(benchmark::State& state)
{
    MarkedCase marked(state);
    // References to elements of a map stay valid while others are looked up, so this one holds for
    // the whole loop.
    const auto& points = marked.teeth[14].bracketPoints;
    for (const auto& end : marked.teeth[14].widthPoints)
        marked.document.AddGeometryPoint(end);
    size_t nNext = 0;
    for (auto _ : state) {
        // Goes round the points of the tooth, with three of them 0, 1, 2, 0 and so on, so that a
        // click seldom repeats the last place. Finding the point on the surface is part of the
        // time.
        const Point place = points[nNext++ % points.size()].ptPosition;
        if (!marked.document.AddGeometryPoint(marked.PickAt(place.x, place.y)))
            state.SkipWithError("The point was refused");
    }
}

void MeasureToothDragMove(benchmark::State& state)
{
    MarkedCase marked(state);
    const Point cusp = marked.teeth[14].bracketPoints[1].ptPosition;
    // Pressed once; the loop then measures only the moves of one long drag.
    if (!marked.document.GetMouse().Press({cusp.x, cusp.y, 0}, {}))
        state.SkipWithError("Nothing to drag");
    int nMove = 0;
    for (auto _ : state)
        marked.document.GetMouse().Move({cusp.x, cusp.y + 0.1f * static_cast<float>(++nMove % 8), 0}, {});
    Require(state, marked.document.GetMouse().IsMoving(), "Nothing has moved");
}

void MeasureRegionDab(benchmark::State& state)
{
    MarkedCase marked(state);
    for (auto _ : state) {
        // The dab falls on the same spot each time, so a new region number gives it something to
        // paint.
        ++marked.measurements.state.nCurrentRegion;
        marked.measurements.AddRegionPoint(marked.teeth[16].bracketPoints[1]);
        marked.measurements.EndRegionStroke();
        Require(state, History::HistoryStack::Instance()->CanUndo(), "Nothing was painted");
        // Without this, the entry of an earlier round would satisfy the check above even if
        // nothing had been painted.
        History::HistoryStack::Instance()->Clear();
    }
}

/// A square of 10 mm on a molar.
void MeasureArea(benchmark::State& state)
{
    MarkedCase marked(state);
    marked.document.SelectGeometryObject(0);
    const Point centre = marked.teeth[16].centre;
    // The corners are picked once, straight above or below the square around the centre; the loop
    // times only the value drawn from them.
    for (const Point& corner : {Point(-5, -5, 0), Point(5, -5, 0), Point(5, 5, 0), Point(-5, 5, 0)})
        marked.measurements.AddSegmentAreaMeasurement(
            marked.PickAt(centre.x + corner.x, centre.y + corner.y));
    for (auto _ : state)
        state.counters["mm2"] = marked.measurements.vMeasurements[0]->GetValue();
}

void MeasureAutomaticSet(benchmark::State& state)
{
    MarkedCase marked(state);
    for (auto _ : state)
        marked.measurements.CalculateAutomaticToothMeasurements();
    state.counters["fissures"] = marked.measurements.GetToothMeasurement(129)->GetValue();
}

void MeasureFirstOutlinePoint(benchmark::State& state)
{
    MarkedCase marked(state);
    marked.document.SetTool(Geometry::ViewPointTool);
    for (auto _ : state) {
        // Leaves the list empty, so that each point added is a first one.
        marked.document.parameters.vViewPoints.clear();
        Require(state, marked.document.AddViewPoint({}, {0, 1, 0}), "The point was refused");
    }
}

/// Sealed, written and copied.
void MeasureExportCase(benchmark::State& state)
{
    MarkedCase marked(state);
    const QTemporaryDir folder;
    const std::wstring path = folder.filePath("case.qz7").toStdWString();
    for (auto _ : state) {
        // The order follows the export: the measurements are made ready and the digest stored
        // before the study is written.
        marked.measurements.PrepareForProduction();
        marked.document.StoreModelDigest();
        marked.study.SetModelFilePath(path, nullptr, true);
        Utils::FileBytes bytes;
        // Stops at the first step that fails: the file is read back only if it was saved, and
        // copied only if it was read. Later rounds write over the same two files.
        if (!marked.study.SaveAsProduction() || !bytes.Read(path) ||
            !Utils::ReplaceFile(path + L".copy", bytes.Get()))
            state.SkipWithError("Not written");
    }
}

void OnJaws(benchmark::internal::Benchmark* pBenchmark)
{
    // At least 0.2 seconds for each size, which keeps the slow benchmarks to few rounds.
    pBenchmark->Arg(235000)->Arg(1000000)->Unit(benchmark::kMillisecond)->MinTime(0.2);
}

BENCHMARK(MeasureToothClick)->Apply(OnJaws);
BENCHMARK(MeasureToothDragMove)->Apply(OnJaws);
BENCHMARK(MeasureRegionDab)->Apply(OnJaws);
BENCHMARK(MeasureArea)->Apply(OnJaws);
BENCHMARK(MeasureAutomaticSet)->Apply(OnJaws);
BENCHMARK(MeasureFirstOutlinePoint)->Apply(OnJaws);
BENCHMARK(MeasureExportCase)->Apply(OnJaws);

} // namespace
} // namespace Kiru::Measurements

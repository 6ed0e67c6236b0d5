/*
 * Times the print workflow as a user meets it: the whole automatic run, showing tabs, and single
 * changes to wall, plane and text. PrintCase sets up the study, the tabs and the workflow,
 * stopping at step 3; RunAuto then carries it untimed to the step a benchmark needs. Controllers,
 * settings and workflow are singletons, so only one PrintCase may exist at a time, and its
 * destructor has to leave them clean for the next. Most benchmarks also check that the work had an
 * effect.
 */
#include "bench/geometry/objects.h"
#include "bench/memory.h"
#include "bench/require.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/settings/uploadpaths.h"
#include "kiru/studies/study.h"
#include "tests/support/fixtures/teeth.h"
#include "velmora/components/tabscontainer.h"
#include "velmora/controller/applytocontroller.h"
#include "velmora/controller/autosave.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/tabscontroller.h"
#include "velmora/controller/workflow.h"
#include "velmora/tabs/tabprototype.h"

#include <QDoubleSpinBox>
#include <QFile>
#include <QLineEdit>
#include <QScrollBar>
#include <benchmark/benchmark.h>

#include <chrono>

namespace Kiru::Controller
{
namespace
{

/// As the user counts them.
enum Step : int { Contour = 3, Form, Planes, Hollow, Holes, Text, Export };

constexpr char AutoStopped[] = "Auto has stopped on its way";

/// The real tabs at work on two jaws with so many triangles each. There are no views, so no pictures.
class PrintCase
{
public:
    explicit PrintCase(const benchmark::State& state)
    {
        ApplicationSettings& s = *ApplicationSettings::GetInstance();
        // All the automatic steps used here are switched on, so that the work doesn't depend on
        // what the settings held before.
        s.PrintingsAutoMode_RemoveSmallObjects = s.PrintingsAutoMode_FillSmallHoles =
            s.PrintingsAutoMode_AlignEdges = true;
        s.PrintingsAutoMode_AddForms = s.PrintingsAutoMode_CutByPlanes = s.PrintingsAutoMode_CreateHollow =
            true;
        s.PrintingsAutoMode_CutHoles = s.PrintingsAutoMode_Cut3DText = s.PrintingsAutoMode_UploadModel = true;
        FindUploadPaths();
        // Uploads noted by an earlier run must not carry over into this one.
        QFile::remove(QString::fromStdWString(UploadHistoryFilePath));

        FileControler* pFiles = FileControler::GetInstance();
        // The study and its geometry come first, since the name, the barcode and the scans are all
        // stored in them.
        pFiles->NewStudy()->AddGeometry();
        pFiles->GetCase().SetBarcode("0412");
        pFiles->SetModelNames("Kowalska 0412 upper", "Kowalska 0412 lower");
        const Fixtures::Dentition jaws = Fixtures::GeneratedTeeth(static_cast<int>(state.range(0)));
        for (const Fixtures::LabelledJaw* pJaw : {&jaws.upper, &jaws.lower}) {
            Geometry::GeometryObject* pScan =
                pFiles->GetGeometry()->AddGeometryObject(pJaw->bUpper ? 0 : 0x10000, L"Scan");
            pScan->SetTriangles(GetCorners(pJaw->surface));
        }
        // The jaws are made available before the steps are created, and the steps must exist
        // before one can be gone to. The workflow counts from 0 and Step from 1, so Contour, 3, is
        // index 2.
        ApplyToController::GetInstance()->SetAvailableJaws(true, true);
        workflow.SetType(WorkflowPrintModels);
        workflow.CreateSteps();
        workflow.GoToStep(Contour - 1);
    }
    // The sent files are looked up in the case, so they have to be deleted before the study is
    // closed.
    ~PrintCase()
    {
        DiscardAutoSave();
        // The next case would be told of them.
        for (const QString& path : FileControler::GetInstance()->GetCase().GetSentFiles())
            QFile::remove(path);
        FileControler::GetInstance()->CloseStudy();
    }

    /// Up to this step, whose work is left.
    bool RunAuto(int nStep)
    {
        // Compares in the user's count, so the loop ends on arrival at nStep, before its work.
        // From step 3, RunAuto(Text) runs steps 3 to 7 and stops at 8. If the workflow is there
        // already or further on, nothing runs and the result is true.
        while (static_cast<int>(workflow.GetCurrentStepIndex()) + 1 < nStep) {
            if (!TabsController::GetInstance()->RunAutomatically())
                return false;
            workflow.Next();
            // No auto-save may be left waiting, or it could fall into the timed part.
            DiscardAutoSave();
        }
        return true;
    }
    template <typename Control>
    Control* FindControl() const
    {
        // Searches the current tab only, so the step must have been reached first. findChild is
        // given no name and goes by type alone.
        return dynamic_cast<QWidget*>(tabs.GetCurrentTab())->findChild<Control*>();
    }

    Workflow& workflow = *Workflow::GetInstance();
    // Built before the constructor's body, so the tabs are there when the workflow goes to its
    // first step.
    Components::TabsContainer tabs{nullptr};
};

void PrintAutoFromStep3To9(benchmark::State& state)
{
    PrintCase print(state);
    for (auto _ : state) {
        // RunAuto leaves the work of the last step to the call below. If it stops early, the check
        // after the loop notices, as nothing has been uploaded then.
        print.RunAuto(Export);
        TabsController::GetInstance()->RunAutomatically();
    }
    Require(state, FileControler::GetInstance()->IsUploaded(), AutoStopped);
}

/// The slowest of the steps 4 to 9, each reached for the first time, with leaving the tab before it.
void PrintShowTab(benchmark::State& state)
{
    PrintCase print(state);
    for (auto _ : state) {
        std::chrono::duration<double> longest{};
        for (int nStep = Form; nStep <= Export; ++nStep) {
            // Does the work of the step before nStep, outside the measured span: for Form this is
            // step 3, and then only the move to step 4 is timed.
            if (!Require(state, TabsController::GetInstance()->RunAutomatically(), AutoStopped))
                return;
            const auto start = std::chrono::steady_clock::now();
            print.workflow.GoToStep(nStep - 1);
            // The clock's difference has another duration type than longest, so max needs its type
            // spelled out.
            longest =
                std::max<std::chrono::duration<double>>(longest, std::chrono::steady_clock::now() - start);
        }
        // Reports the longest single move in seconds, not their sum. It takes effect because the
        // benchmark is registered with UseManualTime.
        state.SetIterationTime(longest.count());
    }
}

/// Of finished models, whose drains and letters are made again.
void PrintOtherWall(benchmark::State& state)
{
    PrintCase print(state);
    if (!Require(state, print.RunAuto(Export), AutoStopped))
        return;
    print.workflow.GoToStep(Hollow - 1);
    auto* pWall = print.FindControl<QDoubleSpinBox>();
    // The last one is remembered.
    pWall->setValue(pWall->value() > 2 ? 2 : 3);
    // Comes after the setup and right before the loop, so that peak_MB covers only the making of
    // the new wall.
    ForgetPeakMemory();
    for (auto _ : state)
        Require(state, TabsController::GetInstance()->RunAutomatically(), "No other wall");
    state.counters["peak_MB"] = TakePeakMegabytes();
}

void PrintPlaneSlider(benchmark::State& state)
{
    PrintCase print(state);
    if (!Require(state, print.RunAuto(Planes), AutoStopped))
        return;
    auto* pRed = print.FindControl<QScrollBar>();
    // Sums the marked faces of all objects. The slider's effect is judged by whether this number
    // has changed after the loop.
    const auto countMarks = [] {
        size_t nMarks = 0;
        for (const auto& pObject : FileControler::GetInstance()->GetGeometry()->vObjects)
            nMarks += pObject->GetMarkedFaces().size();
        return nMarks;
    };
    const size_t nBefore = countMarks();
    // Moves on from the last value, because a scroll bar signals only a real change. The 20
    // iterations ask for 6000 in all; at its minimum the bar would stand still.
    for (auto _ : state)
        pRed->setValue(pRed->value() - 300);
    Require(state, countMarks() != nBefore, "The plane hasn't moved");
}

void PrintTypedLetter(benchmark::State& state)
{
    PrintCase print(state);
    if (!Require(state, print.RunAuto(Text), AutoStopped))
        return;
    auto* pText = print.FindControl<QLineEdit>();
    char letter = 'a';
    // A new letter each time, a to t in 20 iterations, so the text really changes and the field
    // signals it.
    for (auto _ : state)
        pText->setText(QString("Kowalska 0412 upper") + letter++);
    // The field was found by its type alone, so this makes sure that it is the one for the upper
    // jaw's name.
    Require(state, FileControler::GetInstance()->GetMaxillaName() == pText->text(), "Another field");
}

void PrintTextCut(benchmark::State& state)
{
    PrintCase print(state);
    if (!Require(state, print.RunAuto(Text), AutoStopped))
        return;
    const auto& objects = FileControler::GetInstance()->GetGeometry()->vObjects;
    // A copy of the list next to the live reference above. Cutting text puts new objects in the
    // list, so comparing the entries shows whether both jaws were cut.
    const auto plain = objects;
    for (auto _ : state) {
        const bool bDone = TabsController::GetInstance()->RunAutomatically();
        if (!Require(state, bDone && objects[0] != plain[0] && objects[1] != plain[1], "A jaw has no text"))
            break;
        state.PauseTiming();
        // Takes the text off again, untimed, so that the next iteration cuts plain jaws. Without
        // it the comparison with plain would hold even if nothing was done.
        History::HistoryStack::Instance()->Undo();
        state.ResumeTiming();
    }
}

// Measures wall time and the CPU time of all threads. PrintShowTab is registered without it,
// because the library doesn't allow real and manual time together.
void OnBothSizes(benchmark::internal::Benchmark* pBenchmark)
{
    pBenchmark->Arg(235000)
        ->Arg(1000000)
        ->Unit(benchmark::kMillisecond)
        ->UseRealTime()
        ->MeasureProcessCPUTime();
}

// A single iteration, as the case stands at its last step afterwards and a second one would find
// no steps left to run through.
BENCHMARK(PrintAutoFromStep3To9)->Apply(OnBothSizes)->Iterations(1);
BENCHMARK(PrintShowTab)
    ->Arg(235000)
    ->Arg(1000000)
    ->Iterations(1)
    ->Unit(benchmark::kMillisecond)
    ->UseManualTime();
BENCHMARK(PrintOtherWall)->Apply(OnBothSizes)->Iterations(1);
BENCHMARK(PrintPlaneSlider)->Apply(OnBothSizes)->Iterations(20);
BENCHMARK(PrintTypedLetter)->Apply(OnBothSizes)->Iterations(20);
BENCHMARK(PrintTextCut)->Apply(OnBothSizes)->Iterations(3);

} // namespace
} // namespace Kiru::Controller

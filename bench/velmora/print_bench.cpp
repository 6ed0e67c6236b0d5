#include "bench/geometry/objects.h"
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

#include <QFile>
#include <QLineEdit>
#include <QScrollBar>
#include <benchmark/benchmark.h>

namespace Kiru::Controller
{
namespace
{

/// As the user counts them.
enum Step : int { Contour = 3, Form, Planes, Hollow, Holes, Text, Export };

/// The real tabs at work on two jaws with so many triangles each. There are no views, so no pictures.
class PrintCase
{
public:
    explicit PrintCase(const benchmark::State& state)
    {
        ApplicationSettings& s = *ApplicationSettings::GetInstance();
        s.PrintingsAutoMode_RemoveSmallObjects = s.PrintingsAutoMode_FillSmallHoles =
            s.PrintingsAutoMode_AlignEdges = true;
        s.PrintingsAutoMode_AddForms = s.PrintingsAutoMode_CutByPlanes = s.PrintingsAutoMode_CreateHollow =
            true;
        s.PrintingsAutoMode_CutHoles = s.PrintingsAutoMode_Cut3DText = s.PrintingsAutoMode_UploadModel = true;
        FindUploadPaths();
        QFile::remove(QString::fromStdWString(UploadHistoryFilePath));

        FileControler* pFiles = FileControler::GetInstance();
        pFiles->NewStudy()->AddGeometry();
        pFiles->SetModelNames("Kowalska 0412 upper", "Kowalska 0412 lower");
        const Fixtures::Dentition jaws = Fixtures::GeneratedTeeth(static_cast<int>(state.range(0)));
        for (const Fixtures::LabelledJaw* pJaw : {&jaws.upper, &jaws.lower}) {
            Geometry::GeometryObject* pScan =
                pFiles->GetGeometry()->AddGeometryObject(pJaw->bUpper ? 0 : 0x10000, L"Scan");
            pScan->SetTriangles(GetCorners(pJaw->surface));
        }
        ApplyToController::GetInstance()->SetAvailableJaws(true, true);
        workflow.SetType(WorkflowPrintModels);
        workflow.CreateSteps();
        workflow.GoToStep(Contour - 1);
    }
    ~PrintCase()
    {
        DiscardAutoSave();
        FileControler::GetInstance()->CloseStudy();
    }

    /// Up to this step, whose work is left.
    bool RunAuto(int nStep)
    {
        while (static_cast<int>(workflow.GetCurrentStepIndex()) + 1 < nStep) {
            if (!TabsController::GetInstance()->RunAutomatically())
                return false;
            workflow.Next();
            DiscardAutoSave();
        }
        return true;
    }
    template <typename Control>
    Control* FindControl() const
    {
        return dynamic_cast<QWidget*>(tabs.GetCurrentTab())->findChild<Control*>();
    }

    Workflow& workflow = *Workflow::GetInstance();
    Components::TabsContainer tabs{nullptr};
};

void PrintAutoFromStep3To9(benchmark::State& state)
{
    PrintCase print(state);
    for (auto _ : state) {
        print.RunAuto(Export);
        TabsController::GetInstance()->RunAutomatically();
    }
    if (!FileControler::GetInstance()->IsUploaded())
        state.SkipWithError("Auto has stopped on its way");
}

/// With leaving the tab before it.
void PrintShowTab(benchmark::State& state)
{
    PrintCase print(state);
    print.RunAuto(static_cast<int>(state.range(1)));
    for (auto _ : state)
        print.workflow.ActivateCurrentStep();
}

void PrintPlaneSlider(benchmark::State& state)
{
    PrintCase print(state);
    print.RunAuto(Planes);
    auto* pRed = print.FindControl<QScrollBar>();
    for (auto _ : state)
        pRed->setValue(pRed->value() - 30);
}

void PrintTypedLetter(benchmark::State& state)
{
    PrintCase print(state);
    print.RunAuto(Text);
    auto* pText = print.FindControl<QLineEdit>();
    char letter = 'a';
    for (auto _ : state)
        pText->setText(QString("Kowalska 0412 upper") + letter++);
}

void PrintTextCut(benchmark::State& state)
{
    PrintCase print(state);
    print.RunAuto(Text);
    for (auto _ : state) {
        TabsController::GetInstance()->RunAutomatically();
        state.PauseTiming();
        History::HistoryStack::Instance()->Undo();
        state.ResumeTiming();
    }
}

void OnBothSizes(benchmark::internal::Benchmark* pBenchmark)
{
    pBenchmark->Arg(235000)->Arg(1000000)->Unit(benchmark::kMillisecond)->UseRealTime();
}

BENCHMARK(PrintAutoFromStep3To9)->Apply(OnBothSizes)->Iterations(1);
BENCHMARK(PrintShowTab)
    ->ArgsProduct({{235000, 1000000}, {Form, Planes, Text}})
    ->Iterations(3)
    ->Unit(benchmark::kMillisecond)
    ->UseRealTime();
BENCHMARK(PrintPlaneSlider)->Apply(OnBothSizes)->Iterations(20);
BENCHMARK(PrintTypedLetter)->Arg(235000)->Iterations(20)->Unit(benchmark::kMillisecond);
BENCHMARK(PrintTextCut)->Apply(OnBothSizes)->Iterations(3);

} // namespace
} // namespace Kiru::Controller

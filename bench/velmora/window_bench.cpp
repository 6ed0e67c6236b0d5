/*
 * Measures the real main window in three ways: loading two scans until they are drawn, undo and
 * redo of a moved jaw, and moves with the occlusion calculated anew. Each benchmark asks for a
 * display first and then builds a Window, which writes generated jaws to a temporary folder and
 * brings the panel to the screen. That preparation stays outside the timed loops. A check after
 * each loop makes sure that the time was spent on a result.
 */
#include "bench/require.h"
#include "kiru/components/glwidget.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "tests/support/fixtures/teeth.h"
#include "velmora/controller/autosave.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/workflow.h"
#include "velmora/shell/mainpanel.h"

#include <QCoreApplication>
#include <QScreen>
#include <QTemporaryDir>
#include <QWindow>

namespace Kiru::Controller
{
namespace
{

/// Of the diagnostics.
enum StepIndex : int { Occlusion = 2, Positioning };

/// The main window at the first step of the diagnostics, and two scans with so many triangles each.
class Window
{
public:
    explicit Window(const benchmark::State& state)
    {
        const Fixtures::Dentition jaws = Fixtures::GeneratedTeeth(static_cast<int>(state.range(0)));
        Fixtures::WriteStl(jaws.upper.surface, upper_);
        Fixtures::WriteStl(jaws.lower.surface, lower_);
        panel_.resize(1366, 768);
        panel_.show();
        workflow.SetType(WorkflowDiagnostics);
        workflow.CreateSteps();
        workflow.ActivateCurrentStep();
        panel_.SetScreen(Enums::Workspace);
        // WaitForMoreEvents sleeps until an event arrives, so the loop doesn't spin. ShowsModel()
        // grabs from the screen and needs a window that is really exposed.
        while (!panel_.windowHandle()->isExposed())
            QCoreApplication::processEvents(QEventLoop::WaitForMoreEvents);
        // The first picture is drawn here, so that its cost doesn't fall into the first timed
        // round.
        Draw();
    }
    ~Window() { DiscardAutoSave(); }

    // The lower jaw isn't tried when the upper one fails.
    bool LoadScans() const { return files.LoadMaxillaFile(upper_) && files.LoadMandibleFile(lower_); }
    /// Until the views are finished that have asked for it.
    void Draw()
    {
        QCoreApplication::processEvents();
        for (Components::GLWidget* pView : GetShownViews()) {
            pView->makeCurrent();
            // Waits until the commands of the current context are carried out, hence makeCurrent()
            // before it. Without it the time would cover little more than handing the commands
            // over.
            glFinish();
        }
    }
    /// Something much lighter than the ground covers a twentieth of the first view.
    bool ShowsModel()
    {
        // value(0) gives a null pointer for an empty list, where at(0) would not be allowed.
        Components::GLWidget* pView = GetShownViews().value(0);
        if (!pView)
            return false;
        const QImage picture = pView->screen()->grabWindow(pView->winId()).toImage();
        int nLit = 0;
        for (int y = 0; y < picture.height(); ++y) {
            for (int x = 0; x < picture.width(); ++x)
                nLit += qGray(picture.pixel(x, y)) > 120;
        }
        // In a view of 800 by 600 pixels, more than 24000 must be lit. An empty picture gives 0 >
        // 0 and so counts as not shown.
        return nLit > picture.width() * picture.height() / 20;
    }
    void MoveLowerJaw() const
    {
        // The step is tiny, so that repeated moves hardly change the scene: four rounds add up to
        // 0.004.
        Math::Matrix move;
        move.Translate(0, 0, -0.001f);
        files.GetGeometry()->ApplyTransform(false, true, move);
    }

    Workflow& workflow = *Workflow::GetInstance();
    FileControler& files = *FileControler::GetInstance();

private:
    QList<Components::GLWidget*> GetShownViews() const
    {
        QList<Components::GLWidget*> views;
        for (auto* pView : panel_.findChildren<Components::GLWidget*>()) {
            if (pView->isVisible())
                views.append(pView);
        }
        return views;
    }

    // The order of these members matters: the paths are made from the folder, and the panel is
    // destroyed before the folder is deleted.
    QTemporaryDir folder_;
    const std::wstring upper_ = folder_.filePath("upper.stl").toStdWString();
    const std::wstring lower_ = folder_.filePath("lower.stl").toStdWString();
    MainPanel panel_;
};

bool RequireDisplay(benchmark::State& state)
{
    return Require(state, !qEnvironmentVariableIsEmpty("DISPLAY"), "No display");
}

void WindowScansToPicture(benchmark::State& state)
{
    if (!RequireDisplay(state))
        return;
    Window window(state);
    for (auto _ : state) {
        Require(state, window.LoadScans(), "Not loaded");
        window.Draw();
    }
    Require(state, window.ShowsModel(), "Not drawn");
}

/// Undo and redo in turn, each with its picture.
void WindowUndoOfMovedJaw(benchmark::State& state)
{
    if (!RequireDisplay(state))
        return;
    Window window(state);
    History::HistoryStack& history = *History::HistoryStack::Instance();
    if (!Require(state, window.LoadScans(), "Not loaded"))
        return;
    window.workflow.GoToStep(Positioning);
    window.MoveLowerJaw();
    window.Draw();
    Require(state, history.CanUndo(), "Not recorded");
    for (auto _ : state) {
        // The first round finds nothing to redo and undoes the move, the second redoes it. Four
        // rounds are undo, redo, undo, redo, and leave the jaw moved for the check below.
        history.CanRedo() ? history.Redo() : history.Undo();
        window.Draw();
    }
    Require(state, window.ShowsModel(), "Not drawn");
}

/// Without the picture, but with a view's context at hand for the height maps.
void WindowApplyWithOcclusion(benchmark::State& state)
{
    if (!RequireDisplay(state))
        return;
    Window window(state);
    if (!Require(state, window.LoadScans(), "Not loaded"))
        return;
    window.workflow.GoToStep(Occlusion);
    // Finishes what the change of step has asked for, before the clock runs.
    window.Draw();
    for (auto _ : state) {
        window.MoveLowerJaw();
        window.files.GetGeometry()->CalculateOcclusion(true);
    }
    Require(state, window.files.GetGeometry()->HasOcclusionDistance(), "No distance");
}

void OnJaws(benchmark::internal::Benchmark* pBenchmark)
{
    // Each number arrives as state.range(0) and decides the size of the generated teeth.
    pBenchmark->Arg(250'000)->Arg(1'000'000);
    // Real time includes the waiting for the graphics card, and the CPU time is that of all
    // threads rather than of the main one alone.
    pBenchmark->Unit(benchmark::kMillisecond)->UseRealTime()->MeasureProcessCPUTime();
}

BENCHMARK(WindowScansToPicture)->Apply(OnJaws)->Iterations(1);
BENCHMARK(WindowUndoOfMovedJaw)->Apply(OnJaws)->Iterations(4);
BENCHMARK(WindowApplyWithOcclusion)->Apply(OnJaws)->Iterations(4);

} // namespace
} // namespace Kiru::Controller

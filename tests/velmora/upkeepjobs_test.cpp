/*
 * Turns a damaged scan into a solid model in the steps a user would take, then undoes and redoes
 * the whole chain. After each step a snapshot goes into a list, so the entries of the list and
 * those of the history run side by side. This works only if each step adds exactly one entry to
 * the history. Run starts a job behind the progress dialog, checks that the dialog was there and
 * takes the snapshot.
 */
#include "kiru/geometryjob/geometryjobform.h"
#include "kiru/geometryjob/gj_fillsmallholles.h"
#include "kiru/geometryjob/gj_smoothedges.h"
#include "kiru/progressfactory/progressfactory.h"
#include "tests/geometryjobs/jobfixture.h"
#include "tests/velmora/editortest.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/viewscontroller.h"

#include <QProgressDialog>
#include <QtTest>

using namespace Kiru;
using namespace Kiru::Controller;
using Fixtures::Editor;
using Geometry::Snapshot;

namespace
{

class UpkeepJobsInEditorTest : public Fixtures::EditorTest
{
protected:
    /// A scan with a hole in its gum and a crumb beside it.
    void WriteDamagedScan()
    {
        // The erased faces open the hole, and the sphere becomes a part of its own beside the jaw.
        Fixtures::Surface scan = Fixtures::JawScan(20000, true);
        scan.faces.erase(scan.faces.begin() + 10000, scan.faces.begin() + 10010);
        Fixtures::WriteStl(Fixtures::Join(scan, Fixtures::Sphere({0, 0, 5}, 3, 500)), Path(L"upper.stl"));
    }
    /// Behind the progress dialog, as a button of a tab starts it.
    template <typename Job>
    void Run(const wchar_t* label)
    {
        Job job(files.GetGeometry());
        bool bDialog = false;
        QTimer timer;
        QObject::connect(&timer, &QTimer::timeout, [&] {
            bDialog |= qobject_cast<QProgressDialog*>(QApplication::activeModalWidget()) != nullptr;
        });
        // With an interval of 0 it fires whenever events are handled. The flag is thus set if the
        // dialog was active at one of these moments, even if it is gone when Run returns.
        timer.start(0);
        job.Run(ProgressFactory::ProgressFactory::Instance()->GetProgress(), label);
        EXPECT_TRUE(bDialog);
        EXPECT_TRUE(job.IsSucceeded());
        // Decided when compiling, by whether the job has such a member. A job without it gets no
        // entry here, so its step has to reach the history by itself.
        if constexpr (requires { job.pHistorySet; })
            History::HistoryStack::Instance()->AddSet(std::move(job.pHistorySet));
        files.GetGeometry()->UnselectObject();
        ViewsController::GetInstance()->UpdateViews();
        states.emplace_back(*files.GetGeometry());
    }

    FileControler& files = *FileControler::GetInstance();
    std::vector<Snapshot> states;
};

TEST_F(UpkeepJobsInEditorTest, MakeAModelOfAScanAndTakeItBack)
{
    WriteDamagedScan();
    Editor editor;
    editor.Click("Start the chosen work");
    editor.ChooseFile("Maxilla", "upper.stl");
    editor.ChooseFile("Mandible", "lower.STL");
    editor.Click("Go to next step");
    editor.TakePicture("upkeep_1_scans");
    // Loading the scans must not count as a step. The first snapshot is taken right after, so it
    // belongs to the empty history.
    History::HistoryStack::Instance()->Clear();
    states.emplace_back(*files.GetGeometry());

    files.GetGeometry()->RemoveSmallObjects(10000);
    states.emplace_back(*files.GetGeometry());
    editor.TakePicture("upkeep_2_parts");
    Run<Geometry::GJ_FillSmallHolles>(L"Filling small holes...");
    Run<Geometry::GJ_SmoothEdges>(L"Align edges...");
    editor.TakePicture("upkeep_3_smooth");
    // The points belong to the surface as it is now, so they are picked after smoothing and before
    // the job that needs them.
    PickFormPoints(*files.GetGeometry()->vObjects[0]);
    Run<Geometry::GeometryJobForm>(L"Creating form...");
    editor.TakePicture("upkeep_4_form");
    const Fixtures::SurfaceFacts facts = Examine(GetSurface(*files.GetGeometry()->vObjects[0]));
    EXPECT_TRUE(facts.IsSolid()) << facts;
    EXPECT_EQ(facts.nParts, 1);
    EXPECT_GT(editor.GetLitHalves().first, 0.1);

    // The test in the condition already lowers i. With five snapshots the body runs for 3, 2, 1
    // and 0, which makes four undos, each compared with the state before its step.
    for (size_t i = states.size() - 1; i-- > 0;) {
        editor.Press(Qt::Key_Z, Qt::ControlModifier);
        EXPECT_TRUE(Snapshot(*files.GetGeometry()) == states[i]) << i;
    }
    // An entry left over would mean that a step had added more than one.
    EXPECT_FALSE(History::HistoryStack::Instance()->CanUndo());
    for (size_t i = 1; i < states.size(); ++i)
        editor.Press(Qt::Key_Y, Qt::ControlModifier);
    EXPECT_TRUE(Snapshot(*files.GetGeometry()) == states.back());
}

} // namespace

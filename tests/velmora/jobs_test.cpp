/*
 * Sends scans and models through a chain of geometry jobs in the running editor, then takes all of
 * it back and does it again with the keys. Run() starts a job behind its progress dialog, hands
 * the changes to the history and appends a snapshot to states, which CheckUndoAndRedo() walks
 * through afterwards. A test has to clear the history and store the first snapshot itself before
 * it changes anything, because the list needs one entry more than there are undo steps.
 */
#include "kiru/geometryjob/geometryjobform.h"
#include "kiru/geometryjob/geometryjobholes.h"
#include "kiru/geometryjob/geometryjobhollow.h"
#include "kiru/geometryjob/geometryjobplanecut.h"
#include "kiru/geometryjob/gj_fillsmallholles.h"
#include "kiru/geometryjob/gj_smoothedges.h"
#include "kiru/geometryjob/toolparameters.h"
#include "kiru/progressfactory/progressfactory.h"
#include "tests/geometryjob/jobfixture.h"
#include "tests/velmora/editortest.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/viewscontroller.h"

#include <QProgressDialog>
#include <QTest>

using namespace Kiru;
using namespace Kiru::Controller;
using Fixtures::Editor;
using Geometry::Snapshot;

namespace
{

class JobsInEditorTest : public Fixtures::EditorTest
{
protected:
    /// A scan with a hole in its gum and a crumb beside it.
    void WriteDamagedScan()
    {
        Fixtures::Surface scan = Fixtures::JawScan(20000, true);
        // Faces 10000 to 10009 go, ten in a row, so the surface needs at least 10010 of them.
        scan.faces.erase(scan.faces.begin() + 10000, scan.faces.begin() + 10010);
        Fixtures::WriteStl(Fixtures::Join(scan, Fixtures::Sphere({0, 0, 5}, 3, 500)), Path(L"upper.stl"));
    }
    /// Behind the progress dialog, as a button of a tab starts it.
    template <typename Job, typename... Arguments>
    void Run(const wchar_t* label, Arguments... arguments)
    {
        Job job(files.GetGeometry(), arguments...);
        bool bDialog = false;
        QTimer timer;
        // With an interval of zero this runs whenever events are handled during the job. Once the
        // dialog has been seen the flag stays set, even though the dialog is gone at the end.
        QObject::connect(&timer, &QTimer::timeout, [&] {
            bDialog |= qobject_cast<QProgressDialog*>(QApplication::activeModalWidget()) != nullptr;
        });
        timer.start(0);
        job.Run(ProgressFactory::ProgressFactory::Instance()->GetProgress(), label);
        EXPECT_TRUE(bDialog);
        EXPECT_TRUE(job.IsSucceeded());
        // Decided for each type of job at compile time: where there is no such member, the line
        // below isn't compiled at all.
        if constexpr (requires { job.pHistorySet; })
            History::HistoryStack::Instance()->AddSet(std::move(job.pHistorySet));
        // Comes before the snapshot, so that each one made here shows a case with nothing
        // selected.
        files.GetGeometry()->UnselectObject();
        ViewsController::GetInstance()->UpdateViews();
        states.emplace_back(*files.GetGeometry());
    }

    /// With the keys, step by step and to the byte.
    void CheckUndoAndRedo(Editor& editor)
    {
        // The decrement is in the condition: with four states the body sees 2, 1 and 0, one undo
        // for each. The list must not be empty, or the subtraction would wrap around.
        for (size_t i = states.size() - 1; i-- > 0;) {
            editor.Press(Qt::Key_Z, Qt::ControlModifier);
            EXPECT_TRUE(Snapshot(*files.GetGeometry()) == states[i]) << i;
        }
        EXPECT_FALSE(History::HistoryStack::Instance()->CanUndo());
        // One redo fewer than there are states; just the end of the way is compared.
        for (size_t i = 1; i < states.size(); ++i)
            editor.Press(Qt::Key_Y, Qt::ControlModifier);
        EXPECT_TRUE(Snapshot(*files.GetGeometry()) == states.back());
    }

    FileControler& files = *FileControler::GetInstance();
    std::vector<Snapshot> states;
};

TEST_F(JobsInEditorTest, MakeAModelOfAScanAndTakeItBack)
{
    WriteDamagedScan();
    Editor editor;
    editor.StartWithScans();
    editor.TakePicture("upkeep_1_scans");
    // Loading the scans is no part of what is taken back, so the history begins together with the
    // first snapshot.
    History::HistoryStack::Instance()->Clear();
    states.emplace_back(*files.GetGeometry());

    // This is called directly and not through Run(), so its snapshot has to be added by hand.
    files.GetGeometry()->RemoveSmallObjects(10000);
    states.emplace_back(*files.GetGeometry());
    editor.TakePicture("upkeep_2_parts");
    Run<Geometry::GJ_FillSmallHolles>(L"Filling small holes...");
    Run<Geometry::GJ_SmoothEdges>(L"Align edges...");
    editor.TakePicture("upkeep_3_smooth");
    PickFormPoints(*files.GetGeometry()->vObjects[0]);
    Run<Geometry::GeometryJobForm>(L"Creating form...");
    editor.TakePicture("upkeep_4_form");
    // The hole has to be closed and the crumb gone: one solid part is left.
    const Fixtures::SurfaceFacts facts = Examine(GetSurface(*files.GetGeometry()->vObjects[0]));
    EXPECT_TRUE(facts.IsSolid()) << facts;
    EXPECT_EQ(facts.nParts, 1);
    EXPECT_GT(editor.GetLitHalves().first, 0.1);

    CheckUndoAndRedo(editor);
}

TEST_F(JobsInEditorTest, CutHollowAndDrillModels)
{
    Fixtures::WriteStl(Fixtures::JawModel(50000, true), Path(L"upper.stl"));
    Fixtures::WriteStl(Fixtures::JawModel(50000, false), Path(L"lower.STL"));
    Editor editor;
    editor.StartWithScans();
    editor.TakePicture("cutting_1_models");
    History::HistoryStack::Instance()->Clear();
    states.emplace_back(*files.GetGeometry());

    // Off the back teeth, and slices of the bases.
    const auto& objects = files.GetGeometry()->vObjects;
    const Math::BoundingBox upper = objects[0]->CalculateWorldBoundBox();
    const Math::BoundingBox lower = objects[1]->CalculateWorldBoundBox();
    Tabs::CutPlanesParameters& planes = *Tabs::GetCutPlanesParameters();
    // The positions are whole numbers. An upper model that ends at z = 20 gives (20 - 4 - 10) *
    // 300 = 1800 for blue, and a lower one that begins at -20 gives -1800 for green, since its
    // base lies on the other side.
    planes.nRedPosition = static_cast<int>((upper.ptMax.y - 15 - 15) * 300);
    planes.nBluePosition = static_cast<int>((upper.ptMax.z - 4 - 10) * 300);
    planes.nGreenPosition = static_cast<int>((lower.ptMin.z + 4 + 10) * 300);
    // The three flags choose red, blue and green. One plane for each run makes each cut an undo
    // step of its own.
    Run<Geometry::GeometryJobPlaneCut>(L"Cutting by red plane...", true, false, false);
    editor.TakePicture("cutting_2_red");
    Run<Geometry::GeometryJobPlaneCut>(L"Cutting by blue plane...", false, true, false);
    Run<Geometry::GeometryJobPlaneCut>(L"Cutting by green plane...", false, false, true);
    editor.TakePicture("cutting_3_bases");
    Run<Geometry::GeometryJobHollow>(L"Creating hollow...");
    for (Geometry::GeometryObject* pObject : objects) {
        const Math::BoundingBox& box = pObject->boundBox;
        // The hole starts on the base, which is the lowest z of a lower model and the highest of
        // an upper one. The points have to be there before the job runs.
        const float z = pObject->IsLowerJawObject() ? box.ptMin.z : box.ptMax.z;
        pObject->parameters.secondPoints.push_back({{0, box.ptMin.y + 8, z}});
    }
    Run<Geometry::GeometryJobHoles>(L"Creating holes...");
    editor.TakePicture("cutting_4_holes");
    for (Geometry::GeometryObject* pObject : objects) {
        const Fixtures::SurfaceFacts facts = Examine(GetSurface(*pObject));
        EXPECT_TRUE(facts.IsSolid()) << facts;
        EXPECT_EQ(facts.nParts, 1);
    }
    CheckUndoAndRedo(editor);
}

} // namespace

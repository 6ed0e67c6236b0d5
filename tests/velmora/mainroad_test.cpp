/*
 * Plays the main road of a user: load two jaws, walk through the steps, save, leave and open the
 * case again. Another test does the same with sample scans, and the last one lets an editor end
 * without saving and recovers the case. Each takes the models from the controller before the first
 * editor goes and compares them with those the second one has loaded. The blocks around the first
 * editors matter, since the next must not start before the last is gone.
 */
#include "kiru/components/glwidget.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/study.h"
#include "kiru/utils/paths.h"
#include "tests/support/fixtures/surfaces.h"
#include "tests/velmora/editortest.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/workflow.h"

#include <QAbstractButton>
#include <QApplication>
#include <QFileDialog>
#include <QTest>
#include <gtest/gtest.h>

using namespace Kiru;
using namespace Kiru::Controller;
using Fixtures::Editor;
using Fixtures::WaitFor;

namespace
{

class MainRoadTest : public Fixtures::EditorTest
{
};

/// What must be the same when a case is opened again: the objects, and each corner at its place.
struct Model {
    int code;
    size_t nFaces;
    std::vector<Math::Point> corners;
};

// Corners are stored after the object's matrix was applied, so a comparison covers shape and place
// together. A jaw that comes back with the right mesh but a lost movement is noticed.
std::vector<Model> GetModels()
{
    std::vector<Model> models;
    const Geometry::Geometry* pGeometry = FileControler::GetInstance()->GetGeometry();
    for (const auto& pObject : pGeometry->vObjects) {
        Math::Matrix matrix;
        pGeometry->GetObjectMatrix(matrix, static_cast<uint32_t>(pObject->GetTypeCode()));
        models.push_back({pObject->GetTypeCode(), pObject->vecFaces.size(), {}});
        for (const auto& vertex : pObject->vecVertices)
            models.back().corners.push_back(vertex.ptPosition * matrix);
    }
    return models;
}

// Expects the same order of objects and corners, as both are compared by index. A failed ASSERT
// leaves this function but not the test that called it.
void ExpectSame(const std::vector<Model>& models, const std::vector<Model>& expected)
{
    ASSERT_EQ(models.size(), expected.size());
    for (size_t i = 0; i < models.size(); ++i) {
        EXPECT_EQ(models[i].code, expected[i].code);
        EXPECT_EQ(models[i].nFaces, expected[i].nFaces);
        ASSERT_EQ(models[i].corners.size(), expected[i].corners.size());
        // One distance for the whole object gives one failure instead of one for each corner that
        // is off.
        float fFarthest = 0;
        for (size_t k = 0; k < models[i].corners.size(); ++k)
            fFarthest = std::max(fFarthest, models[i].corners[k].Distance(expected[i].corners[k]));
        EXPECT_LT(fFarthest, 1e-4f);
    }
}

// Counts from one, while the workflow counts from zero.
size_t GetStep()
{
    return Workflow::GetInstance()->GetCurrentStepIndex() + 1;
}

TEST_F(MainRoadTest, FromTwoScansToTheSameCaseOnTheNextDay)
{
    std::vector<Model> saved;
    {
        Editor editor;
        editor.TakePicture("1_start");
        editor.Start();
        EXPECT_FALSE(editor.FindButton("Go to next step")->isEnabled());
        editor.TakePicture("2_files");
        editor.ChooseFile("Maxilla", "upper.stl");
        editor.TakePicture("3_upper");
        editor.ChooseFile("Mandible", "lower.STL");
        editor.TakePicture("4_both");

        editor.Click("Go to next step");
        EXPECT_EQ(GetStep(), 2u);
        const auto [above, below] = editor.GetLitHalves();
        EXPECT_GT(above, 0.05);
        EXPECT_GT(below, 0.05);
        editor.TakePicture("5_front");
        editor.Click("Show the maxilla");
        // Both start with the opposite of what is expected, so the checks fail if the call leaves
        // them untouched.
        bool bMaxilla = false;
        bool bMandible = true;
        editor.GetView()->GetShownJaws(bMaxilla, bMandible);
        EXPECT_TRUE(bMaxilla);
        EXPECT_FALSE(bMandible);
        editor.Click("Show both jaws");

        Components::GLWidget* pView = editor.GetView();
        const QPoint middle = pView->rect().center();
        editor.Drag(pView, middle, middle + QPoint(60, 40));
        editor.TakePicture("6_turned");
        // The angle of 480 is four notches of 120.
        QWheelEvent wheel(middle, pView->mapToGlobal(middle), {}, {0, 480}, {}, {}, Qt::NoScrollPhase, false);
        QCoreApplication::sendEvent(pView, &wheel);
        editor.TakePicture("7_zoomed");
        // The lower half has to be lit by over a fifth more than before turning and zooming: from
        // 0.10 it must exceed 0.12.
        EXPECT_GT(editor.GetLitHalves().second, 1.2 * below);

        editor.Press(Qt::Key_Right);
        EXPECT_EQ(GetStep(), 3u);
        editor.Press(Qt::Key_Left);
        EXPECT_EQ(GetStep(), 2u);
        // Changes of the step can be undone as well. The keys went 2, 3, 2, so the first undo
        // leads back to 3 and the second to 2; the two redos repeat this way, 3 and then 2.
        editor.Press(Qt::Key_Z, Qt::ControlModifier);
        EXPECT_EQ(GetStep(), 3u);
        editor.Click("Undo");
        EXPECT_EQ(GetStep(), 2u);
        editor.Press(Qt::Key_Y, Qt::ControlModifier);
        EXPECT_EQ(GetStep(), 3u);
        editor.Click("Redo");
        EXPECT_EQ(GetStep(), 2u);

        editor.Press(Qt::Key_S, Qt::ControlModifier);
        // The key press returns while the dialog is still open, so it can be found here as the
        // active modal widget.
        auto* pDialog = qobject_cast<QFileDialog*>(QApplication::activeModalWidget());
        ASSERT_TRUE(pDialog);
        editor.TakePicture("8_save");
        // Return accepts the dialog with the name it proposes.
        QTest::keyClick(pDialog, Qt::Key_Return);
        saved = GetModels();
        ASSERT_EQ(saved.size(), 2u);
        EXPECT_TRUE(FileControler::GetInstance()->GetCase().IsSaved());

        // The answer has to be arranged before the click that brings up the question.
        editor.WillAnswer("Do You really want close this case?", "Yes");
        editor.Click("Go to home");
        EXPECT_TRUE(editor.HasAnsweredAll());
        EXPECT_LT(editor.FindButton("End the program")->width(), 100) << "beside its picture is background";
        // The click waits in the event queue until exec runs. Clicked directly, it would come
        // before there is a loop to end, and exec would then not return.
        QTimer::singleShot(0, &editor.panel, [&] { editor.Click("End the program"); });
        EXPECT_EQ(QApplication::exec(), 0);
    }
    {
        Editor editor;
        ApplicationSettings::GetInstance()->WorkingDirectory = ApplicationSettings::GetModelsPath();
        editor.Start();
        // Just one file is chosen, yet the comparison below expects both jaws, since a case file
        // holds the two together.
        editor.ChooseFile("Maxilla", "4711_upper_working_copy.qz7");
        editor.TakePicture("9_reopened");
        ExpectSame(GetModels(), saved);
        EXPECT_EQ(FileControler::GetInstance()->GetGeometry()->GetSelectedMoveable(), nullptr);
        EXPECT_EQ(FileControler::GetInstance()->GetMandibleName(), "lower");
        EXPECT_EQ(FileControler::GetInstance()->GetCase().GetProposedName(false), "4711_lower");
        editor.Click("Go to next step");
        EXPECT_GT(editor.GetLitHalves().first, 0.05);
    }
}

TEST_F(MainRoadTest, OpensAPatientsJaws)
{
    const std::wstring upper = Fixtures::FindSample("jaws/p26_jaw_upper.stl");
    const std::wstring lower = Fixtures::FindSample("jaws/p26_jaw_lower.stl");
    if (upper.empty() || lower.empty())
        GTEST_SKIP() << "there are no sample scans beside the checkout";
    FileControler& files = *FileControler::GetInstance();
    std::vector<Model> saved;
    {
        Editor editor;
        editor.Start();
        ASSERT_TRUE(files.LoadMaxillaFile(upper));
        ASSERT_TRUE(files.LoadMandibleFile(lower));
        editor.TakePicture("patient_files");
        editor.Click("Go to next step");
        EXPECT_GT(editor.GetLitHalves().first, 0.05);
        EXPECT_GT(editor.GetLitHalves().second, 0.05);
        editor.TakePicture("patient_front");
        saved = GetModels();
        // The path has to be set before Save, and the same one is loaded by the second editor.
        files.GetStudy()->SetModelFilePath(Path(L"patient.qz7"), nullptr, true);
        ASSERT_TRUE(files.GetStudy()->Save());
    }
    // The first editor ended without closing its case, so the next may ask about a crash. With
    // "No", what is compared comes from the saved file and not from a recovery.
    Editor editor(QList<Editor::Answer>{{"Sorry for last program crash", "No"}});
    ASSERT_TRUE(files.LoadFile(Path(L"patient.qz7")));
    ExpectSame(GetModels(), saved);
}

TEST_F(MainRoadTest, CrashLeavesTheCaseToTheNextStart)
{
    std::vector<Model> before;
    {
        Editor editor;
        editor.StartWithScans();
        editor.Click("Go to next step");
        // The automatic save has to be on the disk before the editor goes, or there would be
        // nothing to recover.
        ASSERT_TRUE(WaitFor([] { return Utils::FileExists(Studies::Study::GetAutoSavePath()); }));
        before = GetModels();
    }
    Editor editor(QList<Editor::Answer>{{"Sorry for last program crash", "Yes"}});
    // The case may arrive after the constructor has returned, so the test waits for objects before
    // it looks at them.
    ASSERT_TRUE(WaitFor([] { return FileControler::GetInstance()->HasObjects(); }));
    QTest::qWait(200);
    editor.TakePicture("10_recovered");
    ExpectSame(GetModels(), before);
    EXPECT_EQ(GetStep(), 3u);
    EXPECT_GT(editor.GetLitHalves().second, 0.05);
}

} // namespace

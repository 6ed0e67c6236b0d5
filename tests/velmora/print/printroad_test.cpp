/*
 * Drives the print workflow through its panel, from import to export, by clicks, typed values and
 * mouse gestures, and then checks the meshes, uploads, notices and undo history that result. A
 * parameterised fixture runs the walk by hand and the automatic run on generated and on real jaws;
 * the plain tests after it take jaws that lie, lean, are cut, incomplete or exchanged. Most
 * automatic tests go one way: load jaws, walk to a step, tick the steps, register the expected
 * dialogs, run. An answer has to be registered before the action that opens its dialog. Settings,
 * history and the file controller are singletons, so test and panel work on the same state.
 */
#include "kiru/components/controls/doublespinbox.h"
#include "kiru/components/glwidget.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometryjob/keptscan.h"
#include "kiru/geometryjob/toolparameters.h"
#include "kiru/history/historystack.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/study.h"
#include "kiru/text/casetexts.h"
#include "kiru/utils/paths.h"
#include "tests/support/objects.h"
#include "tests/velmora/print/printtest.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/tabs/transformtab.h"

#include <QAbstractButton>
#include <QApplication>
#include <QCheckBox>
#include <QDialog>
#include <QDoubleSpinBox>
#include <QLabel>
#include <QLineEdit>
#include <QRegularExpression>
#include <QScrollBar>
#include <QTest>

namespace Kiru::Fixtures
{
namespace
{

using Controller::FileControler;

// Turns the slider position of the red plane into a y coordinate, to be compared with
// boundBox.ptMax.y. Position 0 stands for y = 15 and 300 steps for one unit, so position 6000
// gives 6000 / 300 + 15 = 35.
float GetRedPlane()
{
    // The cast comes before the division, so that the fraction survives an integer position: 100 /
    // 300 has to give 0.33 and not 0.
    return static_cast<float>(Tabs::GetCutPlanesParameters()->nRedPosition) / 300 + 15;
}

/// The part of a view for which this holds.
template <typename Test>
double GetShare(const QImage& picture, const QWidget& view, const Test& isCounted)
{
    // The picture shows the whole window, so the view's rectangle is found by mapping its origin
    // there. Scaling to a fixed square, whatever the aspect ratio, makes the share independent of
    // the view's size.
    const QImage shown = picture.copy({view.mapTo(view.window(), {}), view.size()}).scaled(120, 120);
    int nCounted = 0;
    // One index walks through the 14400 pixels row by row: i = 125 is column 5 of row 1.
    for (int i = 0; i < 120 * 120; ++i)
        nCounted += isCounted(shown.pixelColor(i % 120, i / 120));
    // The divisor is a double, as two integers would give 0 for any share below the whole. 720
    // counted pixels give 0.05.
    return nCounted / (120.0 * 120);
}

/// With generated jaws, and with real ones.
class PrintRoadTest : public PrintTest, public testing::WithParamInterface<bool>
{
protected:
    // Chooses the jaws by the parameter of the test. A skip in SetUp keeps the test body from
    // running, so the bodies may rely on jaws that aren't empty.
    void SetUp() override
    {
        jaws = GetParam() ? RealTeeth(true) : GeneratedTeeth(12000);
        if (jaws.IsEmpty())
            GTEST_SKIP() << "no sample jaws";
    }

    // The prefix keeps the pictures of the two parameter runs apart, which would otherwise share
    // their names.
    QImage Look(const QString& name) { return editor.TakePicture((GetParam() ? "real_" : "made_") + name); }

    // Undoes until the history is empty and expects the first step, the surfaces as they were
    // loaded and opaque jaws. It compares with the member jaws, so a test has to leave that
    // unchanged after Start.
    void ExpectUndoLeadsBackToTheScans()
    {
        // The bound of 100 ends the loop even if the history never reports that it is empty; the
        // checks below then fail, and the test doesn't hang.
        for (int i = 0; i < 100 && History::HistoryStack::Instance()->CanUndo(); ++i)
            Undo();
        EXPECT_EQ(GetStep(), Import);
        for (const LabelledJaw* pJaw : {&jaws.upper, &jaws.lower}) {
            EXPECT_LT(GetLargestShift(GetSurface(GetJaw(pJaw->bUpper)), pJaw->surface), 0.001f);
            EXPECT_EQ(GetJaw(pJaw->bUpper).GetShownColour().a, 1);
        }
    }

    // The jaws as they were given to Start. They serve as the reference for the teeth in the
    // exported files and for the state after the last undo.
    Dentition jaws;
};

// Walks through the nine steps by their buttons, each working on what the one before has left. The
// values kept on the way (centred, fBack, volumes) are what the exported files are measured
// against at the end.
TEST_P(PrintRoadTest, NineStepsByHand)
{
    // The folder is named by the barcode and outlives a run. Files left in it would count as those
    // of an earlier case and spoil the count of snapshots at the end.
    QDir snapshots(QString::fromStdWString(ApplicationSettings::GetModelsPath()) + "B 17");
    snapshots.removeRecursively();
    Start(jaws);
    // With an empty barcode the button must lead nowhere: the message comes, and the step stays
    // Import.
    Type("Barcode of the case", "");
    editor.WillAnswer("Please set barcode first!", "OK");
    editor.Click("Go to next step");
    ASSERT_EQ(GetStep(), Import);
    Type("Barcode of the case", "B 17");
    Look("1_import");
    GoTo(Position);
    editor.Click("Move both jaws to the center");
    Look("2_position");
    // Only the surfaces are replaced in the copy, while the labels stay, so that the exported
    // teeth can be compared with where they stand after step 2. The assertion below makes sure
    // that centring has moved anything at all.
    Dentition centred = jaws;
    centred.upper.surface = GetSurface(GetJaw(true));
    centred.lower.surface = GetSurface(GetJaw(false));
    ASSERT_GT(GetLargestShift(centred.upper.surface, jaws.upper.surface), 0.1f);

    // A dab of the brush takes some gum at the front of the upper jaw.
    GoTo(Contour);
    LookAt(true);
    editor.Click("Mark area by Brush");
    EXPECT_EQ(Find<QDoubleSpinBox>("Set brush Width").value(), 1.5);
    Type("Set brush Width", "2");
    RightClick({0, 0, 12});
    const size_t nMarked = GetJaw(true).GetMarkedFaces().size();
    ASSERT_GT(nMarked, 0u);
    Look("3_brush");
    editor.Click("Cut off Selected");
    // There is one label per face of the loaded scan, so this says that exactly the marked faces
    // went and no others.
    EXPECT_EQ(GetJaw(true).GetFaceCount(), jaws.upper.labels.size() - nMarked);
    editor.Click("Remove small objects, fill small holes and align edges");

    GoTo(Form);
    EXPECT_FALSE(editor.FindButton("Go to next step")->isEnabled());
    Look("4_points");
    // A copy and not a reference, because reversing exchanges the points: the first one is then
    // found at index 1. The second click puts them back before the base is made.
    const Math::Point first = GetJaw(true).parameters.objectPoints.at(0).ptPosition;
    editor.Click("Reverse base Direction");
    EXPECT_EQ(GetJaw(true).parameters.objectPoints.at(1).ptPosition, first);
    editor.Click("Reverse base Direction");
    editor.Click("Add model Base");
    EXPECT_TRUE(editor.FindButton("Go to next step")->isEnabled());
    Look("4_forms");

    // What is marked is what goes.
    GoTo(Planes);
    LookAt(true);
    // Counts a pixel as red above 110 if red is also more than twice the green: red 200 with green
    // 80 counts, with green 120 it doesn't.
    const auto isRed = [](const QColor& c) { return c.red() > 110 && c.red() > 2 * c.green(); };
    editor.Drag(pView, {60, 160}, {260, 160});
    EXPECT_GT(GetShare(Look("5_planes"), *pView, isRed), 0.03);
    const float fProposed = GetRedPlane();
    // One page of the slider is one millimetre, 300 steps. The difference is taken without its
    // sign, as the direction of the key doesn't matter here.
    QTest::keyClick(&Find<QScrollBar>("Models Backplane Position"), Qt::Key_PageUp);
    const float fBack = GetRedPlane();
    EXPECT_NEAR(std::abs(fBack - fProposed), 1, 0.001);
    editor.Click("Cut by Backplane");
    // After this cut the lower jaw ends exactly at the plane. Faces are still marked, since the
    // other planes haven't cut yet; after the cut by all planes no mark is left on either jaw.
    EXPECT_NEAR(GetJaw(false).boundBox.ptMax.y, fBack, 0.001);
    EXPECT_FALSE(GetJaw(false).GetMarkedFaces().empty());
    editor.Click("Cut by All planes");
    EXPECT_TRUE(GetJaw(true).GetMarkedFaces().empty() && GetJaw(false).GetMarkedFaces().empty());
    EXPECT_LT(GetShare(Look("5_cut"), *pView, isRed), 0.02);

    GoTo(Hollow);
    LookAt(true);
    Type("Set Thickness", "2");
    editor.Click("Create Hollow model(s)");
    // The wall of a closed cavity isn't connected with the outer skin, so a hollow model has at
    // least two parts until a drain joins them.
    EXPECT_GE(ExamineJaw(true).nParts, 2);
    const auto isGreen = [](const QColor& c) { return c.green() > c.red() + 15; };
    EXPECT_FALSE(GetJaw(true).GetMarkedFaces().empty());
    // The picture is taken anew in each round, since the view may need some time before it shows
    // the cavity.
    EXPECT_TRUE(WaitFor([&] { return GetShare(Look("6_cavity"), *pView, isGreen) > 0.05; }))
        << "the cavity shows through";

    GoTo(Holes);
    LookAt(false);
    EXPECT_EQ(Find<QDoubleSpinBox>("Set Depth of holes").value(), 3.5);
    EXPECT_FALSE(editor.FindButton("Cut Holes")->isEnabled());
    // The base of the lower jaw is at its lowest z, so the point is put on the underside. One
    // point is enough to enable the cut, and the arrangement then leaves three in all.
    RightClick({0, -12, GetJaw(false).boundBox.ptMin.z});
    EXPECT_EQ(GetJaw(false).parameters.secondPoints.size(), 1u);
    EXPECT_TRUE(editor.FindButton("Cut Holes")->isEnabled());
    editor.Click("Arrange holes automatically");
    EXPECT_EQ(GetJaw(false).parameters.secondPoints.size(), 3u);
    Look("7_points");
    editor.Click("Cut Holes");
    Look("7_holes");

    GoTo(Text);
    LookAt(true);
    EXPECT_EQ(Find<QLineEdit>("Text on Upper model").text(), "B 17_upper");
    Type("Text on Upper model", "Jan R up");
    Type("Text on Lower model", "Jan R low");
    Type("Set text High", "1");
    // The base of the upper jaw is at its highest z, which is where its label goes. The click has
    // to land within half a millimetre of this place.
    const Math::Point place(0, 3, GetJaw(true).boundBox.ptMax.z);
    RightClick(place);
    Math::Point placed;
    EXPECT_LT(pDocument->GetTexts().GetText(true).GetPlacementPoint(placed).Distance(place), 0.5f);
    EXPECT_GT(GetShare(Look("8_preview"), *pView, [](const QColor& c) { return c.red() > c.green() + 60; }),
              0.002);
    // Lower jaw first, so that bUpper serves as the index: false is 0, true is 1.
    const double volumes[] = {ExamineJaw(false).fVolume, ExamineJaw(true).fVolume};
    editor.Click("Cut 3D Text");
    EXPECT_FALSE(editor.FindButton("Cut 3D Text")->isEnabled());
    Look("8_text");

    GoTo(Export);
    Look("9_export");
    editor.WillAnswer("upload 2 models: \nB 17_Jan R up_done\nB 17_Jan R low_done", "Confirm");
    editor.Click("Upload models for Conversion");
    for (const bool bUpper : {true, false}) {
        const Surface model = ReadExport(bUpper ? "B 17_Jan R up_done" : "B 17_Jan R low_done");
        // Volumes of closed models come out negative here, so taking letters out raises the value:
        // from -20000 to -19950 is a gain of 50, and more than 10 is asked for.
        EXPECT_GT(Examine(model).fVolume - volumes[bUpper], 10) << "the text is cut out";
        // The limit lies 0.01 in front of the cut, so that corners on the plane itself don't
        // count. The teeth before it have to be where step 2 had put them, without exception.
        EXPECT_EQ(GetUnmovedTeeth(bUpper ? centred.upper : centred.lower, model, fBack - 0.01f), 1);
    }
    EXPECT_EQ(GetUploads().size(), 4);
    EXPECT_EQ(desktop.opened, QStringList(uploads.path() + "/"));
    // The pattern "_ma*" matches both maxilla and mandible, so each stage has to have left one
    // file per jaw.
    for (const QString stage : {"raw", "after_positioning", "after_cut", "after_close"})
        EXPECT_EQ(snapshots.entryList({stage + "_ma*.stl"}).size(), 2) << stage.toStdString();
    ExpectUndoLeadsBackToTheScans();
}

// Runs the steps twice: first with five boxes ticked, which ends at Hollow, then with all of them,
// which ends at Export with the files written. Undoing then leads back through the looks of the
// steps to the scans.
TEST_P(PrintRoadTest, AutoDoesWhatIsTicked)
{
    const auto tick = [this](int nBoxes, Qt::Key closingKey) {
        // The click below returns only when the modal dialog is closed. The timer is therefore
        // started first and fires inside the dialog's own event loop, where it can tick the boxes
        // and press the closing key.
        QTimer::singleShot(0, [=, this] {
            QWidget* pDialog = QApplication::activeModalWidget();
            for (QCheckBox* pBox : pDialog->findChildren<QCheckBox*>().mid(0, nBoxes)) {
                // A space toggles, so a box that is ticked already has to be left alone.
                if (!pBox->isChecked())
                    QTest::keyClick(pBox, Qt::Key_Space);
            }
            Look("auto_dialog");
            QTest::keyClick(pDialog, closingKey);
        });
        editor.Click("Auto mode configuration");
    };
    Start(jaws);
    // Nine boxes are ticked and the dialog is left with Escape. Had that been kept, the run below
    // would go on beyond Hollow.
    tick(9, Qt::Key_Escape);
    tick(5, Qt::Key_Return);
    GoTo(Contour);
    RunAuto();
    ASSERT_EQ(GetStep(), Hollow);
    EXPECT_EQ(GetJaw(true).GetShownColour().a, 0.6f);

    TickAllSteps();
    RunAuto();
    ASSERT_EQ(GetStep(), Export);
    // This run began after the positioning step and nothing was centred, so the teeth are compared
    // with the jaws as they were loaded.
    EXPECT_EQ(GetUnmovedTeeth(jaws.upper, ReadExport("4711_upper_done"), GetRedPlane() - 0.01f), 1);
    EXPECT_EQ(GetUnmovedTeeth(jaws.lower, ReadExport("4711_lower_done"), GetRedPlane() - 0.01f), 1);
    for (const bool bUpper : {true, false}) {
        const Surface model = ReadExport(bUpper ? "4711_upper_done" : "4711_lower_done");
        const Math::BoundingBox& box = GetJaw(bUpper).boundBox;
        // The letters are 1.5 deep, measured from the base: down from the top of the upper model,
        // up from the bottom of the lower one. With a top at z = 20 their floor is at 18.5, and
        // over a hundred points there show that letters were cut.
        const float fFloorOfLetters = bUpper ? box.ptMax.z - 1.5f : box.ptMin.z + 1.5f;
        EXPECT_GT(
            std::ranges::count_if(
                model.points, [&](const Math::Point& p) { return std::abs(p.z - fFloorOfLetters) < 0.01f; }),
            100)
            << "the label is half as deep as the wall is thick";
    }
    EXPECT_TRUE(FileControler::GetInstance()->IsUploaded());
    // The pause lets delayed events run. An autosave that comes late would write the file again
    // that went with the upload.
    QTest::qWait(300);
    EXPECT_FALSE(Utils::FileExists(Studies::Study::GetAutoSavePath()))
        << "nor does one come that the steps posted";

    // The models come back with their steps, each in the look of its own.
    while (GetStep() > Contour) {
        Undo();
        // The step is read after the undo, so the look is compared with the step that the restored
        // models belong to.
        const bool bInside = GetStep() >= Planes && GetStep() <= Holes;
        EXPECT_EQ(GetJaw(true).GetShownColour().a, bInside ? 0.6f : 1) << GetStep();
    }
    ExpectUndoLeadsBackToTheScans();
}

INSTANTIATE_TEST_SUITE_P(Jaws, PrintRoadTest, testing::Bool(),
                         [](const auto& given) { return given.param ? "Real" : "Generated"; });

// Turns both jaws onto their sides, sees Auto refuse them, and then types the angles that the
// notice proposes into the fields. Notice and fields have to agree on axis and sign for the jaws
// to stand upright afterwards.
TEST_F(PrintTest, JawsOnTheirSidesAreToldHowToBeTurned)
{
    Dentition jaws = GeneratedTeeth(12000);
    const Surface upright = jaws.upper.surface;
    Math::Matrix turn;
    turn.RotateX(90);
    turn.RotateZ(90);
    for (LabelledJaw* pJaw : {&jaws.upper, &jaws.lower}) {
        for (Math::Point& p : pJaw->surface.points)
            p = p * turn;
    }
    Start(jaws);
    GoTo(Contour);
    TickAllSteps();
    editor.WillAnswer("Both jaws lie on their sides", "OK");
    RunAuto();
    EXPECT_EQ(GetStep(), Contour);
    EXPECT_TRUE(GetUploads().isEmpty());

    while (GetStep() > Position)
        editor.Click("Go to previous step");
    const auto* pNotice = GetShownTab().findChild<QLabel*>("notice");
    editor.TakePicture("2_lying_jaws");
    ASSERT_TRUE(pNotice->isVisible());
    // Takes each signed angle with its axis from the text: "-90° around X" gives -90 and 'X' - 'X'
    // = 0, while 'Z' gives 2. The cast below relies on the enum counting the rotations X, Y, Z
    // from 0.
    const QRegularExpression angle("(-?\\d+)\u00B0 around ([XYZ])");
    for (auto words = angle.globalMatch(pNotice->text()); words.hasNext();) {
        const QRegularExpressionMatch word = words.next();
        const auto axis = static_cast<Tabs::TransformTab::Axis>(word.captured(2)[0].unicode() - 'X');
        dynamic_cast<Tabs::TransformTab&>(GetShownTab()).GetSpinBox(axis)->setValue(word.captured(1).toInt());
    }
    // The notice follows the fields with a delay, so its state is awaited and not read at once.
    const auto waitForNotice = [pNotice](bool bShown) {
        return QTest::qWaitFor([=] { return pNotice->isVisible() == bShown; });
    };
    EXPECT_TRUE(waitForNotice(false)) << "as they are seen: " << pNotice->text().toStdString();
    editor.Click("Apply Rotation/Translation");
    EXPECT_FALSE(pNotice->isVisible()) << pNotice->text().toStdString();
    dynamic_cast<Tabs::TransformTab&>(GetShownTab()).GetSpinBox(Tabs::TransformTab::RotationX)->setValue(15);
    EXPECT_TRUE(waitForNotice(true));
    EXPECT_TRUE(pNotice->text().startsWith("Without this turn")) << pNotice->text().toStdString();
    editor.Click("Cancel Rotation/Translation");
    EXPECT_TRUE(waitForNotice(false));
    editor.TakePicture("2_upright_jaws");
    // Comparing the range of y, and not only the height, also finds a jaw that stands upright but
    // faces backwards.
    const auto [low, high] = std::ranges::minmax(upright.points, {}, &Math::Point::y);
    EXPECT_NEAR(GetJaw(true).boundBox.ptMin.y, low.y, 0.1);
    EXPECT_NEAR(GetJaw(true).boundBox.ptMax.y, high.y, 0.1);
    EXPECT_GT(GetJaw(true).boundBox.ptMax.z, 15) << "where the base will be";
}

// Tilts both jaws in the data that is loaded. The tests below expect a RotateY(10) here to be
// answered by the notice with -10° around X.
Dentition GetTiltedTeeth(float fAngle)
{
    Dentition jaws = GeneratedTeeth(12000);
    Math::Matrix tilt;
    tilt.RotateY(fAngle);
    for (LabelledJaw* pJaw : {&jaws.upper, &jaws.lower}) {
        for (Math::Point& p : pJaw->surface.points)
            p = p * tilt;
    }
    return jaws;
}

// Goes through three states: open scans that are tilted, jaws with bases made after the turn, and
// these models turned askew again. Auto refuses the first and the third, each with its own advice,
// and goes through to Export once the advice is followed.
TEST_F(PrintTest, JawsThatStandAskewOnTheirBasesGetNewOnesOnceTheyAreTurned)
{
    Start(GetTiltedTeeth(10));
    GoTo(Position);
    EXPECT_TRUE(GetShownTab().findChild<QLabel*>("notice")->text().contains("-10\u00B0 around X"));
    GoTo(Contour);
    TickAllSteps();
    editor.WillAnswer("tilted too far: turn them by -10\u00B0 around X in step 2", "OK");
    RunAuto();
    ASSERT_EQ(GetStep(), Contour);

    // Rotation is entered in the positioning step, so this first goes back there from wherever the
    // test is. It leaves the workflow at Position.
    const auto turn = [this](double fAngle) {
        while (GetStep() > Position)
            editor.Click("Go to previous step");
        dynamic_cast<Tabs::TransformTab&>(GetShownTab())
            .GetSpinBox(Tabs::TransformTab::RotationX)
            ->setValue(fAngle);
        editor.Click("Apply Rotation/Translation");
    };
    turn(-10);
    GoTo(Form);
    editor.Click("Add model Base");
    EXPECT_TRUE(ExamineJaw(true).IsSolid() && ExamineJaw(false).IsSolid());
    const auto measure = [](bool bUpper) {
        const Math::BoundingBox& box = GetJaw(bUpper).boundBox;
        return box.ptMax.z - box.ptMin.z;
    };
    // Lower first, to be indexed by bUpper. The models that Auto makes later may not be higher
    // than these by more than 0.1.
    const float heights[] = {measure(false), measure(true)};

    turn(10);
    GoTo(Contour);
    editor.WillAnswer("turn them by -10\u00B0 around X in step 2, and make their bases anew", "OK");
    RunAuto();
    turn(-10);
    GoTo(Contour);
    RunAuto();
    EXPECT_EQ(GetStep(), Export);
    EXPECT_TRUE(editor.HasAnsweredAll());
    for (const bool bUpper : {false, true})
        EXPECT_LT(measure(bUpper), heights[bUpper] + 0.1f) << "the planes cut it anew";
}

// Makes bases on jaws that are tilted by 11 degrees and follows what the notice of the last step
// says after each turn: first to turn them, then to make the base anew, and nothing when both are
// done.
TEST_F(PrintTest, FinishedModelsThatStandAskewGetNewBasesAsTheyAreTold)
{
    Start(GetTiltedTeeth(11));
    GoTo(Form);
    editor.WillAnswer("stand askew on their bases", "OK");
    editor.Click("Add model Base");
    GoTo(Planes);
    editor.Click("Cut by All planes");
    GoTo(Hollow);
    TickAllSteps();
    editor.WillAnswer("stand askew on their bases", "OK");
    RunAuto();
    ASSERT_EQ(GetStep(), Export);
    // Gives an empty string for a hidden notice, so that an old text that is still in the label
    // isn't taken for a message.
    const auto getNotice = [] {
        const auto* pNotice = GetShownTab().findChild<QLabel*>("notice");
        return pNotice->isVisible() ? pNotice->text().toStdString() : std::string();
    };
    const auto turn = [this](double fAngle) {
        while (GetStep() > Position)
            editor.Click("Go to previous step");
        dynamic_cast<Tabs::TransformTab&>(GetShownTab())
            .GetSpinBox(Tabs::TransformTab::RotationX)
            ->setValue(fAngle);
        editor.Click("Apply Rotation/Translation");
    };
    EXPECT_NE(getNotice().find("turn them by -10\u00B0 around X in step 2"), std::string::npos)
        << getNotice();

    turn(-10);
    EXPECT_EQ(getNotice(), "");
    GoTo(Export);
    EXPECT_NE(getNotice().find("Make its base anew in step 4"), std::string::npos) << getNotice();
    EXPECT_EQ(getNotice().find("askew"), std::string::npos) << getNotice();
    while (GetStep() > Form)
        editor.Click("Go to previous step");
    // Without the upload the run still ends at Export, but sends nothing, so the turns below are
    // tried on models that haven't gone out.
    ApplicationSettings::GetInstance()->PrintingsAutoMode_UploadModel = false;
    RunAuto();
    ASSERT_EQ(GetStep(), Export);
    EXPECT_EQ(getNotice(), "");

    // Either way that is offered after another turn leads on.
    turn(8);
    GoTo(Export);
    EXPECT_NE(getNotice().find("Turn it back in step 2, or make its base anew"), std::string::npos)
        << getNotice();
    turn(-8);
    GoTo(Export);
    EXPECT_EQ(getNotice(), "");
}

// The plane cut is left out of the first run, so that it stops at Planes and the red plane can be
// moved into the teeth by hand. The runs after that have to tell of the damage and upload nothing.
TEST_F(PrintTest, AutoSendsNoModelWhoseTeethAreCut)
{
    Start(GeneratedTeeth(12000));
    GoTo(Contour);
    TickAllSteps();
    ApplicationSettings::GetInstance()->PrintingsAutoMode_CutByPlanes = false;
    RunAuto();
    ASSERT_EQ(GetStep(), Planes);
    auto& back = Find<QScrollBar>("Models Backplane Position");
    // Moves the plane forward by 20 millimetres, as the slider counts in steps per millimetre.
    back.setValue(back.value() - 20 * Tabs::CutPlanesParameters::StepsPerMillimetre);
    TickAllSteps();
    editor.WillAnswer("Undo the cut in step 5", "OK");
    RunAuto();
    EXPECT_EQ(GetStep(), Planes);
    EXPECT_TRUE(editor.HasAnsweredAll());

    // Who comes back to the cut, or goes on with it, is told again.
    GoTo(Hollow);
    Undo();
    ASSERT_EQ(GetStep(), Planes);
    EXPECT_TRUE(editor.FindShown<QLabel>(
        [](const QLabel& label) { return label.text().contains("is cut or covered"); }));
    GoTo(Hollow);
    editor.WillAnswer("is cut or covered", "OK");
    RunAuto();
    EXPECT_EQ(GetStep(), Export);
    EXPECT_TRUE(editor.HasAnsweredAll());
    EXPECT_TRUE(GetUploads().isEmpty());
}

TEST_F(PrintTest, AutoAsksOnceWhetherALastMolarIsNeededWhole)
{
    Dentition jaws = GeneratedTeeth(12000);
    // Ends the upper scan halfway through tooth 27, which has to bring exactly one question.
    jaws.upper.surface = EndAt(jaws.upper, 27, 0.5f);
    Start(jaws);
    ExpectOneQuestion("ends in the middle of a tooth, on the patient's left", "without the missing parts?",
                      "patient's left wasn't scanned whole");
}

TEST_F(PrintTest, AutoAsksWhetherTipsOfTeethAreEnough)
{
    constexpr float Tips = 4.5f;
    LabelledJaw jaw = ScannedJaw("046_lower");
    if (jaw.IsEmpty())
        GTEST_SKIP() << "no sample scans";
    jaw.surface = EndBelowTips(jaw, false, Tips);
    Start({{}, jaw});
    // One fragment of text serves for all three places in which the doubt has to be named.
    constexpr const char* Doubt = "weren't scanned down to the gum, on the patient's left";
    ExpectOneQuestion(Doubt, Doubt, Doubt);
}

TEST_F(PrintTest, AutoSendsNoModelsOfExchangedJaws)
{
    Dentition jaws = ScannedTeeth(0);
    if (jaws.IsEmpty())
        GTEST_SKIP() << "no sample scans";
    // One of them came closed from another program.
    PutOnTable(jaws.upper, true);
    // Only the surfaces change places. The closed one was the upper jaw, so it is now loaded as
    // the lower, and the open one as the upper.
    std::swap(jaws.upper.surface, jaws.lower.surface);
    // Each was turned over, so that it stands as it should.
    for (LabelledJaw* pJaw : {&jaws.upper, &jaws.lower}) {
        // Negating x and z is a half turn around y. Being a rotation and no reflection, it keeps
        // the faces looking outwards.
        for (Math::Point& p : pJaw->surface.points)
            p = {-p.x, p.y, -p.z};
    }
    Start(jaws);
    GoTo(Contour);
    TickAllSteps();
    editor.WillAnswer("are exchanged", "OK");
    RunAuto();
    EXPECT_EQ(GetStep(), Contour);
    // The jaw is still an open scan, so the run stopped before it made a base.
    EXPECT_TRUE(Geometry::IsOpenScan(GetJaw(true)));
    EXPECT_TRUE(GetUploads().isEmpty());
}

TEST_F(PrintTest, AutoOnTheDenseJaws)
{
    const Dentition jaws = RealTeeth();
    if (jaws.IsEmpty())
        GTEST_SKIP() << "no sample jaws";
    Start(jaws);
    GoTo(Contour);
    TickAllSteps();
    // Without hollowing the run stops at Hollow, where the models are still full and their volumes
    // can be compared with the known ones, within three percent. The minus signs are there because
    // these volumes are negative.
    ApplicationSettings::GetInstance()->PrintingsAutoMode_CreateHollow = false;
    RunAuto();
    ASSERT_EQ(GetStep(), Hollow);
    EXPECT_NEAR(GetRedPlane(), 35, 0.3) << "behind the lower wisdom teeth";
    EXPECT_NEAR(GetJaw(true).boundBox.ptMax.z, 19.7, 0.3);
    EXPECT_NEAR(GetJaw(false).boundBox.ptMin.z, -18.3, 0.3);
    EXPECT_NEAR(-ExamineJaw(true).fVolume / 25000, 1, 0.03);
    EXPECT_NEAR(-ExamineJaw(false).fVolume / 28000, 1, 0.03);

    TickAllSteps();
    RunAuto();
    for (const auto& [pJaw, name, fVolume] :
         {std::tuple(&jaws.upper, "4711_upper_done", 19600), {&jaws.lower, "4711_lower_done", 23700}}) {
        const Surface model = ReadExport(name);
        EXPECT_NEAR(-Examine(model).fVolume / fVolume, 1, 0.03);
        // A corner can go where two teeth reach through each other by a hair.
        EXPECT_GT(GetUnmovedTeeth(*pJaw, model, GetRedPlane() - 0.001f), 0.9999);
    }
}

TEST_F(PrintTest, AutoOnUntidyScans)
{
    if (ScannedTeeth(0).IsEmpty())
        GTEST_SKIP() << "no sample scans";
    TickAllSteps();
    editor.Start();
    // The patients share one window and one barcode, so the exported files pile up in the folder.
    // The first gets "_done", the second "_done_2", and from the second on Auto asks about the
    // earlier ones.
    for (int nPatient = 0; nPatient < ScannedPatients; ++nPatient) {
        SCOPED_TRACE(nPatient);
        const Dentition jaws = ScannedTeeth(nPatient);
        Load(jaws);
        GoTo(Contour);
        // The files of the patients before stay.
        if (nPatient > 0)
            editor.WillAnswer("Earlier models with this barcode", "OK");
        RunAuto();
        ASSERT_EQ(GetStep(), Export);
        const QString ending = nPatient == 0 ? "_done" : QString("_done_%1").arg(nPatient + 1);
        EXPECT_GE(GetUnmovedTeeth(jaws.upper, ReadExport("4711_upper" + ending), GetRedPlane()), 0.99);
        EXPECT_GE(GetUnmovedTeeth(jaws.lower, ReadExport("4711_lower" + ending), GetRedPlane()), 0.99);
        editor.Click("Begin a new case");
    }
}

TEST_F(PrintTest, AutoOnOneDefectiveJaw)
{
    const std::wstring path = FindSample("jaws/p26_jaw_lower_defects.stl");
    if (path.empty())
        GTEST_SKIP() << "no sample jaws";
    editor.Start();
    FileControler::GetInstance()->LoadMandibleFile(path);
    TickAllSteps();
    GoTo(Contour);
    RunAuto();
    // The name of the model comes from the barcode and the name of the loaded file. Two uploads
    // are expected, as there is just one jaw.
    ReadExport("4711_p26_jaw_lower_defects_done");
    EXPECT_EQ(GetUploads().size(), 2);
}

} // namespace
} // namespace Kiru::Fixtures

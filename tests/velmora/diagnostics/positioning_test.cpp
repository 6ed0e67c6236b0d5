/*
 * Drives the positioning and occlusion steps through the user interface and compares the jaws'
 * stored vertices with positions worked out by hand. A typed value is at first only pending: it
 * shows in the view and in the document's positioning matrix, while the vertices wait for Apply,
 * Next, a save or centring. The tests therefore read a vertex first, type, and then check both
 * states. Undo runs through the shared history stack, so the number and order of steps in a test
 * decide what one undo takes back.
 */
#include "kiru/components/controls/doublespinbox.h"
#include "kiru/components/glwidget.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometryjob/jawturn.h"
#include "kiru/history/historystack.h"
#include "kiru/settings/applicationsettings.h"
#include "tests/support/fixtures/surfaces.h"
#include "tests/velmora/diagnostics/diagnosticstest.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/viewscontroller.h"

#include <QAbstractButton>
#include <QApplication>
#include <QFileDialog>
#include <QLabel>
#include <QRegularExpression>
#include <QScrollBar>
#include <QTest>
#include <gmock/gmock.h>

using namespace Kiru;
using Axis = Tabs::TransformTab::Axis;

namespace
{

class PositioningTest : public Fixtures::DiagnosticsTest
{
protected:
    // The settings are a singleton that outlives the test, so auto view is switched off again
    // here; otherwise a test that turned it on would change how the next one starts.
    ~PositioningTest() override { ApplicationSettings::GetInstance()->PositioningAutoView = false; }

    // Reads the stored vertex, without the pending matrix or the jaw's own one. That is what lets
    // the tests tell an applied move from one that is merely shown.
    Math::Point GetFirstVertex(bool bUpper) const { return GetJaw(bUpper).vecVertices[0].ptPosition; }
    void Apply() { editor.Click("Apply Rotation/Translation"); }
    // The distance field is recognised by being the read-only spin box on the shown tab. The
    // result is null where there is none, and the callers use it unchecked, so call this on the
    // occlusion step.
    QDoubleSpinBox* GetDistance() const
    {
        for (auto* pBox : Fixtures::GetShownTab().findChildren<QDoubleSpinBox*>()) {
            if (pBox->isReadOnly())
                return pBox;
        }
        return nullptr;
    }

    // A green part below 1 in a single vertex is enough to count as coloured.
    bool IsColoured(bool bUpper) const
    {
        return std::ranges::any_of(GetJaw(bUpper).vecVertices,
                                   [](const auto& vertex) { return vertex.colour.g < 1; });
    }
};

TEST_F(PositioningTest, EachBoxMovesTheJawsItsOwnWay)
{
    Start(PositioningStep);
    const Math::Point p = GetFirstVertex(true);
    // The names on the boxes are not the axes of the stored coordinates. For p = (1, 2, 3), 90 in
    // RotationX gives (3, 2, -1), a turn that keeps y, and 90 in TranslationY gives (-89, 2, 3), a
    // move against x.
    const std::pair<Axis, Math::Point> cases[] = {
        {Axis::RotationX, {p.z, p.y, -p.x}},        {Axis::RotationY, {p.x, p.z, -p.y}},
        {Axis::RotationZ, {-p.y, p.x, p.z}},        {Axis::TranslationX, {p.x, p.y + 90, p.z}},
        {Axis::TranslationY, {p.x - 90, p.y, p.z}}, {Axis::TranslationZ, {p.x, p.y, p.z + 90}}};
    for (const auto& [axis, expected] : cases) {
        Type(axis, "90");
        EXPECT_TRUE(GetFirstVertex(true).IsNear(p, 1e-3)) << "only shown so far";
        Apply();
        EXPECT_TRUE(GetFirstVertex(true).IsNear(expected, 1e-3)) << axis;
        // Applying empties the box, so a second Apply wouldn't repeat the move.
        EXPECT_EQ(GetBox(axis)->value(), 0);
        // Brings the jaw back to p, from which the expected value of the next case is reckoned.
        History::HistoryStack::Instance()->Undo();
        EXPECT_TRUE(GetFirstVertex(true).IsNear(p, 1e-3));
    }
    editor.TakePicture("positioning");
}

TEST_F(PositioningTest, JawsThatLieOnTheirSidesAreTurnedBeforeTheySlideTogether)
{
    const auto isJoinEnabled = [this] {
        return editor.FindButton("Slide models to first teeth's contact")->isEnabled();
    };
    Start(OcclusionStep);
    EXPECT_TRUE(isJoinEnabled());
    Math::Matrix turn;
    turn.RotateY(90);
    pDocument->ApplyTransform(true, true, turn);
    // Leaving the step and coming back makes it judge the turned jaws anew before the notice is
    // read.
    Next();
    editor.Click("Go to previous step");
    const auto* pNotice = Fixtures::GetShownTab().findChild<QLabel*>("notice");
    EXPECT_THAT(pNotice->text().toStdString(), testing::HasSubstr("Both jaws lie on their sides"));
    EXPECT_FALSE(isJoinEnabled());
    editor.TakePicture("on_their_sides");

    // The inverse turn sets the jaws upright again. The notice label found above is used once more
    // afterwards, so this counts on the tab keeping the same widget.
    pDocument->ApplyTransform(true, true, Math::Inverse(turn));
    Next();
    editor.Click("Go to previous step");
    EXPECT_TRUE(pNotice->isHidden() && isJoinEnabled());
}

TEST_F(PositioningTest, WhoTypesTheToldAnglesOneAfterTheOtherGetsUprightJaws)
{
    Start(PositioningStep);
    const auto* pNotice = Fixtures::GetShownTab().findChild<QLabel*>("notice");
    // Takes the signed whole number in front of "° around" the given axis from the notice as it
    // reads now. It returns an empty string when that axis isn't mentioned.
    const auto read = [&](const QString& axis) {
        const QRegularExpression angle("(-?\\d+)\u00B0 around " + axis);
        return angle.match(pNotice->text()).captured(1);
    };
    const std::pair<Axis, QString> fields[] = {
        {Axis::RotationX, "X"}, {Axis::RotationY, "Y"}, {Axis::RotationZ, "Z"}};
    const QRegularExpression asTheyStand(" around X.* around Y.* around Z");
    for (const std::array<float, 3>& angles :
         {std::array{0.0f, -90.0f, 90.0f}, {90.0f, 0.0f, 90.0f}, {90.0f, 0.0f, -90.0f}}) {
        // The jaws are laid down by the inverse of the wanted turn, so that exactly these angles
        // set them upright.
        const Math::Matrix turn = Math::Inverse(Geometry::MakeTurn(angles));
        pDocument->ApplyTransform(true, true, turn);
        // It is the wrong one, and has to be 0 again.
        Type(Axis::RotationX, "45");
        const auto isStill = [&] { return !pNotice->isVisible(); };
        EXPECT_TRUE(QTest::qWaitFor([&] { return pNotice->text().contains(asTheyStand); }))
            << pNotice->text().toStdString();
        // The angles are read afresh before each entry, because the notice may change with what
        // was typed. The pause gives it time for that, and once it has gone nothing more is typed.
        for (const auto& [axis, name] : fields) {
            QTest::qWait(300);
            if (!isStill())
                Type(axis, read(name));
        }
        EXPECT_TRUE(QTest::qWaitFor(isStill)) << pNotice->text().toStdString();
        // Makes the turn permanent and empties the boxes, so the next triple starts from upright
        // jaws.
        Apply();
    }
    // The jaws are upright by now, so here the typed turn itself is what tips them, and the notice
    // says so.
    Type(Axis::RotationY, "45");
    EXPECT_TRUE(QTest::qWaitFor([&] { return pNotice->text().startsWith("Without this turn"); }));
}

TEST_F(PositioningTest, JogBarKeyAndAutoView)
{
    Start(PositioningStep);
    editor.Click("Auto View On/Off during Rotation/Transformation");
    const Math::Matrix front = editor.GetView()->GetViewMatrix();
    Type(Axis::RotationZ, "210");
    EXPECT_NE(editor.GetView()->GetViewMatrix(), front);

    QScrollBar* pBar = Fixtures::GetShownTab().findChild<QScrollBar*>();
    // Holding the slider down makes both values part of one drag. The whole way to -100 adds 1 to
    // the 210 in the box, and the bar springs back to 0 on release.
    pBar->setSliderDown(true);
    pBar->setValue(-40);
    pBar->setValue(-100);
    pBar->setSliderDown(false);
    EXPECT_EQ(pBar->value(), 0);
    EXPECT_DOUBLE_EQ(GetBox(Axis::RotationZ)->value(), 211);

    // The key is meant for the view, not for the box that was typed in. Two presses make half a
    // turn: 211 and 31 are 180 apart.
    editor.GetView()->setFocus();
    editor.Press(Qt::Key_R);
    editor.Press(Qt::Key_R);
    EXPECT_DOUBLE_EQ(GetBox(Axis::RotationZ)->value(), 31);
    editor.Click("Cancel Rotation/Translation");
    EXPECT_TRUE(pDocument->positioningMatrix.IsIdentity());

    Next();
    editor.Press(Qt::Key_R);
    EXPECT_TRUE(pDocument->positioningMatrix.IsIdentity()) << "the key belongs to its step";
}

TEST_F(PositioningTest, NextAppliesAndAnUndoThatLeavesDrops)
{
    Start(PositioningStep);
    const Math::Point p = GetFirstVertex(false);
    Type(Axis::TranslationZ, "3");
    // With a value pending and nothing applied in this step, one undo leaves the step and drops
    // the value with it.
    History::HistoryStack::Instance()->Undo();
    EXPECT_EQ(GetStep(), OcclusionStep);
    EXPECT_EQ(GetFirstVertex(false), p);
    EXPECT_TRUE(pDocument->positioningMatrix.IsIdentity());

    Next();
    // A jaw that was dragged in the view stays where it is seen.
    GetJaw(false).Translate({1, 0, 0}, true, nullptr, false);
    Type(Axis::RotationZ, "90");
    Next();
    // The drag comes before the turn: (x + 1, y) becomes (-y, x + 1) by a quarter turn around z.
    const Math::Point expected(-p.y, p.x + 1, p.z);
    EXPECT_TRUE(GetFirstVertex(false).IsNear(expected, 1e-3));
    // Next has worked the drag into the vertices; a matrix left over would move the jaw twice.
    EXPECT_TRUE(GetJaw(false).parameters.matrix.IsIdentity());
    const Fixtures::Surface snapshot = Fixtures::ReadStl(
        ApplicationSettings::GetInstance()->GetBarcodeModelsPath() + L"after_positioning_mandible.stl");
    EXPECT_TRUE(std::ranges::any_of(snapshot.points,
                                    [&](const auto& point) { return point.IsNear(expected, 1e-3); }));

    // Goes back as many entries as Next has made, until both the turn and the drag are undone.
    while (GetStep() != OcclusionStep)
        History::HistoryStack::Instance()->Undo();
    EXPECT_TRUE(GetFirstVertex(false).IsNear(p, 1e-3));
    EXPECT_TRUE(GetJaw(false).parameters.matrix.IsIdentity());
}

TEST_F(PositioningTest, AnUndoTakesBackWhatIsTypedBeforeTheLastStep)
{
    Start(PositioningStep);
    const Math::Point p = GetFirstVertex(true);
    Type(Axis::TranslationZ, "3");
    Apply();
    // While something is typed, an undo drops just that and leaves the applied 3 alone, whether it
    // comes from the button or from the keyboard with the focus in the box.
    for (const bool bByKey : {false, true}) {
        Type(Axis::RotationX, "90");
        if (bByKey) {
            GetBox(Axis::RotationX)->setFocus();
            editor.Press(Qt::Key_Return);
            editor.Press(Qt::Key_Z, Qt::ControlModifier);
        } else {
            editor.Click("Undo");
        }
        EXPECT_EQ(GetBox(Axis::RotationX)->value(), 0);
        EXPECT_TRUE(pDocument->positioningMatrix.IsIdentity());
        EXPECT_TRUE(GetFirstVertex(true).IsNear(p + Math::Vector(0, 0, 3), 1e-3));
    }
    // Nothing is pending any more, so this one reaches the applied move, yet stays in the step.
    editor.Press(Qt::Key_Z, Qt::ControlModifier);
    EXPECT_TRUE(GetFirstVertex(true).IsNear(p, 1e-3));
    EXPECT_EQ(GetStep(), PositioningStep);
}

TEST_F(PositioningTest, WhatIsOnlyShownSoFarIsSavedWithTheCase)
{
    Start(PositioningStep);
    const Math::Point p = GetFirstVertex(true);
    Type(Axis::TranslationZ, "9");
    // The first save asks for a file name. The dialog is still open when the key press returns, so
    // it can be filled in and accepted from here.
    editor.Press(Qt::Key_S, Qt::ControlModifier);
    auto* pDialog = qobject_cast<QFileDialog*>(QApplication::activeModalWidget());
    ASSERT_TRUE(pDialog);
    pDialog->setDirectory(folder.path());
    QTest::keyClick(pDialog, Qt::Key_Return);
    EXPECT_TRUE(GetFirstVertex(true).IsNear(p + Math::Vector(0, 0, 9), 1e-3));
    EXPECT_TRUE(Controller::FileControler::GetInstance()->GetCase().IsSaved());

    // A pending value alone counts as unsaved work, so leaving has to ask.
    Type(Axis::TranslationZ, "1");
    editor.WillAnswer("What was done on it will be lost", "No");
    editor.Click("Go to home");
    EXPECT_TRUE(editor.HasAnsweredAll());
}

TEST_F(PositioningTest, CentringKeepsTheBiteAndCanBeUndone)
{
    Start(PositioningStep);
    Type(Axis::TranslationY, "300");
    Controller::ViewsController::GetInstance()->SetJawsVisibleInCurrentView(true, false, nullptr);
    editor.TakePicture("positioning_pending");
    const Math::Point p = GetFirstVertex(true);
    // The way from an upper to a lower vertex stands for the bite; it stays the same when both
    // jaws move together.
    const Math::Vector bite = GetFirstVertex(false) - p;
    editor.Click("Move both jaws to the center");
    // The two centres add up to zero when the middle between them lies at the origin.
    EXPECT_TRUE((GetJaw(true).boundBox.GetCenter() + GetJaw(false).boundBox.GetCenter()).IsNear({}, 1e-3));
    EXPECT_TRUE((GetFirstVertex(false) - GetFirstVertex(true)).IsNear(bite, 1e-3));
    const auto seeJaws = [this] {
        const auto [fAbove, fBelow] = editor.GetLitHalves();
        return fAbove + fBelow;
    };
    EXPECT_GT(seeJaws(), 0.1) << "the view goes there, too";
    History::HistoryStack::Instance()->Undo();
    // Centring applied the pending 300 as an entry of its own. One undo takes back the centring
    // alone, so the jaw is still 300 along negative x.
    EXPECT_TRUE(GetFirstVertex(true).IsNear(p - Math::Vector(300, 0, 0), 1e-3));
    EXPECT_GT(seeJaws(), 0.1);
}

TEST_F(PositioningTest, TheRealLowerJawSlidesToItsFirstContact)
{
    if (!FetchRealJaws())
        GTEST_SKIP() << "there are no sample scans beside the checkout";
    Start(OcclusionStep, "real_upper.stl", "real_lower.stl");
    const auto [fAbove, fBelow] = editor.GetLitHalves();
    EXPECT_GT(fAbove, fBelow / 3) << "the upper jaw is in view";
    const double gap = GetDistance()->value();
    EXPECT_LT(std::abs(gap), 0.06);
    EXPECT_TRUE(IsColoured(true) && IsColoured(false));

    const Math::Point upper = GetFirstVertex(true);
    Type(Axis::TranslationZ, "-2.5");
    QTest::keyClick(GetBox(Axis::TranslationZ), Qt::Key_Return);
    // Lowering the lower jaw by 2.5 widens the gap by as much.
    EXPECT_NEAR(GetDistance()->value(), gap + 2.5, 0.001);
    editor.Click("Slide models to first teeth's contact");
    EXPECT_NEAR(GetDistance()->value(), 0, 0.01);
    // Sliding to contact moves the lower jaw and leaves the upper one where it is.
    EXPECT_EQ(GetFirstVertex(true), upper);
    History::HistoryStack::Instance()->Undo();
    EXPECT_NEAR(GetDistance()->value(), gap + 2.5, 0.001);

    Type(Axis::TranslationZ, "2.5");
    Next();
    // The colours belong to this step and are gone once it is left.
    EXPECT_FALSE(IsColoured(true) || IsColoured(false) || pDocument->bVertexColoursShown);
}

TEST_F(PositioningTest, TheDistanceIsThatOfTheJawsAsTheyAreSeen)
{
    Start(OcclusionStep);
    const double gap = GetDistance()->value();
    // The distance follows a pending move with some delay, so it is waited for instead of read at
    // once.
    const auto becomes = [&](double expected) {
        return Fixtures::WaitFor([&] { return std::abs(GetDistance()->value() - expected) < 0.001; });
    };
    Type(Axis::TranslationZ, "-2.5");
    EXPECT_TRUE(becomes(gap + 2.5));
    editor.Click("Cancel Rotation/Translation");
    EXPECT_TRUE(becomes(gap));
}

TEST_F(PositioningTest, JawsThatDontFaceEachOtherHaveNoDistance)
{
    Start(OcclusionStep);
    QAbstractButton* pSlide = editor.FindButton("Slide models to first teeth's contact");
    EXPECT_TRUE(pSlide->isEnabled());
    Type(Axis::TranslationY, "200");
    Apply();
    EXPECT_FALSE(pSlide->isEnabled());
    // A spin box shows its special text at its minimum, which here stands for no distance.
    EXPECT_EQ(GetDistance()->text(), GetDistance()->specialValueText());
    EXPECT_FALSE(IsColoured(true));
}

} // namespace

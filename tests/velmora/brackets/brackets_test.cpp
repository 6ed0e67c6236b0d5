#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/motion.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/components/glwidget.h"
#include "kiru/components/layouts/baseviewwidget.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "kiru/settings/applicationsettings.h"
#include "tests/support/fixtures/brackets.h"
#include "tests/velmora/diagnostics/diagnosticstest.h"
#include "velmora/components/chart/toothdiagram.h"
#include "velmora/controller/tabscontroller.h"
#include "velmora/controller/visibilitycontroller.h"
#include "velmora/tabs/tabid.h"

#include <QAbstractButton>
#include <QListWidget>
#include <QTest>

using namespace Kiru;
using namespace Kiru::Fixtures;
using Math::Point;

namespace
{

class BracketsInView : public DiagnosticsTest
{
protected:
    /// A step with one view, which is told to show brackets.
    void Show(const Dentition& teeth, TeethForm form = TeethForm::WholeJaws, bool bBrackets = true)
    {
        Start(PositioningStep);
        history.Clear();
        pDocument->ClearContent();
        AddTeeth(*pDocument, teeth, form);
        if (bBrackets)
            PutBrackets(*pDocument);
        pDocument->SetVisibleGrid(false);
        Controller::VisibilityController::GetInstance()->SetVisibleCategories({1});
        pView->SetViewDirection(Components::FrontView);
    }
    Brackets::ToothBracket& GetBracket(uint32_t nSlot)
    {
        return *pDocument->GetBrackets().GetToothBracket(nSlot);
    }
    uint32_t GetCurrent() const { return pDocument->parameters.nBracketTooth; }
    /// A point of the bracket's own frame, in the world.
    Point GetOn(uint32_t nSlot, const Point& p)
    {
        return InWorld(nSlot, p * GetBracket(nSlot).GetCatalogPointFrame());
    }
    Point InWorld(uint32_t nSlot, const Point& p)
    {
        Math::Matrix place;
        return p * pDocument->GetToothObjectByIndex(nSlot)->GetWorldMatrix(place);
    }
    QPoint SeeWing(uint32_t nSlot) { return See(GetOn(nSlot, {-0.9f, 0.7f, 0.5f})); }
    void ClickAt(const QPoint& place) { QTest::mouseClick(pView, Qt::LeftButton, {}, place); }
    void ZoomTo(const Point& p)
    {
        Components::GLWidgetCamera camera = pView->GetCamera();
        const Point eye = p * camera.GetModelView();
        camera.Move(-eye.x, -eye.y);
        camera.Zoom(2.5f, 0, 0);
        pView->SetCamera(camera);
    }
    QColor GetColourAt(const QImage& picture, const QPoint& place)
    {
        return picture.pixelColor(pView->mapTo(&editor.panel, place));
    }

    History::HistoryStack& history = *History::HistoryStack::Instance();
};

TEST_F(BracketsInView, TheyAreLitFromOutsideRedOrGreenAndOnlyWhereTheStepShowsThem)
{
    const Dentition real = RealTeeth(true);
    Show(real.IsEmpty() ? GeneratedTeeth() : real);
    for (const uint32_t nSlot : {8u, 9u, 10u, 11u, 12u, 13u, 14u})
        GetBracket(nSlot).SetAccepted(true);
    for (const auto& [direction, name, nSlot] : {std::tuple(Components::FrontView, "brackets_front", 0u),
                                                 {Components::LeftView, "brackets_left", 12u},
                                                 {Components::RightView, "brackets_right", 28u}}) {
        pView->SetViewDirection(direction);
        const QColor colour = GetColourAt(editor.TakePicture(name), SeeWing(nSlot));
        EXPECT_GT(nSlot == 12 ? colour.green() - colour.red() : colour.red() - colour.green(), 130) << name;
    }
    pView->SetViewDirection(Components::UpperTeethView);
    editor.TakePicture("brackets_above");

    pView->SetViewDirection(Components::FrontView);
    Controller::VisibilityController::GetInstance()->Clear();
    pView->update();
    EXPECT_GT(GetColourAt(editor.TakePicture("brackets_off"), SeeWing(0)).green(), 100);
    ClickAt(SeeWing(0));
    EXPECT_EQ(GetCurrent(), Geometry::GeometryObjectTypes::NoTooth);
}

TEST_F(BracketsInView, EachHandleFollowsTheMouseAndOneUndoTakesTheDragBack)
{
    Show(GeneratedTeeth(), TeethForm::SeparateTeethOpenGums);
    for (const uint32_t nSlot : {0u, 17u}) {
        SCOPED_TRACE(nSlot);
        // The tooth doesn't stand where its mesh has it.
        pDocument->GetToothObjectByIndex(nSlot)->parameters.matrix.Translate(0.3f, -2, 0);
        pView->SetJawsVisible(nSlot < 16, nSlot >= 16);
        pView->SetViewDirection(Components::FrontView);
        ZoomTo(GetOn(nSlot, {}));
        ClickAt(SeeWing(nSlot));
        ASSERT_EQ(GetCurrent(), nSlot);
        editor.TakePicture(QString("bracket_current_%1").arg(nSlot));

        const Brackets::BracketData& data = GetBracket(nSlot).data;
        const auto bits = GetBits(data);
        const Point start = GetOn(nSlot, {});
        const auto onArrow = [&](size_t i, float fLength) {
            return InWorld(nSlot, data.guidePoints[0] +
                                      (data.guidePoints[i] - data.guidePoints[0]) * (fLength / 10));
        };
        const auto expectOneStep = [&] {
            EXPECT_TRUE(data.placed);
            EXPECT_NE(GetBits(data), bits);
            Undo();
            EXPECT_EQ(GetBits(data), bits);
            EXPECT_EQ(GetCurrent(), nSlot);
        };

        // Away from the edge.
        Point way = onArrow(2, 5) - onArrow(2, 7.5f);
        const QPoint oldWing = SeeWing(nSlot);
        Editor::Drag(pView, See(onArrow(2, 7.5f)), See(onArrow(2, 5)));
        EXPECT_NEAR((GetOn(nSlot, {}) - start).Dot(GetUnit(way)), 2.5, 0.4);
        EXPECT_NEAR(MeasureSeat(GetBracket(nSlot), GetBracket(nSlot).GetContactPoints(),
                                *pDocument->GetToothObjectByIndex(nSlot))
                        .fLeastGap,
                    0, 0.01);
        pDocument->parameters.nBracketTooth = nSlot + 1;
        EXPECT_FALSE(
            pDocument->GetBrackets().Click({pView->GetDevicePosition(oldWing), pView->GetViewMatrix()}));
        pDocument->parameters.nBracketTooth = Geometry::GeometryObjectTypes::NoTooth;
        ClickAt(SeeWing(nSlot));
        EXPECT_EQ(GetCurrent(), nSlot) << "it is picked at its new place";
        Undo();
        pDocument->parameters.nBracketTooth = nSlot;
        expectOneStep();

        way = onArrow(1, 4) - onArrow(1, 2.5f);
        Editor::Drag(pView, See(onArrow(1, 2.5f)), See(onArrow(1, 4)));
        EXPECT_GT((GetOn(nSlot, {}) - start).Dot(GetUnit(way)), 0.3);
        expectOneStep();

        // An eighth of the ring, from between the arrows to the tip of one.
        const Point slot = GetOn(nSlot, {0, 1, 0}) - start;
        const QPoint from = See(GetOn(nSlot, {0, 3.54f, -3.54f})), to = See(GetOn(nSlot, {0, 0, -5}));
        const Point edgewards = GetOn(nSlot, {0, 0, -1}) - start;
        Send(QEvent::MouseButtonPress, from, Qt::LeftButton);
        Send(QEvent::MouseMove, (from + to) / 2, Qt::LeftButton);
        Send(QEvent::MouseMove, to, Qt::LeftButton);
        editor.TakePicture(QString("bracket_turning_%1").arg(nSlot));
        Send(QEvent::MouseButtonRelease, to, Qt::NoButton);
        EXPECT_NEAR(data.GetAngulation(), 45, 4);
        EXPECT_GT((GetOn(nSlot, {0, 1, 0}) - GetOn(nSlot, {})).Dot(GetUnit(slot + edgewards)), 0.97);
        expectOneStep();

        GetBracket(nSlot).SetAccepted(true);
        const auto accepted = GetBits(data);
        Editor::Drag(pView, See(onArrow(2, 7.5f)), See(onArrow(2, 5)));
        EXPECT_EQ(GetBits(data), accepted);
    }
}

TEST_F(BracketsInView, TheArrowKeysTurnTheCurrentBracketUntilItIsAccepted)
{
    Show(GeneratedTeeth());
    ClickAt(SeeWing(0));
    pView->setFocus();
    editor.Press(Qt::Key_Tab);
    ASSERT_EQ(GetCurrent(), 8u);
    const Math::Matrix frame = GetBracket(8).GetCatalogPointFrame();
    for (const Qt::Key key : {Qt::Key_Right, Qt::Key_Right, Qt::Key_Up, Qt::Key_Left})
        editor.Press(key);
    EXPECT_EQ(GetStep(), PositioningStep);
    EXPECT_EQ(GetBracket(8).data.GetAngulation(), 1);
    EXPECT_NE(GetBracket(8).GetCatalogPointFrame(), frame);
    Undo();
    EXPECT_EQ(GetBracket(8).data.GetAngulation(), 2);

    GetBracket(8).SetAccepted(true);
    editor.Press(Qt::Key_Left);
    EXPECT_EQ(GetBracket(8).data.GetAngulation(), 2);
    EXPECT_EQ(GetStep(), OcclusionStep);
}

TEST_F(BracketsInView, WhereTheSettingsAskTheViewTurnsToTheCurrentBracket)
{
    Show(GeneratedTeeth());
    ApplicationSettings::GetInstance()->AutoRotateModelBracket = true;
    for (const uint32_t nSlot : {2u, 13u, 20u, 25u}) {
        pDocument->GetBrackets().SetCurrentBracket(nSlot);
        editor.TakePicture(QString("bracket_turned_to_%1").arg(nSlot));
        const Math::Matrix& rotation = pView->GetCamera().rotation;
        EXPECT_GT((GetOn(nSlot, {1, 0, 0}) * rotation - GetOn(nSlot, {}) * rotation).z, 0.7) << nSlot;
        EXPECT_TRUE(pView->rect().contains(SeeWing(nSlot))) << nSlot;
    }
    ApplicationSettings::GetInstance()->AutoRotateModelBracket = false;
}

TEST_F(BracketsInView, PickedPointsAndArticulatedBracketsAreDrawnWhereTheirToothIs)
{
    Show(GeneratedTeeth(), TeethForm::SeparateTeethOpenGums);
    pDocument->GetToothObjectByIndex(5)->parameters.matrix.Translate(1, 0, -3);
    pView->SetJawsVisible(true, false);
    pView->SetViewDirection(Components::RightView);
    ZoomTo(GetOn(4, {}));
    const auto getColour = [&](const char* name, const Point& p) {
        pView->update();
        return GetColourAt(editor.TakePicture(name), See(InWorld(5, p)));
    };

    pDocument->parameters.nBracketTooth = 5;
    pDocument->bBracketEditing = true;
    const QColor cusp = getColour("bracket_points", GetBracket(5).GetBracketPoint(1) - Point(0, 0, 0.15f));
    EXPECT_GT(cusp.blue() - cusp.red(), 60);
    pDocument->bBracketEditing = false;

    pDocument->GetBrackets().nMeasurementMode = 2;
    GetBracket(5).UpdateSection(pDocument->GetToothObjectByIndex(5));
    EXPECT_EQ(getColour("bracket_dimension", GetBracket(5).section.GetEdgePoint()), QColor(0, 255, 255));

    const auto pMotion = pDocument->GetBrackets().mapMotions[5] =
        std::make_shared<Brackets::Motion>(pDocument, 5, 0);
    pMotion->data = GetBracket(5).data;
    pMotion->data.libraryId = pMotion->data.bracketNumber = 0;
    pMotion->data.firstMotionFlag = true;
    pMotion->GlueBracket(pDocument->GetToothObjectByIndex(5), false);
    Controller::VisibilityController::GetInstance()->Clear();
    pDocument->bMotionsShown = true;
    const QColor arm = getColour("bracket_articulated", Point(0, 14, 0.3f) * pMotion->GetArmMatrix() *
                                                            pMotion->GetCatalogPointFrame());
    EXPECT_GT(arm.red() - arm.green(), 100);
}

TEST_F(BracketsInView, TheTwoTabsPutALibraryOnAllTeethAndChooseAmongThem)
{
    Show(GeneratedTeeth(), TeethForm::WholeJaws, false);
    auto* pTabs = Controller::TabsController::GetInstance();
    pTabs->SetCurrentTab(Tabs::TabId::LoadBracketIpa);
    auto* pList = GetShownTab().findChild<QListWidget*>();
    ASSERT_EQ(pList->count(), 3);
    QTest::mouseClick(pList->viewport(), Qt::LeftButton, {}, pList->visualItemRect(pList->item(1)).center());
    editor.TakePicture("brackets_load_tab");
    editor.Click("Put the brackets of the selected library on all teeth");
    EXPECT_EQ(GetStep(), BaseStep);
    EXPECT_EQ(GetBracket(20).GetLibraryId(), SmallLibrary);
    EXPECT_TRUE(GetBracket(20).IsBracketPlaced());
    EXPECT_FALSE(GetBracket(21).IsBracketSet());

    Controller::VisibilityController::GetInstance()->SetVisibleCategories({1});
    pTabs->SetCurrentTab(Tabs::TabId::BracketPositioningIpa);
    EXPECT_EQ(GetCurrent(), 30u) << "the last tooth that there is";
    for (auto* pButton : GetShownTab().findChildren<QAbstractButton*>()) {
        if (pButton->text() == "23")
            QTest::mouseClick(pButton, Qt::LeftButton);
    }
    EXPECT_EQ(GetCurrent(), 10u);
    editor.TakePicture("brackets_position_tab");
    Brackets::BracketData().SetLibraryId(StandardLibrary);
}

} // namespace

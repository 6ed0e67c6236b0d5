#include "kiru/aligners/casealigners.h"
#include "kiru/components/aligners/mytablewidget.h"
#include "kiru/components/glwidget.h"
#include "kiru/geometry/document/geometry.h"
#include "tests/velmora/aligners/sixsteps.h"
#include "velmora/controller/viewscontroller.h"
#include "velmora/controller/workflow.h"

#include <QTest>

using namespace Kiru;
using namespace Kiru::Fixtures;
using Components::MyTableWidget;

namespace
{

/// The column of 21, which makes five full steps and a short one.
class StageTable : public SixStepsTest
{
protected:
    static constexpr int Column = 8;

    StageTable()
    {
        WriteCase({.nStages = 0});
        Begin();
        Open("case.zev");
        pDocument->GetAligners().CreateSteps(0.5f, 2, 0.2f);
        Controller::Workflow::GetInstance()->GoToStep(4);
        pTable = editor.panel.findChild<MyTableWidget*>("UpperAlignerTable");
        LookAt(true);
    }

    /// For each stage a dot for a pause, else the load in quarters.
    std::string Read() const
    {
        std::string loads;
        for (const Components::StageCell& cell : pTable->GetColumn(Column))
            loads += cell.fLoad > 0 ? static_cast<char>('0' + qRound(4 * cell.fLoad)) : '.';
        return loads.substr(1);
    }
    QPoint At(int nRow, int nColumn = Column) const
    {
        return pTable->visualRect(pTable->model()->index(nRow, nColumn)).center();
    }
    void Drag(int nRow, const QPoint& to, Qt::KeyboardModifiers modifiers = {})
    {
        QTest::mousePress(pTable->viewport(), Qt::LeftButton, modifiers, At(nRow));
        QMouseEvent move(QEvent::MouseMove, to, Qt::NoButton, Qt::LeftButton, modifiers);
        QCoreApplication::sendEvent(pTable->viewport(), &move);
        QTest::mouseRelease(pTable->viewport(), Qt::LeftButton, modifiers, to);
    }

    MyTableWidget* pTable;
};

TEST_F(StageTable, StepsAreDraggedAndStretchedAndEachIsOneUndoStep)
{
    const std::string first = "444441";
    ASSERT_EQ(Read(), first);
    for (const QPoint& refused : {At(1), At(5, Column + 1), At(5) + QPoint(pTable->width(), 0)}) {
        Drag(3, refused);
        EXPECT_EQ(Read(), first);
    }
    pDocument->GetAligners().bModelsBuilt = true;
    Drag(3, At(5));
    EXPECT_EQ(Read(), "44..4441");
    EXPECT_FALSE(pDocument->GetAligners().bModelsBuilt);

    Drag(1, At(2), Qt::ShiftModifier);
    Drag(2, At(4), Qt::ControlModifier);
    EXPECT_EQ(Read(), "22224441");
    Undo();
    EXPECT_EQ(Read(), "44..4441");
    QTest::mouseClick(pTable->viewport(), Qt::LeftButton, Qt::AltModifier, At(3));
    EXPECT_EQ(Read().substr(0, 5), "44444");
    Undo();
    Undo();
    EXPECT_EQ(Read(), first);
}

TEST_F(StageTable, AToothThatIsDraggedAtAStageGoesOnFromThereToItsSetUp)
{
    for (int i = 0; i < 3; ++i)
        editor.Click("Next step of both jaws");
    const Geometry::GeometryObject& tooth = *pDocument->GetToothObjectByNumber(21);
    const auto getPlace = [&](int nStage) {
        return tooth.boundBox.GetCenter() * pDocument->GetAligners().GetStageMatrix(tooth, nStage);
    };
    const Math::Point middle = getPlace(3), end = getPlace(1000);
    const QPoint from = See(middle);
    QTest::mouseClick(pView, Qt::LeftButton, {}, from);
    ASSERT_EQ(pDocument->GetSelectedObject(), &tooth);
    Send(QEvent::MouseButtonPress, from, Qt::LeftButton, Qt::ControlModifier);
    for (int i = 1; i <= 4; ++i)
        Send(QEvent::MouseMove, from + QPoint(4 * i, 0), Qt::LeftButton, Qt::ControlModifier);
    Send(QEvent::MouseButtonRelease, from + QPoint(16, 0), Qt::NoButton, Qt::ControlModifier);

    EXPECT_GT(getPlace(3).Distance(middle), 1);
    EXPECT_LT(getPlace(1000).Distance(end), 0.01);
    EXPECT_GT(Read().size(), 6u);
    Undo();
    EXPECT_EQ(Read(), "444441");
}

TEST_F(StageTable, StrippingIsMarkedAndClicksChooseWhatIsShown)
{
    auto& rows = pDocument->parameters.stripping.vStageDistances;
    rows[2].mapDistances[{GetToothCode(11), GetToothCode(21)}] = -0.2f;
    rows[3].mapDistances[{GetToothCode(11), GetToothCode(21)}] = -0.3f;
    pDocument->GetAligners().bStagesChanged = true;
    Controller::ViewsController::GetInstance()->UpdateViews();
    EXPECT_EQ(pTable->item(1, Column)->text(), "");
    EXPECT_EQ(pTable->item(2, Column)->foreground().color(), QColor(255, 255, 0));
    EXPECT_EQ(pTable->item(3, Column)->foreground().color(), QColor(240, 94, 0));
    EXPECT_TRUE(pTable->item(3, Column)->toolTip().contains("IPR 11: 0.3 mm"));

    QTest::mouseClick(pTable->verticalHeader()->viewport(), Qt::LeftButton, {}, {5, At(2).y()});
    EXPECT_EQ(pDocument->GetAligners().GetShownStage(true), 2);
    EXPECT_EQ(pTable->property("row"), 2);
    editor.TakePicture("aligners_5_table");

    const int nWidth = pView->width();
    RightClick(pDocument->GetToothObjectByNumber(16)->boundBox.GetCenter());
    EXPECT_TRUE(WaitFor([&] { return pView->width() > 1.5 * nWidth; }));
    RightClick({});
    EXPECT_TRUE(WaitFor([&] { return pView->width() == nWidth; }));
    for (const bool bShown : {false, true}) {
        QTest::mouseClick(pTable->viewport(), Qt::RightButton, {}, At(1, 0));
        EXPECT_EQ(pView->isVisible(), bShown);
    }
}

} // namespace

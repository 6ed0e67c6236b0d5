#include "tests/velmora/editortest.h"
#include "velmora/components/files/jawfilepanel.h"
#include "velmora/controller/workflow.h"

#include <QLineEdit>
#include <QPushButton>
#include <QTest>
#include <QWindow>

namespace Kiru::Fixtures
{
namespace
{

using KeysTest = EditorTest;

TEST_F(KeysTest, EnterStartsTheWorkWhereTheKeyboardIs)
{
    Editor editor;
    editor.Press(Qt::Key_Return);
    EXPECT_EQ(Controller::Workflow::GetInstance()->GetType(), Controller::WorkflowPrintModels);
    editor.Click("Go to home");
    auto* pWork = editor.FindShown<QAbstractButton>(
        [](const QWidget& widget) { return widget.accessibleName().contains("Diagnostic"); });
    ASSERT_TRUE(pWork);
    pWork->setFocus();
    editor.Press(Qt::Key_Enter);
    EXPECT_EQ(Controller::Workflow::GetInstance()->GetType(), Controller::WorkflowDiagnostics);
    EXPECT_FALSE(pWork->isVisible());
}

TEST_F(KeysTest, AScannerOfBarcodesTypesIntoANewCase)
{
    Editor editor;
    editor.Start();
    ASSERT_TRUE(editor.panel.focusWidget());
    EXPECT_EQ(editor.panel.focusWidget()->objectName(), "barcode");
    editor.panel.findChild<QLineEdit*>("barcode")->clear();
    for (const auto& [jaw, file] : {std::pair("Maxilla", "upper.stl"), std::pair("Mandible", "lower.STL")}) {
        editor.ChooseFile(jaw, file);
        EXPECT_EQ(editor.panel.focusWidget()->objectName(), "barcode") << "nobody has scanned it so far";
    }
}

TEST_F(KeysTest, TheSecondClickHitsNoButtonThatTheFirstOneHasBrought)
{
    Editor editor;
    auto* pFirst = new QPushButton(&editor.panel);
    auto* pNext = new QPushButton(&editor.panel);
    int nClicks = 0;
    QObject::connect(pNext, &QPushButton::clicked, [&] { ++nClicks; });
    QObject::connect(pFirst, &QPushButton::clicked, pFirst, &QWidget::hide);
    const QPoint place = editor.panel.rect().center();
    for (QPushButton* pButton : {pNext, pFirst}) {
        pButton->setGeometry(QRect(place, QSize(60, 60)));
        pButton->show();
        pButton->raise();
    }
    QWindow* pWindow = editor.panel.windowHandle();
    const QPoint middle = place + QPoint(30, 30);
    QTest::mouseDClick(pWindow, Qt::LeftButton, {}, middle);
    EXPECT_FALSE(pFirst->isVisible());
    EXPECT_EQ(nClicks, 0);
    EXPECT_NE(editor.panel.focusWidget(), pNext) << "the next keys are for another";
    QTest::mouseClick(pWindow, Qt::LeftButton, {}, middle);
    EXPECT_EQ(nClicks, 1);
}

TEST_F(KeysTest, AfterOneScanTheListForTheOtherHasTheKeyboard)
{
    Editor editor;
    editor.Start();
    editor.ChooseFile("Maxilla", "upper.stl");
    const QWidget* pFocus = editor.panel.focusWidget();
    ASSERT_TRUE(pFocus && pFocus->isVisible());
    EXPECT_EQ(pFocus->objectName(), "treeView");
}

TEST_F(KeysTest, AButtonThatTurnsGreyKeepsTheKeyboardFromTheNext)
{
    Editor editor;
    editor.StartWithScans();
    QAbstractButton* pNext = editor.FindButton("Go to next step");
    const QAbstractButton* pLast = editor.FindButton("Go to last step - Upload");
    pNext->setFocus();
    auto* pWorkflow = Controller::Workflow::GetInstance();
    pWorkflow->SetEnabled(false);
    EXPECT_FALSE(pNext->isEnabled());
    pWorkflow->SetEnabled(true);
    EXPECT_EQ(editor.panel.focusWidget(), pNext);
    EXPECT_TRUE(pLast->isEnabled());
}

} // namespace
} // namespace Kiru::Fixtures

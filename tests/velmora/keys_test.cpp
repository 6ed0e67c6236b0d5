#include "kiru/components/glwidget.h"
#include "kiru/geometry/document/geometry.h"
#include "tests/velmora/editortest.h"
#include "velmora/components/files/jawfilepanel.h"
#include "velmora/components/scannedcode.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/workflow.h"
#include "velmora/tabs/tabid.h"

#include <QDoubleSpinBox>
#include <QFile>
#include <QKeyEvent>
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

TEST_F(KeysTest, AScannedBarcodeReachesItsFieldWhateverHasTheKeyboard)
{
    ASSERT_TRUE(QFile::copy(folder.filePath("lower.STL"), folder.filePath("t4712_lower.stl")));
    Editor editor;
    editor.Start();
    editor.ChooseFile("Maxilla", "upper.stl");
    const auto* pBarcode = editor.panel.findChild<QLineEdit*>("barcode");
    const Controller::FileControler& files = *Controller::FileControler::GetInstance();
    ASSERT_EQ(editor.panel.focusWidget()->objectName(), "treeView");
    // The second time its field has the keyboard, and the first code.
    const QString whose = "Is it that of the next patient?";
    for (const char* code : {"t4712", "4713"}) {
        editor.WillAnswer(whose, "No");
        editor.Scan(code);
        EXPECT_EQ(pBarcode->text(), code);
        EXPECT_EQ(files.GetCase().GetBarcode(), code);
        EXPECT_FALSE(files.HasMandible()) << "another patient's file begins with that";
    }
    editor.GetView()->setFocus();
    editor.WillAnswer(whose, "No");
    editor.Scan("4w14");
    EXPECT_EQ(pBarcode->text(), "4w14");
    EXPECT_FALSE(files.GetGeometry()->IsWireframe()) << "its letters are no shortcuts";
}

TEST_F(KeysTest, AScannedBarcodeIsWrittenIntoNoOtherField)
{
    Editor editor;
    editor.StartWithScans();
    const Controller::OpenCase& open = Controller::FileControler::GetInstance()->GetCase();
    auto* pWorkflow = Controller::Workflow::GetInstance();
    for (const auto& [nTab, hint] : {std::pair(Tabs::TabId::Add3DText, "Text on Upper model"),
                                     {Tabs::TabId::AddHollow, ""},
                                     {Tabs::TabId::ExportPrintings, "Name of Upper Model for upload"}}) {
        SCOPED_TRACE(hint);
        pWorkflow->GoToStep(static_cast<int>(pWorkflow->FindStep(nTab)));
        auto* pField = editor.FindShown<QLineEdit>([&](const QWidget& widget) {
            return *hint ? widget.toolTip() == hint : widget.parentWidget()->inherits("QDoubleSpinBox");
        });
        ASSERT_TRUE(pField);
        QWidget* pFocus = *hint ? pField : pField->parentWidget();
        const QString text = pField->text();
        Controller::FileControler::GetInstance()->GetCase().SetSaved();
        pFocus->setFocus();
        pField->selectAll();
        editor.Scan("4711");
        EXPECT_EQ(pField->text(), text);
        EXPECT_TRUE(open.IsSaved()) << "nothing was done";
        EXPECT_TRUE(pField->isVisible());
    }
    Controller::FileControler::GetInstance()->GetCase().SetBarcode("4712");
    EXPECT_TRUE(open.GetLabel(true).startsWith("4712")) << "nobody has typed one";
}

TEST_F(KeysTest, TheBarcodeOfTheNextPatientIsNotGivenToTheseModelsWithoutAQuestion)
{
    Editor editor;
    editor.StartWithScans();
    Controller::FileControler& files = *Controller::FileControler::GetInstance();
    auto* pWorkflow = Controller::Workflow::GetInstance();
    const QString whose = "Is it that of the next patient?", close = "Do You really want close this case?";
    const struct {
        bool bAtStake;
        QList<Editor::Answer> answers;
        const char* barcode;
        bool bStays;
    } cases[] = {
        {true, {{whose, "Cancel"}}, "4711", true}, {true, {{whose, "Yes"}, {close, "No"}}, "4711", true},
        {true, {{whose, "No"}}, "4712", true},     {true, {{whose, "Yes"}, {close, "Yes"}}, "4712", false},
        {false, {{whose, "Yes"}}, "4712", false},
    };
    for (const auto& [bAtStake, answers, barcode, bStays] : cases) {
        SCOPED_TRACE(answers.last().text.toStdString() + answers.last().button.toStdString());
        ASSERT_TRUE(files.HasObjects() || files.LoadMaxillaFile(Path(L"upper.stl")));
        files.GetCase().SetBarcode("4711");
        const auto nStep = static_cast<int>(pWorkflow->FindStep(Tabs::TabId::Add3DText));
        pWorkflow->GoToStep(nStep);
        files.GetCase().SetLabel(true, "Anna");
        if (!bAtStake)
            files.GetCase().SetSaved();
        for (const auto& [text, button] : answers)
            editor.WillAnswer(text, button);
        editor.Scan("4712");
        EXPECT_TRUE(editor.HasAnsweredAll());
        EXPECT_EQ(files.GetCase().GetBarcode(), barcode);
        EXPECT_EQ(files.HasObjects(), bStays);
        EXPECT_EQ(files.GetCase().GetLabel(true) == "Anna", bStays);
        const bool bSame = barcode == QString("4711");
        EXPECT_EQ(pWorkflow->GetCurrentStepIndex(), bSame ? nStep : 0u);
        EXPECT_TRUE(bSame || editor.panel.findChild<QLineEdit*>("barcode")->text() == barcode);
    }
}

TEST_F(KeysTest, OnlyAReaderOfBarcodesIsThatQuick)
{
    for (const auto& [nGap, code] : {std::pair(20, "4712"), {200, ""}}) {
        Components::ScannedCode scanned;
        QString found;
        unsigned long nTime = 1000;
        for (const char sign : std::string("x4712\r")) {
            const bool bEnd = sign == '\r';
            QKeyEvent key(QEvent::ShortcutOverride, bEnd ? int(Qt::Key_Return) : sign, Qt::NoModifier,
                          QString(QChar(sign)));
            key.setTimestamp(nTime);
            // A key that was pressed before.
            nTime += sign == 'x' ? 500 : nGap;
            found += scanned.Take(key);
        }
        EXPECT_EQ(found, code);
    }
}

TEST_F(KeysTest, AShortcutThatMeetsTheEmptyFieldIsNoBarcode)
{
    Editor editor;
    editor.Start();
    auto* pBarcode = editor.panel.findChild<QLineEdit*>("barcode");
    pBarcode->clear();
    editor.ChooseFile("Maxilla", "upper.stl");
    ASSERT_EQ(editor.panel.focusWidget(), pBarcode);
    editor.Activate();
    const Controller::OpenCase& open = Controller::FileControler::GetInstance()->GetCase();
    for (const auto& [keys, barcode] :
         {std::pair("w", ""), {"t\r", "t"}, {"q", "t"}, {"ww", "t"}, {"w1", "w1"}, {"th", "th"}}) {
        SCOPED_TRACE(keys);
        pBarcode->setFocus();
        pBarcode->selectAll();
        QTest::keyClicks(pBarcode, keys);
        editor.GetView()->setFocus();
        EXPECT_EQ(open.GetBarcode(), barcode);
        EXPECT_EQ(pBarcode->text(), barcode);
    }
}

TEST_F(KeysTest, TheUndoButtonBeginsWithWhatIsTyped)
{
    Editor editor;
    editor.StartWithScans();
    auto* pWorkflow = Controller::Workflow::GetInstance();
    pWorkflow->GoToStep(static_cast<int>(pWorkflow->FindStep(Tabs::TabId::AddHollow)));
    auto* pWall = GetShownTab().findChild<QDoubleSpinBox*>();
    const double fWall = pWall->value();
    pWall->setFocus();
    pWall->selectAll();
    QTest::keyClicks(pWall, "5");
    ASSERT_EQ(pWall->value(), 5);
    editor.Click("Undo");
    EXPECT_EQ(pWall->value(), fWall);
    EXPECT_NE(pWorkflow->GetCurrentStepIndex(), 0u);
    editor.Click("Undo");
    EXPECT_EQ(pWorkflow->GetCurrentStepIndex(), 0u);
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

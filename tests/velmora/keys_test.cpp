/*
 * Plays keyboard, mouse and barcode scanner against the real editor and checks where the input
 * ends up. Each test makes an Editor, brings it to some step and focus, sends its keys or clicks,
 * and then looks at the fields, the focus, or the open case that FileControler holds. Scan() sends
 * a code with an ending and a gap between the keys, by which a scanner is told from a typist.
 * Questions that come up on the way are answered by what WillAnswer() was given, so that call has
 * to come before the keys.
 */
#include "kiru/components/glwidget.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/settings/applicationsettings.h"
#include "tests/velmora/editortest.h"
#include "velmora/components/files/jawfilepanel.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/workflow.h"
#include "velmora/tabs/tabid.h"

#include <QApplication>
#include <QDialog>
#include <QDir>
#include <QDoubleSpinBox>
#include <QFile>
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
    // Qt tells the Enter of the number pad from Return, which was pressed above; both have to
    // work. The key must start the work that has the focus, not the one that Return started
    // before.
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
    // An empty field marks a case without a code. The focus then stays here after a file is
    // chosen, while with a code it moves on to the list of files.
    editor.panel.findChild<QLineEdit*>("barcode")->clear();
    for (const auto& [jaw, file] : {std::pair("Maxilla", "upper.stl"), std::pair("Mandible", "lower.STL")}) {
        editor.ChooseFile(jaw, file);
        EXPECT_EQ(editor.panel.focusWidget()->objectName(), "barcode") << "nobody has scanned it so far";
    }
}

TEST_F(KeysTest, AScannedBarcodeReachesItsFieldWhateverHasTheKeyboard)
{
    // The name begins with the first code that is scanned below. The scan must not bring this file
    // into the case as the lower jaw.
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
        // No means that the code belongs to the models that are open, so the case takes it and
        // keeps them.
        editor.WillAnswer(whose, "No");
        editor.Scan(code);
        EXPECT_EQ(pBarcode->text(), code);
        EXPECT_EQ(files.GetCase().GetBarcode(), code);
        EXPECT_FALSE(files.HasMandible()) << "another patient's file begins with that";
    }
    // The view is where single letters work as shortcuts, and the w in the next code is the one
    // for the wireframe.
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
    // An empty hint stands for the text field inside a spin box, which has no tooltip to find it
    // by and is recognised by its parent.
    for (const auto& [nTab, hint] : {std::pair(Tabs::TabId::Add3DText, "Text on Upper model"),
                                     {Tabs::TabId::AddHollow, ""},
                                     {Tabs::TabId::ExportPrintings, "Name of Upper Model for upload"}}) {
        SCOPED_TRACE(hint);
        pWorkflow->GoToStep(static_cast<int>(pWorkflow->FindStep(nTab)));
        auto* pField = editor.FindShown<QLineEdit>([&](const QWidget& widget) {
            return *hint ? widget.toolTip() == hint : widget.parentWidget()->inherits("QDoubleSpinBox");
        });
        ASSERT_TRUE(pField);
        // The text field of a spin box is a part of it, so the focus goes to the spin box itself.
        QWidget* pFocus = *hint ? pField : pField->parentWidget();
        const QString text = pField->text();
        // Marked as saved, so that any change that the scan makes to the case shows in IsSaved()
        // afterwards.
        Controller::FileControler::GetInstance()->GetCase().SetSaved();
        pFocus->setFocus();
        // With everything selected, the first key that slipped through would replace the whole
        // text and couldn't be overlooked.
        pField->selectAll();
        editor.Scan("4711");
        EXPECT_EQ(pField->text(), text);
        EXPECT_TRUE(open.IsSaved()) << "nothing was done";
        EXPECT_TRUE(pField->isVisible());
    }
    // As long as no label has been typed, the label follows the barcode.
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
    // In each row bAtStake leaves the case unsaved, answers holds the questions in their order
    // with the button for each, barcode is what the case has in the end, and bStays tells whether
    // the models and the label are still there. The question about closing comes up just for
    // unsaved work after a Yes; a No to it keeps the old code as well.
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
        // A row that closes the case leaves no models for the next one, so they are loaded again.
        ASSERT_TRUE(files.HasObjects() || files.LoadMaxillaFile(Path(L"upper.stl")));
        files.GetCase().SetBarcode("4711");
        const auto nStep = static_cast<int>(pWorkflow->FindStep(Tabs::TabId::Add3DText));
        pWorkflow->GoToStep(nStep);
        // A typed label makes the case unsaved and is something that could be lost.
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
        // If the old code stays, the scan was dropped and the editor remains at its step. A new
        // code leads to step 0, where its field shows it, even when the models stay. QString
        // compares the text here, not the pointers.
        const bool bSame = barcode == QString("4711");
        EXPECT_EQ(pWorkflow->GetCurrentStepIndex(), bSame ? nStep : 0u);
        EXPECT_TRUE(bSame || editor.panel.findChild<QLineEdit*>("barcode")->text() == barcode);
    }
}

TEST_F(KeysTest, ABarcodeIsToldFromWhatIsTyped)
{
    Editor editor;
    editor.StartWithScans();
    Controller::OpenCase& open = Controller::FileControler::GetInstance()->GetCase();
    // Each row gives the keys, the ending, the gap between keys and whether that is a barcode. The
    // same w4712 is one with gaps of 10 and 40 but not with 100. A word without digits, a number
    // such as 12.5 or 150, a file name and a path are none, however fast they come, while 24.0815
    // is one.
    const struct {
        const char* keys;
        const char* end;
        unsigned long nGap;
        bool bCode;
        bool bByHand = false;
    } cases[] = {
        {"w4712", "\r", 10, true},        {"w4712", "\t", 40, true},      {"w4712", "\n", 10, true},
        {"w4712", "\r\n", 10, true},      {"24.0815", "\r", 10, true},    {"w4712", "\r", 100, false},
        {"anna", "\r", 10, false},        {"copy_12", "\r", 10, false},   {"12.5", "\r", 10, false},
        {"/home/anna1", "\r", 10, false}, {"anna1.stl", "\r", 10, false}, {"150", "\t", 10, false},
        {"anna1", "\r", 60, false, true}, {"\bK15", "\r", 10, false},
    };
    auto* pWorkflow = Controller::Workflow::GetInstance();
    const auto nStep = static_cast<int>(pWorkflow->FindStep(Tabs::TabId::Add3DText));
    for (const auto& [keys, end, nGap, bCode, bByHand] : cases) {
        SCOPED_TRACE(std::string(keys) + end + std::to_string(nGap));
        // Emptied for each row, or a code from the row before could pass for the result.
        open.SetBarcode({});
        pWorkflow->GoToStep(nStep);
        auto* pLabel = editor.FindShown<QLineEdit>(
            [](const QWidget& widget) { return widget.toolTip() == "Text on Upper model"; });
        ASSERT_TRUE(pLabel);
        pLabel->setText("Anna");
        pLabel->setFocus();
        // Typed text replaces the selected label. If the keys turn out to be a barcode, the label
        // has to read Anna as before.
        pLabel->selectAll();
        editor.Scan(keys, end, nGap, bByHand);
        EXPECT_EQ(open.GetBarcode(), bCode ? keys : "");
        // The backspace in the last row deletes the selected label and leaves no character of its
        // own, so it is taken out of the expected text.
        EXPECT_EQ(pLabel->text(), bCode ? "Anna" : QString(keys).remove('\b'));
    }
}

TEST_F(KeysTest, AShortcutIsHeardUnlessItBeginsABarcode)
{
    Editor editor;
    editor.StartWithScans();
    Controller::FileControler& files = *Controller::FileControler::GetInstance();
    editor.GetView()->setFocus();
    // One letter with no ending: the shortcut has to work although the same letter could begin a
    // barcode.
    editor.Scan("w", "");
    EXPECT_TRUE(files.GetGeometry()->IsWireframe());
    files.GetCase().SetBarcode({});
    // The wireframe is still on from the key above. The w of this code must not reach the shortcut
    // as well, which the last check would show.
    editor.Scan("w4712");
    EXPECT_EQ(files.GetCase().GetBarcode(), "w4712");
    EXPECT_TRUE(files.GetGeometry()->IsWireframe());
}

TEST_F(KeysTest, ABarcodeThatHasNoFieldOnTheScreenIsKeptOrToldSo)
{
    Editor editor;
    const auto* pBarcode = editor.panel.findChild<QLineEdit*>("barcode");
    // The field exists but is hidden on the first page. The code has to wait for it, and the
    // Return at its end must not start the chosen work.
    editor.Scan("4712");
    EXPECT_FALSE(pBarcode->isVisible()) << "its Return starts no work";
    editor.Click("Start the chosen work");
    EXPECT_EQ(pBarcode->text(), "4712");
    editor.Click("Go to home");
    editor.Start("thermoforming");
    // In this work there is no step with the field, so the user has to be told instead of the code
    // vanishing silently.
    editor.WillAnswer("there is no field for it in this work", "OK");
    editor.Scan("4713");
    EXPECT_TRUE(editor.HasAnsweredAll());
}

TEST_F(KeysTest, ABarcodeThatIsScannedIntoADialogWaitsUntilThatIsClosed)
{
    Editor editor;
    editor.StartWithScans();
    Controller::FileControler& files = *Controller::FileControler::GetInstance();
    auto* pWorkflow = Controller::Workflow::GetInstance();
    const auto nLast = static_cast<int>(pWorkflow->GetStepCount()) - 1;
    const QDir upload(QString::fromStdWString(ApplicationSettings::GetUploadPath()));
    // Compared with the folder at the end: the Return of a scan must not press a button of the
    // dialog that sends the models.
    const QStringList sent = upload.entryList(QDir::Files);
    const struct {
        int nStep;
        std::function<void()> open;
    } cases[] = {
        {0, [&] { editor.Click("Auto mode configuration"); }},
        {nLast, [&] { editor.Click("Upload models for Conversion"); }},
        {nLast, [&] { editor.Press(Qt::Key_S, Qt::ControlModifier); }},
    };
    for (const auto& [nStep, open] : cases) {
        files.GetCase().SetBarcode("4711");
        pWorkflow->GoToStep(nStep);
        // The editor would otherwise answer the dialog by itself, before anything could be scanned
        // into it.
        editor.StopAnswering();
        bool bSeen = false;
        QTimer timer;
        // A modal dialog can keep open() from returning, so the scanning is done by a timer that
        // runs while the dialog is up. Progress dialogs are passed over until the real one is
        // there.
        QObject::connect(&timer, &QTimer::timeout, &editor.panel, [&] {
            // Becomes null if a key makes the dialog go away and be deleted; the check after the
            // scans relies on that.
            QPointer<QWidget> pDialog = QApplication::activeModalWidget();
            if (!pDialog || pDialog->inherits("QProgressDialog"))
                return;
            // Stopped first, because the waiting and scanning below handle events and would let
            // the timer start this a second time.
            timer.stop();
            // The display refuses it to a window that isn't there yet.
            ASSERT_TRUE(WaitFor([&] {
                pDialog->activateWindow();
                return pDialog->isActiveWindow();
            }));
            const auto* pName = pDialog->findChild<QLineEdit*>();
            const QString name = pName ? pName->text() : QString();
            // Whoever sees nothing happen scans it again.
            for (const char* end : {"\r", "\t", "\r\n"})
                editor.Scan("t4712", end);
            ASSERT_TRUE(pDialog && pDialog->isVisible());
            EXPECT_EQ(QApplication::activeModalWidget(), pDialog);
            EXPECT_EQ(pName ? pName->text() : QString(), name);
            EXPECT_EQ(files.GetCase().GetBarcode(), "4711");
            editor.TakePicture("dialog");
            // Queued before the dialog is closed, as the question about the waiting code may
            // follow at once.
            editor.WillAnswer("Is it that of the next patient?", "No");
            static_cast<QDialog*>(pDialog.data())->reject();
            bSeen = true;
        });
        timer.start(50);
        open();
        ASSERT_TRUE(WaitFor([&] { return bSeen; }));
        editor.AnswerAgain();
        EXPECT_TRUE(WaitFor([&] { return files.GetCase().GetBarcode() == "t4712"; }));
        // The code was scanned three times but a single answer was queued, so the question may
        // come up just once.
        EXPECT_TRUE(editor.HasAnsweredAll());
    }
    EXPECT_EQ(upload.entryList(QDir::Files), sent);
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
    // Each row starts from what the one before left. A lone w or q, or ww, is dropped when the
    // focus leaves and the former code comes back. The t counts because Return confirms it, and w1
    // and th count without one.
    for (const auto& [keys, barcode] :
         {std::pair("w", ""), {"t\r", "t"}, {"q", "t"}, {"ww", "t"}, {"w1", "w1"}, {"th", "th"}}) {
        SCOPED_TRACE(keys);
        pBarcode->setFocus();
        pBarcode->selectAll();
        QTest::keyClicks(pBarcode, keys);
        // Taking the focus away ends the entry, and that is when the field decides whether to keep
        // it.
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
    // Typed but not confirmed with Return, so this is no step of the history yet.
    QTest::keyClicks(pWall, "5");
    ASSERT_EQ(pWall->value(), 5);
    // The first click takes back the typed number and stays at the step; the second one below
    // undoes the way to this step.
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
    // Both buttons fill the same square. The one raised last lies on top, so pFirst gets the first
    // click and pNext appears under the pointer as soon as it hides.
    for (QPushButton* pButton : {pNext, pFirst}) {
        pButton->setGeometry(QRect(place, QSize(60, 60)));
        pButton->show();
        pButton->raise();
    }
    QWindow* pWindow = editor.panel.windowHandle();
    const QPoint middle = place + QPoint(30, 30);
    // Sent to the window and not to a button, so that Qt looks for what lies under the pointer at
    // each press. The second press of the double click must reach neither button.
    QTest::mouseDClick(pWindow, Qt::LeftButton, {}, middle);
    EXPECT_FALSE(pFirst->isVisible());
    EXPECT_EQ(nClicks, 0);
    EXPECT_NE(editor.panel.focusWidget(), pNext) << "the next keys are for another";
    // A separate click later is meant for the new button and has to work.
    QTest::mouseClick(pWindow, Qt::LeftButton, {}, middle);
    EXPECT_EQ(nClicks, 1);
}

TEST_F(KeysTest, AfterOneScanTheListForTheOtherHasTheKeyboard)
{
    Editor editor;
    editor.Start();
    // One jaw is still missing and the case has its code, so the keyboard goes to the list where
    // the other file can be chosen.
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
    // Qt passes the focus on when the widget that has it is disabled. After enabling, it has to be
    // back on the same button and not on a neighbour such as the one for the last step, where the
    // next key would do something else.
    pWorkflow->SetEnabled(false);
    EXPECT_FALSE(pNext->isEnabled());
    pWorkflow->SetEnabled(true);
    EXPECT_EQ(editor.panel.focusWidget(), pNext);
    EXPECT_TRUE(pLast->isEnabled());
}

} // namespace
} // namespace Kiru::Fixtures

/*
 * Drives the real main window and the one FileControler behind it together, and checks what
 * becomes of a patient's case when files are opened, replaced, removed, saved and restored. A test
 * acts either through the window, by keys, clicks and file lists, or straight on the controller,
 * and then looks at both sides, since they share one study, one undo history and one automatic
 * copy on disk. Questions are modal, so an answer has to be queued with WillAnswer before the call
 * that opens the dialog. A dialog without a queued answer is a failure, so a call with no answer
 * before it also checks that nothing is asked. Work that is written in the background is waited
 * for with WaitFor.
 */
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/document/jaws.h"
#include "kiru/geometryjob/toolparameters.h"
#include "kiru/history/historystack.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/setupchanges.h"
#include "kiru/studies/study.h"
#include "kiru/utils/paths.h"
#include "tests/support/fixtures/files.h"
#include "tests/support/fixtures/teethstudy.h"
#include "tests/velmora/editortest.h"
#include "velmora/components/files/jawfilepanel.h"
#include "velmora/components/files/kirufiledialog.h"
#include "velmora/controller/autosave.h"
#include "velmora/controller/casequestions.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/workflow.h"
#include "velmora/tabs/export/newcase.h"

#include <QAbstractButton>
#include <QAction>
#include <QApplication>
#include <QDir>
#include <QFileDialog>
#include <QFileInfo>
#include <QLabel>
#include <QLineEdit>
#include <QTest>
#include <QTreeView>

#include <algorithm>
#include <functional>

using namespace Kiru;
using namespace Kiru::Controller;
using Fixtures::Editor;
using Fixtures::WaitFor;
using History::HistoryStack;

namespace
{

// The base class has removed old autosaves and written both scans before the window of this class
// is built. In the other direction, the window is gone before the temporary folder is deleted.
class FileControlerTest : public Fixtures::EditorTest
{
protected:
    // The controller outlives a single test, so the case that the last one left is dropped before
    // the workflow is started.
    FileControlerTest()
    {
        files.ResetCase();
        editor.Start();
    }

    // Returns nothing because ASSERT_TRUE needs a void function. A failed write ends only this
    // helper and marks the test as failed; the test itself runs on.
    void Write(const wchar_t* name, const QByteArray& content) const
    {
        ASSERT_TRUE(Fixtures::WriteFile(Path(name), content.toStdString()));
    }
    // Type codes in the order of the model's objects: 0 for the scan in the upper place, 0x10000
    // for the one in the lower place. Without a geometry the list is empty, just as for a model
    // without objects.
    std::vector<int> GetTypes() const
    {
        std::vector<int> types;
        if (const Geometry::Geometry* pGeometry = files.GetGeometry())
            for (const auto& pObject : pGeometry->vObjects)
                types.push_back(pObject->GetTypeCode());
        return types;
    }

    // Built without answers, so a question at the start, such as one about a crash, would fail the
    // test.
    Editor editor;
    FileControler& files = *FileControler::GetInstance();
};

// Five bad files go through two loaders each, which makes ten refusals. Each has to show a message
// with the file's name and leave study, history, names and buttons as they were.
TEST_F(FileControlerTest, FailedLoadsSayWhyAndLeaveTheCase)
{
    ASSERT_TRUE(files.LoadMaxillaFile(Path(L"upper.stl")));
    ASSERT_TRUE(files.LoadMandibleFile(Path(L"lower.STL")));
    Write(L"text.txt", "solid");
    // A binary STL has a header of 80 bytes and a triangle count of 4. Here the count reads
    // 4294967295 and no triangle follows, so a loader that believes it would ask for far too much
    // memory or read past the end.
    Write(L"broken.stl", QByteArray(84, '\xff'));
    Write(L"broken.qz7", "QZ7\xff, and nothing that makes sense");
    // The same four bytes at the start as in the file before, and then the end of the file at
    // once.
    Write(L"empty.qz7", "QZ7\xff");
    // Leaves one undo step, so that a failed load which clears the history is noticed below.
    files.GetGeometry()->vObjects[0]->SetAlpha(0.5f, true);

    // Kept as an address: a loader that swaps in a new study before it has read the file is found
    // out, even if the new one looks the same.
    const Studies::Study* pStudy = files.GetStudy();
    for (const wchar_t* name : {L"text.txt", L"broken.stl", L"broken.qz7", L"empty.qz7", L"missing.stl"}) {
        editor.WillAnswer(QString::fromWCharArray(name), "OK");
        EXPECT_FALSE(files.LoadFile(Path(name)));
        editor.WillAnswer(QString::fromWCharArray(name), "OK");
        EXPECT_FALSE(files.LoadMaxillaFile(Path(name)));
        EXPECT_TRUE(editor.HasAnsweredAll());
    }
    EXPECT_EQ(files.GetStudy(), pStudy);
    EXPECT_TRUE(HistoryStack::Instance()->CanUndo());
    EXPECT_EQ(GetTypes(), (std::vector<int>{0, 0x10000}));
    EXPECT_EQ(files.GetMaxillaName(), "upper");
    EXPECT_EQ(files.GetMandibleName(), "lower");
    EXPECT_TRUE(editor.FindButton("Go to next step")->isEnabled());
}

// The folder is shown only while the two scans come from different ones. As soon as the lower jaw
// is picked from the upper one's folder, both labels lose it again.
TEST_F(FileControlerTest, ScansFromTwoFoldersShowWhereTheyAreFrom)
{
    const auto isShown = [this](const QString& text) {
        return editor.FindShown<QLabel>([&](const QLabel& label) { return label.text() == text; }) != nullptr;
    };
    // The temporary folder itself plays the first patient's folder, so its random name is what the
    // label has to show.
    const QDir anna(folder.path());
    ASSERT_TRUE(anna.mkdir("Bert") &&
                QFile::copy(anna.filePath("lower.STL"), anna.filePath("Bert/lower.stl")));
    ASSERT_TRUE(PickJawFile(Path(L"upper.stl"), true));
    ASSERT_TRUE(PickJawFile(anna.filePath("Bert/lower.stl").toStdWString(), false));
    EXPECT_TRUE(isShown("File: upper (" + anna.dirName() + ')'));
    EXPECT_TRUE(isShown("File: lower (Bert)"));
    // Takes the place of the other lower jaw without a question, because nothing has been done
    // with the case yet.
    ASSERT_TRUE(PickJawFile(Path(L"lower.STL"), false));
    EXPECT_TRUE(isShown("File: upper") && isShown("File: lower"));
}

// A full path in the name field is opened with Return, whatever folder the list shows.
TEST_F(FileControlerTest, PathCanBeTypedInTheNamesPlace)
{
    auto* pName = editor.panel.findChild<Components::JawFilePanel*>()->findChild<QLineEdit*>("fileNameEdit");
    pName->setFocus();
    QTest::keyClicks(pName, QString::fromStdWString(Path(L"upper.stl")));
    QTest::keyClick(pName, Qt::Key_Return);
    EXPECT_TRUE(files.HasMaxilla());
    EXPECT_EQ(pName->text(), "") << "or the next case begins with this one's file";
}

// A name that is typed but not opened belongs to the present case. It outlives the loading of the
// other jaw, but neither a refused question nor a reset.
TEST_F(FileControlerTest, AFileThatWasChosenAndNotOpenedIsForgottenWithItsCase)
{
    const auto* pBothJaws = editor.panel.findChild<Components::KiruFileDialog*>();
    const QWidget& mandible = *pBothJaws->findChildren<Components::JawFilePanel*>()[1];
    auto* pName = mandible.findChild<QLineEdit*>("fileNameEdit");
    // Taken once and used to the end, so the list has to keep this selection model through every
    // reset.
    const QItemSelectionModel& chosen = *mandible.findChild<QTreeView*>("treeView")->selectionModel();
    // Types the name without Return. The list fills in the background and selects the row when it
    // finds it, hence the wait.
    const auto choose = [&] {
        pName->setFocus();
        QTest::keyClicks(pName, "lower.STL");
        EXPECT_TRUE(Fixtures::WaitFor([&] { return chosen.hasSelection(); }));
    };
    // An empty field isn't enough, as a row that is still current could be opened. Return is
    // therefore pressed as well, and has to load nothing.
    const auto checkForgotten = [&] {
        EXPECT_EQ(pName->text(), "");
        EXPECT_FALSE(chosen.hasSelection() || chosen.currentIndex().isValid());
        QTest::keyClick(pName, Qt::Key_Return);
        EXPECT_FALSE(files.HasMandible());
    };
    choose();
    ASSERT_TRUE(PickJawFile(Path(L"upper.stl"), true));
    EXPECT_EQ(pName->text(), "lower.STL") << "this patient's other jaw";
    // An upload counts as use of the case, which is what makes the next pick ask about another
    // patient.
    files.SetUploaded(true);
    editor.WillAnswer("another patient", "Cancel");
    QTest::keyClick(pName, Qt::Key_Return);
    checkForgotten();
    choose();
    files.ResetCase();
    checkForgotten();
}

// When the current row goes away, Qt's item views make a remaining one current. With "lowest.stl"
// next to it, that would silently choose another patient's scan.
TEST_F(FileControlerTest, AChosenFileThatSomebodyMovesAwayLeavesNoOtherOneChosen)
{
    ASSERT_TRUE(QFile::copy(QString::fromStdWString(Path(L"lower.STL")),
                            QString::fromStdWString(Path(L"lowest.stl"))));
    auto* pPanel = editor.FindShown<Components::JawFilePanel>([](const QWidget&) { return true; });
    ASSERT_TRUE(pPanel);
    auto* pList = pPanel->findChild<QTreeView*>("treeView");
    const auto* pName = pPanel->findChild<QLineEdit*>("fileNameEdit");
    // Looks in the first column for a displayed text that begins with the name, without regard to
    // case. "lower.STL" and "lowest.stl" differ in their fifth letter, so one is not taken for the
    // other.
    const auto isListed = [&](const char* name) {
        return !pList->model()->match(pList->model()->index(0, 0, pList->rootIndex()), 0, name).empty();
    };
    ASSERT_TRUE(WaitFor([&] { return isListed("lowest.stl"); }));
    const QModelIndex lower =
        pList->model()->match(pList->model()->index(0, 0, pList->rootIndex()), 0, "lower.STL").at(0);
    pList->setFocus();
    // Makes the row current and selected at once, as a click does, so that the name field follows.
    pList->selectionModel()->setCurrentIndex(lower,
                                             QItemSelectionModel::SelectCurrent | QItemSelectionModel::Rows);
    ASSERT_EQ(pName->text(), "lower.STL");
    ASSERT_TRUE(QFile::remove(QString::fromStdWString(Path(L"lower.STL"))));
    // The file system model hears of the deletion only through the event loop, so the row may be
    // there for a while after the file has gone.
    ASSERT_TRUE(WaitFor([&] { return !isListed("lower.STL"); }));
    EXPECT_EQ(pName->text(), "");
    EXPECT_FALSE(pList->selectionModel()->hasSelection());
}

// Looks at the browser within the window and at the save dialog that Ctrl+S opens. Dragging and
// the delete action have to be off in both; only the browser must be read-only too.
TEST_F(FileControlerTest, NoSlipOfTheHandMovesOrDeletesAPatientsFolder)
{
    // "treeView" and "qt_delete_action" are the names that Qt's own, non-native file dialog gives
    // its parts. With a native dialog these lookups would find nothing.
    const auto check = [](const QWidget& dialog) {
        const auto* pList = dialog.findChild<QTreeView*>("treeView");
        EXPECT_EQ(pList->dragDropMode(), QAbstractItemView::NoDragDrop);
        EXPECT_FALSE(dialog.findChild<QAction*>("qt_delete_action")->isVisible());
    };
    const auto* pBrowser = editor.FindShown<QFileDialog>([](const QWidget&) { return true; });
    ASSERT_TRUE(pBrowser);
    check(*pBrowser);
    EXPECT_TRUE(pBrowser->testOption(QFileDialog::ReadOnly));

    ASSERT_TRUE(files.LoadMaxillaFile(Path(L"upper.stl")));
    // The dialog is modal but doesn't hold up this call: the next line already finds it open.
    editor.Press(Qt::Key_S, Qt::ControlModifier);
    auto* pDialog = qobject_cast<QFileDialog*>(QApplication::activeModalWidget());
    ASSERT_TRUE(pDialog);
    check(*pDialog);
    pDialog->reject();
}

// LoadFile starts a new case instead of filling a place in the present one. The scan takes the
// first place, type 0, even though its file is called "lower" and the same scan was the lower jaw
// before.
TEST_F(FileControlerTest, ScanAloneIsACaseOfItsOwn)
{
    ASSERT_TRUE(files.LoadMandibleFile(Path(L"lower.STL")));
    // The letters of the extension may be large, here too.
    ASSERT_TRUE(files.LoadFile(Path(L"lower.STL")));
    EXPECT_EQ(GetTypes(), std::vector<int>{0});
    EXPECT_EQ(files.GetMaxillaName(), "lower");
    EXPECT_FALSE(HistoryStack::Instance()->CanUndo());
    // The object is there as soon as the load returns, but its mesh may still be null. Code that
    // needs the mesh has to wait or check.
    EXPECT_TRUE(WaitFor([&] { return files.GetGeometry()->vObjects[0]->GetMesh(); }))
        << "its topology is built in the background";
}

// An undo step refers to objects of the study it was made in. Both ways to a new study, a fresh
// scan and NewStudy, therefore have to clear the history, the undone steps included.
TEST_F(FileControlerTest, HistoryEndsBeforeTheCaseThatItSpeaksOf)
{
    ASSERT_TRUE(files.LoadMaxillaFile(Path(L"upper.stl")));
    files.GetGeometry()->vObjects[0]->SetAlpha(0.5f, true);
    EXPECT_TRUE(editor.FindButton("Undo")->isEnabled());
    ASSERT_TRUE(files.LoadMaxillaFile(Path(L"upper.stl")));
    EXPECT_FALSE(editor.FindButton("Undo")->isEnabled());
    files.GetGeometry()->vObjects[0]->SetAlpha(0.5f, true);
    HistoryStack::Instance()->Undo();
    files.NewStudy();
    EXPECT_FALSE(editor.FindButton("Redo")->isEnabled());
}

// Takes the jaws out one after the other. The next step stays open as long as one model is left.
TEST_F(FileControlerTest, RemovedJawLeavesTheOther)
{
    editor.ChooseFile("Maxilla", "upper.stl");
    editor.ChooseFile("Mandible", "lower.STL");
    editor.Click("Take this model out of the case");
    EXPECT_EQ(GetTypes(), std::vector<int>{0x10000});
    // The selection must not go on naming an object that has been removed.
    EXPECT_FALSE(files.GetGeometry()->GetSelectedObject());
    EXPECT_EQ(files.GetMaxillaName(), "");
    EXPECT_TRUE(editor.FindButton("Go to next step")->isEnabled());
    // The upper jaw is gone, so the same hint now leads to the button of the lower one.
    editor.Click("Take this model out of the case");
    EXPECT_FALSE(files.HasObjects());
    EXPECT_FALSE(editor.FindButton("Go to next step")->isEnabled());
}

// Follows the raw scans in the folder that is named by the barcode. A scan left there from a
// removed jaw would look as if it belonged to the case.
TEST_F(FileControlerTest, NothingOfARemovedOrReplacedJawStaysInTheFolderOfItsCase)
{
    const QDir steps(QString::fromStdWString(ApplicationSettings::GetModelsPath()) + "4711");
    // Sorted by name and joined with blanks, so one string shows both which files are there and
    // that there are no others. No file gives an empty string.
    const auto list = [&] { return steps.entryList({"raw_*"}, QDir::Files, QDir::Name).join(' '); };
    ASSERT_TRUE(PickJawFile(Path(L"upper.stl"), true) && PickJawFile(Path(L"lower.STL"), false));
    editor.Click("Go to next step");
    EXPECT_EQ(list(), "raw_mandible.stl raw_maxilla.stl");
    editor.Click("Go to previous step");
    TakeJawOut(false);
    editor.Click("Go to next step");
    EXPECT_EQ(list(), "raw_maxilla.stl");

    editor.Click("Go to previous step");
    // Now the source of the scan lies in the very folder that is cleaned. Deleting it as a
    // leftover would destroy the file that the case was loaded from.
    const QString raw = steps.filePath("raw_maxilla.stl");
    editor.WillAnswer("another patient", "No");
    ASSERT_TRUE(PickJawFile(raw.toStdWString(), true));
    editor.Click("Go to last step - Upload");
    EXPECT_EQ(list(), "raw_maxilla.stl") << "where the scan is from";
    editor.Click("Go to first step - Load Model(s)");
    editor.WillAnswer("another patient", "No");
    // With a source elsewhere, the raw file is a leftover like any other. The jump to the last
    // step puts no new one in its place, so the list ends empty.
    ASSERT_TRUE(PickJawFile(Path(L"upper.stl"), true));
    editor.Click("Go to last step - Upload");
    EXPECT_EQ(list(), "");
}

// Once a scan has been used, a new one in its place raises the question whose it is. "Cancel"
// changes nothing, "No" replaces the jaw within the case, and "Yes" leads on to a new case, after
// a second question about the work that would be lost.
TEST_F(FileControlerTest, AScanInThePlaceOfAUsedOneMayBeAnotherPatients)
{
    const auto pickBoth = [&] {
        return PickJawFile(Path(L"upper.stl"), true) && PickJawFile(Path(L"lower.STL"), false);
    };
    ASSERT_TRUE(pickBoth());
    // Nothing has been done with it yet.
    TakeJawOut(true);
    ASSERT_TRUE(PickJawFile(Path(L"upper.stl"), true));

    const std::wstring copy = Path(L"copy.qz7");
    // The first round uses the case as it was worked on, the second the same case opened from its
    // working copy. Both have to ask.
    for (const bool bOpened : {false, true}) {
        SCOPED_TRACE(bOpened);
        if (bOpened) {
            ASSERT_TRUE(files.LoadFile(copy));
        } else {
            // A step forward and back is enough to make the scans count as used.
            editor.Click("Go to next step");
            editor.Click("Go to previous step");
            files.GetStudy()->SetModelFilePath(copy, nullptr, true);
            ASSERT_TRUE(files.GetStudy()->Save());
        }
        // After this call the study has two models, the first one and the setup. The count of two
        // below shows that "Cancel" has dropped neither.
        files.GetStudy()->GetSetupGeometry(true);
        editor.WillAnswer("another patient", "Cancel");
        EXPECT_FALSE(PickJawFile(Path(L"upper.stl"), true));
        EXPECT_EQ(files.GetStudy()->GetGeometryCount(), 2u);

        editor.WillAnswer("another patient", "No");
        EXPECT_TRUE(PickJawFile(Path(L"upper.stl"), true));
        // Asked with false, the setup is only looked at. The replaced jaw must be missing from it
        // until it is cut again, while the other jaw stays.
        const Geometry::Geometry& setup = *files.GetStudy()->GetSetupGeometry(false);
        EXPECT_TRUE(!Geometry::HasJaw(setup, true) && Geometry::HasJaw(setup, false))
            << "its teeth aren't cut out yet";
        EXPECT_TRUE(files.HasMandible() && files.GetCase().GetBarcode() == "4711");
    }
    // The order matters: "No" has to leave the case whole for the second round, and "Yes" ends it.
    for (const char* answer : {"No", "Yes"}) {
        EXPECT_TRUE(files.HasMandible());
        editor.WillAnswer("another patient", "Yes");
        editor.WillAnswer("What was done on it will be lost", answer);
        // The comparison with a QString compares the letters; two plain literals would compare
        // addresses.
        EXPECT_EQ(PickJawFile(Path(L"upper.stl"), true), answer == QString("Yes"));
    }
    EXPECT_FALSE(files.HasMandible());
    EXPECT_EQ(files.GetCase().GetBarcode() + files.GetMandibleName(), "");
}

// Here the place is empty, but the case has been uploaded. The names that are left, joined, show
// the result: "upper" after a cancel, "upperlower" when it belongs to the same patient, "lower"
// when a new case begins.
TEST_F(FileControlerTest, ASecondJawThatComesAfterTheWorkMayBeAnotherPatientsToo)
{
    for (const auto& [answer, names] :
         {std::pair("Cancel", "upper"), {"No", "upperlower"}, {"Yes", "lower"}}) {
        SCOPED_TRACE(answer);
        files.ResetCase();
        ASSERT_TRUE(PickJawFile(Path(L"upper.stl"), true));
        files.SetUploaded(true);
        editor.WillAnswer("adds it to this case", answer);
        // The result isn't looked at, as it depends on the answer. The names below tell what
        // happened.
        PickJawFile(Path(L"lower.STL"), false);
        EXPECT_TRUE(editor.HasAnsweredAll());
        EXPECT_EQ(files.GetMaxillaName() + files.GetMandibleName(), names);
    }
    EXPECT_TRUE(PickJawFile(Path(L"upper.stl"), true)) << "nothing was done with the new case yet";
}

// Replaces each jaw in two ways, straight away and after it was taken out, which makes four
// rounds. The other jaw has to keep its objects and brackets in both models.
TEST_F(FileControlerTest, AReplacedJawLeavesTheTeethAndBracketsOfTheOtherOne)
{
    const std::wstring path = Path(L"brackets.zev");
    {
        Studies::Study study(false);
        Fixtures::MakeTeethStudy(study, Fixtures::GeneratedTeeth(4000),
                                 {.nStages = 0, .bAttachments = false, .bBrackets = true});
        // There is one history for the whole program, and it would outlive the study that ends
        // with this block.
        HistoryStack::Instance()->Clear();
        ASSERT_TRUE(Fixtures::SaveStudy(study, path));
    }
    // Of each model: the objects of a jaw, and its brackets.
    const auto count = [&](bool bUpper) {
        // One pair for each model of the study. Comparing the whole list also notices a model that
        // was added or lost.
        std::vector<std::pair<size_t, size_t>> counts;
        for (uint32_t i = 0; i < files.GetStudy()->GetGeometryCount(); ++i) {
            const Geometry::Geometry& model = *files.GetStudy()->GetGeometry(i);
            counts.emplace_back(
                std::ranges::count_if(model.vObjects,
                                      [&](const auto& p) { return p->IsUpperJawObject() == bUpper; }),
                std::ranges::count_if(model.GetBrackets().mapBrackets, [&](const auto& slot) {
                    // Bracket slots 0 to 15 belong to the upper jaw, those from 16 on to the lower
                    // one. A slot may exist without a bracket set in it, and such a one isn't
                    // counted.
                    return (slot.first < 16) == bUpper && slot.second->IsBracketSet();
                }));
        }
        return counts;
    };
    for (const bool bUpper : {true, false}) {
        for (const bool bTakenOut : {true, false}) {
            SCOPED_TRACE(testing::Message() << bUpper << bTakenOut);
            ASSERT_TRUE(files.LoadFile(path));
            files.GetStudy()->SetCurrentGeometry(0);
            const auto others = count(!bUpper);
            // Makes sure that there is something to lose. If the second model had no teeth or
            // brackets, the comparison after the replacement would hold for nothing.
            ASSERT_TRUE(others.size() == 2 && others[1].first > 14 && others[1].second >= 14);
            if (bTakenOut) {
                editor.WillAnswer("What was done on this jaw", "Yes");
                TakeJawOut(bUpper);
            }
            // Asked even when the jaw was taken out first, because the other one still carries
            // work.
            editor.WillAnswer("another patient", "No");
            ASSERT_TRUE(PickJawFile(Path(bUpper ? L"upper.stl" : L"lower.STL"), bUpper));
            EXPECT_EQ(count(!bUpper), others);
            // In both models the new scan is a single object without brackets: two times the pair
            // (1, 0).
            EXPECT_EQ(count(bUpper), std::vector(2, std::pair<size_t, size_t>(1, 0)));
            EXPECT_FALSE(files.GetStudy()->FindSetupChanges().bCutAgain) << "both models have the new scan";
        }
    }
}

// HasWork has to hold by itself and not be read off the undo stack, which can be emptied at any
// time. It stays true while one jaw is left, and ends when the last one goes.
TEST_F(FileControlerTest, WorkIsRememberedWhateverBecomesOfTheUndoSteps)
{
    // The assertions in here leave only the lambda, but they still mark the test as failed.
    const auto begin = [&] {
        ASSERT_TRUE(files.LoadMaxillaFile(Path(L"upper.stl")) && files.LoadMandibleFile(Path(L"lower.STL")));
        ASSERT_FALSE(files.GetCase().HasWork());
    };
    const std::pair<const char*, std::function<void()>> deeds[]{
        {"an edit whose undo step is gone",
         [&] {
             // The change leaves an undo step and the next line throws it away, so only the case
             // itself can still know of the edit.
             files.GetGeometry()->vObjects[0]->SetAlpha(0.5f, true);
             HistoryStack::Instance()->Clear();
         }},
        {"a typed label", [&] { files.GetCase().SetLabel(true, "Anna"); }},
        {"a typed file name", [&] { files.GetCase().SetTypedText("name", "Anna"); }},
        {"an upload", [&] { files.SetUploaded(true); }},
    };
    for (const auto& [name, deed] : deeds) {
        SCOPED_TRACE(name);
        files.ResetCase();
        files.GetCase().SetBarcode("4711");
        begin();
        // Taken out before anything was done: the barcode is that of the scans to come.
        files.RemoveMaxilla();
        files.RemoveMandible();
        // With nothing done, an empty case keeps its barcode. After a deed, the same removal has
        // to clear it, as is checked further down.
        EXPECT_EQ(files.GetCase().GetBarcode(), "4711");
        begin();
        deed();
        EXPECT_TRUE(files.GetCase().HasWork());
        // Noted before the jaw goes, for two uses: uploaded work is taken out without a question,
        // and the mark has to survive the removal.
        const bool bUploaded = files.IsUploaded();
        if (!bUploaded)
            editor.WillAnswer("What was done on this jaw", "Yes");
        TakeJawOut(true);
        EXPECT_TRUE(files.GetCase().HasWork());
        EXPECT_EQ(files.IsUploaded(), bUploaded);
        files.RemoveMandible();
        // The three texts are joined, so a single leftover of the old case is enough to fail.
        EXPECT_EQ(files.GetCase().GetBarcode() + files.GetCase().GetTypedText("name", "") +
                      files.GetCase().GetLabel(true),
                  "");
        begin();
    }
}

// After an upload, another barcode may mean the next patient or a corrected number. Six actions
// are tried with the first answer and one with the second, and in each the question may come only
// once.
TEST_F(FileControlerTest, ABarcodeThatWasTypedAfterTheUploadIsAskedForOnce)
{
    const auto takeOut = [] { TakeJawOut(true); };
    // bNext tells whether the barcode is the next patient's, so that "Yes" is the answer. The last
    // member holds the names of the jaws that should be left after the action.
    const struct {
        const char* name;
        bool bNext;
        std::function<void()> act;
        const char* left;
    } cases[] = {{"the next patient's, and the models are taken out", true, takeOut, ""},
                 {"the next patient's, and his scan is picked", true,
                  [this] { PickJawFile(Path(L"lower.STL"), false); }, "lower"},
                 {"the next patient's, and a new case is begun", true, [] { Tabs::BeginNewCase(); }, ""},
                 {"the next patient's, and the house is pressed", true,
                  [this] {
                      editor.Click("Go to home");
                      editor.Click("Start the chosen work");
                  },
                  ""},
                 {"the next patient's, and the next step is wanted", true,
                  [this] { editor.Click("Go to next step"); }, ""},
                 {"the next patient's, and Return ends it", true,
                  [this] {
                      auto* pBarcode = editor.panel.findChild<QLineEdit*>("barcode");
                      pBarcode->setText("4712");
                      QTest::keyClick(pBarcode, Qt::Key_Return);
                  },
                  ""},
                 {"a corrected one", false, takeOut, "lower"}};
    for (const auto& [name, bNext, act, left] : cases) {
        SCOPED_TRACE(name);
        files.ResetCase();
        files.GetCase().SetBarcode("4711");
        ASSERT_TRUE(files.LoadMaxillaFile(Path(L"upper.stl")) && files.LoadMandibleFile(Path(L"lower.STL")));
        files.SetUploaded(true);
        // The upload belongs to the barcode it was made with: "" and "47" hide it, "4711" brings
        // it back. The last entry, "4712", stays typed and is the one that the question names.
        for (const char* typed : {"", "4711", "47", "4712"}) {
            files.GetCase().SetBarcode(typed);
            EXPECT_EQ(files.IsUploaded(), typed == QString("4711"));
        }
        // "No" keeps the old case and its work, so taking the jaw out then asks the usual question
        // about that work.
        editor.WillAnswer("\"4712\" isn't the one that this case had", bNext ? "Yes" : "No");
        if (!bNext)
            editor.WillAnswer("What was done on this jaw", "Yes");
        act();
        EXPECT_TRUE(editor.HasAnsweredAll());
        EXPECT_EQ(files.GetMaxillaName() + files.GetMandibleName(), left);
        EXPECT_EQ(files.GetCase().GetBarcode(), "4712");
        // After "Yes" the case is a new one without work; after "No" the work is still there. The
        // barcode "4712" stays in both.
        EXPECT_NE(files.GetCase().HasWork(), bNext);
    }
    // Who goes on with the case has more to lose.
    files.SetUploaded(true);
    files.GetCase().SetBarcode("4713");
    // The typed label is new work on this case, so the changed barcode no longer counts as a sign
    // of the next patient.
    files.GetCase().SetLabel(false, "Anna");
    EXPECT_FALSE(files.GetCase().HasBarcodeSinceUpload());
}

// A barcode reader may still be typing when the question appears. Neither its letters nor its
// Return may press a button.
TEST_F(FileControlerTest, WhatIsTypedWhenTheQuestionOpensIsNoAnswer)
{
    ASSERT_TRUE(files.LoadMaxillaFile(Path(L"upper.stl")));
    files.SetUploaded(true);
    // The "n" and "y" are the letters that could press "No" and "Yes"; the digits alone would
    // prove less.
    files.GetCase().SetBarcode("ny4712");
    // Otherwise the timer of the editor would deal with the box before the keys arrive.
    editor.StopAnswering();
    bool bAsks = false;
    // Has to be set up beforehand: HasNextPatientBegun returns only when its box is closed, and
    // this runs inside the event loop of that box.
    QTimer::singleShot(100, &editor.panel, [&] {
        auto* pBox = QApplication::activeModalWidget();
        ASSERT_TRUE(pBox);
        QTest::keyClicks(pBox->focusWidget(), "ny4712");
        QTest::keyClick(pBox->focusWidget(), Qt::Key_Return);
        // A button that is pressed by its letter stays down for a while.
        QTest::qWait(300);
        bAsks = pBox == QApplication::activeModalWidget();
        // Without this the box would stay open and the call below would not return. If it has
        // closed already, it must not be touched.
        if (bAsks)
            QTest::keyClick(pBox, Qt::Key_Escape);
    });
    EXPECT_FALSE(HasNextPatientBegun());
    EXPECT_TRUE(bAsks);
    EXPECT_FALSE(HasNextPatientBegun()) << "nobody is asked twice";
}

// The copy has to follow the removal of a jaw, recover after a failed write, and vanish with the
// last jaw.
TEST_F(FileControlerTest, TheAutomaticCopyIsOfTheCaseAsItIs)
{
    const QString copy = QString::fromStdWString(Studies::Study::GetAutoSavePath());
    const auto isWritten = [&] { return WaitFor([&] { return QFileInfo(copy).isFile(); }); };
    ASSERT_TRUE(files.LoadMaxillaFile(Path(L"upper.stl")) && files.LoadMandibleFile(Path(L"lower.STL")));
    editor.Click("Go to last step - Upload");
    EXPECT_TRUE(isWritten());
    editor.Click("Go to first step - Load Model(s)");
    ASSERT_TRUE(AutoSaveNow());
    // The bytes with both jaws serve as a baseline. Any later difference shows that the removal
    // alone has caused a new copy.
    const QByteArray both = Fixtures::ReadFile(copy);
    files.RemoveMaxilla();
    EXPECT_TRUE(WaitFor([&] { return Fixtures::ReadFile(copy) != both; }));
    // A study of its own, so that looking into the copy doesn't disturb the open case.
    Studies::Study saved(false);
    saved.SetFileToLoad(copy.toStdWString(), nullptr);
    ASSERT_TRUE(saved.Load(nullptr, false, false));
    EXPECT_EQ(saved.GetGeometry(0)->vObjects.size(), 1u) << "or the removed jaw came back after a crash";

    // Nothing can be written in the place of a folder.
    DiscardAutoSave();
    // The subfolder keeps the obstacle from being an empty folder, which would be easier to
    // remove.
    ASSERT_TRUE(QDir().mkpath(copy + "/full"));
    editor.WillAnswer("Error during saving model file", "OK");
    PostAutoSave();
    EXPECT_TRUE(WaitFor([&] { return editor.HasAnsweredAll(); }));
    ASSERT_TRUE(QDir(copy).removeRecursively());
    // This saves only if something has changed. A write that failed must therefore not count as
    // done, or the case would stay without a copy.
    PostAutoSaveOfChanges();
    EXPECT_TRUE(isWritten()) << "though nothing has changed since";
    files.RemoveMandible();
    EXPECT_FALSE(QFileInfo::exists(copy));
}

// A barcode at the start of a typed text is replaced when the barcode changes, and the rest stays:
// "4711 Anna" becomes "4712 Anna". Names that were not typed are made anew from barcode and scan.
TEST_F(FileControlerTest, WhatWasTypedStaysAndTheRestIsProposedAnew)
{
    ASSERT_TRUE(files.LoadMaxillaFile(Path(L"upper.stl")) && files.LoadMandibleFile(Path(L"lower.STL")));
    // Another patient's scans, by their names.
    files.GetCase().SetBarcode("low");
    // "low" is also how the scan's own name begins, yet it has to be put in front as a whole:
    // "low_lower".
    EXPECT_EQ(files.GetCase().GetLabel(false), "low_lower");
    files.GetCase().SetBarcode("4711");
    EXPECT_EQ(files.GetCase().GetLabel(false), "4711_lower");
    files.GetCase().SetLabel(true, "4711_upper Anna");
    files.GetCase().SetTypedText("file", "4711 Anna");
    // Begins with the same four digits, but the number goes on, so it is another one and must stay
    // as it is.
    files.GetCase().SetTypedText("other", "47110 Anna");
    const auto check = [&](const QString& when) {
        SCOPED_TRACE(when.toStdString());
        // As it is typed: letter by letter, and from nothing.
        for (const QString barcode : {"471", "4712", "", "4", "4713"}) {
            // The short entries are only set, not checked. They show that the link between text
            // and barcode survives a half typed and even an empty one.
            files.GetCase().SetBarcode(barcode);
            if (barcode.size() < 4)
                continue;
            const QString label = barcode + "_upper Anna";
            EXPECT_EQ(files.GetCase().GetLabel(true), label);
            EXPECT_EQ(files.GetCase().GetProposedName(true), label);
            EXPECT_EQ(files.GetCase().GetTypedText("file", {}), barcode + " Anna");
            EXPECT_EQ(files.GetCase().GetTypedText("other", {}), "47110 Anna");
            EXPECT_EQ(files.GetCase().GetLabel(false) + files.GetCase().GetProposedName(false),
                      barcode + "_lower" + barcode + "_lower");
        }
    };
    check("typed");
    // The copy has to carry more than the texts: the barcode part of them must still follow the
    // barcode after reopening.
    ASSERT_TRUE(AutoSaveNow() && files.LoadCaseFile(Studies::Study::GetAutoSavePath()));
    check("reopened");
    files.GetCase().SetLabel(true, "");
    // Joined, the two give the name once. So an emptied label isn't filled in again, while a name
    // is still proposed.
    EXPECT_EQ(files.GetCase().GetLabel(true) + files.GetCase().GetProposedName(true), "4713_upper");
}

// The case brings its own barcode, "4711". A question comes only if another one was typed before;
// the same one or none is settled without asking.
TEST_F(FileControlerTest, ABarcodeThatWasTypedBeforeACaseIsOpenedIsAskedFor)
{
    ASSERT_TRUE(files.LoadMaxillaFile(Path(L"upper.stl")));
    files.GetCase().SetBarcode("4711");
    ASSERT_TRUE(Controller::SaveWithNames(*files.GetStudy(), [&] {
        files.GetStudy()->SetModelFilePath(Path(L"copy.qz7"), nullptr, true);
        return files.GetStudy()->Save();
    }));
    Workflow& workflow = *Workflow::GetInstance();
    // The type comes first, as the steps are created for the type that is set.
    workflow.SetType(Controller::WorkflowPrintModels);
    workflow.CreateSteps();
    workflow.GoToStep(0);
    // What was typed, the answer, and the barcode that should result. An empty answer means that
    // no question may come.
    for (const auto& [typed, answer, barcode] : {std::tuple("4711", "", "4711"),
                                                 {"", "", "4711"},
                                                 {"4712", "No", "4711"},
                                                 {"4712", "Yes", "4712"}}) {
        SCOPED_TRACE(typed);
        files.ResetCase();
        files.GetCase().SetBarcode(typed);
        if (*answer)
            editor.WillAnswer("Shall its barcode be", answer);
        ASSERT_TRUE(files.LoadFile(Path(L"copy.qz7")));
        EXPECT_TRUE(editor.HasAnsweredAll());
        EXPECT_EQ(files.GetCase().GetProposedName(true), QString(barcode) + "_upper");
        EXPECT_EQ(editor.panel.findChild<QLineEdit*>("barcode")->text(), barcode);
    }
}

// A copy holds the step at which it was saved, but that counts only in the workflow it was saved
// in.
TEST_F(FileControlerTest, AWorkingCopyOpensAtItsStep)
{
    const std::wstring copy = Path(L"copy.qz7");
    Controller::Workflow& workflow = *Controller::Workflow::GetInstance();
    ASSERT_TRUE(files.LoadMaxillaFile(Path(L"upper.stl")));
    workflow.GoToStep(2);
    files.GetStudy()->SetModelFilePath(copy, nullptr, true);
    ASSERT_TRUE(files.GetStudy()->Save());
    workflow.GoToStep(0);
    // The picked file is a whole case, so it is opened as one instead of being put in the place of
    // the upper jaw.
    ASSERT_TRUE(PickJawFile(copy, true));
    EXPECT_EQ(workflow.GetCurrentStepIndex(), 2u);
    EXPECT_FALSE(editor.FindButton("Undo")->isEnabled());

    // In another workflow it is a model to begin with.
    workflow.SetType(Controller::WorkflowDiagnostics);
    workflow.CreateSteps();
    workflow.GoToStep(0);
    ASSERT_TRUE(files.LoadFile(copy));
    EXPECT_EQ(workflow.GetCurrentStepIndex(), 0u);
}

// Sets one thing of each sort and expects a reset to clear them all. Joined strings are empty only
// if both parts are.
TEST_F(FileControlerTest, NewCaseForgetsTheLastOne)
{
    ASSERT_TRUE(files.LoadMaxillaFile(Path(L"upper.stl")));
    files.SetStudyFilePath("C:\\cases\\a.zev");
    files.GetCase().SetBarcode("4711");
    files.SetUploaded(true);
    files.SetCutPlanesSetUp(true);
    // These parameters lie outside the case, in an object that is shared by the callers of this
    // function, so the reset has to restore them expressly.
    Tabs::GetCutPlanesParameters()->bRedReversed = true;
    files.ResetCase();
    EXPECT_FALSE(Tabs::GetCutPlanesParameters()->bRedReversed);
    EXPECT_EQ(files.GetMaxillaName() + files.GetUpperFilePath(), "");
    EXPECT_FALSE(files.IsUploaded());
    EXPECT_FALSE(files.AreCutPlanesSetUp());
    EXPECT_EQ(files.GetStudyFolder() + files.GetCase().GetBarcode(), "");
}

// The name is kept inside the file. The file's own name is used only when there is nothing better
// in it.
TEST_F(FileControlerTest, AWorkingCopyComesBackWithTheNameOfItsCase)
{
    ASSERT_TRUE(files.LoadMaxillaFile(Path(L"upper.stl")));
    files.SetModelNames("A/12 Anna", "");
    editor.Press(Qt::Key_S, Qt::ControlModifier);
    auto* pDialog = qobject_cast<QFileDialog*>(QApplication::activeModalWidget());
    ASSERT_TRUE(pDialog);
    // A slash can't stand in a file name, so it is written as "_" here. The name that comes back
    // from the file still has it.
    EXPECT_EQ(pDialog->findChild<QLineEdit*>()->text(), "4711_A_12 Anna_working_copy.qz7");
    // A full path in the name field overrides the folder that the dialog shows.
    pDialog->findChild<QLineEdit*>()->setText(QString::fromStdWString(Path(L"copy.qz7")));
    QTest::keyClick(pDialog, Qt::Key_Return);
    files.ResetCase();
    ASSERT_TRUE(files.LoadFile(Path(L"copy.qz7")));
    EXPECT_EQ(files.GetCase().GetProposedName(true), "4711_A/12 Anna");

    // The next order for the same patient.
    files.ResetCase();
    ASSERT_TRUE(files.LoadMaxillaFile(Path(L"upper.stl")));
    files.GetCase().SetBarcode("4711");
    ASSERT_TRUE(Controller::SaveWithNames(*files.GetStudy(), [&] {
        files.GetStudy()->SetModelFilePath(Path(L"order.qz7"), nullptr, true);
        return files.GetStudy()->Save();
    }));
    ASSERT_TRUE(files.LoadFile(Path(L"order.qz7")));
    // No name was typed for this order, so the scan's name is used, with nothing left over from
    // the order before.
    EXPECT_EQ(files.GetCase().GetProposedName(true), "4711_upper");
    files.GetCase().SetBarcode("4712");
    EXPECT_EQ(files.GetCase().GetProposedName(true), "4712_upper");

    Studies::Study study(false);
    Fixtures::MakeTeethStudy(study, Fixtures::GeneratedTeeth(4000));
    ASSERT_TRUE(Fixtures::SaveStudy(study, Path(L"Beata_working_copy.zev")));
    ASSERT_TRUE(files.LoadFile(Path(L"Beata_working_copy.zev")));
    // Saved without names, the case is called after its file, less the ending "_working_copy".
    EXPECT_EQ(files.GetCase().GetName(), "Beata");
}

// A name that the user chose is proposed again with its folder, even after a crash. A name that
// was made of the barcode is made anew when the barcode changes.
TEST_F(FileControlerTest, ACaseIsSavedUnderTheNameByWhichItWasOpened)
{
    // Returns the path that the dialog proposes. With an empty path it only looks and leaves with
    // Escape. As it returns a value, no ASSERT can stand in here.
    const auto save = [&](const std::wstring& path) {
        editor.Press(Qt::Key_S, Qt::ControlModifier);
        auto* pDialog = qobject_cast<QFileDialog*>(QApplication::activeModalWidget());
        const QString proposed = pDialog->selectedFiles().value(0);
        if (!path.empty())
            pDialog->findChild<QLineEdit*>()->setText(QString::fromStdWString(path));
        QTest::keyClick(pDialog, path.empty() ? Qt::Key_Escape : Qt::Key_Return);
        return proposed;
    };
    const QString models = QString::fromStdWString(ApplicationSettings::GetModelsPath());
    const QString own = QString::fromStdWString(Path(L"anna meier.qz7"));
    ASSERT_TRUE(files.LoadMaxillaFile(Path(L"upper.stl")));
    save(own.toStdWString());
    ASSERT_TRUE(files.LoadFile(own.toStdWString()));
    EXPECT_EQ(save({}), own);
    ASSERT_TRUE(AutoSaveNow());
    ASSERT_TRUE(files.LoadCaseFile(Studies::Study::GetAutoSavePath()));
    EXPECT_EQ(save({}), own) << "after a crash";

    ASSERT_TRUE(files.LoadFirstScan(Path(L"upper.stl"), true));
    files.GetCase().SetBarcode("4712");
    // Saved into the temporary folder on purpose: the proposal still has to point to the folder
    // for models.
    EXPECT_EQ(save(Path(L"4712_upper_working_copy.qz7")), models + "4712_upper_working_copy.qz7")
        << "of the next patient";
    // That name was made of the barcode, and follows it.
    ASSERT_TRUE(files.LoadFile(Path(L"4712_upper_working_copy.qz7")));
    files.GetCase().SetBarcode("4713");
    EXPECT_EQ(save({}), models + "4713_upper_working_copy.qz7");
}

// What was sent is known even to a copy that was saved before the upload. Without that, files sent
// under the old name would not be recognised as outdated.
TEST_F(FileControlerTest, AWorkingCopyThatIsOlderThanTheUploadKnowsWhatWasSent)
{
    const QString folder = QString::fromStdWString(ApplicationSettings::GetUploadPath());
    // Writes a file as if it had been sent, reports it for the upper jaw only, and returns the
    // earlier files that it makes outdated.
    const auto send = [&](const QString& name) {
        Fixtures::WriteFile(folder + name + ".stl", name.toUtf8());
        files.GetCase().SetJawsUploaded({{{name, {(folder + name + ".stl").toStdWString()}}, {}}});
        return files.GetCase().TakeOutdatedFiles();
    };
    ASSERT_TRUE(files.LoadMaxillaFile(Path(L"upper.stl")));
    files.GetStudy()->SetModelFilePath(Path(L"copy.qz7"), nullptr, true);
    ASSERT_TRUE(Controller::SaveWithNames(*files.GetStudy(), [&] { return files.GetStudy()->Save(); }));
    EXPECT_EQ(send("4711_upper"), QStringList());

    files.ResetCase();
    ASSERT_TRUE(files.LoadMaxillaFile(Path(L"upper.stl")));
    EXPECT_EQ(send("4713_upper"), QStringList()) << "another case has the same scan";
    ASSERT_TRUE(files.LoadFile(Path(L"copy.qz7")));
    EXPECT_TRUE(files.GetCase().IsJawUploaded(true, "4711_upper"));
    // The same case now goes out under another barcode, so the file sent as "4711_upper" is the
    // one to withdraw.
    EXPECT_EQ(send("4712_upper"), QStringList(folder + "4711_upper.stl"));
}

// Work counts as unsaved only from the last save or opening of the working copy on. A typed label
// is enough to bring the question back.
TEST_F(FileControlerTest, NobodyIsAskedAboutWorkThatIsInItsWorkingCopy)
{
    ASSERT_TRUE(files.LoadMaxillaFile(Path(L"upper.stl")));
    // The answer is "No", so the case may be closed exactly when the queued answer was not used.
    // Call it only where a question is expected, or the answer stays queued for a later dialog.
    const auto isAsked = [&] {
        editor.WillAnswer("What was done on it will be lost", "No");
        const bool bMay = MayCloseCase();
        EXPECT_NE(bMay, editor.HasAnsweredAll());
        return !bMay;
    };
    files.GetGeometry()->vObjects[0]->SetAlpha(0.5f, true);
    EXPECT_TRUE(isAsked());
    editor.Press(Qt::Key_S, Qt::ControlModifier);
    auto* pDialog = qobject_cast<QFileDialog*>(QApplication::activeModalWidget());
    ASSERT_TRUE(pDialog);
    pDialog->findChild<QLineEdit*>()->setText(QString::fromStdWString(Path(L"copy.qz7")));
    QTest::keyClick(pDialog, Qt::Key_Return);
    EXPECT_TRUE(MayCloseCase());
    ASSERT_TRUE(files.LoadFile(Path(L"copy.qz7")));
    EXPECT_TRUE(MayCloseCase()) << "nothing was done since it was opened";
    files.GetCase().SetLabel(true, "Anna");
    EXPECT_TRUE(isAsked());
}

// Once a working copy is saved, an older automatic copy must be gone at once, or a crash would
// bring back a state from before the save.
TEST_F(FileControlerTest, ACrashBringsNothingOlderBackThanTheWorkingCopy)
{
    const std::wstring autosave = Studies::Study::GetAutoSavePath();
    ASSERT_TRUE(files.LoadMaxillaFile(Path(L"upper.stl")));
    ASSERT_TRUE(AutoSaveNow());
    // Set directly on the object after the automatic copy was made, so the two states differ in
    // this shift by 7 alone.
    files.GetGeometry()->vObjects[0]->parameters.matrix.Translate(0, 0, 7);
    editor.Press(Qt::Key_S, Qt::ControlModifier);
    auto* pDialog = qobject_cast<QFileDialog*>(QApplication::activeModalWidget());
    ASSERT_TRUE(pDialog);
    pDialog->findChild<QLineEdit*>()->setText(QString::fromStdWString(Path(L"copy.qz7")));
    QTest::keyClick(pDialog, Qt::Key_Return);
    EXPECT_FALSE(Utils::FileExists(autosave)) << "the older one";
    // The new automatic copy follows in the background, so for a moment there is none.
    ASSERT_TRUE(WaitFor([&] { return Utils::FileExists(autosave); }));
    for (const std::wstring& path : {Path(L"copy.qz7"), autosave}) {
        Studies::Study saved(false);
        saved.SetFileToLoad(path, nullptr);
        ASSERT_TRUE(saved.Load(nullptr, false, false));
        EXPECT_EQ(saved.GetGeometry(0)->vObjects[0]->parameters.matrix,
                  files.GetGeometry()->vObjects[0]->parameters.matrix);
    }
}

// The name that a user types may contain dots. The extension has to be added to it, and an
// existing file may be replaced only after a question.
TEST_F(FileControlerTest, WorkingCopyTakesNoOtherFilesPlace)
{
    ASSERT_TRUE(files.LoadMaxillaFile(Path(L"upper.stl")));
    const auto save = [&](const wchar_t* name) {
        editor.Press(Qt::Key_S, Qt::ControlModifier);
        auto* pDialog = qobject_cast<QFileDialog*>(QApplication::activeModalWidget());
        ASSERT_TRUE(pDialog);
        // Also holds in the second save: saving under another name doesn't change what is proposed
        // for the open case.
        EXPECT_EQ(pDialog->findChild<QLineEdit*>()->text(), "4711_upper_working_copy.qz7");
        pDialog->findChild<QLineEdit*>()->setText(QString::fromStdWString(Path(name)));
        QTest::keyClick(pDialog, Qt::Key_Return);
    };
    Write(L"A.qz7", "Anna");
    // If ".Nowak" were taken for an extension and replaced, the case would land on "A.qz7". The 4
    // bytes there show that it didn't.
    save(L"A.Nowak");
    EXPECT_EQ(Utils::GetFileSize(Path(L"A.qz7")), 4);
    EXPECT_GT(Utils::GetFileSize(Path(L"A.Nowak.qz7")), 1000);

    Write(L"B.Nowak.qz7", "Beata");
    editor.WillAnswer("B.Nowak.qz7 already exists", "No");
    save(L"B.Nowak");
    EXPECT_TRUE(editor.HasAnsweredAll());
    // Still the 5 bytes that were written above, so "No" has left the other file alone.
    EXPECT_EQ(Utils::GetFileSize(Path(L"B.Nowak.qz7")), 5);
}

} // namespace

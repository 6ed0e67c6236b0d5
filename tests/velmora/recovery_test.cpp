/*
 * Starts the editor on an autosave folder that holds a case and a lock left by an earlier run, and
 * checks which cases are offered, kept, renamed or deleted. The fixture fills the folder before
 * the test body runs, and an Editor gets its answers when it is built, since the questions come up
 * at its start. Where two editors follow each other, the first lives in an inner scope, because
 * its end leaves the folder in the state that the second has to find. What happened is read from
 * the *.qz7 files in the folder or from the file controller.
 */
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/study.h"
#include "kiru/utils/paths.h"
#include "tests/support/fixtures/files.h"
#include "tests/velmora/editortest.h"
#include "velmora/controller/filecontroler.h"

#include <QDateTime>
#include <QDir>
#include <QFile>
#include <QLockFile>
#include <QTest>

using namespace Kiru;
using Fixtures::Editor;
using Answers = QList<Editor::Answer>;

namespace
{

/// A crash left something behind that can't be read any more.
class RecoveryTest : public Fixtures::EditorTest
{
protected:
    // Anything left by an earlier test goes first, as one more autosave or lock would change which
    // questions come up. The text written here also serves as a fingerprint: a test reads it back
    // to see that the file wasn't overwritten.
    RecoveryTest()
    {
        for (const QFileInfo& file : autosaves.entryInfoList(QDir::Files))
            QFile::remove(file.filePath());
        Fixtures::WriteFile(autosaves.filePath("autosave.qz7").toStdWString(), "a patient's case");
        Fixtures::LeaveLock(autosaves.filePath("autosave.lock"));
    }

    QStringList GetFiles() const { return QDir(autosaves).entryList({"*.qz7"}, QDir::Files); }

    // The path is asked for once, when the fixture is made. A test that changes HOME later
    // therefore still finds the old folder here.
    QDir autosaves{QString::fromStdWString(ApplicationSettings::GetAutosavePath())};
    const QString question = "Sorry for last program crash";
};

TEST_F(RecoveryTest, OnlyAClickedNoDeletes)
{
    {
        Editor editor(Answers{{question, "Esc"}});
        ASSERT_TRUE(Fixtures::WaitFor([&] { return editor.HasAnsweredAll(); }));
        // That a file is not deleted can't be waited for, so events run for another 50 ms in which
        // a wrong deletion would show.
        QTest::qWait(50);
        EXPECT_EQ(GetFiles(), QStringList("autosave.qz7"));
    }
    // The editor before this one was closed in the normal way, so the same file is now offered
    // with the other question.
    Editor editor(Answers{{"open when the program ended", "No"}});
    EXPECT_TRUE(Fixtures::WaitFor([&] { return GetFiles().isEmpty(); }));
}

TEST_F(RecoveryTest, EachCaseIsOfferedTheNewestFirst)
{
    QFile older(autosaves.filePath("autosave.qz7"));
    // ReadWrite keeps the content, whereas WriteOnly alone would empty the file. The time can only
    // be set while the file is open.
    ASSERT_TRUE(older.open(QIODevice::ReadWrite));
    ASSERT_TRUE(
        older.setFileTime(QDateTime::currentDateTime().addDays(-2), QFileDevice::FileModificationTime));
    older.close();
    {
        Editor editor(Answers{{question, "Esc"}});
        editor.Start();
        editor.ChooseFile("Maxilla", "upper.stl");
        editor.panel.close();
    }
    // Esc left the old case in place, so the new one had to take a second name.
    ASSERT_EQ(GetFiles().size(), 2);
    {
        // The answers are tied to the order of the questions: the newer case comes first and is
        // left undecided, then the older one is refused. So autosave.qz7 goes and autosave_2.qz7
        // stays.
        Editor editor(Answers{{"4711, upper, ", "Esc"}, {"open when the program ended", "No"}});
        ASSERT_TRUE(Fixtures::WaitFor([&] { return editor.HasAnsweredAll(); }));
        QTest::qWait(50);
        EXPECT_EQ(GetFiles(), QStringList("autosave_2.qz7")) << "the one that was closed last";
    }
    Editor editor(Answers{{"4711, ", "Yes"}});
    EXPECT_TRUE(Fixtures::WaitFor([] { return Controller::FileControler::GetInstance()->HasMaxilla(); }));
}

TEST_F(RecoveryTest, FileThatCannotBeReadIsKept)
{
    Editor editor(Answers{{question, "Yes"}, {"It is kept as", "OK"}});
    ASSERT_TRUE(Fixtures::WaitFor([&] { return editor.HasAnsweredAll(); }));
    QTest::qWait(50);
    EXPECT_FALSE(Controller::FileControler::GetInstance()->HasObjects());
    ASSERT_EQ(GetFiles().size(), 1);
    // One file is still there but under another name, which shows that it was moved aside and not
    // deleted.
    EXPECT_NE(GetFiles().first(), "autosave.qz7");
    EXPECT_TRUE(editor.FindButton("Start the chosen work")) << "the start screen stays";
}

TEST_F(RecoveryTest, EachEditorHasAnAutosaveOfItsOwn)
{
    // The count is taken after the click, so the autosave has to arrive later, from the event
    // loop. A failed ASSERT_TRUE leaves just this lambda, and the test goes on after it.
    const auto work = [this](Editor& editor) {
        editor.Start();
        editor.ChooseFile("Maxilla", "upper.stl");
        editor.Click("Go to next step");
        const int nFiles = GetFiles().size();
        ASSERT_TRUE(Fixtures::WaitFor([&] { return GetFiles().size() > nFiles; }));
    };
    const auto readFirst = [this] { return Fixtures::ReadFile(autosaves.filePath("autosave.qz7")); };
    {
        QLockFile otherEditor(autosaves.filePath("autosave.lock"));
        // Holding the lock plays a second editor that is running. The lock left by the fixture has
        // to count as stale, because a timeout of 0 doesn't wait for it.
        ASSERT_TRUE(otherEditor.tryLock(0));
        Editor editor;
        work(editor);
        EXPECT_EQ(readFirst(), "a patient's case");
        editor.WillAnswer("Do You really want close this case?", "Yes");
        editor.Click("Go to home");
        // Closing the case removes the autosave of this editor and leaves the one that belongs to
        // the holder of the lock.
        EXPECT_EQ(GetFiles(), QStringList("autosave.qz7"));
    }
    // Nor is a case lost about which the user hasn't decided yet.
    Editor editor(Answers{{"open when the program ended", "Esc"}});
    ASSERT_TRUE(Fixtures::WaitFor([&] { return editor.HasAnsweredAll(); }));
    QTest::qWait(50);
    work(editor);
    EXPECT_EQ(readFirst(), "a patient's case");
}

TEST_F(RecoveryTest, ANewEditorMayHaveTheNumberOfTheOneThatCrashed)
{
    // The lock names the process that runs this test, as if the system had given the old number
    // out again. Asking whether that process is alive would take the case for one in use, and no
    // question would come.
    Fixtures::LeaveLock(autosaves.filePath("autosave.lock"), QCoreApplication::applicationPid());
    Editor editor(Answers{{question, "Esc"}});
    EXPECT_TRUE(Fixtures::WaitFor([&] { return editor.HasAnsweredAll(); }));
}

TEST_F(RecoveryTest, ACaseOnADiskThatComesLateIsKept)
{
    const QString away = autosaves.path() + "_away";
    ASSERT_TRUE(QDir().rename(autosaves.path(), away));
    // A plain file at the path of the folder keeps anything from being created below it while the
    // editor starts.
    Fixtures::WriteFile(autosaves.path().toStdWString(), "in the way");
    Editor editor;
    editor.Start();
    // The plain file has to go first, since the folder can't be renamed to a path that is taken.
    // The editor has started by then without having seen the old case, and must still not write
    // over it.
    QFile::remove(autosaves.path());
    ASSERT_TRUE(QDir().rename(away, autosaves.path()));
    editor.ChooseFile("Maxilla", "upper.stl");
    editor.Click("Go to next step");
    ASSERT_TRUE(Fixtures::WaitFor([&] { return GetFiles().size() == 2; }));
    EXPECT_EQ(Fixtures::ReadFile(autosaves.filePath("autosave.qz7")), "a patient's case");
}

TEST_F(RecoveryTest, WhenDocumentsMoveTheirCopyIsLockedToo)
{
    const QByteArray before = qgetenv("HOME");
    const QTemporaryDir home;
    Editor editor(Answers{{question, "Esc"}});
    editor.Start();
    editor.ChooseFile("Maxilla", "upper.stl");
    // From here on the settings give another folder, and the object below is built after the
    // change to point to it. The checks that follow are EXPECTs, so the line that puts HOME back
    // is reached even when they fail.
    qputenv("HOME", home.path().toUtf8());
    const QDir moved(QString::fromStdWString(ApplicationSettings::GetAutosavePath()));
    editor.Click("Go to next step");
    EXPECT_TRUE(Fixtures::WaitFor([&] { return moved.exists("autosave.qz7"); }));
    EXPECT_TRUE(moved.exists("autosave.lock"));
    qputenv("HOME", before);
}

TEST_F(RecoveryTest, KeyPressedTooLongTakesNoJawOut)
{
    // Without a case to offer, the first editor asks nothing although the lock is still there.
    QFile::remove(autosaves.filePath("autosave.qz7"));
    {
        Editor editor;
        editor.Start();
        editor.ChooseFile("Maxilla", "upper.stl");
        editor.panel.close();
    }
    Editor editor(Answers{{"open when the program ended", "Yes"}});
    ASSERT_TRUE(Fixtures::WaitFor([] { return Controller::FileControler::GetInstance()->HasObjects(); }));
    QTest::qWait(200);
    // Space presses the button that has the focus. Once the question is gone, that must not be one
    // that removes the jaw just loaded.
    editor.Press(Qt::Key_Space);
    EXPECT_TRUE(Controller::FileControler::GetInstance()->HasObjects());
}

} // namespace

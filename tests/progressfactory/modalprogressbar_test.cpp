/*
 * Runs jobs through the shared progress object and checks the modal dialog, the thread of the work
 * and the OpenGL context around them. The job works on another thread while the calling thread
 * goes on handling events, so a timer there can examine the dialog. A semaphore ties the two
 * together: the job holds on until a look at the dialog has succeeded, so the dialog can't vanish
 * before it was examined.
 */
#include "kiru/opengl/glcontext.h"
#include "kiru/progressfactory/progressfactory.h"
#include "tests/support/glcanvas.h"

#include <QApplication>
#include <QProgressDialog>
#include <QSemaphore>
#include <QTest>
#include <QThread>
#include <QTimer>
#include <gtest/gtest.h>

#include <functional>
#include <stdexcept>

using Kiru::OpenGL::GLContext;

namespace
{

struct Job final : Kiru::Utils::ThreadJob {
    std::function<void()> work;

    // The text is what the dialog has to show as its label; ShowsHowFarTheJobIs compares it.
    explicit Job(std::function<void()> w) : work(std::move(w)) { wsDescription = L"Cutting the tooth"; }
    void DoThreadJob() override { work(); }
};

Kiru::Utils::Progress* Host()
{
    return Kiru::ProgressFactory::ProgressFactory::Instance()->GetProgress();
}

/// Calls look with the dialog again and again until it returns true. Then the job, which waits for that,
/// ends.
void RunJobWhile(std::function<void()> beginning, std::function<bool(QProgressDialog&)> look)
{
    QSemaphore seen;
    QTimer timer;
    QObject::connect(&timer, &QTimer::timeout, [&] {
        auto* dialog = qobject_cast<QProgressDialog*>(QApplication::activeModalWidget());
        if (dialog && look(*dialog)) {
            timer.stop();
            seen.release();
        }
    });
    // The timer belongs to the calling thread, so it fires only because Execute handles events
    // while it waits for the job.
    timer.start(5);
    Job job([&] {
        beginning();
        // After ten seconds without a successful look the job gives up, so a wrong dialog fails
        // the test instead of hanging it.
        if (!seen.tryAcquire(1, 10000))
            ADD_FAILURE() << "The dialog never showed what was expected";
    });
    Host()->Execute(&job);
}

// The clearing goes to whichever context is current on the calling thread, but the pixel is read
// from this canvas. The colours agree only if the canvas has the current context.
QColor Fill(GLCanvas& canvas, const QColor& colour)
{
    canvas.qglClearColor(colour);
    glClear(GL_COLOR_BUFFER_BIT);
    return canvas.GetPixel(50, 50);
}

} // namespace

TEST(ModalProgressBar, TheJobHasTheContextAndGivesItBack)
{
    GLCanvas canvas;
    GLCanvas other;
    GLContext::Instance()->RegisterWidget(&canvas);
    GLContext::Instance()->RegisterWidget(&other);
    GLContext::Instance()->MakeCurrent();
    EXPECT_EQ(Fill(canvas, Qt::red), QColor(Qt::red));

    for (const QColor& colour : {QColor(Qt::green), QColor(Qt::yellow)}) {
        QThread* worker = nullptr;
        QColor drawn;
        int paints = 0;
        // Larger than the canvas in each round, so the first look always finds the old size and
        // does the resizing.
        const QSize size = canvas.size() + QSize(20, 10);
        RunJobWhile(
            [&] {
                worker = QThread::currentThread();
                drawn = Fill(canvas, colour);
            },
            [&](QProgressDialog&) {
                // The user's desktop may resize and uncover the views at any time.
                if (canvas.size() != size) {
                    // Counted before the resizing, so that a paint caused by it or by updateGL
                    // would show up in the next look, while the worker still has the context.
                    paints = canvas.nPaints;
                    canvas.resize(size);
                    canvas.updateGL();
                    return false;
                }
                EXPECT_FALSE(GLContext::Instance()->IsUpdatesEnabled());
                EXPECT_EQ(canvas.nPaints, paints);
                return true;
            });
        EXPECT_NE(worker, QThread::currentThread());
        EXPECT_EQ(drawn, colour);
        EXPECT_EQ(canvas.lastResize, size);

        // Drawn without MakeCurrent, which proves that Execute itself brought the context back to
        // this thread.
        EXPECT_EQ(Fill(canvas, Qt::blue), QColor(Qt::blue));
        EXPECT_TRUE(GLContext::Instance()->IsUpdatesEnabled());
        EXPECT_TRUE(canvas.updatesEnabled());
        // The paint held back during the job has to come once events are handled again.
        EXPECT_TRUE(QTest::qWaitFor([&] { return canvas.nPaints > paints; }));
        // Painting while waiting may have made another canvas current.
        GLContext::Instance()->MakeCurrent();
    }
}

TEST(ModalProgressBar, AnExceptionReachesTheCaller)
{
    GLCanvas canvas;
    GLContext::Instance()->RegisterWidget(&canvas);
    // Thrown on the worker, it has to be caught there and thrown again from Execute, with the
    // context and the dialog cleared up on the way.
    Job job([] { throw std::runtime_error("no surface"); });
    EXPECT_THROW(Host()->Execute(&job), std::runtime_error);
    EXPECT_TRUE(GLContext::Instance()->IsUpdatesEnabled());
    EXPECT_EQ(Fill(canvas, Qt::red), QColor(Qt::red));
    EXPECT_EQ(QApplication::activeModalWidget(), nullptr);
}

TEST(ModalProgressBar, ShowsHowFarTheJobIs)
{
    RunJobWhile(
        [] {
            Host()->SetRange(10, 20);
            // 16 and one more make 17. The 21 lies beyond the maximum of 20 and must leave the 17
            // as it is.
            Host()->SetValue(16);
            Host()->Increase();
            Host()->SetValue(21);
        },
        [](QProgressDialog& dialog) {
            return dialog.minimum() == 10 && dialog.maximum() == 20 && dialog.value() == 17 &&
                   dialog.labelText() == "Cutting the tooth";
        });
}

TEST(ModalProgressBar, StaysUntilTheWorkerHasEnded)
{
    int looks = 0;
    RunJobWhile(
        [] {
            Host()->SetRange(0, 3);
            // A QProgressDialog by default resets and hides itself at its maximum, though the job
            // here is still running.
            Host()->SetValue(3);
        },
        [&](QProgressDialog& dialog) {
            if (dialog.value() != 3)
                return false;
            QTest::keyClick(&dialog, Qt::Key_Escape);
            dialog.close();
            EXPECT_TRUE(dialog.isVisible());
            // Ten looks, each after another Escape and another close, must all find the dialog
            // visible.
            return ++looks == 10;
        });
    EXPECT_EQ(QApplication::activeModalWidget(), nullptr);
}

TEST(ModalProgressBar, StaysBetweenTheJobsOfARowButNotBehindAQuestion)
{
    {
        const Kiru::ProgressFactory::JobRow row;
        // It may come before the first job.
        QDialog early;
        // Longer than the four seconds after which a QProgressDialog shows itself by default, so a
        // dialog that comes up late would be noticed.
        QTimer::singleShot(4500, &early, [&] {
            EXPECT_EQ(QApplication::activeModalWidget(), &early);
            early.accept();
        });
        early.exec();
        QWidget* pFirst = nullptr;
        for (int i = 0; i < 2; ++i) {
            RunJobWhile([] {}, [](QProgressDialog& dialog) { return dialog.isVisible(); });
            QWidget* pDialog = QApplication::activeModalWidget();
            // The job is over by now, and it is the row that keeps the dialog open.
            ASSERT_TRUE(pDialog);
            EXPECT_EQ(pDialog, std::exchange(pFirst, pDialog) ? pFirst : pDialog);
            QDialog question;
            // One question stays long enough for a delayed dialog to come back over it, the other
            // is answered at once.
            QTimer::singleShot(i == 0 ? 4500 : 0, &question, [&] {
                EXPECT_FALSE(pDialog->isVisible());
                question.accept();
            });
            question.exec();
        }
    }
    EXPECT_EQ(QApplication::activeModalWidget(), nullptr);
}

TEST(ModalProgressBar, AJobWithinAJobRunsOnItsThread)
{
    QThread* outer = nullptr;
    QThread* inner = nullptr;
    // Started from the worker, the second job has to run right there, while the first waits for
    // it.
    Job second([&] { inner = QThread::currentThread(); });
    Job first([&] {
        outer = QThread::currentThread();
        Host()->Execute(&second);
    });
    Host()->Execute(&first);
    EXPECT_NE(outer, QThread::currentThread());
    EXPECT_EQ(inner, outer);
}

/*
 * Runs a job on a worker thread while the GUI thread shows a dialog and keeps processing events.
 * The OpenGL context travels with the job: the GUI thread moves it to the worker, a semaphore
 * tells the worker that it has arrived, and the worker moves it back at the end. Progress crosses
 * between the threads through atomics, which a timer on the GUI thread copies into the dialog. A
 * JobRow supplies one dialog for several runs; without it each run makes its own.
 */
#include "kiru/progressfactory/modalprogressbar.h"

#include "kiru/opengl/glcontext.h"
#include "kiru/progressfactory/progressdialog.h"

#include <QApplication>
#include <QGLWidget>
#include <QMessageBox>
#include <QResizeEvent>
#include <QSemaphore>
#include <QThread>
#include <QTimer>

#include <exception>
#include <limits>
#include <memory>

namespace Kiru::ProgressFactory
{

namespace
{

constexpr int ShownEvery = 40; // milliseconds

/// A GL widget makes its context current when its size changes, which ends the program while the context is
/// on another thread. So the change is kept from it until this object goes.
class ResizeHold : public QObject
{
public:
    ResizeHold() { qApp->installEventFilter(this); }
    ~ResizeHold() override
    {
        // The filter goes first, or it would catch the events sent below as well.
        qApp->removeEventFilter(this);
        for (const auto& widget : held_) {
            if (!widget)
                continue;
            // The widget already has its new size and only missed the event. One event with the
            // final size makes up for all that were held, and a widget deleted meanwhile is null
            // here.
            QResizeEvent event(widget->size(), widget->size());
            QCoreApplication::sendEvent(widget, &event);
        }
    }

    bool eventFilter(QObject* pWatched, QEvent* pEvent) override
    {
        if (pEvent->type() != QEvent::Resize)
            return false;
        auto* widget = qobject_cast<QGLWidget*>(pWatched);
        if (!widget)
            return false;
        if (!held_.contains(widget))
            held_.append(widget);
        return true;
    }

private:
    QList<QPointer<QGLWidget>> held_;
};

std::unique_ptr<Components::ProgressDialog> MakeDialog()
{
    auto pDialog = std::make_unique<Components::ProgressDialog>(nullptr, Qt::CustomizeWindowHint);
    pDialog->setWindowModality(Qt::ApplicationModal);
    pDialog->setAutoReset(false);
    pDialog->setAutoClose(false);
    // By itself it would come after four seconds, in front of a question that nobody could answer then. It
    // waits for that from the beginning, and again after each job.
    pDialog->reset();
    pDialog->setMinimumDuration(std::numeric_limits<int>::max());
    return pDialog;
}

/// Of the row of jobs.
std::unique_ptr<Components::ProgressDialog> pShared;

} // namespace

JobRow::JobRow()
{
    pShared = MakeDialog();
    pShared->installEventFilter(this);
}

JobRow::~JobRow()
{
    pShared.reset();
}

// WindowBlocked arrives when another modal window comes up over the dialog. Updates are disabled
// while a job runs, so the dialog hides only between jobs.
bool JobRow::eventFilter(QObject*, QEvent* pEvent)
{
    if (pEvent->type() == QEvent::WindowBlocked && OpenGL::GLContext::Instance()->IsUpdatesEnabled())
        pShared->hide();
    return false;
}

void ModalProgressBar::SetRange(int nMinimum, int nMaximum)
{
    Progress::SetRange(nMinimum, nMaximum);
    nShownMinimum_ = nMinimum;
    nShownMaximum_ = nMaximum;
    nShownValue_ = nMinimum;
}

void ModalProgressBar::SetValue(int nValue)
{
    Progress::SetValue(nValue);
    nShownValue_ = GetValue();
}

void ModalProgressBar::Run(const std::wstring& description)
{
    QThread* gui = qApp->thread();
    // A job started from within a job is on the worker already and has the context, so it neither
    // gets a thread nor a dialog of its own.
    if (QThread::currentThread() != gui) {
        Progress::Run(description);
        return;
    }

    OpenGL::GLContext* context = OpenGL::GLContext::Instance();
    std::exception_ptr failure;
    QSemaphore contextIsHere;
    const std::unique_ptr<QThread> worker(QThread::create([&] {
        // Without this wait the worker could ask for the context while it still belongs to the GUI
        // thread.
        contextIsHere.acquire();
        context->MakeCurrent();
        try {
            Progress::Run(description);
        } catch (...) {
            // An exception that left the thread's function would end the program, so it is carried
            // over to the caller.
            failure = std::current_exception();
        }
        context->MoveToThread(gui);
    }));
    worker->start(QThread::InheritPriority);
    // The worker can't have finished yet, as it waits for the semaphore. Not running therefore
    // means that it failed to start, and the context hasn't been moved.
    if (!worker->isRunning()) {
        QMessageBox::critical(nullptr, tr("Memory error"), tr("Error during memory allocation"));
        return;
    }

    const std::unique_ptr<Components::ProgressDialog> pOwn = pShared ? nullptr : MakeDialog();
    Components::ProgressDialog& dialog = pOwn ? *pOwn : *pShared;
    dialog.setLabelText(QString::fromStdWString(description));
    dialog.setFixedSize(dialog.sizeHint().expandedTo(QSize(320, 0)));

    // Before the semaphore is released, so that it can't overwrite a range set by the job.
    SetRange(0, 100);
    QTimer refresh;
    QObject::connect(&refresh, &QTimer::timeout, &dialog, [&] {
        dialog.setRange(nShownMinimum_, nShownMaximum_);
        dialog.setValue(nShownValue_);
    });
    refresh.start(ShownEvery);
    bool finished = false;
    // With the dialog as receiver, the signal is queued to the GUI thread: the flag needs no lock,
    // and the event wakes the loop below.
    QObject::connect(worker.get(), &QThread::finished, &dialog, [&] { finished = true; });

    {
        // Declared first in the block, so it goes last, when the context is current here again and
        // the held resizes can be delivered.
        const ResizeHold hold;
        context->SetUpdatesEnabled(false);
        context->MoveToThread(worker.get());
        contextIsHere.release();
        dialog.show();
        while (!finished)
            QCoreApplication::processEvents(QEventLoop::WaitForMoreEvents);
        // The signal comes shortly before the thread really ends, and a QThread must not be
        // destroyed while it runs.
        worker->wait();
        context->MakeCurrent();
    }
    if (pOwn)
        pOwn->hide();
    context->SetUpdatesEnabled(true);
    if (failure)
        std::rethrow_exception(failure);
}

} // namespace Kiru::ProgressFactory

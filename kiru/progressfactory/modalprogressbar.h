#pragma once

#include "kiru/utils/progress.h"

#include <QCoreApplication>
#include <QObject>

#include <atomic>

namespace Kiru::ProgressFactory
{

/// While it lives, the jobs share one dialog, which stays between them: windows that come and go lose the
/// keys that are pressed meanwhile. It makes room for a question.
class JobRow : public QObject
{
public:
    JobRow();
    ~JobRow() override;

protected:
    bool eventFilter(QObject* pWatched, QEvent* pEvent) override;
};

/// Runs jobs on a worker thread behind a dialog that keeps the user out of all windows until the worker has
/// ended. The shared OpenGL context is current on the worker meanwhile, and the views neither draw nor react.
///
/// The job reports its progress from its own thread. A job that a running job starts here runs where it is.
class ModalProgressBar final : public Utils::Progress
{
    Q_DECLARE_TR_FUNCTIONS(Kiru::ProgressFactory::ModalProgressBar)

public:
    void Run(const std::wstring& description) override;
    void SetRange(int nMinimum, int nMaximum) override;
    void SetValue(int nValue) override;

private:
    // What the dialog shows: written by the worker, read by the GUI thread.
    std::atomic<int> nShownMinimum_ = 0;
    std::atomic<int> nShownMaximum_ = 0;
    std::atomic<int> nShownValue_ = 0;
};

} // namespace Kiru::ProgressFactory

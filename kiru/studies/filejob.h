/*
 * Runs a callable as a thread job through a progress object, or directly when there is none, and
 * reports whether it succeeded.
 */
#pragma once

#include "kiru/utils/log.h"
#include "kiru/utils/progress.h"

#include <QCoreApplication>

#include <new>

namespace Kiru::Studies
{

/// For reading and writing behind the progress dialog.
template <typename Work>
class FileJob : public Utils::ThreadJob
{
public:
    FileJob(const char* description, Work work) : work_(std::move(work))
    {
        wsDescription = QCoreApplication::translate("Study", description).toStdWString();
    }
    bool Run(Utils::Progress* pProgress)
    {
        pProgress ? pProgress->Execute(this) : DoThreadJob();
        return bDone_;
    }
    void DoThreadJob() override
    try {
        // When memory runs out this assignment doesn't happen, and bDone_ keeps its initial false.
        // Other exceptions are not caught here.
        bDone_ = work_();
    } catch (const std::bad_alloc&) {
        Utils::Log("Study Memory allocation error");
    }

private:
    Work work_;
    bool bDone_ = false;
};

} // namespace Kiru::Studies

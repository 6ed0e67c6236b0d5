#pragma once

#include "kiru/utils/progress.h"

#include <QString>

#include <functional>

namespace Kiru::Aligners
{

/// Runs the body behind the host, whose bar counts percent; without a host, on the calling thread.
inline void RunBehind(Utils::Progress* pHost, const QString& description, const std::function<void()>& body)
{
    struct Job final : Utils::ThreadJob {
        void DoThreadJob() override
        {
            pHost->SetRange(0, 100);
            (*pBody)();
        }
        Utils::Progress* pHost;
        const std::function<void()>* pBody;
    } job;
    job.pHost = pHost;
    job.pBody = &body;
    job.wsDescription = description.toStdWString();
    pHost ? pHost->Execute(&job) : body();
}

} // namespace Kiru::Aligners

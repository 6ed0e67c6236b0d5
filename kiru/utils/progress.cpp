/*
 * Keeps the job and the numbers of its bar; Execute stores the job and then calls Run, which a
 * derived class can replace.
 */
#include "kiru/utils/progress.h"

#include "kiru/utils/log.h"

namespace Kiru::Utils
{

void Progress::Execute(ThreadJob* pJob)
{
    pJob_ = pJob;
    if (pJob_)
        Run(pJob_->wsDescription);
}

void Progress::Run(const std::wstring&)
{
    if (pJob_)
        pJob_->DoThreadJob();
}

void Progress::SetRange(int nMinimum, int nMaximum)
{
    // Sets the value back, which SetValue can't do.
    nValue_ = nMinimum;
    nMaximum_ = static_cast<uint32_t>(nMaximum);
}

void Progress::SetValue(int nValue)
{
    // As an unsigned number -1 is 4294967295, so negative values normally fail here too.
    if (nMaximum_ < static_cast<uint32_t>(nValue)) {
        Log("Progress::SetValue out of range %d from %d", nValue, static_cast<int>(nMaximum_));
        return;
    }
    if (nValue_ < nValue)
        nValue_ = nValue;
}

void Progress::Increase()
{
    SetValue(nValue_ + 1);
}

} // namespace Kiru::Utils

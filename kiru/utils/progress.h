#pragma once

#include <cstdint>
#include <string>

namespace Kiru::Utils
{

/// A long operation. It keeps its inputs and results in its own fields.
class ThreadJob
{
public:
    std::wstring wsDescription;

    virtual ~ThreadJob() = default;
    virtual void DoThreadJob() = 0;
};

/// Runs a job and shows how far it is. The default runs it on the calling thread.
class Progress
{
public:
    virtual ~Progress() = default;

    /// Returns when the job has ended; its exceptions reach the caller.
    void Execute(ThreadJob* pJob);

    virtual void Run(const std::wstring& description);
    virtual void SetRange(int nMinimum, int nMaximum) = 0;
    /// The value only grows; one outside the range is logged and ignored.
    virtual void SetValue(int nValue) = 0;
    virtual void Increase();

    int GetValue() const { return nValue_; }
    uint32_t GetMaximum() const { return nMaximum_; }

private:
    int nValue_ = 0;
    ThreadJob* pJob_ = nullptr;
    uint32_t nMaximum_ = 0;
};

/// Brings the bar to its end on every way out of a job.
class ProgressGuard
{
public:
    ProgressGuard(Progress* pProgress, uint32_t nFinalValue)
        : pProgress_(pProgress), nFinalValue_(nFinalValue)
    {
    }
    ~ProgressGuard()
    {
        if (pProgress_)
            pProgress_->SetValue(static_cast<int>(nFinalValue_));
    }
    ProgressGuard(const ProgressGuard&) = delete;
    ProgressGuard& operator=(const ProgressGuard&) = delete;

private:
    Progress* pProgress_;
    uint32_t nFinalValue_;
};

} // namespace Kiru::Utils

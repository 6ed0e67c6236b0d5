/*
 * Checks that a progress value only moves forward within its range, and that the bar ends up full
 * even when the job throws.
 */
#include "kiru/utils/progress.h"

#include <gtest/gtest.h>

#include <stdexcept>
#include <thread>

using namespace Kiru::Utils;

namespace
{

// Passes both setters on and adds nothing, so the tests see the rules of Progress itself.
class PlainProgress : public Progress
{
public:
    void SetRange(int nMinimum, int nMaximum) override { Progress::SetRange(nMinimum, nMaximum); }
    void SetValue(int nValue) override { Progress::SetValue(nValue); }
};

// Throws before it sets any value, so only the guard can have filled the bar. The thread is noted
// to show that Execute runs the job on the caller's.
struct FailingJob : ThreadJob {
    explicit FailingJob(Progress* pHost) : pProgress(pHost) {}
    void DoThreadJob() override
    {
        const ProgressGuard guard(pProgress, 100);
        pProgress->SetRange(0, 100);
        thread = std::this_thread::get_id();
        throw std::runtime_error("no room");
    }
    Progress* pProgress;
    std::thread::id thread;
};

TEST(ProgressTest, ValueOnlyGrowsWithinTheRange)
{
    PlainProgress progress;
    progress.SetRange(2, 10);
    EXPECT_EQ(progress.GetValue(), 2);
    // Pairs of the value set and the one read afterwards: 3 is behind 5, while 11 and -1 lie
    // outside 2 to 10, so 5 stays.
    const int steps[][2] = {{5, 5}, {3, 5}, {11, 5}, {-1, 5}, {10, 10}};
    for (const auto& [nValue, nExpected] : steps) {
        progress.SetValue(nValue);
        EXPECT_EQ(progress.GetValue(), nExpected);
    }
    // A new range starts at its minimum, though that is below the old value.
    progress.SetRange(0, 3);
    progress.Increase();
    EXPECT_EQ(progress.GetValue(), 1);
}

TEST(ProgressTest, BarIsFullAfterAJobThatFails)
{
    PlainProgress progress;
    FailingJob job(&progress);
    EXPECT_THROW(progress.Execute(&job), std::runtime_error);
    EXPECT_EQ(job.thread, std::this_thread::get_id());
    EXPECT_EQ(progress.GetValue(), 100);
    progress.Execute(nullptr);
    const ProgressGuard nobody(nullptr, 100);
}

} // namespace

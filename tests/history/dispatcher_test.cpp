/*
 * Checks when the observer hears of updates while history scopes are open. Notify reaches it at
 * once, while queued kinds wait beyond the end of an inner scope and then arrive once each, lowest
 * first: 6, 2, 6 becomes 2, 6.
 */
#include "kiru/history/historyset.h"
#include "kiru/history/historyupdatedispatcher.h"

#include <gtest/gtest.h>

#include <vector>

using namespace Kiru;

namespace
{

class UpdateDispatcherTest : public testing::Test, public Controller::HistoryUpdateObserver
{
protected:
    UpdateDispatcherTest() { dispatcher.SetObserver(this); }
    // The dispatcher outlives the test, so it must not keep a pointer to it.
    ~UpdateDispatcherTest() override { dispatcher.SetObserver(nullptr); }
    void Update(uint32_t nKind) override { heard.push_back(nKind); }

    Controller::HistoryUpdateDispatcher& dispatcher = *Controller::HistoryUpdateDispatcher::GetInstance();
    std::vector<uint32_t> heard;
};

TEST_F(UpdateDispatcherTest, WhatIsQueuedWaitsForTheOutermostScope)
{
    {
        const History::CommandsSet outer(true);
        {
            const History::DumbCommandsSet inner;
            for (const uint32_t nKind : {6, 2, 6})
                dispatcher.Queue(nKind);
            dispatcher.Notify(4);
        }
        EXPECT_EQ(heard, std::vector<uint32_t>{4});
    }
    {
        const History::DumbCommandsSet discarding;
        dispatcher.Queue(1);
    }
    // The 1 was queued in an outermost discarding scope, so even a flush doesn't deliver it.
    dispatcher.Flush();
    EXPECT_EQ(heard, (std::vector<uint32_t>{4, 2, 6}));
}

} // namespace

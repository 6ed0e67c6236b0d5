#include "kiru/utils/blockallocator.h"

#include <gtest/gtest.h>

#include <cstring>

using Kiru::Utils::BlockAllocator;

namespace
{

TEST(BlockAllocatorTest, PiecesFollowEachOtherInABlock)
{
    BlockAllocator allocator(100);
    EXPECT_EQ(allocator.Allocate(101), nullptr);
    auto* pFirst = static_cast<char*>(allocator.Allocate(60));
    EXPECT_EQ(allocator.Allocate(40), pFirst + 60);

    auto* pSecond = static_cast<char*>(allocator.Allocate(50)); // a new block
    auto* pThird = static_cast<char*>(allocator.Allocate(100));
    ASSERT_TRUE(pSecond && pThird);
    std::memset(pFirst, 1, 100);
    std::memset(pSecond, 2, 50);
    std::memset(pThird, 3, 100);
    EXPECT_EQ(pFirst[99] + pSecond[49] + pThird[99], 6);

    allocator.Reset();
    auto* pAgain = static_cast<char*>(allocator.Allocate(1));
    ASSERT_TRUE(pAgain);
    EXPECT_EQ(allocator.Allocate(99), pAgain + 1);
}

} // namespace

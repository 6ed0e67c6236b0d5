/*
 * Checks VertexConnections, a growing list of numbers whose memory comes from the heap or from a
 * BlockAllocator. Values are added one, three or a whole list at a time, moved and removed, and a
 * failed growth has to leave them as they were.
 */
#include "kiru/utils/blockallocator.h"
#include "kiru/utils/vertexconnections.h"

#include <gtest/gtest.h>

#include <numeric>
#include <vector>

namespace
{

std::vector<uint32_t> GetValues(const VertexConnections& list)
{
    return {list.begin(), list.end()};
}

} // namespace

TEST(VertexConnections, GrowsOnTheHeapAndInAPool)
{
    Kiru::Utils::BlockAllocator pool(1'000'000);
    // Null stands for the heap. The cast gives both elements one type, without which the braced
    // list has none.
    for (Kiru::Utils::BlockAllocator* allocator :
         {static_cast<Kiru::Utils::BlockAllocator*>(nullptr), &pool}) {
        VertexConnections list(allocator);
        std::vector<uint32_t> expected(400);
        std::iota(expected.begin(), expected.end(), 1u);
        for (uint32_t i = 1; i <= 100; ++i)
            ASSERT_TRUE(list.AddConnection(i));
        // A hundred calls of three follow the hundred single ones, which makes 400 values.
        for (uint32_t i = 101; i <= 400; i += 3)
            ASSERT_TRUE(list.AddConnection(i, i + 1, i + 2));
        EXPECT_EQ(GetValues(list), expected);

        const VertexConnections moved = std::move(list);
        EXPECT_EQ(GetValues(moved), expected);
    }
}

TEST(VertexConnections, AFullPoolLeavesTheListAsItWas)
{
    Kiru::Utils::BlockAllocator pool(11 * sizeof(uint32_t));
    VertexConnections list(&pool);
    for (uint32_t i = 0; i < 10; ++i)
        ASSERT_TRUE(list.AddConnection(i));
    // Room for eleven numbers takes ten values but no eleventh, and a failed call may not change
    // the count.
    EXPECT_FALSE(list.AddConnection(10));
    EXPECT_FALSE(list.AddConnection(10, 11, 12));
    EXPECT_EQ(GetValues(list), (std::vector<uint32_t>{0, 1, 2, 3, 4, 5, 6, 7, 8, 9}));
    list.nCount = 20;
    EXPECT_FALSE(list.MemoryAlloc());
}

TEST(VertexConnections, IsCountedThenFilled)
{
    VertexConnections list;
    // MemoryAlloc takes room for nCount values. The count then goes back to 0, since new values
    // are appended behind it.
    list.nCount = 5;
    ASSERT_TRUE(list.MemoryAlloc());
    EXPECT_EQ(list.GetCapacity(), 5u);
    list.nCount = 0;
    for (uint32_t i = 0; i < 4; ++i)
        ASSERT_TRUE(list.AddConnection(i));
    EXPECT_EQ(list.GetCapacity(), 5u);
    list.Free();
    EXPECT_EQ(list.begin(), list.end());
    EXPECT_EQ(list.GetCapacity(), 0u);
}

TEST(VertexConnections, TakesTheLivingValuesOfAnother)
{
    VertexConnections list;
    ASSERT_TRUE(list.AddConnection(1));
    VertexConnections other;
    ASSERT_TRUE(other.AddConnection(40, 3, 33));
    // With no bit set nothing is taken over, and the call still succeeds.
    const uint32_t none[2] = {};
    EXPECT_TRUE(list.AddConnections(other, none));
    // One bit for each value, 32 to a word: 3 is bit 3 of the first word, 40 is bit 8 of the
    // second. The bit of 33 isn't set, so 33 is left out. Two words reach up to 63.
    const uint32_t bits[2] = {1u << 3, 1u << (40 - 32)};
    EXPECT_TRUE(list.AddConnections(other, bits));
    EXPECT_EQ(GetValues(list), (std::vector<uint32_t>{1, 40, 3}));
}

TEST(VertexConnections, RemovesAtLeastOne)
{
    VertexConnections list;
    // An empty list has nothing to remove, and the call must bear that.
    list.Remove(0, 3);
    for (const uint32_t value : {10, 11, 12, 13, 20, 21, 22})
        ASSERT_TRUE(list.AddConnection(value));
    // Takes 11, 12 and 13, which begin at index 1.
    list.Remove(1, 3);
    EXPECT_EQ(GetValues(list), (std::vector<uint32_t>{10, 20, 21, 22}));
    // A count of 0 still removes one value, here 22.
    list.Remove(3, 0);
    EXPECT_EQ(GetValues(list), (std::vector<uint32_t>{10, 20, 21}));
}

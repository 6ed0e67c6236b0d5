/*
 * Checks that GetNextColor goes round a cycle without white, and that GetColor looks colours up by
 * index.
 */
#include "kiru/utils/palette.h"

#include <gtest/gtest.h>

using namespace Kiru::Utils;

namespace
{

TEST(PaletteTest, GoesRoundWithoutWhite)
{
    std::wstring name;
    const uint32_t nFirst = GetNextColor(name);
    EXPECT_EQ(nFirst, 0xFF4040u);
    EXPECT_EQ(name, L"Blue");
    // The first call and these twenty make 21 colours, so the next one starts the cycle again.
    for (int i = 1; i < 21; ++i)
        EXPECT_NE(GetNextColor(name), 0xFFFFFFu);
    EXPECT_EQ(name, L"Yellow");
    EXPECT_EQ(GetNextColor(name), nFirst);
}

TEST(PaletteTest, ColorsByIndex)
{
    std::wstring name;
    // Red is the lowest byte: coral has FF red, 7F green and 50 blue.
    EXPECT_EQ(GetColor(name, 1), 0x507FFFu);
    EXPECT_EQ(name, L"Coral");
    EXPECT_EQ(GetColor(name, WhiteColorIndex), 0xFFFFFFu);
    EXPECT_EQ(name, L"White");
    name = L"kept";
    GetColor(name, 22);
    EXPECT_EQ(name, L"kept");
}

} // namespace

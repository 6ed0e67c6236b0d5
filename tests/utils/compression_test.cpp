#include "kiru/utils/compression.h"

#include <gtest/gtest.h>

#include <memory>
#include <random>
#include <vector>

using namespace Kiru::Utils;

namespace
{

class CompressionTest : public testing::TestWithParam<bool>
{
};

TEST_P(CompressionTest, DataComesBack)
{
    const auto pQuick = GetParam() ? std::make_unique<WithoutCompression>() : nullptr;
    std::vector<unsigned char> noise(5'000'000);
    std::mt19937 random(1);
    for (unsigned char& byte : noise)
        byte = static_cast<unsigned char>(random());
    const std::vector<unsigned char> zeros(1'000'000, 0);
    std::vector<unsigned char> rows(noise);
    for (size_t i = 1000; i < rows.size(); ++i)
        rows[i] = rows[i - 1000];
    const std::vector<unsigned char> twoBlocks(noise.begin(), noise.begin() + (2 << 20));

    for (const auto& source : {noise, rows, twoBlocks, zeros, std::vector<unsigned char>{}}) {
        const auto nSize = static_cast<uint32_t>(source.size());
        std::vector<unsigned char> packed(nSize + GetCompressOverhead(nSize));
        auto nPacked = static_cast<uint32_t>(packed.size());
        ASSERT_TRUE(Compress(packed.data(), &nPacked, source.data(), nSize));

        std::vector<unsigned char> unpacked(nSize + 1);
        uint32_t nUnpacked = nSize + 1;
        ASSERT_TRUE(Uncompress(unpacked.data(), &nUnpacked, packed.data(), nPacked));
        unpacked.resize(nUnpacked);
        EXPECT_TRUE(unpacked == source);
        if (source.empty())
            continue;

        uint32_t nTooSmall = nSize - 1;
        EXPECT_FALSE(Uncompress(unpacked.data(), &nTooSmall, packed.data(), nPacked));
        nUnpacked = nSize;
        EXPECT_FALSE(Uncompress(unpacked.data(), &nUnpacked, packed.data(), nPacked - 5)) << "cut off";
        uint32_t nNoRoom = nPacked - 1;
        EXPECT_FALSE(Compress(packed.data(), &nNoRoom, source.data(), nSize));
    }
}

INSTANTIATE_TEST_SUITE_P(, CompressionTest, testing::Bool(),
                         [](const auto& given) { return given.param ? "Quick" : "Small"; });

} // namespace

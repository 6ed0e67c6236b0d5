/*
 * Checks the conversions between wide text, 8-bit text, UTF-8 and code points, the two stream
 * layouts for texts, and numbers as text. Both layouts begin with a count in four bytes, lowest
 * first, followed by that many bytes or four-byte code points.
 */
#include "kiru/utils/stringutils.h"

#include <QLocale>
#include <gtest/gtest.h>

#include <sstream>

using namespace StringUtils;
using namespace std::string_literals;

namespace
{

TEST(StringUtilsTest, StreamLayouts)
{
    std::ostringstream bytes;
    EXPECT_TRUE(WriteStringToStream(bytes, "abc"));
    // The suffix s keeps the zero bytes, at which a plain literal would end as a string.
    EXPECT_EQ(bytes.str(), "\3\0\0\0abc"s);
    EXPECT_EQ(GetStringStreamSize("abc"), 7u);

    std::ostringstream codePoints;
    EXPECT_TRUE(WriteUcs4StringToStream(codePoints, L"aż\U0001F9B7"));
    // ż is U+017C, hence 7C 01 00 00. The count is 3 code points, also where wchar_t has 16 bits
    // and the last one takes two; 4 + 3 * 4 makes the 16 bytes.
    EXPECT_EQ(codePoints.str(), "\3\0\0\0a\0\0\0\x7C\1\0\0\xB7\xF9\1\0"s);
    EXPECT_EQ(GetUcs4StringStreamSize(L"aż\U0001F9B7"), 16u);
}

TEST(StringUtilsTest, StreamTextsReadBack)
{
    const std::wstring longText(200'000, L'ż'); // several blocks
    for (const std::wstring& text : {L""s, L"Kowalski, Łucja \U0001F9B7"s, longText}) {
        std::stringstream stream;
        // Both layouts lie in one stream, so the first read has to stop exactly where the second
        // text begins.
        WriteStringToStream(stream, ToLocal8Bit(text));
        WriteUcs4StringToStream(stream, text);
        std::wstring first = L"left over", second = L"left over";
        EXPECT_TRUE(ReadStringFromStream(stream, first));
        EXPECT_TRUE(ReadUcs4StringFromStream(stream, second));
        // Compared within EXPECT_TRUE, so that a failure prints the length and not 200,000
        // letters.
        EXPECT_TRUE(first == text && second == text) << text.size();
    }
}

TEST(StringUtilsTest, ZeroByteEndsTextButNotBytes)
{
    std::istringstream stream("\5\0\0\0ab\0cd\5\0\0\0ab\0cd"s);
    std::wstring text;
    std::string bytes;
    // The text ends at the zero, but all five bytes must be consumed, or the next read would begin
    // at cd.
    EXPECT_TRUE(ReadStringFromStream(stream, text));
    EXPECT_TRUE(ReadRawStringFromStream(stream, bytes));
    EXPECT_EQ(text, L"ab");
    EXPECT_EQ(bytes, "ab\0cd"s);
}

TEST(StringUtilsTest, DamagedCountsFailTheStream)
{
    // Cut off within the count, one byte short of the text, and a count of 4,294,967,295 with only
    // 100,000 bytes behind it.
    for (const std::string& damaged :
         {"\3\0"s, "\4\0\0\0abc"s, "\xFF\xFF\xFF\xFF"s + std::string(100'000, 'x')}) {
        SCOPED_TRACE(damaged.size());
        std::istringstream first(damaged), second(damaged), third(damaged);
        std::wstring text = L"before";
        std::string bytes = "before";
        EXPECT_FALSE(ReadStringFromStream(first, text) || ReadUcs4StringFromStream(second, text) ||
                     ReadRawStringFromStream(third, bytes));
        EXPECT_TRUE(first.fail() && second.fail() && third.fail());
        EXPECT_EQ(text, L"before");
        EXPECT_EQ(bytes, "before");
    }
}

TEST(StringUtilsTest, InvalidCodePointsAreReplaced)
{
    // After the a come D800, half of a surrogate pair, then 110000, one above the last code point,
    // and FFFFFFFF. Each gives one replacement character, and the stream stays good.
    std::istringstream stream("\4\0\0\0a\0\0\0\0\xD8\0\0\0\0\x11\0\xFF\xFF\xFF\xFF"s);
    std::wstring text;
    EXPECT_TRUE(ReadUcs4StringFromStream(stream, text));
    EXPECT_EQ(text, L"a\xFFFD\xFFFD\xFFFD");
}

TEST(StringUtilsTest, ACharacterIsOneNumberWhereItTakesTwoWideOnes)
{
    // Windows keeps a text so.
    EXPECT_EQ(ToUcs4(L"\xD83E\xDDB7!"), U"\U0001F9B7!");
    // Halves in the wrong order make no pair, so each is replaced by itself.
    EXPECT_EQ(ToUcs4(L"\xDDB7\xD83E"), U"\xFFFD\xFFFD");
}

TEST(StringUtilsTest, EightBitTexts)
{
    struct Case {
        std::wstring text;
        std::string bytes;
    };
    // Windows-1250 is used where it holds the whole text and reads back the same, UTF-8 otherwise.
    const Case cases[] = {
        {L"Zażółć", "Za\xBF\xF3\xB3\xE6"},                // fits Windows-1250
        {L"Müller Ωδ", "M\xC3\xBCller \xCE\xA9\xCE\xB4"}, // doesn't
        {L"Ă„", "\xC4\x82\xE2\x80\x9E"},                  // its Windows-1250 bytes C3 84 would read as "Ä"
        {L"", ""},
    };
    for (const Case& one : cases) {
        EXPECT_EQ(ToLocal8Bit(one.text), one.bytes);
        EXPECT_EQ(FromLocal8Bit(one.bytes), one.text);
    }
    EXPECT_EQ(ToUtf8(L"ż\0x"s), "\xC5\xBC");
}

TEST(StringUtilsTest, NumbersFollowTheLocale)
{
    // The default locale belongs to the whole process, so it is kept here and put back for later
    // tests.
    const QLocale before;
    QLocale::setDefault(QLocale(QLocale::Polish));
    EXPECT_EQ(NumberToWString(2.5f, 2), L"2,50");
    QLocale::setDefault(QLocale(QLocale::English));
    EXPECT_EQ(NumberToWString(1234.5f, 1), L"1,234.5");
    EXPECT_EQ(NumberToString(2.5f, 2), "2.50");
    QLocale::setDefault(before);
}

} // namespace

/*
 * Stores strings in binary streams as a 32-bit count followed by the characters, and converts
 * between wide text, code points, UTF-8 and windows-1250. The size functions must agree with the
 * writers, and the readers with both. Byte strings carry no mark of their encoding, so
 * FromLocal8Bit finds it out from the bytes, and ToLocal8Bit checks its own output with that
 * function.
 */
#include "kiru/utils/stringutils.h"

#include "kiru/utils/log.h"

#include <QLocale>
#include <QString>
#include <QTextCodec>

#include <algorithm>
#include <cwchar>
#include <istream>
#include <new>
#include <ostream>

namespace StringUtils
{

namespace
{

uint32_t ReadCount(std::istream& in)
{
    uint32_t nCount = 0;
    // Counts and characters are copied as they lie in memory, so the byte order is the machine's.
    // If this read fails, the stream stays failed, and ReadCharacters then refuses whatever the
    // count says.
    in.read(reinterpret_cast<char*>(&nCount), sizeof(nCount));
    return nCount;
}

/// Reads the characters block by block: a damaged count takes no more memory than the stream has data.
template <typename Text>
bool ReadCharacters(std::istream& in, std::size_t nCount, Text& out)
{
    // In characters, not bytes: a count of 150000 makes the text grow to 65536, 131072 and then
    // 150000.
    constexpr std::size_t BlockSize = 1 << 16;
    Text text;
    while (in && text.size() < nCount) {
        const std::size_t nDone = text.size();
        text.resize(std::min(nCount, nDone + BlockSize));
        in.read(reinterpret_cast<char*>(text.data() + nDone),
                static_cast<std::streamsize>((text.size() - nDone) * sizeof(text[0])));
    }
    // The caller's text changes only when everything has been read. A count of 0 succeeds with an
    // empty text.
    if (in)
        out = std::move(text);
    return static_cast<bool>(in);
}

bool IsNoCodePoint(char32_t code)
{
    return (code >= 0xD800 && code <= 0xDFFF) || code > 0x10FFFF;
}

} // namespace

bool WriteStringToStream(std::ostream& out, const std::string& text)
{
    const auto nLength = static_cast<uint32_t>(text.size());
    out.write(reinterpret_cast<const char*>(&nLength), sizeof(nLength));
    out.write(text.data(), nLength);
    return static_cast<bool>(out);
}

bool WriteUcs4StringToStream(std::ostream& out, const std::wstring& text)
{
    // The count is that of code points, so a character outside the first 65536 counts once, also
    // where it takes two wide characters in memory.
    const std::u32string codePoints = ToUcs4(text);
    const auto nCount = static_cast<uint32_t>(codePoints.size());
    out.write(reinterpret_cast<const char*>(&nCount), sizeof(nCount));
    out.write(reinterpret_cast<const char*>(codePoints.data()),
              static_cast<std::streamsize>(nCount * sizeof(char32_t)));
    return static_cast<bool>(out);
}

bool ReadStringFromStream(std::istream& in, std::wstring& out)
{
    const uint32_t nLength = ReadCount(in);
    if (!in) {
        Kiru::Utils::Log("StringUtils::ReadStringFromStream read error");
        return false;
    }
    return ReadStringFromStream(in, nLength, out);
}

bool ReadStringFromStream(std::istream& in, uint32_t nLength, std::wstring& out)
{
    // Here a lack of memory becomes false, while the raw and the UCS-4 reader let std::bad_alloc
    // through.
    try {
        std::string bytes;
        if (!ReadCharacters(in, nLength, bytes)) {
            Kiru::Utils::Log("StringUtils::ReadStringFromStream read error (1)");
            return false;
        }
        out = FromLocal8Bit(bytes);
        return true;
    } catch (const std::bad_alloc&) {
        Kiru::Utils::Log("StringUtils::ReadStringFromStream memory error");
        return false;
    }
}

bool ReadRawStringFromStream(std::istream& in, std::string& out)
{
    // Zero bytes are kept and no encoding is assumed, unlike in ReadStringFromStream.
    return ReadCharacters(in, ReadCount(in), out);
}

bool ReadUcs4StringFromStream(std::istream& in, std::wstring& out)
{
    std::u32string codePoints;
    if (!ReadCharacters(in, ReadCount(in), codePoints))
        return false;
    out = FromUcs4(codePoints);
    return true;
}

std::u32string ToUcs4(const std::wstring& text)
{
    std::u32string codePoints;
    codePoints.reserve(text.size());
    for (const wchar_t character : text) {
        // The halves 0xD83D and 0xDE00 give 0x10000 + (0x3D << 10) + 0x200 = 0x1F600.
        const auto code = static_cast<char32_t>(character);
        // The second half of a character that is two wide ones on some systems.
        if (code >= 0xDC00 && code <= 0xDFFF && !codePoints.empty() && codePoints.back() >= 0xD800 &&
            codePoints.back() < 0xDC00)
            codePoints.back() = 0x10000 + ((codePoints.back() - 0xD800) << 10) + (code - 0xDC00);
        else
            codePoints.push_back(code);
    }
    // This has to wait until the loop is through: a first half must stay recognisable until its
    // second one comes. What is left now has no partner.
    std::ranges::replace_if(codePoints, IsNoCodePoint, U'\xFFFD');
    return codePoints;
}

std::wstring FromUcs4(const std::u32string& codePoints)
{
    std::wstring text;
    text.reserve(codePoints.size());
    for (const char32_t code : codePoints) {
        if (IsNoCodePoint(code)) {
            text.push_back(L'\xFFFD');
        } else if (code > static_cast<char32_t>(WCHAR_MAX)) {
            // Reached only where wchar_t has 16 bits. 0x1F600 less 0x10000 is 0xF600; its upper
            // bits, 0x3D, give 0xD83D, and the lower ten, 0x200, give 0xDE00.
            text.push_back(static_cast<wchar_t>(0xD800 + ((code - 0x10000) >> 10)));
            text.push_back(static_cast<wchar_t>(0xDC00 + (code & 0x3FF)));
        } else {
            text.push_back(static_cast<wchar_t>(code));
        }
    }
    return text;
}

uint32_t GetStringStreamSize(const std::string& text)
{
    return static_cast<uint32_t>(sizeof(uint32_t) + text.size());
}

uint32_t GetUcs4StringStreamSize(const std::wstring& text)
{
    // "abc" takes 16 bytes: four for the count and four for each code point.
    return static_cast<uint32_t>(sizeof(uint32_t) * (1 + ToUcs4(text).size()));
}

// UTF-8 has to be tried first, since its rules expose most other text, while windows-1250 has a
// character for nearly every byte. A lone 0xB3 is invalid UTF-8 and so becomes "ł".
std::wstring FromLocal8Bit(const std::string& text)
{
    // Without a zero byte find gives npos, the largest value, and the whole text is taken.
    const auto nLength = static_cast<int>(std::min(text.find('\0'), text.size()));
    QTextCodec::ConverterState state(QTextCodec::IgnoreHeader);
    const QString utf8 = QTextCodec::codecForName("UTF-8")->toUnicode(text.data(), nLength, &state);
    // A sequence that is cut off at the end counts as remaining and not as invalid, so both are
    // asked.
    if (state.invalidChars == 0 && state.remainingChars == 0)
        return utf8.toStdWString();
    return QTextCodec::codecForName("windows-1250")->toUnicode(text.data(), nLength).toStdWString();
}

std::string ToLocal8Bit(const std::wstring& text)
{
    // FromLocal8Bit stops at a zero too; without this cut the comparison below would fail for a
    // text that contains one.
    const std::wstring visible = text.substr(0, text.find(L'\0'));
    // "Ăł" becomes 0xC3 0xB3, which reads back as the UTF-8 for "ó", so that text is stored as
    // UTF-8 instead.
    const std::string bytes =
        QTextCodec::codecForName("windows-1250")->fromUnicode(QString::fromStdWString(visible)).toStdString();
    // Differs where a character is missing, and where the bytes happen to be valid UTF-8.
    return FromLocal8Bit(bytes) == visible ? bytes : ToUtf8(visible);
}

std::string ToUtf8(const std::wstring& text)
{
    return QString::fromStdWString(text.substr(0, text.find(L'\0'))).toStdString();
}

std::wstring NumberToWString(float fValue, int nDecimals)
{
    // The decimal sign and the grouping follow the default locale: 1234.5 can come out as
    // "1,234.5" or "1.234,5". That is text for people, not for a parser that expects one fixed
    // form.
    return QLocale().toString(fValue, 'f', nDecimals).toStdWString();
}

std::string NumberToString(float fValue, int nDecimals)
{
    // The bytes are UTF-8, as a locale's separators may lie outside ASCII.
    return QLocale().toString(fValue, 'f', nDecimals).toStdString();
}

} // namespace StringUtils

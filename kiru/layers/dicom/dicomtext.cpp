/*
 * Turns the bytes of a DICOM text into a wide string. DecodeDicomText divides them at the ESC
 * characters and decodes run by run. The declared character set gives the first codec, and the
 * escape sequence that begins a later run can change the codec or switch to and from Kanji. That
 * state carries over from one run to the next.
 */
#include "kiru/layers/dicom/dicomtext.h"

#include "kiru/utils/stringutils.h"

#include <QByteArray>
#include <QTextCodec>

#include <algorithm>
#include <string_view>

namespace Kiru::Layers
{

namespace
{

/// What the bytes from 128 on mean.
struct Alphabet {
    /// Behind "ISO_IR " or "ISO 2022 IR ".
    const char* number;
    /// Behind ESC.
    const char* escape;
    // The name under which Qt knows a codec that has these characters in the same places.
    // Shift_JIS, for one, has the half-width katakana of set 13 as single bytes.
    const char* codec;
};

constexpr Alphabet Alphabets[] = {
    {"100", "-A", "ISO-8859-1"},  {"101", "-B", "ISO-8859-2"}, {"109", "-C", "ISO-8859-3"},
    {"110", "-D", "ISO-8859-4"},  {"144", "-L", "ISO-8859-5"}, {"127", "-G", "ISO-8859-6"},
    {"126", "-F", "ISO-8859-7"},  {"138", "-H", "ISO-8859-8"}, {"148", "-M", "ISO-8859-9"},
    {"203", "-b", "ISO-8859-15"}, {"166", "-T", "TIS-620"},    {"13", ")I", "Shift_JIS"},
    {"149", "$)C", "EUC-KR"},     {"58", "$)A", "GB18030"},    {"192", "%G", "UTF-8"},
};

/// What those below 128 mean: two of them, raised by 128, are one character of EUC-JP behind this prefix.
struct Kanji {
    const char* escape;
    const char* prefix;
};

constexpr Kanji KanjiSets[] = {{"$B", ""}, {"$@", ""}, {"$(D", "\x8f"}};
// These end Kanji. DecodeDicomText counts on both being two characters long.
constexpr const char* Latin[] = {"(B", "(J"};

// Looks up what follows the last space: "ISO 2022 IR 149" gives "149" and so EUC-KR. A name
// without spaces is compared whole. Null for an empty or unknown set.
QTextCodec* FindCodec(QByteArray set)
{
    set = set.trimmed();
    const QByteArray number = set.mid(set.lastIndexOf(' ') + 1);
    const auto found = std::ranges::find_if(Alphabets, [&](const auto& one) { return number == one.number; });
    if (found != std::end(Alphabets))
        return QTextCodec::codecForName(found->codec);
    return set == "GB18030" || set == "GBK" ? QTextCodec::codecForName("GB18030") : nullptr;
}

// With "$B", the bytes 0x30 0x21 become 0xB0 0xA1, one character in EUC-JP. An odd byte at the end
// is dropped.
QString DecodeKanji(const QByteArray& bytes, const Kanji& kanji)
{
    QByteArray raised;
    for (int i = 0; i + 1 < bytes.size(); i += 2)
        raised.append(kanji.prefix)
            .append(static_cast<char>(bytes[i] | 0x80))
            .append(static_cast<char>(bytes[i + 1] | 0x80));
    const QTextCodec* pCodec = QTextCodec::codecForName("EUC-JP");
    return pCodec ? pCodec->toUnicode(raised) : QString();
}

// Without a codec the bytes are read in the local encoding. Under a declared ISO-8859 set, 0xC3
// 0xBC becomes "ü", as it is valid UTF-8. Other codecs are taken at their word, since their
// multi-byte characters might pass for UTF-8 by chance.
QString Decode(const QByteArray& bytes, const QTextCodec* pCodec)
{
    // Some programs write UTF-8 whatever they declare. No name in a single-byte alphabet looks like that.
    QTextCodec::ConverterState state(QTextCodec::IgnoreHeader);
    const QString utf8 = QTextCodec::codecForName("UTF-8")->toUnicode(bytes.data(), bytes.size(), &state);
    const bool bUtf8 = state.invalidChars == 0 && state.remainingChars == 0;
    if (!pCodec)
        return QString::fromStdWString(StringUtils::FromLocal8Bit(bytes.toStdString()));
    return bUtf8 && pCodec->name().startsWith("ISO-8859") ? utf8 : pCodec->toUnicode(bytes);
}

} // namespace

std::wstring DecodeDicomText(const std::string& bytes, const std::string& characterSet)
{
    // Further values of the character set aren't needed here, as escape sequences announce their
    // alphabets in the text itself.
    const QTextCodec* pCodec = FindCodec(QByteArray::fromStdString(characterSet).split('\\').first());
    const Kanji* pKanji = nullptr;
    QString text;
    const auto add = [&](const QByteArray& run) {
        text += pKanji ? DecodeKanji(run, *pKanji) : Decode(run, pCodec);
    };

    const QList<QByteArray> runs = QByteArray::fromStdString(bytes).split('\x1b');
    add(runs.first());
    for (const QByteArray& run : runs.mid(1)) {
        const auto begins = [&](const char* escape) { return run.startsWith(escape); };
        const auto alphabet = std::ranges::find_if(Alphabets, begins, &Alphabet::escape);
        const auto kanji = std::ranges::find_if(KanjiSets, begins, &Kanji::escape);
        // Stays 0 for an unknown escape sequence: the ESC is gone with the split, but what follows
        // it remains in the text.
        int nEscape = 0;
        if (alphabet != std::end(Alphabets)) {
            // Changes the upper half alone. A Kanji set in force stays until an escape from Latin
            // ends it.
            pCodec = QTextCodec::codecForName(alphabet->codec);
            nEscape = static_cast<int>(std::string_view(alphabet->escape).size());
        } else if (kanji != std::end(KanjiSets)) {
            pKanji = kanji;
            nEscape = static_cast<int>(std::string_view(kanji->escape).size());
        } else if (std::ranges::any_of(Latin, begins)) {
            pKanji = nullptr;
            nEscape = 2;
        }
        add(run.mid(nEscape));
    }
    return text.toStdWString();
}

} // namespace Kiru::Layers

/*
 * Reads a text export of jaw movements and takes its points into a frame of the jaw. LoadFromText
 * decodes the bytes, ReadHeader consumes everything up to the end of the calibration, ReadRows
 * takes the rest, and TranslateSpace moves the points at the end. The readers share one Tokens, so
 * each must stop exactly where the next begins. Load into a fresh object: texts and recordings are
 * appended to what is there, and a second TranslateSpace would move the recorded points again.
 */
#include "kiru/zebris/zebris.h"

#include "kiru/geometry/files/importers/textscanner.h"
#include "kiru/geometry/files/studychunk.h"
#include "kiru/utils/log.h"
#include "kiru/utils/stringutils.h"
#include "kiru/utils/trace.h"

#include <algorithm>
#include <charconv>

namespace Kiru::Zebris
{

namespace
{

/// What stands between blanks; lines mean nothing.
class Tokens
{
public:
    explicit Tokens(std::string_view text) : rest_(text) {}

    /// Empty at the end.
    std::string_view Next()
    {
        constexpr std::string_view Blanks = " \t\r\n\v\f";
        // At the end the search gives npos, which std::min turns into the remaining length, so the
        // token comes out empty.
        rest_.remove_prefix(std::min(rest_.find_first_not_of(Blanks), rest_.size()));
        const std::string_view token = rest_.substr(0, rest_.find_first_of(Blanks));
        rest_.remove_prefix(token.size());
        return token;
    }

private:
    std::string_view rest_;
};

/// The number that the token begins with, with a point or a comma whatever the locale; else 0 and false.
template <typename Number>
bool ToNumber(std::string_view token, Number& value)
{
    // std::from_chars takes no leading plus, and on failure it leaves the value alone, hence the 0
    // below. It stops at the first character that doesn't fit: "+12,5mm" gives 12.5.
    if (token.starts_with('+'))
        token.remove_prefix(1);
    std::string digits(token);
    std::ranges::replace(digits, ',', '.');
    value = 0;
    const bool bNumber =
        std::from_chars(digits.data(), digits.data() + digits.size(), value).ec == std::errc();
    if constexpr (std::is_floating_point_v<Number>)
        Geometry::ClearIfWild(value);
    return bNumber;
}

struct TextSection {
    std::string_view keyword;
    std::wstring Zebris::*pField;
    std::string_view closing;
};

// Each closing word is the keyword of the next row, so one text leads into the next. "Jaw" has no
// row, and ReadHeader steps over it.
constexpr TextSection TextSections[] = {
    {"Person", &Zebris::Person, "Sex"},
    {"Sex", &Zebris::Sex, "Born"},
    {"Born", &Zebris::Born, "Code"},
    {"Code", &Zebris::Code, "HomePhone"},
    {"HomePhone", &Zebris::HomePhone, "Record"},
    {"Record", &Zebris::Record, "Application"},
    {"Application", &Zebris::Application, "Creation"},
    {"Creation", &Zebris::Creation, "Jaw"},
};

struct PointSection {
    std::string_view keyword;
    Math::Point Zebris::*pField;
};

constexpr PointSection PointSections[] = {
    {"Static", &Zebris::Static}, {"Right", &Zebris::Right}, {"Left", &Zebris::Left},
    {"27", &Zebris::pt27},       {"17", &Zebris::pt17},     {"Infraorbital", &Zebris::Infraorbital},
};

template <typename Section, size_t Count>
const Section* FindSection(const Section (&sections)[Count], std::string_view keyword)
{
    const Section* pFound = std::find_if(
        sections, sections + Count, [keyword](const Section& section) { return section.keyword == keyword; });
    return pFound == sections + Count ? nullptr : pFound;
}

// These two return the keyword that follows, and nothing where the file ends or is damaged.
std::string_view ReadText(Tokens& tokens, const TextSection& section, std::wstring& field)
{
    // Creation has one more token before its text, which is dropped. The tokens of a text are
    // joined without blanks: "lower jaw" becomes "lowerjaw".
    if (section.pField == &Zebris::Creation)
        tokens.Next();
    std::string_view token;
    while (!(token = tokens.Next()).empty() && token != section.closing)
        field += StringUtils::FromLocal8Bit(std::string(token));
    return token;
}

std::string_view ReadPoint(Tokens& tokens, Math::Point& point)
{
    // Drops the token after the keyword, then reads pairs of letter and number. "X 1,5 Z 3 Left"
    // gives (1.5, 0, 3) and returns "Left". A letter without a number returns nothing, which makes
    // the header fail.
    tokens.Next();
    point = {};
    std::string_view token;
    while ((token = tokens.Next()) == "X" || token == "Y" || token == "Z") {
        if (!ToNumber(tokens.Next(), token == "X" ? point.x : token == "Y" ? point.y : point.z))
            return {};
    }
    return token;
}

/// After its first token.
bool ReadHeader(Tokens& tokens, Zebris& record)
{
    // Only the first Static counts. A later one is still read, into a dropped point, so that its
    // tokens are used up.
    bool bStaticRead = false;
    std::string_view keyword = "Person";
    while (!keyword.empty() && keyword != "Calibr") {
        if (const TextSection* pText = FindSection(TextSections, keyword)) {
            keyword = ReadText(tokens, *pText, record.*pText->pField);
        } else if (const PointSection* pPoint = FindSection(PointSections, keyword)) {
            Math::Point dropped;
            const bool bAgain = pPoint->pField == &Zebris::Static && std::exchange(bStaticRead, true);
            keyword = ReadPoint(tokens, bAgain ? dropped : record.*pPoint->pField);
        } else {
            keyword = tokens.Next();
        }
    }
    // Calibr is followed by eight points, 24 numbers in all; one that is missing or unreadable
    // damages the header.
    return !keyword.empty() &&
           std::all_of(record.calibration.begin(), record.calibration.end(), [&](auto& p) {
               return ToNumber(tokens.Next(), p.x) && ToNumber(tokens.Next(), p.y) &&
                      ToNumber(tokens.Next(), p.z);
           });
}

void ReadRows(Tokens& tokens, std::vector<std::vector<ZebrisFrame>>& recordings)
{
    // The frame outlives the row, so a row with NaN for its number keeps the number before it. A
    // row is 28 tokens: the number, 8 points of 3 coordinates and 3 values. An incomplete last row
    // is dropped. Number 0 begins a recording: 0, 1, 2, 0, 1 makes one of three frames and one of
    // two.
    ZebrisFrame frame;
    for (;;) {
        std::array<std::string_view, 28> row;
        std::generate(row.begin(), row.end(), [&tokens] { return tokens.Next(); });
        if (row.back().empty())
            return;
        if (row[0] != "NaN")
            ToNumber(row[0], frame.nNumber);
        // The analyser has lost sight of the jaw.
        if (row[1] == "NaN")
            continue;
        auto column = row.begin() + 1;
        for (Math::Point& point : frame.points) {
            for (float* pCoordinate : {&point.x, &point.y, &point.z})
                ToNumber(*column++, *pCoordinate);
        }
        for (float& value : frame.values)
            ToNumber(*column++, value);
        if (frame.nNumber == 0 || recordings.empty())
            recordings.emplace_back();
        recordings.back().push_back(frame);
    }
}

void TraceDistances(const Zebris& record)
{
    using Named = std::pair<const char*, Math::Point>;
    const Named p17{"17", record.pt17}, p27{"27", record.pt27}, p37{"37", record.calibration[3]},
        p47{"47", record.calibration[4]}, incisal{"Inci", record.calibration[5]};
    for (const auto& [a, b] : {std::pair{p17, p27},
                               {incisal, p27},
                               {incisal, p17},
                               {p37, p47},
                               {p17, p47},
                               {p27, p47},
                               {p17, p37},
                               {p27, p37},
                               {incisal, p37},
                               {incisal, p47}})
        qCDebug(Utils::Trace).nospace() << a.first << '-' << b.first << ' ' << Distance(a.second, b.second);
}

} // namespace

bool Zebris::LoadFromFile(const std::wstring& path)
{
    Utils::FileBytes file;
    return file.Read(path) && LoadFromText({file.Get().data(), file.Get().size()});
}

bool Zebris::LoadFromText(std::string_view bytes)
try {
    std::string storage;
    const std::string_view text = Geometry::Importers::DecodeText(bytes, storage);
    Tokens tokens(text);
    if (tokens.Next() != "Person") {
        // Without a header the token just taken belongs to the first row, so reading starts over.
        // The calibration then stays at zero, and TranslateSpace leaves the points alone.
        tokens = Tokens(text);
    } else if (!ReadHeader(tokens, *this)) {
        Utils::Log("Zebris::LoadFromFile the header is damaged or doesn't end");
        return false;
    }
    ReadRows(tokens, vRecordings);
    if (vRecordings.empty()) {
        Utils::Log("Zebris::LoadFromFile no recorded rows");
        return false;
    }
    return TranslateSpace();
} catch (const Geometry::Importers::FormatError& error) {
    Utils::Log("Zebris::LoadFromFile %s", error.what());
    return false;
}

bool Zebris::TranslateSpace()
{
    const Math::PointD c1 = calibration[0], c2 = calibration[1], c3 = calibration[2];
    const Math::VectorD normal = (c3 - c2).Cross(c1 - c2);
    // The cross product's length is both sides times the sine of their angle, so the limit applies
    // to the sine, whatever the size. Equality counts too, because coinciding points give 0 on
    // both sides.
    if (normal.Length() <= 1e-6 * (c3 - c2).Length() * (c1 - c2).Length()) {
        Utils::Log("Zebris::TranslateSpace the calibration spans no plane, the points stay as they are");
        return true;
    }
    TraceDistances(*this);

    const Math::Point middle((c1 + c2) / 2);
    Math::Matrix toJaw;
    toJaw.SetRotationFromAxes(calibration[2] - middle, Math::Vector(GetUnit(normal)));
    // Added, not taken away: the recordings in study files are made so.
    toJaw.Translate(middle.x, middle.y, middle.z);
    // These three replace what the header gave, while pt17 and pt27 stay as read and have fields
    // of their own for the result.
    Right = calibration[0] * toJaw;
    Left = calibration[1] * toJaw;
    Static = calibration[2] * toJaw;
    pt17InJaw = pt17 * toJaw;
    pt27InJaw = pt27 * toJaw;
    for (auto& recording : vRecordings) {
        for (ZebrisFrame& frame : recording) {
            for (Math::Point& point : frame.points)
                point = point * toJaw;
        }
    }
    return true;
}

const ZebrisFrame* Zebris::GetFrame(int nRecording, int nFrame) const
{
    // std::ssize is signed, so a negative index isn't compared as a huge unsigned one.
    if (nRecording < 0 || nRecording >= std::ssize(vRecordings))
        return nullptr;
    const auto& frames = vRecordings[static_cast<size_t>(nRecording)];
    return nFrame >= 0 && nFrame < std::ssize(frames) ? &frames[static_cast<size_t>(nFrame)] : nullptr;
}

} // namespace Kiru::Zebris

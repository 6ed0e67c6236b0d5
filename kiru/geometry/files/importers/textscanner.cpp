/*
 * Leaves the bytes of a text file as they are or turns UTF-16 into UTF-8, then cuts them into
 * words and numbers. The scanner owns no text: it moves one pointer through a view, so the bytes,
 * or the storage that DecodeText filled, must outlive it. Refuse counts lines up to that same
 * pointer.
 */
#include "kiru/geometry/files/importers/textscanner.h"

#include <QTextCodec>

#include <charconv>
#include <climits>
#include <limits>

namespace Kiru::Geometry::Importers
{

std::string_view DecodeText(std::string_view bytes, std::string& storage)
{
    if (bytes.starts_with("\xEF\xBB\xBF"))
        return bytes.substr(3);
    if (!bytes.starts_with("\xFE\xFF") && !bytes.starts_with("\xFF\xFE"))
        return bytes;
    if (bytes.size() > INT_MAX / 4)
        throw FormatError(Fault::TooLarge);
    storage = QTextCodec::codecForName("UTF-16")
                  ->toUnicode(bytes.data(), static_cast<int>(bytes.size()))
                  .toStdString();
    return storage;
}

bool ParseNumber(std::string_view word, double& out)
{
    if (word.starts_with('+'))
        word.remove_prefix(1);
    const char* pEnd = word.data() + word.size();
    // Most numbers of a mesh are indices, which are much quicker read as what they are.
    if (uint32_t nWhole = 0; std::from_chars(word.data(), pEnd, nWhole) == std::from_chars_result{pEnd, {}}) {
        out = nWhole;
        return true;
    }
    const auto [pStop, error] = std::from_chars(word.data(), pEnd, out);
    // from_chars leaves out alone when a number is out of range, so it is set here. A minus sign
    // past the first character belongs to the exponent: 1e-400 becomes 0, 1e400 infinity.
    if (error == std::errc::result_out_of_range)
        out = word.find('-', 1) != std::string_view::npos ? 0 : std::numeric_limits<double>::infinity();
    return pStop == pEnd && error != std::errc::invalid_argument;
}

void TextScanner::SkipRestOfLine()
{
    while (p_ != pEnd_ && !IsLineEnd(*p_))
        ++p_;
}

void TextScanner::SkipStatement()
{
    for (SkipRestOfLine(); p_ != pEnd_ && p_ != pText_ && p_[-1] == '\\'; SkipRestOfLine()) {
        // Back onto the backslash, because SkipJoint counts its two or three characters from
        // there.
        --p_;
        SkipJoint();
    }
}

std::string_view TextScanner::ReadRestOfLine()
{
    const std::string_view first = ReadWord();
    std::string_view last = first;
    for (std::string_view word = ReadWord(); !word.empty(); word = ReadWord())
        last = word;
    return {first.data(), last.data() + last.size()};
}

void TextScanner::Refuse(Fault fault) const
{
    size_t nLine = 1;
    // CR LF counts once: the LF is left out when a CR stands before it.
    for (const char* p = pText_; p != p_; ++p)
        nLine += *p == '\r' || (*p == '\n' && (p == pText_ || p[-1] != '\r'));
    throw FormatError::AtLine(fault, nLine);
}

} // namespace Kiru::Geometry::Importers

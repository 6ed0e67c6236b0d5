#pragma once

#include "kiru/geometry/files/importers/formaterror.h"
#include "kiru/math/points.h"

#include <algorithm>
#include <string>
#include <string_view>

namespace Kiru::Geometry::Importers
{

/// A text without its byte order mark. One in UTF-16 is converted into the storage.
std::string_view DecodeText(std::string_view bytes, std::string& storage);

/// The whole word, whatever the locale. What is too large for a double is infinite.
bool ParseNumber(std::string_view word, double& out);

/// Goes through the words of a text, or of some of its lines. Lines end with LF, CR or both; a backslash at
/// the end joins the next one.
class TextScanner
{
public:
    explicit TextScanner(std::string_view text, size_t nBegin = 0, size_t nEnd = std::string_view::npos)
        : pText_(text.data()), p_(pText_ + nBegin), pEnd_(pText_ + std::min(nEnd, text.size()))
    {
    }

    size_t GetOffset() const { return static_cast<size_t>(p_ - pText_); }
    /// To the next word, on whatever line; false when there is none.
    bool FindWord()
    {
        for (SkipBlanks(); p_ != pEnd_ && IsLineEnd(*p_); SkipBlanks())
            ++p_;
        return p_ != pEnd_;
    }
    /// The next one of this line; empty at its end.
    std::string_view ReadWord()
    {
        SkipBlanks();
        const char* pWord = p_;
        while (p_ != pEnd_ && static_cast<unsigned char>(*p_) > ' ' && !IsJoint())
            ++p_;
        return {pWord, p_};
    }
    /// Without the blanks around it.
    std::string_view ReadRestOfLine();
    void SkipRestOfLine();
    /// The same with the lines that are joined to it.
    void SkipStatement();

    /// The next word of this line; refuses the file when it is no number.
    double ReadNumber()
    {
        double number;
        if (!ParseNumber(ReadWord(), number))
            Refuse(Fault::NumberExpected);
        return number;
    }
    Math::Point ReadPoint() { return Math::Point(Math::PointD{ReadNumber(), ReadNumber(), ReadNumber()}); }

    /// Names the line that it has come to.
    [[noreturn]] void Refuse(Fault fault) const;

private:
    static bool IsLineEnd(char c) { return c == '\n' || c == '\r'; }
    bool IsJoint() const { return *p_ == '\\' && p_ + 1 != pEnd_ && IsLineEnd(p_[1]); }
    void SkipJoint() { p_ += p_[1] == '\r' && p_ + 2 != pEnd_ && p_[2] == '\n' ? 3 : 2; }
    void SkipBlanks()
    {
        while (p_ != pEnd_) {
            if (static_cast<unsigned char>(*p_) <= ' ' && !IsLineEnd(*p_))
                ++p_;
            else if (IsJoint())
                SkipJoint();
            else
                break;
        }
    }

    const char* pText_;
    const char* p_;
    const char* pEnd_;
};

} // namespace Kiru::Geometry::Importers

/*
 * Sorts type codes into jaws, parts and comparison models by testing them against ranges of
 * numbers, and turns a tooth index into a code or a translated name. The tests for upper and lower
 * first map an attachment to its tooth, while the others take the code as it is.
 */
#include "kiru/geometry/object/geometryobjecttypes.h"

#include "kiru/geometry/object/jawcodes.h"

#include <QCoreApplication>

namespace Kiru::Geometry
{

namespace
{

/// An attachment counts for the jaw of its tooth.
uint32_t Mapped(int code)
{
    // Dividing by -10 drops the last decimal digit as well as the sign: -734725 gives 73472, which
    // is 0x11F00, tooth 31 of the lower jaw.
    return code >= 0 ? static_cast<uint32_t>(code) : static_cast<uint32_t>(code / -10);
}

// Both ends belong to the range. With 64 bits, signed codes and unsigned mapped ones compare
// without changing their value.
bool InRange(int64_t value, int64_t first, int64_t last)
{
    return first <= value && value <= last;
}

} // namespace

bool GeometryObjectTypes::IsUpper(int code)
{
    const uint32_t m = Mapped(code);
    return m < 0xFF00 || InRange(m, 0x20001, 0x200FF) || InRange(m, 0x20201, 0x202FF);
}

bool GeometryObjectTypes::IsLower(int code)
{
    const uint32_t m = Mapped(code);
    return InRange(m, 0x10000, 0x1FEFF) || InRange(m, 0x20101, 0x201FF) || InRange(m, 0x20301, 0x203FF);
}

bool GeometryObjectTypes::IsUpperJawModel(int code)
{
    return code / 256 == 0;
}

bool GeometryObjectTypes::IsLowerJawModel(int code)
{
    return InRange(code, 0x10000, 0x100FF);
}

bool GeometryObjectTypes::IsUpperGingiva(int code)
{
    return InRange(code, 0x700, 0x7FF);
}

bool GeometryObjectTypes::IsLowerGingiva(int code)
{
    return InRange(code, 0x10700, 0x107FF);
}

bool GeometryObjectTypes::IsClippedTeeth(int code)
{
    return InRange(code, 0x600, 0x6FF) || InRange(code, 0x10600, 0x106FF);
}

bool GeometryObjectTypes::IsWafer(int code)
{
    return InRange(code, 0x900, 0x9FF) || InRange(code, 0x10900, 0x109FF);
}

bool GeometryObjectTypes::IsTooth(int code)
{
    const int part = code / 256;
    // Dividing by 256 turns the jaw bit 0x10000 into 256, so lower tooth 31 is part 287.
    // Attachments have a part below zero; NoType doesn't count as one, since -1 / 256 is 0.
    return part < 0 || InRange(part, 11, 18) || InRange(part, 21, 28) || InRange(part, 256 + 31, 256 + 38) ||
           InRange(part, 256 + 41, 256 + 48);
}

// The first three teeth of each quadrant, incisors and canine. Unlike in IsTooth, attachments
// don't count.
bool GeometryObjectTypes::IsFrontTooth(int code)
{
    const int part = code / 256;
    return InRange(part, 11, 13) || InRange(part, 21, 23) || InRange(part, 256 + 31, 256 + 33) ||
           InRange(part, 256 + 41, 256 + 43);
}

// The index in these blocks starts at 1 and goes up to 0x100, so 0x20100 is still upper and
// 0x20101 is the first lower code.
bool GeometryObjectTypes::IsUpperComparison(int code)
{
    return InRange(code, 0x20001, 0x20100) || InRange(code, 0x20201, 0x20300);
}

bool GeometryObjectTypes::IsLowerComparison(int code)
{
    return InRange(code, 0x20101, 0x20200) || InRange(code, 0x20301, 0x20400);
}

bool GeometryObjectTypes::IsJawCode(int code)
{
    // As unsigned numbers, negative codes become larger than the limit, so one comparison turns
    // down attachments, NoType and comparison models.
    return static_cast<uint32_t>(code) <= 0x1FFFF;
}

int GeometryObjectTypes::ToothIndexToType(uint32_t toothIndex)
{
    if (toothIndex > 31)
        return 999;
    // Index 16 is the first lower tooth: its number is 31, or 0x1F, and its code 0x11F00. The
    // index within the type stays 0.
    return static_cast<int>(GetJawCode(toothIndex < 16) | GetFdiNumber(toothIndex) << 8);
}

std::wstring& GeometryObjectTypes::GetToothName(std::wstring& out, uint32_t toothIndex)
{
    // Must stay in the order of the tooth indices. The macro only marks the texts for translation;
    // the lookup happens at each call below.
    static constexpr const char* names[] = {
        QT_TRANSLATE_NOOP("QLabel", "Tooth 11"), QT_TRANSLATE_NOOP("QLabel", "Tooth 12"),
        QT_TRANSLATE_NOOP("QLabel", "Tooth 13"), QT_TRANSLATE_NOOP("QLabel", "Tooth 14"),
        QT_TRANSLATE_NOOP("QLabel", "Tooth 15"), QT_TRANSLATE_NOOP("QLabel", "Tooth 16"),
        QT_TRANSLATE_NOOP("QLabel", "Tooth 17"), QT_TRANSLATE_NOOP("QLabel", "Tooth 18"),
        QT_TRANSLATE_NOOP("QLabel", "Tooth 21"), QT_TRANSLATE_NOOP("QLabel", "Tooth 22"),
        QT_TRANSLATE_NOOP("QLabel", "Tooth 23"), QT_TRANSLATE_NOOP("QLabel", "Tooth 24"),
        QT_TRANSLATE_NOOP("QLabel", "Tooth 25"), QT_TRANSLATE_NOOP("QLabel", "Tooth 26"),
        QT_TRANSLATE_NOOP("QLabel", "Tooth 27"), QT_TRANSLATE_NOOP("QLabel", "Tooth 28"),
        QT_TRANSLATE_NOOP("QLabel", "Tooth 31"), QT_TRANSLATE_NOOP("QLabel", "Tooth 32"),
        QT_TRANSLATE_NOOP("QLabel", "Tooth 33"), QT_TRANSLATE_NOOP("QLabel", "Tooth 34"),
        QT_TRANSLATE_NOOP("QLabel", "Tooth 35"), QT_TRANSLATE_NOOP("QLabel", "Tooth 36"),
        QT_TRANSLATE_NOOP("QLabel", "Tooth 37"), QT_TRANSLATE_NOOP("QLabel", "Tooth 38"),
        QT_TRANSLATE_NOOP("QLabel", "Tooth 41"), QT_TRANSLATE_NOOP("QLabel", "Tooth 42"),
        QT_TRANSLATE_NOOP("QLabel", "Tooth 43"), QT_TRANSLATE_NOOP("QLabel", "Tooth 44"),
        QT_TRANSLATE_NOOP("QLabel", "Tooth 45"), QT_TRANSLATE_NOOP("QLabel", "Tooth 46"),
        QT_TRANSLATE_NOOP("QLabel", "Tooth 47"), QT_TRANSLATE_NOOP("QLabel", "Tooth 48")};
    const char* name =
        toothIndex < std::size(names) ? names[toothIndex] : QT_TRANSLATE_NOOP("QLabel", "Unknown tooth");
    return out = QCoreApplication::translate("QLabel", name).toStdWString();
}

} // namespace Kiru::Geometry

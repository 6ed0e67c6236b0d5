#pragma once

#include <cstdint>
#include <string>

namespace Kiru::Geometry
{

/// What an object is, in one number: jaw << 16 | part << 8 | index. Parts: 0 the jaw model, 6 clipped teeth,
/// 7 gingiva, 9 wafer, 11 to 48 a tooth by its FDI number, 29 and 49 merged aligner models. From 0x20000 up
/// stand comparison models. Attachments have negative codes: -code / 10 is their tooth; -1 is no type.
class GeometryObjectTypes
{
public:
    static constexpr int NoType = -1;
    static constexpr int UpperJawModel = 0;
    static constexpr uint32_t NoTooth = 99999;
    static constexpr uint32_t NoObject = 0xFFFFFFFF;

    static constexpr int GetUpperJawEnd() { return 0xFF00; }
    static constexpr int GetLowerJawModelType() { return 0x10000; }
    static constexpr int GetLowerJawEnd() { return 0x1FF00; }
    static constexpr int GetComparisonBase() { return 0x20000; }
    static constexpr int GetAllTypesEnd() { return -2; }
    static constexpr int GetFirstComparisonBegin() { return 0x20001; }
    static constexpr int GetFirstComparisonEnd() { return 0x20200; }
    static constexpr int GetSecondComparisonBegin() { return 0x20201; }
    static constexpr int GetSecondComparisonEnd() { return 0x20400; }

    static bool IsUpper(int code);
    static bool IsLower(int code);
    static bool IsUpperJawModel(int code);
    static bool IsLowerJawModel(int code);
    static bool IsUpperGingiva(int code);
    static bool IsLowerGingiva(int code);
    static bool IsClippedTeeth(int code);
    static bool IsWafer(int code);
    /// Attachments count as teeth.
    static bool IsTooth(int code);
    static bool IsFrontTooth(int code);
    static bool IsUpperComparison(int code);
    static bool IsLowerComparison(int code);
    static bool IsJawCode(int code);

    /// Teeth are also numbered 0 to 31: 11 to 18, 21 to 28, 31 to 38, 41 to 48. 999 for any other index.
    static int ToothIndexToType(uint32_t toothIndex);
    static std::wstring& GetToothName(std::wstring& out, uint32_t toothIndex);
};

} // namespace Kiru::Geometry

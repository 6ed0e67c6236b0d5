#pragma once

#include "kiru/math/points.h"

#include <array>
#include <string>
#include <string_view>
#include <vector>

namespace Kiru::Zebris
{

/// One instant of a recording.
struct ZebrisFrame {
    int32_t nNumber = 0;
    /// Tracked points 1 to 8. The first two are the condyles, the third lies between the incisors.
    std::array<Math::Point, 8> points;
    /// The last columns of its row.
    std::array<float, 3> values{};
};

/// Recorded movements of the lower jaw, as the analyser exports them: a header, a row that calibrates, and a
/// row of numbers for each instant. Filled once, then only read.
class Zebris
{
public:
    /// False, with the reason in the log, for a file that can't be read, ends in its header or has no rows.
    bool LoadFromFile(const std::wstring& path);
    bool LoadFromText(std::string_view text);
    /// Takes the tracked points into the frame of the first three calibration points, unless these span no
    /// plane.
    bool TranslateSpace();
    /// Null when there is none.
    const ZebrisFrame* GetFrame(int nRecording, int nFrame) const;

    std::wstring Person;
    std::wstring Sex;
    std::wstring Born;
    std::wstring Code;
    std::wstring HomePhone;
    std::wstring Record;
    std::wstring Application;
    std::wstring Creation;

    // In the frame of the jaw, after TranslateSpace.
    Math::Point Left;
    Math::Point Right;
    Math::Point Static;
    Math::Point pt17InJaw;
    Math::Point pt27InJaw;
    // As they were read.
    Math::Point Infraorbital;
    Math::Point pt17;
    Math::Point pt27;
    std::array<Math::Point, 8> calibration;

    std::vector<std::vector<ZebrisFrame>> vRecordings;
};

} // namespace Kiru::Zebris

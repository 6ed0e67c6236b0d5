/*
 * Shows the title and text of a note in a box that can be drawn, hit and moved over the view.
 * GetDisplayText wraps the text and GetLines splits it; MeasureBox and Draw2D both take their
 * lines from there, so the box fits what is written. A position is in device coordinates, where -1
 * to 1 spans the view, and ToPixel turns it into pixels counted from the bottom left.
 */
#include "kiru/measurements/regions/regionnote.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/history/commands/measurementcommands.h"
#include "kiru/history/historyset.h"

#include <GL/gl.h>
#include <QDateTime>

#include <algorithm>
#include <sstream>

namespace Kiru::Notes
{

namespace
{

constexpr int LineHeight = 15;

/// A place far outside the view stays one, whatever a file says.
int ToPixel(float fPlace, int nSize)
{
    const int nHalf = nSize / 2;
    // At a size of 800, -1 gives 0, 0 gives 400 and 1 gives 800. The clamp keeps the product
    // within the range of int.
    return static_cast<int>(static_cast<float>(nHalf) * (std::clamp(fPlace, -1000.0f, 1000.0f) + 1));
}

} // namespace

RegionNote::RegionNote(Geometry::Geometry& document) : document_(document)
{
    // The clock is read once, so date and time can't come from two sides of midnight.
    const QDateTime now = QDateTime::currentDateTime();
    const QDate date = now.date();
    const QTime time = now.time();
    data.created = {date.year(), date.month(), date.day(), time.hour(), time.minute(), time.second()};
}

std::wstring RegionNote::GetDisplayText() const
{
    constexpr size_t Longest = 100;
    std::wstring shown;
    size_t nCounted = 0;
    size_t nLastSpace = std::wstring::npos;
    for (const wchar_t c : data.title + L"\n" + data.text) {
        if (c == L'\n') {
            nCounted = 0;
            nLastSpace = std::wstring::npos;
        } else if (c == L' ') {
            nLastSpace = shown.size();
        } else if (++nCounted > Longest) {
            // Spaces aren't counted. If shown holds 95 letters, a space and 5 letters when the
            // next one comes, the break goes in at 96 and the new line already counts 101 - 96 + 1
            // = 6. Without a space the word itself is cut, and the count starts at 1.
            const size_t nBreak = nLastSpace == std::wstring::npos ? shown.size() : nLastSpace + 1;
            nCounted = shown.size() - nBreak + 1;
            shown.insert(nBreak, 1, L'\n');
            nLastSpace = std::wstring::npos;
        }
        shown += c;
    }
    return shown;
}

std::vector<std::wstring> RegionNote::GetLines() const
{
    constexpr size_t Longest = 105;
    std::vector<std::wstring> lines;
    std::wistringstream in(GetDisplayText());
    for (std::wstring line; std::getline(in, line);) {
        // Empty lines are dropped, so a note without a title begins with its text.
        if (!line.empty())
            lines.push_back(line.size() < Longest ? line : line.substr(0, Longest) + L"...");
    }
    return lines;
}

RegionNote::Size RegionNote::MeasureBox() const
{
    Size box;
    for (const std::wstring& line : GetLines()) {
        box.nWidth = std::max(box.nWidth, static_cast<int>(document_.GetTextWidth(line)));
        box.nHeight += LineHeight;
    }
    return box;
}

void RegionNote::Draw2D(const Size& viewport) const
{
    if (!IsShown())
        return;
    const int x = ToPixel(data.position.x, viewport.nWidth);
    const int y = ToPixel(data.position.y, viewport.nHeight);
    const Size box = MeasureBox();
    const int nLeft = x - 10, nRight = x + box.nWidth + 30;
    const int nBottom = y - 20, nTop = y + box.nHeight;
    const auto shade = [&colour = data.colour](float f) {
        glColor4f(colour.r * f, colour.g * f, colour.b * f, f);
    };
    glBegin(GL_TRIANGLE_FAN);
    shade(0.3f);
    glVertex2i(nLeft, nBottom);
    glVertex2i(nRight, nBottom);
    shade(0.9f);
    glVertex2i(nRight, nTop);
    glVertex2i(nLeft, nTop);
    glEnd();
    glColor4f(1, 1, 1, 1);
    glBegin(GL_LINE_LOOP);
    glVertex2i(nLeft, nBottom);
    glVertex2i(nRight, nBottom);
    glVertex2i(nRight, nTop);
    glVertex2i(nLeft, nTop);
    glEnd();

    // The views count their pixels from the top.
    int nBaseline = viewport.nHeight - (nTop - 20);
    // The first baseline lies 20 pixels below the upper edge. With two lines the box is 50 high,
    // and the baselines are at 20 and 35.
    for (const std::wstring& line : GetLines()) {
        // The places are passed as unsigned numbers, and a negative one would become huge.
        if (x >= 0 && nBaseline >= 0)
            document_.DrawTextAtPixel(static_cast<uint32_t>(x), static_cast<uint32_t>(nBaseline), line,
                                      0xFFFFFF);
        nBaseline += LineHeight;
    }
}

bool RegionNote::HitTest(float x, float y, const Size& viewport) const
{
    if (!IsShown())
        return false;
    const Size box = MeasureBox();
    const int nRight = ToPixel(x, viewport.nWidth) - ToPixel(data.position.x, viewport.nWidth);
    const int nUp = ToPixel(y, viewport.nHeight) - ToPixel(data.position.y, viewport.nHeight);
    return -10 <= nRight && nRight <= box.nWidth + 10 && -20 <= nUp && nUp <= box.nHeight;
}

void RegionNote::SetPosition(const Math::Point& position, bool bWithHistory)
{
    using History::Notes::HistoryCommandRegionNote;
    if (bWithHistory)
        History::Record(nullptr, std::make_unique<HistoryCommandRegionNote>(nullptr, &document_, this));
    // x stops at the left edge of the view, since Draw2D leaves out the text of a note that starts
    // further left.
    data.position = {std::max(position.x, -1.0f), position.y, position.z};
    document_.ObjectRedraw();
    document_.ObjectAppearanceChanged();
    document_.ObjectChanged();
}

} // namespace Kiru::Notes

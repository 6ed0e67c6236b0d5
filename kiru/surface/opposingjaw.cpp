/*
 * Keeps a height for each column of a grid over a scan: that of the surface nearest to the other
 * jaw. The constructor takes the heights from the faces, draws a lower scan out behind and then
 * lets the heights fall off gently around it. KeepClear only reads the finished grid: it finds the
 * column of a place and lifts the place above the height there.
 */
#include "kiru/surface/opposingjaw.h"

#include "kiru/math/boundingbox.h"
#include "kiru/surface/meshbox.h"

#include <algorithm>
#include <cfloat>
#include <cmath>
#include <numbers>

namespace Kiru::Geometry
{

namespace
{

/// In millimetres.
constexpr float Spacing = 0.5f;
/// As far as models are drawn out.
constexpr float Behind = 30, Beside = 5;

// A scan 60 mm wide and 50 mm deep gets (60 + 10) / 0.5 + 1 = 141 columns and (50 + 35) / 0.5 + 1
// = 171 rows.
ColumnGrid LayGrid(const Math::BoundingBox& box)
{
    const Math::Vector size = box.ptMax - box.ptMin;
    return {box.ptMin.x - Beside, box.ptMin.y - Beside, Spacing,
            static_cast<int>((size.x + 2 * Beside) / Spacing) + 1,
            static_cast<int>((size.y + Beside + Behind) / Spacing) + 1};
}

} // namespace

OpposingJaw::OpposingJaw(std::span<const Vertex> vertices, std::span<const Face> faces, bool bUpper)
    : fUp_(bUpper ? -1.0f : 1.0f), grid_(LayGrid(GetBox(vertices))),
      heights_(static_cast<size_t>(grid_.nColumns) * grid_.nRows, -FLT_MAX)
{
    grid_.VisitCrossings(vertices, faces, [&](int i, int j, float z, bool) {
        GetHeight(i, j) = std::max(GetHeight(i, j), fUp_ * z);
    });
    // Behind both scans both models are drawn out, and one of them gives way.
    if (!bUpper)
        GoOnBehind();
    Widen();
}

// Has to run before Widen, which would fill the rows of -FLT_MAX that show where the scan ends. A
// column without any surface stays empty.
void OpposingJaw::GoOnBehind()
{
    // The gum may end in a lip that curls down.
    constexpr int NearEnd = static_cast<int>(2 / Spacing);
    for (int i = 0; i < grid_.nColumns; ++i) {
        int nEnd = grid_.nRows;
        while (nEnd > 0 && GetHeight(i, nEnd - 1) == -FLT_MAX)
            --nEnd;
        float fHighest = -FLT_MAX;
        for (int j = std::max(0, nEnd - NearEnd); j < nEnd; ++j)
            fHighest = std::max(fHighest, GetHeight(i, j));
        for (int j = nEnd; j < grid_.nRows; ++j)
            GetHeight(i, j) = fHighest;
    }
}

void OpposingJaw::Widen()
{
    // What gives way rises no steeper than this beside the scan.
    constexpr float Slope = 1;
    constexpr float Straight = Slope * Spacing, Slanted = Straight * std::numbers::sqrt2_v<float>;
    const auto take = [&](int i, int j, int iFrom, int jFrom) {
        if (iFrom < 0 || iFrom >= grid_.nColumns || jFrom < 0 || jFrom >= grid_.nRows)
            return;
        const float fFall = i != iFrom && j != jFrom ? Slanted : Straight;
        GetHeight(i, j) = std::max(GetHeight(i, j), GetHeight(iFrom, jFrom) - fFall);
    };
    // Forwards, a place takes from the column and the row before it, which are done already;
    // backwards, from those after it. So two passes carry a height across the whole grid: 10
    // leaves 9.5 beside it and about 9.29 at a slant.
    const auto pass = [&](int nStep) {
        const int nCount = grid_.nColumns * grid_.nRows;
        for (int k = 0; k < nCount; ++k) {
            const int nPlace = nStep > 0 ? k : nCount - 1 - k;
            const int i = nPlace / grid_.nRows, j = nPlace % grid_.nRows;
            for (const int n : {-1, 0, 1})
                take(i, j, i - nStep, j + n);
            take(i, j, i, j - nStep);
        }
    };
    pass(1);
    pass(-1);
}

Math::Point OpposingJaw::KeepClear(const Math::Point& place) const
{
    // In millimetres. What would have to give way farther has no base to go to.
    constexpr float Clearance = 0.5f, Soft = 0.5f, Farthest = 5;
    const int i = static_cast<int>(std::lround((place.x - grid_.fLeft) / Spacing)),
              j = static_cast<int>(std::lround((place.y - grid_.fFront) / Spacing));
    if (i < 0 || i >= grid_.nColumns || j < 0 || j >= grid_.nRows)
        return place;
    const float fHeight = fUp_ * place.z, fClear = heights_[i * grid_.nRows + j] + Clearance;
    if (fHeight >= fClear + Soft)
        return place;
    // At fClear + Soft this yields fHeight itself, so there is no step; at fClear it yields 0.25
    // mm more, and far below it nears fClear. It always rises with fHeight, which keeps the order
    // of places.
    const float fKept = fClear + Soft * Soft / (2 * Soft + fClear - fHeight);
    return {place.x, place.y, fUp_ * std::min(fKept, fHeight + Farthest)};
}

} // namespace Kiru::Geometry

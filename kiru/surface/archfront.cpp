#include "kiru/surface/archfront.h"

#include "kiru/utils/parallel.h"

#include <algorithm>
#include <array>
#include <cfloat>
#include <cmath>
#include <numbers>
#include <vector>

namespace Kiru::Geometry
{

namespace
{

using Math::Point;

constexpr double Pi = std::numbers::pi;

/// Of a row of teeth, in millimetres.
struct RowPlace {
    double x;
    double y;
    /// From the cheek to the tongue.
    double fBreadth;
};

/// That of an implant's post says nothing about its place.
constexpr double AnyBreadth = -1;

/// From one end to the other, the mean of upper and lower jaws.
std::vector<RowPlace> MakeUsualArch()
{
    // The middles of the teeth of one side, and the end of the last.
    constexpr RowPlace Teeth[] = {{3.6, 0, 4.8},      {9.6, 2.8, 4.8},   {15.2, 6.7, 5},
                                  {18.4, 13.6, 7.9},  {20.4, 20.3, 8.6}, {22.8, 28.7, 10.4},
                                  {26.6, 38.1, 10.5}, {28.5, 42.7, 10.5}};
    constexpr int Steps = 5;
    std::vector<RowPlace> arch;
    for (size_t i = std::size(Teeth) - 1; i > 0; --i) {
        const RowPlace &a = Teeth[i], &b = Teeth[i - 1];
        for (int k = 0; k < Steps; ++k) {
            const double t = static_cast<double>(k) / Steps;
            arch.push_back(
                {std::lerp(a.x, b.x, t), std::lerp(a.y, b.y, t), std::lerp(a.fBreadth, b.fBreadth, t)});
        }
    }
    for (size_t i = arch.size(); i > 0; --i)
        arch.push_back({-arch[i - 1].x, arch[i - 1].y, arch[i - 1].fBreadth});
    return arch;
}

/// From 0 to both sides, up to the first gap, of the places that are no farther aside.
template <typename Place>
double MeasureExtent(std::span<const Place> places, double Place::*pAlong, double Place::*pAside,
                     double fAside)
{
    constexpr double LargestGap = 1;
    std::vector<double> section;
    for (const Place& place : places) {
        if (std::abs(place.*pAside) <= fAside)
            section.push_back(place.*pAlong);
    }
    std::ranges::sort(section);
    const auto middle = std::ranges::lower_bound(section, 0.0);
    double fLow = 0, fHigh = 0;
    for (auto place = middle; place != section.end() && *place - fHigh < LargestGap; ++place)
        fHigh = *place;
    for (auto place = middle; place != section.begin() && fLow - *std::prev(place) < LargestGap; --place)
        fLow = *std::prev(place);
    return fHigh - fLow;
}

/// Across the row, a little below the highest place nearby; 0 where something else reaches up beside it.
double MeasureBreadth(const Point& cusp, std::span<const Point> cusps, std::span<const Point> surface)
{
    constexpr double Nearby = 12, HalfALength = 3, HalfABreadth = 7, Depth = 2.5;
    constexpr double Narrowest = 2, Broadest = 13, BroadestPost = 6.5;
    double n = 0, x = 0, y = 0, xx = 0, xy = 0, yy = 0;
    for (const Point& p : cusps) {
        const double dx = p.x - cusp.x, dy = p.y - cusp.y;
        if (std::hypot(dx, dy) > Nearby)
            continue;
        ++n;
        x += dx;
        y += dy;
        xx += dx * dx;
        xy += dx * dy;
        yy += dy * dy;
    }
    const double fRow = std::atan2(2 * (xy - x * y / n), (xx - x * x / n) - (yy - y * y / n)) / 2;
    const double c = std::cos(fRow), s = std::sin(fRow);
    struct Place {
        double fAlong, fAcross, z;
    };
    std::vector<Place> around;
    double fTop = -DBL_MAX;
    for (const Point& p : surface) {
        const double dx = p.x - cusp.x, dy = p.y - cusp.y;
        const Place place{c * dx + s * dy, c * dy - s * dx, p.z};
        if (std::abs(place.fAlong) > Nearby || std::abs(place.fAcross) > Nearby)
            continue;
        around.push_back(place);
        if (std::abs(place.fAlong) <= HalfALength && std::abs(place.fAcross) < HalfABreadth)
            fTop = std::max(fTop, place.z);
    }
    std::erase_if(around, [&](const Place& place) { return place.z < fTop - Depth; });
    const double fBreadth = MeasureExtent<Place>(around, &Place::fAcross, &Place::fAlong, HalfALength);
    if (fBreadth <= Narrowest || fBreadth >= Broadest)
        return 0;
    const double fLength = MeasureExtent<Place>(around, &Place::fAlong, &Place::fAcross, HalfALength);
    return std::max(fBreadth, fLength) < BroadestPost ? AnyBreadth : fBreadth;
}

/// The mean square of how far the places are from what the arch has there, when they are moved to where they
/// fit best, from a place of it on.
double MeasureMisfit(std::span<const RowPlace> row, std::span<const RowPlace> arch, const RowPlace& start)
{
    // What counts as much as a millimetre of breadth. A tooth may be quite another one, or none.
    constexpr double BesideArch = 3, Worst = 9;
    constexpr int Passes = 6;
    double fMisfit = 0, x = start.x, y = start.y;
    for (int nPass = 0; nPass < Passes; ++nPass) {
        double fSum = 0, fWayX = 0, fWayY = 0;
        for (const RowPlace& place : row) {
            double fLeast = DBL_MAX, fNearestX = 0, fNearestY = 0;
            for (const RowPlace& tooth : arch) {
                const double dx = tooth.x - place.x - x, dy = tooth.y - place.y - y;
                const double fBroader = place.fBreadth == AnyBreadth ? 0 : tooth.fBreadth - place.fBreadth;
                const double fOff =
                    (dx * dx + dy * dy) / (BesideArch * BesideArch) + std::min(fBroader * fBroader, Worst);
                if (fOff < fLeast) {
                    fLeast = fOff;
                    fNearestX = dx;
                    fNearestY = dy;
                }
            }
            fSum += std::min(fLeast, 2 * Worst);
            fWayX += fNearestX;
            fWayY += fNearestY;
        }
        const auto n = static_cast<double>(row.size());
        fMisfit = fSum / n;
        x += fWayX / n;
        y += fWayY / n;
    }
    return fMisfit;
}

/// Of a row that has enough places.
ArchFit FitArch(std::span<const RowPlace> row)
{
    RowPlace middle{};
    for (const RowPlace& place : row) {
        middle.x += place.x / static_cast<double>(row.size());
        middle.y += place.y / static_cast<double>(row.size());
    }

    constexpr int Steps = 24, Starts = 17;
    const std::vector<RowPlace> arch = MakeUsualArch();
    std::array<double, Steps> misfits;
    Utils::ForBlocks(Steps, 1, [&](size_t i, size_t) {
        const double c = std::cos(2 * Pi * i / Steps), s = std::sin(2 * Pi * i / Steps);
        std::vector<RowPlace> turned;
        for (const RowPlace& place : row) {
            const double x = place.x - middle.x, y = place.y - middle.y;
            turned.push_back({c * x - s * y, s * x + c * y, place.fBreadth});
        }
        misfits[i] = DBL_MAX;
        for (size_t k = 0; k < Starts; ++k)
            misfits[i] = std::min(misfits[i], MeasureMisfit(turned, arch, arch[k * arch.size() / Starts]));
    });
    // Each side counts by how likely it is, so several that fit alike take each other's weight.
    constexpr double FarWorse = 0.8;
    const double fLeast = std::ranges::min(misfits);
    double fSum = 0, x = 0, y = 0;
    for (int i = 0; i < Steps; ++i) {
        const double fWeight = std::exp((fLeast - misfits[i]) / FarWorse);
        fSum += fWeight;
        x -= fWeight * std::sin(2 * Pi * i / Steps);
        y -= fWeight * std::cos(2 * Pi * i / Steps);
    }
    return {{static_cast<float>(x / fSum), static_cast<float>(y / fSum), 0}, fLeast};
}

} // namespace

Math::Vector FindFront(std::span<const Point> cusps, std::span<const Point> surface)
{
    constexpr size_t MostPlaces = 50, FewestPlaces = 10;
    std::vector<RowPlace> row;
    for (size_t i = 0; i < cusps.size(); i += cusps.size() / MostPlaces + 1) {
        const double fBreadth = MeasureBreadth(cusps[i], cusps, surface);
        if (fBreadth != 0)
            row.push_back({cusps[i].x, cusps[i].y, fBreadth});
    }
    return row.size() < FewestPlaces ? Math::Vector() : FitArch(row).front;
}

ArchFit FindFrontOfRidge(std::span<const Point> crest)
{
    std::vector<RowPlace> row;
    for (const Point& p : crest)
        row.push_back({p.x, p.y, AnyBreadth});
    return row.empty() ? ArchFit() : FitArch(row);
}

} // namespace Kiru::Geometry

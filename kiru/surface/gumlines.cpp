#include "kiru/surface/gumlines.h"

#include "kiru/mesh/vertexcells.h"
#include "kiru/surface/crowns.h"

#include <algorithm>
#include <array>
#include <cfloat>
#include <cmath>
#include <optional>
#include <utility>

namespace Kiru::Geometry
{

namespace
{

using Math::Point;
using Math::Vector;

/// In millimetres from the front of an arch; none is longer.
constexpr int Longest = 70;

/// Below the tips of the teeth, for each millimetre of the arch. Less than 0 for none.
using Depths = std::array<float, Longest>;

constexpr Depths NoDepths = [] {
    Depths depths{};
    depths.fill(-1);
    return depths;
}();

/// Over the width of a tooth: a gum line is deeper in its middle than beside it.
Depths Smooth(const Depths& depths, int nLeast)
{
    constexpr int HalfATooth = 3;
    Depths smooth = NoDepths;
    for (int n = 0; n < Longest; ++n) {
        float fSum = 0;
        int nFound = 0;
        for (int i = std::max(0, n - HalfATooth); i <= std::min(Longest - 1, n + HalfATooth); ++i) {
            if (depths[i] >= 0) {
                fSum += depths[i];
                ++nFound;
            }
        }
        if (nFound >= nLeast)
            smooth[n] = fSum / static_cast<float>(nFound);
    }
    return smooth;
}

/// The outer sides of the teeth in one half of the arch, or the inner ones.
struct Sides {
    /// Where the scan ends beside them.
    Depths border = NoDepths;
    std::array<Point, Longest> ends;
    /// Where they end in the gum, as far as the scan shows that.
    Depths gumLine = NoDepths;
    /// The last of them.
    int nEnd = 0;
};

/// A jaw, seen from the other one.
class Arch
{
public:
    struct Seat {
        size_t nHalf;
        bool bOuter;
        int nAway;
        float fDepth;
    };

    Arch(std::span<const Cusp> cusps, const JawStance& stance)
        : cusps_(cusps), toRoots_(-stance.toCusps), tips_(GetLevelPlaces())
    {
        const Vector toBack = -Math::GetUnit(stance.toFront);
        toSide_ = toBack.Cross(toRoots_);
        const auto getExtent = [&](const Vector& way) {
            const auto [least, most] =
                std::ranges::minmax(cusps_, {}, [&](const Cusp& cusp) { return way.Dot(cusp.place); });
            return std::pair<double, double>(way.Dot(least.place), way.Dot(most.place));
        };
        const auto [fFront, fBack] = getExtent(toBack);
        const auto [fFrom, fTo] = getExtent(toSide_);
        fWidth_ = fTo - fFrom;
        front_ = Point() + toBack * fFront + toSide_ * ((fFrom + fTo) / 2);
        middle_ = front_ + toBack * ((fBack - fFront) / 2);
    }

    double GetWidth() const { return fWidth_; }
    bool IsUpwards(const Vector& way) const
    {
        constexpr double Upwards = 0.5;
        return -toRoots_.Dot(way) > Upwards * way.Length();
    }

    /// Nothing where there is no tooth.
    std::optional<Seat> Find(const Point& place) const
    {
        // In millimetres, to the tips on the same side of a tooth, and to all.
        constexpr double SameSide = 4, Tooth = 6;
        const Point level = GetLevel(place);
        double fDepth = -1;
        Vector outOfTooth;
        tips_.VisitWithin(level, Tooth, [&](uint32_t i, const Vector& way) {
            outOfTooth -= way;
            if (way.Length() < SameSide)
                fDepth = std::max<double>(fDepth, toRoots_.Dot(place - cusps_[i].place));
        });
        const int nAway = static_cast<int>(level.Distance(front_));
        if (fDepth < 0 || nAway >= Longest)
            return std::nullopt;
        return Seat{toSide_.Dot(level - front_) > 0, outOfTooth.Dot(level - middle_) > 0, nAway,
                    static_cast<float>(fDepth)};
    }

private:
    Point GetLevel(const Point& place) const { return place - toRoots_ * toRoots_.Dot(place); }
    std::vector<Point> GetLevelPlaces() const
    {
        std::vector<Point> places;
        for (const Cusp& cusp : cusps_)
            places.push_back(GetLevel(cusp.place));
        return places;
    }

    const std::span<const Cusp> cusps_;
    const Vector toRoots_;
    const Mesh::VertexCells tips_;
    Vector toSide_;
    double fWidth_ = 0;
    Point front_;
    Point middle_;
};

/// In each half the inner and the outer ones.
using Jaw = std::array<std::array<Sides, 2>, 2>;

Jaw FindSides(std::span<const Vertex> vertices, std::span<const Mesh::BorderLoop> borders,
              std::span<const ScanPlace> crowns, const Arch& arch)
{
    // In millimetres. With less gum beside it, a gum line isn't known for certain.
    constexpr float LeastGum = 3;
    constexpr int MostOfTooth = 4;
    Jaw jaw;
    for (const ScanPlace& crown : crowns) {
        if (const auto seat = arch.Find(crown.place)) {
            Sides& sides = jaw[seat->nHalf][seat->bOuter];
            sides.gumLine[seat->nAway] = std::max(sides.gumLine[seat->nAway], seat->fDepth);
            sides.nEnd = std::max(sides.nEnd, seat->nAway);
        }
    }
    for (const Mesh::BorderLoop& border : borders) {
        for (const Mesh::BorderEdge& edge : border) {
            const Point& from = vertices[edge.nFrom].ptPosition;
            const Vector along = vertices[edge.nTo].ptPosition - from,
                         inwards = vertices[edge.nOpposite].ptPosition - from;
            // Cheek that stands beside the teeth ends upwards.
            if (!arch.IsUpwards(along.Cross(inwards).Cross(along)))
                continue;
            if (const auto seat = arch.Find(from)) {
                Sides& sides = jaw[seat->nHalf][seat->bOuter];
                if (seat->fDepth > sides.border[seat->nAway]) {
                    sides.border[seat->nAway] = seat->fDepth;
                    sides.ends[seat->nAway] = from;
                }
            }
        }
    }
    for (auto& half : jaw) {
        for (Sides& sides : half) {
            const Depths border = Smooth(sides.border, 1);
            sides.gumLine = Smooth(sides.gumLine, MostOfTooth);
            for (int n = 0; n < Longest; ++n) {
                if (sides.border[n] >= 0)
                    sides.border[n] = border[n];
                if (border[n] >= 0 && border[n] < sides.gumLine[n] + LeastGum)
                    sides.gumLine[n] = -1;
            }
        }
    }
    return jaw;
}

/// How far below the tips of the teeth their outer sides end in the gum, in millimetres: of worn ones, and of
/// those that have kept their length.
struct UsualDepth {
    float fLeast;
    float fMost;
};
UsualDepth GetUsualDepth(int nAway)
{
    // In millimetres from the front of the arch.
    constexpr int LastFrontTooth = 20, LastPremolar = 28;
    return nAway < LastFrontTooth ? UsualDepth{7, 7.5f}
           : nAway < LastPremolar ? UsualDepth{6, 6.5f}
                                  : UsualDepth{5, 6};
}

} // namespace

std::vector<Point> FindUnseenSides(std::span<const Vertex> vertices,
                                   std::span<const Mesh::BorderLoop> borders,
                                   std::span<const ScanPlace> crowns, std::span<const Cusp> cusps,
                                   const JawStance& stance)
{
    // In square millimetres, and in millimetres: beside a shred of cheek the border rises higher, but not
    // far.
    constexpr float MostUnseen = 10, Highest = 2.4f;
    // In millimetres from the front. Few scans show more than a part of the eighth tooth, and behind the last
    // one the border leads across the row.
    constexpr int Middle = 3, SevenTeeth = 57, BehindRow = 4;
    // In millimetres. Where no side of the teeth shows any gum, it may have been trimmed off short ones.
    constexpr float Uneven = 0.5f, MostOfInnerSide = 5.5f, Trimmed = 1;
    // Teeth of children are as much smaller as their jaws.
    constexpr double NarrowestOfAdults = 52;
    const Arch arch(cusps, stance);
    const auto fSize = static_cast<float>(std::min(1.0, arch.GetWidth() / NarrowestOfAdults));
    const Jaw jaw = FindSides(vertices, borders, crowns, arch);
    const auto getGumLine = [&](size_t nHalf, bool bOuter, int n) {
        const UsualDepth usual = GetUsualDepth(n);
        if (const float fOpposite = jaw[1 - nHalf][bOuter].gumLine[n]; fOpposite >= 0)
            return std::min(fOpposite, bOuter ? usual.fMost : MostOfInnerSide) - Uneven;
        if (!bOuter)
            return 0.0f;
        return fSize * (jaw[nHalf][false].gumLine[n] >= 0 ? usual.fLeast : usual.fLeast - Trimmed);
    };
    std::vector<Point> places;
    for (const size_t nHalf : {0, 1}) {
        const int nEnd =
            std::min(SevenTeeth, std::max(jaw[nHalf][0].nEnd, jaw[nHalf][1].nEnd) - BehindRow + 1);
        float fMost = MostUnseen;
        std::optional<Point> worst;
        for (const bool bOuter : {false, true}) {
            const Sides& sides = jaw[nHalf][bOuter];
            float fUnseen = 0, fDeepest = 0;
            Point deepest;
            for (int n = Middle; n < nEnd; ++n) {
                const float fBelow = sides.border[n] < 0
                                         ? 0
                                         : std::min(Highest, getGumLine(nHalf, bOuter, n) - sides.border[n]);
                fUnseen += std::max(0.0f, fBelow);
                if (fBelow > fDeepest) {
                    fDeepest = fBelow;
                    deepest = sides.ends[n];
                }
            }
            if (fUnseen > fMost) {
                fMost = fUnseen;
                worst = deepest;
            }
        }
        if (worst)
            places.push_back(*worst);
    }
    return places;
}

} // namespace Kiru::Geometry

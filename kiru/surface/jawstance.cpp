#include "kiru/surface/jawstance.h"

#include "kiru/math/boundingbox.h"
#include "kiru/math/middle.h"
#include "kiru/surface/archfront.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/linearequations.h"
#include "kiru/surface/meshnormals.h"
#include "kiru/surface/meshparts.h"
#include "kiru/surface/ridgestance.h"
#include "kiru/surface/thinnestside.h"
#include "kiru/utils/disjointsets.h"

#include <algorithm>
#include <array>
#include <cfloat>
#include <cmath>
#include <numbers>
#include <numeric>
#include <utility>
#include <vector>

namespace Kiru::Geometry
{

namespace
{

using Math::Point;
using Math::Vector;

/// The biting plane.
struct Plane {
    /// How it rises along x and y.
    std::array<double, 2> slopes;
    /// In millimetres, the mean distance of the cusps from a line through the row, and that from its middle
    /// along this line.
    double fWidth;
    double fLength;
    std::array<double, 2> along;
};

/// Nothing for a straight row.
std::optional<Plane> FindPlane(std::span<const Point> cusps)
{
    std::array<std::array<double, 4>, 3> rows{};
    for (const Point& cusp : cusps) {
        const std::array<double, 4> row{cusp.x, cusp.y, 1, cusp.z};
        for (size_t i = 0; i < rows.size(); ++i) {
            for (size_t k = 0; k < row.size(); ++k)
                rows[i][k] += row[i] * row[k];
        }
    }
    const double n = rows[2][2];
    if (!(n > 0))
        return {};
    const double x = rows[0][2] / n, y = rows[1][2] / n;
    const double xx = rows[0][0] / n - x * x, xy = rows[0][1] / n - x * y, yy = rows[1][1] / n - y * y;
    const double fMean = (xx + yy) / 2, fOff = std::hypot((xx - yy) / 2, xy);
    const auto plane = Solve(rows);
    if (!plane || !(fMean > fOff))
        return {};
    const double fTurn = std::atan2(2 * xy, xx - yy) / 2;
    return Plane{{(*plane)[0], (*plane)[1]},
                 std::sqrt(fMean - fOff),
                 std::sqrt(fMean + fOff),
                 {std::cos(fTurn), std::sin(fTurn)}};
}

/// A jaw in a frame whose z leads to the cusps.
struct Layout {
    Vector x;
    Vector y;
    Vector z;
    /// The tips of the teeth.
    std::vector<Point> row;
    std::vector<Point> surface;
    std::optional<Plane> plane;
};

Layout LayDown(const SurfaceSamples& samples, std::vector<Cusp> cusps, const Vector& toCusps)
{
    Layout jaw{{}, {}, Math::GetUnit(toCusps), {}, {}, {}};
    jaw.x = Math::GetUnit(jaw.z.Cross(std::abs(jaw.z.x) < 0.7f ? Vector(1, 0, 0) : Vector(0, 1, 0)));
    jaw.y = jaw.z.Cross(jaw.x);
    const auto lay = [&](const Point& p) { return Point(jaw.x.Dot(p), jaw.y.Dot(p), jaw.z.Dot(p)); };
    for (Cusp& cusp : cusps)
        cusp.place = lay(cusp.place);
    for (const Cusp& cusp : FindBitingCusps(cusps, {0, 0, -1}))
        jaw.row.push_back(cusp.place);
    std::ranges::transform(samples.places, std::back_inserter(jaw.surface), lay);
    jaw.plane = FindPlane(jaw.row);
    return jaw;
}

/// What is certain to be teeth.
struct CuspSum {
    Vector outwards;
    Point middle;
    /// In square millimetres.
    float fArea = 0;

    /// Sloping sides of teeth and false cusps lie on all sides; what is sharp looks to the other jaw.
    bool HaveDirection() const
    {
        constexpr float LeastCommon = 0.2f;
        return outwards.Length() > LeastCommon * fArea;
    }
};

CuspSum SumCusps(std::span<const Cusp> cusps)
{
    CuspSum sum;
    for (const Cusp& cusp : cusps) {
        const float fArea = cusp.bCertain ? static_cast<float>(cusp.outwards.Length()) : 0;
        sum.outwards += cusp.bCertain ? cusp.outwards : Vector();
        sum.fArea += fArea;
        sum.middle += (cusp.place - sum.middle) * (fArea / std::max(sum.fArea, FLT_MIN));
    }
    return sum;
}

float GetArea(const SurfaceSamples& samples)
{
    return std::reduce(samples.areas.begin(), samples.areas.end());
}

/// Of what a scanner in the mouth would have seen: without the walls of plaster.
float GetAreaOfMouth(const Relief& relief)
{
    float fArea = 0;
    for (size_t i = 0; i < relief.bends.size(); ++i)
        fArea += relief.bends[i].bInWall ? 0 : relief.samples.areas[i];
    return fArea;
}

bool HasTeeth(const Relief& relief, const CuspSum& cusps)
{
    // In square millimetres. A single canine has more. A toothless ridge has folds as well, but on a large
    // scan.
    constexpr float LeastOfTeeth = 30, LeastShare = 0.02f;
    return cusps.fArea >= std::max(LeastOfTeeth, LeastShare * GetArea(relief.samples));
}

/// The way from which least of the crowns is hidden, told by their steep sides all around: they lean to it
/// from everywhere.
Vector FindOpenSide(const SurfaceSamples& samples, std::span<const Cusp> cusps, const Vector& toCusps)
{
    constexpr float Around = 5, Steep = 0.4f;
    constexpr int Passes = 30;
    std::vector<Cusp> certain;
    std::ranges::copy_if(cusps, std::back_inserter(certain), &Cusp::bCertain);
    const std::vector<uint8_t> isCrown = FindPlacesNear(samples.places, certain, Around);
    std::vector<std::pair<Vector, float>> crowns;
    for (size_t i = 0; i < isCrown.size(); ++i) {
        if (const float fArea = samples.areas[i]; isCrown[i] && fArea > 0)
            crowns.emplace_back(samples.normals[i] / fArea, fArea);
    }
    Vector side = Math::GetUnit(toCusps);
    for (int nPass = 0; nPass < Passes; ++nPass) {
        Vector sum;
        float fArea = FLT_MIN;
        for (const auto& [normal, fPart] : crowns) {
            if (const auto fLacking = Steep - static_cast<float>(normal.Dot(side)); fLacking > 0) {
                sum += normal * (fLacking * fPart);
                fArea += fPart;
            }
        }
        side = Math::GetUnit(side + sum / fArea);
    }
    return side;
}

/// How much the slope of a row of cusps says beside the surfaces of their teeth: the more, the farther it
/// spreads that way, in millimetres.
float GetShareOfPlane(double fSpread)
{
    constexpr double AsGoodAsSurfaces = 3;
    const double fSquare = fSpread * fSpread;
    return static_cast<float>(fSquare / (fSquare + AsGoodAsSurfaces * AsGoodAsSurfaces));
}

/// As one jaw does, whatever its posts and front teeth look to.
bool OpensToOneSide(const SurfaceSamples& samples)
{
    constexpr float LeastOfOneJaw = 0.25f;
    const Vector opening = std::accumulate(samples.normals.begin(), samples.normals.end(), Vector());
    return opening.Length() > LeastOfOneJaw * GetArea(samples);
}

/// As a camera at the cheek sees teeth that are closed: nothing looks to the tongue.
bool IsSeenFromCheek(const SurfaceSamples& samples)
{
    // Those of a few teeth that were seen from all around have half of it. A palate looks down.
    constexpr float LeastOfOneView = 0.65f, MostUpright = 0.5f;
    const Vector opening = std::accumulate(samples.normals.begin(), samples.normals.end(), Vector());
    return opening.Length() > LeastOfOneView * GetArea(samples) &&
           std::abs(opening.z) < MostUpright * opening.Length();
}

/// Upright to the layer in which all cusps lie, those of both jaws in their bite as well.
Vector FindSideOfBite(const Relief& relief, const Point& middle)
{
    std::vector<Point> places;
    for (const Cusp& cusp : relief.cusps) {
        if (cusp.bCertain)
            places.push_back(cusp.place);
    }
    return FindThinnestSide(places, middle);
}

Vector GetAcrossRow(const JawStance& stance)
{
    return Math::GetUnit(stance.toCusps.Cross(stance.alongRow));
}

/// Nothing where too few are left.
Vector FindCuspsOfSides(std::span<const Cusp> cusps, const JawStance& stance)
{
    // In millimetres.
    constexpr float BehindFront = 14, LeastLength = 6, LeastWidth = 12;
    const Vector toFront = Math::GetUnit(stance.toFront);
    float fFront = -FLT_MAX;
    for (const Cusp& cusp : FindBitingCusps(cusps, -stance.toCusps))
        fFront = std::max(fFront, static_cast<float>(toFront.Dot(cusp.place)));
    std::vector<Cusp> sides;
    std::ranges::copy_if(cusps, std::back_inserter(sides),
                         [&](const Cusp& cusp) { return toFront.Dot(cusp.place) < fFront - BehindFront; });
    const Vector right = toFront.Cross(stance.toCusps);
    std::vector<Point> row;
    for (const Cusp& cusp : FindBitingCusps(sides, -stance.toCusps))
        row.emplace_back(right.Dot(cusp.place), toFront.Dot(cusp.place), stance.toCusps.Dot(cusp.place));
    const std::optional<Plane> plane = FindPlane(row);
    if (!plane || plane->fWidth < LeastLength || plane->fLength < LeastWidth)
        return {};
    return Math::GetUnit(stance.toCusps - right * static_cast<float>(plane->slopes[0]) -
                         toFront * static_cast<float>(plane->slopes[1]));
}

/// The hollow of a tooth is as deep as its crown, to the cheek and to the tongue. The grooves beside a
/// toothless ridge are open on one side.
bool AreDeepAsCrowns(const Relief& hollows, const JawStance& stance)
{
    // In millimetres.
    constexpr float Crown = 4.5f, Nearest = 2, Farthest = 12, Aside = 2;
    std::vector<float> depths;
    for (const Cusp& cusp : hollows.cusps) {
        if (!cusp.bCertain)
            continue;
        const Vector alongRow = Math::GetUnit(stance.toCusps.Cross(cusp.place - stance.middle));
        const Vector toCheek = alongRow.Cross(stance.toCusps);
        std::array<float, 2> sides{};
        for (const Point& p : hollows.samples.places) {
            const Vector way = p - cusp.place;
            const double fOut = way.Dot(toCheek);
            if (std::abs(fOut) > Nearest && std::abs(fOut) < Farthest && std::abs(way.Dot(alongRow)) < Aside)
                sides[fOut > 0] = std::max(sides[fOut > 0], -static_cast<float>(way.Dot(stance.toCusps)));
        }
        depths.push_back(std::ranges::min(sides));
    }
    const auto usual = depths.begin() + std::ssize(depths) * 3 / 4;
    std::ranges::nth_element(depths, usual);
    return usual != depths.end() && *usual > Crown;
}

std::optional<JawStance> MakeStance(const Relief& relief)
{
    constexpr float LeastOfTeeth = 0.5f;
    std::vector<Cusp> ofTeeth = DropPosts(relief.cusps);
    CuspSum sum = SumCusps(ofTeeth);
    if (const CuspSum all = SumCusps(relief.cusps); sum.fArea < LeastOfTeeth * all.fArea) {
        // A toothless jaw has nothing else to tell how it stands.
        ofTeeth = relief.cusps;
        sum = all;
    }
    if (!sum.HaveDirection() || !HasTeeth(relief, sum))
        return {};
    const SurfaceSamples& samples = relief.samples;
    const std::vector<Cusp> cusps = DropOtherJaw(ofTeeth, sum.outwards);
    // In degrees.
    constexpr float OfSurfaces = 50, OfPlane = 3;
    const Layout jaw = LayDown(samples, cusps, FindOpenSide(samples, cusps, sum.outwards));
    JawStance stance{jaw.z, OfSurfaces, {}, 0, sum.middle};
    constexpr float OfPartAlone = 0.08f;
    stance.bMostlyTeeth = sum.fArea > OfPartAlone * GetAreaOfMouth(relief);
    Vector across;
    float fLean = 0;
    if (jaw.plane) {
        const auto inSpace = [&](const std::array<double, 2>& level) {
            return jaw.x * static_cast<float>(level[0]) + jaw.y * static_cast<float>(level[1]);
        };
        stance.alongRow = inSpace(jaw.plane->along);
        across = jaw.z.Cross(stance.alongRow);
        const float fAlong = GetShareOfPlane(jaw.plane->fLength),
                    fAcross = GetShareOfPlane(jaw.plane->fWidth);
        stance.fRowUncertainty = std::lerp(OfSurfaces, OfPlane, fAlong);
        stance.fUncertainty = std::lerp(OfSurfaces, OfPlane, fAcross);
        const Vector slope = inSpace(jaw.plane->slopes);
        stance.toCusps = Math::GetUnit(
            jaw.z - stance.alongRow * (fAlong * static_cast<float>(slope.Dot(stance.alongRow))) -
            across * (fAcross * static_cast<float>(slope.Dot(across))));
        // Only the plane knows how far front teeth lean forward. Usually it is by 24 degrees.
        constexpr float LeanOfFront = 0.45f;
        fLean = LeanOfFront * (1 - fAcross);
    }
    const Layout level = LayDown(samples, cusps, stance.toCusps);
    const Vector front = FindFront(level.row, level.surface);
    const Vector toFront = level.x * front.x + level.y * front.y;
    stance.toCusps =
        Math::GetUnit(stance.toCusps - across * (fLean * static_cast<float>(toFront.Dot(across))));
    stance.toFront = toFront - stance.toCusps * stance.toCusps.Dot(toFront);
    if (jaw.plane) {
        const auto getAside = [&](const Vector& way) {
            return static_cast<float>(way.Dot(GetAcrossRow(stance)) / way.Dot(stance.toCusps));
        };
        stance.fCrownsAside = getAside(jaw.z);
        // That of a few front teeth is too narrow to tell.
        const float fTold = std::min(1.0f, 2 * GetShareOfPlane(jaw.plane->fWidth));
        stance.fRowAside = fTold * getAside(jaw.z - jaw.x * static_cast<float>(jaw.plane->slopes[0]) -
                                            jaw.y * static_cast<float>(jaw.plane->slopes[1]));
    }
    constexpr float LeastOfFront = 7, MostOfFront = 36, OfGuess = 350;
    stance.fFrontUncertainty =
        std::clamp(OfGuess * (1 - static_cast<float>(stance.toFront.Length())), LeastOfFront, MostOfFront);
    if (stance.IsOfWholeArch() && stance.IsFrontCertain())
        stance.toCuspsOfSides = FindCuspsOfSides(cusps, stance);
    return stance;
}

} // namespace

const std::optional<JawStance>& FindStance(const Relief& relief)
{
    return relief.stance.Get([&] { return MakeStance(relief); });
}

std::optional<JawStance> FindStance(const Relief& relief, bool bUpper)
{
    std::optional<JawStance> stance = FindStance(relief);
    if (!stance || !stance->IsOfPartAlone() || stance->fRowUncertainty == 0)
        return stance;
    // Upper side teeth lean to the cheek, but their cusps lie level. Lower ones stand upright, and their
    // cusps rise to the cheek; only front teeth lean.
    const Vector across = GetAcrossRow(*stance);
    const auto fForward = static_cast<float>(Math::GetUnit(stance->toFront).Dot(across));
    const float fAside = bUpper ? stance->fRowAside : stance->fCrownsAside * (1 - fForward * fForward);
    stance->toCusps = Math::GetUnit(stance->toCusps + across * fAside);
    stance->toFront -= stance->toCusps * stance->toCusps.Dot(stance->toFront);
    return stance;
}

Vector FindWayToRoots(const Relief& relief, bool bUpper)
{
    const std::optional<JawStance>& stance = FindStance(relief);
    if (stance && stance->IsOfWholeArch())
        return -stance->toCusps;
    if (stance && !stance->IsOfPartAlone() && HasWholeRidge(relief))
        return -FindStanceOfRidge(relief, bUpper)->toCusps;
    return GetWayToRoots(bUpper);
}

bool HoldsBothJaws(const Relief& relief)
{
    if (IsSeenFromCheek(relief.samples) && !FindStanceOfRidge(relief))
        return true;
    const CuspSum cusps = SumCusps(relief.cusps);
    if (!HasTeeth(relief, cusps) || OpensToOneSide(relief.samples))
        return false;
    // Teeth look to both sides, as the hooks of braces may, and there is gum on both.
    constexpr double AlongAxis = 0.7, LeastOfTeeth = 0.04, BesideTeeth = 5, LeastOfGum = 0.1;
    const Vector axis = FindSideOfBite(relief, cusps.middle);
    // A few front teeth lie in an upright layer.
    if (cusps.HaveDirection() && std::abs(cusps.outwards.Dot(axis)) < AlongAxis * cusps.outwards.Length())
        return false;
    std::array<double, 2> teeth{}, heights{}, gum{};
    for (const Cusp& cusp : relief.cusps) {
        const double fArea = cusp.outwards.Length(), fAlong = cusp.outwards.Dot(axis);
        if (cusp.bCertain && std::abs(fAlong) > AlongAxis * fArea) {
            teeth[fAlong > 0] += fArea;
            heights[fAlong > 0] += fArea * (cusp.place - cusps.middle).Dot(axis);
        }
    }
    for (const Point& place : relief.samples.places) {
        const double fHeight = (place - cusps.middle).Dot(axis);
        gum[fHeight > 0] += std::abs(fHeight) > BesideTeeth;
    }
    // They look at each other. The corners of a base or a name tag look away from the teeth.
    constexpr double DeepestBite = 6;
    return std::ranges::min(teeth) > LeastOfTeeth * cusps.fArea &&
           heights[1] / teeth[1] - heights[0] / teeth[0] < DeepestBite &&
           std::ranges::min(gum) > LeastOfGum * static_cast<double>(relief.samples.places.size());
}

bool HoldsTwoJaws(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    // Of the larger one, and in millimetres.
    constexpr double LeastShare = 0.3;
    constexpr float LeastApart = 2;
    const std::vector<uint32_t> parts = NumberParts(faces, static_cast<uint32_t>(vertices.size()));
    if (IsOnePart(parts))
        return false;
    const std::vector<PartSize> sizes = MeasureParts(vertices, faces, parts);
    const double fLeast = LeastShare * std::ranges::max(sizes, {}, &PartSize::fArea).fArea;
    std::vector<Math::BoundingBox> rows;
    for (uint32_t nPart = 0; nPart < sizes.size(); ++nPart) {
        if (sizes[nPart].fArea < fLeast)
            continue;
        std::vector<Face> part;
        for (size_t f = 0; f < faces.size(); ++f) {
            if (parts[f] == nPart)
                part.push_back(faces[f]);
        }
        const Relief relief = FindRelief(vertices, part);
        const std::optional<JawStance>& stance = FindStance(relief);
        if (!stance || !stance->IsOfWholeArch() || !stance->IsFrontCertain())
            continue;
        const std::vector<Cusp> row = FindBitingCusps(relief.cusps, -stance->toCusps);
        if (row.empty())
            continue;
        Math::BoundingBox& box = rows.emplace_back();
        box.Set(row.front().place);
        for (const Cusp& cusp : row)
            box.Extend(cusp.place);
    }
    const auto areApart = [](const Math::BoundingBox& a, const Math::BoundingBox& b) {
        const Vector gap(std::max(a.ptMin.x - b.ptMax.x, b.ptMin.x - a.ptMax.x),
                         std::max(a.ptMin.y - b.ptMax.y, b.ptMin.y - a.ptMax.y),
                         std::max(a.ptMin.z - b.ptMax.z, b.ptMin.z - a.ptMax.z));
        return std::max({gap.x, gap.y, gap.z}) > LeastApart;
    };
    return std::ranges::any_of(rows, [&](const auto& row) { return areApart(row, rows[0]); });
}

bool HasRoots(const Relief& relief)
{
    const CuspSum cusps = SumCusps(relief.cusps);
    const SurfaceSamples& samples = relief.samples;
    if (!HasTeeth(relief, cusps) || OpensToOneSide(samples))
        return false;
    const Vector axis = FindSideOfBite(relief, cusps.middle);
    const Vector toRoots = axis.Dot(cusps.outwards) < 0 ? axis : -axis;
    constexpr double AlongAxis = 0.7;
    std::vector<float> crowns;
    for (const Cusp& cusp : relief.cusps) {
        if (cusp.bCertain && cusp.outwards.Dot(toRoots) < -AlongAxis * cusp.outwards.Length())
            crowns.push_back(toRoots.Dot(cusp.place));
    }
    if (crowns.empty())
        return false;
    const float fMiddle = Math::TakeMiddle(crowns);
    // In millimetres from the cusps, beyond any gum line.
    constexpr float Deep = 13;
    constexpr float LookingAway = 0.6f;
    Vector outwards;
    std::vector<Point> tips;
    std::vector<float> areas;
    for (size_t i = 0; i < samples.places.size(); ++i) {
        if (toRoots.Dot(samples.places[i]) > fMiddle + Deep &&
            toRoots.Dot(samples.normals[i]) > LookingAway * samples.areas[i]) {
            tips.push_back(samples.places[i]);
            areas.push_back(samples.areas[i]);
            outwards += samples.normals[i];
        }
    }
    // The floor of a model is large, or flat: of a low one only a part lies as deep.
    constexpr float Least = 0.002f, Most = 0.08f, Flat = 0.97f;
    const float fTips = std::reduce(areas.begin(), areas.end());
    if (outwards.Length() > Flat * fTips)
        return false;
    const float fShare = fTips / GetArea(samples);
    if (fShare < Least || fShare > Most)
        return false;
    // Each tooth has its own. Gum that looks down, as that beside the tongue, hangs together.
    constexpr float Together = 2, MostOfOne = 0.33f;
    const Mesh::VertexCells cells(tips, Together);
    Utils::DisjointSets sets(tips.size());
    for (uint32_t i = 0; i < tips.size(); ++i)
        cells.VisitWithin(tips[i], Together, [&](uint32_t k, const Vector&) { sets.Join(i, k); });
    std::vector<float> sizes(tips.size());
    for (uint32_t i = 0; i < tips.size(); ++i)
        sizes[sets.Find(i)] += areas[i];
    return std::ranges::max(sizes) < MostOfOne * fTips;
}

bool HasHollowTeeth(std::span<const Vertex> vertices, std::span<const Face> faces, const Vector& toCusps)
{
    constexpr double Level = 0.2;
    std::vector<Face> seen, turned, beyond;
    for (const Face& face : faces) {
        const Vector outwards = GetOutwards(vertices, face);
        const double fSeen = outwards.Dot(toCusps) / outwards.Length();
        if (fSeen < -Level)
            beyond.push_back(face);
        if (!(fSeen >= Level))
            continue;
        seen.push_back(face);
        Face& hollow = turned.emplace_back(face);
        std::swap(hollow.nVertices[1], hollow.nVertices[2]);
    }
    const auto sumCusps = [vertices](std::span<const Face> some) {
        return SumCusps(FindRelief(vertices, some).cusps).fArea;
    };
    // What else is sharp, as the end of a toothless jaw, stands in no arch. The cavity of a model has the
    // shapes of the teeth that stand beyond it.
    constexpr double OnArch = 0.5;
    const Relief hollows = FindRelief(vertices, turned);
    const std::optional<JawStance>& stance = FindStance(hollows);
    return stance && (stance->toFront.Length() > OnArch || stance->bMostlyTeeth) &&
           SumCusps(hollows.cusps).fArea > std::max(sumCusps(seen), sumCusps(beyond)) &&
           (stance->bMostlyTeeth || AreDeepAsCrowns(hollows, *stance));
}

} // namespace Kiru::Geometry

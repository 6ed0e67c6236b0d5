#include "kiru/surface/drawnbase.h"

#include "kiru/surface/linearequations.h"
#include "kiru/surface/meshnormals.h"
#include "kiru/surface/meshparts.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/utils/collectinblocks.h"

#include <algorithm>
#include <array>
#include <cfloat>
#include <cmath>
#include <numbers>
#include <numeric>
#include <optional>
#include <utility>

namespace Kiru::Geometry
{

namespace
{

using Math::Vector;

/// Of a sine, what the numbers of a file round off.
constexpr double Parallel = 0.004;

constexpr size_t BlockSize = 16384;

/// That most of the surface looks to exactly, whatever else the model has.
Vector FindWayOfLargestPlane(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    constexpr int Coarse = 50, Ways = 2 * Coarse + 1;
    struct Look {
        size_t nPlane;
        Vector outwards;
    };
    const auto looks =
        Utils::CollectInBlocks<Look>(faces.size(), BlockSize, [&](size_t begin, size_t end, auto& found) {
            for (const Face& face : faces.subspan(begin, end - begin)) {
                const Vector outwards = GetOutwards(vertices, face);
                const Vector way = Math::GetUnit(outwards) * static_cast<float>(Coarse);
                size_t nPlane = 0;
                for (const float f : {way.x, way.y, way.z})
                    nPlane = nPlane * Ways + std::lround(f) + Coarse;
                if (way.Dot(way) > 0)
                    found.push_back({nPlane, outwards});
            }
        });
    std::vector<Vector> planes(static_cast<size_t>(Ways) * Ways * Ways);
    for (const auto& [nPlane, outwards] : looks)
        planes[nPlane] += outwards;
    return Math::GetUnit(
        *std::ranges::max_element(planes, {}, [](const Vector& sum) { return sum.Dot(sum); }));
}

/// The same way as exactly as the walls run.
Vector FollowWalls(std::span<const Vertex> vertices, std::span<const Face> faces, Vector way,
                   const std::array<double, 2>& inclined)
{
    for (const double fParallel : inclined) {
        std::array<std::array<double, 4>, 3> rows{};
        double fArea = 0;
        const auto walls = Utils::CollectInBlocks<Vector>(
            faces.size(), BlockSize, [&](size_t begin, size_t end, std::vector<Vector>& found) {
                for (const Face& face : faces.subspan(begin, end - begin)) {
                    const Vector outwards = GetOutwards(vertices, face);
                    const double fLength = outwards.Length();
                    if (fLength > 0 && std::abs(way.Dot(outwards)) <= fParallel * fLength)
                        found.push_back(outwards);
                }
            });
        for (const Vector& outwards : walls) {
            const double fLength = outwards.Length();
            fArea += fLength;
            const std::array<double, 3> normal{outwards.x, outwards.y, outwards.z};
            for (size_t i = 0; i < rows.size(); ++i) {
                for (size_t k = 0; k < rows.size(); ++k)
                    rows[i][k] += normal[i] * normal[k] / fLength;
            }
        }
        // What the walls don't look to is what this makes longest.
        constexpr double Little = 1e-6;
        for (size_t i = 0; i < rows.size(); ++i)
            rows[i][i] += Little * fArea;
        rows[0][3] = way.x * Little * fArea;
        rows[1][3] = way.y * Little * fArea;
        rows[2][3] = way.z * Little * fArea;
        if (const auto next = Solve(rows))
            way = Math::GetUnit(Vector(static_cast<float>((*next)[0]), static_cast<float>((*next)[1]),
                                       static_cast<float>((*next)[2])));
    }
    return way;
}

/// How far from the teeth a face begins and ends, along the way to the floor.
struct Span {
    // In millimetres.
    static constexpr float Flat = 0.02f;

    bool IsLevel() const { return fLast - fFirst <= Flat; }

    float fFirst;
    float fLast;
};

/// In millimetres. Plaster may be as level beside the gum, but is higher.
constexpr float HighestLedge = 8.5f;

/// A floor under nearly all of a model, and a ledge that is as level. No scan has as much in one level.
struct Ledge {
    Span GetSpan(const Face& face) const
    {
        const auto& [a, b, c] = face.nVertices;
        const auto [fFirst, fLast] = std::minmax({depths[a], depths[b], depths[c]});
        return {fFirst, fLast};
    }

    Vector toFloor;
    /// Of each vertex.
    std::vector<float> depths;
    /// Feet go deeper.
    float fFloor = 0;
    float fLedge = 0;
    double fArea = 0;
};

/// As most of what looks away from the teeth lies there, it is in the middle.
float FindDepthOfFloor(std::span<const Vertex> vertices, std::span<const Face> faces, const Ledge& ledge)
{
    std::vector<std::pair<float, double>> level;
    double fArea = 0;
    for (const Face& face : faces) {
        const Span span = ledge.GetSpan(face);
        const double fWay = ledge.toFloor.Dot(GetOutwards(vertices, face));
        if (fWay > 0 && span.IsLevel()) {
            level.emplace_back(span.fLast, fWay);
            fArea += fWay;
        }
    }
    std::ranges::sort(level);
    double fAbove = 0;
    for (const auto& [fDepth, fWay] : level) {
        fAbove += fWay;
        if (fAbove >= fArea / 2)
            return fDepth;
    }
    return 0;
}

std::optional<Ledge> FindLedge(std::span<const Vertex> vertices, std::span<const Face> faces,
                               const Vector& toFloor)
{
    // In millimetres and square ones.
    constexpr float Layer = 0.1f;
    constexpr double LeastLedge = 60, LeastFloor = 300;
    // No jaw is as high.
    constexpr float Highest = 200;
    // Of what looks to the floor.
    constexpr double LeastStanding = 0.6;
    constexpr double NearlyParallel = 0.9998;
    Ledge found{toFloor, std::vector<float>(vertices.size())};
    Vector sum;
    for (const Face& face : faces) {
        const Vector outwards = GetOutwards(vertices, face);
        if (found.toFloor.Dot(outwards) > NearlyParallel * outwards.Length())
            sum += outwards;
    }
    found.toFloor = Math::GetUnit(sum);
    std::ranges::transform(vertices, found.depths.begin(), [&](const Vertex& vertex) {
        return static_cast<float>(found.toFloor.Dot(vertex.ptPosition));
    });
    found.fFloor = FindDepthOfFloor(vertices, faces, found);

    double fStanding = 0, fAway = 0;
    struct Level {
        double fArea = 0, fDepths = 0;
    };
    std::vector<Level> levels(static_cast<size_t>(Highest / Layer) + 2);
    for (const Face& face : faces) {
        const Span span = found.GetSpan(face);
        const double fWay = found.toFloor.Dot(GetOutwards(vertices, face));
        const float fHeight = found.fFloor - span.fFirst;
        fAway += std::max(fWay, 0.0);
        if (!span.IsLevel() || !(fHeight > -Layer && fHeight < Highest))
            continue;
        if (fWay > 0) {
            fStanding += fHeight < Layer ? fWay : 0;
            continue;
        }
        // It may lie between two of them.
        const auto nLevel = static_cast<size_t>(std::max(fHeight, 0.0f) / Layer);
        for (size_t i = nLevel; i < nLevel + 2; ++i) {
            levels[i].fArea -= fWay;
            levels[i].fDepths -= fWay * span.fFirst;
        }
    }
    auto last = std::find_if(levels.rbegin(), levels.rend(),
                             [](const Level& level) { return level.fArea > LeastLedge; });
    if (fStanding < std::max(LeastStanding * fAway, LeastFloor) || last == levels.rend())
        return {};
    // Of the two that it lies in, one has all of it.
    if (std::next(last) != levels.rend() && std::next(last)->fArea > last->fArea)
        ++last;
    found.fLedge = static_cast<float>(last->fDepths / last->fArea);
    found.fArea = last->fArea;
    return found.fFloor - found.fLedge < HighestLedge ? std::optional(std::move(found)) : std::nullopt;
}

/// A deep palate that is open at the back meets the wall there, but looks to the teeth. So does the edge of
/// the ledge, which isn't as high.
void LeavePalate(std::span<const Vertex> vertices, std::span<const Face> faces, const Ledge& ledge,
                 std::vector<uint8_t>& inBase)
{
    // In millimetres and square ones.
    constexpr float HighestEdge = 3;
    constexpr double LeastPalate = 20;
    constexpr double LeastSine = 0.05;
    std::vector<uint32_t> numbers;
    std::vector<Face> towardsTeeth;
    for (uint32_t f = 0; f < faces.size(); ++f) {
        const Vector outwards = GetOutwards(vertices, faces[f]);
        if (inBase[f] && ledge.toFloor.Dot(outwards) < -LeastSine * outwards.Length() &&
            !ledge.GetSpan(faces[f]).IsLevel()) {
            numbers.push_back(f);
            towardsTeeth.push_back(faces[f]);
        }
    }
    const std::vector<uint32_t> parts = NumberParts(towardsTeeth, static_cast<uint32_t>(vertices.size()));
    std::vector<double> deep(parts.size());
    for (size_t i = 0; i < parts.size(); ++i) {
        const float fLast = ledge.GetSpan(towardsTeeth[i]).fLast;
        if (fLast > ledge.fLedge + HighestEdge && fLast < ledge.fFloor - Span::Flat)
            deep[parts[i]] += GetOutwards(vertices, towardsTeeth[i]).Length();
    }
    for (size_t i = 0; i < parts.size(); ++i)
        inBase[numbers[i]] = deep[parts[i]] < LeastPalate;
}

/// Those for magnets or pins hang by the floor alone. So does the cavity of a hollow model with drains, which
/// is higher.
std::vector<uint8_t> FindHolesInFloor(std::span<const Vertex> vertices, std::span<const Face> faces,
                                      const Ledge& ledge)
{
    std::vector<uint32_t> numbers;
    std::vector<Face> above;
    for (uint32_t f = 0; f < faces.size(); ++f) {
        auto corners = faces[f].nVertices;
        const uint32_t nFirst =
            *std::ranges::min_element(corners, {}, [&](uint32_t v) { return ledge.depths[v]; });
        if (ledge.depths[nFirst] > ledge.fFloor - Span::Flat)
            continue;
        // At the floor, they may touch the walls.
        for (uint32_t& v : corners)
            v = ledge.depths[v] > ledge.fFloor - Span::Flat ? nFirst : v;
        numbers.push_back(f);
        above.emplace_back().nVertices = corners;
    }
    const std::vector<uint32_t> parts = NumberParts(above, static_cast<uint32_t>(vertices.size()));
    std::vector<float> first(parts.size(), FLT_MAX), last(parts.size(), -FLT_MAX);
    for (size_t i = 0; i < parts.size(); ++i) {
        const Span span = ledge.GetSpan(faces[numbers[i]]);
        first[parts[i]] = std::min(first[parts[i]], span.fFirst);
        last[parts[i]] = std::max(last[parts[i]], span.fLast);
    }
    std::vector<uint8_t> found(faces.size());
    for (size_t i = 0; i < parts.size(); ++i)
        found[numbers[i]] =
            first[parts[i]] > ledge.fFloor - HighestLedge && last[parts[i]] > ledge.fFloor - Span::Flat;
    return found;
}

/// How much of an outline there is, and how much of that runs along upright faces.
struct Outline {
    double fAround = 0;
    double fUpright = 0;
};

/// The floor and all that rises from it to the level of the ledge, whatever its edges are like. The ledge
/// itself stays, as a palate may go on in the same plane.
DrawnBase FindBelowLedge(std::span<const Vertex> vertices, std::span<const Face> faces, const Vector& toFloor)
{
    // Of the outline between ledge and floor. Gum may be as upright.
    constexpr double AllAround = 0.85, MostInclined = 0.05;
    // In millimetres.
    constexpr double WidestLedge = 4;
    const std::optional<Ledge> ledge = FindLedge(vertices, faces, toFloor);
    if (!ledge)
        return {};
    std::vector<uint32_t> numbers;
    std::vector<Face> below;
    for (uint32_t f = 0; f < faces.size(); ++f) {
        const Span span = ledge->GetSpan(faces[f]);
        const bool bOfLedge = span.IsLevel() && span.fLast < ledge->fLedge + 5 * Span::Flat;
        if (span.fFirst > ledge->fLedge - Span::Flat && !bOfLedge) {
            numbers.push_back(f);
            below.push_back(faces[f]);
        }
    }
    const std::vector<uint32_t> parts = NumberParts(below, static_cast<uint32_t>(vertices.size()));
    std::vector<uint8_t> isBase(below.size());
    for (size_t i = 0; i < below.size(); ++i)
        isBase[parts[i]] |= ledge->GetSpan(below[i]).fLast > ledge->fFloor - Span::Flat;
    std::vector<uint8_t> found = FindHolesInFloor(vertices, faces, *ledge);
    // Grooves and rounded edges aren't as high as all of the wall.
    std::array<Outline, 8> outlines;
    const auto getHeight = [&](size_t nLevel) {
        return std::lerp(ledge->fFloor, ledge->fLedge, (static_cast<float>(nLevel) + 0.5f) / outlines.size());
    };
    for (size_t i = 0; i < below.size(); ++i) {
        const bool bHole = std::exchange(found[numbers[i]], isBase[parts[i]]);
        const Span span = ledge->GetSpan(below[i]);
        if (bHole || !isBase[parts[i]] || span.IsLevel())
            continue;
        const Vector outwards = GetOutwards(vertices, below[i]);
        const double fLength = outwards.Length() / (span.fLast - span.fFirst);
        const bool bUpright = std::abs(ledge->toFloor.Dot(outwards)) < MostInclined * outwards.Length();
        for (size_t nLevel = 0; nLevel < outlines.size(); ++nLevel) {
            if (span.fFirst > getHeight(nLevel) || span.fLast < getHeight(nLevel))
                continue;
            outlines[nLevel].fAround += fLength;
            outlines[nLevel].fUpright += bUpright ? fLength : 0;
        }
    }
    const Outline& straightest = *std::ranges::max_element(outlines, {}, [](const Outline& outline) {
        return outline.fUpright / std::max(outline.fAround, 1.0);
    });
    if (!(straightest.fUpright > AllAround * straightest.fAround))
        return {};
    // The plate of an articulator is wider, and there is plaster on it.
    if (ledge->fArea > WidestLedge * straightest.fAround)
        return {{}, false, ledge->toFloor};
    LeavePalate(vertices, faces, *ledge, found);
    return {std::move(found), true, ledge->toFloor};
}

/// Of these normals, how many are square to a way, without the two planes that have most of them: a floor and
/// one of the walls are parallel to something as well, but alone.
std::ptrdiff_t CountWalls(std::span<const Vector> normals, const Vector& way, const Vector& across)
{
    constexpr int Planes = 36;
    std::array<std::ptrdiff_t, Planes> planes{};
    const Vector aside = way.Cross(across);
    for (const Vector& normal : normals) {
        if (std::abs(way.Dot(normal)) >= Parallel)
            continue;
        const double fTurn = std::atan2(aside.Dot(normal), across.Dot(normal)) / std::numbers::pi;
        ++planes[static_cast<int>(std::lround((fTurn + 1) * Planes)) % Planes];
    }
    std::ranges::sort(planes);
    return std::accumulate(planes.begin(), planes.end() - 2, std::ptrdiff_t{0});
}

/// That most of the surface is exactly parallel to, as the walls of a drawn base are, whatever its floor is
/// like. Zero where too little is.
Vector FindWayOfWalls(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    constexpr size_t Tried = 80, Counted = 1500;
    constexpr double LeastAngle = 0.3, LeastShare = 0.03;
    double fArea = 0;
    for (const Face& face : faces)
        fArea += GetOutwards(vertices, face).Length();
    // Evenly spread over the surface.
    const auto pick = [&](size_t nCount) {
        std::vector<Vector> normals;
        const double fStep = fArea / static_cast<double>(nCount);
        double fSum = fStep / 2;
        for (const Face& face : faces) {
            const Vector outwards = GetOutwards(vertices, face);
            for (fSum += outwards.Length(); fSum > fStep; fSum -= fStep)
                normals.push_back(Math::GetUnit(outwards));
        }
        return normals;
    };
    const std::vector<Vector> tried = pick(Tried), counted = pick(Counted);
    Vector found;
    std::ptrdiff_t nMost = std::lround(LeastShare * Counted);
    for (size_t i = 0; i < tried.size(); ++i) {
        for (size_t k = 0; k < i; ++k) {
            const Vector cross = tried[i].Cross(tried[k]);
            if (cross.Length() < LeastAngle)
                continue;
            const Vector way = Math::GetUnit(cross);
            const auto isSquare = [&](const Vector& normal) { return std::abs(way.Dot(normal)) < Parallel; };
            if (std::ranges::count_if(counted, isSquare) <= nMost)
                continue;
            if (const std::ptrdiff_t nWalls = CountWalls(counted, way, tried[i]); nWalls > nMost) {
                nMost = nWalls;
                found = way;
            }
        }
    }
    return found;
}

bool IsWall(const Vector& outwards, const Vector& toFloor)
{
    return std::abs(toFloor.Dot(outwards)) <= Parallel * outwards.Length();
}

/// The faces that reach beyond a level and hang together there with the longest outline of the model. Empty
/// unless that runs along walls nearly all around.
std::vector<uint8_t> FindBeyond(std::span<const Vertex> vertices, std::span<const Face> faces,
                                const Vector& toFloor, std::span<const float> depths, float fLevel)
{
    // In millimetres.
    constexpr double Shortest = 100;
    // Those of smooth plaster are as upright along up to 0.92 of it.
    constexpr double AllAround = 0.98;
    std::vector<uint32_t> numbers;
    std::vector<Face> beyond;
    for (uint32_t f = 0; f < faces.size(); ++f) {
        auto corners = faces[f].nVertices;
        const uint32_t nDeepest =
            *std::ranges::max_element(corners, {}, [&](uint32_t v) { return depths[v]; });
        if (depths[nDeepest] <= fLevel)
            continue;
        // What meets on this side is parted, as the palate is from the walls.
        std::ranges::replace_if(
            corners, [&](uint32_t v) { return depths[v] <= fLevel; }, nDeepest);
        numbers.push_back(f);
        beyond.emplace_back().nVertices = corners;
    }
    const std::vector<uint32_t> parts = NumberParts(beyond, static_cast<uint32_t>(vertices.size()));
    std::vector<Outline> outlines(parts.size());
    for (size_t i = 0; i < parts.size(); ++i) {
        const auto& corners = faces[numbers[i]].nVertices;
        std::array<Math::Point, 2> ends;
        size_t nEnds = 0;
        for (int k = 0; k < 3; ++k) {
            const uint32_t a = corners[k], b = corners[(k + 1) % 3];
            const Math::Point &from = vertices[a].ptPosition, &to = vertices[b].ptPosition;
            if ((depths[a] > fLevel) != (depths[b] > fLevel))
                ends[nEnds++] = from + (to - from) * ((fLevel - depths[a]) / (depths[b] - depths[a]));
        }
        if (nEnds < ends.size())
            continue;
        const double fLength = ends[0].Distance(ends[1]);
        outlines[parts[i]].fAround += fLength;
        if (IsWall(GetOutwards(vertices, faces[numbers[i]]), toFloor))
            outlines[parts[i]].fUpright += fLength;
    }
    const auto longest = std::ranges::max_element(outlines, {}, &Outline::fAround);
    if (longest == outlines.end() || longest->fAround < Shortest ||
        longest->fUpright < AllAround * longest->fAround)
        return {};
    std::vector<uint8_t> found(faces.size());
    for (size_t i = 0; i < parts.size(); ++i)
        found[numbers[i]] = parts[i] == longest - outlines.begin();
    return found;
}

/// What lies between the walls alone, as the top of a socle does.
void TakeSteps(std::span<const Vertex> vertices, std::span<const Face> faces, std::vector<uint8_t>& inBase)
{
    std::vector<uint8_t> atBase(vertices.size());
    std::vector<uint32_t> numbers;
    std::vector<Face> above;
    for (uint32_t f = 0; f < faces.size(); ++f) {
        if (!inBase[f]) {
            numbers.push_back(f);
            above.push_back(faces[f]);
            continue;
        }
        for (const uint32_t v : faces[f].nVertices)
            atBase[v] = true;
    }
    const std::vector<uint32_t> parts = NumberParts(above, static_cast<uint32_t>(vertices.size()));
    std::vector<double> areas(parts.size());
    std::vector<uint8_t> isAtBase(parts.size());
    for (size_t i = 0; i < parts.size(); ++i) {
        areas[parts[i]] += GetOutwards(vertices, above[i]).Length();
        isAtBase[parts[i]] |=
            std::ranges::any_of(above[i].nVertices, [&](uint32_t v) { return atBase[v] != 0; });
    }
    const auto jaw = std::ranges::max_element(areas) - areas.begin();
    for (size_t i = 0; i < parts.size(); ++i)
        inBase[numbers[i]] = parts[i] != jaw && isAtBase[parts[i]];
}

/// Walls that are upright all around, below which the floor may be like anything: a dome, wavy, askew or on
/// feet, with holes and a rounded edge.
DrawnBase FindBelowWalls(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    // In millimetres and square ones.
    constexpr float Step = 1, Highest = 10;
    constexpr double LeastWalls = 300, LeastWall = 20;
    Vector toFloor = FindWayOfWalls(vertices, faces);
    if (toFloor == Vector())
        return {};
    toFloor = FollowWalls(vertices, faces, toFloor, {0.01, Parallel});
    // Teeth have less that is level than a floor.
    constexpr double Level = 0.95;
    double fLevel = 0;
    for (const Face& face : faces) {
        const Vector outwards = GetOutwards(vertices, face);
        const double fWay = toFloor.Dot(outwards);
        fLevel += std::abs(fWay) > Level * outwards.Length() ? fWay : 0;
    }
    if (fLevel < 0)
        toFloor = -toFloor;
    std::vector<float> depths(vertices.size());
    std::ranges::transform(vertices, depths.begin(), [&](const Vertex& vertex) {
        return static_cast<float>(toFloor.Dot(vertex.ptPosition));
    });
    const float fDeepest = std::ranges::max(depths);
    std::vector<uint8_t> found;
    for (float fHeight = Step; fHeight <= Highest && found.empty(); fHeight += Step)
        found = FindBeyond(vertices, faces, toFloor, depths, fDeepest - fHeight);
    if (found.empty())
        return {};
    // The walls go on to the gum, and above a step there are more of them.
    std::vector<uint32_t> numbers;
    std::vector<Face> base;
    for (uint32_t f = 0; f < faces.size(); ++f) {
        if (found[f] || IsWall(GetOutwards(vertices, faces[f]), toFloor)) {
            numbers.push_back(f);
            base.push_back(faces[f]);
        }
    }
    const std::vector<uint32_t> parts = NumberParts(base, static_cast<uint32_t>(vertices.size()));
    std::vector<uint8_t> isBase(base.size());
    std::vector<double> areas(base.size());
    for (size_t i = 0; i < base.size(); ++i) {
        areas[parts[i]] += GetOutwards(vertices, base[i]).Length() / 2;
        isBase[parts[i]] |= found[numbers[i]] || areas[parts[i]] > LeastWall;
    }
    double fWalls = 0;
    for (size_t i = 0; i < base.size(); ++i) {
        found[numbers[i]] = isBase[parts[i]];
        const Vector outwards = GetOutwards(vertices, base[i]);
        fWalls += isBase[parts[i]] && IsWall(outwards, toFloor) ? outwards.Length() : 0;
    }
    TakeSteps(vertices, faces, found);
    return fWalls < LeastWalls || std::ranges::count(found, 0) == 0 ? DrawnBase()
                                                                    : DrawnBase{std::move(found), true};
}

/// A scanner that looks from above sees no wall: one triangle falls from the gum to the plate.
void TakeWhatFalls(std::span<const Vertex> vertices, std::span<const Face> faces, const Vector& toFloor,
                   std::span<const uint32_t> levels, std::vector<uint8_t>& inBase)
{
    constexpr double Steep = 0.5;
    std::vector<uint8_t> onLevel(vertices.size());
    for (const uint32_t f : levels) {
        for (const uint32_t v : faces[f].nVertices)
            onLevel[v] = true;
    }
    for (size_t f = 0; f < faces.size(); ++f) {
        const Vector outwards = GetOutwards(vertices, faces[f]);
        inBase[f] |= std::ranges::any_of(faces[f].nVertices, [&](uint32_t v) { return onLevel[v]; }) &&
                     std::abs(toFloor.Dot(outwards)) < Steep * outwards.Length();
    }
}

} // namespace

DrawnBase FindDrawnBase(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    // In millimetres, and in square ones.
    constexpr float Flat = 0.02f;
    constexpr double LeastWalls = 300;
    // Of the walls that stand on the floor. A blade may cut one side of a plaster model as straight.
    constexpr double AllAround = 0.9;
    if (faces.empty())
        return {};
    const Extent extent = MeasureExtent(vertices, faces);
    // The sum of all normals of what ends in a plane is upright to that.
    const Vector opening(static_cast<float>(extent.opening.x), static_cast<float>(extent.opening.y),
                         static_cast<float>(extent.opening.z));
    const bool bRim = HasRim(extent);
    const Vector guess = bRim ? Math::GetUnit(opening) : FindWayOfLargestPlane(vertices, faces);
    // A rim may have a notch. A floor hasn't, and there may be other walls that lean.
    const Vector toFloor =
        FollowWalls(vertices, faces, guess, bRim ? std::array{0.05, 0.01} : std::array{0.01, Parallel});
    const float fFloor = std::ranges::max(Utils::CollectInBlocks<float>(
        faces.size(), BlockSize, [&](size_t begin, size_t end, std::vector<float>& found) {
            found.push_back(-FLT_MAX);
            for (const Face& face : faces.subspan(begin, end - begin)) {
                for (const uint32_t v : face.nVertices)
                    found.back() =
                        std::max(found.back(), static_cast<float>(toFloor.Dot(vertices[v].ptPosition)));
            }
        }));

    struct Side {
        uint32_t nFace;
        double fLength;
        bool bWall, bLevel, bAtFloor;
    };
    std::vector<Side> sides = Utils::CollectInBlocks<Side>(
        faces.size(), BlockSize, [&](size_t begin, size_t end, std::vector<Side>& found) {
            for (size_t f = begin; f < end; ++f) {
                const Vector outwards = GetOutwards(vertices, faces[f]);
                const double fLength = outwards.Length();
                const Side side{static_cast<uint32_t>(f), fLength,
                                std::abs(toFloor.Dot(outwards)) <= Parallel * fLength,
                                toFloor.Cross(outwards).Length() <= Parallel * fLength,
                                std::ranges::any_of(faces[f].nVertices, [&](uint32_t v) {
                                    return toFloor.Dot(vertices[v].ptPosition) > fFloor - Flat;
                                })};
                if (side.bWall || side.bLevel || side.bAtFloor)
                    found.push_back(side);
            }
        });
    double fAtFloor = 0, fStraight = 0;
    for (const Side& side : sides) {
        if (side.bAtFloor && !side.bLevel) {
            fAtFloor += side.fLength;
            fStraight += side.bWall ? side.fLength : 0;
        }
    }
    if (fStraight < AllAround * fAtFloor) {
        if (bRim)
            return {};
        DrawnBase onLedge = FindBelowLedge(vertices, faces, guess);
        return onLedge.toFloor == Vector() ? FindBelowWalls(vertices, faces) : onLedge;
    }
    // Its ledges are as flat as the floor.
    std::erase_if(sides, [](const Side& side) { return !side.bWall && !side.bLevel; });
    std::vector<Face> straight;
    for (const Side& side : sides)
        straight.push_back(faces[side.nFace]);
    const std::vector<uint32_t> parts = NumberParts(straight, static_cast<uint32_t>(vertices.size()));
    std::vector<uint8_t> isBase(straight.size());
    for (size_t i = 0; i < sides.size(); ++i)
        isBase[parts[i]] |= sides[i].bAtFloor;
    std::vector<uint8_t> found(faces.size());
    std::vector<uint32_t> levels;
    double fWalls = 0;
    for (size_t i = 0; i < sides.size(); ++i) {
        found[sides[i].nFace] = isBase[parts[i]];
        if (isBase[parts[i]] && sides[i].bLevel)
            levels.push_back(sides[i].nFace);
        fWalls += isBase[parts[i]] && sides[i].bWall ? sides[i].fLength : 0;
    }
    // A box by itself is no base of anything.
    if (fWalls < LeastWalls || std::ranges::count(found, 0) == 0)
        return {};
    TakeWhatFalls(vertices, faces, toFloor, levels, found);
    return {std::move(found), false, bRim ? Vector() : toFloor};
}

} // namespace Kiru::Geometry

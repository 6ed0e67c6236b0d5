#include "kiru/surface/lookshollow.h"

#include "kiru/surface/edgetable.h"
#include "kiru/surface/meshbox.h"
#include "kiru/surface/meshnormals.h"
#include "kiru/surface/meshparts.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/surface/solidcolumns.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <utility>

namespace Kiru::Geometry
{

namespace
{

/// The first lies below the base, as it does where that has lost its edge.
std::span<const SolidColumns::Air> GetEnclosedAir(const SolidColumns::Column& column)
{
    return column.air.subspan(std::min<size_t>(column.air.size(), 1));
}

bool IsHigh(const SolidColumns::Air& air)
{
    constexpr float LeastHeight = 2;
    return std::isfinite(air.fTo) && air.fTo - air.fFrom > LeastHeight;
}

/// Looking level from there to all four sides, one sees walls: below the widest part of a tooth at most
/// three.
bool IsBetweenWalls(const SolidColumns& columns, int nColumn, int nRow, float fHeight)
{
    const auto isSolid = [&](int i, int j) {
        const std::span<const SolidColumns::Air> air = columns.GetColumn(i, j).air;
        // What lies below the base is no wall either.
        return fHeight > air.front().fTo && std::ranges::none_of(air, [&](const SolidColumns::Air& part) {
                   return part.fFrom < fHeight && fHeight < part.fTo;
               });
    };
    const std::pair<int, int> ways[] = {{1, 0}, {-1, 0}, {0, 1}, {0, -1}};
    return std::ranges::all_of(ways, [&](const auto& way) {
        for (int i = nColumn, j = nRow;
             i >= 0 && j >= 0 && i < columns.GetColumnCount() && j < columns.GetRowCount();
             i += way.first, j += way.second) {
            if (isSolid(i, j))
                return true;
        }
        return false;
    });
}

bool IsSteep(const Math::Vector& outwards)
{
    constexpr double MostUpright = 0.3;
    return std::abs(outwards.z) < MostUpright * outwards.Length();
}

struct FloorOfRecess {
    /// Holes for magnets and pins are as wide as long, and grooves run out of the base, or are wide.
    bool IsOfLetter() const
    {
        // A square has 1.3 times the rim of a circle, squared, and a stroke 2 and more.
        constexpr float LeastSlender = 1.8f, LeastWalls = 0.9f;
        // In millimetres.
        constexpr float WidestStroke = 2.5f;
        return fRim * fRim > LeastSlender * 4 * std::numbers::pi_v<float> * fArea &&
               2 * fArea < WidestStroke * fRim && fWalls > LeastWalls * fRim;
    }

    float fArea = 0;
    float fRim = 0;
    /// Of the rim, where a wall leads to the base.
    float fWalls = 0;
};

/// Between the base and the solid above it.
bool IsHighRecess(const SolidColumns::Air& air)
{
    return air.nCavity == SolidColumns::Recess && IsHigh(air);
}

float GetSolidHeight(const SolidColumns::Column& column)
{
    float fHeight = 0;
    for (size_t i = 1; i < column.air.size(); ++i)
        fHeight += column.air[i].fFrom - column.air[i - 1].fTo;
    return fHeight;
}

/// In columns; none where it isn't flat, or doesn't lie under nearly all of the solid.
int MeasureBase(std::span<const Vertex> vertices, std::span<const Face> faces, bool bBaseBelow)
{
    // In millimetres, and of all columns: teeth hang over a narrow base.
    constexpr float Flat = 0.2f, LeastPart = 0.6f;
    const SolidColumns columns(vertices, faces, bBaseBelow);
    int nSolid = 0, nStanding = 0;
    for (int i = 0; i < columns.GetColumnCount(); ++i) {
        for (int j = 0; j < columns.GetRowCount(); ++j) {
            const auto column = columns.GetColumn(i, j);
            if (column.air.size() < 2)
                continue;
            const float fBase = columns.GetHeight(columns.GetBasePoint(column.x, column.y));
            ++nSolid;
            // Without a floor it stands on the rim around that.
            nStanding += std::abs(column.air.front().fTo - fBase) < Flat || IsHighRecess(column.air.front());
        }
    }
    return static_cast<float>(nStanding) > LeastPart * static_cast<float>(nSolid) ? nStanding : 0;
}

/// The feet that a model stands on end as sharply as teeth.
std::vector<Face> DropFeet(std::span<const Vertex> vertices, std::span<const Face> faces, bool bBaseBelow)
{
    // In millimetres, and of the whole surface.
    constexpr float Flat = 0.2f;
    constexpr double MostOfFeet = 0.15;
    const SolidColumns columns(vertices, faces, bBaseBelow);
    std::vector<Face> kept;
    double fArea = 0, fFeet = 0;
    for (const Face& face : faces) {
        const double fOfFace = GetOutwards(vertices, face).Length();
        const bool bFoot = std::ranges::any_of(face.nVertices, [&](uint32_t v) {
            const Math::Point& p = vertices[v].ptPosition;
            return columns.GetHeight(p) < columns.GetHeight(columns.GetBasePoint(p.x, p.y)) - Flat;
        });
        fArea += fOfFace;
        fFeet += bFoot ? fOfFace : 0;
        if (!bFoot)
            kept.push_back(face);
    }
    return fFeet < MostOfFeet * fArea ? kept : std::vector<Face>(faces.begin(), faces.end());
}

/// Square to all of the base, out of the model. It may be a shallow fan of which each face looks elsewhere.
Math::Vector FindWayToBase(std::span<const Vertex> vertices, std::span<const Face> faces,
                           const SolidColumns& columns)
{
    // In millimetres, and a cosine.
    constexpr float Flat = 0.5f;
    constexpr double NearlyParallel = 0.999;
    const Math::Vector way = columns.GetWayToBase();
    Math::Vector sum;
    for (const Face& face : faces) {
        const Math::Vector outwards = GetOutwards(vertices, face);
        if (way.Dot(outwards) > NearlyParallel * outwards.Length() &&
            std::ranges::all_of(face.nVertices, [&](uint32_t v) {
                const Math::Point& p = vertices[v].ptPosition;
                return std::abs(columns.GetHeight(p) - columns.GetHeight(columns.GetBasePoint(p.x, p.y))) <
                       Flat;
            }))
            sum += outwards;
    }
    return sum == Math::Vector() ? way : Math::GetUnit(sum);
}

/// Of a hollow solid, without its cavity and its base with the letters. What lies below the widest parts of
/// the teeth may be missing as well.
JawOfSolid FindJaw(std::span<const Vertex> vertices, std::span<const Face> faces, bool bBaseBelow)
{
    // In millimetres.
    constexpr float DeepestLetter = 2;
    const SolidColumns columns(vertices, faces, bBaseBelow);
    std::vector<uint8_t> isDropped(faces.size());
    Utils::ForBlocks(faces.size(), 4096, [&](size_t begin, size_t end) {
        for (size_t f = begin; f < end; ++f) {
            const Math::Point &a = vertices[faces[f].nVertices[0]].ptPosition,
                              &b = vertices[faces[f].nVertices[1]].ptPosition,
                              &c = vertices[faces[f].nVertices[2]].ptPosition;
            const Math::Point before =
                (a + b + c) / 3.0f + Math::GetUnit((c - a).Cross(b - a)) * SolidColumns::Spacing;
            const float fHeight = columns.GetHeight(before);
            const float fBase = columns.GetHeight(columns.GetBasePoint(before.x, before.y));
            isDropped[f] = fHeight < fBase + DeepestLetter;
            if (isDropped[f])
                continue;
            columns.VisitAround(before.x, before.y, SolidColumns::Spacing, [&](const auto& column) {
                const auto isAround = [&](const SolidColumns::Air& air) {
                    return IsHigh(air) && air.fFrom < fHeight && fHeight < air.fTo;
                };
                isDropped[f] = std::ranges::any_of(GetEnclosedAir(column), isAround) ||
                               (IsHighRecess(column.air.front()) && isAround(column.air.front()));
                return !isDropped[f];
            });
        }
    });
    JawOfSolid jaw{{}, FindWayToBase(vertices, faces, columns)};
    for (size_t f = 0; f < faces.size(); ++f) {
        if (!isDropped[f])
            jaw.faces.push_back(faces[f]);
    }
    return jaw;
}

} // namespace

bool LooksHollow(std::span<const Vertex> vertices, std::span<const Face> faces, bool bBaseBelow)
{
    if (CountBodies(vertices, faces).nCavities > 0)
        return true;
    // Of all columns. Behind walls of 4 mm the cavity of a narrow jaw has 0.07 of them, and what flaps of
    // cheek enclose has 0.04.
    constexpr float LeastCavity = 0.055f;
    const SolidColumns columns(vertices, faces, bBaseBelow);
    int nSolid = 0, nHollow = 0, nOpen = 0;
    float fOpen = 0, fAbove = 0;
    for (int i = 0; i < columns.GetColumnCount(); ++i) {
        for (int j = 0; j < columns.GetRowCount(); ++j) {
            const auto column = columns.GetColumn(i, j);
            nSolid += column.air.size() > 1;
            nHollow += std::ranges::any_of(GetEnclosedAir(column), [&](const SolidColumns::Air& air) {
                return IsHigh(air) && IsBetweenWalls(columns, i, j, (air.fFrom + air.fTo) / 2);
            });
            if (const SolidColumns::Air& below = column.air.front(); IsHighRecess(below)) {
                ++nOpen;
                fOpen += below.fTo - below.fFrom;
                fAbove += GetSolidHeight(column);
            }
        }
    }
    const float fLeast = LeastCavity * static_cast<float>(nSolid);
    // Holes for magnets may be as wide, but have much more above them.
    return static_cast<float>(nHollow) > fLeast || (static_cast<float>(nOpen) > fLeast && fOpen > fAbove);
}

bool LooksLabelled(std::span<const Vertex> vertices, std::span<const Face> faces, bool bBaseBelow)
{
    // In millimetres, how deep letters are, and square millimetres of their floors.
    constexpr float Shallowest = 0.3f, Deepest = 5.5f, Level = 0.01f, LeastArea = 1;
    const SolidColumns columns(vertices, faces, bBaseBelow);
    const auto getDepth = [&](uint32_t v) {
        const Math::Point& p = vertices[v].ptPosition;
        return columns.GetHeight(p) - columns.GetHeight(columns.GetBasePoint(p.x, p.y));
    };
    // Level with the base, and towards it.
    std::vector<Face> level;
    std::vector<uint8_t> isLevel(faces.size());
    for (uint32_t f = 0; f < faces.size(); ++f) {
        const auto& [a, b, c] = faces[f].nVertices;
        const auto [fLowest, fHighest] = std::minmax({getDepth(a), getDepth(b), getDepth(c)});
        isLevel[f] = fLowest > Shallowest && fHighest < Deepest && fHighest - fLowest < Level &&
                     (GetOutwards(vertices, faces[f]).z < 0) == bBaseBelow;
        if (isLevel[f])
            level.push_back(faces[f]);
    }
    if (level.empty())
        return false;
    const auto nVertices = static_cast<uint32_t>(vertices.size());
    const std::vector<uint32_t> parts = NumberParts(level, nVertices);
    const EdgeTable edges(faces, nVertices);
    std::vector<FloorOfRecess> floors(std::ranges::max(parts) + size_t{1});
    for (size_t i = 0; i < level.size(); ++i) {
        FloorOfRecess& floor = floors[parts[i]];
        floor.fArea += static_cast<float>(GetOutwards(vertices, level[i]).Length());
        for (int nCorner = 0; nCorner < 3; ++nCorner) {
            const uint32_t from = level[i].nVertices[nCorner], to = level[i].nVertices[(nCorner + 1) % 3];
            for (const FaceSide side : edges.GetSides(from, to)) {
                if (isLevel[side.GetFace()])
                    continue;
                const Face& beside = faces[side.GetFace()];
                const auto fLength =
                    static_cast<float>(vertices[from].ptPosition.Distance(vertices[to].ptPosition));
                floor.fRim += fLength;
                if (IsSteep(GetOutwards(vertices, beside)) &&
                    getDepth(beside.nVertices[(side.GetCorner() + 2) % 3]) < getDepth(from))
                    floor.fWalls += fLength;
            }
        }
    }
    float fLetters = 0;
    for (const FloorOfRecess& floor : floors)
        fLetters += floor.IsOfLetter() ? floor.fArea : 0;
    return fLetters > LeastArea;
}

bool LooksBased(std::span<const Vertex> vertices, std::span<const Face> faces, bool bBaseBelow)
{
    return MeasureBase(vertices, faces, bBaseBelow) > 0;
}

JawOfSolid DropCavity(std::span<const Vertex> vertices, std::span<const Face> faces, bool bLower)
{
    const auto drop = [&](std::span<const Vertex> onBase, bool bBaseBelow) {
        return LooksHollow(onBase, faces, bBaseBelow) ? FindJaw(onBase, faces, bBaseBelow)
                                                      : JawOfSolid{DropFeet(onBase, faces, bBaseBelow)};
    };
    // Hardly any jaw is as high as it is wide and long.
    const Math::BoundingBox box = GetBox(vertices);
    const Math::Vector size = box.ptMax - box.ptMin;
    if (size.z < std::min(size.x, size.y) && MeasureBase(vertices, faces, bLower) > 0)
        return drop(vertices, bLower);
    // It may have a flat back as well, and stand on its teeth.
    constexpr int Ways = 3;
    std::vector<Vertex> turned(vertices.begin(), vertices.end()), onBase = turned;
    bool bBelow = bLower;
    int nLargest = 0, nTurns = 0;
    for (int nTurn = 0; nTurn < Ways; ++nTurn) {
        for (const bool bBaseBelow : {bLower, !bLower}) {
            if (const int nBase = MeasureBase(turned, faces, bBaseBelow); nBase > nLargest) {
                nLargest = nBase;
                onBase = turned;
                bBelow = bBaseBelow;
                nTurns = nTurn;
            }
        }
        for (Vertex& vertex : turned) {
            const Math::Point p = vertex.ptPosition;
            vertex.ptPosition = {p.y, p.z, p.x};
        }
    }
    JawOfSolid jaw = drop(onBase, bBelow);
    if (nLargest == 0)
        jaw.toBase = {};
    for (; nTurns > 0; --nTurns)
        jaw.toBase = {jaw.toBase.z, jaw.toBase.x, jaw.toBase.y};
    return jaw;
}

} // namespace Kiru::Geometry

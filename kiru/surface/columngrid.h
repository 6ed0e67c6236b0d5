#pragma once

#include "kiru/math/meshrecords.h"

#include <algorithm>
#include <array>
#include <cfloat>
#include <cmath>
#include <optional>
#include <span>
#include <utility>
#include <vector>

namespace Kiru::Geometry
{

/// Where an upright line goes through a face of a solid, which run clockwise.
struct FaceCrossing {
    float z;
    /// The solid begins above it.
    bool bBegins;
};
inline std::optional<FaceCrossing> FindCrossing(const Math::Point& a, const Math::Point& b,
                                                const Math::Point& c, double x, double y)
{
    // The same edge gives the same number in both faces at it, but for the sign, so that no place between
    // them is missed or counted twice.
    const double ax = a.x - x, ay = a.y - y, bx = b.x - x, by = b.y - y, cx = c.x - x, cy = c.y - y;
    const double fromA = bx * cy - by * cx, fromB = cx * ay - cy * ax, fromC = ax * by - ay * bx;
    bool bLeft = fromA > 0, bLeftOfB = fromB > 0, bLeftOfC = fromC > 0;
    // A line through an edge or a corner goes where it would a hair further to the right and, less, behind.
    if ((fromA == 0) | (fromB == 0) | (fromC == 0)) [[unlikely]] {
        const auto isLeft = [](double from, const Math::Point& p, const Math::Point& q) {
            return from != 0 ? from > 0 : p.y != q.y ? p.y > q.y : q.x > p.x;
        };
        bLeft = isLeft(fromA, b, c);
        bLeftOfB = isLeft(fromB, c, a);
        bLeftOfC = isLeft(fromC, a, b);
    }
    // In one go, as nobody can foretell either.
    if ((bLeftOfB != bLeft) | (bLeftOfC != bLeft))
        return {};
    const double sum = fromA + fromB + fromC;
    // It may lie in an upright face.
    if (sum == 0)
        return {};
    return FaceCrossing{static_cast<float>((fromA * a.z + fromB * b.z + fromC * c.z) / sum), bLeft};
}

/// Upright lines at even distances.
struct ColumnGrid {
    float fLeft = 0;
    float fFront = 0;
    float fSpacing = 1;
    int nColumns = 0;
    int nRows = 0;
    /// Dividing takes longer.
    float fPerUnit = 1 / fSpacing;

    float GetX(int nColumn) const { return fLeft + static_cast<float>(nColumn) * fSpacing; }
    float GetY(int nRow) const { return fFront + static_cast<float>(nRow) * fSpacing; }

    /// Calls visit with each place of the square that reaches so many places from this one, itself among
    /// them, and the way there in places. They are numbered column by column.
    template <typename Visitor>
    void VisitSquare(size_t nPlace, int nReach, const Visitor& visit) const
    {
        const int i = static_cast<int>(nPlace) / nRows, j = static_cast<int>(nPlace) % nRows;
        for (int x = std::max(0, i - nReach); x <= std::min(nColumns - 1, i + nReach); ++x) {
            for (int y = std::max(0, j - nReach); y <= std::min(nRows - 1, j + nReach); ++y)
                visit(static_cast<size_t>(x) * nRows + y, x - i, y - j);
        }
    }
    /// The same for the places within reach, and how far the way there is.
    template <typename Visitor>
    void VisitAround(size_t nPlace, float fReach, const Visitor& visit) const
    {
        VisitSquare(nPlace, static_cast<int>(fReach / fSpacing), [&](size_t n, int x, int y) {
            const float fWay = fSpacing * std::sqrt(static_cast<float>(x * x + y * y));
            if (fWay <= fReach)
                visit(n, fWay);
        });
    }

    /// Calls visit with the column, the row and the height for each line that goes through a face, and
    /// whether the solid, whose faces run clockwise, begins above it.
    template <typename Visitor>
    void VisitCrossings(std::span<const Vertex> vertices, std::span<const Face> faces,
                        const Visitor& visit) const
    {
        // Most faces of a dense mesh meet no line, and nobody can foretell which: they are sorted out first.
        constexpr size_t BlockSize = 256;
        std::array<std::pair<size_t, Reach>, BlockSize> meeting;
        for (size_t begin = 0; begin < faces.size(); begin += BlockSize) {
            size_t nMeeting = 0;
            for (size_t f = begin; f < std::min(begin + BlockSize, faces.size()); ++f) {
                const auto& [a, b, c] = faces[f].nVertices;
                meeting[nMeeting] = {
                    f, GetReach(vertices[a].ptPosition, vertices[b].ptPosition, vertices[c].ptPosition)};
                nMeeting += !meeting[nMeeting].second.IsEmpty();
            }
            for (const auto& [f, reach] : std::span(meeting).first(nMeeting)) {
                const auto& [a, b, c] = faces[f].nVertices;
                VisitCrossings(vertices[a].ptPosition, vertices[b].ptPosition, vertices[c].ptPosition, reach,
                               visit);
            }
        }
    }

    /// The same for a face with these corners.
    template <typename Visitor>
    void VisitCrossings(const Math::Point& a, const Math::Point& b, const Math::Point& c,
                        const Visitor& visit) const
    {
        VisitCrossings(a, b, c, GetReach(a, b, c), visit);
    }

    /// Calls visit(column, row, from, to, depth) for each stretch of a line within the solid, upwards. Where
    /// the surface folds over itself, the depth isn't 1.
    template <typename Visitor>
    void VisitStretches(std::span<const Vertex> vertices, std::span<const Face> faces,
                        const Visitor& visit) const;

private:
    struct Crossing {
        uint32_t nPlace;
        float z;
        int nStep;
    };
    /// By their places, and upwards at each.
    std::vector<Crossing> Sort(std::span<const Crossing> crossings) const;

    /// The lines that a face may meet.
    struct Reach {
        int iBegin;
        int iEnd;
        int jBegin;
        int jEnd;

        bool IsEmpty() const { return (iBegin >= iEnd) | (jBegin >= jEnd); }
    };
    Reach GetReach(const Math::Point& a, const Math::Point& b, const Math::Point& c) const
    {
        return {
            GetBegin(std::min({a.x, b.x, c.x}), fLeft), GetEnd(std::max({a.x, b.x, c.x}), fLeft, nColumns),
            GetBegin(std::min({a.y, b.y, c.y}), fFront), GetEnd(std::max({a.y, b.y, c.y}), fFront, nRows)};
    }

    template <typename Visitor>
    void VisitCrossings(const Math::Point& a, const Math::Point& b, const Math::Point& c, const Reach& reach,
                        const Visitor& visit) const
    {
        // A long face fills little of its box.
        constexpr int Many = 8;
        const bool bLong = reach.jEnd - reach.jBegin > Many;
        for (int i = reach.iBegin; i < reach.iEnd; ++i) {
            const auto [jFirst, jLast] =
                bLong ? GetRowsOf(a, b, c, GetX(i)) : std::pair(reach.jBegin, reach.jEnd);
            for (int j = jFirst; j < jLast; ++j) {
                if (const auto crossing = FindCrossing(a, b, c, GetX(i), GetY(j)))
                    visit(i, j, crossing->z, crossing->bBegins);
            }
        }
    }

    /// Those that a face may reach in the column at x.
    std::pair<int, int> GetRowsOf(const Math::Point& a, const Math::Point& b, const Math::Point& c,
                                  float x) const
    {
        constexpr float Rounding = 0.001f;
        float fLow = FLT_MAX, fHigh = -FLT_MAX;
        for (const auto& [pFrom, pTo] : {std::pair(&a, &b), {&b, &c}, {&c, &a}}) {
            const auto [xLow, xHigh] = std::minmax(pFrom->x, pTo->x);
            // The ends of an upright edge are those of the others.
            if (x < xLow || x > xHigh || xLow == xHigh)
                continue;
            const float y = pFrom->y + (pTo->y - pFrom->y) * ((x - pFrom->x) / (pTo->x - pFrom->x));
            fLow = std::min(fLow, y - Rounding);
            fHigh = std::max(fHigh, y + Rounding);
        }
        return fLow < fHigh ? std::pair(GetBegin(fLow, fFront), GetEnd(fHigh, fFront, nRows))
                            : std::pair(0, 0);
    }
    // Rather one line too many. Below 0 it doesn't matter that numbers are cut off towards it.
    int GetBegin(float v, float origin) const
    {
        return std::max(0, static_cast<int>((v - origin) * fPerUnit + (1 - Leeway)));
    }
    int GetEnd(float v, float origin, int nCount) const
    {
        return std::min(nCount, static_cast<int>((v - origin) * fPerUnit + (1 + Leeway)));
    }
    static constexpr float Leeway = 0.001f;
};

template <typename Visitor>
void ColumnGrid::VisitStretches(std::span<const Vertex> vertices, std::span<const Face> faces,
                                const Visitor& visit) const
{
    std::vector<Crossing> crossings;
    VisitCrossings(vertices, faces, [&](int i, int j, float z, bool bBegins) {
        crossings.push_back({static_cast<uint32_t>(i * nRows + j), z, bBegins ? 1 : -1});
    });
    crossings = Sort(crossings);
    int nDepth = 0;
    for (size_t k = 0; k + 1 < crossings.size(); ++k) {
        const Crossing &from = crossings[k], &to = crossings[k + 1];
        nDepth = from.nPlace == to.nPlace ? nDepth + from.nStep : 0;
        if (nDepth != 0)
            visit(static_cast<int>(from.nPlace) / nRows, static_cast<int>(from.nPlace) % nRows, from.z, to.z,
                  nDepth);
    }
}

} // namespace Kiru::Geometry

#pragma once

#include "kiru/math/meshrecords.h"

#include <algorithm>
#include <cfloat>
#include <cmath>
#include <optional>
#include <span>
#include <utility>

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
    const bool bLeft = fromA > 0;
    // In one go, as nobody can foretell either.
    if (((fromB > 0) != bLeft) | ((fromC > 0) != bLeft))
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

    float GetX(int nColumn) const { return fLeft + static_cast<float>(nColumn) * fSpacing; }
    float GetY(int nRow) const { return fFront + static_cast<float>(nRow) * fSpacing; }

    /// Calls visit with the column, the row and the height for each line that goes through a face, and
    /// whether the solid, whose faces run clockwise, begins above it.
    template <typename Visitor>
    void VisitCrossings(std::span<const Vertex> vertices, std::span<const Face> faces,
                        const Visitor& visit) const
    {
        for (const Face& face : faces) {
            const Math::Point &a = vertices[face.nVertices[0]].ptPosition,
                              &b = vertices[face.nVertices[1]].ptPosition,
                              &c = vertices[face.nVertices[2]].ptPosition;
            const int iBegin = GetBegin(std::min({a.x, b.x, c.x}), fLeft);
            const int iEnd = GetEnd(std::max({a.x, b.x, c.x}), fLeft, nColumns);
            // So it is with most faces of a dense mesh.
            if (iBegin >= iEnd)
                continue;
            const int jBegin = GetBegin(std::min({a.y, b.y, c.y}), fFront);
            const int jEnd = GetEnd(std::max({a.y, b.y, c.y}), fFront, nRows);
            // A long face fills little of its box.
            constexpr int Many = 8;
            const bool bLong = jEnd - jBegin > Many;
            for (int i = iBegin; i < iEnd; ++i) {
                const auto [jFirst, jLast] = bLong ? GetRowsOf(a, b, c, GetX(i)) : std::pair(jBegin, jEnd);
                for (int j = jFirst; j < jLast; ++j) {
                    if (const auto crossing = FindCrossing(a, b, c, GetX(i), GetY(j)))
                        visit(i, j, crossing->z, crossing->bBegins);
                }
            }
        }
    }

private:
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
    // Rounded up and down by hand: the library's functions are called, and that takes longer than all else.
    int GetBegin(float v, float origin) const
    {
        const float place = (v - origin) / fSpacing;
        const int n = static_cast<int>(place);
        return std::max(0, n + (static_cast<float>(n) < place));
    }
    int GetEnd(float v, float origin, int nCount) const
    {
        const float place = (v - origin) / fSpacing;
        const int n = static_cast<int>(place);
        return std::min(nCount, n - (static_cast<float>(n) > place) + 1);
    }
};

} // namespace Kiru::Geometry

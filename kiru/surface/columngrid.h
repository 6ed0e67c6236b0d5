#pragma once

#include "kiru/math/meshrecords.h"

#include <algorithm>
#include <cmath>
#include <optional>
#include <span>

namespace Kiru::Geometry
{

/// On which hand of the line from a to b the place lies. The same line gives the same number in both faces at
/// it, so that no place between them is missed or counted twice.
inline double GetSide(const Math::Point& a, const Math::Point& b, double x, double y)
{
    const bool bForward = a.x != b.x ? a.x < b.x : a.y < b.y;
    const Math::Point &from = bForward ? a : b, &to = bForward ? b : a;
    const double side = (double(to.x) - from.x) * (y - from.y) - (double(to.y) - from.y) * (x - from.x);
    return bForward ? side : -side;
}

/// Where an upright line goes through a face of a solid, which run clockwise.
struct FaceCrossing {
    float z;
    /// The solid begins above it.
    bool bBegins;
};
inline std::optional<FaceCrossing> FindCrossing(const Math::Point& a, const Math::Point& b,
                                                const Math::Point& c, double x, double y)
{
    const double fromA = GetSide(b, c, x, y), fromB = GetSide(c, a, x, y), fromC = GetSide(a, b, x, y);
    const bool bLeft = fromA > 0;
    if ((fromB > 0) != bLeft || (fromC > 0) != bLeft)
        return {};
    return FaceCrossing{
        static_cast<float>((fromA * a.z + fromB * b.z + fromC * c.z) / (fromA + fromB + fromC)), bLeft};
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
            for (int i = iBegin; i < iEnd; ++i) {
                for (int j = jBegin; j < jEnd; ++j) {
                    if (const auto crossing = FindCrossing(a, b, c, GetX(i), GetY(j)))
                        visit(i, j, crossing->z, crossing->bBegins);
                }
            }
        }
    }

private:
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

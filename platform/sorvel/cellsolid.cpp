/*
 * Turns a grid of cells into a closed triangle mesh, and shapes the curved pad of a bracket.
 * MakeCellSolid asks for each cell whether it is filled, puts two triangles on each side that
 * borders on an empty one, and moves the vertices by the given function. From the moved vertices
 * AddCorners then derives the list that Draw hands to OpenGL. Pad::Bend is meant as such a
 * function, and the contact points go through it too, so they fit the bent face.
 */
#include "platform/sorvel/cellsolid.h"

#include <GL/gl.h>

#include <cmath>
#include <map>
#include <numbers>

namespace Sorvel
{

namespace
{

using Cell = std::array<int, 3>;

// The normal is the cross product of b - a and c - a. As faces are clockwise from outside, it
// points into the solid. A face without area would divide by zero, so no two levels may be equal.
void AddCorners(Solid& solid, const std::array<int, 3>& face)
{
    const Point &a = solid.points[face[0]], &b = solid.points[face[1]], &c = solid.points[face[2]];
    Point normal;
    for (size_t i = 0; i < 3; ++i) {
        const size_t j = (i + 1) % 3, k = (i + 2) % 3;
        normal[i] = (b[j] - a[j]) * (c[k] - a[k]) - (b[k] - a[k]) * (c[j] - a[j]);
    }
    const float fLength = std::hypot(normal[0], normal[1], normal[2]);
    for (float& f : normal)
        f /= fLength;
    solid.corners.insert(solid.corners.end(), {normal, a, normal, b, normal, c});
}

} // namespace

void Solid::Draw() const
{
    if (corners.empty())
        return;
    // Setting the interleaved arrays changes which client arrays are enabled; the caller gets his
    // own state back.
    glPushClientAttrib(GL_CLIENT_VERTEX_ARRAY_BIT);
    glInterleavedArrays(GL_N3F_V3F, 0, corners.data());
    // Each corner takes two entries, normal and point: a box has 12 faces, 72 entries and 36
    // corners.
    glDrawArrays(GL_TRIANGLES, 0, static_cast<GLsizei>(corners.size() / 2));
    glPopClientAttrib();
}

Solid MakeCellSolid(const std::array<std::vector<float>, 3>& levels,
                    const std::function<bool(const Point&)>& isInside,
                    const std::function<Point(const Point&)>& bend)
{
    const auto count = [&](size_t nAxis) { return static_cast<int>(levels[nAxis].size()) - 1; };
    const auto isFilled = [&](const Cell& cell) {
        Point middle;
        for (size_t i = 0; i < 3; ++i) {
            // Beyond the grid everything is empty, which closes the solid at its border.
            if (cell[i] < 0 || cell[i] >= count(i))
                return false;
            middle[i] = (levels[i][cell[i]] + levels[i][cell[i] + 1]) / 2;
        }
        return isInside(middle);
    };
    Solid solid;
    std::map<Cell, int> numbers;
    const auto getVertex = [&](const Cell& corner) {
        // A grid corner gets its number at first use, and neighbouring faces share it. So each
        // vertex is bent once and no cracks open.
        const auto [found, bNew] = numbers.emplace(corner, static_cast<int>(solid.points.size()));
        const Point p{levels[0][corner[0]], levels[1][corner[1]], levels[2][corner[2]]};
        if (bNew)
            solid.points.push_back(bend ? bend(p) : p);
        return found->second;
    };
    const auto step = [](Cell cell, size_t nAxis, int nWay) {
        cell[nAxis % 3] += nWay;
        return cell;
    };

    for (int n = 0; n < count(0) * count(1) * count(2); ++n) {
        // x runs fastest: with 3, 6 and 7 cells, n = 20 is cell (2, 0, 1).
        const Cell cell{n % count(0), n / count(0) % count(1), n / count(0) / count(1)};
        for (size_t nSide = 0; nSide < 6 && isFilled(cell); ++nSide) {
            const size_t nAxis = nSide / 2;
            const bool bFar = nSide % 2 == 1;
            if (isFilled(step(cell, nAxis, bFar ? 1 : -1)))
                continue;
            // The far side swaps the two directions, which keeps its faces clockwise seen from
            // outside as well.
            const size_t nFirst = nAxis + (bFar ? 2 : 1), nSecond = nAxis + (bFar ? 1 : 2);
            const Cell start = step(cell, nAxis, bFar);
            const int a = getVertex(start), b = getVertex(step(start, nFirst, 1));
            const int c = getVertex(step(step(start, nFirst, 1), nSecond, 1));
            const int d = getVertex(step(start, nSecond, 1));
            solid.faces.insert(solid.faces.end(), {{a, b, c}, {c, d, a}});
        }
    }
    for (const auto& face : solid.faces)
        AddCorners(solid, face);
    return solid;
}

Point Pad::Bend(const Point& p) const
{
    auto [x, y, z] = p;
    // Only the plate is bent. Both its faces move alike, so it stays 0.3 thick along x.
    if (x < Front)
        return p;
    // The corners are rounded.
    if (std::abs(y) > 0.45f * fWidth && std::abs(z) > 0.45f * fHeight) {
        y *= 0.94f;
        z *= 0.94f;
    }
    const float fSlope = std::tan(fLean * std::numbers::pi_v<float> / 180);
    // Parabolas stand in for the circles. On a pad 4 by 2.6 with radii 10 and 12 and a lean of
    // -14, the contact points have x near 1.11 above and 1.63 below.
    return {x + z * fSlope + y * y / (2 * fRadiusAlong) + z * z / (2 * fRadiusUp), y, z};
}

std::vector<Point> Pad::GetContactPoints() const
{
    // At 0.4 the points stay clear of the corners, which are rounded from 0.45 on.
    const float y = 0.4f * fWidth, z = 0.4f * fHeight;
    return {Bend({Face, -y, -z}), Bend({Face, y, -z}), Bend({Face, y, z}), Bend({Face, -y, z})};
}

} // namespace Sorvel

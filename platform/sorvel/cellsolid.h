#pragma once

#include <array>
#include <functional>
#include <vector>

namespace Sorvel
{

using Point = std::array<float, 3>;

/// Closed, its faces clockwise seen from outside.
struct Solid {
    std::vector<Point> points;
    std::vector<std::array<int, 3>> faces;
    /// For drawing: the three corners of each face, each after the face's right-hand normal.
    std::vector<Point> corners;

    void Draw() const;
};

inline const Solid NoSolid;

/// Writes nothing for an item that isn't there.
template <typename Item, typename Out>
void HandOut(const std::vector<std::array<Item, 3>>& items, int i, Out* pFirst, Out* pSecond, Out* pThird)
{
    if (i < 0 || i >= std::ssize(items))
        return;
    *pFirst = static_cast<Out>(items[i][0]);
    *pSecond = static_cast<Out>(items[i][1]);
    *pThird = static_cast<Out>(items[i][2]);
}

/// Levels along x, y and z, ascending, cut space into cells. The solid is made of those whose middle is
/// inside; two of them must not meet by an edge alone. Its vertices are bent to their places afterwards.
Solid MakeCellSolid(const std::array<std::vector<float>, 3>& levels,
                    const std::function<bool(const Point&)>& isInside,
                    const std::function<Point(const Point&)>& bend = {});

/// The plate by which a bracket is bonded.
struct Pad {
    float fWidth;
    float fHeight;
    /// The radii of its face, along the arch and from the edge to the gum.
    float fRadiusAlong;
    float fRadiusUp;
    /// Of the face against the slot, in degrees.
    float fLean;

    /// The levels of a grid that stand for the pad's two faces until it is bent.
    static constexpr float Front = 0.9f;
    static constexpr float Face = 1.2f;

    Point Bend(const Point& p) const;
    /// Four on the bonding face.
    std::vector<Point> GetContactPoints() const;
};

} // namespace Sorvel

/*
 * Supplies the mesh, the contact points and the drawing of a bracket's head and arm, all made from
 * a few constants. The calls check their keys with IsKnown, mostly inside the getters they share,
 * so unknown keys end in an empty solid or list. The head is the same for all known keys and is
 * built once. The arm depends on length and direction and is built anew for each drawing.
 */
#include "platform/ambrix/ambrix.h"

#include "platform/sorvel/cellsolid.h"

#include <cmath>

namespace Ambrix
{

namespace
{

using Sorvel::Point;
using Sorvel::Solid;

constexpr Sorvel::Pad MolarPad{4, 2.6f, 10, 12, -14};
constexpr float HalfRod = 0.4f;

bool IsKnown(const Keys& keys)
{
    return keys.nLibrary == 0 && keys.nType == 0 && keys.nNumber <= 40;
}

/// Two cheeks on a block, between which the arm is hinged.
const Solid& GetHead(const Keys& keys)
{
    // In front of x = 0.45 only cells with |z| between 0.5 and 0.9 are filled. That leaves a gap 1
    // wide for the arm, which is 0.8 thick.
    const auto isInside = [](const Point& p) {
        const float y = std::abs(p[1]), z = std::abs(p[2]);
        return p[0] > Sorvel::Pad::Front || (y < 0.9f && z < 0.9f && (p[0] > 0.45f || z > 0.5f));
    };
    // The levels 1.6 and 1.04 are 0.4 of the pad's width and height, so the contact points fall on
    // vertices of the mesh.
    static const Solid head =
        Sorvel::MakeCellSolid({{{-0.8f, 0.45f, Sorvel::Pad::Front, Sorvel::Pad::Face},
                                {-2, -1.6f, -0.9f, 0, 0.9f, 1.6f, 2},
                                {-1.3f, -1.04f, -0.9f, -0.5f, 0.5f, 0.9f, 1.04f, 1.3f}}},
                              isInside, [](const Point& p) { return MolarPad.Bend(p); });
    return IsKnown(keys) ? head : Sorvel::NoSolid;
}

float GetArmEnd(const Keys& keys)
{
    const auto fLength = static_cast<float>(keys.nNumber == 0 ? 25 : keys.nNumber);
    return keys.bFirstFlag ? fLength : -fLength;
}

std::vector<Point> GetHeadPoints(const Keys& keys)
{
    return IsKnown(keys) ? MolarPad.GetContactPoints() : std::vector<Point>();
}

std::vector<Point> GetArmPoints(const Keys& keys)
{
    // The bool is the count: one point for known keys, none for others. It lies at the arm's end,
    // on the side towards the pad.
    return std::vector<Point>(IsKnown(keys), Point{HalfRod, GetArmEnd(keys), 0});
}

} // namespace

int GetNumberOfVerticesForHead(const Keys& keys)
{
    return static_cast<int>(GetHead(keys).points.size());
}

void GetVerticeForHeadAtIndex(const Keys& keys, int i, float* x, float* y, float* z)
{
    Sorvel::HandOut(GetHead(keys).points, i, x, y, z);
}

int GetNumberOfFaceForHead(const Keys& keys)
{
    return static_cast<int>(GetHead(keys).faces.size());
}

void GetFaceForHeadAtIndex(const Keys& keys, int i, uint32_t* a, uint32_t* b, uint32_t* c)
{
    Sorvel::HandOut(GetHead(keys).faces, i, a, b, c);
}

int GetNumberOfCriticalPointsForHead(const Keys& keys)
{
    return static_cast<int>(GetHeadPoints(keys).size());
}

void GetCriticalPointsForHeadAtIndex(const Keys& keys, int i, float* x, float* y, float* z)
{
    Sorvel::HandOut(GetHeadPoints(keys), i, x, y, z);
}

int GetNumberOfCriticalPointsForArm(const Keys& keys)
{
    return static_cast<int>(GetArmPoints(keys).size());
}

void GetCriticalPointsForArmAtIndex(const Keys& keys, int i, float* x, float* y, float* z)
{
    Sorvel::HandOut(GetArmPoints(keys), i, x, y, z);
}

void OGLRenderHead(const Keys& keys)
{
    GetHead(keys).Draw();
}

void OGLRenderArm(const Keys& keys)
{
    if (!IsKnown(keys))
        return;
    const float fEnd = GetArmEnd(keys);
    // Levels must ascend whichever way the arm runs: an end at 25 gives -0.4 to 25, one at -25
    // gives -25 to 0.4. The rod thus reaches across the hinge.
    Sorvel::MakeCellSolid(
        {{{-HalfRod, HalfRod}, {std::fmin(fEnd, -HalfRod), std::fmax(fEnd, HalfRod)}, {-HalfRod, HalfRod}}},
        [](const Point&) { return true; })
        .Draw();
}

} // namespace Ambrix

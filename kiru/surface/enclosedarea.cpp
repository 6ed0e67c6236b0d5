/*
 * Measures the surface that a closed chain of points encloses on a mesh. The chain is laid into a
 * frame along its own normal, and the hierarchy gives the faces that may lie over or under its
 * outline. The faces nearest to the chain's points decide which way the wanted side looks and
 * which connected pieces belong to it. Of each face in those pieces, the share inside the outline
 * is then counted with its true area in space.
 */
#include "kiru/surface/enclosedarea.h"

#include "kiru/math/transforms.h"
#include "kiru/utils/disjointsets.h"

#include <algorithm>
#include <limits>

namespace Kiru::Geometry
{

namespace
{

using Math::Point;
using Math::Vector;
using Corners = std::array<Point, 3>;

/// Twice the area in x and y, positive when they run counter-clockwise.
float GetTurn(const Point& a, const Point& b, const Point& c)
{
    return (b.x - a.x) * (c.y - a.y) - (b.y - a.y) * (c.x - a.x);
}

/// Has the chain's normal as its z.
struct Frame {
    Frame(const Point& first, const Vector& normal) : origin(first), z(normal)
    {
        // The axes are square to each other and of unit length, so lengths and areas stay as they
        // were. As y is z cross x, what runs counter-clockwise around the normal has a positive
        // turn.
        x = GetUnit(GetPerpendicular(z));
        y = z.Cross(x);
    }

    Point Take(const Point& p) const { return {x.Dot(p - origin), y.Dot(p - origin), z.Dot(p - origin)}; }

    /// Whether a box may reach into the outline's extent, seen along z.
    bool Meets(const Math::BoundingBox& box, const Math::BoundingBox& extent) const
    {
        // Depth along z is not tested, so faces of other layers and of the far side come through
        // as well and are sorted out later.
        const Point centre = Take(box.GetCenter());
        const Vector half = (box.ptMax - box.ptMin) * 0.5f;
        // Half the width of the box along an axis. For half sizes 1, 2, 0 and the axis 0.6, -0.8,
        // 0 it is 0.6 + 1.6 = 2.2, plus a little for rounding. The axis is taken by value because
        // Abs changes it.
        const auto reach = [&half](Vector axis) {
            axis.Abs();
            return axis.Dot(half) + 1e-3f;
        };
        return centre.x + reach(x) >= extent.ptMin.x && centre.x - reach(x) <= extent.ptMax.x &&
               centre.y + reach(y) >= extent.ptMin.y && centre.y - reach(y) <= extent.ptMax.y;
    }

    Point origin;
    Vector x, y, z;
};

// A face in the frame of the chain. Its turn is not zero, as the shares below are divided by it.
struct SeenFace {
    uint32_t nFace;
    Corners corners;
    float fTurn;
};

/// The face that the point lies on, or the nearest one above or below it; null when there is none.
const SeenFace* FindFaceAt(std::span<const SeenFace> seen, const Point& p)
{
    // Lets a point on the edge between two faces be found in spite of rounding.
    constexpr float Slack = 1e-2f;
    const SeenFace* pNearest = nullptr;
    float fNearest = std::numeric_limits<float>::max();
    for (const SeenFace& face : seen) {
        const auto& [a, b, c] = face.corners;
        // The weights of corners a and b; c has the rest. For a (0,0), b (4,0), c (0,4) and p
        // (1,1), u is 8/16 and v is 4/16. Dividing by the face's own turn makes this work for
        // faces of either sense.
        const float u = GetTurn(p, b, c) / face.fTurn;
        if (u < -Slack || u > 1 + Slack)
            continue;
        const float v = GetTurn(a, p, c) / face.fTurn;
        const float fDistance = std::abs(a.z * u + b.z * v + c.z * (1 - u - v) - p.z);
        if (v >= -Slack && u + v <= 1 + Slack && fDistance < fNearest) {
            fNearest = fDistance;
            pNearest = &face;
        }
    }
    return pNearest;
}

/// Cuts an outline down to one triangle after the other.
class Clipper
{
public:
    explicit Clipper(std::span<const Point> outline) : outline_(outline) {}

    /// From 0 to 1.
    float GetShareInside(const SeenFace& face)
    {
        // The outline is cut by the face and not the other way round, since the face is convex and
        // the outline need not be.
        rest_.assign(outline_.begin(), outline_.end());
        const float fSense = face.fTurn > 0 ? 1 : -1;
        for (size_t i = 0; i < 3 && !rest_.empty(); ++i)
            KeepBeside(face.corners[i], face.corners[(i + 1) % 3], fSense);
        // The turns are added with their signs, so a hollow outline comes out right too. A square
        // from (0,0) to (2,2) in the face above leaves 8 of 16, a share of 0.5.
        float fTurn = 0;
        for (size_t i = 2; i < rest_.size(); ++i)
            fTurn += GetTurn(rest_[0], rest_[i - 1], rest_[i]);
        return std::min(std::abs(fTurn / face.fTurn), 1.0f);
    }

private:
    // Keeps the part of rest_ on the inner side of the line from a to b; points on the line stay.
    // rest_ must not be empty, as its last point is the one before the first.
    void KeepBeside(const Point& a, const Point& b, float fSense)
    {
        kept_.clear();
        Point before = rest_.back();
        float fBefore = fSense * GetTurn(a, b, before);
        for (const Point& p : rest_) {
            const float fSide = fSense * GetTurn(a, b, p);
            // One value is negative and the other is not, so the difference is not zero. From 3 to
            // -1 the crossing lies 3/4 of the way.
            if ((fSide >= 0) != (fBefore >= 0))
                kept_.push_back(before + (p - before) * (fBefore / (fBefore - fSide)));
            if (fSide >= 0)
                kept_.push_back(p);
            before = p;
            fBefore = fSide;
        }
        rest_.swap(kept_);
    }

    std::span<const Point> outline_;
    std::vector<Point> rest_;
    std::vector<Point> kept_;
};

} // namespace

float GetEnclosedArea(const Mesh::BoxHierarchy& hierarchy, std::span<const Vertex> vertices,
                      std::span<const Face> faces, std::span<const Point> chain)
{
    // The sum of the fan's cross products also gives a mean direction for a chain that is not
    // flat.
    Vector normal;
    for (size_t i = 2; i < chain.size(); ++i)
        normal += (chain[i - 1] - chain[0]).Cross(chain[i] - chain[0]);
    // Chains without an area end here, and so do those with NaN, for which the comparison is
    // false.
    if (!(normal.Length() > 1e-6))
        return 0;
    const Frame frame(chain[0], GetUnit(normal));
    std::vector<Point> outline;
    Math::BoundingBox extent;
    for (const Point& p : chain)
        extent.Extend(outline.emplace_back(frame.Take(p)));

    std::vector<SeenFace> seen;
    hierarchy.Visit([&](const Math::BoundingBox& box) { return frame.Meets(box, extent); },
                    [&](uint32_t nFace) {
                        Corners corners;
                        for (size_t i = 0; i < 3; ++i)
                            corners[i] = frame.Take(vertices[faces[nFace].nVertices[i]].ptPosition);
                        const float fTurn = GetTurn(corners[0], corners[1], corners[2]);
                        // A face seen edge-on covers nothing of the outline and could not be
                        // divided by, so walls along the normal add no area.
                        if (std::abs(fTurn) > 0)
                            seen.push_back({nFace, corners, fTurn});
                    });

    // The near side looks the way of the faces under the points, and hangs together with them.
    std::vector<const SeenFace*> seeds;
    // Each point of the chain that has a face votes with it; on a tie the first face found
    // decides.
    int nVotes = 0;
    for (const Point& p : outline) {
        if (const SeenFace* pFace = FindFaceAt(seen, p)) {
            seeds.push_back(pFace);
            nVotes += pFace->fTurn > 0 ? 1 : -1;
        }
    }
    if (seeds.empty())
        return 0;
    const bool bCounterClockwise = nVotes == 0 ? seeds[0]->fTurn > 0 : nVotes > 0;
    const auto looksNear = [&](const SeenFace& face) { return (face.fTurn > 0) == bCounterClockwise; };
    // Only faces that look the near way are joined, through the vertices they share. Another layer
    // that looks the same way thus stays a separate piece, unless such faces link the two.
    Utils::DisjointSets pieces(vertices.size());
    for (const SeenFace& face : seen) {
        if (!looksNear(face))
            continue;
        const auto& [a, b, c] = faces[face.nFace].nVertices;
        pieces.Join(a, b);
        pieces.Join(a, c);
    }
    // Any corner will do, as the three were joined.
    const auto getPiece = [&](const SeenFace& face) { return pieces.Find(faces[face.nFace].nVertices[0]); };
    std::vector<uint32_t> nearPieces;
    for (const SeenFace* pSeed : seeds) {
        if (looksNear(*pSeed))
            nearPieces.push_back(getPiece(*pSeed));
    }

    Clipper clipper(outline);
    double area = 0;
    for (const SeenFace& face : seen) {
        if (!looksNear(face) || std::ranges::find(nearPieces, getPiece(face)) == nearPieces.end())
            continue;
        const auto& [a, b, c] = face.corners;
        // Seen along the normal, a flat face shrinks evenly, so the share measured there also
        // holds for its area in space. Corners (0,0,0), (4,0,0), (0,4,4) have an area of about
        // 11.3, and a share of 0.5 adds about 5.7.
        area += clipper.GetShareInside(face) * (b - a).Cross(c - a).Length() / 2;
    }
    return static_cast<float>(area);
}

} // namespace Kiru::Geometry

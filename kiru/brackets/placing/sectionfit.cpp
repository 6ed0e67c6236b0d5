/*
 * Finds where on a tooth a bracket goes by cutting the crown with a plane. Both fits gather
 * Landmarks, join the pieces of a Cut into a line and walk along it from a tip down one side;
 * FindAnchor measures off the arc length there, and SetFirstPose sets the bracket up from that
 * point. They differ in whether the plane comes from the bracket points or the tooth measurement
 * points. ApplyEdgeDistance needs the Section of an earlier fit and turns a straight distance into
 * an arc length for the record.
 */
#include "kiru/brackets/placing/sectionfit.h"

#include "kiru/brackets/directions.h"
#include "kiru/math/edgekey.h"
#include "kiru/math/meshrecords.h"

#include <algorithm>
#include <cfloat>
#include <unordered_map>

namespace Kiru::Brackets
{

namespace
{

using Math::Point;
using Math::Vector;
using Line = std::vector<Point>;

constexpr size_t Nowhere = SIZE_MAX;

Point Flatten(const Point& p)
{
    return {p.x, p.y, 0};
}

// A point on the plane counts as above, so each corner has one of two sides and a cut face one
// lone corner.
bool IsAbove(const Math::Plane& plane, const Point& p)
{
    return plane.IsNotBelow(p, DBL_EPSILON);
}

float GetLength(const Line& line)
{
    float fLength = 0;
    for (size_t i = 1; i < line.size(); ++i)
        fLength += line[i].Distance(line[i - 1]);
    return fLength;
}

size_t FindNearest(const Line& line, const Point& p)
{
    const auto isNearer = [&p](const Point& a, const Point& b) { return a.Distance(p) < b.Distance(p); };
    return static_cast<size_t>(std::min_element(line.begin(), line.end(), isNearer) - line.begin());
}

/// The pieces in which a plane cuts the faces, and which of them meet.
class Cut
{
public:
    Cut(const ToothSurface& surface, const Math::Plane& plane) : surface_(surface), plane_(plane)
    {
        for (const uint32_t nFace : surface.FindFacesCutBy(plane)) {
            const auto& v = surface.pFaces[nFace].nVertices;
            const auto isAbove = [&](size_t k) { return IsAbove(plane, surface.pVertices[v[k]].ptPosition); };
            // The corner that is alone on its side: both cut edges end there. For above, below,
            // above it is 1.
            const size_t k = isAbove(0) == isAbove(1) ? 2 : isAbove(0) == isAbove(2) ? 1 : 0;
            const size_t b = GetSectionVertex(v[(k + 2) % 3], v[k]);
            const size_t a = GetSectionVertex(v[(k + 1) % 3], v[k]);
            edgesAt_[a].push_back(edges.size());
            edgesAt_[b].push_back(edges.size());
            edges.push_back({a, b});
        }
    }

    /// All that hangs together with this vertex, as far as one line can take it.
    Line Chain(size_t nSeed) const
    {
        // Shared by both walks, so the second leaves the seed the other way. It starts with the
        // seed again, which is dropped. Around a ring the first walk already comes back to the
        // seed, and the line's ends are equal, which WalkTowards looks for.
        std::vector<bool> used(edges.size());
        Line line = ExtendSection(nSeed, used);
        std::reverse(line.begin(), line.end());
        const Line ahead = ExtendSection(nSeed, used);
        line.insert(line.end(), ahead.begin() + 1, ahead.end());
        return line;
    }

    Line vertices;
    /// In the order of their faces.
    std::vector<std::array<size_t, 2>> edges;

private:
    size_t GetSectionVertex(uint32_t i, uint32_t j)
    {
        // Faces beside the same mesh edge get the same vertex here, which is what joins their
        // pieces.
        const auto [found, bNew] = numbers_.emplace(Math::GetEdgeKey(i, j), vertices.size());
        if (bNew) {
            const Point &a = surface_.pVertices[i].ptPosition, &b = surface_.pVertices[j].ptPosition;
            const double fFirst = plane_.SignedDistance(a), fSecond = plane_.SignedDistance(b);
            // Distances of 1 and -3 put the point a quarter of the way from a to b. They can't be
            // equal, as the ends are on different sides of the plane.
            vertices.push_back(a + (b - a) * static_cast<float>(fFirst / (fFirst - fSecond)));
            edgesAt_.emplace_back();
        }
        return found->second;
    }

    Line ExtendSection(size_t nVertex, std::vector<bool>& used) const
    {
        for (Line line;;) {
            line.push_back(vertices[nVertex]);
            const auto& around = edgesAt_[nVertex];
            const auto next = std::find_if(around.begin(), around.end(), [&](size_t n) { return !used[n]; });
            if (next == around.end())
                return line;
            used[*next] = true;
            // The sum less this end leaves the other: a piece {4, 9} entered at 4 leads to 9.
            nVertex = edges[*next][0] + edges[*next][1] - nVertex;
        }
    }

    const ToothSurface& surface_;
    Math::Plane plane_;
    std::unordered_map<uint64_t, size_t> numbers_;
    std::vector<std::vector<size_t>> edgesAt_;
};

struct Landmarks {
    Landmarks(const BracketData& data, bool bByAxis, bool bLower)
        : first(data.GetToothMeasurementPoint(0)), second(data.GetToothMeasurementPoint(1)),
          inner(data.GetToothMeasurementPoint(2)), outer(data.GetToothMeasurementPoint(3)),
          centre(data.GetToothMeasurementCenter()),
          fFraction(data.mesialDistalFraction == 0 ? 0.5f : data.mesialDistalFraction)
    {
        for (const Point& p : {first, second, inner, outer})
            fReach = std::max(fReach, p.Distance(centre));
        // Only for the fit by measurement points: inner becomes the one nearer the origin, with
        // the height left out.
        if (bByAxis && Flatten(inner).Length() > Flatten(outer).Length())
            std::swap(inner, outer);
        BracketData ordered = data;
        ordered.toothMeasurementPoints[2].ptPosition = inner;
        ordered.toothMeasurementPoints[3].ptPosition = outer;
        start = Flatten(ordered.GetOrderedToothMeasurementPoint(0, !bLower));
        width = Flatten(ordered.GetOrderedToothMeasurementPoint(1, !bLower)) - start;
    }

    /// The crown and a millimetre of gum, for a section with this normal.
    FaceRegion GetRegion(const Vector& sectionNormal, float fFactor) const
    {
        // Square to the line between inner and outer and to the section's normal, so the floor
        // crosses the section instead of running along it.
        const Vector up = GetNormal(outer, inner, inner + sectionNormal);
        return {centre, fReach * fFactor, GetPlane(outer - up, up)};
    }

    Point first, second, inner, outer, centre;
    float fFraction;
    float fReach = 0;
    /// Level, from the end at which the fraction is 0 to the other.
    Point start;
    Vector width;
};

Line WalkFrom(const Line& line, size_t nStart, bool bForward)
{
    const auto start = line.begin() + static_cast<ptrdiff_t>(nStart);
    // Both ways include the start: from 2 backwards gives 2, 1, 0.
    return bForward ? Line(start, line.end()) : Line(std::make_reverse_iterator(start + 1), line.rend());
}

/// As far as the goal, where the gum begins; around a closed line the shorter way.
Line WalkTowards(const Line& line, size_t nStart, const Point& goal)
{
    // A ring repeats its first point, so the smallest one has four. A walk whose goal is its start
    // keeps one point and so the length 0, which FindAnchor takes as none.
    if (line.size() < 4 || line.front() != line.back()) {
        const size_t nGoal = FindNearest(line, goal);
        Line walk = WalkFrom(line, nStart, nGoal > nStart);
        walk.resize(std::max(nGoal, nStart) - std::min(nGoal, nStart) + 1);
        return walk;
    }
    Line ring(line.begin(), line.end() - 1);
    std::rotate(ring.begin(), ring.begin() + static_cast<ptrdiff_t>(nStart % ring.size()), ring.end());
    ring.push_back(ring.front());
    const size_t nGoal = FindNearest(ring, goal);
    // Both run from the goal to the start, one through the points before it, one through those
    // after. Reversing the shorter gives start to goal.
    Line ahead = WalkFrom(ring, nGoal, false), back = WalkFrom(ring, nGoal, true);
    Line& shorter = GetLength(ahead) <= GetLength(back) ? ahead : back;
    std::reverse(shorter.begin(), shorter.end());
    return shorter;
}

/// So far to either side of the anchor the walk tells its direction: a single face of a scan would lead
/// astray.
constexpr float HalfStride = 1;

/// Where the line has this length; its ends beyond them.
Point GetPointAt(const Line& line, float fLength)
{
    for (size_t i = 1; i < line.size(); ++i) {
        const Vector piece = line[i] - line[i - 1];
        const auto fPiece = static_cast<float>(piece.Length());
        // Pieces of length 0 are passed over, as the division needs. With pieces of 2 and 3, a
        // length of 3 lies a third along the second.
        if (fPiece > 0 && fPiece >= fLength)
            return line[i - 1] + piece * (std::max(fLength, 0.0f) / fPiece);
        fLength -= fPiece;
    }
    return line.back();
}

/// The anchor and the guide points, in the plane of the bracket. False when the walk misses the arc length.
bool FindAnchor(const Math::Plane& plane, const Vector& alongSlot, BracketData& data, Section& section)
{
    const Line& walk = section.walk;
    section.fMaxArcLength = GetLength(walk);
    if (section.fMaxArcLength == 0) {
        // An empty walk is how the callers tell no anchor at all from a missed arc length, which
        // still gets one.
        section.walk.clear();
        return false;
    }
    const bool bReached = data.edgeArcLength > 0 && data.edgeArcLength <= section.fMaxArcLength;
    // An arc length that is not positive or is longer than the walk falls back to the middle: 10
    // on a walk of 8 gives 4, and the result is false.
    const float fGoal = bReached ? data.edgeArcLength : section.fMaxArcLength / 2;
    const Vector way = GetUnit(GetPointAt(walk, fGoal + HalfStride) - GetPointAt(walk, fGoal - HalfStride));
    // The walk can lie in a parallel section, so its point is carried over to the bracket's own
    // plane.
    const Point anchor = section.anchor = GetFoot(plane, GetPointAt(walk, fGoal));
    data.guidePoints = {anchor, anchor + alongSlot * 10.0f, anchor - way * 10.0f};
    return bReached;
}

/// Along the guide points and turned by the angulation.
void SetFirstPose(BracketData& data, float fAbove, const Point* pBase = nullptr)
{
    const auto& [anchor, side, edge] = data.guidePoints;
    const Vector outward = GetNormal(anchor, edge, side);
    const Point base = pBase ? *pBase : anchor + outward * fAbove;
    const Vector up = GetUnit(Turn(GetUnit(edge - anchor), GetUnit(side - anchor), -data.GetAngulation()));
    const Vector slot = GetUnit(up.Cross(outward)) * 3.0f;
    SetPose(data.cataloguePoints, {base + slot, base, base - slot, base + up});
}

/// The piece that reaches farthest from the point, unless the very first lies close by it.
Line ChainFarFrom(const Cut& cut, const Point& p)
{
    if (cut.edges.empty())
        return {};
    const auto isNearer = [&p](const Point& a, const Point& b) { return a.Distance(p) < b.Distance(p); };
    // These two are the ends of the first face's piece.
    if (std::max(cut.vertices[0].Distance(p), cut.vertices[1].Distance(p)) <= 3)
        return cut.Chain(0);
    return cut.Chain(static_cast<size_t>(
        std::max_element(cut.vertices.begin(), cut.vertices.end(), isNearer) - cut.vertices.begin()));
}

/// On each side of the plane along the arch, the vertex that has risen farthest from that side's end.
std::array<size_t, 2> FindTips(const Line& line, const Math::Plane& along)
{
    std::array<size_t, 2> tips{Nowhere, Nowhere};
    std::array<float, 2> heights{};
    // Heights are measured within the plane, so a vertex gains nothing by lying far to the side of
    // it.
    const std::array ends{GetFoot(along, line.front()), GetFoot(along, line.back())};
    for (size_t i = 0; i + 1 < line.size(); ++i) {
        const size_t nSide = IsAbove(along, line[i]) != IsAbove(along, line.front());
        const float fHeight = GetFoot(along, line[i]).Distance(ends[nSide]);
        // Strict, so a side without a vertex off its end stays Nowhere.
        if (fHeight > heights[nSide]) {
            heights[nSide] = fHeight;
            tips[nSide] = i;
        }
    }
    return tips;
}

} // namespace

bool FitFromBracketPoints(ToothSurface surface, const FitOptions& options, BracketData& data,
                          Section& section)
{
    const Landmarks marks(data, false, data.toothIndex >= 16);
    const Point outerTip = data.GetBracketPoint(1);
    const bool bFront = data.bracketNumber < 32 && data.bracketNumber % 8 < 3;
    // One tip serves both sides on front teeth, and where the inner bracket point coincides with
    // the inner measurement point.
    const bool bOneTip = !options.bArticulated && (bFront || data.GetBracketPoint(2) == marks.inner);
    const Point innerTip = bOneTip ? outerTip : data.GetBracketPoint(2);
    const Point tip = options.bLingual ? innerTip : outerTip;
    if (options.bArticulated)
        data.axisPoints = data.referencePoints;

    section = {};
    const Math::Plane plane = GetPlane(marks.outer, tip, marks.inner);
    surface.region = section.region = marks.GetRegion(plane.vNormal, options.bArticulated ? 1000 : 2.5f);
    const Cut cut(surface, plane);
    if (cut.edges.empty())
        return false;
    // The tip is on this tooth for certain; beside the gum line there may be a piece of its neighbour.
    const Line& line = section.line = cut.Chain(FindNearest(cut.vertices, tip));
    section.edgePoints = {line[FindNearest(line, outerTip)], line[FindNearest(line, innerTip)]};
    section.nEdgePoint = options.bLingual;
    section.walk = WalkTowards(line, FindNearest(line, tip), options.bLingual ? marks.inner : marks.outer);

    // A fraction of 0.5 stays at the tip; 0.75 goes a quarter of the width further.
    const Point shifted = tip + marks.width * (marks.fFraction - 0.5f);
    const bool bReached = FindAnchor(GetPlane(shifted, plane.vNormal),
                                     options.bLingual ? -plane.vNormal : plane.vNormal, data, section);
    if (section.walk.empty())
        return false;
    SetFirstPose(data, 30, data.afterMode && !options.bArticulated ? &marks.centre : nullptr);
    section.fEdgeDistance = section.anchor.Distance(section.GetEdgePoint());
    return bReached;
}

bool FitFromToothMeasurementPoints(ToothSurface surface, const FitOptions& options, BracketData& data,
                                   Section& section)
{
    const Landmarks marks(data, true, options.bArticulated ? !data.secondMotionFlag : data.toothIndex >= 16);
    const Point neck = marks.inner + (marks.outer - marks.inner) * data.axisFraction;
    data.SetAxisPoints({neck}, {neck + (marks.first + marks.width * marks.fFraction - neck) * 2.0f});

    section = {};
    // The section stays at half the width whatever the fraction is; only the anchor moves to the
    // bracket's plane.
    const Math::Plane middle = GetPlane(marks.start + marks.width * 0.5f, -marks.width);
    surface.region = section.region = marks.GetRegion(middle.vNormal, options.bArticulated ? 10.5f : 2.5f);
    const Cut cut(surface, middle);
    Line& line = section.line = ChainFarFrom(cut, marks.inner);
    // Too short for a crown's section: the piece far from the outer point is tried instead.
    if (GetLength(line) < 2)
        line = ChainFarFrom(cut, marks.outer);
    if (line.empty())
        return false;

    // At 0 or 1 the plane would run through a measurement point.
    const float fAcross = std::clamp(data.axisFraction, 0.01f, 0.99f);
    const auto tips = FindTips(
        line, GetPlane(marks.inner + (marks.outer - marks.inner) * fAcross, marks.first, marks.second));
    for (size_t i = 0; i < 2; ++i)
        section.edgePoints[i] = tips[i] == Nowhere ? Point() : line[tips[i]];
    // The end farther from the origin is the side to walk on; the same value then picks the tip,
    // the edge point and the direction.
    const bool bForward = Flatten(line.back()).Length() > Flatten(line.front()).Length();
    section.nEdgePoint = bForward;
    if (tips[bForward] != Nowhere)
        section.walk = WalkFrom(line, tips[bForward], bForward);

    const Math::Plane plane = GetPlane(marks.start + marks.width * marks.fFraction, middle.vNormal);
    const bool bReached = FindAnchor(plane, middle.vNormal, data, section);
    if (section.walk.empty())
        return false;
    SetFirstPose(data, 3);
    // Both points are in the bracket's plane, so the sideways step from the middle section isn't
    // counted.
    section.fEdgeDistance = section.anchor.Distance(GetFoot(plane, section.GetEdgePoint()));
    return bReached;
}

bool ApplyEdgeDistance(const Section& section, float fDistance, BracketData& data)
{
    float fWalked = 0;
    for (size_t i = 1; i < section.walk.size() && fDistance > 0; ++i) {
        const Vector from = section.walk[i - 1] - section.GetEdgePoint();
        const Vector to = section.walk[i] - section.GetEdgePoint();
        if (to.Length() >= fDistance) {
            // Where this piece leaves the ball around the edge point.
            const float fAlong = from.Dot(GetUnit(to - from));
            // With from of length 1 straight along the piece and a distance of 3, this is 1 + 9 -
            // 1 = 9, so the point lies 3 - 1 = 2 past from. The clamp below keeps a negative value
            // out of the root.
            const float fSquare = fAlong * fAlong + fDistance * fDistance - from.Dot(from);
            data.SetEdgeArcLength(fWalked + std::sqrt(std::max(fSquare, 0.0f)) - fAlong);
            return true;
        }
        fWalked += to.Distance(from);
    }
    // The distance is not positive or lies beyond the walk: the record stays as it was.
    return false;
}

FaceRegion GetCrownRegion(const BracketData& data)
{
    const Landmarks marks(data, false, data.toothIndex >= 16);
    // Cut as FitFromBracketPoints does with the outer tip, but no wider than the farthest
    // measurement point.
    return marks.GetRegion(GetNormal(marks.outer, data.GetBracketPoint(1), marks.inner), 1);
}

} // namespace Kiru::Brackets

/*
 * Works out where landmarks and lines lie. A landmark has a stored position, is taken from a point
 * on a model, or is constructed from other landmarks and lines, which may be constructed too. Each
 * public query makes a new Constructor, whose map and failure flag last for that one question, so
 * nothing has to be invalidated after an edit. The constructions work in the y-z plane, with x as
 * the normal of the picture.
 */
#include "kiru/cephalometry/cephalometry.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/measurements/pickedpoints.h"

#include <algorithm>
#include <map>

namespace Kiru::Cephalometry
{

using Math::Point;
using Math::Vector;
using Segment = Cephalometry::Segment;

namespace
{

constexpr Vector PictureNormal{1, 0, 0};
// A line across another one is 60 long in all, centred on its landmark.
constexpr float CrossLineHalf = 30;
constexpr float AxisLineLength = 10;
/// Far more than any analysis needs; a damaged file can't fill the stack.
constexpr int MaximumDepth = 64;

/// Follows the references, each landmark once.
class Constructor
{
public:
    explicit Constructor(const Cephalometry& tracing) : tracing_(tracing) {}

    // If A is the midpoint of B and C, and B that of A and C, the second request for A finds its
    // empty entry, Require notes the failure and both stay empty. The same happens to a chain
    // deeper than MaximumDepth. The iterator outlives the recursion because insertions into a
    // std::map leave iterators valid.
    std::optional<Point> Find(const CephalometryPoint& point)
    {
        // One that is under way has no position yet, and that ends a circle.
        const auto [known, bNew] = positions_.try_emplace(&point);
        if (bNew && nDepth_ < MaximumDepth) {
            ++nDepth_;
            const Point position = Construct(point);
            --nDepth_;
            // The failure flag is not reset, so after one failure this Constructor stores no
            // further position.
            if (!bFailed_ && IsFinite(position))
                known->second = position;
        }
        return known->second;
    }

    Segment GetEnds(const CephalometryLine& line)
    {
        const Point first = Get(line.nFirstPoint);
        const auto across = [](const Point& at, const Point& other) -> Segment {
            // The cross product with the normal is perpendicular to the line within the picture:
            // for a line along y the result runs along z.
            const Vector half = GetUnit((at - other).Cross(PictureNormal)) * CrossLineHalf;
            return {at + half, at - half};
        };
        switch (line.nKind) {
        case CephalometryLine::AcrossFirst:
            return across(first, Get(line.nSecondPoint));
        case CephalometryLine::AcrossSecond:
            return across(Get(line.nSecondPoint), first);
        case CephalometryLine::AlongZ:
            return {first, first + Vector(0, 0, AxisLineLength)};
        case CephalometryLine::AlongY:
            return {first, first + Vector(0, AxisLineLength, 0)};
        default:
            return {first, Get(line.nSecondPoint)};
        }
    }

private:
    // Hands back a default point on failure so that the arithmetic can run on; Find then drops the
    // result.
    Point Require(const std::optional<Point>& position)
    {
        bFailed_ |= !position;
        return position.value_or(Point());
    }

    // An unknown id gives a default point without a failure, whereas a known landmark that has no
    // position counts as one.
    Point Get(int32_t nId)
    {
        const CephalometryPoint* pPoint = tracing_.GetPoint(nId);
        return pPoint ? Require(Find(*pPoint)) : Point();
    }

    // Joins the two landmarks whatever the kind of the line, unlike GetEnds.
    Segment GetLandmarksOfLine(int32_t nId)
    {
        const CephalometryLine* pLine = tracing_.GetLine(nId);
        return pLine ? Segment{Get(pLine->nFirstPoint), Get(pLine->nSecondPoint)} : Segment();
    }

    Point Construct(const CephalometryPoint& point)
    {
        // Comes before the construction. The point is stored relative to its object, so the
        // landmark follows when the object moves; x is dropped to bring it into the picture plane.
        if (point.bOnModel && point.modelPoint && tracing_.pGeometry) {
            Math::Matrix place;
            tracing_.pGeometry->GetObjectMatrix(place, point.modelPoint->nObjectId);
            const Point inWorld = point.modelPoint->ptPosition * place;
            return {0, inWorld.y, inWorld.z};
        }
        switch (point.nConstruction) {
        case CephalometryPoint::Projection: {
            const CephalometryLine* pLine = tracing_.GetLine(point.nFirstRef);
            // Here the first reference is a line and the second a landmark.
            return pLine ? GetFoot(Get(point.nSecondRef), GetEnds(*pLine)) : Require({});
        }
        case CephalometryPoint::Midpoint:
            return (Get(point.nFirstRef) + Get(point.nSecondRef)) / 2;
        case CephalometryPoint::Intersection:
            return Require(
                Intersect(GetLandmarksOfLine(point.nFirstRef), GetLandmarksOfLine(point.nSecondRef)));
        case CephalometryPoint::Rotated:
            return Get(point.nFirstRef) * GetTurnAround(Get(point.nSecondRef), point.fAngle);
        default:
            return point.position;
        }
    }

    const Cephalometry& tracing_;
    // Keyed by address, so the lists of the tracing must not change while a Constructor is in use.
    std::map<const CephalometryPoint*, std::optional<Point>> positions_;
    int nDepth_ = 0;
    bool bFailed_ = false;
};

// A negative id means no item. Of several items with the same id the first is found.
template <typename Item>
const Item* FindById(const std::vector<Item>& items, int32_t nId)
{
    const auto found = std::ranges::find(items, nId, &Item::nId);
    return nId < 0 || found == items.end() ? nullptr : &*found;
}

} // namespace

Point GetFoot(const Point& point, const Segment& line)
{
    return Measurements::GetFootOnLine(point, line[0], line[1]);
}

std::optional<Point> Intersect(const Segment& a, const Segment& b)
{
    const Math::VectorD alongA = a[1] - a[0], alongB = b[1] - b[0], between = b[0] - a[0];
    const double area = alongA.Cross(alongB).x;
    // The quotient of area and lengths is the sine of the angle, so nearly parallel lines have no
    // intersection. The equal sign also catches segments of no length before the division.
    if (std::abs(area) <= 1e-6 * alongA.Length() * alongB.Length())
        return {};
    // In y and z, a from (0, 0) to (10, 0) and b from (4, -5) to (4, 5) give 40 / 100 = 0.4, hence
    // (4, 0). The point may lie beyond the ends of both.
    const Point point = a[0] + Point(alongA * (between.Cross(alongB).x / area));
    return Point(0, point.y, point.z);
}

Math::Matrix GetTurnAround(const Point& centre, float fDegrees)
{
    Math::Matrix turn;
    turn.Translate(centre.x, centre.y, centre.z);
    turn.RotateX(fDegrees);
    // Undoes the first shift for the centre itself, which therefore stays in place.
    turn.Translate(-centre.x, -centre.y, -centre.z);
    return turn;
}

const CephalometryPoint* Cephalometry::GetPoint(int32_t nId) const
{
    return FindById(points, nId);
}

const CephalometryLine* Cephalometry::GetLine(int32_t nId) const
{
    return FindById(lines, nId);
}

std::optional<Point> Cephalometry::FindPosition(const CephalometryPoint& point) const
{
    return Constructor(*this).Find(point);
}

// A landmark without a position can't be told from one at the default point here; FindPosition
// keeps them apart.
Point Cephalometry::GetPointPosition(int32_t nId) const
{
    const CephalometryPoint* pPoint = GetPoint(nId);
    return pPoint ? FindPosition(*pPoint).value_or(Point()) : Point();
}

Segment Cephalometry::GetLineEnds(const CephalometryLine& line) const
{
    return Constructor(*this).GetEnds(line);
}

Segment Cephalometry::GetExtendedEnds(const CephalometryLine& line, const std::array<Point, 4>& corners) const
{
    const Segment ends = GetLineEnds(line);
    const Vector along = ends[1] - ends[0];
    // The part of the line that lies between both pairs of opposite sides.
    float fFrom = -FLT_MAX, fTo = FLT_MAX;
    for (const Vector& side : {corners[1] - corners[0], corners[2] - corners[0]}) {
        // Positions on the line are multiples of along, with 0 at the first end and 1 at the
        // second. For a side from 0 to 100 and a line from 20 to 40 the limits are -1 and 4, which
        // lead to 0 and 100.
        const float fStart = side.Dot(ends[0] - corners[0]), fStep = side.Dot(along), fEnd = side.Dot(side);
        if (fStep != 0) {
            const float a = -fStart / fStep, b = (fEnd - fStart) / fStep;
            fFrom = std::max(fFrom, std::min(a, b));
            fTo = std::min(fTo, std::max(a, b));
        } else if (fStart < 0 || fStart > fEnd) {
            // The line runs at right angles to this side and lies outside its span, so it misses
            // the picture.
            return ends;
        }
    }
    // Either the line passes the picture by, or it has no length and set no limit.
    if (fFrom > fTo || fTo == FLT_MAX)
        return ends;
    // An end that is extended lands on the border, even if its landmark lies outside and the line
    // gets shorter.
    return {line.bExtendFirst ? ends[0] + along * fFrom : ends[0],
            line.bExtendSecond ? ends[0] + along * fTo : ends[1]};
}

bool Cephalometry::AreAllPointsPlaced() const
{
    return std::ranges::all_of(points, [](const CephalometryPoint& point) {
        return point.bPlaced || point.nConstruction != CephalometryPoint::ByUser;
    });
}

} // namespace Kiru::Cephalometry

/*
 * Turns the highlighted measurement into plain segments and an arc that DrawHighlighting can
 * paint. GetHighlightFigure chooses by the kind, looks up the referenced landmarks and lines, and
 * lets the helpers fill the groups of the figure: measured, compared, construction, arc and the
 * centre of a fan. Angles and arcs are taken in the y-z plane. GetArc also serves the ring around
 * a contour's centre.
 */
#include "kiru/cephalometry/highlightfigure.h"

#include <algorithm>
#include <numbers>

namespace Kiru::Cephalometry
{

using Math::Point;
using Segment = Cephalometry::Segment;

namespace
{

constexpr float ArcRadius = 10;
/// Radians.
constexpr float ArcStep = 0.1f;
constexpr float FullTurn = 2 * std::numbers::pi_v<float>;

/// From the nearer end to a point of the line that lies beyond it.
void Prolong(HighlightFigure& figure, const Segment& line, const Point& to)
{
    // The product is positive when the point lies outside the two ends. On a line from 0 to 10, 14
    // gives 14 * 4 and a segment from 10 to 14, while 6 gives 6 * -4 and nothing is added.
    if ((to - line[0]).Dot(to - line[1]) > 0)
        figure.construction.push_back({to.Distance(line[0]) < to.Distance(line[1]) ? line[0] : line[1], to});
}

// Compares each end of one line with both ends of the other and with its foot on it, in both
// directions. Distances of zero are passed over, so lines that share an end show the next shortest
// segment.
void AddShortestBetween(HighlightFigure& figure, const Segment& a, const Segment& b)
{
    float fShortest = 1e7f;
    for (const auto& [own, other] : {std::pair(a, b), std::pair(b, a)}) {
        for (const Point& end : own) {
            for (const Point& to : {other[0], other[1], GetFoot(end, other)}) {
                if (const float fLength = end.Distance(to); fLength > 0 && fLength < fShortest) {
                    fShortest = fLength;
                    figure.measured = {{end, to}};
                }
            }
        }
    }
}

void AddAngleBetween(HighlightFigure& figure, const Segment& a, const Segment& b)
{
    // Has to come first, because it replaces the list to which Prolong appends. Parallel lines
    // leave it at these two segments, without arc or fan.
    figure.construction = {a, b};
    figure.fanCentre = Intersect(a, b);
    if (!figure.fanCentre)
        return;
    const Point& centre = *figure.fanCentre;
    const auto getFarEnd = [&](const Segment& line) {
        return centre.Distance(line[0]) > centre.Distance(line[1]) ? line[0] : line[1];
    };
    Prolong(figure, a, centre);
    Prolong(figure, b, centre);
    figure.arc = GetArc(centre, getFarEnd(a), getFarEnd(b), ArcRadius, false);
}

void AddProjections(HighlightFigure& figure, const Point& p, const Point& q, const Segment& line)
{
    const Segment feet{GetFoot(p, line), GetFoot(q, line)};
    figure.measured = {feet};
    figure.construction = {{p, feet[0]}, {q, feet[1]}};
}

} // namespace

std::vector<Point> GetArc(const Point& centre, const Point& from, const Point& to, float fRadius,
                          bool bLongWay)
{
    const float fStart = std::atan2(from.z - centre.z, from.y - centre.y);
    // Brings the sweep into half a turn either way: from 170 to -170 degrees the difference of
    // -340 becomes 20.
    float fSweep = std::remainder(std::atan2(to.z - centre.z, to.y - centre.y) - fStart, FullTurn);
    // Goes round the other side, so a sweep of 20 degrees becomes -340.
    if (bLongWay)
        fSweep -= std::copysign(FullTurn, fSweep);
    // There is at least one step, even for no sweep. A quarter turn gives 16 steps and 17 points,
    // spread evenly so that the last one falls on the end angle.
    const int nSteps = 1 + static_cast<int>(std::abs(fSweep) / ArcStep);
    std::vector<Point> arc;
    for (int i = 0; i <= nSteps; ++i) {
        const float fAngle = fStart + fSweep * static_cast<float>(i) / static_cast<float>(nSteps);
        arc.push_back(centre + Point(0, std::cos(fAngle), std::sin(fAngle)) * fRadius);
    }
    return arc;
}

// The kind decides whether a reference is the id of a landmark or of a line. A landmark without a
// position counts as a default point, while a missing line empties the whole figure.
HighlightFigure GetHighlightFigure(const Cephalometry& tracing)
{
    const Highlight& highlight = tracing.highlight;
    const std::array<int32_t, 4>& ids = highlight.references;
    bool bLineMissing = false;
    const auto point = [&](size_t i) { return tracing.GetPointPosition(ids[i]); };
    const auto line = [&](size_t i) {
        const CephalometryLine* pLine = tracing.GetLine(ids[i]);
        bLineMissing |= !pLine;
        return pLine ? tracing.GetLineEnds(*pLine) : Segment();
    };

    HighlightFigure figure;
    switch (highlight.nKind) {
    case Highlight::Distance:
        figure.measured = {{point(0), point(1)}};
        break;
    case Highlight::DistanceToLine:
    case Highlight::SignedDistanceToLine:
        figure.measured = {{point(0), GetFoot(point(0), line(1))}};
        Prolong(figure, line(1), figure.measured[0][1]);
        break;
    case Highlight::DistanceOfLines:
        AddShortestBetween(figure, line(0), line(1));
        break;
    case Highlight::Angle:
    case Highlight::OuterAngle: {
        const Point p = point(0), q = point(1), r = point(2);
        figure.measured = {{q, p}, {q, r}};
        // The arc is no larger than the shorter leg: legs of 6 and 25 give a radius of 6.
        figure.arc = GetArc(q, p, r, std::min({q.Distance(p), q.Distance(r), ArcRadius}),
                            highlight.nKind == Highlight::OuterAngle || highlight.bFlag);
        break;
    }
    case Highlight::AngleOfLines:
        AddAngleBetween(figure, line(0), line(1));
        break;
    case Highlight::DistanceAlongLine:
        AddProjections(figure, point(0), point(1), line(2));
        break;
    case Highlight::DistanceAlongParallel: {
        const Segment ends = line(0);
        // Shifts the direction of the line to the landmark in the last reference, and the
        // projections fall on that parallel.
        AddProjections(figure, point(1), point(2), {point(3), point(3) + ends[1] - ends[0]});
        // This analysis measures between two landmarks that are projections themselves.
        if (tracing.name == L"SWIP" && ids[1] == 33 && ids[2] == 32)
            for (size_t i : {1, 2})
                if (const CephalometryPoint* pPoint = tracing.GetPoint(ids[i]))
                    figure.construction.push_back({tracing.GetPointPosition(pPoint->nSecondRef), point(i)});
        break;
    }
    case Highlight::Ratio:
    case Highlight::Difference:
        // The second pair is drawn as compared for a ratio and as construction for a difference,
        // which gives it another colour and dot length.
        figure.measured = {{point(0), point(1)}};
        (highlight.nKind == Highlight::Ratio ? figure.compared
                                             : figure.construction) = {{point(2), point(3)}};
        break;
    default:
        break;
    }
    // Checked at the end because the lambda sets the flag while the cases run; a missing line has
    // by then entered the figure as a default segment.
    return bLineMissing ? HighlightFigure() : figure;
}

} // namespace Kiru::Cephalometry

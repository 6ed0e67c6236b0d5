/*
 * Keeps and draws the symmetry figure of an arch: up to three axis points, then pairs of tooth
 * points joined to the midline and to the line across it. AddPoint fills the axis first and the
 * pairs after it, while Pick and MovePoint reach both through one running index. Draw takes its
 * places from GetSides, which yields the user's pairs or the middles of the tooth widths. A change
 * is recorded before the data is touched and announced through NotifyChanged afterwards; MovePoint
 * relies on Pick for the recording.
 */
#include "kiru/measurements/symetry.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/history/commands/measurementcommands.h"
#include "kiru/history/historyset.h"
#include "kiru/measurements/casemeasurements.h"
#include "kiru/measurements/figure.h"

#include <GL/gl.h>

namespace Kiru::Measurements
{

namespace
{

constexpr size_t AxisPointCount = 3;
// In the settings' tables.
constexpr int AxisPen = 8;
// The first side of a pair takes this number and the second the next one: 9 and 10 above, 11 and
// 12 below.
constexpr int UpperPens = 9;
constexpr int LowerPens = 11;

Math::Point OnLevel(const Math::Point& p)
{
    return {p.x, p.y, 0};
}

} // namespace

void Symetry::Record(History::HistorySet* pSet)
{
    using History::Measurements::HistoryCommandSymetry;
    History::Record(pSet, std::make_unique<HistoryCommandSymetry>(pSet, &document_, this));
}

void Symetry::NotifyChanged() const
{
    document_.ObjectRedraw();
    document_.ObjectTransformChanged();
    document_.ObjectChanged();
}

std::vector<Math::GeometryObjectPoint>& Symetry::GetJawPoints()
{
    return data.lowerJaw ? data.lowerPoints : data.upperPoints;
}

Math::GeometryObjectPoint* Symetry::GetPoint(size_t nIndex)
{
    if (nIndex < data.axisPoints.size())
        return &data.axisPoints[nIndex];
    // With three axis points, index 4 becomes 1, the second point of the first pair.
    nIndex -= data.axisPoints.size();
    return data.manualPairs && nIndex < GetJawPoints().size() ? &GetJawPoints()[nIndex] : nullptr;
}

Math::Point Symetry::GetAxisPoint(size_t nIndex) const
{
    return OnLevel(GetWorldPosition(&document_, data.axisPoints[nIndex]));
}

// Needs two axis points. These lie on z = 0, so the height of the point doesn't matter. For a
// midline from (0, 0) to (0, 10), a point at (-3, 5) gives 30 and true, one at (3, 5) gives -30
// and false; on the line it is true.
bool Symetry::GetSide(const Math::GeometryObjectPoint& point) const
{
    const Math::Point origin = GetAxisPoint(0);
    return (GetAxisPoint(1) - origin).Cross(GetWorldPosition(&document_, point) - origin).z >= 0;
}

bool Symetry::AddPoint(const Math::GeometryObjectPoint& point)
{
    if (data.axisPoints.size() < AxisPointCount) {
        Record(nullptr);
        data.axisPoints.push_back(point);
    } else if (data.manualPairs) {
        std::vector<Math::GeometryObjectPoint>& points = GetJawPoints();
        // With an odd count the point completes a pair and must lie across from the last one.
        // Otherwise it begins a pair, on the side of the very first point. Refusing before Record
        // leaves no undo step behind.
        const bool bCloses = points.size() % 2 == 1;
        if (bCloses ? GetSide(point) == GetSide(points.back())
                    : !points.empty() && GetSide(point) != GetSide(points.front()))
            return false;
        Record(nullptr);
        points.push_back(point);
        data.currentPair = static_cast<uint32_t>(points.size() - 1) / 2;
    }
    NotifyChanged();
    return true;
}

int Symetry::Pick(float x, float y, const Math::Matrix& view, bool bWithHistory)
{
    // The first point under the mouse wins, not the nearest, so axis points go before pairs.
    for (size_t i = 0; const Math::GeometryObjectPoint* pPoint = GetPoint(i); ++i) {
        if ((i >= data.axisPoints.size() && !IsShown(&document_, *pPoint)) ||
            !IsUnderMouse(GetWorldPosition(&document_, *pPoint), x, y, view))
            continue;
        // MovePoint doesn't record, so the state before a drag has to be kept here.
        if (bWithHistory)
            Record(nullptr);
        return static_cast<int>(i);
    }
    return -1;
}

void Symetry::MovePoint(int nIndex, const Math::GeometryObjectPoint& point)
{
    // A -1 from Pick turns into a huge index, for which GetPoint returns null, and nothing moves.
    if (Math::GeometryObjectPoint* pPoint = GetPoint(static_cast<size_t>(nIndex))) {
        *pPoint = point;
        NotifyChanged();
    }
}

std::vector<Symetry::Side> Symetry::GetSides() const
{
    std::vector<Side> sides;
    if (data.manualPairs) {
        const auto& points = data.lowerJaw ? data.lowerPoints : data.upperPoints;
        for (uint32_t i = 0; i < points.size(); ++i) {
            // A point left out still counts in i, so the pairs behind it keep their numbers.
            if (IsShown(&document_, points[i]))
                sides.push_back({i / 2, i % 2 == 0, GetWorldPosition(&document_, points[i])});
        }
        return sides;
    }
    // The patient's right comes first. Wisdom teeth aren't paired.
    constexpr uint32_t Pairs = 7;
    for (uint32_t nPair = 0; nPair < Pairs; ++nPair) {
        for (const bool bFirst : {true, false}) {
            // In the lower jaw, nPair 2 takes the widths 26 and 18.
            const uint32_t nQuadrant = data.lowerJaw ? (bFirst ? 24 : 16) : (bFirst ? 0 : 8);
            const Measurement* pWidth = document_.GetMeasurements().FindDistance(nQuadrant + nPair);
            Math::Point a, b;
            if (pWidth && !pWidth->IsDisabled() && pWidth->GetWorldPoint(0, a) && pWidth->GetWorldPoint(1, b))
                sides.push_back({nPair, bFirst, (a + b) / 2});
        }
    }
    return sides;
}

void Symetry::Draw() const
{
    Figure axes;
    const auto addAxis = [&](Math::Point a, Math::Point b) {
        document_.ClipLineToModelBox(a, b);
        axes.AddLine(a, b);
    };
    for (const Math::GeometryObjectPoint& point : data.axisPoints)
        axes.AddPoint(GetWorldPosition(&document_, point));
    if (data.axisPoints.size() >= 2)
        addAxis(GetAxisPoint(0), GetAxisPoint(1));

    glDisable(GL_DEPTH_TEST);
    if (data.axisPoints.size() == AxisPointCount) {
        // The foot of the third point on the midline. The cross product then turns the midline by
        // a right angle within the level: (0, 10, 0) becomes (10, 0, 0).
        const Math::Point crossing = GetFootOnLine(GetAxisPoint(2), GetAxisPoint(0), GetAxisPoint(1));
        const Math::Point across = crossing + (GetAxisPoint(1) - GetAxisPoint(0)).Cross({0, 0, 1});
        addAxis(crossing, across);
        for (const Side& side : GetSides()) {
            const bool bCurrent = side.nPair == data.currentPair;
            if (!bCurrent && !data.showAllPairs)
                continue;
            const int nPen = (data.lowerJaw ? LowerPens : UpperPens) + (side.bFirst ? 0 : 1);
            Pen pen = GetPen(nPen, nPen);
            pen.fThickness += bCurrent && data.showAllPairs ? 1 : 0;
            const Math::Point level = OnLevel(side.place);
            Figure distances, plumb;
            distances.AddPoint(side.place);
            distances.AddPoint(level);
            distances.AddLine(level, GetFootOnLine(level, GetAxisPoint(0), GetAxisPoint(1)));
            distances.AddLine(level, GetFootOnLine(level, crossing, across));
            plumb.AddLine(level, side.place);
            pen.Use(1);
            distances.Draw();
            pen.Use(Translucent);
            plumb.Draw();
        }
    }
    // Without the depth test later lines lie on top, so the axes come last.
    GetPen(AxisPen, AxisPen).Use(1);
    axes.Draw();
    glEnable(GL_DEPTH_TEST);
}

} // namespace Kiru::Measurements

/*
 * Handles chains of any number of points, as an open length or as the surface they enclose.
 * ChainMeasurement stores the points and uses data.disabled as its mark of completeness; the two
 * kinds add the value and the drawing.
 */
#include "kiru/measurements/kinds/segmentmeasurement.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/measurements/figure.h"
#include "kiru/surface/enclosedarea.h"

namespace Kiru::Measurements
{

void ChainMeasurement::Disable(History::HistorySet* pSet)
{
    // A chain that has the flag is kept whole; one without it is emptied.
    if (!data.disabled)
        ClearPoints(pSet);
}

void ChainMeasurement::ClearPoints(History::HistorySet* pSet)
{
    Record(pSet);
    data.points.clear();
    NotifyChanged();
}

void ChainMeasurement::TakePoint(uint32_t, const Math::GeometryObjectPoint& point, History::HistorySet&)
{
    // The index isn't needed, since FindNextPoint gives the count and a new point goes to the end.
    data.points.push_back({point, true});
    data.disabled = true;
}

float SegmentMeasurement::GetValue() const
{
    const std::vector<Math::Point> places = GetProjectedPositions(nProjectionMode);
    float fLength = 0;
    // Starts at the second place, so an empty chain or a single point gives 0. Steps of 3 and 4
    // give 7.
    for (size_t i = 1; i < places.size(); ++i)
        fLength += places[i - 1].Distance(places[i]);
    return fLength;
}

void SegmentMeasurement::Draw(bool bHighlighted) const
{
    if (IsDrawn())
        GetChain(nProjectionMode).DrawTwice(GetMeasurementPen(bHighlighted));
}

float SegmentAreaMeasurement::GetValue() const
{
    Geometry::GeometryObject* pObject = pOwner ? pOwner->GetSelectedObject() : nullptr;
    if (!pObject || data.points.size() < 3)
        return 0;
    std::vector<Math::Point> chain;
    // The points are brought onto the selected object, whose own vertices and faces are measured.
    // Another selection can therefore change the value.
    for (const MeasuredPoint& measured : data.points)
        chain.push_back(GetPointOn(*pObject, measured.point).ptPosition);
    return Geometry::GetEnclosedArea(pObject->GetFaceHierarchy(), pObject->vecVertices, pObject->vecFaces,
                                     chain);
}

void SegmentAreaMeasurement::Draw(bool bHighlighted) const
{
    if (!IsDrawn())
        return;
    const Pen pen = GetMeasurementPen(bHighlighted);
    GetChain(nProjectionMode).DrawTwice(pen);
    // The same limit as in GetValue: the closing line appears once there can be an area.
    if (data.points.size() < 3)
        return;
    Figure closing;
    closing.AddLine(GetPosition(0), GetPosition(data.points.size() - 1));
    pen.Use(1);
    closing.Draw();
}

} // namespace Kiru::Measurements

#pragma once

#include "kiru/measurements/measurement.h"

namespace Kiru::Measurements
{

/// How far a point lies from the line of a measurement between two teeth, seen from above.
class PointToPTPMeasurement : public MeasurementKind<PointToPTPMeasurement>
{
public:
    PointToPTPMeasurement(Geometry::Geometry* pDocument, uint32_t nReference)
        : MeasurementKind(pDocument, 1, NoProjection), nReferenceId(nReference)
    {
    }

    float GetValue() const override;
    void Draw(bool bHighlighted) const override;

    /// Among the standard measurements.
    uint32_t nReferenceId;

private:
    void NotifyKindOfChange() const override;
    std::optional<Math::Point> GetFoot() const;
};

/// How far the third point lies from the line through the first two. Its changes can't be undone.
class PointToLineMeasurement : public MeasurementKind<PointToLineMeasurement>
{
public:
    PointToLineMeasurement(Geometry::Geometry* pDocument, uint32_t nMode)
        : MeasurementKind(pDocument, 3, nMode)
    {
    }

    float GetValue() const override;
    void Draw(bool bHighlighted) const override;
    void Record(History::HistorySet*) override {}

private:
    uint32_t FindNextPoint() const override;
    Math::Point GetFoot() const { return GetFootOnLine(GetPosition(2), GetPosition(0), GetPosition(1)); }
};

} // namespace Kiru::Measurements

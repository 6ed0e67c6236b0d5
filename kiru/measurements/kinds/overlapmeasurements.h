#pragma once

#include "kiru/measurements/measurement.h"

namespace Kiru::Measurements
{

/// How far the incisors reach over each other along one axis of the world. The first point cuts the models
/// there and turns the views to the profile; the other two are the incisal edges.
class OverlapMeasurement : public Measurement
{
public:
    float GetValue() const override;
    void Draw(bool bHighlighted) const override;

protected:
    OverlapMeasurement(Geometry::Geometry* pDocument, std::wstring name, const Math::Vector& axis)
        : Measurement(pDocument, 3, NoProjection, std::move(name)), axis_(axis)
    {
    }

private:
    /// Further points replace the last one.
    uint32_t FindNextPoint() const override { return !IsPointSet(0) ? 0 : IsPointSet(1) ? 2 : 1; }
    void TakePoint(uint32_t nIndex, const Math::GeometryObjectPoint& point,
                   History::HistorySet& set) override;
    void NotifyKindOfChange() const override;

    Math::Vector axis_;
};

class OverbiteMeasurement : public MeasurementKind<OverbiteMeasurement, OverlapMeasurement>
{
public:
    explicit OverbiteMeasurement(Geometry::Geometry* pDocument, std::wstring name = {})
        : MeasurementKind(pDocument, std::move(name), {0, 0, 1})
    {
    }
};

class OverjetMeasurement : public MeasurementKind<OverjetMeasurement, OverlapMeasurement>
{
public:
    explicit OverjetMeasurement(Geometry::Geometry* pDocument, std::wstring name = {})
        : MeasurementKind(pDocument, std::move(name), {0, 1, 0})
    {
    }
};

} // namespace Kiru::Measurements

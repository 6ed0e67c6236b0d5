#pragma once

#include "kiru/measurements/measurement.h"

namespace Kiru::Measurements
{

/// Any number of points, one after the other. The flag that disables other kinds says here that the chain has
/// grown beyond its first point, and so it stands in the files.
class ChainMeasurement : public Measurement
{
public:
    bool IsComplete() const override { return data.disabled; }
    void Disable(History::HistorySet* pSet) override;
    void ClearPoints(History::HistorySet* pSet) override;
    /// The tool adds points to a chain until then. Nothing is recorded.
    void SetAllFinish(bool bFinished) { data.allFinish = bFinished; }

protected:
    ChainMeasurement(Geometry::Geometry* pDocument, uint32_t nMode, std::wstring name)
        : Measurement(pDocument, 0, nMode, std::move(name))
    {
    }

    uint32_t FindNextPoint() const override { return GetPointCount(); }
    void TakePoint(uint32_t nIndex, const Math::GeometryObjectPoint& point,
                   History::HistorySet& set) override;
};

/// The length of the open chain.
class SegmentMeasurement : public MeasurementKind<SegmentMeasurement, ChainMeasurement>
{
public:
    SegmentMeasurement(Geometry::Geometry* pDocument, uint32_t nMode, std::wstring name = {})
        : MeasurementKind(pDocument, nMode, std::move(name))
    {
    }

    float GetValue() const override;
    void Draw(bool bHighlighted) const override;
};

/// The surface of the selected object that the closed chain surrounds.
class SegmentAreaMeasurement : public MeasurementKind<SegmentAreaMeasurement, ChainMeasurement>
{
public:
    SegmentAreaMeasurement(Geometry::Geometry* pDocument, uint32_t nMode, std::wstring name = {})
        : MeasurementKind(pDocument, nMode, std::move(name))
    {
    }

    std::wstring GetUnit() const override { return L"mm^2"; }
    float GetValue() const override;
    void Draw(bool bHighlighted) const override;
};

} // namespace Kiru::Measurements

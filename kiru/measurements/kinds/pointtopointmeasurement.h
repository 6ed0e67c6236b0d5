#pragma once

#include "kiru/measurements/measurement.h"

namespace Kiru::Measurements
{

/// The distance between two points; most measurements of teeth are such.
class PointToPointMeasurement : public MeasurementKind<PointToPointMeasurement>
{
public:
    PointToPointMeasurement(Geometry::Geometry* pDocument, uint32_t nMode, std::wstring name = {})
        : MeasurementKind(pDocument, 2, nMode, std::move(name))
    {
    }

    float GetValue() const override;
    void Draw(bool bHighlighted) const override;
    void DrawWithoutEndPlates(bool bHighlighted) const;

    bool AreBothPointsSet() const { return AreAllPointsSet(); }
    /// For one that is derived from others. Nothing is recorded or announced.
    void SetPoints(const Math::GeometryObjectPoint& first, const Math::GeometryObjectPoint& second);
    /// The positions stay as they are. Recorded into a set only.
    void SetObjectIds(uint32_t nFirstCode, uint32_t nSecondCode, History::HistorySet* pSet);
    /// Of one that isn't disabled. Nothing is recorded.
    void ResetPoints();
};

} // namespace Kiru::Measurements

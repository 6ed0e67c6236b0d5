#pragma once

#include "kiru/measurements/measurement.h"

namespace Kiru::Measurements
{

/// Where a point lies in the frame of the case, and how far the placement of its object has moved it.
class ReferencePointMeasurement : public MeasurementKind<ReferencePointMeasurement>
{
public:
    ReferencePointMeasurement(Geometry::Geometry* pDocument, uint32_t nMode, std::wstring name = {})
        : MeasurementKind(pDocument, 1, nMode, std::move(name))
    {
    }

    std::wstring GetValueText() const override;
    float GetValue() const override { return 0; }
    /// Towards the patient's left, up and to the front; all 0 without the point.
    void GetOffsets(float& x, float& y, float& z, float& dx, float& dy, float& dz) const;
    void Draw(bool bHighlighted) const override;
};

} // namespace Kiru::Measurements

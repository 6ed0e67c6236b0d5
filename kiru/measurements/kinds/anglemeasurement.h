#pragma once

#include "kiru/measurements/measurement.h"

namespace Kiru::Measurements
{

/// The angle at the second of three points, in degrees, on the first projection plane where there is one.
class AngleMeasurement : public MeasurementKind<AngleMeasurement>
{
public:
    explicit AngleMeasurement(Geometry::Geometry* pDocument, std::wstring name = {})
        : MeasurementKind(pDocument, 3, NoProjection, std::move(name))
    {
    }

    std::wstring GetText() const override;
    std::wstring GetValueText() const override { return FormatValue(L"deg"); }
    std::wstring GetUnit() const override { return L"deg"; }
    float GetValue() const override;
    /// Also as it is seen on the planes of the grid; 0 for those that aren't shown.
    float GetValues(float& xy, float& yz, float& zx) const;
    void Draw(bool bHighlighted) const override;

private:
    Figure GetFigure(std::span<const Math::Point> places, const std::optional<Math::Plane>& projection) const;
};

} // namespace Kiru::Measurements

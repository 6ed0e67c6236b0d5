#pragma once

#include "kiru/measurements/customplane.h"
#include "kiru/measurements/measurement.h"

namespace Kiru::Measurements
{

/// A custom plane that a measurement refers to. Once it has left the case, it stays where it was last seen.
struct PlaneReference {
    Utils::Ref<CustomPlane> pPlane;
    mutable Math::Plane worldPlane;

    bool IsInCase(const Geometry::Geometry* pDocument) const;
    /// Where it is now; see IsPlane.
    const Math::Plane& Refresh(const Geometry::Geometry* pDocument) const;
};

/// How far a point lies from a plane; 0 without one.
class PointToPlaneMeasurement : public MeasurementKind<PointToPlaneMeasurement>
{
public:
    explicit PointToPlaneMeasurement(Geometry::Geometry* pDocument, std::wstring name = {},
                                     CustomPlane* pPlane = nullptr);

    float GetValue() const override;
    void Draw(bool bHighlighted) const override;
    std::span<PlaneReference> GetPlanes() override { return {&plane, 1}; }

    PlaneReference plane;

private:
    uint32_t FindNextPoint() const override { return IsPointSet(0) ? NoPoint : 0; }
    void NotifyKindOfChange() const override;
};

/// The acute angle between two planes, in degrees; 0 without them. It has no points.
class PlaneToPlaneMeasurement : public MeasurementKind<PlaneToPlaneMeasurement>
{
public:
    explicit PlaneToPlaneMeasurement(Geometry::Geometry* pDocument)
        : MeasurementKind(pDocument, 0, NoProjection)
    {
    }

    std::wstring GetValueText() const override { return FormatValue(L"deg"); }
    std::wstring GetUnit() const override { return L"deg"; }
    float GetValue() const override;
    void Draw(bool bHighlighted) const override;
    std::span<PlaneReference> GetPlanes() override { return planes; }
    void Disable(History::HistorySet* pSet) override;
    void ClearPoints(History::HistorySet*) override {}

    std::array<PlaneReference, 2> planes;

private:
    uint32_t FindNextPoint() const override { return NoPoint; }
    void NotifyKindOfChange() const override;
    bool RefreshPlanes() const;
};

} // namespace Kiru::Measurements

#pragma once

#include "kiru/math/colour.h"
#include "kiru/measurements/pickedpoints.h"
#include "kiru/utils/ref.h"

#include <array>
#include <string>

namespace Kiru::History
{
class HistorySet;
}

namespace Kiru::Measurements
{

/// All about a guide that editing changes; undo copies it whole.
struct GuideLineData {
    std::wstring name;
    std::array<MeasuredPoint, 2> points;
    bool visible = true;
    /// Kept with the case; guides are drawn green.
    Geometry::Colour colour;
};

/// A straight line through two picked points and far beyond them, to judge by and to pick other points on.
class GuideLine : public Utils::RefCounted
{
public:
    explicit GuideLine(Geometry::Geometry* pDocument) : pOwner(pDocument) {}

    /// The name, and its inclination to each plane of the grid that is shown.
    std::wstring GetText() const;
    void GetGridAngles(float& xy, float& yz, float& zx) const;
    const std::wstring& GetName() const { return data.name; }
    bool IsVisible() const { return data.visible; }
    bool AreBothPointsSet() const { return data.points[0].picked && data.points[1].picked; }
    bool IsComplete() const { return AreBothPointsSet(); }

    // Each an undo step of its own.
    void SetName(const std::wstring& name);
    void SetVisible(bool bVisible);
    /// A line that is complete begins anew.
    bool AddPoint(const Math::GeometryObjectPoint& point);

    void SetPointNoHistory(uint32_t nIndex, const Math::GeometryObjectPoint& point);
    /// Recorded into a set only.
    void RemapObjectIds(uint32_t nLowerJawCode, uint32_t nUpperJawCode, History::HistorySet* pSet);
    void Record(History::HistorySet* pSet);

    /// The first point near (x, y) on the screen, or NoPoint.
    uint32_t Pick(float x, float y, const Math::Matrix& view, bool bWithHistory);
    /// The place of the line at (x, y), on no object, when it is nearer than the depth, which it then sets.
    bool PickOnLine(float x, float y, float& depth, const Math::Matrix& view,
                    Math::GeometryObjectPoint& out) const;
    void Draw() const;

    GuideLineData data;

private:
    bool IsDrawn() const;
    Math::Point GetPosition(size_t nIndex) const
    {
        return GetWorldPosition(pOwner, data.points[nIndex].point);
    }
    std::array<Math::Point, 2> GetEnds() const;
    void NotifyChanged() const;

    Geometry::Geometry* pOwner;
};

} // namespace Kiru::Measurements

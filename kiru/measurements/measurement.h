#pragma once

#include "kiru/math/colour.h"
#include "kiru/measurements/pickedpoints.h"
#include "kiru/utils/ref.h"

#include <optional>
#include <span>
#include <string>
#include <vector>

namespace Kiru::History
{
class HistorySet;
}

namespace Kiru::Measurements
{

class Figure;
struct PlaneReference;

/// All about a measurement of any kind that editing changes; undo copies it whole.
struct MeasurementData {
    std::wstring name;
    /// As many as the kind has; those of a chain grow.
    std::vector<MeasuredPoint> points;
    bool visible = true;
    /// It doesn't apply, as the width of a missing tooth: complete without any point.
    bool disabled = false;
    /// The user has ended a chain.
    bool allFinish = false;
    /// Kept with the case; measurements are drawn in the colours of the settings.
    Geometry::Colour colour;
};

/// Modes 1 to 3 measure on the custom plane that has this reference flag, where there is one.
enum ProjectionMode : uint32_t { NoProjection = 0, FreeProjection, UpperProjection, LowerProjection };

/// A value that follows from points picked on the models. Changes go into the set that is given, or make an
/// undo step of their own. Without a document nothing is measured, drawn or picked.
class Measurement : public Utils::RefCounted
{
public:
    virtual ~Measurement() = default;

    virtual std::wstring GetText() const { return GetValueText(); }
    /// As in "7.50 mm. Name".
    virtual std::wstring GetValueText() const;
    virtual std::wstring GetUnit() const { return L"mm"; }
    /// 0 while points are missing.
    virtual float GetValue() const = 0;
    virtual void Draw(bool bHighlighted) const = 0;
    /// With the same owner and planes.
    virtual Utils::Ref<Measurement> Clone() const = 0;
    /// The custom planes that it measures against.
    virtual std::span<PlaneReference> GetPlanes();

    const std::wstring& GetName() const { return data.name; }
    void SetName(const std::wstring& name);
    bool IsVisible() const { return data.visible; }
    void SetVisible(bool bVisible);
    void SetVisibleNoHistory(bool bVisible) { data.visible = bVisible; }
    bool IsDisabled() const { return data.disabled; }
    virtual void Disable(History::HistorySet* pSet);
    virtual bool IsComplete() const { return data.disabled || AreAllPointsSet(); }
    void SetOwner(Geometry::Geometry* pDocument) { pOwner = pDocument; }
    Geometry::Geometry* GetOwner() const { return pOwner; }

    virtual uint32_t GetPointCount() const { return static_cast<uint32_t>(data.points.size()); }
    bool IsPointSet(uint32_t nIndex) const
    {
        return nIndex < data.points.size() && data.points[nIndex].picked;
    }
    bool AreAllPointsSet() const;
    bool AreNoPointsSet() const;
    /// False for a point that isn't set.
    bool GetWorldPoint(uint32_t nIndex, Math::Point& out) const;
    bool GetLocalPoint(uint32_t nIndex, Math::Point& out) const;
    void GetPoint(Math::GeometryObjectPoint& out, uint32_t nIndex, bool& bSet) const;
    /// The first point near (x, y) on the screen, or NoPoint. With bWithHistory the drag that follows is one
    /// undo step.
    uint32_t Pick(float x, float y, const Math::Matrix& view, bool bWithHistory);
    void SetPoint(uint32_t nIndex, const Math::GeometryObjectPoint& point, bool bWithHistory);
    void SetPointNoHistory(uint32_t nIndex, const Math::GeometryObjectPoint& point);
    /// Takes the point for the next one that is missing; most kinds begin anew when none is. Who gives a set
    /// announces the change himself.
    bool AddPoint(const Math::GeometryObjectPoint& point, History::HistorySet* pSet = nullptr);
    virtual void ClearPoints(History::HistorySet* pSet);
    /// The points go over to the objects that stand for their jaws. Recorded into a set only.
    void RemapObjectIds(uint32_t nLowerJawCode, uint32_t nUpperJawCode, History::HistorySet* pSet);
    /// Before a change of the data.
    virtual void Record(History::HistorySet* pSet);

    MeasurementData data;

protected:
    Measurement(Geometry::Geometry* pDocument, size_t nPoints, uint32_t nMode, std::wstring name = {});
    Measurement(const Measurement& other);

    /// The place of the next point in the data; NoPoint refuses it. Nothing changes here.
    virtual uint32_t FindNextPoint() const;
    /// After the state was recorded into the set, which is there in any case.
    virtual void TakePoint(uint32_t nIndex, const Math::GeometryObjectPoint& point, History::HistorySet& set);
    /// What the observers hear last of a change.
    virtual void NotifyKindOfChange() const;
    void NotifyChanged() const;

    Math::Point GetPosition(size_t nIndex) const
    {
        return GetWorldPosition(pOwner, data.points[nIndex].point);
    }
    std::optional<Math::Plane> GetProjection(uint32_t nMode) const;
    /// In the world, and on the plane of the mode where there is one.
    std::vector<Math::Point> GetProjectedPositions(uint32_t nMode) const;
    bool IsMeasurable() const { return pOwner && AreAllPointsSet(); }
    /// Visible, and so is the object of one of its points.
    bool IsDrawn() const;
    /// The points that are set, and a line from each to the next.
    Figure GetChain(uint32_t nMode) const;
    std::wstring FormatValue(const wchar_t* unit) const;

    Geometry::Geometry* pOwner;
    uint32_t nProjectionMode;
};

/// Gives a kind its Clone.
template <typename Kind, typename Base = Measurement>
class MeasurementKind : public Base
{
public:
    Utils::Ref<Measurement> Clone() const override
    {
        return Utils::Ref<Measurement>::Adopt(new Kind(static_cast<const Kind&>(*this)));
    }

protected:
    using Base::Base;
};

} // namespace Kiru::Measurements

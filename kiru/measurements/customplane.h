#pragma once

#include "kiru/math/colour.h"
#include "kiru/math/matrix.h"
#include "kiru/math/planes.h"
#include "kiru/measurements/pickedpoints.h"
#include "kiru/utils/ref.h"

#include <array>
#include <cstdint>
#include <optional>
#include <string>

namespace Kiru::Geometry
{
class Geometry;
}

namespace Kiru::History
{
class HistorySet;
}

namespace Kiru::Math
{
class ClipPlane;
}

namespace Kiru::Measurements
{

/// All about a plane that editing changes; undo copies it whole.
struct CustomPlaneData {
    std::wstring name;
    /// Picked on the objects of the case, or standing free in the world.
    std::array<Math::GeometryObjectPoint, 3> points;
    std::array<bool, 3> pointSet{};
    bool visible = true;
    /// Kept with the case; planes are drawn in the colour that the document gives them.
    Geometry::Colour colour;
    /// Measurements project their points onto the first plane that has the flag of their mode.
    std::array<bool, 3> referenceFlags{};
};

/// A plane that the user places on the models: to project measurements onto it, or to cut with it.
class CustomPlane : public Utils::RefCounted
{
public:
    /// The first two stand upright in the frame of the document and need one point, the last needs three.
    enum Kind : uint32_t { Sagittal = 0, Frontal = 1, Horizontal = 2 };

    CustomPlane(Geometry::Geometry* pOwner, const std::wstring& name, const Math::GeometryObjectPoint& first,
                uint32_t nKind);
    /// A horizontal one, through three places in the world.
    CustomPlane(Geometry::Geometry* pOwner, const std::array<Math::Point, 3>& places);

    const std::wstring& GetName() const { return data.name; }
    /// An undo step of its own.
    void SetName(const std::wstring& name);
    bool IsVisible() const { return data.visible; }
    /// An undo step of its own.
    void SetVisible(bool bVisible);
    void SetOwner(Geometry::Geometry* pDocument) { pOwner = pDocument; }
    uint32_t GetKind() const { return nKind; }

    /// Takes the point for the next one that is missing, into the set or as an undo step of its own. False
    /// when none is.
    bool AddPoint(const Math::GeometryObjectPoint& point, History::HistorySet* pSet);
    void SetPoint(uint32_t nIndex, const Math::GeometryObjectPoint& point, bool bWithHistory);
    void SetPointNoHistory(uint32_t nIndex, const Math::GeometryObjectPoint& point);
    /// The first point near (x, y) on the screen, or NoPoint. With bWithHistory the drag that follows is one
    /// undo step.
    uint32_t Pick(float x, float y, const Math::Matrix& view, bool bWithHistory);
    /// The points go over to the models of their jaws.
    void RemapObjectIds(uint32_t nLowerJawCode, uint32_t nUpperJawCode, History::HistorySet* pSet);

    /// Before a change of the data.
    void Record(History::HistorySet* pSet);

    /// These three leave it at what it was made with while points are missing or lie on one line.
    Math::Plane& GetPlane(Math::Plane& out) const;
    Math::ClipPlane& GetClipPlane(Math::ClipPlane& out) const;
    /// One of three places that the plane goes through.
    bool GetPlanePoint(int nIndex, Math::Point& out) const;

    /// The points, the lines between them and a piece of the plane as large as the case.
    void Draw() const;

    CustomPlaneData data;
    Geometry::Colour drawColour;

private:
    Math::Point GetWorldPoint(size_t nIndex) const;
    /// Nothing while the plane isn't determined.
    std::optional<std::array<Math::Point, 3>> GetDefiningPoints() const;
    void NotifyChanged() const;

    Geometry::Geometry* pOwner;
    uint32_t nKind;
};

} // namespace Kiru::Measurements

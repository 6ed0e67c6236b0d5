#pragma once

#include "kiru/math/points.h"

#include <array>
#include <cstdint>
#include <string>

namespace Kiru::Math
{
struct Matrix;
}

namespace Kiru::Brackets
{

inline constexpr uint32_t NoLibrary = 0xFFFFFFFF;

/// The library that was last given to a bracket; at first the catalogue's first.
uint32_t GetCurrentLibrary();

/// What can be dragged of a bracket.
enum Handle : uint32_t {
    NoHandle = 0,
    MesialDistalHandle = 1,
    VerticalHandle = 4,
    AxialHandle = 8,
    AngulationHandle = 16,
    SagittalHandle = 32,
    /// Of an articulated bracket.
    ArmHandle = 64,
};

template <size_t Count>
using ObjectPoints = std::array<Math::GeometryObjectPoint, Count>;

/// All that editing changes of one tooth's bracket; undo copies it whole. Points are in the coordinates of
/// the tooth's object, angles in degrees. An index out of range gives an empty point and sets nothing.
struct BracketData {
    Math::Point GetToothMeasurementPoint(uint32_t i) const
    {
        return GetToothMeasurementObjectPoint(i).ptPosition;
    }
    Math::GeometryObjectPoint GetToothMeasurementObjectPoint(uint32_t i) const;
    /// One of the two width points.
    void SetToothMeasurementPoint(const Math::GeometryObjectPoint& point, uint32_t i);
    void SwapToothMeasurementPoints();
    void ClearToothMeasurementFlags() { toothMeasurementPointsSet = {}; }
    /// All four are set, and none is at the origin.
    bool HasToothMeasurementPoints() const;
    /// For readers: with one of them at the origin, none counts.
    void ValidateToothMeasurementPoints();
    Math::Point GetToothMeasurementCenter() const;
    /// The first two exchanged where need be, so that all teeth of a jaw have their ends in the same order.
    Math::Point GetOrderedToothMeasurementPoint(uint32_t i, bool bUpper) const;

    Math::Point GetBracketPoint(uint32_t i) const { return GetBracketObjectPoint(i).ptPosition; }
    Math::GeometryObjectPoint GetBracketObjectPoint(uint32_t i) const;
    void SetBracketObjectPoint(const Math::GeometryObjectPoint& point, uint32_t i);
    /// Stores the point as one that isn't set.
    void ClearBracketObjectPoint(const Math::GeometryObjectPoint& point, uint32_t i);
    bool AreBracketPointsSet(bool bThree) const;

    Math::Point GetReferencePoint(uint32_t i) const;
    void SetReferencePoint(uint32_t i, const Math::Point& point)
    {
        referencePoints[i > 0].ptPosition = point;
    }
    bool HasReferencePoints() const;

    Math::Point GetAxisPoint(uint32_t i) const { return axisPoints[i > 0].ptPosition; }
    void SetAxisPoint(uint32_t i, const Math::Point& point) { axisPoints[i > 0].ptPosition = point; }
    void SetAxisPoints(const Math::GeometryObjectPoint& a, const Math::GeometryObjectPoint& b)
    {
        axisPoints = {a, b};
    }
    /// As long as the axis.
    Math::Vector GetAxisDirection() const;

    /// The reference points, the axis and the last two tooth-measurement points follow from the bracket
    /// points. False while one of those is missing.
    bool UpdateFromThreeBracketPoints();
    bool UpdateFromFourBracketPoints();
    /// Makes the axis 22 mm long, from 12 mm beyond its first point.
    void UpdateFromAxisPoints();

    /// That of the current mode.
    float GetAngulation() const;
    // Angles come to lie between -180 and 180.
    void SetAngulation(float fAngle);
    void SetValueAroundAxial(float fAngle);
    void SetValueAroundSagittal(float fAngle);
    /// From 0.01 to 0.99.
    void SetMesialDistalFraction(float fFraction);
    /// At least 1 mm.
    void SetEdgeArcLength(float fLength);
    /// It becomes the current library.
    void SetLibraryId(uint32_t nLibrary);
    /// Nothing takes it back: files have always held it that way.
    void SetSelected(bool) { selected = true; }

    bool IsHandleShown(Handle handle) const { return (shownHandles & handle) != 0; }
    /// Shows the handles that go with the mode and with acceptance.
    void UpdateHandles();

    /// Every point that is there moves; empty ones stay empty.
    void Transform(const Math::Matrix& m);

    // The keys of the catalogue. The bracket may be one that is made for another tooth.
    uint32_t libraryId = NoLibrary;
    uint32_t toothIndex = 0;
    uint32_t bracketNumber = 0;
    uint32_t tork = 0;

    bool accepted = false;
    /// The bracket has left the surface: it is turned and shifted from its last normal placement.
    bool afterMode = false;
    uint32_t shownHandles = MesialDistalHandle | VerticalHandle | AngulationHandle | ArmHandle;

    /// The ends of the tooth along the arch in any order, then the last and the first bracket point.
    ObjectPoints<4> toothMeasurementPoints;
    /// On the long axis: in the middle of the gum line, and 15 mm from there towards the biting edge.
    ObjectPoints<2> referencePoints;
    /// Across the tooth: the outer gum line, the edge or the outer cusp, on back teeth the inner cusp, and
    /// the gum line on the tongue's side.
    ObjectPoints<4> bracketPoints;
    bool referencePointsValid = false;
    std::array<bool, 2> referencePointsSet{};
    std::array<bool, 4> bracketPointsSet{};
    std::array<bool, 4> toothMeasurementPointsSet{};
    /// What the next click sets. Here, so that undo takes them back with the points.
    uint32_t nextBracketPoint = 0;
    uint32_t nextToothMeasurementPoint = 0;

    /// Where across the tooth's width the bracket's section lies; 0 until somebody has said.
    float mesialDistalFraction = 0;
    /// Where between the last two tooth-measurement points the fitted axis starts.
    float axisFraction = 0;
    /// From the biting edge to the bracket, along the section.
    float edgeArcLength = 0;
    float angulation = 0;
    float afterModeAngulation = 0;
    // After mode: turns about the bracket's mesial-distal and its vertical axis, and shifts along the normal
    // of its base, the mesial-distal and the vertical axis.
    float valueAroundAxial = 0;
    float valueAroundSagittal = 0;
    float offset = 0;
    float secondOffset = 0;
    float thirdOffset = 0;

    /// The tooth has a bracket, not only points.
    bool bracketSet = false;
    /// The last placement succeeded.
    bool placed = false;
    bool selected = false;

    /// With the teeth lined up on the wire: the distance from the bracket before, and the angle and the point
    /// of the arch at this one.
    float archSpacing = -1;
    float archAngle = 0;
    Math::GeometryObjectPoint archPoint;

    /// The anchor on the surface, 10 mm from it along the arch, and 10 mm towards the biting edge.
    std::array<Math::Point, 3> guidePoints;
    ObjectPoints<2> axisPoints;
    bool axisReversed = false;
    /// The pose: [1] is the middle of the slot, [0] and [2] lie along it, [3] towards the biting edge.
    ObjectPoints<4> cataloguePoints;
    /// The same after the last normal placement, the last one turned by the torque.
    ObjectPoints<4> torquedPoints;

    // Case files carry these, and nothing else looks at them. Old studies have their reference points in the
    // middles of the legacy points.
    ObjectPoints<4> legacyPoints;
    uint8_t spareFlag = 0;
    float storedValue = 0;
    bool storedFlag = false;
    uint32_t storedNumber = 0;
    std::wstring firstName;
    std::wstring secondName;

    // Of an articulated bracket.
    uint32_t motionType = 0;
    bool firstMotionFlag = false;
    bool secondMotionFlag = false;
    float swingAngle = 0;
    float tiltAngle = 0;
};

} // namespace Kiru::Brackets

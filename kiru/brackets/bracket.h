#pragma once

#include "kiru/brackets/bracketdata.h"
#include "kiru/brackets/placing/sectionfit.h"
#include "kiru/math/matrix.h"
#include "kiru/utils/ref.h"

#include <memory>
#include <span>

namespace Kiru::Geometry
{
class Geometry;
class GeometryObject;
} // namespace Kiru::Geometry

namespace Kiru::History
{
class HistorySet;
}

namespace Kiru::Brackets
{

struct OverlayColours;

/// What a bracket from the catalogue and an articulated one have in common.
class Bracket
{
public:
    virtual ~Bracket() = default;

    bool IsLowerJaw() const { return data.toothIndex >= 16; }
    bool IsBracketSet() const { return data.bracketSet; }
    bool IsBracketPlaced() const { return data.bracketSet && data.placed; }
    bool IsAccepted() const { return data.accepted; }
    bool IsAfterMode() const { return data.afterMode; }
    bool IsSelected() const { return data.selected; }
    bool HasToothMeasurementPoints() const { return data.HasToothMeasurementPoints(); }
    bool HasReferencePoints() const { return data.HasReferencePoints(); }

    // bracket.cpp: on the tooth
    /// From the bracket's own frame to the tooth's: X into the tooth, Y along the slot, Z to the gum.
    Math::Matrix GetCatalogPointFrame() const;
    // As those of sectionfit.h. Without bForce only the first fit of a bracket does anything.
    bool FitFromBracketPoints(Geometry::GeometryObject* pTooth, bool bForce);
    bool FitFromToothMeasurementPoints(Geometry::GeometryObject* pTooth, bool bForce);
    /// Finds again what no file holds: the section and the guide points. The pose stays.
    void UpdateSection(Geometry::GeometryObject* pTooth);
    /// On the faces of the section.
    std::optional<RayHit> CastRayOnFaces(Geometry::GeometryObject* pTooth, const Math::Point& origin,
                                         const Math::Vector& direction) const;

    // bracket_handles.cpp: the matrices lead from the tooth's frame to device coordinates
    /// What is under the cursor becomes the drag handle. The depth is that of its point there.
    Handle PickHandle(const Math::Matrix& toScreen, const Math::Point& cursor, float* pDepth);
    /// Where the cursor lies around the centre: 0 along b, 90 along a. It becomes that point of their plane.
    static float GetDragAngle(const Math::Matrix& toScreen, const Math::Point& centre, Math::Vector a,
                              Math::Vector b, Math::Point& cursor);
    /// Takes hold of the ring of the drag handle without a move; gives the cursor's angle on it.
    float BeginTurn(Geometry::GeometryObject* pTooth, const Math::Matrix& toScreen, const Math::Point& cursor)
    {
        TrackRing(pTooth, toScreen, cursor, true);
        return GetTurnAngle();
    }
    float GetTurnAngle() const { return drag_.fCurrentAngle; }

    BracketData data;
    /// Null for a record outside a case.
    Geometry::Geometry* pOwner;
    /// Of the last fit; no part of an undo step.
    Section section;
    Handle dragHandle = NoHandle;

protected:
    /// Its point at an angle is centre + u sin + v cos.
    struct Ring {
        Math::Point centre;
        Math::Vector u;
        Math::Vector v;

        Math::Point GetPoint(float fDegrees) const;
    };

    struct Drag {
        /// Where the ring was when it was taken.
        Ring ring;
        float fStartAngle = 0;
        float fCurrentAngle = 0;
        /// The sector that has been swept is shown.
        bool bRotating = false;
        /// Nothing has changed yet, and the first change needs an undo step.
        bool bRecordPending = false;
        /// The torqued points haven't followed yet.
        bool bPlacementPending = false;
    };

    Bracket(Geometry::Geometry* pDocument, uint32_t nToothIndex, uint32_t nTork);
    Bracket(const Bracket&) = default;
    Bracket& operator=(const Bracket&) = default;

    virtual FitOptions GetFitOptions() const = 0;
    virtual float GetTorque() const = 0;

    // bracket.cpp
    ToothSurface GetSurface(Geometry::GeometryObject& tooth) const;
    /// The one that the points allow.
    bool Fit(Geometry::GeometryObject* pTooth);
    /// Fits the bracket and brings it to rest. The torqued points, which carry the handles, follow unless it
    /// is being dragged.
    void RestOnTooth(Geometry::GeometryObject* pTooth, std::span<const Math::Point> contacts,
                     bool bTranslateOnly);
    /// Takes the arrays of a library's mesh.
    static Utils::Ref<Geometry::GeometryObject> BuildMesh(std::span<const Math::Point> points,
                                                          std::span<const std::array<uint32_t, 3>> faces,
                                                          const Math::Matrix& frame);

    // bracket_handles.cpp
    bool IsDraggable() const { return data.bracketSet && !data.accepted && HasToothMeasurementPoints(); }
    /// Nothing while the ring is hidden, or before the first placement.
    std::optional<Ring> GetRing(Handle handle) const;
    /// With the teeth on the wire the bracket stands still, and the tooth moves under it.
    bool IsOnWire() const;
    /// How far a move of the mouse leads along the drag handle's arrow: millimetres towards the gum, or units
    /// of the screen against Y.
    float GetArrowWay(const Math::Matrix& toScreen, const Math::Point& previous,
                      const Math::Point& current) const;
    /// Changes the arc length or the fraction by such a way.
    void MoveAlongArrow(float fWay);
    /// The angle swept on the drag handle's ring since the move before.
    float TrackRing(Geometry::GeometryObject* pTooth, const Math::Matrix& toScreen, Math::Point cursor,
                    bool bFirstMove);

    // bracket_draw.cpp: in the tooth's frame
    void SetBodyColour() const;
    void DrawReferenceLine() const;
    void DrawOverlay(const OverlayColours& colours) const;

    Drag drag_;
    bool bFitted_ = false;
};

} // namespace Kiru::Brackets

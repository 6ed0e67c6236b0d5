#pragma once

#include "kiru/geometry/scene/item3d.h"
#include "kiru/math/colour.h"
#include "kiru/math/matrix.h"
#include "kiru/math/points.h"
#include "kiru/utils/ref.h"

#include <array>
#include <cstdint>
#include <map>
#include <vector>

namespace Kiru::Geometry
{

class Geometry;
class GeometryGroup;
class GeometryObject;
struct Ring;

/// The state of a placed item that editing changes; undo copies it whole. An item's transform is
/// matrix × secondMatrix.
struct MoveableParameters {
    int groupId = Item3D::NoGroupId();
    Math::Matrix matrix;
    Math::Matrix auxiliaryMatrix;
    /// Copies of the manipulator's axes, taken when a ring is grabbed.
    Math::Vector ringAxisB;
    Math::Vector ringAxisA;
    Math::Vector ringAxisC;
    /// Centres of rotation, in the document's frame; the first two move with the item.
    std::array<Math::Point, 3> pivotPoints;
    /// An attachment's place on its tooth.
    Math::Matrix localMatrix;
    Math::Matrix secondMatrix;
    float axisTravelB = 0;
    float axisTravelA = 0;
    float axisTravelC = 0;
    uint32_t pivotIndex = 0;
    uint32_t grabAngle = 0;
    bool visible = true;
    Colour colour;
    /// The item follows the movement of the lower jaw.
    bool useMotionMatrix = true;
    bool locked = false;
    bool manipulatorShown = true;
    /// By aligner stage: the matrix, and the distance and angle since the stage before.
    std::map<int, Math::Matrix> stageMatrices;
    std::map<int, float> stageTranslations;
    std::map<int, float> stageRotations;

    void SetMatrix(const Math::Matrix& newMatrix) { matrix = newMatrix; }
};

/// What is grabbed: the shaft of an axis (a move along it) or the ring about it (a turn).
enum ManipulatorHandle : uint32_t {
    NoHandle = 0,
    ShaftB = 1,
    ShaftC = 2,
    ShaftA = 4,
    RingB = 8,
    RingC = 16,
    RingA = 32,
    AnyShaft = ShaftA | ShaftB | ShaftC,
    AnyRing = RingA | RingB | RingC,
};

/// Passed through the duplication of items; whoever starts it owns it and puts the results into the case.
struct DuplicateContext {
    uint32_t groupIdForCopies = static_cast<uint32_t>(Item3D::NoGroupId());
    uint32_t nextGroupId = 0;
    uint32_t mirror = 0;
    History::HistorySet* set = nullptr;
    std::vector<Utils::Ref<GeometryObject>> objects;
    std::vector<Utils::Ref<GeometryGroup>> groups;
};

/// An item that can be placed, moved, turned, hidden and locked. Operations work on the item and all below
/// it, and each visited item records its own undo command.
class Moveable : public Item3D
{
public:
    explicit Moveable(Geometry* pDocument);

    int& GetGroupIdRef() override { return GetParameters()->groupId; }
    const int& GetGroupIdConstRef() const override { return GetParameters()->groupId; }

    virtual bool IsTooth() const = 0;
    /// Glued to a tooth, over which it is moved.
    virtual bool IsAttachment() const { return false; }

    virtual void Translate(const Math::Vector& offset, bool bRecord, History::HistorySet* pSet,
                           bool bAttachment);
    /// About the pivot, by angles about the document's x, y and z.
    virtual void Rotate(const float angles[3], bool bRecord, History::HistorySet* pSet, bool bAttachment);

    // moveable_manipulator.cpp: the handles around the pivot. The matrix leads from the document's frame to
    // the mouse's device coordinates.
    /// They can be seen and taken with the keys that are held now.
    virtual bool AreHandlesActive() const;
    /// The handle under the mouse.
    virtual uint32_t PickManipulatorHandle(const Math::Matrix& toDevice, const float mouse[2],
                                           bool bAllowRotation);
    /// Of those that move an attachment over its tooth.
    virtual uint32_t PickPlanarManipulatorHandle(const Math::Matrix& toDevice, const float mouse[2],
                                                 bool bAllowRotation);
    uint32_t StartManipulation(const Math::Matrix& toDevice, const float mouse[2], bool bAllowRotation);
    void StopManipulation();
    bool IsManipulating() const { return moving || rotating; }
    Math::Vector GetHandleAxis(uint32_t nHandle) const;
    /// Under the view's matrices. Without bFull, what belongs to axis C is left out.
    void DrawManipulator(const Math::Matrix& documentMatrix, const Math::Matrix& motionMatrix,
                         bool bShowRings, bool bRequireShown, bool bFull);
    /// How far a drag with a modifier key has gone, in words: 1 a move, 2 a turn.
    void DrawTransformReadout(const Math::Matrix& documentMatrix, const Math::Matrix& motionMatrix,
                              uint32_t nMode) const;

    // moveable_drag.cpp: one event of a drag. The first one picks the handle and records into the set.
    /// Along the grabbed shaft, by the part of the delta that runs along it.
    void DragTranslate(const Math::Matrix& toDevice, const float mouse[2], const Math::Vector& delta,
                       bool bFirst, History::HistorySet* pSet, bool bAttachment);
    /// With the grabbed ring, or about a grabbed shaft by its angle. Returns the angle turned with a ring.
    float DragRotate(const Math::Matrix& toDevice, const float mouse[2], bool bAllowRotation,
                     const float shaftAngles[3], bool bFirst, History::HistorySet* pSet, bool bAttachment);
    void RotateActiveRing(float angle, History::HistorySet* pSet, bool bAttachment);
    /// Counter-clockwise.
    void RotateInViewPlane(const Math::Matrix& toDevice, float angle, bool bRecord,
                           History::HistorySet* pSet);
    void DragRotateInViewPlane(const Math::Matrix& toDevice, const float mouse[2], bool bFirst,
                               History::HistorySet* pSet);
    /// The pivot alone, along the grabbed shaft.
    void DragPivotPoints(const Math::Matrix& toDevice, const float mouse[2], const Math::Vector& delta,
                         bool bFirst);
    /// Along the grabbed shaft: 20 mm double the size.
    void DragScale(const Math::Vector& delta, bool bRecord, History::HistorySet* pSet, bool bAttachment);

    virtual void CalculateAxes() = 0;
    virtual MoveableParameters* GetParameters() = 0;
    virtual const MoveableParameters* GetParameters() const = 0;

    virtual bool IsVisible() const { return GetParameters()->visible; }
    /// Without a set, bCommit makes an undo step of the change.
    virtual void SetVisible(bool bVisible, History::HistorySet* pSet, bool bCommit);
    virtual Math::Matrix& GetTransform(Math::Matrix& out) const;
    virtual Math::Matrix& GetParentMatrix(Math::Matrix& out) const;
    /// False, and identity, unless the lower jaw carries the item: its own matrix and its pivots then stand
    /// in the frame of the jaw.
    virtual bool GetCarrierMatrix(Math::Matrix& out) const;
    virtual Math::Point& GetCenter(Math::Point& out) const;
    /// Adds the copy to the context; null on failure.
    virtual Item3D* Duplicate(DuplicateContext& context);
    virtual bool IsManipulatorShown() const { return GetParameters()->manipulatorShown; }
    virtual void SetManipulatorShown(bool bShown) { GetParameters()->manipulatorShown = bShown; }
    virtual bool IsLocked() const { return GetParameters()->locked; }
    virtual void SetLocked(bool bLocked);
    virtual void SetOwner(Geometry* pDocument) { owner = pDocument; }
    virtual bool IsLowerJawObject() const { return false; }
    virtual Math::Point& GetReferencePoint(Math::Point& out) const;

    Math::Matrix& GetMatrix(Math::Matrix& out) const { return out = GetParameters()->matrix; }
    Math::Matrix& GetSecondMatrix(Math::Matrix& out) const { return out = GetParameters()->secondMatrix; }
    /// Without undo and notification, for readers.
    void SetMatrixDirect(const Math::Matrix& matrix) { GetParameters()->matrix = matrix; }
    void SetSecondMatrix(const Math::Matrix& matrix) { GetParameters()->secondMatrix = matrix; }

    /// The centre of the manipulator, in the document's frame.
    Math::Point GetPivot() const;

    bool moving = false;
    bool rotating = false;
    Geometry* owner;
    float startAngle = 0;
    float currentAngle = 0;
    float sweptAngle = 0;
    Math::Point startEulerAngles;
    Math::Point startTranslation;
    /// The manipulator's axes in the document's frame, 20 mm long. For a tooth, A is its long axis.
    Math::Vector axisA;
    Math::Vector axisB;
    Math::Vector axisC;
    uint32_t activeHandle = NoHandle;
    float dragDistance = 0;
    /// How an attachment sits on its tooth.
    Math::Point anchorPoint;
    std::array<Math::Point, 3> framePoints;
    uint32_t anchorVertex = 0;

private:
    enum class Target { ShownMatrix, OwnMatrix };

    void RecordAll(History::HistorySet* pSet, bool bAttachment);
    /// Moves the item and all below it, with their pivots, by a matrix in the document's frame.
    void Move(const Math::Matrix& move, Target target);
    void MoveOnTooth(const Math::Matrix& move);
    void MovePivots(const Math::Matrix& move);
    /// The matrix that a move of the item changes: its own or, while aligner stages are shown, that of the
    /// stage.
    Math::Matrix& GetEditableMatrix();

    /// With the axes as they were when it was grabbed, and as they are.
    Ring GetGrabbedRing() const;
    Ring GetRing(uint32_t nHandle) const;
    void SetHandleColour(uint32_t nHandle, float alpha) const;
    void DrawRings(float alpha, bool bFull) const;
    void DrawShafts(float alpha, bool bFull) const;
    void DrawManipulatorTexts(bool bShowRings, bool bFull) const;
    /// The angle turned since the event before.
    float TrackAngle(float angle, bool bFirst);
};

} // namespace Kiru::Geometry

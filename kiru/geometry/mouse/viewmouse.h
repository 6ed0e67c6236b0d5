#pragma once

#include "kiru/geometry/mouse/mousedrag.h"
#include "kiru/math/matrix.h"
#include "kiru/math/points.h"

#include <cstdint>
#include <memory>
#include <vector>

namespace Kiru::History
{
class HistorySet;
}

namespace Kiru::Geometry
{

class CasePart;
class Geometry;
class GeometryObject;
class Moveable;

/// What the mouse does to the case in its views. A view makes the jaws visible that it shows, and gives the
/// place of the mouse in device coordinates and the matrix that leads there from the case.
class ViewMouse
{
public:
    explicit ViewMouse(Geometry& document) : document_(document) {}

    /// Of the left button. False when there is nothing to take hold of: the drag is the view's then.
    bool Press(const Math::Point& place, const Math::Matrix& view);
    void Move(const Math::Point& place, const Math::Matrix& view);
    void Release();
    /// Moves or turns what is held, in units of 120 for a notch. False when nothing is held.
    bool Wheel(int nUnits);
    /// A press and release of the left button at one place, where nothing was taken: selects.
    void Click(const Math::Point& place, const Math::Matrix& view);
    void DoubleClick(const Math::Point& place, const Math::Matrix& view);
    /// False when no subject wants it for itself: the view then picks a point for the current tool.
    bool RightClick(const Math::Point& place, const Math::Matrix& view);
    /// Closes a contour.
    void DoubleRightClick(const Math::Point& place, const Math::Matrix& view);
    /// Without a button. True over something that a press would take.
    bool Hover(const Math::Point& place, const Math::Matrix& view);
    void Leave() { LightHandle(0); }

    bool IsDragging() const { return target_.kind != Kind::Nothing; }
    bool IsDraggingOutline() const { return target_.kind == Kind::Outline; }
    /// The ring of the view outline that the mouse is over or holds; 0 for none.
    uint32_t GetOutlineRing() const { return nOutlineRing_; }
    bool IsBrushing() const { return target_.kind == Kind::BrushStroke; }
    /// A drag has moved or marked something.
    bool IsMoving() const { return nCommand_ != 0 || IsBrushing(); }

private:
    enum class Kind {
        Nothing,
        /// What a part of the case has found.
        OfPart,
        /// A corner, the middle, the depth or a ring of the view outline.
        Outline,
        // The selected item, by its manipulator or by itself with a modifier key.
        Shaft,
        Ring,
        ItemWithControl,
        ItemWithShift,
        BrushStroke,
        // Points picked on an object, kept with it.
        ContourPoint,
        HolePoint,
        ObjectPoint,
        // Points picked on objects, kept with the case.
        ModelPoint,
        OrientationPoint,
        PlanePoint,
        // Points in space.
        TargetPoint,
        WaferPoint,
        /// The two condyles, then the incisal point.
        CondylePoint,
    };
    struct Target {
        Kind kind = Kind::Nothing;
        /// The handle of a manipulator, or which point it is.
        uint32_t nIndex = 0;
        /// The object that has the point.
        uint32_t nObject = 0;
        /// Along which a point in space moves.
        Math::Vector axis{};
        std::shared_ptr<MouseDrag> pDrag{};
    };
    using Place = MousePlace;

    // viewmouse_targets.cpp
    Target Find(const Place& mouse) const;
    Target EditPointHitTest(const Place& mouse) const;
    Target ModelPointHitTest(const Place& mouse) const;
    Target TargetPointHitTest(const Place& mouse) const;
    Target OrientationPointHitTest(const Place& mouse) const;
    Target HandleHitTest(const Place& mouse) const;
    Target ManipulatorHitTest(const Place& mouse) const;
    Target FindOfPart(DragRank rank, const Place& mouse) const;
    Target FindEditedPoint(const Place& mouse) const;
    Target FindPoint(const Place& mouse, const std::vector<Math::GeometryObjectPoint>& points,
                     Kind kind) const;
    Target FindOutline(const Place& mouse) const;
    Target FindPointHandle(const Place& mouse) const;
    Target FindPicturePlane(const Place& mouse) const;
    /// The selected item itself, while one modifier key is held.
    Target FindItem(const Place& mouse) const;

    bool AskParts(bool (CasePart::*pAnswer)(const MousePlace&), const Place& mouse) const;
    void LightHandle(uint32_t nHandle);
    void Brush(const Place& mouse);
    void DragOfPart(const Place& mouse);
    void DragItem(const Place& mouse);
    void BeginItemStep(const Moveable& item, std::unique_ptr<History::HistorySet> pSet);
    void StartReadout(Moveable& item);
    void DragSurfacePoint(const Place& mouse);
    void DragSpacePoint(const Place& mouse);
    /// True for the first move of a drag, which has to be recorded for undo.
    bool IsNewStep() const;

    Geometry& document_;
    Target target_;
    /// Where the mouse was at the event before.
    Math::Point last_;
    /// The first one that the drag has recorded for undo.
    uint32_t nCommand_ = 0;
    uint32_t nOutlineRing_ = 0;
};

} // namespace Kiru::Geometry

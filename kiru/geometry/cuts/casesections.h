#pragma once

#include "kiru/geometry/cuts/holderclipplane.h"
#include "kiru/geometry/document/casepart.h"

#include <array>
#include <optional>
#include <vector>

namespace Kiru::Math
{
class ClipPlane;
}

namespace Kiru::Geometry
{

class GeometryObject;

/// Cuts that can be taken back without undo: one half of an object stands in the case, and remembers the
/// other half and the whole, which Geometry::ResetSection brings back. They let one look into the case, or
/// give the models of aligner stages a flat base. An object that a plane misses stays as it is.
class CaseSections : public CasePart
{
public:
    struct SectionPlane {
        std::array<Math::Point, 3> points;
        /// The other half is shown.
        bool bReverse = false;
    };

    using CasePart::CasePart;

    /// Of all objects, what lies above the plane in the world stays in view. Without a set nothing happens.
    void SectionByPlane(const Math::ClipPlane& plane, History::HistorySet* pSet);
    void SectionByThreePoints(const Math::Point& p1, const Math::Point& p2, const Math::Point& p3,
                              History::HistorySet* pSet);
    /// The merge cut: the half with the teeth stays, which is the lower one of an upper jaw.
    void SectionObjectsByPlane(std::vector<GeometryObject*> objects, const Math::ClipPlane& plane,
                               History::HistorySet* pSet);
    /// The merge cut of all objects of a jaw by its plane, if it has one.
    void CutByMergePlane(bool bUpper, History::HistorySet* pSet);
    /// The case shows halves of objects, and not their wholes.
    bool HasHalves() const;
    /// Ends all cuts. The aligner stages that were planned for a half go over to its whole.
    void BringBackWholes(History::HistorySet& set);
    /// What was cut when the case was saved is cut again.
    void RestoreMergeCut();
    /// After the objects have moved: the section planes and the merge cut, on the uncut objects.
    void RecalculateSections(History::HistorySet* pSet);
    /// Recording without a set is an undo step.
    void ClearSectionPlanes(History::HistorySet* pSet, bool bRecord);

    /// Above the upper crowns and below the lower ones, unless both planes are there already.
    void ResetMergeCutPlanes();
    void ClearMergeCutPlanes();
    static HolderClipPlane MakeMergePlane(const Math::Point& centre, float fSize);
    /// Through a point in the world, as an undo step. What was cut is whole again, and the planes are shown.
    void PlaceMergeCutPlane(bool bUpper, const Math::Point& point);

    void Clear() override;
    void CopyFrom(const Geometry& source) override;
    void OGLDraw(const JawMotionTransform& transform) override;
    /// In the step that cuts the models of aligners, it places the plane of the jaw that it hits.
    bool RightClick(const MousePlace& mouse) override;

    std::vector<SectionPlane> vSectionPlanes;
    std::optional<HolderClipPlane> upperMergePlane;
    std::optional<HolderClipPlane> lowerMergePlane;
    /// The objects are cut by the merge planes, and are cut anew when they have moved.
    bool bSectionsCut = false;

private:
    /// Keeps what lies above the plane, or else what lies below.
    void Cut(GeometryObject& object, Math::ClipPlane plane, bool bKeepAbove, History::HistorySet* pSet);
    float GetHalfWidthOfCase() const;
};

} // namespace Kiru::Geometry

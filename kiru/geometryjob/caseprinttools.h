#pragma once

#include "kiru/geometry/document/casepart.h"

namespace Kiru::Geometry
{

class GeometryObject;

/// What the tools of the print models show in the views and do with the mouse. Their points and planes are
/// kept by the objects.
class CasePrintTools : public CasePart
{
public:
    using CasePart::CasePart;

    /// With the hole tool; an undo step. False when there is no point under the mouse.
    bool RemoveHoveredHolePoint(const MousePlace& mouse);

    void Clear() override {}
    void CopyFrom(const Geometry& /*source*/) override {}
    void OGLDraw(const JawMotionTransform& transform) override;
    std::unique_ptr<MouseDrag> FindDrag(DragRank rank, const MousePlace& mouse) override;
    bool DoubleClick(const MousePlace& mouse) override { return RemoveHoveredHolePoint(mouse); }
    bool RightClick(const MousePlace& mouse) override;

private:
    /// Null when no point is under the mouse.
    GeometryObject* FindHolePoint(const MousePlace& mouse, int& nIndex) const;
    void DrawCutPlanes() const;
};

} // namespace Kiru::Geometry

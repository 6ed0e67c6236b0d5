#pragma once

#include "kiru/geometry/document/casepart.h"

namespace Kiru::Cephalometry
{

class Cephalometry;

/// What a right click on the X-ray does.
enum TracingTool : uint32_t {
    HelpLineTool = 32,
    /// With Control a new contour begins.
    SoftTissueTool = 33,
    /// With Control the whole contour goes.
    RemoveSoftTissueTool = 34,
    LandmarkTool = 35,
};

/// Shows and edits the tracing of the X-ray that a case model shows. The tracings belong to their pictures,
/// and come only from study files.
class CaseCephalometry : public Geometry::CasePart
{
public:
    using CasePart::CasePart;

    /// Null without one. Its picture may be another model's: from here on it tells this one of its changes.
    Cephalometry* GetCurrentXRayTracing() const;
    void EndCephalometryContourEdit();

    void Clear() override { pBeingRead.reset(); }
    /// The pictures bring their tracings along.
    void CopyFrom(const Geometry::Geometry&) override {}
    void OGLDraw(const Geometry::JawMotionTransform& transform) override;
    std::unique_ptr<Geometry::MouseDrag> FindDrag(Geometry::DragRank rank,
                                                  const Geometry::MousePlace& mouse) override;
    bool RightClick(const Geometry::MousePlace& mouse) override;

    /// The soft-tissue tool chooses the current contour and adds no points.
    bool bSelectingContour = false;
    /// While a study file is read: the tracing that the next chunks belong to.
    std::shared_ptr<Cephalometry> pBeingRead;

private:
    /// False beside the picture, and when none is shown.
    bool PickPicture(const Geometry::MousePlace& mouse, Math::Point& out) const;
    /// The ring of the current contour turns it, the middle of the ring moves it.
    std::unique_ptr<Geometry::MouseDrag> ImageContourHitTest(Cephalometry& tracing, const Math::Point& point);
};

} // namespace Kiru::Cephalometry

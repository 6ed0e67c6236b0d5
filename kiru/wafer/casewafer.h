#pragma once

#include "kiru/geometry/document/casepart.h"
#include "kiru/utils/ref.h"

namespace Kiru::Geometry
{
class GeometryObject;
}

namespace Kiru::Math
{
class ClipPlane;
struct Plane;
} // namespace Kiru::Math

namespace Kiru::Wafer
{

/// The limits of the jig height, in millimetres.
inline constexpr float LeastThickness = 1.5f;
inline constexpr float GreatestThickness = 10;

/// The transfer wafers of a case model: plates with the impression of the teeth and a jig for every accepted
/// bracket. The wafer points are among the document's parameters, and the wafers are objects like any other.
class CaseWafer : public Geometry::CasePart
{
public:
    using CasePart::CasePart;

    // casewafer.cpp: the wafer points, which are three in the plane of the bite and the corners of an outline
    /// Both of the following, unless there are three points already. Without a set it is an undo step.
    void PrepareWaferPoints(History::HistorySet* pSet = nullptr);
    /// Up to three between the jaws. With one jaw alone they lie on its biting edges, and there are none
    /// where its teeth aren't marked.
    void CalculateWaferPoints();
    /// The rectangle in the plane of the first three points around the teeth that come near it.
    void CalculateWaferOutline();
    /// There is one jaw, and its marks don't tell the plane of its biting edges.
    bool IsAloneWithoutPlane() const;

    void Clear() override { sFailure_.clear(); }
    void CopyFrom(const Geometry::Geometry& /*source*/) override {}
    void OGLDraw(const Geometry::JawMotionTransform& transform) override;

    // casewafer_segments.cpp: false when a tooth or its points are missing
    /// Two planes, upright on the reference, that part the teeth from their neighbours and face each other.
    bool GetBracketsSegmentClipPlanes(uint32_t nStartSlot, uint32_t nEndSlot, const Math::Plane& reference,
                                      Math::ClipPlane& endPlane, Math::ClipPlane& startPlane) const;
    /// The point between two neighbours and the direction of the arch there. With bFirstFacing, B comes
    /// before A along the arch.
    bool GetBracketsSegmentMiddlePointAndPlane(uint32_t nSlotA, uint32_t nSlotB, Math::Point& middle,
                                               Math::Vector& direction, bool bFirstFacing) const;

    // casewafer_job.cpp
    /// For the jaws and with the thickness of Tabs::GetWaferParameters, behind the document's progress host.
    /// The wafers get this name and replace earlier ones, and the wafer points are used up, or made for this
    /// time: one undo step. A failure changes nothing. What teeth lack that were cut out, the scans know that
    /// the case has kept.
    bool CreateWafers(const std::wstring& name, const Geometry::Geometry* pScans = nullptr);
    /// What a jaw that is alone lacks for its wafer, in the user's words; empty for nothing.
    std::wstring GetMissingMarks() const;
    /// Why the last CreateWafers has failed, in the user's words.
    const std::wstring& GetFailure() const { return sFailure_; }
    /// Null for a jaw without one.
    Geometry::GeometryObject* GetWaferOfJaw(bool bUpper) const;
    /// For who changes which brackets of a jaw are accepted: its jigs would be those of an earlier plan.
    void RemoveWafer(bool bUpper, History::HistorySet& set);

private:
    bool ThreadCreateWafers(std::vector<Utils::Ref<Geometry::GeometryObject>>& wafers,
                            const Geometry::Geometry* pScans);

    std::wstring sFailure_;
};

} // namespace Kiru::Wafer

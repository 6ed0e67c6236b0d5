#pragma once

#include "kiru/geometry/document/casepart.h"
#include "kiru/implants/implant.h"

namespace Kiru::Implants
{

/// The implants of a case model. They come only from study files.
class CaseImplants : public Geometry::CasePart
{
public:
    using CasePart::CasePart;

    /// Null when the index names none.
    Implant* GetSelectedImplant() const;
    /// Adds the name and the size of the selected one to what else is selected.
    void AppendSelectionLabel(std::wstring& label) const;

    void Clear() override;
    void CopyFrom(const Geometry::Geometry& source) override;
    void OGLDraw(const Geometry::JawMotionTransform& transform) override;
    std::unique_ptr<Geometry::MouseDrag> FindDrag(Geometry::DragRank rank,
                                                  const Geometry::MousePlace& mouse) override;

    std::vector<std::shared_ptr<Implant>> vImplants;
    int nSelectedImplant = -1;
    ImplantDisplay display;

private:
    bool AreShown() const;
    /// The selected one while its manipulator is offered; else null.
    Implant* GetManipulatedImplant() const;
    uint32_t ImplantManipulatorHitTest(const Geometry::MousePlace& mouse) const;
    /// The selected one is what the mouse is over, and may be taken with Control or with Shift.
    bool IsOverSelectedImplant(const Geometry::MousePlace& mouse) const;
};

} // namespace Kiru::Implants

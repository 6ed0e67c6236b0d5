#pragma once

#include "kiru/geometry/scene/moveable.h"
#include "kiru/implants/implantmodel.h"

namespace Kiru::Implants
{

struct ImplantParameters : Geometry::MoveableParameters {
    std::wstring strName;
    // These are only kept for the study file.
    bool bImplantFlag = false;
    uint32_t nImplantValue1 = 0;
    int32_t nIndex = -1;
};

/// What the case shows of its implants.
struct ImplantDisplay {
    bool bBody = true;
    bool bAngledPart = true;
    bool bSleeveOutline = false;
    bool bSleeveShell = false;
    bool bSleeve = true;
    bool bExtraMesh = false;
    bool bAxis = false;
    bool bTiltAxis = false;
    /// For an implant that has no outline of its sleeve; the height counts from the lower end of the body.
    float fSleeveDiameter = 0;
    float fSleeveHeight = 0;

    bool IsAnyPickable() const { return bBody || bAngledPart || bSleeveOutline || bSleeveShell; }
};

/// An implant that is placed in a case model. Always held by a shared pointer, since undo holds it too.
class Implant : public Geometry::Moveable, public std::enable_shared_from_this<Implant>
{
public:
    explicit Implant(Geometry::Geometry* pDocument) : Moveable(pDocument) {}

    /// The safety zones and all meshes, from the profiles; the pivot goes to their middle. False for a
    /// profile that isn't sound.
    bool Generate();
    /// The pivot goes along.
    void SetMatrix(const Math::Matrix& matrix, bool bRecord);

    double GetBodyTopRadius() const { return model.GetLayer(BodyLayer)->GetTopRadius(); }
    double GetBodyBottomRadius() const { return model.GetLayer(BodyLayer)->GetBottomRadius(); }
    double GetBodyLength(bool bOnlyWhenShown) const;
    /// In the document's frame: the middle of the body, a point up its axis, and one across it at this angle.
    std::array<Math::Point, 3> GetSectionFrame(float fDegrees) const;

    /// The matrix leads from the document's frame to device coordinates. The hit is in the frame of the
    /// implant, and has to be nearer than the depth, which it sets.
    bool Pick(float x, float y, const Math::Matrix& toDevice, float& fDepth, Geometry::PickHit& hit,
              const Geometry::PickFilter& accept = nullptr);
    // implant_draw.cpp
    void OGLDraw(const double* pDocumentMatrix, float alpha, bool bShowAxis, bool bShowTiltAxis);

    void NotifyTransformChanged() override;
    void NotifyStateChanged() override;
    void NotifyAppearanceChanged() override;
    void NotifyChanged() override;
    void NotifyRedraw() override;
    void RecordState(History::HistorySet* pSet) override;
    bool IsTooth() const override { return false; }
    /// Only with Shift or Control held.
    bool AreHandlesActive() const override;
    void CalculateAxes() override;
    ImplantParameters* GetParameters() override { return &parameters; }
    const ImplantParameters* GetParameters() const override { return &parameters; }

    ImplantModel model;
    ImplantParameters parameters;
    Math::BoundingBox allLayersBox;
    Math::BoundingBox bodyBox;

private:
    /// Nothing without a document.
    ImplantDisplay GetDisplay() const;
};

bool GetShiftOrCtrlPressed();

} // namespace Kiru::Implants

#pragma once

#include "kiru/arches/arch.h"
#include "kiru/arches/archcurve.h"
#include "kiru/arches/fiorelliarch.h"
#include "kiru/geometry/document/casepart.h"

namespace Kiru::Arches
{

/// The arches of a case model. For each jaw an arch form, along which brackets are put on their wire; and for
/// the set-up either a design that came with the case or a curve for each jaw.
class CaseArches : public Geometry::CasePart
{
public:
    explicit CaseArches(Geometry::Geometry& document);

    Arch& GetArch(bool bUpper) { return bUpper ? static_cast<Arch&>(archMaxilla) : archMandible; }
    ArchCurve& GetArchCurve(bool bUpper) { return bUpper ? upperCurve : lowerCurve; }
    Arch* GetCurrentArch() const { return pCurrentArch_; }
    /// Without a set nothing changes.
    void SetCurrentArch(Arch* pArch, History::HistorySet* pSet);

    /// Of the design when it is calculated, else of the jaw's curve. The sides are 1 and 2.
    float GetStripping(uint32_t toothCode, int nSide) const;
    bool IsFiorelliDesignActive() const { return bFiorelliDesign && (bFiorelliFirst || bFiorelliSecond); }
    /// The index of the tooth whose marker is at (x, y), while the design is active; else NothingPicked.
    uint32_t PickBracket(float x, float y, const Math::Matrix& view) const;

    void Clear() override;
    void ForgetJaw(bool bUpper) override;
    void CopyFrom(const Geometry::Geometry& source) override;
    void MoveWithJaws(const Math::Matrix& m, bool bUpper, bool bLower) override;
    void OGLDraw(const Geometry::JawMotionTransform& transform) override;
    std::unique_ptr<Geometry::MouseDrag> FindDrag(Geometry::DragRank rank,
                                                  const Geometry::MousePlace& mouse) override;
    bool HasHandles() const override { return IsFiorelliDesignActive() || AreArchFormsShown(); }

    // archfiles.cpp
    bool LoadKIRUSection(uint8_t nVersion, const Utils::Chunk& chunk) override;
    void FinishKIRULoad() override { fiorelliArch.CalculateArches(); }
    bool SaveKIRUSection(uint32_t nTag, QIODevice& file) const override;

    ArchMaxilla archMaxilla;
    ArchMandible archMandible;
    ArchCurve upperCurve;
    ArchCurve lowerCurve;
    FiorelliArch fiorelliArch;
    /// The design or the curves are shown with the first and one of the others.
    bool bFiorelliDesign = false;
    bool bFiorelliFirst = false;
    bool bFiorelliSecond = false;

private:
    bool AreArchFormsShown() const;
    bool IsJawShown(bool bUpper) const;
    /// From the frame of a jaw's arches to the world.
    Math::Matrix GetJawMatrix(bool bUpper) const;

    Arch* pCurrentArch_ = &archMandible;
};

} // namespace Kiru::Arches

#pragma once

#include "kiru/brackets/bracket.h"

namespace Kiru::Brackets
{

/// An articulated bracket: a head on a first molar, and an arm that is hinged to it.
class Motion : public Bracket
{
public:
    Motion(Geometry::Geometry* pDocument, uint32_t nToothIndex, uint32_t nTork);

    static bool IsFirstMolarIndex(uint32_t nToothIndex) { return nToothIndex < 32 && nToothIndex % 8 == 5; }

    /// Rests the head on the tooth and swings the arm until it clears the jaw. With bTranslateOnly the head
    /// only slides onto the tooth, and the arm stands off.
    void GlueBracket(Geometry::GeometryObject* pTooth, bool bTranslateOnly);
    /// On the teeth, the gum and the model of the bracket's jaw, in the frame of its tooth.
    std::optional<RayHit> CastRayOnJaw(Geometry::GeometryObject* pTooth, const Math::Point& origin,
                                       const Math::Vector& direction) const;
    /// From the arm's frame to the head's.
    Math::Matrix GetArmMatrix() const;

    // As those of ToothBracket, but a drag leaves no undo step.
    void GlueToTooth(Geometry::GeometryObject* pTooth, const Math::Matrix& toScreen,
                     const Math::Point& previous, const Math::Point& current, bool bFirstMove);
    void FinishDrag(Geometry::GeometryObject* pTooth);
    void Draw(Geometry::GeometryObject* pTooth, const Math::Matrix& toothMatrix, bool bCurrent);
    bool Pick(float x, float y, float* pDepth, const Math::Matrix& toScreen) const;
    Utils::Ref<Geometry::GeometryObject> BuildHeadMesh(const Math::Matrix& frame) const;

    /// A study file has said more of it than the bracket of its tooth does; the next one has to as well.
    bool bHasOwnChunk = false;

private:
    FitOptions GetFitOptions() const override { return {false, true}; }
    float GetTorque() const override { return 0; }
    void SwingArm(Geometry::GeometryObject* pTooth);
};

} // namespace Kiru::Brackets

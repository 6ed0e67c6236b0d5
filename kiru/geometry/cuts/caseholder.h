#pragma once

#include "kiru/geometry/cuts/holderclipplane.h"
#include "kiru/geometry/document/casepart.h"
#include "kiru/math/boundingbox.h"

#include <QStringList>

#include <array>
#include <optional>
#include <string>
#include <tuple>
#include <vector>

namespace Kiru::Geometry
{

class GeometryObject;

/// What is done to a jaw, in this order.
struct HolderSteps {
    bool bCutUp = false;
    bool bExtrude = false;
    bool bCutBack = false;
    bool bAddBase = false;
    bool bCloseHoles = false;

    static HolderSteps All() { return {true, true, true, true, true}; }
    bool IsAll() const { return bCutUp && bExtrude && bCutBack && bAddBase && bCloseHoles; }
};

/// Of the two bases, as they are seen from the bite.
struct BaseOutlines {
    /// Of the lower one and the upper one; 0 where there is none.
    std::array<float, 2> sizes{};
    /// As a share of the usual one.
    float fDepth = 0;
    float xMiddle = 0;
};

/// The bases of diagnostic models before they are built: where the jaws will be cut, and the quads that show
/// it while the document is in contour editing. Each move of a plane is an undo step; model files keep where
/// the planes were put.
class CaseHolder : public CasePart
{
public:
    /// The walls of the outline and two caps follow them.
    enum Quad : size_t { BaseQuad, BackQuad, SlopedBackQuad };

    /// In millimetres and degrees.
    struct Jaw {
        float fBaseTilt = 0;
        /// A factor of the outline.
        float fWidth = 1;
        /// The back plane stands at y = 30 and this.
        float fBackPosition = -3;
        /// The base plane lies at z = 12 less this in the upper jaw, at z = -10 and this in the lower one.
        float fBaseHeight = 0;
        /// By a click on this jaw.
        bool bHeightPicked = false;
        /// Without it, only the back plane is laid out.
        bool bEnabled = true;
        std::array<float, 2> backTilts{};
        float fBackOffset = 0;
        std::vector<HolderClipPlane> quads;
    };

    /// Those that the planes were placed for.
    struct Models {
        uint32_t nFaces = 0;
        Math::Point ptMin;
        Math::Point ptMax;

        bool IsLike(const Models& other) const;
    };

    using CasePart::CasePart;

    Jaw& GetJaw(bool bUpper) { return bUpper ? planes_.upper : planes_.lower; }
    const Jaw& GetJaw(bool bUpper) const { return bUpper ? planes_.upper : planes_.lower; }
    Models& GetModels() { return planes_.models; }
    const Models& GetModels() const { return planes_.models; }
    /// For both jaws; what lies below it goes.
    const Math::GenericPlane<float>& GetBackCutPlane() const { return backCutPlane_; }

    /// Where the midline of the jaws is taken to be: at x = 0 when they are in their place, else in the
    /// middle of the scans. Bases may need another one: Mesh::FindBaseMiddle.
    float GetMiddle() const { return fMiddle_; }

    /// The heights and the back go to where they begin, all planes clear of the teeth.
    void ResetHolderClipPlanes();
    /// The same, unless the models are as they were the last time: then the planes stay where the user may
    /// have put them since.
    void FollowModels();
    /// Lays the quads out around the jaws that there are.
    void CalculaterHolderClipPlanes();
    /// The same, and the observers are told.
    void UpdateHolderClipPlanes();
    /// Of both jaws. What goes on with the last move is no undo step of its own.
    void SetBackPosition(float fPosition, bool bGoesOn = false);
    /// A base plane goes through the point in the world. The upper one takes the lower one with it, as its
    /// mirror image.
    void PickHeight(const Math::Point& point, bool bOnUpperModel);
    void PickBack(const Math::Point& point);

    /// Before the planes or the bases that they gave change. Without a set it is an undo step.
    void RecordPlanes(History::HistorySet* pSet);
    /// Behind the progress dialog; one undo step. False, with the reason in the user's words if there is one,
    /// when nothing has changed; else the message says what the new models lack.
    bool BuildHolder(const HolderSteps& steps, std::wstring& message);
    /// The planes were moved since the bases were built by them.
    bool AreMovedSinceBuilt() const;
    /// What the bases of the case lack, or why it got none.
    QStringList GetFaults() const;

    void Clear() override;
    /// The other jaw's base was fitted to it too.
    void ForgetJaw(bool /*bUpper*/) override { Clear(); }
    void CopyFrom(const Geometry& source) override;
    void OGLDraw(const JawMotionTransform& transform) override;
    /// With Control it sets the height, with Shift the back.
    bool Click(const MousePlace& mouse) override;
    /// Without a key it sets what the view shows from the side: the back in an occlusal view, else the
    /// height.
    bool RightClick(const MousePlace& mouse) override;

private:
    struct Planes {
        Jaw upper;
        Jaw lower;
        Models models;
        /// The heights and the back by which the bases were built.
        std::optional<std::array<float, 3>> built;
        /// By how much they came out larger than was expected.
        BaseOutlines beyondExpected;

        std::array<float, 3> GetPlaces() const
        {
            return {upper.fBaseHeight, lower.fBaseHeight, upper.fBackPosition};
        }
    };

    Models MeasureModels() const;
    /// Whether something else than a new base was done to them since the last call.
    bool TakeChangeOfModels();
    /// Without what lies loose beside them.
    Math::BoundingBox GetBoxOfJaws() const;
    /// Cheek that hangs on one side isn't theirs.
    Math::BoundingBox GetBoxWithoutFlaps() const;
    float FindMiddle() const;
    void BeginQuads();
    void EnsureQuads();
    void LayOut(bool bUpper, const Math::BoundingBox& box);
    void LayOutJaws();
    /// Of the bases that would be built now.
    void AddOutlines();
    /// The jaws are drawn out to the back before they get their bases, and may be wider there than the scans.
    void LearnFrom(const BaseOutlines& bases);
    bool Pick(const MousePlace& mouse, bool bBack);

    Planes planes_;
    Math::GenericPlane<float> backCutPlane_;
    float fMiddle_ = 0;
    /// The last move of the back, in the history.
    uint32_t nBackCommand_ = 0;
    /// Why these models got no base. It holds as long as they stay as they are.
    std::wstring refusal_;
    Models refused_;
};

} // namespace Kiru::Geometry

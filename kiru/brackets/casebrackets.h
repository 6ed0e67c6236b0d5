#pragma once

#include "kiru/geometry/document/casepart.h"

#include <map>
#include <memory>

namespace Kiru::Geometry
{
class GeometryObject;
}

namespace Kiru::Brackets
{

class Motion;
class ToothBracket;

/// Model files carry one for a tooth; nothing else looks at it.
struct ToothSetup {
    Math::Point ptFirst;
    float fValue = 0;
    Math::Point ptSecond;
};

/// The brackets of a case model, and with them what is known of each tooth from the points picked on it. A
/// slot is the index of a tooth, 0 to 31, or NoTooth for none.
class CaseBrackets : public Geometry::CasePart
{
public:
    using CasePart::CasePart;

    // casebrackets.cpp: the slots. Look-ups give null for an empty one.
    ToothBracket* GetToothBracket(uint32_t nSlot) const;
    /// Of the tooth with this type code.
    ToothBracket* GetBracket(uint32_t code) const;
    /// The slot of the tooth with this type code; 0 also when it has no bracket.
    uint32_t GetToothBracketIndex(uint32_t code) const;
    /// Puts an empty record into an empty slot; that needs no undo. Null beyond the last slot.
    ToothBracket* EnsureBracket(uint32_t nSlot);
    Motion* GetMotion(uint32_t nSlot) const;
    /// Of the attachment with this type code; an empty one at first.
    ToothBracket& GetAttachmentRecord(int code);

    /// The nearest tooth with all its points, from 28 to 18 and from 48 to 38.
    uint32_t GetBracketNext(uint32_t nSlot) const;
    uint32_t GetBracketPrevious(uint32_t nSlot) const;
    /// The width points under the matrix; the first is not below the plane of the bracket points.
    static void GetOrderedToothPoints(const Math::Matrix& m, const ToothBracket* pBracket, Math::Point& first,
                                      Math::Point& second);
    /// After a load: gives the width points of all teeth the same order.
    void CorrectBracketsOrientation();
    void TransformBracketPoints(const Math::Matrix& m, bool bUpper, bool bLower);

    void Clear() override;
    void CopyFrom(const Geometry::Geometry& source) override;
    void MoveWithJaws(const Math::Matrix& m, bool bUpper, bool bLower) override
    {
        TransformBracketPoints(m, bUpper, bLower);
    }
    void ForgetObject(uint32_t code, History::HistorySet* pSet) override;
    void ForgetJaw(bool bUpper) override;

    // casebrackets_jobs.cpp
    /// Behind the progress dialog; with bReset, brackets that are there already are placed afresh too.
    /// Without a set it is an undo step of its own. A bracket that finds no place is set, but not placed.
    bool ApplySelectedLibraryToAllBrackets(uint32_t nLibrary, bool bUpper, bool bLower, bool bReset,
                                           History::HistorySet* pSet);
    /// False when the file can't be written.
    bool SaveBracketsXml(const std::wstring& path);

    // casebrackets_current.cpp
    /// Shows the jaw of the slot and, where the settings ask for it, turns the views to its tooth. A bracket
    /// without a place is given one. Without a set it is an undo step of its own. Nothing happens for an
    /// empty slot or the current one.
    void SetCurrentBracket(uint32_t nSlot, History::HistorySet* pSet = nullptr);
    /// The current one is let go, another one becomes current.
    void ToggleCurrentBracket(uint32_t nSlot);
    /// The slots that the Tab key goes through.
    std::vector<uint32_t> PrepareBracketOrder() const;
    // By one degree, each an undo step.
    void NudgeBracketLeft() { Nudge(-1, 0); }
    void RotateCurrentBracketRight() { Nudge(1, 0); }
    void NudgeBracketDown() { Nudge(0, -1); }
    void NudgeBracketUp() { Nudge(0, 1); }
    /// A bracket that is seen can be turned by them; otherwise they are the step bar's.
    bool TakesArrowKeys() const { return AreBracketsShown() && GetBracketOfKeys(); }
    bool PressKey(int nKey, bool bShift) override;

    // casebrackets_view.cpp
    /// By the document's flag, or because the step shows them.
    bool AreBracketsShown() const;
    void OGLDraw(const Geometry::JawMotionTransform& transform) override;
    bool HasHandles() const override { return AreBracketsShown(); }
    std::unique_ptr<Geometry::MouseDrag> FindDrag(Geometry::DragRank rank,
                                                  const Geometry::MousePlace& mouse) override;
    bool Click(const Geometry::MousePlace& mouse) override;

    // casebrackets_attachments.cpp: the mouse on the current attachment, while one is being placed
    std::unique_ptr<Geometry::MouseDrag> FindAttachmentDrag(const Geometry::MousePlace& mouse);
    void AttachmentPickHandle(const Math::Matrix& view, const Math::Point& picked);
    void AttachmentFollowMouse(const Math::Matrix& view, const Math::Point& previous,
                               const Math::Point& current);
    void AttachmentMouseRelease();

    // casebrackets_wire.cpp: the brackets in a row along the arch form of their jaw, and the teeth with them
    /// The first time, the teeth are pushed apart until they just don't collide. Without a set it is an undo
    /// step of its own.
    void ShowBracketsCollisions(bool bShown, History::HistorySet* pSet);
    /// Gives each set bracket its point and its angle on the arch. With bSearch it is a job that is recorded
    /// and widens the spacings of teeth that collide; with bAfresh too, it begins with narrow ones.
    void RecalculateBracketsCollisions(bool bSearch, bool bAfresh, History::HistorySet* pSet);
    /// The tooth is shown where its bracket is on the wire.
    bool IsOnWire(uint32_t nSlot) const;
    /// From the tooth's coordinates to that place; identity for one without a placed bracket.
    Math::Matrix GetBracketMatrix(uint32_t nSlot) const;
    /// The direction of a line at a point of its middle piece, smoothed over 1.5 mm on both sides: in
    /// degrees, counter-clockwise from the reference seen from above.
    static float GetCurveDirectionAngle(const Math::Point& p1, const Math::Point& p2, const Math::Point& p3,
                                        const Math::Point& p4, float fFraction,
                                        const Math::Vector& reference);

    // casebrackets_collisions.cpp: the teeth that something moved has run into turn red, and darker the
    // deeper it goes; the others white. Without bCollisionDetection all turn white.
    void DetectCollisionsOfObject(Geometry::GeometryObject* pMoved);
    void DetectCollisionsOfGroup(uint32_t groupId);

    // casebrackets_modelfile.cpp
    bool LoadKIRUSection(uint8_t nVersion, const Utils::Chunk& chunk) override;
    void FinishKIRULoad() override;
    bool SaveKIRUSection(uint32_t nTag, QIODevice& file) const override;

    /// By slot.
    std::map<uint32_t, std::shared_ptr<ToothBracket>> mapBrackets;
    /// By slot, of first molars only.
    std::map<uint32_t, std::shared_ptr<Motion>> mapMotions;
    /// By the type code of the attachment.
    std::map<int, std::shared_ptr<ToothBracket>> mapAttachments;
    std::map<uint32_t, ToothSetup> vToothSetup;
    /// The dimension line of the current bracket, 1 to 7; 0 for none.
    int nMeasurementMode = 0;
    /// The long axis of the current tooth has handles at its two points.
    bool bReferenceHandlesShown = false;
    bool bCollisionDetection = false;

private:
    void ThreadFindBracketsCollisions(bool bSearch, bool bAfresh);
    /// The current bracket, when the keys may turn it.
    ToothBracket* GetBracketOfKeys() const;
    void Nudge(float fSideways, float fUpwards);
};

} // namespace Kiru::Brackets

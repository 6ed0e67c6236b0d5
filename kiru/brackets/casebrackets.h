#pragma once

#include "kiru/geometry/document/casepart.h"

#include <map>
#include <memory>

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

    // casebrackets_current.cpp
    /// Shows the jaw of the slot and, where the settings ask for it, turns the views to its tooth. Without a
    /// set it is an undo step of its own. Nothing happens for an empty slot or the current one.
    void SetCurrentBracket(uint32_t nSlot, History::HistorySet* pSet = nullptr);

    // casebrackets_modelfile.cpp
    bool LoadKIRUSection(uint8_t nVersion, const Utils::Chunk& chunk) override;
    void FinishKIRULoad() override { CorrectBracketsOrientation(); }
    bool SaveKIRUSection(uint32_t nTag, QIODevice& file) const override;
    void ListSaveLosses(std::vector<std::wstring>& losses) const override;

    /// By slot.
    std::map<uint32_t, std::shared_ptr<ToothBracket>> mapBrackets;
    /// By slot, of first molars only.
    std::map<uint32_t, std::shared_ptr<Motion>> mapMotions;
    /// By the type code of the attachment.
    std::map<int, std::shared_ptr<ToothBracket>> mapAttachments;
    std::map<uint32_t, ToothSetup> vToothSetup;
};

} // namespace Kiru::Brackets

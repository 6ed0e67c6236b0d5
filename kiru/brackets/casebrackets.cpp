/*
 * Looks up, creates, copies, moves and drops the records of a case, which are kept by slot for
 * teeth and by type code for attachments. Slots below 16 belong to the upper jaw, and the document
 * turns a type code into a slot. Look-ups leave the maps as they are, while EnsureBracket and
 * GetAttachmentRecord fill gaps. An entry may hold a null pointer, so loops test for it before
 * they use a record.
 */
#include "kiru/brackets/casebrackets.h"

#include "kiru/brackets/motion.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"

#include <cfloat>

namespace Kiru::Brackets
{

namespace
{

constexpr uint32_t NoTooth = Geometry::GeometryObjectTypes::NoTooth;

// A missing key and an entry with a null pointer both give null; operator[] would insert an entry
// instead.
template <typename Map>
auto* Find(const Map& brackets, uint32_t nSlot)
{
    const auto found = brackets.find(nSlot);
    return found == brackets.end() ? nullptr : found->second.get();
}

// Sets pOwner anew, or the copies would still point to the document they came from. The two maps
// must differ, as the target is emptied first. Null entries are left out.
template <typename Key, typename Item>
void CopyAll(const std::map<Key, std::shared_ptr<Item>>& from, std::map<Key, std::shared_ptr<Item>>& to,
             Geometry::Geometry& owner)
{
    to.clear();
    for (const auto& [key, pItem] : from) {
        if (pItem)
            (to[key] = std::make_shared<Item>(*pItem))->pOwner = &owner;
    }
}

// The start needs a record whose jaw agrees with its slot number. The document's step changes
// nSlot itself, and teeth without all their points are passed over. As bNext runs from 28 to 18,
// against the document's count, it asks for the previous index.
uint32_t Walk(const CaseBrackets& brackets, uint32_t nSlot, bool bNext)
{
    const ToothBracket* pStart = brackets.GetToothBracket(nSlot);
    if (!pStart || pStart->IsLowerJaw() != (nSlot >= 16))
        return NoTooth;
    // The document counts from the first quadrant of a jaw to its second.
    const Geometry::Geometry& document = brackets.GetDocument();
    while (bNext ? document.GetPreviousToothIndexAlongArch(nSlot)
                 : document.GetNextToothIndexAlongArch(nSlot)) {
        const ToothBracket* pBracket = brackets.GetToothBracket(nSlot);
        if (pBracket && pBracket->HasToothMeasurementPoints() && pBracket->AreBracketPointsSet())
            return nSlot;
    }
    return NoTooth;
}

} // namespace

ToothBracket* CaseBrackets::GetToothBracket(uint32_t nSlot) const
{
    return Find(mapBrackets, nSlot);
}

ToothBracket* CaseBrackets::GetBracket(uint32_t code) const
{
    return GetToothBracket(document_.GetToothSlot(code));
}

uint32_t CaseBrackets::GetToothBracketIndex(uint32_t code) const
{
    return GetBracket(code) ? document_.GetToothSlot(code) : 0;
}

ToothBracket* CaseBrackets::EnsureBracket(uint32_t nSlot)
{
    // Tested first, since operator[] below would add an entry for a slot beyond the last.
    if (nSlot > 31)
        return nullptr;
    std::shared_ptr<ToothBracket>& pBracket = mapBrackets[nSlot];
    if (!pBracket)
        pBracket = std::make_shared<ToothBracket>(&document_, nSlot, 0);
    return pBracket.get();
}

Motion* CaseBrackets::GetMotion(uint32_t nSlot) const
{
    return Find(mapMotions, nSlot);
}

ToothBracket& CaseBrackets::GetAttachmentRecord(int code)
{
    std::shared_ptr<ToothBracket>& pRecord = mapAttachments[code];
    if (!pRecord)
        pRecord = std::make_shared<ToothBracket>(&document_);
    return *pRecord;
}

uint32_t CaseBrackets::GetBracketNext(uint32_t nSlot) const
{
    return Walk(*this, nSlot, true);
}

uint32_t CaseBrackets::GetBracketPrevious(uint32_t nSlot) const
{
    return Walk(*this, nSlot, false);
}

// Swaps only the two results; the record keeps its order.
void CaseBrackets::GetOrderedToothPoints(const Math::Matrix& m, const ToothBracket* pBracket,
                                         Math::Point& first, Math::Point& second)
{
    first = pBracket->GetToothMeasurementPoint(0) * m;
    second = pBracket->GetToothMeasurementPoint(1) * m;
    Math::Plane across;
    across.SetFromPoints(pBracket->GetBracketPointForFrontTooth() * m, pBracket->GetBracketPoint(1) * m,
                         pBracket->GetBracketPoint(0) * m);
    if (!across.IsNotBelow(first, DBL_EPSILON))
        std::swap(first, second);
}

void CaseBrackets::CorrectBracketsOrientation()
{
    for (const auto& [nSlot, pBracket] : mapBrackets) {
        if (!pBracket || !pBracket->HasToothMeasurementPoints() || !pBracket->HasReferencePoints())
            continue;
        // The third point of the plane depends on the tooth: slot 10 gives 10 % 8 = 2 and takes
        // point 2, slot 11 gives 3 and takes point 3. The swap is made in the record itself,
        // unlike in GetOrderedToothPoints.
        Math::Plane across;
        across.SetFromPoints(pBracket->GetBracketPoint(0), pBracket->GetBracketPoint(1),
                             pBracket->GetBracketPoint(nSlot % 8 < 3 ? 2 : 3));
        if (!across.IsNotBelow(pBracket->GetToothMeasurementPoint(0), DBL_EPSILON))
            pBracket->data.SwapToothMeasurementPoints();
    }
}

void CaseBrackets::TransformBracketPoints(const Math::Matrix& m, bool bUpper, bool bLower)
{
    const auto move = [&](const auto& brackets) {
        for (const auto& [nSlot, pBracket] : brackets) {
            if (pBracket && (nSlot < 16 ? bUpper : bLower))
                pBracket->data.Transform(m);
        }
    };
    move(mapBrackets);
    move(mapMotions);
    // These keys are type codes, not slots, so the jaw comes from the code.
    for (const auto& [code, pRecord] : mapAttachments) {
        if (pRecord && (Geometry::GeometryObject::IsUpper(code) ? bUpper : bLower))
            pRecord->data.Transform(m);
    }
}

void CaseBrackets::Clear()
{
    mapBrackets.clear();
    mapMotions.clear();
    mapAttachments.clear();
    vToothSetup.clear();
}

void CaseBrackets::CopyFrom(const Geometry::Geometry& source)
{
    const CaseBrackets& other = source.GetBrackets();
    CopyAll(other.mapBrackets, mapBrackets, document_);
    CopyAll(other.mapMotions, mapMotions, document_);
    CopyAll(other.mapAttachments, mapAttachments, document_);
    vToothSetup = other.vToothSetup;
}

// The record stays in its slot; only the flag of its first width point is cleared. The state has
// to be recorded before that, or undo would have the cleared flag.
void CaseBrackets::ForgetObject(uint32_t code, History::HistorySet* pSet)
{
    if (ToothBracket* pBracket = GetBracket(code)) {
        pBracket->RecordState(pSet);
        pBracket->data.toothMeasurementPointsSet[0] = false;
    }
}

// For the upper jaw slots 0 to 15 go, otherwise those from 16 on. Don't rely on pointers to these
// records afterwards.
void CaseBrackets::ForgetJaw(bool bUpper)
{
    const auto isOfJaw = [bUpper](const auto& slot) { return (slot.first < 16) == bUpper; };
    std::erase_if(mapBrackets, isOfJaw);
    std::erase_if(mapMotions, isOfJaw);
    std::erase_if(vToothSetup, isOfJaw);
    std::erase_if(mapAttachments, [bUpper](const auto& attachment) {
        return Geometry::GeometryObjectTypes::IsLower(attachment.first) != bUpper;
    });
}

} // namespace Kiru::Brackets

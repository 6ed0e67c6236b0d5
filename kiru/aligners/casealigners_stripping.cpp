/*
 * Changes the gaps and the stripping between teeth on the arch, and shows and picks the measured
 * contacts. The arch is either the Fiorelli design or the curves of the jaws, and the public
 * methods choose the design once it is calculated. Changes go through ChangeArch, which takes an
 * ArchState before and after the change and moves each tooth by the difference between them. The
 * contacts in parameters.stripping are then calculated again, and the reading, picking and drawing
 * methods work from those.
 */
#include "kiru/aligners/casealigners.h"
#include "kiru/aligners/toothway.h"
#include "kiru/arches/casearches.h"
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/brackets/toothprescription.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "kiru/opengl/screentext.h"
#include "kiru/utils/log.h"
#include "kiru/utils/stringutils.h"

#include <algorithm>
#include <optional>

namespace Kiru::Aligners
{

using Geometry::GeometryObject;
using Geometry::ToothStripping;

namespace
{

constexpr float GapStep = 0.1f;
constexpr int MostGapSteps = 500;

/// The FDI number, 256 more in the lower jaw.
uint32_t GetToothKey(const GeometryObject& tooth)
{
    return static_cast<uint32_t>(tooth.typeCode) / 256;
}

/// Where the teeth lie on the arches at one time: on the design of the case or on the curves of the jaws.
class ArchState
{
public:
    // Reads the arches as they are now, so a new object is needed after each change to see its
    // effect. Curves have their control points derived first, since their segments are taken right
    // after that.
    ArchState(const Geometry::Geometry& document, bool bFiorelli) : document_(document)
    {
        Arches::CaseArches& arches = document.GetArches();
        for (const bool bUpper : {true, false}) {
            Arches::ArchCurve& curve = arches.GetArchCurve(bUpper);
            const Arches::FiorelliArch::Parameters& design = arches.fiorelliArch.parameters;
            if (!bFiorelli)
                curve.DeriveControlPoints();
            const Arches::ToothSegments segments =
                bFiorelli ? Arches::ToothSegments() : curve.GetToothSegments();
            for (const GeometryObject* pTooth :
                 document.GetAligners().GetTeeth(bUpper ? UpperJawOnly : LowerJawOnly)) {
                if (bFiorelli)
                    Add(*pTooth, GetFromToothMatrix(*pTooth), bUpper ? design.upper : design.lower);
                else
                    Add(*pTooth, GetToToothMatrix(*pTooth, segments), curve.data.parameters);
            }
        }
    }

    bool Has(const GeometryObject& tooth) const { return contactFrames_.contains(&tooth); }

    /// The set-up of the tooth, moved as its place has moved since then. Without a place it stays.
    Math::Matrix GetToothMatrixAfterArchChange(const GeometryObject& tooth, const ArchState& before) const
    {
        if (!Has(tooth) || !before.Has(tooth))
            return tooth.parameters.matrix;
        // Two equal frames return the stored matrix itself. Going through the inverse could leave
        // small rounding errors, and ChangeArch would then record and move teeth whose place
        // hasn't changed.
        const Math::Matrix &now = contactFrames_.at(&tooth), &then = before.contactFrames_.at(&tooth);
        return now == then ? tooth.parameters.matrix
                           : Product(Product(Inverse(now), then), tooth.parameters.matrix);
    }

private:
    uint32_t GetSlot(const GeometryObject& tooth) const
    {
        return document_.GetToothSlot(static_cast<uint32_t>(tooth.typeCode));
    }

    // The frame of a tooth's segment, with x towards the patient's right.
    std::optional<Math::Matrix> GetToToothMatrix(const GeometryObject& tooth,
                                                 const Arches::ToothSegments& segments) const
    {
        const auto found = segments.find(GetSlot(tooth));
        if (found == segments.end())
            return {};
        return Arches::MakeSegmentFrame(found->second.first, found->second.second, {0, 0, 1});
    }

    std::optional<Math::Matrix> GetFromToothMatrix(const GeometryObject& tooth) const
    {
        const Arches::FiorelliArch& design = document_.GetArches().fiorelliArch;
        Math::Plane occlusal;
        design.GetOcclusalPlane(occlusal);
        Math::Matrix frame;
        if (design.GetBracketToothFrame(frame, GetToothKey(tooth), occlusal, design.GetToothSegments())
                .IsIdentity())
            return {};
        // The segments of the design point away from the midline.
        const uint32_t nQuadrant = GetSlot(tooth) / Arches::TeethOfSide;
        if (nQuadrant == 1 || nQuadrant == 2)
            frame.RotateZ(180);
        return frame;
    }

    // Turns the place on the arch into the frame used for comparing. A tooth without a segment, a
    // bracket or reference points is left out, so Has returns false for it and the tooth stays
    // where it is. The inclination is applied with opposite signs in the two jaws, and the
    // stripping of both sides is part of the frame, so a change of either moves the tooth.
    void Add(const GeometryObject& tooth, std::optional<Math::Matrix> place,
             const Arches::FiorelliArchToothParameters& room)
    {
        const Brackets::ToothBracket* pBracket =
            document_.GetBrackets().GetBracket(static_cast<uint32_t>(tooth.typeCode));
        if (!place || !pBracket || !pBracket->HasReferencePoints())
            return;
        const float fInclination =
            Brackets::ToothPrescriptionRoth().GetInclinationAngle(static_cast<int>(GetToothKey(tooth)));
        place->RotateX(tooth.IsUpperJawObject() ? -fInclination : fInclination);
        const uint32_t nSlot = GetSlot(tooth);
        place->Multiply(pBracket->GetToothFrame(true, room.GetStripping1(nSlot), room.GetStripping2(nSlot)));
        contactFrames_[&tooth] = pBracket->GetToothWorldFrame(*place);
    }

    const Geometry::Geometry& document_;
    // Keyed by address, so that the states before and after a change can be matched as long as the
    // same tooth objects live.
    std::map<const GeometryObject*, Math::Matrix> contactFrames_;
};

/// One undo step: the arch is changed, and each tooth follows its place on it.
void ChangeArch(Geometry::Geometry& document, bool bFiorelli, bool bUpper,
                const std::function<void(const ArchState& before, History::HistorySet* pSet)>& change)
{
    auto pSet = std::make_unique<History::HistorySet>();
    document.RecordParameters(pSet.get());
    // Must be taken before the change runs, as it is the only trace of where the teeth stood on
    // the old arch.
    const ArchState before(document, bFiorelli);
    change(before, pSet.get());
    const ArchState after(document, bFiorelli);
    CaseAligners& aligners = document.GetAligners();
    for (GeometryObject* pTooth : aligners.GetTeeth()) {
        const Math::Matrix moved = after.GetToothMatrixAfterArchChange(*pTooth, before);
        if (moved == pTooth->parameters.matrix)
            continue;
        // Recorded only for teeth that really move, and before the new matrix is set.
        pTooth->RecordState(pSet.get());
        pTooth->SetMatrix(moved, false);
        pTooth->CalculateAxes();
    }
    // Gets the set as well, so it has to run before the set is handed over to the history below.
    aligners.CalculateTeethPlacement(bUpper, !bUpper, pSet.get(), true);
    // The stages were planned towards the former set-up, so they no longer count as calculated.
    aligners.bStagesCalculated = aligners.bOtherLimitsTyped = aligners.bModelsBuilt = false;
    History::HistoryStack::Instance()->AddSet(std::move(pSet));
    // The contacts depend on the new matrices, so they are measured once the teeth have moved and
    // before the views hear of it.
    document.parameters.stripping.Calculate(document);
    document.ObjectTransformChanged();
    document.ObjectChanged();
}

// Opens the arch between two teeth until they are more than fGap apart. The first and second tooth
// are given by slot, and nothing is changed if one is missing or is not a tooth.
void MakeGap(Geometry::Geometry& document, bool bFiorelli, uint32_t nFirst, uint32_t nSecond, float fGap)
{
    const GeometryObject* pFirst = document.GetToothObjectByIndex(nFirst);
    const GeometryObject* pSecond = document.GetToothObjectByIndex(nSecond);
    if (!pFirst || !pSecond) {
        Utils::Log("Stripping: from or to object not found");
        return;
    }
    if (!pFirst->IsTooth() || !pSecond->IsTooth()) {
        Utils::Log("Stripping: from or to object are not tooth");
        return;
    }
    // A tooth's gap lies towards the midline; that at the midline belongs to the left side.
    const uint32_t nQuadrant = nFirst / Arches::TeethOfSide;
    // Decides which of the two teeth has the gap in question. With the first in quadrant 3 and the
    // second in quadrant 2, the pair spans the midline and the second one moves; with both in
    // quadrant 3 it is the first.
    const bool bFirstMoves = nQuadrant == 1 || (nQuadrant == 3 && nSecond / Arches::TeethOfSide == 3);
    const GeometryObject& moving = bFirstMoves ? *pFirst : *pSecond;
    const bool bUpper = pSecond->IsUpperJawObject();
    Arches::CaseArches& arches = document.GetArches();
    const auto setGap = [&](float fValue, History::HistorySet* pSet) {
        if (bFiorelli)
            arches.fiorelliArch.SetToothGap(GetToothKey(moving), fValue, pSet);
        else
            arches.GetArchCurve(bUpper).SetToothGap(bFirstMoves ? nFirst : nSecond, fValue, pSet);
    };
    ChangeArch(document, bFiorelli, bUpper, [&](const ArchState& before, History::HistorySet* pSet) {
        float fValue = 0;
        // The search starts from a closed gap, and this first call alone gets the set, so undo
        // returns to the value before the search and not to one of its rounds.
        setGap(fValue, pSet);
        for (int nRound = 0; nRound < MostGapSteps; ++nRound) {
            // Each round works out where the teeth would stand without moving them; ChangeArch
            // does that once at the end.
            const ArchState now(document, bFiorelli);
            const ToothStripping::Contact contact = ToothStripping::CalculateContact(
                document, pFirst, now.GetToothMatrixAfterArchChange(*pFirst, before), pSecond,
                now.GetToothMatrixAfterArchChange(*pSecond, before));
            // If the distance grows as the gap does, teeth at -0.25 with 0.1 wanted stop at a gap
            // of 0.4, where they are 0.15 apart. A tooth without a place wouldn't follow any gap,
            // so the search ends at once. Otherwise it ends after 500 steps of 0.1, at about 50.
            if (contact.fGap > fGap || !now.Has(moving))
                break;
            setGap(fValue += GapStep, nullptr);
        }
    });
}

// Looks at the first code of each pair, so a contact in which the tooth comes second isn't found.
// The iterator points into the map and must not be used once the contacts are calculated again.
auto FindContactOf(const ToothStripping& stripping, uint32_t toothCode)
{
    return std::ranges::find(stripping.mapContacts, toothCode,
                             [](const auto& entry) { return entry.first.first; });
}

bool AreShown(const Geometry::Geometry& document, const Geometry::ToothPair& teeth)
{
    return std::ranges::all_of(std::array{teeth.first, teeth.second}, [&](uint32_t code) {
        const GeometryObject* pTooth = document.GetGeometryObjectOfType(code);
        // A tooth in a group can be visible itself while its group is hidden, so the root group is
        // asked instead of the tooth.
        return pTooth && pTooth->IsVisible() && pTooth->IsJawShown() &&
               static_cast<const Geometry::Moveable*>(pTooth->IsInGroup() ? document.GetRootGroup(pTooth)
                                                                          : pTooth)
                   ->IsVisible();
    });
}

} // namespace

void CaseAligners::SetStrippingOnArch(uint32_t nFirst, uint32_t nSecond, float fGap)
{
    MakeGap(document_, false, nFirst, nSecond, fGap);
}

void CaseAligners::SetStrippingOnFiorelliArch(uint32_t nFirst, uint32_t nSecond, float fGap)
{
    MakeGap(document_, true, nFirst, nSecond, fGap);
}

void CaseAligners::ChangeStripping(uint32_t toothCode, float fGap)
{
    const ToothStripping& stripping = document_.parameters.stripping;
    const auto found = FindContactOf(stripping, toothCode);
    if (found == stripping.mapContacts.end())
        return;
    // Both slots are taken out before the change, because that calculates the contacts again and
    // found may then be invalid.
    const uint32_t nFirst = document_.GetToothSlot(toothCode),
                   nSecond = document_.GetToothSlot(found->first.second);
    if (document_.GetArches().fiorelliArch.IsCalculated())
        SetStrippingOnFiorelliArch(nFirst, nSecond, fGap);
    else
        SetStrippingOnArch(nFirst, nSecond, fGap);
}

// Gives 0 for a tooth without a contact, which can't be told from teeth that just touch.
float CaseAligners::GetStrippingValue(uint32_t toothCode) const
{
    const ToothStripping& stripping = document_.parameters.stripping;
    const auto found = FindContactOf(stripping, toothCode);
    return found == stripping.mapContacts.end() ? 0 : stripping.vContacts[found->second].fGap;
}

// The side matters for SideStripping only. Kinds other than these two give 0.
float CaseAligners::GetInterproximalValue(uint32_t toothCode, int nKind, int nSide) const
{
    if (nKind == MinimumDistance)
        return GetStrippingValue(toothCode);
    return nKind == SideStripping ? document_.GetArches().GetStripping(toothCode, nSide) : 0;
}

void CaseAligners::ChangeInterproximalValue(uint32_t toothCode, int nKind, int nSide, float fValue)
{
    if (nKind == MinimumDistance)
        ChangeStripping(toothCode, fValue);
    // Also ends the call after a minimum distance was changed above.
    if (nKind != SideStripping)
        return;
    Arches::CaseArches& arches = document_.GetArches();
    const bool bFiorelli = arches.fiorelliArch.IsCalculated();
    const bool bUpper = GeometryObject::IsUpper(static_cast<int>(toothCode));
    // The value is set directly, without the search that a minimum distance needs, and the teeth
    // follow it in ChangeArch.
    ChangeArch(document_, bFiorelli, bUpper, [&](const ArchState&, History::HistorySet* pSet) {
        if (bFiorelli)
            arches.fiorelliArch.SetStripping(toothCode, nSide, fValue, pSet);
        else
            arches.GetArchCurve(bUpper).SetStripping(toothCode, nSide, fValue, pSet);
    });
}

// Compares in the plane of the view, with the depth left out, within 0.02 of the pointer. The
// first match in the order of the map wins and gives the first tooth of its pair, or -1 if there
// is none. Contacts that OGLDraw doesn't show can't be picked either.
int CaseAligners::PickContact(float x, float y, const Math::Matrix& view) const
{
    const ToothStripping& stripping = document_.parameters.stripping;
    for (const auto& [teeth, nContact] : stripping.mapContacts) {
        const Math::Point shown = stripping.vContacts[nContact].ptPosition * view;
        if (AreShown(document_, teeth) && Math::Point(shown.x, shown.y, 0).IsNear({x, y, 0}, 0.02))
            return static_cast<int>(teeth.first);
    }
    return -1;
}

std::optional<CaseAligners::ArchHit> CaseAligners::ArchHoverTest(float x, float y,
                                                                 const Math::Matrix& view) const
{
    const Arches::CaseArches& arches = document_.GetArches();
    if (!arches.IsFiorelliDesignActive())
        return {};
    // Contacts are tried before brackets, so where both lie under the pointer the distance is what
    // gets hit.
    if (const int code = PickContact(x, y, view); code >= 0)
        return ArchHit{static_cast<uint32_t>(code), MinimumDistance};
    const uint32_t nTooth = arches.PickBracket(x, y, view);
    if (nTooth == Arches::NothingPicked)
        return {};
    return ArchHit{document_.GetToothTypeFromIndex(nTooth), SideStripping};
}

void CaseAligners::OGLDraw(const Geometry::JawMotionTransform&)
{
    constexpr uint32_t Apart = 0x00C000, Overlapping = 0x0000C0;
    const ToothStripping& stripping = document_.parameters.stripping;
    for (const auto& [teeth, nContact] : stripping.mapContacts) {
        const ToothStripping::Contact& contact = stripping.vContacts[nContact];
        // A gap of exactly 0 is drawn in the colour for overlapping teeth.
        if (AreShown(document_, teeth))
            OpenGL::DrawTextLabel(contact.ptPosition, StringUtils::NumberToWString(contact.fGap, 2),
                                  contact.fGap > 0 ? Apart : Overlapping, &document_);
    }
}

} // namespace Kiru::Aligners

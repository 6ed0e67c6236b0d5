/*
 * Keeps the contours around the teeth and leads the user through drawing and correcting them. A
 * change gathers its undo records in a HistorySet: public calls make one when they are given none,
 * pass it on to the calls they build on, and end in FinishStep, which stores it and tells the
 * document. Tooth indices 0 to 15 belong to the upper jaw, 16 to 31 to the lower. The contours are
 * kept in maps of shared pointers, so where two maps must not affect one another the contours
 * themselves are copied.
 */
#include "kiru/contours/casecontours.h"

#include "kiru/brackets/casebrackets.h"
#include "kiru/contours/contourcommands.h"
#include "kiru/contours/markedteeth.h"
#include "kiru/contours/tracing/jawsurface.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/document/showmiddle.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/history/historystack.h"
#include "kiru/measurements/casemeasurements.h"

#include <algorithm>
#include <numeric>

namespace Kiru::Contours
{

namespace
{

using Geometry::GeometryObject;
using Types = Geometry::GeometryObjectTypes;

// Copying the map alone would share the contours through their pointers. Here the contours are
// duplicated and tied to the new owner.
CaseContours::ContourMap CopyAll(const CaseContours::ContourMap& contours, Geometry::Geometry& owner)
{
    CaseContours::ContourMap copies;
    for (const auto& [nTooth, pContour] : contours)
        (copies[nTooth] = std::make_shared<ToothContour>(*pContour))->pGeometry = &owner;
    return copies;
}

} // namespace

ToothContour* CaseContours::GetToothContour(uint32_t nTooth) const
{
    const auto found = mToothContours.find(nTooth);
    return found == mToothContours.end() ? nullptr : found->second.get();
}

ToothContour* CaseContours::GetToothContourOfType(uint32_t code) const
{
    return GetToothContour(document_.GetToothSlot(code));
}

uint32_t CaseContours::GetToothContourIndex(uint32_t code) const
{
    return GetToothContourOfType(code) ? document_.GetToothSlot(code) : 0;
}

ToothContour& CaseContours::EnsureContour(uint32_t nTooth, History::HistorySet& set)
{
    if (!GetToothContour(nTooth)) {
        // Recorded before the entry goes in, so that the recorded state is the one without it.
        RecordContours(set);
        mToothContours[nTooth] = std::make_shared<ToothContour>(&document_, nTooth);
    }
    return *GetToothContour(nTooth);
}

void CaseContours::RecordContours(History::HistorySet& set)
{
    set.Add(std::make_unique<History::Contours::HistoryCommandToothContour>(&set, &document_, this));
}

bool CaseContours::HasContour() const
{
    return std::ranges::any_of(mToothContours,
                               [](const auto& entry) { return !entry.second->aPoints.empty(); });
}

bool CaseContours::HasBuiltContour() const
{
    return std::ranges::any_of(mToothContours, [](const auto& entry) { return entry.second->bBuilt; });
}

// A call uses up what it reports: a tooth marked since the last call is named once, and after that
// marked_ remembers it. A tooth whose mark was taken away and set again, with a call in between,
// counts as new.
ToothSet CaseContours::TakeTeethToTrace()
{
    ToothSet added;
    for (uint32_t nTooth = 0; nTooth < added.size(); ++nTooth) {
        const ToothContour* pContour = GetToothContour(nTooth);
        const bool bMarked = GetSeeds(document_, nTooth).has_value();
        added[nTooth] = bMarked && !marked_[nTooth] && (!pContour || pContour->aPoints.empty());
        marked_[nTooth] = bMarked;
    }
    // The loop above has to run in either case, since it brings marked_ up to date. Without a
    // built contour the whole set is returned, marked or not.
    return HasBuiltContour() ? added : added.set();
}

// Both are needed: TakeTeethToTrace passes over a tooth that has points, and one that it remembers
// as marked.
void CaseContours::TraceAnew(uint32_t nTooth)
{
    mToothContours.erase(nTooth);
    marked_[nTooth] = false;
}

void CaseContours::KeepCutContours()
{
    // Copies: those of the undo step stay where they are when the jaws are moved.
    cutContours = CopyAll(mToothContours, document_);
}

// An object with the jaw's own type code wins. Failing that, the last object in the list that
// counts as a model of this jaw is taken, attachments aside; null if there is none.
GeometryObject* CaseContours::FindJaw(bool bUpper) const
{
    if (GeometryObject* pJaw = document_.GetGeometryObjectOfType(GetJawCode(bUpper)))
        return pJaw;
    GeometryObject* pLast = nullptr;
    for (GeometryObject* pObject : document_.vObjects) {
        const int code = pObject->typeCode;
        if (!pObject->IsAttachment() &&
            (bUpper ? Types::IsUpperJawModel(code) : Types::IsLowerJawModel(code)))
            pLast = pObject;
    }
    return pLast;
}

std::shared_ptr<const JawSurface> CaseContours::GetJawSurface(bool bUpper)
{
    // Either jaw has its own slot, so calls for different jaws don't write to the same pointer. A
    // caller's shared pointer keeps its surface alive after the slot is refilled or released.
    std::shared_ptr<const JawSurface>& pSurface = surfaces_[bUpper];
    const GeometryObject* pJaw = FindJaw(bUpper);
    if (!pJaw)
        pSurface.reset();
    else if (!pSurface || !pSurface->IsMadeOf(pJaw->vecVertices, pJaw->vecFaces))
        pSurface = std::make_shared<JawSurface>(pJaw->vecVertices, pJaw->vecFaces);
    return pSurface;
}

std::vector<OutlinedTooth> CaseContours::GetOutlinedTeeth(bool bUpper) const
{
    std::vector<OutlinedTooth> teeth;
    for (const auto& [nTooth, pContour] : mToothContours) {
        if (pContour->bUpperJaw == bUpper && !pContour->aPoints.empty())
            teeth.push_back({nTooth, pContour->aPoints, GetToothPoints(document_, nTooth)});
    }
    return teeth;
}

// Null means that the caller was given a set by someone else, who will finish the step. So when
// ChooseTooth calls SetCurrentContourTooth with its set, only the outer call adds an undo step and
// tells the document.
void CaseContours::FinishStep(std::unique_ptr<History::HistorySet> pSet)
{
    if (!pSet)
        return;
    History::HistoryStack::Instance()->AddSet(std::move(pSet));
    document_.ObjectAppearanceChanged();
    document_.ObjectChanged();
    document_.ObjectTransformChanged();
    document_.ObjectRedraw();
}

void CaseContours::SetSegmentationMode(uint32_t nMode, History::HistorySet* pSet, bool bRecord)
{
    // What is recorded without being asked for is dropped.
    auto pOwnSet = pSet ? nullptr : std::make_unique<History::HistorySet>();
    History::HistorySet* pRecord = pSet ? pSet : pOwnSet.get();
    // Has to precede the change of the mode, or the record would hold the new value.
    document_.RecordParameters(pRecord);
    document_.parameters.nSegmentationMode = nMode;
    document_.SetDisplayMode(Geometry::ContourDisplayMode);
    const auto show = [&](bool bUpper, bool bLower, float fTilt) {
        const float angles[] = {fTilt, 180, 0};
        document_.SetJawsVisibleInCurrentView(bUpper, bLower, pRecord);
        Geometry::ShowMiddle(document_, angles, 0.7f, pRecord);
    };
    // Modes 1 to 4 lead to EditingContours, 5 and 6 to EditingCones, 7 to Segmented. SetUpTeeth
    // leaves the stage alone.
    if (nMode >= DrawUpperContours && nMode <= ShowSegmentedJaws)
        document_.SetSegmentationStage(nMode <= CorrectContours ? EditingContours
                                       : nMode <= CorrectCones  ? EditingCones
                                                                : Segmented,
                                       pRecord);
    // CorrectContours and CorrectCones have no case, so the visible jaws and the view stay as they
    // were.
    switch (nMode) {
    case DrawUpperContours:
    case DrawLowerContours:
        show(nMode == DrawUpperContours, nMode == DrawLowerContours, nMode == DrawUpperContours ? 180 : 0);
        ChooseTooth(nMode == DrawUpperContours ? 0 : 16, pRecord);
        break;
    case CorrectUpperContours:
    case CorrectUpperCones:
        show(true, false, 180);
        document_.SetCurrentTooth(0, pRecord);
        break;
    case ShowSegmentedJaws:
        show(true, true, 90);
        break;
    case SetUpTeeth:
        document_.bTeethMoveable[2] = true;
        document_.ClearPositions();
        document_.CreateDefaultPositions();
        break;
    }
    if (bRecord)
        FinishStep(std::move(pOwnSet));
}

void CaseContours::SetCurrentContourTooth(uint32_t nTooth, History::HistorySet* pSet)
{
    auto pOwnSet = pSet ? nullptr : std::make_unique<History::HistorySet>();
    History::HistorySet* pRecord = pSet ? pSet : pOwnSet.get();
    document_.ResetSection(pRecord, true);
    document_.RecordParameters(pRecord);
    const ToothContour* pContour = GetToothContour(nTooth);
    // A built contour takes no more points, so the tool for adding them is put down.
    document_.SetTool(pContour && pContour->bBuilt ? Geometry::NoTool : Geometry::ToothContourTool, pRecord);
    document_.parameters.nContourTooth = nTooth;
    // An index of 32 or more names no tooth; the visible jaws are then left as they are.
    if (nTooth < 32)
        document_.SetJawsVisibleInCurrentView(nTooth < 16, nTooth >= 16, pRecord);
    FinishStep(std::move(pOwnSet));
}

void CaseContours::ChooseTooth(uint32_t nTooth, History::HistorySet* pSet)
{
    auto pOwnSet = pSet ? nullptr : std::make_unique<History::HistorySet>();
    History::HistorySet* pRecord = pSet ? pSet : pOwnSet.get();
    SetCurrentContourTooth(nTooth, pRecord);
    document_.SetCurrentTooth(nTooth, pRecord);
    document_.GetMeasurements().RecordState(pRecord);
    document_.GetMeasurements().SetMeasurementFocusTooth(nTooth);
    FinishStep(std::move(pOwnSet));
}

void CaseContours::TurnToTooth(uint32_t nTooth, History::HistorySet& set)
{
    // For the view only: the tool and the Tab key stay with the contours.
    document_.GetMeasurements().SetCurrentToothMeasurement(nTooth, 1, &set);
    // Must follow the measurement call, so that the contour display and the choice of the tool
    // have the last word.
    document_.SetDisplayMode(Geometry::ContourDisplayMode);
    ChooseTooth(nTooth, &set);
}

std::vector<uint32_t> CaseContours::PrepareToothContourOrder() const
{
    const uint32_t nStage = document_.GetSegmentationStage(), nMode = document_.GetSegmentationMode();
    const auto isWalked = [&](uint32_t nTooth) {
        const ToothContour* pContour = GetToothContour(nTooth);
        const size_t nPoints = pContour ? pContour->aPoints.size() : 0;
        const bool bUpper = nTooth < 16;
        // From here on teeth with contour points are walked; CorrectUpperCones leaves out the
        // lower ones.
        if (nStage == EditingCones || nStage == TeethClipped)
            return nPoints > 0 && (bUpper || nMode != CorrectUpperCones);
        if (nStage != NotBegun && nStage != EditingContours)
            return false;
        // Correcting asks for at least 4 points, and CorrectUpperContours for an upper tooth.
        if (nMode == CorrectContours || nMode == CorrectUpperContours)
            return nPoints >= 4 && (bUpper || nMode == CorrectContours);
        // Only the drawing mode of the other jaw shuts a tooth out: DrawUpperContours leaves 0 to
        // 15, with or without a contour. Modes that draw neither jaw let all 32 through.
        return nMode != (bUpper ? DrawLowerContours : DrawUpperContours);
    };
    std::vector<uint32_t> order(32);
    std::iota(order.begin(), order.end(), 0u);
    // Integer division gives the jaw's offset, such as 20 / 16 * 16 = 16, which puts the lower
    // teeth behind the upper ones. Within a jaw the place in the arch decides, not the index.
    std::ranges::sort(order, {}, [](uint32_t nTooth) { return nTooth / 16 * 16 + GetPlaceInArch(nTooth); });
    std::erase_if(order, std::not_fn(isWalked));
    return order;
}

bool CaseContours::PressKey(int nKey, bool)
{
    if (nKey != Qt::Key_Tab || document_.nDisplayMode != Geometry::ContourDisplayMode)
        return false;
    // The brush of the cut stays the tool.
    if (const std::vector<uint32_t> order = PrepareToothContourOrder();
        !order.empty() && document_.parameters.nTool != Geometry::FaceBrushTool) {
        auto next = std::ranges::find(order, document_.parameters.nCurrentTooth);
        // Wraps around after the last tooth, and starts at the front when the current tooth isn't
        // in the list. The test for the end must come first, as next + 1 isn't allowed there.
        next = next == order.end() || next + 1 == order.end() ? order.begin() : next + 1;
        auto pSet = std::make_unique<History::HistorySet>();
        document_.GetBrackets().SetCurrentBracket(*next, pSet.get());
        document_.GetSegmentationStage() < EditingCones ? TurnToTooth(*next, *pSet)
                                                        : ChooseTooth(*next, pSet.get());
        FinishStep(std::move(pSet));
    }
    // Reached also when there is no tooth to go to; the key still counts as handled.
    ApplicationHooks::Get()->UpdateCurrentTab();
    return true;
}

bool CaseContours::IsContourBracketMode() const
{
    return document_.bContoursShown && document_.GetSegmentationStage() == EditingCones &&
           GetToothContour(document_.parameters.nContourTooth);
}

bool CaseContours::AddToothContourPoint(const Math::GeometryObjectPoint& point)
{
    const uint32_t nTooth = document_.parameters.nContourTooth;
    const GeometryObject* pJaw = FindJaw(nTooth < 16);
    const ToothContour* pKnown = GetToothContour(nTooth);
    // The point has to lie on the jaw of the chosen tooth, which is told by comparing its object
    // id with the jaw's type code. An index past 31 would pass as a lower tooth in FindJaw, so it
    // is turned away here.
    if (nTooth >= 32 || !pJaw || point.nObjectId != static_cast<uint32_t>(pJaw->typeCode) ||
        (pKnown && pKnown->bBuilt) || document_.GetSegmentationStage() >= EditingCones)
        return false;
    // One set takes the stage, the new contour and the point, so that a single undo takes back all
    // three.
    auto pSet = std::make_unique<History::HistorySet>();
    if (document_.GetSegmentationStage() == NotBegun)
        document_.SetSegmentationStage(EditingContours, pSet.get());
    EnsureContour(nTooth, *pSet).AddPoint(point, pSet.get());
    FinishStep(std::move(pSet));
    return true;
}

bool CaseContours::AddPickedPoint(const Math::GeometryObjectPoint& point, const Math::Matrix&)
{
    return document_.parameters.nTool == Geometry::ToothContourTool && AddToothContourPoint(point);
}

void CaseContours::Clear()
{
    // The flag spares the contours being edited; those carried along and those of the cut go
    // regardless.
    if (!document_.bKeepToothContours)
        mToothContours.clear();
    carriedContours = {};
    cutContours.clear();
    origin.reset();
    ReleaseJawSurfaces();
}

// The jaw surfaces aren't copied. GetJawSurface checks its surface against the mesh and makes a
// new one when it doesn't match.
void CaseContours::CopyFrom(const Geometry::Geometry& source)
{
    const CaseContours& other = source.GetContours();
    mToothContours = CopyAll(other.mToothContours, document_);
    for (size_t i = 0; i < carriedContours.size(); ++i)
        carriedContours[i] = CopyAll(other.carriedContours[i], document_);
    cutContours = CopyAll(other.cutContours, document_);
    origin = other.origin;
    marked_ = other.marked_;
}

void CaseContours::ForgetJaw(bool bUpper)
{
    for (ContourMap* pContours : {&mToothContours, &cutContours})
        std::erase_if(*pContours, [bUpper](const auto& slot) { return (slot.first < 16) == bUpper; });
    // The origin itself stays, since it also holds the other jaw's part; only this jaw's face
    // count and marks are emptied.
    if (origin) {
        origin->faceCounts[bUpper] = 0;
        for (uint32_t nTooth = 0; nTooth < origin->marks.size(); ++nTooth) {
            if ((nTooth < 16) == bUpper)
                origin->marks[nTooth].clear();
        }
    }
    ReleaseJawSurfaces();
}

void CaseContours::MoveWithJaws(const Math::Matrix& m, bool bUpper, bool bLower)
{
    // The two maps must not share contours, or a shared point would be moved twice: a shift by 5
    // would become 10. The copies made in KeepCutContours see to that.
    for (const ContourMap* pContours : {&mToothContours, &cutContours}) {
        for (const auto& [nTooth, pContour] : *pContours) {
            if (!(pContour->bUpperJaw ? bUpper : bLower))
                continue;
            for (Math::GeometryObjectPoint& point : pContour->aPoints)
                point.ptPosition = point.ptPosition * m;
        }
    }
    if (origin)
        origin->Move(m, bUpper, bLower);
}

} // namespace Kiru::Contours

/*
 * Draws brackets and motions on their teeth and finds out what the mouse has hold of. FindDrag
 * answers a press with a drag object, which then gets the moves and the release, while Click makes
 * the nearest bracket or motion under the mouse current. Screen positions are compared through the
 * product of the mouse's view and the tooth's world matrix, so handles and points stay in the
 * tooth's own coordinates. Depths are compared with the surface under the mouse, so that a click
 * can't reach a bracket through a tooth.
 */
#include "kiru/brackets/bracketdrawing.h"
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/motion.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/mouseway.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/history/historystack.h"
#include "kiru/opengl/drawvertex.h"
#include "kiru/settings/applicationsettings.h"

#include <cfloat>
#include <utility>

namespace Kiru::Brackets
{

namespace
{

using Geometry::GeometryObject;
using Geometry::MouseDrag;
using Geometry::MousePlace;

// Used for drawing and for picking, so that a handle can be taken along the whole length that is
// seen.
constexpr float ReferenceHandleLength = 7;

/// Null when it is hidden, or its jaw in this view.
GeometryObject* GetShownTooth(const Geometry::Geometry& document, uint32_t nSlot)
{
    GeometryObject* pTooth = document.GetToothObjectByIndex(nSlot);
    return pTooth && pTooth->IsVisible() ? pTooth : nullptr;
}

Math::Matrix GetPlace(const GeometryObject& tooth)
{
    Math::Matrix place;
    return tooth.GetWorldMatrix(place);
}

/// Of the nearest surface under the mouse, and so many millimetres behind it.
float GetSurfaceDepth(const Geometry::Geometry& document, const MousePlace& mouse, float fBehind)
{
    Math::GeometryObjectPoint hit;
    Math::Point place;
    // With no surface under the mouse there is nothing to hide behind, so the largest depth lets
    // every handle or bracket through.
    if (!document.PickSurface(mouse.position.x, mouse.position.y, mouse.view, hit) ||
        !document.GetPointPosition(hit, place))
        return FLT_MAX;
    // The point is pushed back along the ray before it goes through the view, so the result can be
    // compared directly with the depths from picking.
    return ((place + Geometry::MouseRay(mouse).direction * fBehind) * mouse.view).z;
}

/// An undo in the middle of a drag may take the tooth or the bracket away, so both are looked for each time.
class SlotDrag : public MouseDrag
{
public:
    SlotDrag(CaseBrackets& brackets, uint32_t nSlot) : brackets_(brackets), nSlot_(nSlot) {}

protected:
    Geometry::Geometry& GetDocument() const { return brackets_.GetDocument(); }
    GeometryObject* GetTooth() const { return GetDocument().GetToothObjectByIndex(nSlot_); }
    template <typename Kind = ToothBracket>
    Kind* GetBracket() const
    {
        // Null when the tooth is gone, even if its bracket is still in the map. Callers may
        // therefore use GetTooth() without a test once they have a bracket.
        if (!GetTooth())
            return nullptr;
        if constexpr (std::is_same_v<Kind, Motion>)
            return brackets_.GetMotion(nSlot_);
        else
            return brackets_.GetToothBracket(nSlot_);
    }

    CaseBrackets& brackets_;
    uint32_t nSlot_;
};

// Drags a bracket or a motion by one of its arrows. One template serves both, as long as each has
// GlueToTooth and FinishDrag.
template <typename Kind>
class HandleDrag : public SlotDrag
{
public:
    using SlotDrag::SlotDrag;

    void Press(const MousePlace&) override { GetDocument().SetDisplayMode(Geometry::BracketDisplayMode); }
    void Move(const MousePlace& mouse, const Math::Point& from, bool bNewStep) override
    {
        Kind* pBracket = GetBracket<Kind>();
        if (!pBracket)
            return;
        // The matrix is made anew at each call, since the tooth may have moved since the last one.
        // A first call with bFirstMove takes hold at the pressed point, and the next one brings
        // the bracket to the mouse. A ToothBracket takes hold again at each new step, a motion
        // just once in a drag.
        const auto glue = [&](const Math::Point& to, bool bFirstMove) {
            pBracket->GlueToTooth(GetTooth(), Product(mouse.view, GetPlace(*GetTooth())), from, to,
                                  bFirstMove);
        };
        // It is taken where the mouse was pressed, however far that has gone since.
        if (!std::exchange(bBegun_, true) || (bNewStep && std::is_same_v<Kind, ToothBracket>))
            glue(from, true);
        glue(mouse.position, false);
    }
    void Release() override
    {
        // An undo may have removed the bracket during the drag. Then there is nothing to finish,
        // but the views are still told to redraw.
        if (Kind* pBracket = GetBracket<Kind>())
            pBracket->FinishDrag(GetTooth());
        GetDocument().ObjectAppearanceChanged();
    }

private:
    bool bBegun_ = false;
};

template <typename Kind>
std::unique_ptr<MouseDrag> FindHandle(CaseBrackets& brackets, Kind* pBracket, GeometryObject& tooth,
                                      const MousePlace& mouse)
{
    if (!pBracket || !pBracket->IsBracketSet() || pBracket->IsAccepted())
        return nullptr;
    // The section is brought up to date before the handles are looked for, so that they are picked
    // where the bracket is now.
    pBracket->UpdateSection(&tooth);
    float fDepth = 0;
    // The arrows lie on the surface, and beside them the mouse may meet it a little sooner.
    if (pBracket->PickHandle(Product(mouse.view, GetPlace(tooth)), mouse.position, &fDepth) == NoHandle ||
        fDepth > GetSurfaceDepth(brackets.GetDocument(), mouse, 1))
        return nullptr;
    // The drag is bound to the current slot, so the bracket and tooth passed in have to be those
    // of that slot.
    return std::make_unique<HandleDrag<Kind>>(brackets, brackets.GetDocument().parameters.nBracketTooth);
}

// Moves one of the two reference points along a single axis, which is chosen when the handle is
// taken and stays the same until the release.
class ReferencePointDrag : public SlotDrag
{
public:
    ReferencePointDrag(CaseBrackets& brackets, uint32_t nSlot, uint32_t nPoint, const Math::Vector& axis)
        : SlotDrag(brackets, nSlot), nPoint_(nPoint), axis_(axis)
    {
    }

    void Move(const MousePlace& mouse, const Math::Point& from, bool bNewStep) override
    {
        ToothBracket* pBracket = GetBracket();
        if (!pBracket)
            return;
        // Recorded before the point is changed, so that undo returns to the state before this
        // step.
        if (bNewStep) {
            auto pSet = std::make_unique<History::HistorySet>();
            pBracket->RecordState(pSet.get());
            History::HistoryStack::Instance()->AddSet(std::move(pSet));
        }
        const Geometry::MouseWay way(Product(mouse.view, GetPlace(*GetTooth())), from, mouse.position);
        // Only the part of the mouse's way that runs along the axis counts. The rest is dropped,
        // so the point can't leave its line.
        pBracket->data.SetReferencePoint(nPoint_, pBracket->GetReferencePoint(nPoint_) + way.GetAlong(axis_));
        pBracket->SelectBracketFaces();
    }

private:
    uint32_t nPoint_;
    Math::Vector axis_;
};

/// The slot whose reference points have handles, when they are to have some.
uint32_t GetReferenceSlot(const CaseBrackets& brackets)
{
    // With contours shown the selected object goes before the current tooth. It may be hidden,
    // unlike one from GetShownTooth, which is why visibility is tested again at the end.
    const Geometry::Geometry& document = brackets.GetDocument();
    const GeometryObject* pSelected = document.bContoursShown ? document.GetSelectedObject() : nullptr;
    const GeometryObject* pTooth = pSelected ? pSelected
                                   : brackets.AreBracketsShown()
                                       ? GetShownTooth(document, document.parameters.nBracketTooth)
                                       : nullptr;
    const uint32_t code = pTooth ? static_cast<uint32_t>(pTooth->typeCode) : 0;
    const ToothBracket* pBracket = brackets.GetBracket(code);
    return brackets.bReferenceHandlesShown && pBracket && pBracket->HasReferencePoints() &&
                   pTooth->IsVisible()
               ? document.GetToothSlot(code)
               : Geometry::GeometryObjectTypes::NoTooth;
}

void DrawReferenceHandles(const ToothBracket& bracket, const Math::Matrix& place)
{
    const ToothFrameScope scope(place.m.data());
    // The handles are to be seen through the tooth. Picking them in FindDrag doesn't look at the
    // surface either, so what is seen can also be taken.
    glDisable(GL_DEPTH_TEST);
    SetDrawingColour({1, 0.55f, 0, 1});
    glBegin(GL_LINES);
    for (uint32_t i = 0; i < 2; ++i) {
        for (const Math::Vector& axis : Geometry::PointHandleAxes) {
            OpenGL::DrawVertex(bracket.GetReferencePoint(i));
            OpenGL::DrawVertex(bracket.GetReferencePoint(i) + axis * ReferenceHandleLength);
        }
    }
    glEnd();
}

} // namespace

bool CaseBrackets::AreBracketsShown() const
{
    return document_.bBracketsShown || ApplicationHooks::Get()->IsVisible(BracketsOverlay);
}

void CaseBrackets::OGLDraw(const Geometry::JawMotionTransform&)
{
    const uint32_t nCurrent = document_.parameters.nBracketTooth;
    const bool bWithArches =
        document_.bArchFormsShown && ApplicationSettings::GetInstance()->ShowBracketsInArchTab;
    const bool bEditing = document_.bBracketEditing;
    for (const auto& [nSlot, pBracket] : mapBrackets) {
        GeometryObject* pTooth = GetShownTooth(document_, nSlot);
        // Brackets that are drawn only because the arch forms are shown get false for the current
        // one, so none of them stands out there.
        if (pBracket && pTooth && (bEditing || bWithArches || AreBracketsShown()))
            pBracket->Draw(pTooth, GetPlace(*pTooth), nSlot == nCurrent && (bEditing || AreBracketsShown()),
                           nMeasurementMode);
    }
    for (const auto& [nSlot, pMotion] : mapMotions) {
        GeometryObject* pTooth = GetShownTooth(document_, nSlot);
        if (pMotion && pTooth && document_.bMotionsShown)
            pMotion->Draw(pTooth, GetPlace(*pTooth), nSlot == nCurrent);
    }
    // NoTooth has no bracket, so this test also covers the case without handles.
    if (const uint32_t nSlot = GetReferenceSlot(*this); GetToothBracket(nSlot))
        DrawReferenceHandles(*GetToothBracket(nSlot), GetPlace(*document_.GetToothObjectByIndex(nSlot)));
}

// Attachments answer to the Manipulator rank. For the Handle rank the order is reference points,
// then the bracket's arrows, then those of the motion, and the first one found wins. Other ranks
// get null.
std::unique_ptr<MouseDrag> CaseBrackets::FindDrag(Geometry::DragRank rank, const MousePlace& mouse)
{
    const Geometry::GeometryParameters& state = document_.parameters;
    GeometryObject* pTooth = GetShownTooth(document_, state.nBracketTooth);
    ToothBracket* pBracket = GetToothBracket(state.nBracketTooth);
    if (rank == Geometry::DragRank::Manipulator)
        return FindAttachmentDrag(mouse);
    if (rank != Geometry::DragRank::Handle)
        return nullptr;

    const uint32_t nSlot = GetReferenceSlot(*this);
    for (uint32_t i = 0; i < 2 && GetToothBracket(nSlot); ++i) {
        const Math::Matrix toScreen = Product(mouse.view, GetPlace(*document_.GetToothObjectByIndex(nSlot)));
        const Math::Vector axis = Geometry::PickAxisHandle(GetToothBracket(nSlot)->GetReferencePoint(i),
                                                           toScreen, mouse.position, ReferenceHandleLength);
        // A zero vector means that none of the axes was hit.
        if (axis != Math::Vector())
            return std::make_unique<ReferencePointDrag>(*this, nSlot, i, axis);
    }
    if (!pTooth)
        return nullptr;
    std::unique_ptr<MouseDrag> pDrag;
    // While points are picked, brackets aren't drawn.
    if (pBracket && pBracket->IsInCatalogue() && !document_.bBracketEditing &&
        (state.bBracketFrame || (AreBracketsShown() && !document_.bArchFormsShown)))
        pDrag = FindHandle(*this, pBracket, *pTooth, mouse);
    // Tried only when the bracket gave no drag, so where both have an arrow under the mouse the
    // bracket's is taken.
    if (!pDrag && document_.bMotionsShown)
        pDrag = FindHandle(*this, GetMotion(state.nBracketTooth), *pTooth, mouse);
    return pDrag;
}

bool CaseBrackets::Click(const MousePlace& mouse)
{
    const bool bBrackets = AreBracketsShown() && !document_.bBracketEditing;
    if (!bBrackets && !document_.bMotionsShown)
        return false;
    // One depth is shared by both passes and the last hit wins. This gives the nearest only as
    // long as Pick refuses what lies behind fDepth and writes back the depth of each hit.
    float fDepth = GetSurfaceDepth(document_, mouse, 0);
    std::optional<uint32_t> nNearest;
    const auto pick = [&](const auto& brackets) {
        for (const auto& [nSlot, pBracket] : brackets) {
            const GeometryObject* pTooth = GetShownTooth(document_, nSlot);
            if (pBracket && pTooth &&
                pBracket->Pick(mouse.position.x, mouse.position.y, &fDepth,
                               Product(mouse.view, GetPlace(*pTooth))))
                nNearest = nSlot;
        }
    };
    if (bBrackets)
        pick(mapBrackets);
    if (document_.bMotionsShown)
        pick(mapMotions);
    // Not used, so the caller may offer the click to something else.
    if (!nNearest)
        return false;
    document_.SetDisplayMode(Geometry::BracketDisplayMode);
    // A click on the bracket that is already current lets go of it.
    ToggleCurrentBracket(*nNearest);
    return true;
}

} // namespace Kiru::Brackets

/*
 * Finds the point under the mouse that a drag can move, puts new points on guides and draws what
 * is measured. FindDrag hands back a SurfaceDrag that holds the item found and the way to move it;
 * each move then picks the surface under the mouse and calls that mover, with a history set only
 * where a new undo step begins. What can be grabbed and what is drawn both follow from the
 * document's display flags and from the current indices in the state. OGLDraw sets up the OpenGL
 * state that the other drawing methods count on.
 */
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/jawcodes.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/history/historystack.h"
#include "kiru/measurements/casemeasurements.h"
#include "kiru/measurements/kinds/overlapmeasurements.h"
#include "kiru/opengl/screentext.h"

#include <GL/gl.h>

namespace Kiru::Measurements
{

namespace
{

using Geometry::MouseDrag;
using Geometry::MousePlace;
using History::HistorySet;
using Math::GeometryObjectPoint;

/// A point that slides over the surface under the mouse.
class SurfaceDrag : public MouseDrag
{
public:
    /// With a set, it first records all that this or a later move can change. It may refuse a place.
    using Mover = std::function<void(const GeometryObjectPoint&, HistorySet*)>;

    SurfaceDrag(const Geometry::Geometry& document, Mover mover)
        : document_(document), mover_(std::move(mover))
    {
    }

    // A move that finds no surface under the mouse leaves the point at its last place and adds no
    // undo step.
    void Move(const MousePlace& mouse, const Math::Point&, bool bNewStep) override
    {
        GeometryObjectPoint hit;
        if (!document_.PickSurface(mouse.position.x, mouse.position.y, mouse.view, hit))
            return;
        // The mover fills the set before the set goes to the stack, so it holds the state from
        // before the move. The further moves of a step get null and record nothing.
        auto pSet = bNewStep ? std::make_unique<HistorySet>() : nullptr;
        mover_(hit, pSet.get());
        if (pSet)
            History::HistoryStack::Instance()->AddSet(std::move(pSet));
        ApplicationHooks::Get()->UpdateCurrentTab();
    }

private:
    // Held by reference, so the document has to outlive the drag.
    const Geometry::Geometry& document_;
    Mover mover_;
};

/// Of a measurement, a plane or a guide, which may be missing.
template <typename Item>
std::unique_ptr<MouseDrag> FindPointOf(Item* pItem, const Geometry::Geometry& document,
                                       const MousePlace& mouse)
{
    // A missing item and one without a point under the mouse end alike, with no drag. The last
    // argument keeps Pick from recording, since the drag records its steps by itself.
    const uint32_t nPoint =
        pItem ? pItem->Pick(mouse.position.x, mouse.position.y, mouse.view, false) : NoPoint;
    if (nPoint == NoPoint)
        return nullptr;
    // The lambda holds a counted reference, so the item lives as long as the drag, even if an undo
    // takes it out of the case meanwhile.
    return std::make_unique<SurfaceDrag>(document, [pHeld = Utils::Ref<Item>(pItem), nPoint](
                                                       const GeometryObjectPoint& hit, HistorySet* pSet) {
        // Recorded before the point moves, or undo would bring back the new place.
        if (pSet)
            pHeld->Record(pSet);
        pHeld->SetPointNoHistory(nPoint, hit);
    });
}

bool IsOverlap(const Measurement* pMeasurement)
{
    // A cast of null gives null, so a missing measurement counts as no overlap.
    return dynamic_cast<const OverlapMeasurement*>(pMeasurement) != nullptr;
}

} // namespace

bool CaseMeasurements::IsMarkingTeeth() const
{
    // An undo may bring back the parameters of a step that has been left; it doesn't touch the document's
    // flag.
    const Geometry::GeometryParameters& parameters = document_.parameters;
    return document_.bBracketsShown && document_.bBracketEditing &&
           (parameters.bBracketEditingFirst || parameters.bBracketEditingSecond);
}

// Places a point on a guide that lies in front of the models. False means that nothing was placed:
// the tool is another one, there are no guides, none was hit, or the document didn't take the
// point.
bool CaseMeasurements::RightClick(const MousePlace& mouse)
{
    const uint32_t nTool = document_.parameters.nTool;
    // For the tools that measure freely, a guide in front of the models is a surface.
    const bool bFree = (Geometry::FirstMeasurementTool <= nTool && nTool <= Geometry::LastMeasurementTool) ||
                       nTool == Geometry::GuideLineTool || nTool == Geometry::MacroPointTool ||
                       nTool == Geometry::ReferencePointTool;
    if (!bFree || vGuideLines.empty())
        return false;
    const float x = mouse.position.x, y = mouse.position.y;
    GeometryObjectPoint hit;
    const bool bHit = document_.PickSurface(x, y, mouse.view, hit);
    // The depth of the surface, which a guide has to beat. With no surface hit, the greatest float
    // lets a guide at any depth through.
    float fDepth =
        bHit ? (GetWorldPosition(&document_, hit) * mouse.view).z : std::numeric_limits<float>::max();
    bool bOnGuide = false;
    // The compound assignment has no short cut, so each guide is tried even after one was hit.
    // Stopping at the first would pass over a nearer guide further down the list.
    for (const auto& pGuide : vGuideLines)
        bOnGuide |= pGuide->PickOnLine(x, y, fDepth, mouse.view, hit);
    // A hit on the surface alone isn't used, so a click beside the guides places nothing here.
    return bOnGuide && document_.AddGeometryPoint(hit, mouse.view);
}

// Looks first for a bracket point of the current tooth, then for a point of the measurement with
// the same id. The first can be grabbed only while teeth are marked and the tooth itself can be
// picked, the second only if the current analysis uses the measurement.
std::unique_ptr<MouseDrag> CaseMeasurements::FindToothDrag(const MousePlace& mouse)
{
    const uint32_t id = state.nToothMeasurement;
    const float x = mouse.position.x, y = mouse.position.y;
    const Brackets::ToothBracket* pShown =
        IsMarkingTeeth() ? document_.GetBrackets().GetToothBracket(id) : nullptr;
    const Geometry::GeometryObject* pTooth = pShown ? document_.GetToothObjectByIndex(id) : nullptr;
    // The tooth is looked up only with a bracket at hand, so pShown isn't null wherever pTooth is
    // set. -1 stands for no bracket point, for whichever reason.
    const int nAnatomical =
        pTooth && Geometry::Geometry::IsPickable(*pTooth) ? pShown->PickBracketPoint(x, y, mouse.view) : -1;
    if (nAnatomical >= 0) {
        return std::make_unique<SurfaceDrag>(
            document_, [=, this](const GeometryObjectPoint& hit, HistorySet* pSet) {
                // Looked up by id on each move and not kept, so when the bracket has gone since
                // the drag began, the move changes nothing.
                Brackets::ToothBracket* pBracket = document_.GetBrackets().GetToothBracket(id);
                const auto point = AdaptPoint(id, hit);
                if (!pBracket || !point)
                    return;
                // The order counts: the old state is recorded, the point moves, the bracket is
                // derived from its points, and only then the distances that depend on the tooth
                // are brought up to date, with the same set.
                pBracket->RecordState(pSet);
                pBracket->data.SetBracketObjectPoint(*point, static_cast<uint32_t>(nAnatomical));
                pBracket->UpdateFromBracketPoints();
                UpdateDependentToothDistances(id, pSet);
            });
    }

    const auto found = mToothMeasurements.find(id);
    if (found == mToothMeasurements.end() || !GetCurrentAnalysis().UsesMeasurement(id))
        return nullptr;
    // Goes into the lambda by value, so the measurement stays alive through the drag even if the
    // map drops it.
    const Utils::Ref<Measurement> pMeasurement = found->second;
    const uint32_t nPoint = pMeasurement->Pick(x, y, mouse.view, false);
    if (nPoint == NoPoint)
        return nullptr;
    return std::make_unique<SurfaceDrag>(document_,
                                         [=, this](const GeometryObjectPoint& hit, HistorySet* pSet) {
                                             const auto point = AdaptPoint(id, hit);
                                             // An undo in the middle of the drag may have taken the point.
                                             if (!point || !pMeasurement->IsPointSet(nPoint))
                                                 return;
                                             if (pSet)
                                                 pMeasurement->Record(pSet);
                                             pMeasurement->SetPointNoHistory(nPoint, *point);
                                             // Called once the point has its new place, and with
                                             // the same set, so what it records belongs to the
                                             // same undo step.
                                             FollowWidth(id, pSet);
                                         });
}

// The order of the calls decides which of several points under the mouse moves, since find does
// nothing once there is a drag: the current measurement, the current plane, the tooth, the
// symetry, the guides, then the macros.
std::unique_ptr<MouseDrag> CaseMeasurements::FindEditedPoint(const MousePlace& mouse)
{
    std::unique_ptr<MouseDrag> pDrag;
    const auto find = [&](auto* pItem) {
        if (!pDrag)
            pDrag = FindPointOf(pItem, document_, mouse);
    };
    // An index past the end means that no measurement is current. It becomes null here, which
    // FindPointOf takes.
    Measurement* pCurrent = state.nCurrentMeasurement < vMeasurements.size()
                                ? vMeasurements[state.nCurrentMeasurement].get()
                                : nullptr;
    if (document_.bMeasurementsShown) {
        find(pCurrent);
        find(GetCustomPlane(state.nCurrentPlane));
    } else if (document_.bToothMeasurementsShown && IsOverlap(pCurrent)) {
        // While only the tooth measurements are shown, overlaps are the only free measurements
        // drawn, so nothing else among them may be grabbed.
        find(pCurrent);
    }
    if (!pDrag && (document_.bToothMeasurementsShown || IsMarkingTeeth())) {
        pDrag = FindToothDrag(mouse);
        // Also -1 when a drag was found already, so that one isn't replaced below.
        const int nPoint = !pDrag && IsSymetryCurrent()
                               ? symetry.Pick(mouse.position.x, mouse.position.y, mouse.view, false)
                               : -1;
        if (nPoint >= 0) {
            // The symetry is a member and not counted, so this drag must not outlive the object.
            pDrag = std::make_unique<SurfaceDrag>(
                document_, [=, this](const GeometryObjectPoint& hit, HistorySet* pSet) {
                    if (pSet)
                        symetry.Record(pSet);
                    symetry.MovePoint(nPoint, hit);
                });
        }
    }
    if (document_.bMeasurementsShown || document_.bReferencesShown) {
        for (const auto& pGuide : vGuideLines)
            find(pGuide.get());
    }
    if (document_.bReferencesShown)
        find(macros.GetCurrentMeasurement());
    return pDrag;
}

std::unique_ptr<MouseDrag> CaseMeasurements::FindDrag(Geometry::DragRank rank, const MousePlace& mouse)
{
    if (rank == Geometry::DragRank::EditPoint)
        return FindEditedPoint(mouse);
    if (rank == Geometry::DragRank::Handle && document_.bRegionsShown)
        return FindRegionDrag(mouse);
    return nullptr;
}

void CaseMeasurements::DrawFreeItems() const
{
    const bool bAll = document_.bMeasurementsShown;
    const bool bOfTeeth = document_.bToothMeasurementsShown;
    for (size_t i = 0; i < vMeasurements.size(); ++i) {
        // The same choice as in FindEditedPoint, so a measurement that isn't drawn can't be
        // grabbed.
        if (bAll || (bOfTeeth && IsOverlap(vMeasurements[i])))
            vMeasurements[i]->Draw(i == state.nCurrentMeasurement);
    }
    if (bAll || document_.bReferencesShown) {
        for (const auto& pGuide : vGuideLines)
            pGuide->Draw();
    }
    if (document_.bReferencesShown)
        macros.Draw();
    for (const auto& pPlane : vCustomPlanes) {
        // A projection plane goes with the tooth measurements as long as its own jaw is shown. A
        // plane that serves both jaws is drawn when either is; the others wait until all
        // measurements are shown.
        const bool bOfShownJaw = (document_.bMaxillaShown && pPlane == GetProjectionPlane(UpperProjection)) ||
                                 (document_.bMandibleShown && pPlane == GetProjectionPlane(LowerProjection));
        if (bAll || (bOfTeeth && bOfShownJaw))
            pPlane->Draw();
    }
}

void CaseMeasurements::DrawStandardMeasurements() const
{
    if (document_.bToothMeasurementsShown && IsSymetryCurrent())
        symetry.Draw();
    // Once the teeth are cut out they are only looked over, so all widths are seen at once.
    const bool bAllWidths = document_.IsSegmentationFinished();
    for (const auto& [id, pMeasurement] : mToothMeasurements) {
        const bool bCurrent = id == state.nToothMeasurement;
        // Showing the tooth measurements takes precedence over marking: then only those that the
        // analysis uses are drawn, and the branch for marking isn't reached.
        if (document_.bToothMeasurementsShown) {
            if (GetCurrentAnalysis().UsesMeasurement(id))
                pMeasurement->Draw(bCurrent);
        } else if (IsMarkingTeeth() && (bCurrent || (bAllWidths && id < ToothCount))) {
            // Only distances between two points can leave out their end plates; other kinds are
            // drawn as usual.
            const PointToPointMeasurement* pDistance = FindDistance(id);
            pDistance ? pDistance->DrawWithoutEndPlates(bCurrent) : pMeasurement->Draw(bCurrent);
        }
    }
    // Only ids below ToothCount are teeth and have a number to show.
    if (IsMarkingTeeth() && state.nToothMeasurement < ToothCount)
        DrawToothNumber(state.nToothMeasurement);
}

void CaseMeasurements::DrawToothNumber(uint32_t nTooth) const
{
    constexpr uint32_t Colour = 0xFFFFFF;
    if (!IsPlaceOfToothKnown(nTooth))
        return;
    OpenGL::DrawTextLabel(GetPlaceOfTooth(nTooth), std::to_wstring(Geometry::GetFdiNumber(nTooth)), Colour,
                          &document_);
}

void CaseMeasurements::OGLDraw(const Geometry::JawMotionTransform&)
{
    if (!document_.IsEditModeOn())
        return;
    // Covers what the drawing below changes, such as the depth test, the line width and the blend
    // function. DrawTwice leaves the depth test on and the width at 1, which would otherwise reach
    // whatever is drawn next, so no return may come between here and the pop.
    glPushAttrib(GL_ENABLE_BIT | GL_CURRENT_BIT | GL_LIGHTING_BIT | GL_LINE_BIT | GL_POINT_BIT |
                 GL_POLYGON_BIT | GL_COLOR_BUFFER_BIT);
    glDisable(GL_LIGHTING);
    glEnable(GL_BLEND);
    glBlendFunc(GL_SRC_ALPHA, GL_ONE_MINUS_SRC_ALPHA);
    // Keeps the planes filled whatever polygon mode was set before.
    glPolygonMode(GL_FRONT_AND_BACK, GL_FILL);
    DrawStandardMeasurements();
    DrawFreeItems();
    if (document_.bRegionsShown)
        DrawRegions();
    glPopAttrib();
}

} // namespace Kiru::Measurements

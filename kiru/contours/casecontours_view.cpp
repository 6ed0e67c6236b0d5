/*
 * Draws the contours, tooth axes and cone previews, and turns a mouse press on them into a drag.
 * FindDrag gives a PointDrag for a contour point, an AxisDrag for an end of a tooth's axis, or
 * null if neither was hit. The drag then changes the contour or the bracket record itself, and at
 * each new step it first puts the state before the change on the history stack. The segmentation
 * stage decides what is drawn and whether contour points can be grasped. GetJawMatrix places both
 * drawing and picking of the axis in the world.
 */
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/contours/casecontours.h"
#include "kiru/contours/toothcontour.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/mouseway.h"
#include "kiru/geometry/mouse/pickedpoints.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/history/historystack.h"

#include <GL/gl.h>

namespace Kiru::Contours
{

namespace
{

using Geometry::MouseDrag;
using Geometry::MousePlace;

constexpr float AxisHandleLength = 7;

/// False for a jaw that the view doesn't show. Once the teeth are clipped the gum stands for it.
bool GetJawMatrix(const CaseContours& contours, bool bUpper, Math::Matrix& world)
{
    const Geometry::GeometryObject* pJaw = contours.FindJaw(bUpper);
    if (!pJaw)
        pJaw = contours.GetDocument().GetGeometryObjectOfType(GetGingivaCode(bUpper));
    if (!pJaw || !pJaw->IsVisible())
        return false;
    pJaw->GetWorldMatrix(world);
    return true;
}

class PointDrag : public MouseDrag
{
public:
    // Shares ownership of the contour, so it outlives a change to the map while the drag goes on.
    PointDrag(ToothContour& contour, int nIndex)
        : document_(*contour.pGeometry), contours_(document_.GetContours()),
          pContour_(contour.shared_from_this()), nIndex_(nIndex)
    {
    }

    // With the tool for points or for inserting, the press itself removes or inserts a point.
    // Otherwise it only fetches the jaw surface that Move needs.
    void Press(const MousePlace&) override
    {
        const uint32_t nTool = document_.parameters.nTool;
        if (nTool != Geometry::ContourPointTool && nTool != InsertContourPointTool) {
            pSurface_ = contours_.GetJawSurface(pContour_->bUpperJaw);
            return;
        }
        nTool == Geometry::ContourPointTool ? pContour_->RemovePoint(nIndex_)
                                            : pContour_->InsertPoint(nIndex_);
        // The tool is put away after one use. As pSurface_ stays null on this path, moving the
        // mouse before the release doesn't drag anything.
        document_.SetTool(Geometry::NoTool);
        bChanged_ = true;
    }

    void Move(const MousePlace& mouse, const Math::Point&, bool bNewStep) override
    {
        const Geometry::GeometryObject* pJaw = contours_.FindJaw(pContour_->bUpperJaw);
        Math::GeometryObjectPoint hit;
        // The hit has to lie on the contour's own jaw. Over the background or another object the
        // move is ignored, and the point waits at its last place.
        if (!pSurface_ || !pJaw ||
            !document_.PickSurface(mouse.position.x, mouse.position.y, mouse.view, hit) ||
            hit.nObjectId != static_cast<uint32_t>(pJaw->typeCode))
            return;
        // The state is recorded before DragPoint changes it, or undoing would bring back the moved
        // points. Later moves of the same step add nothing to the history.
        if (bNewStep) {
            auto pSet = std::make_unique<History::HistorySet>();
            contours_.ChooseTooth(pContour_->GetToothIndex(), pSet.get());
            pContour_->RecordState(pSet.get());
            History::HistoryStack::Instance()->AddSet(std::move(pSet));
        }
        // Points that were clicked lie far apart, and each is where it is meant to be.
        pContour_->DragPoint(*pSurface_, nIndex_, pContour_->bBuilt ? contours_.nPointsToMove : 0, hit);
        bChanged_ = true;
    }

    void Release() override
    {
        // Colouring waits for the release instead of running at every move. A press that changed
        // nothing just chooses the tooth, without a history set.
        if (bChanged_)
            contours_.ColourTeeth();
        else if (document_.parameters.nContourTooth != pContour_->GetToothIndex())
            contours_.ChooseTooth(pContour_->GetToothIndex(), nullptr);
        ApplicationHooks::Get()->UpdateCurrentTab();
    }

private:
    // The declaration order matters: contours_ is initialised from document_.
    Geometry::Geometry& document_;
    CaseContours& contours_;
    std::shared_ptr<ToothContour> pContour_;
    int nIndex_;
    /// Null for a press that isn't the beginning of a drag.
    std::shared_ptr<const JawSurface> pSurface_;
    bool bChanged_ = false;
};

/// An end of a tooth's axis, along one of its handles.
class AxisDrag : public MouseDrag
{
public:
    AxisDrag(Brackets::ToothBracket& record, uint32_t nEnd, const Math::Vector& handle,
             const Math::Matrix& world)
        : pRecord_(record.shared_from_this()), nEnd_(nEnd), handle_(handle), world_(world)
    {
    }

    void Move(const MousePlace& mouse, const Math::Point& from, bool bNewStep) override
    {
        if (bNewStep) {
            auto pSet = std::make_unique<History::HistorySet>();
            pRecord_->RecordState(pSet.get());
            History::HistoryStack::Instance()->AddSet(std::move(pSet));
        }
        // Only the part of the mouse's way along the handle counts, so the end can't slip aside.
        const Math::Vector way = Geometry::MouseWay(mouse.view, from, mouse.position).GetAlong(handle_);
        // The way is in world coordinates and the axis point in those of the jaw, so the point
        // goes out and back. If the matrix shifts x by 10, a point at 2 goes to 12, a way of 3
        // takes it to 15, and the inverse gives 5.
        pRecord_->data.SetAxisPoint(nEnd_,
                                    (pRecord_->data.GetAxisPoint(nEnd_) * world_ + way) * Inverse(world_));
    }

private:
    std::shared_ptr<Brackets::ToothBracket> pRecord_;
    uint32_t nEnd_;
    Math::Vector handle_;
    Math::Matrix world_;
};

} // namespace

void CaseContours::OGLDraw(const Geometry::JawMotionTransform&)
{
    const uint32_t nStage = document_.GetSegmentationStage();
    if (!document_.bContoursShown || nStage >= Segmented)
        return;
    // Saves the states that are changed below, such as line width and depth test, for glPopAttrib
    // at the end. The early return has to stay above this line to keep the two paired.
    glPushAttrib(GL_ENABLE_BIT | GL_LINE_BIT | GL_CURRENT_BIT | GL_LIGHTING_BIT);
    for (const auto& [nTooth, pContour] : mToothContours) {
        Math::Matrix world;
        // Only this contour is passed over; those of the other jaw may still be visible.
        if (!GetJawMatrix(*this, pContour->bUpperJaw, world))
            continue;
        // Each contour gets its own matrix level, so the jaw matrices don't multiply up from one
        // tooth to the next.
        glPushMatrix();
        glMultMatrixd(world.m.data());
        if (nStage < EditingCones) {
            pContour->Draw();
        } else {
            pContour->DrawToothAxis();
            pContour->DrawConePreview();
        }
        glPopMatrix();

        // The handles are drawn after glPopMatrix because their points are multiplied by the world
        // matrix here; inside the pair it would apply twice.
        const Brackets::ToothBracket* pRecord = document_.GetBrackets().GetToothBracket(nTooth);
        if (pRecord && nTooth == document_.parameters.nContourTooth && IsContourBracketMode()) {
            // Without the depth test the handles show even where the jaw covers them.
            glDisable(GL_DEPTH_TEST);
            glLineWidth(2);
            for (uint32_t nEnd = 0; nEnd < 2; ++nEnd)
                Geometry::OGLDrawPointHandles(pRecord->data.GetAxisPoint(nEnd) * world, AxisHandleLength);
            glEnable(GL_DEPTH_TEST);
        }
    }
    glPopAttrib();
}

std::unique_ptr<MouseDrag> CaseContours::FindDrag(Geometry::DragRank rank, const MousePlace& mouse)
{
    if (rank == Geometry::DragRank::EditPoint)
        return FindPointDrag(mouse);
    return rank == Geometry::DragRank::Handle ? FindAxisDrag(mouse) : nullptr;
}

std::unique_ptr<MouseDrag> CaseContours::FindPointDrag(const MousePlace& mouse)
{
    if (!document_.bContoursShown || document_.GetSegmentationStage() >= EditingCones ||
        document_.parameters.nTool == Geometry::FaceBrushTool)
        return nullptr;
    // An index of 0 is a hit; only a negative one, also used for a missing contour, means none.
    const auto find = [&mouse](ToothContour* pContour) -> std::unique_ptr<MouseDrag> {
        const int nIndex = pContour ? pContour->PickPoint(mouse) : -1;
        return nIndex < 0 ? nullptr : std::make_unique<PointDrag>(*pContour, nIndex);
    };
    // Between two teeth both contours run along the same groove.
    std::unique_ptr<MouseDrag> pDrag = find(GetToothContour(document_.parameters.nCurrentTooth));
    // The current tooth was asked first and wins where contours overlap. The others follow in the
    // order of the map until one is hit.
    for (auto next = mToothContours.begin(); !pDrag && next != mToothContours.end(); ++next)
        pDrag = find(next->second.get());
    return pDrag;
}

std::unique_ptr<MouseDrag> CaseContours::FindAxisDrag(const MousePlace& mouse)
{
    const uint32_t nTooth = document_.parameters.nContourTooth;
    Brackets::ToothBracket* pRecord = document_.GetBrackets().GetToothBracket(nTooth);
    Math::Matrix world;
    // Teeth 0 to 15 are in the upper jaw, so 15 takes the upper matrix and 16 the lower one.
    if (!IsContourBracketMode() || !pRecord || !GetJawMatrix(*this, nTooth < 16, world))
        return nullptr;
    for (uint32_t nEnd = 0; nEnd < 2; ++nEnd) {
        const Math::Vector handle = Geometry::PickAxisHandle(pRecord->data.GetAxisPoint(nEnd) * world,
                                                             mouse.view, mouse.position, AxisHandleLength);
        // A handle of zero length means that none was hit at this end. If both ends are within
        // reach, end 0 wins.
        if (handle.LengthSquared() > 0)
            return std::make_unique<AxisDrag>(*pRecord, nEnd, handle, world);
    }
    return nullptr;
}

} // namespace Kiru::Contours

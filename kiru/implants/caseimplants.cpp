/*
 * Keeps the implants of a case, draws them, and decides what a mouse press on them starts.
 * FindDrag tests either the surface or the manipulator of the selected implant, depending on the
 * rank, and returns an ImplantDrag that then gets Press, Move and Release. The selection is an
 * index into vImplants, and GetSelectedImplant turns it into a pointer or null for the other
 * methods. Picking works in device coordinates, through the matrix from GetToDevice.
 */
#include "kiru/implants/caseimplants.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/mouseway.h"
#include "kiru/geometry/scene/ring.h"
#include "kiru/history/historystack.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/utils/keyboardmodifiers.h"

#include <GL/gl.h>
#include <QCoreApplication>

#include <numbers>

namespace Kiru::Implants
{

using Geometry::MousePlace;

namespace
{

/// The stage selector shows the teeth where the plan puts them.
constexpr uint32_t FullBlend = 1000;

// The right factor acts first: the document matrix, then the view.
Math::Matrix GetToDevice(const Geometry::Geometry& document, const MousePlace& mouse)
{
    return Product(mouse.view, document.parameters.documentMatrix);
}

/// By a handle of the manipulator or, without one, by its surface: Control moves it, Shift turns it.
class ImplantDrag : public Geometry::MouseDrag
{
public:
    // The implant must already belong to a shared pointer, since shared_from_this throws
    // otherwise. Control is read once here, so letting go of the key during the drag doesn't
    // switch from moving to turning.
    ImplantDrag(Implant& implant, uint32_t nHandle)
        : pImplant_(implant.shared_from_this()), nHandle_(nHandle),
          bControl_(Utils::KeyboardModifiers::Instance().IsPressed(Qt::Key_Control))
    {
    }

    void Press(const MousePlace& mouse) override
    {
        // The key may be let go before the mouse moves, and the handle with it.
        if (nHandle_ & Geometry::AnyRing) {
            // This set lives only for the block; the undo step of the drag comes from RecordState
            // in Move.
            History::HistorySet dropped;
            pImplant_->DragRotate(GetToDevice(*pImplant_->owner, mouse), &mouse.position.x, true, NoAngles,
                                  true, &dropped, false);
        }
        pImplant_->activeHandle = nHandle_;
    }

    void Move(const MousePlace& mouse, const Math::Point& from, bool bNewStep) override
    {
        Implant& implant = *pImplant_;
        // Has to come before the changes below, so that the recorded state is the one from before
        // this step.
        if (bNewStep)
            implant.RecordState(nullptr);
        const Math::Matrix toDevice = GetToDevice(*implant.owner, mouse);
        const Geometry::MouseWay way(toDevice, from, mouse.position);
        if (nHandle_ & Geometry::AnyRing) {
            implant.DragRotate(toDevice, &mouse.position.x, true, NoAngles, false, nullptr, false);
        } else if (nHandle_ & Geometry::AnyShaft) {
            // Only the part of the way along the shaft's axis counts; movement across it is
            // dropped.
            implant.Translate(way.GetAlong(implant.GetHandleAxis(nHandle_)), false, nullptr, false);
        } else if (bControl_) {
            implant.Translate(way.way, false, nullptr, false);
        } else {
            // The near side follows the mouse.
            const Math::Vector turn =
                way.way.Cross(way.ray) * (180 / std::numbers::pi_v<float> / Geometry::Ring::Radius);
            // The cross product gives the axis of the turn, and the factor makes degrees of a
            // length on a circle with the ring's radius. With a unit ray, a radius of 10 and a way
            // of 5 across the ray, the turn is 0.5 radians or about 28.6 degrees.
            implant.Rotate(std::array{turn.x, turn.y, turn.z}.data(), false, nullptr, false);
        }
    }

    void Release() override { pImplant_->StopManipulation(); }

private:
    static constexpr float NoAngles[3] = {0, 0, 0};

    // Keeps the implant alive until the drag ends, even if the list lets go of it meanwhile.
    std::shared_ptr<Implant> pImplant_;
    uint32_t nHandle_;
    bool bControl_;
};

} // namespace

Implant* CaseImplants::GetSelectedImplant() const
{
    // The cast turns -1 into the largest size_t, so one comparison catches no selection, an index
    // past the end and an empty list.
    return static_cast<size_t>(nSelectedImplant) < vImplants.size() ? vImplants[nSelectedImplant].get()
                                                                    : nullptr;
}

void CaseImplants::AppendSelectionLabel(std::wstring& label) const
{
    const Implant* pImplant = GetSelectedImplant();
    if (!pImplant)
        return;
    if (!label.empty())
        label += L", " + QCoreApplication::translate("QLabel", "implant").toStdWString() + L": ";
    // Twice the radii gives diameters: radii of 2.05 and 1.5 with a length of 10 read 4.10 × 10.00
    // × 3.00, with the decimal sign of the locale. The name is joined outside the pattern, so a
    // percent sign in it isn't taken for a place marker.
    label += pImplant->parameters.strName + QStringLiteral(" (%L1 %4 %L2 %4 %L3)")
                                                .arg(2 * pImplant->GetBodyTopRadius(), 0, 'f', 2)
                                                .arg(pImplant->GetBodyLength(false), 0, 'f', 2)
                                                .arg(2 * pImplant->GetBodyBottomRadius(), 0, 'f', 2)
                                                .arg(QChar(0xD7))
                                                .toStdWString();
}

// Leaves display as it is; CopyFrom replaces that itself.
void CaseImplants::Clear()
{
    vImplants.clear();
    nSelectedImplant = -1;
}

// The source must be another document, since this list is emptied before the other one is read.
void CaseImplants::CopyFrom(const Geometry::Geometry& source)
{
    const CaseImplants& other = source.GetImplants();
    Clear();
    nSelectedImplant = other.nSelectedImplant;
    // Comes before the loop, because Generate takes the sleeve's diameter and height from the
    // owner's display.
    display = other.display;
    for (const auto& pImplant : other.vImplants) {
        Implant& copy = *vImplants.emplace_back(std::make_shared<Implant>(&document_));
        copy.model.CopyFrom(pImplant->model);
        copy.Generate();
        // Must follow Generate, which puts the pivot in the middle of the meshes; the copied pivot
        // and matrix then replace what it set.
        copy.parameters = pImplant->parameters;
    }
}

bool CaseImplants::AreShown() const
{
    return document_.bImplantsShown && display.IsAnyPickable() &&
           (document_.bMaxillaShown || document_.bMandibleShown);
}

void CaseImplants::OGLDraw(const Geometry::JawMotionTransform&)
{
    if (vImplants.empty() || !AreShown())
        return;
    const Math::Matrix& documentMatrix = document_.parameters.documentMatrix;
    // The early return stands before this push, so every push meets its pop.
    glPushAttrib(GL_ENABLE_BIT | GL_LINE_BIT);
    glEnable(GL_LIGHTING);
    for (const auto& pImplant : vImplants)
        pImplant->OGLDraw(documentMatrix.m.data(), 1, display.bAxis, display.bTiltAxis);
    // A manipulation under way keeps the manipulator drawn after Shift or Control is let go.
    if (Implant* pImplant = GetManipulatedImplant();
        pImplant && (GetShiftOrCtrlPressed() || pImplant->IsManipulating()))
        pImplant->DrawManipulator(documentMatrix, {}, true, true, true);
    glPopAttrib();
}

// Drawing and hit testing both ask here, so a handle can't be hit on an implant that is locked,
// hidden or not offered for manipulation.
Implant* CaseImplants::GetManipulatedImplant() const
{
    Implant* pImplant = GetSelectedImplant();
    const bool bOffered = ApplicationSettings::GetInstance()->MoveAndRotateImplantsIn3DView &&
                          !document_.HasFirstCaseStringPair() && display.IsAnyPickable() &&
                          (document_.bImplantsShown || document_.bMeasurementsShown);
    return bOffered && pImplant && pImplant->IsVisible() && !pImplant->IsLocked() ? pImplant : nullptr;
}

uint32_t CaseImplants::ImplantManipulatorHitTest(const MousePlace& mouse) const
{
    Implant* pImplant = GetManipulatedImplant();
    return pImplant ? pImplant->PickManipulatorHandle(GetToDevice(document_, mouse), &mouse.position.x, true)
                    : Geometry::NoHandle;
}

bool CaseImplants::IsOverSelectedImplant(const MousePlace& mouse) const
{
    const Utils::KeyboardModifiers& keys = Utils::KeyboardModifiers::Instance();
    // Equal key states mean neither or both are held, so exactly one of the two must be down. This
    // is why ImplantDrag can take a surface drag without Control as one with Shift.
    if (!GetSelectedImplant() || !AreShown() ||
        keys.IsPressed(Qt::Key_Control) == keys.IsPressed(Qt::Key_Shift) ||
        document_.idTriple.nDocumentBlend != FullBlend || !document_.IsSegmentationFinished() ||
        document_.parameters.bBracketFrame || document_.bBracketsShown || document_.bArchFormsShown ||
        !document_.AreManipulatorsEnabled())
        return false;

    const float x = mouse.position.x;
    const float y = mouse.position.y;
    // Without a surface under the mouse any depth will do; with one, its depth becomes the limit,
    // so an implant behind it isn't taken.
    float fDepth = FLT_MAX;
    Math::GeometryObjectPoint onObject;
    if (Math::Point point;
        document_.PickSurface(x, y, mouse.view, onObject) && document_.GetPointPosition(onObject, point))
        fDepth = (point * mouse.view).z;
    const Implant* pNearest = nullptr;
    Geometry::PickHit hit;
    // Pick lowers fDepth with each hit, so the last implant to pass has the smallest depth. From a
    // surface at 0.5, hits at 0.4, 0.45 and 0.3 leave the third, as 0.45 fails against 0.4. Locked
    // implants are passed over, so a locked selection is never the result.
    for (const auto& pImplant : vImplants)
        if (!pImplant->IsLocked() && pImplant->Pick(x, y, GetToDevice(document_, mouse), fDepth, hit))
            pNearest = pImplant.get();
    return pNearest == GetSelectedImplant();
}

std::unique_ptr<Geometry::MouseDrag> CaseImplants::FindDrag(Geometry::DragRank rank, const MousePlace& mouse)
{
    if (rank == Geometry::DragRank::Handle && IsOverSelectedImplant(mouse))
        return std::make_unique<ImplantDrag>(*GetSelectedImplant(), Geometry::NoHandle);
    // A handle can only come from GetManipulatedImplant, which returns the selected implant or
    // null, so the selection isn't null here. The test counts on NoHandle being zero.
    if (const uint32_t nHandle =
            rank == Geometry::DragRank::Manipulator ? ImplantManipulatorHitTest(mouse) : 0)
        return std::make_unique<ImplantDrag>(*GetSelectedImplant(), nHandle);
    return nullptr;
}

} // namespace Kiru::Implants

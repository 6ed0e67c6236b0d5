/*
 * Decides which of a case's arches are drawn, picked and dragged, and resets, copies and moves
 * them together. Once the design is calculated it takes the place of both curves, and stripping,
 * picking, drawing and dragging all ask the same IsCalculated, so that the user handles what is on
 * the screen. Drawing and dragging also share GetJawMatrix. The arches keep their points in the
 * frame of their jaw, so a drag's way is worked out in that frame before it reaches MovePoint.
 */
#include "kiru/arches/casearches.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/mouseway.h"
#include "kiru/history/historyset.h"

#include <GL/gl.h>

namespace Kiru::Arches
{

namespace
{

/// Of a control point of a curve, or of a part of an arch form.
template <typename Item, typename Element>
class ArchDrag : public Geometry::MouseDrag
{
public:
    // Keeps a reference to the item, which must outlive the drag, but a copy of the matrix, so the
    // whole drag is measured in the jaw frame it began with.
    ArchDrag(Item& item, Element element, const Math::Matrix& jaw) : item_(item), element_(element), jaw_(jaw)
    {
    }

    void Move(const Geometry::MousePlace& mouse, const Math::Point& from, bool bNewStep) override
    {
        // With the jaw's matrix in the product, the way comes out in the jaw's own frame and can
        // be added to its points directly.
        item_.MovePoint(element_, Geometry::MouseWay(Product(mouse.view, jaw_), from, mouse.position).way,
                        bNewStep);
    }

private:
    Item& item_;
    Element element_;
    Math::Matrix jaw_;
};

} // namespace

CaseArches::CaseArches(Geometry::Geometry& document)
    : CasePart(document), archMaxilla(document), archMandible(document), upperCurve(document, UpperSides),
      lowerCurve(document, LowerSides), fiorelliArch(document)
{
}

void CaseArches::SetCurrentArch(Arch* pArch, History::HistorySet* pSet)
{
    // Choosing the arch that is already current also ends here, so it leaves no step without
    // effect in the history.
    if (!pArch || !pSet || pArch == pCurrentArch_)
        return;
    pSet->Add(std::make_unique<History::StateCommand<&CaseArches::pCurrentArch_>>(pSet, &document_, this));
    pCurrentArch_ = pArch;
}

float CaseArches::GetStripping(uint32_t toothCode, int nSide) const
{
    if (fiorelliArch.IsCalculated())
        return fiorelliArch.GetStripping(toothCode, nSide);
    const bool bUpper = Geometry::GeometryObjectTypes::IsUpper(static_cast<int>(toothCode));
    return (bUpper ? upperCurve : lowerCurve).GetStripping(toothCode, nSide);
}

uint32_t CaseArches::PickBracket(float x, float y, const Math::Matrix& view) const
{
    if (!IsFiorelliDesignActive())
        return NothingPicked;
    if (fiorelliArch.IsCalculated())
        return fiorelliArch.PickBracket(x, y, view);
    // Where markers of both jaws overlap, the lower one wins.
    const uint32_t id = lowerCurve.PickBracket(x, y, view);
    return id != NothingPicked ? id : upperCurve.PickBracket(x, y, view);
}

void CaseArches::Clear()
{
    ForgetJaw(true);
    ForgetJaw(false);
    pCurrentArch_ = &archMandible;
}

void CaseArches::ForgetJaw(bool bUpper)
{
    GetArch(bUpper).Reset();
    GetArchCurve(bUpper).Reset();
    // It fits the two arches to each other.
    fiorelliArch.Reset();
}

void CaseArches::CopyFrom(const Geometry::Geometry& source)
{
    // Not const only because GetArch and GetArchCurve are not; nothing in the source is changed.
    // pCurrentArch_ is left out on purpose below: it points to a member of its own object, and a
    // copy would point into the source.
    CaseArches& other = source.GetArches();
    for (const bool bUpper : {true, false}) {
        GetArch(bUpper).vShapes = other.GetArch(bUpper).vShapes;
        GetArch(bUpper).data = other.GetArch(bUpper).data;
        GetArchCurve(bUpper).data = other.GetArchCurve(bUpper).data;
    }
    fiorelliArch.Assign(other.fiorelliArch);
}

void CaseArches::MoveWithJaws(const Math::Matrix& m, bool bUpper, bool bLower)
{
    const auto move = [&m](std::vector<Math::Point>& points) {
        for (Math::Point& point : points)
            point = point * m;
    };
    // An arch form is placed by hand.
    if (bUpper) {
        move(upperCurve.data.vControlPoints);
        move(fiorelliArch.vUpperCurve);
        move(fiorelliArch.toothPairs[FiorelliArch::UpperRight]);
        move(fiorelliArch.toothPairs[FiorelliArch::UpperLeft]);
    }
    if (bLower) {
        move(lowerCurve.data.vControlPoints);
        move(fiorelliArch.vLowerCurve);
        move(fiorelliArch.toothPairs[FiorelliArch::LowerRight]);
        move(fiorelliArch.toothPairs[FiorelliArch::LowerLeft]);
    }
    // The laid teeth are derived from the curves and tooth pairs, so they have to be worked out
    // again once these have moved. Curve and pairs of a jaw must move together, since the teeth
    // start from the foot of a pair's point on the curve.
    fiorelliArch.CalculateArches();
}

bool CaseArches::AreArchFormsShown() const
{
    return document_.bArchFormsShown || document_.parameters.bBracketFrame;
}

bool CaseArches::IsJawShown(bool bUpper) const
{
    return bUpper ? document_.bMaxillaShown : document_.bMandibleShown;
}

Math::Matrix CaseArches::GetJawMatrix(bool bUpper) const
{
    Math::Matrix lower;
    return bUpper ? document_.parameters.documentMatrix : document_.GetLowerJawViewMatrix(lower, {});
}

void CaseArches::OGLDraw(const Geometry::JawMotionTransform&)
{
    if (!HasHandles())
        return;
    // The drawing of the curves and the design changes the depth test, lighting and colour without
    // putting them back; the matching pop does that for the rest of the scene.
    glPushAttrib(GL_ENABLE_BIT | GL_COLOR_BUFFER_BIT | GL_CURRENT_BIT | GL_LINE_BIT | GL_POINT_BIT |
                 GL_LIGHTING_BIT);
    glEnable(GL_BLEND);
    glDisable(GL_CULL_FACE);
    for (const bool bUpper : {true, false}) {
        if (!IsJawShown(bUpper))
            continue;
        const Math::Matrix jaw = GetJawMatrix(bUpper);
        if (AreArchFormsShown()) {
            // Only the arch form draws through the OpenGL matrix. The curves and the design
            // multiply their points by jaw themselves, so the matrix has to be popped before their
            // turn or it would act twice.
            glPushMatrix();
            glMultMatrixd(jaw.m.data());
            GetArch(bUpper).Draw();
            glPopMatrix();
        }
        if (!IsFiorelliDesignActive())
            continue;
        if (fiorelliArch.IsCalculated())
            bUpper ? fiorelliArch.DrawUpper(jaw) : fiorelliArch.DrawLower(jaw);
        else
            GetArchCurve(bUpper).Draw(jaw);
    }
    glPopAttrib();
}

std::unique_ptr<Geometry::MouseDrag> CaseArches::FindDrag(Geometry::DragRank rank,
                                                          const Geometry::MousePlace& mouse)
{
    if (rank != Geometry::DragRank::Handle || !HasHandles())
        return nullptr;
    const float x = mouse.position.x, y = mouse.position.y;
    // Two loops rather than one, so that a control point of either jaw comes before an arch form
    // of either jaw. A calculated design offers nothing to drag.
    for (const bool bUpper : {true, false}) {
        if (!IsJawShown(bUpper) || !IsFiorelliDesignActive() || fiorelliArch.IsCalculated())
            continue;
        const Math::Matrix jaw = GetJawMatrix(bUpper);
        if (const int nPoint = GetArchCurve(bUpper).PickControlPoint(x, y, Product(mouse.view, jaw));
            nPoint >= 0)
            return std::make_unique<ArchDrag<ArchCurve, int>>(GetArchCurve(bUpper), nPoint, jaw);
    }
    for (const bool bUpper : {true, false}) {
        if (!IsJawShown(bUpper) || !AreArchFormsShown())
            continue;
        const Math::Matrix jaw = GetJawMatrix(bUpper);
        if (const uint32_t nElement = GetArch(bUpper).Pick(x, y, Product(mouse.view, jaw));
            nElement != NothingPicked)
            return std::make_unique<ArchDrag<Arch, uint32_t>>(GetArch(bUpper), nElement, jaw);
    }
    return nullptr;
}

} // namespace Kiru::Arches

/*
 * Keeps one text for each jaw, puts it on the base of that jaw's last object and draws its
 * preview. PlaceOnBases does this by itself, while AddPickedPoint passes a click on to Place
 * through one of two rules for choosing the jaw. sites_ remembers the box and label of the model
 * each text was last put on; that decides whether a text may stay and whether it has moved since
 * the cut. Arrays are indexed by bUpper, so the lower jaw comes first.
 */
#include "kiru/text/casetexts.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometryjob/modelworks.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/text/labels.h"
#include "kiru/utils/parallel.h"

#include <GL/gl.h>

#include <algorithm>
#include <ranges>
#include <utility>

namespace Kiru::Text
{

using Geometry::Text3D;
using Types = Geometry::GeometryObjectTypes;

namespace
{

/// The tab that labels the models of aligner stages, which consist of teeth and gingiva.
constexpr int AlignerLabelsTab = 32;

} // namespace

CaseTexts::CaseTexts(Geometry::Geometry& document) : CasePart(document), upper_(&document), lower_(&document)
{
}

void CaseTexts::ForgetJaw(bool bUpper)
{
    // Text and site go together: with the old site left, the same model would look unchanged and
    // the new text might not be placed.
    GetText(bUpper) = Text3D(&document_);
    sites_[bUpper] = {};
}

void CaseTexts::Clear()
{
    upper_ = Text3D(&document_);
    lower_ = Text3D(&document_);
    sites_ = {};
}

const Geometry::GeometryObject* CaseTexts::FindModel(bool bUpper) const
{
    const auto last = std::ranges::find_if(std::views::reverse(document_.vObjects), [&](const auto& p) {
        return bUpper ? p->IsUpperJawObject() : p->IsLowerJawObject();
    });
    return last == document_.vObjects.rend() ? nullptr : last->get();
}

void CaseTexts::PlaceOnBases(const std::array<QString, 2>& shorter)
{
    // Each jaw is a block of its own and touches just its own text and site.
    Utils::ForBlocks(2, 1, [&](size_t i, size_t) {
        const bool bUpper = i == 0;
        const Geometry::GeometryObject* pModel = FindModel(bUpper);
        if (!pModel)
            return;
        const Math::BoundingBox box = pModel->CalculateWorldBoundBox();
        const auto label = Geometry::FindWork<Geometry::LabelWork>(*pModel);
        const Site site{box.ptMin, box.ptMax, label ? label->place : Math::Point()};
        Text3D& text = GetText(bUpper);
        // The exchange comes first in the condition, so the new site is stored whether or not the
        // text stays. A label that was added or moved changes the site even where the box is the
        // same.
        if (std::exchange(sites_[bUpper], site) == site &&
            (!text.IsPlaceProposed() || text.LiesOn(*pModel, Text3D::Rim)))
            return text.SetPreviewState(true);
        if (label)
            return PlaceAsLabelled(text, *pModel, *label);
        text.PlaceOnBase(*pModel, bUpper);
        // The full text gets the first try. The shorter one is put into a copy of the settings, so
        // all else about the text is kept, and is then placed without another check.
        if (shorter[bUpper].isEmpty() || text.LiesOn(*pModel, Text3D::Rim))
            return;
        auto pSettings = std::make_unique<Geometry::Text3DSettings>(text.GetSettings());
        pSettings->text = shorter[bUpper];
        text.SetSettings(std::move(pSettings));
        text.PlaceOnBase(*pModel, bUpper);
    });
}

bool CaseTexts::IsCut(bool bUpper) const
{
    // The label that the text would make now is compared with the one the model has, so an edit
    // after the cut makes this false.
    const Geometry::GeometryObject* pModel = FindModel(bUpper);
    return pModel && Geometry::FindWork<Geometry::LabelWork>(*pModel) &&
           !Geometry::IsDoneOtherwise(*pModel, GetLabel(bUpper ? upper_ : lower_, *pModel));
}

bool CaseTexts::IsMovedSinceCut() const
{
    constexpr float LeastWay = 0.01f;
    return std::ranges::any_of(std::array{true, false}, [&](bool bUpper) {
        const Geometry::GeometryObject* pModel = FindModel(bUpper);
        const auto label = pModel ? Geometry::FindWork<Geometry::LabelWork>(*pModel) : std::nullopt;
        // One that the text hasn't followed yet was made in another step.
        return label && label->place == sites_[bUpper].label &&
               GetLabel(bUpper ? upper_ : lower_, *pModel).place.Distance(label->place) > LeastWay;
    });
}

void CaseTexts::SetPreviewState(bool bVisible)
{
    upper_.SetPreviewState(bVisible);
    lower_.SetPreviewState(bVisible);
}

bool CaseTexts::PlaceText(const Math::GeometryObjectPoint& point)
{
    return Place(point.nObjectId == Types::UpperJawModel, point);
}

bool CaseTexts::PlaceTextOnMainJawObjects(const Math::GeometryObjectPoint& point)
{
    const auto code = static_cast<int>(point.nObjectId);
    const bool bUpper = Types::IsUpperJawModel(code) || Types::IsUpperGingiva(code);
    return (bUpper || Types::IsLowerJawModel(code) || Types::IsLowerGingiva(code)) && Place(bUpper, point);
}

bool CaseTexts::Place(bool bUpper, const Math::GeometryObjectPoint& point)
{
    Text3D& text = GetText(bUpper);
    const Geometry::GeometryObject* pObject = document_.GetGeometryObjectOfType(point.nObjectId);
    // Checked before RecordState, so a refused click leaves no undo step.
    if (text.GetSettings().text.isEmpty() || !pObject)
        return false;
    // Recorded before the target and the place change, so that undo has the earlier state to
    // return to.
    text.RecordState(nullptr);
    text.SetTargetObject(pObject->typeCode);
    // The picked point is in the object's own coordinates and has to go through its matrix first.
    text.SetPlacement(Text3D::GetBaseFrame(bUpper), point.ptPosition * pObject->parameters.matrix, false);
    // The click may have gone into a hole of the base.
    text.SettleOn(*pObject);
    text.TurnToFit(*pObject, bUpper);
    document_.ObjectRedraw();
    ApplicationHooks::Get()->UpdateCurrentTab();
    return true;
}

bool CaseTexts::AddPickedPoint(const Math::GeometryObjectPoint& point, const Math::Matrix&)
{
    // False leaves the point to whatever else handles clicks. On the aligner tab gingiva counts
    // for its jaw; elsewhere all but the upper jaw model moves the lower text.
    if (document_.parameters.nTool != Geometry::PlaceTextTool)
        return false;
    return ApplicationHooks::Get()->GetCurrentTabId() == AlignerLabelsTab ? PlaceTextOnMainJawObjects(point)
                                                                          : PlaceText(point);
}

void CaseTexts::OGLDraw(const Geometry::JawMotionTransform& transform)
{
    if (!ApplicationHooks::Get()->IsVisible(TextsOverlay))
        return;
    // The bits cover the blend function as well as the switches. Nothing may return between here
    // and glPopAttrib, or the stack would keep growing.
    glPushAttrib(GL_ENABLE_BIT | GL_COLOR_BUFFER_BIT | GL_CURRENT_BIT | GL_LIGHTING_BIT);
    glEnable(GL_BLEND);
    glBlendFunc(GL_SRC_ALPHA, GL_ONE_MINUS_SRC_ALPHA);
    for (const bool bUpper : {true, false}) {
        Text3D& text = GetText(bUpper);
        // Worked out anew for each drawing, so the preview follows a change of text or model
        // without being told.
        text.SetPreviewCut(IsCut(bUpper));
        text.DrawPreview(document_.parameters.documentMatrix, &transform);
    }
    glPopAttrib();
}

} // namespace Kiru::Text

/*
 * Cuts texts into models or joins them on, in two kinds of job. GeometryJobAddTextToObject merges
 * each given text with its target in DoThreadJob and swaps the results into the document in
 * Finish. GJ_Cut3DText only chooses the label for a model, notes in Complete which texts were
 * used, and records those in FinishStep. Both record a text's state before hiding its preview, so
 * the undo step holds it as it was shown.
 */
#include "kiru/text/geometryjobaddtexttoobject.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historyset.h"
#include "kiru/mesh/boolean/meshboolean.h"
#include "kiru/text/casetexts.h"
#include "kiru/text/labels.h"
#include "kiru/utils/log.h"
#include "kiru/utils/parallel.h"

#include <QCoreApplication>

#include <algorithm>

namespace Kiru::Geometry
{

// The texts are kept as bare pointers and used again in Finish, so they have to outlive the job.
GeometryJobAddTextToObject::GeometryJobAddTextToObject(Geometry* pDocument, std::vector<Text3D*> textsToAdd,
                                                       History::HistorySet* pSet)
    : GeometryJob(pDocument), texts(std::move(textsToAdd)), pHistorySet(pSet)
{
}

void GeometryJobAddTextToObject::DoThreadJob()
{
    SetProgressRange(0, static_cast<int>(texts.size()));
    // Sized before the blocks start, so each fills its own slot and the vector never moves under
    // them. A text is merged with the model as the document has it, not with the result of another
    // text.
    results.resize(texts.size());
    Utils::ForBlocks(texts.size(), 1, [this](size_t i, size_t) {
        auto& [pTarget, pResult] = results[i];
        pTarget = pGeometry->GetGeometryObjectOfType(static_cast<uint32_t>(texts[i]->GetSettings().nTarget));
        if (pTarget)
            pResult = MergeTextWithObject(*texts[i], *pTarget);
        else
            SetFailure({});
        StepProgress();
    });
}

GeometryObjectRef GeometryJobAddTextToObject::MergeTextWithObject(const Text3D& text,
                                                                  const GeometryObject& model)
{
    // The reasons are only marked for translation where they are written and looked up here, so
    // both need the context "Geometry". The text replaces %1 after the lookup.
    const auto fail = [&](const char* reason) {
        Utils::Log("MergeTextWithObject FAILED");
        SetFailure(
            QCoreApplication::translate("Geometry", reason).arg(text.GetSettings().text).toStdWString());
        return GeometryObjectRef();
    };
    const GeometryObjectRef pSolid = text.CreateSolidFor(model);
    if (!pSolid)
        return fail(QT_TRANSLATE_NOOP("Geometry", "No letters can be made of \"%1\"."));
    // For a model of 1000 faces and letters of 200, a result of 1200 after a union, or of 1000
    // after a cut, means that they didn't meet.
    const bool bSubtract = text.GetSettings().bSubtract;
    const GeometryObjectRef pResult = Combine(model, *pSolid, bSubtract ? Mesh::Subtract : Mesh::Union);
    if (!pResult)
        return fail(QT_TRANSLATE_NOOP("Geometry", "The text \"%1\" can't be joined with its model."));
    // Where nothing crosses, the faces are only put together.
    if (pResult->GetFaceCount() == model.GetFaceCount() + (bSubtract ? 0 : pSolid->GetFaceCount()))
        return fail(QT_TRANSLATE_NOOP("Geometry",
                                      "The text \"%1\" doesn't touch its model. Place it by a right click."));
    return KeepSolid(pResult, model);
}

void GeometryJobAddTextToObject::Finish()
{
    if (!IsSucceeded() || results.empty())
        return;
    History::HistorySet forgotten;
    // Without a history set the objects are still replaced, but the record is dropped on return
    // and the texts and their previews stay as they are.
    pGeometry->ReplaceObjects(results, pHistorySet ? *pHistorySet : forgotten);
    results.clear();
    if (!pHistorySet)
        return;
    for (Text3D* pText : texts) {
        pText->RecordState(pHistorySet);
        pText->SetPreviewState(false);
    }
}

std::optional<ModelWork> GJ_Cut3DText::ChooseWork(GeometryObject& model)
{
    // A finished model that was loaded again would get a second one.
    if (bUnattended && CameLabelled(model))
        return {};
    // Nor can anything be done about the thin walls of one that came hollow.
    if (bUnattended && IsHollow(model) && !FindWork<HollowWork>(model) && Text::LacksRoom(model))
        return {};
    // Whatever isn't a lower jaw object takes the upper text. Complete has to choose the same way,
    // or it would note the wrong one. A text aimed at another object gives this model no work.
    const Text3D& text = pGeometry->GetTexts().GetText(!model.IsLowerJawObject());
    return text.GetSettings().nTarget == model.typeCode
               ? std::optional<ModelWork>(Text::GetLabel(text, model))
               : std::nullopt;
}

void GJ_Cut3DText::Complete(const GeometryObject& /*before*/, GeometryObject& result)
{
    const bool bUpper = !result.IsLowerJawObject();
    // A second model of the same jaw sets the same pointer again, so its text is recorded once.
    cut_[bUpper] = &pGeometry->GetTexts().GetText(bUpper);
}

void GJ_Cut3DText::FinishStep(std::unique_ptr<History::HistorySet> pSet)
{
    for (Text3D* pText : cut_) {
        if (!pText)
            continue;
        // This has to happen while pSet is still held here; the last line moves it away.
        pText->RecordState(pSet.get());
        pText->SetPreviewState(false);
    }
    pGeometry->UnselectObject();
    GeometryJobWork::FinishStep(std::move(pSet));
}

} // namespace Kiru::Geometry

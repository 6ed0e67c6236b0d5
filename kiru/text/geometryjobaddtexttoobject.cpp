#include "kiru/text/geometryjobaddtexttoobject.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/history/historystack.h"
#include "kiru/mesh/boolean/meshboolean.h"
#include "kiru/surface/meshparts.h"
#include "kiru/text/casetexts.h"
#include "kiru/utils/log.h"
#include "kiru/utils/parallel.h"

#include <QCoreApplication>

#include <algorithm>

namespace Kiru::Geometry
{

namespace
{

/// The letters have left their corners in the model.
bool IsCutAlready(const GeometryObject& letters, const GeometryObject& model)
{
    constexpr float Tolerance = 0.001f;
    return std::ranges::any_of(letters.vecVertices, [&](const Vertex& corner) {
        return std::ranges::any_of(model.vecVertices, [&](const Vertex& vertex) {
            return vertex.ptPosition.Distance(corner.ptPosition) < Tolerance;
        });
    });
}

/// Letters that end in the wall are dents, which change nothing in how a surface hangs together.
bool IsOpened(const GeometryObject& model, const GeometryObject& engraved)
{
    return GetEulerNumber(model.vecFaces, model.GetVertexCount()) !=
           GetEulerNumber(engraved.vecFaces, engraved.GetVertexCount());
}

} // namespace

GeometryJobAddTextToObject::GeometryJobAddTextToObject(Geometry* pDocument, std::vector<Text3D*> textsToAdd,
                                                       History::HistorySet* pSet)
    : GeometryJob(pDocument), texts(std::move(textsToAdd)), pHistorySet(pSet)
{
}

void GeometryJobAddTextToObject::DoThreadJob()
{
    SetProgressRange(0, static_cast<int>(texts.size()));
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
    const auto fail = [&](const char* reason) {
        Utils::Log("MergeTextWithObject FAILED");
        SetFailure(
            QCoreApplication::translate("Geometry", reason).arg(text.GetSettings().text).toStdWString());
        return GeometryObjectRef();
    };
    const GeometryObjectRef pSolid = text.CreateSolidFor(model);
    if (!pSolid)
        return fail(QT_TRANSLATE_NOOP("Geometry", "No letters can be made of \"%1\"."));
    const bool bSubtract = text.GetSettings().bSubtract;
    const GeometryObjectRef pResult = Combine(model, *pSolid, bSubtract ? Mesh::Subtract : Mesh::Union);
    if (!pResult)
        return fail(QT_TRANSLATE_NOOP("Geometry", "The text \"%1\" can't be joined with its model."));
    // Where nothing crosses, the faces are only put together.
    if (pResult->GetFaceCount() == model.GetFaceCount() + (bSubtract ? 0 : pSolid->GetFaceCount()))
        return bSubtract && IsCutAlready(*pSolid, model)
                   ? MakeCopy(model)
                   : fail(QT_TRANSLATE_NOOP(
                         "Geometry", "The text \"%1\" doesn't touch its model. Place it by a right click."));
    return KeepSolid(pResult, model);
}

void GeometryJobAddTextToObject::Finish()
{
    if (!IsSucceeded() || results.empty())
        return;
    History::HistorySet forgotten;
    pGeometry->ReplaceObjects(results, pHistorySet ? *pHistorySet : forgotten);
    for (size_t i = 0; i < results.size(); ++i) {
        const Text3DSettings& settings = texts[i]->GetSettings();
        if (settings.bSubtract && IsOpened(*results[i].first, *results[i].second))
            opening_.append(settings.text);
    }
    results.clear();
    if (!pHistorySet)
        return;
    for (Text3D* pText : texts) {
        pText->RecordState(pHistorySet);
        pText->SetPreviewState(false);
    }
}

GJ_Cut3DText::GJ_Cut3DText(Geometry* pDocument) : GeometryJobAddTextToObject(pDocument, {}, nullptr)
{
    if (!pDocument)
        return;
    const ApplicationHooks* pHooks = ApplicationHooks::Get();
    for (const bool bUpper : {true, false}) {
        Text3D& text = pDocument->GetTexts().GetText(bUpper);
        const Text3DSettings& settings = text.GetSettings();
        if ((bUpper ? pHooks->IsMaxillaApplied() : pHooks->IsMandibleApplied()) &&
            !settings.text.trimmed().isEmpty() &&
            pDocument->GetGeometryObjectOfType(static_cast<uint32_t>(settings.nTarget)))
            texts.push_back(&text);
    }
}

void GJ_Cut3DText::Finish()
{
    if (!pGeometry)
        return;
    auto pSet = std::make_unique<History::HistorySet>();
    pHistorySet = pSet.get();
    GeometryJobAddTextToObject::Finish();
    pGeometry->UnselectObject();
    History::HistoryStack::Instance()->AddSet(std::move(pSet));
}

} // namespace Kiru::Geometry

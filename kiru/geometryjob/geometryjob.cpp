/*
 * Runs a body of work, through a progress or directly, and gathers pairs of old and new objects
 * that reach the document together once it has succeeded. ReplaceObjects makes the new ones in
 * parallel and queues them; Finish swaps them in and passes one undo step to FinishStep. The
 * helpers that copy, combine and mend leave their source as it is and answer null on failure,
 * which ReplaceObjects turns into a failed job.
 */
#include "kiru/geometryjob/geometryjob.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/shownname.h"
#include "kiru/geometryjob/geometryjobboolean.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/history/historystack.h"
#include "kiru/mesh/boolean/meshboolean.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/utils/log.h"
#include "kiru/utils/parallel.h"

#include <QCoreApplication>

#include <algorithm>
#include <limits>
#include <new>

namespace Kiru::Geometry
{

GeometryJob::GeometryJob(Geometry* pDocument) : pGeometry(pDocument) {}

GeometryJob::~GeometryJob() = default;

void GeometryJob::Run(Utils::Progress* pHost, const std::wstring& label)
{
    pProgress = pHost;
    wsDescription = label;
    if (pProgress)
        pProgress->Execute(this);
    else
        DoThreadJob();
    // One that has failed changes nothing, however far it came.
    if (bSucceeded)
        Finish();
    else
        DropReplacements();
}

void GeometryJob::SetFailure(const std::wstring& reason)
{
    // Several tasks may fail at once; the lock keeps the text whole, and the last reason stays.
    // StepProgress shares it.
    const std::lock_guard lock(progressLock);
    bSucceeded = false;
    failure = reason;
}

void GeometryJob::Finish()
{
    // Without replacements no set is made, so a job that changed nothing leaves no empty undo step
    // here.
    if (replacements.empty())
        return;
    auto pSet = std::make_unique<History::HistorySet>();
    pGeometry->ReplaceObjects(replacements, *pSet);
    replacements.clear();
    FinishStep(std::move(pSet));
}

void GeometryJob::FinishStep(std::unique_ptr<History::HistorySet> pSet)
{
    History::HistoryStack::Instance()->AddSet(std::move(pSet));
}

void GeometryJob::SetProgressRange(int nMinimum, int nMaximum)
{
    if (pProgress)
        pProgress->SetRange(nMinimum, nMaximum);
}

void GeometryJob::StepProgress()
{
    if (!pProgress)
        return;
    const std::lock_guard lock(progressLock);
    pProgress->Increase();
}

bool GeometryJob::IsApplied(const GeometryObject& object)
{
    const ApplicationHooks* pHooks = ApplicationHooks::Get();
    if (object.IsAttachment())
        return false;
    return object.IsLowerJawObject() ? pHooks->IsMandibleApplied() : pHooks->IsMaxillaApplied();
}

void GeometryJob::TakeOverState(GeometryObject& object, const GeometryObject& source)
{
    object.parameters = source.parameters;
    object.matrices = source.matrices;
    object.typeCode = source.typeCode;
    object.sourceTypeCode = source.sourceTypeCode;
    // It is a way over the edges of the old mesh.
    object.ClearContour();
    object.CalculateAxes();
}

GeometryObjectRef GeometryJob::MakeCopy(const GeometryObject& source) const
try {
    auto pCopy = Utils::MakeRef<GeometryObject>(pGeometry);
    if (!pCopy->CopyGeometry(&source, 0))
        return {};
    TakeOverState(*pCopy, source);
    return pCopy;
} catch (const std::bad_alloc&) {
    Utils::Log("GeometryJob::MakeCopy Memory error");
    return {};
}

GeometryObjectRef GeometryJob::Subtract(const GeometryObject& source, const GeometryObject& solid) const
{
    return Combine(source, solid, Mesh::Subtract);
}

GeometryObjectRef GeometryJob::Combine(const GeometryObject& source, const GeometryObject& solid,
                                       uint32_t nOperation) const
{
    constexpr double Tolerance = std::numeric_limits<float>::epsilon();
    GeometryJobBoolean job(pGeometry, Tolerance);
    job.SetOperands(&source, &solid, nOperation);
    job.IgnorePlaces();
    // The body is called directly, not through Run, so the pieces come back by TakeResult and the
    // document isn't touched from here.
    job.DoThreadJob();
    GeometryObjectRef pResult = job.TakeResult();
    if (pResult)
        TakeOverState(*pResult, source);
    return pResult;
}

GeometryObjectRef GeometryJob::KeepSolid(GeometryObjectRef pResult, const GeometryObject& source)
{
    // The source itself may come back as the result. It must not go further, since mending works
    // in place and would change the document's own mesh.
    if (!pResult || pResult.get() == &source)
        return pResult;
    std::vector<Vertex>& vertices = pResult->vecVertices;
    std::vector<Face>& faces = pResult->vecFaces;
    bool bSolid = false, bCrumbs = false;
    // Both checks only read the mesh and each writes its own flag, so they can run side by side.
    Utils::ForBlocks(2, 1, [&](size_t task, size_t) {
        if (task == 0)
            bSolid = IsSolid(vertices, faces);
        else
            bCrumbs = HasCrumbs(vertices, faces);
    });
    // A source that was open already, such as a scan, sets no demand: its result passes as it is,
    // crumbs included.
    if ((bSolid && !bCrumbs) || !IsSolid(source.vecVertices, source.vecFaces))
        return pResult;
    // Small parts that were there before may be teeth.
    const bool bDropCrumbs = !HasCrumbs(source.vecVertices, source.vecFaces);
    if (MendSolid(vertices, faces, bDropCrumbs, &pResult->vecTexCoords) == SolidState::Broken) {
        SetFailure(QCoreApplication::translate("Geometry", "\"%1\" would not be a closed model any more.")
                       .arg(GetShownName(source))
                       .toStdWString());
        return {};
    }
    pResult->GeometryChanged();
    return pResult;
}

void GeometryJob::ReplaceLater(GeometryObject* pOld, GeometryObjectRef pNew)
{
    replacements.emplace_back(pOld, std::move(pNew));
}

void GeometryJob::ReplaceObjects(const std::function<bool(const GeometryObject&)>& isWanted,
                                 const std::function<GeometryObjectRef(const GeometryObjectRef&)>& make)
{
    if (!pGeometry)
        return;
    std::vector<GeometryObjectRef> sources;
    for (const GeometryObjectRef& pObject : pGeometry->vObjects) {
        if (pObject->GetFaceCount() > 0 && IsApplied(*pObject) && isWanted(*pObject))
            sources.push_back(pObject);
    }
    SetProgressRange(0, static_cast<int>(sources.size()));
    std::vector<GeometryObjectRef> results(sources.size());
    // Each task writes only the slot of its own index, so the results need no lock and stay in
    // line with their sources.
    Utils::ForBlocks(sources.size(), 1, [&](size_t i, size_t) {
        results[i] = make(sources[i]);
        StepProgress();
    });
    // One null is enough: with five sources and one failure, the four good results are let go too.
    // A reason given by SetFailure stays.
    if (std::find(results.begin(), results.end(), nullptr) != results.end()) {
        SetSucceeded(false);
        return;
    }
    for (size_t i = 0; i < sources.size(); ++i) {
        // An object that came back itself needs no replacement. Of three sources with one
        // unchanged, two pairs are queued.
        if (results[i] != sources[i])
            ReplaceLater(sources[i], results[i]);
    }
}

} // namespace Kiru::Geometry

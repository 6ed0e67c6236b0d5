/*
 * Saves and loads the case as a study file, and afterwards restores links between objects.
 * SetZEVFilePath has to come before SaveAsZEV, which refuses an empty path; LoadStudy reads from
 * wsFileToLoad_, which a save can set as well. Loading fills a LoadedCase that the study takes
 * over once it has been read and its models are finished. GlueAttachmentsAfterOpen works on the
 * geometries of the study itself, so it belongs after that.
 */
#include "kiru/aligners/casealigners.h"
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/cuts/casesections.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "kiru/mesh/mesh.h"
#include "kiru/studies/filejob.h"
#include "kiru/studies/study.h"
#include "kiru/studies/studyfile.h"
#include "kiru/utils/replacingfile.h"
#include "kiru/utils/stringutils.h"

#include <algorithm>

namespace Kiru::Studies
{

using Geometry::GeometryObject;

namespace
{

/// For an attachment whose file doesn't say where on its tooth it sits.
void PlaceAnew(GeometryObject& attachment, GeometryObject& tooth)
{
    // The old position is cleared first, so that the placement starts from zero points and an
    // identity matrix. The flag set at the end keeps Glue from placing the attachment again.
    attachment.anchorPoint = {};
    attachment.framePoints = {};
    attachment.parameters.localMatrix.SetIdentity();
    attachment.anchorVertex = 0;
    attachment.PlaceAttachmentOnOwner();
    attachment.placementLoaded = true;

    // Stays at 1 if the tooth has no bracket or no mesh. Otherwise it becomes the vertex nearest
    // to the middle of the first two bracket points: with x at 2 and 4, the search starts from x =
    // 3.
    attachment.anchorVertex = 1;
    const Brackets::ToothBracket* pBracket =
        tooth.owner->GetBrackets().GetBracket(static_cast<uint32_t>(tooth.typeCode));
    if (pBracket && tooth.GetMesh()) {
        const Math::Point middle = (pBracket->GetBracketPoint(0) + pBracket->GetBracketPoint(1)) * 0.5f;
        attachment.anchorVertex = static_cast<uint32_t>(tooth.GetMesh()->FindNearestVertex(middle));
    }
}

void Glue(GeometryObject& attachment, GeometryObject& tooth)
{
    attachment.SetAttachmentOwner(static_cast<uint32_t>(attachment.typeCode), &tooth);
    if (!attachment.placementLoaded)
        PlaceAnew(attachment, tooth);
    // The index may come from a file or from the fallback and needn't fit the mesh. With 500
    // vertices, 499 stays and 500 becomes 0.
    if (attachment.anchorVertex >= tooth.GetVertexCount())
        attachment.anchorVertex = 0;
    std::vector<GeometryObject*>& glued = tooth.GetAttachments();
    // Gluing may be repeated on the same objects, so an attachment already in the list isn't added
    // twice.
    if (std::find(glued.begin(), glued.end(), &attachment) == glued.end())
        glued.push_back(&attachment);
    attachment.CalculateAxes();
}

} // namespace

void Study::SetZEVFilePath(const std::wstring& path, Utils::Progress* pProgress, bool bUpdateName)
{
    // The ending is compared without regard to case: "a.ZEV" stays and "a" becomes "a.zev". An
    // empty path stays empty, or SaveAsZEV could not tell that none was set.
    const bool bComplete =
        path.empty() || QString::fromStdWString(path).endsWith(QLatin1String(".zev"), Qt::CaseInsensitive);
    wsZEVFilePath_ = bComplete ? path : path + L".zev";
    pZEVProgress_ = pProgress;
    bUpdateName_ = bUpdateName;
}

bool Study::SaveAsZEV()
{
    NumberPictures();
    // Cleared at the start, so that each early return leaves it false.
    bSaved_ = false;
    if (wsZEVFilePath_.empty()) {
        Utils::Log("Study name not set");
        return false;
    }
    const std::string path = StringUtils::ToUtf8(wsZEVFilePath_);
    Utils::ReplacingFile file(wsZEVFilePath_);
    if (!file.isOpen()) {
        Utils::Log("Can not open file '%s' for writting", path.c_str());
        return false;
    }
    std::vector<ModelDigest> digests;
    // Commit runs only if the whole study was written, and its failure fails the job too.
    FileJob job(QT_TRANSLATE_NOOP("Study", "Saving model..."),
                [&] { return WriteStudyFile(file, *this, pZEVProgress_, digests) && file.Commit(); });
    if (!job.Run(pZEVProgress_)) {
        Utils::Log("Study::SaveAsZEV can not write '%s': %s", path.c_str(),
                   qUtf8Printable(file.errorString()));
        return false;
    }

    Utils::Log("Study saved to '%s'", path.c_str());
    // The counters and digests change only after a successful save. digests is read by index, so
    // it must hold one entry for each geometry, in the same order.
    for (size_t i = 0; i < vGeometries_.size(); ++i) {
        vGeometries_[i]->nModificationCounter = 0;
        vGeometries_[i]->originalModelDigest = digests[i];
    }
    if (bUpdateName_)
        wsFileToLoad_ = wsZEVFilePath_;
    bModified_ = false;
    return bSaved_ = true;
}

bool Study::LoadStudy(bool dropPictures)
{
    if (wsFileToLoad_.empty()) {
        Utils::Log("Study name not set");
        return false;
    }
    LoadedCase loaded;
    FileJob job(QT_TRANSLATE_NOOP("Study", "Loading model..."), [&] {
        Utils::FileBytes file;
        if (!file.Read(wsFileToLoad_))
            return false;
        Utils::Log("File size '%zu'", file.Get().size());
        Utils::Log("Loading study from '%s'", StringUtils::ToUtf8(wsFileToLoad_).c_str());
        return ReadStudyFile(file.Get(), *this, pProgress_, loaded);
    });
    if (!job.Run(pProgress_)) {
        wsLoadFailure_ = loaded.wsFailure;
        return false;
    }

    // The models are finished and adopted while the local case still holds them, before TakeOver
    // hands them to the study.
    for (const auto& pGeometry : loaded.vGeometries) {
        FinishLoadedModel(*pGeometry, dropPictures);
        Adopt(*pGeometry);
    }
    TakeOver(loaded);
    wsLoadRemark_ = loaded.wsRemark;
    Utils::Log("Study loaded");
    return true;
}

bool Study::GlueAttachmentsAfterOpen()
{
    for (const auto& pGeometry : vGeometries_) {
        Aligners::CaseAligners& aligners = pGeometry->GetAligners();
        aligners.bStagesChanged = true;
        // What comes with the case is no edit.
        History::HistorySet dropped;
        aligners.SetRotationCentresFromBrackets(true, &dropped);
        for (const Geometry::GeometryObjectRef& pObject : pGeometry->vObjects) {
            const Geometry::MoveableParameters& parameters = pObject->parameters;
            if (pObject->typeCode >= 0) {
                // Differing numbers of stage matrices and translations show that the two lists
                // don't belong together, so the positions are calculated again.
                if (pObject->IsTooth() &&
                    parameters.stageMatrices.size() != parameters.stageTranslations.size())
                    aligners.RecalculateStagePositions(pObject);
                continue;
            }
            // An object without a type would name the upper jaw.
            GeometryObject* pTooth =
                pGeometry->GetGeometryObjectOfType(static_cast<uint32_t>(pObject->typeCode / -10));
            // The code of an attachment holds its tooth: -113 / -10 gives 11, the last digit being
            // cut off. A code from -1 to -9 gives 0, the upper jaw, and the test for a tooth turns
            // that away.
            if (pTooth && pTooth->IsTooth())
                Glue(*pObject, *pTooth);
        }
        pGeometry->GetSections().RestoreMergeCut();
    }
    return true;
}

} // namespace Kiru::Studies

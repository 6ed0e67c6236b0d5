/*
 * Reads and writes a case as a model file, a run of tagged chunks, and uses the same writer for
 * autosaves to disk and to memory. When writing, the workflow and the jaw names come first; then
 * each geometry follows as a name chunk, its sections and its study chunks. The reader depends on
 * that order, since it puts each section into the geometry begun last. It fills a LoadedCase,
 * which the study takes over only after the whole file has been read, so a failed load leaves the
 * open geometries in place.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/files/casearchive.h"
#include "kiru/geometry/files/modelfile.h"
#include "kiru/geometry/files/readlimits.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/studies/filejob.h"
#include "kiru/studies/study.h"
#include "kiru/studies/studyfile.h"
#include "kiru/utils/compression.h"
#include "kiru/utils/log.h"
#include "kiru/utils/replacingfile.h"
#include "kiru/utils/stringutils.h"
#include "kiru/utils/trace.h"

#include <QBuffer>
#include <QCoreApplication>
#include <QElapsedTimer>
#include <QScopedValueRollback>

#include <utility>

namespace Kiru::Studies
{

namespace
{

using enum Geometry::StudyTag;

bool WriteText(QIODevice& file, uint32_t nTag, const std::wstring& text)
{
    Utils::ChunkWriter out;
    out.Text(text);
    return out.WriteTo(file, nTag);
}

/// Names are no reason to give a case up: a damaged one is empty.
std::wstring ReadText(std::span<const char> payload)
{
    std::wstring text;
    Utils::ChunkReader(payload).Text(text);
    return text;
}

// Uses the names read so far, so the name chunks have to precede the models. Type code 0 is the
// upper jaw and 0x10000 the lower one. An empty name leaves the object's present name alone.
void NameJaws(const Geometry::Geometry& document, const LoadedCase& loaded)
{
    Geometry::GeometryObject* pMaxilla = document.GetGeometryObjectOfType(0);
    if (pMaxilla && !loaded.wsMaxillaName.empty())
        pMaxilla->AssignName(loaded.wsMaxillaName);
    Geometry::GeometryObject* pMandible = document.GetGeometryObjectOfType(0x10000);
    if (pMandible && !loaded.wsMandibleName.empty())
        pMandible->AssignName(loaded.wsMandibleName);
}

/// Nobody is there to be asked.
void LogLosses(const Study& study)
{
    const std::wstring loss = study.GetSaveObstacle();
    if (!loss.empty())
        Utils::Log("Study::AutoSave %s", StringUtils::ToUtf8(loss).c_str());
}

// Counted over all geometries, because ReadModelFile applies the limit to the whole case and not
// to one model.
size_t CountObjects(const LoadedCase& loaded)
{
    size_t nObjects = 0;
    for (const auto& pGeometry : loaded.vGeometries)
        nObjects += pGeometry->vObjects.size();
    return nObjects;
}

} // namespace

// Walks the chunks in file order. On failure it sets wsLoadFailure_ and returns false; the
// half-filled case is then dropped by LoadKIRUFile.
bool Study::ReadModelFile(const std::wstring& path, Utils::Progress* pProgress, LoadedCase& loaded)
{
    Geometry::ModelFile file;
    if (!file.Read(path)) {
        wsLoadFailure_ = file.GetFailure();
        return false;
    }
    // The extra step keeps the range from being empty for a file without chunks.
    const auto nSteps = static_cast<int>(file.GetChunks().size()) + 1;
    const Utils::ProgressGuard guard(pProgress, static_cast<uint32_t>(nSteps));
    if (pProgress)
        pProgress->SetRange(0, nSteps);

    const auto refuseAsTooLarge = [this] {
        wsLoadFailure_ =
            QCoreApplication::translate("Study", "The model file holds more objects than a case can have.")
                .toStdWString();
        return false;
    };
    const auto fail = [this](uint32_t nTag) {
        wsLoadFailure_ = QCoreApplication::translate("Study", "Section %1 of the model file is damaged.")
                             .arg(nTag)
                             .toStdWString();
        return false;
    };
    // What stands before the first model goes with it.
    bool bBegun = false;
    // Geometries whose jaws were named inside the loop; the pass after the loop names the others.
    std::set<const Geometry::Geometry*> named;
    for (const Utils::Chunk& chunk : file.GetChunks()) {
        if (pProgress)
            pProgress->Increase();
        switch (chunk.nTag) {
        case MaxillaNameTag:
            loaded.wsMaxillaName = ReadText(chunk.payload);
            continue;
        case MandibleNameTag:
            loaded.wsMandibleName = ReadText(chunk.payload);
            continue;
        case WorkflowTag:
            if (!Utils::ChunkReader(chunk.payload).Value(loaded.nWorkflowType, loaded.nWorkflowStep))
                return fail(chunk.nTag);
            continue;
        case NextGeometryTag:
            if (loaded.vGeometries.size() == MaximumGeometries)
                return refuseAsTooLarge();
            // The exchange stands first so that it runs for each name chunk and isn't cut short.
            // The first name chunk reuses a geometry that was made for earlier sections, as long
            // as it has no objects. From the second one on, a new geometry is begun even if the
            // one before stayed without objects.
            if (std::exchange(bBegun, true) || loaded.vGeometries.empty() ||
                !loaded.vGeometries.back()->vObjects.empty())
                loaded.vGeometries.push_back(MakeGeometry());
            loaded.vGeometries.back()->sCaseName = ReadText(chunk.payload);
            continue;
        default:
            break;
        }
        // Sections can come before any name chunk. They get a geometry here, so that back() is
        // valid below.
        if (loaded.vGeometries.empty())
            loaded.vGeometries.push_back(MakeGeometry());
        Geometry::Geometry& document = *loaded.vGeometries.back();
        if (chunk.nTag == StudyChunksTag) {
            // From here on the objects have names of their own.
            NameJaws(document, loaded);
            // Remembered so that the final pass doesn't put the jaw names over the names that the
            // study chunks bring.
            named.insert(&document);
            if (!UnpackStudyChunks(chunk.payload, document, loaded))
                return fail(chunk.nTag);
            continue;
        }
        // The result is kept until the objects have been counted: a section that breaks the limit
        // and is damaged too is reported as too large. Exactly MostObjects is still allowed.
        const bool bSound = document.LoadKIRUSection(file.GetVersion(), chunk);
        if (CountObjects(loaded) > Geometry::MostObjects)
            return refuseAsTooLarge();
        if (!bSound)
            return fail(chunk.nTag);
    }

    // Even a file without a model gives a case with one geometry, as other methods take the first
    // one for granted.
    if (loaded.vGeometries.empty())
        loaded.vGeometries.push_back(MakeGeometry());
    for (const auto& pGeometry : loaded.vGeometries) {
        if (!named.contains(pGeometry.get()))
            NameJaws(*pGeometry, loaded);
        pGeometry->FinishKIRULoad(file, path);
        pGeometry->CreateDefaultPositions();
        // Skipped tails in one geometry mark the whole case, and GetSaveObstacle reports them from
        // there.
        loaded.data.bTailsSkipped |= pGeometry->GetArchive().bTailsSkipped;
    }
    return true;
}

bool Study::LoadKIRUFile(const std::wstring& path, Utils::Progress* pProgress)
{
    LoadedCase loaded;
    FileJob job(QT_TRANSLATE_NOOP("Study", "Loading model..."),
                [&] { return ReadModelFile(path, pProgress, loaded); });
    if (!job.Run(pProgress))
        return false;

    // Reached only after a complete read; before this point the data is held by the local variable
    // alone.
    TakeOver(loaded);
    wsLoadRemark_ = loaded.wsRemark;
    return true;
}

// Commit is handed over as the last step of the job, so a commit that fails counts as a failed
// save and is logged like one.
bool Study::WriteModelFile(const std::wstring& path, Utils::Progress* pProgress)
{
    Utils::ReplacingFile file(path);
    if (WriteModel(file, pProgress, [&file] { return file.Commit(); }))
        return true;
    Utils::Log("Study::SaveAsProduction can not write '%s': %s", StringUtils::ToUtf8(path).c_str(),
               qUtf8Printable(file.errorString()));
    return false;
}

// Writes to whatever device it is given. finish runs after the last chunk and only if everything
// before it succeeded; its result becomes the result of the job.
bool Study::WriteModel(QIODevice& file, Utils::Progress* pProgress, const std::function<bool()>& finish)
{
    const ApplicationHooks* pHooks = ApplicationHooks::Get();
    // Type 0 leaves the stored workflow as it is, so the values that the study already holds are
    // written.
    if (pHooks->GetWorkflowType() != 0) {
        m_nWorkflowType = pHooks->GetWorkflowType();
        m_nWorkflowStep = pHooks->GetCurrentStepIndex();
    }

    NumberPictures();
    const auto write = [&] {
        // With 10 sections and 2 geometries this makes 21 steps; the added one keeps the range
        // above zero.
        const int nSteps =
            Geometry::Geometry::CountSavedSections() * static_cast<int>(vGeometries_.size()) + 1;
        const Utils::ProgressGuard guard(pProgress, static_cast<uint32_t>(nSteps));
        if (pProgress)
            pProgress->SetRange(0, nSteps);
        if (!file.isOpen() || !Geometry::WriteModelFileHeader(file))
            return false;
        // These chunks must stay ahead of the geometries, because the reader names the jaws as
        // soon as it meets a model's study chunks.
        Utils::ChunkWriter workflow;
        workflow.Value(m_nWorkflowType, m_nWorkflowStep);
        if (!workflow.WriteTo(file, WorkflowTag) || !WriteText(file, MaxillaNameTag, wsMaxillaName) ||
            !WriteText(file, MandibleNameTag, wsMandibleName))
            return false;
        // The name chunk is written even for an empty name, since it is what begins a new model
        // for the reader. The string is declared inside the condition, so each geometry starts
        // with an empty one, and the first failing step ends the loop.
        for (const auto& pGeometry : vGeometries_)
            if (std::string chunks; !WriteText(file, NextGeometryTag, pGeometry->sCaseName) ||
                                    !pGeometry->SaveKIRUData(file, pProgress) ||
                                    !PackStudyChunks(*this, *pGeometry, chunks) ||
                                    !Utils::WriteChunk(file, StudyChunksTag, chunks))
                return false;
        return finish();
    };
    FileJob job(QT_TRANSLATE_NOOP("Study", "Saving model..."), write);
    if (!job.Run(pProgress))
        return false;
    // Raised only after a successful write, autosaves included. SaveAsZEV sets the same counter
    // back to zero.
    for (const auto& pGeometry : vGeometries_)
        ++pGeometry->nModificationCounter;
    return true;
}

bool Study::SaveAsProduction()
{
    if (wsModelFilePath_.empty()) {
        Utils::Log("Study::SaveAsProduction no path");
        return false;
    }
    return WriteModelFile(wsModelFilePath_, pSaveProgress_);
}

bool Study::Save()
{
    return SaveAsProduction();
}

bool Study::AutoSave()
{
    QElapsedTimer timer;
    timer.start();
    const std::wstring path = GetAutoSavePath();
    // Must be set before LogLosses, or the log would also list the archive losses and patient
    // records. The rollback restores the flag on each way out.
    const QScopedValueRollback autosaving(pData_->bAutosaving, true);
    LogLosses(*this);
    if (!WriteModelFile(path, nullptr))
        return false;
    qCDebug(Utils::Trace).noquote() << "Model saved to" << QString::fromStdWString(path)
                                    << "in:" << timer.elapsed();
    return true;
}

// Writes the same content as AutoSave, but into the caller's array, with no file to commit.
bool Study::PackAutoSave(QByteArray& file)
{
    const QScopedValueRollback autosaving(pData_->bAutosaving, true);
    LogLosses(*this);
    // The faces are counted beforehand so that room can be reserved before writing, rather than by
    // growing the array again and again. The reference objects are included in the count.
    size_t nFaces = 0;
    for (const auto& pGeometry : vGeometries_)
        nFaces += CountModelFileFaces(*pGeometry) + CountFaces(pGeometry->vRefObjects);
    ReserveForFaces(file, nFaces);
    // Has to live until the end of the method, since WriteModel runs in the return statement.
    const Utils::WithoutCompression quick;
    QBuffer buffer(&file);
    return buffer.open(QIODevice::WriteOnly) && WriteModel(buffer, nullptr, [] { return true; });
}

} // namespace Kiru::Studies

/*
 * Turns the bytes of a study file, or the study chunks packed into a model file, into case models
 * and study data. The file is split into chunks that point into it, and each goes to the handler
 * for its id, together with the section of the model in which it stands. Unpacking that the
 * handlers put off runs afterwards, in parallel. The results gather in a LoadedCase, where
 * wsFailure says why a file is refused and wsRemark what is doubtful in one that opens.
 */
#include "kiru/aligners/casealigners.h"
#include "kiru/arches/casearches.h"
#include "kiru/brackets/bracketchunks.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historyset.h"
#include "kiru/images/casepictures.h"
#include "kiru/layers/volumechunks.h"
#include "kiru/measurements/casemeasurements.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/chunks/groupchunks.h"
#include "kiru/studies/chunks/modelchunks.h"
#include "kiru/studies/studyfile.h"
#include "kiru/utils/log.h"
#include "kiru/utils/parallel.h"

#include <QCoreApplication>

#include <algorithm>
#include <atomic>
#include <deque>
#include <utility>

namespace Kiru::Studies
{

using Geometry::StudyChunk;
using Geometry::StudySection;

namespace
{

// 4 GiB. The 64-bit type matters: in 32 bits the shift would give 0.
constexpr uint64_t MaximumUnpackedSize = uint64_t{4} << 30;

constexpr uint32_t DatedPictureId = 0x604;
constexpr uint32_t LayerParametersId = 0x1d00;
constexpr uint32_t ZeroModelId = 0x1890;
/// By so much the header of a dated picture says more than follows.
constexpr uint32_t DatedPictureSurplus = 4;

/// From its name to its year; 0 when the data ends before that.
size_t MeasureDatedPicture(Utils::ChunkReader in)
{
    const size_t nStart = in.GetRemaining();
    const auto skipCounted = [&in](size_t nItemSize) {
        uint32_t nCount = 0;
        in.Count(nCount, nItemSize);
        in.Skip(nCount * nItemSize);
    };
    skipCounted(4);
    skipCounted(4);
    in.Skip(4);
    skipCounted(1);
    return in.Skip(3 + 12) ? nStart - in.GetRemaining() : 0;
}

std::wstring InUsersWords(const char* context, const char* text)
{
    return QCoreApplication::translate(context, text).toStdWString();
}

std::wstring DescribeDamage(uint32_t nId)
{
    // The number is decimal, while the log has ids in hex: chunk 604 there is section 1540 here.
    return QCoreApplication::translate("Study", "Section %1 of the model file is damaged.")
        .arg(nId)
        .toStdWString();
}

bool ReadHeader(Utils::ChunkReader& in)
{
    uint32_t nHeader = 0;
    const auto tags = ApplicationSettings::GetStudyFileTags();
    // The tag fills the low 24 bits: 0x06ABCDEF has the tag 0xABCDEF. The 6 above it is the
    // version, which isn't looked at here.
    if (in.Value(nHeader) &&
        std::ranges::any_of(tags, [=](const auto& tag) { return tag.nTag == (nHeader & 0xFFFFFF); }))
        return true;
    Utils::Log("Unknown study file");
    return false;
}

/// False when the file ends within a chunk.
bool SplitStudyChunks(Utils::ChunkReader& in, std::vector<Utils::Chunk>& chunks)
{
    while (in.HasMore()) {
        uint32_t nId = 0, nLength = 0;
        in.Value(nId, nLength);
        // A dated picture whose header says 104 but whose fields end after 100 bytes is cut to
        // 100; one that measures otherwise keeps its stated length. As nLength is above 4, the
        // difference is at least 1 and can't match the 0 of a failed measurement.
        if (nId == DatedPictureId && nLength > DatedPictureSurplus &&
            MeasureDatedPicture(in) == nLength - DatedPictureSurplus)
            nLength -= DatedPictureSurplus;
        const std::span<const char> payload = in.Take(nLength);
        // One check for the id, the length and the payload: a header of fewer than 8 bytes at the
        // end counts as cut off, too.
        if (!in.IsSound()) {
            Utils::Log("The study file is cut off in chunk %x", nId);
            return false;
        }
        chunks.push_back({nId, payload});
    }
    return true;
}

/// Most who write the parameters of the layers before the models write a flag of the study behind them.
/// Without it the rest may be missing, though the file ends between two chunks.
bool HasEnd(std::span<const Utils::Chunk> chunks)
{
    const auto first = std::ranges::find_if(chunks, IsNextGeometryId, &Utils::Chunk::nTag);
    // Without layer parameters before the first model nothing can be told, and the file passes.
    if (std::find_if(chunks.begin(), first,
                     [](const auto& chunk) { return chunk.nTag == LayerParametersId; }) == first)
        return true;
    const auto isLast = [](const auto& chunk) {
        return chunk.nTag == ZeroModelId || IsNextGeometryId(chunk.nTag);
    };
    // Searched from the end, so what counts is whether the flag or the beginning of a model comes
    // last. A flag with another model behind it is no end.
    const auto last = std::find_if(chunks.rbegin(), chunks.rend(), isLast);
    if (last != chunks.rend() && last->nTag == ZeroModelId)
        return true;
    Utils::Log("The study file may be cut off behind chunk %x", chunks.back().nTag);
    return false;
}

/// As it was written, if its last chunk tells. An older editor keeps that chunk, but not at the end.
bool HasItsLength(std::span<const char> file, const Utils::Chunk& last)
{
    constexpr size_t HeaderSize = 8;
    // Where the header of the last chunk starts: a payload at byte 1012 gives 1004. The chunk must
    // therefore point into this same file.
    const size_t nBefore = static_cast<size_t>(last.payload.data() - file.data()) - HeaderSize;
    uint64_t nLength = 0;
    return last.nTag != Geometry::LengthBeforeId || !Utils::ChunkReader(last.payload).Value(nLength) ||
           nLength == nBefore;
}

bool ReadChunk(const ChunkHandler& handler, StudyChunk& in, LoadedCase& loaded)
{
    const bool bRead = handler.readOfModel ? handler.readOfModel(in) : handler.readOfCase(in, loaded);
    // A handler may report success although it read past the end of its chunk, so the reader is
    // asked as well.
    if (!bRead || !in.IsSound()) {
        loaded.wsFailure = DescribeDamage(in.nId);
        return ReportReadError(handler.name, in);
    }
    // Bytes that the handler left over are no failure, but it is remembered that the case lacks
    // them.
    loaded.data.bTailsSkipped |= in.HasMore();
    return true;
}

bool Unpack(std::span<StudySection* const> sections, LoadedCase& loaded)
{
    // All sizes are added up before anything is unpacked, so a file that claims too much is
    // refused before it takes the memory.
    uint64_t nSize = 0;
    std::vector<const StudySection::Unpacking*> work;
    for (const StudySection* pSection : sections) {
        nSize += pSection->nUnpackedSize;
        for (const StudySection::Unpacking& unpacking : pSection->vUnpacking)
            work.push_back(&unpacking);
    }
    if (nSize > MaximumUnpackedSize) {
        Utils::Log("Study::LoadStudy the file unpacks to %llu bytes, which is too much",
                   static_cast<unsigned long long>(nSize));
        loaded.wsFailure =
            InUsersWords("ModelFile", "The model file holds more triangles than a case can have.");
        return false;
    }
    // Set from several threads. 0 stands for no damage; after a failure, work that hasn't begun is
    // skipped. When two fail together, either may be named.
    std::atomic<uint32_t> nDamaged = 0;
    Utils::ForBlocks(work.size(), 1, [&](size_t i, size_t) {
        if (nDamaged == 0 && !work[i]->work())
            nDamaged = work[i]->nId;
    });
    if (nDamaged != 0)
        loaded.wsFailure = DescribeDamage(nDamaged);
    return nDamaged == 0;
}

// Copies the payload, which otherwise points into the file's bytes. The chunk must be one that
// SplitStudyChunks made, as its length is read from the 4 bytes in front of it; that stated length
// can be 4 more than the payload has.
Geometry::CarriedChunk Carry(const Utils::Chunk& chunk)
{
    Geometry::CarriedChunk carried{chunk.nTag, 0, {chunk.payload.begin(), chunk.payload.end()}};
    // Its header lies right before it.
    Utils::ChunkReader({chunk.payload.data() - 4, 4}).Value(carried.nDeclaredLength);
    return carried;
}

// Takes the chunks in file order through Read, then Finish once. Chunks before the first section
// go to pFirstModel_: it becomes the model of the case when no section follows, and otherwise
// hands its carried chunks to the study and is left out.
class StudyReader
{
public:
    // The first model is made in the body, not in the initializer list: OpenModel adds to
    // sections_, which is declared later and wouldn't be constructed yet.
    StudyReader(Study& study, LoadedCase& loaded) : study_(study), loaded_(loaded)
    {
        // The oldest files have one model and no sections.
        pFirstModel_ = OpenModel();
    }

    bool Read(const Utils::Chunk& chunk)
    {
        // The section opens first, so that the chunk that begins it is read into the new model.
        if (IsNextGeometryId(chunk.nTag) && !OpenSection())
            return false;
        const ChunkHandler* pHandler = FindModelChunkHandler(chunk.nTag);
        bModelChunksRead_ |= pHandler != nullptr;
        if (!pHandler)
            pHandler = FindStudyChunkHandler(chunk.nTag);
        StudySection& section = sections_.back();
        if (!pHandler) {
            // Each id is logged once, and after 100 different ones no more, so a damaged file
            // can't flood the log.
            if (unknownIds_.size() < 100 && unknownIds_.insert(chunk.nTag).second)
                Utils::Log("Unknown chunk %x", chunk.nTag);
            section.document.GetArchive().vCarriedChunks.push_back(Carry(chunk));
            return true;
        }

        StudyChunk in(chunk, section);
        return ReadChunk(*pHandler, in, loaded_);
    }

    bool Finish()
    {
        std::vector<StudySection*> sections;
        for (StudySection& section : sections_)
            sections.push_back(&section);
        if (!Unpack(sections, loaded_))
            return false;
        for (const StudySection& section : sections_) {
            loaded_.data.bEntriesSkipped |= section.bEntriesSkipped;
            if (section.bObjectsDiffer)
                loaded_.wsRemark = InUsersWords(
                    "Study", QT_TRANSLATE_NOOP("Study", "The models in this file are not those that it was "
                                                        "saved with. One may be missing, or be there "
                                                        "twice: please check that all is there."));
        }
        if (loaded_.pVolume) {
            loaded_.pVolume->Finish();
            // Shares ownership with the LoadedVolume but points to the container inside it, so the
            // whole object lives as long as the study keeps the volume.
            loaded_.data.pVolume = {loaded_.pVolume, &loaded_.pVolume->container};
        }
        if (loaded_.vGeometries.empty())
            loaded_.vGeometries.push_back(pFirstModel_);
        loaded_.vGeometries.front()->GetArchive().pPatientCard = loaded_.pPatientCard;
        return true;
    }

private:
    std::shared_ptr<Geometry::Geometry> OpenModel()
    {
        auto pModel = std::make_shared<Geometry::Geometry>(&study_);
        sections_.emplace_back(*pModel);
        return pModel;
    }

    bool OpenSection()
    {
        if (loaded_.vGeometries.size() == MaximumGeometries) {
            Utils::Log("Study::LoadStudy too many models");
            loaded_.wsFailure =
                InUsersWords("Study", "The model file holds more objects than a case can have.");
            return false;
        }
        if (loaded_.vGeometries.empty()) {
            loaded_.data.vCarriedChunks = std::move(pFirstModel_->GetArchive().vCarriedChunks);
            // Read hasn't counted the chunk that opens this section yet, so this tells of what
            // stood before it.
            loaded_.data.bContentWithoutModel = bModelChunksRead_;
            // It isn't part of the case.
            sections_.front().bObjectsDiffer |= !pFirstModel_->vObjects.empty();
        }
        loaded_.vGeometries.push_back(OpenModel());
        return true;
    }

    Study& study_;
    LoadedCase& loaded_;
    std::shared_ptr<Geometry::Geometry> pFirstModel_;
    // A deque leaves its elements where they are when one is added at the end, so references to
    // earlier sections hold.
    std::deque<StudySection> sections_;
    bool bModelChunksRead_ = false;
    std::set<uint32_t> unknownIds_;
};

void DropPicturesAndNotes(Geometry::Geometry& document)
{
    document.GetPictures().Clear();
    document.GetMeasurements().mRegions.clear();
}

// An ungrouped object goes before any group. When nothing is visible, the stored selection stays.
void SelectFirstVisibleItem(Geometry::Geometry& document)
{
    Geometry::GeometryParameters& parameters = document.parameters;
    for (const Geometry::GeometryObjectRef& pObject : document.vObjects) {
        if (!pObject->IsInGroup() && pObject->IsVisible()) {
            parameters.bObjectSelected = true;
            // typeCode can be negative and wraps then: -1 is stored as 4294967295.
            parameters.nSelectedObject = static_cast<uint32_t>(pObject->typeCode);
            return;
        }
    }
    for (const auto& pGroup : document.vGroups) {
        if (pGroup->IsVisible()) {
            parameters.bObjectSelected = false;
            parameters.nSelectedGroup = pGroup->parameters.id;
            return;
        }
    }
}

} // namespace

bool SplitStudyFile(std::span<const char> file, std::vector<Utils::Chunk>& chunks)
{
    // When the file is cut, the chunks before the cut are in the list although the result is
    // false.
    Utils::ChunkReader in(file);
    return ReadHeader(in) && SplitStudyChunks(in, chunks);
}

bool ReadStudyFile(std::span<const char> file, Study& study, Utils::Progress* pProgress, LoadedCase& loaded)
{
    // Walking the chunks takes little time; the second half is for unpacking them.
    const Utils::ProgressGuard guard(pProgress, 100);
    if (pProgress)
        pProgress->SetRange(0, 100);
    Utils::ChunkReader in(file);
    std::vector<Utils::Chunk> chunks;
    if (!ReadHeader(in)) {
        loaded.wsFailure = InUsersWords("ModelFile", "Unknown Kiru model file");
        return false;
    }
    const auto refuseAsCut = [&loaded] {
        loaded.wsFailure = InUsersWords("ModelFile", "The model file is cut off.");
        return false;
    };
    if (!SplitStudyChunks(in, chunks))
        return refuseAsCut();

    StudyReader reader(study, loaded);
    int nShown = 0;
    for (size_t i = 0; i < chunks.size(); ++i) {
        if (!reader.Read(chunks[i]))
            return false;
        // Integer division gives steps of 10: with 20 chunks the 4th shows 10 and the 20th shows
        // 50. std::exchange lets SetValue be called when the step changes and not for each chunk.
        const auto nDone = static_cast<int>(5 * (i + 1) / chunks.size()) * 10;
        if (pProgress && std::exchange(nShown, nDone) != nDone)
            pProgress->SetValue(nDone);
    }
    if (!reader.Finish())
        return false;
    if (!chunks.empty() && loaded.wsRemark.empty() && !HasItsLength(file, chunks.back()))
        loaded.wsRemark = InUsersWords(
            "Study", QT_TRANSLATE_NOOP("Study", "This file isn't as it was saved, and a part of the case may "
                                                "be missing: please check that all is there."));
    if (HasEnd(chunks))
        return true;
    // A file without its end is refused when it gave neither a volume nor an object; otherwise
    // what was read opens with a remark, which replaces an earlier one.
    if (!loaded.pVolume &&
        std::ranges::all_of(loaded.vGeometries, [](const auto& pModel) { return pModel->vObjects.empty(); }))
        return refuseAsCut();
    loaded.wsRemark = InUsersWords(
        "Study",
        QT_TRANSLATE_NOOP("Study", "This file ends without the section that is usually its last. If "
                                   "it was cut off when it was copied or sent, a part of the case is "
                                   "missing: please check that all is there."));
    return true;
}

bool UnpackStudyChunks(std::span<const char> payload, Geometry::Geometry& document, LoadedCase& loaded)
{
    // The sections have given each tooth a bracket already.
    static constexpr ChunkHandler Bracket(Brackets::BracketId, Brackets::BracketId, "LAB_BRACKET",
                                          Brackets::LoadReplacingBracket);
    // The payload starts with a count of faces instead of the header of a study file.
    Utils::ChunkReader in(payload);
    uint32_t nFaces = 0;
    std::vector<Utils::Chunk> chunks;
    if (!in.Value(nFaces) || !SplitStudyChunks(in, chunks))
        return false;
    // The mesh sections must have been read by now. On a mismatch nothing of the payload is
    // applied, and true lets the model open without it.
    if (nFaces != CountModelFileFaces(document)) {
        Utils::Log("The model file has other meshes than its study chunks speak of");
        loaded.data.bEntriesSkipped = true;
        loaded.wsRemark = InUsersWords(
            "Study",
            QT_TRANSLATE_NOOP("Study", "The models in this file are not those that the rest of it was saved "
                                       "with. One may be missing, and what was planned with them is left "
                                       "out: please check that all is there."));
        return true;
    }

    StudySection section(document);
    for (const Utils::Chunk& chunk : chunks) {
        const ChunkHandler* pHandler =
            chunk.nTag == Brackets::BracketId ? &Bracket : FindModelChunkHandler(chunk.nTag);
        if (!pHandler)
            pHandler = FindStudyChunkHandler(chunk.nTag);
        if (!pHandler) {
            document.GetArchive().vCarriedChunks.push_back(Carry(chunk));
            continue;
        }
        if (StudyChunk inChunk(chunk, section); !ReadChunk(*pHandler, inChunk, loaded))
            return false;
    }
    StudySection* const sections[] = {&section};
    if (!Unpack(sections, loaded))
        return false;
    loaded.data.bEntriesSkipped |= section.bEntriesSkipped;
    // The card goes to this model and is taken out of loaded; without one the model keeps the card
    // it has.
    if (const auto pCard = std::exchange(loaded.pPatientCard, nullptr))
        document.GetArchive().pPatientCard = pCard;
    UntangleGroups(document);
    // What is stored for the current position is as old as the last change of positions.
    for (const Geometry::GeometryObjectRef& pObject : document.vObjects) {
        if (pObject->typeCode < 0)
            pObject->matrices[document.currentPositionId] = pObject->parameters.matrix;
    }
    return true;
}

void FinishLoadedModel(Geometry::Geometry& document, bool bDropPictures)
{
    const History::DumbCommandsSet unrecorded;
    UntangleGroups(document);
    Brackets::CheckPickedFaces(document);

    document.GetMeasurements().CalculateParIndexSegments(nullptr);

    if (bDropPictures)
        DropPicturesAndNotes(document);
    document.CheckCurrentObject(nullptr);

    document.GetAligners().CalculateTeethPlacement(true, true, nullptr, false);

    if (document.IsSegmentationFinished())
        document.GetMeasurements().AssignTeethToMeasurements(nullptr);

    document.GetArches().fiorelliArch.CalculateArches();
    document.CalculatePerObjectAxes();
    // Comes last, so it replaces whatever CheckCurrentObject left selected, unless nothing is
    // visible.
    SelectFirstVisibleItem(document);
}

} // namespace Kiru::Studies

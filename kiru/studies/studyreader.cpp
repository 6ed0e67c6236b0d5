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

constexpr uint64_t MaximumUnpackedSize = uint64_t{4} << 30;

constexpr uint32_t DatedPictureId = 0x604;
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

Geometry::CarriedChunk Carry(const Utils::Chunk& chunk)
{
    Geometry::CarriedChunk carried{chunk.nTag, 0, {chunk.payload.begin(), chunk.payload.end()}};
    // Its header lies right before it.
    Utils::ChunkReader({chunk.payload.data() - 4, 4}).Value(carried.nDeclaredLength);
    return carried;
}

class StudyReader
{
public:
    StudyReader(Study& study, LoadedCase& loaded) : study_(study), loaded_(loaded)
    {
        // The oldest files have one model and no sections.
        pFirstModel_ = OpenModel();
    }

    bool Read(const Utils::Chunk& chunk)
    {
        if (IsNextGeometryId(chunk.nTag) && !OpenSection())
            return false;
        const ChunkHandler* pHandler = FindModelChunkHandler(chunk.nTag);
        bModelChunksRead_ |= pHandler != nullptr;
        if (!pHandler)
            pHandler = FindStudyChunkHandler(chunk.nTag);
        StudySection& section = sections_.back();
        if (!pHandler) {
            if (unknownIds_.size() < 100 && unknownIds_.insert(chunk.nTag).second)
                Utils::Log("Unknown chunk %x", chunk.nTag);
            section.document.GetArchive().vCarriedChunks.push_back(Carry(chunk));
            return true;
        }

        StudyChunk in(chunk, section);
        const bool bRead =
            pHandler->readOfModel ? pHandler->readOfModel(in) : pHandler->readOfCase(in, loaded_);
        if (!bRead || !in.IsSound())
            return ReportReadError(pHandler->name, in);
        loaded_.data.bTailsSkipped |= in.HasMore();
        return true;
    }

    bool Finish()
    {
        if (!Unpack())
            return false;
        for (const StudySection& section : sections_)
            loaded_.data.bEntriesSkipped |= section.bEntriesSkipped;
        if (loaded_.pVolume) {
            loaded_.pVolume->Finish();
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
            return false;
        }
        if (loaded_.vGeometries.empty()) {
            loaded_.data.vCarriedChunks = std::move(pFirstModel_->GetArchive().vCarriedChunks);
            loaded_.data.bContentWithoutModel = bModelChunksRead_;
        }
        loaded_.vGeometries.push_back(OpenModel());
        return true;
    }

    bool Unpack() const
    {
        uint64_t nSize = 0;
        std::vector<const std::function<bool()>*> work;
        for (const StudySection& section : sections_) {
            nSize += section.nUnpackedSize;
            for (const auto& unpack : section.vUnpacking)
                work.push_back(&unpack);
        }
        if (nSize > MaximumUnpackedSize) {
            Utils::Log("Study::LoadStudy the file unpacks to %llu bytes, which is too much",
                       static_cast<unsigned long long>(nSize));
            return false;
        }
        std::atomic<bool> bSound = true;
        Utils::ForBlocks(work.size(), 1, [&](size_t i, size_t) {
            if (bSound && !(*work[i])())
                bSound = false;
        });
        return bSound;
    }

    Study& study_;
    LoadedCase& loaded_;
    std::shared_ptr<Geometry::Geometry> pFirstModel_;
    std::deque<StudySection> sections_;
    bool bModelChunksRead_ = false;
    std::set<uint32_t> unknownIds_;
};

void DropPicturesAndNotes(Geometry::Geometry& document)
{
    document.GetPictures().Clear();
    document.GetMeasurements().mRegions.clear();
}

void SelectFirstVisibleItem(Geometry::Geometry& document)
{
    Geometry::GeometryParameters& parameters = document.parameters;
    for (const Geometry::GeometryObjectRef& pObject : document.vObjects) {
        if (!pObject->IsInGroup() && pObject->IsVisible()) {
            parameters.bObjectSelected = true;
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
    Utils::ChunkReader in(file);
    uint32_t nHeader = 0;
    const auto tags = ApplicationSettings::GetStudyFileTags();
    if (!in.Value(nHeader) || std::none_of(tags.begin(), tags.end(), [=](const auto& tag) {
            return tag.nTag == (nHeader & 0xFFFFFF);
        })) {
        Utils::Log("Unknown study file");
        return false;
    }
    while (in.HasMore()) {
        uint32_t nId = 0, nLength = 0;
        in.Value(nId, nLength);
        if (nId == DatedPictureId && nLength > DatedPictureSurplus &&
            MeasureDatedPicture(in) == nLength - DatedPictureSurplus)
            nLength -= DatedPictureSurplus;
        const std::span<const char> payload = in.Take(nLength);
        if (!in.IsSound()) {
            Utils::Log("The study file is cut off in chunk %x", nId);
            return false;
        }
        chunks.push_back({nId, payload});
    }
    return true;
}

bool ReadStudyFile(std::span<const char> file, Study& study, Utils::Progress* pProgress, LoadedCase& loaded)
{
    // Walking the chunks takes little time; the second half is for unpacking them.
    const Utils::ProgressGuard guard(pProgress, 100);
    if (pProgress)
        pProgress->SetRange(0, 100);
    std::vector<Utils::Chunk> chunks;
    if (!SplitStudyFile(file, chunks))
        return false;

    StudyReader reader(study, loaded);
    int nShown = 0;
    for (size_t i = 0; i < chunks.size(); ++i) {
        if (!reader.Read(chunks[i]))
            return false;
        const auto nDone = static_cast<int>(5 * (i + 1) / chunks.size()) * 10;
        if (pProgress && std::exchange(nShown, nDone) != nDone)
            pProgress->SetValue(nDone);
    }
    return reader.Finish();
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
    SelectFirstVisibleItem(document);
}

} // namespace Kiru::Studies

/*
 * Turns a case into bytes in two ways. WriteStudyFile puts a whole study on a device: header,
 * volume, chunks of the study, the models one after another, and the length at the end.
 * PackStudyChunks makes a payload of what goes beside a model file: a face count, then the chunks
 * of SaveBesideModelFile. Both list the objects of a model first, pack them in parallel, and then
 * write in a fixed order. The writes are joined by &&, so the first that fails ends the work with
 * false, and no later chunk is tried.
 */
#include "kiru/aligners/alignerchunks.h"
#include "kiru/arches/archfiles.h"
#include "kiru/brackets/bracketchunks.h"
#include "kiru/cephalometry/cephalometrychunks.h"
#include "kiru/contours/contourchunks.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/files/sharedchunks.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/images/picturechunks.h"
#include "kiru/implants/implantchunk.h"
#include "kiru/layers/volumechunks.h"
#include "kiru/measurements/files/measurementchunks.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/chunks/filechunks.h"
#include "kiru/studies/chunks/groupchunks.h"
#include "kiru/studies/chunks/modelchunks.h"
#include "kiru/studies/chunks/objectchunks.h"
#include "kiru/studies/chunks/studychunks.h"
#include "kiru/studies/study.h"
#include "kiru/studies/studyfile.h"
#include "kiru/utils/parallel.h"
#include "kiru/zebris/zebrischunk.h"
#include "platform/memory.h"

#include <QBuffer>

#include <atomic>

namespace Kiru::Studies
{

namespace
{

/// A case model, with all that takes time to make of it.
struct Section {
    // Only refers to the model, so a section must not outlive the study's models. The reference
    // also leaves a section movable but not assignable.
    const Geometry::Geometry& document;
    std::vector<Geometry::SavedObject> objects;
    // Made from the objects above, one for one and in their order. Pack has to run over them
    // before SaveGeometry writes them.
    std::vector<PackedObject> packed;
    std::vector<PackedObject> preHolderObjects;
    // Empty until Pack fills it in. SaveGeometry writes it as the checksum, and WriteStudyFile
    // hands it on to its caller.
    ModelDigest digest{};
};

/// Jaws as they were scanned, wherever their bases have moved since: the last of several bases was made from
/// the scan as well.
std::vector<PackedObject> ListPreHolderObjects(const Geometry::Geometry& document)
{
    // The result has one entry for each reference object, in their order, whichever source it
    // comes from: the scan found through the current jaw, the origin of a sectioned object, or the
    // reference object itself.
    std::vector<PackedObject> objects;
    for (const Geometry::GeometryObjectRef& pObject : document.vRefObjects) {
        // The first current object with the same type code stands for the jaw. Where there is
        // none, the scan below stays empty and the reference object is used.
        const auto jaw = std::ranges::find(document.vObjects, pObject->typeCode,
                                           [](const auto& pNow) { return pNow->typeCode; });
        const Geometry::ModelScan scan =
            jaw != document.vObjects.end() ? Geometry::FindScan(**jaw) : Geometry::ModelScan();
        if (scan.pScan)
            objects.emplace_back(*scan.pScan, scan.way);
        else
            objects.emplace_back(pObject->sectionOrigin ? *pObject->sectionOrigin : *pObject);
    }
    return objects;
}

std::vector<Section> ListSections(const Study& study)
{
    std::vector<Section> sections;
    for (uint32_t i = 0; i < study.GetGeometryCount(); ++i) {
        const Geometry::Geometry& document = *study.GetGeometry(i);
        Section section{document, GetStudyFileObjects(document), {}, {}};
        for (const Geometry::SavedObject& object : section.objects)
            section.packed.emplace_back(*object.pObject);
        section.preHolderObjects = ListPreHolderObjects(document);
        sections.push_back(std::move(section));
    }
    return sections;
}

/// Those whose mesh the model file doesn't hold: the jaws before their bases may be as large as all the rest.
bool Pack(std::vector<PackedObject>& others, std::vector<PackedObject>& preHolderObjects)
{
    // One run of indices covers both lists: with 3 others and 2 jaws, index 4 is the second jaw. A
    // failure is only noted, and the remaining objects are packed nonetheless.
    std::atomic<bool> bPacked = true;
    Utils::ForBlocks(others.size() + preHolderObjects.size(), 1, [&](size_t i, size_t) {
        if (!(i < others.size() ? others[i] : preHolderObjects[i - others.size()]).Pack())
            bPacked = false;
    });
    return bPacked;
}

bool Pack(std::vector<Section>& sections)
{
    // These point into the lists of the sections, which must not grow or move until the packing is
    // done.
    std::vector<PackedObject*> objects;
    for (Section& section : sections) {
        for (auto* pList : {&section.packed, &section.preHolderObjects}) {
            for (PackedObject& object : *pList)
                objects.push_back(&object);
        }
    }
    // A digest can't be shared among threads, so these begin first.
    std::atomic<bool> bPacked = true;
    // The first indices are the digests, the later ones the objects: with 2 sections, index 5
    // packs objects[3]. A job stores its result in its own section or object, while bPacked may be
    // written by several and so is atomic.
    Utils::ForBlocks(sections.size() + objects.size(), 1, [&](size_t i, size_t) {
        if (i < sections.size())
            sections[i].digest = sections[i].document.GetModelDigest();
        else if (!objects[i - sections.size()]->Pack())
            bPacked = false;
    });
    return bPacked;
}

bool SaveCarriedChunks(QIODevice& file, const std::vector<Geometry::CarriedChunk>& chunks)
{
    // The header repeats the declared length rather than the size of the payload, and the two
    // aren't compared here. A short write counts as a failure, just as an error does.
    for (const Geometry::CarriedChunk& chunk : chunks) {
        const uint32_t header[] = {chunk.nId, chunk.nDeclaredLength};
        if (file.write(reinterpret_cast<const char*>(header), sizeof header) != sizeof header ||
            file.write(chunk.payload.data(), std::ssize(chunk.payload)) != std::ssize(chunk.payload))
            return false;
    }
    return true;
}

/// There is no count of measurements, brackets or any other records, so this tells whether one is missing.
bool SaveLengthBefore(QIODevice& file)
{
    // Taken before the chunk is begun, so it counts the bytes from the start of the device, the
    // file's header included, but not this chunk.
    const auto nLength = static_cast<uint64_t>(file.pos());
    return Geometry::SaveChunk(file, Geometry::LengthBeforeId, [&](auto& out) { out.Value(nLength); });
}

/// Other programs read these files too: the order is part of the format.
bool SaveGeometry(QIODevice& file, const Study& study, const Section& section)
{
    // Pack must have run on the section, as its objects, jaws and digest are written from here as
    // they are. The chunks of the model state stand apart in the order, hence the many short calls
    // of saveState.
    const Geometry::Geometry& document = section.document;
    const Geometry::SavedObjects objects = section.objects;
    const auto saveState = [&](std::initializer_list<ModelStateId> ids) {
        return SaveModelState(file, document, ids);
    };
    // clang-format off
    return SaveChunkFC_NEXTGEOMETRY(file, document)
        && SaveObjects(file, section.packed)
        && SaveGroups(file, document)
        && Measurements::SaveRegionNotes(file, document)
        && SaveChunkGEOMETRY(file, document)
        && SaveChunkGEOMETRY_PICTURES(file, document)
        && saveState({InsertParametersId, CaseStringsId})
        && SaveNamedPositions(file, document)
        && Measurements::SaveCustomPlanes(file, document)
        && Measurements::SaveMeasurements(file, document)
        && Measurements::SaveMacroPrograms(file, document)
        && Measurements::SaveToothMeasurements(file, document)
        && Measurements::WriteSymmetryChunks(file, document)
        && Measurements::WriteParIndexChunk(file, document)
        && Images::SaveGeometryImages(file, document)
        && SaveGeometryAttachedFiles(file, document)
        && Contours::WriteToothContourChunks(file, document, Contours::ToothContourId)
        && Brackets::SaveBrackets(file, document)
        && saveState({SegmentationStageId})
        && Arches::WriteArchChunks(file, document)
        && saveState({GridId, CaseTextId})
        && Measurements::SaveGuideLines(file, document)
        && SaveChunkCHECKSUM(file, section.digest)
        && saveState({BarCodeId, IpaId})
        && Implants::SaveImplant(file, document)
        && Zebris::WriteZebrisChunk(file, document)
        && WriteCustomViewSettingsChunk(file, study)
        && Cephalometry::SaveCephalometry(file, document)
        && saveState({SegmentationStepId})
        && SavePreHolderObjects(file, section.preHolderObjects)
        && Contours::WriteToothContourChunks(file, document, Contours::FirstCarriedContourId)
        && Contours::WriteToothContourChunks(file, document, Contours::SecondCarriedContourId)
        && saveState({ConeSizeId, BracketsOnWireId})
        && WritePivotPointsChunk(file, objects)
        && SaveGeometryAttachementFiles(file, document)
        && SaveBeforeSetupLengths(file, document)
        && Arches::WriteArchCurveChunks(file, document)
        && Aligners::SaveStageMatrices(file, document, objects)
        && SavePhantoms(file, objects)
        && Aligners::SaveStageDistances(file, document)
        && Aligners::SaveSetupDistances(file, document)
        && SaveAttachmentTypes(file, objects)
        && Brackets::SaveAttachmentBrackets(file, document, objects)
        && Images::SaveDSDAdditionalAttachments(file, document)
        && Cephalometry::SaveCephalometryDiagnosisField(file, document)
        && Aligners::SaveAlignersParameters(file, document)
        && Aligners::SaveAlignerModels(file, document)
        && SavePatientCard(file, document)
        && SaveCarriedChunks(file, document.GetArchive().vCarriedChunks);
    // clang-format on
}

/// What the case only keeps for others, and what tells of the patient.
bool SaveRecords(QIODevice& file, const Study& study, const Geometry::Geometry& document)
{
    // The patient's records belong to the study and not to a model, so they go with the first
    // model alone, which is known by its address. With three models, the second and third add just
    // their files, patient card and carried chunks.
    const StudyData& data = study.GetData();
    return SaveGeometryAttachedFiles(file, document) && SaveGeometryAttachementFiles(file, document) &&
           SavePatientCard(file, document) && SaveCarriedChunks(file, document.GetArchive().vCarriedChunks) &&
           (&document != study.GetGeometry(0) ||
            (WriteStudyInformationChunk(file, data) && SaveChunkPersonalInformation(file, data) &&
             SaveChunkInterviews(file, data)));
}

/// In the order in which they are read: a tracing asks for its picture, and a group for its members.
bool SaveBesideModelFile(QIODevice& file, const Study& study, const Geometry::Geometry& document)
{
    // No byte is written until the packing at the head of the chain below has succeeded. In an
    // autosave, SaveRecords comes last and adds what is otherwise left out here, such as attached
    // files and carried chunks.
    std::map<int, size_t> parts;
    std::vector<Geometry::SavedObject> others;
    std::vector<PackedObject> packed;
    std::vector<PackedObject> preHolderObjects = ListPreHolderObjects(document);
    for (const Geometry::GeometryObjectRef& pObject : document.vObjects) {
        // The low byte is cleared, so type codes 0x102 and 0x105 count together under 0x100.
        if (pObject->typeCode >= 0)
            ++parts[pObject->typeCode & ~0xFF];
    }
    for (const Geometry::SavedObject& object : GetStudyFileObjects(document)) {
        // Objects with a code of zero or more get only their details written here, while those
        // with a negative one are written through packed. Both lists are filled together, so
        // others[i] and packed[i] stand for the same object.
        if (object.code >= 0)
            continue;
        others.push_back(object);
        packed.emplace_back(*object.pObject);
    }
    const auto saveDetails = [&](const Geometry::SavedObject& object) {
        // True where exactly one object was counted under this code. A code that counted none
        // gives 0, and so false.
        return SaveObjectDetails(file, object, parts[object.code] == 1);
    };
    // clang-format off
    return Pack(packed, preHolderObjects)
        && SaveChunkFC_NEXTGEOMETRY(file, document)
        && std::ranges::all_of(GetModelFileObjects(document), saveDetails)
        && SaveObjects(file, packed)
        && SavePreHolderObjects(file, preHolderObjects)
        && SavePhantoms(file, others)
        && SaveAttachmentTypes(file, others)
        && Brackets::SaveAttachmentBrackets(file, document, others)
        && SaveGroups(file, document)
        && SaveChunkGEOMETRY(file, document)
        && SaveChunkGEOMETRY_PICTURES(file, document)
        && SaveModelState(file, document, {InsertParametersId, CaseStringsId, SegmentationStageId, GridId,
                                           SegmentationStepId, ConeSizeId, BracketsOnWireId})
        && SaveBeforeSetupLengths(file, document)
        && SaveBasePlanes(file, document)
        && Measurements::SaveRegionNotes(file, document)
        && Measurements::SaveCustomPlanes(file, document)
        && Measurements::SaveMeasurements(file, document)
        && Measurements::SaveToothMeasurements(file, document)
        && Measurements::SaveMacroPrograms(file, document)
        && Measurements::WriteSymmetryChunks(file, document)
        && Measurements::WriteParIndexChunk(file, document)
        && Measurements::SaveGuideLines(file, document)
        && Arches::WriteArchChunks(file, document)
        && Aligners::SaveAlignerModels(file, document)
        && Brackets::SaveBrackets(file, document)
        && Contours::WriteToothContourChunks(file, document, Contours::FirstCarriedContourId)
        && Contours::WriteToothContourChunks(file, document, Contours::SecondCarriedContourId)
        && Contours::WriteToothContourChunks(file, document, Contours::CutContourId)
        && Contours::WriteSetupOrigin(file, document)
        && Implants::SaveImplant(file, document)
        && Zebris::WriteZebrisChunk(file, document)
        && WriteCustomViewSettingsChunk(file, study)
        && SaveEditorNotes(file, study, document)
        && Images::SavePictureFacts(file, document)
        && Cephalometry::SaveCephalometry(file, document)
        && Cephalometry::SaveCephalometryDiagnosisField(file, document)
        && (!study.GetData().bAutosaving || SaveRecords(file, study, document));
    // clang-format on
}

} // namespace

// Adds up the current objects with a type code of zero or more that a study file takes. An object
// with a sectionOrigin counts by the faces of that origin and not by its own. PackStudyChunks puts
// the result at the head of its payload.
uint32_t CountModelFileFaces(const Geometry::Geometry& document)
{
    uint32_t nFaces = 0;
    for (const Geometry::GeometryObjectRef& pObject : document.vObjects) {
        if (pObject->typeCode >= 0 && Geometry::IsInStudyFile(pObject->typeCode))
            nFaces += (pObject->sectionOrigin ? pObject->sectionOrigin : pObject)->GetFaceCount();
    }
    return nFaces;
}

size_t CountFaces(std::span<const Geometry::GeometryObjectRef> objects)
{
    size_t nFaces = 0;
    for (const Geometry::GeometryObjectRef& pObject : objects)
        nFaces += pObject->GetFaceCount();
    return nFaces;
}

// Takes 24 bytes a face, so a million faces reserve 24,000,000 bytes. From 44,739,243 faces on,
// the limit of 2^30 bytes applies, which keeps the cast to int in range. More than that can still
// be written, as the bytes then grow.
void ReserveForFaces(QByteArray& bytes, size_t nFaces)
{
    constexpr size_t BytesOfFace = 24;
    constexpr size_t MostBytes = 1 << 30;
    bytes.reserve(static_cast<int>(std::min(nFaces * BytesOfFace, MostBytes)));
    // Has to follow reserve, which may move the bytes. If they outgrow their capacity later, they
    // move again, and this call no longer covers them.
    Platform::PreferLargePages(bytes.data(), static_cast<size_t>(bytes.capacity()));
}

// On false the payload is as it was, since it is assigned only once the chunks are complete.
bool PackStudyChunks(const Study& study, const Geometry::Geometry& document, std::string& payload)
{
    QByteArray bytes;
    // Only the reference objects are counted for this estimate. One that is too low costs another
    // allocation, not data.
    ReserveForFaces(bytes, CountFaces(document.vRefObjects));
    QBuffer chunks(&bytes);
    chunks.open(QIODevice::WriteOnly);
    Utils::ChunkWriter head;
    head.Value(CountModelFileFaces(document));
    if (!SaveBesideModelFile(chunks, study, document))
        return false;
    // The face count comes first, and the chunks follow it directly. Reserving the sum lets the
    // append do without a further allocation.
    payload = head.GetPayload();
    payload.reserve(payload.size() + static_cast<size_t>(bytes.size()));
    payload.append(bytes.constData(), static_cast<size_t>(bytes.size()));
    return true;
}

// On true, digests holds one digest for each model, in the order of the study. On false it holds
// either what it had before or those of the models written so far, and the file is incomplete.
// Without pProgress nothing is reported.
bool WriteStudyFile(QIODevice& file, const Study& study, Utils::Progress* pProgress,
                    std::vector<ModelDigest>& digests)
{
    // Packing takes about as long as all the rest.
    const int nPackingSteps = static_cast<int>(study.GetGeometryCount());
    // A model counts once for packing and once for writing, and one step is for the end. With 3
    // models there are 7 steps: packing itself reports nothing, and then the models are written at
    // 3, 4 and 5.
    const int nSteps = 2 * nPackingSteps + 1;
    const Utils::ProgressGuard guard(pProgress, static_cast<uint32_t>(nSteps));
    if (pProgress)
        pProgress->SetRange(0, nSteps);

    const StudyData& data = study.GetData();
    // The version goes into the top byte, above the tag, so the tag must leave that byte zero or
    // the two would mix.
    const uint32_t nHeader = ApplicationSettings::GetStudyFileTag() | StudyFileVersion << 24;
    if (file.write(reinterpret_cast<const char*>(&nHeader), sizeof nHeader) != sizeof nHeader)
        return false;

    // Without a volume an empty container is written in its place, so the chunks that follow have
    // one before them either way.
    const Layers::LayerContainer noVolume;
    if (!Layers::SaveLayerContainer(file, data.pVolume ? *data.pVolume : noVolume))
        return false;

    std::vector<Section> sections = ListSections(study);
    // Pack has to be done before the loop, as SaveGeometry only writes out what was packed and
    // digested. The packed objects of the whole study are therefore held at the same time.
    if (!SaveChunkCOMPARISON(file, data) || !SaveCarriedChunks(file, data.vCarriedChunks) || !Pack(sections))
        return false;
    digests.clear();
    for (const Section& section : sections) {
        // The digests grow by one with each model written, so their number tells how many are
        // done.
        if (pProgress)
            pProgress->SetValue(nPackingSteps + static_cast<int>(digests.size()));
        if (!SaveGeometry(file, study, section))
            return false;
        digests.push_back(section.digest);
    }
    // These belong to the study and are written once, after the last model. SaveLengthBefore must
    // stay at the end, since a chunk after it would not be counted.
    return WriteStudyInformationChunk(file, data) && SaveChunkPersonalInformation(file, data) &&
           SaveChunkFC_ZEROMODEL(file, data) && SaveChunkInterviews(file, data) && SaveLengthBefore(file);
}

} // namespace Kiru::Studies

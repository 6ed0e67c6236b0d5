/*
 * Reads and writes the aligner chunks of a study: stage names and matrices, tooth distances,
 * limits, and the labels and cut planes of the models. Most Transfer functions serve both
 * directions, with the stream deciding whether a value is read or written, so their order of calls
 * is the file format. The distances have a separate reader and writer, which must be changed
 * together. Loading works directly on the document that the chunk belongs to.
 */
#include "kiru/aligners/alignerchunks.h"

#include "kiru/aligners/casealigners.h"
#include "kiru/geometry/cuts/casesections.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/text/casetexts.h"

#include <algorithm>

namespace Kiru::Aligners
{

using Geometry::SaveChunk;
using Geometry::SavedObject;
using Geometry::StudyChunk;
using Geometry::ToothDistances;
using Geometry::TransferMap;
using Geometry::TransferNumbers;

namespace
{

template <typename Stream, typename Names>
bool TransferNames(Stream& stream, Names& names)
{
    return TransferMap(stream, names, 4, [&](auto& name) { stream.Text(name); });
}

template <typename Stream, typename Pairs>
bool TransferPairs(Stream& stream, Pairs& pairs)
{
    return stream.List(pairs, 8, [&](auto& pair) { stream.Value(pair.first, pair.second); });
}

template <typename Stream, typename Matrices>
bool TransferStages(Stream& stream, Matrices& matrices)
{
    return TransferMap(stream, matrices, sizeof(Math::Matrix),
                       [&](auto& matrix) { Geometry::TransferPlacement(stream, matrix); });
}

template <typename Stream, typename Parameters>
bool TransferLimits(Stream& stream, Parameters& p)
{
    return TransferNumbers(stream, p.fMaxMovePerStep, p.fMaxRotationPerStep, p.fMaxStripping);
}

bool LoadDistances(StudyChunk& chunk, std::vector<ToothDistances>& rows)
{
    // A row is the number of its entries, the row number, and then two teeth and a distance for
    // each entry. SaveDistances() writes the same order.
    return chunk.List(rows, 8, [&](ToothDistances& row) {
        uint32_t nEntries = 0;
        chunk.Value(nEntries, row.nRow);
        chunk.Expect(nEntries, 12);
        // The check for soundness ends the loop early when a damaged count promises more than the
        // chunk holds.
        for (uint32_t i = 0; i < nEntries && chunk.IsSound(); ++i) {
            Geometry::ToothPair teeth;
            chunk.Value(teeth.first, teeth.second);
            // A pair of teeth that occurs twice in a row keeps the later distance.
            TransferNumbers(chunk, row.mapDistances[teeth]);
        }
    });
}

bool SaveDistances(QIODevice& file, uint32_t nId, const std::vector<ToothDistances>& rows)
{
    return SaveChunk(file, nId, [&](Utils::ChunkWriter& out) {
        out.List(rows, 0, [&](const ToothDistances& row) {
            out.Count(row.mapDistances.size());
            out.Value(row.nRow);
            for (const auto& [teeth, distance] : row.mapDistances)
                out.Value(teeth.first, teeth.second, distance);
        });
    });
}

template <typename Stream, typename Plane>
void TransferCutPlane(Stream& stream, Plane& plane)
{
    // The flag goes first, and nothing follows it when there is no plane. A reader then leaves the
    // plane of the document as it was.
    bool bPlaced = plane.has_value();
    stream.Flag(bPlaced);
    if (!bPlaced)
        return;
    // The optional must hold a plane before its centre and size can be read into it.
    if constexpr (Stream::IsReading)
        plane.emplace();
    TransferNumbers(stream, plane->centre, plane->size);
    // Only centre and size are in the file; the complete plane is made from them again.
    if constexpr (Stream::IsReading)
        plane = Geometry::CaseSections::MakeMergePlane(plane->centre, plane->size);
}

template <typename Stream>
bool TransferModels(Stream& stream, const Geometry::Geometry& document)
{
    CaseAligners& aligners = document.GetAligners();
    // A number that was merely proposed is written as an empty text. A proposed "12" therefore
    // comes back as no number, and as one that isn't proposed.
    std::wstring number = aligners.bNumberProposed ? std::wstring() : aligners.sPatientNumber.toStdWString();
    bool bPlaced = !aligners.bLabelPlacementPending;
    stream.Text(number);
    TransferNumbers(stream, aligners.labelSize.fSize, aligners.labelSize.fDepth);
    stream.Flag(bPlaced);
    // The upper label comes first in the file, then the lower one.
    for (const bool bUpper : {true, false}) {
        Geometry::Text3D& label = document.GetTexts().GetText(bUpper);
        Math::Matrix frame;
        Math::Point point;
        // When writing, these are the values that go out. When reading, they are overwritten from
        // the chunk and handed to the label below.
        label.GetPlacementMatrix(frame);
        label.GetPlacementPoint(point);
        Geometry::TransferPlacement(stream, frame);
        TransferNumbers(stream, point);
        if constexpr (Stream::IsReading)
            label.SetPlacement(frame, point, false);
    }
    if constexpr (Stream::IsReading) {
        // A reader stores the local copies back here. The file says "placed" where the document
        // says "pending", hence the negation.
        aligners.sPatientNumber = QString::fromStdWString(number);
        aligners.bNumberProposed = false;
        aligners.bLabelPlacementPending = !bPlaced;
    }
    Geometry::CaseSections& sections = document.GetSections();
    TransferCutPlane(stream, sections.upperMergePlane);
    TransferCutPlane(stream, sections.lowerMergePlane);
    return stream.Flag(sections.bSectionsCut);
}

} // namespace

bool LoadChunkGEOMETRYOBJECT_ALIGNERSMATRICES(StudyChunk& chunk)
{
    // Older writers left out the last counts when all were 0.
    const size_t nLength = chunk.GetRemaining();
    // A full chunk has four counts of 4 bytes: upper names, lower names, pairs and teeth. With 8
    // bytes or fewer there is nothing to read; with 12 only the count of teeth is absent, which is
    // handled after the pairs.
    if (nLength == 0 || nLength == 4 || nLength == 8)
        return chunk.Skip(nLength);

    CaseAligners& aligners = chunk.document.GetAligners();
    TransferNames(chunk, aligners.mapUpperStageNames);
    TransferNames(chunk, aligners.mapLowerStageNames);
    // Read into a list of its own and appended, so that pairs already in the document stay.
    decltype(aligners.vCombinedStages) pairs;
    TransferPairs(chunk, pairs);
    aligners.vCombinedStages.insert(aligners.vCombinedStages.end(), pairs.begin(), pairs.end());
    if (nLength == 12)
        return chunk.IsSound();

    uint32_t nTeeth = 0;
    chunk.Count(nTeeth, 8);
    for (uint32_t i = 0; i < nTeeth && chunk.IsSound(); ++i) {
        int code = 0;
        chunk.Value(code);
        Geometry::GeometryObject* pTooth = chunk.FindListedObject(code);
        // The matrices of a tooth that isn't found must still be read, or the next code would be
        // taken from the middle of them.
        std::map<int, Math::Matrix> skipped;
        TransferStages(chunk, pTooth ? pTooth->parameters.stageMatrices : skipped);
    }
    return chunk.IsSound();
}

bool LoadChunkGEOMETRYOBJECT_ALIGNERS_DISTANCES(StudyChunk& chunk)
{
    return LoadDistances(chunk, chunk.document.parameters.stripping.vStageDistances);
}

bool LoadChunkGEOMETRYOBJECT_SETUP_DISTANCES(StudyChunk& chunk)
{
    return LoadDistances(chunk, chunk.document.parameters.stripping.vPositionDistances);
}

bool LoadKIRUAlignersParameters(StudyChunk& chunk)
{
    return TransferLimits(chunk, chunk.document.parameters);
}

bool SaveStageMatrices(QIODevice& file, const Geometry::Geometry& document, Geometry::SavedObjects objects)
{
    std::vector<SavedObject> teeth;
    // Objects with a negative code are left out, as are attachments. The teeth are gathered
    // beforehand because their count precedes them in the chunk.
    std::copy_if(objects.begin(), objects.end(), std::back_inserter(teeth), [](const SavedObject& object) {
        return object.code >= 0 && object.pObject->IsTooth() && !object.pObject->IsAttachment();
    });
    return SaveChunk(file, StageMatricesId, [&](Utils::ChunkWriter& out) {
        const CaseAligners& aligners = document.GetAligners();
        TransferNames(out, aligners.mapUpperStageNames);
        TransferNames(out, aligners.mapLowerStageNames);
        TransferPairs(out, aligners.vCombinedStages);
        out.List(teeth, 0, [&](const SavedObject& tooth) {
            out.Value(tooth.code);
            // Where a tooth has a half, the stages are taken from the half but stored under the
            // code of the tooth.
            TransferStages(out, (tooth.pHalf ? tooth.pHalf : tooth.pObject)->parameters.stageMatrices);
        });
    });
}

bool SaveStageDistances(QIODevice& file, const Geometry::Geometry& document)
{
    return SaveDistances(file, StageDistancesId, document.parameters.stripping.vStageDistances);
}

bool SaveSetupDistances(QIODevice& file, const Geometry::Geometry& document)
{
    return SaveDistances(file, SetupDistancesId, document.parameters.stripping.vPositionDistances);
}

bool LoadAlignerModels(StudyChunk& chunk)
{
    return TransferModels(chunk, chunk.document);
}

bool SaveAlignerModels(QIODevice& file, const Geometry::Geometry& document)
{
    const CaseAligners& aligners = document.GetAligners();
    // With nothing to keep, no chunk is written and the result is true, since that is no failure.
    // A proposed number isn't empty and does lead to a chunk, although its text is left out there.
    const bool bNothing = aligners.sPatientNumber.isEmpty() && aligners.bLabelPlacementPending &&
                          !document.GetSections().upperMergePlane;
    return bNothing ||
           SaveChunk(file, Geometry::AlignerModelsId, [&](auto& out) { TransferModels(out, document); });
}

bool SaveAlignersParameters(QIODevice& file, const Geometry::Geometry& document)
{
    return SaveChunk(file, LimitsId, [&](auto& out) { TransferLimits(out, document.parameters); });
}

} // namespace Kiru::Aligners

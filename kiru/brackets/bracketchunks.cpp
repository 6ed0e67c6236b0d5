/*
 * Reads and writes the bracket records of a study file. The same templates serve both directions,
 * so a layout is stated once, and the chunk's id tells which parts an older tooth record has.
 * Loading fills a record in file order and then derives what the file doesn't hold; a first
 * molar's bracket also creates the motion that a later motion chunk fills. Saving therefore puts a
 * bracket before its glue corrections and its motion. CheckPickedFaces needs the objects' face
 * counts, so it runs once the meshes are there.
 */
#include "kiru/brackets/bracketchunks.h"

#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/motion.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/files/sharedchunks.h"
#include "kiru/geometry/object/jawcodes.h"

#include <algorithm>
#include <cmath>
#include <utility>

namespace Kiru::Brackets
{

using Geometry::SaveChunk;
using Geometry::SavedObject;
using Geometry::StudyChunk;
using Geometry::TransferNumbers;
using Utils::ChunkWriter;

namespace
{

/// With empty texts, and without the tooth's index or code before it.
constexpr size_t RecordSize = 539;

/// The id of the first chunk that had each of these.
enum Version : uint32_t {
    WithAfterMode = 0x959,
    WithArchSpacing = 0x95a,
    WithAfterModeAngulation = 0x1020,
    // BracketId has the same value, so a record written now has all the parts.
    WithPickedPoints = 0x1021,
};

/// A byte for each; all but 0 are true.
template <typename Stream, typename... Flag>
bool TransferFlags(Stream& stream, Flag&... flags)
{
    return (stream.template As<uint8_t>(flags) && ...);
}

// Only the position and the flag are in the file; for the bracket points, Complete supplies the
// object's id.
template <typename Stream, typename Points, typename Flags>
void TransferPickedPoints(Stream& stream, Points& points, Flags& set)
{
    for (size_t i = 0; i < points.size(); ++i) {
        TransferNumbers(stream, points[i].ptPosition);
        TransferFlags(stream, set[i]);
    }
}

// The order of these calls is the file format, for reading and writing alike. A chunk with id
// 0x95a has the after-mode part and archSpacing but neither afterModeAngulation nor the picked
// points, and those fields keep what they held. Single results are ignored; IsSound at the end
// speaks for the whole record.
template <typename Stream, typename Data>
bool TransferRecord(Stream& stream, Data& data, uint32_t nVersion = BracketId)
{
    stream.Value(data.libraryId, data.bracketNumber, data.tork);
    TransferFlags(stream, data.accepted);
    if (nVersion >= WithAfterMode) {
        TransferFlags(stream, data.afterMode);
        TransferNumbers(stream, data.valueAroundSagittal, data.valueAroundAxial, data.offset,
                        data.torquedPoints);
    }
    TransferNumbers(stream, data.toothMeasurementPoints);
    for (auto& bSet : data.toothMeasurementPointsSet)
        TransferFlags(stream, bSet);
    TransferNumbers(stream, data.mesialDistalFraction, data.axisFraction, data.edgeArcLength,
                    data.angulation);
    TransferFlags(stream, data.bracketSet, data.placed, data.selected);
    stream.Value(data.spareFlag);
    TransferNumbers(stream, data.archAngle, data.archPoint, data.cataloguePoints, data.legacyPoints,
                    data.axisPoints);
    TransferFlags(stream, data.axisReversed);
    TransferNumbers(stream, data.storedValue);
    TransferFlags(stream, data.storedFlag);
    stream.Value(data.storedNumber);
    stream.Text(data.firstName);
    stream.Text(data.secondName);
    if (nVersion >= WithArchSpacing)
        TransferNumbers(stream, data.archSpacing);
    if (nVersion >= WithAfterModeAngulation)
        TransferNumbers(stream, data.afterModeAngulation);
    if (nVersion >= WithPickedPoints) {
        TransferFlags(stream, data.referencePointsValid);
        TransferPickedPoints(stream, data.referencePoints, data.referencePointsSet);
        TransferPickedPoints(stream, data.bracketPoints, data.bracketPointsSet);
    }
    // Only a reader may change the data, as the writers pass it const. A stored 370 becomes 10.
    if constexpr (Stream::IsReading) {
        for (float* pAngle :
             {&data.angulation, &data.afterModeAngulation, &data.valueAroundAxial, &data.valueAroundSagittal})
            *pAngle = std::remainder(*pAngle, 360.0f);
    }
    return stream.IsSound();
}

// The record is transferred in the newest layout, whatever the id of the chunk around it.
template <typename Stream, typename Data>
bool TransferMotion(Stream& stream, Data& data)
{
    TransferRecord(stream, data);
    stream.Value(data.motionType);
    TransferFlags(stream, data.firstMotionFlag, data.secondMotionFlag);
    return TransferNumbers(stream, data.swingAngle, data.tiltAngle);
}

/// What follows from a tooth's record, and isn't in it.
void Complete(BracketData& data)
{
    data.firstName.clear();
    data.secondName.clear();
    // shownHandles isn't in the record; it follows from accepted and afterMode, which have been
    // read by now.
    data.UpdateHandles();
    // Point 0 becomes the middle of legacy points 0 and 1, point 1 that of 2 and 3. The flag stays
    // false, so HasReferencePoints still says no.
    if (!data.referencePointsValid) {
        for (uint32_t i = 0; i < 2; ++i)
            data.SetReferencePoint(
                i, (data.legacyPoints[2 * i].ptPosition + data.legacyPoints[2 * i + 1].ptPosition) * 0.5f);
    }
    // The last tooth-measurement point is the first bracket point, and the record has its object.
    for (size_t i = 0; i < data.bracketPoints.size(); ++i) {
        if (data.bracketPointsSet[i])
            data.bracketPoints[i].nObjectId = data.toothMeasurementPoints[3].nObjectId;
    }
    data.ValidateToothMeasurementPoints();
}

/// Stands where the bracket does; its keys and angles are those of a new one.
std::shared_ptr<Motion> MakeMotion(const ToothBracket& bracket)
{
    const auto pMotion = std::make_shared<Motion>(bracket.pOwner, bracket.data.toothIndex, 0);
    // The whole bracket goes in first, and the values a new motion starts with are then put back
    // from the copy. A field that isn't restored below comes from the bracket.
    const BracketData fresh = std::exchange(pMotion->data, bracket.data);
    BracketData& data = pMotion->data;
    for (uint32_t BracketData::*pKey :
         {&BracketData::libraryId, &BracketData::bracketNumber, &BracketData::tork})
        data.*pKey = fresh.*pKey;
    for (float BracketData::*pValue :
         {&BracketData::archSpacing, &BracketData::afterModeAngulation, &BracketData::swingAngle})
        data.*pValue = fresh.*pValue;
    data.firstMotionFlag = fresh.firstMotionFlag;
    data.secondMotionFlag = fresh.secondMotionFlag;
    data.bracketSet = true;
    data.accepted = false;
    // Has to follow the change of accepted, since the handles depend on it.
    data.UpdateHandles();
    return pMotion;
}

bool LoadBracket(StudyChunk& chunk, bool bReplace)
{
    uint32_t nSlot = 0;
    chunk.Value(nSlot);
    const auto pBracket = std::make_shared<ToothBracket>(&chunk.document, nSlot, 0);
    // The record is read to its end before the slot is judged, so that a rejected entry leaves the
    // chunk at the right place. A rejected entry isn't a failure; only a record that can't be read
    // is.
    if (!TransferRecord(chunk, pBracket->data, chunk.nId))
        return false;
    Complete(pBracket->data);

    CaseBrackets& brackets = chunk.document.GetBrackets();
    if (nSlot >= Geometry::ToothCount) {
        chunk.SkipEntry("no such tooth");
    } else if (!bReplace && brackets.GetToothBracket(nSlot)) {
        chunk.SkipEntry("the tooth has a bracket already");
    } else {
        brackets.mapBrackets[nSlot] = pBracket;
        // This replaces a motion that the slot already had, so the motion's own chunk has to come
        // later.
        if (Motion::IsFirstMolarIndex(nSlot))
            brackets.mapMotions[nSlot] = MakeMotion(*pBracket);
    }
    return true;
}

bool SaveBracket(QIODevice& file, uint32_t nSlot, const BracketData& data)
{
    const auto writeRecord = [&](ChunkWriter& out) {
        out.Value(nSlot);
        TransferRecord(out, data);
    };
    // The corrections go second, because LoadGlueCorrections looks for a bracket that is already
    // there. It reads the two offsets in this same order, the third before the second.
    return SaveChunk(file, BracketId, writeRecord) && SaveChunk(file, GlueCorrectionsId, [&](auto& out) {
               out.Value(nSlot, data.thirdOffset, data.secondOffset);
           });
}

} // namespace

bool LoadChunkLAB_BRACKET(StudyChunk& chunk)
{
    return LoadBracket(chunk, false);
}

bool LoadReplacingBracket(StudyChunk& chunk)
{
    return LoadBracket(chunk, true);
}

bool LoadGlueCorrections(StudyChunk& chunk)
{
    uint32_t nSlot = 0;
    chunk.Value(nSlot);
    ToothBracket* pBracket = chunk.document.GetBrackets().GetToothBracket(nSlot);
    if (pBracket)
        return TransferNumbers(chunk, pBracket->data.thirdOffset, pBracket->data.secondOffset);
    // Passing over the two floats, 8 bytes, lets the rest of the file load.
    chunk.SkipEntry("the tooth has no bracket");
    return chunk.Skip(2 * sizeof(float));
}

bool LoadChunkMOTION(StudyChunk& chunk)
{
    uint32_t nSlot = 0;
    chunk.Value(nSlot);
    Motion* pMotion = chunk.document.GetBrackets().GetMotion(nSlot);
    if (!pMotion || !TransferMotion(chunk, pMotion->data))
        return false;
    pMotion->data.bracketSet = true;
    // Without this mark SaveBrackets leaves the motion out, and loading makes it anew from the
    // bracket.
    pMotion->bHasOwnChunk = true;
    Complete(pMotion->data);
    return true;
}

bool LoadChunkAttachmentBrackets(StudyChunk& chunk)
{
    // Early writers left a count without its records.
    constexpr size_t ShortestWithRecords = 100;
    const size_t nLength = chunk.GetRemaining();
    int32_t nCount = 0;
    if (!chunk.Value(nCount) || nCount < 1 || nLength < ShortestWithRecords)
        return chunk.IsSound();

    CaseBrackets& brackets = chunk.document.GetBrackets();
    // An entry takes at least 4 bytes of code and 539 of record, so 3 entries need 3 * 543 = 1629.
    chunk.Expect(static_cast<uint64_t>(nCount), 4 + RecordSize);
    for (int32_t i = 0; i < nCount && chunk.IsSound(); ++i) {
        int code = 0;
        chunk.Value(code);
        // A negative code carries the tooth in all but its last digit: -463 gives 46. The
        // attachment starts as a copy of that tooth's bracket, which supplies the fields that the
        // record doesn't hold.
        const ToothBracket* pOfTooth =
            code < 0 ? brackets.GetBracket(static_cast<uint32_t>(code / -10)) : nullptr;
        const auto pRecord = pOfTooth ? std::make_shared<ToothBracket>(*pOfTooth)
                                      : std::make_shared<ToothBracket>(&chunk.document);
        // Read into a copy, so that the three flags named below can be taken from the state
        // before.
        BracketData read = pRecord->data;
        TransferRecord(chunk, read);
        for (bool BracketData::*pKept :
             {&BracketData::accepted, &BracketData::afterMode, &BracketData::referencePointsValid})
            read.*pKept = pRecord->data.*pKept;
        pRecord->data = read;
        if (chunk.nId >= AttachmentBracketsId)
            TransferFlags(chunk, pRecord->bLingualOverride);
        // An entry for an object that isn't listed has been read all the same, so the next one
        // starts where it should.
        if (chunk.FindListedObject(code))
            brackets.mapAttachments[code] = pRecord;
    }
    return chunk.IsSound();
}

void CheckPickedFaces(Geometry::Geometry& document)
{
    const auto checkPoints = [&document](std::span<Math::GeometryObjectPoint> points) {
        for (Math::GeometryObjectPoint& point : points) {
            const auto* pObject =
                point.nFaceIndex ? document.GetGeometryObjectOfType(point.nObjectId) : nullptr;
            // With 100 faces, index 99 stays and 100 becomes 0. A point whose object isn't found
            // keeps its index.
            if (pObject && point.nFaceIndex >= pObject->GetFaceCount())
                point.nFaceIndex = 0;
        }
    };
    const auto check = [&](const auto& records) {
        for (const auto& [key, pRecord] : records) {
            BracketData& data = pRecord->data;
            for (auto* pPoints : {&data.toothMeasurementPoints, &data.cataloguePoints, &data.torquedPoints})
                checkPoints(*pPoints);
            checkPoints(data.axisPoints);
        }
    };
    const CaseBrackets& brackets = document.GetBrackets();
    check(brackets.mapBrackets);
    check(brackets.mapMotions);
    check(brackets.mapAttachments);
}

bool SaveBrackets(QIODevice& file, const Geometry::Geometry& document)
{
    const CaseBrackets& brackets = document.GetBrackets();
    for (const auto& entry : brackets.mapBrackets) {
        if (entry.second && !SaveBracket(file, entry.first, entry.second->data))
            return false;
        const Motion* pMotion = brackets.GetMotion(entry.first);
        const auto writeMotion = [&](ChunkWriter& out) {
            out.Value(entry.first);
            TransferMotion(out, pMotion->data);
        };
        // The motion follows its bracket, as LoadChunkMOTION requires. The null check comes before
        // SaveChunk gets the lambda, which uses pMotion unchecked.
        if (entry.second && pMotion && pMotion->bHasOwnChunk && !SaveChunk(file, MotionId, writeMotion))
            return false;
    }
    return true;
}

bool SaveSetBrackets(QIODevice& file, const Geometry::Geometry& document)
{
    for (const auto& [nSlot, pBracket] : document.GetBrackets().mapBrackets) {
        if (pBracket && pBracket->IsBracketSet() && !SaveBracket(file, nSlot, pBracket->data))
            return false;
    }
    return true;
}

bool SaveAttachmentBrackets(QIODevice& file, const Geometry::Geometry& document,
                            Geometry::SavedObjects objects)
{
    std::vector<SavedObject> attachments;
    std::copy_if(
        objects.begin(), objects.end(), std::back_inserter(attachments), [](const SavedObject& saved) {
            return IsSavedAsAttachment(*saved.pObject) && saved.pObject->parameters.attachmentType != 0;
        });
    const auto& records = document.GetBrackets().mapAttachments;
    // Written for an attachment that has no record, so that the list still has an entry for it.
    const ToothBracket none;
    return SaveChunk(file, AttachmentBracketsId, [&](ChunkWriter& out) {
        out.List(attachments, 0, [&](const SavedObject& attachment) {
            const auto found = records.find(attachment.code);
            const ToothBracket& record = found == records.end() ? none : *found->second;
            out.Value(attachment.code);
            TransferRecord(out, record.data);
            out.Flag(record.bLingualOverride);
        });
    });
}

} // namespace Kiru::Brackets

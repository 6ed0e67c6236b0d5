/*
 * Reads and writes the bracket sections of a model file. LoadKIRUSection picks a reader by tag and
 * version, SaveKIRUSection a writer by tag, and for the main records and the positions both
 * directions share one template, so that their layouts can't drift apart. The section of main
 * records has to be loaded first, because the axis flags and positions only fill brackets that are
 * already in the map. FinishKIRULoad belongs after the last section, since it goes over what they
 * have all brought in.
 */
#include "kiru/brackets/bracketchunks.h"
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/jobs/geometryjobthermalbrackets.h"
#include "kiru/brackets/motion.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/files/modelfile.h"
#include "kiru/geometry/files/sectionerror.h"
#include "kiru/geometry/files/storedpoints.h"
#include "kiru/geometry/object/jawcodes.h"
#include "kiru/utils/log.h"

#include <algorithm>
#include <cmath>

namespace Kiru::Brackets
{

namespace
{

using Geometry::TransferObjectPoint;
using Geometry::TransferTurnedPoint;
using Utils::ChunkReader;
using Utils::ChunkWriter;

// Files of another version use the Old tags for the same four sections. The tooth setup has no old
// tag and is read from current files only.
enum SectionTag : uint32_t {
    BracketsTag = 96020,
    AxisFlagsTag = 96022,
    PositionsTag = 12346,
    ToothSetupTag = 12888,
    ToothGeometryTag = 90770,
    OldBracketsTag = 6020,
    OldAxisFlagsTag = 6022,
    OldPositionsTag = 1236,
    OldToothGeometryTag = 770,
};

// Serves reading and writing alike, so the order of the calls is the file layout. Moving, adding
// or dropping one makes existing files unreadable.
template <typename Stream, typename Data>
bool TransferRecord(Stream& stream, Data& data)
{
    const auto transferPoints = [&stream](auto& points) {
        for (auto& point : points)
            TransferTurnedPoint(stream, point.ptPosition);
    };
    for (size_t i = 0; i < 4; ++i)
        TransferObjectPoint(stream, data.toothMeasurementPoints[i], data.toothMeasurementPointsSet[i]);
    for (auto* pValue :
         {&data.mesialDistalFraction, &data.axisFraction, &data.edgeArcLength, &data.angulation}) {
        // NaN or infinity from a damaged file would spread into every position calculated from it,
        // so such a value fails the stream.
        stream.Value(*pValue);
        if (Stream::IsReading && !std::isfinite(*pValue))
            stream.Fail();
    }
    for (auto* pFlag : {&data.bracketSet, &data.placed, &data.selected})
        stream.template As<uint8_t>(*pFlag);
    stream.Value(data.spareFlag, data.archAngle);
    TransferTurnedPoint(stream, data.archPoint.ptPosition);
    transferPoints(data.cataloguePoints);
    transferPoints(data.legacyPoints);
    transferPoints(data.axisPoints);
    stream.Value(data.storedValue);
    stream.template As<uint8_t>(data.storedFlag);
    // Nine numbers that were never used, and two texts.
    stream.Skip(9 * 4 + 2 * 32);
    return stream.Value(data.storedNumber);
}

// Six object points in all, four of the bracket and two for reference. The loader skips the same
// six for a slot without a bracket, so both places must change together.
template <typename Stream, typename Data>
bool TransferPositions(Stream& stream, Data& data)
{
    for (size_t i = 0; i < 4; ++i)
        TransferObjectPoint(stream, data.bracketPoints[i], data.bracketPointsSet[i]);
    for (size_t i = 0; i < 2; ++i)
        TransferObjectPoint(stream, data.referencePoints[i], data.referencePointsSet[i]);
    return stream.IsSound();
}

bool LoadKIRULabBrackets(CaseBrackets& brackets, ChunkReader in, bool bOld)
{
    if (!in.HasMore())
        return true;
    for (uint32_t nSlot = 0; nSlot < Geometry::ToothCount; ++nSlot) {
        // The catalogue has nothing for wisdom teeth: theirs is the record of the molar before them.
        const uint32_t nTooth = nSlot % 8 == 7 ? nSlot - 1 : nSlot;
        // The bracket is built with the number of the tooth before but filed under its own slot:
        // slot 15 is made as tooth 14 and stays in the map as 15.
        const auto pBracket = std::make_shared<ToothBracket>(&brackets.GetDocument(), nTooth, 0);
        // A record that can't be read ends the loop. The brackets before it stay in the map, the
        // broken one is never added.
        if (!TransferRecord(in, pBracket->data))
            break;
        if (bOld)
            pBracket->data.UpdateFromAxisPoints();
        brackets.mapBrackets[nSlot] = pBracket;
    }
    return Geometry::EndSection(brackets.GetDocument(), in, "LabBrackets");
}

bool LoadKIRULabBracketsIsAxisRevert(CaseBrackets& brackets, ChunkReader in)
{
    for (uint32_t nSlot = 0; nSlot < Geometry::ToothCount && in.IsSound(); ++nSlot) {
        if (ToothBracket* pBracket = brackets.GetToothBracket(nSlot)) {
            in.As<uint8_t>(pBracket->data.axisReversed);
        } else {
            Utils::Log("Geometry::LoadKIRULabBracketsIsAxisRevert bracket not found");
            // The file holds one byte for each slot, with or without a bracket. Without this skip
            // all later flags would go to the wrong teeth.
            in.Skip(1);
        }
    }
    return Geometry::EndSection(brackets.GetDocument(), in, "LabBracketsIsAxisRevert");
}

bool LoadKIRULabBracketsPositions(CaseBrackets& brackets, ChunkReader in)
{
    for (uint32_t nSlot = 0; nSlot < Geometry::ToothCount && in.IsSound(); ++nSlot) {
        ToothBracket* pBracket = brackets.GetToothBracket(nSlot);
        if (!pBracket) {
            in.Skip(6 * Geometry::StoredObjectPointSize);
            continue;
        }
        BracketData& data = pBracket->data;
        TransferPositions(in, data);
        // The file has no flag for this. The writer clears reference points that aren't valid, so
        // whatever arrives here may be marked as valid.
        data.referencePointsValid = true;
        if (Motion::IsFirstMolarIndex(nSlot)) {
            // First molars get a motion too, which starts from a copy of the bracket's data and so
            // has to wait until the positions are read. One that is already in the map is kept.
            const auto pMotion = std::make_shared<Motion>(&brackets.GetDocument(), 0, 0);
            pMotion->data = data;
            brackets.mapMotions.try_emplace(nSlot, pMotion);
        }
    }
    return Geometry::EndSection(brackets.GetDocument(), in, "LabBracketsPositions");
}

bool LoadKIRUToothSetup(CaseBrackets& brackets, ChunkReader in)
{
    int32_t nCount = 0;
    // A count of zero or less reads nothing, since the loop below doesn't begin.
    if (in.Value(nCount) && nCount > 0)
        in.Expect(static_cast<uint64_t>(nCount), sizeof(uint32_t) + sizeof(ToothSetup));
    for (int32_t i = 0; i < nCount && in.IsSound(); ++i) {
        uint32_t nKey = 0;
        in.Value(nKey);
        in.Value(brackets.vToothSetup[nKey]);
    }
    return Geometry::EndSection(brackets.GetDocument(), in, "ToothSetup");
}

bool LoadKIRUToothGeometry(Geometry::Geometry& document, ChunkReader in)
{
    while (in.HasMore()) {
        uint8_t nJaw = 0, nPart = 0;
        std::array<Math::Point, 7> points;
        in.Value(nJaw);
        in.Value(nPart);
        // Seven points are stored for each part, and only the fourth, which is stored turned, is
        // kept as the pivot. The others have to be read all the same to reach the next record.
        for (size_t i = 0; i < points.size(); ++i)
            i == 3 ? TransferTurnedPoint(in, points[i]) : in.Value(points[i]);
        auto* pObject = document.GetGeometryObjectOfType(Geometry::GetCodeOfJawAndPart(nJaw, nPart));
        // A part that the document doesn't have is passed over, and so is a record that was cut
        // short.
        if (pObject && in.IsSound())
            pObject->parameters.pivotPoints[0] = points[3];
    }
    return Geometry::CheckSection(in, "ToothGeometry");
}

/// An empty slot is written as an empty record, which is all zeros.
template <typename Write>
bool SaveSlots(const CaseBrackets& brackets, uint32_t nTag, QIODevice& file, Write write)
{
    // Records carry no slot number: a reader knows the slot only by counting. That is why empty
    // slots are written as well.
    const BracketData empty;
    ChunkWriter out;
    for (uint32_t nSlot = 0; nSlot < Geometry::ToothCount; ++nSlot) {
        const ToothBracket* pBracket = brackets.GetToothBracket(nSlot);
        write(out, pBracket ? pBracket->data : empty);
    }
    return out.WriteTo(file, nTag);
}

bool SaveKIRULabBrackets(const CaseBrackets& brackets, QIODevice& file)
{
    // Writes two sections under one request. The axis flags have no case in SaveKIRUSection, so
    // they are saved here or not at all.
    return SaveSlots(brackets, BracketsTag, file, TransferRecord<ChunkWriter, const BracketData>) &&
           SaveSlots(brackets, AxisFlagsTag, file,
                     [](ChunkWriter& out, const BracketData& data) { out.Flag(data.axisReversed); });
}

bool SaveKIRULabBracketsPositions(const CaseBrackets& brackets, QIODevice& file)
{
    // Takes the data by value on purpose, because it clears reference points that must stay in the
    // document.
    return SaveSlots(brackets, PositionsTag, file, [](ChunkWriter& out, BracketData data) {
        // Readers take those that are there for valid.
        if (!data.referencePointsValid)
            data.referencePoints = {};
        TransferPositions(out, data);
    });
}

bool SaveToothSetup(const CaseBrackets& brackets, QIODevice& file)
{
    ChunkWriter out;
    // Key first, then setup, in the order in which LoadKIRUToothSetup takes them.
    out.List(brackets.vToothSetup, 0, [&out](const auto& entry) { out.Value(entry.first, entry.second); });
    return out.WriteTo(file, ToothSetupTag);
}

} // namespace

bool CaseBrackets::LoadKIRUSection(uint8_t nVersion, const Utils::Chunk& chunk)
{
    // Every version but the current one counts as old, a newer one included.
    const bool bOld = nVersion != Geometry::CurrentModelFileVersion;
    const ChunkReader in(chunk.payload);
    if (chunk.nTag == (bOld ? OldBracketsTag : BracketsTag))
        return LoadKIRULabBrackets(*this, in, bOld);
    if (chunk.nTag == (bOld ? OldAxisFlagsTag : AxisFlagsTag))
        return LoadKIRULabBracketsIsAxisRevert(*this, in);
    if (chunk.nTag == (bOld ? OldPositionsTag : PositionsTag))
        return LoadKIRULabBracketsPositions(*this, in);
    if (chunk.nTag == (bOld ? OldToothGeometryTag : ToothGeometryTag))
        return LoadKIRUToothGeometry(document_, in);
    // An old file has nothing more for the brackets. Unknown tags give true here and below, so
    // that a section meant for others doesn't stop the load.
    if (bOld)
        return true;
    switch (chunk.nTag) {
    case ToothSetupTag:
        return LoadKIRUToothSetup(*this, in);
    case BracketId:
        return LoadSharedChunk(document_, chunk, "LAB_BRACKET", LoadReplacingBracket);
    case GlueCorrectionsId:
        return LoadSharedChunk(document_, chunk, "GLUE_CORRECTIONS", LoadGlueCorrections);
    case OldAttachmentBracketsId:
    case AttachmentBracketsId:
        return LoadSharedChunk(document_, chunk, "LAB_BRACKET", LoadChunkAttachmentBrackets);
    default:
        return true;
    }
}

// Tags without a case write nothing and count as success. Attachment brackets can be read under
// two tags but are written under the newer one alone.
bool CaseBrackets::SaveKIRUSection(uint32_t nTag, QIODevice& file) const
{
    switch (nTag) {
    case BracketsTag:
        return SaveKIRULabBrackets(*this, file);
    case PositionsTag:
        return SaveKIRULabBracketsPositions(*this, file);
    case ToothSetupTag:
        return SaveToothSetup(*this, file);
    case BracketId:
        return SaveSetBrackets(file, document_);
    case AttachmentBracketsId:
        return SaveAttachmentBrackets(file, document_, GetModelFileObjects(document_));
    default:
        return true;
    }
}

void CaseBrackets::FinishKIRULoad()
{
    CorrectBracketsOrientation();
    // A model file keeps no names of objects.
    for (const Geometry::GeometryObjectRef& pObject : document_.vObjects)
        Geometry::GeometryJobThermalBrackets::NameThermalModel(*pObject);
}

} // namespace Kiru::Brackets

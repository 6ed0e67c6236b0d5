/*
 * Reads and writes the study file's chunks for measurements, custom planes, guide lines, macro
 * programs, symmetry points, index scores and region notes. The Transfer templates take a reader
 * or a writer, so that one sequence of fields serves both directions, with Stream::IsReading for
 * the steps that differ. Measurements, planes, guide lines and macro programs are built apart and
 * join the document's CaseMeasurements only after they were read in full. The save functions walk
 * the containers there and stop at the first chunk that fails. Planes must be loaded before
 * measurements, because an index becomes a plane pointer as soon as it is read.
 */
#include "kiru/measurements/files/measurementchunks.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/measurements/casemeasurements.h"
#include "kiru/measurements/kinds/anglemeasurement.h"
#include "kiru/measurements/kinds/linemeasurements.h"
#include "kiru/measurements/kinds/overlapmeasurements.h"
#include "kiru/measurements/kinds/planemeasurements.h"
#include "kiru/measurements/kinds/referencepointmeasurement.h"
#include "kiru/measurements/kinds/segmentmeasurement.h"
#include "kiru/utils/log.h"

#include <algorithm>
#include <typeinfo>

namespace Kiru::Measurements
{

namespace
{

using Geometry::SaveChunk;
using Geometry::StudyChunk;
using Geometry::TransferColour;
using Geometry::TransferName;
using Geometry::TransferNumbers;
using Utils::ChunkReader;
using Utils::ChunkWriter;

// The values are stored in files, and their order counts too: TransferMeasurement takes an id
// below PointToPointId for an old form, and TransferNote compares with >= to see which fields a
// note has. A new id has to fit both rules.
enum ChunkId : uint32_t {
    OldPointToPointId = 0x400,
    OldAngleId = 0x401,
    OldPointToPlaneId = 0x402,
    PointToPointId = 0x410,
    AngleId = 0x420,
    PointToPlaneId = 0x430,
    ToothDistanceId = 0x440,
    PointToPTPId = 0x450,
    OverjetId = 0x460,
    OverbiteId = 0x470,
    PlaneToPlaneId = 0x480,
    SegmentId = 0x490,
    SegmentAreaId = 0x4a0,
    ReferencePointId = 0x4b0,
    OldPlaneId = 0x500,
    PlaneId = 0x511,
    DatedNoteId = 0x621,
    TimedNoteId = 0x622,
    NoteId = 0x623,
    AxisPointsId = 0x700,
    UpperPointsId = 0x710,
    LowerPointsId = 0x720,
    ParIndexId = 0x800,
    GuideId = 0xa20,
    MacroId = 0xc00,
    PointToLineId = 0x1b20,
};

// Bytes that one TransferPickedPoint record takes: position, object id, face index and flag. It
// has to follow any change there, since the count of a chain is checked with it; 10 points need
// 210 bytes.
constexpr size_t PickedPointSize = 21;

// The constructor arguments are bound at compile time, which gives all instances the one signature
// that the create column of Kinds needs.
template <typename Kind, auto... Arguments>
Utils::Ref<Measurement> Create(Geometry::Geometry* pDocument)
{
    return Utils::MakeRef<Kind>(pDocument, Arguments...).get();
}

/// Of the free measurements. Each is written under the first id that it has here.
const struct KindOfChunk {
    uint32_t nId;
    const std::type_info& type;
    Utils::Ref<Measurement> (*create)(Geometry::Geometry*);
    /// A step of a macro program may be one.
    bool bInMacros;
} Kinds[] = {
    {PointToPointId, typeid(PointToPointMeasurement), Create<PointToPointMeasurement, FreeProjection>, true},
    {AngleId, typeid(AngleMeasurement), Create<AngleMeasurement>, true},
    {OverjetId, typeid(OverjetMeasurement), Create<OverjetMeasurement>, true},
    {OverbiteId, typeid(OverbiteMeasurement), Create<OverbiteMeasurement>, true},
    {PointToPlaneId, typeid(PointToPlaneMeasurement), Create<PointToPlaneMeasurement>, false},
    {PlaneToPlaneId, typeid(PlaneToPlaneMeasurement), Create<PlaneToPlaneMeasurement>, false},
    {SegmentId, typeid(SegmentMeasurement), Create<SegmentMeasurement, FreeProjection>, false},
    {SegmentAreaId, typeid(SegmentAreaMeasurement), Create<SegmentAreaMeasurement, FreeProjection>, false},
    {ReferencePointId, typeid(ReferencePointMeasurement), Create<ReferencePointMeasurement, NoProjection>,
     false},
    {OldPointToPointId, typeid(PointToPointMeasurement), Create<PointToPointMeasurement, FreeProjection>,
     false},
    {OldAngleId, typeid(AngleMeasurement), Create<AngleMeasurement>, false},
    {OldPointToPlaneId, typeid(PointToPlaneMeasurement), Create<PointToPlaneMeasurement>, false},
};

// Old ids are found as well, so their chunks give objects of the current classes. An id without a
// row gives null.
const KindOfChunk* FindKind(uint32_t nId)
{
    const auto* found = std::ranges::find(Kinds, nId, &KindOfChunk::nId);
    return found == std::end(Kinds) ? nullptr : found;
}

/// Null for one that only the standard measurements have.
const KindOfChunk* FindKind(const Measurement& measurement)
{
    // typeid yields the dynamic type and is compared exactly, so an object of a class derived from
    // a listed one isn't found. The search stops at the first match: a PointToPointMeasurement
    // gets 0x410, not 0x400, which is why the old rows have to stay last.
    const auto* found =
        std::ranges::find_if(Kinds, [&](const auto& kind) { return kind.type == typeid(measurement); });
    return found == std::end(Kinds) ? nullptr : found;
}

template <typename Stream>
void TransferPickedPoint(Stream& stream, Math::GeometryObjectPoint& point, bool& bPicked)
{
    TransferNumbers(stream, point.ptPosition);
    stream.Value(point.nObjectId, point.nFaceIndex);
    stream.Flag(bPicked);
}

// On reading, the index taken from the unset reference is overwritten by the stream and then
// resolved. On writing, the reference is refreshed before TransferMeasurement goes on to its
// coefficients, so those stored are the refreshed ones. Saving may therefore change the
// measurement.
template <typename Stream>
void TransferPlaneIndex(Stream& stream, PlaneReference& reference, const CaseMeasurements& measurements)
{
    uint32_t nIndex = measurements.GetCustomPlaneIndex(reference.pPlane);
    stream.Value(nIndex);
    if constexpr (Stream::IsReading)
        reference.pPlane = measurements.GetCustomPlane(nIndex);
    else
        reference.Refresh(&measurements.GetDocument());
}

template <typename Stream>
void TransferCoefficients(Stream& stream, Math::Plane& plane)
{
    TransferNumbers(stream, plane.a, plane.b, plane.c, plane.d);
    // The values are passed through Set after the bare fields were filled, so that anything else
    // that Set maintains agrees with them.
    if constexpr (Stream::IsReading)
        plane.Set(plane.a, plane.b, plane.c, plane.d);
}

/// All kinds are one record, of which each has some fields.
template <typename Stream>
bool TransferMeasurement(Stream& stream, Measurement& measurement, uint32_t nId)
{
    const CaseMeasurements& measurements = measurement.GetOwner()->GetMeasurements();
    // Holds for 0x400 to 0x402. These have the old form of the name and no disabled flag, which
    // then keeps the value that the constructor gave it.
    const bool bOld = nId < PointToPointId;
    const bool bChain = nId == SegmentId || nId == SegmentAreaId;
    const std::span<PlaneReference> planes = measurement.GetPlanes();
    MeasurementData& data = measurement.data;

    // A single plane has its index at the very start of the record, whereas several planes each
    // have theirs directly before their coefficients, in the loop at the end. The coefficients
    // come last in both cases.
    if (planes.size() == 1)
        TransferPlaneIndex(stream, planes[0], measurements);
    TransferName(stream, data.name, bOld);
    // Only chains store a count. For the other kinds the constructor must already have given
    // data.points its final size, since the loop below reads as many points as there are.
    if (bChain) {
        auto nCount = static_cast<int32_t>(data.points.size());
        stream.Value(nCount);
        if constexpr (Stream::IsReading) {
            // The sign is tested before the casts, as -1 would turn into a huge unsigned number.
            // Expect comes before resize, so that a damaged count doesn't lead to a huge
            // allocation.
            if (nCount > 0 && stream.Expect(static_cast<uint64_t>(nCount), PickedPointSize))
                data.points.resize(static_cast<size_t>(nCount));
        }
    }
    for (MeasuredPoint& measured : data.points)
        TransferPickedPoint(stream, measured.point, measured.picked);
    stream.Flag(data.visible);
    if (!bOld)
        stream.Flag(data.disabled);
    TransferColour(stream, data.colour);
    if (bChain)
        stream.Flag(data.allFinish);
    for (PlaneReference& reference : planes) {
        if (planes.size() > 1)
            TransferPlaneIndex(stream, reference, measurements);
        TransferCoefficients(stream, reference.worldPlane);
    }
    return stream.IsSound();
}

template <typename Stream>
bool TransferPlane(Stream& stream, CustomPlaneData& data, uint32_t nId)
{
    TransferName(stream, data.name, nId == OldPlaneId);
    // Points and their flags are parallel arrays, while the file has each flag directly after its
    // point. The flag is passed as bool&, so pointSet must hold real bools and can't become a
    // vector<bool>.
    for (size_t i = 0; i < data.points.size(); ++i)
        TransferPickedPoint(stream, data.points[i], data.pointSet[i]);
    stream.Flag(data.visible);
    TransferColour(stream, data.colour);
    // Planes under the old id end with the colour, and their reference flags stay as constructed.
    if (nId == PlaneId) {
        for (bool& bFlag : data.referenceFlags)
            stream.Flag(bFlag);
    }
    return stream.IsSound();
}

template <typename Stream>
bool TransferGuide(Stream& stream, GuideLineData& data)
{
    stream.Text(data.name);
    for (MeasuredPoint& measured : data.points)
        TransferPickedPoint(stream, measured.point, measured.picked);
    stream.Flag(data.visible);
    return TransferColour(stream, data.colour);
}

/// What follows its measurement.
template <typename Stream, typename Step>
bool TransferStep(Stream& stream, Step& step)
{
    // In the file point2 stands before point1. Step is a template parameter so that the saver can
    // pass a const step and the loader one to fill.
    TransferNumbers(stream, step.point2, step.point1, step.scale);
    stream.Flag(step.flag1);
    return stream.Flag(step.flag2);
}

/// The first text is the one without which a note isn't shown; the title came last.
template <typename Stream>
bool TransferNote(Stream& stream, Notes::RegionNoteData& data, uint32_t nId)
{
    TransferColour(stream, data.colour);
    stream.Text(data.text);
    stream.Flag(data.visible);
    TransferNumbers(stream, data.position);
    // Each later form adds to the one before, so the tests build on each other: 0x621 has the
    // first three numbers of created, 0x622 has all six, and 0x623 has the title too. Fields that
    // a form lacks keep their defaults.
    if (nId >= DatedNoteId)
        stream.Value(data.created[0], data.created[1], data.created[2]);
    if (nId >= TimedNoteId)
        stream.Value(data.created[3], data.created[4], data.created[5]);
    if (nId >= NoteId)
        stream.Text(data.title);
    return stream.IsSound();
}

// Gives the list itself, which the loader appends to and the saver reads. Any id other than the
// first two selects the lower points.
std::vector<Math::GeometryObjectPoint>& GetSymmetryPoints(const Geometry::Geometry& document, uint32_t nId)
{
    SymetryData& data = document.GetMeasurements().symetry.data;
    return nId == AxisPointsId ? data.axisPoints : nId == UpperPointsId ? data.upperPoints : data.lowerPoints;
}

} // namespace

bool LoadChunkMEASUREMENT(StudyChunk& chunk)
{
    // The chunk's id must have a row in Kinds, since the result of FindKind is used directly.
    const Utils::Ref<Measurement> pNew = FindKind(chunk.nId)->create(&chunk.document);
    if (!TransferMeasurement(chunk, *pNew, chunk.nId))
        return false;
    chunk.document.GetMeasurements().vMeasurements.push_back(pNew);
    return true;
}

bool SaveMeasurements(QIODevice& file, const Geometry::Geometry& document)
{
    return std::ranges::all_of(document.GetMeasurements().vMeasurements, [&](Measurement* pMeasurement) {
        const KindOfChunk* pKind = FindKind(*pMeasurement);
        // A kind without a row is passed over and counts as success; returning false here would
        // end all_of and leave out the measurements after it.
        return !pKind || SaveChunk(file, pKind->nId, [&](ChunkWriter& out) {
            TransferMeasurement(out, *pMeasurement, pKind->nId);
        });
    });
}

// The number comes first in the chunk because the projection mode is derived from it and is needed
// by the constructor. PointToPTPId has the reference number next. The map is changed only after
// the whole record was read, so a failed chunk leaves the earlier entry in place.
bool LoadChunkTOOTH_MEASUREMENT(StudyChunk& chunk)
{
    uint32_t id = 0, nReference = 0;
    chunk.Value(id);
    Utils::Ref<Measurement> pNew;
    if (chunk.nId == PointToPTPId) {
        chunk.Value(nReference);
        pNew = Utils::MakeRef<PointToPTPMeasurement>(&chunk.document, nReference).get();
    } else if (chunk.nId == PointToLineId) {
        pNew = Utils::MakeRef<PointToLineMeasurement>(&chunk.document, GetJawProjectionMode(id)).get();
    } else {
        pNew = Utils::MakeRef<PointToPointMeasurement>(&chunk.document, GetJawProjectionMode(id)).get();
    }
    if (!TransferMeasurement(chunk, *pNew, chunk.nId))
        return false;
    chunk.document.GetMeasurements().mToothMeasurements[id] = pNew;
    return true;
}

bool SaveToothMeasurements(QIODevice& file, const Geometry::Geometry& document)
{
    return std::ranges::all_of(document.GetMeasurements().mToothMeasurements, [&](const auto& entry) {
        Measurement* pMeasurement = entry.second;
        const auto* pToDistance = dynamic_cast<const PointToPTPMeasurement*>(pMeasurement);
        const bool bToLine = dynamic_cast<const PointToLineMeasurement*>(pMeasurement) != nullptr;
        // An entry of none of the three classes is skipped, and so is a null pointer, for which
        // every dynamic_cast gives null.
        if (!pToDistance && !bToLine && !dynamic_cast<const PointToPointMeasurement*>(pMeasurement))
            return true;
        // The order decides when an object passes several casts: plain ToothDistanceId is the last
        // choice, so that a more particular class keeps its own id and, for PointToPTPId, the
        // reference number that the loader expects.
        const uint32_t nId = pToDistance ? PointToPTPId : bToLine ? PointToLineId : ToothDistanceId;
        return SaveChunk(file, nId, [&](ChunkWriter& out) {
            out.Value(entry.first);
            if (pToDistance)
                out.Value(pToDistance->nReferenceId);
            TransferMeasurement(out, *pMeasurement, nId);
        });
    });
}

bool LoadChunkCUSTOM_PLANE(StudyChunk& chunk)
{
    uint32_t nKind = 0;
    chunk.Value(nKind);
    // The kind has to be read before this, as the constructor takes it. The empty name and the
    // default point only fill the other arguments until TransferPlane reads the real ones.
    const auto pPlane = Utils::MakeRef<CustomPlane>(&chunk.document, L"", Math::GeometryObjectPoint(), nKind);
    if (!TransferPlane(chunk, pPlane->data, chunk.nId))
        return false;
    // Appending keeps the order of the chunks, on which the plane indices in measurements depend.
    chunk.document.GetMeasurements().vCustomPlanes.push_back(pPlane);
    return true;
}

bool SaveCustomPlanes(QIODevice& file, const Geometry::Geometry& document)
{
    return std::ranges::all_of(document.GetMeasurements().vCustomPlanes, [&](CustomPlane* pPlane) {
        // Planes loaded in the old form are also written under PlaneId, with their reference
        // flags. The kind goes first, and must be four bytes wide as the loader reads it.
        return SaveChunk(file, PlaneId, [&](ChunkWriter& out) {
            out.Value(pPlane->GetKind());
            TransferPlane(out, pPlane->data, PlaneId);
        });
    });
}

bool LoadChunkGUIDELINE(StudyChunk& chunk)
{
    const auto pGuide = Utils::MakeRef<GuideLine>(&chunk.document);
    if (!TransferGuide(chunk, pGuide->data))
        return false;
    chunk.document.GetMeasurements().vGuideLines.push_back(pGuide);
    return true;
}

bool SaveGuideLines(QIODevice& file, const Geometry::Geometry& document)
{
    return std::ranges::all_of(document.GetMeasurements().vGuideLines, [&](GuideLine* pGuide) {
        return SaveChunk(file, GuideId, [&](ChunkWriter& out) { TransferGuide(out, pGuide->data); });
    });
}

// A program is its name and then steps up to the end of the chunk, without a count. Each step is
// an id, a length, a measurement of that length and the fields of TransferStep. One bad step
// discards the whole program, as it is collected in a local until the end.
bool LoadChunkMACROPROGRAM(StudyChunk& chunk)
{
    MacroProgram program;
    chunk.Text(program.name);
    while (chunk.HasMore()) {
        uint32_t nId = 0, nLength = 0;
        chunk.Value(nId, nLength);
        // The measurement gets a reader of its own, limited to nLength bytes. The outer chunk is
        // then already past them, so TransferStep starts at the right place even if the
        // measurement left some unread.
        ChunkReader nested(chunk.Take(nLength));
        if (!chunk.IsSound())
            return false;
        const KindOfChunk* pKind = FindKind(nId);
        if (!pKind || !pKind->bInMacros) {
            Utils::Log("Study::LoadChunkMACROPROGRAM unknown measurement type");
            return false;
        }
        MacroProgramStep& step = program.steps.emplace_back();
        step.measurement = pKind->create(&chunk.document);
        if (!TransferMeasurement(nested, *step.measurement, nId))
            return false;
        TransferStep(chunk, step);
    }
    if (chunk.IsSound())
        chunk.document.GetMeasurements().macros.programs.push_back(std::move(program));
    return chunk.IsSound();
}

bool SaveMacroPrograms(QIODevice& file, const Geometry::Geometry& document)
{
    return std::ranges::all_of(document.GetMeasurements().macros.programs, [&](const MacroProgram& program) {
        return SaveChunk(file, MacroId, [&](ChunkWriter& out) {
            out.Text(program.name);
            for (const MacroProgramStep& step : program.steps) {
                const KindOfChunk* pKind = step.measurement ? FindKind(*step.measurement) : nullptr;
                // Steps that the loader would refuse are left out, since a single one would make
                // it reject the whole program. A step without a measurement is left out as well.
                if (!pKind || !pKind->bInMacros)
                    continue;
                // Written to a buffer first, because the length has to stand before the bytes.
                ChunkWriter nested;
                TransferMeasurement(nested, *step.measurement, pKind->nId);
                out.Value(pKind->nId);
                out.Blob(nested.GetPayload());
                TransferStep(out, step);
            }
        });
    });
}

// Points go straight into the document's list behind those already there, so points read before a
// failure remain even though the result is false.
bool LoadChunkSYMETRY_POINTS(StudyChunk& chunk)
{
    while (chunk.HasMore()) {
        if (Math::GeometryObjectPoint point; TransferNumbers(chunk, point))
            GetSymmetryPoints(chunk.document, chunk.nId).push_back(point);
    }
    return chunk.IsSound();
}

bool WriteSymmetryChunks(QIODevice& file, const Geometry::Geometry& document)
{
    return std::ranges::all_of(std::array{AxisPointsId, UpperPointsId, LowerPointsId}, [&](uint32_t nId) {
        const auto& points = GetSymmetryPoints(document, nId);
        return SaveChunk(file, nId, [&](ChunkWriter& out) { out.Array(points, points.size()); });
    });
}

// No count is stored: the size of scores fixes the length, and changing it changes the format. The
// scores are overwritten in place, so a chunk that ends early leaves those already read.
bool LoadChunkPARINDEX(StudyChunk& chunk)
{
    for (int8_t& nScore : chunk.document.GetMeasurements().GetParIndex().scores)
        chunk.Value(nScore);
    return chunk.IsSound();
}

bool WriteParIndexChunk(QIODevice& file, const Geometry::Geometry& document)
{
    return SaveChunk(file, ParIndexId,
                     [&](ChunkWriter& out) { out.Value(document.GetMeasurements().GetParIndex().scores); });
}

bool LoadChunkREGIONNOTES(StudyChunk& chunk)
{
    uint8_t nRegion = 0;
    // The region is added only if its number could be read, but before its note is, so a note that
    // fails later leaves the region in the document.
    return chunk.Value(nRegion) &&
           TransferNote(chunk, chunk.document.GetMeasurements().AddRegion(nRegion).data, chunk.nId);
}

bool SaveRegionNotes(QIODevice& file, const Geometry::Geometry& document)
{
    return std::ranges::all_of(document.GetMeasurements().mRegions, [&](const auto& entry) {
        return SaveChunk(file, NoteId, [&](ChunkWriter& out) {
            // The key must be one byte wide, because the loader reads a uint8_t. Notes loaded in
            // older forms are written here in the newest one.
            out.Value(entry.first);
            TransferNote(out, entry.second->data, NoteId);
        });
    });
}

} // namespace Kiru::Measurements

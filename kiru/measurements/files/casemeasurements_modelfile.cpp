/*
 * Reads the measurement sections of a model file into the case and writes those of the current
 * version. LoadKIRUSection gets one chunk at a time and picks the reader by version and tag; a tag
 * that it has no reader for counts as read, so it doesn't stop the load. Most sections are rows of
 * records of a fixed size, which ReadRecords cuts up and checks one by one, so records before a
 * bad one stay in the case. The old mesh chunk has to come before the regions, which name faces by
 * their place in it, and FinishKIRULoad has to come last.
 */
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/files/meshsection.h"
#include "kiru/geometry/files/modelfile.h"
#include "kiru/geometry/files/sectionerror.h"
#include "kiru/geometry/files/storedpoints.h"
#include "kiru/measurements/casemeasurements.h"
#include "kiru/measurements/kinds/anglemeasurement.h"
#include "kiru/measurements/kinds/linemeasurements.h"
#include "kiru/measurements/kinds/overlapmeasurements.h"
#include "kiru/measurements/kinds/planemeasurements.h"

#include <algorithm>

namespace Kiru::Measurements
{

namespace
{

using Geometry::CheckSection;
using Geometry::TransferObjectPoint;
using Geometry::TransferTurnedPoint;
using Payload = std::span<const char>;
using Utils::ChunkReader;
using Utils::ChunkWriter;

enum SectionTag : uint32_t {
    // These three are what SaveKIRUSection writes. The load of the current version takes only the
    // first two.
    StandardTag = 92101,
    ContactsTag = 92103,
    HeightsTag = 92105,
    // Of the versions 3 and 4.
    OldMeshTag = 256,
    OldStandardTag = 2101,
    OldContactsTag = 2103,
    OldHeightsTag = 2110,
    SymetryTag = 2200,
    PointToPointTag = 2410,
    PointToPlaneTag = 2411,
    AngleTag = 2412,
    OverbiteTag = 2413,
    OverjetTag = 2414,
    GuidesTag = 3101,
    ParIndexTag = 4001,
    RegionsTag = 5200,
};

// The bytes that a name takes up in a record, however short it is.
constexpr size_t NameSize = 32;

/// Each record has a reader of its own, by whose count of reads the log names a field.
bool ReadRecords(Payload payload, size_t nSize, const char* section,
                 const std::function<void(ChunkReader&)>& read)
{
    // The last slice is cut to what is left, so a payload of an odd length ends in a short record
    // and isn't read past its end: 70 bytes in records of 31 give slices of 31, 31 and 8.
    for (size_t nAt = 0; nAt < payload.size(); nAt += nSize) {
        ChunkReader in(payload.subspan(nAt, std::min(nSize, payload.size() - nAt)));
        read(in);
        if (!CheckSection(in, section))
            return false;
    }
    return true;
}

/// A standard measurement as the file holds it. A missing tooth is one that is complete and not visible.
struct StandardRecord {
    bool bVisible = false;
    std::array<MeasuredPoint, 2> points;

    StandardRecord() = default;
    explicit StandardRecord(const Measurement& measurement)
    {
        const MeasurementData& data = measurement.data;
        if (data.disabled) {
            // Both points set with bVisible still false is the mark of a missing tooth.
            points[0].picked = points[1].picked = true;
            return;
        }
        // There is room for two points only, so a measurement with more must not get here;
        // WriteStandard sees to that.
        std::ranges::copy(data.points, points.begin());
        // A complete measurement is written as visible even when it is hidden, or it would be read
        // back as a missing tooth.
        bVisible = data.visible || measurement.AreAllPointsSet();
    }

    void CopyTo(MeasurementData& data) const
    {
        // Takes the mark apart again: set, set and not visible gives a disabled measurement, whose
        // points are cleared. With one point set and not visible it is just a hidden, unfinished
        // one.
        data.disabled = points[0].picked && points[1].picked && !bVisible;
        data.visible = bVisible || data.disabled;
        for (size_t i = 0; i < data.points.size(); ++i)
            data.points[i] = data.disabled ? MeasuredPoint() : points[i];
    }

    // Serves reading and writing alike, so the two can't differ in their order of fields.
    template <typename Stream>
    void Transfer(Stream& stream)
    {
        stream.template As<uint8_t>(bVisible);
        for (MeasuredPoint& measured : points)
            TransferObjectPoint(stream, measured.point, measured.picked);
    }
};

// The records carry no ids. The first belongs to the id passed in and each further one to the
// next, so their order is all that ties them to the teeth.
bool LoadKIRUMeasurements(CaseMeasurements& measurements, uint32_t id, Payload payload)
{
    return ReadRecords(payload, 31, "Measurements", [&](ChunkReader& in) {
        StandardRecord record;
        record.Transfer(in);
        // Stops a section that is too long before it makes measurements past the last height.
        if (id >= FirstHeightId + ToothCount)
            in.Fail();
        if (!in.IsSound())
            return;
        // Erased only once the record is known to be sound. GetToothMeasurement then makes the
        // measurement anew, so nothing of a former one stays behind.
        measurements.mToothMeasurements.erase(id);
        record.CopyTo(measurements.GetToothMeasurement(id++)->data);
    });
}

void WriteStandard(const CaseMeasurements& measurements, uint32_t id, ChunkWriter& out)
{
    const auto found = measurements.mToothMeasurements.find(id);
    const Measurement* pMeasurement =
        found == measurements.mToothMeasurements.end() ? nullptr : found->second.get();
    // A measurement that isn't there, or is of a kind that doesn't fit the record, is written as
    // an empty one. Leaving it out would move all the ids after it.
    const bool bFits =
        measurements.FindDistance(id) || dynamic_cast<const PointToPTPMeasurement*>(pMeasurement);
    (bFits ? StandardRecord(*pMeasurement) : StandardRecord()).Transfer(out);
}

bool SaveKIRUMeasurements(const CaseMeasurements& measurements, uint32_t nTag, uint32_t nFirst, uint32_t nEnd,
                          QIODevice& file)
{
    ChunkWriter out;
    for (uint32_t id = nFirst; id < nEnd; ++id)
        WriteStandard(measurements, id, out);
    return out.WriteTo(file, nTag);
}

/// A chunk for each tooth, for the laboratory; the heights are made anew from the brackets.
bool SaveKIRUExportToothPoints(const CaseMeasurements& measurements, QIODevice& file)
{
    for (uint32_t id = FirstHeightId; id < FirstHeightId + ToothCount; ++id) {
        ChunkWriter out;
        // Each of these chunks holds a single record, so the id can't follow from its place and is
        // written in front.
        out.Value(id);
        WriteStandard(measurements, id, out);
        if (!out.WriteTo(file, HeightsTag))
            return false;
    }
    return true;
}

/// One that is always set.
MeasuredPoint ReadPoint(ChunkReader& in)
{
    MeasuredPoint measured{{}, true};
    uint8_t nJaw = 0, nPart = 0;
    TransferTurnedPoint(in, measured.point.ptPosition);
    in.Value(nJaw, nPart);
    measured.point.nObjectId = Geometry::GetCodeOfJawAndPart(nJaw, nPart);
    return measured;
}

Math::Plane ReadPlane(ChunkReader& in)
{
    Math::Point a, b, c;
    for (Math::Point* pPoint : {&a, &b, &c})
        TransferTurnedPoint(in, *pPoint);
    Math::Plane plane;
    plane.SetFromPoints(a, b, c);
    // Three places on one line give no plane. The default plane stands for that, and ReadOverlap
    // tests for it with IsPlane.
    return IsPlane(plane) ? plane : Math::Plane();
}

void ReadColour(ChunkReader& in, Geometry::Colour& colour)
{
    std::array<float, 3> channels{};
    in.Value(channels);
    // Cuts each channel to the range from 0 to 1: 1.7 becomes 1 and -0.2 becomes 0. A value that
    // isn't a number fails the comparison and becomes 0 as well.
    for (float& channel : channels)
        channel = channel >= 0 ? std::min(channel, 1.0f) : 0;
    colour = {channels[0], channels[1], channels[2], 1};
}

/// The free measurements of the old versions differ in what lies between their heads and a last word.
template <typename Kind, typename... Arguments>
bool LoadFree(CaseMeasurements& measurements, Payload payload, size_t nSize, const char* section,
              void (*readPoints)(ChunkReader&, Kind&), Arguments... arguments)
{
    // The name, colour and flag take 32, 12 and 1 bytes and the last word 4, which makes 49. A
    // record of 77 bytes thus leaves 28 for two points of 14 each.
    return ReadRecords(payload, nSize, section, [&](ChunkReader& in) {
        const auto pNew = Utils::MakeRef<Kind>(&measurements.GetDocument(), arguments...);
        in.FixedText8(pNew->data.name, NameSize);
        ReadColour(in, pNew->data.colour);
        in.As<uint8_t>(pNew->data.visible);
        readPoints(in, *pNew);
        // The measurement joins the case only when the end of its record was there too; one cut
        // short goes away with its reference.
        if (in.Skip(4))
            measurements.vMeasurements.emplace_back(pNew.get());
    });
}

template <typename Kind>
void ReadAllPoints(ChunkReader& in, Kind& measurement)
{
    for (MeasuredPoint& measured : measurement.data.points)
        measured = ReadPoint(in);
}

void ReadPointAndPlane(ChunkReader& in, PointToPlaneMeasurement& measurement)
{
    ReadAllPoints(in, measurement);
    measurement.plane.worldPlane = ReadPlane(in);
}

/// They were distances from a plane then.
template <typename Kind>
void ReadOverlap(ChunkReader& in, Kind& measurement)
{
    // The foot of the edge on the plane takes the first two places and the edge the third, which
    // turns the distance from a plane into one between points. An edge at (3, 4, 10) over the
    // plane z = 2 gives the foot (3, 4, 2), 8 away. Without a plane the foot stays at the edge.
    const MeasuredPoint edge = ReadPoint(in);
    const Math::Plane plane = ReadPlane(in);
    MeasuredPoint foot = edge;
    if (IsPlane(plane))
        foot.point.ptPosition = GetFootOnPlane(edge.point.ptPosition, plane);
    measurement.data.points = {foot, foot, edge};
}

bool LoadKIRUGuides(CaseMeasurements& measurements, Payload payload)
{
    return ReadRecords(payload, 61, "Guides", [&](ChunkReader& in) {
        const auto pGuide = Utils::MakeRef<GuideLine>(&measurements.GetDocument());
        ReadAllPoints(in, *pGuide);
        in.As<uint8_t>(pGuide->data.visible);
        // The name ends the record, so reading it tells that the whole guide was there.
        if (in.FixedText8(pGuide->data.name, NameSize))
            measurements.vGuideLines.push_back(pGuide);
    });
}

bool LoadKIRUSymetry(SymetryData& data, Payload payload)
{
    ChunkReader in(payload);
    // Keeps only the position and ties the point to no object. Axis points that aren't set are
    // left out, so there may be fewer than three; the points of the jaws are taken whatever their
    // flag says.
    const auto read = [&in](std::vector<Math::GeometryObjectPoint>& points, bool bOnlyWhenSet) {
        MeasuredPoint measured;
        if (TransferObjectPoint(in, measured.point, measured.picked) && (measured.picked || !bOnlyWhenSet))
            points.push_back({measured.point.ptPosition, 0, 0});
    };
    for (int i = 0; i < 3; ++i)
        read(data.axisPoints, true);
    for (auto* pPoints : {&data.upperPoints, &data.lowerPoints}) {
        uint32_t nCount = 0;
        in.Count(nCount, Geometry::StoredObjectPointSize);
        // Also stops when the reader fails, so a count that is too high doesn't run on past the
        // data.
        for (uint32_t i = 0; i < nCount && in.IsSound(); ++i)
            read(*pPoints, false);
    }
    return CheckSection(in, "Symetry");
}

bool LoadKIRUPARIndex(PARIndexAnalyse::Scores& scores, Payload payload)
{
    ChunkReader in(payload);
    // Read into a buffer first, so that a section that fails its check leaves the scores as they
    // were.
    std::array<int8_t, 16> bytes{};
    for (int8_t& byte : bytes)
        in.Value(byte);
    if (!CheckSection(in, "PARIndex"))
        return false;
    // Twelve components in their order, then a flag of the fourth. The sixth and the eighth share a byte.
    const auto nShared = static_cast<uint8_t>(bytes[10]);
    // From 64 on, the byte holds both scores: the sixth is 1 and the eighth is the rest, so 66
    // gives 1 and 2. Below that it is the sixth alone, and the eighth becomes -1.
    const bool bBoth = nShared >= 64;
    const bool bFourth = bytes[8] >= 0;
    // The right side is complete before it is assigned, so without a fourth score its old value
    // and its old flag are carried over. The first five bytes aren't used.
    scores = {bytes[5],
              bytes[6],
              bytes[7],
              bFourth ? bytes[8] : scores[3],
              bytes[9],
              bBoth ? int8_t{1} : bytes[10],
              bytes[11],
              static_cast<int8_t>(bBoth ? nShared - 64 : -1),
              bytes[12],
              bytes[13],
              bytes[14],
              bytes[15],
              bFourth ? int8_t{0} : scores[12]};
    return true;
}

/// Null for a reference that leads nowhere.
Geometry::Face* FindFace(Geometry::Geometry& document, std::span<const Geometry::MeshSectionPart> parts,
                         uint32_t code, uint32_t nPlaceInFile)
{
    // The parts are keyed by the code without its low eight bits, so 0x0301 looks for key 3.
    const auto part = std::ranges::find(parts, code >> 8, &Geometry::MeshSectionPart::nKey);
    Geometry::GeometryObject* pObject = document.GetGeometryObjectOfType(code);
    if (part == parts.end() || !pObject)
        return nullptr;
    // Needs the places in ascending order. Their index is also that of the face: with places 0, 2
    // and 5, place 5 is face 2, while 3 lands on the same entry, differs from it and leads
    // nowhere.
    const auto place = std::ranges::lower_bound(part->placesInFile, nPlaceInFile);
    const auto nFace = static_cast<size_t>(place - part->placesInFile.begin());
    if (place == part->placesInFile.end() || *place != nPlaceInFile || nFace >= pObject->vecFaces.size())
        return nullptr;
    // Points into the object's vector, so it holds only until faces are added or removed.
    return &pObject->vecFaces[nFace];
}

} // namespace

// The payload is a row of regions of different lengths, each with a head and then its faces. A
// region that fails its check ends the load, and those before it stay.
bool CaseMeasurements::LoadKIRURegions(Payload payload)
{
    constexpr size_t TextSize = 511;
    // Four bytes for the place in the file and one each for jaw and part.
    constexpr size_t FaceSize = 6;
    constexpr uint8_t NoRegion = 255;
    std::vector<Geometry::MeshSectionPart> parts;
    // Without a mesh chunk the list of parts stays empty, FindFace then finds nothing, and the
    // regions come in with their colour and text but no faces.
    if (!meshSection_.empty() && !payload.empty())
        Geometry::ReadMeshSection(meshSection_, Geometry::MeshSectionLayout::VerticesFirst, parts);
    while (!payload.empty()) {
        ChunkReader in(payload);
        Geometry::Colour colour;
        std::wstring text;
        uint32_t nFaces = 0;
        ReadColour(in, colour);
        in.FixedText8(text, TextSize);
        in.Count(nFaces, FaceSize);
        if (!CheckSection(in, "Regions"))
            return false;
        uint8_t nRegion = 0;
        // Takes the lowest free number, so regions that are there already keep theirs. With 0 to
        // 254 all in use it stops at 255, which means none.
        while (nRegion < NoRegion && GetRegion(nRegion))
            ++nRegion;
        if (nRegion != NoRegion) {
            Notes::RegionNoteData& note = AddRegion(nRegion).data;
            note.colour = colour;
            note.text = text;
        }
        // Read even when no number was free, as the next region begins only after these faces.
        for (uint32_t i = 0; i < nFaces; ++i) {
            uint32_t nPlace = 0;
            uint8_t nJaw = 0, nPart = 0;
            in.Value(nPlace, nJaw, nPart);
            Geometry::Face* pFace =
                FindFace(document_, parts, Geometry::GetCodeOfJawAndPart(nJaw, nPart), nPlace);
            if (pFace && nRegion != NoRegion) {
                pFace->nFlags |= Geometry::FaceInRegion;
                pFace->nRegion = nRegion;
            }
        }
        payload = payload.last(in.GetRemaining());
    }
    return true;
}

bool CaseMeasurements::LoadKIRUSection(uint8_t nVersion, const Utils::Chunk& chunk)
{
    const Payload payload = chunk.payload;
    if (nVersion == Geometry::CurrentModelFileVersion) {
        // Other tags, the exported heights among them, are passed over as read.
        return (chunk.nTag != StandardTag && chunk.nTag != ContactsTag) ||
               LoadKIRUMeasurements(*this, chunk.nTag == StandardTag ? 0 : FirstContactId, payload);
    }
    switch (chunk.nTag) {
    case OldMeshTag:
        // Kept for the regions, which come later. The bytes of the chunk have to stay in place
        // until FinishKIRULoad lets go of them.
        meshSection_ = payload;
        return true;
    case OldStandardTag:
        return LoadKIRUMeasurements(*this, 0, payload);
    case OldContactsTag:
        return LoadKIRUMeasurements(*this, FirstContactId, payload);
    case OldHeightsTag:
        return LoadKIRUMeasurements(*this, FirstHeightId, payload);
    case SymetryTag:
        return LoadKIRUSymetry(symetry.data, payload);
    case PointToPointTag:
        return LoadFree(*this, payload, 77, "PointToPointMeasurements",
                        ReadAllPoints<PointToPointMeasurement>, FreeProjection);
    case PointToPlaneTag:
        return LoadFree(*this, payload, 99, "PointToPlaneMeasurements", ReadPointAndPlane);
    case AngleTag:
        return LoadFree(*this, payload, 91, "AngleMeasurements", ReadAllPoints<AngleMeasurement>);
    case OverbiteTag:
        return LoadFree(*this, payload, 99, "Overbite", ReadOverlap<OverbiteMeasurement>);
    case OverjetTag:
        return LoadFree(*this, payload, 99, "Overjet", ReadOverlap<OverjetMeasurement>);
    case GuidesTag:
        return LoadKIRUGuides(*this, payload);
    case ParIndexTag:
        return LoadKIRUPARIndex(GetParIndex().scores, payload);
    case RegionsTag:
        return LoadKIRURegions(payload);
    default:
        return true;
    }
}

void CaseMeasurements::FinishKIRULoad()
{
    meshSection_ = {};
    // Old files name the jaws even after the teeth were cut out.
    for (uint32_t nTooth = 0; nTooth < ToothCount && document_.IsSegmentationFinished(); ++nTooth) {
        PointToPointMeasurement* pWidth = FindDistance(nTooth);
        Brackets::ToothBracket* pBracket = document_.GetBrackets().GetToothBracket(nTooth);
        if (!pBracket || !pWidth || !pWidth->AreBothPointsSet())
            continue;
        const uint32_t code = document_.GetToothTypeFromIndex(nTooth);
        pWidth->SetObjectIds(code, code, nullptr);
        // Starts the bracket's points over, so the two ends fill them from the first. This comes
        // after the change of ids, so the bracket gets points that name the tooth and not the jaw.
        pBracket->data.nextToothMeasurementPoint = 0;
        for (const MeasuredPoint& end : pWidth->data.points)
            pBracket->AddToothMeasurementPoint(end.point);
    }
    // The file may have been sent to the service.
    EndProduction();
    // Works on the measurements, so it has to wait until the sections are read and the ids are put
    // right.
    CalculateParIndexSegments(nullptr);
    CreateFrontWidthMeasurement();
}

bool CaseMeasurements::SaveKIRUSection(uint32_t nTag, QIODevice& file) const
{
    // The ranges meet at FirstContactId and FirstHeightId, where the readers start counting as
    // well. Moving these ids would give the records in saved files another meaning.
    switch (nTag) {
    case StandardTag:
        return SaveKIRUMeasurements(*this, nTag, 0, FirstContactId, file);
    case ContactsTag:
        return SaveKIRUMeasurements(*this, nTag, FirstContactId, FirstHeightId, file);
    case HeightsTag:
        return SaveKIRUExportToothPoints(*this, file);
    default:
        return true;
    }
}

} // namespace Kiru::Measurements

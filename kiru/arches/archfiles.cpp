/*
 * Loads and saves the arch forms, the design and the arch curves, as chunks of the study file and
 * as sections of the model file. The Transfer templates describe a layout once and run with a
 * reader or a writer, so loading and saving stay in step. The old sections of the model file have
 * readers only, which also convert their coordinates to the present frame. Loading the design
 * fills in just its curves, points and parameters; the teeth are laid along the curves by
 * CalculateArches, which FinishKIRULoad runs for the model file.
 */
#include "kiru/arches/archfiles.h"

#include "kiru/arches/casearches.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/files/sectionerror.h"

namespace Kiru::Arches
{

namespace
{

using Geometry::SaveChunk;
using Geometry::TransferNumbers;
using Points = std::vector<Math::Point>;

enum ChunkId : uint32_t {
    // These numbers stand in the files, so changing one would leave the chunks of existing files
    // unrecognised.
    MaxillaArchId = 0x630,
    MandibleArchId = 0x640,
    UpperDesignId = 0xd00,
    LowerDesignId = 0xd10,
    DesignPointsId = 0xd20,
    DesignParametersId = 0xd30,
    // The model file has these two as well.
    UpperCurveId = 0x2000,
    LowerCurveId = 0x2100,
};

/// Of the model file's versions 3 and 4.
enum OldTag : uint32_t {
    ArchesTag = 2301,
    UpperDesignTag = 5000,
    LowerDesignTag = 5001,
    DesignPointsTag = 5002,
    OffsetsTag = 5100,
};

// The order of the calls is the layout on disk, for both directions. When writing, Data is a const
// type, which is why it is a template parameter.
template <typename Stream, typename Data>
bool TransferArch(Stream& stream, Data& data)
{
    stream.Value(data.nShape);
    stream.Flag(data.bLocked);
    TransferNumbers(stream, data.fStartDistance, data.fEndDistance, data.scale, data.position, data.rotation);
    stream.Flag(data.bShowTeeth);
    TransferNumbers(stream, data.fMidlineShift);
    stream.Value(data.nLabelMode);
    return TransferNumbers(stream, data.gaps);
}

template <typename Stream, typename Record>
bool TransferRecord(Stream& stream, Record& record)
{
    // No count is stored: as many triples are read or written as the record has entries, with the
    // gap between the two strippings.
    for (auto& entry : record.entries)
        TransferNumbers(stream, entry.fStripping1, entry.fGap, entry.fStripping2);
    return stream.IsSound();
}

template <typename Stream, typename Data>
bool TransferCurve(Stream& stream, Data& data)
{
    stream.WhileBytesRemain();
    stream.List(data.vControlPoints, sizeof(Math::Point), [&](auto& p) { TransferNumbers(stream, p); });
    return TransferRecord(stream, data.parameters);
}

template <typename Stream, typename Parameters>
bool TransferDesignParameters(Stream& stream, Parameters& parameters)
{
    stream.WhileBytesRemain();
    return TransferRecord(stream, parameters.upper) && TransferRecord(stream, parameters.lower);
}

bool ReadArch(Utils::ChunkReader& in, Arch& arch)
{
    // Read into a local first, so that a failed read leaves the arch as it was.
    ArchData read;
    if (!TransferArch(in, read))
        return false;
    // The arch's present shape number goes into the copy, so the assignment below does not change
    // it and SetCurrentShape alone makes the switch. With shape 2 current and 5 in the file,
    // data.nShape is still 2 when SetCurrentShape(5) is called.
    const uint32_t nShape = std::exchange(read.nShape, arch.data.nShape);
    arch.data = read;
    arch.SetCurrentShape(nShape);
    return true;
}

/// The old model files hold the design mirrored and turned.
Math::Point ReadDesignPoint(Utils::ChunkReader& in, bool bOld)
{
    Math::Point p;
    TransferNumbers(in, p);
    // An old point (3, 10, 1) becomes (-10, -3, 1).
    return bOld ? Math::Point(-p.y, -p.x, p.z) : p;
}

bool ReadDesignCurve(Utils::ChunkReader& in, Points& curve, bool bOld)
{
    // Appends until the bytes run out, so points already in the curve would stay in front of the
    // loaded ones.
    while (in.HasMore())
        curve.push_back(ReadDesignPoint(in, bOld));
    return in.IsSound();
}

bool ReadDesignPoints(Utils::ChunkReader& in, FiorelliArch& design, bool bOld)
{
    while (in.HasMore()) {
        uint8_t nSide = 0;
        in.Value(nSide);
        const Math::Point p = ReadDesignPoint(in, bOld);
        // A point of an unknown side has been read by now, which keeps the stream in its place,
        // and is then dropped.
        if (nSide < FiorelliArch::SideCount)
            design.toothPairs[nSide].push_back(p);
    }
    return in.IsSound();
}

bool LoadKIRUArches(Utils::ChunkReader& in, CaseArches& arches)
{
    for (const bool bUpper : {true, false}) {
        Arch& arch = arches.GetArch(bUpper);
        ArchData& data = arch.data;
        uint32_t nShape = 0;
        Math::Point shift, scale, turn;
        in.Value(nShape);
        TransferNumbers(in, shift, scale, turn, data.fStartDistance, data.fEndDistance, data.fMidlineShift);
        arch.SetCurrentShape(nShape);
        // The old frame is a quarter turn away from the present one, so x and y change places
        // here, and below a shift of (2, 5, 0) becomes (-5, 2, 0).
        data.scale = {scale.y, scale.x, scale.z};
        Math::Matrix placement;
        // The turn and the shift are put into a matrix, from which the rotation and position are
        // then taken. Of the old angles only the one about z enters.
        placement.RotateZ(turn.z);
        placement.Translate(-shift.y, shift.x, shift.z);
        float values[3];
        placement.GetEulerAngles(values);
        data.rotation = {values[0], values[1], values[2]};
        placement.GetTranslation(values);
        data.position = {values[0], values[1], values[2]};
    }
    return in.IsSound();
}

bool LoadKIRUArchesOffsets(Utils::ChunkReader& in, CaseArches& arches)
{
    for (uint32_t id = 0; id < 4 * TeethOfSide; ++id) {
        float gap = 0;
        TransferNumbers(in, gap);
        // The ids run through the four sides in one sequence, so the jaw has to be found anew for
        // each gap.
        arches.GetArch(UpperSides.Has(id)).SetGap(id, gap);
    }
    return in.IsSound();
}

bool WriteArchCurveChunk(QIODevice& file, uint32_t nId, const ArchCurve& curve)
{
    return SaveChunk(file, nId, [&](auto& out) { TransferCurve(out, curve.data); });
}

/// As the file would have it, so that any change shows.
std::string GetBytes(const ArchData& data)
{
    Utils::ChunkWriter out;
    TransferArch(out, data);
    return out.GetPayload();
}

} // namespace

bool LoadChunkMAXILLAARCH(Geometry::StudyChunk& chunk)
{
    return ReadArch(chunk, chunk.document.GetArches().archMaxilla);
}

bool LoadChunkMANDIBLEARCH(Geometry::StudyChunk& chunk)
{
    return ReadArch(chunk, chunk.document.GetArches().archMandible);
}

bool LoadChunkFIORELLIARCH_CURVE(Geometry::StudyChunk& chunk)
{
    FiorelliArch& design = chunk.document.GetArches().fiorelliArch;
    // Any id but UpperDesignId means the lower curve, so this must be called for the two design
    // curves only.
    return ReadDesignCurve(chunk, chunk.nId == UpperDesignId ? design.vUpperCurve : design.vLowerCurve,
                           false);
}

bool LoadChunkFIORELLIARCH_POINTS(Geometry::StudyChunk& chunk)
{
    return ReadDesignPoints(chunk, chunk.document.GetArches().fiorelliArch, false);
}

bool LoadChunkFIORELLIARCH_TOOTH_PARAMETERS(Geometry::StudyChunk& chunk)
{
    return TransferDesignParameters(chunk, chunk.document.GetArches().fiorelliArch.parameters);
}

bool LoadArchCurve(Geometry::StudyChunk& chunk)
{
    return TransferCurve(chunk, chunk.document.GetArches().GetArchCurve(chunk.nId == UpperCurveId).data);
}

bool WriteArchChunks(QIODevice& file, const Geometry::Geometry& document)
{
    const CaseArches& arches = document.GetArches();
    const FiorelliArch& design = arches.fiorelliArch;
    const auto saveCurve = [&](ChunkId id, const Points& curve) {
        // ReadDesignCurve takes points until the chunk ends, so it needs no count in front of
        // them.
        return SaveChunk(file, id, [&](auto& out) { out.Array(curve, curve.size()); });
    };
    const auto writePoints = [&](Utils::ChunkWriter& out) {
        // The type of nSide matters: ReadDesignPoints expects a single byte before each point.
        for (uint8_t nSide = 0; nSide < FiorelliArch::SideCount; ++nSide) {
            for (const Math::Point& p : design.toothPairs[nSide])
                out.Value(nSide, p);
        }
    };
    return Utils::WriteChunk(file, MaxillaArchId, GetBytes(arches.archMaxilla.data)) &&
           Utils::WriteChunk(file, MandibleArchId, GetBytes(arches.archMandible.data)) &&
           saveCurve(UpperDesignId, design.vUpperCurve) && saveCurve(LowerDesignId, design.vLowerCurve) &&
           SaveChunk(file, DesignPointsId, writePoints) &&
           SaveChunk(file, DesignParametersId,
                     [&](auto& out) { TransferDesignParameters(out, design.parameters); });
}

bool WriteArchCurveChunks(QIODevice& file, const Geometry::Geometry& document)
{
    return WriteArchCurveChunk(file, LowerCurveId, document.GetArches().lowerCurve) &&
           WriteArchCurveChunk(file, UpperCurveId, document.GetArches().upperCurve);
}

bool CaseArches::LoadKIRUSection(uint8_t nVersion, const Utils::Chunk& chunk)
{
    Utils::ChunkReader in(chunk.payload);
    const auto check = [&](const char* name, bool bRead) {
        return bRead || Geometry::FailSection(name, in.GetReadNumber());
    };
    // Comes before the test of the version, since the curves have the same chunks in every
    // version.
    if (chunk.nTag == UpperCurveId || chunk.nTag == LowerCurveId)
        return Geometry::LoadSharedChunk(document_, chunk, "ArchCurve", LoadArchCurve);
    // True means that nothing failed, not that the section was used; the same holds for unknown
    // tags below.
    if (nVersion != 3 && nVersion != 4)
        return true;
    switch (chunk.nTag) {
    case ArchesTag:
        return check("Arches", LoadKIRUArches(in, *this));
    case OffsetsTag:
        return check("ArchesOffsets", LoadKIRUArchesOffsets(in, *this));
    case UpperDesignTag:
        return check("FiorelliArchUpper", ReadDesignCurve(in, fiorelliArch.vUpperCurve, true));
    case LowerDesignTag:
        return check("FiorelliArchLower", ReadDesignCurve(in, fiorelliArch.vLowerCurve, true));
    case DesignPointsTag:
        return check("FiorelliArchPoints", ReadDesignPoints(in, fiorelliArch, true));
    default:
        return true;
    }
}

bool CaseArches::SaveKIRUSection(uint32_t nTag, QIODevice& file) const
{
    // A tag that is not one of the curves counts as a success with nothing written.
    return (nTag != UpperCurveId && nTag != LowerCurveId) ||
           WriteArchCurveChunk(file, nTag, nTag == UpperCurveId ? upperCurve : lowerCurve);
}

} // namespace Kiru::Arches

/*
 * Moves the model's own data between the document and the chunks of a case file: names, placement
 * and hinge, picture planes, jaw bases, checksum and a set of small state values. Most records
 * have one Transfer template that the loader and the saver both call, so the order of its lines is
 * the layout of the bytes. Where a record has grown, the loader passes the chunk's id or length so
 * that reading stops early, and the saver passes the newest id to write everything. The checksum
 * and the lengths before setup have separate code for each direction.
 */
#include "kiru/studies/chunks/modelchunks.h"

#include "kiru/geometry/cuts/caseholder.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/files/casearchive.h"
#include "kiru/geometry/scene/grid.h"
#include "kiru/geometry/scene/pictureplanes.h"
#include "kiru/studies/records/form.h"

#include <algorithm>

namespace Kiru::Studies
{

using Geometry::SaveChunk;
using Geometry::StudyChunk;
using Geometry::TransferNumbers;

namespace
{

enum ChunkId : uint32_t {
    FirstNextGeometryId = 0x1870,
    NextGeometryWithTextId = 0x1871,
    NextGeometryId = 0x1872,
    GeometryId = 0x303,
    PicturePlanesId = 0x4c0,
    ChecksumId = 0xb00,
    BeforeSetupLengthsId = 0x1b41,
};

// The record of the model has grown twice under one id.
constexpr size_t LengthWithCondyles = 156;
// The 24 bytes beyond the shorter length are the five numbers and the movement mode that
// TransferGeometry handles between its two length checks.
constexpr size_t LengthWithArticulator = 180;

// Id 0x1870 holds the name alone, 0x1871 adds the text and 0x1872 the setup flag.
template <typename Stream, typename Document>
bool TransferNames(Stream& stream, Document& document, uint32_t nId)
{
    stream.Text(document.sCaseName);
    if (nId >= NextGeometryWithTextId)
        stream.Text(document.sCaseText);
    return nId < NextGeometryId ? stream.IsSound() : TransferWideFlag(stream, document.bSetupModel);
}

// nLength is the size of the whole record and matters only for loading. A record of 156 bytes
// stops after the condyles, one of 180 after the movement mode. Any other length goes on to the
// X-ray fields, where the last number, ptFrontXRay.z, needs id 0x303 or above.
template <typename Stream, typename Parameters>
bool TransferGeometry(Stream& stream, Parameters& p, uint32_t nId, size_t nLength)
{
    Geometry::TransferPlacement(stream, p.documentMatrix);
    TransferNumbers(stream, p.fHingeAngle, p.ptFirstCondyle, p.ptSecondCondyle);
    if (nLength == LengthWithCondyles)
        return stream.IsSound();
    TransferNumbers(stream, p.fAngleAboutSecondCondyle, p.fAngleAboutFirstCondyle, p.fTiltOfFirstCondyle,
                    p.fTiltOfSecondCondyle, p.fShiftDistance);
    stream.Value(p.nMovementMode);
    if (nLength == LengthWithArticulator)
        return stream.IsSound();
    stream.Value(p.nXRayPicture);
    TransferNumbers(stream, p.ptXRay);
    stream.Value(p.nFrontXRayPicture);
    TransferNumbers(stream, p.ptFrontXRay.x, p.ptFrontXRay.y, p.fFrontXRayAngle);
    return nId < GeometryId ? stream.IsSound() : TransferNumbers(stream, p.ptFrontXRay.z);
}

template <typename Stream, typename Document>
bool TransferPicturePlanes(Stream& stream, Document& document)
{
    stream.WhileBytesRemain();
    for (auto& nPicture : document.parameters.nPlanePictures)
        stream.Value(nPicture);
    for (OpenGL::BigImageWithMatrix& plane : document.GetPicturePlanes().placed)
        Geometry::TransferMatrix(stream, plane.matrix);
    return stream.IsSound();
}

template <typename Stream, typename Holder>
bool TransferBasePlanes(Stream& stream, Holder& holder)
{
    // The upper jaw comes first in the record, then the lower.
    for (const bool bUpper : {true, false}) {
        auto& jaw = holder.GetJaw(bUpper);
        TransferNumbers(stream, jaw.fBaseHeight, jaw.fBackPosition);
    }
    auto& models = holder.GetModels();
    stream.Value(models.nFaces);
    return TransferNumbers(stream, models.ptMin, models.ptMax);
}

template <typename Stream, typename Document>
bool TransferState(Stream& stream, Document& document, uint32_t nId)
{
    auto& parameters = document.parameters;
    switch (nId) {
    case SegmentationStageId:
        return stream.Value(parameters.nSegmentationStage);
    case GridId: {
        // The grid object must exist before this id is loaded or saved.
        Geometry::Grid& grid = *document.pGrid;
        return stream.Flag(grid.bFirstPlane) && stream.Flag(grid.bSecondPlane) &&
               stream.Flag(grid.bThirdPlane) && TransferNumbers(stream, grid.fPosition, grid.fRotation);
    }
    case CaseTextId:
        return stream.Text(document.sTextField);
    case BarCodeId:
        return stream.Text(document.sBarCode);
    case IpaId:
        return stream.Value(document.nIpaValue);
    case SegmentationStepId:
        return stream.Value(parameters.nSegmentationMode) &&
               stream.template As<uint8_t>(parameters.bSegmentationFlag);
    case BracketsOnWireId:
        return stream.Flag(parameters.bCollisionCheckPending) && stream.Flag(parameters.bBracketFrame);
    case ConeSizeId:
        return stream.Value(document.nConeSize);
    case InsertParametersId:
        return stream.Value(document.GetArchive().insertValues);
    case CaseStringsId:
        // The six strings follow one another with no count of them, so their order here is part of
        // the format.
        for (auto* pBytes : {&document.sCaseString1, &document.sCaseString2, &document.sCaseString3,
                             &document.sCaseString4, &document.sCaseString5, &document.sCaseString6})
            stream.Blob(*pBytes);
        return stream.IsSound();
    default:
        // An id without a case above is an error, not something to pass over.
        return stream.Fail();
    }
}

} // namespace

bool IsNextGeometryId(uint32_t nId)
{
    return nId >= FirstNextGeometryId && nId <= NextGeometryId;
}

bool LoadChunkFC_NEXTGEOMETRY(StudyChunk& chunk)
{
    return TransferNames(chunk, chunk.document, chunk.nId);
}

bool LoadChunkGEOMETRY(StudyChunk& chunk)
{
    Geometry::GeometryParameters& parameters = chunk.document.parameters;
    // GetRemaining is taken before the first field is read, so it gives the full length of the
    // record.
    TransferGeometry(chunk, parameters, chunk.nId, chunk.GetRemaining());
    // Whatever number the file held, the mode ends up as one of these two.
    if (parameters.nMovementMode != Geometry::TurnAboutFirstCondyle)
        parameters.nMovementMode = Geometry::TurnAboutSecondCondyle;
    return chunk.IsSound();
}

bool LoadChunkGEOMETRY_PICTURES(StudyChunk& chunk)
{
    // The matrices are reset first, so that none set earlier survives where the chunk brings no
    // new one.
    for (OpenGL::BigImageWithMatrix& plane : chunk.document.GetPicturePlanes().placed)
        plane.matrix.SetIdentity();
    return TransferPicturePlanes(chunk, chunk.document);
}

bool LoadChunkCHECKSUM(StudyChunk& chunk)
{
    return chunk.Value(chunk.document.nModificationCounter, chunk.document.originalModelDigest);
}

bool LoadBeforeSetupLengths(StudyChunk& chunk)
{
    auto& lengths = chunk.document.GetArchive().beforeSetupLengths;
    // Ids from 0x1b41 on hold the whole array. Under a lower id, only a length that fits exactly
    // means the whole array; otherwise the first six entries are read and the others stay
    // untouched.
    const bool bAll = chunk.nId >= BeforeSetupLengthsId || chunk.GetRemaining() == sizeof lengths;
    return chunk.Bytes(lengths.data(), bAll ? sizeof lengths : 6 * sizeof lengths[0]);
}

bool LoadModelState(StudyChunk& chunk)
{
    return TransferState(chunk, chunk.document, chunk.nId);
}

bool SaveChunkFC_NEXTGEOMETRY(QIODevice& file, const Geometry::Geometry& document)
{
    return SaveChunk(file, NextGeometryId, [&](auto& out) { TransferNames(out, document, NextGeometryId); });
}

bool SaveChunkGEOMETRY(QIODevice& file, const Geometry::Geometry& document)
{
    // Length 0 matches neither early stop in TransferGeometry, so the full record is written.
    return SaveChunk(file, GeometryId,
                     [&](auto& out) { TransferGeometry(out, document.parameters, GeometryId, 0); });
}

bool SaveChunkGEOMETRY_PICTURES(QIODevice& file, const Geometry::Geometry& document)
{
    return SaveChunk(file, PicturePlanesId, [&](auto& out) { TransferPicturePlanes(out, document); });
}

bool SaveChunkCHECKSUM(QIODevice& file, const std::array<uint8_t, 16>& digest)
{
    // The zero stands where LoadChunkCHECKSUM reads the modification counter, so the counter's
    // current value does not go into the file.
    return SaveChunk(file, ChecksumId, [&](auto& out) { out.Value(uint32_t{0}, digest); });
}

bool LoadBasePlanes(StudyChunk& chunk)
{
    return TransferBasePlanes(chunk, chunk.document.GetHolder());
}

bool SaveBasePlanes(QIODevice& file, const Geometry::Geometry& document)
{
    const Geometry::CaseHolder& holder = document.GetHolder();
    // Without faces no chunk is written and the call still succeeds, so a saved case may have no
    // base planes.
    return holder.GetModels().nFaces == 0 ||
           SaveChunk(file, Geometry::BasePlanesId,
                     [&](Utils::ChunkWriter& out) { TransferBasePlanes(out, holder); });
}

bool SaveBeforeSetupLengths(QIODevice& file, const Geometry::Geometry& document)
{
    return SaveChunk(file, BeforeSetupLengthsId,
                     [&](auto& out) { out.Value(document.GetArchive().beforeSetupLengths); });
}

bool SaveModelState(QIODevice& file, const Geometry::Geometry& document,
                    std::initializer_list<ModelStateId> ids)
{
    // Chunks are written in the order of the ids; the first failure ends the run, and an empty
    // list succeeds.
    return std::all_of(ids.begin(), ids.end(), [&](uint32_t nId) {
        return SaveChunk(file, nId, [&](auto& out) { TransferState(out, document, nId); });
    });
}

} // namespace Kiru::Studies

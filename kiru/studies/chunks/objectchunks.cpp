/*
 * Loads and saves the mesh objects of a study file: the record with the mesh, and the chunks
 * behind it that add to an object found by its code. A record must come before the chunks that
 * name its object. LoadRecord reads the head at once but leaves the unpacking of the mesh to a
 * job, so loaders that run in between can't count on faces being there. For SaveObjects and
 * SavePreHolderObjects, PackedObject::Pack has to succeed first, as they only write bytes already
 * packed. The Transfer templates serve reader and writer alike, which keeps the order of fields
 * the same both ways.
 */
#include "kiru/studies/chunks/objectchunks.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/files/sharedchunks.h"
#include "kiru/geometry/mouse/selection.h"
#include "kiru/studies/chunks/originchunk.h"
#include "kiru/utils/compression.h"
#include "kiru/utils/log.h"

#include <algorithm>
#include <cstring>

namespace Kiru::Studies
{

using Geometry::GeometryObject;
using Geometry::SaveChunk;
using Geometry::StudyChunk;
using Geometry::TransferNumbers;
using Geometry::TransferPlacement;
using Utils::ChunkWriter;

namespace
{

// The numeric order matters, not just the values: ids from RecordId on have a region byte for each
// face, and ids from BeforeTreatmentId on have a second flag.
enum ChunkId : uint32_t {
    RecordId = 0x311,
    RecordWithSpecialPointsId = 0x312,
    PreHolderRecordId = 0x1650,
    SecondMatrixId = 0x340,
    TextureId = 0x360,
    SpecialPointsId = 0xe20,
    BeforeTreatmentId = 0xe31,
    PivotsId = 0x1860,
    AttachmentVectorsId = 0x2200,
};

constexpr size_t VertexSize = sizeof(Math::Point);
// Twelve bytes for the three vertex numbers, then the flags at offset 12 and the region at offset
// 13.
constexpr size_t FaceSize = 14;
// Counted behind the object's code. A chunk with fewer bytes left is accepted but not read.
constexpr size_t AttachmentVectorsSize = 180;
// One byte for the flag and twelve for each of the two points: 1 + 2 * 12 = 25. It has to change
// together with TransferPivots.
constexpr size_t PivotsSize = 25;

/// In what the records of the years differ.
struct RecordForm {
    bool bOldName = false;
    bool bRegions = true;
    // Swaps the two halves of the unpacked mesh. It doesn't change their sizes, so the expected
    // size is the same either way.
    bool bVerticesFirst = false;
    /// Faces with flags are smooth, and the lower jaw follows the articulator whatever the record says.
    bool bCurrent = false;

    // 14 bytes, or 13 where the region is left out. Both the expected size and the steps through
    // the faces depend on it.
    size_t GetFaceSize() const { return bRegions ? FaceSize : FaceSize - 1; }
};

using Buffer = std::vector<unsigned char>;

/// A zlib stream where it lies in the file.
struct StoredBlock {
    uint32_t nSize = 0;
    // A view and not a copy, so the bytes of the file have to stay in memory until the job that
    // unpacks them has run.
    std::span<const char> bytes;

    /// Fails unless it says that it has this size, and can have it.
    bool Read(Utils::ChunkReader& in, uint64_t nExpected)
    {
        // The expected size comes in 64 bits, so that counts too large for the format fail the
        // comparison instead of wrapping round: 400 million faces of 14 bytes make 5.6 billion,
        // which no 32-bit size can equal. The limit on expansion holds before Unpack allocates
        // anything, so a few damaged bytes can't ask for gigabytes. With no packed bytes only a
        // size of 0 passes.
        uint32_t nPacked = 0;
        in.Value(nSize, nPacked);
        bytes = in.Take(nPacked);
        return nSize == nExpected && nSize <= Geometry::MaximumExpansion * nPacked ? in.IsSound() : in.Fail();
    }

    bool Unpack(Buffer& data) const
    {
        data = Buffer(nSize);
        // Goes in as the room in the buffer and comes back as the length that was unpacked. A
        // stream that ends short is an error, as the rest of the buffer would pass for mesh data.
        // An empty block is accepted without a look at its bytes.
        uint32_t nUnpacked = nSize;
        if (nSize == 0 ||
            (Utils::Uncompress(data.data(), &nUnpacked, reinterpret_cast<const unsigned char*>(bytes.data()),
                               static_cast<uint32_t>(bytes.size())) &&
             nUnpacked == nSize))
            return true;
        Utils::Log("Study::LoadChunkGEOMETRYOBJECT uncompress error");
        return false;
    }
};

// Runs as a job after the record has been read, so it takes the counts and the form by value and
// reports damage through its result. Nothing is calculated from the mesh until all its numbers
// have been checked.
bool UnpackMesh(GeometryObject& object, const StoredBlock& block, uint32_t nFaces, uint32_t nVertices,
                RecordForm form)
{
    Buffer data;
    if (!block.Unpack(data) || !object.CreateFaces(nFaces) || !object.CreateVertices(nVertices))
        return false;
    const size_t nFaceSize = form.GetFaceSize();
    // With 2 faces of 14 bytes and 4 vertices, the faces begin at 0 and the vertices at 28. With
    // the vertices first, these begin at 0 and the faces at 4 * VertexSize.
    const unsigned char* pFace = data.data() + (form.bVerticesFirst ? VertexSize * nVertices : 0);
    const unsigned char* pVertex = data.data() + (form.bVerticesFirst ? 0 : nFaceSize * nFaces);
    bool bSound = true;
    for (Geometry::Face& face : object.vecFaces) {
        // Copied bytewise because records of 13 or 14 bytes don't keep the numbers aligned.
        std::memcpy(face.nVertices.data(), pFace, sizeof face.nVertices);
        face.nFlags = pFace[12];
        face.nRegion = form.bRegions ? pFace[13] : 0;
        face.nSmooth = form.bCurrent && face.nFlags != 0;
        // The largest corner stands for all three: with 4 vertices, a corner numbered 4 is already
        // out of range. The loop goes on and the damage is logged once at the end.
        bSound &= std::max({face.nVertices[0], face.nVertices[1], face.nVertices[2]}) < nVertices;
        pFace += nFaceSize;
    }
    for (Geometry::Vertex& vertex : object.vecVertices) {
        std::memcpy(&vertex.ptPosition, pVertex, VertexSize);
        bSound &= Geometry::IsWithinReach(vertex.ptPosition);
        pVertex += VertexSize;
    }
    if (!bSound) {
        Utils::Log("Study::LoadChunkGEOMETRYOBJECT the mesh of object %d is damaged", object.typeCode);
        return false;
    }
    // Only after the checks, since the normals are worked out from the vertices that the faces
    // name.
    object.CalculateNormals();
    object.CalculateBoundBox();
    return true;
}

/// All of a record that stands before its mesh.
template <typename Stream, typename Object, typename Matrix>
bool TransferHead(Stream& stream, Object& object, Matrix& matrix, RecordForm form = {})
{
    // The matrix is a parameter of its own because a saved record may carry another one than the
    // object's, as that of an object from before the holder does. The sequence of calls is the
    // layout in the file.
    auto& parameters = object.parameters;
    stream.Flag(parameters.visible);
    stream.Value(object.typeCode);
    Geometry::TransferColour(stream, parameters.colour);
    Geometry::TransferMeshName(stream, parameters.name, form.bOldName);
    TransferPlacement(stream, matrix);
    // Just the first centre of rotation has a place in the record. The second comes with
    // TransferPivots.
    TransferNumbers(stream, parameters.pivotPoints[0]);
    return stream.Value(parameters.groupId);
}

template <typename Stream, typename Object, typename Points>
bool TransferSpecialPoints(Stream& stream, Object& object, Points& points)
{
    // The points are passed apart from the object so that a reader can collect them in a list of
    // its own before they are added.
    stream.Flag(object.tube);
    TransferNumbers(stream, object.parameters.specialPointSize);
    return stream.List(points, sizeof(Math::Point), [&](auto& point) { TransferNumbers(stream, point); });
}

bool AppendSpecialPoints(StudyChunk& chunk, GeometryObject& object)
{
    // The points are added to those that the object has, so a record with points and a later chunk
    // for the same object add up. The flag and the size are overwritten by whichever comes last.
    std::vector<Math::Point> read;
    TransferSpecialPoints(chunk, object, read);
    auto& points = object.parameters.specialPoints;
    points.insert(points.end(), read.begin(), read.end());
    return chunk.IsSound();
}

template <typename Stream, typename Parameters>
bool TransferSecondMatrix(Stream& stream, Parameters& parameters)
{
    stream.Flag(parameters.manipulatorShown);
    TransferPlacement(stream, parameters.secondMatrix);
    return stream.Flag(parameters.locked);
}

template <typename Stream, typename Parameters>
bool TransferBeforeTreatment(Stream& stream, Parameters& parameters, uint32_t nId)
{
    // Ids below BeforeTreatmentId end after the first flag, and the second then keeps the value it
    // had. The writer passes BeforeTreatmentId itself and so stores both.
    return stream.Flag(parameters.firstStudyFlag) &&
           (nId < BeforeTreatmentId || stream.Flag(parameters.secondStudyFlag));
}

template <typename Stream, typename Object>
bool TransferAttachmentVectors(Stream& stream, Object& object)
{
    TransferNumbers(stream, object.anchorPoint);
    TransferPlacement(stream, object.parameters.localMatrix);
    TransferNumbers(stream, object.framePoints);
    return stream.Value(object.anchorVertex);
}

template <typename Stream, typename Parameters>
bool TransferPivots(Stream& stream, Parameters& parameters)
{
    stream.Flag(parameters.thirdStudyFlag);
    return TransferNumbers(stream, parameters.pivotPoints[0], parameters.pivotPoints[1]);
}

bool LoadRecord(StudyChunk& chunk, RecordForm form)
{
    Geometry::Geometry& document = chunk.document;
    // Both lists count towards the limit. The test comes before the object is added, so a refused
    // record leaves nothing behind in the document.
    if (document.vObjects.size() + document.vRefObjects.size() >= Geometry::MostObjects) {
        Utils::Log("Study::LoadChunkGEOMETRYOBJECT too many objects");
        return false;
    }
    const bool bMainList = chunk.nId != PreHolderRecordId;
    GeometryObject* pObject =
        bMainList ? document.AddGeometryObject(0, {}) : document.AddPreHolderObject(0, {});
    TransferHead(chunk, *pObject, pObject->parameters.matrix, form);
    uint32_t nFaces = 0, nVertices = 0;
    chunk.Value(nFaces, nVertices);
    StoredBlock block;
    // The result isn't looked at here: a size that doesn't fit makes the chunk unsound, and the
    // last line returns that.
    block.Read(chunk, uint64_t{nFaces} * form.GetFaceSize() + uint64_t{nVertices} * VertexSize);
    chunk.Flag(pObject->parameters.useMotionMatrix);
    if (chunk.nId == RecordWithSpecialPointsId)
        AppendSpecialPoints(chunk, *pObject);
    // Has to follow the reading of the flag, or the record would overwrite it. SaveRecord writes
    // the flag by the same rule.
    if (form.bCurrent && GeometryObject::IsLower(pObject->typeCode))
        pObject->parameters.useMotionMatrix = true;

    chunk.section.AddObject(*pObject, bMainList);
    // The object has no faces until its job has run, so the texture chunk compares its number of
    // records with this count instead.
    chunk.section.mapFaceCounts[pObject] = nFaces;
    // Everything is captured by value, as the job outlives this call. The object is captured as a
    // pointer and so has to stay in the document until then.
    chunk.UnpackLater(block.nSize, [=] { return UnpackMesh(*pObject, block, nFaces, nVertices, form); });
    return chunk.IsSound();
}

bool PackBlock(const void* pData, size_t nSize, PackedBlock& block)
{
    // Half of what 32 bits can say leaves room for what compression adds.
    if (nSize > UINT32_MAX / 2)
        return false;
    block.nSize = static_cast<uint32_t>(nSize);
    // Goes in as the room in the buffer and comes back as the length of the stream, which is why
    // only that many bytes are kept.
    uint32_t nPacked = block.nSize + Utils::GetCompressOverhead(block.nSize);
    Buffer packed = Buffer(nPacked);
    if (!Utils::Compress(packed.data(), &nPacked, static_cast<const unsigned char*>(pData), block.nSize))
        return false;
    block.bytes.assign(reinterpret_cast<const char*>(packed.data()), nPacked);
    return true;
}

// Packs in the current form alone: faces first, each with its region. 100 faces take the first
// 1400 bytes and the vertices follow. Whether a face is smooth isn't stored, as the loader derives
// it from the flags.
bool PackMesh(const GeometryObject& object, PackedBlock& block)
{
    const size_t nSize = FaceSize * object.vecFaces.size() + VertexSize * object.vecVertices.size();
    Buffer data = Buffer(nSize);
    unsigned char* pOut = data.data();
    for (const Geometry::Face& face : object.vecFaces) {
        std::memcpy(pOut, face.nVertices.data(), sizeof face.nVertices);
        pOut[12] = face.nFlags;
        pOut[13] = face.nRegion;
        pOut += FaceSize;
    }
    for (const Geometry::Vertex& vertex : object.vecVertices) {
        // Such a file would never open again.
        if (!Geometry::IsWithinReach(vertex.ptPosition))
            return false;
        std::memcpy(pOut, &vertex.ptPosition, VertexSize);
        pOut += VertexSize;
    }
    return PackBlock(data.data(), nSize, block);
}

void WriteBlock(ChunkWriter& out, const PackedBlock& block)
{
    // The unpacked size, then the packed length with the bytes, in the order in which
    // StoredBlock::Read takes them.
    out.Value(block.nSize);
    out.Blob(block.bytes);
}

bool SaveRecord(QIODevice& file, uint32_t nId, const PackedObject& packed, const Math::Matrix& matrix)
{
    return SaveChunk(file, nId, [&](ChunkWriter& out) {
        const GeometryObject& object = packed.object;
        TransferHead(out, object, matrix);
        out.Value(object.GetFaceCount(), object.GetVertexCount());
        WriteBlock(out, packed.mesh);
        // Stored as set for an object of the lower jaw, whatever its own flag says. The loader of
        // the current form does the same.
        out.Flag(object.parameters.useMotionMatrix || GeometryObject::IsLower(object.typeCode));
    });
}

/// One that begins with the object's code.
template <typename WriteRest>
bool SaveChunkOf(QIODevice& file, uint32_t nId, int code, WriteRest writeRest)
{
    return SaveChunk(file, nId, [&](ChunkWriter& out) {
        out.Value(code);
        writeRest(out);
    });
}

bool SaveSpecialPoints(QIODevice& file, const GeometryObject& object, int code)
{
    // Nothing to write counts as success, so that the chains of && in the callers go on. Points of
    // an object that isn't a tube are not stored.
    return !object.tube || SaveChunkOf(file, SpecialPointsId, code, [&](ChunkWriter& out) {
        TransferSpecialPoints(out, object, object.parameters.specialPoints);
    });
}

bool SaveSecondMatrix(QIODevice& file, const GeometryObject& object, int code)
{
    return SaveChunkOf(file, SecondMatrixId, code,
                       [&](ChunkWriter& out) { TransferSecondMatrix(out, object.parameters); });
}

bool SaveBeforeTreatment(QIODevice& file, const GeometryObject& object, int code)
{
    return SaveChunkOf(file, BeforeTreatmentId, code, [&](ChunkWriter& out) {
        TransferBeforeTreatment(out, object.parameters, BeforeTreatmentId);
    });
}

bool SaveTexture(QIODevice& file, const PackedObject& packed, int code)
{
    // PackTexture must have run before, as the count is taken from the object but the block and
    // the picture from what was packed. An object without texture coordinates gets no chunk.
    return packed.object.vecTexCoords.empty() || SaveChunkOf(file, TextureId, code, [&](ChunkWriter& out) {
               out.Count(packed.object.vecTexCoords.size());
               WriteBlock(out, packed.texCoords);
               out.Blob(packed.texture);
           });
}

bool SaveObject(QIODevice& file, const PackedObject& packed)
{
    const GeometryObject& object = packed.object;
    const int code = object.typeCode;
    // The record goes first, because the chunks behind it name the object by its code and a reader
    // has to know it by then. The first write that fails ends the chain.
    return SaveRecord(file, RecordId, packed, object.parameters.matrix) &&
           SaveSecondMatrix(file, object, code) &&
           (!IsSavedAsAttachment(object) ||
            SaveChunkOf(file, AttachmentVectorsId, code,
                        [&](auto& out) { TransferAttachmentVectors(out, object); })) &&
           SaveSpecialPoints(file, object, code) && SaveBeforeTreatment(file, object, code) &&
           Geometry::SaveNamedMatrices(file, code, object.matrices) && SaveTexture(file, packed, code);
}

template <typename Stream, typename Parameters>
bool TransferObjectHead(Stream& stream, Parameters& parameters)
{
    Geometry::TransferMeshName(stream, parameters.name);
    stream.Value(parameters.groupId);
    stream.Flag(parameters.useMotionMatrix);
    return TransferPivots(stream, parameters);
}

template <typename Stream, typename Parameters>
bool TransferPickedPoints(Stream& stream, Parameters& parameters)
{
    // The three lists always stand in this order, empty ones included. Only positions are stored;
    // LoadPickedPoints fills in the object that a point belongs to.
    for (auto* pPoints : {&parameters.objectPoints, &parameters.secondPoints, &parameters.contourPoints})
        stream.List(*pPoints, sizeof(Math::Point),
                    [&](auto& point) { TransferNumbers(stream, point.ptPosition); });
    return stream.Flag(parameters.contourClosed);
}

bool SavePickedPoints(QIODevice& file, const GeometryObject& object, int code)
{
    const Geometry::GeometryObjectParameters& parameters = object.parameters;
    // A closed contour without any points is not worth a chunk, so the flag alone doesn't lead to
    // one.
    const bool bNone = parameters.objectPoints.empty() && parameters.secondPoints.empty() &&
                       parameters.contourPoints.empty();
    return bNone || SaveChunkOf(file, Geometry::PickedPointsId, code,
                                [&](ChunkWriter& out) { TransferPickedPoints(out, parameters); });
}

/// Those of a step, which the models have while it is shown, aren't among them.
bool SaveFaceMarks(QIODevice& file, const GeometryObject& object, int code)
{
    std::vector<std::array<uint8_t, 2>> marks;
    marks.reserve(object.vecFaces.size());
    // Other than what the mesh section of a model file gives them back.
    bool bMarked = false;
    for (const Geometry::Face& face : object.vecFaces) {
        // The selection bit is taken out here and put back below from the marks that the selection
        // names, so that a passing selection on the faces doesn't get into the file.
        const auto nFlags = static_cast<uint8_t>(face.nFlags & ~Geometry::FaceSelected);
        marks.push_back({nFlags, face.nRegion});
        // A smooth face with just FaceInVertexNormals and a flat one with no flags are the
        // ordinary cases, provided that the region is 0. One face that differs is enough to store
        // the marks of all.
        bMarked |= face.nRegion != 0 || nFlags != (face.nSmooth ? Geometry::FaceInVertexNormals : 0);
    }
    for (const uint32_t f : object.owner->GetSelection()->GetMarks(object, {})) {
        marks[f][0] |= Geometry::FaceSelected;
        bMarked = true;
    }
    if (!bMarked)
        return true;
    PackedBlock block;
    return PackBlock(marks.data(), marks.size() * sizeof marks.front(), block) &&
           SaveChunkOf(file, Geometry::FaceMarksId, code, [&](ChunkWriter& out) { WriteBlock(out, block); });
}

bool SaveBrushMarks(QIODevice& file, const GeometryObject& object, int code)
{
    // Stored as plain numbers behind their count, unlike the face marks, which have an entry for
    // every face whether it is marked or not.
    const std::vector<uint32_t> marked = object.owner->GetSelection()->GetMarks(object, Geometry::BrushMarks);
    return marked.empty() || SaveChunkOf(file, Geometry::BrushMarksId, code, [&](ChunkWriter& out) {
               out.Count(marked.size());
               out.Array(marked, marked.size());
           });
}

} // namespace

bool LoadChunkGEOMETRYOBJECT(StudyChunk& chunk)
{
    // The region byte depends on the id: 0x311, 0x312 and 0x1650 are read with 14 bytes for each
    // face, an id below 0x311 with 13.
    return LoadRecord(chunk, {.bRegions = chunk.nId >= RecordId, .bCurrent = true});
}

bool LoadChunkGEOMETRYOBJECT_OLD(StudyChunk& chunk)
{
    // Faces of 13 bytes, which all get region 0. As the form isn't the current one, they keep
    // their flags but don't become smooth, and the motion flag stays as the record has it.
    return LoadRecord(chunk, {.bOldName = true, .bRegions = false});
}

bool LoadChunkGEOMETRYOBJECT_QUENMAR(StudyChunk& chunk)
{
    return LoadRecord(chunk, {.bVerticesFirst = true});
}

bool LoadChunkGEOMETRYOBJECT_QUENMAR_SCALE(StudyChunk& chunk)
{
    chunk.WhileBytesRemain();
    GeometryObject* pObject = chunk.ReadObject();
    if (!pObject)
        return false;
    // The defaults are set before the transfer, so that a chunk that ends early leaves them in
    // place of values from before.
    pObject->SetSecondMatrix({});
    pObject->parameters.locked = false;
    TransferSecondMatrix(chunk, pObject->parameters);
    // After the transfer, so that a tooth shows its manipulator even where the chunk says
    // otherwise. For other objects the stored flag stands.
    pObject->parameters.manipulatorShown |= pObject->IsTooth();
    return chunk.IsSound();
}

bool LoadChunkGEOMETRYOBJECT_TEXTURES(StudyChunk& chunk)
{
    GeometryObject* pObject = chunk.ReadObject();
    uint32_t nRecords = 0;
    if (!pObject || !chunk.Value(nRecords))
        return false;
    // Either no coordinates at all or one record for each face: an object with 5000 faces takes 0
    // or 5000 records.
    if (nRecords != 0 && nRecords != chunk.section.mapFaceCounts[pObject]) {
        Utils::Log("Study::LoadChunkGEOMETRYOBJECT_TEXTURES not one record for each face");
        return false;
    }
    StoredBlock block;
    block.Read(chunk, uint64_t{nRecords} * sizeof(Geometry::FaceTexCoords));
    chunk.WhileBytesRemain();
    std::string picture;
    if (!chunk.Blob(picture))
        return false;
    // The first texture wins. A second one for the same object is passed over without failing the
    // load, and before it can replace the picture or queue another job.
    if (!chunk.section.texturedObjects.insert(pObject).second) {
        chunk.SkipEntry("the object has a texture already");
        return true;
    }

    pObject->SetEncodedTexture(picture);
    // The picture is handed over at once, while only the coordinates wait for the job. The job
    // keeps the block and the count by value.
    chunk.UnpackLater(block.nSize, [=] {
        Buffer data;
        if (!block.Unpack(data) || !pObject->CreateTextureCooridnates(nRecords))
            return false;
        Utils::ChunkReader in({reinterpret_cast<const char*>(data.data()), block.nSize});
        for (Geometry::FaceTexCoords& record : pObject->vecTexCoords)
            TransferNumbers(in, record.uv);
        return true;
    });
    return true;
}

bool LoadChunkGEOMETRYOBJECT_SPECIALPOINT(StudyChunk& chunk)
{
    GeometryObject* pObject = chunk.ReadObject();
    return pObject && AppendSpecialPoints(chunk, *pObject);
}

bool LoadChunkGEOMETRYOBJECT_BEFORETREATMENT(StudyChunk& chunk)
{
    GeometryObject* pObject = chunk.ReadObject();
    return pObject && TransferBeforeTreatment(chunk, pObject->parameters, chunk.nId);
}

bool LoadChunkGEOMETRYOBJECT_ATTACHMENTVECTORS(StudyChunk& chunk)
{
    GeometryObject* pObject = chunk.ReadObject();
    // An older, shorter form says too little: the attachment is placed anew.
    if (!pObject || chunk.GetRemaining() < AttachmentVectorsSize)
        return pObject != nullptr;
    pObject->placementLoaded = true;
    return TransferAttachmentVectors(chunk, *pObject);
}

bool LoadChunkFC_PIVOTPOINTS(StudyChunk& chunk)
{
    // Only its place in the list says which object a record is of.
    const std::vector<GeometryObject*>& objects = chunk.section.vObjects;
    // Three objects need exactly 75 bytes. Any other size means that the records can't be matched
    // to the objects, so none is read.
    if (chunk.GetRemaining() != PivotsSize * objects.size()) {
        Utils::Log("Study::LoadChunkFC_PIVOTPOINTS %zu bytes for %zu objects", chunk.GetRemaining(),
                   objects.size());
        // An assignment, not a comparison: it notes the difference for the section and returns
        // true, so loading goes on.
        return chunk.section.bObjectsDiffer = true;
    }
    for (GeometryObject* pObject : objects)
        TransferPivots(chunk, pObject->parameters);
    return chunk.IsSound();
}

bool LoadObjectHead(StudyChunk& chunk)
{
    GeometryObject* pObject = chunk.ReadObject();
    return pObject && TransferObjectHead(chunk, pObject->parameters);
}

bool LoadFaceMarks(StudyChunk& chunk)
{
    GeometryObject* pObject = chunk.ReadObject();
    StoredBlock block;
    Buffer marks;
    // Unlike the mesh of a record, the marks are unpacked at once, so the faces have to be there
    // already. The block must hold two bytes for each of them, and a mesh with another number of
    // faces is refused.
    if (!pObject || !block.Read(chunk, 2 * uint64_t{pObject->GetFaceCount()}) || !block.Unpack(marks))
        return false;
    const unsigned char* pMark = marks.data();
    for (Geometry::Face& face : pObject->vecFaces) {
        face.nFlags = *pMark++;
        face.nRegion = *pMark++;
    }
    // They say which faces the normals of a vertex belong to.
    pObject->CalculateNormals();
    return true;
}

bool LoadBrushMarks(StudyChunk& chunk)
{
    GeometryObject* pObject = chunk.ReadObject();
    uint32_t nMarked = 0;
    std::vector<uint32_t> marked;
    if (!pObject || !chunk.Count(nMarked, sizeof marked[0]) || !chunk.Array(marked, nMarked))
        return false;
    // The marks go to the selection as waiting ones; the object itself is not changed here.
    chunk.document.GetSelection()->SetWaitingMarks(*pObject, Geometry::BrushMarks, std::move(marked));
    return true;
}

bool LoadPickedPoints(StudyChunk& chunk)
{
    GeometryObject* pObject = chunk.ReadObject();
    if (!pObject || !TransferPickedPoints(chunk, pObject->parameters))
        return false;
    Geometry::GeometryObjectParameters& parameters = pObject->parameters;
    for (auto* pPoints : {&parameters.objectPoints, &parameters.secondPoints, &parameters.contourPoints}) {
        // Taken from the object found and not from the file, so that the points refer to the code
        // that the object has in this document.
        for (Math::GeometryObjectPoint& point : *pPoints)
            point.nObjectId = static_cast<uint32_t>(pObject->typeCode);
    }
    return true;
}

bool PackedObject::Pack()
{
    // The mesh comes first, and a failure there is logged here. PackTexture logs its own reason,
    // so nothing is said twice.
    if (PackMesh(object, mesh))
        return PackTexture();
    Utils::Log("Study::SaveGeometry compression error, object %d", object.typeCode);
    return false;
}

bool PackedObject::PackTexture()
{
    // Returns false, so that it can stand behind || and log just when the step before it has
    // failed.
    const auto fail = [this](const char* reason) {
        Utils::Log("Study::SaveGeometry %s, object %d", reason, object.typeCode);
        return false;
    };
    const auto& records = object.vecTexCoords;
    if (records.empty())
        return true;
    // A record for each face is what the loader asks for, so a texture that doesn't match the mesh
    // is refused while saving.
    if (records.size() != object.vecFaces.size() ||
        !PackBlock(records.data(), records.size() * sizeof records.front(), texCoords))
        return fail("texture coords compression error");
    return object.GetEncodedTexture(texture) || fail("internal image load error");
}

bool SaveObjects(QIODevice& file, std::span<const PackedObject> objects)
{
    return std::all_of(objects.begin(), objects.end(),
                       [&file](const PackedObject& packed) { return SaveObject(file, packed); });
}

bool SavePreHolderObjects(QIODevice& file, std::span<const PackedObject> objects)
{
    return std::all_of(objects.begin(), objects.end(), [&file](const PackedObject& packed) {
        const Geometry::GeometryObjectParameters& parameters = packed.object.parameters;
        // The record has room for one matrix, so the second matrix and the way are multiplied into
        // it. No chunk with a second matrix is written for these objects, which would otherwise be
        // moved twice.
        return SaveRecord(file, PreHolderRecordId, packed,
                          Product(Product(parameters.matrix, parameters.secondMatrix), packed.way)) &&
               SaveSpecialPoints(file, packed.object, packed.object.typeCode);
    });
}

bool SaveObjectDetails(QIODevice& file, const Geometry::SavedObject& saved, bool bWithFaces)
{
    const GeometryObject& object = *saved.pObject;
    // The code that the object has in the model file, which may differ from its typeCode. All
    // chunks here have to use it, or the reader would look for another object.
    const int code = saved.code;
    PackedObject packed(object);
    return SaveChunkOf(file, Geometry::ObjectHeadId, code,
                       [&](auto& out) { TransferObjectHead(out, object.parameters); }) &&
           SaveSecondMatrix(file, object, code) && SaveSpecialPoints(file, object, code) &&
           SaveBeforeTreatment(file, object, code) && SavePickedPoints(file, object, code) &&
           (!bWithFaces ||
            (SaveFaceMarks(file, object, code) && SaveBrushMarks(file, object, code) &&
             SaveModelOrigin(file, object, code) && packed.PackTexture() && SaveTexture(file, packed, code)));
}

bool WritePivotPointsChunk(QIODevice& file, Geometry::SavedObjects objects)
{
    // No codes are written, so the objects must come in the order that the reader has them in. One
    // more or fewer and LoadChunkFC_PIVOTPOINTS reads none of the records.
    return SaveChunk(file, PivotsId, [&](ChunkWriter& out) {
        for (const Geometry::SavedObject& object : objects)
            TransferPivots(out, object.pObject->parameters);
    });
}

} // namespace Kiru::Studies

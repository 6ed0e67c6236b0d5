#pragma once

#include "kiru/geometry/files/studychunk.h"

/// The record of a mesh object, and the chunks behind it that name the object by its code. Vertices are in
/// the frame of the model and faces clockwise, as they are in memory.
namespace Kiru::Studies
{

/// Of the main list, or of the objects from before the holder.
bool LoadChunkGEOMETRYOBJECT(Geometry::StudyChunk& chunk);
bool LoadChunkGEOMETRYOBJECT_OLD(Geometry::StudyChunk& chunk);
bool LoadChunkGEOMETRYOBJECT_QUENMAR(Geometry::StudyChunk& chunk);
/// The second matrix.
bool LoadChunkGEOMETRYOBJECT_QUENMAR_SCALE(Geometry::StudyChunk& chunk);
bool LoadChunkGEOMETRYOBJECT_TEXTURES(Geometry::StudyChunk& chunk);
bool LoadChunkGEOMETRYOBJECT_SPECIALPOINT(Geometry::StudyChunk& chunk);
bool LoadChunkGEOMETRYOBJECT_BEFORETREATMENT(Geometry::StudyChunk& chunk);
bool LoadChunkGEOMETRYOBJECT_ATTACHMENTVECTORS(Geometry::StudyChunk& chunk);
/// One record for each object, in the order of the file.
bool LoadChunkFC_PIVOTPOINTS(Geometry::StudyChunk& chunk);
/// Of an object whose mesh stands elsewhere: its name, its group and its centres of rotation.
bool LoadObjectHead(Geometry::StudyChunk& chunk);
/// The regions that its faces belong to.
bool LoadFaceMarks(Geometry::StudyChunk& chunk);
bool LoadBrushMarks(Geometry::StudyChunk& chunk);
/// Those that wait for their tool: of a form, of drains, of a contour.
bool LoadPickedPoints(Geometry::StudyChunk& chunk);

/// A zlib stream, and what it unpacks to.
struct PackedBlock {
    uint32_t nSize = 0;
    std::string bytes;
};

/// An object with its large parts as the file has them.
struct PackedObject {
    explicit PackedObject(const Geometry::GeometryObject& source, const Math::Matrix& moved = {})
        : object(source), way(moved)
    {
    }

    // On any thread. False, with the reason in the log.
    bool Pack();
    bool PackTexture();

    const Geometry::GeometryObject& object;
    /// How its mesh would have been moved since.
    const Math::Matrix way;
    PackedBlock mesh;
    PackedBlock texCoords;
    std::string texture;
};

bool SaveObjects(QIODevice& file, std::span<const PackedObject> objects);
/// All of the object that a model file doesn't say beside its mesh, for the code that it has there. What goes
/// with the faces is left out unless the file has just these.
bool SaveObjectDetails(QIODevice& file, const Geometry::SavedObject& object, bool bWithFaces);
bool SavePreHolderObjects(QIODevice& file, std::span<const PackedObject> objects);
bool WritePivotPointsChunk(QIODevice& file, Geometry::SavedObjects objects);

} // namespace Kiru::Studies

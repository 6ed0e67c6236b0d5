#pragma once

#include "kiru/geometry/files/studychunk.h"

/// The chunks about objects that both case formats have, with the same ids and the same payload.
namespace Kiru::Geometry
{

enum SharedChunkId : uint32_t {
    NamedMatricesId = 0x350,
    NamedPositionsId = 0x4d0,
    PhantomsId = 0x2400,
    AttachmentTypesId = 0x2501,
};

bool LoadChunkGEOMETRYOBJECT_NAMEDMATRICES(StudyChunk& chunk);
bool LoadChunkGEOMETRY_NAMEDMATRICES(StudyChunk& chunk);
bool LoadChunkGEOMETRYOBJECT_PHANTOMS(StudyChunk& chunk);
bool LoadChunkATTACHMENT_TYPES(StudyChunk& chunk);

bool SaveNamedMatrices(QIODevice& file, int code, const std::map<uint32_t, Math::Matrix>& matrices);
bool SaveNamedPositions(QIODevice& file, const Geometry& document);
bool SavePhantoms(QIODevice& file, SavedObjects objects);
bool SaveAttachmentTypes(QIODevice& file, SavedObjects objects);

/// Also one that was read as such and isn't glued to a tooth yet, or has none.
bool IsSavedAsAttachment(const GeometryObject& object);

} // namespace Kiru::Geometry

#pragma once

#include "kiru/geometry/files/studychunk.h"

#include <initializer_list>

/// The chunks about a case model itself.
namespace Kiru::Studies
{

/// Chunks of a value or a few, which are stored as they are.
enum ModelStateId : uint32_t {
    SegmentationStageId = 0x960,
    GridId = 0xa00,
    CaseTextId = 0xa10,
    BarCodeId = 0xe00,
    IpaId = 0xe10,
    SegmentationStepId = 0x1600,
    BracketsOnWireId = 0x1810,
    ConeSizeId = 0x1850,
    InsertParametersId = 0x1a00,
    CaseStringsId = 0x1b00,
};

/// The chunk begins the section of another case model.
bool IsNextGeometryId(uint32_t nId);
/// The names of the model that it has begun.
bool LoadChunkFC_NEXTGEOMETRY(Geometry::StudyChunk& chunk);
/// The document matrix, the articulator and the places of the X-rays.
bool LoadChunkGEOMETRY(Geometry::StudyChunk& chunk);
bool LoadChunkGEOMETRY_PICTURES(Geometry::StudyChunk& chunk);
bool LoadChunkCHECKSUM(Geometry::StudyChunk& chunk);
bool LoadBeforeSetupLengths(Geometry::StudyChunk& chunk);
bool LoadModelState(Geometry::StudyChunk& chunk);
/// Where the user has put the planes of the bases.
bool LoadBasePlanes(Geometry::StudyChunk& chunk);

bool SaveChunkFC_NEXTGEOMETRY(QIODevice& file, const Geometry::Geometry& document);
bool SaveChunkGEOMETRY(QIODevice& file, const Geometry::Geometry& document);
bool SaveChunkGEOMETRY_PICTURES(QIODevice& file, const Geometry::Geometry& document);
/// As of a model that nobody has changed.
bool SaveChunkCHECKSUM(QIODevice& file, const std::array<uint8_t, 16>& digest);
bool SaveBasePlanes(QIODevice& file, const Geometry::Geometry& document);
bool SaveBeforeSetupLengths(QIODevice& file, const Geometry::Geometry& document);
bool SaveModelState(QIODevice& file, const Geometry::Geometry& document,
                    std::initializer_list<ModelStateId> ids);

} // namespace Kiru::Studies

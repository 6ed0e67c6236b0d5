#pragma once

#include "kiru/geometry/files/studychunk.h"

/// The aligner plan in the case files; both formats have the same chunks.
namespace Kiru::Aligners
{

enum ChunkId : uint32_t {
    StageMatricesId = 0x2300,
    StageDistancesId = 0x2450,
    SetupDistancesId = 0x2500,
    LimitsId = 0x2600,
};

/// The names of the stages, and the matrices of each tooth.
bool LoadChunkGEOMETRYOBJECT_ALIGNERSMATRICES(Geometry::StudyChunk& chunk);
bool LoadChunkGEOMETRYOBJECT_ALIGNERS_DISTANCES(Geometry::StudyChunk& chunk);
bool LoadChunkGEOMETRYOBJECT_SETUP_DISTANCES(Geometry::StudyChunk& chunk);
bool LoadKIRUAlignersParameters(Geometry::StudyChunk& chunk);

bool SaveStageMatrices(QIODevice& file, const Geometry::Geometry& document, Geometry::SavedObjects objects);
bool SaveStageDistances(QIODevice& file, const Geometry::Geometry& document);
bool SaveSetupDistances(QIODevice& file, const Geometry::Geometry& document);
/// The patient's number and the places of the labels, and where the models are cut. Nothing is written for a
/// case that has none of it.
bool LoadAlignerModels(Geometry::StudyChunk& chunk);
bool SaveAlignerModels(QIODevice& file, const Geometry::Geometry& document);
bool SaveAlignersParameters(QIODevice& file, const Geometry::Geometry& document);

} // namespace Kiru::Aligners

#pragma once

#include "kiru/geometry/files/studychunk.h"
#include "kiru/images/casepictures.h"

/// The tracings in the study file: a head, then a chunk for each entry of its lists.
namespace Kiru::Cephalometry
{

/// With the pictures of the models that stand before this one in the file.
bool LoadChunkCEPHALOMETRY(Geometry::StudyChunk& chunk, Images::PictureList earlierPictures);
// These fail without a head before them.
bool LoadChunkCEFALOMETRYPOINT(Geometry::StudyChunk& chunk);
bool LoadChunkCEPHALOMETRY_LINE(Geometry::StudyChunk& chunk);
bool LoadChunkCEPHALOMETRY_ITEM(Geometry::StudyChunk& chunk);
bool LoadChunkCEPHALOMETRY_IMAGE(Geometry::StudyChunk& chunk);
bool LoadChunkCEPHALOMETRY_SOFT_TISUE(Geometry::StudyChunk& chunk);
bool LoadChunkCEPHALOMETRY_HELP_LINE(Geometry::StudyChunk& chunk);

bool LoadCephalometryDiagnosisField(Geometry::StudyChunk& chunk);

// The pictures must have their numbers.
bool SaveCephalometry(QIODevice& file, const Geometry::Geometry& document);
bool SaveCephalometryDiagnosisField(QIODevice& file, const Geometry::Geometry& document);

} // namespace Kiru::Cephalometry

#pragma once

#include "kiru/geometry/files/studychunk.h"
#include "kiru/images/casepictures.h"

/// The pictures in both case formats.
namespace Kiru::Images
{

// The model file; sections of other subjects are passed over.
bool LoadPictureSection(Geometry::Geometry& document, uint8_t nVersion, const Utils::Chunk& chunk);
bool SavePictureSection(QIODevice& file, const Geometry::Geometry& document, uint32_t nTag);

// The study file. Its pictures have the numbers of their chunks until the study numbers them anew.
bool LoadChunkINTERNALIMAGE(Geometry::StudyChunk& chunk);
bool LoadDSDAdditionalAttachments(Geometry::StudyChunk& chunk);
bool SaveGeometryImages(QIODevice& file, const Geometry::Geometry& document);
bool SaveDSDAdditionalAttachments(QIODevice& file, const Geometry::Geometry& document);
/// One record for each picture of the model: its date, its number and its kind.
bool LoadPictureFacts(Geometry::StudyChunk& chunk);
bool SavePictureFacts(QIODevice& file, const Geometry::Geometry& document);

/// The picture with this number or, when none has it, the one at this position. Null without either, and
/// when it could be any of several that have no number.
InternalImage* FindNumberedPicture(const PictureList& pictures, uint32_t nNumber);

} // namespace Kiru::Images

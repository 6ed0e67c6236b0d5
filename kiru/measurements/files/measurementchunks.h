#pragma once

#include "kiru/geometry/files/studychunk.h"

/// The chunks of the study file that hold what is measured on a case model.
namespace Kiru::Measurements
{

/// A free measurement of the kind that the chunk's id names, also in the old forms.
bool LoadChunkMEASUREMENT(Geometry::StudyChunk& chunk);
/// A standard measurement, in the place of the one that had its number.
bool LoadChunkTOOTH_MEASUREMENT(Geometry::StudyChunk& chunk);
bool LoadChunkCUSTOM_PLANE(Geometry::StudyChunk& chunk);
bool LoadChunkGUIDELINE(Geometry::StudyChunk& chunk);
bool LoadChunkMACROPROGRAM(Geometry::StudyChunk& chunk);
/// Any of the three lists.
bool LoadChunkSYMETRY_POINTS(Geometry::StudyChunk& chunk);
bool LoadChunkPARINDEX(Geometry::StudyChunk& chunk);
bool LoadChunkREGIONNOTES(Geometry::StudyChunk& chunk);

/// Before the measurements, which name planes by their places in the list.
bool SaveCustomPlanes(QIODevice& file, const Geometry::Geometry& document);
bool SaveMeasurements(QIODevice& file, const Geometry::Geometry& document);
bool SaveMacroPrograms(QIODevice& file, const Geometry::Geometry& document);
bool SaveToothMeasurements(QIODevice& file, const Geometry::Geometry& document);
bool WriteSymmetryChunks(QIODevice& file, const Geometry::Geometry& document);
bool WriteParIndexChunk(QIODevice& file, const Geometry::Geometry& document);
bool SaveGuideLines(QIODevice& file, const Geometry::Geometry& document);
bool SaveRegionNotes(QIODevice& file, const Geometry::Geometry& document);

} // namespace Kiru::Measurements

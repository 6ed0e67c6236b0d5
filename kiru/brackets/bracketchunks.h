#pragma once

#include "kiru/geometry/files/studychunk.h"

/// The brackets in the study file. The model file has the same chunks for what its own sections can't hold.
namespace Kiru::Brackets
{

enum ChunkId : uint32_t {
    BracketId = 0x1021,
    GlueCorrectionsId = 0x1800,
    MotionId = 0x1d60,
    OldAttachmentBracketsId = 0x2502,
    AttachmentBracketsId = 0x2510,
};

/// A slot that has a bracket keeps it. A first molar gets its motion too.
bool LoadChunkLAB_BRACKET(Geometry::StudyChunk& chunk);
/// The same in place of the record that the sections of a model file have given the slot.
bool LoadReplacingBracket(Geometry::StudyChunk& chunk);
bool LoadGlueCorrections(Geometry::StudyChunk& chunk);
/// Fails unless the bracket of a first molar has come before it.
bool LoadChunkMOTION(Geometry::StudyChunk& chunk);
bool LoadChunkAttachmentBrackets(Geometry::StudyChunk& chunk);
/// Once the meshes are there: a point on a face that its object doesn't have lies on the first one.
void CheckPickedFaces(Geometry::Geometry& document);

/// Each with its glue corrections, and with its motion where that has come from a chunk of its own.
bool SaveBrackets(QIODevice& file, const Geometry::Geometry& document);
/// For the model file: of the teeth that carry a bracket, not only points.
bool SaveSetBrackets(QIODevice& file, const Geometry::Geometry& document);
bool SaveAttachmentBrackets(QIODevice& file, const Geometry::Geometry& document,
                            Geometry::SavedObjects objects);

} // namespace Kiru::Brackets

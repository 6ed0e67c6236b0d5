#pragma once

#include "kiru/geometry/files/studychunk.h"
#include "kiru/layers/layercontainer.h"

/// The volume in the study file.
namespace Kiru::Layers
{

/// A volume while its chunks are read.
struct LoadedVolume {
    /// When the slices are unpacked.
    void Finish();

    LayerContainer container;
    /// The ends of the image window, then those of the volume window.
    std::array<uint16_t, 4> savedRanges{LayerContainer::NoWindow, LayerContainer::NoWindow,
                                        LayerContainer::NoWindow, LayerContainer::NoWindow};
};

bool LoadChunkDICOMBITMAP(Geometry::StudyChunk& chunk, LoadedVolume& loaded);
bool LoadChunkVOXELSIZE(Geometry::StudyChunk& chunk, LoadedVolume& loaded);
/// With one window or with two.
bool LoadChunkFILTERRANGE(Geometry::StudyChunk& chunk, LoadedVolume& loaded);
/// First name, last name or birth date.
bool LoadPatientText(Geometry::StudyChunk& chunk, LoadedVolume& loaded);
bool LoadChunkSCANDATA(Geometry::StudyChunk& chunk, LoadedVolume& loaded);
bool LoadChunkLAYER_CONTAINER_FILES(Geometry::StudyChunk& chunk, LoadedVolume& loaded);
bool LoadChunkLAYER_CONTAINER_PARAMETERS(Geometry::StudyChunk& chunk, LoadedVolume& loaded);
bool LoadChunkLAYER_CONTAINER_PARAMETERS_OLD(Geometry::StudyChunk& chunk, LoadedVolume& loaded);
bool LoadChunkLAYER_CONTAINER_PARAMETERS_MANDIBLE_OLD(Geometry::StudyChunk& chunk, LoadedVolume& loaded);

/// All its chunks, also when it is empty.
bool SaveLayerContainer(QIODevice& file, const LayerContainer& volume);

} // namespace Kiru::Layers

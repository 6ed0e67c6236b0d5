#pragma once

#include <memory>
#include <vector>

namespace Kiru::Layers
{
class LayerContainer;
}

namespace Kiru::Images
{

class InternalImage;

/// The mean and the maximum of the volume, seen from the side. Shown as the X-ray, they have the true size
/// and the place of the volume. None for a volume without voxels.
std::vector<std::shared_ptr<InternalImage>> MakeVolumePictures(const Layers::LayerContainer& volume);

/// Also after a model file, which keeps no flags.
bool IsGenerated(const InternalImage& picture);

} // namespace Kiru::Images

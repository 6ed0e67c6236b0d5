#pragma once

#include "kiru/layers/dicom/dicomfailure.h"
#include "kiru/layers/layercontainermodifier.h"

#include <cstdint>
#include <string>

namespace Kiru::Utils
{
class Progress;
}

namespace Kiru::Layers
{

/// Makes the volume of one DICOM file, or of those files of its folder that are of its series and size.
class LayerContainerDICOMLoader : public LayerContainerModifier
{
public:
    /// Replaces all that the container holds. A failure leaves it as it was.
    bool Execute(LayerContainer& container) override;

    std::wstring wsPath;
    bool bOneFile = false;
    Utils::Progress* pProgress = nullptr;

    /// Of the last Execute.
    struct Outcome {
        DicomFailure failure = DicomFailure::None;
        /// Empty when no single file is at fault.
        std::wstring wsFailedFile;
        uint32_t nFilesPassedOver = 0;
        /// The files don't say where their slices lie, so the volume may be mirrored.
        bool bOrderGuessed = false;
    };
    Outcome outcome;
};

} // namespace Kiru::Layers

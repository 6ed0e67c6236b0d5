#pragma once

#include <QString>

#include <vector>

namespace Kiru::Studies
{
class Study;
}

namespace Kiru::Images
{

class InternalImage;

class PictureListCreator
{
public:
    /// The pictures whose name holds the filter, model after model; each is told where it was found. The case
    /// of the letters counts only within the current model. A set-up model has copies of the pictures.
    static std::vector<InternalImage*> GetInternalImageList(const Studies::Study* pStudy,
                                                            bool bCurrentModelOnly, const QString& filter,
                                                            bool bIncludeSetupModel);
};

} // namespace Kiru::Images

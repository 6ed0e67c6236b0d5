/*
 * Walks the case models of a study in index order, keeps the pictures whose names pass the filter,
 * and writes into each kept one where it was found. The result is a list of plain pointers: the
 * models go on owning the pictures, so the list must not outlive them.
 */
#include "kiru/studies/picturelistcreator.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/images/casepictures.h"
#include "kiru/studies/study.h"
#include "kiru/utils/trace.h"

namespace Kiru::Images
{

PictureList PictureListCreator::GetInternalImageList(const Studies::Study* pStudy, bool bCurrentModelOnly,
                                                     const QString& filter, bool bIncludeSetupModel)
{
    const auto matches = [&](const InternalImage& picture) {
        if (filter.isEmpty())
            return true;
        const QString name = QString::fromStdWString(picture.strName);
        if (!bCurrentModelOnly)
            qCDebug(Utils::Trace) << name << " ( " << filter;
        return name.contains(filter, bCurrentModelOnly ? Qt::CaseSensitive : Qt::CaseInsensitive);
    };
    PictureList pictures;
    for (uint32_t nModel = 0; pStudy && nModel < pStudy->GetGeometryCount(); ++nModel) {
        const Geometry::Geometry& document = *pStudy->GetGeometry(nModel);
        // With bCurrentModelOnly the current model passes even if it is the set-up model, whatever
        // bIncludeSetupModel says.
        if (bCurrentModelOnly ? nModel != pStudy->GetCurrentGeometryIndex()
                              : document.bSetupModel && !bIncludeSetupModel)
            continue;
        const auto& own = document.GetPictures().vImages;
        for (uint32_t i = 0; i < own.size(); ++i) {
            if (!matches(*own[i]))
                continue;
            own[i]->nModelIndex = nModel;
            // The place in the model's own list, counted before the filter: if only the last of
            // three pictures matches, it gets 2, not 0.
            if (!bCurrentModelOnly)
                own[i]->nListIndex = i;
            pictures.push_back(own[i].get());
        }
    }
    return pictures;
}

} // namespace Kiru::Images

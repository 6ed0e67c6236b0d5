/*
 * Gathers the region notes of the chosen case models into one flat list of borrowed pointers, each
 * with its region and the index of its model.
 */
#include "kiru/studies/regionnotes.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/measurements/casemeasurements.h"
#include "kiru/studies/study.h"

namespace Kiru::Studies
{

std::vector<CollectedNote> CollectRegionNotes(const Study* pStudy, bool bCurrentModelOnly,
                                              bool bFirstModelOnly)
{
    std::vector<CollectedNote> notes;
    for (uint32_t nModel = 0; pStudy && nModel < pStudy->GetGeometryCount(); ++nModel) {
        // With both switches set, model 0 is taken even while model 2 is the current one.
        if (bFirstModelOnly ? nModel != 0 : bCurrentModelOnly && nModel != pStudy->GetCurrentGeometryIndex())
            continue;
        for (const auto& [nRegion, pNote] : pStudy->GetGeometry(nModel)->GetMeasurements().mRegions)
            notes.push_back({pNote, nRegion, nModel});
    }
    return notes;
}

} // namespace Kiru::Studies

#pragma once

#include <cstdint>
#include <vector>

namespace Kiru::Notes
{
class RegionNote;
}

namespace Kiru::Studies
{

class Study;

struct CollectedNote {
    /// It stays with its case model.
    Notes::RegionNote* pNote;
    uint8_t nRegion;
    uint32_t nModel;
};

/// Of the first case model, else of the current one, else of all, by model and region. None without a study.
std::vector<CollectedNote> CollectRegionNotes(const Study* pStudy, bool bCurrentModelOnly,
                                              bool bFirstModelOnly);

} // namespace Kiru::Studies

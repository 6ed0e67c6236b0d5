#pragma once

#include <optional>
#include <string>

namespace Kiru
{

/// A settings file that was no XML. What stands before the damage counts.
struct SettingsDamage {
    int nLine = 0;
    /// Under another name, since the next Save writes the file anew. Empty when that has failed.
    std::wstring keptAs;
};

/// What the last ApplicationSettings::Load has met.
const std::optional<SettingsDamage>& GetSettingsDamage();

} // namespace Kiru

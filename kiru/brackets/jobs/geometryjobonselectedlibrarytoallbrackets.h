#pragma once

#include "kiru/brackets/bracketdata.h"
#include "kiru/geometryjob/geometryjob.h"

#include <optional>

namespace Kiru::Geometry
{

/// Gives each tooth with its points the bracket that a library has for it; a tooth for which it has none
/// loses its own. Wisdom teeth get none.
class GeometryJobOnSelectedLibraryToAllBrackets : public GeometryJob
{
public:
    using GeometryJob::GeometryJob;

    /// Without bReplaceAll, a bracket that had a library stays where it is. Without a set the job is an undo
    /// step of its own.
    void SetParameters(uint32_t nLibrary, bool bUpper, bool bLower, bool bReplaceAll,
                       History::HistorySet* pSet);
    void DoThreadJob() override;

private:
    void Finish() override;
    std::optional<Brackets::BracketData> MakeBracket(uint32_t nSlot) const;

    uint32_t nLibrary_ = Brackets::NoLibrary;
    bool bUpper_ = false;
    bool bLower_ = false;
    bool bReplaceAll_ = false;
    History::HistorySet* pSet_ = nullptr;
    /// By slot.
    std::array<std::optional<Brackets::BracketData>, 32> results_;
};

} // namespace Kiru::Geometry

/*
 * Undo step that keeps one bracket's data as a whole, so that points, angles and flags come back
 * together.
 */
#pragma once

#include "kiru/brackets/toothbracket.h"
#include "kiru/history/commands/itemcommands.h"

namespace Kiru::History::Brackets
{

/// The whole record of a bracket.
class HistoryCommandBracketSettings
    : public StateCommand<&Kiru::Brackets::Bracket::data, std::shared_ptr<Kiru::Brackets::ToothBracket>>
{
public:
    /// Before the change.
    HistoryCommandBracketSettings(HistorySet* pOwner,
                                  const std::shared_ptr<Kiru::Brackets::ToothBracket>& pBracket)
        : StateCommand(pOwner, pBracket->pOwner, pBracket)
    {
    }

    // On the wire, recalculates the collisions before the base class ends the update.
    void EndUpdate() override;
};

} // namespace Kiru::History::Brackets

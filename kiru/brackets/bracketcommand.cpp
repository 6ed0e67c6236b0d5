#include "kiru/brackets/bracketcommand.h"

#include "kiru/brackets/casebrackets.h"
#include "kiru/geometry/document/geometry.h"

namespace Kiru::History::Brackets
{

void HistoryCommandBracketSettings::EndUpdate()
{
    // The places on the wire depend on each other.
    if (pItem_->pOwner && pItem_->pOwner->parameters.bBracketFrame)
        pItem_->pOwner->GetBrackets().RecalculateBracketsCollisions(false, false, nullptr);
    StateCommand::EndUpdate();
}

} // namespace Kiru::History::Brackets

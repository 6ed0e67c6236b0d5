/*
 * Brackets an item's change between the document's BeginUpdate and EndUpdate, then sends the
 * notifications, so that they follow the lowered counter.
 */
#include "kiru/history/commands/itemcommands.h"

#include "kiru/geometry/document/geometry.h"

namespace Kiru::History
{

void ItemCommand::BeginUpdate()
{
    if (pDocument_)
        pDocument_->BeginUpdate();
}

void ItemCommand::EndUpdate()
{
    if (pDocument_) {
        pDocument_->EndUpdate();
        pDocument_->ObjectChanged();
        pDocument_->ObjectAppearanceChanged();
    }
    if (listener_)
        listener_();
}

} // namespace Kiru::History

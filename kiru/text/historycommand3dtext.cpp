/*
 * Swaps a text's present state with the stored one, so that each Apply takes back the one before
 * it.
 */
#include "kiru/text/historycommand3dtext.h"

namespace Kiru::History::Geometry
{

using Kiru::Geometry::Text3D;

HistoryCommand3DText::State::State(const Text3D& text)
    : settings(text.GetSettings()), bShown(text.GetPreview() && text.GetPreview()->parameters.visible)
{
    text.GetPlacementMatrix(frame);
    text.GetPlacementPoint(point);
}

HistoryCommand3DText::HistoryCommand3DText(HistorySet* pOwner, Kiru::Geometry::Geometry* pDocument,
                                           Text3D* pText)
    : ItemCommand(pOwner, pDocument, {}), pText_(pText), state_(*pText)
{
}

void HistoryCommand3DText::Apply()
{
    const State state = std::exchange(state_, State(*pText_));
    pText_->SetSettings(std::make_unique<Kiru::Geometry::Text3DSettings>(state.settings));
    // Not recorded, as applying a command must not add another.
    pText_->SetPlacement(state.frame, state.point, false);
    // Comes last, since both setters above place the preview and thereby show it.
    pText_->SetPreviewState(state.bShown);
}

} // namespace Kiru::History::Geometry

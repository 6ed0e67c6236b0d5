#pragma once

#include "kiru/history/commands/itemcommands.h"
#include "kiru/text/text3d.h"

namespace Kiru::History::Geometry
{

/// The settings of a text, its place and whether its preview is shown. The text lives as long as the command
/// can be applied.
class HistoryCommand3DText : public ItemCommand
{
public:
    /// Before the change.
    HistoryCommand3DText(HistorySet* pOwner, Kiru::Geometry::Geometry* pDocument,
                         Kiru::Geometry::Text3D* pText);

    void Apply() override;

private:
    struct State {
        explicit State(const Kiru::Geometry::Text3D& text);

        Kiru::Geometry::Text3DSettings settings;
        Math::Matrix frame;
        Math::Point point;
        bool bShown;
    };

    Kiru::Geometry::Text3D* pText_;
    State state_;
};

} // namespace Kiru::History::Geometry

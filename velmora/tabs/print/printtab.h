#pragma once

#include "velmora/tabs/tooltab.h"

namespace Kiru::Tabs
{

/// A step on the way to printable models. Each shows the models in a look of its own, also those that undo
/// brings back from another step.
class PrintTab : public ToolTab
{
    Q_OBJECT

public:
    void RunAfterShow() override;
    void RunBeforeHide() override;
    void AfterUndoRedo() override;

protected:
    using ToolTab::ToolTab;

    /// With the tool of the step. Without one of its own, the models are opaque and unmarked.
    virtual void SetLook(Geometry::Geometry& document);
    static void SetTransparent(Geometry::Geometry& document, bool bTransparent);
    static void ClearMarks(Geometry::Geometry& document);
    /// The look in which the marked faces of a cavity show through the walls.
    static void ShowCavities(Geometry::Geometry& document);
    /// RunJob, after which nothing is selected and the new models have the look of the step.
    bool ChangeModels(Geometry::GeometryJob& job, const QString& label);
};

} // namespace Kiru::Tabs

/*
 * Undo commands for how a case is looked at; neither counts as an edit. The state is copied in the
 * constructor, so a command must be made before the change that it is to take back.
 */
#pragma once

#include "kiru/components/glwidget.h"
#include "kiru/components/layouts/baseviewwidget.h"
#include "kiru/history/historycommand.h"

#include <QPointer>

namespace Kiru::History::Components
{

/// The camera of a 3D view.
class HistoryCommandGLWidget : public HistoryCommand
{
public:
    HistoryCommandGLWidget(HistorySet* pOwner, Kiru::Components::GLWidget* pView);

    void BeginUpdate() override;
    void Apply() override;
    void EndUpdate() override;
    bool IsEdit() const override { return false; }

private:
    // Turns null when the view is deleted, so the command may outlive it.
    QPointer<Kiru::Components::GLWidget> pView_;
    Kiru::Components::GLWidgetCamera camera_;
};

/// The display settings of a view layout. The listener is told after every execution.
class HistoryCommandBaseViewWidget : public HistoryCommand
{
public:
    HistoryCommandBaseViewWidget(HistorySet* pOwner, Kiru::Components::BaseViewWidget* pLayout,
                                 std::function<void()> listener = {});

    void Apply() override;
    void EndUpdate() override;
    bool IsEdit() const override { return false; }

private:
    QPointer<Kiru::Components::BaseViewWidget> pLayout_;
    // After Apply this is the state that was just replaced, ready for the next Apply.
    Kiru::Components::BaseViewWidgetState state_;
    std::function<void()> listener_;
};

} // namespace Kiru::History::Components

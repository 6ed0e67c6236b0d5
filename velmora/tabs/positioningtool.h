#pragma once

#include "velmora/tabs/transformtab.h"

namespace Kiru::Tabs
{

/// Puts the jaws where the later steps expect them: level, facing the front, around the origin.
class PositioningTool : public TransformTab
{
    Q_OBJECT

public:
    PositioningTool(QStackedWidget* pStack, std::wstring title, int tabId);

    bool FinishStep() override;
    void RunAfterShow() override;
    void RunBeforeHide() override;

private slots:
    void onCenterAllTransformButtonTriggered() override;
    /// A quarter turn about the chosen axis.
    void RotateByKey();

private:
    void JudgeJaws() override;

    /// Tells how the jaws have to be turned, if they have, as they are seen.
    QLabel* pNotice_;
    /// Next has written the snapshots already.
    bool bFinished_ = false;
};

} // namespace Kiru::Tabs

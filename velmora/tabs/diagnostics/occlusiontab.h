#pragma once

#include "velmora/tabs/transformtab.h"

class QCheckBox;

namespace Kiru::Tabs
{

/// Shows the contacts of the jaws in colour, and moves the lower one against the upper one.
class OcclusionTab : public TransformTab
{
    Q_OBJECT

public:
    OcclusionTab(QStackedWidget* pStack, std::wstring title, int tabId);

    void RunAfterShow() override;
    void RunBeforeHide() override;
    void UpdateGUI() override;

private slots:
    /// Slides the lower jaw along z until the teeth touch.
    void onApplyOcclusion();
    void onPreventInterference();

private:
    void JudgeJaws() override;

    /// Tells of jaws that don't stand one above the other before they are turned.
    QLabel* pNotice_;
    QPushButton* pJoin_;
    Components::DoubleSpinBox* pDistance_;
    QCheckBox* pPreventInterference_;
};

} // namespace Kiru::Tabs

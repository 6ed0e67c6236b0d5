/*
 * Removes selected faces from the models at the press of a button, and holds the selection tool
 * from being shown until being hidden.
 */
#pragma once

#include "velmora/tabs/print/printtab.h"

namespace Kiru::Tabs
{

/// Cuts off what a contour has marked.
class CuttingToolTab : public PrintTab
{
    Q_OBJECT

public:
    CuttingToolTab(QStackedWidget* pStack, std::wstring title, int tabId);

    void RunAfterShow() override;
    void RunBeforeHide() override;

public slots:
    void CutClicked();

private:
    Geometry::StepLook GetLook() const override;
    void FollowModels(Geometry::Geometry& document) override;
};

} // namespace Kiru::Tabs

#pragma once

#include "velmora/tabs/tooltab.h"

#include <array>

class QSlider;

namespace Kiru::Tabs
{

/// Shows the outlines of all objects in three planes along the axes.
class PlaneSectionsToolsTab : public ToolTab
{
    Q_OBJECT

public:
    PlaneSectionsToolsTab(QStackedWidget* pStack, std::wstring title, int tabId);

    void RunAfterShow() override;

public slots:
    void DO();

private:
    Geometry::StepLook GetLook() const override;

    /// Along x, y and z.
    std::array<QSlider*, 3> sliders_;
};

} // namespace Kiru::Tabs

#pragma once

#include "velmora/tabs/bonding/bondingtab.h"

namespace Kiru::Tabs
{

/// Grows the brackets on to the jaws. There is nothing to go on with before.
class ModelGenerationThermalTab : public BondingTab
{
    Q_OBJECT

public:
    ModelGenerationThermalTab(QStackedWidget* pStack, std::wstring title, int tabId);

    void RunAfterShow() override;
    void UpdateGUI() override;

private slots:
    void CreateThermalModel();

private:
    QStringList ListNotices(const Geometry::Geometry& document) const override;
};

} // namespace Kiru::Tabs

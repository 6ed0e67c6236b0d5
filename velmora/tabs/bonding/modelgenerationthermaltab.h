#pragma once

#include "velmora/tabs/bonding/bondingtab.h"

namespace Kiru::Tabs
{

/// Grows the brackets on to the jaws.
class ModelGenerationThermalTab : public BondingTab
{
    Q_OBJECT

public:
    ModelGenerationThermalTab(QStackedWidget* pStack, std::wstring title, int tabId);

    void RunAfterShow() override;

private slots:
    void CreateThermalModel();
};

} // namespace Kiru::Tabs

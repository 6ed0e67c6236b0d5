#pragma once

#include "velmora/tabs/bonding/bondingtab.h"

namespace Kiru::Tabs
{

/// Makes the transfer wafers of the chosen jaws. There is nothing to go on with before.
class WaferGenerationIpaTab : public BondingTab
{
    Q_OBJECT

public:
    WaferGenerationIpaTab(QStackedWidget* pStack, std::wstring title, int tabId);

    void UpdateGUI() override;

private slots:
    void CreateJigs();

private:
    void FollowNumbers() override;
    QStringList ListNotices(const Geometry::Geometry& document) const override;

    QDoubleSpinBox* pHeight_;
};

} // namespace Kiru::Tabs

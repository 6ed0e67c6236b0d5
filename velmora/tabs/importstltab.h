#pragma once

#include "velmora/tabs/tabprototype.h"

#include <QWidget>

class QStackedWidget;

namespace Kiru::Tabs
{

/// The first step of most workflows: the user may go on once there is a jaw.
class ImportSTLTab : public QWidget, public TabPrototype
{
    Q_OBJECT

public:
    ImportSTLTab(QStackedWidget* pStack, std::wstring title, int tabId);

    void RunAfterShow() override;
    void RunBeforeHide() override;
    void UpdateGUI() override;
};

} // namespace Kiru::Tabs

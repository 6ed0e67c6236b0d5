#pragma once

#include "velmora/tabs/tabprototype.h"

#include <QWidget>

class QStackedWidget;

namespace Kiru::Tabs
{

/// Stands for a tab that doesn't exist yet and lets the user pass.
class PlaceholderTab : public QWidget, public TabPrototype
{
    Q_OBJECT

public:
    PlaceholderTab(QStackedWidget* pStack, std::wstring title, int tabId);

    void RunAfterShow() override;
    void RunBeforeHide() override {}
};

} // namespace Kiru::Tabs

#pragma once

#include "velmora/tabs/tooltab.h"

#include <vector>

class QListWidget;

/// No workflow has these two: brackets come with their study.
namespace Kiru::Tabs
{

/// Puts the brackets of a library on all teeth.
class LoadBracketIpaTab : public ToolTab
{
    Q_OBJECT

public:
    LoadBracketIpaTab(QStackedWidget* pStack, std::wstring title, int tabId);

private slots:
    void PutOnSelectedBracketes();

private:
    QListWidget* pList_;
    /// By row.
    std::vector<uint32_t> libraries_;
};

/// Offers the teeth, one of whose brackets is then corrected in the view.
class BracketPositioningIpaTab : public ToolTab
{
    Q_OBJECT

public:
    BracketPositioningIpaTab(QStackedWidget* pStack, std::wstring title, int tabId);

    void RunAfterShow() override;
};

} // namespace Kiru::Tabs

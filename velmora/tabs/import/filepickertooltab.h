#pragma once

#include "velmora/tabs/tooltab.h"

#include <QUrl>

#include <array>

namespace Kiru::Tabs
{

/// Loads the scans of both jaws at once, for a first step without the file browsers.
class FilePickerToolTab : public ToolTab
{
    Q_OBJECT

public:
    FilePickerToolTab(QStackedWidget* pStack, std::wstring title, int tabId);

    /// An empty one takes the choice back.
    void SetFile(bool bUpper, const QUrl& file);

public slots:
    void OnLoadFilePushButtonClicked();

private:
    // The upper jaw first
    std::array<QPushButton*, 2> pickers_;
    std::array<QUrl, 2> files_;
};

} // namespace Kiru::Tabs

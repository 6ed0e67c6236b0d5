#pragma once

#include "velmora/tabs/tooltab.h"

#include <array>

class QLabel;
class QListWidget;
class QListWidgetItem;

namespace Kiru::Tabs
{

class WrittenFiles;

/// The user pages through the stage models, and sends all of them to the service in one archive.
class AlignersExportTab : public ToolTab
{
    Q_OBJECT

public:
    AlignersExportTab(QStackedWidget* pParent, std::wstring title, int tabId);

    void RunAfterShow() override;
    void RunBeforeHide() override;

private slots:
    void CurrentItemChanged(QListWidgetItem* pCurrent, QListWidgetItem* pPrevious);
    void previewButtonsClicked(int nDirection);
    void ExportAligners();

private:
    Geometry::StepLook GetLook() const override;
    void FillLists();
    void ShowChosenModels();

    /// The upper one first.
    std::array<QListWidget*, 2> lists_;
    /// Where the arrows go on from; the shorter list waits at its end.
    int nPreview_ = 0;
    bool bChangingRows_ = false;
    QLabel* pNotice_;
    WrittenFiles* pWritten_;
};

} // namespace Kiru::Tabs

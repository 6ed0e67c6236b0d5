#pragma once

#include "velmora/tabs/tooltab.h"

class QLabel;
class QLineEdit;

namespace Kiru::Studies
{
class Study;
}

namespace Kiru::Tabs
{

class WrittenFiles;

/// The last step of the diagnostic models: the whole case goes into the upload folder as a model file, and a
/// copy stays in the folder of the models.
class ExportZEVTab : public ToolTab
{
    Q_OBJECT

public:
    ExportZEVTab(QStackedWidget* pStack, std::wstring title, int tabId);

    void RunAfterShow() override;
    /// Stops here in any case.
    bool RunAutomatically() override;

private slots:
    void ExportPrintings();

private:
    void UpdateGUI() override;
    /// What speaks against sending the case. The user has the last word.
    QStringList FindDoubts() const;
    bool MayReplace(const Studies::Study& study, const std::wstring& path);
    bool WriteCase(Studies::Study& study, const std::wstring& copyPath, const std::wstring& uploadPath);

    QLabel* pNotice_;
    QLabel* pHalfTeeth_;
    QLineEdit* pName_;
    WrittenFiles* pWritten_;
};

} // namespace Kiru::Tabs

#pragma once

#include "kiru/components/dialogs/filedialog.h"

namespace Kiru::Components
{

/// Chooses a model, a case file or a CT as part of a page, and stays open.
class FileBrowser : public FileDialog
{
    Q_OBJECT

public:
    explicit FileBrowser(QWidget* pParent);

    /// Where the last file was: the other jaw mostly lies beside the first.
    void GoToLastFolder();
    /// Lists the files of a CT, or models and cases again.
    void LookForVolume(bool bVolume);
    /// The next case must not begin with the last patient's file.
    void ForgetFile();
    void FocusList();
    void setVisible(bool bVisible) override;

signals:
    void FilePicked(const QString& path);

protected:
    void done(int nResult) override;
};

} // namespace Kiru::Components

#pragma once

#include "brvupload/uploader.h"
#include "kiru/service/traydialog.h"

class QListWidget;

namespace Kiru::Upload
{

/// The list of what the uploader has done. It comes while a file is sent, and when it is asked for.
class UploadWindow : public Service::TrayDialog
{
    Q_OBJECT

public:
    /// Fetches the FTP account as soon as events run, and begins to send when it has one.
    UploadWindow();

    void NewMessageSlot(const QString& message);

private:
    void NewTrayMessageSlot(const QString& message);
    void HideSlot();
    void ShowWhenFilesWait();

    QListWidget* pMessages_;
    Uploader uploader_;
};

} // namespace Kiru::Upload

#include "brvupload/uploadwindow.h"

#include "kiru/service/activationserver.h"
#include "kiru/settings/applicationsettings.h"

#include <QListWidget>
#include <QTime>
#include <QTimer>
#include <QVBoxLayout>

namespace Kiru::Upload
{

UploadWindow::UploadWindow() : TrayDialog({450, 250}, {-400, -300}), pMessages_(new QListWidget(this))
{
    setWindowTitle("Velmora " + tr("upload"));
    pMessages_->setWordWrap(true);
    auto* pLayout = new QVBoxLayout(this);
    pLayout->addWidget(pMessages_, 1000);
    AddHideButton(pLayout);

    connect(&uploader_, &Uploader::NewMessage, this, &UploadWindow::NewMessageSlot);
    connect(&uploader_, &Uploader::NewTrayMessage, this, &UploadWindow::NewTrayMessageSlot);
    connect(&uploader_, &Uploader::ShowWindow, this, &QWidget::show);
    connect(&uploader_, &Uploader::HideWindow, this, &UploadWindow::HideSlot);

    // Within the program's event loop, so that Exit is heard while the service is silent.
    QTimer::singleShot(0, this, [this] {
        Components::ActivationServer server;
        connect(&server, &Components::ActivationServer::NewMessage, this, &UploadWindow::NewMessageSlot);
        server.Activate() ? uploader_.start() : ShowWhenFilesWait();
    });
}

void UploadWindow::NewMessageSlot(const QString& message)
{
    while (pMessages_->count() > 30)
        delete pMessages_->takeItem(0);
    pMessages_->addItem(QTime::currentTime().toString("HH:mm::ss ") + message);
    pMessages_->setCurrentRow(pMessages_->count() - 1);
}

void UploadWindow::NewTrayMessageSlot(const QString& message)
{
    ShowBalloon(tr("%1 upload").arg(QString::fromStdWString(ApplicationSettings::GetProductKeyName())),
                message);
}

void UploadWindow::HideSlot()
{
    // Without a tray, nobody could come back for the reason why a file is still here.
    if (HasTray() || uploader_.ListWaitingFiles().empty())
        hide();
}

void UploadWindow::ShowWhenFilesWait()
{
    if (HasTray())
        return;
    if (uploader_.ListWaitingFiles().empty())
        QTimer::singleShot(1000, this, &UploadWindow::ShowWhenFilesWait);
    else
        show();
}

} // namespace Kiru::Upload

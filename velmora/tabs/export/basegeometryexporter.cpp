/*
 * Turns the bytes that a derived class prepares into a file, either at a path chosen by the user
 * or a given folder, or in the upload folder. An upload runs in the order BeginUpload, Pack,
 * ConfirmContent, Write, EndUpload, and hands path, data, digest and outcome on in the members. An
 * empty digest stands for data that couldn't be prepared. A false answer together with bDeclined_
 * means that the user refused; without it, the export failed.
 */
#include "velmora/tabs/export/basegeometryexporter.h"

#include "kiru/math/md5.h"
#include "kiru/service/activationserver.h"
#include "kiru/service/uploadhistory.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/utils/paths.h"
#include "kiru/utils/replacingfile.h"
#include "velmora/tabs/export/uploadfolder.h"

#include <QFileDialog>
#include <QMessageBox>

namespace Kiru::Geometry::Exporters
{

namespace
{

constexpr const wchar_t* Extension = L".stlx";

} // namespace

bool BaseGeometryExporter::ExportFile(QWidget* pParent)
{
    ApplicationSettings* pSettings = ApplicationSettings::GetInstance();
    if (exportFolder_.empty()) {
        const QString proposal = QString::fromStdWString(pSettings->GetOpenPath() + GetName() + Extension);
        path_ = QFileDialog::getSaveFileName(pParent, tr("Export object"), proposal, tr("STL (*.stlx)"))
                    .toStdWString();
    } else {
        path_ = Utils::AddTrailingSeparator(exportFolder_) + Utils::MakeSafeFileName(GetName()) + Extension;
    }
    // Only the dialog can leave the path empty, when it is cancelled; a path built from the folder
    // has at least the extension.
    bDeclined_ = path_.empty();
    if (bDeclined_)
        return false;
    pSettings->WorkingDirectory = Utils::GetDirectory(path_);
    std::vector<unsigned char> data;
    // If the data can't be prepared, WriteData isn't reached and a file already at that path stays
    // untouched.
    return Report(pParent, PrepareData(data) && WriteData(data), tr("File exported successfully"));
}

bool BaseGeometryExporter::ExportFileForUpload(QWidget* pParent)
{
    if (!BeginUpload(pParent))
        return false;
    Pack();
    if (!ConfirmContent(pParent))
        return false;
    Write();
    return EndUpload(pParent);
}

// The path is made before the question, so GetPath has an answer even after a refusal. A silent
// export counts as agreed.
bool BaseGeometryExporter::BeginUpload(QWidget* pParent)
{
    const QString name = QString::fromStdWString(GetName());
    Tabs::MakeUploadFilePath(path_, GetName(), Extension);
    bDeclined_ =
        !bSilent_ &&
        !Tabs::ConfirmUpload(pParent, tr("Please confirm that you would like to upload \"%1\"").arg(name));
    return !bDeclined_;
}

void BaseGeometryExporter::Pack()
{
    // Cleared first, so that a failure can't pass with the digest of an earlier upload by the same
    // exporter.
    digest_.clear();
    if (PrepareData(data_))
        digest_ =
            Math::MD5::HexDigest(reinterpret_cast<const char*>(data_.data()), static_cast<int>(data_.size()));
}

// The digest is taken from the content alone. The same object is therefore recognised although its
// path has a new time in it.
bool BaseGeometryExporter::ConfirmContent(QWidget* pParent)
{
    if (digest_.empty())
        return Report(pParent, false, {});
    // Where nothing is sent, nothing is sent twice.
    const Utils::UploadHistory* pHistory = Utils::UploadHistory::GetInstance();
    if (!Components::ActivationServer::IsSetUp() || !pHistory->Contains(digest_))
        return true;
    // Both questions lead to the same choice; they differ only in whether the earlier file is
    // still waiting or has gone out.
    const QString question =
        pHistory->IsWaitingForUpload(digest_)
            ? tr("File \"%1\" is already exported and it is waiting for uploading. Please check internet "
                 "connection.\nDo you want to upload it again?")
            : tr("File \"%1\" was already uploaded. Please check your mailbox. In case of problems "
                 "contact support.\nDo you want to upload it again?");
    bDeclined_ = !Tabs::ConfirmUpload(pParent, question.arg(QString::fromStdWString(GetName())));
    return !bDeclined_;
}

bool BaseGeometryExporter::EndUpload(QWidget* pParent)
{
    data_ = {};
    // Only written content is remembered, so a new attempt after a failure isn't met with the
    // question about a repeated upload.
    if (bWritten_)
        Utils::UploadHistory::GetInstance()->Add(digest_);
    return Report(pParent, bWritten_,
                  tr("Object exported. Do not turn off computer before next message will appear.\nPlease "
                     "check you mailbox in next 1 hour"));
}

bool BaseGeometryExporter::WriteData(const std::vector<unsigned char>& data) const
{
    return Utils::ReplaceFile(path_, std::span(reinterpret_cast<const char*>(data.data()), data.size()));
}

bool BaseGeometryExporter::Report(QWidget* pParent, bool bWritten, const QString& success) const
{
    if (bSilent_)
        return bWritten;
    if (bWritten)
        QMessageBox::information(pParent, tr("Export success"), success);
    else
        QMessageBox::critical(pParent, tr("Export error"), tr("Error during file export"));
    return bWritten;
}

} // namespace Kiru::Geometry::Exporters

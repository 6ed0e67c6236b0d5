#pragma once

#include <QCoreApplication>

#include <string>
#include <vector>

class QWidget;

namespace Kiru::Geometry::Exporters
{

/// Writes a container for the production service: into a file that the user chooses, or into the upload
/// folder, where the same content isn't put a second time unasked.
class BaseGeometryExporter
{
    Q_DECLARE_TR_FUNCTIONS(Kiru::Geometry::Exporters::BaseGeometryExporter)

public:
    virtual ~BaseGeometryExporter() = default;

    /// Without one the user is asked for the file.
    void SetExportFolder(const std::wstring& folder) { exportFolder_ = folder; }
    /// Without extension; without one the content names itself.
    void SetExportName(const std::wstring& name) { exportName_ = name; }
    /// No confirmation, and no message of the outcome. A content that was uploaded before is still asked
    /// about.
    void SetSilent(bool bSilent) { bSilent_ = bSilent; }

    // An upload in its steps, for who has several of them side by side. Pack and Write take long and may run
    // on any thread. The others may ask the user; where they answer false, it ends there.
    bool BeginUpload(QWidget* pParent);
    void Pack();
    bool ConfirmContent(QWidget* pParent);
    void Write() { bWritten_ = WriteData(data_); }
    bool EndUpload(QWidget* pParent);

    // Of the last export
    /// The file that was written, or should have been.
    const std::wstring& GetPath() const { return path_; }
    /// Nothing was written because the user said so.
    bool WasDeclined() const { return bDeclined_; }

protected:
    bool ExportFile(QWidget* pParent);
    bool ExportFileForUpload(QWidget* pParent);

    virtual std::wstring GetDefaultName() const = 0;
    virtual bool PrepareData(std::vector<unsigned char>& data) = 0;

private:
    std::wstring GetName() const { return exportName_.empty() ? GetDefaultName() : exportName_; }
    bool WriteData(const std::vector<unsigned char>& data) const;
    /// Passes the outcome on.
    bool Report(QWidget* pParent, bool bWritten, const QString& success) const;

    std::wstring exportName_;
    std::wstring exportFolder_;
    bool bSilent_ = false;
    std::wstring path_;
    bool bDeclined_ = false;
    // During an upload only
    std::vector<unsigned char> data_;
    std::string digest_;
    bool bWritten_ = false;
};

} // namespace Kiru::Geometry::Exporters

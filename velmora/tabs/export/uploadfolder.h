#pragma once

#include <QStringList>

#include <span>
#include <string>

class QWidget;

/// What all have in common who put files into the upload folder.
namespace Kiru::Tabs
{

/// The two put together or, where that file is there already or about to be written, with "_2", "_3" and so
/// on between them. The first number may be a higher one.
std::wstring FindFreePath(const std::wstring& stem, const std::wstring& extension,
                          std::span<const std::wstring> taken = {}, int nFirst = 1);
/// Higher than those behind any of these names in the upload folder. These files don't count.
int FindNextNumber(std::span<const std::wstring> names, const QString& extension, const QStringList& except);
/// In the upload folder: the installation, date and time, the name and the extension. No file has it yet.
void MakeUploadFilePath(std::wstring& path, const std::wstring& name, const std::wstring& extension);
/// After an upload: what the case was sent or kept as before goes, if the user agrees.
void DeleteOutdatedFiles(QWidget* pParent);
/// Asks the user, who has to press "Confirm".
bool ConfirmUpload(QWidget* pParent, const QString& question);

} // namespace Kiru::Tabs

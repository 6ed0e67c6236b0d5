#pragma once

#include <QSaveFile>

#include <optional>
#include <span>
#include <string>

namespace Kiru::Utils
{

/// A file that takes the place of another one only when it is whole. Opened for writing when it is made.
/// Without a successful Commit the old file stays as it was. A write that failed is remembered until then, so
/// that only Commit has to be asked.
class ReplacingFile : public QSaveFile
{
public:
    explicit ReplacingFile(const QString& path);
    explicit ReplacingFile(const std::wstring& path) : ReplacingFile(QString::fromStdWString(path)) {}

    bool Write(std::span<const char> bytes);
    /// False, with the reason in the log, when the file didn't open or any write has failed.
    [[nodiscard]] bool Commit();

protected:
    qint64 writeData(const char* pData, qint64 nSize) override;

private:
    /// It renames although the write of the last buffered bytes has failed.
    using QSaveFile::commit;

    bool bCut_ = false;
};

/// The same for a content that is at hand.
[[nodiscard]] bool ReplaceFile(const std::wstring& path, std::span<const char> bytes);

/// The content of a small file; empty when there is none. Null when it can't be read just now: another
/// program may hold it, and it gets a moment to let go. Whoever writes such a file anew would lose what
/// stands there.
[[nodiscard]] std::optional<QByteArray> ReadIfAny(const QString& path);

/// Where a file system has no nameless files, a program that is killed while it writes leaves its
/// half-written one behind, as "case.zip.kXbQaT". Removes those in this folder at which nobody writes any
/// more.
void RemoveUnfinishedFiles(const std::wstring& folder);

} // namespace Kiru::Utils

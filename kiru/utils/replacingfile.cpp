#include "kiru/utils/replacingfile.h"

#include "kiru/utils/log.h"
#include "platform/system.h"

#include <utility>

namespace Kiru::Utils
{

ReplacingFile::ReplacingFile(const QString& path) : QSaveFile(path)
{
    open(QIODevice::WriteOnly);
}

bool ReplacingFile::Write(std::span<const char> bytes)
{
    const auto nSize = static_cast<qint64>(bytes.size());
    return isOpen() && write(bytes.data(), nSize) == nSize;
}

qint64 ReplacingFile::writeData(const char* pData, qint64 nSize)
{
    const qint64 nWritten = QSaveFile::writeData(pData, nSize);
    // Of a large block a full disk takes the beginning, which is no error yet.
    if (nWritten != nSize && !std::exchange(bCut_, true) && error() == NoError)
        setErrorString("There was room for a part only");
    return nWritten;
}

bool ReplacingFile::Commit()
{
    if (isOpen() && !bCut_ && flush()) {
        Platform::PrepareToReplace(*this);
        if (commit())
            return true;
    }
    Log("Can not write '%s': %s", qUtf8Printable(fileName()), qUtf8Printable(errorString()));
    if (isOpen()) {
        // Takes the temporary file away at once.
        cancelWriting();
        commit();
    }
    return false;
}

bool ReplaceFile(const std::wstring& path, std::span<const char> bytes)
{
    ReplacingFile file(path);
    file.Write(bytes);
    return file.Commit();
}

} // namespace Kiru::Utils

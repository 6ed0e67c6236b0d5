#pragma once

#include <QDateTime>
#include <QDeadlineTimer>

#include <list>
#include <string>

namespace Kiru::Upload
{

/// The folder in which the editor leaves what is to be sent, wherever the user's documents lie just now.
/// Each thread has one of its own.
class UploadFolder
{
public:
    /// In the order in which they are sent. A folder in which nothing waits isn't read again until it has
    /// changed: it may hold thousands of old files.
    std::list<std::wstring> ListWaitingFiles();

private:
    std::wstring emptyFolder_;
    QDateTime emptySince_;
    QDeadlineTimer lookAgain_;
};

} // namespace Kiru::Upload

#pragma once

#include <list>
#include <string>

namespace Kiru::Utils
{

/// The models that were exported for the production service, newest first, each by the MD5 of its container
/// in upper-case digits. All running editors share the file. For the GUI thread.
class UploadHistory
{
public:
    /// Reads the file anew with every call, from where the user's documents lie just now.
    static UploadHistory* GetInstance();

    /// Keeps the newest hundred, and saves. False when that fails; a file that can't be read stays as it is.
    bool Add(const std::string& identifier);
    bool Contains(const std::string& identifier) const;
    /// A container with this digest still lies in the upload folder.
    bool IsWaitingForUpload(const std::string& identifier) const;

    /// False when there is a file that can't be read.
    bool Load();
    bool Save() const;

private:
    UploadHistory();

    std::list<std::string> identifiers_;
};

} // namespace Kiru::Utils

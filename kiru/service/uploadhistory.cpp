#include "kiru/service/uploadhistory.h"

#include "kiru/settings/uploadpaths.h"
#include "kiru/utils/paths.h"
#include "kiru/utils/replacingfile.h"
#include "kiru/utils/xmldepth.h"

#include <QCryptographicHash>
#include <QDomDocument>
#include <QFile>

#include <algorithm>

namespace Kiru::Utils
{

namespace
{

constexpr size_t MaximumEntries = 100;

} // namespace

UploadHistory::UploadHistory()
{
    if (!FileExists(UploadHistoryFilePath))
        Save();
}

UploadHistory* UploadHistory::GetInstance()
{
    FindUploadPaths();
    static UploadHistory history;
    history.Load();
    return &history;
}

bool UploadHistory::Add(const std::string& identifier)
{
    // Another editor may have added to it since.
    const bool bKnown = Load();
    identifiers_.push_front(identifier);
    if (identifiers_.size() > MaximumEntries)
        identifiers_.resize(MaximumEntries);
    return bKnown && Save();
}

bool UploadHistory::Contains(const std::string& identifier) const
{
    return std::ranges::find(identifiers_, identifier) != identifiers_.end();
}

bool UploadHistory::IsWaitingForUpload(const std::string& identifier) const
{
    std::list<std::wstring> names;
    ListDirectory(names, UploadFolderPath, L"*.*", true, false);
    return std::ranges::any_of(names, [&](const std::wstring& name) {
        QFile file(QString::fromStdWString(UploadFolderPath + name));
        QCryptographicHash digest(QCryptographicHash::Md5);
        return name.ends_with(UploadFileExtension) && file.open(QIODevice::ReadOnly) &&
               digest.addData(&file) && digest.result().toHex().toUpper().toStdString() == identifier;
    });
}

bool UploadHistory::Load()
{
    const std::optional<QByteArray> content = ReadIfAny(QString::fromStdWString(UploadHistoryFilePath));
    if (!content)
        return false;
    identifiers_.clear();
    QDomDocument document;
    if (Utils::IsNestedTooDeeply(*content) || !document.setContent(*content))
        return true;
    const QDomElement uploads = document.documentElement().firstChildElement("Uploads");
    for (QDomElement entry = uploads.firstChildElement("File"); !entry.isNull();
         entry = entry.nextSiblingElement("File")) {
        if (const QString identifier = entry.attribute("ID"); !identifier.isEmpty())
            identifiers_.push_back(identifier.toStdString());
    }
    return true;
}

bool UploadHistory::Save() const
{
    QDomDocument document;
    QDomNode uploads = document.appendChild(document.createElement("UploadHistory"))
                           .appendChild(document.createElement("Uploads"));
    for (const std::string& identifier : identifiers_) {
        QDomElement entry = document.createElement("File");
        entry.setAttribute("ID", QString::fromStdString(identifier));
        uploads.appendChild(entry);
    }
    ReplacingFile file(UploadHistoryFilePath);
    file.Write("<?xml version=\"1.0\" encoding=\"UTF-8\"?>\n" + document.toString(1).toStdString());
    return file.Commit();
}

} // namespace Kiru::Utils

/*
 * Drives the process-wide upload history through the XML file behind it and the upload folder. The
 * tests share one instance, so those about entries first write the file anew; a lookup answers
 * from what is on disk at that moment, not from an earlier read.
 */
#include "kiru/service/uploadhistory.h"
#include "kiru/settings/uploadpaths.h"
#include "tests/support/playedservice.h"

#include <QFile>
#include <gtest/gtest.h>

namespace Kiru::Utils
{
namespace
{

using namespace Fixtures;

QString GetHistoryPath()
{
    // The result is dropped: the call only has to come before the global path is read.
    UploadHistory::GetInstance();
    return QString::fromStdWString(UploadHistoryFilePath);
}

TEST(UploadHistory, KeepsWhatAnotherEditorHasAdded)
{
    UploadHistory* pHistory = UploadHistory::GetInstance();
    // Of these four elements only AB counts: an empty ID, a missing ID and another tag are dropped
    // when Add writes the file anew, with the new entry first.
    WriteFile(GetHistoryPath(),
              R"(<Any><Uploads><File ID="AB"/><File ID=""/><File/><Note ID="CD"/></Uploads></Any>)");
    pHistory->Add("EF");
    EXPECT_EQ(ReadFile(GetHistoryPath()).toStdString(), R"(<?xml version="1.0" encoding="UTF-8"?>
<UploadHistory>
 <Uploads>
  <File ID="EF"/>
  <File ID="AB"/>
 </Uploads>
</UploadHistory>
)");
    EXPECT_TRUE(pHistory->Contains("AB"));
    EXPECT_FALSE(pHistory->Contains("ab"));

    // A file cut off inside a tag reads as having no entries, so AB is no longer found.
    WriteFile(GetHistoryPath(), "<UploadHistory><Uploads><File ID=");
    EXPECT_FALSE(UploadHistory::GetInstance()->Contains("AB"));
}

TEST(UploadHistory, OnlyAddingTrimsToTheNewestHundred)
{
    QByteArray entries;
    for (int i = 1; i <= 150; ++i)
        entries += "<File ID=\"" + QByteArray::number(i) + "\"/>";
    WriteFile(GetHistoryPath(), "<UploadHistory><Uploads>" + entries + "</Uploads></UploadHistory>");
    EXPECT_TRUE(UploadHistory::GetInstance()->Contains("150"));
    // Reading keeps all 150 entries. Add puts "new" in front and keeps 100: "new" and 1 to 99, so
    // 100 is the first to go.
    UploadHistory::GetInstance()->Add("new");
    EXPECT_TRUE(UploadHistory::GetInstance()->Contains("99"));
    EXPECT_FALSE(UploadHistory::GetInstance()->Contains("100"));
}

TEST(UploadHistory, OnlyAContainerWaits)
{
    const UploadHistory* pHistory = UploadHistory::GetInstance();
    const std::pair<const char*, bool> cases[] = {
        {"a.stlx", true}, {"a.stl", false}, {"a.STLX", false}, {"a.x", false}};
    for (const auto& [name, bWaits] : cases) {
        const QString path = QString::fromStdWString(UploadFolderPath) + name;
        WriteFile(path, "abc");
        // The ID belongs to the content, which is the same in all four cases, so only the name's
        // exact, lower-case ending decides.
        EXPECT_EQ(pHistory->IsWaitingForUpload("900150983CD24FB0D6963F7D28E17F72"), bWaits) << name;
        EXPECT_FALSE(pHistory->IsWaitingForUpload("D41D8CD98F00B204E9800998ECF8427E"));
        // Left in place, a.stlx would make the following cases answer true.
        QFile::remove(path);
    }
}

} // namespace
} // namespace Kiru::Utils

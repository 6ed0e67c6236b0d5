#include "kiru/utils/log.h"
#include "tests/support/fixtures/files.h"

#include <QDir>
#include <QTemporaryDir>
#include <gtest/gtest.h>

using Kiru::Utils::Log;
using Kiru::Utils::LogFilePrefix;

namespace
{

class LogTest : public testing::Test
{
protected:
    LogTest() : wsPrefixBefore_(LogFilePrefix)
    {
        LogFilePrefix = (folder_.path() + "/Velmora").toStdWString();
    }
    ~LogTest() override { LogFilePrefix = wsPrefixBefore_; }

    QString Written() const
    {
        const QStringList files = QDir(folder_.path()).entryList({"Velmora????????.log"}, QDir::Files);
        if (files.size() != 1)
            return {};
        return QString::fromUtf8(Kiru::Fixtures::ReadFile(folder_.filePath(files.first())));
    }

    QTemporaryDir folder_;

private:
    std::wstring wsPrefixBefore_;
};

TEST_F(LogTest, LineHasStampTimeAndMessage)
{
    Log("Jaw %d: %s", 7, "100% done");
    EXPECT_TRUE(QRegExp("Brisvane version 3\\.0\\.14_0 \\d\\d:\\d\\d:\\d\\d Jaw 7: 100% done\n")
                    .exactMatch(Written()))
        << Written().toStdString();
}

TEST_F(LogTest, LongMessageIsCut)
{
    Log("%s", std::string(2000, 'x').c_str());
    EXPECT_EQ(Written().count('x'), 1024);
    EXPECT_TRUE(Written().endsWith("x\n"));
}

TEST_F(LogTest, AFolderMayHaveANameInAnyScript)
{
    const QString name = QString::fromUtf8("Їжак Łucja 牙");
    ASSERT_TRUE(QDir(folder_.path()).mkdir(name));
    LogFilePrefix = folder_.filePath(name + "/Log").toStdWString();
    Log("kept");
    EXPECT_EQ(QDir(folder_.filePath(name)).entryList(QDir::Files).size(), 1);
}

TEST_F(LogTest, MissingFolderLosesTheLine)
{
    LogFilePrefix = (folder_.path() + "/missing/Velmora").toStdWString();
    Log("lost");
    EXPECT_EQ(Written(), QString());
}

} // namespace

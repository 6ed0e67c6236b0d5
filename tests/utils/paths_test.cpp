/*
 * Checks the functions that take paths apart, turn typed text into file names, and rename, measure
 * and list files. The text functions run over tables of input and expected result. The file tests
 * share a fixture with a temporary folder, to which the names given to Path, Write and Read are
 * relative.
 */
#include "kiru/utils/paths.h"

#include <QCoreApplication>
#include <QDir>
#include <QFile>
#include <QTemporaryDir>
#include <gtest/gtest.h>

using namespace Kiru::Utils;

namespace
{

TEST(PathsTest, TakesPathsApart)
{
    struct Case {
        std::wstring path, directory, name, extension, asTmp;
    };
    // Both kinds of slash separate, also mixed in one path, and the directory keeps its last one.
    // The extension runs from the last dot of the name, so the dot in a.b doesn't count and
    // jaw.upper.STL loses only .STL.
    const Case cases[] = {
        {L"", L"", L"", L"", L".tmp"},
        {L"model", L"", L"model", L"", L"model.tmp"},
        {L"/home/a.b/model", L"/home/a.b/", L"model", L"", L"/home/a.b/model.tmp"},
        {L"/home/a.b/jaw.upper.STL", L"/home/a.b/", L"jaw.upper.STL", L".STL", L"/home/a.b/jaw.upper.tmp"},
        {L"C:\\cases\\jaw.", L"C:\\cases\\", L"jaw.", L".", L"C:\\cases\\jaw.tmp"},
        {L"C:\\cases/jaw.stl", L"C:\\cases/", L"jaw.stl", L".stl", L"C:\\cases/jaw.tmp"},
        {L"/home/cases/", L"/home/cases/", L"", L"", L"/home/cases/.tmp"},
    };
    for (const Case& one : cases) {
        SCOPED_TRACE(QString::fromStdWString(one.path).toStdString());
        EXPECT_EQ(GetDirectory(one.path), one.directory);
        EXPECT_EQ(GetFileName(one.path), one.name);
        EXPECT_EQ(GetFileExtension(one.path), one.extension);
        EXPECT_EQ(ChangeExtension(one.path, L".tmp"), one.asTmp);
    }
}

TEST(PathsTest, AddsOneSeparatorAtMost)
{
    EXPECT_EQ(AddTrailingSeparator(L""), L"");
    EXPECT_EQ(AddTrailingSeparator(L"/home"), L"/home/");
    EXPECT_EQ(AddTrailingSeparator(L"/home/"), L"/home/");
    EXPECT_EQ(AddTrailingSeparator(L"C:\\"), L"C:\\");
}

TEST(PathsTest, TypedNamesHoldOnEverySystem)
{
    // Forbidden and control characters become underscores, as do a dot at the start and one at the
    // end, while blanks at the end go. Device names get an underscore in front, also with an
    // extension or a superscript digit; Conrad only begins like one and stays.
    const std::pair<const wchar_t*, const wchar_t*> cases[] = {
        {L"Jan R: \"up\"", L"Jan R_ _up_"},
        {L"../x\\y", L"_._x_y"},
        {L".5 Nowak", L"_5 Nowak"},
        {L"Dr. Żak. ", L"Dr. Żak_"},
        {L"Con", L"_Con"},
        {L"lpt1 .stl", L"_lpt1 .stl"},
        {L"COM\u00b2", L"_COM\u00b2"},
        {L"Conrad", L"Conrad"},
        {L"..", L"__"},
        {L"\t7", L"_7"},
        {L" ", L""},
    };
    for (const auto& [typed, name] : cases)
        EXPECT_EQ(MakeFileName(typed), name);
    EXPECT_EQ(MakeFileName(std::wstring(300, L'a')), std::wstring(200, L'a'));
    // The limit is 200 bytes of UTF-8, not 200 characters: this one takes three bytes, so 66 make
    // 198 and one more would be too many.
    EXPECT_EQ(MakeFileName(std::wstring(300, L'\u4e0a')), std::wstring(66, L'\u4e0a'));
}

TEST(PathsTest, SafeFileNameKeepsLettersAndDigits)
{
    // Stricter than MakeFileName: here dots, blanks and the ë also become underscores, one for
    // one.
    EXPECT_EQ(MakeSafeFileName(L"../Zoë 11.stl"), L"___Zo__11_stl");
}

TEST(PathsTest, FindsTheProgramAndTheDocuments)
{
    EXPECT_EQ(GetDocumentsFolder(), (QDir::homePath() + "/Documents").toStdWString());
    EXPECT_EQ(GetExecutablePath(), QCoreApplication::applicationFilePath().toStdWString());
}

class FilesTest : public testing::Test
{
protected:
    std::wstring Path(const QString& name) const { return folder_.filePath(name).toStdWString(); }

    std::wstring Write(const QString& name, const QByteArray& content) const
    {
        QFile file(folder_.filePath(name));
        EXPECT_TRUE(file.open(QIODevice::WriteOnly) && file.write(content) == content.size());
        return Path(name);
    }

    // A file that can't be opened gives a text of its own, so that it isn't taken for an empty
    // one.
    QByteArray Read(const QString& name) const
    {
        QFile file(folder_.filePath(name));
        return file.open(QIODevice::ReadOnly) ? file.readAll() : QByteArray("(missing)");
    }

    QTemporaryDir folder_;
};

TEST_F(FilesTest, RenameNeverOverwrites)
{
    const std::wstring older = Write("Jaw ż.stl", "old");
    const std::wstring newer = Write("Jaw ż.tmp", "new");

    // The target exists, so this has to fail; a plain POSIX rename would replace it without a
    // word.
    EXPECT_FALSE(RenameFile(newer, older));
    EXPECT_EQ(Read("Jaw ż.stl"), "old");
}

TEST_F(FilesTest, SizeGoesBeyondFourGigabytes)
{
    QFile file(folder_.filePath("volume.raw"));
    ASSERT_TRUE(file.open(QIODevice::WriteOnly) && file.resize(5'000'000'000)); // a hole, takes no room
    // This is above 4,294,967,296, so a size cut to 32 bits would come out as 705,032,704.
    EXPECT_EQ(GetFileSize(Path("volume.raw")), 5'000'000'000);
    EXPECT_EQ(GetFileSize(Path("missing")), 0);
}

TEST_F(FilesTest, ListsWhatMatchesByName)
{
    for (const char* name : {"b.OBJ", "A.stl", "c.stl", "c.txt"})
        Write(name, "");
    // The folder deep doesn't exist yet and is made on the way.
    ASSERT_TRUE(MakePath(Path("deep/folder.stl")));
    ASSERT_TRUE(MakePath(Path("folder.stl")));
    // A.stl is a file, so no folder can be made below it.
    EXPECT_FALSE(MakePath(Path("A.stl/below")));

    std::list<std::wstring> names{L"left over"};
    // The list is emptied first, and the two flags ask for files and for folders. Case doesn't
    // matter to the pattern: b.OBJ fits *.obj.
    ListDirectory(names, Path(""), L"*.stl,*.obj", true, false);
    EXPECT_EQ(names, (std::list<std::wstring>{L"A.stl", L"b.OBJ", L"c.stl"}));
    ListDirectory(names, Path(""), L"*.stl", false, true);
    // The folder of the same name within deep isn't listed, as the search doesn't go down.
    EXPECT_EQ(names, (std::list<std::wstring>{L"folder.stl"}));
    ListDirectory(names, Path(""), L"*", false, false);
    EXPECT_TRUE(names.empty());
    ListDirectory(names, Path("missing"), L"*", true, true);
    EXPECT_TRUE(names.empty());
}

} // namespace

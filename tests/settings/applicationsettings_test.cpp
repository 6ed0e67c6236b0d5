/*
 * Checks how program settings get their defaults, are saved as XML, are read back and survive
 * files that are damaged, blocked or changed by another program. An object of NextStart stands for
 * one run: it reads the file when it is constructed, so the order in which objects are made and
 * saved is what the tests are about. HOME decides where the file lies, and the fixture gives each
 * test a temporary one. The process-wide instance is made once, before main, and keeps what it
 * read then.
 */
#include "kiru/settings/applicationsettings.h"
#include "kiru/settings/settingsdamage.h"
#include "kiru/settings/uploadpaths.h"
#include "kiru/utils/log.h"
#include "tests/support/fixtures/files.h"

#include <QDir>
#include <QDomDocument>
#include <QFile>
#include <QTemporaryDir>
#include <gtest/gtest.h>

#include <cstdlib>

using Kiru::ApplicationSettings;
using Kiru::Geometry::Colour;

namespace
{

/// The object that the next start of a program would make.
class NextStart : public ApplicationSettings
{
};

/// The program's own object comes into being before main, and ends after it; its file is there already.
struct EarlyStart {
    // Belongs to a static object, so the folder outlasts the tests and is removed only after main
    // has ended.
    QTemporaryDir home;
    const ApplicationSettings* pSettings;

    EarlyStart()
    {
        // HOME and the file must be in place before GetInstance, which reads the file as it makes
        // the object. Language 9 differs from the default 1, so it shows that the file was really
        // read.
        qputenv("HOME", home.path().toUtf8());
        QDir(home.path()).mkpath("Documents/Velmora");
        QFile file(home.filePath("Documents/Velmora/VelmoraSettings.xml"));
        if (file.open(QIODevice::WriteOnly))
            file.write("<ApplicationSettings><Language Value=\"9\"/></ApplicationSettings>");
        // Closing flushes the buffered text; otherwise GetInstance could find an empty file.
        file.close();
        pSettings = ApplicationSettings::GetInstance();
    }
} const Early;

class ApplicationSettingsTest : public testing::Test
{
protected:
    // The old value is taken in the initialiser list, before the body overwrites HOME.
    ApplicationSettingsTest() : homeBefore_(qgetenv("HOME"))
    {
        qputenv("HOME", home_.path().toUtf8());
        ApplicationSettings::CreateFolders();
    }
    // The body runs before home_ is destroyed, so HOME is back before the temporary folder is
    // deleted.
    ~ApplicationSettingsTest() override { qputenv("HOME", homeBefore_); }

    QString Folder(const QString& name = {}) const { return home_.path() + "/Documents/Velmora/" + name; }
    QString FileName() const { return Folder("VelmoraSettings.xml"); }
    void Write(const QByteArray& content) const
    {
        ASSERT_TRUE(Kiru::Fixtures::WriteFile(FileName().toStdWString(), content.toStdString()));
    }
    QByteArray Written() const { return Kiru::Fixtures::ReadFile(FileName()); }
    QDomElement WrittenRoot() const
    {
        QDomDocument document;
        // ASSERT_TRUE works only in functions that return void, as Write does; this one returns a
        // value and has to use EXPECT_TRUE.
        EXPECT_TRUE(document.setContent(Written()));
        return document.documentElement();
    }

    QTemporaryDir home_;

private:
    QByteArray homeBefore_;
};

TEST_F(ApplicationSettingsTest, ProgramsObjectIsMadeBeforeTheApplication)
{
    // Still 9, although the fixture has pointed HOME to another folder since: the instance isn't
    // read again. The tag on the next line isn't in the early file and keeps its default.
    EXPECT_EQ(Early.pSettings->Language, 9u);
    EXPECT_EQ(Early.pSettings->UserPictureTag1, L"Set_Me_In_Settings");
    EXPECT_EQ(ApplicationSettings::GetInstance(), Early.pSettings);
}

TEST_F(ApplicationSettingsTest, FirstStartHasTheDefaults)
{
    const NextStart settings;
    EXPECT_EQ(settings.nVersion, (std::array<uint32_t, 4>{3, 0, 0, 14}));
    EXPECT_EQ(settings.Language, 1u);
    EXPECT_EQ(settings.WorkingDirectory, Folder("models/").toStdWString());
    EXPECT_EQ(settings.AttachementPath, Folder("attachments/").toStdWString());
    EXPECT_EQ(settings.Colors.size(), 33u);
    EXPECT_EQ(settings.Thickness.size(), 17u);
    EXPECT_EQ(settings.Arches.size(), 103u);
    EXPECT_EQ(settings.PivotMeasurements.size(), 28u);
    EXPECT_EQ(settings.PivotMeasurements.at(14), 1.89);
    EXPECT_EQ(settings.PivotMeasurements.at(24), 1.68);
    EXPECT_EQ(settings.Teeth.size(), 28u);
    EXPECT_EQ(settings.Shortcuts.size(), 96u);
    EXPECT_EQ(settings.Views.size(), 32u);
    // The border between upper and lower views lies between measures 15 and 16.
    EXPECT_TRUE(settings.GetView(15, 0).Upper);
    EXPECT_FALSE(settings.GetView(16, 0).Upper);
}

TEST_F(ApplicationSettingsTest, TablesAnswerForUnknownIndexes)
{
    NextStart settings;
    const Colour grey(127 / 255.0f, 127 / 255.0f, 127 / 255.0f, 1.0f);
    // The table has 33 colours, so 40 is past its end and gets grey, with black as its contrast.
    EXPECT_EQ(settings.GetColor(40), grey);
    EXPECT_EQ(settings.GetContrastColor(40), Colour(0, 0, 0, 1));
    EXPECT_EQ(settings.GetContrastColor(0), Colour(1, 1, 1, 1));
    EXPECT_EQ(settings.GetThickness(7), 2u);
    EXPECT_EQ(settings.GetThickness(3), 3u);
    EXPECT_EQ(settings.GetPlaneSize(0), 1);
    EXPECT_EQ(settings.GetPlaneSize(3), 2);
    // Asking for an unknown tooth gives 0 and must not add an entry, which is why the size is
    // checked afterwards.
    EXPECT_EQ(settings.GetToothValue(18), 0.0);
    EXPECT_EQ(settings.Teeth.size(), 28u);
    // A measure of -1 marks that no view was found for this pair of measure and state.
    EXPECT_EQ(settings.GetView(0, 1).Measure, -1);
}

TEST_F(ApplicationSettingsTest, LightThemeSwapsBackgroundAndGrid)
{
    NextStart settings;
    const Colour background = settings.GetColor(0);
    const Colour grid = settings.GetColor(1);
    // The layout has to be chosen before SetDefaultValues, since the defaults depend on it; with
    // layout 1, colours 0 and 1 change places.
    settings.SetLayout(1);
    settings.SetDefaultValues();
    EXPECT_EQ(settings.GetColor(0), grid);
    EXPECT_EQ(settings.GetColor(1), background);
}

TEST_F(ApplicationSettingsTest, NextStartReadsWhatWasSaved)
{
    NextStart before;
    before.BoneThickness = 0.1f;
    // Numbers are written with six significant digits, so -1234567 comes back as -1234570. Use
    // values with few digits where an exact comparison is wanted.
    before.XPosGrid = -1234567.0f;
    before.imageRangeStart = -200;
    before.MaximumRedColorInStereoMode = 17;
    before.DecimalSeparator = 1;
    before.ShowRuler = false;
    before.ShowToolTips = false;
    before.PrintingsAutoMode_CutHoles = true;
    // Quotes, an ampersand, angle brackets and a line break need escaping in an XML attribute, and
    // the emoji lies outside the 16-bit range.
    before.ImagePath = L"/home/józef/\"A\" & <B>\n😀";
    // The channels are whole 255ths, so that they come back exactly.
    before.Colors[19] = Colour(1 / 255.0f, 2 / 255.0f, 254 / 255.0f, 1.0f);
    before.Thickness[6] = 5;
    before.Arches[1] = false;
    before.PivotMeasurements[0] = 3.25;
    before.SetToothValue(11, 7.5);
    before.SetView({.Measure = 3, .State = 2, .TransX = 1.5f, .RotZ = -90, .Scale = 2, .Lower = true});
    // The root folder is there on the machine, so GetOpenPath returns it; the end of this test
    // shows what happens with a folder that isn't.
    before.OpenPath = {true, L"/"};
    before.Tabs = {4, -1};
    before.SetLayout(5);
    before.UpdateLastOpenedModels(L"/a.qz7");
    before.DatabaseServer = L"server";
    before.Database[L"lab"] = {L"n", L"a", L"u", L"p"};
    before.SennalAPI = {true, "me"};
    // The largest 32-bit value, which would be lost if it were read as a signed int.
    before.StlxContainer = {"00ff", 4294967295u};
    before.Shortcuts[0].qsKeys = "F5";
    // SetLanguage also saves. It comes last because no Save follows, and a field changed after it
    // would be missing from the file.
    before.SetLanguage(7);

    NextStart after;
    EXPECT_EQ(after.BoneThickness, 0.1f);
    EXPECT_EQ(after.XPosGrid, -1.23457e6f);
    EXPECT_EQ(after.imageRangeStart, -200);
    EXPECT_EQ(after.MaximumRedColorInStereoMode, 17);
    EXPECT_EQ(after.DecimalSeparator, 1);
    EXPECT_FALSE(after.ShowRuler);
    EXPECT_FALSE(after.ShowToolTips);
    EXPECT_TRUE(after.PrintingsAutoMode_CutHoles);
    EXPECT_FALSE(after.PrintingsAutoMode_AddForms);
    EXPECT_EQ(after.ImagePath, before.ImagePath);
    EXPECT_EQ(after.Colors, before.Colors);
    EXPECT_EQ(after.Thickness, before.Thickness);
    EXPECT_EQ(after.PlanesSize, before.PlanesSize);
    EXPECT_EQ(after.Arches, before.Arches);
    EXPECT_EQ(after.PivotMeasurements, before.PivotMeasurements);
    EXPECT_EQ(after.Teeth, before.Teeth);
    EXPECT_EQ(after.Views, before.Views);
    EXPECT_EQ(after.GetOpenPath(), L"/");
    EXPECT_EQ(after.Tabs, before.Tabs);
    EXPECT_EQ(after.Layout, 5u);
    EXPECT_EQ(after.LastOpenedModels, before.LastOpenedModels);
    EXPECT_EQ(after.DatabaseServer, L"server");
    EXPECT_EQ(after.Database.at(L"lab").DatabaseUsername, L"u");
    EXPECT_TRUE(after.SennalAPI.RememberLogin);
    EXPECT_EQ(after.SennalAPI.Login, "me");
    EXPECT_EQ(after.StlxContainer.Key, "00ff");
    EXPECT_EQ(after.StlxContainer.Mask, 4294967295u);
    EXPECT_EQ(after.Shortcuts.at(0).qsKeys, "F5");
    EXPECT_EQ(after.Language, 7u);

    // Saved again unchanged, the file stays as it is.
    const QByteArray first = Written();
    // Reading and writing must be exact opposites here, or the file would drift a little with each
    // start.
    after.Save();
    EXPECT_EQ(Written(), first);

    // A remembered folder that doesn't exist is passed over in favour of the models folder.
    after.OpenPath.Path = L"/media/a stick that is out/";
    EXPECT_EQ(after.GetOpenPath(), after.GetModelsPath());
}

TEST_F(ApplicationSettingsTest, TextThatXmlCannotHoldSpoilsNothingElse)
{
    NextStart before;
    // XML 1.0 forbids the characters 1, 0 and 0xFFFF even when escaped. They are dropped, leaving
    // "ab", and the language after them shows that the file can still be read.
    before.ImagePath = {L'a', 1, L'\0', 0xFFFF, L'b'};
    before.SetLanguage(7);
    const NextStart after;
    EXPECT_EQ(after.ImagePath, L"ab");
    EXPECT_EQ(after.Language, 7u);
}

TEST_F(ApplicationSettingsTest, FileHasItsForm)
{
    NextStart settings;
    // The same text goes into every kind of password set here, so that one search of the file
    // finds any that was written in plain form.
    settings.FtpPassword = settings.FtpImportPassword = settings.SmsApiPass = L"s3cret";
    settings.Database[L"lab"].DatabasePassword = L"s3cret";
    settings.SetRememberedPassword(L"s3cret");
    settings.WorkingDirectory.clear();
    settings.Save();

    const QByteArray text = Written();
    EXPECT_TRUE(text.startsWith("<?xml version=\"1.0\" encoding=\"UTF-8\"?>\n<!DOCTYPE settings>\n"
                                "<ApplicationSettings>\n <General>\n  <DecimalSeparator Value=\"0\"/>\n"))
        << text.left(200).toStdString();
    EXPECT_FALSE(text.contains("s3cret"));

    const QDomElement root = WrittenRoot();
    QStringList groups;
    for (QDomElement group = root.firstChildElement(); !group.isNull(); group = group.nextSiblingElement())
        groups << group.tagName();
    // The order of the groups is part of the form: a group that is added, renamed or moved has to
    // be changed here, too.
    EXPECT_EQ(groups.join(' ').toStdString(),
              "General Views Colors Auto Thickness PlanesSize Arches PivotMeasurements Paths Tabs Layout "
              "LastOpenedModels SmsApiLogin SmsApiPass ResetSoftwareGUI ExportDirectory Shortcuts Teeth "
              "Language Database SennalAPI StlxContainer ProductionService");
    const auto count = [&](const char* group) { return root.firstChildElement(group).childNodes().count(); };
    EXPECT_EQ(count("General"), 90);
    EXPECT_EQ(count("Auto"), 9);
    // Fewer than the 96 shortcuts held in memory: 14 of them aren't written.
    EXPECT_EQ(count("Shortcuts"), 82);
    EXPECT_EQ(count("Database"), 1);
    EXPECT_EQ(root.firstChildElement("General").lastChildElement().tagName(), "SoftTissueMovementMultiplier");
}

TEST_F(ApplicationSettingsTest, ReadsWhatOthersWrote)
{
    // The root's name doesn't matter, but that of a group does, down to its case: the 0 in
    // "general" never reaches ShowRuler. The content mixes wrong types, values out of range,
    // repeated elements and missing attributes; each is expected to cost its own value only, not
    // those beside it.
    Write(R"(<Other>
<general><ShowRuler Value="0"/></general>
<Paths><OpenPath Value="0" ImagePath="/late" Path="/unused"/></Paths>
<General>
 <!-- a note -->
 <ShowCoordinate Value="true"/><ShowToolTips Value="true"/><GridXY Value="01"/><UseUserPictureTag2 Value="01"/>
 <SharpenFactor Value="9"/><MaximumRedColorInStereoMode Value="300"/><imageRangeStart Value="-3.7"/>
 <imageRangeEnd Value="1e30"/><BoneThickness Value="thick"/><SafetyZoneSize Value="nan"/>
 <ConeSize/><ConeSize Value="4"/><ConeSize Value="5"/><ImagePath Value="/early"/>
</General>
<Views>
 <View Measure="2" State="0" Scale="3" Upper="1"/><Any Measure="2" State="9" TransX="4"/><View Scale="8"/>
</Views>
<Colors><A Index="19" Value="255"/><B Index="99" Value="255"/><C Value="1"/></Colors>
<Tabs><Tab Value="3"/><Tab/><Other Value="4"/></Tabs>
<Layout Value="3"/>
<LastOpenedModels>
 <Model Index="4" Path="/out"/><Model Index="-1" Path="/out"/><Model Index="3" Path="/in"/>
</LastOpenedModels>
<Database>
 <A Index="x" DatabaseName="1" DatabaseAddress="" DatabaseUsername="" DatabasePassword=""/>
 <B Index="x" DatabaseName="2" DatabaseAddress="" DatabaseUsername="" DatabasePassword=""/>
 <C Index="y" DatabaseName="3" DatabaseAddress="" DatabaseUsername=""/>
</Database>
<SennalAPI RememberLogin="1"/>
<Shortcuts>
 <Shortcut Index="10" Value="F1" Membership="0"/><Shortcut Index="51" Value="F2" Membership="0"/>
</Shortcuts>
</Other>)");
    const NextStart settings;
    EXPECT_TRUE(settings.ShowRuler);
    // The word "true" doesn't switch a flag on.
    EXPECT_FALSE(settings.ShowCoordinate);
    EXPECT_FALSE(settings.ShowToolTips);
    // Flags don't all follow one rule: "01" is false for GridXY but true for UseUserPictureTag2.
    // Sharing one reader between them would change what existing files mean.
    EXPECT_FALSE(settings.GridXY);
    EXPECT_TRUE(settings.UseUserPictureTag2);
    EXPECT_EQ(settings.SharpenFactor, 5);
    // Only the low eight bits stay: 300 - 256 = 44.
    EXPECT_EQ(settings.MaximumRedColorInStereoMode, 44);
    // The fraction is cut off towards zero, so -3.7 gives -3. The 1e30 after it fits no integer
    // and gives 0.
    EXPECT_EQ(settings.imageRangeStart, -3);
    EXPECT_EQ(settings.imageRangeEnd, 0);
    // Text that isn't a number, and "nan" as well, gives 0.
    EXPECT_EQ(settings.BoneThickness, 0.0f);
    EXPECT_EQ(settings.SafetyZoneSize, 0.0f);
    // Of several elements with the same name the last one wins: no value, then 4, then 5.
    EXPECT_EQ(settings.ConeSize, 5u);
    // Paths stands before General in the file, yet its value wins. The order in which groups are
    // applied is fixed and doesn't follow the file.
    EXPECT_EQ(settings.ImagePath, L"/late");
    EXPECT_EQ(settings.GetOpenPath(), settings.GetModelsPath());
    // 32 defaults and two new ones: the first element changes the existing view 2/0, the other two
    // are appended. The tag's name plays no part, as "Any" is taken, too.
    ASSERT_EQ(settings.Views.size(), 34u);
    EXPECT_EQ(settings.GetView(2, 0).Scale, 3.0f);
    EXPECT_EQ(settings.GetView(2, 9).Scale, 3.0f);
    // What an element leaves out is carried over from the one before it: State 9 and TransX 4 come
    // from the second element, Upper from the first. Measure is the exception and becomes -1.
    EXPECT_EQ(settings.Views[33], (ApplicationSettings::ViewSetting{
                                      .Measure = -1, .State = 9, .TransX = 4, .Scale = 8, .Upper = true}));
    // The colour is one number with red in its lowest byte, so 255 is pure red. Index 99 is
    // outside the table and doesn't make it grow.
    EXPECT_EQ(settings.GetColor(19), Colour(1, 0, 0, 1));
    EXPECT_EQ(settings.Colors.size(), 33u);
    // The tab without a value and the element with another name are both skipped.
    EXPECT_EQ(settings.Tabs, std::vector<int32_t>{3});
    // 3 isn't accepted as a layout and becomes 0, whereas 5 is kept in the other tests.
    EXPECT_EQ(settings.Layout, 0u);
    // There are slots 0 to 3, so the indexes 4 and -1 are dropped.
    EXPECT_EQ(settings.LastOpenedModels, (std::array<std::wstring, 4>{L"", L"", L"", L"/in"}));
    // For databases the first entry with an index wins, unlike repeated values in General. Entry y
    // is dropped because it has no password attribute; an empty one, as in x, is enough.
    ASSERT_EQ(settings.Database.size(), 1u);
    EXPECT_EQ(settings.Database.at(L"x").DatabaseName, L"1");
    EXPECT_FALSE(settings.SennalAPI.RememberLogin);
    EXPECT_EQ(settings.Shortcuts.at(10).qsKeys, "F1");
    EXPECT_EQ(settings.Shortcuts.size(), 96u);
}

TEST_F(ApplicationSettingsTest, DamagedFileLeavesTheDefaultsOfWhatIsMissing)
{
    NextStart before;
    before.ConeSize = 8;
    before.Layout = 5;
    before.Language = 7;
    before.ProductionService.ServiceUrl = "https://production.example/a";
    before.Save();
    const QByteArray whole = Written();
    const NextStart sound;
    // The damage describes the latest read, so a sound file has to leave none behind.
    EXPECT_FALSE(Kiru::GetSettingsDamage());

    // Values before the cut are used and those after it keep their defaults: ConeSize stands
    // before GridXY, Language in a later group.
    Write(whole.left(whole.indexOf("<GridXY")));
    const NextStart half;
    EXPECT_EQ(half.ConeSize, 8u);
    EXPECT_EQ(half.Language, 1u);
    EXPECT_EQ(half.Views.size(), 32u);

    // The first thing that the next start does is to write the file anew.
    QByteArray edited = whole;
    // An ampersand that starts no entity is an XML error. It sits in ProductionService, the last
    // group, so Layout has been read by then.
    edited.replace("example/a", "example/a?b&c");
    for (int nStart = 0; nStart < 2; ++nStart) {
        Write(edited);
        NextStart start;
        const auto damage = Kiru::GetSettingsDamage();
        ASSERT_TRUE(damage);
        // Lines count from 1: the line breaks before the error, plus one.
        EXPECT_EQ(damage->nLine, edited.left(edited.indexOf("b&c")).count('\n') + 1);
        EXPECT_EQ(start.Layout, 5u);
        start.Save();
        // Save replaces the damaged file, so the copy made of it must hold the user's edit byte
        // for byte.
        EXPECT_EQ(Kiru::Fixtures::ReadFile(QString::fromStdWString(damage->keptAs)), edited);
        // The count is the same in both rounds: meeting the same damaged content again leaves no
        // further file behind.
        EXPECT_EQ(QDir(Folder()).entryList({"*damaged*"}).size(), 2);
    }

    // Contents of which nothing can be used. The 300000 nested elements would exhaust the stack of
    // a reader that calls itself for each level. These files could be opened, though, so the
    // settings aren't out of reach, only at their defaults.
    for (const QByteArray& content : {QByteArray(), whole.left(30), QByteArray(5000, '\0'), QByteArray("<"),
                                      QByteArray("<a>").repeated(300000),
                                      QByteArray("<a>").repeated(300000).prepend("<?xml version='9'?>")}) {
        Write(content);
        const NextStart nothing;
        EXPECT_FALSE(nothing.AreOutOfReach());
        EXPECT_EQ(nothing.ConeSize, 3u);
        EXPECT_EQ(nothing.Layout, 0u);
    }
}

TEST_F(ApplicationSettingsTest, SettingsThatComeLateAreNotLost)
{
    NextStart before;
    // A missing file is normal on a first start and must not be mistaken for one that can't be
    // reached.
    EXPECT_FALSE(before.AreOutOfReach()) << "the first start";
    before.ProductionService.ServiceUrl = "https://production.example/";
    before.Language = 7;
    before.ConeSize = 8;
    before.Save();

    // Another program holds the file, or the disk with the documents isn't there yet.
    for (const QString& away : {FileName(), home_.filePath("Documents")}) {
        SCOPED_TRACE(away.toStdString());
        ASSERT_TRUE(QFile::rename(away, home_.filePath("away")));
        // A folder with the file's name, or a plain file where Documents should be, blocks the
        // path even for an administrator.
        if (away == FileName())
            QDir().mkdir(away);
        else
            Kiru::Fixtures::WriteFile(away, "in the way");
        NextStart late;
        EXPECT_TRUE(late.AreOutOfReach());
        EXPECT_EQ(late.Language, 1u);
        late.ConeSize = 9;
        // The file can't be written now. The change has to stay in the object until a later Save
        // gets through.
        late.Save();
        // QFile::remove fails on a folder, and rmdir then takes it away, so one line clears both
        // kinds of obstacle.
        ASSERT_TRUE(QFile::remove(away) || QDir().rmdir(away));
        ASSERT_TRUE(QFile::rename(home_.filePath("away"), away));
        // Now that the file is back, Save takes over what the session hasn't touched, such as
        // Language 7, and keeps ConeSize 9. Writing the object as it stood would replace the
        // user's file with defaults.
        late.Save();
        EXPECT_EQ(late.Language, 7u);
        EXPECT_FALSE(late.AreOutOfReach());

        const NextStart after;
        EXPECT_EQ(after.ProductionService, before.ProductionService);
        EXPECT_EQ(after.Language, 7u);
        EXPECT_EQ(after.ConeSize, 9u) << "what the session has changed";
    }
}

TEST_F(ApplicationSettingsTest, WhatIsWrittenMeanwhileStays)
{
    NextStart first;
    first.Save();
    // Both objects start from the same file, so second knows nothing of what first changes next.
    NextStart second;
    first.ProductionService.ServiceUrl = "https://production.example/";
    first.GridXY = true;
    first.LastOpenedModels[0] = L"/first";
    first.Save();
    second.GridYZ = true;
    second.LastOpenedModels[0] = L"/second";
    // Only what second itself has changed is put into the file; the address and GridXY from first
    // stay. Where both changed the same slot, the later save wins.
    second.Save();
    const NextStart after;
    EXPECT_EQ(after.ProductionService, first.ProductionService);
    EXPECT_TRUE(after.GridXY && after.GridYZ);
    EXPECT_EQ(after.LastOpenedModels[0], L"/second");
}

TEST_F(ApplicationSettingsTest, FailedSaveKeepsTheFileAndIsLogged)
{
    NextStart settings;
    settings.Save();
    const QByteArray before = Written();

    // Not even root can put a file in the place of a folder.
    QFile::rename(FileName(), Folder("kept"));
    QDir().mkpath(FileName());
    // The prefix is a global, so it is put back right after the one call that is meant to log.
    const std::wstring logBefore = Kiru::Utils::LogFilePrefix;
    Kiru::Utils::LogFilePrefix = Folder("logs/Log").toStdWString();
    // Saves as well, and fails because of the folder. The new language still holds for this
    // session.
    settings.SetLanguage(2);
    Kiru::Utils::LogFilePrefix = logBefore;
    EXPECT_EQ(QDir(Folder("logs")).entryList(QDir::Files).size(), 1);
    EXPECT_EQ(settings.Language, 2u);

    // The folder has to go before the kept file can take its name again.
    QDir().rmdir(FileName());
    QFile::rename(Folder("kept"), FileName());
    EXPECT_EQ(Written(), before);
}

TEST_F(ApplicationSettingsTest, FoldersLieInTheDocuments)
{
    QDir(Folder()).removeRecursively();
    ApplicationSettings::CreateFolders();
    // The upload and attachment folders aren't among them; the former is made when GetUploadPath
    // asks for it.
    EXPECT_EQ(QDir(Folder()).entryList(QDir::Dirs | QDir::NoDotAndDotDot).join(' ').toStdString(),
              "autosave dbmodels images interview logs macro meta models temporary");
    // Somebody may tidy up while the program runs.
    QDir(Folder()).removeRecursively();
    // Each of these calls makes its own folder if it is gone, so afterwards just the three that
    // were asked for exist.
    EXPECT_EQ(ApplicationSettings::GetUploadPath(), Folder("upload/").toStdWString());
    EXPECT_EQ(ApplicationSettings::GetAutosavePath(), Folder("autosave/").toStdWString());
    EXPECT_EQ(ApplicationSettings::GetModelsPath(), Folder("models/").toStdWString());
    EXPECT_EQ(QDir(Folder()).entryList(QDir::Dirs | QDir::NoDotAndDotDot),
              QStringList({"autosave", "models", "upload"}));
}

TEST_F(ApplicationSettingsTest, BarcodeFolderStaysWithinTheModels)
{
    NextStart settings;
    const struct {
        const wchar_t* barcode;
        const char* folder;
    } cases[] = {
        {L"", "models/"},         {L"4711", "models/4711/"},
        {L"..", "models/__/"},    {L"../../x", "models/_._.._x/"},
        {L"a\\b", "models/a_b/"},
    };
    // Slashes and backslashes become underscores, so a barcode is always a single folder name. A
    // dot at the start or end is replaced, too: in "../../x" the first dot and both slashes
    // change, which gives "_._.._x". An empty barcode means the models folder itself.
    for (const auto& [barcode, folder] : cases) {
        settings.wsCaseBarcode = barcode;
        EXPECT_EQ(settings.GetBarcodeModelsPath(), Folder(folder).toStdWString());
    }
}

TEST_F(ApplicationSettingsTest, UploadPathsAreFoundAtTheStart)
{
    // Fills the global paths from the current HOME. It also has to make the upload folder, which
    // the fixture's CreateFolders leaves out.
    Kiru::FindUploadPaths();
    EXPECT_EQ(Kiru::ApplicationFolderPath, Folder().toStdWString());
    EXPECT_EQ(Kiru::UploadHistoryFilePath, Folder("VelmoraUploads.xml").toStdWString());
    EXPECT_TRUE(QDir(Folder("upload")).exists());
}

TEST_F(ApplicationSettingsTest, RecentFilesAreInOrder)
{
    using Slots = std::array<std::wstring, 4>;
    const struct {
        Slots before;
        const wchar_t* path;
        Slots after;
    } cases[] = {
        {{L"", L"", L"", L""}, L"1", {L"1", L"", L"", L""}},
        {{L"1", L"2", L"3", L"4"}, L"5", {L"5", L"1", L"2", L"3"}},
        {{L"1", L"2", L"3", L"4"}, L"3", {L"3", L"1", L"2", L"4"}},
        {{L"1", L"2", L"3", L"4"}, L"1", {L"1", L"2", L"3", L"4"}},
        {{L"1", L"2", L"", L""}, L"", {L"", L"1", L"2", L""}},
    };
    NextStart settings;
    for (const auto& [before, path, after] : cases) {
        settings.LastOpenedModels = before;
        // A new path pushes out the last one; a known path moves to the front and only those
        // before it shift. So 3 in 1, 2, 3, 4 gives 3, 1, 2, 4. An empty path is treated alike:
        // the first empty slot moves to the front.
        settings.UpdateLastOpenedModels(path);
        EXPECT_EQ(settings.LastOpenedModels, after);
    }
}

TEST_F(ApplicationSettingsTest, PasswordIsRememberedScrambled)
{
    NextStart settings;
    for (const std::wstring password : {L"", L"zażółć 😀", L"0123456789012345678901234567890123456789"}) {
        settings.SetRememberedPassword(password);
        EXPECT_EQ(settings.GetRememberedPassword(), password);
        // An empty password has nothing to scramble, so it is left out of the comparison.
        EXPECT_TRUE(password.empty() ||
                    settings.wsRememberedPassword != QString::fromStdWString(password).toUtf8());
    }
}

TEST_F(ApplicationSettingsTest, StudyFileTags)
{
    // The letters are packed with the first one in the lowest byte, which gives 0x5A514B.
    EXPECT_EQ(ApplicationSettings::GetStudyFileTag(), 'K' | 'Q' << 8 | 'Z' << 16);
    std::vector<uint32_t> tags;
    for (const auto& tag : ApplicationSettings::GetStudyFileTags())
        tags.push_back(tag.nTag);
    EXPECT_EQ(tags, (std::vector<uint32_t>{0x60455A, ApplicationSettings::GetStudyFileTag(), 0x05455A}));
}

} // namespace

/*
 * Takes one writing function after another to a disk that has too little room, and checks that the
 * older file of that name is left as it was. A single generated study feeds a table of paths and
 * functions, and one loop leads each entry through the same rounds: a good write to learn the
 * size, a small old file in its place, two writes that have to fail, and a last one that has to
 * succeed. The functions work on shared objects by reference, so the set-up has to be complete
 * before the loop.
 */
#include "kiru/aligners/casealigners.h"
#include "kiru/aligners/models/stagearchive.h"
#include "kiru/aligners/models/stagemodels.h"
#include "kiru/aligners/report/alignerspdfgenerator.h"
#include "kiru/brackets/casebrackets.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/implants/implantlayer.h"
#include "kiru/service/uploadhistory.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/settings/uploadpaths.h"
#include "kiru/studies/study.h"
#include "tests/support/fixtures/files.h"
#include "tests/support/fixtures/teethstudy.h"
#include "tests/support/objects.h"
#include "tests/support/system.h"
#include "velmora/tabs/export/geometryobjectexporter.h"
#include "velmora/tabs/export/plainstl.h"

#include <QDesktopServices>
#include <QDir>
#include <QTemporaryDir>
#include <QTextBrowser>
#include <gtest/gtest.h>

#include <functional>

namespace Kiru::Fixtures
{
namespace
{

/// Each kind of file that the programs write, over an older one, while there is room for a part of it.
TEST(FullDisk, EveryFileIsWholeOrTheOldOneStays)
{
    Studies::Study study(false);
    MakeTeethStudy(study, GeneratedTeeth(8000), {.bBrackets = true});
    Geometry::Geometry& document = *study.GetCurrentGeometry();
    Geometry::GeometryObject& jaw = *study.GetGeometry(0)->vObjects.at(0);
    constexpr uint32_t FirstModel = Aligners::GetStageModelCode(true, 0);
    AddSurface(document, JawModel(8000, true), static_cast<int>(FirstModel));
    // The key is the code that the surface was added with just above. Without that surface the
    // lookup would have nothing to dereference.
    document.GetAligners().mapStageMeshes.emplace(FirstModel, *document.GetGeometryObjectOfType(FirstModel));

    // The report shows its folder.
    QTextBrowser desktop;
    // A file link that is opened from here on goes to this browser, where nothing listens, and not
    // to a program of the desktop. The handler is taken away at the end, before the browser that
    // it points to is gone.
    QDesktopServices::setUrlHandler("file", &desktop, "anchorClicked");

    const QTemporaryDir folder;
    const std::wstring base = folder.path().toStdWString() + L"/case";
    ApplicationSettings::CreateFolders();
    // Asked for once: it reads its file each time.
    const Utils::UploadHistory& uploads = *Utils::UploadHistory::GetInstance();
    const struct {
        std::wstring path;
        std::function<bool()> write;
    } files[] = {
        {base + L".zev", [&] { return SaveStudy(study, base + L".zev"); }},
        {base + L".qz7",
         [&] {
             study.SetModelFilePath(base + L".qz7", nullptr, true);
             return study.Save();
         }},
        {base + L".stl", [&] { return Tabs::WritePlainStl(jaw, nullptr, base + L".stl"); }},
        {base + L".stlx",
         [&] {
             // The exporter is given folder and name apart, so both have to add up to the path of
             // this entry, or the loop would look at the wrong file.
             Geometry::Exporters::GeometryObjectExporter exporter;
             exporter.SetExportFolder(folder.path().toStdWString());
             exporter.SetExportName(L"case");
             exporter.SetSilent(true);
             return exporter.ExportToFile(&jaw, nullptr, nullptr);
         }},
        {base + L"_sleeve.stlx",
         [&] {
             Implants::GuidingLayer sleeve;
             sleeve.vecVertices = jaw.vecVertices;
             sleeve.vecFaces = jaw.vecFaces;
             sleeve.wsExportPath = base + L"_sleeve.stlx";
             return sleeve.ExportToSTL(nullptr);
         }},
        {base + L".zip", [&] { return Aligners::WriteStageArchive(document, base + L".zip", {}, nullptr); }},
        {base + L".pdf",
         [&] {
             Geometry::AlignersPdfGenerator generator(&document);
             generator.wsPath = base + L".pdf";
             generator.GeneratePDF();
             // The call above hands back no result that is used; an empty error text counts as
             // success.
             return generator.GetError().isEmpty();
         }},
        {base + L".xml", [&] { return document.GetBrackets().SaveBracketsXml(base + L".xml"); }},
        {ApplicationSettings::GetApplicationDataPath() + L"VelmoraSettings.xml",
         [] { return ApplicationSettings::GetInstance()->Save(); }},
        {UploadHistoryFilePath, [&] { return uploads.Save(); }},
    };
    for (const auto& [path, write] : files) {
        const QString name = QString::fromStdWString(path);
        SCOPED_TRACE(name.toStdString());
        ASSERT_TRUE(write());
        const qint64 nSize = QFileInfo(name).size();
        ASSERT_GT(nSize, 0);
        ASSERT_TRUE(WriteFile(path, "<old/>"));
        // Hidden files are listed too, so that a half-written temporary file which is left behind
        // shows up.
        const QStringList names = QFileInfo(name).dir().entryList(QDir::Files | QDir::Hidden);
        // Once far too little room and once a single byte short: a file of 1000 bytes gets 500 and
        // then 999.
        for (const qint64 nRoom : {nSize / 2, nSize - 1}) {
            const FullDisk disk(static_cast<quint64>(nRoom));
            EXPECT_FALSE(write());
            EXPECT_EQ(ReadFile(name), "<old/>");
            EXPECT_EQ(QFileInfo(name).dir().entryList(QDir::Files | QDir::Hidden), names);
        }
        // The shortage ended with the scope of the loop above, so the same function has to work
        // again.
        EXPECT_TRUE(write());
        EXPECT_NEAR(static_cast<double>(QFileInfo(name).size()), static_cast<double>(nSize), 100);
    }
    QDesktopServices::unsetUrlHandler("file");
}

} // namespace
} // namespace Kiru::Fixtures

#include "kiru/aligners/report/alignerspdfgenerator.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/studies/study.h"
#include "tests/support/fixtures/teethstudy.h"
#include "tests/support/keeppicture.h"
#include "tests/support/stagemodels.h"

#include <QDesktopServices>
#include <QImage>
#include <QSignalSpy>
#include <QTemporaryDir>
#include <QTextBrowser>
#include <gtest/gtest.h>

using namespace Kiru;
using namespace Kiru::Fixtures;
using Geometry::AlignersPdfGenerator;

namespace
{

class ReportTest : public testing::Test
{
protected:
    // Qt calls the named method of this object for each file address that is opened. Here that is
    // a signal, so nothing is shown and the spy records the address. The handler is removed before
    // the browser is destroyed.
    ReportTest() { QDesktopServices::setUrlHandler("file", &desktop, "anchorClicked"); }
    ~ReportTest() override { QDesktopServices::unsetUrlHandler("file"); }

    // Row 0 is the start, hence one row more than there are stages, and a stage's number is its
    // index.
    void Make(int nStages)
    {
        MakeTeethStudy(study, GeneratedTeeth(8000), {.nStages = nStages});
        pCase = study.GetGeometry(study.GetGeometryCount() - 1);
        pCase->parameters.stripping.vStageDistances.resize(nStages + 1);
    }
    // Negative depths are overlaps and positive ones are gaps. Make has to come first, with at
    // least nStage stages, as the row is not checked.
    void SetDepth(int nStage, int nFirst, int nSecond, float fDepth)
    {
        pCase->parameters.stripping.vStageDistances[nStage]
            .mapDistances[{GetToothCode(nFirst), GetToothCode(nSecond)}] = fDepth;
    }
    /// The error.
    QString Write()
    {
        AlignersPdfGenerator generator(pCase);
        generator.wsPath = path.toStdWString();
        generator.date = QDate(2024, 3, 9);
        generator.sCaseName = "Nowak 4711";
        const QSignalSpy finished(&generator, &AlignersPdfGenerator::finished);
        generator.GeneratePDF();
        // The signal must come once after success and not at all after an error.
        EXPECT_EQ(finished.size(), generator.GetError().isEmpty() ? 1 : 0);
        return generator.GetError();
    }
    QString ReadText() { return RunProgram("pdftotext", {"-raw", path, "-"}); }
    QImage Render(const QString& name)
    {
        // The last argument is the root of the picture's name, to which the tool adds the ending:
        // report.pdf becomes report.pdf.png.
        RunProgram("pdftoppm", {"-png", "-singlefile", "-r", "150", path, path});
        const QImage page(path + ".png");
        KeepPicture(page, name);
        return page;
    }
    /// Between these parts of the page's height.
    static bool Has(const QImage& page, const QColor& colour, double fTop, double fBottom)
    {
        // Looks at every second row and every fourth column for exactly this colour, so it finds
        // filled areas but can miss thin lines, and blended edges do not count.
        for (int y = static_cast<int>(page.height() * fTop); y < page.height() * fBottom; y += 2) {
            for (int x = 0; x < page.width(); x += 4) {
                if (page.pixel(x, y) == colour.rgb())
                    return true;
            }
        }
        return false;
    }

    Studies::Study study{false};
    Geometry::Geometry* pCase = nullptr;
    QTemporaryDir folder;
    QString path = folder.filePath("report.pdf");
    /// Anything with a signal that takes an address.
    QTextBrowser desktop;
    QSignalSpy opened{&desktop, &QTextBrowser::anchorClicked};
};

TEST_F(ReportTest, OverlapsAreStrippingInEitherJawAndGapsAreNot)
{
    // Depths are totals up to their stage, so 11 and 21 need 0.3 and not 0.1 + 0.3, half of it on
    // each tooth. The gap of 0.8 between 15 and 16 must add no third amount in mm.
    Make(2);
    SetDepth(1, 11, 21, -0.1f);
    SetDepth(2, 11, 21, -0.3f);
    SetDepth(2, 33, 34, -0.5f);
    SetDepth(2, 15, 16, 0.8f);
    ASSERT_EQ(Write(), "");

    const QString text = ReadText();
    for (const char* expected :
         {"Nowak 4711", "09-03-2024", "0.3 mm", "(0.15+0.15)", "0.5 mm", "(0.25+0.25)"})
        EXPECT_EQ(text.count(expected), 1) << expected;
    EXPECT_EQ(text.count("mm"), 2);
    // In the cells of both teeth.
    EXPECT_EQ(text.count("0.05"), 2);
    ASSERT_EQ(opened.size(), 1);
    // The folder is opened, not the report itself.
    EXPECT_EQ(opened[0][0].toUrl().toLocalFile(), folder.path());
    Render("report_2");
}

TEST_F(ReportTest, SumsOfNeighbouringContactsStandApart)
{
    Make(2);
    SetDepth(2, 34, 35, -0.5f);
    SetDepth(2, 33, 34, -0.5f);
    ASSERT_EQ(Write(), "");
    // With -bbox the tool writes one line per word, holding its edges and its text. Both sums read
    // alike, so only their places tell them apart.
    QStringList places = RunProgram("pdftotext", {"-bbox", path, "-"}).split('\n').filter("(0.25+0.25)");
    ASSERT_EQ(places.size(), 2);
    // The lines start with xMin, so sorting them as text puts the left one first as long as both
    // numbers have equally many digits before the point.
    places.sort();
    const auto read = [](const QString& word, const QString& edge) {
        return word.section(edge + "=\"", 1).section('"', 0, 0).toDouble();
    };
    EXPECT_GT(read(places[1], "xMin"), read(places[0], "xMax"));
}

TEST_F(ReportTest, ThirdMolarsCountThoughTheDrawingHasNone)
{
    Make(2);
    // 17 becomes 18 before 16 becomes 17; the other way round, two teeth would be called 17 when
    // the next one is looked up.
    pCase->GetToothObjectByNumber(17)->typeCode = GetToothCode(18);
    pCase->GetToothObjectByNumber(16)->typeCode = GetToothCode(17);
    // One that moves without touching any other, and one that stays.
    for (const int nNumber : {37, 47})
        pCase->GetToothObjectByNumber(nNumber)->typeCode = GetToothCode(nNumber + 1);
    pCase->GetToothObjectByNumber(38)->parameters.stageTranslations[1] = 0.2f;
    pCase->GetToothObjectByNumber(48)->parameters.stageTranslations.clear();
    pCase->GetToothObjectByNumber(48)->parameters.stageRotations.clear();
    auto& stages = pCase->GetToothObjectByNumber(18)->parameters.stageMatrices;
    // Copies of stage 2 lengthen the plan of this one tooth to 19, although the case was made with
    // two stages.
    for (int nStage = 3; nStage <= 19; ++nStage)
        stages[nStage] = stages[2];
    SetDepth(2, 17, 18, -0.9f);
    ASSERT_EQ(Write(), "");

    // Split into whole words, so that "0.9" is not also found inside a longer number.
    const QStringList words = ReadText().simplified().split(' ');
    for (const char* expected : {"0.9", "18-17", "(0.45+0.45)"})
        EXPECT_EQ(words.count(expected), 1) << expected;
    EXPECT_TRUE(words.contains("19")) << "the last aligner";
    EXPECT_TRUE(words.contains("38"));
    EXPECT_FALSE(words.contains("48"));
    Render("report_third_molar");
}

TEST_F(ReportTest, TeethThatCloseAGapAreNamed)
{
    Make(2);
    pCase->RemoveObject(Geometry::GeometryObjectRef(pCase->GetToothObjectByNumber(14)));
    SetDepth(2, 13, 15, -0.7f);
    ASSERT_EQ(Write(), "");

    const QStringList words = ReadText().simplified().split(' ');
    for (const char* expected : {"0.7", "15-13", "(0.35+0.35)"})
        EXPECT_EQ(words.count(expected), 1) << expected;
    // Once in the sum (0.35+0.35) and once in the cell of each tooth.
    EXPECT_EQ(words.filter("0.35").size(), 3) << "also in the cells of both teeth";
    Render("report_gap");
}

TEST_F(ReportTest, CellsShowHowMuchOfTheLimitAStageTakes)
{
    const QColor light(144, 238, 144);
    Make(40);
    for (int nStage = 1; nStage <= 40; ++nStage)
        SetDepth(nStage, 21, 22, -0.01f * static_cast<float>(nStage));
    auto& steps = pCase->GetGeometryObjectOfType(GetToothCode(33))->parameters.stageTranslations;
    // With a limit of 1 the length of a step is its load. Only stage 20 of tooth 33 gets one, and
    // the pairs lie on both sides of the two borders: 0.94 and 0.95, 1.04 and 1.05.
    pCase->parameters.fMaxMovePerStep = 1;
    for (const auto& [fLoad, colour] :
         {std::pair(0.94f, light), {0.95f, Qt::green}, {1.04f, Qt::green}, {1.05f, Qt::red}}) {
        for (auto& [nStage, fStep] : steps)
            fStep = nStage == 20 ? fLoad : 0;
        ASSERT_EQ(Write(), "");
        const QImage page = Render("report_40");
        // Exactly one of the three colours may appear in the lower part of the page. The search
        // starts at 0.68 because the mark of the attachment, higher up, is green as well.
        for (const QColor& other : {light, QColor(Qt::green), QColor(Qt::red)})
            EXPECT_EQ(Has(page, other, 0.68, 1), other == colour) << fLoad;
        EXPECT_TRUE(Has(page, Qt::green, 0.5, 0.6)) << "the mark of the attachment on 33";
    }
}

TEST_F(ReportTest, NoStagesAreNoErrorButAFailedWriteIs)
{
    // Make has not been called yet, so the generator gets a null case.
    EXPECT_EQ(Write(), "No geometry sent to thread");
    Make(0);
    // The folder "none" does not exist, so the file cannot be created. The error must name the
    // path, and no folder may be opened.
    path = folder.filePath("none/report.pdf");
    EXPECT_TRUE(Write().contains(path));
    EXPECT_TRUE(opened.isEmpty());
    path = folder.filePath("report.pdf");
    ASSERT_EQ(Write(), "");
    EXPECT_FALSE(ReadText().contains("17"));
}

} // namespace

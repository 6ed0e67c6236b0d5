#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/components/measurementedit.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometryjob/toolparameters.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/study.h"
#include "tests/support/fixtures/teethstudy.h"
#include "tests/velmora/print/printtest.h"
#include "velmora/components/agilefiledialog.h"
#include "velmora/components/chart/measurementsdiagram.h"
#include "velmora/controller/applytocontroller.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/workflow.h"

#include <QAbstractButton>
#include <QLabel>
#include <QTest>

using namespace Kiru;
using namespace Kiru::Fixtures;
using Components::MeasurementsDiagram;
using Controller::FileControler;

namespace
{

class BondingTest : public PrintTest
{
protected:
    ~BondingTest() override { *Tabs::GetWaferParameters() = {}; }

    /// "case.zev": the scans, and a set-up with brackets that nobody has accepted, as prepare leaves it.
    void WriteStudy(const Dentition& teeth, TeethForm form,
                    const std::function<void(uint32_t, Brackets::BracketData&)>& prepare = {})
    {
        Studies::Study study(false);
        MakeTeethStudy(study, teeth, {0, false, form, true});
        for (const auto& [nSlot, pBracket] : study.GetCurrentGeometry()->GetBrackets().mapBrackets) {
            pBracket->data.accepted = false;
            if (prepare)
                prepare(nSlot, pBracket->data);
        }
        ASSERT_TRUE(SaveStudy(study, Path(L"case.zev")));
    }
    void Choose(const QString& work)
    {
        for (auto* pButton : editor.panel.findChildren<QAbstractButton*>()) {
            if (pButton->accessibleName().contains(work))
                QTest::mouseClick(pButton, Qt::LeftButton);
        }
        editor.Click("Start the chosen work");
    }
    void StartBonding()
    {
        Choose("IPA splint");
        editor.ChooseFile("Mandible", "case.zev");
        Next();
    }
    void Next() { editor.Click("Go to next step"); }
    void AcceptAll() { editor.Click("Accept all brackets where they stand"); }
    void CreateJigs() { editor.Click("Make a wafer with a jig for every accepted bracket"); }
    void ExportJigs() { editor.Click("Write the wafers and the report"); }
    template <typename Widget>
    Widget& GetShown(const QString& name = {})
    {
        for (auto* pWidget : editor.panel.findChildren<Widget*>(name)) {
            if (pWidget->isVisible())
                return *pWidget;
        }
        throw std::runtime_error("not shown");
    }
    static size_t CountObjects() { return FileControler::GetInstance()->GetGeometry()->vObjects.size(); }
    static void ExpectWafer(const std::wstring& path)
    {
        const SurfaceFacts facts = Examine(ReadPrintedStl(path));
        EXPECT_TRUE(facts.IsSolid() && facts.nParts == 1) << facts;
    }
    static Dentition GetTeeth() { return RealTeeth(true).IsEmpty() ? GeneratedTeeth() : RealTeeth(true); }

    const QString upperName = "Name of the file of the upper wafer";
};

TEST_F(BondingTest, ThermoformingFromTheStudyToTheUploadFolder)
{
    WriteStudy(GetTeeth(), TeethForm::SeparateTeeth);
    Choose("thermoforming");
    emit GetShown<Components::AgileFileDialog>().FilePicked(folder.filePath("case.zev"));
    ASSERT_EQ(GetStep(), 2u);
    editor.Click("Unite each jaw with its brackets");
    ASSERT_EQ(CountObjects(), 2u);
    editor.TakePicture("thermal_2");
    editor.WillAnswer("no brackets to add", "OK");
    editor.Click("Unite each jaw with its brackets");
    Next();
    Next();
    editor.WillAnswer("2 models:  - case_done_u - case_done_l", "Confirm");
    editor.Click("Upload models for Conversion");
    editor.TakePicture("thermal_4");
    EXPECT_FALSE(HaveSameTriangles(ReadExport("case_done_u"), ReadExport("case_done_l")));
}

TEST_F(BondingTest, FromTheStudyToTheWafersBesideIt)
{
    const QStringList working = QDir().entryList({"*.stl"});
    WriteStudy(GetTeeth(), TeethForm::WholeJaws);
    StartBonding();
    auto& chart = GetShown<MeasurementsDiagram>();
    EXPECT_EQ(chart.GetProgress(0), MeasurementsDiagram::Missing);
    AcceptAll();
    Undo();
    EXPECT_EQ(chart.GetProgress(20), MeasurementsDiagram::Missing);
    AcceptAll();
    QTest::mouseClick(chart.GetEdit(1), Qt::LeftButton);
    ClickText("Accept bracket");
    EXPECT_EQ(chart.GetProgress(0), MeasurementsDiagram::Complete);
    EXPECT_EQ(chart.GetProgress(1), MeasurementsDiagram::Missing);
    editor.TakePicture("bonding_2");
    Next();
    CreateJigs();
    editor.TakePicture("bonding_3");
    Next();
    editor.TakePicture("bonding_4");
    Next();
    ExportJigs();
    editor.TakePicture("bonding_5");
    ExpectWafer(Path(L"case_u.stl"));
    ExpectWafer(Path(L"case_l.stl"));
    QFile report(folder.filePath("case_report.xml"));
    ASSERT_TRUE(report.open(QIODevice::ReadOnly));
    const QString text = report.readAll();
    EXPECT_EQ(text.count("<Bracket "), 28);
    EXPECT_TRUE(text.contains(QRegExp("Tooth=\"11\"[^>]*DistanseToEdge=\"4.[45]"))) << text.toStdString();
    EXPECT_EQ(QDir().entryList({"*.stl"}), working);

    const qint64 nScanSize = QFileInfo(folder.filePath("upper.stl")).size();
    const std::pair<QString, Editor::Answer> refusals[] = {{"../up.stl", {"no plain name", "OK"}},
                                                           {"", {"no plain name", "OK"}},
                                                           {"CASE_l.stl", {"Two files", "OK"}},
                                                           {"upper.stl", {"Replace them?", "No"}}};
    for (const auto& [name, answer] : refusals) {
        Type(upperName, name);
        editor.WillAnswer(answer.text, answer.button);
        ExportJigs();
    }
    EXPECT_EQ(QFileInfo(folder.filePath("upper.stl")).size(), nScanSize);
    // A folder that nobody can write to, not even an administrator.
    FileControler::GetInstance()->SetStudyFilePath(folder.filePath("upper.stl/case.zev"));
    editor.WillAnswer("Error during file export", "OK");
    ExportJigs();
}

TEST_F(BondingTest, GoesOnFromAnAutosave)
{
    WriteStudy(GeneratedTeeth(), TeethForm::SeparateTeeth,
               [](uint32_t nSlot, auto& data) { data.bracketSet = nSlot < 2; });
    StartBonding();
    AcceptAll();
    Next();
    ASSERT_TRUE(
        WaitFor([] { return QFile::exists(QString::fromStdWString(Studies::Study::GetAutoSavePath())); }));
    QTest::qWait(300);
    FileControler::GetInstance()->NewStudy();
    ASSERT_TRUE(FileControler::GetInstance()->LoadCaseFile(Studies::Study::GetAutoSavePath()));
    Controller::Workflow::GetInstance()->CreateStepsFromStudy();
    ASSERT_EQ(GetStep(), 3u);
    Controller::ApplyToController::GetInstance()->SelectJaws(Controller::ApplyToMaxilla, true);
    CreateJigs();
    Next();
    Next();
    Type(upperName, "recovered.stl");
    ExportJigs();
    ExpectWafer(ApplicationSettings::GetInstance()->GetBarcodeModelsPath() + L"recovered.stl");
}

TEST_F(BondingTest, SaysWhyThereIsNoWafer)
{
    struct Case {
        bool bLowerJaw;
        std::function<void(uint32_t, Brackets::BracketData&)> prepare;
        QString notice;
        QString reason;
    };
    const Case cases[] = {
        {true, [](uint32_t, auto& data) { data.bracketSet = false; }, "no brackets", "bracket"},
        {true, [](uint32_t nSlot, auto& data) { data.placed = nSlot != 1; }, "left out: 12.", "accepted"},
        {true, [](uint32_t, auto& data) { data.libraryId = 7, data.accepted = true; }, "unknown library",
         "librar"},
        {false, [](uint32_t, auto& data) { data.accepted = true; }, "", "jaw"}};
    Choose("IPA splint");
    for (const Case& wrong : cases) {
        Dentition teeth = GeneratedTeeth();
        if (!wrong.bLowerJaw)
            teeth.lower = {};
        WriteStudy(teeth, TeethForm::WholeJaws, wrong.prepare);
        Controller::Workflow::GetInstance()->First();
        ASSERT_TRUE(FileControler::GetInstance()->LoadFile(Path(L"case.zev")));
        Next();
        if (!wrong.notice.isEmpty()) {
            EXPECT_TRUE(GetShown<QLabel>("notice").text().contains(wrong.notice));
        }
        Next();
        const size_t nObjects = CountObjects();
        editor.WillAnswer(wrong.reason, "OK");
        CreateJigs();
        EXPECT_TRUE(editor.HasAnsweredAll() && CountObjects() == nObjects) << wrong.reason.toStdString();
        EXPECT_TRUE(editor.FindButton("Go to next step")->isEnabled());
    }
}

} // namespace

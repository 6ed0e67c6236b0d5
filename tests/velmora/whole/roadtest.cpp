/*
 * Plays the part of the user in the running editor, with clicks, file choices and answers for each
 * workflow. ChooseWork starts the workflow of the test's parameter; Work then picks a method by
 * that workflow, and the method picks its action by the current step. Advance wraps Work and makes
 * sure that exactly one step is gained. The generated teeth are kept in the fixture, because
 * marking points in the view needs their positions. ExpectFiles belongs after the work of the last
 * step, as it reads what that step has written and, for the aligners, the pDocument that Work has
 * set.
 */
#include "tests/velmora/whole/roadtest.h"

#include "kiru/aligners/casealigners.h"
#include "kiru/components/controls/measurementedit.h"
#include "kiru/components/glwidget.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/study.h"
#include "tests/support/fixtures/samples.h"
#include "tests/support/objects.h"
#include "tests/support/stagemodels.h"
#include "velmora/components/chart/measurementsdiagram.h"
#include "velmora/components/editortoolswidget.h"
#include "velmora/components/pushbutton.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/tabscontroller.h"
#include "velmora/controller/workflow.h"
#include "velmora/tabs/tabprototype.h"

#include <QTest>

#include <memory>
#include <stdexcept>

namespace Kiru::Fixtures
{

using namespace Controller;

namespace
{

// Used twice: for marking in the diagnostics workflow, and for finding the same teeth in the study
// it sends. Their last digits are 1 to 3, so WriteSmallSamples keeps their labels.
constexpr int MarkedTeeth[] = {41, 11, 12};

QDir GetModelsFolder()
{
    return QString::fromStdWString(ApplicationSettings::GetModelsPath());
}

} // namespace

std::string RoadTest::GetName(const testing::TestParamInfo<ParamType>& info)
{
    // Indexed by the value of the workflow type, which must lie between 0 and 6. A change in the
    // order of that enumeration has to be followed here.
    constexpr const char* Names[] = {
        "", "Bonding", "", "Diagnostics", "Aligners", "PrintModels", "Thermoforming"};
    return Names[info.param];
}

RoadTest::~RoadTest()
{
    // The folder itself goes too, not just what is in it, so it is created again for the next
    // test.
    GetModelsFolder().removeRecursively();
    ApplicationSettings::CreateFolders();
}

void RoadTest::WriteSmallSamples(const QString& newPatient, int nTriangles)
{
    teeth = GeneratedTeeth(nTriangles);
    patient = newPatient;
    // Labels whose last digit is above 3 become 0: 13 and 41 stay, 14 and 47 don't. This must come
    // before the samples are written, so that the files and the teeth kept here agree.
    for (LabelledJaw* pJaw : {&teeth.upper, &teeth.lower})
        std::ranges::replace_if(
            pJaw->labels, [](uint8_t nNumber) { return nNumber % 10 > 3; }, 0);
    // Written to a folder of their own first, so that the listing holds nothing but new files,
    // then moved up with the patient in front: "A" makes "Ascan_upper.stl". QFile::rename doesn't
    // replace an existing file, so a second call in one test needs another patient.
    const QDir samples(folder.filePath("samples"));
    ASSERT_TRUE(WriteSamples(samples, teeth));
    for (const QString& name : samples.entryList(QDir::Files))
        ASSERT_TRUE(QFile::rename(samples.filePath(name), folder.filePath(patient + name)));
}

void RoadTest::Restart(QList<Editor::Answer> answers)
{
    // The old editor is gone before the new one is built in the same place. Pointers into the old
    // one end here; Work fetches pDocument again, and the diagnostics fetch pView before they mark
    // teeth.
    std::destroy_at(&editor);
    std::construct_at(&editor, std::move(answers));
}

void RoadTest::ChooseWork()
{
    const auto choices =
        editor.panel.findChild<Components::EditorToolsWidget*>()->findChildren<Components::PushButton*>();
    // The place in AllWorkflows is also the place of the button: WorkflowIpa has index 2 and gets
    // the third one. A new order on the start screen needs the same order in that array.
    const auto nChoice = std::ranges::find(AllWorkflows, GetParam()) - AllWorkflows;
    QTest::mouseClick(choices.at(static_cast<int>(nChoice)), Qt::LeftButton);
    editor.Click("Start the chosen work");
    editor.TypeBarcode();
    ASSERT_EQ(Workflow::GetInstance()->GetType(), GetParam());
}

size_t RoadTest::GetStepCount()
{
    return Workflow::GetInstance()->GetStepCount();
}

void RoadTest::Work()
{
    pDocument = FileControler::GetInstance()->GetGeometry();
    switch (GetParam()) {
    case WorkflowPrintModels:
        return WorkOnPrintModels();
    case WorkflowDiagnostics:
        return WorkOnDiagnostics();
    case WorkflowIpa:
        return WorkOnBonding();
    case WorkflowThermal:
        return WorkOnThermoforming();
    default:
        return WorkOnAligners();
    }
}

void RoadTest::Advance()
{
    // Remembered because the work of some steps moves on by itself. A further Next would then
    // leave out a step.
    const size_t nFrom = GetStep();
    Work();
    if (GetStep() == nFrom)
        Next();
    pDocument = FileControler::GetInstance()->GetGeometry();
    // Thrown rather than asserted: a failed ASSERT would just return from here, and a caller that
    // loops until the last step could go round without end. From step 3, both staying at 3 and
    // landing on 5 end the test.
    if (GetStep() != nFrom + 1)
        throw std::runtime_error("no way on from step " + std::to_string(nFrom));
}

void RoadTest::LoadScans()
{
    editor.ChooseFile("Maxilla", patient + "scan_upper.stl");
    editor.ChooseFile("Mandible", patient + "scan_lower.stl");
}

void RoadTest::WorkOnPrintModels()
{
    switch (GetStep()) {
    case Import:
        return LoadScans();
    case Position:
        return editor.Click("Move both jaws to the center");
    case Contour:
        return editor.Click("Remove small objects, fill small holes and align edges");
    case Form:
        return editor.Click("Add model Base");
    case Planes:
        return editor.Click("Cut by All planes");
    case Hollow:
        return editor.Click("Create Hollow model(s)");
    case Holes:
        editor.Click("Arrange holes automatically");
        return editor.Click("Cut Holes");
    case Text:
        Type("Text on Upper model", "up");
        Type("Text on Lower model", "low");
        return editor.Click("Cut 3D Text");
    default:
        // The answer has to be ready before the click that brings up the question.
        editor.WillAnswer("", "Confirm");
        return editor.Click("Upload models for Conversion");
    }
}

void RoadTest::MarkTooth(int nNumber, size_t nBracketPoints)
{
    auto* pChart = dynamic_cast<QWidget*>(TabsController::GetInstance()->GetCurrentTab())
                       ->findChild<Components::MeasurementsDiagram*>();
    editor.panel.activateWindow();
    ASSERT_TRUE(QTest::qWaitForWindowActive(&editor.panel));
    // Chooses the tooth whose points the right clicks below then set: first the ends of the width,
    // then the bracket points.
    QTest::mouseClick(pChart->GetEdit(GetToothIndex(nNumber)), Qt::LeftButton);
    // Numbers below 30 are looked up in the upper jaw, the others in the lower one: 11 and 12
    // above, 41 below. The tooth must be among the labels, as the result of the search is used
    // without a check.
    const std::vector<ToothPoints> all = GetToothPoints(nNumber < 30 ? teeth.upper : teeth.lower);
    const ToothPoints& tooth = *std::ranges::find(all, nNumber, &ToothPoints::nNumber);
    // A little inside its outline, whichever way the view has turned.
    const auto click = [&](const Math::GeometryObjectPoint& point) {
        // Moved by a twentieth of the way to the centre: with the point at 10 and the centre at 20
        // along an axis, the click goes to 10.5.
        RightClick(point.ptPosition + (tooth.centre - point.ptPosition) * 0.05f);
    };
    std::ranges::for_each(tooth.widthPoints, click);
    // nBracketPoints may not exceed the points the tooth has; 0 marks the width alone.
    std::ranges::for_each(std::span(tooth.bracketPoints).first(nBracketPoints), click);
}

void RoadTest::WorkOnDiagnostics()
{
    // Steps without a case need no work here, such as 2 to 4. Advance then finds the step
    // unchanged and calls Next.
    switch (GetStep()) {
    case 1:
        return LoadScans();
    case 5:
        return editor.Click("Process full base creation");
    case 6:
        // Until the tab has turned the view to its first tooth for good.
        QTest::qWait(900);
        pView = editor.GetView();
        for (const int nNumber : MarkedTeeth)
            MarkTooth(nNumber);
        // Nothing is clicked after this; the answer waits for the question that comes when Advance
        // goes on to the next step.
        return editor.WillAnswer("", "Yes - go next");
    case 7:
        return editor.Click("Cut every tooth out along its contour");
    case 10:
        return editor.Click("Upload the case for production");
    }
}

void RoadTest::WorkOnBonding()
{
    // Step 4 has no work of its own, so Advance passes it with Next.
    switch (GetStep()) {
    case 1:
        return Open(patient + "brackets.zev");
    case 2:
        return editor.Click("Accept all brackets where they stand");
    case 3:
        return editor.Click("Make a wafer with a jig for every accepted bracket");
    case 5:
        return editor.Click("Write the wafers and the report");
    }
}

void RoadTest::WorkOnThermoforming()
{
    switch (GetStep()) {
    case 1:
        return Open(patient + "brackets.zev");
    case 2:
        return editor.Click("Unite each jaw with its brackets");
    case 4:
        editor.WillAnswer("", "Confirm");
        return editor.Click("Upload models for Conversion");
    }
}

void RoadTest::WorkOnAligners()
{
    // Whatever comes after step 5 is taken as the upload.
    switch (GetStep()) {
    case 1:
        return Open(patient + "setup.zev");
    case 2:
        PlacePlanes(1);
        return editor.Click("Cut with planes");
    case 3:
        return Type("Each label begins with it", "4711");
    case 4:
        return editor.Click("Create steps");
    case 5:
        return editor.Click("Build Aligners");
    default:
        editor.WillAnswer("", "Confirm");
        return editor.Click("Upload the models of all steps");
    }
}

QStringList RoadTest::ExpectFiles()
{
    switch (GetParam()) {
    case WorkflowPrintModels:
    case WorkflowThermal:
        // The pattern covers the whole name, so "*.stl" leaves the .stlx files out. They are
        // returned separately as those for the service.
        EXPECT_EQ(GetUploads("*.stl").size(), 2);
        for (const QString& name : GetUploads("*.stl"))
            ReadExport(name.chopped(4));
        return GetUploads("*.stlx");
    case WorkflowDiagnostics: {
        Studies::Study sent(false);
        EXPECT_TRUE(OpenStudy(sent, uploads.filePath(GetUploads("*.qz7").value(0)).toStdWString()));
        for (const int nNumber : MarkedTeeth) {
            // The last geometry of the study is the one examined. A missing geometry or tooth ends
            // in a failed check that names the tooth, not in a null access.
            const Geometry::Geometry* pSetUp = sent.GetGeometry(sent.GetGeometryCount() - 1);
            const auto* pTooth = pSetUp ? pSetUp->GetToothObjectByNumber(nNumber) : nullptr;
            EXPECT_TRUE(pTooth && Examine(GetSurface(*pTooth)).IsSolid()) << nNumber;
        }
        return GetUploads("*.qz7");
    }
    case WorkflowIpa: {
        // Beside the study, also after a crash.
        const QDir written(folder.path());
        // One file for each ending, each a single closed body. They lie in the test's folder and
        // not among the uploads, which is why the list returned for this workflow is empty.
        const QStringList wafers = written.entryList({"*_u.stl", "*_l.stl"});
        EXPECT_EQ(wafers.size(), 2);
        for (const QString& name : wafers) {
            const SurfaceFacts facts = Examine(ReadPrintedStl(written.filePath(name).toStdWString()));
            EXPECT_TRUE(facts.IsSolid() && facts.nParts == 1) << name.toStdString() << facts;
        }
        EXPECT_EQ(written.entryList({"*_report.xml"}).size(), 1);
        return {};
    }
    default:
        const Aligners::CaseAligners& plan = pDocument->GetAligners();
        // With -t, unzip tests the archive and names each entry, so counting ".stlx" counts the
        // models in it. With 4 stages for true and 3 for false there must be 7.
        const QString listing = RunProgram("unzip", {"-t", uploads.filePath(GetUploads("*.zip").value(0))});
        EXPECT_GT(plan.CountStages(true), 1);
        EXPECT_EQ(listing.count(".stlx"), plan.CountStages(true) + plan.CountStages(false));
        return GetUploads("*.zip");
    }
}

} // namespace Kiru::Fixtures

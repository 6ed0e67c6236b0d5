/*
 * Drives the editor through its two ways of working with bonded brackets: thermoforming, where
 * each jaw is united with its brackets and uploaded, and the splint workflow, where wafers with
 * jigs are exported beside the study. The tests write a small study to disk, open it through the
 * file dialog, press the same buttons as a user and then read back what was written. Answers to
 * message boxes are queued before the click that raises them, since that click doesn't return
 * until the box is closed. Brackets are known by a slot from 0 to 31, upper jaw first, while
 * notices and reports use tooth numbers: slot 0 is 11, slot 8 is 21 and slot 16 is 31.
 */
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/components/controls/measurementedit.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/study.h"
#include "kiru/wafer/casewafer.h"
#include "tests/support/fixtures/teethstudy.h"
#include "tests/support/fixtures/wafers.h"
#include "tests/velmora/language.h"
#include "tests/velmora/print/printtest.h"
#include "velmora/components/chart/measurementsdiagram.h"
#include "velmora/components/files/agilefiledialog.h"
#include "velmora/components/objectlist.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/workflow.h"

#include <QAbstractButton>
#include <QApplication>
#include <QComboBox>
#include <QDialogButtonBox>
#include <QLabel>
#include <QLineEdit>
#include <QListWidget>
#include <QPushButton>
#include <QSlider>
#include <QTest>
#include <QXmlStreamReader>

using namespace Kiru;
using namespace Kiru::Fixtures;
using Brackets::ToothBracket;
using Components::MeasurementsDiagram;
using Controller::FileControler;
using Controller::Workflow;

namespace
{

using Preparation = std::function<void(uint32_t, ToothBracket&)>;

// These texts are how the tests find the controls, so a changed wording in the editor has to be
// followed here.
constexpr const char* NextStep = "Go to next step";
constexpr const char* LastStep = "Go to last step - Upload";
constexpr const char* AcceptAll = "Accept all brackets where they stand";
constexpr const char* CreateJigs = "Make a wafer with a jig for every accepted bracket";
constexpr const char* ExportJigs = "Write the wafers and the report";
constexpr const char* UpperName = "Name of the file of the upper wafer";
constexpr const char* LowerName = "Name of the file of the lower wafer";
constexpr const char* CreateModels = "Unite each jaw with its brackets";
constexpr const char* UploadModels = "Upload models for Conversion";

/// The scans, and a set-up with brackets that nobody has accepted, as prepare leaves it.
void WriteStudy(const std::wstring& path, const Dentition& teeth, TeethForm form,
                const Preparation& prepare = {})
{
    Studies::Study study(false);
    MakeTeethStudy(study, teeth, {0, false, form, true});
    for (const auto& [nSlot, pBracket] : study.GetCurrentGeometry()->GetBrackets().mapBrackets) {
        // Cleared before prepare runs, so a preparation can accept brackets itself and those it
        // doesn't touch stay unaccepted.
        pBracket->data.accepted = false;
        if (prepare)
            prepare(nSlot, *pBracket);
    }
    // A failed assertion only leaves this helper; the test that called it goes on.
    ASSERT_TRUE(SaveStudy(study, path));
}

/// The step is done with it.
void PickStudy(Editor& editor)
{
    const auto isAny = [](const QWidget&) { return true; };
    // The question comes only when an unsaved case is already open, as in the tests that open
    // several studies in a row. With nothing open no answer is queued, so HasAnsweredAll isn't
    // upset by one left over.
    if (FileControler::GetInstance()->HasObjects() && !FileControler::GetInstance()->GetCase().IsSaved())
        editor.WillAnswer("Do You really want close this case?", "Yes");
    Editor::ChooseFile(*editor.FindShown<Components::AgileFileDialog>(isAny), "case.zev");
}

// Leaves the editor at the step where brackets are accepted. The study must have been written
// before.
void StartBonding(Editor& editor)
{
    editor.Start("IPA splint");
    PickStudy(editor);
}

// Looked up anew on each call, because a step or the choice of another model can change which
// geometry is current. Don't keep the result across such a change.
Geometry::Geometry& GetCase()
{
    return *FileControler::GetInstance()->GetGeometry();
}

/// Where a point of each placed bracket's own frame is in the world.
std::map<uint32_t, Math::Point> GetBracketPlaces(const Math::Point& p)
{
    std::map<uint32_t, Math::Point> places;
    // The point stands on the left, so it passes through the bracket's frame first and through the
    // tooth's world matrix second. Brackets that aren't placed get no entry, which is why callers
    // can count the placed ones by the size of the map.
    for (const auto& [nSlot, pBracket] : GetCase().GetBrackets().mapBrackets) {
        if (Math::Matrix world; pBracket->IsBracketPlaced())
            places[nSlot] = p * pBracket->GetCatalogPointFrame() *
                            GetCase().GetToothObjectByIndex(nSlot)->GetWorldMatrix(world);
    }
    return places;
}

/// One solid as a printer sees it, with a blade in the slot of each accepted bracket of the jaw and of no
/// other.
void ExpectWafer(const std::wstring& path, bool bUpper)
{
    // Reads the file as written, so the check covers the export as well as the geometry in memory.
    const Surface wafer = ReadPrintedStl(path);
    const SurfaceFacts facts = Examine(wafer);
    EXPECT_TRUE(facts.IsSolid() && facts.nParts == 1) << facts;
    // The point lies on the blade in the bracket's own frame, so the surface of the wafer passes
    // through it only where a jig was made.
    for (const auto& [nSlot, corner] : GetBracketPlaces({-0.03f, 1, 0.25f})) {
        // Checked both ways: slot 1 unaccepted must be at least 0.01 away from the upper wafer,
        // and slot 20 must be as well, accepted or not, because it belongs to the lower jaw.
        const bool bHeld =
            (nSlot < 16) == bUpper && GetCase().GetBrackets().GetToothBracket(nSlot)->IsAccepted();
        EXPECT_EQ(GetDistance(wafer, corner) < 0.01f, bHeld) << nSlot;
    }
}

/// By the number of the tooth.
std::map<int, float> ReadEdgeDistances(const QString& path)
{
    // A tooth that is listed twice keeps its last value.
    std::map<int, float> distances;
    QFile file(path);
    EXPECT_TRUE(file.open(QIODevice::ReadOnly));
    QXmlStreamReader reader(&file);
    while (!reader.atEnd()) {
        // The attribute names are spelled as the report has them, and the number is read in the
        // default locale, so its decimal sign has to match. Text that can't be read as a number
        // becomes 0 and shows up in the comparison.
        if (reader.readNext() == QXmlStreamReader::StartElement && reader.name() == "Bracket")
            distances[reader.attributes().value("Tooth").toInt()] =
                QLocale().toFloat(reader.attributes().value("DistanseToEdge"));
    }
    // The loop also ends at a syntax error, so only this tells a broken report from one read to
    // its end.
    EXPECT_FALSE(reader.hasError());
    return distances;
}

/// It runs in a working folder of its own, where nothing may be left.
class BondingTest : public PrintTest
{
protected:
    // Relative paths that slip into the code under test end up in the temporary folder, where the
    // destructor finds them.
    BondingTest() { QDir::setCurrent(working_.path()); }
    ~BondingTest() override
    {
        // Has to be an EXPECT, since ASSERT returns a value and doesn't compile in a destructor.
        EXPECT_TRUE(QDir(working_.path()).isEmpty());
        // Goes back before working_ is destroyed, as some systems refuse to delete the current
        // folder of a process.
        QDir::setCurrent(before_);
    }

    void Next() { editor.Click(NextStep); }
    template <typename Widget>
    Widget& GetShown(const QString& name = {})
    {
        // Without a name the first shown widget of the type will do. Only a null string counts as
        // no name; an empty one would look for widgets with an empty object name.
        const auto hasName = [&](const QWidget& widget) {
            return name.isNull() || widget.objectName() == name;
        };
        if (Widget* pWidget = editor.FindShown<Widget>(hasName))
            return *pWidget;
        // Thrown rather than returned as null, so callers can use the reference at once; the test
        // framework reports the exception as a failure of that test.
        throw std::runtime_error("not shown");
    }
    // Hidden notices are passed over, since other steps may have labels of the same name. Without
    // a visible one the result is empty, which tests use to check that nothing is told.
    QString GetNotice()
    {
        for (const auto* pLabel : editor.panel.findChildren<QLabel*>("notice")) {
            if (pLabel->isVisible())
                return pLabel->text();
        }
        return {};
    }
    bool MayChooseModel() { return GetShown<QComboBox>().isEnabled(); }
    void ChooseFolder(const QString& path)
    {
        // The click below opens a modal dialog and doesn't return until it closes. The timer
        // therefore has to be set first; it fires inside the event loop of the dialog, when that
        // is the active modal widget.
        QTimer::singleShot(0, [path] {
            auto* pDialog = qobject_cast<QFileDialog*>(QApplication::activeModalWidget());
            pDialog->setDirectory(path);
            // The button box is found only in a dialog that Qt draws itself, not in one of the
            // platform.
            QTest::mouseClick(pDialog->findChild<QDialogButtonBox*>()->button(QDialogButtonBox::Open),
                              Qt::LeftButton);
        });
        editor.Click("Choose another folder for the files");
    }
    // Real teeth are used where there are some and generated ones otherwise, so what a test
    // expects has to hold for both.
    static Dentition GetTeeth() { return RealTeeth(true).IsEmpty() ? GeneratedTeeth() : RealTeeth(true); }

    // PickStudy chooses the file by this same name, so the two must stay alike.
    const std::wstring study = Path(L"case.zev");

private:
    // Initialised before the body of the constructor changes the folder, so it holds the one to
    // return to.
    const QString before_ = QDir::currentPath();
    const QTemporaryDir working_;
};

// Goes the whole way with brackets that nobody has accepted: the models are refused, then made
// with all brackets, hidden, swapped for the scans, uploaded after a failed try and finally kept
// although a jaw changes.
TEST_F(BondingTest, ThermoformingFromTheStudyToTheUploadFolder)
{
    WriteStudy(study, GetTeeth(), TeethForm::SeparateTeeth);
    editor.Start("thermoforming");
    PickStudy(editor);
    ASSERT_EQ(GetStep(), 2u);
    // Taken before the models are made, because afterwards the brackets are part of the jaws and
    // no longer placed objects that could be asked.
    const auto slotCorners = GetBracketPlaces({0, 0, 0.28f});
    ASSERT_EQ(slotCorners.size(), 28u);
    EXPECT_TRUE(GetNotice().contains("not accepted: 11, 12,"));
    for (const char* step : {NextStep, LastStep})
        EXPECT_FALSE(editor.FindButton(step)->isEnabled()) << "there is no model yet";
    editor.TakePicture("thermal_2_before");
    // Cancel must leave the separate teeth as they are, hence still more than two objects. Yes
    // then takes the unaccepted brackets along and leaves one object per jaw.
    editor.WillAnswer("not accepted: 11, 12,", "Cancel");
    editor.Click(CreateModels);
    ASSERT_GT(GetCase().vObjects.size(), 2u);
    editor.WillAnswer("not accepted: 11, 12,", "Yes");
    editor.Click(CreateModels);
    ASSERT_EQ(GetCase().vObjects.size(), 2u);
    EXPECT_TRUE(GetNotice().isEmpty());
    editor.TakePicture("thermal_2");
    // Making the models a second time must be refused, or the brackets would be united with them
    // twice.
    editor.WillAnswer("have their brackets already", "OK");
    editor.Click(CreateModels);
    Next();
    editor.TakePicture("thermal_3");
    // The tick only hides it, and the last step shows what goes out.
    auto* pList = GetShownTab().findChild<QListWidget*>();
    pList->item(1)->setCheckState(Qt::Unchecked);
    EXPECT_FALSE(GetCase().vObjects[1]->parameters.visible);
    // Who looks at the scans there doesn't send them.
    Studies::Study& opened = *FileControler::GetInstance()->GetStudy();
    const Geometry::Geometry* pMade = opened.GetCurrentGeometry();
    ASSERT_NE(pMade, opened.GetGeometry(0));
    // Switches to the scans just before the last step, which has to return to the made models by
    // itself.
    opened.SetCurrentGeometry(0);
    Next();
    EXPECT_EQ(opened.GetCurrentGeometry(), pMade);
    EXPECT_TRUE(GetCase().vObjects[1]->parameters.visible);
    EXPECT_FALSE(MayChooseModel());

    // Permissions wouldn't keep an administrator from writing; a file in the folder's place does.
    uploads.removeRecursively();
    QFile::copy(folder.filePath("upper.stl"), uploads.path());
    // The upload is confirmed and fails while writing. It must not count as uploaded, so that it
    // can be tried again.
    editor.WillAnswer("2 models", "Confirm");
    editor.WillAnswer("Error during file export", "OK");
    editor.Click(UploadModels);
    EXPECT_FALSE(FileControler::GetInstance()->IsUploaded());
    // The file has to go first, since a folder can't be made where a file has the same name.
    ASSERT_TRUE(QFile::remove(uploads.path()) && uploads.mkpath(uploads.path()));

    editor.WillAnswer("2 models: \n4711_case_done_u\n4711_case_done_l", "Confirm");
    editor.Click(UploadModels);
    editor.TakePicture("thermal_4");
    const Surface models[] = {ReadExport("4711_case_done_u"), ReadExport("4711_case_done_l")};
    // Slots 0 to 15 divided by 16 give 0, the upper model, and 16 to 31 give 1, the lower. Each
    // slot corner must lie on the surface of its model, although no bracket was accepted, because
    // the question was answered with Yes.
    for (const auto& [nSlot, corner] : slotCorners)
        EXPECT_LT(GetDistance(models[nSlot / 16], corner), 0.001f) << nSlot;
    // A step without controls of its own.
    Workflow::GetInstance()->ContinueAs(Controller::WorkflowDiagnostics, 1);
    EXPECT_TRUE(MayChooseModel());

    // Whoever gives the scans a base there is asked before the models with brackets go.
    const size_t nFaces = pMade->vObjects[0]->GetFaceCount();
    while (GetStep() < 5)
        Next();
    editor.Click("Process full base creation");
    Next();
    editor.WillAnswer("Please check", "Yes - go next");
    // No keeps the models with brackets and gives up the changes to the jaws for them; the face
    // count proves it.
    editor.WillAnswer("The jaws have changed", "No");
    Next();
    EXPECT_TRUE(editor.HasAnsweredAll());
    EXPECT_EQ(opened.GetSetupGeometry(false)->vObjects[0]->GetFaceCount(), nFaces);
    editor.Click(LastStep);
    EXPECT_FALSE(GetNotice().contains("Model B")) << "its brackets would go";
}

// Answering No instead of Yes makes the models from the accepted brackets alone.
TEST_F(BondingTest, BracketsThatAreNotAcceptedCanBeLeftOut)
{
    // Accepts the upper jaw except slot 1, so the question names 12 first and then 31, the first
    // slot of the lower jaw.
    WriteStudy(study, GeneratedTeeth(), TeethForm::WholeJaws,
               [](uint32_t nSlot, auto& bracket) { bracket.data.accepted = nSlot != 1 && nSlot < 16; });
    editor.Start("thermoforming");
    PickStudy(editor);
    const auto corners = GetBracketPlaces({0, 0, 0.28f});
    // The lower jaw has no accepted bracket, so making the models must leave this very object in
    // place.
    const Geometry::GeometryObjectRef pLower = GetCase().GetGeometryObjectOfType(0x10000);
    editor.WillAnswer("not accepted: 12, 31,", "No");
    editor.Click(CreateModels);
    const Surface upper = GetWorldSurface(*GetCase().GetGeometryObjectOfType(0));
    // Compared in both directions: an accepted bracket must be on the model and one left out must
    // not be.
    for (const auto& [nSlot, corner] : corners)
        EXPECT_EQ(GetDistance(upper, corner) < 0.001f, nSlot < 16 && nSlot != 1) << nSlot;
    EXPECT_EQ(GetCase().GetGeometryObjectOfType(0x10000), pLower.get());
    EXPECT_TRUE(GetBracketPlaces({}).empty());
    for (const char* step : {NextStep, LastStep})
        EXPECT_TRUE(editor.FindButton(step)->isEnabled());
    editor.TakePicture("thermal_left_out");
    // Whoever goes on from a working copy sees the last step alone.
    constexpr uint32_t English = 1;
    // Holds until the end of the test, so the notices checked below are in this language.
    const LanguageScope language(English);
    Next();
    Next();
    // Only 12 is named here; the lower jaw lacks all its brackets and gets a question of its own.
    EXPECT_TRUE(GetNotice().contains("aren't on the model: 12.")) << GetNotice().toStdString();
    EXPECT_TRUE(GetNotice().contains("\"Upper model with brackets\" isn't closed."))
        << "as the steps call it";
    editor.WillAnswer("The lower jaw has no brackets.", "Cancel");
    editor.Click(UploadModels);
    EXPECT_TRUE(editor.HasAnsweredAll());
    // Undoing must bring the brackets back to the same places, and with the models gone the way to
    // the next steps is closed again.
    for (int i = 0; i < 3; ++i)
        Undo();
    EXPECT_EQ(GetBracketPlaces({0, 0, 0.28f}), corners);
    for (const char* step : {NextStep, LastStep})
        EXPECT_FALSE(editor.FindButton(step)->isEnabled());
}

// The warning comes when the models are made, where it can only be acknowledged, and again at the
// upload, where it can still be cancelled.
TEST_F(BondingTest, ABracketThatStandsHalfOffItsToothIsToldOfAgainBeforeItIsPrinted)
{
    WriteStudy(study, GeneratedTeeth(), TeethForm::WholeJaws, [](uint32_t nSlot, auto& bracket) {
        bracket.data.accepted = true;
        if (nSlot == 0) {
            // The new arc length takes effect when the bracket is placed anew, so the order of
            // these two lines matters.
            bracket.data.SetEdgeArcLength(1);
            bracket.PlaceOnTooth(bracket.pOwner->GetToothObjectByIndex(nSlot), false);
        }
    });
    editor.Start("thermoforming");
    PickStudy(editor);
    editor.WillAnswer("half off them: 11.", "OK");
    editor.Click(CreateModels);
    editor.Click(LastStep);
    editor.TakePicture("thermal_half_off");
    editor.WillAnswer("half off them: 11.", "Cancel");
    editor.Click(UploadModels);
    EXPECT_TRUE(editor.HasAnsweredAll());
}

TEST_F(BondingTest, SaysWhyThereIsNoThermoformingModel)
{
    // Each case holds how the study is spoilt, what the notice says on opening it and what the
    // message says when the models are asked for.
    const std::tuple<Preparation, QString, QString> cases[] = {
        {[](uint32_t, auto& bracket) { bracket.data.bracketSet = false; }, "has no brackets",
         "no brackets to add"},
        {[](uint32_t nSlot, auto& bracket) {
             // Only slot 1 gets a library that isn't known, so exactly tooth 12 has to be named.
             // All are accepted, so that the question about unaccepted ones doesn't come first.
             bracket.data.libraryId += nSlot == 1 ? 70 : 0;
             bracket.data.accepted = true;
         },
         "unknown library: 12.", "unknown library: 12."}};
    editor.Start("thermoforming");
    for (const auto& [prepare, notice, reason] : cases) {
        WriteStudy(study, GeneratedTeeth(5000), TeethForm::WholeJaws, prepare);
        // Each round overwrites the same file, so the editor goes back to the first step to open
        // it again.
        Workflow::GetInstance()->First();
        PickStudy(editor);
        EXPECT_TRUE(GetNotice().contains(notice)) << notice.toStdString();
        // A copy of the list, to show that a refused request neither adds nor replaces an object.
        const auto objects = GetCase().vObjects;
        editor.WillAnswer(reason, "OK");
        editor.Click(CreateModels);
        EXPECT_TRUE(editor.HasAnsweredAll() && GetCase().vObjects == objects) << reason.toStdString();
    }
}

// With a single jaw in the study the name gets no ending for the jaw, unlike the two models of a
// whole set.
TEST_F(BondingTest, OneJawGivesOneThermoformingModel)
{
    Dentition teeth = GeneratedTeeth(5000);
    teeth.upper = {};
    WriteStudy(study, teeth, TeethForm::SeparateTeeth,
               [](uint32_t, auto& bracket) { bracket.data.accepted = true; });
    editor.Start("thermoforming");
    PickStudy(editor);
    editor.Click(CreateModels);
    Next();
    Next();
    editor.WillAnswer("1 models: \n4711_case_done", "Confirm");
    editor.Click(UploadModels);
    ReadExport("4711_case_done");
    EXPECT_EQ(GetUploads().size(), 2);

    // Switching to the splint workflow with united brackets has to be explained, since no bracket
    // is left there to accept.
    Workflow::GetInstance()->ContinueAs(Controller::WorkflowIpa, 1);
    EXPECT_TRUE(GetNotice().startsWith("The brackets are part of the models already."));
}

// The lower teeth are objects of their own here but have no accepted bracket, so they must not be
// sent. The name keeps its _u, because the study does have two jaws.
TEST_F(BondingTest, TheCutOutTeethOfAJawWithoutBracketsAreNoThermoformingModel)
{
    WriteStudy(study, GeneratedTeeth(5000), TeethForm::SeparateTeeth,
               [](uint32_t nSlot, auto& bracket) { bracket.data.accepted = nSlot < 16; });
    editor.Start("thermoforming");
    PickStudy(editor);
    editor.WillAnswer("not accepted", "No");
    editor.Click(CreateModels);
    Next();
    Next();
    editor.WillAnswer("1 models: \n4711_case_done_u", "Confirm");
    editor.Click(UploadModels);
    EXPECT_TRUE(editor.HasAnsweredAll());
    EXPECT_EQ(uploads.entryList({"*.stl"}, QDir::Files).size(), 1);
}

// Goes through acceptance, making the wafers, looking at them and exporting them, then through
// names and folders that are refused, and last through a bracket accepted after the wafers were
// made.
TEST_F(BondingTest, FromTheStudyToTheWafersBesideIt)
{
    // One isn't where the catalogue would put it.
    constexpr float Lowered = 3.25f;
    std::map<int, float> distances;
    WriteStudy(study, GetTeeth(), TeethForm::WholeJaws, [&](uint32_t nSlot, ToothBracket& bracket) {
        // Slot 8 is tooth 21. Its own height shows that the report gives the actual distance and
        // not that of the library.
        if (nSlot == 8)
            bracket.ReplaceOnTooth(bracket.pOwner->GetToothObjectByIndex(nSlot), Lowered, false, nullptr);
        // Turns the slot into the tooth number: slot 1 gives 0 + 1 + 11 = 12, slot 8 gives 10 + 0
        // + 11 = 21 and slot 31 gives 30 + 7 + 11 = 48.
        if (bracket.IsBracketPlaced())
            distances[static_cast<int>(nSlot / 8 * 10 + nSlot % 8 + 11)] =
                nSlot == 8 ? Lowered : bracket.GetLibraryDistanceToEdge();
    });
    ASSERT_EQ(distances.size(), 28u);
    StartBonding(editor);
    auto& chart = GetShown<MeasurementsDiagram>();
    EXPECT_EQ(chart.GetProgress(0), MeasurementsDiagram::Missing);
    editor.Click(AcceptAll);
    // One undo takes back the acceptance of all brackets at once, here seen at slot 20 in the
    // other jaw.
    Undo();
    EXPECT_EQ(chart.GetProgress(20), MeasurementsDiagram::Missing);
    editor.Click(AcceptAll);
    // Everything is accepted by now, so this click takes the acceptance of slot 1 back. Tooth 12
    // stays without a jig until it is accepted late, further down.
    QTest::mouseClick(chart.GetEdit(1), Qt::LeftButton);
    ClickText("Accept bracket");
    EXPECT_EQ(chart.GetProgress(0), MeasurementsDiagram::Complete);
    EXPECT_EQ(chart.GetProgress(1), MeasurementsDiagram::Missing);
    editor.TakePicture("bonding_2");
    Next();
    EXPECT_FALSE(editor.FindButton("Go to next step")->isEnabled());
    editor.Click(CreateJigs);
    const QString height = "The thickness of the wafer over the highest cusp, in millimetres";
    // Looks for the hint that the wafers were made with other settings than those now shown.
    const auto isTold = [this] {
        return editor.FindShown<QLabel>(
            [](const QLabel& label) { return label.text().contains("Step 3 was"); });
    };
    EXPECT_FALSE(isTold());
    Type(height, "4");
    EXPECT_TRUE(isTold()) << "the wafers are thinner";
    // Back at the thickness the wafers were made with, the hint must go without making them again.
    Type(height, "2.5");
    EXPECT_FALSE(isTold());
    ClickText("Apply to mandible");
    Type(height, "3");
    EXPECT_TRUE(isTold());
    // Makes only the lower wafer anew, with the thickness of 3.
    editor.Click(CreateJigs);
    EXPECT_FALSE(isTold()) << "the upper one wasn't asked for";
    ClickText("Apply to both jaws");
    EXPECT_FALSE(isTold());
    editor.TakePicture("bonding_3");
    Next();
    editor.TakePicture("bonding_4");
    for (const char* name : {"JIGS (upper)", "JIGS (lower)"})
        EXPECT_EQ(GetShown<Components::ObjectList>().findItems(name, Qt::MatchExactly).size(), 1) << name;
    auto& transparency = Find<QSlider>("Lets you look through the chosen object");
    // The key press reaches the slider only when it has the focus.
    transparency.setFocus();
    editor.Press(Qt::Key_End);
    editor.TakePicture("bonding_4_transparent");
    const Geometry::GeometryObject& wafer = *GetCase().GetWafer().GetWaferOfJaw(true);
    EXPECT_LT(wafer.parameters.colour.a, 0.2f);
    // One undo has to reset both the object and the slider that shows its state.
    Undo();
    EXPECT_EQ(wafer.parameters.colour.a, 1);
    EXPECT_EQ(transparency.value(), 0);
    Next();
    // Gives the layout time to settle, or the heights compared next could be those from before.
    QTest::qWait(50);
    // A tab lower than its text needs at this width would cut off wrapped lines.
    EXPECT_GE(GetShownTab().height(), GetShownTab().heightForWidth(GetShownTab().width()));
    EXPECT_TRUE(GetNotice().endsWith("not accepted: 12.")) << "it has no jig";
    EXPECT_FALSE(MayChooseModel()) << "the scans have no brackets";
    editor.Click(ExportJigs);
    editor.TakePicture("bonding_5");
    ExpectWafer(Path(L"case_u.stl"), true);
    ExpectWafer(Path(L"case_l.stl"), false);
    // All 28 placed brackets are in the report, including 12, which has no jig.
    EXPECT_EQ(ReadEdgeDistances(folder.filePath("case_report.xml")), distances);

    // The size stands for the content: a scan that was overwritten by a wafer would hardly keep
    // it.
    const qint64 nScanSize = QFileInfo(folder.filePath("upper.stl")).size();
    // A path that leaves the folder, no name at all, a name that equals that of the lower wafer
    // but for case and ending, and the name of an existing scan.
    const std::pair<QString, Editor::Answer> refusals[] = {{"../up.stl", {"no plain name", "OK"}},
                                                           {"", {"no plain name", "OK"}},
                                                           {"CASE_l", {"Two files", "OK"}},
                                                           {"upper.stl", {"Replace them?", "No"}}};
    for (const auto& [name, answer] : refusals) {
        Type(UpperName, name);
        editor.WillAnswer(answer.text, answer.button);
        editor.Click(ExportJigs);
    }
    EXPECT_EQ(QFileInfo(folder.filePath("upper.stl")).size(), nScanSize);
    // A folder that nobody can write to, not even an administrator.
    ChooseFolder("/proc");
    editor.WillAnswer("Error during file export", "OK");
    editor.Click(ExportJigs);

    // The upper wafer has no jig for the bracket that is accepted late.
    for (int i = 0; i < 3; ++i)
        Workflow::GetInstance()->Previous();
    EXPECT_TRUE(GetCase().IsSwitchedOff(wafer)) << "it would cover the brackets";
    // Accepts tooth 12 as well, for which the upper wafer has no jig, so that wafer and the file
    // written from it are out of date.
    editor.Click(AcceptAll);
    for (int i = 0; i < 3; ++i)
        Next();
    ChooseFolder(folder.path());
    // The last refused name is still in the field and has to be replaced.
    Type(UpperName, "case_u.stl");
    EXPECT_TRUE(GetNotice().startsWith("The upper jaw has no wafer for its brackets as they are now."));
    EXPECT_TRUE(GetNotice().contains("\"case_u.stl\" in the folder doesn't fit"));
    const QTemporaryDir other;
    ChooseFolder(other.path());
    Type(LowerName, "Anna.low");
    // The export goes to another folder, yet the outdated file in the first one is offered for
    // deletion, so that nobody prints it.
    editor.WillAnswer("have changed since, and will be deleted:\n" + folder.filePath("case_u.stl"), "Yes");
    editor.Click(ExportJigs);
    editor.TakePicture("bonding_5_late");
    EXPECT_FALSE(QFile::exists(folder.filePath("case_u.stl")));
    EXPECT_TRUE(QFile::exists(folder.filePath("upper.stl")));
    // Only the wafer that still fits is written, next to the report, and a name typed without .stl
    // gets that ending.
    EXPECT_EQ(QDir(other.path()).entryList(QDir::Files), QStringList({"Anna.low.stl", "case_report.xml"}));
    EXPECT_TRUE(GetShownTab()
                    .findChild<QLabel*>("writtenFiles")
                    ->toolTip()
                    .endsWith("Anna.low.stl, case_report.xml"));
}

// Wafers can be made again from the study, so exporting them counts as saving as long as the study
// itself is unchanged.
TEST_F(BondingTest, NothingIsLostOnceTheWafersOfAnUnchangedStudyAreExported)
{
    WriteStudy(study, GeneratedTeeth(), TeethForm::WholeJaws,
               [](uint32_t, auto& bracket) { bracket.data.accepted = true; });
    StartBonding(editor);
    const Controller::OpenCase& open = FileControler::GetInstance()->GetCase();
    // Starts at the step where brackets are accepted and ends at the export, which is why three
    // steps back are needed before it runs again.
    const auto exportJigs = [&] {
        Next();
        editor.Click(CreateJigs);
        EXPECT_FALSE(open.IsSaved());
        Next();
        Next();
        Type(UpperName, "other.stl");
        editor.Click(ExportJigs);
    };
    exportJigs();
    EXPECT_TRUE(open.IsSaved());

    for (int i = 0; i < 3; ++i)
        Workflow::GetInstance()->Previous();
    // Changes the study itself, which an export of wafers doesn't save, so the case must stay
    // unsaved after the second run.
    GetCase().GetBrackets().GetToothBracket(1)->SetAccepted(false);
    editor.WillAnswer("Replace them?", "Yes");
    exportJigs();
    EXPECT_FALSE(open.IsSaved()) << "the study has another bracket";
}

// Files written for one model must neither be called outdated nor deleted when another model
// without wafers is exported to the same folder.
TEST_F(BondingTest, WafersOfAnotherModelAreNotOutdated)
{
    Studies::Study two(false);
    // Both calls add to the same study, so there is more than one model to choose from.
    for (int i = 0; i < 2; ++i)
        MakeTeethStudy(two, GeneratedTeeth(), {0, false, TeethForm::WholeJaws, true});
    ASSERT_TRUE(SaveStudy(two, study));
    StartBonding(editor);
    Next();
    editor.Click(CreateJigs);
    Next();
    Next();
    editor.Click(ExportJigs);
    auto& models = GetShown<QComboBox>();
    ASSERT_EQ(models.currentText(), "Model D");
    // Qt sends this signal only when a user chooses an entry, not when the index is set by code,
    // so it is sent directly.
    emit models.activated(1);
    ASSERT_FALSE(GetCase().GetWafer().GetWaferOfJaw(true));
    // The second export rewrites the report and then says that there is no wafer; those of the
    // first model must survive it.
    editor.WillAnswer("Replace them?\ncase_report.xml", "Yes");
    editor.WillAnswer("There is no wafer yet", "OK");
    editor.Click(ExportJigs);
    EXPECT_TRUE(editor.HasAnsweredAll());
    for (const char* name : {"case_u.stl", "case_l.stl"})
        EXPECT_TRUE(QFile::exists(folder.filePath(name))) << name;
}

TEST_F(BondingTest, TheFirstStepNamesTheStudyThatIsOpen)
{
    WriteStudy(study, GeneratedTeeth(5000), TeethForm::WholeJaws);
    StartBonding(editor);
    // Makes the open case unsaved, so that choosing a file raises the question below.
    editor.Click(AcceptAll);
    editor.Click("Go to first step - Load Model(s)");
    const auto& browser = GetShown<Components::AgileFileDialog>();
    EXPECT_EQ(browser.findChild<QLabel*>("openCase")->text(), "File: case");
    editor.WillAnswer("Do You really want close this case?", "No");
    Editor::ChooseFile(browser, "case.zev");
    EXPECT_TRUE(editor.HasAnsweredAll());
    EXPECT_EQ(browser.findChild<QLineEdit*>()->text(), "") << "the next step goes on with the open one";
}

TEST_F(BondingTest, SaysWhyThereIsNoWafer)
{
    struct Case {
        bool bLowerJaw;
        Preparation prepare;
        QString notice;
        QString reason;
    };
    // In the second case slot 1 isn't placed and is named as 12, while the others are placed but
    // not accepted, which is the reason given for having no wafer.
    const Case cases[] = {
        {true, [](uint32_t, auto& bracket) { bracket.data.bracketSet = false; }, "no brackets",
         "have no brackets"},
        {true, [](uint32_t nSlot, auto& bracket) { bracket.data.placed = nSlot != 1; }, "left out: 12.",
         "No bracket of the chosen jaws is accepted"},
        {true, [](uint32_t, auto& bracket) { bracket.data.libraryId = 7, bracket.data.accepted = true; },
         "unknown library", "library is unknown"},
        {false,
         [](uint32_t, auto& bracket) { bracket.data.accepted = true, bracket.data.bracketPointsSet = {}; },
         "", "must have their points marked"}};
    editor.Start("IPA splint");
    for (const Case& wrong : cases) {
        Dentition teeth = GeneratedTeeth();
        // Without the lower teeth the next step must also say that a jaw stands alone.
        if (!wrong.bLowerJaw)
            teeth.lower = {};
        WriteStudy(study, teeth, TeethForm::WholeJaws, wrong.prepare);
        Workflow::GetInstance()->First();
        PickStudy(editor);
        EXPECT_TRUE(GetNotice().contains(wrong.notice)) << wrong.notice.toStdString();
        Next();
        EXPECT_EQ(GetNotice().contains("A jaw alone"), !wrong.bLowerJaw);
        editor.TakePicture("bonding_3_no_wafer");
        // Kept to show that the refused request leaves the list of objects as it was.
        const auto objects = GetCase().vObjects;
        editor.WillAnswer(wrong.reason, "OK");
        editor.Click(CreateJigs);
        EXPECT_TRUE(editor.HasAnsweredAll() && GetCase().vObjects == objects) << wrong.reason.toStdString();
        EXPECT_TRUE(editor.FindButton(NextStep)->isEnabled());
        EXPECT_FALSE(GetCase().HasWaferPoints()) << "they would hide most of the jaws";
    }
}

using BondingRecovery = EditorTest;

// Lets one editor write its autosave, puts that file back after the editor is gone and starts a
// second one, which has to go on at the same step with the same brackets.
TEST_F(BondingRecovery, GoesOnAtTheThirdStep)
{
    WriteStudy(Path(L"case.zev"), GeneratedTeeth(), TeethForm::SeparateTeeth,
               [](uint32_t nSlot, auto& bracket) { bracket.data.bracketSet = nSlot < 2; });
    const QString autosave = QString::fromStdWString(Studies::Study::GetAutoSavePath());
    std::map<uint32_t, Math::Point> places;
    {
        Editor editor;
        StartBonding(editor);
        editor.Click(AcceptAll);
        places = GetBracketPlaces({0, 1, 1});
        // Removes an autosave from before, so the one waited for next was written after the
        // brackets were accepted.
        QFile::remove(autosave);
        editor.Click(NextStep);
        ASSERT_TRUE(WaitFor([&] { return QFile::exists(autosave); }));
        // What a crash would leave.
        ASSERT_TRUE(QFile::copy(autosave, folder.filePath("left")));
    }
    FileControler::GetInstance()->NewStudy();
    // QFile::copy doesn't overwrite, so this also requires that the autosave was gone after the
    // first editor and the new study.
    ASSERT_TRUE(QFile::copy(folder.filePath("left"), autosave));

    // The question comes while the editor starts, too early for WillAnswer, so the answer is
    // handed to the constructor.
    Editor editor(QList<Editor::Answer>{{"Sorry for last program crash", "Yes"}});
    // Steps are counted from 0 here, so 2 is the third.
    ASSERT_TRUE(WaitFor([] {
        return FileControler::GetInstance()->HasObjects() &&
               Workflow::GetInstance()->GetCurrentStepIndex() == 2;
    }));
    EXPECT_EQ(GetBracketPlaces({0, 1, 1}), places);
    editor.Click(CreateJigs);
    editor.Click(NextStep);
    editor.Click(NextStep);
    editor.Click(ExportJigs);
    editor.TakePicture("bonding_recovered");
    // Beside the study, as if nothing had happened.
    ExpectWafer(Path(L"case_u.stl"), true);
    // Only slots 0 and 1 have brackets, teeth 11 and 12. A report without tooth 12 makes at()
    // throw and fails the test.
    EXPECT_EQ(ReadEdgeDistances(folder.filePath("case_report.xml")).at(12), 4);
}

} // namespace

/*
 * Checks what the panel asks, tells, writes and remembers, by hand and in automatic runs, mainly
 * around the export of models. One fixture brings two closed blocks straight to the last step, and
 * its tests change something and upload; the others begin at the first step with jaws of their
 * own. Case, history, settings and workflow are singletons that the panel and the tests both work
 * on. Expected dialogs are queued before the click that opens them, and HasAnsweredAll then shows
 * that they did come. A case is reopened by autosaving it, loading that file and, where the step
 * matters, rebuilding the steps from the study.
 */
#include "kiru/components/dialogs/accountconversionswidget.h"
#include "kiru/components/glwidget.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometryjob/modelworks.h"
#include "kiru/geometryjob/toolparameters.h"
#include "kiru/history/historystack.h"
#include "kiru/mesh/planesection.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/study.h"
#include "kiru/utils/paths.h"
#include "tests/support/fixtures/plaster.h"
#include "tests/support/fixtures/teethstudy.h"
#include "tests/support/objects.h"
#include "tests/support/playedservice.h"
#include "tests/support/system.h"
#include "tests/velmora/print/printtest.h"
#include "velmora/controller/autosave.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/tabscontroller.h"
#include "velmora/controller/workflow.h"
#include "velmora/tabs/export/geometryobjectexporter.h"
#include "velmora/tabs/export/newcase.h"
#include "velmora/tabs/import/filepickertooltab.h"
#include "velmora/tabs/tabid.h"

#include <QApplication>
#include <QCheckBox>
#include <QDoubleSpinBox>
#include <QFileDialog>
#include <QLabel>
#include <QLineEdit>
#include <QMessageBox>
#include <QPushButton>
#include <QScrollBar>
#include <QSlider>
#include <QTest>

namespace Kiru::Fixtures
{
namespace
{

using namespace Controller;

LabelledJaw MakeJaw(Surface surface, bool bUpper)
{
    // Counted before the surface is moved into the result, because the moved surface may have no
    // faces left. The labels are one zero per face.
    const size_t nFaces = surface.faces.size();
    return {std::move(surface), std::vector<uint8_t>(nFaces), bUpper};
}

/// Two closed models, which reach further back than the slider of the red plane.
Dentition Blocks()
{
    // The upper block is 14 high and the lower one 15. That difference lets a test tell by the
    // volume alone which of the two a file holds.
    return {MakeJaw(Box({-30, -25, 1}, {30, 60, 15}), true),
            MakeJaw(Box({-30, -25, -16}, {30, 60, -1}), false)};
}

/// The same of jaws with teeth, which get a model where a mere block is refused.
Dentition JawModels()
{
    const auto make = [](bool bUpper) {
        Surface model = JawModel(2000, bUpper);
        // Moves the model back by 60, so that it reaches as far behind the red plane as the blocks
        // do.
        for (Math::Point& p : model.points)
            p.y += 60;
        return MakeJaw(std::move(model), bUpper);
    };
    return {make(true), make(false)};
}

// Begins each test at the last step with the two blocks, under the barcode 4711 and the names
// upper and lower. They have no base, holes or text made here, which the notices of this step may
// mention.
class PrintExportTest : public PrintTest
{
protected:
    PrintExportTest()
    {
        Start(Blocks());
        GoTo(Position);
        // Jumps from Position to the end. The tests thus have snapshots of the first steps, such
        // as raw_maxilla.stl, but none of the models was worked on.
        editor.Click("Go to last step - Upload");
    }

    // Queues the answers in their order, presses the button and checks that each question was
    // asked. An upload that stops early therefore fails here, at the question that didn't come.
    void Upload(const QList<Editor::Answer>& answers)
    {
        for (const Editor::Answer& answer : answers)
            editor.WillAnswer(answer.text, answer.button);
        editor.Click("Upload models for Conversion");
        EXPECT_TRUE(editor.HasAnsweredAll());
    }

    // Changes the barcode in the first step and jumps to the last one again. What becomes of the
    // files under the old barcode is decided only by the next upload.
    void GoOnWithBarcode(const QString& barcode)
    {
        editor.Click("Go to first step - Load Model(s)");
        Type("Barcode of the case", barcode);
        editor.Click("Go to last step - Upload");
    }

    // Matches the question that comes before an ordinary upload. Tests that also care about the
    // number or the names of the models give another part of that text.
    const Editor::Answer confirm{"Please confirm", "Confirm"};
};

TEST_F(PrintExportTest, AFailureIsToldAndLosesNothing)
{
    // The autosave file comes with a delay. It has to be there before the failures begin, or the
    // checks that it has survived them would mean nothing.
    ASSERT_TRUE(WaitFor([] { return Utils::FileExists(Studies::Study::GetAutoSavePath()); }));
    // After a refusal or a failure there may be no exported file, the autosave has to exist, the
    // case may not count as uploaded, and no folder may have been opened.
    const auto expectNothingDone = [this] {
        EXPECT_EQ(GetUploads(), QStringList());
        EXPECT_TRUE(Utils::FileExists(Studies::Study::GetAutoSavePath()));
        EXPECT_FALSE(FileControler::GetInstance()->IsUploaded());
        EXPECT_EQ(desktop.opened, QStringList());
    };
    Upload({{"Please confirm", "Cancel"}});
    expectNothingDone();

    // A file in the place of the folder stops even who may write anywhere.
    uploads.removeRecursively();
    QFile obstacle(uploads.path());
    ASSERT_TRUE(obstacle.open(QIODevice::WriteOnly));
    // The path of the folder is now a plain file, so nothing can be written below it. The message
    // has to name the first file that failed.
    Upload({confirm, {"upper_done.stl", "OK"}});
    obstacle.remove();
    expectNothingDone();

    // The plain file is written, and goes again when its container fails.
    auto& scrambling = ApplicationSettings::GetInstance()->StlxContainer;
    scrambling.Key.clear();
    Upload({confirm, {"upper_done.stlx", "OK"}});
    scrambling = {};
    expectNothingDone();

    // A name of blanks only is no name. The upload is refused before the usual confirmation, which
    // is why that isn't queued here.
    Type("Name of Lower Model for upload", " ");
    Upload({{"a name", "OK"}});
    expectNothingDone();
    editor.WillAnswer("Do You really want close this case?", "No");
    editor.Click("Begin a new case");
    EXPECT_TRUE(FileControler::GetInstance()->HasObjects());
}

// Interrupts uploads in the middle by a full disk and looks at which files the next try writes. A
// model that is complete and unchanged is kept; one that was moved or renamed since is written
// anew.
TEST_F(PrintExportTest, AfterAFailureTheNextTryWritesOnlyWhatIsMissing)
{
    ASSERT_TRUE(WaitFor([] { return Utils::FileExists(Studies::Study::GetAutoSavePath()); }));
    const Geometry::GeometryObjectRef pLarge = MakeObject(JawModel(4000, false));
    // Only vertices and faces are copied into the jaw that is loaded. The object stays the same,
    // and so does what the case knows of it by its identity.
    GetJaw(false).vecVertices = pLarge->vecVertices;
    GetJaw(false).vecFaces = pLarge->vecFaces;
    {
        // The limit holds until the end of the scope. The upper block with its twelve triangles
        // fits below it, the large lower jaw doesn't, so two files of the upper model are left.
        const FullDisk disk(50'000);
        Upload({confirm, {"lower_done.stl", "OK"}});
    }
    EXPECT_EQ(GetUploads().size(), 2);
    Upload({confirm});
    // Neither name has a number, so the upper model wasn't written a second time, and the lower
    // one took the name that its failed try had not kept.
    EXPECT_EQ(GetUploads("*.stl"), QStringList({"4711_lower_done.stl", "4711_upper_done.stl"}));
    EXPECT_EQ(GetUploads().size(), 4);
    EXPECT_TRUE(FileControler::GetInstance()->IsUploaded());

    // What was written before a change is another model.
    GetJaw(true).parameters.matrix.Translate(0, 0, 5);
    Type("Name of Lower Model for upload", "b");
    {
        const FullDisk disk(50'000);
        // Both models of a pair get the same number. The upper one was moved and needs _2 beside
        // its first file, so the lower one is b_2, although there is no b yet.
        Upload({confirm, {"b_2.stl", "OK"}});
    }
    GetJaw(true).parameters.matrix.Translate(0, 0, 5);
    ClickText("Apply to maxilla");
    Upload({confirm, {"4711_upper_done.stl", "No"}});
    // The answer "No" keeps the earlier files. With the first, the one written before the disk was
    // full and this one there are three of the upper jaw.
    EXPECT_EQ(GetUploads("4711_upper*.stl").size(), 3);
}

// Uploads the jaws one after the other. After the first the case is still open and its autosave
// stays; with the second it counts as uploaded and the autosave goes.
TEST_F(PrintExportTest, TheCaseIsUploadedWithTheLastOfItsJaws)
{
    ASSERT_TRUE(WaitFor([] { return Utils::FileExists(Studies::Study::GetAutoSavePath()); }));
    for (const bool bLast : {false, true}) {
        ClickText(bLast ? "Apply to mandible" : "Apply to maxilla");
        Upload({confirm});
        EXPECT_EQ(FileControler::GetInstance()->IsUploaded(), bLast);
        EXPECT_EQ(Utils::FileExists(Studies::Study::GetAutoSavePath()), !bLast);
    }
    // Who looks at his models once more has changed nothing.
    pDocument->SelectGeometryObject(0);
    editor.Click("View from the back");
    // Looking and selecting may enter the history, but they don't change a model, so the case has
    // to stay uploaded even with something to undo.
    EXPECT_TRUE(History::HistoryStack::Instance()->CanUndo());
    EXPECT_TRUE(FileControler::GetInstance()->IsUploaded());
}

// A corrected barcode moves the snapshots of the case, but not before the upload. Until then the
// new barcode might belong to the next patient, and its folder isn't made.
TEST_F(PrintExportTest, TheNextBarcodeTakesNoFilesAlong)
{
    QDir models(QString::fromStdWString(ApplicationSettings::GetModelsPath()));
    // An ASSERT in here leaves only the lambda and not the test, so the second call would still
    // run after a failure in the first.
    const auto expectFilesMoved = [&](const char* from, const char* to) {
        QDir(models.filePath(to)).removeRecursively();
        ASSERT_TRUE(models.exists(QString(from) + "/raw_maxilla.stl"));
        // The scans of that patient may come after it.
        GoOnWithBarcode(to);
        EXPECT_FALSE(models.exists(to));
        // Now it is known whose they are.
        Upload({confirm, {"raw_maxilla.stl", "Yes"}});
        EXPECT_FALSE(models.exists(from));
        EXPECT_TRUE(models.exists(QString(to) + "/raw_maxilla.stl"));
    };
    expectFilesMoved("4711", "5711");
    // The small shift makes the model another one, so that there is something to upload again.
    // Saving and loading in between checks that a reopened case still knows which folder it came
    // from.
    GetJaw(true).parameters.matrix.Translate(0, 0, 1);
    ASSERT_TRUE(Controller::AutoSaveNow());
    ASSERT_TRUE(FileControler::GetInstance()->LoadCaseFile(Studies::Study::GetAutoSavePath()));
    expectFilesMoved("5711", "5712");
}

// Somebody else's file lies in the folder of the new barcode. Refusing to replace it leads back to
// the first step, with nothing written and the file in place; the question then comes again at the
// next try.
TEST_F(PrintExportTest, WhoGoesStraightToTheEndIsAskedForAnotherCaseWithItsBarcode)
{
    QDir models(QString::fromStdWString(ApplicationSettings::GetModelsPath()));
    QDir(models.filePath("5711")).removeRecursively();
    const QString foreign = models.filePath("5711/after_cut_maxilla.stl");
    ASSERT_TRUE(models.mkpath("5711"));
    ASSERT_TRUE(WriteFile(foreign.toStdWString(), "another case"));
    GoOnWithBarcode("5711");
    Upload({{"replace them", "No"}});
    EXPECT_EQ(GetStep(), Import);
    EXPECT_EQ(GetUploads(), QStringList());
    EXPECT_TRUE(QFile::exists(foreign));
    editor.Click("Go to last step - Upload");
    // Two different folders are asked about: "replace them" means the foreign files under 5711,
    // while raw_maxilla.stl is the case's own under 4711, which stays with "No".
    Upload({{"replace them", "Yes"}, confirm, {"raw_maxilla.stl", "No"}});
    EXPECT_FALSE(QFile::exists(foreign));
    EXPECT_TRUE(models.exists("5711/raw_maxilla.stl"));
}

// Sends one case under three barcodes in turn. Files of an earlier barcode are removed only if the
// user agrees and they are still as this case wrote them.
TEST_F(PrintExportTest, FilesUnderAnEarlierBarcodeGoIfTheUserAgreesAndNoOthers)
{
    QDir models(QString::fromStdWString(ApplicationSettings::GetModelsPath()));
    // Folders left by an earlier run would raise the question about replacing another case, which
    // isn't queued here.
    for (const char* later : {"5712", "5713"})
        QDir(models.filePath(later)).removeRecursively();
    Upload({confirm});
    const QStringList first = GetUploads();
    GoOnWithBarcode("5712");
    EXPECT_FALSE(models.exists("5712")) << "it may be that of the next patient";
    // The changed barcode could mean another patient. "No" says that it is still the same case,
    // which is what makes the earlier files its own.
    const Editor::Answer same{"next patient", "No"};
    Upload({same, confirm, {"4711_lower_done.stl", "No"}});
    EXPECT_TRUE(models.exists("5712/raw_maxilla.stl"));
    // Four files under 4711, which were to stay, and four under 5712.
    EXPECT_EQ(GetUploads().size(), 8);
    EXPECT_TRUE(models.exists("4711/raw_maxilla.stl"));

    GoOnWithBarcode("5713");
    QFile foreign(uploads.filePath("5712_upper_done.stl"));
    // Appending changes a file that this case had written, so it is no longer known as the case's
    // own. It has to stay although the user agrees to the removal of the others.
    ASSERT_TRUE(foreign.open(QIODevice::WriteOnly | QIODevice::Append));
    // The pause puts the time of this change clearly after that of the upload, even where file
    // times are coarse.
    QTest::qWait(20);
    foreign.write("of somebody else");
    foreign.close();
    Upload({same, confirm, {"5712_lower_done.stl", "Yes"}});
    EXPECT_EQ(GetUploads("5712*"), QStringList("5712_upper_done.stl"));
    for (const QString& file : first)
        EXPECT_TRUE(uploads.exists(file)) << "was to stay: " << file.toStdString();
    EXPECT_FALSE(models.exists("5712"));
    EXPECT_TRUE(models.exists("5713/raw_maxilla.stl"));

    // Going to an earlier barcode and back may not turn the files around: what lies under 5713 is
    // still the case's own, and 5712 doesn't come back.
    GoOnWithBarcode("5712");
    GoOnWithBarcode("5713");
    Type("Name of Upper Model for upload", "other");
    Upload({confirm, {"5713_upper_done.stl", "Yes"}});
    EXPECT_FALSE(models.exists("5712"));
    EXPECT_TRUE(models.exists("5713/raw_maxilla.stl"));
}

// The number of a new file comes from the highest one in use by either jaw, so that the models
// which belong together can be told by it.
TEST_F(PrintExportTest, TheNewestPairHasTheHighestNumber)
{
    Upload({confirm});
    ClickText("Apply to mandible");
    GetJaw(false).parameters.matrix.Translate(0, 0, -1);
    Upload({confirm, {"4711_lower_done.stl", "Yes"}});
    // Only the lower jaw was sent again. Its first file went with the answer "Yes", and the new
    // one has a number nevertheless.
    EXPECT_EQ(GetUploads("*.stl"), QStringList({"4711_lower_done_2.stl", "4711_upper_done.stl"}));

    // Another case that was given the same barcode. What it replaces isn't its own, but it is told.
    editor.Click("Begin a new case");
    FileControler::GetInstance()->GetCase().SetBarcode("4711");
    Load(Blocks());
    editor.WillAnswer("replace them", "Yes");
    GoTo(Position);
    editor.Click("Go to last step - Upload");
    Upload({{"4711_lower_done_2.stl, 4711_upper_done.stl", "Confirm"}});
    // The highest number in the folder is 2, so both new models get 3, although 4711_upper_done_2
    // would have been free.
    EXPECT_EQ(GetUploads("*.stl"), QStringList({"4711_lower_done_2.stl", "4711_lower_done_3.stl",
                                                "4711_upper_done.stl", "4711_upper_done_3.stl"}));
}

// A model counts as sent as long as it is unchanged, so after a shift of the upper jaw the
// question speaks of one model and the lower file stays as it is.
TEST_F(PrintExportTest, OnlyTheModelThatWasChangedGoesAgain)
{
    Upload({confirm});
    EXPECT_FALSE(qobject_cast<QPushButton*>(editor.panel.focusWidget())) << "a space would upload it again";
    GetJaw(true).parameters.matrix.Translate(0, 0, 1);
    Upload({{"upload 1 models", "Confirm"}, {"4711_upper_done.stl", "Yes"}});
    EXPECT_EQ(GetUploads("*.stl"), QStringList({"4711_lower_done.stl", "4711_upper_done_2.stl"}));

    // Of a case that is uploaded as it is, somebody wants copies.
    Upload({{"upload 2 models", "Confirm"}});
    EXPECT_EQ(GetUploads("*.stl").size(), 4);
}

// Gives the study a second geometry whose jaw has its teeth as objects of their own, and uploads
// that one. It may not take the place of the first model's files, and the case has to remember
// both uploads separately.
TEST_F(PrintExportTest, TheModelWithItsTeethCutOutIsSentBesideTheOther)
{
    Upload({confirm});
    Studies::Study& study = *FileControler::GetInstance()->GetStudy();
    Geometry::Geometry& setup = *study.GetSetupGeometry(true);
    const Geometry::GeometryObjectRef pTeeth = MakeObject(OpenCone());
    // The owner is set before the object joins the list of the setup, so that it never stands
    // there without one.
    pTeeth->owner = &setup;
    pTeeth->SetType(0x10600);
    setup.vObjects.push_back(pTeeth);
    // Moves the jaws and the teeth together by 1, so that they differ from what was sent without
    // coming apart.
    for (const auto& pObject : setup.vObjects)
        pObject->parameters.matrix.Translate(0, 0, 1);
    study.SetCurrentGeometry(1);
    Upload({{"upload 2 models", "Confirm"}});
    const QStringList all{"4711_lower_done.stl", "4711_lower_done_2.stl", "4711_upper_done.stl",
                          "4711_upper_done_2.stl"};
    EXPECT_EQ(GetUploads("*.stl"), all);

    // A reopened case knows it, too.
    ASSERT_TRUE(AutoSaveNow());
    ASSERT_TRUE(FileControler::GetInstance()->LoadCaseFile(Studies::Study::GetAutoSavePath()));
    const OpenCase& open = FileControler::GetInstance()->GetCase();
    for (const uint32_t nModel : {0, 1}) {
        // Whether a jaw is uploaded depends on the current geometry, so the same question is asked
        // once for each of the two.
        open.GetStudy()->SetCurrentGeometry(nModel);
        EXPECT_TRUE(open.IsJawUploaded(true, "4711_upper_done")) << nModel;
        EXPECT_EQ(open.GetSentFiles(open.GetPart(false)).size(), 2) << nModel;
    }
}

// A study is built and saved in which only the geometry with separate teeth is left. Such a case
// can be neither finished by Auto nor uploaded by the button, and both give the same reason.
TEST_F(PrintTest, ACaseWithItsTeethCutOutIsNoModel)
{
    const std::wstring path = Studies::Study::GetAutoSavePath() + L".zev";
    {
        // The scope ends the life of this study before the file is loaded as a case of its own.
        Studies::Study study(false);
        MakeTeethStudy(study, GeneratedTeeth());
        // Without the first geometry there is no model with whole jaws left to point to. The next
        // test keeps it and expects its name in the message.
        study.RemoveGeometry(0);
        ASSERT_TRUE(SaveStudy(study, path));
    }
    editor.Start();
    ASSERT_TRUE(FileControler::GetInstance()->LoadCaseFile(path));
    GoTo(Contour);
    TickAllSteps();
    const Editor::Answer word{"The teeth of this model are cut out", "OK"};
    editor.WillAnswer(word.text, word.button);
    RunAuto();
    EXPECT_TRUE(editor.HasAnsweredAll());
    editor.TakePicture("4_cut_out");
    editor.Click("Go to last step - Upload");
    editor.WillAnswer(word.text, word.button);
    editor.Click("Upload models for Conversion");
    EXPECT_EQ(GetUploads(), QStringList());
}

TEST_F(PrintTest, WhereTeethAreCutOutTheModelWithTheJawsIsNamed)
{
    const std::wstring path = Path(L"case.zev");
    {
        Studies::Study study(false);
        MakeTeethStudy(study, GeneratedTeeth());
        ASSERT_TRUE(SaveStudy(study, path));
    }
    editor.Start();
    ASSERT_TRUE(FileControler::GetInstance()->LoadCaseFile(path));
    GoTo(Contour);
    editor.Click("Go to last step - Upload");
    FileControler::GetInstance()->GetStudy()->SetCurrentGeometry(1);
    // The file holds both geometries and the second one is chosen, so the refusal can say which
    // model in the list is the printable one.
    editor.WillAnswer("Choose \"Model A\" in the list", "OK");
    editor.Click("Upload models for Conversion");
    EXPECT_TRUE(editor.HasAnsweredAll());
}

// Damages both models by editing their meshes directly, then checks that the notice names the
// faults, that an upload by hand is still possible, and that Auto sends nothing.
TEST_F(PrintExportTest, WhatIsNotPrintableIsSaidAndMayBeSent)
{
    const auto getNotice = [] { return GetShownTab().findChild<QLabel*>("notice"); };
    EXPECT_EQ(getNotice()->text().count("isn't"), 2) << "the texts that aren't cut";
    GetJaw(true).RemoveFaces({0});
    // A flap of the scan that hangs together with nothing.
    for (const Math::Point& p : {Math::Point(0, 0, 50), Math::Point(40, 0, 50), Math::Point(0, 40, 50)})
        GetJaw(true).vecVertices.emplace_back(p);
    // The three new vertices are the last ones: with 11 vertices nLast is 10, and the triangle
    // takes 8, 9 and 10. No other face uses them, so it hangs in the air.
    const uint32_t nLast = GetJaw(true).GetVertexCount() - 1;
    GetJaw(true).vecFaces.emplace_back().nVertices = {nLast - 2, nLast - 1, nLast};
    Surface hollow = Box({-30, -25, -16}, {30, 60, -1});
    for (const auto& face : Box({-20, -15, -12}, {20, 50, -5}).faces)
        hollow.faces.push_back({face[0] + 8, face[2] + 8, face[1] + 8});
    for (const Math::Point& p : Box({-20, -15, -12}, {20, 50, -5}).points)
        hollow.points.push_back(p);
    const Geometry::GeometryObjectRef pHollow = MakeObject(hollow);
    GetJaw(false).vecVertices = pHollow->vecVertices;
    GetJaw(false).vecFaces = pHollow->vecFaces;
    // The meshes were changed behind the panel's back, so the tab has to be told to form its
    // notice anew.
    TabsController::GetInstance()->UpdateCurrentTab();
    editor.TakePicture("9_not_printable");
    EXPECT_FALSE(getNotice()->isHidden());
    EXPECT_TRUE(getNotice()->text().contains("isn't closed")) << getNotice()->text().toStdString();
    // Only the lower model has a closed cavity, so the lack of a drain is named once.
    EXPECT_EQ(getNotice()->text().count("no drain"), 1) << getNotice()->text().toStdString();
    Upload({confirm});
    EXPECT_EQ(GetUploads().size(), 4);

    // Auto sends nothing of the kind.
    TabsController::GetInstance()->UpdateCurrentTab();
    TickAllSteps();
    editor.WillAnswer("isn't closed", "OK");
    TabsController::GetInstance()->RunAutomatically();
    EXPECT_TRUE(editor.HasAnsweredAll());
    EXPECT_EQ(GetUploads().size(), 4);
}

// Characters that would lead out of the folder are replaced, and a name that is already taken gets
// a number. The two models, both called "../a", become _._a and _._a_2.
TEST_F(PrintExportTest, NamesStayInTheFolderAndReplaceNothing)
{
    Type("Name of Upper Model for upload", "../a");
    Type("Name of Lower Model for upload", "../a");
    Upload({confirm});
    EXPECT_EQ(GetUploads("*.stl"), QStringList({"_._a.stl", "_._a_2.stl"}));
    // The volume shows which model is in which file: the upper block has 60 * 85 * 14 = 71400, the
    // lower one 60 * 85 * 15 = 76500. The sign is negative for closed models.
    EXPECT_NEAR(Examine(ReadExport("_._a")).fVolume, -60 * 85 * 14, 1);
    EXPECT_NEAR(Examine(ReadExport("_._a_2")).fVolume, -60 * 85 * 15, 1);

    ClickText("Apply to mandible");
    // Several tabs own a label of this name, so the visible one is taken. The paths are in its
    // tooltip; an empty string means that none is shown.
    const auto getNote = [this] {
        const auto notes = editor.panel.findChildren<QLabel*>("writtenFiles");
        const auto shown = std::ranges::find_if(notes, &QWidget::isVisible);
        return shown == notes.end() ? QString() : (*shown)->toolTip();
    };
    EXPECT_TRUE(getNote().endsWith("_._a_2.stl"));
    // Makes the case count as not uploaded, so that the lower jaw is offered again although it
    // hasn't changed.
    FileControler::GetInstance()->SetUploaded(false);
    QString& service = ApplicationSettings::GetInstance()->ProductionService.RequestKey;
    service = "a file";
    Upload({{"upload 1 models", "Confirm"}, {"is waiting for uploading", "Cancel"}});
    // What is printed here doesn't depend on what the service has.
    EXPECT_EQ(GetUploads().size(), 5);
    EXPECT_TRUE(getNote().endsWith("_._a_3.stl"));
    EXPECT_FALSE(FileControler::GetInstance()->IsUploaded());
    // With the plain file gone the model has to be written again when the upload is repeated, and
    // it gets back the number that has become free.
    EXPECT_TRUE(uploads.remove("_._a_3.stl"));
    for (const QString& container : GetUploads("*.stlx"))
        uploads.remove(container);
    Upload({confirm, {"was already uploaded", "Confirm"}});
    EXPECT_NEAR(Examine(ReadExport("_._a_3")).fVolume, -60 * 85 * 15, 1);
    service.clear();
    // Without the service's question a plain confirmation is enough, and the copy takes the next
    // number, 4.
    Upload({confirm});
    EXPECT_EQ(GetUploads("_._a_4.stl").size(), 1);
}

// The list of written files appears after the upload and needs room. If the layout asked for more
// than the panel has, the panel would grow, so its size is compared after the events have had time
// to run.
TEST_F(PrintExportTest, WhatWasWrittenFitsOnALowScreen)
{
    // A small notebook's, without the taskbar and the title.
    constexpr QSize Room(1366, 698);
    editor.panel.resize(Room);
    Upload({confirm});
    QTest::qWait(50);
    EXPECT_EQ(editor.panel.size(), Room);
}

TEST_F(PrintExportTest, ADraggedJawIsExportedWhereItIsSeenAndTheCaseGoesOn)
{
    // The shift is only in the matrix, while the vertices keep their place. The block from z = 1
    // to 15 must therefore be written with corners at 6 and 20.
    GetJaw(true).parameters.matrix.Translate(0, 0, 5);
    editor.WillAnswer(confirm.text, confirm.button);
    // Goes on from the export into another workflow. The history spans both, so an undo leads back
    // to the last step here and a redo into the other one again.
    editor.Click("Upload the models, and go on with them as diagnostic models");
    for (const Math::Point& p : ReadExport("4711_upper_done").points)
        EXPECT_TRUE(p.z == 6 || p.z == 20) << p.z;
    const auto expectStep = [](WorkflowType type, size_t nStep) {
        EXPECT_EQ(Workflow::GetInstance()->GetType(), type);
        EXPECT_EQ(GetStep(), nStep);
    };
    expectStep(WorkflowDiagnostics, 2);
    // The models go on as a new stage of the case, which has itself not been uploaded yet.
    EXPECT_FALSE(FileControler::GetInstance()->IsUploaded());
    Undo();
    expectStep(WorkflowPrintModels, Export);
    editor.Press(Qt::Key_Y, Qt::ControlModifier);
    expectStep(WorkflowDiagnostics, 2);

    // What has been sent goes on without a question, and doesn't go out again. Under another name it does.
    Undo();
    // The list of files is kept to show that going on a second time writes nothing, and that no
    // question is asked while names and models are the same.
    const QStringList sent = GetUploads();
    editor.Click("Upload the models, and go on with them as diagnostic models");
    expectStep(WorkflowDiagnostics, 2);
    EXPECT_EQ(GetUploads(), sent);
    Undo();
    Type("Name of Upper Model for upload", "other");
    // Under another name the model would go out again, so the question returns. "Cancel" has to
    // stop the whole action, the change of workflow included.
    editor.WillAnswer(confirm.text, "Cancel");
    editor.Click("Upload the models, and go on with them as diagnostic models");
    EXPECT_TRUE(editor.HasAnsweredAll());
    expectStep(WorkflowPrintModels, Export);

    // A reopened case knows it, too.
    Type("Name of Upper Model for upload", "4711_upper_done");
    ASSERT_TRUE(AutoSaveNow());
    ASSERT_TRUE(FileControler::GetInstance()->LoadCaseFile(Studies::Study::GetAutoSavePath()));
    // Loading a case restores its data; the steps of the panel are rebuilt by this call, which has
    // to come before the step is checked.
    Workflow::GetInstance()->CreateStepsFromStudy();
    expectStep(WorkflowPrintModels, Export);
    editor.Click("Upload the models, and go on with them as diagnostic models");
    expectStep(WorkflowDiagnostics, 2);
    EXPECT_EQ(GetUploads(), sent);
}

TEST_F(PrintExportTest, WhatIsWrittenCanNotBeMoved)
{
    // Tells whether the arrow key has moved the jaw by comparing the number of edits in the
    // history. The selection is dropped first, so that the jaw is selected anew in the current
    // step.
    const auto moveByKeys = [&] {
        const uint64_t nEdits = History::HistoryStack::Instance()->GetEditCount();
        Geometry::Geometry* pDocument = FileControler::GetInstance()->GetGeometry();
        pDocument->UnselectObject();
        pDocument->SelectGeometryObject(GetJaw(false).typeCode);
        editor.GetView()->setFocus();
        editor.Press(Qt::Key_Up, Qt::ShiftModifier | Qt::ControlModifier);
        return History::HistoryStack::Instance()->GetEditCount() != nEdits;
    };
    // At the last step the key does nothing and no object is being manipulated. Back in the
    // positioning step the same keys have to work, which shows that the refusal belongs to the
    // step.
    EXPECT_FALSE(moveByKeys());
    EXPECT_EQ(FileControler::GetInstance()->GetGeometry()->GetManipulatedItem(), nullptr);

    editor.Click("Go to first step - Load Model(s)");
    GoTo(Position);
    EXPECT_TRUE(moveByKeys());
    EXPECT_EQ(FileControler::GetInstance()->GetGeometry()->GetManipulatedItem(), &GetJaw(false));
}

TEST_F(PrintExportTest, AModelInInchesIsTold)
{
    // Shrinks the model as if its numbers were inches: a width of 60 becomes 2.36. The bounding
    // box doesn't follow the vertices by itself, so it is calculated before the tab is refreshed.
    for (auto& vertex : GetJaw(true).vecVertices)
        vertex.ptPosition *= 1 / 25.4f;
    GetJaw(true).CalculateBoundBox();
    TabsController::GetInstance()->UpdateCurrentTab();
    const QString notice = GetShownTab().findChild<QLabel*>("notice")->text();
    EXPECT_TRUE(notice.contains("another unit")) << notice.toStdString();
}

TEST_F(PrintExportTest, TheExporterNamesAFileAfterItsObject)
{
    // Characters other than plain letters and digits become underscores in the file name: the
    // first letter, the space and both brackets, which gives _uk__1_.
    GetJaw(true).AssignName(L"Żuk (1)");
    Geometry::Exporters::GeometryObjectExporter exporter;
    exporter.SetExportFolder(folder.path().toStdWString());
    editor.WillAnswer("File exported successfully", "OK");
    EXPECT_TRUE(exporter.ExportToFile(&GetJaw(true), nullptr, nullptr));
    EXPECT_EQ(ReadStlx(Path(L"_uk__1_.stlx")).faces.size(), 12u);
    editor.WillAnswer("Error during file export", "OK");
    // Without an object nothing is written; the error is shown and the result is false.
    EXPECT_FALSE(exporter.ExportToFile(nullptr, nullptr, nullptr));

    editor.WillAnswer("upload \"_uk__1_\"", "Confirm");
    editor.WillAnswer("Object exported", "OK");
    EXPECT_TRUE(exporter.ExportForUpload(&GetJaw(true), nullptr, nullptr));
    const QString id = QString::fromStdString(ApplicationSettings::GetInstallationId());
    // The name for the upload begins with the installation's id. The question marks stand for
    // eight and six characters that differ from run to run, so only their number is checked.
    EXPECT_EQ(GetUploads(id + "_????????_??????__uk__1_.stlx").size(), 1);
}

TEST_F(PrintExportTest, WithoutAFolderTheExporterAsksForTheFile)
{
    Geometry::Exporters::GeometryObjectExporter exporter;
    exporter.SetExportName(L"asked");
    exporter.SetSilent(true);
    // Answers the file dialog with accept or reject, given as a member function. ExportToFile
    // returns only after the dialog is closed, so a repeated timer looks for it from within the
    // dialog's event loop until it is there. The timer ends with the lambda.
    const auto answer = [&](void (QDialog::*close)()) {
        QTimer timer;
        QObject::connect(&timer, &QTimer::timeout, [close] {
            if (auto* pDialog = qobject_cast<QFileDialog*>(QApplication::activeModalWidget()))
                (pDialog->*close)();
        });
        timer.start(10);
        return exporter.ExportToFile(&GetJaw(true), nullptr, &editor.panel);
    };
    EXPECT_FALSE(answer(&QDialog::reject));
    // A dialog that was left is no failure of the export, and the exporter keeps the two apart.
    EXPECT_TRUE(exporter.WasDeclined());
    EXPECT_TRUE(answer(&QDialog::accept));
    EXPECT_EQ(ReadStlx(Path(L"asked.stlx")).faces.size(), 12u);
}

// The red plane is proposed from the jaws at hand. A position set by the user stays while he moves
// between the steps, but neither a reopened case of this kind nor the next models may inherit it.
TEST_F(PrintTest, TheRedPlaneOfTheLastPatientIsForgotten)
{
    Start(GeneratedTeeth(12000));
    GoTo(Form);
    editor.Click("Add model Base");
    GoTo(Planes);
    auto& red = Find<QScrollBar>("Models Backplane Position");
    const float fFormBack = std::max(GetJaw(true).boundBox.ptMax.y, GetJaw(false).boundBox.ptMax.y);
    // The proposal has to lie more than 10 in front of the back of the bases, or the cut would
    // take next to nothing. The slider's position is turned into y as position / 300 + 15.
    EXPECT_LT(red.value() / 300.0 + 15, fFormBack - 10);
    red.setValue(123);
    editor.Click("Go to previous step");
    GoTo(Planes);
    EXPECT_EQ(red.value(), 123);

    // A case from an older file doesn't know where its scans ended.
    ASSERT_TRUE(FileControler::GetInstance()->GetStudy()->AutoSave());
    ASSERT_TRUE(FileControler::GetInstance()->LoadCaseFile(Studies::Study::GetAutoSavePath()));
    Workflow::GetInstance()->CreateStepsFromStudy();
    ASSERT_EQ(GetStep(), Planes);
    EXPECT_GT(red.value() / 300.0 + 15, fFormBack);

    // Nor do closed models.
    editor.Click("Go to first step - Load Model(s)");
    Load(JawModels());
    GoTo(Planes);
    editor.Click("Cut by Backplane");
    // For closed models the plane is proposed at y = 60, which is position (60 - 15) * 300 =
    // 13500.
    EXPECT_NEAR(GetJaw(true).boundBox.ptMax.y, 60, 0.001);
}

// Points of a base that the user has placed belong to the jaw and move with it, while proposed
// ones are thrown away and calculated again. Undo, redo and a reopened case have to keep that
// difference.
TEST_F(PrintTest, GivenPointsOfTheFormGoWithTheJawAndProposedOnesAreProposedAnew)
{
    Start(GeneratedTeeth(12000));
    GoTo(Form);
    const auto getPoints = [](bool bUpper) {
        std::vector<Math::Point> points;
        for (const Math::GeometryObjectPoint& point : GetJaw(bUpper).parameters.objectPoints)
            points.push_back(point.ptPosition);
        return points;
    };
    const std::vector<Math::Point> upper = getPoints(true), lower = getPoints(false);
    ASSERT_EQ(upper.size(), 3u);
    // Half done: the first of three new points.
    LookAt(true);
    // The upper jaw has its three proposed points already, so this click begins a new set and
    // leaves a single one.
    RightClick(upper[0]);
    const std::vector<Math::Point> begun = getPoints(true);
    ASSERT_EQ(begun.size(), 1u);

    editor.Click("Go to first step - Load Model(s)");
    GoTo(Position);
    EXPECT_TRUE(getPoints(false).empty()) << "others don't need them";
    const Math::Vector way(0, 7, 2);
    Math::Matrix shift;
    shift.Translate(way.x, way.y, way.z);
    // Shifts both jaws by the same way. The placed point has to arrive shifted; the new proposal
    // for the lower jaw has to come out shifted as well, as it is made from the same surface.
    pDocument->ApplyTransform(true, true, shift);
    GoTo(Form);
    ASSERT_EQ(getPoints(true).size(), 1u);
    EXPECT_LT(getPoints(true)[0].Distance(begun[0] + way), 0.01f);
    ASSERT_EQ(getPoints(false).size(), 3u);
    EXPECT_LT(getPoints(false)[0].Distance(lower[0] + way), 0.01f);

    const auto* pHistory = History::HistoryStack::Instance();
    // Stops at the state before the first click, when the upper jaw had its three proposals. The
    // condition on the history ends the loop if that state is never reached.
    while (getPoints(true).size() != 3 && pHistory->CanUndo())
        Undo();
    EXPECT_EQ(GetStep(), Form);
    EXPECT_EQ(getPoints(true), upper);
    EXPECT_EQ(getPoints(false), lower);
    while (pHistory->CanRedo())
        editor.Press(Qt::Key_Y, Qt::ControlModifier);
    EXPECT_EQ(getPoints(true).size(), 1u);
    EXPECT_LT(getPoints(false).at(0).Distance(lower[0] + way), 0.01f);

    // Nor does a crash lose them.
    GetJaw(true).parameters.secondPoints = GetJaw(true).parameters.objectPoints;
    const std::vector<Math::Point> kept = getPoints(true);
    ASSERT_TRUE(FileControler::GetInstance()->GetStudy()->AutoSave());
    ASSERT_TRUE(FileControler::GetInstance()->LoadCaseFile(Studies::Study::GetAutoSavePath()));
    EXPECT_EQ(getPoints(true), kept);
    EXPECT_EQ(GetJaw(true).parameters.secondPoints.size(), 1u);
}

// A reversed base would be built over the teeth, so it is refused and the scan stays open. With
// the right direction the result may not depend on which of the three points comes first.
TEST_F(PrintTest, AFormTakesItsPointsInAnyOrderAndNeverGrowsOverTheTeeth)
{
    Start({GeneratedTeeth(12000).upper, {}});
    GoTo(Form);
    editor.Click("Reverse base Direction");
    editor.WillAnswer("the direction of its base", "OK");
    editor.Click("Add model Base");
    EXPECT_TRUE(editor.HasAnsweredAll());
    EXPECT_FALSE(ExamineJaw(true).IsSolid());

    editor.Click("Reverse base Direction");
    double volume = 0;
    for (const int nFirst : {0, 1, 2}) {
        // Fetched anew in each round, because the jaw may be another object after the base was
        // made and undone.
        auto& points = GetJaw(true).parameters.objectPoints;
        std::ranges::rotate(points, points.begin() + nFirst);
        editor.Click("Add model Base");
        const SurfaceFacts facts = ExamineJaw(true);
        EXPECT_TRUE(facts.IsSolid()) << facts;
        // The volume of the first round is the measure for the later ones, which may differ by no
        // more than 1.
        volume = nFirst == 0 ? facts.fVolume : volume;
        EXPECT_NEAR(facts.fVolume, volume, 1);
        Undo();
    }
}

TEST_F(PrintTest, AFormThatWasDrawnAskewIsTold)
{
    Start({GeneratedTeeth(12000).upper, {}});
    GoTo(Form);
    editor.Click("Add model Base");
    Undo();
    auto& points = GetJaw(true).parameters.objectPoints;
    ASSERT_EQ(points.size(), 3u);
    // Pulls the proposed points out of place: the second by 32 in y, the third by 12 in x towards
    // the side on which the second lies. The base can still be made, but the teeth no longer stand
    // above it, and that is told.
    points[1].ptPosition.y -= 32;
    points[2].ptPosition.x += points[1].ptPosition.x > 0 ? 12 : -12;
    editor.WillAnswer("hang beside its base. Undo it, and place its points", "OK");
    editor.Click("Add model Base");
    editor.TakePicture("form_askew");
    EXPECT_TRUE(editor.HasAnsweredAll());
}

// Goes back to the bases of hollow models, once in the running case and once after it was
// reopened. New points for one jaw have to rebuild its base and repeat the hollowing, while the
// other jaw stays untouched.
TEST_F(PrintTest, AFormIsMadeAnewByOtherPointsAndWhatCameLaterIsDoneAgain)
{
    Start(GeneratedTeeth(12000));
    GoTo(Form);
    editor.Click("Add model Base");
    GoTo(Hollow);
    editor.Click("Create Hollow model(s)");
    for (const bool bReopened : {false, true}) {
        SCOPED_TRACE(bReopened);
        if (bReopened) {
            ASSERT_TRUE(AutoSaveNow());
            ASSERT_TRUE(FileControler::GetInstance()->LoadCaseFile(Studies::Study::GetAutoSavePath()));
            Workflow::GetInstance()->CreateStepsFromStudy();
        }
        while (GetStep() > Form)
            editor.Click("Go to previous step");
        // The addresses are kept, since a jaw that is made anew is another object. With the same
        // points the button must leave the object as it is.
        const Geometry::GeometryObject *pUpper = &GetJaw(true), *pLower = &GetJaw(false);
        editor.Click("Add model Base");
        EXPECT_EQ(&GetJaw(true), pUpper) << "its points are the same";

        LookAt(true);
        // A copy, because the first right click begins a new set and drops the points that are
        // still needed here.
        const std::vector points = pUpper->parameters.objectPoints;
        ASSERT_EQ(points.size(), 3u);
        for (const Math::GeometryObjectPoint& point : points)
            RightClick(point.ptPosition + (points[2].ptPosition - point.ptPosition) * 0.1f);
        EXPECT_TRUE(editor.FindButton("Go to next step")->isEnabled());
        editor.TakePicture("form_again");
        editor.Click("Add model Base");
        EXPECT_NE(&GetJaw(true), pUpper);
        EXPECT_EQ(&GetJaw(false), pLower);
        const Fixtures::SurfaceFacts facts = ExamineJaw(true);
        // Solid with two parts means a closed skin and a closed cavity inside it, so the hollowing
        // was done again on the new base.
        EXPECT_TRUE(facts.IsSolid() && facts.nParts == 2) << facts;
        EXPECT_GT(
            Geometry::FindWork<Geometry::BaseWork>(GetJaw(true))->points[0].Distance(points[0].ptPosition),
            1);
        GoTo(Hollow);
    }
}

TEST_F(PrintTest, PlanesCutTheChosenJawsOnTheMarkedSide)
{
    Dentition jaws = JawModels();
    // The plane of a base begins in the middle of the arch.
    jaws.lower.surface = Join(jaws.lower.surface, Box({-5, 25, -15}, {5, 45, -1}));
    Start(jaws);
    GoTo(Planes);
    const size_t nFaces = GetJaw(true).GetFaceCount();
    // Position 0 puts the red plane at y = 15, the smallest value of this formula without a
    // negative position.
    Find<QScrollBar>("Models Backplane Position").setValue(0);
    const uint32_t nLastCommand = History::HistoryStack::Instance()->GetTopCommandId();
    QTest::keyClick(&Find<QCheckBox>("Cut away the other side"), Qt::Key_Space);
    // Reversing the side is a setting and no step of work, so it may not appear in the history.
    EXPECT_EQ(History::HistoryStack::Instance()->GetTopCommandId(), nLastCommand);
    ClickText("Apply to mandible");
    EXPECT_FALSE(editor.FindButton("Cut by upper model Base plane")->isEnabled());
    editor.Click("Cut by All planes");
    EXPECT_EQ(GetJaw(true).GetFaceCount(), nFaces);
    // The side to be cut away is reversed: what lay in front of y = 15 goes and the part behind it
    // stays, so the cut is now the smallest y. The upper jaw wasn't chosen and keeps its faces.
    EXPECT_NEAR(GetJaw(false).boundBox.ptMin.y, 15, 0.001);
    EXPECT_NEAR(GetJaw(false).boundBox.ptMin.z, -10.92, 0.01);
}

// Turned planes and the reversed side stay while the user moves between the steps of a case, and
// go back to their defaults when the case is reset. 45 is the middle position of the rotation, to
// which a double click also returns.
TEST_F(PrintTest, ThePlanesOfAPatientEndWithHisCase)
{
    Start(Blocks());
    GoTo(Planes);
    const auto isReversed = [this] { return Find<QCheckBox>("Cut away the other side").isChecked(); };
    QTest::keyClick(&Find<QCheckBox>("Cut away the other side"), Qt::Key_Space);
    auto& rotation =
        Find<QScrollBar>("Models Backplane Rotation\nA double click puts the plane straight again");
    rotation.setValue(20);
    editor.Click("Go to previous step");
    GoTo(Planes);
    EXPECT_TRUE(isReversed());
    EXPECT_EQ(rotation.value(), 20);

    FileControler::GetInstance()->ResetCase();
    editor.Click("Go to first step - Load Model(s)");
    Load(Blocks());
    GoTo(Planes);
    EXPECT_FALSE(isReversed());
    EXPECT_EQ(rotation.value(), 45);

    rotation.setValue(46);
    QTest::mouseDClick(&rotation, Qt::LeftButton);
    EXPECT_EQ(rotation.value(), 45);
}

// Gives several steps a state of their own, then saves and reopens the case at five steps from the
// last to the first. Whichever step was open, the others have to come back with their own state as
// well.
TEST_F(PrintTest, ACrashAtAnyStepLosesNeitherMarksNorPlanesNorTypedTexts)
{
    Start(Blocks());
    GoTo(Contour);
    editor.Click("Mark area by Brush");
    using Marks = std::vector<uint32_t>;
    // Two different sets of marks, one for the brush and one for the cavity. If the steps shared
    // one set, one of them would show the faces of the other.
    const Marks brushed{1, 2}, cavity{5, 6, 7};
    GetJaw(true).SetFacesMarked(brushed, true);
    GoTo(Planes);
    const QString turn = "Models Backplane Rotation\nA double click puts the plane straight again";
    Find<QScrollBar>(turn).setValue(20);
    GoTo(Hollow);
    GetJaw(true).SetFacesMarked(cavity, true);
    GoTo(Text);
    // An empty text is an entry, too. After reopening it may not be replaced by the proposal made
    // of barcode and name.
    Type("Text on Upper model", "");
    GoTo(Export);
    Type("Name of Lower Model for upload", "mine");

    for (const Step step : {Export, Hollow, Planes, Contour, Import}) {
        SCOPED_TRACE(step);
        while (GetStep() > step)
            editor.Click("Go to previous step");
        ASSERT_TRUE(AutoSaveNow());
        ASSERT_TRUE(FileControler::GetInstance()->LoadCaseFile(Studies::Study::GetAutoSavePath()));
        Workflow::GetInstance()->CreateStepsFromStudy();
        ASSERT_EQ(GetStep(), step);
        // Leads back to Contour from the later steps, and GoTo then leads forward to it from
        // Import, so that the checks below begin at the same step in each round.
        while (GetStep() > Contour)
            editor.Click("Go to previous step");
        GoTo(Contour);
        EXPECT_EQ(GetJaw(true).GetMarkedFaces(), brushed);
        EXPECT_TRUE(editor.FindButton("Mark area by Brush")->isChecked());
        GoTo(Planes);
        EXPECT_EQ(Find<QScrollBar>(turn).value(), 20);
        GoTo(Hollow);
        EXPECT_EQ(GetJaw(true).GetMarkedFaces(), cavity);
        GoTo(Text);
        EXPECT_EQ(Find<QLineEdit>("Text on Upper model").text(), "");
        GoTo(Export);
        EXPECT_EQ(Find<QLineEdit>("Name of Lower Model for upload").text(), "mine");
    }
}

TEST_F(PrintTest, AutoStopsAtAStepThatFails)
{
    Dentition jaws = GeneratedTeeth(12000);
    // Moves the jaws 80 to the side, which the steps before Form accept but the base doesn't.
    jaws.Move({80, 0, 0});
    Start(jaws);
    GoTo(Contour);
    // Declining the list of steps that Auto shows leaves the case where it is. Only the second
    // run, with all steps ticked, goes on to the step that fails.
    editor.WillAnswer("Auto does the steps that are ticked", "Cancel");
    RunAuto();
    EXPECT_TRUE(editor.HasAnsweredAll());
    EXPECT_EQ(GetStep(), Contour);

    TickAllSteps();
    editor.WillAnswer("Please centre it", "OK");
    RunAuto();
    // The run stops at the failed step and not behind it, and the way on stays closed until there
    // is a base.
    EXPECT_EQ(GetStep(), Form);
    EXPECT_FALSE(editor.FindButton("Go to next step")->isEnabled());
}

TEST_F(PrintTest, AutoNamesAWrongPositionBeforeTheHolesInTeeth)
{
    LabelledJaw jaw = GeneratedTeeth(12000).lower;
    const std::vector<Math::Point>& points = jaw.surface.points;
    const Math::Point tip = *std::ranges::max_element(points, {}, &Math::Point::z);
    // Takes away the faces that have a corner within 3 of the highest point, which leaves a hole
    // in a tooth. Only faces are erased, so the reference to the points stays valid meanwhile.
    std::erase_if(jaw.surface.faces, [&](const auto& face) {
        return std::ranges::any_of(face, [&](int v) { return points[v].Distance(tip) < 3; });
    });
    TickAllSteps();
    Start({{}, jaw});
    GoTo(Contour);
    // The jaw keeps its hole in both rounds. Upright, the hole is named; after the tilt at the end
    // of the first round the position is named in its place, since it has to be put right first.
    for (const QString told : {"too large to be closed", "tilted too far"}) {
        editor.WillAnswer(told, "OK");
        RunAuto();
        EXPECT_TRUE(editor.HasAnsweredAll());
        EXPECT_EQ(GetStep(), Contour);
        Math::Matrix tilt;
        tilt.RotateX(25);
        pDocument->ApplyTransform(false, true, tilt);
    }
}

TEST_F(PrintTest, AutoTellsOfATiltBeforeItChangesTheScans)
{
    TickAllSteps();
    Start(GeneratedTeeth(12000));
    GoTo(Contour);
    // The angles add up: 10 degrees in the first round, 10 + 80 = 90 in the second, where the jaws
    // no longer lean but lie.
    for (const float fAngle : {10, 80}) {
        Math::Matrix tilt;
        tilt.RotateX(fAngle);
        pDocument->ApplyTransform(true, true, tilt);
        // Keeps references to the same objects. Equal lists after the run show that no jaw was
        // replaced, so the check for tilt came before any work on the scans.
        const std::vector<Geometry::GeometryObjectRef> scans = pDocument->vObjects;
        editor.WillAnswer(fAngle < 45 ? "Both jaws are tilted too far" : "Both jaws lie on their sides",
                          "OK");
        RunAuto();
        EXPECT_TRUE(editor.HasAnsweredAll());
        EXPECT_EQ(GetStep(), Contour);
        EXPECT_EQ(pDocument->vObjects, scans);
    }
}

TEST_F(PrintTest, AutoTellsOfTiltedPlasterBeforeItLevelsItsFloor)
{
    Dentition jaws = GeneratedTeeth(12000);
    // Casts both jaws in plaster with a trimmed floor. Levelling such a floor would change the
    // model, so the tilt of 15 degrees has to stop the run earlier.
    for (LabelledJaw* pJaw : {&jaws.upper, &jaws.lower})
        Fixtures::CastInPlaster(*pJaw, {"trimmed"});
    TickAllSteps();
    Start(jaws);
    GoTo(Contour);
    Math::Matrix tilt;
    tilt.RotateX(15);
    pDocument->ApplyTransform(true, true, tilt);
    editor.WillAnswer("Both jaws are tilted too far", "OK");
    RunAuto();
    EXPECT_TRUE(editor.HasAnsweredAll());
    EXPECT_EQ(GetStep(), Contour);
}

TEST_F(PrintTest, AutoRemovesNoJawThatCameWithTheOtherOneInAFile)
{
    auto [both, lower] = GeneratedTeeth(12000);
    for (LabelledJaw* pJaw : {&both, &lower})
        Fixtures::PutOnTable(*pJaw, true);
    // The two closed jaws become one surface, which is loaded as the upper jaw. Auto has to
    // recognise both in it and stop, since cleaning up might take one of them for a loose part.
    both.surface = Fixtures::Join(both.surface, lower.surface);
    TickAllSteps();
    Start({both, {}});
    GoTo(Contour);
    editor.WillAnswer("holds both jaws", "OK");
    RunAuto();
    EXPECT_TRUE(editor.HasAnsweredAll());
    EXPECT_EQ(GetStep(), Contour);
}

// Running Auto again has to leave finished models alone, wherever it starts. Only a step whose
// setting was changed is done anew, along with those that build on it.
TEST_F(PrintTest, AutoPassesWhatIsDoneAndDoesAnewWhatIsAskedOtherwise)
{
    Start(GeneratedTeeth(12000));
    GoTo(Contour);
    TickAllSteps();
    ApplicationSettings::GetInstance()->PrintingsAutoMode_UploadModel = false;
    Tabs::GetHollowParameters()->fThickness = 4;
    RunAuto();
    ASSERT_EQ(GetStep(), Export);
    const Geometry::GeometryObject* pFinished = &GetJaw(true);
    for (const Step step : {Contour, Hollow}) {
        while (GetStep() > step)
            editor.Click("Go to previous step");
        RunAuto();
        ASSERT_EQ(GetStep(), Export);
        // The same address means that no step has made the model again.
        EXPECT_EQ(&GetJaw(true), pFinished);
    }

    while (GetStep() > Hollow)
        editor.Click("Go to previous step");
    Type("Set Thickness", "2");
    RunAuto();
    ASSERT_EQ(GetStep(), Export);
    EXPECT_TRUE(GetShownTab().findChild<QLabel*>("notice")->isHidden());
    const Fixtures::SurfaceFacts facts = ExamineJaw(true);
    // One part, although the model is hollow: the drains have joined the wall of the cavity with
    // the outer skin. The drains were thus cut again into the new cavity.
    EXPECT_TRUE(facts.IsSolid() && facts.nParts == 1) << facts;
    EXPECT_EQ(Geometry::FindWork<Geometry::HollowWork>(GetJaw(true))->fWall, 2);
    // Undo has to bring back the very object from before, and not merely an equal one. The
    // condition on the history ends the loop if that doesn't happen.
    while (&GetJaw(true) != pFinished && History::HistoryStack::Instance()->CanUndo())
        Undo();
    EXPECT_EQ(&GetJaw(true), pFinished);
}

TEST_F(PrintTest, ALastToothThatFewNeedWholeIsToldBesideTheFilesAndInterruptsNobody)
{
    Dentition teeth = GeneratedTeeth(12000);
    const std::vector<ToothPoints> lowerTeeth = GetToothPoints(teeth.lower);
    const auto premolar = std::ranges::find(lowerTeeth, 35, &ToothPoints::nNumber);
    std::erase_if(teeth.lower.surface.faces, [&](const auto& face) {
        // Drops the faces that lie on the side of negative x and beyond the centre of tooth 35,
        // measured along its direction: an offset of 2 along it goes, one of -2 stays. This leaves
        // half a tooth at the end of the arch.
        const Math::Point& p = teeth.lower.surface.points[face[0]];
        return p.x < 0 && premolar->along.Dot(p - premolar->centre) > 0;
    });
    Start(teeth);
    GoTo(Contour);
    TickAllSteps();
    // No answer is queued, as the half tooth shouldn't bring a question here. Both models are
    // written, and the remark stands beside the files.
    RunAuto();
    ASSERT_EQ(GetStep(), Export);
    EXPECT_EQ(GetUploads("*.stl").size(), 2);
    editor.TakePicture("9_half_tooth");
    EXPECT_TRUE(editor.FindShown<QLabel>([](const QLabel& label) {
        return label.text().contains("on the patient's left wasn't scanned whole");
    }));
}

// Compares the settings of each step with those the models were made with. A difference is told at
// that step and at the last one, and goes away when the button is pressed, the old value returns
// or the change is undone.
TEST_F(PrintTest, WhatWasChangedAfterItsButtonIsToldThereAndAtTheLastStep)
{
    Start(GeneratedTeeth(12000));
    GoTo(Contour);
    TickAllSteps();
    ApplicationSettings::GetInstance()->PrintingsAutoMode_UploadModel = false;
    RunAuto();
    ASSERT_EQ(GetStep(), Export);
    // A tab can have more than one notice, so any visible one may hold the text. Steps are counted
    // from 1 in it, as the values of Step are.
    const auto isTold = [](Step step) {
        const QList<QLabel*> notices = GetShownTab().findChildren<QLabel*>("notice");
        return std::ranges::any_of(notices, [&](const QLabel* pNotice) {
            return pNotice->isVisible() && pNotice->text().contains(QString("Step %1 was").arg(step));
        });
    };
    const auto goBack = [&](Step step) {
        while (GetStep() > step)
            editor.Click("Go to previous step");
    };
    // For three steps: the field, the button that applies it, the value the automatic run has used
    // and another one to change to.
    const struct {
        Step step;
        const char* field;
        const char* button;
        QString number;
        QString other;
    } numbers[]{
        {Hollow, "Set Thickness", "Create Hollow model(s)", "3", "2.5"},
        {Holes, "Set Radius of holes", "Cut Holes", "4", "2"},
        {Text, "Set text High", "Cut 3D Text", "0.5", "0.4"},
    };
    // Each round ends with the other value built into the models, so the next one starts from
    // there, and the two checks after the loop find the changed wall and radius.
    for (const auto& [step, field, button, number, other] : numbers) {
        SCOPED_TRACE(field);
        goBack(step);
        EXPECT_FALSE(isTold(step));
        Type(field, other);
        EXPECT_TRUE(isTold(step));
        Type(field, number);
        EXPECT_FALSE(isTold(step)) << "as the models are";
        Type(field, other);
        GoTo(Export);
        EXPECT_TRUE(isTold(step));
        goBack(step);
        editor.Click(button);
        EXPECT_FALSE(isTold(step));
        Type(field, number);
        EXPECT_TRUE(editor.FindButton(button)->isEnabled());
        Type(field, other);
        // The undo takes back the model, and the field goes back with it, so nothing differs. The
        // redo then restores the changed model for the next round.
        Undo();
        EXPECT_FALSE(isTold(step)) << "the field follows the model";
        editor.Press(Qt::Key_Y, Qt::ControlModifier);
        GoTo(Export);
        EXPECT_FALSE(isTold(step));
    }
    EXPECT_EQ(Geometry::FindWork<Geometry::HollowWork>(GetJaw(true))->fWall, 2.5f);
    EXPECT_EQ(Geometry::FindWork<Geometry::DrainWork>(GetJaw(false))->fRadius, 2);

    goBack(Holes);
    editor.Click("Arrange holes automatically");
    // New points were proposed, but the holes in the model are the earlier ones, which makes a
    // difference until the points are taken away.
    EXPECT_TRUE(isTold(Holes));
    editor.Click("Remove Holes");
    EXPECT_FALSE(isTold(Holes));

    goBack(Planes);
    Find<QScrollBar>("Upper model Base plane Position").triggerAction(QScrollBar::SliderPageStepSub);
    EXPECT_TRUE(isTold(Planes));
    editor.Click("Cut by All planes");
    EXPECT_FALSE(isTold(Planes));
    goBack(Form);
    // Reversed once, the direction differs from that of the base; reversed twice, it is as before
    // and the notice goes.
    for (const bool bInverse : {true, false}) {
        editor.Click("Reverse base Direction");
        EXPECT_EQ(isTold(Form), bInverse);
    }
    GoTo(Export);
    EXPECT_FALSE(GetShownTab().findChild<QLabel*>("notice")->isVisible());
}

// Sends a model, loads its file as a new case and runs Auto on it. No second label may be cut,
// which the equal volume shows, and nothing is uploaded.
TEST_F(PrintTest, AFinishedModelThatIsLoadedAgainGetsNoSecondLabel)
{
    Start(GeneratedTeeth(12000));
    GoTo(Contour);
    TickAllSteps();
    RunAuto();
    ASSERT_EQ(GetStep(), Export);
    const double volume = ExamineJaw(true).fVolume;
    ASSERT_TRUE(
        QFile::copy(uploads.filePath("4711_upper_done.stl"), QString::fromStdWString(Path(L"finished.stl"))));
    editor.Click("Begin a new case");
    editor.TypeBarcode();
    editor.ChooseFile("Maxilla", "finished.stl");
    GoTo(Contour);
    const QStringList sent = GetUploads();
    editor.WillAnswer("came with a label", "OK");
    RunAuto();
    ASSERT_EQ(GetStep(), Export);
    EXPECT_NEAR(ExamineJaw(true).fVolume, volume, 0.01);
    EXPECT_EQ(GetUploads(), sent) << "the label may be another patient's";
}

// The block is 9 wide. Walls of 2 leave a cavity of 5 between them, walls of 5 would need 10 and
// leave nothing, so that attempt has to fail and the earlier cavity stays.
TEST_F(PrintTest, AWallThatHasNoRoomIsntAskedForOnceMore)
{
    // The die of a tooth.
    Start({MakeJaw(Box({-4.5f, -4.5f, 1}, {4.5f, 4.5f, 21}), true), {}});
    GoTo(Hollow);
    Type("Set Thickness", "2");
    editor.Click("Create Hollow model(s)");
    EXPECT_TRUE(Geometry::IsHollow(GetJaw(true)));
    const auto getNotice = [] {
        const auto* pNotice = GetShownTab().findChild<QLabel*>("notice");
        // Not each step that is looked at has to have this notice, so the pointer is checked
        // before it is used.
        return pNotice && pNotice->isVisible() ? pNotice->text().toStdString() : std::string();
    };
    Type("Set Thickness", "5");
    EXPECT_THAT(getNotice(), testing::HasSubstr("Press it once more"));
    editor.WillAnswer("no room for a cavity behind walls of 5 mm", "OK");
    editor.Click("Create Hollow model(s)");
    EXPECT_TRUE(editor.HasAnsweredAll());
    // After the failure the notice no longer asks for the button, as pressing it again with the
    // same settings would fail again. The last step says the same.
    EXPECT_THAT(getNotice(), testing::HasSubstr("has failed as step 6 is set now"));
    GoTo(Export);
    EXPECT_THAT(getNotice(), testing::HasSubstr("has failed as step 6 is set now"));
    editor.TakePicture("9_no_room");
    while (GetStep() > Hollow)
        editor.Click("Go to previous step");
    Type("Set Thickness", "1.5");
    // Another thickness is a new attempt, so the button is recommended again. Walls of 1.5 leave 6
    // and succeed.
    EXPECT_THAT(getNotice(), testing::HasSubstr("Press it once more"));
    editor.Click("Create Hollow model(s)");
    EXPECT_EQ(getNotice(), "");
    EXPECT_EQ(Geometry::FindWork<Geometry::HollowWork>(GetJaw(true))->fWall, 1.5f);
}

// Exchanging the two scans within one case has to renew its snapshots without a question, as they
// are its own. Scans of somebody else under the same barcode do raise the question.
TEST_F(PrintTest, ScansThatAreLoadedTheOtherWayRoundReplaceTheirOwnFiles)
{
    Start(GeneratedTeeth(12000));
    const auto load = [this](const char* upper, const char* lower) {
        editor.Click("Go to first step - Load Model(s)");
        // One click for each jaw: after the first removal the remaining button is found by the
        // same text.
        ClickText("Remove");
        ClickText("Remove");
        EXPECT_FALSE(FileControler::GetInstance()->HasObjects());
        // The barcode may have gone with the last jaw. It is typed again only then, as otherwise
        // the case would still have its own.
        if (FileControler::GetInstance()->GetCase().GetBarcode().isEmpty())
            editor.TypeBarcode();
        editor.ChooseFile("Maxilla", upper);
        editor.ChooseFile("Mandible", lower);
    };
    // Compares the first point of the stored scan with that of the file it should come from. This
    // works only as long as the jaws aren't moved between loading and storing.
    const auto isKept = [this](const char* upper) {
        const std::wstring folder = ApplicationSettings::GetInstance()->GetBarcodeModelsPath();
        return Fixtures::ReadStl(folder + L"raw_maxilla.stl")
                   .points.front()
                   .Distance(Fixtures::ReadStl(Path(QString(upper).toStdWString().c_str())).points.front()) <
               1e-3;
    };
    GoTo(Position);
    load("lower.STL", "upper.stl");
    GoTo(Position);
    EXPECT_TRUE(isKept("lower.STL"));
    load("upper.stl", "lower.STL");
    GoTo(Position);
    EXPECT_TRUE(isKept("upper.stl"));

    // The barcode may be forgotten there.
    const Dentition next = GeneratedTeeth(9000);
    WriteStl(next.upper.surface, Path(L"next_upper.stl"));
    WriteStl(next.lower.surface, Path(L"next_lower.stl"));
    load("next_upper.stl", "next_lower.stl");
    // "No" keeps the files, so the case may not go on with this barcode and stays at the first
    // step.
    editor.WillAnswer("replace them", "No");
    editor.Click("Go to next step");
    EXPECT_TRUE(editor.HasAnsweredAll());
    EXPECT_EQ(GetStep(), Import);
}

TEST_F(PrintTest, AClickOnTheLabelOfAFieldGoesToTheField)
{
    Start(JawModels());
    GoTo(Text);
    editor.Activate();
    // The view has the focus first, so that the focus of the field can only come from the click on
    // its label. The window is activated before, as a widget in an inactive one doesn't report
    // focus.
    editor.GetView()->setFocus();
    auto* pLabel =
        editor.FindShown<QLabel>([](const QLabel& label) { return label.text() == "Lower model text:"; });
    ASSERT_TRUE(pLabel);
    QTest::mouseClick(pLabel, Qt::LeftButton);
    auto& field = Find<QLineEdit>("Text on Lower model");
    EXPECT_TRUE(field.hasFocus());
}

// A face is cut off by hand after the models were hollowed. Hollowing anew starts from the state
// before, so this cut would be lost, and the user is asked.
TEST_F(PrintTest, WhoHasWorkedByHandIsAskedBeforeThatIsLost)
{
    Start(JawModels());
    GoTo(Hollow);
    editor.Click("Create Hollow model(s)");
    while (GetStep() > Contour)
        editor.Click("Go to previous step");
    editor.Click("Mark area by Brush");
    GetJaw(true).SetFacesMarked(std::vector<uint32_t>{0}, true);
    editor.Click("Cut off Selected");
    GoTo(Hollow);
    const Geometry::GeometryObject* pCut = &GetJaw(true);
    Type("Set Thickness", "2");
    for (const QString answer : {"No", "Yes"}) {
        editor.WillAnswer("would be lost", answer);
        editor.Click("Create Hollow model(s)");
        // With "No" the object stays the one cut by hand; with "Yes" it is replaced, and the hole
        // of the missing face is gone with it.
        EXPECT_EQ(&GetJaw(true) == pCut, answer == "No");
    }
    EXPECT_TRUE(ExamineJaw(true).IsSolid());
}

// The barcode is corrected after the labels were cut, once in the running case and once after
// reopening it. Auto then has to cut new letters in place of the old ones and to exchange the
// exported files.
TEST_F(PrintTest, ACorrectedBarcodeReachesLabelsAndFiles)
{
    Start(GeneratedTeeth(12000));
    // As scanners write them. No base has room for that.
    const QString longName = "20261_Meier_Anna_2026-12-28_001_UpperJawScan";
    FileControler::GetInstance()->GetCase().SetNames(longName, "lower");
    // Counted before a face is cut off, as the stored raw scan has to be the one that was loaded
    // and not the edited one.
    const size_t nScanFaces = GetJaw(true).GetFaceCount();
    GoTo(Contour);
    editor.Click("Mark area by Brush");
    GetJaw(true).SetFacesMarked(std::vector<uint32_t>{0}, true);
    editor.Click("Cut off Selected");
    TickAllSteps();
    RunAuto();
    ASSERT_EQ(GetStep(), Export);
    const double volume = ExamineJaw(true).fVolume;
    for (const bool bReopened : {false, true}) {
        SCOPED_TRACE(bReopened);
        const QString barcode = bReopened ? "4713" : "4712";
        if (bReopened) {
            ASSERT_TRUE(AutoSaveNow());
            ASSERT_TRUE(FileControler::GetInstance()->LoadCaseFile(Studies::Study::GetAutoSavePath()));
            Workflow::GetInstance()->CreateStepsFromStudy();
        }
        editor.Click("Go to first step - Load Model(s)");
        Type("Barcode of the case", barcode);
        // A reopened case isn't asked whether the barcode means the next patient, so the answer is
        // queued for the running one alone.
        if (!bReopened)
            editor.WillAnswer("next patient", "No");
        GoTo(Position);
        // That of a reopened case is in its first folder.
        if (!bReopened) {
            EXPECT_EQ(Fixtures::ReadStl(ApplicationSettings::GetInstance()->GetBarcodeModelsPath() +
                                        L"raw_maxilla.stl")
                          .faces.size(),
                      nScanFaces);
        }
        GoTo(Export);
        const auto* pNotice = GetShownTab().findChild<QLabel*>("notice");
        EXPECT_THAT(pNotice->text().toStdString(), testing::HasSubstr("still says"));
        while (GetStep() > Contour)
            editor.Click("Go to previous step");
        // The old pair is removed by this answer, which is why four files are counted below and
        // not eight.
        editor.WillAnswer("_lower_done.stl", "Yes");
        RunAuto();
        ASSERT_EQ(GetStep(), Export);
        EXPECT_TRUE(editor.HasAnsweredAll());
        EXPECT_TRUE(pNotice->isHidden());
        EXPECT_EQ(GetUploads().size(), 4) << "those under the earlier barcode are gone";
        for (const bool bUpper : {true, false}) {
            const QString name = barcode + '_' + (bUpper ? longName : "lower");
            // The upper name is too long for the base, so its label is the barcode alone. The
            // short lower name fits behind the barcode, and the file names hold the full name in
            // both cases.
            EXPECT_EQ(Geometry::FindWork<Geometry::LabelWork>(GetJaw(bUpper))->text,
                      (bUpper ? barcode : name).toStdWString());
            EXPECT_GT(ReadExport(name + "_done").faces.size(), 100u);
        }
        // A second label over the first would take away more material. A difference of up to 3
        // leaves room for the other shape of the digits.
        EXPECT_NEAR(ExamineJaw(true).fVolume, volume, 3) << "the letters stand where the old ones were";
    }

    // Sent all the same, it can still be read what stands on them.
    editor.Click("Go to first step - Load Model(s)");
    Type("Barcode of the case", "4714");
    editor.WillAnswer("next patient", "No");
    GoTo(Export);
    // The models may be sent with the outdated label, but the question names the barcode that
    // stands on them. The notice stays after both answers, as neither changes the models.
    for (const char* answer : {"Cancel", "Confirm"}) {
        editor.WillAnswer("still says \"4713\"", answer);
        if (answer == QString("Confirm"))
            editor.WillAnswer("_lower_done.stl", "Yes");
        editor.Click("Upload models for Conversion");
        EXPECT_TRUE(editor.HasAnsweredAll());
        const auto* pNotice = GetShownTab().findChild<QLabel*>("notice");
        EXPECT_TRUE(pNotice->isVisible() && pNotice->text().contains("still says \"4713\"")) << answer;
    }
    editor.TakePicture("sent_with_old_label");
}

TEST_F(PrintTest, AutoTellsOfAModelThatStaysSolidForWantOfADrain)
{
    // The die of a tooth, too narrow for a drain between its walls.
    Start({MakeJaw(Box({-4.5f, -4.5f, 1}, {4.5f, 4.5f, 21}), true), {}});
    GoTo(Hollow);
    TickAllSteps();
    ApplicationSettings::GetInstance()->PrintingsAutoMode_UploadModel = false;
    Tabs::GetHollowParameters()->fThickness = 2;
    // The run isn't stopped by this. It ends at Export, where the notice tells that the model was
    // left solid.
    RunAuto();
    ASSERT_EQ(GetStep(), Export);
    const auto getNotice = [] { return GetShownTab().findChild<QLabel*>("notice")->text().toStdString(); };
    EXPECT_THAT(getNotice(), testing::HasSubstr("isn't hollow"));
}

TEST_F(PrintTest, AutoLeavesAFinishedJawAloneWhenTheOtherOneComesLater)
{
    Dentition teeth = GeneratedTeeth(12000);
    // Takes the lower jaw out and leaves an empty one in its place, so that the case begins with
    // the upper jaw alone.
    const LabelledJaw lower = std::exchange(teeth.lower, {});
    Start(teeth);
    GoTo(Contour);
    TickAllSteps();
    RunAuto();
    ASSERT_EQ(GetStep(), Export);
    const double volume = ExamineJaw(true).fVolume;

    editor.Click("Go to first step - Load Model(s)");
    WriteStl(lower.surface, Path(L"later.stl"));
    editor.WillAnswer("adds it to this case", "No");
    editor.ChooseFile("Mandible", "later.stl");
    GoTo(Contour);
    RunAuto();
    EXPECT_EQ(GetStep(), Export);
    // The volume of the upper model is unchanged, and its file has no number below, so it was
    // neither worked on nor sent a second time.
    EXPECT_NEAR(ExamineJaw(true).fVolume, volume, 0.01);
    EXPECT_TRUE(ExamineJaw(false).IsSolid());
    EXPECT_TRUE(Geometry::IsHollow(GetJaw(false)));
    const QStringList sent{"4711_later_done.stl", "4711_upper_done.stl"};
    EXPECT_EQ(GetUploads("*.stl"), sent);
    EXPECT_TRUE(FileControler::GetInstance()->IsUploaded());

    editor.Click("Go to first step - Load Model(s)");
    GoTo(Contour);
    // With both jaws finished and sent, a further run only says so and writes nothing.
    editor.WillAnswer("already uploaded", "OK");
    RunAuto();
    EXPECT_TRUE(editor.HasAnsweredAll());
    EXPECT_EQ(GetUploads("*.stl"), sent);
}

TEST_F(PrintTest, NothingIsCutIntoTheTeethOfModelsThatWereTurnedOver)
{
    Start({GeneratedTeeth(12000).upper, {}});
    GoTo(Form);
    editor.Click("Add model Base");
    Math::Matrix turn;
    // A half turn around y puts the base where the teeth were. The hollowing has to be refused
    // with the mesh unchanged, and the notice has to speak of the turn and not of an askew base.
    turn.RotateY(180);
    pDocument->ApplyTransform(true, true, turn);
    GoTo(Hollow);
    const int nFaces = ExamineJaw(true).nFaces;
    editor.WillAnswer("upside down", "OK");
    editor.Click("Create Hollow model(s)");
    EXPECT_TRUE(editor.HasAnsweredAll());
    EXPECT_EQ(ExamineJaw(true).nFaces, nFaces);
    GoTo(Export);
    const QString text = GetShownTab().findChild<QLabel*>("notice")->text();
    EXPECT_TRUE(text.contains("turned by 180") && !text.contains("askew"));
}

TEST_F(PrintTest, NorIntoThoseOfAModelThatCameClosedAndUpsideDown)
{
    LabelledJaw jaw = GeneratedTeeth(12000).upper;
    PutOnTable(jaw, true);
    // The same half turn, but done before loading. Nothing in the case tells where the base was,
    // so it has to be seen from the shape.
    for (Math::Point& p : jaw.surface.points)
        p = {-p.x, p.y, -p.z};
    Start({jaw, {}});
    GoTo(Hollow);
    editor.WillAnswer("upside down", "OK");
    editor.Click("Create Hollow model(s)");
    EXPECT_TRUE(editor.HasAnsweredAll());
}

TEST_F(PrintTest, WorkByHandHidesNoFaultAndLeavesTheOtherJawAlone)
{
    Start(GeneratedTeeth(12000));
    GoTo(Form);
    editor.Click("Add model Base");
    GoTo(Planes);
    // The position -15 * 300 stands for y = 0, so the plane runs through the rows of teeth and the
    // cut damages them.
    Find<QScrollBar>("Models Backplane Position").setValue(-15 * 300);
    const auto isTold = [] {
        return GetShownTab().findChild<QLabel*>("notice")->text().contains("cut or covered");
    };
    editor.Click("Cut by Backplane");
    EXPECT_TRUE(isTold());
    Undo();
    EXPECT_FALSE(isTold());
    editor.Click("Cut by Backplane");
    // Looks at the last step and goes back to Contour, so that the tools of that step can be used
    // after each call.
    const auto isToldAtExport = [&] {
        GoTo(Export);
        const bool bTold = isTold();
        while (GetStep() > Contour)
            editor.Click("Go to previous step");
        return bTold;
    };
    EXPECT_TRUE(isToldAtExport());
    // Thinning the mesh makes a new object by hand. The damage from the cut has to be told of that
    // one as well.
    editor.Click("Reduce the number of triangles");
    EXPECT_TRUE(isToldAtExport());

    // Nothing is marked on the lower jaw.
    const auto getBefore = [](bool bUpper) { return GetJaw(bUpper).parameters.origin->pBefore.get(); };
    // Upper jaw first here, unlike the arrays that are indexed by bUpper. Only the jaw with the
    // marked face may get a new state to go back to.
    const Geometry::GeometryObject* before[] = {getBefore(true), getBefore(false)};
    editor.Click("Mark area by Brush");
    GetJaw(true).SetFacesMarked(std::vector<uint32_t>{0}, true);
    editor.Click("Cut off Selected");
    EXPECT_NE(getBefore(true), before[0]);
    EXPECT_EQ(getBefore(false), before[1]);
}

TEST_F(PrintTest, BasesThatWereNotCutAreToldAtTheEnd)
{
    Start(GeneratedTeeth(12000));
    GoTo(Form);
    editor.Click("Add model Base");
    const auto isTold = [] {
        return GetShownTab().findChild<QLabel*>("notice")->text().contains("Step 5 hasn't cut the base");
    };
    // The rounds build on each other, each starting from the models of the one before. Only the
    // cut by all planes has cut both bases, so the notice stays until then.
    for (const char* cut : {"", "Cut by Backplane", "Cut by upper model Base plane", "Cut by All planes"}) {
        SCOPED_TRACE(cut);
        GoTo(Planes);
        EXPECT_FALSE(isTold());
        if (*cut)
            editor.Click(cut);
        GoTo(Export);
        EXPECT_EQ(isTold(), QString(cut) != "Cut by All planes");
        // After the cut by the upper plane a single base is left uncut, and the notice names that
        // model. Otherwise it speaks of the bases in general.
        EXPECT_EQ(GetShownTab().findChild<QLabel*>("notice")->text().contains("the base of \""),
                  QString(cut) == "Cut by upper model Base plane");
        while (GetStep() > Form)
            editor.Click("Go to previous step");
    }
}

// Faces that are marked but still there are probably meant to go. The user is asked before a base
// is made of such a scan, and the last step tells of them.
TEST_F(PrintTest, WhatIsMarkedAndNotCutOffIsToldBeforeModelsAreMade)
{
    Start(GeneratedTeeth(12000));
    const auto mark = [&] {
        GoTo(Contour);
        editor.Click("Mark area by Brush");
        GetJaw(true).SetFacesMarked(std::vector<uint32_t>{0}, true);
    };
    const auto goBack = [&] {
        while (GetStep() > Contour)
            editor.Click("Go to previous step");
    };
    const auto isTold = [] {
        return GetShownTab().findChild<QLabel*>("notice")->text().contains("marked in step 3");
    };
    mark();
    // On the way back from the last step nobody has left the third one.
    editor.Click("Go to last step - Upload");
    EXPECT_TRUE(isTold());
    while (GetStep() > Form)
        editor.Click("Go to previous step");
    editor.WillAnswer("marked in step 3", "No");
    editor.Click("Add model Base");
    // No origin means that no base was made: with "No" the jaw is still the scan.
    EXPECT_FALSE(GetJaw(true).parameters.origin);

    goBack();
    EXPECT_EQ(GetJaw(true).GetMarkedFaces().size(), 1u);
    editor.Click("Cut off Selected");
    GoTo(Form);
    editor.Click("Add model Base");
    EXPECT_TRUE(GetJaw(true).parameters.origin);

    // Asked once, whatever was made of the scan before.
    goBack();
    mark();
    GoTo(Form);
    // Queued before the step is left, as the question comes once on the way on or not at all. The
    // cut and the last step below may not ask again.
    editor.WillAnswer("marked in step 3", "Yes");
    GoTo(Planes);
    editor.Click("Cut by All planes");
    editor.Click("Go to last step - Upload");
    EXPECT_TRUE(editor.HasAnsweredAll());
    EXPECT_FALSE(isTold());
}

TEST_F(PrintTest, AModelWithoutALabelKeepsItsName)
{
    Start(Blocks());
    GoTo(Text);
    const auto getText = [this] { return Find<QLineEdit>("Text on Upper model").text(); };
    EXPECT_EQ(getText(), "4711_upper");
    Type("Text on Upper model", "");
    Type("Text on Lower model", "low");
    GoTo(Export);
    // Without a text the proposal of barcode and jaw is used for the file. The lower model takes
    // its label into the name, as usual.
    EXPECT_EQ(Find<QLineEdit>("Name of Upper Model for upload").text(), "4711_upper_done");
    EXPECT_EQ(Find<QLineEdit>("Name of Lower Model for upload").text(), "4711_low_done");
    const QString notice = GetShownTab().findChild<QLabel*>("notice")->text();
    // Only the lower model has a text that isn't cut yet, so this is said once.
    EXPECT_EQ(notice.count("isn't cut into"), 1) << notice.toStdString();
    editor.Click("Go to previous step");
    EXPECT_EQ(getText(), "");
}

TEST_F(PrintTest, HolePointsComeAndGoByMouseAndUndo)
{
    Start(Blocks());
    GoTo(Holes);
    LookAt(true);
    const auto count = [] { return GetJaw(true).parameters.secondPoints.size(); };
    // Places on the top of the upper block, which ends at z = 15. They are far enough apart for
    // each click to hit just one of them.
    const Math::Point places[] = {{-15, 0, 15}, {15, 0, 15}, {0, 30, 15}};
    for (const Math::Point& place : places)
        RightClick(place);
    ASSERT_EQ(count(), 3u);

    // The key is sent as an event of its own, as the modifier of the click alone might not reach a
    // view that follows the keyboard.
    QTest::keyPress(pView, Qt::Key_Control, Qt::ControlModifier);
    QTest::mouseClick(pView, Qt::LeftButton, Qt::ControlModifier, See(places[0]));
    QTest::keyRelease(pView, Qt::Key_Control);
    ASSERT_EQ(count(), 2u);
    // A double click is played as Qt delivers it: press and release, the double click, and the
    // last release. It removes the third point, so the second is the one that is left.
    QTest::mouseClick(pView, Qt::LeftButton, {}, See(places[2]));
    Send(QEvent::MouseButtonDblClick, See(places[2]), Qt::LeftButton);
    Send(QEvent::MouseButtonRelease, See(places[2]), Qt::NoButton);
    ASSERT_EQ(count(), 1u);
    EXPECT_LT(GetJaw(true).parameters.secondPoints[0].ptPosition.Distance(places[1]), 0.5f);

    ClickText("Apply to mandible");
    // The lower block is solid, so there is nothing to drain. It gets no points, and those of the
    // upper one stay.
    editor.WillAnswer("no closed cavity", "OK");
    editor.Click("Arrange holes automatically");
    EXPECT_TRUE(GetJaw(false).parameters.secondPoints.empty());
    EXPECT_EQ(count(), 1u);
    ClickText("Apply to both jaws");
    editor.Click("Remove Holes");
    EXPECT_FALSE(editor.FindButton("Cut Holes")->isEnabled());
    // Steps back through the removal of the last point (1), the double click (2), the click with
    // Ctrl (3) and the third placement (2).
    for (const size_t nBefore : {1, 2, 3, 2}) {
        Undo();
        EXPECT_EQ(count(), nBefore);
    }
    GoTo(Text);
    // The step of the texts has the tool that places them; the last step has none, so clicks in
    // the view change nothing there.
    EXPECT_EQ(pDocument->parameters.nTool, Geometry::PlaceTextTool);
    GoTo(Export);
    EXPECT_EQ(pDocument->parameters.nTool, Geometry::NoTool);
}

// Both jaws are chosen, but only the upper one was made hollow. The arrangement passes over the
// solid one and doesn't fail because of it.
TEST_F(PrintTest, HolesAreProposedForTheHollowOneOfTwoModels)
{
    Start(JawModels());
    GoTo(Hollow);
    ClickText("Apply to maxilla");
    editor.Click("Create Hollow model(s)");
    ClickText("Apply to both jaws");
    GoTo(Holes);
    editor.Click("Arrange holes automatically");
    EXPECT_EQ(GetJaw(true).parameters.secondPoints.size(), 3u);
    EXPECT_EQ(GetJaw(false).parameters.secondPoints.size(), 0u);
}

// Behind a wall of 2 the letters are proposed 1 deep, half of it, while the solid model keeps 1.5.
// A depth that was typed belongs to its own jaw and is there again when that jaw is chosen.
TEST_F(PrintTest, AThinWallLowersTheLettersOfItsOwnModelOnly)
{
    Start(JawModels());
    GoTo(Hollow);
    ClickText("Apply to maxilla");
    Type("Set Thickness", "2");
    editor.Click("Create Hollow model(s)");
    GoTo(Text);
    const auto& depth = Find<QDoubleSpinBox>("Set text Depth");
    EXPECT_EQ(depth.value(), 1);
    ClickText("Apply to mandible");
    EXPECT_EQ(depth.value(), 1.5);
    Type("Set text Depth", "1.8");
    ClickText("Apply to maxilla");
    EXPECT_EQ(depth.value(), 1);
    ClickText("Apply to mandible");
    EXPECT_EQ(depth.value(), 1.8);
}

TEST_F(PrintTest, AFolderThatIsLostAfterTheFirstStepIsToldOnce)
{
    Start(Blocks());
    GoTo(Position);
    QDir folder(QString::fromStdWString(ApplicationSettings::GetInstance()->GetBarcodeModelsPath()));
    ASSERT_TRUE(folder.exists() && folder.removeRecursively());
    // Removes the slash at the end of the path, so that a file can be created under the name of
    // the folder. Snapshots then can't be written any more.
    QFile obstacle(QDir::cleanPath(folder.path()));
    ASSERT_TRUE(obstacle.open(QIODevice::WriteOnly));
    editor.WillAnswer("Error during file export", "OK");
    // Passes several steps that would store a snapshot, with only one answer queued for the
    // message.
    GoTo(Text);
    EXPECT_TRUE(editor.HasAnsweredAll());
    obstacle.remove();
}

// Draws the same contour with two different tabs and cuts with each. The undo at the end of a
// round gives the second tab the whole jaw again.
TEST_F(PrintTest, AContourIsClosedByADoubleRightClickAndCutsOffWhatIsOutside)
{
    Start(GeneratedTeeth(12000));
    GoTo(Contour);
    for (const int nTab : {Tabs::TabId::CutByContour, Tabs::TabId::CuttingTool}) {
        TabsController::GetInstance()->SetCurrentTab(nTab);
        LookAt(true);
        const uint32_t nFaces = GetJaw(true).GetFaceCount();
        for (const Math::Point& corner : {Math::Point(-8, 0, 5), {-8, 0, 14}, {8, 0, 14}, {8, 0, 5}})
            RightClick(corner);
        // The double click is on the corner that was clicked last, and it closes the contour.
        // Without that there would be no closed outline to cut along.
        QTest::mouseDClick(pView, Qt::RightButton, {}, See({8, 0, 5}));
        ASSERT_TRUE(GetJaw(true).parameters.contourClosed);
        editor.TakePicture(QString("contour_%1").arg(nTab));
        editor.Click(nTab == Tabs::TabId::CuttingTool ? "Cut model" : "Cut off Selected");
        EXPECT_LT(GetJaw(true).GetFaceCount(), nFaces);
        EXPECT_TRUE(GetJaw(false).parameters.visible);
        Undo();
    }
}

TEST_F(PrintTest, AContourThatIsStillOpenStaysWhenItIsToCut)
{
    Start(GeneratedTeeth(12000));
    GoTo(Contour);
    LookAt(true);
    for (const Math::Point& corner : {Math::Point(-8, 0, 5), {-8, 0, 14}, {8, 0, 14}})
        RightClick(corner);
    editor.WillAnswer("Nothing is selected", "OK");
    editor.Click("Cut off Selected");
    EXPECT_TRUE(editor.HasAnsweredAll());
    // Three corners without the closing double click select nothing. The message comes, and the
    // points stay so that the contour can be finished.
    EXPECT_EQ(GetJaw(true).parameters.contourPoints.size(), 3u);
}

TEST_F(PrintTest, BothJawsAreThinnedByOneClick)
{
    Start(GeneratedTeeth(12000));
    GoTo(Contour);
    const uint32_t nUpper = GetJaw(true).GetFaceCount(), nLower = GetJaw(false).GetFaceCount();
    editor.Click("Reduce the number of triangles");
    QStringList notes;
    // The click has returned although the message is still open, so the box is looked for among
    // the top-level widgets and closed here.
    for (QWidget* pWidget : QApplication::topLevelWidgets()) {
        if (auto* pBox = qobject_cast<QMessageBox*>(pWidget); pBox && pBox->isVisible()) {
            notes << pBox->text();
            pBox->close();
        }
    }
    // One message gives the sums over both jaws, and one undo restores both.
    EXPECT_TRUE(notes.contains(QString("Triangles before: %1\nTriangles after: %2")
                                   .arg(nUpper + nLower)
                                   .arg(GetJaw(true).GetFaceCount() + GetJaw(false).GetFaceCount())));
    EXPECT_LT(GetJaw(true).GetFaceCount(), nUpper);
    EXPECT_LT(GetJaw(false).GetFaceCount(), nLower);
    Undo();
    EXPECT_EQ(GetJaw(true).GetFaceCount() + GetJaw(false).GetFaceCount(), nUpper + nLower);
}

TEST_F(PrintTest, SectionsFollowTheirSliders)
{
    Start(Blocks());
    GoTo(Position);
    TabsController::GetInstance()->SetCurrentTab(Tabs::TabId::PlaneSections);
    Find<QSlider>("Top - Down").setValue(100);
    editor.TakePicture("sections");
    const auto& sections = GetJaw(false).sections;
    // The planes of x and y stand in the middle of the blocks: x between -30 and 30 gives 0, y
    // between -25 and 60 gives 17.5. The third follows the slider down to -12.9, below the upper
    // block, which therefore has no section there.
    EXPECT_NEAR(sections[0].at(0).ptFirst.x, 0, 0.001);
    EXPECT_NEAR(sections[1].at(0).ptFirst.y, 17.5, 0.001);
    EXPECT_NEAR(sections[2].at(0).ptFirst.z, -12.9, 0.001);
    EXPECT_TRUE(GetJaw(true).sections[2].empty());
}

TEST_F(PrintTest, ButtonsOfTheFirstStep)
{
    Start({{}, Blocks().lower});
    const QDir movies(QString::fromStdWString(ApplicationSettings::GetMoviesPath()));
    movies.mkpath(".");
    QFile video(movies.filePath("Velmora - Print Models.mp4"));
    // An empty file is enough, since only the request to open it is checked and no player is
    // started.
    ASSERT_TRUE(video.open(QIODevice::WriteOnly));
    editor.Click("Video Tutorial");
    video.remove();
    EXPECT_TRUE(desktop.opened.value(0).endsWith("Velmora - Print Models.mp4"));
    QAbstractButton* pHints = editor.FindButton("Hints On/Off");
    pHints->click();
    EXPECT_EQ(pHints->toolTip(), QString());
    // Hints are switched on again, as the setting would otherwise reach further than this test.
    pHints->click();

    editor.Click("Auto mode On/Off");
    Type("Barcode of the case", "../lower only");
    GoTo(Contour);
    EXPECT_FALSE(editor.FindButton("Run automatically steps")->isEnabled());
    // Put back directly, because the button for it was clicked off above and the tests that follow
    // need the automatic mode.
    ApplicationSettings::GetInstance()->PrintingsAutoMode = true;
    const QDir snapshots(QString::fromStdWString(ApplicationSettings::GetModelsPath()) + "_._lower only");
    // The barcode is turned into a folder name in the way of the file names, "../" becoming "_._".
    // With the lower jaw alone there is no raw file of the upper one.
    EXPECT_EQ(snapshots.entryList({"raw*"}), QStringList("raw_mandible.stl"));
}

TEST_F(PrintTest, ACaseWhoseStepsCanKeepNothingIsToldSoAndGoesOn)
{
    Start(Blocks());
    const QString path = QString::fromStdWString(ApplicationSettings::GetModelsPath()) + "in the way";
    // A file already has the name that the folder of this barcode needs, so no snapshot can be
    // kept. That is told, and the steps go on all the same.
    QFile obstacle(path);
    ASSERT_TRUE(obstacle.open(QIODevice::WriteOnly));
    Type("Barcode of the case", "in the way");
    editor.WillAnswer("in the way", "OK");
    GoTo(Contour);
    EXPECT_TRUE(editor.HasAnsweredAll());
    obstacle.remove();
}

TEST_F(PrintTest, NoFileOfAnotherCaseStaysBesideThoseThatReplaceIt)
{
    Start(Blocks());
    Type("Barcode of the case", "twice");
    GoTo(Contour);
    const QDir snapshots(QString::fromStdWString(ApplicationSettings::GetModelsPath()) + "twice");
    // Two files of the lower jaw: the raw scan and the one after positioning.
    EXPECT_EQ(snapshots.entryList({"*_mandible.stl"}).size(), 2);

    editor.WillAnswer("Do You really want close this case?", "Yes");
    Tabs::BeginNewCase();
    Load({Blocks().upper, {}});
    Type("Barcode of the case", "twice");
    editor.WillAnswer("replace them", "No");
    editor.Click("Go to next step");
    // After "No" the barcode is selected, so that typing replaces it at once, and the files of the
    // first case are still there.
    EXPECT_EQ(Find<QLineEdit>("Barcode of the case").selectedText(), "twice");
    EXPECT_EQ(snapshots.entryList({"*_mandible.stl"}).size(), 2);
    editor.WillAnswer("replace them", "Yes");
    GoTo(Position);
    // The new case has no lower jaw. The old files of it have to go as well, or the folder would
    // hold jaws of two patients.
    EXPECT_EQ(snapshots.entryList({"*.stl"}), QStringList("raw_maxilla.stl"));

    // Who types the same barcode again, or takes a scan from there, goes on with that case.
    Workflow::GetInstance()->First();
    Type("Barcode of the case", "twice");
    GoTo(Position);
    editor.WillAnswer("Do You really want close this case?", "Yes");
    Tabs::BeginNewCase();
    FileControler::GetInstance()->LoadJaw(snapshots.filePath("raw_maxilla.stl").toStdWString(), true);
    Type("Barcode of the case", "twice");
    GoTo(Position);
    EXPECT_TRUE(snapshots.exists("after_positioning_maxilla.stl"));
}

TEST_F(PrintTest, TheConversionsOfTheAccountAreShownUntilLogout)
{
    // The played service is set up before the window starts, so that the list of conversions comes
    // from this answer. Its two entries become the two rows.
    PlayedService service;
    service.Return("deviceConversionLogShow", R"([{"type": 1}, {"type": 2}])");
    editor.Start();
    LogIn("Access to Conversions");
    // The aligners' first step has such a list too.
    const auto lists = editor.panel.findChildren<Components::AccountConversionsWidget*>();
    const auto shown = std::ranges::find_if(lists, &QWidget::isVisible);
    ASSERT_NE(shown, lists.end());
    auto* pConversions = *shown;
    EXPECT_EQ(pConversions->rowCount(), 2);
    editor.TakePicture("conversions");
    // The only button looked for inside the list is the one that logs out; afterwards the button
    // for logging in can be found again.
    pConversions->findChild<QPushButton*>()->click();
    EXPECT_TRUE(editor.FindButton("Access to Conversions"));
}

TEST_F(PrintTest, TheFilePickerWantsBothJaws)
{
    editor.Start();
    // The tab is built on its own, outside the panel, so its slot is called directly. With one
    // file it asks for both and loads nothing; with both it leads on to the second step.
    Tabs::FilePickerToolTab tab(nullptr, L"", 0);
    tab.SetFile(true, QUrl::fromLocalFile(folder.filePath("upper.stl")));
    editor.WillAnswer("Select files please!", "OK");
    tab.OnLoadFilePushButtonClicked();
    EXPECT_FALSE(FileControler::GetInstance()->HasObjects());
    tab.SetFile(false, QUrl::fromLocalFile(folder.filePath("lower.STL")));
    tab.OnLoadFilePushButtonClicked();
    EXPECT_EQ(GetStep(), Position);
    // Checks that each file went to its own jaw, since the upper one has to lie above the lower.
    EXPECT_GT(GetJaw(true).boundBox.GetCenter().z, GetJaw(false).boundBox.GetCenter().z);
}

} // namespace
} // namespace Kiru::Fixtures

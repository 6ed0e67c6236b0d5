/*
 * Drives the program through its panel to check how a CT volume joins a dental case, is drawn,
 * picked in, saved, restored, refused and dropped. ScanTeeth turns jaw surfaces into a synthetic
 * scan, whose slices are written as files and then loaded as a user would load them. The tests
 * share one fixture and, through it, the one FileControler of the process, so the case is emptied
 * before each test. Answers to message boxes are queued before the action that raises them;
 * HasAnsweredAll shows afterwards that the questions came.
 */
#include "kiru/components/controls/listview.h"
#include "kiru/components/glwidget.h"
#include "kiru/components/layouts/baseviewwidget.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/images/casepictures.h"
#include "kiru/implants/caseimplants.h"
#include "kiru/layers/layercontainer.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/study.h"
#include "kiru/studies/studydata.h"
#include "kiru/utils/chunkstream.h"
#include "tests/support/fixtures/dicomfiles.h"
#include "tests/support/fixtures/teeth.h"
#include "tests/velmora/casetest.h"
#include "velmora/controller/autosave.h"
#include "velmora/controller/casequestions.h"
#include "velmora/controller/filecontroler.h"

#include <QAbstractButton>
#include <QApplication>
#include <QDir>
#include <QFileInfo>
#include <QTest>

namespace Kiru::Fixtures
{
namespace
{

using Math::Point;

const QString PicturesButton = "Show a picture of the case, or take it away";
constexpr float Voxel = 0.3f;

/// The surfaces of the teeth are enamel, all else is air.
CtScan ScanTeeth(const Surface& teeth)
{
    // Half the grid in voxels per axis: the farthest point plus 20 voxels of air. A farthest x of
    // 10 gives 33 + 20 = 53, so 106 columns. Since the absolute value counts, negating a
    // coordinate later can't lead outside.
    std::array<int, 3> half{};
    for (const Point& p : teeth.points)
        for (int i = 0; const float f : {p.x, p.y, p.z})
            half[i] = std::max(half[i], static_cast<int>(std::abs(f) / Voxel) + 20), ++i;
    // Turns a position about the centre into an index, x running fastest, then y, then z. With
    // half[0] = 53 an x of 1 lands in column 56, as 3.33 + 53 is cut down. Nothing checks the
    // range. half is captured by value because scan.density keeps a copy of this lambda after the
    // function has returned.
    const auto getIndex = [half](double x, double y, double z) {
        return (size_t(z / Voxel + half[2]) * 2 * half[1] + size_t(y / Voxel + half[1])) * 2 * half[0] +
               size_t(x / Voxel + half[0]);
    };
    // Twice the half size on three axes makes eight times their product. The size_t in front keeps
    // the multiplication out of int.
    std::vector<char> enamel(size_t{8} * half[0] * half[1] * half[2]);
    for (const auto& [a, b, c] : teeth.faces) {
        const Point& corner = teeth.points[a];
        // Fifteen samples per face, corners included: quarters are exact in binary, so u + v
        // reaches 1 without rounding. Edges up to 1.2 long are sampled at least once per voxel
        // length; longer ones leave gaps.
        for (float u = 0; u <= 1; u += 0.25f)
            for (float v = 0; u + v <= 1; v += 0.25f) {
                const Point p = corner + (teeth.points[b] - corner) * u + (teeth.points[c] - corner) * v;
                // x changes its sign between teeth and volume. The first test looks the points up
                // through Layers::SwitchSpace, which has to agree with this.
                enamel[getIndex(-p.x, p.y, p.z)] = 1;
            }
    }
    CtScan scan;
    scan.nColumns = 2 * half[0];
    scan.nRows = 2 * half[1];
    scan.nFrames = 2 * half[2];
    scan.dColumnDistance = scan.dRowDistance = scan.dFrameDistance = Voxel;
    // enamel is copied into the lambda, since the local vector is gone by the time the slices are
    // written.
    scan.density = [getIndex, enamel](const Math::PointD& p) {
        return enamel[getIndex(p.x, p.y, p.z)] ? 2000 : -1000;
    };
    return scan;
}

Point GetFront(const Surface& surface)
{
    // The least y is foremost. The surface must have a point, as std::ranges::min has no answer
    // for an empty range.
    return std::ranges::min(surface.points, {}, [](const Point& p) { return p.y; });
}

class VolumeWindowTest : public CaseTest
{
protected:
    VolumeWindowTest()
    {
        files.ResetCase();
        files.NewStudy();
    }

    void ShowPicture(Editor& editor, int nRow)
    {
        editor.Click(PicturesButton);
        ASSERT_TRUE(QApplication::activePopupWidget());
        auto* pList = QApplication::activePopupWidget()->findChild<Components::ListView*>();
        ASSERT_EQ(pList->model()->rowCount(), 2);
        const QPoint place = pList->visualRect(pList->model()->index(nRow, 0)).center();
        QTest::mouseClick(pList->viewport(), Qt::LeftButton, {}, place);
        editor.TakePicture("ct_list");
        QTest::mouseDClick(pList->viewport(), Qt::LeftButton, {}, place);
        EXPECT_FALSE(QApplication::activePopupWidget());
    }
    /// Both jaws and a CT.
    void StartWithCt(Editor& editor)
    {
        editor.Start();
        editor.WillAnswer("The CT has joined the case", "OK");
        // The loads stop at the first that fails, so the CT comes to a case that has both jaws.
        // One slice is enough to name the whole series.
        ASSERT_TRUE(files.LoadMaxillaFile(Path(L"upper.stl")) && files.LoadMandibleFile(Path(L"lower.STL")) &&
                    files.LoadMaxillaFile(CtScan().WriteSlices(folder.path().toStdWString())[0]));
    }
    /// As the file browser hands it over. The message must give this reason.
    void ExpectRefusal(Editor& editor, const std::wstring& path, const QString& reason)
    {
        SCOPED_TRACE(reason.toStdString());
        // Copies what a refused file mustn't touch. The tuple holds values, not references, so the
        // first snapshot can't follow later changes. It reads through the volume, so the case must
        // have a CT before this helper is called.
        const auto getCase = [this] {
            const Layers::LayerContainer& volume = *files.GetStudy()->GetData().pVolume;
            return std::tuple(files.GetGeometry(), files.GetGeometry()->vObjects,
                              files.GetGeometry()->GetPictures().vImages, volume.GetSliceSamples(),
                              volume.GetSize(), volume.vSourceFiles, volume.sFirstName);
        };
        const auto before = getCase();
        editor.WillAnswer(reason, "OK");
        ASSERT_FALSE(files.LoadMaxillaFile(path));
        EXPECT_TRUE(editor.HasAnsweredAll());
        EXPECT_TRUE(getCase() == before);
    }
    // Reads from pView, so a test has to set that first, and again after a step that brings
    // another view.
    std::pair<bool, bool> GetJaws() const
    {
        std::pair<bool, bool> shown;
        pView->GetShownJaws(shown.first, shown.second);
        return shown;
    }

    Controller::FileControler& files = *Controller::FileControler::GetInstance();
};

TEST_F(VolumeWindowTest, TheCtOfTheTeethLiesWhereTheirScansDo)
{
    const bool bReal = !RealTeeth(true).IsEmpty();
    const Dentition jaws = bReal ? RealTeeth(true) : GeneratedTeeth();
    Surface teeth;
    for (const LabelledJaw* pJaw : {&jaws.upper, &jaws.lower})
        for (const int nNumber : pJaw->GetToothNumbers())
            teeth = Join(std::move(teeth), GetLabelledFaces(*pJaw, nNumber));
    WriteStl(jaws.upper.surface, Path(L"upper.stl"));
    WriteStl(jaws.lower.surface, Path(L"lower.STL"));
    const QFileInfo slice(
        QString::fromStdWString(ScanTeeth(teeth).WriteSlices(folder.path().toStdWString())[7]));

    Editor editor;
    editor.Start();
    editor.ChooseFile("Maxilla", "upper.stl");
    editor.ChooseFile("Mandible", "lower.STL");
    editor.Click("Pick one file of a CT for this case");
    editor.TakePicture("ct_browser");
    editor.WillAnswer("Patient: Nowak Anna\nDate: 2024.01.31", "OK");
    editor.ChooseFile("Maxilla", slice.fileName());
    ASSERT_TRUE(editor.HasAnsweredAll());
    ASSERT_TRUE(files.HasMaxilla() && files.HasMandible());
    EXPECT_NE(files.GetStudy()->GetSaveObstacle().find(L"CT volume"), std::wstring::npos);

    const Layers::LayerContainer& volume = *files.GetStudy()->GetData().pVolume;
    const std::array size = volume.GetSize();
    // Looks a point of the scans up in the loaded volume. Half the size is added because positions
    // count from the centre and indexes from a corner: among 106 columns, an x of 1 becomes 3.33 +
    // 53, column 56.
    const auto isEnamel = [&](const Point& inModel) {
        const Point p = Layers::SwitchSpace(inModel) / Voxel;
        return volume.GetLayer(int(p.z + size[2] / 2.0))
                   ->GetRow(size_t(p.y + size[1] / 2.0))[size_t(p.x + size[0] / 2.0)] > 32768;
    };
    // Of 1000 points at least 951 must lie in enamel; rounding may put a few into a neighbouring
    // voxel.
    EXPECT_GT(std::ranges::count_if(teeth.points, isEnamel), std::ssize(teeth.points) * 95 / 100);

    // Each panel gets its own jaw back.
    pView = editor.GetView();
    ShowPicture(editor, 0);
    editor.TakePicture("ct_import");
    editor.Click(PicturesButton);
    EXPECT_EQ(GetJaws(), std::pair(true, false));

    editor.Click("Go to next step");
    pDocument = files.GetGeometry();
    pView = editor.GetView();
    std::optional<Point> picked;
    QObject::connect(
        pView, &Components::GLWidget::VolumePointPicked, &editor.panel,
        [&](Components::GLWidget*, const Math::VolumePoint& voxel) { picked = voxel.ptPosition; });
    ShowPicture(editor, 1);
    EXPECT_EQ(GetJaws(), std::pair(false, false));
    editor.TakePicture("ct_picture");

    // The picture and the teeth have the same outline, and their incisors in the same places.
    const QImage shot = pView->ScreenShot(pView->size());
    // The allowance in pixels is what 1.5 along y, or five voxels, measures on the screen, so it
    // follows the zoom. It has to be taken while the view shows the y axis; seen from the front, y
    // is depth and would measure next to nothing.
    const int nTolerance = (See({0, 1.5f, 0}) - See({})).manhattanLength();
    // The smallest rectangle around the pixels that are bright in both red and blue. Uniting with
    // a null rectangle gives the other one, so the first hit starts it, and without a hit it stays
    // null. The area may reach beyond the shot, hence the check for valid pixels.
    const auto getBright = [&](const QRect& area) {
        QRect bright;
        for (int y = area.top(); y <= area.bottom(); ++y)
            for (int x = area.left(); x <= area.right(); ++x)
                if (shot.valid(x, y) && qBlue(shot.pixel(x, y)) > 200 && qRed(shot.pixel(x, y)) > 200)
                    bright |= QRect(x, y, 1, 1);
        return bright;
    };
    QRect outline;
    for (const Point& p : teeth.points)
        outline |= QRect(See(p), QSize(1, 1));
    // The search reaches two allowances beyond the outline, so that an error larger than one can
    // be seen. With an allowance of 15, a picture 20 pixels too wide is still measured in full and
    // fails.
    const QRect bright = getBright(outline + QMargins(2, 2, 2, 2) * nTolerance);
    EXPECT_LE((bright.topLeft() - outline.topLeft()).manhattanLength(), nTolerance);
    EXPECT_LE((bright.bottomRight() - outline.bottomRight()).manhattanLength(), nTolerance);
    const Point bump = GetFront(GetLabelledFaces(jaws.upper, 11));
    const QPoint tip = See(GetFront(teeth));
    // A strip around the foremost point, 31 pixels wide for an allowance of 15, so that the other
    // teeth don't decide the height found.
    const QRect front =
        getBright({tip.x() - nTolerance, outline.top(), 2 * nTolerance + 1, outline.height()});
    // Null has to be ruled out by itself, because the margins would turn a null rectangle into a
    // real area near the corner of the window.
    EXPECT_TRUE((front + QMargins(1, 1, 1, 1) * nTolerance).contains(tip) && !front.isNull());
    EXPECT_LT(See(bump).y(), See(GetFront(GetLabelledFaces(jaws.lower, 41))).y());

    pView->SetViewDirection(Components::FrontView);
    EXPECT_LT(See(bump).x(), See(GetFront(GetLabelledFaces(jaws.upper, 21))).x());
    QTest::mouseClick(pView, Qt::RightButton, {}, See(bump));
    ASSERT_TRUE(picked);
    // A little over two voxels. Depth counts as well, so a point on the line of sight but far
    // behind the tooth fails.
    EXPECT_LT(picked->Distance(bump), 0.7f);

    editor.Click(PicturesButton);
    EXPECT_EQ(GetJaws(), std::pair(true, true));
    picked.reset();
    QTest::mouseClick(pView, Qt::RightButton, {}, See(bump));
    EXPECT_FALSE(picked);
    pView->SetViewDirection(Components::RightView);
    editor.TakePicture("ct_jaws");
    // Taking the picture away is a step of the history: undo shows it again and has to set the
    // button back with it.
    editor.Click("Undo");
    EXPECT_TRUE(editor.FindButton(PicturesButton)->isChecked());
    EXPECT_EQ(GetJaws(), std::pair(false, false));
    editor.Click("Go to next step");
    EXPECT_FALSE(pDocument->IsXRayVisible());
    SKIP_WITHOUT_SAMPLES();
}

TEST_F(VolumeWindowTest, ACtAloneIsACaseThatGoesNoFurtherAndOutlastsARefusedOne)
{
    Editor editor;
    editor.Start();
    const std::vector<std::wstring> slices = CtScan().WriteSlices(folder.path().toStdWString());
    // Loading the same CT twice must replace it: there are two pictures afterwards, not four.
    for (int i = 0; i < 2; ++i) {
        editor.WillAnswer("Size: 4 × 4 × 4 voxels\nVoxel: 1 × 1 × 1 mm", "OK");
        ASSERT_TRUE(files.LoadMaxillaFile(slices[0]));
    }
    EXPECT_FALSE(editor.FindButton("Go to next step")->isEnabled());
    // Kept from before the failing load. Equal pointers show that the old volume is still in
    // place, not an equal one read again.
    const auto pVolume = files.GetStudy()->GetData().pVolume;
    const auto pictures = files.GetGeometry()->GetPictures().vImages;
    EXPECT_EQ(pictures.size(), 2u);

    // With its second file gone the series has a gap, so loading must fail although the chosen
    // file itself is intact.
    QFile::remove(QString::fromStdWString(slices[1]));
    editor.WillAnswer("Error during loading file", "OK");
    EXPECT_FALSE(files.LoadVolume(slices[0]));
    EXPECT_EQ(files.GetStudy()->GetData().pVolume, pVolume);
    EXPECT_EQ(files.GetGeometry()->GetPictures().vImages, pictures);

    files.GetStudy()->SetZEVFilePath(Path(L"ct.zev"), nullptr);
    ASSERT_TRUE(files.GetStudy()->SaveAsZEV());
    ASSERT_TRUE(files.LoadFile(Path(L"ct.zev")));
    // One slice is gone from the disk by now, so four layers can't come from reading the series
    // again, only from the saved file.
    EXPECT_EQ(files.GetStudy()->GetData().pVolume->GetSize()[2], 4u);
    ASSERT_TRUE(files.LoadMaxillaFile(Path(L"upper.stl")));
    EXPECT_EQ(files.GetStudy()->GetGeometryCount(), 1u);
    EXPECT_TRUE(editor.FindButton(PicturesButton));
}

TEST_F(VolumeWindowTest, ACtThatNobodySeesDoesNotReachTheNextPatient)
{
    Editor editor;
    editor.Start();
    const std::wstring ct = CtScan().WriteSlices(folder.path().toStdWString())[0];
    // An empty answer means that no question may come. The CT is loaded under 4711 and the barcode
    // set afterwards: with the same code the volume stays unasked, with another the user decides.
    const struct {
        const char *barcode, *answer;
        bool bStays;
    } cases[] = {{"4711", "", true}, {"4712", "No", true}, {"4712", "Yes", false}};
    for (const auto& [barcode, answer, bStays] : cases) {
        SCOPED_TRACE(answer);
        files.BeginCase("4711");
        editor.WillAnswer("Size: 4 × 4 × 4 voxels\nVoxel: 1 × 1 × 1 mm", "OK");
        ASSERT_TRUE(Controller::PickJawFile(ct, true));
        files.GetCase().SetBarcode(barcode);
        if (*answer)
            editor.WillAnswer("Is it that of the next patient?", answer);
        ASSERT_TRUE(Controller::PickJawFile(Path(L"upper.stl"), true));
        EXPECT_TRUE(editor.HasAnsweredAll());
        EXPECT_EQ(files.GetStudy()->GetData().pVolume != nullptr, bStays);
        EXPECT_EQ(files.GetCase().GetBarcode(), barcode);
    }
}

TEST_F(VolumeWindowTest, AnUploadThatLeavesTheCtOutAsksFirst)
{
    Editor editor;
    editor.Click(
        "Orthodontic model ZEV-Ortho standard creation: from working model to full diagnostics-ready data.");
    // An ASSERT in a helper ends only the helper, so the wrapper is needed to end the test when
    // the case didn't load.
    ASSERT_NO_FATAL_FAILURE(StartWithCt(editor));
    editor.Click("Go to last step - Upload");
    editor.TakePicture("ct_upload");
    editor.WillAnswer("It would lose:\n- the CT volume", "No");
    editor.Click("Upload the case for production");
    EXPECT_TRUE(editor.HasAnsweredAll());
    EXPECT_FALSE(files.IsUploaded());
}

TEST_F(VolumeWindowTest, EachRefusedSeriesSaysWhyAndLeavesTheCase)
{
    Editor editor;
    StartWithCt(editor);
    using Sets = std::vector<DicomSet>;
    static constexpr uint32_t Pixels = 0x7FE00010;
    const auto pack = [](Sets& sets) {
        for (DicomSet& set : sets) {
            set[Pixels] = DicomFragments({"", "\xFF\xD8\xFF\xC1zz"});
            set[0x00280101] = DicomNumber(12);
        }
    };
    const std::string family = "1.2.840.10008.1.2";
    // The message expected, what spoils the series, and the end of its transfer syntax: ".4.70"
    // makes 1.2.840.10008.1.2.4.70. Rows with ".1" keep that syntax constant, so the refusal must
    // come from what their function changes. Erasing the second slice leaves 0, 2 and 3, a step of
    // two and then one; giving the third the place of the second makes a step of nothing.
    const std::tuple<const char*, std::function<void(Sets&)>, std::string> cases[] = {
        {"big endian", [](Sets&) {}, ".2"},
        {"compressed with RLE", pack, ".5"},
        {"lossy JPEG", pack, ".4.51"},
        {"JPEG 2000", pack, ".4.90"},
        {"compression is unknown", pack, ".4.80"},
        {"damaged or incomplete", pack, ".4.70"},
        {"damaged or incomplete.\nslice3", [](Sets& s) { s[3][Pixels].bytes = ""; }, ".1"},
        {"of a kind that can't be read", [](Sets& s) { s[0][0x00280002] = DicomNumber(2); }, ".1"},
        {"holds no slice", [](Sets& s) { s[0].erase(Pixels); }, ".1"},
        {"how large its pixels are", [](Sets& s) { s[0].erase(0x00200037); }, ".1"},
        {"differ in direction", [](Sets& s) { s[2][0x00200037].bytes = "1\\0\\0\\0\\-1\\0"; }, ".1"},
        {"aren't evenly spaced", [](Sets& s) { s.erase(s.begin() + 1); }, ".1"},
        {"aren't evenly spaced", [](Sets& s) { s[2][0x00200032] = s[1][0x00200032]; }, ".1"},
    };
    for (const auto& [reason, spoil, syntax] : cases) {
        Sets sets;
        for (int i = 0; i < 4; ++i)
            sets.emplace_back(CtScan().GetSlice(i))[0x00100010].bytes = "Another^Patient";
        spoil(sets);
        // A new folder each round keeps earlier slices out. Where a set was erased only slice0 to
        // slice2 are written, and an old slice3 would otherwise join them.
        const QTemporaryDir series;
        const std::wstring stem = series.filePath("slice").toStdWString();
        for (size_t i = 0; i < sets.size(); ++i)
            WriteBytes(stem + std::to_wstring(i), EncodeDicomFile(sets[i], family + syntax));
        ExpectRefusal(editor, stem + L"0", reason);
    }
    ExpectRefusal(editor, WriteBytes(Path(L"letter.txt"), "Dear colleague"), "no scan, no case and no DICOM");
    ExpectRefusal(editor, Path(L"gone.dcm"), "can't be opened");
    EXPECT_GT(editor.GetLitHalves().first, 0.01);
}

TEST_F(VolumeWindowTest, EachSectionOfPicturesAndValuesCutShortSaysSoAndLeavesTheCase)
{
    Editor editor;
    StartWithCt(editor);
    // The length is given because the literal holds zero bytes; without it the string would end
    // after its first character.
    const std::string text("\4\0\0\0text", 8);
    const std::string words(16, '\0');
    // Only the end of the file can cut a text short, or the digest, which nobody reads.
    const std::tuple<char, uint32_t, std::string, bool> sections[] = {
        {'\xFF', 96100, text + text + text, true},
        {'\xFF', 99991, words.substr(12), true},
        {'\xFF', 9728, words.substr(4), true},
        {4, 6100, text + text + text, true},
        {4, 2020, words, true},
        {4, 2021, words, true},
        {4, 6400, text + text, true},
        {4, 9991, words.substr(12), true},
        {4, 9998, words.substr(12), true},
        {'\xFF', 96200, text, false},
        {'\xFF', 99990, text, false},
        {'\xFF', 19991, words, false},
        {4, 6200, text, false},
        {4, 9990, text, false}};
    for (const auto& [nVersion, nTag, payload, bHasFields] : sections) {
        Utils::ChunkWriter out;
        out.Value(nTag);
        // bHasFields counts as 1 here: three texts of 8 bytes go out as 23, so the last field is
        // short. Without fields the payload goes out whole and the file loses its last byte
        // instead, which must give the other message.
        out.Blob(payload.substr(0, payload.size() - bHasFields));
        std::string file = std::string("QZ7") + nVersion + out.GetPayload();
        if (!bHasFields)
            file.pop_back();
        ExpectRefusal(editor, WriteBytes(Path(L"cut.qz7"), file),
                      bHasFields ? QString("Section %1 of the model file is damaged").arg(nTag)
                                 : "file is cut off");
    }
    EXPECT_GT(editor.GetLitHalves().first, 0.01);
}

TEST_F(VolumeWindowTest, AfterACrashTheCtIsReadAgain)
{
    {
        // The editor goes out of scope with its case still open, which leaves the autosave behind
        // as a crash would.
        Editor editor;
        StartWithCt(editor);
        ASSERT_TRUE(Controller::AutoSaveNow());
    }
    // The answers go to the constructor, as the questions may come while the editor starts. The CT
    // message coming again shows that the volume was loaded anew.
    Editor editor({{"Sorry for last program crash", "Yes"}, {"The CT has joined the case", "OK"}});
    EXPECT_TRUE(Fixtures::WaitFor([&] { return files.HasObjects() && editor.HasAnsweredAll(); }));
    EXPECT_FALSE(files.GetStudy()->GetData().pVolume->IsEmpty());
    EXPECT_EQ(files.GetGeometry()->GetPictures().vImages.size(), 2u);
}

TEST_F(VolumeWindowTest, ACtGoesWithTheLastScanOfItsPatient)
{
    Editor editor;
    StartWithCt(editor);
    EXPECT_TRUE(files.GetCase().HasWork()) << "undo can't take it out again";
    for (const bool bUpper : {true, false}) {
        editor.WillAnswer("What was done on this jaw", "Yes");
        Controller::TakeJawOut(bUpper);
    }
    EXPECT_TRUE(editor.HasAnsweredAll());
    // With both jaws out, the CT must have gone too, or this scan would inherit its pictures.
    ASSERT_TRUE(files.LoadMaxillaFile(Path(L"upper.stl")));
    EXPECT_TRUE(files.GetGeometry()->GetPictures().vImages.empty());
    EXPECT_TRUE(!files.GetStudy()->GetData().pVolume || files.GetStudy()->GetData().pVolume->IsEmpty());
}

TEST_F(VolumeWindowTest, TheYellowSquareFollowsTheImplantOfAStudy)
{
    Editor editor;
    StartWithCt(editor);
    Studies::Study& study = *files.GetStudy();
    // Four voxels of 30 span 120, so the volume reaches 60 to each side of its centre. That covers
    // both places of the implant, whose farthest coordinate is 40.
    study.GetData().pVolume->SetVoxelSize(30, 30, 30);
    study.GetData().pVolume->sectionSettings.nMode = 1;
    const auto pPlanned = std::make_shared<Implants::Implant>(files.GetGeometry());
    pPlanned->model.GetLayer(Implants::BodyLayer)->SetLengths({8, 2});
    pPlanned->model.GetLayer(Implants::BodyLayer)->SetRadii({2, 2, 1});
    files.GetGeometry()->GetImplants().vImplants = {pPlanned};
    study.SetZEVFilePath(Path(L"implant.zev"), nullptr);
    // The implant goes through a saved study, so the object made above is not the one on show; the
    // new document's is fetched below.
    ASSERT_TRUE(study.SaveAsZEV() && files.LoadFile(Path(L"implant.zev")));
    editor.Click("Go to next step");
    pDocument = files.GetGeometry();
    pView = editor.GetView();
    pView->SetViewDirection(Components::FrontView);

    Implants::Implant& implant = *pDocument->GetImplants().vImplants.at(0);
    // Two places, so that a square which stays where it was first drawn fails in the second round.
    for (const Point& top : {Point(-8, -40, 12), Point(11, -40, 3)}) {
        Math::Matrix place;
        place.Translate(top.x, top.y, top.z);
        implant.SetMatrix(place, true);
        editor.TakePicture("ct_implant");
        const QImage shot = pView->ScreenShot(pView->size());
        QRect yellow;
        for (int y = 0; y < shot.height(); ++y)
            for (int x = 0; x < shot.width(); ++x)
                if (shot.pixelColor(x, y) == Qt::yellow)
                    yellow |= QRect(x, y, 1, 1);
        // The square is 20 on a side, centred 5 below the top of the implant. For the top at (-8,
        // -40, 12) it spans x from -18 to 2 and z from -3 to 17. The left corner has the larger x,
        // as x runs to the left in this view.
        EXPECT_LE((yellow.topLeft() - See(top + Point(10, 0, 5))).manhattanLength(), 5);
        EXPECT_LE((yellow.bottomRight() - See(top + Point(-10, 0, -15))).manhattanLength(), 5);
    }
}

TEST_F(VolumeWindowTest, PicturesAndValuesComeBackAfterACrashAndAreChosenByKeyboard)
{
    const QDir autosaves(QString::fromStdWString(ApplicationSettings::GetAutosavePath()));
    QByteArray bytes;
    {
        Editor editor;
        StartWithCt(editor);
        Geometry::Geometry& document = *files.GetGeometry();
        bytes = document.GetPictures().vImages.at(1)->bytes;
        document.sTextField = L"żółć";
        document.sBarCode = L"4711";
        document.nIpaValue = 7;
        editor.Click("Go to next step");
        ASSERT_TRUE(WaitFor([&] { return autosaves.exists("autosave.qz7"); }));
        // Set aside before the case is closed. QFile::copy doesn't overwrite, so putting the file
        // back later also proves that closing has removed the original.
        ASSERT_TRUE(QFile::copy(autosaves.filePath("autosave.qz7"), folder.filePath("left.qz7")));
        editor.WillAnswer("Do You really want close this case?", "Yes");
        editor.Click("Go to home");
    }
    ASSERT_TRUE(QFile::copy(folder.filePath("left.qz7"), autosaves.filePath("autosave.qz7")));
    Editor editor(QList<Editor::Answer>{{"Sorry for last program crash", "Yes"}});
    ASSERT_TRUE(WaitFor([&] { return editor.HasAnsweredAll() && files.HasObjects(); }));
    const Geometry::Geometry& document = *files.GetGeometry();
    EXPECT_EQ(document.sTextField + document.sBarCode, L"żółć4711");
    EXPECT_EQ(document.nIpaValue, 7u);

    QAbstractButton* pButton = editor.FindButton(PicturesButton);
    ASSERT_TRUE(pButton && pButton->focusPolicy() & Qt::TabFocus);
    QTest::keyClick(pButton, Qt::Key_Space);
    ASSERT_TRUE(QApplication::activePopupWidget());
    // Down moves to the second picture and Return chooses it. The keys go to whatever has the
    // focus in the popup, so the list must have taken it by itself.
    for (const Qt::Key key : {Qt::Key_Down, Qt::Key_Return})
        QTest::keyClick(QApplication::activePopupWidget()->focusWidget(), key);
    ASSERT_TRUE(document.GetPictures().IsGeneratedPictureShown());
    EXPECT_EQ(document.GetPictures().GetCurrentXRay()->bytes, bytes);
    QTest::keyClick(pButton, Qt::Key_Space);
    EXPECT_FALSE(document.IsXRayVisible());
}

} // namespace
} // namespace Kiru::Fixtures

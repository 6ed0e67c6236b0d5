#include "kiru/components/baseviewwidget.h"
#include "kiru/components/glwidget.h"
#include "kiru/components/listview.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/images/casepictures.h"
#include "kiru/layers/layercontainer.h"
#include "kiru/studies/study.h"
#include "kiru/studies/studydata.h"
#include "tests/support/fixtures/dicomfiles.h"
#include "tests/support/fixtures/teeth.h"
#include "tests/velmora/casetest.h"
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
    std::array<int, 3> half{};
    for (const Point& p : teeth.points)
        for (int i = 0; const float f : {p.x, p.y, p.z})
            half[i] = std::max(half[i], static_cast<int>(std::abs(f) / Voxel) + 20), ++i;
    const auto getIndex = [half](double x, double y, double z) {
        return (size_t(z / Voxel + half[2]) * 2 * half[1] + size_t(y / Voxel + half[1])) * 2 * half[0] +
               size_t(x / Voxel + half[0]);
    };
    std::vector<char> enamel(size_t{8} * half[0] * half[1] * half[2]);
    for (const auto& [a, b, c] : teeth.faces) {
        const Point& corner = teeth.points[a];
        for (float u = 0; u <= 1; u += 0.25f)
            for (float v = 0; u + v <= 1; v += 0.25f) {
                const Point p = corner + (teeth.points[b] - corner) * u + (teeth.points[c] - corner) * v;
                enamel[getIndex(-p.x, p.y, p.z)] = 1;
            }
    }
    CtScan scan;
    scan.nColumns = 2 * half[0];
    scan.nRows = 2 * half[1];
    scan.nFrames = 2 * half[2];
    scan.dColumnDistance = scan.dRowDistance = scan.dFrameDistance = Voxel;
    scan.density = [getIndex, enamel](const Math::PointD& p) {
        return enamel[getIndex(p.x, p.y, p.z)] ? 2000 : -1000;
    };
    return scan;
}

Point GetFront(const Surface& surface)
{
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
    editor.Click("Start the chosen work");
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
    const auto isEnamel = [&](const Point& inModel) {
        const Point p = Layers::SwitchSpace(inModel) / Voxel;
        return volume.GetLayer(int(p.z + size[2] / 2.0))
                   ->GetRow(size_t(p.y + size[1] / 2.0))[size_t(p.x + size[0] / 2.0)] > 32768;
    };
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
    const int nTolerance = (See({0, 1.5f, 0}) - See({})).manhattanLength();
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
    const QRect bright = getBright(outline + QMargins(2, 2, 2, 2) * nTolerance);
    EXPECT_LE((bright.topLeft() - outline.topLeft()).manhattanLength(), nTolerance);
    EXPECT_LE((bright.bottomRight() - outline.bottomRight()).manhattanLength(), nTolerance);
    const Point bump = GetFront(GetLabelledFaces(jaws.upper, 11));
    const QPoint tip = See(GetFront(teeth));
    const QRect front = getBright({tip.x() - 1, outline.top(), 2, outline.height()});
    EXPECT_TRUE((front + QMargins(1, 1, 1, 1) * nTolerance).contains(tip) && !front.isNull());
    EXPECT_LT(See(bump).y(), See(GetFront(GetLabelledFaces(jaws.lower, 41))).y());

    pView->SetViewDirection(Components::FrontView);
    EXPECT_LT(See(bump).x(), See(GetFront(GetLabelledFaces(jaws.upper, 21))).x());
    QTest::mouseClick(pView, Qt::RightButton, {}, See(bump));
    ASSERT_TRUE(picked);
    EXPECT_LT(picked->Distance(bump), 0.7f);

    editor.Click(PicturesButton);
    EXPECT_EQ(GetJaws(), std::pair(true, true));
    picked.reset();
    QTest::mouseClick(pView, Qt::RightButton, {}, See(bump));
    EXPECT_FALSE(picked);
    pView->SetViewDirection(Components::RightView);
    editor.TakePicture("ct_jaws");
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
    editor.Click("Start the chosen work");
    const std::vector<std::wstring> slices = CtScan().WriteSlices(folder.path().toStdWString());
    for (int i = 0; i < 2; ++i) {
        editor.WillAnswer("Size: 4 × 4 × 4 voxels\nVoxel: 1 × 1 × 1 mm", "OK");
        ASSERT_TRUE(files.LoadMaxillaFile(slices[0]));
    }
    EXPECT_FALSE(editor.FindButton("Go to next step")->isEnabled());
    const auto pVolume = files.GetStudy()->GetData().pVolume;
    const auto pictures = files.GetGeometry()->GetPictures().vImages;
    EXPECT_EQ(pictures.size(), 2u);

    QFile::remove(QString::fromStdWString(slices[1]));
    editor.WillAnswer("Error during loading file", "OK");
    EXPECT_FALSE(files.LoadVolume(slices[0]));
    EXPECT_EQ(files.GetStudy()->GetData().pVolume, pVolume);
    EXPECT_EQ(files.GetGeometry()->GetPictures().vImages, pictures);

    files.GetStudy()->SetZEVFilePath(Path(L"ct.zev"), nullptr);
    ASSERT_TRUE(files.GetStudy()->SaveAsZEV());
    ASSERT_TRUE(files.LoadFile(Path(L"ct.zev")));
    EXPECT_EQ(files.GetStudy()->GetData().pVolume->GetSize()[2], 4u);
    ASSERT_TRUE(files.LoadMaxillaFile(Path(L"upper.stl")));
    EXPECT_EQ(files.GetStudy()->GetGeometryCount(), 1u);
    EXPECT_TRUE(editor.FindButton(PicturesButton));
}

} // namespace
} // namespace Kiru::Fixtures

/*
 * Checks the pictures of a case: their stored size, adjustments, lists, both file formats, undo,
 * their place in the scene and the ones generated from a CT. MakePicture supplies images with a
 * dark left part, so a single pixel shows which way round a picture stands. File tests build their
 * input byte by byte, and drawing tests read colour and depth back from the canvas. Undo is
 * counted on the one history stack of the process, so the steps made earlier in a test matter.
 */
#include "kiru/geometry/scene/jawmotiontransform.h"
#include "kiru/geometry/scene/pictureplanes.h"
#include "kiru/history/historystack.h"
#include "kiru/images/casepictures.h"
#include "kiru/images/imageadjustment.h"
#include "kiru/implants/caseimplants.h"
#include "kiru/layers/layercontainer.h"
#include "kiru/studies/picturelistcreator.h"
#include "kiru/studies/studydata.h"
#include "tests/studies/studybytes.h"
#include "tests/support/fixtures/dicomfiles.h"
#include "tests/support/glcanvas.h"

namespace Kiru::Fixtures
{
namespace
{

using namespace Images;

/// White, with a black left third.
std::shared_ptr<InternalImage> MakePicture(const std::wstring& name, int nWidth = 30, int nHeight = 60)
{
    // This format keeps one QRgb for each pixel, so part of a row can be filled directly through
    // its scan line. At a width of 30 the columns 0 to 9 become black.
    QImage image(nWidth, nHeight, QImage::Format_RGB32);
    image.fill(Qt::white);
    for (int y = 0; y < nHeight; ++y)
        std::fill_n(reinterpret_cast<QRgb*>(image.scanLine(y)), nWidth / 3, qRgb(0, 0, 0));
    auto pPicture = std::make_shared<InternalImage>();
    // EXPECT and not ASSERT, because ASSERT can't be used in a function that returns a value.
    EXPECT_TRUE(pPicture->LoadFromFile(image, name, L"opis", true, false));
    return pPicture;
}

class Pictures : public StudyFileTest
{
protected:
    Pictures() { study.AddGeometry(); }

    // Writes a CT of 60 by 60 by 60 and opens it by its first slice. An ASSERT that fails in here
    // leaves only this helper; the calling test goes on.
    void LoadCt()
    {
        CtScan scan;
        scan.nColumns = scan.nRows = scan.nFrames = 60;
        study.SetDICOMToLoad(scan.WriteSlices(folder.path().toStdWString())[0], false, nullptr);
        ASSERT_TRUE(study.Load(nullptr, false, false));
    }
};

TEST(Picture, IsStoredNoLargerThanTheSettingsSay)
{
    // The longer side is brought down to 1920 and the other one follows: 4000 by 3000 times 0.48
    // is 1920 by 1440. Small versions have 150 as their longer side.
    EXPECT_EQ(MakePicture(L"", 4000, 3000)->GetImage()->size(), QSize(1920, 1440));
    EXPECT_EQ(MakePicture(L"", 1000, 3000)->GetImage()->size(), QSize(640, 1920));
    EXPECT_EQ(MakePicture(L"", 300, 600)->GetSmallImageVersion()->size(), QSize(75, 150));
    InternalImage damaged;
    // Bytes that are no picture give null for both sizes.
    damaged.AllocateData("no picture", L"", L"");
    EXPECT_FALSE(damaged.GetImage() || damaged.GetSmallImageVersion());
}

TEST_F(Pictures, OneThatStaysAFileIsReadOnceItIsThere)
{
    ExternalImage external(Path("face.jpg"));
    // Asking before the file exists must not settle the matter: the same object has to find the
    // picture later.
    EXPECT_FALSE(external.GetImage() || external.GetSmallImageVersion());
    Write("face.jpg", MakePicture(L"")->bytes.toStdString());
    ASSERT_TRUE(external.GetSmallImageVersion());
    EXPECT_EQ(external.GetSmallImageVersion()->size(), QSize(75, 150));
    // The file is empty now, so the full image can only come from what was read before. It has its
    // own 30 by 60, although the small version was enlarged to 75 by 150.
    Write("face.jpg", "");
    ASSERT_TRUE(external.GetImage());
    EXPECT_EQ(external.GetImage()->size(), QSize(30, 60));
}

TEST(Picture, AdjustmentsChangeAllFourChannels)
{
    using Adjust = ImageAdjustment;
    // Brightness 20 adds a fifth of 255, so 100 becomes 151. Contrast 50 halves the distance from
    // the middle, which takes 0 to 64, and contrast 200 would take 50 below zero, so it ends at 0.
    // Gamma 50 squares the share of full brightness: 128 becomes 64. Gamma 0 must give a result as
    // well.
    const std::tuple<Adjust::Mode, int, int, int> cases[] = {
        {Adjust::BrightnessMode, 20, 100, 151}, {Adjust::BrightnessMode, -50, 255, 128},
        {Adjust::ContrastMode, 50, 0, 64},      {Adjust::ContrastMode, 200, 50, 0},
        {Adjust::GammaMode, 50, 128, 64},       {Adjust::GammaMode, 0, 254, 0}};
    for (const auto& [mode, nValue, in, out] : cases) {
        QImage image(1, 1, QImage::Format_ARGB32);
        // All channels start with the same value, alpha included, so one number describes the
        // whole pixel before and after.
        image.fill(qRgba(in, in, in, in));
        EXPECT_EQ(Adjust::Apply(image, nValue, mode).pixel(0, 0), qRgba(out, out, out, out))
            << mode << ' ' << nValue;
    }
}

TEST_F(Pictures, AddingAndMirroringAreUndone)
{
    const auto pPicture = MakePicture(L"face");
    const QByteArray bytes = pPicture->bytes;
    Model().GetPictures().AddInternalImage(pPicture, nullptr, true);
    pPicture->MirrorImage(true);
    // The small version is 75 wide, so its black part ends at column 25. Column 2 is black before
    // mirroring and white after it.
    EXPECT_GT(qGray(pPicture->GetSmallImageVersion()->pixel(2, 2)), 200);
    History::HistoryStack::Instance()->Undo();
    // The stored bytes have to be the very same ones again, and the small version has to follow
    // them.
    EXPECT_EQ(pPicture->bytes, bytes);
    EXPECT_LT(qGray(pPicture->GetSmallImageVersion()->pixel(2, 2)), 50);
    History::HistoryStack::Instance()->Undo();
    EXPECT_TRUE(Model().GetPictures().vImages.empty());
}

TEST_F(Pictures, AreListedByNameAndModel)
{
    Model().GetPictures().Append(MakePicture(L"Face"));
    study.AddGeometry()->GetPictures().Append(MakePicture(L"smile"));
    study.GetSetupGeometry(true);
    // This call and the next differ only in the text: without it one picture is found, with it
    // none. Further down "face" also finds the name "Face", so upper and lower case are the same
    // to the search.
    EXPECT_TRUE(PictureListCreator::GetInternalImageList(&study, true, "face", true).empty());
    EXPECT_EQ(PictureListCreator::GetInternalImageList(&study, true, {}, true).size(), 1u);
    EXPECT_EQ(PictureListCreator::GetInternalImageList(&study, false, {}, false).size(), 2u);
    const PictureList found = PictureListCreator::GetInternalImageList(&study, false, "face", true);
    ASSERT_EQ(found.size(), 2u);
    EXPECT_EQ(found[1]->nModelIndex, 2u);
}

TEST_F(Pictures, TenRoundsThroughBothFormatsChangeNoByte)
{
    const auto pPicture = MakePicture(L"uśmiech");
    pPicture->SetPoints({{1.5, 2}});
    Model().GetPictures().Append(MakePicture(L"first", 8, 8));
    Model().GetPictures().Append(pPicture);
    study.NumberPictures();
    for (int nRound = 0; nRound < 10; ++nRound) {
        // Each round goes through the study file first and then through the QZ7 file, so a small
        // change in either would add up over the rounds.
        ASSERT_TRUE(Load(Bytes().Raw(Save())));
        // Set after the study file was read, so what is checked at the end has come through the
        // QZ7 file alone. The letters beyond ASCII test the encoding.
        Model().sTextField = L"żółć";
        Model().sBarCode = L"4711";
        Model().nIpaValue = 7;
        study.SetModelFilePath(Path("case.qz7"), nullptr, true);
        ASSERT_TRUE(study.Save() && study.LoadKIRUFile(Path("case.qz7"), nullptr));
    }
    ASSERT_EQ(Model().GetPictures().vImages.size(), 2u);
    const InternalImage& loaded = *Model().GetPictures().vImages[1];
    EXPECT_EQ(loaded.bytes, pPicture->bytes);
    EXPECT_EQ(loaded.strName + loaded.strDescription + Model().sTextField + Model().sBarCode,
              L"uśmiechopisżółć4711");
    EXPECT_EQ(loaded.points, pPicture->points);
    EXPECT_EQ(Model().nIpaValue, 7u);
}

TEST_F(Pictures, ChunksOfAllYearsAreSavedInTheNewest)
{
    const Bytes names = Bytes().Text(L"X-ray").Text(L"side");
    const auto record = [&](bool bNumber) {
        return (bNumber ? Bytes(names).I({9}) : names).data + Bytes().Blob("data").data;
    };
    // What was read; the three flags and the date that are written.
    const std::tuple<uint32_t, Bytes, Bytes> forms[] = {
        {0x600, {record(false)}, Bytes().B({0, 0, 1}).I({0, 0, 0})},
        {0x601, {record(true)}, Bytes().B({0, 0, 1}).I({0, 0, 0})},
        {0x602, Bytes{record(true)}.B({2, 0}), Bytes().B({1, 0, 1}).I({0, 0, 0})},
        {0x602, Bytes{record(true)}.B({0, 2}), Bytes().B({0, 1, 1}).I({0, 0, 0})},
        {0x603, Bytes{record(true)}.B({1, 0, 2}), Bytes().B({1, 0, 0}).I({0, 0, 0})},
        {0x604, Bytes{record(true)}.B({0, 1, 1}).I({29, 2, 2012}), Bytes().B({0, 1, 1}).I({29, 2, 2012})},
        {0x604, Bytes{record(true)}.B({0, 0, 0}).I({29, 2, 2013}), Bytes().B({0, 0, 0}).I({0, 0, 0})},
    };
    // Where a form has no flags, 0, 0, 1 and an empty date are written. In the first two flags a 2
    // counts as set and is written as 1; in the third it becomes 0. 29 February is kept for 2012
    // but is emptied for 2013, which has no such day.
    for (const auto& [nId, payload, tail] : forms) {
        SCOPED_TRACE(nId);
        ASSERT_TRUE(Load(StudyHeader().Chunk(nId, payload)));
        EXPECT_EQ(study.GetSaveObstacle(Studies::FileFormat::StudyFile), L"");
        // Whatever the form, one chunk 0x604 comes out, and the number 9 is replaced by 0.
        EXPECT_EQ(FindAll(Save(), 0x604), std::vector{Bytes(names).I({0}).Blob("data").data + tail.data});
        // Seven bytes after the names end inside the record in each form, whether it has a number
        // or not.
        EXPECT_FALSE(Load(StudyHeader().Chunk(nId, {payload.data.substr(0, names.data.size() + 7)})));
    }
}

TEST_F(Pictures, PointsAndTracingsGoToTheNumberedPictureAndNeverToAGuessedOne)
{
    // The numbers of two pictures; the number that the entries name; the picture that gets them.
    const std::array<int, 4> cases[] = {{5, 0, 0, 1}, {5, 9, 1, 1}, {0, -1, -1, 1}, {-1, -1, -1, -1}};
    // A matching number goes before the place in the list: 0 finds the second picture, whose
    // number it is. If no picture has the number, it is taken as a place, so 1 finds the second of
    // 5 and 9. With two pictures numbered -1 the entry fits both, and neither gets it.
    for (const auto& [nFirst, nSecond, nNamed, nMeant] : cases) {
        Bytes file = StudyHeader();
        // The 8 zero bytes are two empty texts, so the number comes right after them.
        for (const int nNumber : {nFirst, nSecond})
            file.Chunk(0x601, Bytes().Zeros(8).I({nNumber}).Blob("data"));
        file.Chunk(0x1100, Bytes().I({nNamed}).Zeros(8));
        ASSERT_TRUE(Load(file.Chunk(0x2503, Bytes().Zeros(30).I({1, nNamed, 1}).F({3, 4}))));
        for (const int i : {0, 1}) {
            const InternalImage& picture = *Model().GetPictures().vImages.at(i);
            EXPECT_EQ(picture.points.size(), i == nMeant ? 1 : 0) << nFirst << ' ' << nSecond;
            EXPECT_EQ(picture.pCephalometry != nullptr, i == nMeant) << nFirst << ' ' << nSecond;
        }
        // Entries that found no picture would be lost on saving, so there has to be an obstacle in
        // just that case.
        EXPECT_EQ(study.GetSaveObstacle(Studies::FileFormat::StudyFile).empty(), nMeant >= 0);
    }
}

TEST_F(Pictures, StandInTheSceneWhereTheirFileSays)
{
    GLCanvas canvas;
    // 20 by 40 mm; the points that are asked for lie in its white part.
    const Bytes picture = Bytes().Blob("").Blob("").Blob(MakePicture(L"", 80, 160)->bytes.toStdString());
    // Seen along the axis 0 (x) or 1 (y): where on that axis the picture is, and whether it is bright there.
    const auto look = [&](int nAxis, double dAcross, double z) {
        glViewport(0, 0, 100, 100);
        glMatrixMode(GL_PROJECTION);
        glLoadIdentity();
        // Shows 2 by 2 units around the asked point, which puts it at the middle pixel. With 100
        // and -100 as near and far, depth grows with the position along the viewing axis.
        glOrtho(dAcross - 1, dAcross + 1, z - 1, z + 1, 100, -100);
        glMatrixMode(GL_MODELVIEW);
        const double a = nAxis;
        // Columns of the matrix: for axis 0, x becomes the depth, y goes across and z up; for axis
        // 1, x goes across and y becomes the depth.
        glLoadMatrixd(std::array<double, 16>{a, 0, 1 - a, 0, 1 - a, 0, a, 0, 0, 1, 0, 0, 0, 0, 0, 1}.data());
        glEnable(GL_DEPTH_TEST);
        glClear(GL_COLOR_BUFFER_BIT | GL_DEPTH_BUFFER_BIT);
        Model().GetPictures().OGLDraw(
            Geometry::JawMotionTransform(&Model(), Geometry::JawMotionTransform::All));
        float fDepth = 0;
        glReadPixels(50, 50, 1, 1, GL_DEPTH_COMPONENT, GL_FLOAT, &fDepth);
        // Turns the depth from 0 to 1 back into a position from -100 to 100. A position of 0 has
        // the depth 0.5, and 200 * 0.5 - 100 = 0.
        return std::pair(std::lround(200 * fDepth - 100), canvas.GetPixel(50, 50).green() > 100);
    };
    // Where nothing is drawn the depth keeps its cleared value of 1, which comes out as 100.
    const std::pair nothing(100L, false);

    const Bytes old = Bytes().Raw("QZ7").B({4}).Chunk(6100, picture);
    // The first number is the height of the middle, the second its place across with the sign
    // turned. The side picture is centred on y = -7, z = 30 and covers -17 to 3 and 10 to 50; the
    // front one is centred on x = -5, z = -30.
    const Bytes xRays =
        Bytes(old).Chunk(2020, Bytes().I({0}).F({30, 7, 0})).Chunk(2021, Bytes().I({0}).F({-30, 5, 0}));
    ASSERT_TRUE(study.LoadKIRUFile(Write("old.qz7", xRays.data), nullptr));
    EXPECT_EQ(look(0, -7, 30), nothing);
    Model().GetPictures().SetXRayVisible(true, false, nullptr);
    // From the side: its left edge is at the back.
    EXPECT_EQ(look(0, -16, 49), std::pair(0L, true));
    // Near the edge at y = 3, in the black third. One step further, at 4, there is no picture any
    // more.
    EXPECT_EQ(look(0, 2, 11), std::pair(0L, false));
    EXPECT_EQ(look(0, 4, 30), nothing);
    Math::Vector vNormal;
    Model().GetPicturePlanes().GetXRayPictureNormal(vNormal);
    EXPECT_EQ(std::abs(vNormal.x), 1);
    // From the front: its left edge is at the patient's right.
    EXPECT_EQ(look(1, -14, -11), std::pair(50L, true));
    EXPECT_EQ(look(1, 4, -49), std::pair(50L, false));
    // The front picture ends at z = -10, so -9 is just above it.
    EXPECT_EQ(look(1, -5, -9), nothing);

    // Behind, before, to the right and to the left of the case.
    Model().GetPictures().SetXRayVisible(false, false, nullptr);
    for (const int nPlane : {0, 1, 2, 3}) {
        // All four places are emptied first, so that only the one under test holds picture 0.
        std::ranges::fill(Model().parameters.nPlanePictures, -1);
        Model().parameters.nPlanePictures[nPlane] = 0;
        EXPECT_EQ(look(nPlane < 2, 0, 19), std::pair(nPlane % 2 ? -60L : 60L, true)) << nPlane;
        // The picture is 40 high and centred on z = 0, so it reaches 20: 19 hits it and 21
        // doesn't.
        EXPECT_EQ(look(nPlane < 2, 0, 21), nothing) << nPlane;
    }
}

TEST_F(Pictures, ASectionCutShortLeavesTheCase)
{
    const Bytes picture = Bytes().Blob("name").Blob("text").Blob("data");
    const Bytes place = Bytes().I({0}).F({1, 2, 3});
    const std::tuple<int, uint32_t, Bytes> sections[] = {{255, 96100, picture},
                                                         {255, 99991, Bytes().I({7})},
                                                         {255, 9728, Bytes().F({1, 2, 3})},
                                                         {4, 6100, picture},
                                                         {4, 2020, place},
                                                         {4, 2021, place},
                                                         {4, 6400, Bytes().Blob("name").Blob("data")},
                                                         {4, 9991, Bytes().I({7})},
                                                         {4, 9998, Bytes().I({7})}};
    for (const auto& [nVersion, nTag, payload] : sections) {
        // Tries each length from nothing to the whole payload, so a missing check on any single
        // field shows.
        for (size_t nSize = 0; nSize <= payload.data.size(); ++nSize) {
            const Geometry::Geometry* pBefore = &Model();
            const bool bWhole = nSize == payload.data.size();
            const Bytes file =
                Bytes().Raw("QZ7").B({nVersion}).Chunk(nTag, Bytes().Raw(payload.data.substr(0, nSize)));
            EXPECT_EQ(study.LoadKIRUFile(Write("cut.qz7", file.data), nullptr), bWhole)
                << nTag << ' ' << nSize;
            // Only the address is compared: a complete load puts a new model in place, and a
            // failed one has to leave the old one standing.
            EXPECT_EQ(&Model() == pBefore, !bWhole) << nTag << ' ' << nSize;
        }
    }
}

TEST_F(Pictures, ChoosingAndShowingAnXRayAreUndoSteps)
{
    CasePictures& pictures = Model().GetPictures();
    const auto pSide = MakePicture(L"side");
    pictures.AddInternalImage(pSide, nullptr, true);
    History::HistoryStack& history = *History::HistoryStack::Instance();
    // Drops the step made by adding the picture, so that only choosing and showing are counted
    // below.
    history.Clear();
    pictures.SetXRayIndex(0, true, false, nullptr);
    // The one that is chosen already makes no step.
    pictures.SetXRayIndex(0, true, true, nullptr);
    pictures.SetXRayVisible(true, true, nullptr);
    EXPECT_TRUE(Model().IsXRayVisible());
    history.Undo();
    EXPECT_FALSE(Model().IsXRayVisible());
    EXPECT_EQ(pictures.GetCurrentXRay(), pSide.get());
    history.Undo();
    EXPECT_EQ(pictures.GetCurrentXRay(), nullptr);
    // Two undos have emptied the stack, which proves that the repeated choice made no step.
    EXPECT_FALSE(history.CanUndo());
}

TEST_F(Pictures, ANewCtReplacesOnlyTheGeneratedOnes)
{
    LoadCt();
    CasePictures& pictures = Model().GetPictures();
    const auto pOwn = MakePicture(L"face");
    pictures.AddInternalImage(pOwn, nullptr, true);
    // The CT has put two generated pictures in the list, so the added one is at index 2.
    pictures.SetXRayIndex(2, false, false, nullptr);
    LoadCt();
    // Again two generated pictures and the own one. The choice has to follow the picture itself
    // and not its index.
    ASSERT_EQ(pictures.vImages.size(), 3u);
    EXPECT_EQ(pictures.GetCurrentXRay(), pOwn.get());
    EXPECT_EQ(pictures.vImages[1]->GetImage()->size(), QSize(240, 240));
    // These steps were made while the pictures of the first CT were in the list, and they are gone
    // once those are replaced. The next test has the opposite case, steps from before any CT,
    // which have to stay.
    EXPECT_FALSE(History::HistoryStack::Instance()->CanUndo());
}

TEST_F(Pictures, WhatWasDoneBeforeACtCameCanStillBeUndone)
{
    CasePictures& pictures = Model().GetPictures();
    const auto pSide = MakePicture(L"side");
    pictures.AddInternalImage(pSide, nullptr, true);
    pictures.SetXRayIndex(0, true, false, nullptr);
    // The second load replaces the generated pictures of the first, and even then the two earlier
    // steps have to work.
    for (int i = 0; i < 2; ++i)
        LoadCt();
    EXPECT_EQ(pictures.GetCurrentXRay(), pSide.get());
    History::HistoryStack& history = *History::HistoryStack::Instance();
    history.Undo();
    EXPECT_EQ(pictures.GetCurrentXRay(), nullptr);
    history.Undo();
    EXPECT_FALSE(history.CanUndo());
    // Undoing the addition takes out the own picture alone; the two generated ones remain.
    EXPECT_EQ(pictures.vImages.size(), 2u);
}

TEST_F(Pictures, TheYellowSquareStandsOnTheCurveOrOnTheImplant)
{
    LoadCt();
    Layers::LayerContainer& volume = *study.GetData().pVolume;
    GLCanvas canvas;
    glViewport(0, 0, 100, 100);
    // Shifted by half a unit, so that pixel centres lie on whole coordinates: column i is x = i -
    // 50 and row j, counted from the top, is y = 50 - j.
    glOrtho(-50.5, 49.5, -49.5, 50.5, -50, 50);
    // From above an upright square is a line.
    const auto getYellow = [&] {
        glClear(GL_COLOR_BUFFER_BIT | GL_DEPTH_BUFFER_BIT);
        study.OGLDrawVolume(false, true);
        const QImage picture = canvas.grabFrameBuffer();
        QRect yellow;
        // Unites all yellow pixels into one rectangle in scene coordinates. It stays null when
        // there are none, which the checks for an absent square use.
        for (int i = 0; i < 100 * 100; ++i)
            if (picture.pixelColor(i % 100, i / 100) == Qt::yellow)
                yellow |= QRect(i % 100 - 50, 50 - i / 100, 1, 1);
        return yellow;
    };
    const auto expectLine = [&](const QPoint& middle, bool bAlongX) {
        const QRect yellow = getYellow();
        // Allows for rasterising: the middle may be off by 2, the length of 20 by 2, and the line
        // may be up to 3 thick.
        EXPECT_LE((yellow.center() - middle).manhattanLength(), 2)
            << yellow.center().x() << ' ' << yellow.center().y();
        EXPECT_NEAR(bAlongX ? yellow.width() : yellow.height(), 20, 2);
        EXPECT_LE(bAlongX ? yellow.height() : yellow.width(), 3);
    };
    volume.curve.AddPoint({20, 5, 0});
    volume.curve.AddPoint({-20, 5, 0});
    volume.curve.GetJaw().frameVectors = {{{1, 0, 0}, {0, 1, 0}}};
    // The curve runs from x = 20 to x = -20 at y = 5, and the index counts units from its
    // beginning: 20 - 8 = 12. The square stands across the curve, so it is seen along y.
    volume.sectionSettings.nFirstIndex = 8;
    expectLine({12, 5}, false);
    // Far beyond the curve, which is only 40 long, so nothing may be drawn.
    volume.sectionSettings.nFirstIndex = 1000;
    EXPECT_TRUE(getYellow().isNull());

    // In this mode the square belongs to the selected implant, and none exists yet.
    volume.sectionSettings.nMode = 1;
    EXPECT_TRUE(getYellow().isNull());
    const auto pImplant = std::make_shared<Implants::Implant>(&Model());
    Model().GetImplants().vImplants = {pImplant};
    Model().GetImplants().nSelectedImplant = 0;
    Math::Matrix moved;
    moved.Translate(9, -7, 3);
    pImplant->SetMatrix(moved, false);
    // The implant was moved to (9, -7), and the square goes there instead of to the curve. Mode 1
    // shows it along x, mode 2 turned by a quarter about the same point.
    expectLine({9, -7}, true);
    volume.sectionSettings.nMode = 2;
    expectLine({9, -7}, false);
}

} // namespace
} // namespace Kiru::Fixtures

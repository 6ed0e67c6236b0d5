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
    QImage image(nWidth, nHeight, QImage::Format_RGB32);
    image.fill(Qt::white);
    for (int y = 0; y < nHeight; ++y)
        std::fill_n(reinterpret_cast<QRgb*>(image.scanLine(y)), nWidth / 3, qRgb(0, 0, 0));
    auto pPicture = std::make_shared<InternalImage>();
    EXPECT_TRUE(pPicture->LoadFromFile(image, name, L"opis", true, false));
    return pPicture;
}

class Pictures : public StudyFileTest
{
protected:
    Pictures() { study.AddGeometry(); }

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
    EXPECT_EQ(MakePicture(L"", 4000, 3000)->GetImage()->size(), QSize(1920, 1440));
    EXPECT_EQ(MakePicture(L"", 1000, 3000)->GetImage()->size(), QSize(640, 1920));
    EXPECT_EQ(MakePicture(L"", 300, 600)->GetSmallImageVersion()->size(), QSize(75, 150));
    InternalImage damaged;
    damaged.AllocateData("no picture", L"", L"");
    EXPECT_FALSE(damaged.GetImage() || damaged.GetSmallImageVersion());
}

TEST(Picture, AdjustmentsChangeAllFourChannels)
{
    using Adjust = ImageAdjustment;
    const std::tuple<Adjust::Mode, int, int, int> cases[] = {
        {Adjust::BrightnessMode, 20, 100, 151}, {Adjust::BrightnessMode, -50, 255, 128},
        {Adjust::ContrastMode, 50, 0, 64},      {Adjust::ContrastMode, 200, 50, 0},
        {Adjust::GammaMode, 50, 128, 64},       {Adjust::GammaMode, 0, 254, 0}};
    for (const auto& [mode, nValue, in, out] : cases) {
        QImage image(1, 1, QImage::Format_ARGB32);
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
    EXPECT_GT(qGray(pPicture->GetSmallImageVersion()->pixel(2, 2)), 200);
    History::HistoryStack::Instance()->Undo();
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
        ASSERT_TRUE(Load(Bytes().Raw(Save())));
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
        for (size_t nSize = 0; nSize <= payload.data.size(); ++nSize) {
            const Geometry::Geometry* pBefore = &Model();
            const bool bWhole = nSize == payload.data.size();
            const Bytes file =
                Bytes().Raw("QZ7").B({nVersion}).Chunk(nTag, Bytes().Raw(payload.data.substr(0, nSize)));
            EXPECT_EQ(study.LoadKIRUFile(Write("cut.qz7", file.data), nullptr), bWhole)
                << nTag << ' ' << nSize;
            EXPECT_EQ(&Model() == pBefore, !bWhole) << nTag << ' ' << nSize;
        }
    }
}

TEST_F(Pictures, ANewCtReplacesOnlyTheGeneratedOnes)
{
    LoadCt();
    CasePictures& pictures = Model().GetPictures();
    const auto pOwn = MakePicture(L"face");
    pictures.AddInternalImage(pOwn, nullptr, true);
    pictures.SetXRayIndex(2, false, false, nullptr);
    LoadCt();
    ASSERT_EQ(pictures.vImages.size(), 3u);
    EXPECT_EQ(pictures.GetCurrentXRay(), pOwn.get());
    EXPECT_EQ(pictures.vImages[1]->GetImage()->size(), QSize(240, 240));
    EXPECT_FALSE(History::HistoryStack::Instance()->CanUndo());
}

TEST_F(Pictures, TheYellowSquareStandsOnTheCurveOrOnTheImplant)
{
    LoadCt();
    Layers::LayerContainer& volume = *study.GetData().pVolume;
    GLCanvas canvas;
    glViewport(0, 0, 100, 100);
    glOrtho(-50.5, 49.5, -49.5, 50.5, -50, 50);
    // From above an upright square is a line.
    const auto getYellow = [&] {
        glClear(GL_COLOR_BUFFER_BIT | GL_DEPTH_BUFFER_BIT);
        study.OGLDrawVolume(false, true);
        const QImage picture = canvas.grabFrameBuffer();
        QRect yellow;
        for (int i = 0; i < 100 * 100; ++i)
            if (picture.pixelColor(i % 100, i / 100) == Qt::yellow)
                yellow |= QRect(i % 100 - 50, 50 - i / 100, 1, 1);
        return yellow;
    };
    const auto expectLine = [&](const QPoint& middle, bool bAlongX) {
        const QRect yellow = getYellow();
        EXPECT_LE((yellow.center() - middle).manhattanLength(), 2)
            << yellow.center().x() << ' ' << yellow.center().y();
        EXPECT_NEAR(bAlongX ? yellow.width() : yellow.height(), 20, 2);
        EXPECT_LE(bAlongX ? yellow.height() : yellow.width(), 3);
    };
    volume.curve.AddPoint({20, 5, 0});
    volume.curve.AddPoint({-20, 5, 0});
    volume.curve.GetJaw().frameVectors = {{{1, 0, 0}, {0, 1, 0}}};
    volume.sectionSettings.nFirstIndex = 8;
    expectLine({12, 5}, false);
    volume.sectionSettings.nFirstIndex = 1000;
    EXPECT_TRUE(getYellow().isNull());

    volume.sectionSettings.nMode = 1;
    EXPECT_TRUE(getYellow().isNull());
    const auto pImplant = std::make_shared<Implants::Implant>(&Model());
    Model().GetImplants().vImplants = {pImplant};
    Model().GetImplants().nSelectedImplant = 0;
    Math::Matrix moved;
    moved.Translate(9, -7, 3);
    pImplant->SetMatrix(moved, false);
    expectLine({9, -7}, true);
    volume.sectionSettings.nMode = 2;
    expectLine({9, -7}, false);
}

} // namespace
} // namespace Kiru::Fixtures

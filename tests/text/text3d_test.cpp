/*
 * Follows a label from its letters to the model: a text becomes outlines and then a closed solid,
 * gets a place on the base of a jaw, and is cut into the model or raised from it. Two blocks with
 * their bases at z = 11 and z = -11 serve as jaws. The measure is the ink, an area that GetInk
 * finds by painting the text: ink times depth is what a block has to lose. The texts belong to the
 * document, so a test writes the words, sets or seeks a place, runs the job on the document and
 * examines the model there.
 */
#include "kiru/geometryjob/geometryjobholes.h"
#include "kiru/text/casetexts.h"
#include "kiru/text/geometryjobaddtexttoobject.h"
#include "kiru/text/labels.h"
#include "kiru/text/textsolid.h"
#include "tests/geometryjob/jobfixture.h"

#include <QImage>
#include <QPainter>
#include <QPainterPath>

#include <numeric>

namespace Kiru::Geometry
{
namespace
{

// Puts the bare arrays into a temporary object, because GetSurface takes one.
Fixtures::SurfaceFacts Examine(const MeshArrays& solid)
{
    GeometryObject object(nullptr);
    object.vecVertices = solid.vertices;
    object.vecFaces = solid.faces;
    return Fixtures::Examine(GetSurface(object));
}

/// In square millimetres, by painting the text.
double GetInk(const QString& text, QFont font)
{
    constexpr int Pixels = 256;
    // One point counts as 4/3 mm, so at 2.5 points a pixel is 2.5 * 4 / 3 / 256 = 0.013 mm wide.
    // The size has to be read before setPixelSize, after which pointSizeF returns -1.
    const double fScale = font.pointSizeF() * 4 / 3 / Pixels;
    font.setPixelSize(Pixels);
    font.setHintingPreference(QFont::PreferNoHinting);
    QPainterPath path;
    // Strokes that overlap count as ink once; with the odd-even rule they would leave a hole.
    path.setFillRule(Qt::WindingFill);
    path.addText(0, 0, font, text);
    const QRect box = path.boundingRect().toAlignedRect().adjusted(-4, -4, 4, 4);
    QImage image(box.size(), QImage::Format_ARGB32_Premultiplied);
    image.fill(0);
    QPainter painter(&image);
    painter.setRenderHint(QPainter::Antialiasing);
    painter.fillPath(path.translated(-box.topLeft()), Qt::black);
    painter.end();
    const uchar* pPixels = image.constBits();
    // Black has only its alpha byte above 0, so the sum of all bytes divided by 255 is the number
    // of covered pixels, with those on the edge counted in part.
    return std::accumulate(pPixels, pPixels + image.sizeInBytes(), 0.0) / 255 * fScale * fScale;
}

TEST(TextSolid, EveryCharacterIsAClosedClockwiseSolidOfItsInk)
{
    // The last two are laid over their letters.
    QStringList characters{"ą", "ę", "ł", "Ż", "ß", "®", "__", "o\u0338", "T\u0336"};
    for (char c = '!'; c <= '~'; ++c)
        characters << QString(c);
    for (const QString& family :
         {Text::GetLetterFont(1).family(), QString("DejaVu Sans"), QString("DejaVu Serif")}) {
        QFont font(family);
        font.setPointSizeF(2.5);
        for (const QString& character : characters) {
            SCOPED_TRACE((family + ' ' + character).toStdString());
            const Fixtures::SurfaceFacts facts = Examine(Text::MakeTextSolid(character, font, 2));
            EXPECT_TRUE(facts.IsSolid()) << facts;
            // The solid is 2 deep and its volume is negative, as its faces wind clockwise, so
            // -fVolume / 2 is the area of the letter.
            EXPECT_NEAR(-facts.fVolume / 2 / GetInk(character, font), 1, 0.03);
        }
    }
    EXPECT_TRUE(Text::MakeTextSolid("  ", Text::GetLetterFont(2.5), 2).faces.empty());
}

TEST(TextSolid, LettersAreTheSameOnEveryMachineAndNotInWholePixels)
{
    for (const double fPoints : {0.5, 2.5, 2.6, 25.0}) {
        const QFont font = Text::GetLetterFont(fPoints);
        EXPECT_EQ(QFontInfo(font).family(), "Liberation Sans");
        const QRectF box = Text::GetTextOutlines("H", font).at(0).boundingRect();
        // Rounding to whole pixels would spoil these ratios: at 0.5 points the letter is only 0.46
        // high, at 2.6 points 2.38.
        EXPECT_NEAR(box.height() / fPoints, 0.917, 0.001);
        EXPECT_NEAR(box.width() / fPoints, 0.745, 0.001);
    }
}

struct Text3DTest : JobTest {
    Text3DTest()
    {
        AddObject(Fixtures::Box({-30, -20, 1}, {30, 20, 11}), Upper)->AssignName(L"Upper");
        AddObject(Fixtures::Box({-30, -20, -11}, {30, 20, -1}), Lower);
        document.GetTexts().PlaceOnBases();
    }

    // Lets a test choose which tab counts as the current one.
    int GetCurrentTabId() const override { return nTab; }

    Text3D& Write(bool bUpper, const QString& words, float fDepth, bool bSubtract = true)
    {
        Text3D& text = document.GetTexts().GetText(bUpper);
        // Changes a copy of the settings and hands it over whole. The text itself stays the same
        // object, so a reference from an earlier call shows the later words too.
        auto pSettings = std::make_unique<Text3DSettings>(text.GetSettings());
        pSettings->text = words;
        pSettings->font = Text::GetLetterFont(5);
        pSettings->fDepth = fDepth;
        pSettings->bSubtract = bSubtract;
        text.SetSettings(std::move(pSettings));
        return text;
    }
    /// What the block has lost.
    double GetCut(int nType) const
    {
        const Fixtures::SurfaceFacts facts = ExamineObject(nType);
        EXPECT_TRUE(facts.IsSolid() && facts.nParts == 1) << facts;
        // An uncut block has a volume of -24000, which gives 0 here. A raised text makes the
        // result negative.
        return facts.fVolume + 60 * 40 * 10;
    }

    int nTab = 0;
};

TEST_F(Text3DTest, ATextThatOutgrowsItsBaseGivesWayToAShorterOneUnlessItWasPlacedByHand)
{
    const QString name = "20261_Meier_Anna_2026-12-28", number = "20261";
    // Both rounds begin with the number, which fits. The longer name has to give way to it only
    // while nobody has set the place by hand.
    for (const bool bByHand : {false, true}) {
        const Text3D& text = Write(true, number, 1);
        document.GetTexts().PlaceOnBases();
        if (bByHand)
            document.GetTexts().GetText(true).SetPlacement(Text3D::GetBaseFrame(true), {5, 5, 11}, false);
        Write(true, name, 1);
        document.GetTexts().PlaceOnBases({"", number});
        EXPECT_EQ(text.GetSettings().text, bByHand ? name : number);
    }
}

TEST_F(Text3DTest, TheCutIsTheInkTimesTheDepth)
{
    const double fInk = GetInk("Bär 8®", Text::GetLetterFont(5));
    const Snapshot before(document);
    for (const float fDepth : {0.5f, 1.5f, 3.0f}) {
        const Text3D& upper = Write(true, "Bär 8®", fDepth);
        Write(false, "Bär 8®", fDepth);
        // The second run finds the texts where the first one did.
        for (int run = 0; run < 2; ++run) {
            GJ_Cut3DText(&document).Run(&progress, L"");
            EXPECT_NEAR(GetCut(Upper) / fInk / fDepth, 1, 0.01);
            EXPECT_NEAR(GetCut(Lower) / fInk / fDepth, 1, 0.01);
            EXPECT_EQ(document.GetGeometryObjectOfType(Upper)->parameters.name, L"Upper");
            EXPECT_FALSE(upper.GetPreview()->IsVisible());
            CheckOneStepBackTo(before);
            // The block has to be whole again, or the second run would cut into letters that are
            // there already.
            History::HistoryStack::Instance()->Undo();
            EXPECT_TRUE(upper.GetPreview()->IsVisible());
        }
    }
}

TEST_F(Text3DTest, ATextSettlesOnTheBaseThatACutHasLeft)
{
    // Seven millimetres are gone from the base, and more of them at the back.
    Fixtures::Surface slanted = Fixtures::Box({-30, -20, 1}, {30, 20, 4});
    // The top falls from z = 6 at y = -20 to z = 2 at y = 20. It is at 4 in the middle, and the
    // block keeps 60 * 40 * 3 = 7200 mm³.
    for (Math::Point& p : slanted.points)
        p.z += p.z > 2 ? -0.1f * p.y : 0;
    Text3D& text = Write(true, "Bär 8®", 1);
    GeometryObject& model = *document.GetGeometryObjectOfType(Upper);
    const GeometryObjectRef pCut = MakeObject(slanted);
    model.vecVertices = pCut->vecVertices;
    model.vecFaces = pCut->vecFaces;
    model.GeometryChanged();
    ASSERT_TRUE(text.LiesOn(model));
    text.SettleOn(model);
    Math::Point point;
    EXPECT_TRUE(text.GetPlacementPoint(point).IsNear({0, 0, 4}, 0.05f)) << point.z;

    GJ_Cut3DText(&document).Run(&progress, L"");
    const Fixtures::SurfaceFacts facts = ExamineObject(Upper);
    EXPECT_TRUE(facts.IsSolid() && facts.nParts == 1) << facts;
    EXPECT_NEAR((facts.fVolume + 60 * 40 * 3) / GetInk("Bär 8®", Text::GetLetterFont(5)), 1, 0.01);

    const float fHalf = (text.GetPreview()->boundBox.ptMax.x - text.GetPreview()->boundBox.ptMin.x) / 2;
    // At -1 the text ends 1 mm inside the edge at x = 30. At 0 it ends at the edge itself and no
    // longer counts as lying on the base.
    for (const float fOver : {-1.0f, 0.0f}) {
        text.SetPlacement(Text3D::GetBaseFrame(true), {30 - fHalf + fOver, 8, 4}, false);
        EXPECT_EQ(text.LiesOn(model), fOver < 0) << "part of a letter would notch the edge";
    }
    float fEdge = 29 - fHalf;
    const auto put = [&](float x) { text.SetPlacement(Text3D::GetBaseFrame(true), {x, 8, 4}, false); };
    // Moves the text outwards by 0.02 until it no longer lies on the base. fEdge is then the first
    // place that fails, so one step back is the last good one.
    for (put(fEdge); text.LiesOn(model); put(fEdge))
        fEdge += 0.02f;
    put(fEdge - 0.02f);
    EXPECT_TRUE(text.LeavesFloorOf(model)) << "close to its edge the base is as thick as elsewhere";
    text.TurnToFit(model, true);
    EXPECT_TRUE(text.LiesOn(model)) << "it has room there when it is turned";
}

TEST_F(Text3DTest, ATextIsPlacedBesideADrain)
{
    for (const int nType : {Upper, Lower}) {
        const float fBase = nType == Upper ? 11.0f : -11.0f;
        document.GetGeometryObjectOfType(nType)->parameters.secondPoints.push_back(
            {{0, 0, fBase}, static_cast<uint32_t>(nType), 0});
    }
    GeometryJobHoles(&document).Run(&progress, L"");
    for (const int nType : {Upper, Lower}) {
        Text3D& text = Write(nType == Upper, "Anna 8", 1);
        const GeometryObject& model = *document.GetGeometryObjectOfType(nType);
        // The text still has its first place in the middle of the base, where the drain has taken
        // part of the surface.
        ASSERT_LT(text.GetShareOn(model), 1);
        text.PlaceOnBase(model, nType == Upper);
        EXPECT_EQ(text.GetShareOn(model), 1);
        Math::Point point;
        EXPECT_LT(std::abs(text.GetPlacementPoint(point).y), 9);
        // A click that goes into the drain.
        const float fBase = nType == Upper ? 11.0f : -11.0f;
        // The picked point is 5.5 mm deep in the block, yet the text has to end up at the height
        // of the base.
        ASSERT_TRUE(document.GetTexts().PlaceText({{0, 0, fBase / 2}, static_cast<uint32_t>(nType), 0}));
        EXPECT_NEAR(text.GetPlacementPoint(point).z, fBase, 0.1);
    }
}

TEST_F(Text3DTest, AGrooveUnderAStrokeIsSeenBetweenItsEnds)
{
    GeometryObject& model = *document.GetGeometryObjectOfType(Lower);
    // A strip of 1.2 mm in the middle is only 1 mm thick instead of 10, so a cut of 1.5 goes
    // through it. The base itself has no gap.
    const GeometryObjectRef pGrooved =
        MakeObject(Fixtures::Join(Fixtures::Join(Fixtures::Box({-30, -20, -11}, {-0.6f, 20, -1}),
                                                 Fixtures::Box({-0.6f, -20, -11}, {0.6f, 20, -10})),
                                  Fixtures::Box({0.6f, -20, -11}, {30, 20, -1})));
    model.vecVertices = pGrooved->vecVertices;
    model.vecFaces = pGrooved->vecFaces;
    model.GeometryChanged();
    Text3D& text = Write(false, "_", 1.5f);
    text.SetPlacement(Text3D::GetBaseFrame(false), {0, 0, -11}, false);
    // The surface under the stroke is whole, so the plain share is 1. With 0.5 as second argument
    // the thin strip has to show, though both ends of the stroke lie over thick parts.
    EXPECT_EQ(text.GetShareOn(model), 1);
    EXPECT_LT(text.GetShareOn(model, 0.5f), 1);
    text.PlaceOnBase(model, false);
    EXPECT_EQ(text.GetShareOn(model, 0.5f), 1);
}

TEST_F(Text3DTest, ALabelWithARimPiercesNeitherAThinPlaceNorAnEdge)
{
    // From 1 mm thick at the front to 5 at the back.
    Fixtures::Surface wedge = Fixtures::Box({-30, -20, -11}, {30, 20, -10});
    // The inner side rises from z = -10 at y = -20 to z = -6 at y = 20. At y = -15 the block is 1
    // + 4 * 5 / 40 = 1.5 mm thick, just the depth of the text, and its mean thickness is 3.
    for (Math::Point& p : wedge.points)
        p.z += p.z > -10.5f && p.y > 0 ? 4 : 0;
    GeometryObject& model = *document.GetGeometryObjectOfType(Lower);
    const GeometryObjectRef pWedge = MakeObject(wedge);
    model.vecVertices = pWedge->vecVertices;
    model.vecFaces = pWedge->vecFaces;
    model.GeometryChanged();
    Text3D& text = Write(false, "Anna 8", 1.5f);
    const auto put = [&](float y) { text.SetPlacement(Text3D::GetBaseFrame(false), {0, y, -11}, false); };
    put(-15);
    EXPECT_EQ(text.GetShareOn(model), 1);
    EXPECT_EQ(text.GetShareOn(model, 0.5f), 0);
    EXPECT_FALSE(text.LeavesFloorOf(model));
    text.PlaceOnBase(model, false);
    EXPECT_EQ(text.GetShareOn(model, 0.5f), 1);
    GJ_Cut3DText placed(&document);
    placed.Run(&progress, L"");
    const auto describe = [&] {
        return Text::DescribeLabelFaults(*document.GetGeometryObjectOfType(Lower)).join('\n');
    };
    EXPECT_EQ(describe(), "");
    EXPECT_NEAR(60 * 40 * 3 + ExamineObject(Lower).fVolume, 1.5 * GetInk("Anna 8", Text::GetLetterFont(5)),
                0.5);

    put(-15);
    GJ_Cut3DText piercing(&document);
    piercing.Run(&progress, L"");
    EXPECT_TRUE(describe().contains("\"Anna 8\" come through the wall")) << qPrintable(describe());

    // The middle of the text is 2 mm from the edge at x = 30, so its end stands out beyond the
    // block.
    text.SetPlacement(Text3D::GetBaseFrame(false), {28, 10, -11}, false);
    GJ_Cut3DText beside(&document);
    beside.Run(&progress, L"");
    EXPECT_TRUE(describe().contains("\"Anna 8\" lie beside the base")) << qPrintable(describe());
}

TEST_F(Text3DTest, BothAreReadFromOutsideWithTheirTopsToTheFront)
{
    for (const bool bUpper : {true, false}) {
        // Its ink lies at the top left.
        const GeometryObjectRef pSolid =
            Write(bUpper, "F", 2).CreateSolidFor(*document.GetGeometryObjectOfType(bUpper ? Upper : Lower));
        // GetCenter below needs the box, so it is calculated first.
        pSolid->CalculateBoundBox();
        Math::Point moment;
        for (const Face& face : pSolid->vecFaces) {
            const auto at = [&](int i) {
                return pSolid->vecVertices[face.nVertices[i]].ptPosition - pSolid->boundBox.GetCenter();
            };
            // Adds up the centres of the faces, weighted by the area they cover seen from above,
            // so upright walls count nothing. Constant factors are left out, as only the signs are
            // read.
            moment += (at(0) + at(1) + at(2)) * std::abs((at(1) - at(0)).Cross(at(2) - at(0)).z);
        }
        // The front is at negative y. The lower base is read from below, which exchanges left and
        // right, so x has the other sign there.
        EXPECT_LT(moment.y, 0);
        // Who looks down on the upper base with the incisors ahead has the patient's left on the left.
        EXPECT_EQ(moment.x < 0, bUpper);
    }
}

TEST_F(Text3DTest, ATextThatMissesItsModelFailsAndChangesNothing)
{
    Write(true, "A", 3);
    // At x = 50 the text is beside the block, which ends at 30. The upper text alone could be cut,
    // but the job has to do both or neither.
    Write(false, "A", 3).SetPlacement(Text3D::GetBaseFrame(false), {50, 0, -11}, false);
    const Snapshot before(document);
    GJ_Cut3DText job(&document);
    job.Run(&progress, L"");
    EXPECT_FALSE(job.IsSucceeded());
    EXPECT_TRUE(Snapshot(document) == before);
    EXPECT_EQ(CountUndoSteps(), 0);

    bMandible = false;
    GJ_Cut3DText(&document).Run(&progress, L"");
    EXPECT_GT(GetCut(Upper), 1);
}

TEST_F(Text3DTest, ARaisedTextOnAModelThatWasMoved)
{
    EXPECT_FALSE(document.GetTexts().GetText(true).AddTextToObject(nullptr, nullptr));
    document.GetGeometryObjectOfType(Upper)->parameters.matrix.Translate(100, 0, 7);
    Text3D& text = Write(true, "U1/9", 2, false);
    // The point is given in the block's own coordinates: its base is at 11 there, although the
    // matrix has raised the block by 7.
    ASSERT_TRUE(document.GetTexts().PlaceText({{5, 5, 11}, Upper, 0}));
    ASSERT_TRUE(text.AddTextToObject(nullptr, nullptr));
    EXPECT_NEAR(GetCut(Upper) / GetInk("U1/9", Text::GetLetterFont(5)), -2, 0.01);
}

TEST_F(Text3DTest, APickPlacesTheTextOfItsJawAsAnUndoStep)
{
    constexpr uint32_t UpperGingiva = 0x700, Tooth = 0xB00;
    AddObject(Fixtures::Box({0, 0, 0}, {1, 1, 1}), UpperGingiva);
    AddObject(Fixtures::Box({0, 0, 0}, {1, 1, 1}), Tooth);
    Text::CaseTexts& texts = document.GetTexts();
    document.SetTool(PlaceTextTool);
    EXPECT_FALSE(texts.AddPickedPoint({{1, 2, 3}, Upper, 0}, {})) << "there is no text";
    const Text3D& upper = Write(true, "A", 3);
    nTab = 32;
    EXPECT_FALSE(texts.AddPickedPoint({{1, 2, 3}, Tooth, 0}, {}));
    // A pick on the gingiva places the upper text and makes that object its target, while a pick
    // on a tooth is refused.
    ASSERT_TRUE(texts.AddPickedPoint({{1, 2, 1}, UpperGingiva, 0}, {}));
    Math::Point point;
    EXPECT_EQ(upper.GetPlacementPoint(point), Math::Point(1, 2, 1));
    EXPECT_EQ(upper.GetSettings().nTarget, static_cast<int>(UpperGingiva));

    // One step has to bring back both the place and the target.
    History::HistoryStack::Instance()->Undo();
    EXPECT_EQ(upper.GetPlacementPoint(point), Math::Point(0, 0, 11.2f));
    EXPECT_EQ(upper.GetSettings().nTarget, Upper);
}

TEST_F(Text3DTest, ATextTurnsOnlyWhereItsPlaceIsTooNarrow)
{
    document.SetTool(PlaceTextTool);
    GeometryObject& model = *document.GetGeometryObjectOfType(Lower);
    const Text3D& text = Write(false, "4711_low", 1);
    // Picks a place at x on the lower base and tells whether the text has another matrix than the
    // base frame afterwards. Turned or not, it has to lie on the base entirely.
    const auto isTurned = [&](float x) {
        EXPECT_TRUE(document.GetTexts().AddPickedPoint({{x, 0, -11}, Lower, 0}, {}));
        EXPECT_EQ(text.GetShareOn(model), 1);
        Math::Matrix frame;
        return text.GetPlacementMatrix(frame) != Text3D::GetBaseFrame(false);
    };
    EXPECT_FALSE(isTurned(5));
    // As the leg of a horseshoe.
    const GeometryObjectRef pLeg = MakeObject(Fixtures::Box({10, -20, -11}, {20, 20, -1}));
    model.vecVertices = pLeg->vecVertices;
    model.vecFaces = pLeg->vecFaces;
    model.GeometryChanged();
    // The leg is 10 mm wide and 40 long, so the text has room only along it.
    EXPECT_TRUE(isTurned(15));
}

} // namespace
} // namespace Kiru::Geometry

/*
 * Checks how the overlap of neighbouring teeth is measured, shown and turned into movements. The
 * RoundTeeth tests use two teeth made of spheres, whose overlap can be reckoned by hand; the
 * ContactsTest ones set up a whole dentition and drive it mostly through CaseAligners, then look
 * at matrices, contacts, labels and undo steps. The undo history is one shared instance, so the
 * fixture empties it after the set-up and again at the end, and what a test finds in it comes from
 * that test.
 */
#include "kiru/aligners/alignerstoothdistances.h"
#include "kiru/aligners/casealigners.h"
#include "kiru/aligners/overlapdepth.h"
#include "kiru/aligners/strippinglabels.h"
#include "kiru/arches/casearches.h"
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/cuts/casesections.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/viewmouse.h"
#include "kiru/geometry/scene/jawmotiontransform.h"
#include "kiru/history/historystack.h"
#include "tests/support/fixtures/teethstudy.h"
#include "tests/support/glcanvas.h"

#include <gtest/gtest.h>

#include <cmath>

namespace Kiru::Aligners
{
namespace
{

using Fixtures::GetToothCode;
using Geometry::GeometryObject;

/// Keeps what it is asked to write into a view.
struct LabelledDocument : Geometry::Geometry {
    LabelledDocument() : Geometry(nullptr) {}
    void DrawTextAt(double, double, const std::wstring& text, uint32_t nColour) override
    {
        labels.emplace_back(text, nColour);
    }
    void DrawTextOverlay(double x, double y, double, double, const std::wstring& text, uint32_t nColour, int,
                         uint32_t) override
    {
        // Both ways of writing end in one list, in the order of the calls, so a test needn't know
        // which of them was used.
        DrawTextAt(x, y, text, nColour);
    }
    std::vector<std::pair<std::wstring, uint32_t>> labels;
};

class ContactsTest : public testing::Test
{
protected:
    // Runs while the document still exists, and keeps steps of this test out of the next one.
    ~ContactsTest() override { history.Clear(); }

    // Leaves the teeth at the end of their way. The history is cleared last, so that CanUndo
    // starts out false.
    void AddTeeth(const Fixtures::Dentition& teeth = Fixtures::GeneratedTeeth(4000))
    {
        Fixtures::AddTeeth(document, teeth, Fixtures::TeethForm::SeparateTeethOpenGums);
        Fixtures::AddSetUp(document, teeth);
        Fixtures::AddToothWidths(document, teeth);
        aligners.SetStage(WholeWay, false);
        history.Clear();
    }
    GeometryObject& Get(int nNumber) { return *document.GetGeometryObjectOfType(GetToothCode(nNumber)); }
    // How far the tooth's matrix carries the middle of its box. A mere turn around that middle
    // counts as 0.
    double GetWay(int nNumber)
    {
        const Math::Point centre = Get(nNumber).boundBox.GetCenter();
        return centre.Distance(centre * Get(nNumber).parameters.matrix);
    }

    History::HistoryStack& history = *History::HistoryStack::Instance();
    LabelledDocument document;
    CaseAligners& aligners = document.GetAligners();
};

TEST(Reduction, AnOverlapCountsInTenthsAndAGapNever)
{
    // An overlap is a negative depth, and its halves are rounded up: 0.24 counts as 0.2, but 0.25
    // as 0.3.
    for (const auto& [fDepth, reduction] :
         {std::pair{-0.04f, 0.0}, {-0.05f, 0.1}, {-0.24f, 0.2}, {-0.25f, 0.3}, {0.36f, 0.0}})
        EXPECT_DOUBLE_EQ(GetReduction(fDepth), reduction) << fDepth;
}

/// Two teeth side by side that just touch, each a round crown above a round root.
class RoundTeeth : public testing::Test
{
protected:
    // Tooth 44 stands at x = 0 and tooth 43 at x = 8, twice the radius, so they touch at x = 4.
    // The crowns reach from z = 1 to 9 and the roots from -9 to -1, which leaves room for a gum
    // line at 0.
    RoundTeeth()
    {
        for (const int nNumber : {44, 43}) {
            const float x = nNumber == 44 ? 0 : 2 * Radius;
            teeth.push_back(
                Fixtures::AddSurface(document,
                                     Fixtures::Join(Fixtures::Sphere({x, 0, Height}, Radius, 4000),
                                                    Fixtures::Sphere({x, 0, -Height}, Radius, 4000)),
                                     GetToothCode(nNumber)));
        }
    }
    /// The gum lies at z = 0, or higher by the marks of a half-erupted tooth 43.
    void MarkTeeth(float fGumOfSecond = 0)
    {
        for (const GeometryObject* pTooth : teeth) {
            Brackets::BracketData& data =
                document.GetBrackets().EnsureBracket(document.GetToothSlot(pTooth->typeCode))->data;
            const float x = pTooth->boundBox.GetCenter().x;
            const float fGum = pTooth == teeth[0] ? 0 : fGumOfSecond;
            uint32_t i = 0;
            for (const float z : {fGum, 2 * Radius, 2 * Radius, fGum}) {
                // The first tooth gets four marks, at the heights 0, 8, 8 and 0. For the second
                // one the third height is passed over without counting i on, so it has three: gum,
                // 8, gum. Thus both forms of the record are measured.
                if (i < 2 || z == fGum || pTooth == teeth[0])
                    data.SetBracketObjectPoint({{x, 0, z}, static_cast<uint32_t>(pTooth->typeCode), 0}, i++);
            }
        }
    }
    /// That of the second tooth, tipped around the middle of its crown.
    static Math::Matrix GetPlace(float fAside, double fTip = 0, float fUp = 0)
    {
        // The step given last works first on a point: the crown's middle (8, 0, 5) goes to the
        // origin, is turned there, and comes back moved by fAside and fUp. Without arguments other
        // than 0, nothing moves.
        Math::Matrix place;
        place.Translate(fAside + 2 * Radius, 0, fUp + Height);
        place.RotateY(fTip);
        place.Translate(-2 * Radius, 0, -Height);
        return place;
    }
    float Measure(float fAside, double fTip = 0, float fUp = 0) const
    {
        // The first tooth stays where it is. The answer is negative for an overlap and 0 for teeth
        // that are apart.
        return GetOverlapDepth(MeasuredTooth(*teeth[0]), {}, MeasuredTooth(*teeth[1]),
                               GetPlace(fAside, fTip, fUp));
    }

    static constexpr float Radius = 4, Height = 5;
    Geometry::Geometry document{nullptr};
    std::vector<GeometryObject*> teeth;
};

TEST_F(RoundTeeth, OverlapByAsMuchAsTheyAreMovedTogether)
{
    // At 0.3 the teeth stand apart, and 0 is expected rather than the width of the gap. The
    // tolerance leaves room for spheres made of flat triangles.
    for (const float fAside : {-0.7f, -0.2f, 0.3f})
        EXPECT_NEAR(Measure(fAside), std::min(fAside, 0.0f), 0.05) << fAside;
}

TEST_F(RoundTeeth, RootsThatNobodyHasSeenNeedNoStripping)
{
    // Nothing is marked yet, so the roots count. Their middle lies 10 below the pivot, and 15
    // degrees swing it aside by 10 · sin 15° = 2.6; less the gap of 0.5, about 2.1 of overlap
    // remains, a little less between flat triangles. One of the two directions leads to the
    // neighbour, and min picks it.
    EXPECT_NEAR(std::min(Measure(0.5f, 15), Measure(0.5f, -15)), -1.9, 0.2);
    MarkTeeth();
    // With the gum marked, the same tips give no overlap at all. The crown is a sphere turned
    // around its own middle, so moving it by -0.5 still counts as 0.5, whatever the tip.
    for (const double fTip : {15, -15}) {
        EXPECT_EQ(Measure(0.5f, fTip), 0);
        EXPECT_NEAR(Measure(-0.5f, fTip), -0.5, 0.05);
    }
}

TEST_F(RoundTeeth, KeepTheirGapWhereOnlyTheirRootsWouldMeet)
{
    MarkTeeth();
    for (const GeometryObject* pTooth : teeth) {
        Brackets::BracketData& data =
            document.GetBrackets().EnsureBracket(document.GetToothSlot(pTooth->typeCode))->data;
        uint32_t i = 0;
        // Two points on the sides that face along the arch, then two across it, each a radius from
        // the crown's middle and at its height.
        for (const auto& [x, y] :
             {std::pair(-Radius, 0.0f), {Radius, 0.0f}, {0.0f, -Radius}, {0.0f, Radius}}) {
            const Math::Point p(pTooth->boundBox.GetCenter().x + x, y, Height);
            data.toothMeasurementPoints[i] = {p, static_cast<uint32_t>(pTooth->typeCode), 0};
            data.toothMeasurementPointsSet[i++] = true;
        }
    }
    Geometry::ToothStripping& stripping = document.parameters.stripping;
    for (const double fTip : {15, -15}) {
        // The place goes into the tooth's own matrix here, because Calculate takes the whole
        // document and no places.
        teeth[1]->parameters.matrix = GetPlace(0.5f, fTip);
        stripping.Calculate(document);
        ASSERT_EQ(stripping.vContacts.size(), 1u);
        EXPECT_NEAR(stripping.vContacts[0].fGap, 0.5, 0.1) << fTip;
    }
}

TEST_F(RoundTeeth, AreMovedApartLevel)
{
    MarkTeeth();
    constexpr float Up = 6;
    // With the middles 6 apart in height, the crowns touch at a level distance of √(64 - 36) =
    // 5.29, which is 2.71 less than the 8 they start with. Pushed 0.5 further, they could part by
    // 0.32 along the line between the middles; expected is the level way of 0.5. The raised root,
    // up to z = 5, stays out of it, as its gum mark has risen to 6.
    const float fTouching = std::sqrt(4 * Radius * Radius - Up * Up) - 2 * Radius;
    EXPECT_NEAR(Measure(fTouching - 0.5f, 0, Up), -0.5, 0.05);
}

TEST_F(RoundTeeth, MeetWhereOneOfThemStandsFreeOfTheGum)
{
    // The crowns meet at z = 5. There the second tooth is still below its gum at 6.5, but the
    // first is well above its own at 0, and one that stands free is enough for the overlap to
    // count.
    MarkTeeth(Height + 1.5f);
    EXPECT_NEAR(Measure(-0.5f), -0.5, 0.05);
}

TEST_F(RoundTeeth, DontOverlapWhereTheyWereScanned)
{
    // Makes the teeth overlap by 0.2 in the scan itself. That part is no movement, so it gives 0
    // in place, and after a move of 0.5 the answer is 0.5 and not 0.7.
    for (Geometry::Vertex& vertex : teeth[1]->vecVertices)
        vertex.ptPosition.x -= 0.2f;
    // The vertices were changed behind the tooth's back, so it has to be told before it is
    // measured.
    teeth[1]->GeometryChanged();
    EXPECT_EQ(Measure(0), 0);
    EXPECT_NEAR(Measure(-0.5f), -0.5, 0.05);
}

TEST_F(ContactsTest, TheGumFollowsOnlyTeethThatMove)
{
    AddTeeth();
    // A turned document and a shifted gum show whether the displacement is given in the gum's own
    // frame: if the turn of 30 degrees got into it, the result would miss (-1, 0, 0).
    document.parameters.documentMatrix.RotateZ(30);
    GeometryObject& gum = *document.GetGeometryObjectOfType(0x10700);
    gum.parameters.matrix.Translate(3, 4, -5);
    // Once more, because AddTeeth set the stage before the gum was shifted.
    aligners.SetStage(WholeWay, false);
    const auto& movements = gum.parameters.handleDisplacements;
    ASSERT_EQ(movements.size(), 1u);
    EXPECT_LT((Math::Point() * movements.at(GetToothCode(33))).Distance({-1, 0, 0}), 1e-3);
    // The reference looks at the gum's own map, so the same variable shows that no displacement is
    // left at the start.
    aligners.SetStage(0, false);
    EXPECT_TRUE(movements.empty());
}

TEST_F(ContactsTest, TheGumTurnsWithItsTooth)
{
    AddTeeth();
    document.parameters.documentMatrix.RotateZ(30);
    GeometryObject &gum = *document.GetGeometryObjectOfType(0x10700), &tooth = Get(46);
    gum.parameters.matrix.Translate(3, 4, -5);
    // Takes a corner of the tooth through its matrix into the world, and from there back into the
    // gum's frame. The middle of the box wouldn't do, since the turn below leaves it in place.
    const auto findInGum = [&] {
        Math::Matrix ofGum, ofTooth;
        return tooth.boundBox.ptMin *
               Product(Math::Inverse(gum.GetWorldMatrix(ofGum)), tooth.GetWorldMatrix(ofTooth));
    };
    const Math::Point before = findInGum(), centre = tooth.boundBox.GetCenter();
    tooth.parameters.matrix.Translate(centre.x, centre.y, centre.z);
    tooth.parameters.matrix.RotateX(15);
    tooth.parameters.matrix.Translate(-centre.x, -centre.y, -centre.z);
    document.StoreCurrentMatrices();
    aligners.SetStage(WholeWay, false);
    const auto& movements = gum.parameters.handleDisplacements;
    ASSERT_TRUE(movements.contains(GetToothCode(46)));
    // Makes sure of a real movement first; without one, the next check would pass with an identity
    // too.
    EXPECT_GT(before.Distance(findInGum()), 1);
    EXPECT_LT((before * movements.at(GetToothCode(46))).Distance(findInGum()), 1e-3);
}

TEST_F(ContactsTest, ARecordedStageCutsTheTeethWhereTheyAreThen)
{
    AddTeeth();
    // Tooth 21 is set up to the front, through this plane.
    const float y = Get(21).boundBox.GetCenter().y - 1;
    document.GetSections().vSectionPlanes.push_back({{{{0, y, 0}, {1, y, 0}, {0, y, 1}}}, false});
    // The distance from the plane to the nearer side of the tooth's box in the world. It comes
    // close to 0 when the tooth ends at the plane, that is, when it has been cut there.
    const auto getCut = [&] {
        const Math::BoundingBox box = Get(21).CalculateWorldBoundBox();
        return std::min(std::abs(box.ptMin.y - y), std::abs(box.ptMax.y - y));
    };
    // The address tells whether the object was replaced: a stage that isn't recorded keeps the
    // whole tooth and leaves no undo step.
    const GeometryObject* pWhole = &Get(21);
    aligners.SetStage(0, false);
    EXPECT_EQ(&Get(21), pWhole);
    EXPECT_FALSE(history.CanUndo());

    document.bVertexColoursShown = true;
    aligners.SetStage(0, true);
    EXPECT_LT(getCut(), 0.01);
    EXPECT_FALSE(document.bVertexColoursShown);
    aligners.SetStage(WholeWay, true);
    EXPECT_LT(getCut(), 0.01);
    // Two recorded stages are two steps. The first undo returns to stage 0, where the tooth was
    // cut already; the second brings back the very object from before the cut.
    history.Undo();
    EXPECT_EQ(document.idTriple.nDocumentBlend, 0u);
    EXPECT_LT(getCut(), 0.01);
    history.Undo();
    EXPECT_EQ(&Get(21), pWhole);
    EXPECT_FALSE(history.CanUndo());
}

TEST_F(ContactsTest, TeethThatTouchGetTheirGapInOneUndoStep)
{
    const auto expectGap = [this](int nNumber, int nNext) {
        const auto code = static_cast<uint32_t>(GetToothCode(nNumber));
        const auto measure = [&] {
            document.parameters.stripping.Calculate(document);
            return aligners.GetStrippingValue(code);
        };
        // Undo takes back the change of the value but not the moves made here by hand, so the old
        // matrix is kept and put back at the end.
        const Math::Matrix apart = Get(nNumber).parameters.matrix;
        const Math::Vector way = GetUnit(Get(nNext).boundBox.GetCenter() - Get(nNumber).boundBox.GetCenter());
        // The measured gap needn't lie along the line between the middles, so one move rarely
        // closes it. Each round goes by what is left, and backwards where the teeth have come to
        // overlap.
        for (int i = 0; i < 8; ++i) {
            const Math::Vector nearer = way * measure();
            Get(nNumber).parameters.matrix.Translate(nearer.x, nearer.y, nearer.z);
        }
        const float fTouching = measure();
        ASSERT_NEAR(fTouching, 0, 0.001) << nNumber;
        aligners.ChangeInterproximalValue(code, CaseAligners::MinimumDistance, 0, 0.5f);
        // Between 0.5 and 0.65: never less than was asked for, and a little more is accepted.
        EXPECT_NEAR(measure(), 0.575, 0.075) << nNumber;
        history.Undo();
        EXPECT_FALSE(history.CanUndo());
        EXPECT_EQ(measure(), fTouching);
        Get(nNumber).parameters.matrix = apart;
    };
    for (const Fixtures::Dentition& teeth : {Fixtures::GeneratedTeeth(4000), Fixtures::RealTeeth(true)}) {
        // Without real teeth at hand, the generated ones have to do.
        if (teeth.IsEmpty())
            continue;
        document.ClearContent();
        AddTeeth(teeth);
        // Going round from 18 to 28 and on from 38 to 48, the second tooth of each pair comes
        // right before the first, and that is the contact for which GetStrippingValue of the first
        // one answers. The pairs cover all four quadrants and, with 41 and 31, the midline.
        for (const auto& [nNumber, nNext] : {std::pair(25, 24), {14, 15}, {45, 44}, {35, 36}, {41, 31}})
            expectGap(nNumber, nNext);
    }
}

TEST_F(ContactsTest, AToothWithoutARecordKeepsItsSetUpWhenTheArchChanges)
{
    AddTeeth();
    document.GetBrackets().mapBrackets.erase(Fixtures::GetToothIndex(21));
    const Math::Matrix setUp = Get(21).parameters.matrix;
    aligners.ChangeInterproximalValue(GetToothCode(22), CaseAligners::SideStripping, 2, -0.5f);
    // Proves that the arch did change, as otherwise tooth 21 would keep its matrix for no reason.
    EXPECT_NEAR(GetWay(23), 0.5, 0.15);
    EXPECT_TRUE(Get(21).parameters.matrix == setUp);
}

TEST_F(ContactsTest, ContactsOfShownTeethAreLabelledAndPicked)
{
    AddTeeth();
    // Nothing has been calculated yet, so there is no contact to pick.
    EXPECT_EQ(aligners.PickContact(0, 0, {}), -1);
    for (GeometryObject* pTooth : aligners.GetTeeth())
        pTooth->parameters.visible = pTooth == &Get(14) || pTooth == &Get(15) || pTooth == &Get(16);
    const Math::Vector way = GetUnit(Get(15).boundBox.GetCenter() - Get(16).boundBox.GetCenter());
    // Moved by 1 towards its neighbour, tooth 16 overlaps 15, which gives the second label its
    // other colour.
    Get(16).parameters.matrix.Translate(way.x, way.y, way.z);
    Get(14).parameters.matrix.Translate(0, -0.3f, 0);
    Geometry::ToothStripping& stripping = document.parameters.stripping;
    stripping.Calculate(document);

    Math::Matrix view;
    view.Scale(0.02f, 0.02f, 0.01f);
    const auto pick = [&](int nFirst, int nSecond, float fAside) {
        const uint32_t nContact = stripping.mapContacts.at({GetToothCode(nFirst), GetToothCode(nSecond)});
        const Math::Point shown = stripping.vContacts[nContact].ptPosition * view;
        return aligners.PickContact(shown.x + fAside, shown.y, view);
    };
    // A pick reaches 0.02 aside in the view, so 0.019 hits and 0.021 misses. The contact answers
    // with the code of tooth 15, under which its value is kept too.
    EXPECT_EQ(pick(15, 16, 0.019f), GetToothCode(15));
    EXPECT_EQ(pick(15, 16, 0.021f), -1);
    // This contact is in the map as well, but tooth 17 is hidden, so it can't be picked. For the
    // same reason no more than two labels are drawn below.
    EXPECT_EQ(pick(16, 17, 0), -1);

    const GLCanvas canvas;
    aligners.OGLDraw(Geometry::JawMotionTransform(&document, Geometry::JawMotionTransform::All));
    const auto format = [this](int nNumber) {
        return QString::asprintf("%.2f", aligners.GetStrippingValue(GetToothCode(nNumber))).toStdWString();
    };
    EXPECT_EQ(document.labels, (decltype(document.labels){{format(14), 0x00C000}, {format(15), 0x0000C0}}));
}

TEST_F(ContactsTest, AContactShowsTheStrippingOfItsJawsStageAndTheLargest)
{
    AddTeeth();
    ASSERT_TRUE(aligners.CreateSteps(0.5f, 2, 0.2f).isEmpty());
    auto& rows = document.parameters.stripping.vStageDistances;
    // The other distances are removed, so that both labels can come from this contact alone.
    for (size_t nStage = 0; nStage < rows.size(); ++nStage) {
        rows[nStage].mapDistances.clear();
        if (nStage <= 2)
            rows[nStage].mapDistances[{GetToothCode(33), GetToothCode(34)}] =
                std::array{-0.9f, -0.4f, -0.2f}[nStage];
    }
    document.bStageMode = true;
    const GLCanvas canvas;
    // The lower jaw ends at stage 2, the upper one at 6; nobody strips for the start.
    for (const auto& [nStage, shown] : {std::pair(0, L"0.9"), {1, L"0.4"}, {2, L"0.2"}, {5, L"0.2"}}) {
        document.nCurrentStage = nStage;
        document.labels.clear();
        DrawStrippingLabels(document);
        EXPECT_EQ(document.labels, (decltype(document.labels){{shown, 0xFF8020}, {L"0.4", 0x2020FF}}))
            << nStage;
    }
}

TEST_F(ContactsTest, OnlyMesialStrippingMovesTheToothItself)
{
    AddTeeth();
    // Sides 1 and 2 don't mean mesial and distal: the mesial side is 1 in the first and third
    // quadrants and 2 in the others.
    for (const auto& [nNumber, nMesial] : {std::pair{14, 1}, {24, 2}, {34, 1}, {44, 2}}) {
        for (const int nSide : {1, 2}) {
            aligners.ChangeInterproximalValue(GetToothCode(nNumber), CaseAligners::SideStripping, nSide,
                                              -0.5f);
            // Material taken off the mesial side lets the tooth itself move up by 0.5. Taken off
            // the other side, it leaves the tooth in place, and the one behind it closes up in
            // either case.
            EXPECT_NEAR(GetWay(nNumber), nSide == nMesial ? 0.5 : 0, 0.15) << nNumber << " " << nSide;
            EXPECT_NEAR(GetWay(nNumber + 1), 0.5, 0.15) << nNumber;
            // The next side has to start from teeth that haven't moved.
            history.Undo();
        }
    }
}

TEST_F(ContactsTest, OnADesignTheCurvesOfTheJawsAreLeftAlone)
{
    // Builds a design out of the present curves, so that the teeth have their places on it before
    // anything is stripped.
    AddTeeth();
    Arches::CaseArches& arches = document.GetArches();
    Arches::FiorelliArch& design = arches.fiorelliArch;
    for (const bool bUpper : {true, false}) {
        Arches::ArchCurve& curve = arches.GetArchCurve(bUpper);
        curve.DeriveControlPoints();
        const Arches::Polyline line = curve.GetCurve();
        (bUpper ? design.vUpperCurve : design.vLowerCurve)
            .assign(line.GetPoints().begin(), line.GetPoints().end());
        for (const auto& [id, ends] : curve.GetToothSegments()) {
            // Eight indices make a quadrant, so 8 to 23 are the left side, upper and lower. Its
            // segments take their ends in the opposite order to those on the right. The pairs are
            // kept as upper right, upper left, lower right and lower left.
            const bool bLeft = id / 8 == 1 || id / 8 == 2;
            auto& side = design.toothPairs[(bUpper ? 0 : 2) + bLeft];
            side.insert(side.end(), {bLeft ? ends.second : ends.first, bLeft ? ends.first : ends.second});
        }
    }
    design.CalculateArches();
    for (const auto& [nNumber, nMesial] : {std::pair{14, 1}, {24, 2}, {34, 1}, {44, 2}}) {
        aligners.ChangeInterproximalValue(GetToothCode(nNumber), CaseAligners::SideStripping, nMesial, -0.5f);
        EXPECT_NEAR(GetWay(nNumber), 0.5, 0.15) << nNumber;
        // The tooth moved, yet the curve of its jaw knows of no stripping: the movement went
        // through the design.
        EXPECT_EQ(arches.GetArchCurve(nNumber < 30).GetStripping(GetToothCode(nNumber), nMesial), 0);
    }
    const float fBefore = aligners.GetStrippingValue(GetToothCode(26));
    aligners.ChangeStripping(GetToothCode(26), fBefore + 0.5f);
    EXPECT_NEAR(aligners.GetStrippingValue(GetToothCode(26)) - fBefore, 0.575, 0.075);
}

TEST_F(ContactsTest, APositionHasTheOverlapsOfItsTeeth)
{
    AddTeeth();
    const Math::Vector way = (Get(15).boundBox.GetCenter() - Get(16).boundBox.GetCenter()) * 0.3f;
    Get(16).parameters.matrix.Translate(way.x, way.y, way.z);
    AlignersToothDistancesObject(&document).calculateSetupDistances();
    const auto& rows = document.parameters.stripping.vPositionDistances;
    const Geometry::ToothPair pair(GetToothCode(15), GetToothCode(16));
    ASSERT_EQ(rows.size(), 1u);
    EXPECT_TRUE(rows[0].mapDistances.contains(pair));
    // Back in its place, the tooth overlaps no more. The row that exists must lose the pair, and
    // no second row may be added for the new measurement.
    Get(16).parameters.matrix.SetIdentity();
    aligners.CalculatePenetrationDepths(&Get(16));
    ASSERT_EQ(rows.size(), 1u);
    EXPECT_FALSE(rows[0].mapDistances.contains(pair));
}

TEST_F(ContactsTest, TeethThatCloseTheGapOfAnExtractedOneAreNeighbours)
{
    AddTeeth();
    // More than half of the way between the middles, so that the teeth overlap across the gap
    // instead of merely coming near.
    const Math::Vector way = (Get(14).boundBox.GetCenter() - Get(16).boundBox.GetCenter()) * 0.6f;
    document.RemoveObject(Geometry::GeometryObjectRef(&Get(15)));
    Get(16).parameters.matrix.Translate(way.x, way.y, way.z);
    AlignersToothDistancesObject(&document).calculateSetupDistances();
    const auto& rows = document.parameters.stripping.vPositionDistances;
    ASSERT_EQ(rows.size(), 1u);
    // The numbers 14 and 16 don't follow each other, but with 15 gone they count as a pair.
    EXPECT_TRUE(rows[0].mapDistances.contains({GetToothCode(14), GetToothCode(16)}));
}

TEST_F(ContactsTest, ADragAtAMiddleStagePlansTheRestInItsUndoStep)
{
    AddTeeth();
    ASSERT_TRUE(aligners.CreateSteps(0.25f, 2, 0.2f).isEmpty());
    document.bStageMode = document.bTeethMoveable[0] = true;
    document.nCurrentStage = 4;
    document.SelectGeometryObject(GetToothCode(21));
    history.Clear();
    // A copy, because the drag changes the matrices in the tooth itself.
    const auto before = Get(21).parameters.stageMatrices;

    Math::Matrix view;
    view.Scale(0.02f, 0.02f, 0.01f);
    // The grip and the goal are reckoned from axisB, so the axes must be up to date.
    Get(21).CalculateAxes();
    const Math::Point pivot = Get(21).GetPivot();
    Math::Point grip = (pivot + Get(21).axisB * 0.3f) * view, goal = (pivot + Get(21).axisB * 0.35f) * view;
    // The mouse knows a place in the view but no depth.
    grip.z = goal.z = 0;
    Geometry::ViewMouse& mouse = document.GetMouse();
    ASSERT_TRUE(mouse.Press(grip, view));
    mouse.Move(goal, view);
    // A notch of the wheel while the button is held belongs to the same drag and must not make an
    // undo step of its own.
    EXPECT_TRUE(mouse.Wheel(120));
    mouse.Release();

    const auto& after = Get(21).parameters.stageMatrices;
    // The stage before the drag stays, stages 4 and 5 change, and the last one keeps its goal:
    // what is planned anew is the way between.
    EXPECT_TRUE(after.at(3) == before.at(3));
    EXPECT_FALSE(after.at(4) == before.at(4));
    EXPECT_FALSE(after.at(5) == before.at(5));
    EXPECT_TRUE(after.rbegin()->second == before.rbegin()->second);
    history.Undo();
    EXPECT_TRUE(Get(21).parameters.stageMatrices == before);
    EXPECT_FALSE(history.CanUndo());
}

} // namespace
} // namespace Kiru::Aligners

/*
 * Takes a block through plane cut, hollowing, drain holes and label, and checks that each of these
 * steps can be done again later with other values. The jobs get their values from shared
 * parameters and from the text of the document, and the finished model keeps a chain of origins
 * that says what was done and to which model. A repeated step has to give what a new model with
 * these values would have given, while later steps are kept and a refused one changes nothing.
 * Other tests cover models without such a record, which have to be judged by their shape.
 */
#include "kiru/geometry/mouse/selection.h"
#include "kiru/geometryjob/geometryjobholes.h"
#include "kiru/geometryjob/geometryjobhollow.h"
#include "kiru/geometryjob/geometryjobplanecut.h"
#include "kiru/geometryjob/modellook.h"
#include "kiru/geometryjob/modelworks.h"
#include "kiru/geometryjob/toolparameters.h"
#include "kiru/text/casetexts.h"
#include "kiru/text/geometryjobaddtexttoobject.h"
#include "kiru/text/labels.h"
#include "kiru/text/textsolid.h"
#include "tests/geometryjob/jobfixture.h"

namespace Kiru::Geometry
{
namespace
{

/// What the user asks for a block of 60 by 40 by 20 mm.
struct Wishes {
    /// Of the base, in millimetres.
    int nHeight = 18;
    // Decides the depth of the letters as well, which is half of it.
    float fWall = 3;
    // Hollow passes it on together with the wall; Drain sets it again, so that the holes can be
    // changed without hollowing anew.
    float fRadius = 3;
    QString text = "Anna 8";
};

// The block is there from the start as the upper model. Both sets of parameters are put back at
// the end, since they would otherwise reach into the next test.
struct ModelWorksTest : JobTest {
    ModelWorksTest()
    {
        *Tabs::GetCutPlanesParameters() = {};
        AddObject(Fixtures::Box({-30, -20, 0}, {30, 20, 20}), Upper);
    }
    ~ModelWorksTest() override
    {
        *Tabs::GetHollowParameters() = {};
        *Tabs::GetCutPlanesParameters() = {};
    }

    // Looked up at every call, because a job may put another object in the place of the model.
    GeometryObject& GetModel() const { return *document.GetGeometryObjectOfType(Upper); }
    // The measured volume is negative for these solids, hence the sign. It also demands a single
    // part, and a cavity without any opening counts as a second one, so a hollowed model must be
    // drained before this is called.
    double GetVolume() const
    {
        const Fixtures::SurfaceFacts facts = ExamineObject(Upper);
        EXPECT_TRUE(facts.IsSolid() && facts.nParts == 1) << facts;
        return -facts.fVolume;
    }

    // Only for jobs that must succeed. Where a refusal is expected, the test calls the job itself.
    void Run(GeometryJob&& job)
    {
        job.Run(&progress, L"");
        EXPECT_TRUE(job.IsSucceeded());
    }
    void Cut(const Wishes& wishes)
    {
        // The position is 0 at a height of 10 and has 300 steps for a millimetre: a height of 18
        // gives 2400.
        Tabs::GetCutPlanesParameters()->nBluePosition = (wishes.nHeight - 10) * 300;
        Run(GeometryJobPlaneCut(&document, false, true, false));
    }
    void Hollow(const Wishes& wishes)
    {
        *Tabs::GetHollowParameters() = {wishes.fWall, wishes.fRadius, wishes.fWall + 1.5f};
        Run(GeometryJobHollow(&document));
    }
    void Drain(const Wishes& wishes)
    {
        // Nothing but the radius is set; the wall stays as the last step left it.
        Tabs::GetHollowParameters()->fHoleRadius = wishes.fRadius;
        GeometryJobHoles job(&document);
        job.bUnattended = true;
        Run(std::move(job));
    }
    void PlaceText(const Wishes& wishes)
    {
        auto pSettings = std::make_unique<Text3DSettings>();
        pSettings->text = wishes.text;
        pSettings->font = Text::GetLetterFont(5);
        // For a wall of 3 the letters go in 1.5, so that half of the wall remains behind them.
        pSettings->fDepth = wishes.fWall / 2;
        document.GetTexts().GetText(true).SetSettings(std::move(pSettings));
        document.GetTexts().PlaceOnBases();
    }
    void Label(const Wishes& wishes)
    {
        PlaceText(wishes);
        Run(GJ_Cut3DText(&document));
    }
    // The order matters: the holes need a cavity to open, and the text is placed on the base that
    // the cut has left.
    void MakeAll(const Wishes& wishes)
    {
        Cut(wishes);
        Hollow(wishes);
        Drain(wishes);
        Label(wishes);
    }
    /// And all is as it was.
    void ExpectNoWall(float fWall, const wchar_t* reason)
    {
        const Snapshot before(document);
        Tabs::GetHollowParameters()->fThickness = fWall;
        GeometryJobHollow job(&document);
        job.Run(&progress, L"");
        EXPECT_NE(job.GetFailure().find(reason), std::wstring::npos);
        EXPECT_TRUE(Snapshot(document) == before);
    }
    /// As if all had been right from the beginning.
    double GetVolumeOfNew(const Wishes& wishes)
    {
        document.ClearContent();
        AddObject(Fixtures::Box({-30, -20, 0}, {30, 20, 20}), Upper);
        MakeAll(wishes);
        return GetVolume();
    }
};

// The wishes go to this one step; the other steps have already been done with the defaults.
struct Correction {
    std::string name;
    Wishes wishes;
    void (ModelWorksTest::*step)(const Wishes&);
};
constexpr const char* LongerText = "Anna 8 up";

std::ostream& operator<<(std::ostream& out, const Correction& correction)
{
    return out << correction.name;
}

struct CorrectionTest : ModelWorksTest, testing::WithParamInterface<Correction> {
};

// Each entry departs from the defaults in a single value and names the step that has to bring it
// in. "Base", for example, only cuts again, at 16 instead of 18, and cavity, holes and label have
// to follow by themselves.
const Correction Corrections[] = {
    {"Base", {.nHeight = 16}, &ModelWorksTest::Cut},
    {"ThinnerWall", {.fWall = 1.5f}, &ModelWorksTest::Hollow},
    {"ThickerWall", {.fWall = 5}, &ModelWorksTest::Hollow},
    {"Drains", {.fRadius = 2}, &ModelWorksTest::Drain},
    {"Text", {.text = LongerText}, &ModelWorksTest::Label},
};

// The names become part of the test names, so they must differ and consist of letters and digits.
INSTANTIATE_TEST_SUITE_P(Steps, CorrectionTest, testing::ValuesIn(Corrections),
                         [](const auto& tested) { return tested.param.name; });

TEST_P(CorrectionTest, GivesWhatWouldHaveComeOfItAtOnce)
{
    const auto& [name, wishes, step] = GetParam();
    MakeAll({});
    // Without the steps that made the model, going back once can only mean the correction.
    History::HistoryStack::Instance()->Clear();
    const Snapshot before(document);
    (this->*step)(wishes);
    const double fVolume = GetVolume();
    CheckOneStepBackTo(before);

    // It is done, and what came later still holds.
    const Snapshot corrected(document);
    // Asking again for what is there already must not make another model, not even one of the same
    // shape.
    Hollow(wishes);
    Drain(wishes);
    EXPECT_TRUE(Snapshot(document) == corrected);

    // Of a reopened case there is only the first model. It may have been moved, too.
    History::HistoryStack::Instance()->Undo();
    // Empties the models in between. One that has no origin, or whose origin names no model before
    // it, keeps its faces, and from there the step has to build everything up again.
    for (const ModelOrigin* p = GetModel().parameters.origin.get(); p; p = GetOriginBefore(*p)) {
        if (p->pBefore && p->pBefore->parameters.origin && GetOriginBefore(*p)->pBefore) {
            p->pBefore->vecVertices.clear();
            p->pBefore->vecFaces.clear();
        }
    }
    Math::Matrix turn;
    turn.RotateZ(30);
    if (step != &ModelWorksTest::Cut)
        document.ApplyTransform(true, true, turn);
    (this->*step)(wishes);
    // A cavity has steps of a millimetre along the axes.
    EXPECT_NEAR(GetVolume() / fVolume, 1, 0.005);

    // Here nothing was turned and the volume was taken before the undo, so a difference of 1 mm³
    // is all that is allowed.
    EXPECT_NEAR(fVolume, GetVolumeOfNew(wishes), 1);
}

TEST_F(ModelWorksTest, AnEmptyTextTakesTheLabelAway)
{
    Cut({});
    Hollow({});
    Drain({});
    const double fVolume = GetVolume();
    Label({});
    EXPECT_LT(GetVolume(), fVolume - 5);
    Label({.text = ""});
    // Equal to the last digit: the letters can't just be filled up, the model has to be the one
    // from before the label.
    EXPECT_EQ(GetVolume(), fVolume);
    EXPECT_FALSE(FindWork<LabelWork>(GetModel()));
}

// The letters are first cut 2.5 deep, which is more than the later wall of 2. Hollowing has to
// redo them at half the new wall, that is 1.
TEST_F(ModelWorksTest, LettersThatWereThereFirstStayWithinTheWall)
{
    Label({.fWall = 5});
    Hollow({.fWall = 2});
    EXPECT_EQ(FindWork<LabelWork>(GetModel())->fDepth, 1);
    EXPECT_EQ(ExamineObject(Upper).nParts, 2) << "the cavity is closed";
}

TEST_F(ModelWorksTest, WithoutAnyModelFromBeforeItStaysAsItIs)
{
    MakeAll({});
    // Unlike in the correction test, the first model is emptied as well, so there is nothing left
    // to build from.
    for (const ModelOrigin* p = GetModel().parameters.origin.get(); p && p->pBefore; p = GetOriginBefore(*p))
        p->pBefore->vecFaces.clear();
    ExpectNoWall(2, L"can't be changed any more");
}

TEST_F(ModelWorksTest, AfterAWallWithoutRoomAllCanStillBeChanged)
{
    MakeAll({});
    // Two walls of 12 are more than the whole height of 18.
    ExpectNoWall(12, L"no room");
    // The parameters still hold the refused 12, but the holes must go into the model with its wall
    // of 3.
    Drain({.fRadius = 2});
    EXPECT_NEAR(GetVolume(), GetVolumeOfNew({.fRadius = 2}), 1);
}

// The origins and the history both hold on to earlier models. Once both are gone, the reference of
// the test itself must be the last one, which it couldn't be if models kept each other alive.
TEST_F(ModelWorksTest, AClosedCaseKeepsNoModel)
{
    const GeometryObjectRef pFirst = &GetModel();
    MakeAll({});
    Hollow({.fWall = 2});
    History::HistoryStack::Instance()->Undo();
    EXPECT_GT(pFirst->GetReferenceCount(), 1);
    document.ClearContent();
    History::HistoryStack::Instance()->Clear();
    EXPECT_EQ(pFirst->GetReferenceCount(), 1);
}

TEST_F(ModelWorksTest, HandworkIsNamedBeforeItIsLost)
{
    MakeAll({});
    // Removing a face by hand leaves no entry among the recorded works, so doing a step over would
    // lose it.
    GetModel().SetFacesMarked(std::vector<uint32_t>{0}, true);
    document.GetSelection()->SetBrushType(SphereBrush);
    document.GetSelection()->RemoveSelectedFaces();
    GeometryJobHollow same(&document);
    EXPECT_TRUE(same.FindLosses().empty()) << "there is nothing to do";
    Tabs::GetHollowParameters()->fThickness = 2;
    // A job of its own for the changed value, as the first one was made for the old wall.
    GeometryJobHollow other(&document);
    EXPECT_EQ(other.FindLosses().size(), 1);
    // The plane stands where it has cut.
    EXPECT_TRUE(GeometryJobPlaneCut(&document, false, true, false).FindLosses().empty());
    // One millimetre lower than the cut, at 17 instead of 18, so now the job would have to cut
    // again and the handwork would go.
    Tabs::GetCutPlanesParameters()->nBluePosition -= 300;
    EXPECT_EQ(GeometryJobPlaneCut(&document, false, true, false).FindLosses().size(), 1);
}

TEST_F(ModelWorksTest, AutoDrillsNoDrainedModelThatCameFromAFile)
{
    MakeAll({});
    // Without an origin nothing tells of the drains but the shape, as with a model that was just
    // loaded.
    GetModel().parameters.origin = nullptr;
    const double volume = GetVolume();
    Drain({});
    EXPECT_EQ(GetVolume(), volume);
}

// The block is 20 high and the default plane stands at 10, so the height afterwards tells whether
// it was cut. A base with points of its own, as for the form of a scan, may be cut again; any
// other, or one of unknown origin, is kept.
TEST_F(ModelWorksTest, AutoKeepsABaseThatIsFinished)
{
    const GeometryObjectRef pScan = MakeObject(Fixtures::Box({0, 0, 0}, {1, 1, 1}));
    Fixtures::Surface ball = Fixtures::Sphere({0, 0, 10}, 10, 2000);
    const std::tuple<const char*, std::optional<ModelWork>, bool> cases[] = {
        {"diagnostic", BaseWork(), true},
        {"form of a scan", BaseWork{std::vector<Math::Point>(3)}, false},
        {"from another program", std::nullopt, true},
    };
    for (const auto& [name, work, bKept] : cases) {
        SCOPED_TRACE(name);
        document.ClearContent();
        AddObject(Fixtures::Box({-30, -20, 0}, {30, 20, 20}), Upper);
        // Left without an origin, the block has nothing but its flat side to show that it has a
        // base.
        if (work)
            SetOrigin(GetModel(), *work, pScan);
        GeometryJobPlaneCut job(&document, true, true, true);
        job.bSpareCut = true;
        job.Run(&progress, L"");
        EXPECT_EQ(GetModel().boundBox.ptMax.z, bKept ? 20 : 10);
    }
    document.ClearContent();
    AddObject(ball, Upper);
    EXPECT_FALSE(HasFinishedBase(GetModel())) << "it has none";
}

TEST_F(ModelWorksTest, ADrainThatWasPlacedAtTheEdgeIsToldWhereverTheModelGoes)
{
    Hollow({});
    // The block ends at x 30. A hole of radius 3 fits at 0, but at 29 it would reach to 32 and
    // break through the side.
    for (const float x : {0.0f, 29.0f}) {
        // Points placed by hand, so the job is run directly and not by Drain, which leaves the
        // placing to the job.
        GetModel().parameters.secondPoints = {{{x, 0, 20}, Upper, 0}};
        Run(GeometryJobHoles(&document));
        Math::Matrix way;
        way.Translate(0, 5, 3);
        document.ApplyTransform(true, true, way);
        EXPECT_EQ(DescribePrintFaults(GetModel()).join("").contains("drain"), x > 0);
        // Back again, so that the next point at z 20 lies on the surface.
        document.ApplyTransform(true, true, Math::Inverse(way));
    }
}

// With its origin gone the model is judged by its shape. Once the holes have opened the cavity,
// the answer must still be the same.
TEST_F(ModelWorksTest, AGivenModelIsJudgedOnce)
{
    Hollow({});
    const GeometryObjectRef pHollow = &GetModel();
    pHollow->parameters.origin = nullptr;
    EXPECT_TRUE(IsHollow(*pHollow));
    GeometryJobHollow again(&document);
    again.Run(&progress, L"");
    EXPECT_NE(again.GetFailure().find(L"hollow already"), std::wstring::npos);
    // Whatever becomes of it.
    Drain({});
    EXPECT_TRUE(IsHollow(GetModel()));
}

TEST_F(ModelWorksTest, AGivenModelWithoutAFloorStaysAsItIsAndGetsALabelWhereThereIsRoom)
{
    // In millimetres, over the cavity.
    for (const float fRoof : {1.5f, 4.0f}) {
        SCOPED_TRACE(fRoof);
        // Radius and height of each ring, from the cavity's ceiling down its wall, across the rim
        // and up the outside. The wall is 3 thick, and a roof of 1.5 puts the ceiling at 10.5.
        const Fixtures::Ring rings[] = {{27, 12 - fRoof}, {27, 0}, {30, 0}, {30, 12}};
        Fixtures::Surface model = Fixtures::StackRings(rings);
        for (Math::Point& p : model.points)
            p = {-p.x, p.y, -p.z};
        document.ClearContent();
        AddObject(model, Upper);
        const double volume = GetVolume();
        GeometryJobHollow hollow(&document);
        hollow.bUnattended = true;
        Run(std::move(hollow));
        Drain({});
        EXPECT_NEAR(GetVolume(), volume, 0.01);
        PlaceText({});
        // The letters go in 1.5. That is the whole of the thinner roof, while the thicker one
        // keeps 2.5 behind them.
        EXPECT_EQ(Text::LacksRoom(GetModel()), fRoof < 3);
        GJ_Cut3DText label(&document);
        label.bUnattended = true;
        Run(std::move(label));
        EXPECT_EQ(GetVolume() < volume - 1, fRoof > 3);
    }
}

// A cavity leaves the given base and the letters in it alone. A new base takes the place of the
// old one, and the label goes with that.
TEST_F(ModelWorksTest, ALabelFromAFileGoesWithTheBaseThatItIsIn)
{
    const auto make = [](ModelWork work, const GeometryObjectRef& pBefore) {
        GeometryObjectRef pModel = MakeObject(Fixtures::Box({0, 0, 0}, {1, 1, 1}));
        SetOrigin(*pModel, std::move(work), pBefore);
        return pModel;
    };
    const GeometryObjectRef pGiven = make(GivenWork{false, true}, nullptr);
    EXPECT_TRUE(CameLabelled(*make(HollowWork{2}, pGiven)));
    EXPECT_FALSE(CameLabelled(*make(BaseWork(), pGiven)));
}

} // namespace
} // namespace Kiru::Geometry

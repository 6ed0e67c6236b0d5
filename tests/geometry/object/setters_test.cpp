/*
 * Pins down the side effects of changing a mesh object: which calls its observers get, in what
 * order, and what can be undone. The fixture gives each test an open cone with a Listener attached
 * and an empty history; as Listener writes one letter per call, comparing its string shows a
 * missing, extra or misplaced one. Values assigned straight to parameters bypass both, which the
 * tests use to prepare a state. Further tests deal with pivots, stages, the checksum, the change
 * report and visibility.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "kiru/math/md5.h"
#include "tests/support/fixtures/files.h"
#include "tests/support/objects.h"

#include <QTemporaryDir>
#include <gtest/gtest.h>

using namespace Kiru;
using Geometry::Colour;
using Geometry::GeometryObject;
using History::HistoryStack;

namespace
{

/// Writes down what it is told: T transform, S state, A appearance, C changed, R redraw.
class Listener final : public Geometry::GeometryObjectObserver
{
public:
    void ObjectTransformChanged() override { told += 'T'; }
    void ObjectStateChanged() override { told += 'S'; }
    void ObjectAppearanceChanged() override { told += 'A'; }
    void ObjectChanged() override { told += 'C'; }
    void ObjectRedraw() override { told += 'R'; }

    std::string told;
};

std::string GetDigest(const GeometryObject& object)
{
    Math::MD5 md5;
    object.AddToChecksum(md5);
    uint8_t digest[16];
    md5.Final(digest);
    return {std::begin(digest), std::end(digest)};
}

class MeshObjectSetters : public testing::Test
{
protected:
    void SetUp() override
    {
        HistoryStack::Instance()->Clear();
        pObject->AddObserver(&listener);
        // A null observer has to be tolerated; later notifications would otherwise run into it.
        pObject->AddObserver(nullptr);
    }
    void TearDown() override { HistoryStack::Instance()->Clear(); }

    // Declared before the object, so it is still there when the fixture lets go of that.
    Listener listener;
    Geometry::GeometryObjectRef pObject = MakeObject(Fixtures::OpenCone());
};

} // namespace

TEST_F(MeshObjectSetters, TellAndRecordWhatTheyChange)
{
    Math::Matrix moved;
    moved.Translate(1, 2, 3);
    // The alpha of 0.2 makes visible that SetColor keeps the object's own: the last check expects
    // 1.
    const Colour red(1, 0, 0, 0.2f);
    const struct {
        const char* name;
        std::function<void(GeometryObject&)> set;
        const char* told;
        bool undone;
    } setters[] = {
        {"SetColor", [&](auto& o) { o.SetColor(red); }, "RCA", false},
        {"only alpha differs", [&](auto& o) { o.SetColor(Colour(1, 1, 1, 0.5f)); }, "", false},
        {"SetColorWithHistory", [&](auto& o) { o.SetColorWithHistory(red, nullptr, true); }, "RCA", true},
        {"SetColorWithHistory quietly", [&](auto& o) { o.SetColorWithHistory(red, nullptr, false); }, "",
         false},
        {"SetAlpha", [&](auto& o) { o.SetAlpha(0.5f, true); }, "RCA", true},
        {"SetAlphaInSet", [&](auto& o) { o.SetAlphaInSet(0.5f, nullptr); }, "", false},
        {"SetMatrix", [&](auto& o) { o.SetMatrix(moved, true); }, "RTC", true},
        {"SetMatrix unrecorded", [&](auto& o) { o.SetMatrix(moved, false); }, "RTC", false},
        {"SetName", [&](auto& o) { o.SetName(L"jaw", true); }, "CR", true},
        {"the same name", [&](auto& o) { o.SetName(L"", true); }, "", false},
        {"AssignName", [&](auto& o) { o.AssignName(L"jaw"); }, "", false},
        {"ApplyTransform", [&](auto& o) { o.ApplyTransform(moved, nullptr); }, "CAR", true},
        {"SwapFirstTwoObjectPoints", [&](auto& o) { o.SwapFirstTwoObjectPoints(); }, "RAC", true},
    };
    for (const auto& setter : setters) {
        // Each row starts from default values and two points with different ids, so that a swap
        // can be seen. The history is empty again by then, because a row either records nothing or
        // is undone below with a single Undo.
        pObject->parameters = {};
        pObject->parameters.objectPoints = {{{1, 0, 0}, 1, 1}, {{2, 0, 0}, 2, 2}};
        listener.told.clear();
        setter.set(*pObject);
        EXPECT_EQ(listener.told, setter.told) << setter.name;
        ASSERT_EQ(HistoryStack::Instance()->CanUndo(), setter.undone) << setter.name;
        if (!setter.undone)
            continue;
        HistoryStack::Instance()->Undo();
        EXPECT_FALSE(HistoryStack::Instance()->CanUndo()) << setter.name;
        EXPECT_EQ(pObject->parameters.colour, Colour()) << setter.name;
        EXPECT_TRUE(pObject->parameters.matrix.IsIdentity()) << setter.name;
        EXPECT_EQ(pObject->parameters.name, L"") << setter.name;
        EXPECT_EQ(pObject->parameters.objectPoints[0].nObjectId, 1u) << setter.name;
    }

    pObject->SetColor(red);
    EXPECT_EQ(pObject->parameters.colour, Colour(1, 0, 0, 1)) << "alpha stays";
}

TEST_F(MeshObjectSetters, OnlyRedrawsPassDuringAnUpdate)
{
    pObject->BeginUpdate();
    pObject->SetMatrix({}, false);
    EXPECT_EQ(listener.told, "R");
    // What was suppressed isn't sent later: T and C of the first call are gone for good, and only
    // the second call adds RTC.
    pObject->EndUpdate();
    pObject->SetMatrix({}, false);
    EXPECT_EQ(listener.told, "RRTC");
}

TEST_F(MeshObjectSetters, RecordIntoAGivenSet)
{
    auto pSet = std::make_unique<History::HistorySet>();
    pObject->SetColorWithHistory(Colour(0, 0, 1, 1), pSet.get(), false);
    pObject->SetAlphaInSet(0.5f, pSet.get());
    EXPECT_EQ(pSet->GetCommands().size(), 2u);
    EXPECT_EQ(listener.told, "");
    // Nothing reaches the stack before this. After the move the stack owns the set, and one Undo
    // takes its two commands back together.
    HistoryStack::Instance()->AddSet(std::move(pSet));
    HistoryStack::Instance()->Undo();
    EXPECT_EQ(pObject->parameters.colour, Colour());
}

TEST_F(MeshObjectSetters, ApplyTransformTakesThePivotAlong)
{
    pObject->parameters.pivotPoints = {Math::Point(1, 0, 0), Math::Point(2, 0, 0), Math::Point(3, 0, 0)};
    pObject->parameters.pivotIndex = 2;
    pObject->parameters.matrix.Translate(0, 5, 0);
    Math::Matrix turn;
    turn.RotateZ(180);
    // The turn acts after the object's matrix, about the world's origin: (0, 5, 0) goes to (0, -5,
    // 0), where turning first would have left it in place. The pivot chosen by pivotIndex goes
    // along, from x = 3 to -3, while pivot 0 stays.
    pObject->ApplyTransform(turn, nullptr);
    EXPECT_TRUE(pObject->parameters.pivotPoints[2].IsNear({-3, 0, 0}, 1e-5));
    EXPECT_EQ(pObject->parameters.pivotPoints[0], Math::Point(1, 0, 0));
    EXPECT_TRUE((Math::Point() * pObject->parameters.matrix).IsNear({0, -5, 0}, 1e-5));
}

TEST_F(MeshObjectSetters, ANamedPositionBringsItsAxes)
{
    // Emptied so that axes computed by the call can be told from those already there.
    pObject->axisA = {};
    Math::Matrix m;
    m.Translate(1, 0, 0);
    const Math::Matrix moved = m;
    NamedMatrices::NamedMatricesOwner& positions = *pObject;
    // The first argument brings the new matrix and the second takes the old one. Both are m here,
    // so the new value has to be read before the old one is written.
    positions.SetMatrix(m, m);
    EXPECT_TRUE(m.IsIdentity());
    EXPECT_EQ(pObject->parameters.matrix, moved);
    EXPECT_EQ(pObject->axisA, Math::Vector(0, 0, -20));
    EXPECT_EQ(listener.told, "");
}

TEST_F(MeshObjectSetters, CountStagesThatMoveTheTooth)
{
    Math::Matrix a, b;
    b.Translate(1, 0, 0);
    EXPECT_EQ(pObject->CountStagePositions(), 0u);
    pObject->parameters.stageMatrices = {{0, a}, {1, a}, {2, b}};
    // The count follows changes of position: a, a, b makes 2, since the repeated a adds nothing,
    // and a, b, a makes 3, since coming back is a move too. The gap from stage 1 to 5 doesn't
    // count.
    EXPECT_EQ(pObject->CountStagePositions(), 2u);
    pObject->parameters.stageMatrices = {{0, a}, {1, b}, {5, a}};
    EXPECT_EQ(pObject->CountStagePositions(), 3u);
}

TEST_F(MeshObjectSetters, KeepTheFirstCollisionDepth)
{
    pObject->SetCollisionDepth(0x10000, 0.5f, 0);
    // The 0.7 is dropped in favour of the earlier 0.5, but the last argument is taken over, so the
    // pair becomes (0.5, 0.2).
    pObject->SetCollisionDepth(0x10000, 0.7f, 0.2f);
    EXPECT_EQ(pObject->collisionDepths.at(0x10000), std::make_pair(0.5f, 0.2f));
    pObject->RemoveCollisionDepth(0x10000);
    EXPECT_TRUE(pObject->collisionDepths.empty());
}

TEST_F(MeshObjectSetters, WriteTheChangeReport)
{
    QTemporaryDir folder;
    pObject->changeReport = "vertex;moved\n1;0.5\n";
    pObject->WriteChangeReport(folder.filePath("report.csv").toStdWString());
    EXPECT_EQ(Fixtures::ReadFile(folder.filePath("report.csv")), "vertex;moved\r\n1;0.5\r\n");
    EXPECT_EQ(pObject->changeReport, "");
    pObject->changeReport = "lost";
    // The folder doesn't exist, so nothing can be written; the report is emptied all the same.
    pObject->WriteChangeReport(folder.filePath("missing/report.csv").toStdWString());
    EXPECT_EQ(pObject->changeReport, "");
}

TEST_F(MeshObjectSetters, TheChecksumKnowsTheModelAndItsPlace)
{
    const std::string digest = GetDigest(*pObject);
    // A shift of 1e-4 leaves the digest alone and one of 1e-2 changes it, so positions enter it
    // more coarsely than they are stored. Swapping two corners keeps a face's vertices but not
    // their order, which counts.
    const struct {
        const char* what;
        std::function<void(GeometryObject&)> change;
        bool counts;
    } changes[] = {
        {"name", [](auto& o) { o.parameters.name = L"jaw"; }, false},
        {"colour", [](auto& o) { o.vecVertices[0].colour.r = 0; }, false},
        {"a ten thousandth", [](auto& o) { o.vecVertices[0].ptPosition.x += 1e-4f; }, false},
        {"a hundredth", [](auto& o) { o.vecVertices[0].ptPosition.x += 1e-2f; }, true},
        {"place", [](auto& o) { o.parameters.matrix.Translate(0, 0, 1); }, true},
        {"face", [](auto& o) { std::swap(o.vecFaces[0].nVertices[0], o.vecFaces[0].nVertices[1]); }, true},
        {"group", [](auto& o) { o.parameters.groupId = 7; }, true},
        {"visible", [](auto& o) { o.parameters.visible = false; }, true},
        {"motion", [](auto& o) { o.parameters.useMotionMatrix = true; }, true},
    };
    for (const auto& change : changes) {
        const auto pChanged = MakeObject(Fixtures::OpenCone());
        change.change(*pChanged);
        EXPECT_EQ(GetDigest(*pChanged) != digest, change.counts) << change.what;
    }
}

TEST_F(MeshObjectSetters, VisibilityFollowsTheJawSwitches)
{
    Geometry::Geometry document(nullptr);
    document.bMandibleShown = false;
    EXPECT_TRUE(pObject->IsVisible()) << "it is in no case";
    pObject->SetOwner(&document);
    // With the mandible switched off 0x10000 is hidden, yet comparison mode shows it again;
    // 0x20101 stays hidden in both modes.
    const struct {
        int code;
        bool comparison;
        bool visible;
    } cases[] = {{0, false, true},      {0x10000, false, false}, {0x20101, false, false},
                 {0x20001, true, true}, {0x20101, true, false},  {0x20200, true, false},
                 {0x10000, true, true}};
    for (const auto& c : cases) {
        pObject->typeCode = c.code;
        document.bComparisonMode = c.comparison;
        EXPECT_EQ(pObject->IsVisible(), c.visible) << c.code << c.comparison;
    }
    // The last row left a state in which the object is shown, so here the flag alone hides it.
    pObject->parameters.visible = false;
    EXPECT_FALSE(pObject->IsVisible());
}

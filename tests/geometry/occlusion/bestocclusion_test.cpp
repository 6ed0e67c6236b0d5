/*
 * Tests the search for the place where a lower surface fits best below an upper one, and the
 * counting and colouring of colliding triangles. The fixture puts an upper plate into a document;
 * each test adds its own surfaces, runs the search or the collision update and reads back places,
 * colours and counters. The undo stack is shared by the whole program, so the fixture empties it
 * at the end of each test.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/occlusion/bestocclusion.h"
#include "kiru/history/commands/geometrycommands.h"
#include "kiru/history/historystack.h"
#include "tests/support/fixtures/teeth.h"

#include <QThreadPool>
#include <gtest/gtest.h>

using namespace Kiru;
using namespace Kiru::Fixtures;
using Geometry::GeometryObject;

namespace
{

constexpr int Lower = 0x10000;

/// A square of 6 mm around (20, 0, z) whose outside looks down or up.
Surface Plate(float z, bool bUpper)
{
    // 25 by 25 points in steps of 0.25 mm reach from 17 to 23 and from -3 to 3. The score expected
    // below counts on these 625 points.
    constexpr int N = 25;
    Surface plate;
    for (int y = 0; y < N; ++y) {
        for (int x = 0; x < N; ++x) {
            plate.points.emplace_back(17 + 0.25f * x, -3 + 0.25f * y, z);
            const int v = y * N + x;
            if (x == 0 || y == 0)
                continue;
            // Each point off the first row and column closes one cell, so 24 x 24 cells give 1152
            // triangles, wound counter-clockwise as seen from above.
            plate.faces.push_back({v - N - 1, v - N, v});
            plate.faces.push_back({v - N - 1, v, v - 1});
        }
    }
    for (auto& face : plate.faces) {
        // Exchanging two corners reverses the winding and so turns the face to the other side.
        if (!bUpper)
            std::swap(face[0], face[1]);
    }
    return plate;
}

class BestOcclusionTest : public testing::Test
{
protected:
    BestOcclusionTest()
    {
        AddSurface(document, Plate(0.45f, true), 0);
        document.UnselectObject();
        search.nTargetId = Lower;
    }
    // Commands on the shared stack hold pointers to this document, so they must go before the
    // members are destroyed.
    ~BestOcclusionTest() override { history.Clear(); }

    Geometry::GeometryGroup* Group(std::initializer_list<GeometryObject*> members)
    {
        const auto pGroup = Utils::MakeRef<Geometry::GeometryGroup>(&document);
        pGroup->parameters.id = 5;
        document.vGroups.push_back(pGroup);
        // Membership is the id written into the object, so an object without it stays outside the
        // group.
        for (GeometryObject* pMember : members)
            pMember->parameters.groupId = 5;
        return pGroup;
    }

    static double GetLift(const GeometryObject* pObject)
    {
        Math::Matrix world;
        // Points are multiplied from the left as rows, so entries 12 to 14 hold the shift and 14
        // is its z part.
        return pObject->GetWorldMatrix(world).m[14];
    }

    History::HistoryStack& history = *History::HistoryStack::Instance();
    Geometry::Geometry document{nullptr};
    Geometry::OcclusionSearchParameters search;
};

TEST_F(BestOcclusionTest, TheNearestMoveThatDoesntPenetrateWinsOnAnyNumberOfThreads)
{
    const GeometryObject* pLower = AddSurface(document, Plate(0, false), Lower);
    // Moves along z in steps of 0.2: a lift of 0.4 leaves a gap of 0.05 below the plate at 0.45,
    // while 0.6 would go through it.
    search.translation = {true, {false, false, true}, 7, 0.2f};
    const int nThreads = QThreadPool::globalInstance()->maxThreadCount();
    // The pool is global; the last pass gives it back the size it had before the test.
    for (const int n : {1, 3, nThreads}) {
        QThreadPool::globalInstance()->setMaxThreadCount(n);
        const auto best = FindBestOcclusion(document, search);
        ASSERT_TRUE(best);
        EXPECT_NEAR(GetLift(pLower), 0.4, 1e-6);
        // 625 points with a gap of 0.05 each make 31.25.
        EXPECT_NEAR(best->fScore, 625 * 0.05, 0.01);
        // The colour of a contact, not what the search has left there.
        EXPECT_TRUE(document.bVertexColoursShown);
        EXPECT_LT(pLower->vecVertices[0].colour.g, 0.3);
        // Brings the plate back to 0 for the next pass, and shows that the whole search is one
        // step.
        history.Undo();
        EXPECT_EQ(GetLift(pLower), 0);
        EXPECT_FALSE(history.CanUndo());
    }
}

TEST_F(BestOcclusionTest, TurnsAreAboutTheMiddleOfTheTarget)
{
    Surface tilted = Plate(0.2f, false);
    // A slope of 0.3 is an angle of atan(0.3) = 16.7 degrees, so z runs from -0.7 to 1.1 and one
    // turn of 16.7 makes the plate flat.
    for (Math::Point& p : tilted.points)
        p.z += 0.3f * (p.x - 20);
    AddSurface(document, tilted, Lower);
    search.rotation = {true, {false, true, false}, 3, 16.7f};
    EXPECT_EQ(FindBestOcclusion(document, search)->rotation, Math::Vector(0, 16.7f, 0));
    const Math::BoundingBox box = document.GetGeometryObjectOfType(Lower)->CalculateWorldBoundBox();
    // The middle at (20, 0, 0.2) stays where it was. A turn about the origin would shift the plate
    // by more than 5 mm in z.
    EXPECT_NEAR(box.ptMin.z, 0.2, 0.01);
    EXPECT_NEAR(box.ptMax.z, 0.2, 0.01);
}

TEST_F(BestOcclusionTest, AGroupMovesOnceAndWithoutAGainNotAtAll)
{
    GeometryObject* pJaw = AddSurface(document, Plate(-5, false), Lower);
    GeometryObject* pCarried = AddSurface(document, Plate(0, false), Lower + 0x900);
    search.translation = {true, {true, false, true}, 2, 0.4f};
    // The jaw plate lies 5.45 mm below the upper one and a move is at most a few tenths, so
    // staying in place is the expected answer.
    EXPECT_EQ(FindBestOcclusion(document, search)->translation, Math::Vector());

    search.bTargetIsGroup = true;
    search.nTargetId = 5;
    history.Clear();
    // No group has the id 5 yet: the search gives no result and leaves no step to undo.
    EXPECT_FALSE(FindBestOcclusion(document, search));
    EXPECT_FALSE(history.CanUndo());
    Group({pJaw, pCarried});
    ASSERT_TRUE(FindBestOcclusion(document, search));
    EXPECT_NEAR(GetLift(pJaw), 0.2, 1e-6);
    // A member moved once for itself and once more along with the jaw would stand at 0.4.
    EXPECT_NEAR(GetLift(pCarried), 0.2, 1e-6);
}

using TeethCollisionsTest = BestOcclusionTest;

TEST_F(TeethCollisionsTest, WhileTheyAreShownTheyFollowUndo)
{
    AddSurface(document, Sphere({0, 0, 0}, 5, 500), 0x0B00);
    // Radius 5 each and 20 apart, the spheres are clear of each other; the shift by -12 leaves 8
    // between the centres, less than the 10 at which they touch.
    GeometryObject* pMoved = AddSurface(document, Sphere({20, 0, 0}, 5, 500), 0x0C00);
    document.bVertexColoursShown = true;
    document.nColourMode = Geometry::Geometry::CollisionColours;
    auto pSet = std::make_unique<History::HistorySet>();
    // At the undo this one still holds the document's notifications back when the parameters are done.
    pSet->Add(std::make_unique<History::Geometry::HistoryCommandGeometryObject>(
        pSet.get(), History::StateSwap, &document, pMoved));
    document.RecordParameters(pSet.get());
    history.AddSet(std::move(pSet));
    // Comes after the recording, so that the set holds the place from before the move.
    pMoved->parameters.matrix.Translate(-12, 0, 0);
    document.UpdateShownOcclusion();
    const uint32_t nTriangles = document.nCollisionTriangles;
    EXPECT_GT(nTriangles, 0u);
    // Nothing here asks for a new count after undo or redo; the document has to do it by itself.
    history.Undo();
    EXPECT_EQ(document.nCollisionTriangles, 0u);
    history.Redo();
    EXPECT_EQ(document.nCollisionTriangles, nTriangles);
}

TEST_F(TeethCollisionsTest, OnlyTheTrianglesThatAreHitTurnRed)
{
    GeometryObject* pFirst = AddSurface(document, Sphere({0, 0, 0}, 5, 2000), 0x0B00);
    GeometryObject* pSecond = AddSurface(document, Sphere({20, 0, 0}, 5, 2000), 0x0C00);
    pSecond->parameters.matrix.Translate(-12, 0, 0);
    GeometryObject& jaw = *document.GetGeometryObjectOfType(0);
    // A leftover colour on a surface that isn't hit must be wiped by the update.
    jaw.vecVertices[0].colour = {0, 0, 1, 0};
    document.UpdateCollisions();
    EXPECT_GT(document.nCollisionTriangles, 40u);
    EXPECT_EQ(jaw.vecVertices[0].colour.g, 1);
    int nRed = 0;
    for (const Geometry::Vertex& vertex : pFirst->vecVertices) {
        if (vertex.colour.g == 1)
            continue;
        ++nRed;
        // Two spheres of radius 5 with centres at x = 0 and 8 cut each other in a circle at x = 4.
        // The tolerance leaves room for the corners of the triangles that are hit.
        EXPECT_NEAR(vertex.ptPosition.x, 4, 0.7);
    }
    EXPECT_GT(nRed, 20);

    pSecond->parameters.visible = false;
    document.UpdateCollisions();
    EXPECT_EQ(document.nCollisionTriangles, 0u);
    // Shown again first, or the zero after grouping would prove nothing about groups.
    pSecond->parameters.visible = true;
    Group({pFirst, pSecond});
    document.UpdateCollisions();
    EXPECT_EQ(document.nCollisionTriangles, 0u);
}

} // namespace

/*
 * Checks how an object keeps its vertex and face arrays, what is derived from them and its
 * editable mesh in step. GeometryChanged derives normals and bounds from the arrays and drops what
 * is out of date, BuildMesh makes a mesh of them, and RebuildFromMesh writes an edited mesh back.
 * Code that changes the arrays has to call GeometryChanged afterwards, and hold meshLock if
 * another thread may be building the mesh. Merging of equal points and the search for holes are
 * checked as well.
 */
#include "kiru/geometry/object/geometryobject.h"
#include "kiru/mesh/mesh.h"
#include "kiru/surface/distinctpoints.h"
#include "tests/support/objects.h"

#include <gmock/gmock.h>

#include <atomic>
#include <limits>
#include <thread>

using namespace Kiru;
using testing::ElementsAre;

namespace
{

constexpr float NotANumber = std::numeric_limits<float>::quiet_NaN();

} // namespace

// Each point gets the number of the first distinct point within the tolerance on every axis, or
// the next free number. The cases put the tolerance between 1e-7, which still matches, and 2e-7,
// which doesn't.
TEST(DistinctPoints, AreNumberedAsTheyAppear)
{
    using Numbers = std::vector<uint32_t>;
    const struct {
        const char* what;
        std::vector<Math::Point> points;
        // In "the first of several counts", 0 is near both earlier points and takes number 0. The
        // last point is compared with the distinct points only: it is 2e-7 from number 0 and equal
        // to number 1. A NaN equals nothing, itself included, so each one gets a number of its
        // own.
        Numbers numbers;
    } cases[] = {
        {"none", {}, {}},
        {"corners of two triangles",
         {{1, 2, 3}, {4, 5, 6}, {7, 8, 9}, {4, 5, 6}, {1, 2, 3}, {0, 0, 50}},
         {0, 1, 2, 1, 0, 3}},
        {"both zeros", {{0.0f, 5, 0}, {-0.0f, 5, -0.0f}}, {0, 0}},
        {"within the tolerance", {{0, 0, 0}, {1e-8f, 1e-8f, -1e-8f}}, {0, 0}},
        {"on both sides of 1", {{1, 5, 5}, {std::nextafter(1.0f, 0.0f), 5, 5}}, {0, 0}},
        {"beyond it on one axis", {{0, 0, 40}, {1e-6f, 0, 40}}, {0, 1}},
        {"the first of several counts",
         {{1e-7f, 9, 9}, {-1e-7f, 9, 9}, {0, 9, 9}, {-1e-7f, 9, 9}},
         {0, 1, 0, 1}},
        {"no numbers", {{NotANumber, 0, 0}, {NotANumber, 0, 0}}, {0, 1}},
        {"far out", {{1e30f, 0, 0}, {-1e30f, 0, 0}, {1e30f, 0, 0}}, {0, 1, 0}},
    };
    for (const auto& c : cases)
        EXPECT_EQ(Geometry::NumberDistinctPoints(c.points), c.numbers) << c.what;
}

TEST(MeshObject, AHeapOfTrianglesBecomesAClosedSurface)
{
    const Fixtures::Surface sphere = Fixtures::Sphere({0.1f, 0, 0}, 1, 5000);
    const auto pObject = MakeObject(sphere);
    EXPECT_EQ(pObject->GetVertexCount(), sphere.points.size());
    EXPECT_TRUE(Fixtures::Examine(GetSurface(*pObject)).IsSolid());
    // The centre lies at x = 0.1 and the radius is 1, which gives -0.9 and 1.1; flat faces don't
    // quite reach the sphere, hence the tolerance.
    EXPECT_NEAR(pObject->boundBox.ptMin.x, -0.9f, 5e-3);
    EXPECT_NEAR(pObject->boundBox.ptMax.x, 1.1f, 5e-3);

    // The same in two steps, as importers with data of their own do it.
    auto pOther = Utils::MakeRef<Geometry::GeometryObject>(nullptr);
    pOther->CreateVertices(3 * pObject->GetFaceCount());
    pOther->CreateFaces(pObject->GetFaceCount());
    for (uint32_t f = 0; f < pObject->GetFaceCount(); ++f) {
        for (uint32_t i = 0; i < 3; ++i) {
            // Each face gets three vertices of its own, so none is shared until the merge.
            pOther->vecFaces[f].nVertices[i] = 3 * f + i;
            pOther->vecVertices[3 * f + i].ptPosition =
                pObject->vecVertices[pObject->vecFaces[f].nVertices[i]].ptPosition;
            pOther->vecVertices[3 * f + i].colour = Geometry::Colour(1, 0, 0, 1);
        }
    }
    EXPECT_TRUE(pOther->MergeDuplicateVertices());
    // The faces can be compared directly because both ways number the vertices by first
    // appearance.
    EXPECT_EQ(GetSurface(*pOther).faces, GetSurface(*pObject).faces);
    EXPECT_EQ(pOther->vecVertices.back().colour, Geometry::Colour(1, 0, 0, 1));
}

// Normals follow the right-hand rule: 0, 2, 1 on the top gives (0, 0, -2), so down into the box.
// Faces without area or with a NaN corner get no normal and leave those of their vertices alone.
TEST(MeshObject, NormalsLookIntoTheSolid)
{
    // The top of a box and a side that doesn't count, a face without area and one with a corner that isn't a
    // number.
    auto pObject = Utils::MakeRef<Geometry::GeometryObject>(nullptr);
    for (const Math::Point& p :
         {Math::Point(0, 0, 5), Math::Point(2, 0, 5), Math::Point(2, 1, 5), Math::Point(0, 1, 5),
          Math::Point(0, 0, 0), Math::Point(9, 9, 9), Math::Point(NotANumber, 0, 0)})
        pObject->vecVertices.emplace_back(p);
    const std::array<uint32_t, 3> faces[] = {{0, 2, 1}, {0, 3, 2}, {4, 0, 1}, {2, 5, 5}, {1, 2, 6}};
    for (const auto& face : faces) {
        pObject->vecFaces.emplace_back().nVertices = face;
        pObject->vecFaces.back().nFlags = Geometry::FaceInVertexNormals;
    }
    // Without the flag the side still gets its own normal, but vertices 0 and 1 point straight
    // down and vertex 4 has none.
    pObject->vecFaces[2].nFlags = 0;
    pObject->GeometryChanged();

    const Math::Vector down(0, 0, -1), none;
    const Math::Vector faceNormals[] = {down, down, {0, 1, 0}, none, none};
    for (size_t i = 0; i < std::size(faceNormals); ++i)
        EXPECT_EQ(pObject->vecFaces[i].vNormal, faceNormals[i]) << i;
    const Math::Vector vertexNormals[] = {down, down, down, down, none, none, none};
    for (size_t i = 0; i < std::size(vertexNormals); ++i)
        EXPECT_EQ(pObject->vecVertices[i].vNormal, vertexNormals[i]) << i;
    // The corner with NaN is left out of the bounds, whereas the one at 9, 9, 9 counts although
    // its face has no area.
    EXPECT_EQ(pObject->boundBox.ptMin, Math::Point(0, 0, 0));
    EXPECT_EQ(pObject->boundBox.ptMax, Math::Point(9, 9, 9));

    Math::Matrix moved;
    moved.Translate(0, 0, 10);
    EXPECT_EQ(pObject->CalculateTransformedBoundBox(moved).ptMax, Math::Point(9, 9, 19));

    // An object that becomes empty mustn't keep its old bounds.
    pObject->CreateVertices(0);
    pObject->CreateFaces(0);
    pObject->GeometryChanged();
    EXPECT_EQ(pObject->boundBox.ptMax, Math::Point());
}

// Each face carries its old number as region and texture coordinate. Removing face 0 moves old
// face 3 to 2 and old face 5 to 4, and the marks have to move along. The added face comes last,
// with no flags, region or coordinates.
TEST(MeshObject, AnAlgorithmsResultComesBackWithWhatIsKnownOfEachFace)
{
    const auto pObject = MakeObject(Fixtures::OpenCone());
    const uint32_t nFaces = pObject->GetFaceCount();
    pObject->CreateTextureCooridnates(nFaces);
    for (uint32_t f = 0; f < nFaces; ++f) {
        pObject->vecFaces[f].nRegion = static_cast<uint8_t>(f);
        pObject->vecFaces[f].nFlags |= Geometry::FaceInRegion;
        pObject->vecTexCoords[f].uv[0] = static_cast<float>(f);
    }
    pObject->vecFaces[3].nFlags |= Geometry::FaceSelected;
    pObject->vecFaces[5].nSmooth = 0;
    // A copy, since RebuildFromMesh renews the face array.
    const std::array<uint32_t, 3> corners = pObject->vecFaces[3].nVertices;

    pObject->BuildMesh();
    Mesh::Mesh* pMesh = pObject->GetMesh();
    const auto& removed = pMesh->GetFace(0).nVertices;
    const int apex = pMesh->AddVertex(0, 0, -4);
    ASSERT_GE(pMesh->AddFace(removed[0], removed[1], apex, true), 0);
    ASSERT_TRUE(pMesh->RemoveFace(0));
    pObject->RebuildFromMesh();

    ASSERT_EQ(pObject->GetFaceCount(), nFaces);
    ASSERT_EQ(pObject->vecTexCoords.size(), nFaces);
    const Geometry::Face& marked = pObject->vecFaces[2];
    EXPECT_EQ(marked.nVertices, corners);
    EXPECT_EQ(marked.nFlags, Geometry::FaceSelected | Geometry::FaceInRegion | Geometry::FaceInVertexNormals);
    EXPECT_EQ(marked.nRegion, 3);
    EXPECT_EQ(pObject->vecTexCoords[2].uv[0], 3.0f);
    EXPECT_FALSE(pObject->vecFaces[4].nSmooth);
    const Geometry::Face& added = pObject->vecFaces.back();
    EXPECT_EQ(added.nFlags, 0);
    EXPECT_EQ(added.nRegion, 0);
    EXPECT_EQ(pObject->vecTexCoords.back().uv[0], 0.0f);
    EXPECT_FLOAT_EQ(pObject->boundBox.ptMin.z, -4);

    // The mesh is still there for the next algorithm, and numbered as the arrays are.
    ASSERT_EQ(pMesh->GetFaceCount(), static_cast<int>(nFaces));
    // Face 2 is now old face 3, so old face 4 moves up into its place.
    EXPECT_TRUE(pMesh->RemoveFace(2));
    pObject->RebuildFromMesh();
    EXPECT_EQ(pObject->vecTexCoords[2].uv[0], 4.0f);
    EXPECT_EQ(pObject->vecTexCoords.size(), nFaces - 1);
}

TEST(MeshObject, AChangeOfTheArraysForgetsWhatWasMadeFromThem)
{
    const auto pObject = MakeObject(Fixtures::OpenCone());
    pObject->BuildMesh();
    pObject->holes = {{1, 2, 3, 1}};
    pObject->SetCurrentShownHole(0);
    pObject->openEdges.emplace_back(20u, 21u);
    // Cleared by hand, so that the change below has to set it again.
    pObject->renderDirty = false;

    pObject->vecFaces.resize(4);
    pObject->GeometryChanged();
    EXPECT_TRUE(pObject->holes.empty());
    EXPECT_EQ(pObject->currentShownHole, -1);
    EXPECT_TRUE(pObject->openEdges.empty());
    EXPECT_TRUE(pObject->renderDirty);
    // The removed faces must not return.
    pObject->RebuildFromMesh();
    EXPECT_EQ(pObject->GetFaceCount(), 4u);
    pObject->BuildMesh();
    EXPECT_EQ(pObject->GetMesh()->GetLiveFaceCount(), 4);
}

// The mesh is built while the face is still selected, so clearing has to reach the mesh too, or
// RebuildFromMesh would bring the selection back.
TEST(MeshObject, MarksThatWereClearedStayAway)
{
    const auto pObject = MakeObject(Fixtures::OpenCone());
    pObject->vecFaces[1].nFlags |= Geometry::FaceSelected;
    pObject->BuildMesh();
    EXPECT_EQ(pObject->ClearMarkedFaces(), pObject->GetFaceCount());
    pObject->RebuildFromMesh();
    EXPECT_EQ(pObject->vecFaces[1].nFlags, Geometry::FaceInVertexNormals);
}

// Whichever thread gets the lock first, the last mesh has to be that of the small scan: a large
// one built earlier is dropped by GeometryChanged, and a build that starts later already reads the
// new arrays. Several rounds give both orders a chance.
TEST(MeshObject, AnEditWaitsForTheThreadThatBuildsTheMesh)
{
    const auto pLarge = MakeObject(Fixtures::JawScan(20000, true));
    const auto pSmall = MakeObject(Fixtures::JawScan(5000, true));
    for (int round = 0; round < 10; ++round) {
        const auto pObject = Utils::MakeRef<Geometry::GeometryObject>(nullptr);
        pObject->vecVertices = pLarge->vecVertices;
        pObject->vecFaces = pLarge->vecFaces;
        std::atomic<bool> bStarted = false;
        // The thread holds its own reference to the object. It sets bStarted before it builds, so
        // that the edit can fall into the build.
        std::thread builder([&bStarted, pHeld = pObject] {
            bStarted = true;
            pHeld->BuildMesh();
        });
        while (!bStarted)
            std::this_thread::yield();
        {
            const std::lock_guard lock(pObject->meshLock);
            pObject->vecVertices = pSmall->vecVertices;
            pObject->vecFaces = pSmall->vecFaces;
            pObject->GeometryChanged();
        }
        pObject->BuildMesh();
        EXPECT_EQ(pObject->GetMesh()->GetLiveFaceCount(), static_cast<int>(pSmall->GetFaceCount()));
        builder.join();
    }
}

// Loops follow the winding of the faces, repeat their first vertex at the end and come sorted by
// their smallest vertex, whatever the order of the faces. FindHoles returns true if there are
// none.
TEST(MeshObject, FindsItsHoles)
{
    using Loops = std::list<std::list<uint32_t>>;
    const Math::Vector up(0, 0, 1), down(0, 0, -1);
    const struct {
        const char* what;
        // The normals are set by hand, as they decide whether two faces belong together: folded
        // back against each other, they each keep the common edge as border, while the two sides
        // of the pillow close each other.
        std::vector<std::pair<std::array<uint32_t, 3>, Math::Vector>> faces;
        Loops loops;
    } cases[] = {
        {"a triangle", {{{0, 1, 2}, up}}, {{0, 1, 2, 0}}},
        {"two with a common edge", {{{0, 1, 2}, up}, {{2, 1, 3}, up}}, {{0, 1, 3, 2, 0}}},
        {"folded back", {{{0, 1, 2}, up}, {{2, 1, 3}, down}}, {{0, 1, 2, 0}, {1, 3, 2, 1}}},
        {"a pillow", {{{0, 1, 2}, up}, {{0, 2, 1}, up}}, {}},
        {"two parts", {{{3, 4, 5}, up}, {{0, 1, 2}, up}}, {{0, 1, 2, 0}, {3, 4, 5, 3}}},
        {"a face without area", {{{0, 1, 1}, {}}}, {}},
    };
    for (const auto& c : cases) {
        auto pObject = Utils::MakeRef<Geometry::GeometryObject>(nullptr);
        pObject->CreateVertices(6);
        for (const auto& [corners, normal] : c.faces) {
            pObject->vecFaces.emplace_back().nVertices = corners;
            pObject->vecFaces.back().vNormal = normal;
        }
        Loops loops;
        EXPECT_EQ(pObject->FindHoles(loops), c.loops.empty()) << c.what;
        EXPECT_EQ(loops, c.loops) << c.what;
    }

    // Three faces at one edge: it belongs to the border of each.
    auto pFan = Utils::MakeRef<Geometry::GeometryObject>(nullptr);
    pFan->CreateVertices(5);
    for (const std::array<uint32_t, 3>& corners : {std::array{0u, 1u, 2u}, {0u, 1u, 3u}, {0u, 1u, 4u}})
        pFan->vecFaces.emplace_back().nVertices = corners;
    Loops loops;
    EXPECT_FALSE(pFan->FindHoles(loops));
    size_t nEdges = 0;
    for (const auto& loop : loops)
        nEdges += loop.size() - 1;
    EXPECT_EQ(nEdges, 9u);

    loops.clear();
    const auto pScan = MakeObject(Fixtures::JawScan(5000, true));
    EXPECT_FALSE(pScan->FindHoles(loops));
    ASSERT_EQ(loops.size(), 1u);
    EXPECT_EQ(loops.front().front(), loops.front().back());
    EXPECT_EQ(loops.front().size() - 1,
              static_cast<size_t>(Fixtures::Examine(GetSurface(*pScan)).nBorderEdges));
}

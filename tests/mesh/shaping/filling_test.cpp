/*
 * Checks the ways to close holes: FillAllHoles for a whole mesh, and the fills for a single ring
 * of vertices, which are FlatFill, FillLoopByEars and CapBorderLoop. The rings come from the
 * border edges of an open mesh or are written down by hand, and a filling face runs along the ring
 * against its direction, because the surface around the hole runs along with it. Most results are
 * judged by Examine, which tells whether the surface is closed and gives its area and volume.
 * FillLoopByEars and CapBorderLoop change the loop they are given, so tests that need the old ring
 * keep a copy.
 */
#include "kiru/mesh/borderloops.h"
#include "kiru/mesh/shaping/capborderloop.h"
#include "kiru/mesh/shaping/fillallholes.h"
#include "kiru/mesh/shaping/fillloopbyears.h"
#include "kiru/mesh/shaping/flatfill.h"
#include "kiru/mesh/shaping/loopnormal.h"
#include "kiru/mesh/shaping/splitfill.h"
#include "tests/support/fixtures/surfaces.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include <algorithm>
#include <cmath>
#include <numbers>
#include <numeric>

namespace Kiru::Mesh
{

using namespace Kiru::Fixtures;
using testing::ElementsAre;

namespace
{

void Pierce(Mesh& mesh, const Point& centre, float radius)
{
    // Removing a vertex takes its faces along but doesn't renumber the others, so the loop can
    // count straight through. Vertices that lose all their faces without lying inside the radius
    // are cleared afterwards.
    for (int v = 0; v < mesh.GetVertexCount(); ++v) {
        if (mesh.GetVertexPosition(v).Distance(centre) < radius)
            mesh.RemoveVertex(v);
    }
    mesh.RemoveUnusedVertices();
}

/// Points around a square at z = 0 with a corner at the origin, counter-clockwise seen from above.
std::vector<Point> Square(float side, int nSteps)
{
    // Needs at least one step. Each side writes its first corner and leaves the last one to the
    // next side, which makes 4 * nSteps points without a repeat.
    const float step = side / static_cast<float>(nSteps);
    std::vector<Point> points;
    Point p;
    for (const Vector& way :
         {Vector(step, 0, 0), Vector(0, step, 0), Vector(-step, 0, 0), Vector(0, -step, 0)}) {
        for (int i = 0; i < nSteps; ++i, p += way)
            points.push_back(p);
    }
    return points;
}

/// A surface that hangs on a square rim like a skirt, vertical or spread flat, closed by a fan or open at the
/// outside.
Mesh Skirt(float side, int nSteps, bool bFlat)
{
    Mesh mesh;
    const std::vector<Point> rim = Square(side, nSteps);
    const Point centre(side / 2, side / 2, 0);
    // Spread flat, the outer point is twice as far from the centre as the rim point: for a side of
    // 10, the corner (0, 0) leads to (-5, -5).
    const auto getOuter = [&](const Point& p) { return bFlat ? p + (p - centre) : p - Vector(0, 0, side); };
    for (size_t i = 0; i < rim.size(); ++i) {
        const Point& next = rim[(i + 1) % rim.size()];
        // Neighbouring quads are joined through the lookup by position: adding a rim point again
        // returns the index it already has. The quad runs from a to b, along the direction of the
        // rim.
        const int a = mesh.AddVertex(rim[i]), b = mesh.AddVertex(next);
        const int c = mesh.AddVertex(getOuter(next)), d = mesh.AddVertex(getOuter(rim[i]));
        mesh.AddQuad(a, b, c, d, true);
        if (!bFlat)
            mesh.AddFace(mesh.AddVertex(centre - Vector(0, 0, side)), d, c, true);
    }
    return mesh;
}

// Also serves to look up vertices: points that the mesh already has come back with their old
// indices, in the order of the list.
std::vector<int> AddAll(Mesh& mesh, const std::vector<Point>& points)
{
    std::vector<int> vertices;
    for (const Point& p : points)
        vertices.push_back(mesh.AddVertex(p));
    return vertices;
}

std::array<int, 3> Corners(const Mesh& mesh, int face)
{
    return mesh.GetFace(face).nVertices;
}

} // namespace

TEST(CalculateLoopNormal, LooksToWhereTheRingRunsClockwise)
{
    Mesh mesh;
    std::vector<int> ring = AddAll(mesh, {{0, 0, 0}, {1, 0, 0}, {1, 1, 0}, {0, 1, 0}});
    EXPECT_EQ(CalculateLoopNormal(mesh, ring), Vector(0, 0, -1));
    std::reverse(ring.begin(), ring.end());
    EXPECT_EQ(CalculateLoopNormal(mesh, ring), Vector(0, 0, 1));

    // A ragged border: its first corners stand upright.
    std::vector<Point> ragged;
    // Neighbours are about 1.4 apart along the circle but 2 in height, so a normal taken from a
    // single corner would point sideways. The ring as a whole runs counter-clockwise and must give
    // a normal that looks down.
    for (int i = 0; i < 40; ++i) {
        const float angle = static_cast<float>(i) * std::numbers::pi_v<float> / 20;
        ragged.emplace_back(9 * std::cos(angle), 9 * std::sin(angle), i % 2 ? 1.0f : -1.0f);
    }
    EXPECT_LT(CalculateLoopNormal(mesh, AddAll(mesh, ragged)).z, -0.99);

    // Corners on one line span no area and give the zero vector instead of a direction.
    EXPECT_EQ(CalculateLoopNormal(mesh, AddAll(mesh, {{0, 0, 0}, {1, 1, 1}, {3, 3, 3}})), Vector(0, 0, 0));
}

TEST(FillAllHoles, ClosesTheBorderOfAScan)
{
    for (const bool bUpper : {false, true}) {
        Mesh mesh = ToMesh(JawScan(20000, bUpper));
        EXPECT_TRUE(FillAllHoles(mesh));
        const SurfaceFacts facts = Examine(mesh);
        EXPECT_TRUE(facts.IsSolid()) << facts;
    }
    for (const char* name : {"lower", "upper", "lower_small", "upper_small"}) {
        // A sample that isn't found is passed over; the generated jaws above are tested in any
        // case.
        const std::wstring path = FindSample("jaws/p26_jaw_" + std::string(name) + ".stl");
        if (path.empty())
            continue;
        Mesh mesh = ToMesh(ReadStl(path));
        EXPECT_TRUE(FillAllHoles(mesh)) << name;
        const SurfaceFacts facts = Examine(mesh);
        EXPECT_TRUE(facts.IsSolid()) << name << ": " << facts;
    }
    SKIP_WITHOUT_SAMPLES();
}

TEST(FillAllHoles, FollowsTheSurface)
{
    const Mesh whole = ToMesh(Sphere({5, 5, 5}, 20, 20000));
    const double volume = Examine(whole).fVolume;
    for (const float radius : {0.5f, 2.0f, 6.0f, 10.0f}) {
        Mesh mesh = whole;
        Pierce(mesh, {5, 5, 25}, radius);
        Pierce(mesh, {25, 5, 5}, radius);
        EXPECT_TRUE(FillAllHoles(mesh));
        const SurfaceFacts facts = Examine(mesh);
        EXPECT_TRUE(facts.IsSolid()) << facts;
        // Two caps of the sphere are gone; a hole is up to an edge wider than its radius.
        const auto getCaps = [](float r) {
            // Height of a cap whose rim is r away from the pole in a straight line, on a sphere of
            // radius 20: r * r / (2 * 20).
            const double height = r * r / 40;
            return 2 * std::numbers::pi * height * height * (20 - height / 3);
        };
        // The bounds add the caps to the volume, which fits a volume that counts as negative, as
        // in the test of the cone below. For a radius of 6 the loss must lie between about 100 and
        // 155: enough for flat lids, too little for a dent.
        EXPECT_GT(facts.fVolume, volume + getCaps(radius)) << radius;
        EXPECT_LT(facts.fVolume, volume + getCaps(radius + 0.7f)) << radius;
    }
}

TEST(FillAllHoles, PutsNewPointsIntoALargeFlatHole)
{
    Mesh mesh = Skirt(20, 10, false);
    // New vertices and faces are appended, so everything from these counts on belongs to the
    // filling.
    const int vertices = mesh.GetVertexCount(), faces = mesh.GetFaceCount();
    EXPECT_TRUE(FillAllHoles(mesh));
    EXPECT_TRUE(Examine(mesh).IsClosed());
    // The skirt with its lid is a cube of side 20, so a lid that bulges or sags would change the
    // 8000.
    EXPECT_NEAR(std::abs(Examine(mesh).fVolume), 8000, 0.1);
    EXPECT_GT(mesh.GetVertexCount(), vertices);
    // 5 mm off the first edge of the ring and 80 % along it.
    const Point first = mesh.GetVertexPosition(vertices);
    const float distances[] = {first.x, first.y, 20 - first.x, 20 - first.y};
    EXPECT_NEAR(*std::min_element(std::begin(distances), std::end(distances)), 5, 1e-4)
        << first.x << " " << first.y;
    for (int v = vertices; v < mesh.GetVertexCount(); ++v)
        EXPECT_NEAR(mesh.GetVertexPosition(v).z, 0, 1e-4);
    for (int f = faces; f < mesh.GetFaceCount(); ++f)
        EXPECT_EQ(mesh.GetFace(f).bSurface, 1);

    // A hole of side 1 is closed with the vertices it has.
    Mesh small = Skirt(1, 1, false);
    const int before = small.GetVertexCount();
    EXPECT_TRUE(FillAllHoles(small));
    EXPECT_EQ(small.GetVertexCount(), before);
    EXPECT_TRUE(Examine(small).IsClosed());
}

TEST(FillAllHoles, KeepsHolesApartThatTouchAtAVertex)
{
    Mesh mesh = ToMesh(Sphere({0, 0, 0}, 10, 2000));
    // Two faces at a vertex with others between them on both sides.
    const FaceSet faces = mesh.GetVertex(mesh.FindNearestVertex(10, 0, 0)).setFaces;
    const int first = *faces.begin();
    const std::vector<int> beside = mesh.GetFaceNeighbours(first);
    // Needs at least four faces around the vertex: the first one, its two neighbours there and one
    // more. Otherwise nothing is found and the iterator must not be read.
    const int second = *std::find_if(faces.begin(), faces.end(), [&](int f) {
        return f != first && std::find(beside.begin(), beside.end(), f) == beside.end();
    });
    mesh.RemoveFace(first);
    mesh.RemoveFace(second);
    // Confirms that the two holes meet in one vertex, from which four border edges start or end.
    // Without that the test would prove nothing.
    ASSERT_EQ(Examine(mesh).nPinchedVertices, 1);

    EXPECT_TRUE(FillAllHoles(mesh));
    EXPECT_TRUE(Examine(mesh).IsSolid()) << Examine(mesh);
}

// The ring around a loose strip has corners that are neighbours in the strip already.
TEST(FillAllHoles, DoesNotPutASecondPairOfFacesAtAnEdge)
{
    Mesh mesh;
    const std::vector<int> v =
        AddAll(mesh, {{0, 0, 0}, {1, 0, 0}, {0, 1, 0.1f}, {1, 1, 0}, {0, 2, 0}, {1, 2, 0.1f}, {0, 3, 0}});
    // Odd faces swap two corners so that all run the same way round. The ring visits 0, 1, 3, 5,
    // 6, 4, 2. Cutting off corner 0 would join 1 and 2, an edge that already has two faces inside
    // the strip.
    for (int i = 0; i + 2 < 7; ++i)
        mesh.AddFace(v[i], v[i + 1 + i % 2], v[i + 2 - i % 2], true);
    EXPECT_TRUE(FillAllHoles(mesh));
    EXPECT_TRUE(Examine(mesh).IsClosed()) << Examine(mesh);
}

TEST(FillAllHoles, LeavesAClosedMeshAlone)
{
    Mesh mesh = ToMesh(Box({0, 0, 0}, {1, 1, 1}));
    // Having nothing to close counts as success.
    EXPECT_TRUE(FillAllHoles(mesh));
    EXPECT_EQ(mesh.GetFaceCount(), 12);
}

// Other programs leave them where a vertex lies on a neighbour's edge.
TEST(FillAllHoles, ClosesSlits)
{
    for (const int nVertices : {1, 5}) {
        Mesh mesh = ToMesh(Box({0, 0, 0}, {10, 10, 10}));
        const auto [a, b, c] = Corners(mesh, 0);
        const Point begin = mesh.GetVertexPosition(a);
        const Vector side = mesh.GetVertexPosition(b) - begin;
        mesh.RemoveFace(0);
        int previous = a;
        for (int i = 1; i <= nVertices; ++i) {
            // The new vertices lie on the edge from a to b, which the face on its other side still
            // has in one piece. The ring has nVertices + 1 short edges and the long one, 7 for
            // five vertices.
            const int next = mesh.AddVertex(begin + side * (static_cast<float>(i) / (nVertices + 1)));
            mesh.AddFace(previous, next, c, true);
            previous = next;
        }
        mesh.AddFace(previous, b, c, true);
        ASSERT_EQ(mesh.GetBorderEdges().size(), nVertices + 2u);

        EXPECT_TRUE(FillAllHoles(mesh));
        const SurfaceFacts facts = Examine(mesh);
        EXPECT_TRUE(facts.IsSolid()) << facts;
        // All corners of the slit lie on one line, so the filling must not add to the six sides of
        // 100.
        EXPECT_NEAR(facts.fArea, 600, 0.01);
    }
}

TEST(FlatFill, CutsCornersAndSplitsWideOnes)
{
    Mesh mesh;
    const std::vector<int> small = AddAll(mesh, {{0, 0, 0}, {9, 0, 0}, {9, 9, 0}, {0, 9, 0}});
    EXPECT_TRUE(FlatFill(mesh, small, {0, 0, 1}));
    EXPECT_EQ(mesh.GetFaceCount(), 2);
    EXPECT_EQ(mesh.GetVertexCount(), 4);

    EXPECT_TRUE(FlatFill(mesh, {small[0], small[1], small[2]}, {0, 0, 1}));
    // A ring of three becomes a single face with the corners in reverse order.
    EXPECT_THAT(Corners(mesh, 2), ElementsAre(small[2], small[1], small[0]));
    EXPECT_FALSE(FlatFill(mesh, {small[0], small[1]}, {0, 0, 1}));

    // An L of 40 mm: corners that turn inwards, and openings that are too wide.
    Mesh large;
    // The corner at (10, 10) turns inwards and can't be cut off. The area is 40 * 10 + 10 * 30 =
    // 700, and overlapping faces would make it larger.
    const std::vector<int> ring =
        AddAll(large, {{0, 0, 0}, {40, 0, 0}, {40, 10, 0}, {10, 10, 0}, {10, 40, 0}, {0, 40, 0}});
    EXPECT_TRUE(FlatFill(large, ring, {0, 0, 1}));
    EXPECT_GT(large.GetVertexCount(), 6);
    const SurfaceFacts facts = Examine(large);
    EXPECT_TRUE(facts.IsManifold()) << facts;
    EXPECT_NEAR(facts.fArea, 700, 0.1);
    for (int f = 0; f < large.GetFaceCount(); ++f) {
        large.CalculateFaceNormal(f);
        // The ring runs counter-clockwise seen from above, so faces that run against it look down.
        EXPECT_LT(large.GetFace(f).vNormal.z, -0.99);
        EXPECT_EQ(large.GetFace(f).bSelected, 0);
    }
}

TEST(FlatFill, ClosesWhatHasNoEarsAndMarksIt)
{
    Mesh mesh;
    // This ring runs clockwise for the same normal, so all four corners seem to turn inwards and
    // none can be cut. The hole is closed all the same, and the mark in bSelected sets such faces
    // apart from the regular ones above.
    const std::vector<int> ring = AddAll(mesh, {{0, 0, 0}, {0, 40, 0}, {40, 40, 0}, {40, 0, 0}});
    EXPECT_TRUE(FlatFill(mesh, ring, {0, 0, 1}));
    EXPECT_EQ(mesh.GetBorderEdges().size(), 4u);
    EXPECT_EQ(mesh.GetFace(0).bSelected, 1);
}

TEST(FillLoopByEars, ClosesAFlatHole)
{
    Mesh mesh = Skirt(10, 1, true);
    mesh.CalculateNormals();
    const int faces = mesh.GetFaceCount(), vertices = mesh.GetVertexCount();
    const std::vector<int> ring = AddAll(mesh, {{0, 0, 0}, {10, 0, 0}, {10, 10, 0}, {0, 10, 0}});
    std::vector<int> loop = ring;
    EXPECT_TRUE(FillLoopByEars(mesh, loop, 8));
    // Each face cuts one corner out of the loop, and the two that are left are joined by an edge
    // already.
    EXPECT_EQ(loop.size(), 2u);
    EXPECT_EQ(mesh.GetVertexCount(), vertices);
    ASSERT_EQ(mesh.GetFaceCount(), faces + 2);
    // The corners are the previous one, the next one and the one cut off. First corner 1 goes,
    // between 0 and 2, then corner 3, between 2 and 0.
    EXPECT_THAT(Corners(mesh, faces), ElementsAre(ring[0], ring[2], ring[1]));
    EXPECT_THAT(Corners(mesh, faces + 1), ElementsAre(ring[2], ring[0], ring[3]));
    EXPECT_EQ(mesh.GetFace(faces).bSurface, 0);

    // Short edges all around: the wide corners get new vertices.
    Mesh fine = Skirt(10, 10, true);
    fine.CalculateNormals();
    const int before = fine.GetVertexCount();
    loop = AddAll(fine, Square(10, 10));
    EXPECT_TRUE(FillLoopByEars(fine, loop, 4));
    EXPECT_EQ(loop.size(), 2u);
    EXPECT_GT(fine.GetVertexCount(), before);
    // What remains open is the outer rim of the skirt; a gap in the filling would add to the 40.
    EXPECT_EQ(fine.GetBorderEdges().size(), 40u);
    EXPECT_TRUE(Examine(fine).IsManifold()) << Examine(fine);
}

TEST(FillLoopByEars, PassesOverCornersWithoutFaces)
{
    Mesh mesh;
    std::vector<int> loop = AddAll(mesh, {{0, 0, 0}, {1, 0, 0}, {1, 1, 0}, {0, 1, 0}});
    // True doesn't mean that the hole is closed: with no faces at the corners nothing is cut and
    // the loop keeps its four vertices. Callers have to look at what is left of the loop.
    EXPECT_TRUE(FillLoopByEars(mesh, loop, 8));
    EXPECT_EQ(loop.size(), 4u);
    EXPECT_EQ(mesh.GetFaceCount(), 0);
}

TEST(CapBorderLoop, ClosesACone)
{
    Mesh mesh = ToMesh(OpenCone());
    const int faces = mesh.GetFaceCount();
    BorderLoop loop = GetLongestLoop(GetBorderLoops(mesh.GetBorderEdges()));
    ASSERT_EQ(loop.size(), 24u);
    const int vertices = mesh.GetVertexCount();
    CapBorderLoop(mesh, loop, {0, 0, -3});
    // Rings of 12, 6, 3, 2 and 1 edges; the odd edge of the third gets two faces. The last ring has one
    // vertex.
    EXPECT_TRUE(Examine(mesh).IsClosed()) << Examine(mesh);
    // The cone alone has a volume of 261.8, negative here. A flat lid on its 24 corners would stay
    // just short of that, so the excess shows that the cap bulges outwards to the given point.
    EXPECT_LT(Examine(mesh).fVolume, -std::numbers::pi * 25 * 10 / 3);
    EXPECT_EQ(mesh.GetFace(faces).bSurface, 0);
    // The first ring keeps its height and goes a tenth of the way.
    const Point first = mesh.GetVertexPosition(vertices + 1);
    EXPECT_NEAR(first.z, 0, 1e-5);
    EXPECT_NEAR(std::hypot(first.x, first.y), 4.5, 1e-4);
}

TEST(CapBorderLoop, HalvesTheRingFiveTimes)
{
    Mesh mesh = Skirt(20, 32, false);
    const int faces = mesh.GetFaceCount();
    BorderLoop loop = GetLongestLoop(GetBorderLoops(mesh.GetBorderEdges()));
    CapBorderLoop(mesh, loop, {10, 10, 2});
    EXPECT_EQ(loop.size(), 4u);
    // The 128 edges of the rim are halved to 64, 32, 16, 8 and 4. Two edges of a ring and the one
    // that replaces them take three faces, and the last ring gets four around one vertex, 376 in
    // all.
    EXPECT_EQ(mesh.GetFaceCount() - faces, 3 * (64 + 32 + 16 + 8 + 4) + 4);
    EXPECT_TRUE(Examine(mesh).IsClosed());
}

// A copy of a border vertex falls on a vertex that another algorithm has marked.
TEST(CapBorderLoop, TakesNoMarksOfOthers)
{
    Mesh mesh = Skirt(20, 16, false);
    for (int v = 0; v < mesh.GetVertexCount(); ++v)
        mesh.GetVertex(v).nMark = 1000000;
    BorderLoop loop = GetLongestLoop(GetBorderLoops(mesh.GetBorderEdges()));
    const Point begin = mesh.GetVertexPosition(loop[0].nFrom);
    // The first ring goes a tenth of the way to the centre at the same height, so the copy of this
    // border vertex gets the index of the vertex placed here, together with its old mark.
    const int inTheWay = mesh.AddVertex(begin + Vector(0.1f * (10 - begin.x), 0.1f * (10 - begin.y), 0));
    mesh.GetVertex(inTheWay).nMark = 1000000;
    CapBorderLoop(mesh, loop, {10, 10, 2});
    // Having faces proves that the cap really used this vertex. A mark read as one of its own
    // would lead to wrong vertices and leave the mesh open.
    EXPECT_FALSE(mesh.GetVertex(inTheWay).setFaces.empty());
    EXPECT_TRUE(Examine(mesh).IsClosed());
}

} // namespace Kiru::Mesh

/*
 * Checks how an object is picked at a place on the screen, and how its marked points are found
 * there. Pick takes a depth, accepts only what is nearer, and lowers the depth on a hit, so
 * several objects can be asked in turn with one variable. The expected values come from small flat
 * sheets at known depths and, for a whole scan, from testing its faces one by one. The sheets are
 * given in pick space, so the identity serves as the view.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/surface/facesearch.h"
#include "tests/support/objects.h"

#include <gmock/gmock.h>

#include <cmath>
#include <limits>
#include <random>

using namespace Kiru;
using namespace Kiru::Geometry;
using Math::GeometryObjectPoint;
using Math::Matrix;
using Math::Point;

namespace
{

// The depth to start from, behind everything in these tests. If it is still there after a pick,
// nothing was hit.
constexpr float Far = 1e5f;
constexpr float NotANumber = std::numeric_limits<float>::quiet_NaN();

/// A sheet for each depth, 2 mm wide around the z axis, in pick space when the view matrix is the identity.
Fixtures::Surface Sheets(std::initializer_list<float> depths)
{
    Fixtures::Surface surface;
    for (float z : depths) {
        // Each sheet adds four points and two faces, so the sheet at position k has the faces 2k
        // and 2k + 1. They share the diagonal from (-1, -1) to (1, 1).
        const int n = static_cast<int>(surface.points.size());
        surface.points.insert(surface.points.end(), {{-1, -1, z}, {1, -1, z}, {1, 1, z}, {-1, 1, z}});
        surface.faces.push_back({n, n + 1, n + 2});
        surface.faces.push_back({n, n + 2, n + 3});
    }
    return surface;
}

GeometryObjectRef MakeRawObject(const Fixtures::Surface& surface)
{
    auto pObject = Utils::MakeRef<GeometryObject>(nullptr);
    for (const Point& p : surface.points)
        pObject->vecVertices.emplace_back(p);
    for (const auto& [a, b, c] : surface.faces)
        pObject->vecFaces.emplace_back().nVertices = {uint32_t(a), uint32_t(b), uint32_t(c)};
    // The arrays were filled directly, so the object has to be told before it is picked.
    pObject->GeometryChanged();
    return pObject;
}

Matrix Perspective()
{
    // Eye z grows away from the viewer; a smaller depth is nearer.
    Matrix m;
    // The third row copies z into w, so after the division the depth is 1.02 - 20.2 / z: about
    // 0.796 at z = 90 and 0.836 at z = 110.
    m.m = {1.5, 0, 0, 0, 0, 1.5, 0, 0, 0, 0, 1.02, 1, 0, 0, -20.2, 0};
    m.Translate(0, 0, 90);
    return m;
}

} // namespace

TEST(Pick, FindsWhatALookAtEveryFaceFinds)
{
    const auto pObject = MakeObject(Fixtures::JawScan(4000, true));
    const std::span<const Face> faces = pObject->vecFaces;
    std::vector<Mesh::BoxHierarchy> hierarchies;
    // One hierarchy for each face lets PickFace judge that face alone. Its span has a single
    // entry, so the loop below supplies the real face number.
    for (size_t f = 0; f < faces.size(); ++f)
        hierarchies.push_back(MakeFaceHierarchy(pObject->vecVertices, faces.subspan(f, 1)));
    Matrix side;
    side.Scale(0.025f, 0.025f, 0.01f);
    side.RotateX(80);
    side.RotateZ(30);
    side.Translate(0, -20, 5);
    Matrix perspective = Perspective();
    perspective.RotateX(160);
    std::mt19937 random(5);
    std::uniform_real_distribution<float> place(-0.6f, 0.6f);
    int nHits = 0;
    for (const Matrix& view : {side, perspective}) {
        for (int i = 0; i < 200; ++i) {
            const float x = place(random), y = place(random);
            // Carried from face to face, so a later face wins only if it is nearer. At equal depth
            // the first one stays, as Pick must have it too.
            float fBest = Far;
            uint32_t nBest = 0;
            for (uint32_t f = 0; f < faces.size(); ++f) {
                PickHit hit;
                if (PickFace(hierarchies[f], pObject->vecVertices, faces.subspan(f, 1), x, y, view, fBest,
                             hit, {}))
                    nBest = f;
            }
            float fDepth = Far;
            // The face index starts at 0 like nBest, so the comparison below also holds when both
            // find nothing.
            GeometryObjectPoint found{{}, 0, 0};
            ASSERT_EQ(pObject->Pick(x, y, &fDepth, view, &found), fBest < Far);
            EXPECT_EQ(fDepth, fBest);
            EXPECT_EQ(found.nFaceIndex, nBest);
            if (fBest == Far)
                continue;
            ++nHits;
            // The hit is given in the object's coordinates. Sent through the view again, it must
            // come out at the place asked for and at the reported depth.
            const Point seen = found.ptPosition * view;
            EXPECT_NEAR(seen.x, x, 1e-5f);
            EXPECT_NEAR(seen.y, y, 1e-5f);
            EXPECT_NEAR(seen.z, fDepth, 1e-5f);
        }
    }
    // Without this the test could pass on misses alone. More than 50 of the 400 picks have to hit.
    EXPECT_GT(nHits, 50);
}

TEST(Pick, OfEquallyNearFacesTheFirstIsHit)
{
    // On the diagonal, on a corner, and with the same sheet twice.
    for (const auto& surface : {Sheets({5, 3}), Sheets({5, 3, 3})}) {
        const auto pObject = MakeRawObject(surface);
        for (const Point& p : {Point(0, 0, 0), Point(0.5f, 0.5f, 0), Point(-1, -1, 0), Point(1, 1, 0)}) {
            float fDepth = Far;
            GeometryObjectPoint found;
            ASSERT_TRUE(pObject->Pick(p.x, p.y, &fDepth, Matrix(), &found));
            // The sheet at depth 5 has the faces 0 and 1, the nearest one 2 and 3, and its
            // repetition 4 and 5. All four places touch both triangles of a sheet, so 2 is the
            // first of the nearest.
            EXPECT_EQ(found.nFaceIndex, 2u);
            EXPECT_EQ(fDepth, 3);
        }
    }
}

TEST(Pick, PassesByWhatIsntThere)
{
    Fixtures::Surface odd = Sheets({4});
    // Without area, seen from its edge, and broken.
    odd.points.insert(odd.points.end(), {{-1, 0, 1}, {1, 0, 1}, {0, 0, 1}, {0, 0, 2}, {NotANumber, 0, 0}});
    // The sheet has the points 0 to 3, so the added ones are 4 to 8. The faces are three points in
    // a row, a point used twice, a triangle standing on edge, and two with the point that is not a
    // number. They lie before the sheet, so accepting one with a place would give a depth below 4.
    odd.faces.insert(odd.faces.end(), {{4, 5, 6}, {4, 4, 5}, {4, 5, 7}, {4, 5, 8}, {8, 8, 8}});
    const auto pObject = MakeRawObject(odd);
    float fDepth = Far;
    GeometryObjectPoint found;
    EXPECT_TRUE(pObject->Pick(0, 0, &fDepth, Matrix(), &found));
    EXPECT_EQ(fDepth, 4);
    EXPECT_FALSE(pObject->Pick(0, 0, &fDepth, Matrix(), &found)) << "as near as the last hit isn't nearer";

    fDepth = Far;
    // Marks the result, so the checks at the end can tell that a pick without a hit leaves depth
    // and point untouched.
    found = {{7, 7, 7}, 7, 7};
    EXPECT_FALSE(pObject->Pick(1.01f, 0, &fDepth, Matrix(), &found));
    Matrix flat;
    // Scaling z by 0 leaves a matrix that can't be inverted, which has to count as a miss.
    flat.Scale(1, 1, 0);
    EXPECT_FALSE(pObject->Pick(0, 0, &fDepth, flat, &found));
    pObject->parameters.visible = false;
    EXPECT_FALSE(pObject->Pick(0, 0, &fDepth, Matrix(), &found));
    EXPECT_EQ(fDepth, Far);
    EXPECT_EQ(found.nFaceIndex, 7u);
    EXPECT_FALSE(MakeRawObject({})->Pick(0, 0, &fDepth, Matrix(), &found));
}

TEST(Pick, TheNearestAcceptedHitOfSeveralObjectsWins)
{
    const auto pNear = MakeRawObject(Sheets({1, 6})), pFar = MakeRawObject(Sheets({5}));
    pNear->typeCode = 0;
    pFar->typeCode = 0x10000;
    // Brings the sheet from 5 to 3, between the two sheets of pNear.
    pFar->parameters.matrix.Translate(0, 0, -2);
    const auto pick = [&](const PickFilter& accept) {
        float fDepth = Far;
        GeometryObjectPoint found{{}, 99, 0};
        // The farther object is asked first, so the nearer one has to replace a hit that is
        // already there.
        for (const auto& pObject : {pFar, pNear})
            pObject->Pick(0.25f, 0, &fDepth, Matrix(), &found, accept);
        return found;
    };
    EXPECT_EQ(pick({}).nObjectId, 0u);
    // The filter turns down pNear's sheet at 1. Its other sheet at 6 lies behind the 3 of pFar,
    // which therefore wins.
    const GeometryObjectPoint behind = pick([](const Point& p) { return p.z > 2; });
    EXPECT_EQ(behind.nObjectId, 0x10000u);
    EXPECT_EQ(behind.ptPosition, Point(0.25f, 0, 5)) << "in the object's own coordinates";
    EXPECT_EQ(pick([](const Point&) { return false; }).nObjectId, 99u);
}

TEST(Pick, FollowsTheMesh)
{
    const auto pObject = MakeRawObject(Sheets({5}));
    const auto getDepth = [&] {
        float fDepth = Far;
        GeometryObjectPoint found;
        pObject->Pick(0, 0, &fDepth, Matrix(), &found);
        return fDepth;
    };
    EXPECT_EQ(getDepth(), 5);
    for (Vertex& vertex : pObject->vecVertices)
        vertex.ptPosition.z = 2;
    // The vertices were written directly after a first pick, so whatever that pick prepared has to
    // be renewed.
    pObject->GeometryChanged();
    EXPECT_EQ(getDepth(), 2);
    pObject->BuildMesh();
    // The faces are removed from the mesh, and RebuildFromMesh carries that over to what Pick
    // reads.
    pObject->GetMesh()->RemoveFaces(pObject->GetMesh()->GetValidFaces());
    pObject->RebuildFromMesh();
    EXPECT_EQ(getDepth(), Far);
}

TEST(Pick, PointsOnTheScreenAreFoundWithinTheirTolerance)
{
    const auto pObject = MakeRawObject(Sheets({0}));
    pObject->parameters.matrix.Translate(10, 0, 0);
    Matrix view;
    // Cancels the shift of the object, so the points appear at their own x and y.
    view.Translate(-10, 0, 0);
    const std::vector<GeometryObjectPoint> points{{{0.5f, 0, 3}, 0, 0}, {{0, 0, -3}, 0, 0}};
    pObject->parameters.contourPoints = pObject->parameters.secondPoints = pObject->parameters.objectPoints =
        points;
    // The result is the index of the point or -1. The distance is measured on the screen only,
    // since a z of 3 or -3 doesn't matter. At 0.04 the contour point is missed while the second
    // point is still found, and object points allow least, between 0.009 and 0.011.
    EXPECT_EQ(pObject->FindContourPointAt(0.029f, 0, view), 1);
    EXPECT_EQ(pObject->FindContourPointAt(0.04f, 0, view), -1);
    EXPECT_EQ(pObject->FindSecondPointAt(0.04f, 0, view), 1);
    EXPECT_EQ(pObject->FindObjectPointAt(0.5f, 0.009f, view), 0);
    EXPECT_EQ(pObject->FindObjectPointAt(0.5f, 0.011f, view), -1);
    pObject->parameters.visible = false;
    EXPECT_EQ(pObject->FindObjectPointAt(0.5f, 0, view), -1);
}

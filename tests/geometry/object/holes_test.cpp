/*
 * Checks how the edges of a mesh are judged and how its holes are found and filled, from single
 * loops up to a whole scan. The first cases compare exact lists, so they also pin down the order
 * and winding of results. Later ones go through the object: SearchHoles fills the list of holes,
 * SetCurrentShownHole picks one, and FillCurrentShownHole or FillAllHoles closes them. At the end
 * a damaged jaw has to be mended by a single CloseHoles(true).
 */
#include "kiru/surface/repair/holefilling.h"
#include "tests/support/objects.h"

#include <gmock/gmock.h>

#include <numeric>

using namespace Kiru;
using namespace Kiru::Geometry;
using testing::ElementsAre;
using testing::IsEmpty;

namespace
{

using Corners = std::vector<std::array<uint32_t, 3>>;
using Pairs = std::vector<std::pair<uint32_t, uint32_t>>;

GeometryObjectRef MakeObject(const std::vector<Math::Point>& points, const Corners& corners)
{
    auto pObject = Utils::MakeRef<GeometryObject>(nullptr);
    pObject->vecVertices = {points.begin(), points.end()};
    for (const auto& face : corners) {
        pObject->vecFaces.emplace_back().nVertices = face;
        pObject->vecFaces.back().nFlags = FaceInVertexNormals;
    }
    // Normals and bounding box are made from the arrays, so this comes after both are filled.
    pObject->GeometryChanged();
    return pObject;
}

Corners GetCorners(const std::vector<Face>& faces, size_t nFirst)
{
    Corners corners;
    for (size_t i = nFirst; i < faces.size(); ++i)
        corners.push_back(faces[i].nVertices);
    return corners;
}

Pairs GetPairs(const std::list<EdgeWithAdditionalFlags>& edges)
{
    Pairs pairs;
    for (const EdgeWithAdditionalFlags& edge : edges)
        pairs.emplace_back(edge.a, edge.b);
    return pairs;
}

/// A jaw as other programs deliver it: with holes of several sizes, a loose part that is open, faces that are
/// there twice and one without three corners.
Fixtures::Surface AwkwardScan()
{
    Fixtures::Surface scan = Fixtures::JawModel(20000, true);
    const std::pair<size_t, float> holes[] = {{2000, 2.0f}, {7000, 0.3f}, {12000, 1.0f}, {16000, 0.1f}};
    // The centres are taken before any face goes, because erasing shifts the face numbers in
    // holes.
    std::vector<Math::Point> centres;
    for (const auto& [nFace, fRadius] : holes)
        centres.push_back(scan.points[scan.faces[nFace][0]]);
    std::erase_if(scan.faces, [&](const std::array<int, 3>& face) {
        for (size_t i = 0; i < centres.size(); ++i) {
            if (scan.points[face[0]].Distance(centres[i]) < holes[i].second)
                return true;
        }
        return false;
    });
    // A copy adds a third face to an edge that two faces already share.
    for (size_t nFace : {3000, 3001, 9000})
        scan.faces.push_back(scan.faces[nFace]);
    scan.faces.push_back({scan.faces[500][0], scan.faces[500][1], scan.faces[500][1]});
    Fixtures::Surface part = Fixtures::Sphere({0, 0, 20}, 1, 100);
    part.faces.resize(80);
    return Fixtures::Join(scan, part);
}

} // namespace

// Bad edges are listed in both directions, sorted by first and then second vertex, so a lone
// triangle gives six entries. CheckMeshEdges(true) puts them into badEdges and CloseHoles(false)
// the same ones into openEdges; both return true if there are none, as for an object without
// faces.
TEST(MeshEdges, AreGoodWhereTwoFacesMeet)
{
    const std::vector<Math::Point> points = {{0, 0, 0}, {1, 0, 0}, {0, 1, 0}, {1, 1, 0}, {0, 0, 1}};
    const struct {
        const char* what;
        Corners corners;
        // The number of faces at an edge decides, not their direction: both faces of the flipped
        // pair run from 1 to 2, yet that edge isn't listed.
        Pairs bad;
    } cases[] = {
        {"nothing", {}, {}},
        {"a tetrahedron", {{0, 1, 2}, {0, 4, 1}, {1, 4, 2}, {2, 4, 0}}, {}},
        {"a triangle", {{2, 0, 1}}, {{0, 1}, {0, 2}, {1, 0}, {1, 2}, {2, 0}, {2, 1}}},
        {"two, one of which is flipped",
         {{0, 1, 2}, {1, 2, 3}},
         {{0, 1}, {0, 2}, {1, 0}, {1, 3}, {2, 0}, {2, 3}, {3, 1}, {3, 2}}},
        {"three at an edge of a tetrahedron",
         {{0, 1, 2}, {0, 4, 1}, {1, 4, 2}, {2, 4, 0}, {0, 1, 3}},
         {{0, 1}, {0, 3}, {1, 0}, {1, 3}, {3, 0}, {3, 1}}},
    };
    for (const auto& c : cases) {
        const auto pObject = MakeObject(points, c.corners);
        EXPECT_EQ(pObject->CheckMeshEdges(true), c.bad.empty()) << c.what;
        EXPECT_EQ(GetPairs(pObject->badEdges), c.bad) << c.what;
        EXPECT_EQ(pObject->CloseHoles(false), c.bad.empty()) << c.what;
        EXPECT_EQ(GetPairs(pObject->openEdges), c.bad) << c.what;
        // With this type code CloseHoles(true) adds no faces and returns true, even where the
        // calls above found open edges.
        pObject->typeCode = 0x10600;
        EXPECT_TRUE(pObject->CloseHoles(true)) << c.what;
        EXPECT_EQ(pObject->GetFaceCount(), c.corners.size()) << c.what;
    }
}

// A loop runs along its neighbouring faces and the filling against it, so 0, 1, 2, 0 becomes the
// face 2, 1, 0. A vertex that comes up again within the loop adds no face, and two vertices leave
// nothing to fill.
TEST(Holes, AreFilledByTheirSmallestAngles)
{
    const std::vector<Math::Point> points = {{0, 0, 0}, {4, 0, 0}, {4, 4, 0},
                                             {0, 4, 0}, {2, 1, 0}, {0, 0, 4}};
    const struct {
        const char* what;
        Corners around;
        std::list<uint32_t> hole;
        // Around the tip, the hole has 63 degrees at 0 and 1 and 90 at 2 and 3, so 0 is cut off
        // first by 3, 0, 4. That leaves 56 degrees at 3, so 2, 3, 4 comes next and 2, 4, 1 is the
        // rest.
        Corners filling;
    } cases[] = {
        {"a triangle", {}, {0, 1, 2, 0}, {{2, 1, 0}}},
        {"a square", {}, {0, 1, 2, 3, 0}, {{2, 1, 0}, {3, 2, 0}}},
        {"a vertex twice", {}, {0, 1, 0, 2, 3, 0}, {{2, 1, 0}, {3, 2, 0}}},
        {"two vertices", {}, {0, 1, 0}, {}},
        // The other diagonal would have four faces.
        {"back of a square", {{1, 0, 3}, {1, 3, 2}}, {0, 3, 2, 1, 0}, {{2, 3, 0}, {1, 2, 0}}},
        // The smallest angles are where faces reach into the hole.
        {"around a tip", {{1, 4, 0}}, {1, 4, 0, 3, 2, 1}, {{3, 0, 4}, {2, 3, 4}, {2, 4, 1}}},
    };
    for (const auto& c : cases) {
        const auto pObject = MakeObject(points, c.around);
        FillHoles(pObject->vecVertices, pObject->vecFaces, std::span(&c.hole, 1));
        EXPECT_EQ(GetCorners(pObject->vecFaces, c.around.size()), c.filling) << c.what;
    }
}

// Adds up the filled area as seen along z. Areas count without their sign, so a face outside the
// border or on top of another makes the sum too large instead of cancelling out.
TEST(Holes, FillingStaysWithinABentBorder)
{
    const struct {
        const char* what;
        std::vector<Math::Point> border;
        // The notch leaves 6 * 6 - 2 * 4 = 28, the narrow one 36 - 6 * 5 / 2 = 21, and the corner
        // has 9 * 1 + 1 * 8 = 17.
        float fArea;
    } cases[] = {
        {"a notch",
         {{0, 0, 0}, {6, 0, 0}, {6, 6, 0}, {4, 6, 1}, {4, 2, 0}, {2, 2, 0}, {2, 6, 1}, {0, 6, 0}},
         28},
        {"a narrow notch", {{0, 0, 0}, {6, 0, 0}, {6, 6, 0}, {3, 1, 0}, {0, 6, 0}}, 21},
        {"a corner", {{0, 0, 0}, {9, 0, 0}, {9, 1, 0}, {1, 1, 0}, {1, 9, 0}, {0, 9, 0}}, 17},
    };
    for (const auto& c : cases) {
        // Unlike the loops above, this one doesn't repeat its first vertex at the end; FillHoles
        // has to take both forms.
        std::list<uint32_t> hole(c.border.size());
        std::iota(hole.begin(), hole.end(), 0);
        for (size_t nStart = 0; nStart < c.border.size(); ++nStart) {
            std::vector<Face> faces;
            FillHoles(std::vector<Vertex>(c.border.begin(), c.border.end()), faces, std::span(&hole, 1));
            float fFilled = 0;
            for (const Face& face : faces) {
                const auto& [a, b, d] = face.nVertices;
                fFilled += std::abs((c.border[b] - c.border[a]).Cross(c.border[d] - c.border[a]).z) / 2;
            }
            EXPECT_NEAR(fFilled, c.fArea, 0.001f) << c.what << " from " << nStart;
            // The next round starts one vertex later on the same border, as the start mustn't
            // matter.
            hole.splice(hole.end(), hole, hole.begin());
        }
    }
}

TEST(Holes, AreFilledOneByOne)
{
    // A box without half its bottom and without its top.
    Fixtures::Surface box = Fixtures::Box({0, 0, 0}, {2, 3, 4});
    // The later faces go first, since erasing face 0 would shift their numbers.
    box.faces.erase(box.faces.begin() + 2, box.faces.begin() + 4);
    box.faces.erase(box.faces.begin());
    const auto pObject = MakeObject(box);
    pObject->CreateTextureCooridnates(pObject->GetFaceCount());
    pObject->vecFaces[0].nFlags |= FaceSelected | FaceInRegion;
    pObject->vecFaces[0].nRegion = 7;

    pObject->SearchHoles(true);
    EXPECT_EQ(pObject->holes.size(), 1u);
    pObject->SearchHoles(false);
    ASSERT_EQ(pObject->holes.size(), 2u);
    EXPECT_EQ(pObject->currentShownHole, 0);
    pObject->SetCurrentShownHole(1);
    const std::list<uint32_t> other = pObject->holes[0];
    // The filled hole stays in the list as an empty loop, so the other holes keep their numbers,
    // and no hole is shown any more.
    pObject->FillCurrentShownHole();
    EXPECT_THAT(pObject->holes, ElementsAre(other, IsEmpty()));
    EXPECT_EQ(pObject->currentShownHole, -1);
    const uint32_t nFaces = pObject->GetFaceCount();
    pObject->FillCurrentShownHole();
    EXPECT_EQ(pObject->holes.size(), 2u);
    // Filling the empty entry only takes it out of the list.
    pObject->SetCurrentShownHole(1);
    pObject->FillCurrentShownHole();
    EXPECT_THAT(pObject->holes, ElementsAre(other));
    EXPECT_EQ(pObject->GetFaceCount(), nFaces);

    pObject->FillAllHoles();
    EXPECT_THAT(pObject->holes, IsEmpty());
    EXPECT_TRUE(Fixtures::Examine(GetSurface(*pObject)).IsSolid());
    // Nine faces were left, one closes the bottom and two the top; texture coordinates have to
    // grow with them.
    EXPECT_EQ(pObject->vecTexCoords.size(), 12u);
    EXPECT_EQ(pObject->vecFaces.back().nFlags, FaceInVertexNormals);
    EXPECT_EQ(pObject->vecFaces.back().nRegion, 0);
}

// Of 24 faces one is missing and another is there twice. Only the missing one counts as a hole,
// and the copy isn't removed, so filling ends with 25 faces.
TEST(Holes, FacesThatAreThereTwiceAreNone)
{
    Fixtures::Surface boxes =
        Fixtures::Join(Fixtures::Box({0, 0, 0}, {2, 3, 4}), Fixtures::Box({5, 0, 0}, {6, 1, 1}));
    boxes.faces.pop_back();
    boxes.faces.push_back(boxes.faces[0]);
    const auto pObject = MakeObject(boxes);
    pObject->SearchHoles(false);
    ASSERT_EQ(pObject->holes.size(), 1u);
    pObject->FillAllHoles();
    EXPECT_EQ(pObject->GetFaceCount(), 25u);
    EXPECT_EQ(Fixtures::Examine(GetSurface(*pObject)).nBorderEdges, 0);
}

TEST(Holes, RealScansBecomeWhole)
{
    const auto pScan = MakeObject(AwkwardScan());
    const Fixtures::SurfaceFacts before = Fixtures::Examine(GetSurface(*pScan));
    ASSERT_GT(before.nCrowdedEdges, 0);
    pScan->CreateTextureCooridnates(pScan->GetFaceCount());
    for (uint32_t f = 0; f < pScan->GetFaceCount(); ++f) {
        // Each old face notes its first vertex number and gets a mark. The comparison below fails
        // if faces and coordinates get out of step or vertices are renumbered.
        pScan->vecTexCoords[f].uv[0] = static_cast<float>(pScan->vecFaces[f].nVertices[0]);
        pScan->vecFaces[f].nFlags |= FaceInRegion;
    }

    // False says that there was something to close, although it is closed now; the second call
    // returns true.
    EXPECT_FALSE(pScan->CloseHoles(true));
    const Fixtures::SurfaceFacts after = Fixtures::Examine(GetSurface(*pScan));
    EXPECT_TRUE(after.IsClosed()) << after;
    EXPECT_EQ(after.nParts, 2);
    EXPECT_TRUE(pScan->CloseHoles(true));
    EXPECT_TRUE(pScan->CheckMeshEdges(false));
    ASSERT_EQ(pScan->vecTexCoords.size(), pScan->GetFaceCount());
    for (uint32_t f = 0; f < pScan->GetFaceCount(); ++f) {
        const Face& face = pScan->vecFaces[f];
        // Faces that CloseHoles added lack the mark and must have coordinates of zero.
        ASSERT_EQ(pScan->vecTexCoords[f].uv[0],
                  face.nFlags & FaceInRegion ? static_cast<float>(face.nVertices[0]) : 0.0f);
    }

    for (const char* name : {"jaws/p26_jaw_lower_defects.stl", "jaws/p26_jaw_upper.stl"}) {
        const std::wstring path = Fixtures::FindSample(name);
        if (path.empty())
            continue;
        const auto pSample = MakeObject(Fixtures::ReadStl(path));
        pSample->CloseHoles(true);
        const Fixtures::SurfaceFacts facts = Fixtures::Examine(GetSurface(*pSample));
        EXPECT_TRUE(facts.IsSolid()) << name << ": " << facts;
    }
    SKIP_WITHOUT_SAMPLES();
}

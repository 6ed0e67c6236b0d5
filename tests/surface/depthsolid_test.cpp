/*
 * Checks that a floor and a ceiling given as depth buffers become a closed mesh. Tests set cells
 * in Space, and MakeSolid hands both buffers to CreateObjectFromZTopAndBottomZBuffers. A cell left
 * at the clear value counts as open, and what is too thin yields no faces. The surface is then
 * judged by Fixtures::Examine or by its counts of faces and vertices.
 */
#include "kiru/surface/zbuffer.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

#include <random>

using namespace Kiru;
using Geometry::GeometryObject;
using Geometry::ZBuffer;

namespace
{

/// The space between a floor and a ceiling that are given cell by cell.
class Space
{
public:
    // Cleared to 10000 above and -10000 below, so an untouched cell has neither floor nor ceiling
    // instead of a solid column between them.
    Space(int nColumns, int nRows)
        : top_(Make(nColumns, nRows, 10000)), bottom_(Make(nColumns, nRows, -10000))
    {
    }
    // Stored row by row; c and r aren't checked against the size.
    void SetFloor(int c, int r, float fDepth) { bottom_.vDepths[r * bottom_.nColumns + c] = fDepth; }
    void SetCeiling(int c, int r, float fDepth) { top_.vDepths[r * top_.nColumns + c] = fDepth; }
    // The second corner is left out: from (1, 2) to (4, 5) it sets columns 1 to 3 and rows 2 to 4,
    // nine cells.
    void Fill(int c1, int r1, int c2, int r2, float fFloor, float fCeiling)
    {
        for (int r = r1; r < r2; ++r) {
            for (int c = c1; c < c2; ++c) {
                SetFloor(c, r, fFloor);
                SetCeiling(c, r, fCeiling);
            }
        }
    }
    Geometry::GeometryObjectRef MakeSolid(float fSpacing = 0.05f) const
    {
        return GeometryObject::CreateObjectFromZTopAndBottomZBuffers(top_, bottom_, fSpacing, fSpacing,
                                                                     fSpacing, nullptr);
    }

    static ZBuffer Make(int nColumns, int nRows, float fClear)
    {
        // ZBuffer takes rows before columns, the reverse of the parameters here.
        return {nRows, nColumns, std::vector<float>(static_cast<size_t>(nRows) * nColumns, fClear), fClear,
                -fClear};
    }

private:
    ZBuffer top_;
    ZBuffer bottom_;
};

} // namespace

TEST(DepthSolid, FillsTheSpaceBetweenTwoBuffers)
{
    Space space(5, 6);
    space.Fill(1, 2, 4, 5, 7, 8);
    const auto pSolid = space.MakeSolid();
    ASSERT_TRUE(pSolid);
    const Fixtures::SurfaceFacts facts = Fixtures::Examine(GetSurface(*pSolid));
    // Nine cells with two triangles above and two below make 36. Each of the four sides is 3 cells
    // wide and 1 / 0.05 = 20 boxes high, with two triangles a box: 480.
    EXPECT_EQ(facts.nFaces, 9 * 2 * 2 + 3 * 20 * 4 * 2);
    EXPECT_TRUE(facts.IsSolid()) << facts;
    // In its place, but for the rounding.
    const Math::Point centre = pSolid->boundBox.GetCenter();
    EXPECT_NEAR(centre.x, 0.125f, 0.01f);
    EXPECT_NEAR(centre.y, 0.175f, 0.01f);
    EXPECT_NEAR(centre.z, 7.5f, 0.01f);
    EXPECT_GT(pSolid->boundBox.ptMax.z - pSolid->boundBox.ptMin.z, 0.8f);
    EXPECT_EQ(pSolid->typeCode, -1);
}

TEST(DepthSolid, LeavesOutWhatHasNoHold)
{
    const struct {
        const char* what;
        int nColumns, nRows;
        float fHeight;
        bool bStays;
    } cases[] = {
        {"one cell", 1, 1, 1, false},
        {"a wall one cell thick", 8, 1, 1, false},
        {"two by two, one box high", 2, 2, 0.12f, false},
        {"two by two, two boxes high", 2, 2, 0.24f, true},
        {"thinner than 0.1", 8, 8, 0.09f, false},
    };
    for (const auto& c : cases) {
        Space space(10, 10);
        space.Fill(1, 1, 1 + c.nColumns, 1 + c.nRows, 3, 3 + c.fHeight);
        const auto pSolid = space.MakeSolid(0.12f);
        // What is too thin still gives an object, without faces; null is for buffers that don't
        // match.
        ASSERT_TRUE(pSolid) << c.what;
        EXPECT_EQ(pSolid->GetFaceCount() > 0, c.bStays) << c.what;
        EXPECT_EQ(pSolid->GetVertexCount() > 0, c.bStays) << c.what;
    }

    Space open(4, 4);
    // The first two rows get a floor but no ceiling, the other two the reverse, so no cell is
    // bounded on both sides.
    for (int i = 0; i < 16; ++i)
        i < 8 ? open.SetFloor(i % 4, i / 4, 0) : open.SetCeiling(i % 4, i / 4, 1);
    EXPECT_EQ(open.MakeSolid()->GetFaceCount(), 0u);
}

TEST(DepthSolid, IsClosedHoweverRoughTheBuffersAre)
{
    // The seed is fixed, so a failing round can be repeated.
    std::mt19937 random(1);
    const auto any = [&random](float fTo) { return fTo * static_cast<float>(random() % 10000) / 10000; };
    for (int round = 0; round < 100; ++round) {
        constexpr int Size = 40;
        Space space(Size, Size);
        const float fPhase = any(6), fNoise = any(2), fHoles = any(0.5f);
        for (int i = 0; i < Size * Size; ++i) {
            const int c = i % Size, r = i / Size;
            if (any(1) < fHoles)
                continue;
            // Floor and ceiling may cross: with noise the floor can reach almost 3, while the
            // ceiling can come down to 0.
            space.SetFloor(c, r, std::sin(c / 5.0f + fPhase) * std::cos(r / 6.0f) + any(fNoise));
            space.SetCeiling(c, r, 1 + std::sin(c / 7.0f) * std::cos(r / 4.0f + fPhase) + any(fNoise));
        }
        const Fixtures::SurfaceFacts facts = Fixtures::Examine(GetSurface(*space.MakeSolid(0.1f)));
        EXPECT_TRUE(facts.nFaces == 0 || facts.IsSolid()) << round << ": " << facts;
    }
}

TEST(DepthSolid, NeedsBuffersOfOneSize)
{
    EXPECT_FALSE(GeometryObject::CreateObjectFromZTopAndBottomZBuffers(
        Space::Make(4, 3, 10000), Space::Make(4, 4, -10000), 1, 1, 1, nullptr));
}

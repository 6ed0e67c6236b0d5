/*
 * Compares a scan with a model made from the same half jaw, before and after part of the model is
 * moved away from it.
 */
#include "kiru/surface/gumends.h"
#include "tests/support/fixtures/teeth.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

namespace Kiru::Geometry
{
namespace
{

TEST(GumEnds, APalateThatAPlateReplacesIsLostHoweverSmallItIs)
{
    // In millimetres.
    constexpr float Beside = 12, Deeper = 1.5f;
    Fixtures::Surface side = Fixtures::ScannedJaw("026_upper").surface;
    if (side.faces.empty())
        GTEST_SKIP() << "there are no sample scans beside the checkout";
    std::erase_if(side.faces, [&](const auto& face) { return side.points[face[0]].x < 0; });
    const GeometryObjectRef pScan = MakeObject(side), pModel = MakeObject(side);
    // Reads the model anew at each call, so the second result sees the moved vertices while the
    // scan stays the reference.
    const auto getLost = [&] {
        return FindLostGum(pScan->GetRelief(), true, pModel->vecVertices, pModel->vecFaces);
    };
    EXPECT_EQ(getLost().fMostWithin, 0);
    for (Vertex& vertex : pModel->vecVertices)
        vertex.ptPosition.z += vertex.ptPosition.x < Beside ? Deeper : 0;
    EXPECT_GT(getLost().fMostWithin, 60);
}

} // namespace
} // namespace Kiru::Geometry

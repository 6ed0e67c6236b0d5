#include "kiru/surface/repair/sewrags.h"
#include "tests/support/fixtures/teeth.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

#include <algorithm>

namespace Kiru::Geometry
{
namespace
{

/// Leaves a face with its first corner as the only thing that holds it.
void CutLoose(Fixtures::Surface& scan, size_t nFace)
{
    const std::array<int, 3> rag = scan.faces[nFace];
    std::erase_if(scan.faces, [&](const std::array<int, 3>& face) {
        return face != rag && (std::ranges::count(face, rag[1]) > 0 || std::ranges::count(face, rag[2]) > 0);
    });
}

TEST(SewRags, KeepsABitOfAToothAndLeavesGumAlone)
{
    const Fixtures::LabelledJaw jaw = Fixtures::GeneratedTeeth().upper;
    for (const bool bTooth : {true, false}) {
        // The cusps of the upper jaw lie lowest, and the rim of its gum highest.
        const auto getHeight = [&](size_t f) {
            const float z = jaw.surface.points[jaw.surface.faces[f][0]].z;
            return bTooth == (jaw.labels[f] != 0) ? (bTooth ? z : std::abs(z - 12)) : 1000;
        };
        size_t nRag = 0;
        for (size_t f = 0; f < jaw.labels.size(); ++f)
            nRag = getHeight(f) < getHeight(nRag) ? f : nRag;
        Fixtures::Surface scan = jaw.surface;
        CutLoose(scan, nRag);
        const GeometryObjectRef pScan = MakeObject(scan);
        const int nParts = Examine(scan).nParts;
        EXPECT_EQ(SewRags(pScan->vecVertices, pScan->vecFaces), bTooth);
        const Fixtures::SurfaceFacts after = Examine(GetSurface(*pScan));
        EXPECT_EQ(after.nParts, nParts - bTooth);
        EXPECT_EQ(after.nFlippedEdges + after.nCrowdedEdges, 0);
    }
}

} // namespace
} // namespace Kiru::Geometry

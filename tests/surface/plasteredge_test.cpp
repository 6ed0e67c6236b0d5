/*
 * Tries FindPlasterEdge on a generated lower jaw, bare and cast in plaster in two forms. The bare
 * jaw must give no points. For each cast, the seam is read off the faces that join plaster to the
 * rest, and the found points and the seam must then lie near each other.
 */
#include "kiru/surface/crowns.h"
#include "kiru/surface/plasteredge.h"
#include "tests/support/fixtures/plaster.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <set>
#include <span>

namespace Kiru::Geometry
{
namespace
{

std::vector<Math::Point> FindEdge(const Fixtures::Surface& scan)
{
    const GeometryObjectRef pScan = MakeObject(scan);
    return FindPlasterEdge(pScan->GetRelief(), pScan->vecVertices, pScan->vecFaces);
}

TEST(PlasterEdge, RunsAllAroundTheGumAndNowhereElse)
{
    const Fixtures::LabelledJaw scan = Fixtures::GeneratedTeeth().lower;
    EXPECT_TRUE(FindEdge(scan.surface).empty()) << "a mouth has no walls";
    // Those of the second are as straight as a program draws them.
    for (const char* form : {"trimmed,rough", "round,open,fine"}) {
        SCOPED_TRACE(form);
        Fixtures::LabelledJaw jaw = scan;
        // The returned faces number the same points as jaw.surface, which the comparison of
        // corners below relies on.
        const Fixtures::Surface plaster = Fixtures::CastInPlaster(jaw, QString(form).split(','));
        std::set<int> ofPlaster;
        for (const auto& corners : plaster.faces)
            ofPlaster.insert(corners.begin(), corners.end());
        std::vector<Math::Point> places;
        for (const auto& corners : jaw.surface.faces) {
            // One or two corners in the plaster mean that the face bridges the seam; with none or
            // three it lies wholly on one side.
            const auto nShared = std::ranges::count_if(corners, [&](int v) { return ofPlaster.contains(v); });
            if (nShared == 1 || nShared == 2)
                places.push_back(jaw.surface.points[corners[0]]);
        }
        ASSERT_FALSE(places.empty());
        const auto toCusps = [](std::span<const Math::Point> points) {
            std::vector<Cusp> cusps;
            for (const Math::Point& p : points)
                cusps.push_back({p, true, {}});
            return cusps;
        };
        const std::vector<Math::Point> edge = FindEdge(jaw.surface);
        constexpr float Near = 3;
        const auto getShare = [](const std::vector<uint8_t>& isNear) {
            return static_cast<double>(std::ranges::count(isNear, 1)) / static_cast<double>(isNear.size());
        };
        ASSERT_FALSE(edge.empty());
        // Both directions are needed: the first share drops when points are found away from the
        // seam, the second when stretches of the seam are missed.
        EXPECT_GT(getShare(FindPlacesNear(edge, toCusps(places), Near)), 0.95);
        EXPECT_GT(getShare(FindPlacesNear(places, toCusps(edge), Near)), 0.95);
    }
}

} // namespace
} // namespace Kiru::Geometry

#include "kiru/mesh/vertexcells.h"
#include "kiru/surface/lastlook.h"
#include "tests/support/fixtures/teeth.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

namespace Kiru::Geometry
{
namespace
{

using Math::Point;

/// Of these places, those from which none of the others is nearer.
std::vector<Point> GetFarther(const std::vector<Point>& places, const std::vector<Point>& others, float fFar)
{
    const Mesh::VertexCells cells(others, 1);
    std::vector<Point> farther;
    std::ranges::copy_if(places, std::back_inserter(farther), [&](const Point& p) {
        return others[static_cast<size_t>(cells.FindNearest(p))].Distance(p) > fFar;
    });
    return farther;
}

TEST(CrownSurface, EndsAtTheGumLine)
{
    // In millimetres.
    constexpr float Beside = 1.5f, Spacing = 0.8f;
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    for (const Fixtures::LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
        for (const float fTilt : {0.0f, 10.0f}) {
            Math::Matrix tilt;
            tilt.RotateX(fTilt);
            Fixtures::Surface scan = pJaw->surface;
            for (Point& p : scan.points)
                p = p * tilt;
            std::vector<Point> crowns, gum, found;
            for (size_t f = 0; f < scan.faces.size(); ++f) {
                const auto& [a, b, c] = scan.faces[f];
                (pJaw->labels[f] != 0 ? crowns : gum)
                    .push_back((scan.points[a] + scan.points[b] + scan.points[c]) / 3.0f);
            }
            const ScanRecord record =
                RecordScan(MakeObject(scan)->GetRelief(), {0, 0, pJaw->bUpper ? 1.0f : -1.0f});
            std::ranges::transform(record.crowns, std::back_inserter(found), &ScanPlace::place);
            ASSERT_FALSE(found.empty());
            const std::vector<Point> within = GetFarther(crowns, gum, Beside);
            EXPECT_LT(GetFarther(within, found, Spacing).size(), within.size() / 20) << pJaw->bUpper << fTilt;
            EXPECT_LT(GetFarther(found, crowns, Beside).size(), found.size() / 20) << pJaw->bUpper << fTilt;
        }
    }
}

} // namespace
} // namespace Kiru::Geometry

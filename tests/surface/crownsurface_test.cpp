/*
 * Compares the places that RecordScan takes for crowns with labelled jaws, upright and tilted by
 * 10 degrees. The comparison goes both ways: the crowns must be covered by found places, and found
 * places must not stray from the crowns. GetFarther does the measuring, on the centres of the
 * labelled faces.
 */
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
        // The nearest decides for the rest. It is used as an index, so the other places must not
        // be empty.
        return others[static_cast<size_t>(cells.FindNearest(p))].Distance(p) > fFar;
    });
    return farther;
}

TEST(CrownSurface, EndsAtTheGumLine)
{
    // In millimetres.
    constexpr float Beside = 1.5f, Spacing = 0.8f;
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    std::vector<std::pair<std::string, Fixtures::LabelledJaw>> jaws{{"generated upper", teeth.upper},
                                                                    {"generated lower", teeth.lower}};
    // Real teeth are less clear. Not everybody has their scans.
    for (const char* pName : {"008_lower", "042_lower"}) {
        if (Fixtures::LabelledJaw jaw = Fixtures::ScannedJaw(pName); !jaw.IsEmpty())
            jaws.emplace_back(pName, std::move(jaw));
    }
    for (const char* pName : {"037_upper", "004_upper"}) {
        Fixtures::LabelledJaw jaw = Fixtures::ScannedJaw(pName);
        constexpr float Crown = 4, Neck = 3.8f;
        // Stretches the part between z = 4 and 8 to more than its length and shifts what is
        // beyond: 4 stays, 6 becomes 7.9, 8 becomes 11.8. The labels stay valid, as no face
        // changes.
        for (Point& p : jaw.surface.points)
            p.z += Neck * std::clamp(p.z / Crown - 1, 0.0f, 1.0f);
        if (!jaw.IsEmpty())
            jaws.emplace_back(std::string("with bare necks, ") + pName, std::move(jaw));
    }
    for (const auto& [name, jaw] : jaws) {
        SCOPED_TRACE(name);
        for (const float fTilt : {0.0f, 10.0f}) {
            Math::Matrix tilt;
            tilt.RotateX(fTilt);
            Fixtures::Surface scan = jaw.surface;
            for (Point& p : scan.points)
                p = p * tilt;
            std::vector<Point> crowns, gum, found;
            for (size_t f = 0; f < scan.faces.size(); ++f) {
                const auto& [a, b, c] = scan.faces[f];
                (jaw.labels[f] != 0 ? crowns : gum)
                    .push_back((scan.points[a] + scan.points[b] + scan.points[c]) / 3.0f);
            }
            const ScanRecord record =
                RecordScan(MakeObject(scan)->GetRelief(), {0, 0, jaw.bUpper ? 1.0f : -1.0f});
            std::ranges::transform(record.crowns, std::back_inserter(found), &ScanPlace::place);
            ASSERT_FALSE(found.empty());
            // Crown faces within 1.5 of gum are left out, so the exact course of the border isn't
            // judged.
            const std::vector<Point> within = GetFarther(crowns, gum, Beside);
            // Fewer than one in twenty may lack a found place within 0.8. With no crown faces left
            // this fails too, as 0 is not below 0.
            EXPECT_LT(GetFarther(within, found, Spacing).size(), within.size() / 20) << fTilt;
            EXPECT_LT(GetFarther(found, crowns, Beside).size(), found.size() / 20) << fTilt;
        }
    }
}

} // namespace
} // namespace Kiru::Geometry

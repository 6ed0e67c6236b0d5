#include "kiru/surface/crowns.h"
#include "kiru/surface/flaps.h"
#include "tests/support/fixtures/teeth.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <array>
#include <map>
#include <span>
#include <tuple>
#include <utility>

namespace Kiru::Geometry
{
namespace
{

std::vector<uint32_t> FindFlaps(const Fixtures::Surface& scan, bool bUpper)
{
    const GeometryObjectRef pScan = MakeObject(scan);
    return FindFacesOfFlaps(pScan->vecVertices, pScan->vecFaces, pScan->GetRelief().cusps,
                            FindWayToRoots(pScan->GetRelief(), bUpper));
}

/// As many scanners deliver it: the bite rises to the back.
Fixtures::Surface Tilt(Fixtures::Surface scan, bool bUpper)
{
    Math::Matrix turn;
    turn.RotateX(bUpper ? -10 : 10);
    for (Math::Point& p : scan.points)
        p = p * turn;
    return scan;
}

TEST(Flaps, AreWhatStandsInTheBiteBesideTheTeeth)
{
    struct Case {
        const char* title;
        Fixtures::Surface plate;
        bool bFlap;
    };
    // All of them go through the biting plane.
    const Case cases[] = {
        {"cheek behind the last tooth", Fixtures::Box({20, 12, -8}, {30, 13, 8}), true},
        {"cheek that leans on the last tooth", Fixtures::Box({22, 6, -4}, {28, 7, 8}), true},
        {"a smooth tooth, without an edge", Fixtures::Box({20, 12, -2}, {30, 13, 2}), false},
        {"one with a bare neck", Fixtures::Box({20, 12, -2}, {30, 13, 7}), false},
        {"far from all teeth, where the plane is unknown", Fixtures::Box({60, 40, -8}, {70, 44, 8}), false},
    };
    for (const Fixtures::Dentition& patient : {Fixtures::GeneratedTeeth(), Fixtures::RealTeeth(true)}) {
        for (const Fixtures::LabelledJaw* pJaw : {&patient.upper, &patient.lower}) {
            for (const auto& [title, plate, bFlap] : cases) {
                if (pJaw->IsEmpty())
                    continue;
                SCOPED_TRACE(title);
                const Fixtures::Surface scan = Join(pJaw->surface, plate);
                // Nothing of a plate is left floating, however deep it reaches.
                std::vector<uint32_t> expected;
                for (size_t f = pJaw->surface.faces.size(); f < scan.faces.size() && bFlap; ++f)
                    expected.push_back(static_cast<uint32_t>(f));
                EXPECT_EQ(FindFlaps(scan, pJaw->bUpper), expected);
                EXPECT_EQ(FindFlaps(Tilt(scan, pJaw->bUpper), pJaw->bUpper), expected) << "tilted";
            }
        }
    }
}

/// Rises from the border of the gum beside the molars, and leans outwards. It may be folded, and hang down
/// again.
Fixtures::Surface GrowCheek(Fixtures::Surface jaw, bool bUpper, float fHeight, bool bFolded)
{
    constexpr int Rows = 20, Fold = 15;
    const float fRise = (bUpper ? -fHeight : fHeight) / Rows;
    const auto getRow = [&](int i) {
        return Math::Vector(0.2f * static_cast<float>(i), 0,
                            fRise * static_cast<float>(bFolded ? std::min(i, 2 * Fold - i) : i));
    };
    std::map<int, int> columns;
    const auto getColumn = [&](int v) {
        const auto [column, bNew] = columns.try_emplace(v, std::ssize(jaw.points));
        for (int i = 1; bNew && i <= Rows; ++i)
            jaw.points.push_back(jaw.points[v] + getRow(i));
        return column->second;
    };
    for (const Mesh::BorderEdge& edge : Fixtures::ToMesh(jaw).GetBorderEdges()) {
        const Math::Point& p = jaw.points[edge.nFrom];
        if (p.x < 25 || p.y < 5 || p.y > 20)
            continue;
        int a = edge.nFrom, b = edge.nTo;
        const int nFrom = getColumn(a), nTo = getColumn(b);
        for (int i = 0; i < Rows; ++i) {
            jaw.faces.insert(jaw.faces.end(), {{b, a, nFrom + i}, {b, nFrom + i, nTo + i}});
            a = nFrom + i;
            b = nTo + i;
        }
    }
    return jaw;
}

TEST(Flaps, CheekThatHasGrownToTheGumGoesWithAllOfIt)
{
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    for (const Fixtures::LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
        // Below the tips it is like any border of gum.
        for (const auto& [fHeight, bFolded, bGoes] : {std::tuple(30.0f, false, true),
                                                      {40.0f, true, true},
                                                      {28.0f, true, true},
                                                      {8.0f, false, false}}) {
            const Fixtures::Surface scan = GrowCheek(pJaw->surface, pJaw->bUpper, fHeight, bFolded);
            std::vector<uint32_t> expected;
            for (size_t f = pJaw->surface.faces.size(); f < scan.faces.size() && bGoes; ++f)
                expected.push_back(static_cast<uint32_t>(f));
            EXPECT_EQ(FindFlaps(scan, pJaw->bUpper), expected) << pJaw->bUpper << " " << fHeight << bFolded;
        }
    }
}

/// Behind the last tooth, with this profile from the tongue to the cheek.
Fixtures::Surface MakeRidge(std::span<const std::pair<float, float>> profile, bool bUpper)
{
    constexpr int Length = 50;
    const int nPoints = static_cast<int>(profile.size());
    Fixtures::Surface surface;
    for (int y = 12; y < Length; y += 2) {
        for (const auto& [x, z] : profile) {
            const auto v = static_cast<int>(surface.points.size());
            surface.points.emplace_back(x, y, bUpper ? -z : z);
            if (v >= nPoints && v % nPoints > 0)
                surface.faces.insert(surface.faces.end(),
                                     {{v - 1 - nPoints, v - nPoints, v}, {v - 1 - nPoints, v, v - 1}});
        }
    }
    return surface;
}

TEST(Flaps, ARidgeHasTwoSides)
{
    // Higher than the teeth.
    constexpr std::array<std::pair<float, float>, 7> Profile{
        {{20, -8}, {20, 0}, {22, 7}, {25, 8}, {28, 7}, {30, 0}, {30, -8}}};
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    EXPECT_TRUE(FindFlaps(Join(teeth.upper.surface, MakeRidge(Profile, true)), true).empty());
    EXPECT_TRUE(FindFlaps(Join(teeth.lower.surface, MakeRidge(Profile, false)), false).empty());
}

TEST(Flaps, CheekLeavesTheRidgeFromWhichItRises)
{
    constexpr std::array<std::pair<float, float>, 8> Profile{
        {{20, -12}, {20, -8}, {22, -7}, {28, -7}, {30, -6}, {31, 4}, {32, 12}, {33, 20}}};
    constexpr int Stretches = Profile.size() - 1, InBite = 2;
    // As long as the tooth that the patient has lost; there gum may still be cheek beside the last one.
    constexpr int LostTooth = 9 * 2 * Stretches;
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    for (const Fixtures::LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
        const Fixtures::Surface ridge = MakeRidge(Profile, pJaw->bUpper);
        Fixtures::Surface scan = Join(pJaw->surface, ridge);
        // It hangs on the gum.
        const auto nLast = static_cast<int>(scan.points.size() - Profile.size());
        scan.faces.push_back(
            {nLast, nLast + 1, Fixtures::ToMesh(pJaw->surface).GetBorderEdges().front().nFrom});
        const std::vector<uint32_t> flaps = FindFlaps(scan, pJaw->bUpper);
        for (int f = LostTooth; f < std::ssize(ridge.faces); ++f) {
            EXPECT_EQ(std::ranges::binary_search(flaps, pJaw->surface.faces.size() + f),
                      f / 2 % Stretches >= Stretches - InBite)
                << f;
        }
    }
}

} // namespace
} // namespace Kiru::Geometry

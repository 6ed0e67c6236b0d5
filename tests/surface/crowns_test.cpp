/*
 * Checks where the teeth of a scan are found from its cusps, without labels. Labelled jaws give
 * the true end of each row and the reach towards the roots, and Crowns must come close to both
 * without cutting into the teeth. The other tests build shapes that could mislead the search: a
 * rising edge of cheek, loose pieces beside or within the arch, a worn molar behind a gap, and
 * bodies with no teeth.
 */
#include "kiru/surface/crowns.h"
#include "kiru/surface/meshparts.h"
#include "tests/support/fixtures/teeth.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <cfloat>
#include <cmath>
#include <numbers>

namespace Kiru::Geometry
{
namespace
{

/// What the labels say, and what was found without them.
void ExpectClearOfTeeth(const Fixtures::LabelledJaw& jaw, float fTilt)
{
    SCOPED_TRACE(testing::Message() << (jaw.bUpper ? "upper " : "lower ") << fTilt);
    // The scan itself stays untilted, and Crowns gets the matrix. The expected values are
    // therefore measured on points that are tilted here.
    Math::Matrix tilt;
    tilt.RotateX(fTilt);
    const Math::Vector toRoots(0, 0, jaw.bUpper ? 1 : -1);
    float lastTeeth[2] = {-FLT_MAX, -FLT_MAX}, fReach = -FLT_MAX;
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        for (const uint32_t v : jaw.surface.faces[f]) {
            const Math::Point p = jaw.surface.points[v] * tilt;
            if (jaw.labels[f] == 0)
                continue;
            // The comparison is the index: 0 for the side where x is not above 0, 1 for the other.
            lastTeeth[p.x > 0] = std::max(lastTeeth[p.x > 0], p.y);
            fReach = std::max(fReach, toRoots.Dot(p));
        }
    }
    const GeometryObjectRef pScan = MakeObject(jaw.surface);
    const Crowns crowns(pScan->vecVertices, pScan->GetRelief().cusps, tilt);
    for (const bool bRight : {false, true}) {
        const auto end = crowns.GetRowEnd(bRight);
        ASSERT_TRUE(end);
        // The margins differ on purpose of the test's name: an end may cut off at most 0.5 of the
        // teeth but lie up to 10 behind them. With the last tooth at y = 20, it must be between
        // 19.5 and 30.
        EXPECT_GT(end->y, lastTeeth[bRight] - 0.5f);
        EXPECT_LT(end->y, lastTeeth[bRight] + 10);
    }
    const auto fFound = crowns.GetReach(toRoots);
    ASSERT_TRUE(fFound);
    EXPECT_GT(*fFound, fReach - 0.5f);
    EXPECT_LT(*fFound, fReach + 9);
}

TEST(Crowns, PlanesAtTheirEndsSpareTheTeeth)
{
    std::vector<Fixtures::Dentition> patients{Fixtures::GeneratedTeeth(), Fixtures::RealTeeth(true)};
    for (int i = 0; i < Fixtures::ScannedPatients; ++i)
        patients.push_back(Fixtures::ScannedTeeth(i));
    for (size_t i = 0; i < patients.size(); ++i) {
        SCOPED_TRACE(i);
        for (const Fixtures::LabelledJaw* pJaw : {&patients[i].upper, &patients[i].lower}) {
            for (const float fTilt : {0.0f, 10.0f, -10.0f}) {
                // A jaw without a surface has nothing to compare.
                if (!pJaw->IsEmpty())
                    ExpectClearOfTeeth(*pJaw, fTilt);
            }
        }
    }
}

TEST(Crowns, TheEdgeOfCheekDoesntTiltTheBite)
{
    // It rises beside the last molars of one side. Teeth are sharp down to their fissures.
    constexpr int Teeth = 1000, Edge = 200, Depths = 10;
    std::vector<Cusp> cusps;
    for (int i = 0; i < Teeth; ++i) {
        const float x = 50 * (static_cast<float>(i) / Teeth - 0.5f);
        // A parabola for the arch: x runs from -25 to nearly 25, and y from -20 at the front to
        // about 24.6 at the ends. The depths repeat in ten steps, from 0 down to -7.2.
        cusps.push_back({{x, x * x / 14 - 20, -0.8f * static_cast<float>(i % Depths)}, true, {0, 0, 1}});
    }
    // A column at one spot outside the arch, from z = 2 to nearly 16, so it stands higher than the
    // teeth on that side.
    for (int i = 0; i < Edge; ++i)
        cusps.push_back({{-30, 20, 2 + 14 * static_cast<float>(i) / Edge}, true, {0, 0, 1}});
    int tips[2] = {};
    // The edge at x = -30 may be among the found cusps but isn't counted. Each side has about 500
    // cusps of teeth, and more than 250 must be found; a plane tilted by the edge would lose them
    // on one side.
    for (const Cusp& cusp : FindBitingCusps(cusps, {0, 0, -1}))
        tips[cusp.place.x > 0] += std::abs(cusp.place.x) < 26;
    EXPECT_GT(tips[0], Teeth / 4);
    EXPECT_GT(tips[1], Teeth / 4);
}

TEST(Crowns, LoosePartsOutsideTheArchDontBelongToTheJaw)
{
    struct Case {
        const char* title;
        Fixtures::Surface part;
        bool bBeside;
    };
    const Case cases[] = {
        {"a piece of the table", Fixtures::Box({45, -30, 15}, {125, 40, 16}), true},
        {"a palate that was scanned by itself", Fixtures::Box({-8, 0, 12}, {8, 15, 13}), false},
    };
    const Fixtures::Surface jaw = Fixtures::GeneratedTeeth().upper.surface;
    for (const auto& [title, part, bBeside] : cases) {
        SCOPED_TRACE(title);
        const GeometryObjectRef pScan = MakeObject(Join(jaw, part));
        std::vector<bool> expected(pScan->vecFaces.size());
        // Counts on the faces of the jaw coming first in the joined mesh, in their old number, and
        // those of the part after them.
        std::fill(expected.begin() + static_cast<std::ptrdiff_t>(jaw.faces.size()), expected.end(), bBeside);
        EXPECT_EQ(
            FindFacesBesideJaw(pScan->vecVertices, pScan->vecFaces, pScan->GetRelief().cusps, {0, 0, 1}),
            expected);
    }
}

/// Low and round waves, 12 mm wide: the cusps of a molar that was worn for decades, or folds of gum.
Fixtures::Surface Waves(const Math::Point& middle)
{
    constexpr int Steps = 40;
    constexpr float Step = 0.3f, Length = 10, Height = 1.5f;
    Fixtures::Surface surface;
    for (int i = 0; i <= Steps; ++i) {
        for (int j = 0; j <= Steps; ++j) {
            const float x = Step * static_cast<float>(i - Steps / 2),
                        y = Step * static_cast<float>(j - Steps / 2),
                        fTurn = 2 * std::numbers::pi_v<float> / Length;
            // The waves are 10 long, so there is a top in the middle, 1.5 above it, and others 5
            // away in both x and y.
            surface.points.push_back(middle +
                                     Math::Vector(x, y, Height * std::cos(fTurn * x) * std::cos(fTurn * y)));
            // A row has Steps + 1 points, so v - Steps - 1 is the neighbour in the row before. The
            // first row and the first point of a row have no such square behind them.
            if (const int v = static_cast<int>(surface.points.size()) - 1; i > 0 && j > 0) {
                surface.faces.push_back({v, v - 1, v - Steps - 1});
                surface.faces.push_back({v - Steps - 1, v - 1, v - Steps - 2});
            }
        }
    }
    return surface;
}

TEST(Crowns, ABluntMolarBehindAGapBelongsToTheJaw)
{
    // A closely trimmed scan ends before the gap.
    Fixtures::LabelledJaw jaw = Fixtures::GeneratedTeeth().lower;
    Math::Point last(0, 0, -FLT_MAX);
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        const Math::Point& p = jaw.surface.points[jaw.surface.faces[f][0]];
        // The first corner stands for the whole face. The search ends at the highest such point of
        // tooth 47.
        if (jaw.labels[f] == 47 && p.z > last.z)
            last = p;
    }
    // Takes away the tooth itself and what lies up to 15 in front of it on that side. From here on
    // the labels no longer match the faces, so the tooth had to be found before.
    std::erase_if(jaw.surface.faces, [&](const auto& face) {
        const Math::Point& p = jaw.surface.points[face[0]];
        return p.x > 0 && p.y > last.y - 15;
    });
    // The top of the waves is 1.5 above their middle. At 0.5 it ends 1 above the lost tooth's
    // highest point and must count as a tooth; at 8 it ends 6.5 below and must not.
    for (const auto& [fBelow, bTooth] : {std::pair(0.5f, true), {8.0f, false}}) {
        SCOPED_TRACE(fBelow);
        const GeometryObjectRef pScan =
            MakeObject(Join(jaw.surface, Waves(last - Math::Vector(0, 0, fBelow))));
        const Relief& relief = pScan->GetRelief();
        const std::vector<uint32_t> parts = NumberParts(pScan->vecFaces, pScan->GetVertexCount());
        // The comparison also demands exactly two parts: the rest of the jaw, then the waves.
        EXPECT_EQ(FindPartsWithTeeth(pScan->vecVertices, pScan->vecFaces, parts, relief.cusps),
                  (std::vector<uint8_t>{true, bTooth}));
    }
}

/// A round base with a ledge, scanned as finely as teeth are.
Fixtures::Surface TurnedBase()
{
    constexpr float Step = 0.6f;
    constexpr std::array<std::pair<float, float>, 6> Corners{
        {{0, 0}, {30, 0}, {30, 12}, {28, 12}, {28, 14}, {0, 14}}};
    constexpr int Sides = 300;
    Fixtures::Surface surface;
    int nRings = 0;
    for (size_t i = 1; i < Corners.size(); ++i) {
        const auto [r0, z0] = Corners[i - 1];
        const auto [r1, z1] = Corners[i];
        // Each leg of the outline runs along one axis, so the sum is its length. The ledge, 2
        // wide, gets 3 steps.
        const int nSteps = static_cast<int>((std::abs(r1 - r0) + std::abs(z1 - z0)) / Step);
        // A leg leaves out its end, which is the start of the next one; otherwise two rings would
        // coincide at each corner. The last ring thus stays one step short of the axis.
        for (int k = 0; k < nSteps; ++k, ++nRings) {
            const float t = static_cast<float>(k) / static_cast<float>(nSteps);
            const float r = r0 + t * (r1 - r0), z = z0 + t * (z1 - z0);
            for (int j = 0; j < Sides; ++j) {
                const float fAngle = 2 * std::numbers::pi_v<float> * static_cast<float>(j) / Sides;
                surface.points.emplace_back(r * std::cos(fAngle), r * std::sin(fAngle), z);
                if (nRings == 0)
                    continue;
                // The remainder closes the ring: point 299 is joined to point 0.
                const int a = nRings * Sides + j, b = nRings * Sides + (j + 1) % Sides;
                surface.faces.push_back({a - Sides, a, b - Sides});
                surface.faces.push_back({b - Sides, a, b});
            }
        }
    }
    return surface;
}

TEST(Crowns, NoTeethAreFoundWhereThereAreNone)
{
    for (const Fixtures::Surface& surface : {Fixtures::Surface(), Fixtures::Box({-30, -20, 0}, {30, 20, 9}),
                                             TurnedBase(), Fixtures::Sphere({}, 2, 400)}) {
        const GeometryObjectRef pObject = MakeObject(surface);
        const Crowns crowns(pObject->vecVertices, pObject->GetRelief().cusps, {});
        // One answer out of the three is enough to fail. The empty surface has to pass through as
        // well.
        EXPECT_FALSE(crowns.GetRowEnd(true) || crowns.GetRowEnd(false) || crowns.GetReach({0, 0, 1}));
    }
}

} // namespace
} // namespace Kiru::Geometry

/*
 * Checks which faces FindFacesOfFlaps takes for cheek, lip, tongue or table in a scan of a jaw,
 * and which it has to leave, such as ridges, worn teeth and what surrounds a socket. Tests add
 * shapes with Join or GrowSheet; both keep the jaw's faces in front, so an index from nJaw on
 * belongs to the shape. Label 0 is gum, others are teeth. Teeth point to lower z in an upper jaw
 * and to higher z in a lower one, hence the signs that change with bUpper.
 */
#include "kiru/surface/crowns.h"
#include "kiru/surface/flaps.h"
#include "tests/support/fixtures/teeth.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <cfloat>
#include <cmath>
#include <functional>
#include <map>
#include <numbers>
#include <set>
#include <span>
#include <tuple>
#include <utility>

namespace Kiru::Geometry
{
namespace
{

// Indices in the result are used on scan.faces, so MakeObject has to keep the faces in their
// order. Some tests also compare the result with an ascending list or use binary_search on it, so
// it has to be sorted.
std::vector<uint32_t> FindFlaps(const Fixtures::Surface& scan, bool bUpper)
{
    const GeometryObjectRef pScan = MakeObject(scan);
    return FindFacesOfFlaps(pScan->vecVertices, pScan->vecFaces, pScan->GetRelief(), bUpper);
}

/// As many scanners deliver it: the bite rises to the back.
Fixtures::Surface Tilt(Fixtures::Surface scan, bool bUpper)
{
    Math::Matrix turn;
    // The jaws turn opposite ways because their teeth point opposite ways. Ten degrees mustn't
    // change what is found.
    turn.RotateX(bUpper ? -10 : 10);
    for (Math::Point& p : scan.points)
        p = p * turn;
    return scan;
}

/// Cheek is never whole: the scan ends in it.
Fixtures::Surface OpenEnds(Fixtures::Surface plate)
{
    // Takes the lids off a box: faces whose corners share one z. Comparing floats exactly works as
    // the corners of a lid have the same value. The walls span two heights and stay.
    std::erase_if(plate.faces, [&](const auto& face) {
        return std::ranges::all_of(face, [&](int v) { return plate.points[v].z == plate.points[face[0]].z; });
    });
    return plate;
}

TEST(Flaps, AreWhatStandsInTheBiteBesideTheTeeth)
{
    // Shapes whose lids were taken off have to go; closed boxes have to stay, even one that stands
    // as high.
    struct Case {
        const char* title;
        Fixtures::Surface plate;
        bool bFlap;
    };
    // All of them go through the biting plane.
    const Case cases[] = {
        {"cheek behind the last tooth", OpenEnds(Fixtures::Box({20, 12, -8}, {30, 13, 8})), true},
        {"cheek that leans on the last tooth", OpenEnds(Fixtures::Box({22, 6, -4}, {28, 7, 8})), true},
        {"a smooth tooth, without an edge", Fixtures::Box({20, 12, -2}, {30, 13, 2}), false},
        {"one with a bare neck", Fixtures::Box({20, 12, -2}, {30, 13, 7}), false},
        {"the scan body of an implant, in long faces", Fixtures::Box({24, 12, -8}, {28, 16, 8}), false},
        {"something loose far from all teeth", OpenEnds(Fixtures::Box({60, 40, -8}, {70, 44, 8})), true},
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
                // bFlap in the condition leaves the list empty for what has to stay. Comparing
                // whole lists also shows that no face of the jaw was taken.
                for (size_t f = pJaw->surface.faces.size(); f < scan.faces.size() && bFlap; ++f)
                    expected.push_back(static_cast<uint32_t>(f));
                EXPECT_EQ(FindFlaps(scan, pJaw->bUpper), expected);
                EXPECT_EQ(FindFlaps(Tilt(scan, pJaw->bUpper), pJaw->bUpper), expected) << "tilted";
            }
        }
    }
}

/// From the border of the gum, where the function says so, with a row of points for each way from there.
Fixtures::Surface GrowSheet(Fixtures::Surface jaw, const std::function<bool(const Math::Point&)>& isFoot,
                            std::span<const Math::Vector> rows)
{
    // From a point of the border to the first point of its column. Edges that meet at a point
    // share the column, so the strips of neighbouring edges hang together.
    std::map<int, int> columns;
    const auto getColumn = [&](int v) {
        // The number of points so far is where a new column will begin. For a known point
        // try_emplace keeps the old start, and bNew stops the loop from adding the points again.
        const auto [column, bNew] = columns.try_emplace(v, std::ssize(jaw.points));
        for (size_t i = 0; bNew && i < rows.size(); ++i)
            jaw.points.push_back(jaw.points[v] + rows[i]);
        return column->second;
    };
    for (const Mesh::BorderEdge& edge : Fixtures::ToMesh(jaw).GetBorderEdges()) {
        // Just the start of an edge is asked, so the sheet may end one edge beyond the limit.
        if (!isFoot(jaw.points[edge.nFrom]))
            continue;
        int a = edge.nFrom, b = edge.nTo;
        const int nFrom = getColumn(a), nTo = getColumn(b);
        // Two triangles a row, from the foot outwards, and one edge after the other. Tests rely on
        // that order: with R rows, face f of the sheet belongs to row f / 2 % R, counted from 0.
        // The offsets in rows count from the foot, not from the row before.
        for (int i = 0; i < std::ssize(rows); ++i) {
            // The first triangle runs from b to a, against the border edge, as neighbours wound
            // alike do.
            jaw.faces.insert(jaw.faces.end(), {{b, a, nFrom + i}, {b, nFrom + i, nTo + i}});
            a = nFrom + i;
            b = nTo + i;
        }
    }
    return jaw;
}

/// Rises beside the molars, and leans outwards. It may be folded, and hang down again.
Fixtures::Surface GrowCheek(const Fixtures::Surface& jaw, bool bUpper, float fHeight, bool bFolded)
{
    // Folded, the height follows min(i, 30 - i): with fHeight 40 a row is 2 high, so the sheet
    // rises to 30 at row 15 and hangs back to 20 at row 20. Meanwhile it leans out by 4.
    constexpr int Rows = 20, Fold = 15;
    const float fRise = (bUpper ? -fHeight : fHeight) / Rows;
    std::vector<Math::Vector> rows;
    for (int i = 1; i <= Rows; ++i)
        rows.emplace_back(0.2f * static_cast<float>(i), 0,
                          fRise * static_cast<float>(bFolded ? std::min(i, 2 * Fold - i) : i));
    return GrowSheet(
        jaw, [](const Math::Point& p) { return p.x >= 25 && p.y >= 5 && p.y <= 20; }, rows);
}

TEST(Flaps, CheekThatHasGrownToTheGumGoesWithAllOfIt)
{
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    for (const Fixtures::LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
        // A low one is like any border of gum.
        for (const auto& [fHeight, bFolded, bGoes] : {std::tuple(30.0f, false, true),
                                                      {40.0f, true, true},
                                                      {32.0f, true, true},
                                                      {12.0f, false, true},
                                                      {4.0f, false, false}}) {
            const Fixtures::Surface scan = GrowCheek(pJaw->surface, pJaw->bUpper, fHeight, bFolded);
            SCOPED_TRACE(testing::Message() << pJaw->bUpper << " " << fHeight << bFolded);
            const std::vector<uint32_t> found = FindFlaps(scan, pJaw->bUpper);
            const size_t nJaw = pJaw->surface.faces.size();
            const auto nOfJaw = std::ranges::count_if(found, [&](uint32_t f) { return f < nJaw; });
            EXPECT_EQ(found.size() - nOfJaw, bGoes ? scan.faces.size() - nJaw : 0);
            // A corner of gum may hang on it, but no tooth.
            EXPECT_LE(nOfJaw, bGoes ? 2 : 0);
            EXPECT_TRUE(
                std::ranges::all_of(found, [&](uint32_t f) { return f >= nJaw || !pJaw->labels[f]; }));
        }
    }
}

TEST(Flaps, CheekBehindTheLastToothGoesWithAllOfIt)
{
    // It looks like a ridge that has lost its teeth.
    constexpr int Rows = 24;
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    for (const Fixtures::LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
        for (const float fOutwards : {0.2f, 0.4f}) {
            // Over 24 rows it rises 24, goes back 7.2 and outwards 4.8 or 9.6.
            std::vector<Math::Vector> rows;
            for (int i = 1; i <= Rows; ++i)
                rows.push_back(Math::Vector(fOutwards, 0.3f, pJaw->bUpper ? -1.0f : 1.0f) *
                               static_cast<float>(i));
            const Fixtures::Surface scan = GrowSheet(
                pJaw->surface, [](const Math::Point& p) { return p.x >= 22 && p.y >= 20; }, rows);
            const std::vector<uint32_t> found = FindFlaps(scan, pJaw->bUpper);
            const size_t nJaw = pJaw->surface.faces.size();
            const auto nOfJaw = std::ranges::count_if(found, [&](uint32_t f) { return f < nJaw; });
            EXPECT_EQ(found.size() - nOfJaw, scan.faces.size() - nJaw) << pJaw->bUpper << fOutwards;
            EXPECT_LE(nOfJaw, 2);
        }
    }
}

Math::Point GetMiddleOfTooth(const Fixtures::LabelledJaw& jaw, int nTooth)
{
    Math::BoundingBox box;
    // The first point replaces what the box holds, and later ones widen it. One corner a face is
    // enough for a middle. The tooth has to occur in labels, or the box isn't set.
    bool bFirst = true;
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        if (jaw.labels[f] != nTooth)
            continue;
        const Math::Point& p = jaw.surface.points[jaw.surface.faces[f][0]];
        if (std::exchange(bFirst, false))
            box.Set(p);
        box.Extend(p);
    }
    return box.GetCenter();
}

/// Smooth walls lead down from the gum line of a tooth whose die was taken out.
Fixtures::Surface TakeDieOut(const Fixtures::LabelledJaw& jaw, int nTooth)
{
    constexpr float Depth = 15;
    const Math::Point place = GetMiddleOfTooth(jaw, nTooth);
    // The faces of the tooth go and the points stay, which opens a border around the hole for
    // GrowSheet to start from.
    Fixtures::Surface rest{jaw.surface.points, {}};
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        if (jaw.labels[f] != nTooth)
            rest.faces.push_back(jaw.surface.faces[f]);
    }
    const Math::Vector down[] = {{0, 0, jaw.bUpper ? Depth : -Depth}};
    // Seen from above, the walls start within 8 of the tooth's middle, which keeps them off the
    // rest of the scan's border.
    return GrowSheet(
        rest, [&](const Math::Point& p) { return std::hypot(p.x - place.x, p.y - place.y) < 8; }, down);
}

TEST(Flaps, WhatStandsBesideTheSocketOfADieStays)
{
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    for (const Fixtures::LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
        // In the two-digit scheme for teeth these are an incisor, a premolar and a molar: 21, 24
        // and 26 above, 31, 34 and 36 below.
        for (const int nPosition : {1, 4, 6}) {
            SCOPED_TRACE(testing::Message() << pJaw->bUpper << " " << nPosition);
            const Fixtures::Surface scan = TakeDieOut(*pJaw, (pJaw->bUpper ? 20 : 30) + nPosition);
            EXPECT_EQ(FindFlaps(scan, pJaw->bUpper), std::vector<uint32_t>());
        }
    }
}

TEST(Flaps, CheekThatTurnsOverGoesHoweverLowItIs)
{
    // It shows its back to the other jaw where it leans over the gum. A narrow rag does as well.
    constexpr int Rows = 12;
    constexpr float Wide = 20, Narrow = 6;
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    for (const Fixtures::LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
        // Out by 4.5 and 5 in the first two rows, then back by 0.5 a row, until row 12 stands
        // straight over the foot, 6 up.
        std::vector<Math::Vector> rows;
        for (int i = 1; i <= Rows; ++i)
            rows.emplace_back(5 - 0.5f * std::abs(static_cast<float>(i) - 2), 0,
                              (pJaw->bUpper ? -0.5f : 0.5f) * static_cast<float>(i));
        for (const float fEnd : {Wide, Narrow}) {
            SCOPED_TRACE(testing::Message() << pJaw->bUpper << " " << fEnd);
            const Fixtures::Surface scan = GrowSheet(
                pJaw->surface, [&](const Math::Point& p) { return p.x >= 25 && p.y >= 5 && p.y <= fEnd; },
                rows);
            const size_t nJaw = pJaw->surface.faces.size();
            std::vector<uint32_t> found = FindFlaps(scan, pJaw->bUpper);
            EXPECT_TRUE(
                std::ranges::all_of(found, [&](uint32_t f) { return f >= nJaw || !pJaw->labels[f]; }));
            // Its foot lies as low as the gum.
            std::erase_if(found, [&](uint32_t f) { return f < nJaw; });
            const size_t nCheek = scan.faces.size() - nJaw;
            // Both bounds are 0 for the narrow rag, whose foot runs from y = 5 to 6, so nothing of
            // it may go. Of the wide one at least four fifths have to.
            EXPECT_GE(found.size(), fEnd == Wide ? nCheek * 4 / 5 : 0);
            EXPECT_LE(found.size(), fEnd == Wide ? nCheek : 0);
        }
    }
}

TEST(Flaps, CheekGoesWhoseEdgeIsAsSharpAsATooth)
{
    // Up beside the molars from a narrow border of gum, over, and down again outside.
    constexpr int Up = 18, Over = 4, Down = 4;
    constexpr float Gum = 11, Radius = 1;
    Fixtures::LabelledJaw jaw = Fixtures::GeneratedTeeth().lower;
    std::vector<std::array<int, 3>> faces;
    std::vector<uint8_t> labels;
    const float fTeeth = std::ranges::max(jaw.surface.points, {}, &Math::Point::z).z;
    // Drops gum whose first corner is 11 or more below the highest point of the jaw. labels is
    // filled in step with faces and is used from here on, as jaw.labels still has the old indices.
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        if (jaw.labels[f] != 0 || jaw.surface.points[jaw.surface.faces[f][0]].z > fTeeth - Gum) {
            faces.push_back(jaw.surface.faces[f]);
            labels.push_back(jaw.labels[f]);
        }
    }
    jaw.surface.faces = faces;
    std::vector<Math::Vector> rows;
    for (int i = 1; i <= Up + Over + Down; ++i) {
        // Straight up to 18, then half a turn of radius 1 in four rows: row 20 is the top, 19
        // high, and row 22 is back at 18, 2 further out. The last four rows lead down to 14.
        const float fTurn =
            std::numbers::pi_v<float> * static_cast<float>(std::clamp(i - Up, 0, Over)) / Over;
        rows.emplace_back(2 + Radius * (1 - std::cos(fTurn)), 0,
                          static_cast<float>(std::min(i, Up) - std::max(0, i - Up - Over)) +
                              Radius * std::sin(fTurn));
    }
    const Fixtures::Surface scan = GrowSheet(
        jaw.surface, [](const Math::Point& p) { return p.x >= 25 && p.y >= 5 && p.y <= 20; }, rows);
    const std::vector<uint32_t> found = FindFlaps(scan, false);
    EXPECT_TRUE(std::ranges::all_of(found, [&](uint32_t f) { return f >= labels.size() || !labels[f]; }));
    // What is left of the cheek has to end below the tips of the teeth. binary_search needs found
    // in ascending order.
    float fHighest = -FLT_MAX;
    for (size_t f = labels.size(); f < scan.faces.size(); ++f) {
        if (!std::ranges::binary_search(found, f))
            fHighest = std::max(fHighest, scan.points[scan.faces[f][0]].z);
    }
    EXPECT_LT(fHighest, fTeeth);
}

TEST(Flaps, ALipGoesThatIsNoHigherThanTheTeethBehindIt)
{
    // The rows fall by 1 a step for 5 steps, then rise by 1: -5 at row 5, 0 at row 10, 8 at row
    // 18. Meanwhile they go 0.6 a step to the front.
    constexpr int Strips = 4, Foot = 5, Rows = 18;
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    for (const Fixtures::LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
        const float fUp = pJaw->bUpper ? -1.0f : 1.0f;
        std::vector<Math::Vector> rows;
        for (int i = 1; i <= Rows; ++i)
            rows.emplace_back(0, -0.6f * static_cast<float>(i),
                              fUp * static_cast<float>(std::max(-i, i - 2 * Foot)));
        // Every other strip, 4 wide: x from -8 to -4, 0 to 4 and 8 to 12. An odd negative strip
        // gives -1, which isn't 0 either, so it is left out like a positive one.
        const auto isFoot = [](const Math::Point& p) {
            return std::abs(p.x) < 12 && p.y < -20 && std::lround(std::floor(p.x / Strips)) % 2 == 0;
        };
        const Fixtures::Surface scan = GrowSheet(pJaw->surface, isFoot, rows);
        const size_t nJaw = pJaw->surface.faces.size();
        std::vector<uint8_t> goes(scan.faces.size());
        for (const uint32_t f : FindFlaps(scan, pJaw->bUpper))
            goes[f] = true;
        // The first five rows lead down to the valley, two faces each, so the first face to go is
        // the one at 10 in the sheet. That also rules out a face of the jaw, which would come
        // sooner.
        EXPECT_EQ(std::ranges::find(goes, true) - goes.begin(), nJaw + 2 * Foot)
            << "gum, or before the valley";
        for (size_t f = nJaw; f < goes.size(); ++f) {
            const size_t nRow = (f - nJaw) / 2 % Rows;
            EXPECT_TRUE(goes[f] || nRow <= Foot) << pJaw->bUpper << " row " << nRow;
        }
    }
}

TEST(Flaps, ATableGoesThatHasGrownToTheGum)
{
    constexpr int Rows = 24, Down = 4, Gum = 8;
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    for (const Fixtures::LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
        const float fDown = pJaw->bUpper ? 2.0f : -2.0f;
        // Down by 8 in four rows, then level and outwards by 1 a row, to 20.
        std::vector<Math::Vector> rows;
        for (int i = 1; i <= Rows; ++i)
            rows.emplace_back(std::max(0, i - Down), 0, fDown * static_cast<float>(std::min(i, Down)));
        const Fixtures::Surface scan = GrowSheet(
            pJaw->surface, [](const Math::Point& p) { return p.x >= 25 && p.y <= 20; }, rows);
        const size_t nJaw = pJaw->surface.faces.size();
        std::vector<uint8_t> goes(scan.faces.size());
        for (const uint32_t f : FindFlaps(scan, pJaw->bUpper))
            goes[f] = true;
        EXPECT_EQ(std::find(goes.begin(), goes.begin() + nJaw, true) - goes.begin(), nJaw) << "of the jaw";
        for (size_t f = nJaw; f < goes.size(); ++f) {
            const size_t nRow = (f - nJaw) / 2 % Rows;
            // Four rows down and eight of the level part may pass for gum; from row 12 on it has
            // to go.
            EXPECT_TRUE(goes[f] || nRow < Down + Gum) << pJaw->bUpper << " row " << nRow;
        }
    }
}

TEST(Flaps, AStripGoesThatHangsOnTheBorderHoweverItLeans)
{
    // In millimetres. The scan ends soon below the teeth, and has a fold there like any vestibule.
    constexpr float Crown = 10, GumLeft = 0.2f;
    constexpr int Vestibule = 7;
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    for (const Fixtures::LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
        Fixtures::Surface jaw = pJaw->surface;
        // The part of z beyond 10 shrinks to a fifth, so -20 becomes -12.
        for (Math::Point& p : jaw.points)
            p.z -= std::copysign((1 - GumLeft) * std::max(0.0f, std::abs(p.z) - Crown), p.z);
        const size_t nJaw = jaw.faces.size();
        // At 60 degrees a row of length 1 still rises by 0.5; at 90 it goes straight out. The last
        // case is no longer than the fold of a vestibule.
        for (const auto& [fLean, nRows] :
             {std::pair(60.0f, 16), {70.0f, 16}, {80.0f, 16}, {90.0f, 16}, {80.0f, Vestibule}}) {
            SCOPED_TRACE(testing::Message() << pJaw->bUpper << " " << fLean << " " << nRows);
            const float fTurn = fLean * std::numbers::pi_v<float> / 180;
            std::vector<Math::Vector> rows;
            for (int i = 1; i <= nRows; ++i)
                rows.push_back(Math::Vector(std::sin(fTurn), 0, (pJaw->bUpper ? -1 : 1) * std::cos(fTurn)) *
                               static_cast<float>(i));
            const Fixtures::Surface scan = GrowSheet(
                jaw, [](const Math::Point& p) { return p.x >= 20 && p.y >= -10 && p.y <= 15; }, rows);
            std::vector<uint8_t> goes(scan.faces.size());
            for (const uint32_t f : FindFlaps(scan, pJaw->bUpper))
                goes[f] = true;
            EXPECT_LE(std::count(goes.begin(), goes.begin() + nJaw, true), 2) << "of the jaw";
            for (size_t f = nJaw; f < goes.size(); ++f) {
                const auto nRow = static_cast<int>((f - nJaw) / 2 % rows.size());
                EXPECT_TRUE(goes[f] || nRow < Vestibule) << "row " << nRow;
            }
            // The strip of 7 rows has to stay, and the jaw with it: nothing at all may be found.
            // The longer ones have to lose something, by the loop above their rows from 7 on.
            EXPECT_EQ(std::ranges::count(goes, true) > 0, nRows > Vestibule);
        }
    }
}

/// Behind the last tooth, and higher than the teeth.
Fixtures::Surface MakeRidge(float fUp)
{
    // An arch of 25 points across, 10 wide, from -8 at its sides to 3 on top, and drawn along y
    // from 12 to 49.
    constexpr int Length = 50, Points = 25;
    constexpr float Middle = 25, HalfWidth = 5, Foot = -8, Height = 11;
    Fixtures::Surface surface;
    for (int y = 12; y < Length; ++y) {
        for (int i = 0; i < Points; ++i) {
            const float fAngle = std::numbers::pi_v<float> * static_cast<float>(i) / (Points - 1);
            const auto v = static_cast<int>(surface.points.size());
            surface.points.emplace_back(Middle - HalfWidth * std::cos(fAngle), y,
                                        fUp * (Foot + Height * std::sin(fAngle)));
            if (v >= Points && i > 0)
                surface.faces.insert(surface.faces.end(),
                                     {{v - 1 - Points, v - Points, v}, {v - 1 - Points, v, v - 1}});
        }
    }
    return surface;
}

/// As high as that in the middle of the arch, and open below.
Fixtures::Surface MakeTongue(float fTop, float fBottom, float fFolds = 0, float fHalfWidth = 10)
{
    constexpr int Around = 60, Rings = 20;
    constexpr float HalfLength = 14, Back = 10;
    Fixtures::Surface tongue;
    for (int i = 0; i <= Rings; ++i) {
        for (int k = 0; k < Around; ++k) {
            // fUp ends at 20 / 21 of a right angle. The last ring stays open, about 0.75 to each
            // side for a half width of 10, so its points don't fall together at the pole.
            const float fAngle = 2 * std::numbers::pi_v<float> * k / Around,
                        fUp = std::numbers::pi_v<float> / 2 * i / (Rings + 1);
            // Folds lift blocks of two rings by two points in a chequered pattern, which gives the
            // dome sharp steps.
            tongue.points.emplace_back(fHalfWidth * std::cos(fAngle) * std::cos(fUp),
                                       Back + HalfLength * std::sin(fAngle) * std::cos(fUp),
                                       fBottom + (fTop - fBottom) * std::sin(fUp) +
                                           fFolds * static_cast<float>((i / 2 + k / 2) % 2));
            const int v = i * Around + k, next = i * Around + (k + 1) % Around;
            if (i < Rings)
                tongue.faces.insert(tongue.faces.end(),
                                    {{v, next + Around, next}, {v, v + Around, next + Around}});
        }
    }
    return tongue;
}

TEST(Flaps, TongueBetweenTheLowerTeethGoesThoughItIsNoHigherThanThey)
{
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    const size_t nJaw = teeth.lower.surface.faces.size();
    const Fixtures::Surface tongue = MakeTongue(-3, -12);
    const std::vector<uint32_t> found = FindFlaps(Join(teeth.lower.surface, tongue), false);
    EXPECT_EQ(found.size(), tongue.faces.size());
    EXPECT_TRUE(std::ranges::all_of(found, [&](uint32_t f) { return f >= nJaw; }));
    // Folds as sharp as cusps make no tooth of it.
    EXPECT_FALSE(FindFlaps(Join(teeth.lower.surface, MakeTongue(-3, -12, 1)), false).empty());
    // It may hide all gum that lies deeper than its own edge.
    Fixtures::Surface seen = teeth.lower.surface;
    // Leaves the gum down to -8, the height at which the next tongue, 16 to each side, has its
    // edge.
    std::erase_if(seen.faces, [&](const auto& face) { return seen.points[face[0]].z < -8; });
    EXPECT_FALSE(FindFlaps(Join(seen, MakeTongue(-3.2f, -8, 0, 16)), false).empty());
    // The floor of the mouth, flat, and as steep as it is in plaster.
    for (const float fTop : {-16.0f, -10.0f})
        EXPECT_TRUE(FindFlaps(Join(teeth.lower.surface, MakeTongue(fTop, -18)), false).empty()) << fTop;
}

TEST(Flaps, AWornLastToothStaysThoughTongueHasGrownToIt)
{
    // In millimetres: as round as a ball of this radius, and lower than its neighbours.
    constexpr float Radius = 5, Top = -2;
    const Fixtures::LabelledJaw jaw = Fixtures::GeneratedTeeth().lower;
    const int nLast = jaw.GetToothNumbers().back();
    Fixtures::Surface scan = jaw.surface;
    // A set, so that a point shared by several faces counts once in the mean.
    std::set<int> ofTooth;
    Math::Vector sum;
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        if (jaw.labels[f] == nLast)
            ofTooth.insert(scan.faces[f].begin(), scan.faces[f].end());
    }
    for (const int v : ofTooth)
        sum += scan.points[v] - Math::Point();
    const Math::Point middle = Math::Point() + sum / static_cast<float>(ofTooth.size());
    int nBesideTongue = *ofTooth.begin();
    for (const int v : ofTooth) {
        Math::Point& p = scan.points[v];
        // A ball with its top at -2: at 3 from the middle fUp is 4, so the point may be no higher
        // than -3, and from 5 on no higher than -7. min lowers points but doesn't raise them.
        const float fAway = std::hypot(p.x - middle.x, p.y - middle.y),
                    fUp = std::sqrt(std::max(0.0f, Radius * Radius - fAway * fAway));
        p.z = std::min(p.z, Top - Radius + fUp);
        // Of the points above -5, takes the one nearest to x = 0, where the tongue lies.
        if (p.z > -5 && std::abs(p.x) < std::abs(scan.points[nBesideTongue].x))
            nBesideTongue = v;
    }
    scan = Join(scan, MakeTongue(-3, -12));
    // The last point of the tongue, on its top ring, since Join has just put the tongue at the
    // end. One triangle from the tooth to two points there makes a single piece of both.
    const auto nTongue = static_cast<int>(scan.points.size()) - 1;
    scan.faces.push_back({nBesideTongue, nTongue, nTongue - 1});
    const std::vector<uint32_t> found = FindFlaps(scan, false);
    EXPECT_GT(found.size(), scan.faces.size() - jaw.labels.size() - 2);
    EXPECT_LE(std::ranges::count_if(found, [&](uint32_t f) { return f < jaw.labels.size(); }), 2);
}

TEST(Flaps, ARidgeWithoutTeethStays)
{
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    // Nobody misses a corner of its end, of some square millimetres.
    constexpr size_t Corner = 8;
    EXPECT_LE(FindFlaps(Join(teeth.upper.surface, MakeRidge(-1)), true).size(), Corner);
    EXPECT_LE(FindFlaps(Join(teeth.lower.surface, MakeRidge(1)), false).size(), Corner);
}

TEST(Flaps, AJawWithoutTeethStaysWhole)
{
    // What is left of a molar is as sharp as a cusp, but nobody bites on it.
    constexpr float Left = 4, Rise = 0.4f;
    const Fixtures::LabelledJaw jaw = Fixtures::GeneratedTeeth().lower;
    Fixtures::Surface scan = jaw.surface;
    Math::Point tip(0, 0, -FLT_MAX);
    for (size_t f = 0; f < jaw.labels.size(); ++f) {
        const Math::Point& p = scan.points[scan.faces[f][0]];
        if (jaw.labels[f] == 46 && p.z > tip.z)
            tip = p;
    }
    // Keeps faces whose first corner is within 4 of the tip; the gum and teeth further away go.
    std::erase_if(scan.faces, [&](const auto& face) { return scan.points[face[0]].Distance(tip) > Left; });
    Fixtures::Surface ridge = MakeRidge(1);
    // Lifts the ridge by 4.8 at its front end and by 19.6 at its back.
    for (Math::Point& p : ridge.points)
        p.z += Rise * p.y;
    scan = Join(scan, ridge);

    // The stump must still have a cusp that counts as biting, or the next check wouldn't try what
    // it is for.
    ASSERT_FALSE(FindBitingCusps(MakeObject(scan)->GetRelief().cusps, {0, 0, -1}).empty());
    EXPECT_TRUE(FindFlaps(scan, false).empty());
}

/// Without teeth, and with something that has grown to its gum on one side: cheek, say, or the table.
Fixtures::Surface MakeToothlessJaw(float fUp, float fGrown, float fRise)
{
    // The crest is a half circle of radius 24 around y = -6, with a straight leg behind it on
    // either side. Gum reaches 11 to both sides of the crest.
    constexpr float Aside = 24, Front = -30, Gum = 11, Height = 9, HalfWidth = 6;
    constexpr int Width = 60, Length = 50;
    const auto getAway = [](float x, float y) {
        // From the crest, which is straight on both sides.
        const float fBack = std::max(0.0f, y - (Front + Aside));
        return fBack > 0 ? std::abs(x) - Aside : std::hypot(x, y - (Front + Aside)) - Aside;
    };
    Fixtures::Surface surface;
    for (int y = -Length; y <= Length / 2; ++y) {
        for (int x = -Width; x <= Width; ++x) {
            const float fAway = getAway(static_cast<float>(x), static_cast<float>(y));
            // Each cell gets a point, with or without faces, so a row has 121 points, and v - 122
            // is the diagonal neighbour in the row before.
            const auto v = static_cast<int>(surface.points.size());
            const float fBeyond = std::max(0.0f, fAway - Gum);
            // The height is 9 on the crest and about 3.3 at 6 from it; beyond 11 it climbs by
            // fRise for each unit.
            surface.points.emplace_back(
                x, y, fUp * (Height * std::exp(-fAway * fAway / (HalfWidth * HalfWidth)) + fRise * fBeyond));
            const bool bGrown = x > 0 && y > 0 && y < 20 && fBeyond < fGrown;
            if (x > -Width && y > -Length && (std::abs(fAway) < Gum || (fAway > 0 && bGrown)))
                surface.faces.insert(surface.faces.end(), {{v - 2 * Width - 2, v - 2 * Width - 1, v},
                                                           {v - 2 * Width - 2, v, v - 1}});
        }
    }
    if (fUp < 0)
        return surface;
    // The winding above suits fUp = -1. Turning z over turns the faces as well, so two corners are
    // swapped to turn them back.
    for (auto& face : surface.faces)
        std::swap(face[1], face[2]);
    return surface;
}

TEST(Flaps, WhatHasGrownToAToothlessJawGoes)
{
    for (const bool bUpper : {true, false}) {
        const float fUp = bUpper ? -1.0f : 1.0f;
        EXPECT_TRUE(FindFlaps(MakeToothlessJaw(fUp, 0, 0), bUpper).empty());
        for (const float fRise : {0.0f, 0.5f, 1.5f}) {
            const Fixtures::Surface scan = MakeToothlessJaw(fUp, 20, fRise);
            const std::vector<uint32_t> found = FindFlaps(scan, bUpper);
            // The patch has 20 columns by 19 rows of two faces, 760, so more than half of that has
            // to go. No face may begin at x = 30 or less, as the crest is at 24.
            EXPECT_GT(found.size(), 400) << bUpper << " " << fRise;
            for (const uint32_t f : found)
                EXPECT_GT(scan.points[scan.faces[f][0]].x, 30) << bUpper << " " << fRise;
        }
    }
}

TEST(Flaps, ARidgeStaysFarFromTheFewTeethThatAreLeft)
{
    constexpr float Aside = 24, Height = 9;
    for (const bool bUpper : {true, false}) {
        const float fUp = bUpper ? -1.0f : 1.0f;
        std::vector<Cusp> cusps;
        const auto addCusp = [&](float x, float y) {
            cusps.push_back({{x, y, fUp * Height}, true, {0, 0, fUp}});
        };
        // A quarter of the arch, on the crest from (-24, -6) to (0, -30); the ridge elsewhere has
        // no teeth.
        for (int nDegrees = 0; nDegrees <= 90; nDegrees += 2) {
            const float fAngle = static_cast<float>(nDegrees) * std::numbers::pi_v<float> / 180;
            addCusp(-Aside * std::cos(fAngle), -6 - Aside * std::sin(fAngle));
        }
        // A sharp fold of gum, on the inside of the other side.
        for (int y = -8; y < -2; ++y)
            addCusp(10, static_cast<float>(y));
        // Nothing has grown to this jaw, so a face that is found would belong to its ridge or gum.
        // The cusps are handed in by the test, and just the samples come from the relief.
        const GeometryObjectRef pScan = MakeObject(MakeToothlessJaw(fUp, 0, 0));
        EXPECT_TRUE(FindFacesOfFlaps(pScan->vecVertices, pScan->vecFaces, pScan->GetRelief().samples, cusps,
                                     {0, 0, -fUp})
                        .empty())
            << bUpper;
    }
}

} // namespace
} // namespace Kiru::Geometry

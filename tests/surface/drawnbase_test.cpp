/*
 * Checks which faces FindDrawnBase marks as a base that was drawn below a scan, and that it marks
 * none on a bare scan or on plaster. The models grow from generated teeth: PutOnTable, DrawDown
 * and AddFoot append to the surface, so the scan's faces keep the lowest indices and the base lies
 * behind them. An upper jaw's teeth point to lower z, so its floor is at the greatest z, and
 * heights are measured back from there.
 */
#include "kiru/math/matrix.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/drawnbase.h"
#include "kiru/surface/repair/smoothborder.h"
#include "tests/support/fixtures/plaster.h"
#include "tests/support/fixtures/teeth.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <cfloat>
#include <cmath>
#include <functional>

namespace Kiru::Geometry
{
namespace
{

/// The scan's own faces come first.
std::vector<uint8_t> ExpectAllButScan(const GeometryObject& model, size_t nOfScan)
{
    const std::vector<uint8_t> found = FindDrawnBase(model.vecVertices, model.vecFaces).faces;
    EXPECT_EQ(found.size(), model.vecFaces.size());
    // EXPECT_EQ lets the test go on, so a result of the wrong size, such as the empty one for no
    // base, has to leave before begin is formed past its end.
    if (found.size() != model.vecFaces.size())
        return {};
    const auto begin = found.begin() + static_cast<std::ptrdiff_t>(nOfScan);
    EXPECT_EQ(std::count(begin, found.end(), 0), 0);
    // A triangle of gum may be as upright.
    EXPECT_LE(std::count(found.begin(), begin, 1), 5);
    return found;
}

TEST(DrawnBase, IsFoundToTheTriangleWhicheverWayTheModelLies)
{
    const Fixtures::Dentition teeth = Fixtures::GeneratedTeeth();
    for (const bool bUpper : {true, false}) {
        const Fixtures::LabelledJaw& scan = bUpper ? teeth.upper : teeth.lower;
        const GeometryObjectRef pScan = MakeObject(scan.surface);
        EXPECT_TRUE(FindDrawnBase(pScan->vecVertices, pScan->vecFaces).faces.empty());
        for (const bool bFloor : {true, false}) {
            SCOPED_TRACE(std::string(bUpper ? "upper" : "lower") + (bFloor ? ", closed" : ", open"));
            Fixtures::LabelledJaw jaw = scan;
            Fixtures::PutOnTable(jaw, bFloor);
            Fixtures::Surface model = jaw.surface;
            Math::Matrix turn;
            // After the turn no axis points to the floor. The shift before it depends on x and y
            // alone, so a point and the one straight below it move alike, by up to 0.5 each way,
            // and the walls stay upright.
            turn.RotateX(70);
            turn.RotateY(bUpper ? 160 : 20);
            // A scan ends raggedly, and so do the walls below it.
            for (Math::Point& p : model.points)
                p = (p + Math::Vector(std::sin(50 * p.y) / 2, std::sin(50 * p.x) / 2, 0)) * turn;
            const GeometryObjectRef pModel = MakeObject(model);
            const std::vector<uint8_t> found = ExpectAllButScan(*pModel, scan.labels.size());
            // Moves points in place. The results are then compared face by face, so the order of
            // the faces has to survive it.
            SmoothScanBorder(pModel->vecVertices, pModel->vecFaces, 5);
            EXPECT_EQ(FindDrawnBase(pModel->vecVertices, pModel->vecFaces).faces, found)
                << "edges were aligned";

            // Plaster may have been cut as straight on one side.
            for (size_t i = scan.surface.points.size(); i < jaw.surface.points.size(); ++i)
                jaw.surface.points[i].x *= jaw.surface.points[i].x > 0 ? 1.1f : 1.0f;
            // Added points with x > 0 are now 1.1 times as far out, so the walls lean on that side
            // and are upright on the other. That is too little for a drawn base.
            const GeometryObjectRef pPlaster = MakeObject(jaw.surface);
            EXPECT_TRUE(FindDrawnBase(pPlaster->vecVertices, pPlaster->vecFaces).faces.empty());
        }
    }
}

/// A foot under the floor of an upper model, or a hole in it with a negative height. Its sides lean.
void AddFoot(Fixtures::LabelledJaw& jaw, const Math::Point& place, float fHeight)
{
    // Two rings of 16 points and one in the middle of the end, which must be added last: nMiddle
    // is fixed as nFirst + 32 before they exist.
    constexpr int Corners = 16;
    auto& [points, faces] = jaw.surface;
    const int nFirst = static_cast<int>(points.size()), nMiddle = nFirst + 2 * Corners;
    // From radius 3 at the floor to 2 at the end. Greater z is lower here, so a positive height
    // stands out below the floor and a negative one goes up into the model.
    for (const auto& [fRadius, fBelow] : {std::pair(3.0f, 0.0f), std::pair(2.0f, fHeight)}) {
        for (int i = 0; i < Corners; ++i) {
            const float fAngle = static_cast<float>(i) * 6.2831853f / Corners;
            points.push_back(place +
                             Math::Vector(fRadius * std::cos(fAngle), fRadius * std::sin(fAngle), fBelow));
        }
    }
    points.push_back(place + Math::Vector(0, 0, fHeight));
    // One triangle of the end and two of the side for each corner, 48 in all. The floor itself
    // isn't cut open.
    for (int i = 0; i < Corners; ++i) {
        const int nRim = nFirst + i, nNextRim = nFirst + (i + 1) % Corners;
        const int nEnd = nRim + Corners, nNextEnd = nNextRim + Corners;
        faces.insert(faces.end(),
                     {{nMiddle, nNextEnd, nEnd}, {nEnd, nNextEnd, nNextRim}, {nEnd, nNextRim, nRim}});
    }
    // New faces get label 0, so that there is still one label a face.
    jaw.labels.resize(faces.size());
}

struct Ring {
    /// Above the floor.
    float fHeight;
    /// As a share of the border's.
    float fWidth;
    bool bFloor;
};

/// Draws the border of an upper jaw down from one ring to the next.
void DrawDown(Fixtures::LabelledJaw& jaw, float zFloor, std::span<const Ring> rings)
{
    std::vector<Math::Point>& points = jaw.surface.points;
    // These are copies, taken before the rings are added, so the middle stays that of the scan.
    const auto [front, back] = std::ranges::minmax(points, {}, &Math::Point::y);
    const float yMiddle = (front.y + back.y) / 2;
    float fBefore = 1;
    for (const auto& [fHeight, fWidth, bFloor] : rings) {
        const size_t nBefore = points.size();
        Fixtures::PutOnTable(jaw, bFloor);
        // Moves just the points that this ring has added. Their x and y come from the ring before,
        // which was already scaled, so its width is divided out: from 1.06 to 1.08 the factor is
        // 1.08 / 1.06.
        for (size_t i = nBefore; i < points.size(); ++i)
            points[i] = {points[i].x * fWidth / fBefore, yMiddle + (points[i].y - yMiddle) * fWidth / fBefore,
                         zFloor - fHeight};
        fBefore = fWidth;
    }
}

TEST(DrawnBase, EndsAtItsLedgeHoweverItsEdgesAreRounded)
{
    constexpr float Ledge = 7, BelowScan = 12;
    Fixtures::LabelledJaw jaw = Fixtures::GeneratedTeeth().upper;
    std::vector<Math::Point>& points = jaw.surface.points;
    const float zFloor = std::ranges::max(points, {}, &Math::Point::z).z + BelowScan;
    const auto [front, back] = std::ranges::minmax(points, {}, &Math::Point::y);
    const float yMiddle = (front.y + back.y) / 2;
    // Straight down to 7 above the floor, then out by 6 % at that height, which makes the ledge.
    // The bulge to 1.08 and back rounds the edges.
    const Ring rings[] = {
        {Ledge, 1, false}, {Ledge, 1.06f, false}, {6, 1.08f, false}, {4, 1.08f, false}, {0, 1.06f, true}};
    DrawDown(jaw, zFloor, rings);
    // On feet, and with holes for magnets that are deeper than the ledge, it is the same.
    for (const float fFoot : {0.0f, 3.0f, -Ledge - 1}) {
        SCOPED_TRACE(fFoot);
        Fixtures::LabelledJaw standing = jaw;
        for (const float x : {-15.0f, -5.0f, 5.0f, 15.0f}) {
            if (fFoot != 0)
                AddFoot(standing, {x, yMiddle, zFloor}, fFoot);
        }
        const GeometryObjectRef pModel = MakeObject(standing.surface);
        const auto [found, bLedge, toFloor] = FindDrawnBase(pModel->vecVertices, pModel->vecFaces);
        ASSERT_EQ(found.size(), pModel->vecFaces.size());
        EXPECT_TRUE(bLedge);
        EXPECT_NEAR(toFloor.z, 1, 1e-6);
        EXPECT_EQ(pModel->GetRelief().toBase, toFloor) << "printed, it lies on that";
        // Faces of feet and holes come after these, and all of them must be in the base.
        const size_t nPlain = jaw.surface.faces.size();
        EXPECT_EQ(std::count(found.begin() + static_cast<std::ptrdiff_t>(nPlain), found.end(), 0), 0);
        // The greatest height in a marked face and the least in an unmarked one must both be 7:
        // the base reaches up to the ledge, and the walls above it stay out.
        float fHighest = 0, fLowest = FLT_MAX;
        for (size_t f = 0; f < nPlain; ++f) {
            for (const uint32_t v : pModel->vecFaces[f].nVertices) {
                const float fHeight = zFloor - pModel->vecVertices[v].ptPosition.z;
                if (found[f])
                    fHighest = std::max(fHighest, fHeight);
                else
                    fLowest = std::min(fLowest, fHeight);
            }
        }
        EXPECT_FLOAT_EQ(fHighest, Ledge);
        EXPECT_FLOAT_EQ(fLowest, Ledge);
    }
}

TEST(DrawnBase, IsAllBelowItsWallsWhateverTheFloorIsLike)
{
    constexpr float BelowScan = 12;
    const Fixtures::LabelledJaw scan = Fixtures::GeneratedTeeth().upper;
    const float zFloor = std::ranges::max(scan.surface.points, {}, &Math::Point::z).z + BelowScan;
    const struct {
        const char* title;
        std::vector<Ring> rings;
        std::function<float(const Math::Point&)> getDepth;
    } cases[] = {
        {"askew", {{0, 1, true}}, [](const Math::Point& p) { return 0.05f * p.x + 0.03f * p.y; }},
        {"wavy", {{0, 1, true}}, [](const Math::Point& p) { return std::sin(p.x) * std::cos(p.y); }},
        {"rounded", {{1, 1, false}, {0.3f, 0.99f, false}, {0, 0.97f, true}}, [](const auto&) { return 0; }}};
    for (const auto& [title, rings, getDepth] : cases) {
        SCOPED_TRACE(title);
        Fixtures::LabelledJaw jaw = scan;
        DrawDown(jaw, zFloor, rings);
        // Moves the floor's own points and leaves the rest; the scan ends 12 above. Askew, a point
        // at x = 20, y = 10 sinks by 1 + 0.3 = 1.3.
        for (Math::Point& p : jaw.surface.points)
            p.z += p.z > zFloor - 0.01f ? getDepth(p) : 0;
        const GeometryObjectRef pModel = MakeObject(jaw.surface);
        ExpectAllButScan(*pModel, scan.labels.size());
    }
}

TEST(DrawnBase, IsAllThatAScannerDidNotSeeFromAbove)
{
    // It sees no more of the front.
    constexpr float Crown = 9, BelowScan = 12;
    Fixtures::LabelledJaw scan = Fixtures::GeneratedTeeth().upper;
    const float zTips = std::ranges::min(scan.surface.points, {}, &Math::Point::z).z;
    // The points stay although faces go, so that the indices in the remaining faces are still
    // valid.
    Fixtures::Surface seen{scan.surface.points, {}};
    for (const auto& face : scan.surface.faces) {
        if (std::ranges::all_of(face, [&](int v) { return seen.points[v].z < zTips + Crown; }))
            seen.faces.push_back(face);
    }
    scan.surface = seen;
    // The values don't matter below, but the number of labels tells where the scan's faces end.
    scan.labels.assign(seen.faces.size(), 0);
    // Its walls fall upright to the floor, or a little askew to the plate that the model stood on.
    const std::vector<Ring> forms[] = {{{0, 1, true}},
                                       {{4, 1.02f, false}, {4, 1.3f, false}, {0, 1.3f, true}}};
    for (const std::vector<Ring>& rings : forms) {
        SCOPED_TRACE(rings.size());
        Fixtures::LabelledJaw jaw = scan;
        DrawDown(jaw, zTips + Crown + BelowScan, rings);
        const GeometryObjectRef pModel = MakeObject(jaw.surface);
        ExpectAllButScan(*pModel, scan.labels.size());
        EXPECT_FALSE(pModel->GetRelief().block) << "there is no plaster between them";
    }
}

TEST(DrawnBase, IsNoPlateThatCarriesPlaster)
{
    Fixtures::LabelledJaw jaw = Fixtures::GeneratedTeeth().upper;
    Fixtures::CastInPlaster(jaw, {"round", "step=6", "base=3", "fine"});
    const GeometryObjectRef pModel = MakeObject(jaw.surface);
    // toFloor is set even when faces is empty, so the two have to be read separately.
    const DrawnBase found = FindDrawnBase(pModel->vecVertices, pModel->vecFaces);
    EXPECT_TRUE(found.faces.empty());
    EXPECT_NEAR(found.toFloor.z, 1, 1e-6) << "it lies on that all the same";
}

} // namespace
} // namespace Kiru::Geometry

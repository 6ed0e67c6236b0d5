/*
 * Takes jaw scans through the steps from an open surface to a printable hollow model, and checks
 * the steps that estimate the base and extrude the border on their own. TestPrintModel runs the
 * chain on one mesh, where each step works on what the one before left: optional extrusion, cut,
 * smoothing, base, filling and hollowing. Generated jaws are always used, with samples added where
 * they are found. Solids have a negative fVolume here, which is why the checks negate it or
 * compare it with negative limits. MeasureVolume gives a second opinion on the volume that doesn't
 * rest on adding up signed faces.
 */
#include "kiru/mesh/borderloops.h"
#include "kiru/mesh/cutbyplane.h"
#include "kiru/mesh/shaping/baseoutline.h"
#include "kiru/mesh/shaping/estimatebasescale.h"
#include "kiru/mesh/shaping/fillallholes.h"
#include "kiru/mesh/shaping/generatebase.h"
#include "kiru/mesh/shaping/intraoralextrude.h"
#include "kiru/mesh/shaping/smoothborderedges.h"
#include "kiru/surface/generatehollow.h"
#include "tests/support/fixtures/outlines.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include <algorithm>
#include <cmath>
#include <map>

namespace Kiru::Mesh
{

using namespace Kiru::Fixtures;

namespace
{

// The flag goes with the surface because the steps need to be told which jaw it is: upper teeth
// point down and their base grows up, lower ones the other way round.
struct Scan {
    std::string name;
    Surface surface;
    bool bUpper;
};

/// Generated jaws, and scans where the samples are there.
std::vector<Scan> GetScans()
{
    std::vector<Scan> scans;
    for (const bool bUpper : {false, true}) {
        const std::string jaw = bUpper ? "upper" : "lower";
        scans.push_back({"generated " + jaw, JawScan(20000, bUpper), bUpper});
        for (const char* size : {"", "_small"}) {
            const std::wstring path = FindSample("jaws/p26_jaw_" + jaw + size + ".stl");
            if (!path.empty())
                scans.push_back({jaw + size, ReadStl(path), bUpper});
        }
    }
    return scans;
}

/// The places that the extrusion starts from: the widest border vertices, and the teeth half way between
/// them.
struct ExtrusionPoints {
    // A is the vertex with the smallest x for a lower jaw and the one with the largest for an
    // upper jaw.
    Point ptA;
    Point ptB;
    Point ptTeeth;
};

// Only border vertices count for the two sides, but the teeth are sought among all vertices: the
// highest one for a lower jaw and the lowest for an upper, within 1 mm of the middle in x. The
// start values of 1000 lie outside the jaws, so the first candidate replaces them.
ExtrusionPoints FindExtrusionPoints(const Mesh& mesh, bool bUpper)
{
    Point left(1000, 0, 0), right(-1000, 0, 0);
    for (const BorderEdge& edge : mesh.GetBorderEdges()) {
        const Point p = mesh.GetVertexPosition(edge.nFrom);
        if (p.x < left.x)
            left = p;
        if (p.x > right.x)
            right = p;
    }
    Point teeth(0, 0, bUpper ? 1000.0f : -1000.0f);
    for (int v = 0; v < mesh.GetVertexCount(); ++v) {
        const Point p = mesh.GetVertexPosition(v);
        if (std::abs(p.x - (left.x + right.x) / 2) < 1 && (bUpper ? p.z < teeth.z : p.z > teeth.z))
            teeth = p;
    }
    return bUpper ? ExtrusionPoints{right, left, teeth} : ExtrusionPoints{left, right, teeth};
}

/// The space inside a solid, measured along upright lines 0.5 mm apart. A part that overlaps another or is
/// turned inside out doesn't count, as it does for the volume by faces.
double MeasureVolume(const Mesh& mesh)
{
    // Every upright line collects the heights at which it crosses a face, with +1 or -1 for the
    // face's direction.
    constexpr double spacing = 0.5;
    std::map<std::pair<int, int>, std::vector<std::pair<double, int>>> lines;
    for (int f : mesh.GetValidFaces()) {
        const auto& [v0, v1, v2] = mesh.GetFace(f).nVertices;
        const Math::PointD a(mesh.GetVertexPosition(v0));
        const Math::PointD b(mesh.GetVertexPosition(v1));
        const Math::PointD c(mesh.GetVertexPosition(v2));
        const Math::VectorD normal = (b - a).Cross(c - a);
        // An upright face is seen edge-on by the lines, and its zero normal.z would be a divisor
        // below.
        if (normal.z == 0)
            continue;
        // Off the round numbers, where vertices lie.
        const auto toLine = [](double x) { return (x - 0.1234567) / spacing; };
        // Visits just the lines within the triangle's bounding box. For x from 0 to 1, toLine
        // gives -0.25 and 1.75, so i runs over 0 and 1, the lines at 0.123 and 0.623.
        for (int i = std::ceil(toLine(std::min({a.x, b.x, c.x}))); i <= toLine(std::max({a.x, b.x, c.x}));
             ++i) {
            for (int j = std::ceil(toLine(std::min({a.y, b.y, c.y}))); j <= toLine(std::max({a.y, b.y, c.y}));
                 ++j) {
                const double x = i * spacing + 0.1234567;
                const double y = j * spacing + 0.1234567;
                // Tells on which side of an edge the line passes. Multiplying by normal.z makes
                // the inside positive for both windings, so faces seen from above and from below
                // share one test.
                const auto side = [&](const Math::PointD& p, const Math::PointD& q) {
                    return ((q.x - p.x) * (y - p.y) - (q.y - p.y) * (x - p.x)) * normal.z;
                };
                if (side(a, b) >= 0 && side(b, c) >= 0 && side(c, a) >= 0) {
                    const double z = a.z - (normal.x * (x - a.x) + normal.y * (y - a.y)) / normal.z;
                    // Going up, a line enters the solid where normal.z is positive, as the faces'
                    // normals point inward by the right-hand rule.
                    lines[{i, j}].emplace_back(z, normal.z > 0 ? 1 : -1);
                }
            }
        }
    }
    double length = 0;
    for (auto& [place, crossings] : lines) {
        std::sort(crossings.begin(), crossings.end());
        // Counts how many parts the line is in. For parts from 0 to 5 and from 2 to 8 the depth is
        // 1, 2, 1 and the length 8, where adding the parts would give 11. A part turned inside out
        // has depth -1 and adds nothing.
        int depth = 0;
        for (size_t k = 0; k + 1 < crossings.size(); ++k) {
            depth += crossings[k].second;
            if (depth > 0)
                length += crossings[k + 1].first - crossings[k].first;
        }
    }
    // Each line stands for a square of 0.5 by 0.5, so 10 mm inside the solid count as 2.5 cubic
    // mm.
    return length * spacing * spacing;
}

/// What a technician does to print a scan. The space inside the arch can be closed first, or by the filling.
void TestPrintModel(const Scan& scan, bool bExtrude)
{
    SCOPED_TRACE(scan.name + (bExtrude ? ", extruded" : ""));
    Mesh mesh = ToMesh(scan.surface);
    // The cut is placed before the extrusion can change the bounds, so both variants lose the same
    // fifth at the back. A scan from -50 to 0 is cut at -10.
    const float yFront = GetMeshBounds(mesh).first.y;
    const float yBack = yFront + 0.8f * (GetMeshBounds(mesh).second.y - yFront);
    if (bExtrude) {
        const ExtrusionPoints points = FindExtrusionPoints(mesh, scan.bUpper);
        ASSERT_TRUE(IntraoralExtrude(mesh, scan.bUpper, points.ptA, points.ptB, points.ptTeeth, 10, false, 0,
                                     false, false, 0));
    }
    // Taken after the extrusion but before the cut, since the base has to start from the far edge
    // of the extruded wall.
    const auto [low, high] = GetMeshBounds(mesh);
    // The cut comes before the smoothing, so that its fresh edge is smoothed as well, and before
    // the estimate, which should fit only the part that is kept.
    CutByPlane(mesh, Math::GenericPlane<float>(Point(0, yBack, 0), Vector(0, -1, 0)));
    SmoothBorderEdges(mesh, 10);
    const float scale = EstimateBaseScale(mesh, scan.bUpper);
    const float zBorder = scan.bUpper ? high.z : low.z;
    GenerateBase(mesh, scan.bUpper, scale, Math::GenericPlane<float>(Point(0, 0, zBorder), Vector(0, 0, 1)));
    EXPECT_TRUE(FillAllHoles(mesh));

    const SurfaceFacts solid = Examine(mesh);
    EXPECT_TRUE(solid.IsSolid()) << solid;
    EXPECT_EQ(solid.nParts, 1);
    // The volume is negative, so the tolerance is a positive 2 %. Overlapping or inverted parts
    // would set the two figures apart even where the surface is closed.
    EXPECT_NEAR(-solid.fVolume, MeasureVolume(mesh), -0.02 * solid.fVolume);
    // Nothing bulges out of the cut at the back or the underside.
    const Bounds bounds = GetMeshBounds(mesh);
    EXPECT_LT(bounds.second.y, yBack + 0.2f);
    EXPECT_NEAR(scan.bUpper ? bounds.second.z : bounds.first.z, zBorder + (scan.bUpper ? 17 : -17), 0.01);

    // This hollowing is the one in Geometry, which works on plain arrays of vertices and faces, so
    // the mesh is converted first and the mesh itself stays solid.
    Geometry::MeshArrays model = ToArrays(ToSurface(mesh));
    ASSERT_TRUE(Geometry::GenerateHollow(model.vertices, model.faces, 2));
    const SurfaceFacts hollow = Examine(ToSurface(model));
    EXPECT_TRUE(hollow.IsSolid()) << hollow;
    // Half the area is the mean of the outer and inner surface, and the volume of the material
    // divided by it gives the average wall, which should be near 2.
    EXPECT_NEAR(-hollow.fVolume / (hollow.fArea / 2), 2, 0.3);
}

} // namespace

TEST(PrintModel, GrowsFromAScanToAHollowModel)
{
    for (const Scan& scan : GetScans()) {
        TestPrintModel(scan, false);
        TestPrintModel(scan, true);
    }
    // Stands after the loop, so that the generated jaws are tested even where there are no
    // samples.
    SKIP_WITHOUT_SAMPLES();
}

TEST(EstimateBaseScale, LeavesAMillimetreAroundTheJaw)
{
    for (const bool bUpper : {false, true}) {
        Mesh mesh = ToMesh(JawScan(5000, bUpper));
        const float yBack = GetMeshBounds(mesh).second.y;
        const std::vector<Point> outline = GetBaseOutline(bUpper);
        // The smallest distance between a vertex and a side of the outline.
        const auto getClearance = [&](float scale) {
            // Finds the signed distance to the line through each side, negative for a vertex
            // outside. The outline is passed in opposite directions for the two jaws, hence the
            // factor of -1 for the upper. Nothing is measured between the last point and the
            // first.
            double clearance = 1000;
            for (size_t i = 0; i + 1 < outline.size(); ++i) {
                const Point a = outline[i] * scale + Vector(0, yBack - 0.3f * scale, 0);
                const Vector side = (outline[i + 1] - outline[i]) * (bUpper ? -1.0f : 1.0f);
                for (int v = 0; v < mesh.GetVertexCount(); ++v) {
                    const Vector p = mesh.GetVertexPosition(v) - a;
                    clearance = std::min(clearance, (side.y * p.x - side.x * p.y) / side.Length());
                }
            }
            return clearance;
        };
        // The estimate carries 0.5 on top of the tightest fit, which is taken off here. If it is
        // 40.5, scale 40 must leave the millimetre and 39.89 must not, so the search may overshoot
        // by little more than 0.1.
        const float scale = EstimateBaseScale(mesh, bUpper) - 0.5f;
        EXPECT_GE(getClearance(scale), 0.999) << scale;
        EXPECT_LT(getClearance(scale - 0.11f), 1) << scale;
    }
}

TEST(EstimateBaseDepth, EndsCloseToTheFrontTeethOfShortAndOfVeryLargeJaws)
{
    struct Stretch {
        float x, y;
    };
    for (const auto& [x, y] : {Stretch{1, 0.6f}, Stretch{1, 1}, Stretch{1, 1.25f}, Stretch{1.3f, 1.3f}}) {
        SCOPED_TRACE(testing::Message() << x << " " << y);
        Surface jaw = JawScan(5000, true);
        for (Point& p : jaw.points)
            p = {x * p.x, y * p.y, p.z};
        const Mesh mesh = ToMesh(jaw);
        const auto [low, high] = GetMeshBounds(mesh);
        const float fScale = EstimateBaseScale(mesh, true, LargestBaseScale);
        // The base reaches 1.37 times scale times depth forward from the jaw's back. With scale
        // 40, depth 1 and the back at 0 its front is at -54.8, which suits front teeth between
        // -53.8 and -42.8.
        const float yFront = high.y - 1.37f * fScale * EstimateBaseDepth(mesh, true, fScale);
        EXPECT_LT(yFront, low.y - 1);
        EXPECT_GT(yFront, low.y - 12);
    }
}

TEST(EstimateBaseDepth, DoesntGrowForAJawThatIsTooWideAtItsBack)
{
    constexpr float Length = 55, UsualDepth = 1.37f;
    // A wider back calls for a larger scale, which by itself would push the front out too. The
    // depth has to make up for it: at scale 45 it must be about 0.92 to keep the front near 56.5.
    for (const float fHalfWidth : {40.0f, 42.4f, 45.0f}) {
        const std::vector<Point> places{{-fHalfWidth, 0, 0}, {fHalfWidth, 0, 0}, {0, -Length, 0}};
        const JawToHold jaw{places, 0, -fHalfWidth, fHalfWidth};
        const float scale = EstimateBaseScale(jaw, false);
        const float fFront = UsualDepth * scale * EstimateBaseDepth(jaw, false, scale);
        EXPECT_NEAR(fFront, Length + 1.5f, 1) << fHalfWidth;
    }
}

TEST(EstimateBaseScale, GivesUpAboveFifty)
{
    // A closed mesh has no border to hold and gives 0. Once a face is missing, the sphere is still
    // far too large, and the result is where the search ends plus the 0.5 on top.
    Mesh mesh = ToMesh(Sphere({0, 0, 0}, 200, 1000));
    EXPECT_EQ(EstimateBaseScale(mesh, false), 0);
    mesh.RemoveFace(0);
    const float scale = EstimateBaseScale(mesh, false);
    EXPECT_GT(scale, 50.5f);
    EXPECT_LT(scale, 50.7f);
}

TEST(IntraoralExtrude, GivesAScanWallsAndABase)
{
    for (const Scan& scan : GetScans()) {
        SCOPED_TRACE(scan.name);
        Mesh mesh = ToMesh(scan.surface);
        const int faces = mesh.GetFaceCount();
        const auto [low, high] = GetMeshBounds(mesh);
        const ExtrusionPoints points = FindExtrusionPoints(mesh, scan.bUpper);
        EXPECT_TRUE(IntraoralExtrude(mesh, scan.bUpper, points.ptA, points.ptB, points.ptTeeth, 20, true, 15,
                                     true, true, 25));
        const SurfaceFacts facts = Examine(mesh);
        EXPECT_TRUE(facts.IsSolid()) << facts;
        EXPECT_EQ(facts.nParts, 1);
        const Bounds bounds = GetMeshBounds(mesh);
        EXPECT_NEAR(scan.bUpper ? bounds.second.z - high.z : low.z - bounds.first.z, 14.8, 1.5);
        // The arch is closed, and the scan itself is still there.
        EXPECT_LT(facts.fVolume, -50000);
        EXPECT_TRUE(mesh.IsFaceValid(faces / 2));
        // The scan's own faces must not take on the bSurface mark.
        EXPECT_EQ(mesh.GetFace(faces / 2).bSurface, 0);
    }
    SKIP_WITHOUT_SAMPLES();
}

TEST(IntraoralExtrude, LaysTheBaseUnderAFloorOfTheMouthThatIsFarDeeper)
{
    // Vertices inside the arch and below -11 go seven times as deep: -15 becomes -11 - 4 * 7 =
    // -39. The base therefore can't be placed by the height of the border alone.
    constexpr float Gum = -11, Deeper = 7;
    Surface jaw = JawScan(20000, false);
    for (Point& p : jaw.points) {
        const bool bInside = std::hypot(p.x / 24.2f, p.y / 39.4f) < 0.85f;
        if (bInside && p.z < Gum)
            p.z = Gum + (p.z - Gum) * Deeper;
    }
    Mesh mesh = ToMesh(jaw);
    const float zFloor = GetMeshBounds(mesh).first.z;
    ASSERT_LT(zFloor, -35);
    const ExtrusionPoints points = FindExtrusionPoints(mesh, false);
    EXPECT_TRUE(
        IntraoralExtrude(mesh, false, points.ptA, points.ptB, points.ptTeeth, 20, true, 15, true, true, 25));
    EXPECT_TRUE(Examine(mesh).IsSolid()) << Examine(mesh);
    EXPECT_LT(GetMeshBounds(mesh).first.z, zFloor - 2);
}

TEST(IntraoralExtrude, LeavesTheUndersideOpenWhenAsked)
{
    Mesh mesh = ToMesh(JawScan(20000, false));
    const ExtrusionPoints points = FindExtrusionPoints(mesh, false);
    // These are the arguments TestPrintModel uses, where GenerateBase needs the one remaining
    // border to build on.
    EXPECT_TRUE(
        IntraoralExtrude(mesh, false, points.ptA, points.ptB, points.ptTeeth, 10, false, 0, false, false, 0));
    const SurfaceFacts facts = Examine(mesh);
    EXPECT_TRUE(facts.IsManifold()) << facts;
    EXPECT_EQ(GetBorderLoops(mesh.GetBorderEdges()).size(), 1u);
}

TEST(IntraoralExtrude, LeavesTheMeshAloneWhereItHasNoWayToGo)
{
    const Surface jaw = JawScan(5000, false);
    const Surface box = Box({0, 0, 0}, {1, 1, 1});
    const float nan = std::numeric_limits<float>::quiet_NaN();
    // In turn: three points on one line, which give no direction; a NaN; points so far out that
    // neighbouring floats are 2 apart; and a closed box without a border. The checks cover points
    // and marks as well as the face count, so a call that gives up halfway is noticed.
    const struct {
        const Surface& surface;
        Point ptA, ptB, ptC;
    } cases[] = {{jaw, {-30, 0, 0}, {30, 0, 0}, {0, 0, 0}},
                 {jaw, {-30, nan, 0}, {30, 0, 0}, {0, -50, 0}},
                 {jaw, {-3e7f, 0, 0}, {3e7f, 0, 0}, {0, -50, 0}},
                 {box, {-30, 0, 0}, {30, 0, 0}, {0, -50, 0}}};
    for (const auto& c : cases) {
        Mesh mesh = ToMesh(c.surface);
        const int faces = mesh.GetFaceCount();
        EXPECT_FALSE(IntraoralExtrude(mesh, false, c.ptA, c.ptB, c.ptC, 5, true, 15, true, true, 5));
        EXPECT_EQ(mesh.GetFaceCount(), faces);
        EXPECT_EQ(ToSurface(mesh).points, c.surface.points);
        EXPECT_EQ(mesh.GetFace(0).bSurface, 0);
    }
}

} // namespace Kiru::Mesh

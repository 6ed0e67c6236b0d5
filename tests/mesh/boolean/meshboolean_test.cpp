/*
 * Computes unions and differences of triangle meshes, on boxes whose volume is known and on jaw
 * models where only the relation between volumes is. Operands are built as surfaces, often turned
 * so that flush faces differ by rounding, then go through Combine and are judged by volume, area
 * and closedness. Three tests call ComputeBoolean directly, to look at the parents of faces, to
 * join parts of surfaces and to let the callback throw. Boxes and jaws share one rule: the union
 * has the volume of the difference plus that of the second solid.
 */
#include "tests/mesh/boolean/solids.h"

#include <QThreadPool>
#include <gtest/gtest.h>

#include <bit>
#include <cstring>
#include <limits>
#include <new>
#include <numbers>

namespace Kiru::Mesh
{
namespace
{

using Fixtures::Box;
using Fixtures::Surface;
using Math::Point;

// Twelve faces and a volume of 1000, on which the numbers in the tests below rest.
const Surface Cube = Box({0, 0, 0}, {10, 10, 10});

/// Each triangle with corners of its own, as some files list them.
Surface TakeApart(const Surface& surface)
{
    // The 12 faces of the cube get 36 points here. No two faces share an index any more, so
    // neighbours can be found only by position.
    Surface apart;
    for (const auto& face : surface.faces) {
        const int first = static_cast<int>(apart.points.size());
        for (const int corner : face)
            apart.points.push_back(surface.points[corner]);
        apart.faces.push_back({first, first + 1, first + 2});
    }
    return apart;
}

Surface RemoveBottom(Surface surface)
{
    // The comparison with 0 is exact, so the bottom has to come off before a surface is turned.
    // The points all stay, which keeps the indices of the other faces valid.
    std::erase_if(surface.faces, [&](const std::array<int, 3>& face) {
        return std::all_of(face.begin(), face.end(), [&](int v) { return surface.points[v].z == 0; });
    });
    return surface;
}

/// Each solid is crossed, touched, filled or missed by the other in one of the ways that there are.
TEST(MeshBoolean, SolidsInEveryPosition)
{
    const Surface open = RemoveBottom(Cube);
    const Surface wall = Box({5, -5, -5}, {15, 15, 15});
    // What the solids have in common is taken off: 20 * 20 * 20 - 10 * 10 * 10 = 7000 at the
    // corner, 2000 - 5 * 4 * 3 = 1940 for the two shells, 10 * 20 * 20 - 500 = 3500 for the wall.
    // Where the surfaces never meet, even with one solid inside the other, the first is kept whole
    // and the union holds both: 1000 + 1 for the small box inside.
    const struct {
        const char* name;
        Surface first;
        Surface second;
        /// Of first without second; that of both together follows.
        double volume;
    } cases[] = {
        {"crossing at a corner", Box({0, 0, 0}, {20, 20, 20}), Box({10, 10, 10}, {30, 30, 30}), 7000},
        {"through one face", Cube, Box({3, 4, 5}, {6, 7, 15}), 955},
        {"within a face, flush", Cube, Box({3, 4, 5}, {6, 7, 10}), 955},
        {"standing on a face", Cube, Box({3, 4, 10}, {6, 7, 15}), 1000},
        {"side by side", Cube, Box({10, 0, 0}, {20, 10, 10}), 1000},
        {"crossing between common planes", Cube, Box({5, 5, 0}, {15, 15, 10}), 750},
        {"the same", Cube, Cube, 0},
        {"touching along an edge", Cube, Box({10, 10, 0}, {20, 20, 10}), 1000},
        {"half cut off", Cube, wall, 500},
        {"inside, not touching", Cube, Box({2, 2, 2}, {3, 3, 3}), 1000},
        {"around, not touching", Cube, Box({-5, -5, -5}, {15, 15, 15}), 1000},
        {"apart", Cube, Box({20, 0, 0}, {30, 10, 10}), 1000},
        {"one of two shells crossed", Join(Cube, Box({20, 0, 0}, {30, 10, 10})), Box({5, 6, 7}, {15, 16, 17}),
         1940},
        {"second inside out", Cube, TurnInsideOut(wall), 500},
        {"first open", open, wall, 500},
        {"second open", wall, open, 3500},
        {"separate triangles", TakeApart(Cube), TakeApart(wall), 500},
        {"first empty", {}, Cube, 0},
        {"second empty", Cube, {}, 1000},
    };
    for (const auto& [name, first, second, volume] : cases) {
        // Turned, no coordinate of two flush faces is quite the same any more. The open bottom stays on a
        // plane through the origin, so that it doesn't count for the volume.
        for (const Point& turn : {Point(0, 0, 0), Point(17, 33, 51)}) {
            SCOPED_TRACE(testing::Message() << name << (turn.x != 0 ? ", turned" : ""));
            const Surface a = Place(first, turn, {}), b = Place(second, turn, {});
            const Surface difference = Combine(a, Subtract, b), both = Combine(a, Union, b);
            EXPECT_NEAR(GetVolume(difference), volume, 0.01);
            EXPECT_NEAR(GetVolume(both), volume + GetVolume(b), 0.01);
            // An open operand can leave its border in the result, so closedness is asked only
            // where both are closed.
            if (HasNoBorder(a) && HasNoBorder(b)) {
                EXPECT_TRUE(IsClosed(difference)) << Examine(difference);
                EXPECT_TRUE(IsClosed(both)) << Examine(both);
            }
        }
    }
}

/// All pairs of boxes with corners on a grid of 3 x 3 x 3 points, and a third one after them: nothing but
/// flush faces, common edges and touching corners. The volume is counted in cells.
TEST(MeshBoolean, FlushBoxesOneAfterAnother)
{
    struct Cells {
        Surface box;
        unsigned bits;
    };
    std::vector<Cells> boxes;
    // Three ranges on each of three axes make 27 boxes.
    const std::array<std::array<int, 2>, 3> ranges{{{0, 1}, {1, 2}, {0, 2}}};
    for (const auto& x : ranges) {
        for (const auto& y : ranges) {
            for (const auto& z : ranges) {
                unsigned bits = 0;
                // Bit 0 of a cell's number is its place in x, bit 1 in y, bit 2 in z. A box from 0
                // to 2 in x and from 0 to 1 in y and z holds cells 0 and 1, so its bits are 3 and
                // its volume is 2.
                for (int cell = 0; cell < 8; ++cell) {
                    const auto isIn = [&](const std::array<int, 2>& range, int place) {
                        return range[0] <= place && place < range[1];
                    };
                    if (isIn(x, cell & 1) && isIn(y, cell >> 1 & 1) && isIn(z, cell >> 2))
                        bits |= 1u << cell;
                }
                const auto corner = [&](int k) {
                    return Point(static_cast<float>(x[k]), static_cast<float>(y[k]),
                                 static_cast<float>(z[k]));
                };
                // All boxes get the same placement, so they stay flush with each other except for
                // rounding.
                boxes.push_back({Place(Box(corner(0), corner(1)), {17, 33, 51}, {3.3f, 1.7f, -2.1f}), bits});
            }
        }
    }

    const auto combine = [](const Cells& a, uint32_t operation, const Cells& b) {
        // The bits go through the same operation as the surfaces, so their count is the expected
        // volume even for the result of a result.
        Cells result{Combine(a.box, operation, b.box),
                     operation == Union ? a.bits | b.bits : a.bits & ~b.bits};
        EXPECT_NEAR(GetVolume(result.box), std::popcount(result.bits), 1e-3);
        // Taking away a box that covers the first leaves no faces, and then there is nothing to be
        // closed.
        EXPECT_TRUE(result.box.faces.empty() || IsClosed(result.box)) << Examine(result.box);
        return result;
    };
    size_t third = 0;
    for (size_t i = 0; i < boxes.size(); ++i) {
        for (size_t j = 0; j < boxes.size(); ++j) {
            for (const uint32_t operation : {Union, Subtract}) {
                SCOPED_TRACE(testing::Message() << "boxes " << i << ", " << j << ", operation " << operation);
                const Cells two = combine(boxes[i], operation, boxes[j]);
                // 11 and 27 have no common divisor, so the steps 11, 22, 6, 17 and so on reach
                // each box before one comes again.
                third = (third + 11) % boxes.size();
                combine(two, Subtract, boxes[third]);
                // Ends at the first failure, whose trace names the boxes; 1458 rounds could
                // otherwise bury it.
                if (testing::Test::HasFailure())
                    return;
            }
        }
    }
}

TEST(MeshBoolean, OnlyConnectedShellsAreKeptOnRequest)
{
    const Surface far = Box({20, 0, 0}, {30, 10, 10});
    // The cube loses 60 and the shell that isn't touched is dropped, where Subtract keeps it and
    // gives 1940.
    EXPECT_NEAR(GetVolume(Combine(Join(Cube, far), SubtractConnected, Box({5, 6, 7}, {15, 16, 17}))), 940,
                1e-3);
    // Nothing touches, so no shell is connected to the cut and none is kept.
    EXPECT_TRUE(Combine(Cube, SubtractConnected, far).faces.empty());
}

TEST(MeshBoolean, UnknownOperationKeepsWhatIsInside)
{
    // The boxes overlap by 5 * 4 * 3 = 60. The number 7 is not refused but gives the intersection.
    EXPECT_NEAR(GetVolume(Combine(Cube, 7, Box({5, 6, 7}, {15, 16, 17}))), 60, 1e-3);
}

TEST(MeshBoolean, OpenBorderStaysOpen)
{
    const Surface cut = Combine(RemoveBottom(Cube), Subtract, Box({-5, -5, 5}, {15, 15, 15}));
    const Fixtures::SurfaceFacts facts = Examine(cut);
    // These are the edges of the missing bottom. The cut at z = 5 adds none, as it gets a lid.
    EXPECT_EQ(facts.nBorderEdges, 4) << facts;
    // Four walls and the new top.
    EXPECT_NEAR(facts.fArea, 4 * 50 + 100, 1e-3);
}

TEST(MeshBoolean, FacesKnowWhereTheyComeFrom)
{
    const Surface second = Place(Box({5, 6, 7}, {15, 16, 17}), {10, 20, 30}, {});
    std::vector<std::array<uint32_t, 3>> faces;
    for (const Surface* surface : {&Cube, &second}) {
        for (const auto& [a, b, c] : surface->faces)
            faces.push_back({static_cast<uint32_t>(a), static_cast<uint32_t>(b), static_cast<uint32_t>(c)});
    }
    // The spans look into faces, so the list must be complete before they are made and stay
    // unchanged until ComputeBoolean returns.
    const std::span all(faces);
    BooleanResult result;
    ASSERT_TRUE(ComputeBoolean({Cube.points, all.first(12)}, {second.points, all.last(12)}, Subtract,
                               Tolerance, result));
    ASSERT_EQ(result.parentFaces.size(), result.faces.size());
    for (size_t i = 0; i < result.faces.size(); ++i) {
        // Parents are counted through both operands: 0 to 11 are faces of the cube, 12 to 23 those
        // of the second box. Corner numbers, in contrast, start at 0 in each.
        const uint32_t parent = result.parentFaces[i];
        ASSERT_LT(parent, 24u);
        const std::vector<Point>& points = parent < 12 ? Cube.points : second.points;
        const Point origin = points[faces[parent][0]];
        // A piece of a face stays in the plane of that face, so its corners must have no distance
        // from the parent's plane.
        Math::Vector normal = (points[faces[parent][1]] - origin).Cross(points[faces[parent][2]] - origin);
        normal.Normalize();
        for (const uint32_t v : result.faces[i])
            EXPECT_NEAR(normal.Dot(result.points[v] - origin), 0, 1e-4) << "face " << i;
    }
}

/// Both jaws as models, each against the other and against itself in another place.
TEST(MeshBoolean, JawsInTurnedPositions)
{
    std::vector<Surface> jaws{Fixtures::JawModel(20000, true), Fixtures::JawModel(20000, false)};
    for (const char* name : {"jaws/p26_jaw_upper_small.stl", "jaws/p26_jaw_lower_small.stl"}) {
        const std::wstring path = Fixtures::FindSample(name);
        if (!path.empty())
            jaws.push_back(CloseBorder(Fixtures::ReadStl(path)));
    }
    const struct {
        Point turn;
        Point offset;
    } places[] = {{{2, -3, 17}, {7, 3, 2}}, {{40, 10, -5}, {1, -2, 0.5f}}, {{0, 0, 0}, {0, 0, 3}}};
    for (size_t i = 0; i < jaws.size(); ++i) {
        for (const auto& [turn, offset] : places) {
            for (const size_t other : {i, i ^ 1}) {
                SCOPED_TRACE(testing::Message()
                             << "jaw " << i << " and " << other << " turned by " << turn.x);
                const Surface second = Place(jaws[other], turn, offset);
                const Surface difference = Combine(jaws[i], Subtract, second),
                              both = Combine(jaws[i], Union, second);
                EXPECT_TRUE(IsClosed(difference)) << Examine(difference);
                EXPECT_TRUE(IsClosed(both)) << Examine(both);
                // The volume of the overlap isn't known for jaws, but whatever it is, it cancels
                // out here.
                EXPECT_NEAR(GetVolume(both) - GetVolume(difference), GetVolume(second), 0.01);
            }
        }
    }
    // Comes last, so that the generated models are tested even where the sample files are absent.
    SKIP_WITHOUT_SAMPLES();
}

/// The flat base of a model on a slab that ends with it on two sides, with no more than the smallest possible
/// gap between them.
TEST(MeshBoolean, ModelOnSlab)
{
    const Surface model = Fixtures::JawModel(20000, false);
    const auto [low, high] = GetMeshBounds(Fixtures::ToMesh(model));
    // The next float below the model's lowest point: no other value fits between the two.
    const float top = std::nextafter(low.z, low.z - 1);
    const Surface slab = Box({low.x, low.y, top - 5}, {high.x + 5, high.y + 5, top});
    for (const Point& turn : {Point(0, 0, 0), Point(17, 33, 51), Point(-70, 4, 128)}) {
        const Surface a = Place(model, turn, {}), b = Place(slab, turn, {});
        const Surface both = Combine(a, Union, b), difference = Combine(a, Subtract, b);
        EXPECT_TRUE(IsClosed(both)) << Examine(both);
        // The gap has to vanish, so that model and slab become one part, while their volumes
        // simply add up.
        EXPECT_EQ(Examine(both).nParts, 1);
        EXPECT_NEAR(GetVolume(both), GetVolume(a) + GetVolume(b), 0.01);
        EXPECT_TRUE(IsClosed(difference)) << Examine(difference);
        EXPECT_NEAR(GetVolume(difference), GetVolume(a), 0.01);
    }
}

TEST(MeshBoolean, ResultDoesNotDependOnThreads)
{
    const Surface jaw = Fixtures::JawModel(20000, true), other = Place(jaw, {0, 0, 17}, {7, 3, 2});
    const Surface shared = Combine(jaw, Subtract, other);
    QThreadPool* pPool = QThreadPool::globalInstance();
    const int threads = pPool->maxThreadCount();
    pPool->setMaxThreadCount(1);
    const Surface alone = Combine(jaw, Subtract, other);
    // Set back before the checks. The pool serves the whole process, and a failed ASSERT would
    // leave it with one thread for the tests that follow.
    pPool->setMaxThreadCount(threads);
    EXPECT_EQ(shared.faces, alone.faces);
    ASSERT_EQ(shared.points.size(), alone.points.size());
    // Compares bits, without tolerance: neither the order of the points nor their rounding may
    // depend on the threads. The sizes are asserted first, as memcmp reads the same number of
    // bytes from both.
    EXPECT_EQ(0,
              std::memcmp(shared.points.data(), alone.points.data(), shared.points.size() * sizeof(Point)));
}

/// A cube with one edge divided close to its end.
TEST(MeshBoolean, ShortEdgesAreCollapsed)
{
    Surface cube = Cube;
    const int from = cube.faces[0][0], to = cube.faces[0][1], middle = static_cast<int>(cube.points.size());
    cube.points.push_back(cube.points[from] + (cube.points[to] - cube.points[from]) * 0.0015f);
    // Goes over the original faces only, as those appended hold the new point already. A face (a,
    // b, c) becomes (a, middle, c) and (middle, b, c), turned the same way. Two faces share the
    // edge, hence 14.
    for (size_t i = 0; i < 12; ++i) {
        for (int k = 0; k < 3; ++k) {
            const int a = cube.faces[i][k], b = cube.faces[i][(k + 1) % 3];
            // The two faces run along the edge in opposite directions, so its ends are compared
            // without their order.
            if (std::minmax(a, b) != std::minmax(from, to))
                continue;
            cube.faces.push_back({middle, b, cube.faces[i][(k + 2) % 3]});
            cube.faces[i][(k + 1) % 3] = middle;
        }
    }
    ASSERT_EQ(cube.faces.size(), 14u);
    // Too far away to touch the cube, so a change in the number of faces can only come from the
    // collapse that the last argument asks for.
    const Surface far = Box({20, 0, 0}, {30, 10, 10});
    EXPECT_EQ(Combine(cube, Subtract, far).faces.size(), 14u);
    EXPECT_EQ(Combine(cube, Subtract, far, 0.01).faces.size(), 12u);
}

/// The middle of a saddle stands a step of the coordinates above the cube's top.
TEST(MeshBoolean, SheetsThatTouchShareNoEdge)
{
    // Point 0 is the middle of the saddle and point 1 the tip that closes the body above; the rim
    // starts at index 2.
    Surface saddle{{{5, 5, std::nextafter(10.0f, 11.0f)}, {5, 5, 20}}, {}};
    for (int i = 0; i < 4; ++i) {
        // The rim points stand at 18, 108, 198 and 288 degrees, in turn 0.5 above and below the
        // cube's top. The two low ones dip into the cube on opposite sides of the middle, where
        // their outlines nearly meet.
        const double angle = std::numbers::pi * (i / 2.0 + 0.1);
        saddle.points.emplace_back(static_cast<float>(5 + 2 * std::cos(angle)),
                                   static_cast<float>(5 + 2 * std::sin(angle)), i % 2 ? 9.5f : 10.5f);
        const int from = 2 + i, to = 2 + (i + 1) % 4;
        saddle.faces.insert(saddle.faces.end(), {{0, from, to}, {1, to, from}});
    }
    const Fixtures::SurfaceFacts facts = Examine(Combine(Cube, Union, saddle));
    EXPECT_EQ(facts.nBorderEdges, 0) << facts;
    EXPECT_EQ(facts.nCrowdedEdges, 0) << facts;
}

/// As a tooth and its gum do, when both have moved by the same.
TEST(MeshBoolean, WhatReturnsIntoItsSocketTouchesItNowhere)
{
    const Surface ball = Fixtures::Sphere({5, 5, 10}, 3, 1000);
    const Surface gum = Combine(Cube, Subtract, ball);
    for (int i = 0; i < 30; ++i) {
        // Floats near 10 are about 1e-6 apart, so the shift goes from nothing to some thirty of
        // these steps.
        const float fStep = 1e-6f * static_cast<float>(i);
        const Surface tooth = Place(ball, {}, {fStep, fStep / 2, -fStep});
        for (const Surface& both : {Combine(tooth, Union, gum), Combine(gum, Union, tooth)}) {
            const Fixtures::SurfaceFacts facts = Examine(both);
            EXPECT_TRUE(facts.IsSolid()) << fStep << facts;
        }
    }
}

/// Of two balls that cross, only the faces near the crossing are joined.
TEST(MeshBoolean, PartsOfSolidsAreJoinedLikeTheWhole)
{
    // The surface is built from centre by its initializer, so centre has to be declared before it.
    struct Ball {
        Point centre;
        Surface surface = Fixtures::Sphere(centre, 5, 5000);
        std::vector<std::array<uint32_t, 3>> near = {}, apart = {};

        // Gives 1 inside and 0 outside, but no answer within 0.5 of the sphere. For the ball at
        // the origin, a point 4 away gives 1, one 6 away gives 0 and one 5.2 away none.
        std::optional<int> FindDepth(const Point& p) const
        {
            const float fHeight = p.Distance(centre) - 5;
            return std::abs(fHeight) < 0.5f ? std::nullopt : std::optional(fHeight < 0);
        }
    };
    const auto measure = [](std::span<const Point> points, std::span<const std::array<uint32_t, 3>> faces) {
        double area = 0;
        for (const auto& [a, b, c] : faces)
            area += (points[b] - points[a]).Cross(points[c] - points[a]).Length() / 2;
        return area;
    };
    std::array<Ball, 2> balls{Ball{{0, 0, 0}}, Ball{{6, 1, 0}}};
    double apart = 0;
    for (const int i : {0, 1}) {
        const std::vector<Point>& points = balls[i].surface.points;
        for (const auto& face : balls[i].surface.faces) {
            const std::array<uint32_t, 3> corners{static_cast<uint32_t>(face[0]),
                                                  static_cast<uint32_t>(face[1]),
                                                  static_cast<uint32_t>(face[2])};
            // Asks the other ball. A face is near if a corner has no depth or the corners differ,
            // and apart if all three are outside. Faces wholly inside go into neither list, since
            // a union doesn't contain them.
            const std::optional<int> depth = balls[1 - i].FindDepth(points[corners[0]]);
            if (!depth || depth != balls[1 - i].FindDepth(points[corners[1]]) ||
                depth != balls[1 - i].FindDepth(points[corners[2]]))
                balls[i].near.push_back(corners);
            else if (depth == 0)
                balls[i].apart.push_back(corners);
        }
        apart += measure(points, balls[i].apart);
    }
    const auto combine = [&](bool bKnown, BooleanResult& result) {
        std::array<BooleanOperand, 2> operands;
        for (const int i : {0, 1}) {
            // Each operand tells how deep a point lies in its own whole ball, which its few faces
            // alone don't show. i is captured by value, as the function is called after the loop
            // has ended.
            operands[i] = {balls[i].surface.points, balls[i].near, [&balls, i, bKnown](const Point& p) {
                               return bKnown ? balls[i].FindDepth(p) : std::nullopt;
                           }};
        }
        return ComputeBoolean(operands[0], operands[1], Union, Tolerance, result);
    };
    BooleanResult joined;
    ASSERT_TRUE(combine(true, joined));
    // The faces left aside and the joined ones together must cover as much as the union of the
    // whole balls; a piece kept or dropped wrongly would change the area.
    EXPECT_NEAR(apart + measure(joined.points, joined.faces),
                Examine(Combine(balls[0].surface, Union, balls[1].surface)).fArea, 0.01);
    // The same parts without any depth can't be joined, and the call says so by returning false.
    EXPECT_FALSE(combine(false, joined));
}

TEST(MeshBoolean, DamagedOperands)
{
    Surface damaged = Cube;
    // Names corner 1 twice and a point that doesn't exist. The volume comes out as if the face
    // weren't there: 1000 - 60 = 940.
    damaged.faces.push_back({1, 1, 99});
    EXPECT_NEAR(GetVolume(Combine(damaged, Subtract, Box({5, 6, 7}, {15, 16, 17}))), 940, 1e-3);

    // Three different corners this time, and the whole result is empty instead of one face being
    // passed over.
    damaged.faces.back() = {1, 2, 8};
    EXPECT_TRUE(Combine(damaged, Union, Cube).faces.empty());

    damaged.faces.pop_back();
    // The twelve good faces are back, but one corner has no valid place. The rest must still give
    // a result, without passing the bad number on.
    damaged.points[7].y = std::numeric_limits<float>::quiet_NaN();
    const Surface rest = Combine(damaged, Union, Box({2, 2, -5}, {4, 4, 5}));
    EXPECT_FALSE(rest.faces.empty());
    // One NaN or infinity among the coordinates spoils the sum, so a single check covers all
    // three.
    for (const Point& p : rest.points)
        EXPECT_TRUE(std::isfinite(p.x + p.y + p.z));
}

TEST(MeshBoolean, ExceptionEndsTheOperationOnly)
{
    int steps = 0;
    const std::vector<std::array<uint32_t, 3>> face{{0, 1, 2}};
    BooleanResult result;
    const BooleanOperand operand{Cube.points, face};
    EXPECT_TRUE(ComputeBoolean(operand, operand, Union, Tolerance, result, [&] { ++steps; }));
    // Pins how often the callback runs for this input, so a step added to the computation or taken
    // out of it shows here.
    EXPECT_EQ(steps, 9);
    // The exception must not leave ComputeBoolean but turn into false, and the result, the same
    // object as in the call before, must come back empty.
    EXPECT_FALSE(ComputeBoolean(operand, operand, Union, Tolerance, result, [] { throw std::bad_alloc(); }));
    EXPECT_TRUE(result.faces.empty());
}

} // namespace
} // namespace Kiru::Mesh

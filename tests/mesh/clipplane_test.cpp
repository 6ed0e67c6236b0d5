/*
 * Checks ClipPlane, which collects the edges of a cut, chains them into shapes and fills these
 * with caps for both parts. The fixture lays flat loops on a slanted plane: AddLoop feeds their
 * edges in, Fill runs the build, merge and fill steps in that order and returns the capped area,
 * and Logged returns the errors written meanwhile. Contours run clockwise and holes the other way,
 * so expected areas are sums and differences of squares.
 */
#include "kiru/mesh/clipplane.h"
#include "kiru/utils/log.h"
#include "tests/support/fixtures/surfaces.h"

#include <QDir>
#include <QFile>
#include <QTemporaryDir>
#include <gtest/gtest.h>

#include <numbers>

using namespace Kiru::Math;
using Kiru::Geometry::EdgeWithAdditionalFlags;
using Kiru::Geometry::FaceWithAdditionalFlags;
using Kiru::Geometry::VertexWithAdditionalFlags;

namespace
{

struct Corner {
    float x;
    float y;
};
using Loop = std::vector<Corner>;

/// Clockwise as seen from above.
Loop Square(float x, float y, float half)
{
    return {{x - half, y - half}, {x - half, y + half}, {x + half, y + half}, {x + half, y - half}};
}

// Turns a contour into a hole, as the direction is what tells the two apart.
Loop Reversed(Loop loop)
{
    std::reverse(loop.begin(), loop.end());
    return loop;
}

class ClipPlaneTest : public testing::Test
{
protected:
    // The log prefix is global, so it is saved before it is pointed at the temporary folder, and
    // the destructor puts it back.
    ClipPlaneTest() : wsPrefixBefore_(Kiru::Utils::LogFilePrefix)
    {
        Kiru::Utils::LogFilePrefix = (folder_.path() + "/cut").toStdWString();
        // A slanted plane: its sheet has the x and y of the loops along right and up.
        up_ = normal_.Cross(right_);
        up_.Normalize();
        // At uses up_, so the points can be set only now. Their order, origin, up, right, decides
        // to which side the normal looks.
        clip_.SetPoints(At({0, 0}), At({0, 1}), At({1, 0}));
    }
    ~ClipPlaneTest() override { Kiru::Utils::LogFilePrefix = wsPrefixBefore_; }

    Point At(const Corner& c) const { return Point(5, 6, 7) + right_ * c.x + up_ * c.y; }

    /// Adds the edges of the loop, every other one first, as a cut finds them in no order.
    void AddLoop(const Loop& loop, bool closed = true)
    {
        // Loops share one list of vertices, so the corners of a later loop are numbered from where
        // the earlier ones end.
        const auto first = static_cast<uint32_t>(vertices_.size());
        for (const Corner& corner : loop)
            vertices_.emplace_back().vertex.ptPosition = At(corner);
        const uint32_t count = loop.size();
        // Four corners give the edges 1, 3, 0, 2. An open loop leaves out edge 3, the one from the
        // last corner back to the first.
        for (const uint32_t odd : {1u, 0u})
            for (uint32_t i = odd; i + !closed < count; i += 2) {
                EdgeWithAdditionalFlags edge(first + i, first + (i + 1) % count);
                clip_.AddEdge(edge);
            }
    }

    /// The area of the caps of both parts, which must look to opposite sides.
    double Fill()
    {
        // The order matters: shapes are built from the loose edges, then merged, and only then
        // filled.
        clip_.BuildShapes(vertices_);
        clip_.MergeShapes(vertices_);
        std::vector<FaceWithAdditionalFlags> faces;
        clip_.FillShapes(vertices_, faces);
        double above = 0;
        double below = 0;
        for (const FaceWithAdditionalFlags& face : faces) {
            const auto& [a, b, c] = face.face.nVertices;
            const Point& corner = vertices_[a].vertex.ptPosition;
            // The cross product is twice the area of the triangle, and its product with the normal
            // gives the sign: positive for faces that look along the normal.
            const Vector doubled =
                (vertices_[b].vertex.ptPosition - corner).Cross(vertices_[c].vertex.ptPosition - corner);
            const double area = doubled.Dot(clip_.GetPlane().vNormal) / 2;
            EXPECT_TRUE(face.nValue == 10 || face.nValue == 11);
            (face.nValue == 10 ? above : below) += area;
            // Looks at single faces, since a face turned over could hide in the sums. The small
            // margin allows for slivers whose sign is lost in rounding.
            EXPECT_GE(face.nValue == 10 ? area : -area, -1e-4);
        }
        EXPECT_NEAR(above, -below, 1e-3);
        return above;
    }

    QString Logged() const
    {
        QString all;
        for (const QString& name : QDir(folder_.path()).entryList({"cut*"}, QDir::Files)) {
            QFile file(folder_.filePath(name));
            if (file.open(QIODevice::ReadOnly))
                all += QString::fromUtf8(file.readAll());
            // What one case has logged must not be read again by the next.
            file.remove();
        }
        return all;
    }

    ClipPlane clip_;
    std::vector<VertexWithAdditionalFlags> vertices_;
    QTemporaryDir folder_;

private:
    std::wstring wsPrefixBefore_;
    // Of length 1, as 0.36 + 0.64 = 1, and at right angles to right_, so lengths and areas in the
    // loops stay the same on the plane.
    Vector normal_{0, 0.6f, 0.8f};
    Vector right_{1, 0, 0};
    Vector up_;
};

TEST_F(ClipPlaneTest, FillsContoursButForTheirHoles)
{
    // A square of half width h counts 4 * h * h: the ring is 100 - 16 = 84, and the contour with
    // three holes 100 - 3 * 4 = 88. A negative area is not compared, and a case without a message
    // must log nothing.
    const struct {
        const char* what;
        std::vector<Loop> loops;
        double area;
        const char* message;
    } cases[] = {
        {"one contour", {Square(0, 0, 5)}, 100, ""},
        {"two contours", {Square(0, 0, 5), Square(20, 0, 1)}, 104, ""},
        {"a ring", {Square(0, 0, 5), Reversed(Square(1, 1, 2))}, 84, ""},
        {"three holes, one before its contour",
         {Reversed(Square(-3, 0, 1)), Square(0, 0, 5), Reversed(Square(3, 0, 1)), Reversed(Square(0, 3, 1))},
         88,
         ""},
        {"an island in a hole has a hole",
         {Square(0, 0, 9), Reversed(Square(0, 0, 7)), Square(0, 0, 5), Reversed(Square(0, 0, 3))},
         324 - 196 + 100 - 36,
         ""},
        {"a hole without contour",
         {Reversed(Square(0, 0, 5))},
         0,
         "Error. External shape for internal shape not found"},
        {"a contour that crosses itself",
         {{{8, 9}, {8, 0}, {0, 4}, {0, 0}}},
         -1,
         "Error. Can not fully fill shape. Left"},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.what);
        // Only the vertices are cleared. The same clip_ serves all cases, so shapes left over from
        // one would upset the area of the next.
        vertices_.clear();
        for (const Loop& loop : c.loops)
            AddLoop(loop);
        const double area = Fill();
        if (c.area >= 0) {
            EXPECT_NEAR(area, c.area, 1e-3);
        }
        const QString logged = Logged();
        EXPECT_TRUE(logged.contains(c.message)) << logged.toStdString();
        EXPECT_EQ(logged.isEmpty(), c.message[0] == '\0') << logged.toStdString();
    }
}

TEST_F(ClipPlaneTest, LeavesOutWhatDoesNotClose)
{
    // Three edges over four corners. Only the small square, 2 by 2, gets a cap, and the message
    // counts the corners of the open shape.
    AddLoop(Square(0, 0, 5), false);
    AddLoop(Square(20, 0, 1));
    EXPECT_NEAR(Fill(), 4, 1e-4);
    EXPECT_TRUE(Logged().contains("Error. Not closed and not clipped shape! size=4\n"));
}

TEST_F(ClipPlaneTest, VertexOffsetReachesTheCallersEdge)
{
    // The first 100 vertices stand for those of a mesh that was there before the cut. The edges
    // below count from 0 and must reach the corners behind them.
    vertices_.resize(100);
    clip_.SetVertexOffset(100);
    for (const Corner& corner : Square(0, 0, 5))
        vertices_.emplace_back().vertex.ptPosition = At(corner);
    for (uint32_t i = 0; i < 4; ++i) {
        // Runs against the direction of AddLoop, so that ReverseEdges has to turn the square back
        // into a contour before it is filled.
        EdgeWithAdditionalFlags edge((i + 1) % 4, i);
        clip_.AddEdge(edge);
        EXPECT_EQ(edge.b, 100 + i);
    }
    clip_.ReverseEdges();
    EXPECT_NEAR(Fill(), 100, 1e-3);
}

TEST_F(ClipPlaneTest, OffsetMovesAlongTheNormal)
{
    // A copy, as Offset moves the plane. The plane goes 3 along its normal, which leaves the old
    // point 3 behind it, at -3.
    const Point before = clip_.GetPoints()[0];
    clip_.Offset(3);
    EXPECT_NEAR(clip_.GetPlane().SignedDistance(before), -3, 1e-5);
}

TEST_F(ClipPlaneTest, ASlabShowsWhereThePlaneWas)
{
    const QString folderBefore = QDir::currentPath();
    // The slab is read back as plane.stl from the current folder, so the test moves into its
    // temporary one for the time being.
    QDir::setCurrent(folder_.path());
    for (const Vector& normal : {Vector(1, 0, 0), Vector(-1, 0, 0), Vector(0, 1, 0), Vector(0, -1, 0),
                                 Vector(0, 0, 1), Vector(0, 0, -1), Vector(0.6f, 0, -0.8f)}) {
        // Shifting the components gives a second direction, and the cross product one at right
        // angles to the normal. For (1, 0, 0) that is (0, 0, 1) x (1, 0, 0) = (0, 1, 0). It would
        // vanish for a normal with three equal components.
        const Vector side = Vector(normal.y, normal.z, normal.x).Cross(normal);
        clip_.SetPoints({1, 2, 3}, Point(1, 2, 3) + normal.Cross(side), Point(1, 2, 3) + side);
        ASSERT_GT(clip_.GetPlane().vNormal.Dot(normal), 0.999f);
        clip_.SavePlaneAsSTL();
        const Kiru::Fixtures::Surface slab = Kiru::Fixtures::ReadStl(L"plane.stl");
        const Kiru::Fixtures::SurfaceFacts facts = Kiru::Fixtures::Examine(slab);
        EXPECT_TRUE(facts.IsSolid()) << facts;
        int onPlane = 0;
        for (const Point& corner : slab.points)
            onPlane += clip_.GetPlane().Distance(corner) < 1e-4;
        // One side of the slab lies in the plane and the other four corners off it.
        EXPECT_EQ(onPlane, 4);
        EXPECT_EQ(slab.points.size(), 8u);
    }
    QDir::setCurrent(folderBefore);
}

TEST_F(ClipPlaneTest, FillsTheWallOfAHollowJaw)
{
    // Two outlines of a scan's fineness.
    const auto outline = [](double inset, int steps) {
        Loop loop;
        const auto add = [&](double radius, double share) {
            // From 1.8 to 178.2 degrees, so the arch stays open at its ends. The sine below adds
            // bumps up to 1 high.
            const double angle = std::numbers::pi * (0.01 + 0.98 * share);
            const double r = radius + std::abs(std::sin(8 * angle));
            loop.push_back(
                {static_cast<float>(r * std::cos(angle)), static_cast<float>(r * std::sin(angle))});
        };
        // Out along the large arc from left to right and back along the small one, which makes a
        // clockwise loop of 2 * (steps + 1) corners, 8002 here.
        for (int i = 0; i <= steps; ++i)
            add(30 - inset, 1 - static_cast<double>(i) / steps);
        for (int i = 0; i <= steps; ++i)
            add(18 + inset, static_cast<double>(i) / steps);
        return loop;
    };
    const Loop outside = outline(0, 4000);
    Loop inside = outline(2, 4000);
    // Both outlines end on the same two rays from the centre. Moving the inner one up takes its
    // ends off them, so that the loops do not touch.
    for (Corner& corner : inside)
        corner = {corner.x * 0.99f, corner.y * 0.99f + 0.4f};
    const auto area = [](const Loop& loop) {
        double doubled = 0;
        for (size_t i = 0; i < loop.size(); ++i) {
            const Corner& next = loop[(i + 1) % loop.size()];
            // Signed so that clockwise loops count as positive: the unit square (0, 0), (0, 1),
            // (1, 1), (1, 0) sums to 2 and gives 1.
            doubled += double(next.x) * loop[i].y - double(loop[i].x) * next.y;
        }
        return doubled / 2;
    };
    AddLoop(outside);
    AddLoop(Reversed(inside));
    EXPECT_NEAR(Fill(), area(outside) - area(inside), 0.05);
    EXPECT_EQ(Logged(), QString());
}

} // namespace

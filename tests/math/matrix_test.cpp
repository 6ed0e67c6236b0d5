/*
 * Checks 4x4 matrices and the quaternions made from them, by applying them to points or by
 * reaching the same matrix along a second route. Points stand on the left of the product, so the
 * operation written last in the code acts on a point first. Placement() supplies a matrix with
 * shift, turn and uneven stretch, which serves as a hard case or as old content that must be
 * overwritten. ExpectPoint and ExpectMatrix compare with a tolerance that absorbs rounding.
 */
#include "kiru/math/matrix.h"
#include "kiru/math/quaternion.h"

#include <gtest/gtest.h>

using namespace Kiru::Math;

namespace
{

void ExpectPoint(const PointD& actual, const PointD& expected, double tolerance = 1e-5)
{
    EXPECT_LT(actual.Distance(expected), tolerance) << actual.x << ' ' << actual.y << ' ' << actual.z;
}

void ExpectMatrix(const Matrix& actual, const Matrix& expected, double tolerance = 1e-6)
{
    for (int i = 0; i < 16; ++i)
        EXPECT_NEAR(actual.m[i], expected.m[i], tolerance) << "element " << i;
}

/// Moves, turns and stretches, so that no two operations commute.
Matrix Placement()
{
    Matrix m;
    m.Translate(10, 20, 30);
    m.RotateZ(20);
    m.RotateY(-50);
    m.RotateX(70);
    m.Scale(2, 3, 4);
    return m;
}

TEST(MatrixTest, LastOperationActsFirst)
{
    Matrix m;
    m.Translate(1, 0, 0);
    m.RotateZ(90);
    m.Scale(2, 1, 1);
    // (1, 0, 0) is stretched to (2, 0, 0), turned to (0, 2, 0) and shifted to (1, 2, 0). Acting in
    // the written order would give (0, 2, 0).
    ExpectPoint(Point(1, 0, 0) * m, {1, 2, 0});

    // A positive angle turns y to z, z to x and x to y, the right-handed sense.
    const struct {
        void (Matrix::*rotate)(float);
        Point from;
        Point to;
    } turns[] = {{&Matrix::RotateX, {0, 1, 0}, {0, 0, 1}},
                 {&Matrix::RotateY, {0, 0, 1}, {1, 0, 0}},
                 {&Matrix::RotateZ, {1, 0, 0}, {0, 1, 0}}};
    for (const auto& turn : turns) {
        Matrix r;
        (r.*turn.rotate)(90);
        ExpectPoint(turn.from * r, turn.to);
    }

    // A product acts like its factors one after the other; a matrix may be multiplied by itself.
    Matrix product = Placement();
    // Multiply puts its argument in front: a point meets m first and the old content of product
    // afterwards.
    product.Multiply(m);
    ExpectPoint(PointD(1, 2, 3) * product, PointD(1, 2, 3) * m * Placement(), 1e-4);
    Matrix squared = m;
    // The argument is the object being written, so Multiply must not overwrite elements that it
    // still has to read.
    squared.Multiply(squared);
    ExpectPoint(Point(1, 2, 3) * squared, Point(1, 2, 3) * m * m);
}

TEST(MatrixTest, InvertUndoes)
{
    Matrix projective = Placement();
    // These entries make the fourth coordinate depend on the point, so a shortcut for matrices of
    // turn, stretch and shift would not be enough.
    projective.m[3] = 0.1;
    projective.m[7] = -0.2;
    projective.m[11] = 0.05;
    for (const Matrix& m : {Placement(), projective}) {
        Matrix product = m;
        ASSERT_TRUE(product.Invert());
        product.Multiply(m);
        ExpectMatrix(product, Matrix(), 1e-12);
    }
}

TEST(MatrixTest, SingularMatrixStaysAsItWas)
{
    // The determinants are 0, 1e-12 and 1e-9. The first two are refused and the third is not, so
    // the limit has to stay between the last two.
    const struct {
        float sx, sy, sz;
        bool invertible;
    } cases[] = {{0, 1, 1, false}, {1e-4f, 1e-4f, 1e-4f, false}, {1e-3f, 1e-3f, 1e-3f, true}};
    for (const auto& c : cases) {
        Matrix m;
        m.Scale(c.sx, c.sy, c.sz);
        const Matrix before = m;
        EXPECT_EQ(m.Invert(), c.invertible) << c.sx;
        EXPECT_EQ(m == before, !c.invertible) << c.sx;
    }
}

TEST(MatrixTest, VanishingFourthCoordinateGivesZero)
{
    Matrix m;
    // With a fourth coordinate of 0 there is nothing to divide by, and the product yields the
    // origin instead of infinities. With 2 the coordinates are halved.
    m.m[15] = 0;
    ExpectPoint(Point(1, 2, 3) * m, {0, 0, 0});
    ExpectPoint(PointD(1, 2, 3) * m, {0, 0, 0});
    m.m[15] = 2;
    ExpectPoint(Point(1, 2, 3) * m, {0.5, 1, 1.5});
}

TEST(MatrixTest, EulerAnglesRebuildRotation)
{
    // The order is x, y, z. Several triples can describe one rotation, above all with y at 90 or
    // -90, so the matrices are compared and not the angles.
    const float triples[][3] = {{70, -50, 20}, {-170, 30, 100}, {0, 90, 30}, {10, -90, 0}};
    for (const auto& angles : triples) {
        Matrix m;
        m.RotateZ(angles[2]);
        m.RotateY(angles[1]);
        m.RotateX(angles[0]);
        float found[3];
        m.GetEulerAngles(found);
        Matrix rebuilt;
        rebuilt.RotateZ(found[2]);
        rebuilt.RotateY(found[1]);
        rebuilt.RotateX(found[0]);
        ExpectMatrix(rebuilt, m);
    }

    // At 90 degrees the turn about z is told as one about x.
    Matrix m;
    m.RotateZ(30);
    m.RotateY(90);
    float found[3];
    m.GetEulerAngles(found);
    // Here turns about x and z can no longer be told apart. Y by 90 and then z by 30 sends (0, 1,
    // 0) to (-0.5, 0.87, 0), and so does x by -30 and then y by 90.
    EXPECT_NEAR(found[0], -30, 1e-4);
    EXPECT_NEAR(found[1], 90, 1e-4);
    EXPECT_EQ(found[2], 0);
}

TEST(MatrixTest, PartsOfPlacement)
{
    float scale[3];
    Placement().GetScale(&scale[0], &scale[1], &scale[2]);
    ExpectPoint({scale[0], scale[1], scale[2]}, {2, 3, 4});
    float translation[3];
    Placement().GetTranslation(translation);
    ExpectPoint({translation[0], translation[1], translation[2]}, {10, 20, 30});
}

TEST(MatrixTest, RotationFromAxes)
{
    // The vectors are perpendicular, 3 * -8 + 4 * 6 = 0, with lengths 5 and 10. The first is
    // turned onto y, the second onto z, and their cross product already lies along x.
    const Vector a(0, 3, 4);
    const Vector b(0, -8, 6);
    Matrix m = Placement();
    m.SetRotationFromAxes(a, b);
    ExpectPoint(a * m, {0, 5, 0});
    ExpectPoint(b * m, {0, 0, 10});
    ExpectPoint(Point(1, 0, 0) * m, {1, 0, 0});
}

TEST(QuaternionTest, MatrixComesBackWithoutScale)
{
    // One for each of the four ways in which the largest element is found.
    const float triples[][3] = {{20, 30, 40}, {170, 10, 5}, {5, 10, 175}, {178, 2, 176}};
    for (const auto& angles : triples) {
        Matrix rotation;
        rotation.RotateZ(angles[2]);
        rotation.RotateY(angles[1]);
        rotation.RotateX(angles[0]);
        Matrix placed;
        placed.Translate(5, 6, 7);
        placed.Multiply(rotation);
        placed.Scale(2, 2, 2);

        // The zeros here and the filled matrix below would show through if SetFromMatrix or
        // ToMatrix left an element unset.
        Quaternion q(0, 0, 0, 0);
        q.SetFromMatrix(placed);
        Matrix back = Placement();
        ExpectMatrix(q.ToMatrix(back), rotation);
    }
}

TEST(QuaternionTest, SlerpTurnsTheShortWay)
{
    const auto turned = [](float degrees) {
        Matrix m;
        m.RotateZ(degrees);
        Quaternion q(0, 0, 0, 1);
        q.SetFromMatrix(m);
        return q;
    };
    // From -170 to 170 the short way is 20 degrees backwards, so a quarter of it ends at -175.
    const struct {
        float from, to;
        double t;
        float expected;
    } cases[] = {
        {0, 90, 0, 0},           {0, 90, 1, 90},          {0, 90, 0.25, 22.5f},
        {170, -170, 0.5, 180}, // across the half turn, where the signs of the quaternions differ
        {-170, 170, 0.25, -175}, {10, 10.05f, 1, 10.05f}, // too near for the sine
        {45, 45, 0.7, 45},
    };
    for (const auto& c : cases) {
        Matrix actual;
        Quaternion::Slerp(turned(c.from), turned(c.to), c.t).ToMatrix(actual);
        Matrix expected;
        expected.RotateZ(c.expected);
        SCOPED_TRACE(c.expected);
        ExpectMatrix(actual, expected);
    }
}

} // namespace

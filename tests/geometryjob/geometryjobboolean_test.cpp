/*
 * Combines two boxes in a boolean job and checks the mesh that it hands over, its place, type and
 * marks, the progress that it tells, and its answer to missing or broken operands. Each test sets
 * the operands first, then calls Run, or DoThreadJob alone, and only then takes the result.
 * Success and result are separate answers: a job may succeed and still have nothing to hand over.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometryjob/geometryjobboolean.h"
#include "kiru/mesh/boolean/meshboolean.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

namespace Kiru::Geometry
{
namespace
{

constexpr double Tolerance = 1.1920928955078125e-7;

class CountingProgress : public Utils::Progress
{
public:
    // The range is passed on unchanged; only the values are recorded, before the base class
    // handles them.
    void SetRange(int nMinimum, int nMaximum) override { Progress::SetRange(nMinimum, nMaximum); }
    void SetValue(int nValue) override
    {
        values.push_back(nValue);
        Progress::SetValue(nValue);
    }

    std::vector<int> values;
};

struct BooleanJob : testing::Test {
    Geometry document{nullptr};
    GeometryObjectRef pFirst = MakeObject(Fixtures::Box({0, 0, 0}, {10, 10, 10}), &document);
    GeometryObjectRef pSecond = MakeObject(Fixtures::Box({0, 0, 0}, {10, 10, 10}), &document);
    GeometryJobBoolean job{&document, Tolerance};

    // The second box then reaches from (5, 6, 7) to (15, 16, 17) and shares 5 x 4 x 3 = 60 of
    // volume with the first.
    BooleanJob() { pSecond->parameters.matrix.Translate(5, 6, 7); }
};

TEST_F(BooleanJob, ResultAppearsWhereTheOperandsStand)
{
    // The document is turned and moved, so a result that took this matrix into its own place would
    // be drawn with it twice.
    document.parameters.documentMatrix.Translate(100, 0, 0);
    document.parameters.documentMatrix.RotateZ(90);
    document.AddObject(pFirst);
    pFirst->SetType(0x20005);
    const Fixtures::Surface before = GetSurface(*pFirst);

    job.SetOperands(pFirst.get(), pSecond.get(), Mesh::Subtract);
    job.Run(nullptr, L"Cutting");
    EXPECT_EQ(job.wsDescription, L"Cutting");
    EXPECT_TRUE(job.IsSucceeded());
    const GeometryObjectRef pResult = job.TakeResult();
    ASSERT_TRUE(pResult.get());
    // The result is handed over once; a second call finds nothing.
    EXPECT_FALSE(job.TakeResult().get());

    EXPECT_EQ(pResult->GetTypeCode(), 0x20006);
    EXPECT_EQ(pResult->parameters.colour, Colour(1, 0, 0, 1));
    const Fixtures::SurfaceFacts facts = Examine(GetSurface(*pResult));
    EXPECT_TRUE(facts.IsSolid()) << facts;
    // 1000 - 60 = 940 is left. The sign comes from the way the faces are counted.
    EXPECT_NEAR(facts.fVolume, -940, 0.01);
    // Drawn through the document's matrix, the corner that is left lies where the first operand has it.
    Math::Matrix drawn = document.parameters.documentMatrix, own;
    drawn.Multiply(pResult->GetTransform(own));
    const Math::BoundingBox box = pResult->CalculateTransformedBoundBox(drawn);
    const Math::BoundingBox expected =
        pFirst->CalculateTransformedBoundBox(document.parameters.documentMatrix);
    EXPECT_LT(box.ptMin.Distance(expected.ptMin), 1e-4);
    EXPECT_LT(box.ptMax.Distance(expected.ptMax), 1e-4);

    EXPECT_EQ(GetSurface(*pFirst).faces, before.faces);
    // Only the first operand was added, and the job doesn't add its result.
    EXPECT_EQ(document.vObjects.size(), 1u);
}

TEST_F(BooleanJob, FacesKeepTheirMarks)
{
    for (Face& face : pFirst->vecFaces) {
        face.nFlags = FaceInRegion;
        face.nRegion = 7;
    }
    job.SetOperands(pFirst.get(), pSecond.get(), Mesh::Union);
    job.DoThreadJob();
    const GeometryObjectRef pResult = job.TakeResult();
    ASSERT_TRUE(pResult.get());
    // Below z = 7 there is only the first.
    for (const Face& face : pResult->vecFaces) {
        // The second box begins at z = 7 and the first ends at 10, so faces wholly below 6.9 come
        // from the marked one and those wholly above 10.1 from the unmarked one. Between them
        // either may be the source, and nothing is expected.
        const bool bBelow = std::all_of(face.nVertices.begin(), face.nVertices.end(), [&](uint32_t v) {
            return pResult->vecVertices[v].ptPosition.z < 6.9f;
        });
        const bool bAbove = std::all_of(face.nVertices.begin(), face.nVertices.end(), [&](uint32_t v) {
            return pResult->vecVertices[v].ptPosition.z > 10.1f;
        });
        if (bBelow || bAbove) {
            EXPECT_EQ(face.nRegion, bBelow ? 7 : 0);
        }
    }
}

TEST_F(BooleanJob, ProgressReachesItsEnd)
{
    CountingProgress progress;
    job.SetOperands(pFirst.get(), pSecond.get(), Mesh::Union);
    job.Run(&progress, L"");
    // The last step is told twice, so a change in the number of steps shows here as well.
    EXPECT_EQ(progress.values, (std::vector<int>{1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 10}));
}

TEST_F(BooleanJob, WithoutAnOperandOrResult)
{
    job.SetOperands(pFirst.get(), nullptr, Mesh::Union);
    job.DoThreadJob();
    EXPECT_TRUE(job.IsSucceeded());
    EXPECT_FALSE(job.TakeResult().get());

    // Nothing is left, which isn't a failure.
    GeometryJobBoolean empty(&document, Tolerance);
    empty.SetOperands(pFirst.get(), pFirst.get(), Mesh::Subtract);
    empty.DoThreadJob();
    EXPECT_TRUE(empty.IsSucceeded());
    EXPECT_FALSE(empty.TakeResult().get());

    // A corner that doesn't exist is one.
    GeometryJobBoolean failing(&document, Tolerance);
    // This spoils the operand for good, so it comes last in the test.
    pSecond->vecFaces[3].nVertices[1] = 99;
    failing.SetOperands(pFirst.get(), pSecond.get(), Mesh::Union);
    failing.DoThreadJob();
    EXPECT_FALSE(failing.IsSucceeded());
    EXPECT_FALSE(failing.TakeResult().get());
}

} // namespace
} // namespace Kiru::Geometry

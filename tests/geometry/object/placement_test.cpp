/*
 * Checks where an object of a dental case stands once the things that move it are combined: its
 * own matrix, the blend from the initial position to the plan, aligner stages, the lower jaw and,
 * for an attachment, its tooth. Most tests send the origin through GetTransform, so the expected
 * point is the sum of the shifts. PlannedTooth supplies a document, a box as the tooth and a
 * bracket that holds its axis. Fields are changed step by step, so an expectation rests on the
 * assignments above it.
 */
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/scene/toothpose.h"
#include "kiru/mesh/mesh.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

#include <numbers>

using namespace Kiru;
using Math::Matrix;
using Math::Point;

namespace
{

// A type code carries the tooth number from bit 8 upwards, and the lower jaw adds 0x10000: 0xB00
// for tooth 11, 0x11F00 for tooth 31.
constexpr int Tooth11 = 11 << 8;
constexpr int Tooth31 = 0x10000 + (31 << 8);

Matrix Moved(float x, float y, float z)
{
    Matrix m;
    m.Translate(x, y, z);
    return m;
}

Point Place(const Geometry::GeometryObject& object, const Point& p = {})
{
    Matrix m;
    return p * object.GetTransform(m);
}

/// A case with one upper front tooth whose axis is known; it moves 10 mm to the right by its plan.
struct PlannedTooth {
    // Comes first because the initialiser of pTooth takes its address.
    Geometry::Geometry document{nullptr};
    Geometry::GeometryObjectRef pTooth = MakeObject(Fixtures::Box({-4, -4, 0}, {4, 4, 10}), &document);
    std::shared_ptr<Brackets::ToothBracket> pBracket = std::make_shared<Brackets::ToothBracket>();

    explicit PlannedTooth(int code = Tooth11)
    {
        document.CreateDefaultPositions();
        pTooth->typeCode = code;
        document.AddObject(pTooth);
        pBracket->data.referencePoints[0].ptPosition = {0, 0, 1};
        pBracket->data.referencePoints[1].ptPosition = {0, 0, 11};
        pBracket->data.referencePointsValid = true;
        document.GetBrackets().mapBrackets[document.GetToothSlot(static_cast<uint32_t>(code))] = pBracket;
        // The initial position keeps the identity, the current one is the plan.
        document.SelectPosition(document.names.rbegin()->first, nullptr);
        pTooth->parameters.matrix = Moved(10, 0, 0);
    }
};

} // namespace

TEST(ToothPose, GoesTheShortWay)
{
    // About z by 170 degrees and 10 mm to the right; the axis lies along each of the model's in turn.
    Matrix to = Moved(10, 0, 0);
    // A later call acts on the point before an earlier one, so the turn is about the origin and
    // the 10 mm follow: (1, 0, 0) goes to (10 + cos 170, sin 170, 0).
    to.RotateZ(170);
    for (const Point& end : {Point(15, 0, 0), Point(0, 15, 0), Point(0, 0, 15)}) {
        const Point axis[] = {{0, 0, 0}, end};
        const Matrix identity;
        const auto getPlace = [&](float moved, float turned) {
            return Point(1, 0, 0) * Geometry::GetToothMovement(identity, to, axis, moved, turned);
        };
        EXPECT_TRUE(getPlace(0, 0).IsNear({1, 0, 0}, 1e-4)) << end.x << end.y;
        EXPECT_TRUE(getPlace(1, 0).IsNear({11, 0, 0}, 1e-4)) << end.x << end.y;
        EXPECT_TRUE(getPlace(1, 1).IsNear(Point(1, 0, 0) * to, 1e-4)) << end.x << end.y;
        const float half = 85 * std::numbers::pi_v<float> / 180;
        // Half way means 5 mm and 85 degrees, about (5.09, 1, 0). The long way round, 190 degrees,
        // would be at -95 degrees here and y would be negative.
        EXPECT_TRUE(getPlace(0.5f, 0.5f).IsNear({5 + std::cos(half), std::sin(half), 0}, 1e-4))
            << end.x << end.y;
    }
}

TEST(MeshObject, TeethAreShownOnTheWayToTheirPlan)
{
    PlannedTooth planned;
    Geometry::Geometry& document = planned.document;
    Geometry::GeometryObject& tooth = *planned.pTooth;
    EXPECT_EQ(Place(tooth), Point(0, 0, 0));
    // Blends count in thousandths: 300 of the way to x = 10 is 3.
    document.idTriple.nDocumentBlend = 300;
    EXPECT_TRUE(Place(tooth).IsNear({3, 0, 0}, 1e-4));
    // For the selected object this blend decides: the tooth goes the full way although the
    // document still stands at 300.
    document.idTriple.nSelectionBlend = 1000;
    document.parameters.bObjectSelected = true;
    document.parameters.nSelectedObject = Tooth11;
    EXPECT_TRUE(Place(tooth).IsNear({10, 0, 0}, 1e-4));
    tooth.parameters.secondMatrix = Moved(0, 0, 1);
    EXPECT_TRUE(Place(tooth).IsNear({10, 0, 1}, 1e-4));

    Matrix m;
    // Here the blend is an argument. 500 halves the planned 10 mm but keeps the whole 1 mm of
    // secondMatrix, while 0 drops that too. 0xFFFFFFFF isn't scaled as an amount; it gives the
    // place GetTransform found above.
    EXPECT_TRUE((Point() * tooth.GetToothFrameMatrix(m, 500, 0)).IsNear({5, 0, 1}, 1e-4));
    EXPECT_TRUE((Point() * tooth.GetToothFrameMatrix(m, 0, 0)).IsNear({0, 0, 0}, 1e-4));
    EXPECT_TRUE((Point() * tooth.GetToothFrameMatrix(m, 0xFFFFFFFF, 0)).IsNear({10, 0, 1}, 1e-4));

    // Aligner stages come first.
    tooth.parameters.stageMatrices = {{1, Moved(1, 0, 0)}, {2, Moved(2, 0, 0)}};
    document.bStageMode = true;
    // A current stage other than -1 wins; otherwise the stage of the tooth's own jaw counts, here
    // nUpper. Stage 3 lies past the last one, so stage 2 is used. With the upper jaw at -1 and the
    // lower at 2 the tooth stays at its start; with all three at -1 the blended plan returns.
    const struct {
        int nCurrent, nUpper, nLower;
        Point place;
    } stages[] = {
        {1, 0, 0, {1, 0, 0}},   {-1, 3, 1, {2, 0, 0}},    {-1, 1, 2, {1, 0, 0}},
        {-1, -1, 2, {0, 0, 0}}, {-1, -1, -1, {10, 0, 1}},
    };
    for (const auto& stage : stages) {
        document.nCurrentStage = stage.nCurrent;
        document.nUpperStage = stage.nUpper;
        document.nLowerStage = stage.nLower;
        EXPECT_TRUE(Place(tooth).IsNear(stage.place, 1e-4)) << stage.nCurrent << stage.nUpper << stage.nLower;
    }

    planned.pBracket->data.referencePointsValid = false;
    EXPECT_EQ(Place(tooth), Point(10, 0, 0)) << "without an axis it stands where it was put";
}

TEST(MeshObject, PartsOfTheLowerJawAreCarriedByIt)
{
    PlannedTooth planned(Tooth31);
    // The jaw itself, 0x10000, heads the table: the loop adds the parts to one document, and the
    // later rows need the jaw there to gain its 5 mm on top of their own.
    const struct {
        int code;
        bool carried;
    } parts[] = {{0x10000, false}, {0x10600, true}, {0x10700, false},
                 {0x10900, true},  {0x900, false},  {0x600, false}};
    for (const auto& part : parts) {
        const auto pObject = MakeObject(Fixtures::OpenCone(), &planned.document);
        pObject->typeCode = part.code;
        pObject->parameters.matrix = Moved(0, 0, 5);
        planned.document.AddObject(pObject);
        EXPECT_EQ(Place(*pObject), Point(0, 0, part.carried ? 10 : 5)) << part.code;
    }
    planned.document.idTriple.nDocumentBlend = 1000;
    EXPECT_TRUE(Place(*planned.pTooth).IsNear({10, 0, 5}, 1e-4));

    // In the world, the case as a whole is placed too.
    planned.document.parameters.documentMatrix = Moved(0, 100, 0);
    Matrix m;
    EXPECT_TRUE((Point() * planned.pTooth->GetWorldMatrix(m)).IsNear({10, 100, 5}, 1e-4));
}

TEST(MeshObject, AnAttachmentSitsOnItsTooth)
{
    const auto pTooth = MakeObject(Fixtures::Box({-4, -4, 0}, {4, 4, 10}));
    pTooth->typeCode = Tooth11;
    pTooth->parameters.matrix = Moved(10, 0, 0);
    pTooth->axisA = {0, 0, 20};
    const auto pAttachment = MakeObject(Fixtures::Box({-1, -1, -1}, {1, 1, 1}));
    pAttachment->parameters.matrix = Moved(99, 0, 0);
    pAttachment->parameters.localMatrix = Moved(0, 3, 0);
    pAttachment->SetAttachmentOwner(static_cast<uint32_t>(-10 * Tooth11), pTooth);
    // The tooth's 10 mm and the 3 mm of localMatrix add up; the attachment's own matrix with its
    // 99 is ignored.
    EXPECT_EQ(Place(*pAttachment), Point(10, 3, 0));
    EXPECT_FALSE(pAttachment->IsUpperJawObject());
    pAttachment->CalculateAxes();
    EXPECT_EQ(pAttachment->axisA, Math::Vector(0, 0, 20));
    EXPECT_EQ(pAttachment->parameters.pivotPoints[0], Point(10, 3, 0));

    // What was cut from it sits on the same tooth.
    const auto pHalf = MakeObject(Fixtures::Box({-1, -1, -1}, {1, 1, 1}));
    pHalf->parameters.attachment = true;
    // The tooth is reached through sectionOrigin, but the 3 mm in the localMatrix of that origin
    // don't carry over.
    pHalf->sectionOrigin = pAttachment;
    EXPECT_EQ(Place(*pHalf), Point(10, 0, 0));

    // In the frame of the vertex that carries it.
    Geometry::Geometry document(nullptr);
    pAttachment->SetOwner(&document);
    pAttachment->anchorPoint = {0, 0, 1};
    pTooth->BuildMesh();
    pAttachment->anchorVertex = static_cast<uint32_t>(pTooth->GetMesh()->FindNearestVertex(4, 4, 10));
    Matrix m;
    // Corner (4, 4, 10), plus 10 in x from the tooth, 3 in y from localMatrix and 1 in z from
    // anchorPoint. An index beyond the vertices, as below, leaves the corner out of the sum.
    EXPECT_EQ(Point() * pAttachment->GetToothFrameMatrix(m, 0, 0), Point(14, 7, 11));
    pAttachment->anchorVertex = 12345;
    EXPECT_EQ(Point() * pAttachment->GetToothFrameMatrix(m, 0, 0), Point(10, 3, 1));
}

TEST(MeshObject, ManipulatorAxes)
{
    PlannedTooth planned;
    const auto pOther = MakeObject(Fixtures::OpenCone());
    EXPECT_EQ(pOther->axisA, Math::Vector(0, 0, -20));
    EXPECT_EQ(pOther->axisB, Math::Vector(-20, 0, 0));
    EXPECT_EQ(pOther->axisC, Math::Vector(0, -20, 0));

    // A tooth's follow its long axis.
    Geometry::GeometryObject& tooth = *planned.pTooth;
    Brackets::ToothBracket& bracket = *planned.pBracket;
    bracket.data.referencePoints[0].ptPosition = {1, 0, 0};
    bracket.data.referencePoints[1].ptPosition = {11, 0, 0};
    bracket.data.toothMeasurementPoints[0].ptPosition = {3, 4, 0};
    tooth.parameters.pivotIndex = 1;
    tooth.CalculateAxes();
    // axisA points from the second reference point back to the first, axisB from the axis towards
    // the measurement point, each 20 long. The pivot lies 3.5 mm along the axis, hence x = 1 +
    // 3.5, and goes to entry 0 although pivotIndex is 1.
    EXPECT_EQ(tooth.axisA, Math::Vector(-20, 0, 0));
    EXPECT_EQ(tooth.axisB, Math::Vector(0, 20, 0));
    EXPECT_EQ(tooth.axisC, Math::Vector(0, 0, -20));
    EXPECT_TRUE(tooth.parameters.pivotPoints[0].IsNear({4.5f, 0, 0}, 1e-5));
    EXPECT_EQ(tooth.parameters.pivotPoints[1], Point());

    // The reference point lies before a front tooth, twice its bracket's length away.
    Point p;
    bracket.data.referencePoints[1].ptPosition = {0, 0, 5};
    bracket.data.bracketPoints[0].ptPosition = {0, 0, 7};
    bracket.data.bracketPoints[1].ptPosition = {0, 0, 10};
    // The bracket reaches from 7 to 10, so it is 3 long and the point lies at 10 + 2 * 3.
    EXPECT_EQ(tooth.GetReferencePoint(p), Point(0, 0, 16));
    tooth.typeCode = 14 << 8;
    EXPECT_EQ(tooth.GetReferencePoint(p), Point(0, 0, 5)) << "no bracket there: the centre";
}

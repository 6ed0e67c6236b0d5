#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "kiru/math/transforms.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

using namespace Kiru;
using Math::Point;
using Math::Vector;

namespace
{

constexpr uint32_t Handle = 11 << 8;

Geometry::GeometryObjectRef MakeGingiva()
{
    auto pGingiva = Utils::MakeRef<Geometry::GeometryObject>(nullptr);
    const Point corners[] = {{0, 0, 0}, {2, 0, 0}, {0, 5, 0}};
    pGingiva->SetTriangles(corners);
    return pGingiva;
}

std::vector<Vector> GetOffsets(const Geometry::GeometryObject& object)
{
    std::vector<Vector> offsets;
    for (const Geometry::Vertex& vertex : object.vecVertices)
        offsets.push_back(vertex.vDrawOffset);
    return offsets;
}

/// All teeth of a jaw in a straight row from the patient's left to his right, each 9.7 mm wide and 10 mm from
/// the next.
struct StraightArch {
    Geometry::Geometry document{nullptr};

    StraightArch()
    {
        for (uint32_t nIndex = 0; nIndex < 16; ++nIndex)
            AddTooth(nIndex);
    }
    static float GetPlace(uint32_t nIndex)
    {
        return 10 * (nIndex < 8 ? float(nIndex) + 0.5f : 7.5f - float(nIndex));
    }
    void AddTooth(uint32_t nIndex)
    {
        const float x = GetPlace(nIndex);
        auto pTooth = MakeObject(Fixtures::Box({x - 4.85f, -3, 0}, {x + 4.85f, 3, 10}), &document);
        pTooth->typeCode = static_cast<int>(document.GetToothTypeFromIndex(nIndex));
        document.AddObject(pTooth);
        auto pBracket = std::make_shared<Brackets::ToothBracket>();
        const Point points[] = {{x + 4, 0, 5}, {x - 4, 0, 5}, {x, 3, 5}, {x, -3, 5}};
        for (size_t i = 0; i < 4; ++i) {
            // Technicians pick the ends in any order.
            const size_t nPicked = i < 2 && nIndex % 2 == 1 ? 1 - i : i;
            pBracket->data.toothMeasurementPoints[nPicked].ptPosition = points[i];
        }
        pBracket->data.toothMeasurementPointsSet.fill(true);
        document.GetBrackets().mapBrackets[nIndex] = pBracket;
    }
    void RemoveTooth(uint32_t nIndex)
    {
        document.RemoveObject(document.GetGeometryObjectOfType(document.GetToothTypeFromIndex(nIndex)));
    }
    Geometry::ToothStripping Calculate() const
    {
        Geometry::ToothStripping stripping;
        stripping.Calculate(document);
        return stripping;
    }
};

} // namespace

TEST(Gingiva, FollowsItsTeethAndBack)
{
    History::HistoryStack* pStack = History::HistoryStack::Instance();
    pStack->Clear();
    const auto pGingiva = MakeGingiva();
    pGingiva->BuildVertexInfluences({{Handle, {{0, 0, 0}, 4}}});
    // Tied already.
    pGingiva->BuildVertexInfluences({{Handle, {{0, 0, 0}, 50}}});

    pGingiva->SetHandleDisplacements({{Handle, Math::Translation({2, 0, 0})}}, nullptr, true);
    const std::vector<Vector> first = GetOffsets(*pGingiva);
    ASSERT_EQ(first.size(), 3u);
    EXPECT_EQ(first[0], Vector(2, 0, 0));
    EXPECT_TRUE(first[1].IsNear({5 / 3.0f, 0, 0}, 1e-5));
    EXPECT_EQ(first[2], Vector());

    pGingiva->SetHandleDisplacements({{Handle, Math::Translation({0, 1, 0})}}, nullptr, true);
    pStack->Undo();
    EXPECT_EQ(GetOffsets(*pGingiva), first);
    pStack->Undo();
    EXPECT_EQ(GetOffsets(*pGingiva), std::vector<Vector>(3));
    pStack->Redo();
    EXPECT_EQ(GetOffsets(*pGingiva), first);
    pStack->Clear();

    // A changed mesh has other vertices, so the weights of the old ones are gone.
    pGingiva->vecVertices.emplace_back(Point(1, 1, 1));
    pGingiva->GeometryChanged();
    pGingiva->BuildVertexInfluences({{Handle, {{1, 1, 1}, 1}}});
    pGingiva->SetHandleDisplacements({{Handle, Math::Translation({0, 0, 3})}}, nullptr, false);
    EXPECT_EQ(GetOffsets(*pGingiva), (std::vector<Vector>{{}, {}, {}, {0, 0, 3}}));
    EXPECT_FALSE(pStack->CanUndo());
}

TEST(Attachment, SitsOnItsToothRightSideOut)
{
    const auto pTooth = MakeObject(Fixtures::Box({-4, -3, 0}, {4, 3, 10}));
    pTooth->typeCode = 11 << 8;
    pTooth->parameters.matrix.Translate(100, 0, 0);
    pTooth->parameters.pivotPoints[0] = {0, 0, 5};
    for (const bool bMirrored : {true, false}) {
        SCOPED_TRACE(bMirrored);
        pTooth->axisA = {0, 0, bMirrored ? -20.0f : 20.0f};
        pTooth->axisB = {20, 0, 0};
        pTooth->axisC = {0, 20, 0};
        const auto pAttachment = MakeObject(Fixtures::Box({-1, -1, -1}, {1, 1, 1}));
        pAttachment->SetAttachmentOwner(0xFFFFFF00, pTooth);
        pAttachment->anchorVertex = 1000;
        const auto before = GetSurface(*pAttachment).points;
        pAttachment->PlaceAttachmentOnOwner();
        EXPECT_EQ(GetSurface(*pAttachment).points, before) << "the tooth has no such vertex";

        pAttachment->anchorVertex = 0;
        pAttachment->PlaceAttachmentOnOwner();
        pAttachment->CalculateAxes();
        const Point corner = pTooth->vecVertices[0].ptPosition + Vector(100, 0, 0);
        EXPECT_TRUE(pAttachment->parameters.pivotPoints[0].IsNear(corner, 1e-4));
        EXPECT_TRUE(Fixtures::Examine(GetSurface(*pAttachment)).IsSolid());
    }
}

TEST(ToothStripping, PairsTheNeighboursOfAnArch)
{
    StraightArch arch;
    Geometry::ToothStripping stripping = arch.Calculate();
    ASSERT_EQ(stripping.vContacts.size(), 15u);
    for (size_t i = 0; i < 15; ++i) {
        EXPECT_NEAR(stripping.vContacts[i].fGap, 0.3, 1e-4);
        EXPECT_NEAR(stripping.vContacts[i].ptPosition.x, -70 + 10 * double(i), 1e-4);
    }
    const auto getPair = [&](uint32_t nFirst, uint32_t nSecond) {
        const auto found = stripping.mapContacts.find(
            {arch.document.GetToothTypeFromIndex(nFirst), arch.document.GetToothTypeFromIndex(nSecond)});
        return found == stripping.mapContacts.end() ? nullptr : &stripping.vContacts[found->second];
    };
    EXPECT_TRUE(getPair(8, 0)) << "over the middle";

    // Without 22, its neighbours look at each other; 12 has moved into 11.
    arch.RemoveTooth(9);
    arch.document.GetToothObjectByIndex(1)->parameters.matrix.Translate(-0.5f, 0, 0);
    // What isn't known of a tooth can't be measured.
    arch.document.GetBrackets().mapBrackets.erase(15);
    stripping = arch.Calculate();
    EXPECT_EQ(stripping.vContacts.size(), 13u);
    ASSERT_TRUE(getPair(10, 8));
    EXPECT_NEAR(getPair(10, 8)->fGap, 10.3, 1e-4);
    ASSERT_TRUE(getPair(0, 1));
    EXPECT_NEAR(getPair(0, 1)->fGap, -0.2, 1e-4);
}

/*
 * Sets teeth along a round wire and checks where their brackets land, how far neighbours are
 * pushed apart and how collisions are coloured. The Wire fixture gives both jaws the same curve,
 * and places are measured along it from the front. Recalculating takes the spacings as they are,
 * while ShowBracketsCollisions with true also searches for spacings at which the teeth are just
 * free. Colour marks are tested separately, with spheres whose overlap is known.
 */
#include "kiru/arches/casearches.h"
#include "kiru/measurements/casemeasurements.h"
#include "kiru/measurements/kinds/pointtopointmeasurement.h"
#include "tests/brackets/bracketcase.h"

#include <numbers>

using namespace Kiru;
using namespace Kiru::Fixtures;
using Math::Point;

namespace
{

class Wire : public BracketCase
{
protected:
    static constexpr float Radius = 30;

    /// Three quarters of a circle around the origin for both jaws, from the right over the front to the left.
    void SetUp() override
    {
        AddTeeth(document, GeneratedTeeth(5000), TeethForm::SeparateTeethOpenGums);
        PutBrackets(document);
        std::vector<Point> points;
        // The curve reaches 135 degrees to each side, about 70.7 along the wire from the middle.
        // Negative angles come first and give positive x.
        for (int nAngle = -135; nAngle <= 135; ++nAngle) {
            const float fAngle = static_cast<float>(nAngle) * std::numbers::pi_v<float> / 180;
            points.emplace_back(-Radius * std::sin(fAngle), -Radius * std::cos(fAngle), 0);
        }
        for (const bool bUpper : {true, false}) {
            document.GetArches().GetArch(bUpper).vShapes.emplace_back(L"Round", points);
            document.GetArches().GetArch(bUpper).data.position = {0, 0, bUpper ? 6.0f : -6.0f};
        }
    }
    void SetWidth(uint32_t nSlot, float fWidth)
    {
        // The points differ only in x, so their distance is fWidth. Both carry the tooth's own
        // type code.
        const auto code = static_cast<uint32_t>(GetTooth(nSlot)->typeCode);
        document.GetMeasurements().GetDistance(nSlot)->SetPoints({{1, 1, 1}, code},
                                                                 {{1 + fWidth, 1, 1}, code});
    }
    /// Along the wire from its middle, to the patient's right.
    float GetPlace(uint32_t nSlot)
    {
        const Point p = GetBracket(nSlot).data.archPoint.ptPosition;
        // Angle times radius is the arc length: 0 at the front, positive towards positive x.
        return std::atan2(p.x, -p.y) * Radius;
    }
    Point GetShown(uint32_t nSlot, const Point& p)
    {
        Math::Matrix place;
        return p * GetTooth(nSlot)->GetWorldMatrix(place);
    }
};

TEST_F(Wire, SpacingsComeFromWhatIsStoredOrFromTheWidths)
{
    SetWidth(0, 8);
    SetWidth(2, 7);
    SetWidth(8, 9);
    // Stored spacings win over widths: slot 9 lands 5 beyond slot 8. The 100 of slot 11 leads past
    // the end of the curve, so slot 12 gets no point.
    GetBracket(9).data.archSpacing = 5;
    GetBracket(10).data.bracketSet = false;
    GetBracket(11).data.archSpacing = 100;
    SetWidth(16, 5);
    brackets.RecalculateBracketsCollisions(false, false, nullptr);
    // A spacing is 0.7 times the two widths added, and the first tooth counts its own alone: 0.7 *
    // 8 = 5.6. A missing neighbour's width counts as 2; a tooth without its own width gets 1.4 in
    // all.
    for (const auto& [nSlot, fPlace] : {std::pair(0u, 5.6f),
                                        {1u, 5.6f + 1.4f},
                                        {2u, 7 + 0.7f * (7 + 2)},
                                        {8u, 5.6f - 0.7f * (8 + 9)},
                                        {9u, -6.3f - 5},
                                        {16u, -3.5f},
                                        {24u, -3.5f + 1.4f}})
        EXPECT_NEAR(GetPlace(nSlot), fPlace, 0.01) << nSlot;
    EXPECT_EQ(GetBracket(1).data.archSpacing, -1) << "a guess isn't kept";
    EXPECT_EQ(GetBracket(12).data.archPoint.ptPosition, Point()) << "the curve has ended before";
    EXPECT_FALSE(history.CanUndo());

    // 80 is more than the 70.7 the curve offers on a side, so the shift is ignored and slot 0
    // returns to 5.6.
    document.GetArches().GetArch(true).data.fMidlineShift = 80;
    brackets.RecalculateBracketsCollisions(false, false, nullptr);
    EXPECT_NEAR(GetPlace(0), 5.6, 0.01) << "a middle beyond the curve";
}

TEST_F(Wire, TeethFollowTheirBracketsAndArePushedApartUntilTheyAreJustFree)
{
    // Tilting the document and moving tooth 3 keeps the placing from passing merely because the
    // matrices are identity.
    document.parameters.documentMatrix.RotateX(20);
    GetTooth(3)->parameters.matrix.Translate(1, 2, 3);
    const Point before = GetShown(3, {});
    for (const auto& [nSlot, pBracket] : brackets.mapBrackets)
        SetWidth(nSlot, 7);
    brackets.ShowBracketsCollisions(false, nullptr);
    EXPECT_TRUE(document.parameters.bCollisionCheckPending);
    // Drops the steps so far, so the Undo at the end returns to the state after the first call,
    // with the check still pending.
    history.Clear();

    brackets.ShowBracketsCollisions(true, nullptr);
    for (const auto& [nSlot, pBracket] : brackets.mapBrackets) {
        SCOPED_TRACE(nSlot);
        const Math::Matrix frame = pBracket->GetCatalogPointFrame();
        const Point slot = GetShown(nSlot, Point() * frame);
        EXPECT_NEAR(std::hypot(slot.x, slot.y), Radius - 0.4, 0.01) << "the teeth stand inside the wire";
        EXPECT_NEAR(slot.z, nSlot < 16 ? 6 : -6, 0.01);
        EXPECT_NEAR(GetShown(nSlot, Point(0, 0, 1) * frame).z - slot.z, nSlot < 16 ? 1 : -1, 0.01);
        // Slots 0 and 16 start the chain of their jaw and have no neighbour before them. Slots 8
        // and 24 continue from these across the middle.
        if (nSlot % 16 == 0)
            continue;
        const uint32_t nBefore = nSlot % 8 == 0 ? nSlot - 8 : nSlot - 1;
        EXPECT_FALSE(document.HasCollision(GetTooth(nSlot), GetTooth(nBefore)));
        // Taking off 0.03 must already cause a collision, which bounds the gap that the search
        // leaves. The spacing is put back because later teeth are placed from this one.
        pBracket->data.archSpacing -= 0.03f;
        brackets.RecalculateBracketsCollisions(false, false, nullptr);
        EXPECT_TRUE(document.HasCollision(GetTooth(nSlot), GetTooth(nBefore)));
        pBracket->data.archSpacing += 0.03f;
        brackets.RecalculateBracketsCollisions(false, false, nullptr);
    }

    // One step covers all teeth. The spacing returns to 0.7 * (7 + 7) = 9.8, and the
    // recalculations in the loop must have added no steps.
    history.Undo();
    EXPECT_FALSE(history.CanUndo());
    EXPECT_EQ(GetShown(3, {}), before);
    EXPECT_FLOAT_EQ(GetBracket(3).data.archSpacing, 0.7f * 14);
    EXPECT_TRUE(document.parameters.bCollisionCheckPending);
}

using CollisionMarks = BracketCase;

TEST_F(CollisionMarks, AToothThatIsRunIntoTurnsRedThenDarkerAndWhiteAgain)
{
    const auto addTooth = [this](int nNumber, float x) {
        Geometry::GeometryObject* pTooth = AddSurface(document, Sphere({}, 4, 2000), nNumber << 8);
        pTooth->parameters.matrix.Translate(x, 20, 0);
        return pTooth;
    };
    // Spheres of radius 4 with centres 7.8 apart overlap by 0.2; the third is clear of both.
    Geometry::GeometryObject *pMoved = addTooth(11, 30), *pNext = addTooth(12, 37.8f),
                             *pFar = addTooth(13, 50);
    brackets.bCollisionDetection = true;
    // The moves add up to overlaps of 0.2, 0.2, 0.7 and 1.4. Repeating the check without a move
    // must not darken the tooth.
    for (const auto& [fWay, fRed] : {std::pair(0.0f, 1.0f), {0.0f, 1.0f}, {0.5f, 0.5f}, {0.7f, 0.0f}}) {
        pMoved->parameters.matrix.Translate(fWay, 0, 0);
        brackets.DetectCollisionsOfObject(pMoved);
        EXPECT_NEAR(pNext->parameters.colour.r, fRed, 0.03);
        EXPECT_EQ(pNext->parameters.colour.g, 0);
        EXPECT_EQ(pFar->parameters.colour.g + pMoved->parameters.colour.g, 2);
    }
    brackets.bCollisionDetection = false;
    // With detection off, the call still has to clear the old mark.
    brackets.DetectCollisionsOfObject(pMoved);
    EXPECT_EQ(pNext->parameters.colour.g, 1);

    // Groups are marked as a whole.
    brackets.bCollisionDetection = true;
    for (const auto& [pTooth, nId] : {std::pair(pMoved, 1), {pNext, 2}}) {
        const auto pGroup = document.vGroups.emplace_back(Utils::MakeRef<Geometry::GeometryGroup>(&document));
        pGroup->parameters.id = static_cast<uint32_t>(pTooth->parameters.groupId = nId);
        pGroup->parameters.baseColour = {0, 0, 1, 1};
    }
    brackets.DetectCollisionsOfGroup(1);
    EXPECT_EQ(document.vGroups[1]->parameters.colour.b, 0);
    // Brings the centres to 9.6 apart, more than the 8 at which they touch, so the second group
    // regains its base colour.
    pMoved->parameters.matrix.Translate(-3, 0, 0);
    brackets.DetectCollisionsOfGroup(1);
    EXPECT_EQ(document.vGroups[1]->parameters.colour, (Geometry::Colour{0, 0, 1, 1}));
    EXPECT_TRUE(pNext->collisionDepths.empty());
}

} // namespace

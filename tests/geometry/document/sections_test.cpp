/*
 * Checks cutting a case by planes, and getting the uncut objects back. A cut puts a new object in
 * the place of the whole one, and the whole has to return both through ResetSection and through
 * undo. Edits run through Step, which gives each its own history step. The boxes have a base of 10
 * by 10, so every millimetre of height left after a cut counts 100 in volume.
 */
#include "kiru/geometry/cuts/casesections.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

using namespace Kiru;
using Geometry::GeometryObject;

namespace
{

constexpr uint32_t Upper = 0, Lower = 0x10000;

class SectionsTest : public testing::Test
{
protected:
    ~SectionsTest() override { history.Clear(); }

    GeometryObject* Add(uint32_t code, float fBottom, float fTop)
    {
        return AddObject(document, static_cast<int>(code), Fixtures::Box({-5, -5, fBottom}, {5, 5, fTop}));
    }

    // Hands the edit a fresh set and records it afterwards as one step, so the edit must not add
    // the set to the history itself.
    template <typename Edit>
    void Step(const Edit& edit)
    {
        auto pSet = std::make_unique<History::HistorySet>();
        edit(pSet.get());
        history.AddSet(std::move(pSet));
    }

    GeometryObject& Get(uint32_t code) const { return *document.GetGeometryObjectOfType(code); }
    double GetVolume(uint32_t code) const
    {
        const Fixtures::SurfaceFacts facts = Fixtures::Examine(GetSurface(Get(code)));
        EXPECT_TRUE(facts.IsSolid()) << facts;
        // Faces look into the solid, so the measured volume is negative and the sign is turned.
        return -facts.fVolume;
    }

    History::HistoryStack& history = *History::HistoryStack::Instance();
    Geometry::Geometry document{nullptr};
    // Refers into the document, so it has to be declared after it.
    Geometry::CaseSections& sections = document.GetSections();
};

TEST_F(SectionsTest, AHalfThatIsCutAgainRemembersTheWhole)
{
    const Geometry::GeometryObjectRef pWhole = Add(Upper, 0, 10);
    const GeometryObject* pMissed = Add(Lower, -20, -10);
    // It is cut where it is seen.
    pWhole->parameters.matrix.Translate(0, 0, 1);
    // With no set to record in, the cut leaves the object alone.
    sections.SectionByThreePoints({0, 0, 4}, {0, 1, 4}, {1, 0, 4}, nullptr);
    EXPECT_EQ(&Get(Upper), pWhole.get());

    // The whole is seen from 1 to 11, so a cut at 4 takes 3 off its own height of 10, and 700
    // remains.
    Step([&](auto* pSet) { sections.SectionByThreePoints({0, 0, 4}, {0, 1, 4}, {1, 0, 4}, pSet); });
    EXPECT_NEAR(GetVolume(Upper), 700, 0.01);
    EXPECT_EQ(&Get(Lower), pMissed);
    // The last two points are swapped, which keeps the other side. The cut at 6 is 5 in the
    // object's own height, so 3 to 5 is left, or 200.
    Step([&](auto* pSet) { sections.SectionByThreePoints({0, 0, 6}, {1, 0, 6}, {0, 1, 6}, pSet); });
    EXPECT_NEAR(GetVolume(Upper), 200, 0.01);

    document.ResetSection(nullptr, true);
    EXPECT_EQ(&Get(Upper), pWhole.get());
    // Undo takes back the reset, the second cut and the first cut. Nothing is left after that, so
    // the call without a set recorded no step.
    for (const double volume : {200, 700, 1000}) {
        history.Undo();
        EXPECT_NEAR(GetVolume(Upper), volume, 0.01);
        EXPECT_EQ(document.vObjects.size(), 2u);
    }
    EXPECT_FALSE(history.CanUndo());
}

TEST_F(SectionsTest, TheMergeCutKeepsTheTeethWhereverTheCaseLies)
{
    for (const float z : {0.0f, 100.0f, -100.0f}) {
        document.ClearContent();
        Add(Upper, z, z + 40);
        Add(Lower, z - 30, z);
        sections.ResetMergeCutPlanes();
        // By default the planes lie 5 inside the outer ends: below the top at z + 40 and above the
        // bottom at z - 30.
        EXPECT_FLOAT_EQ(sections.upperMergePlane->centre.z, z + 35);
        EXPECT_FLOAT_EQ(sections.lowerMergePlane->centre.z, z - 25);
        sections.PlaceMergeCutPlane(true, {1, 2, z + 12});
        // A plane that has been placed stays where it is: the upper half is cut at z + 12 below,
        // not at z + 35.
        sections.ResetMergeCutPlanes();
        sections.bSectionsCut = true;
        Step([&](auto* pSet) { sections.RecalculateSections(pSet); });
        EXPECT_NEAR(Get(Upper).boundBox.ptMin.z, z, 1e-3);
        EXPECT_NEAR(Get(Upper).boundBox.ptMax.z, z + 12, 1e-3);
        EXPECT_NEAR(Get(Lower).boundBox.ptMin.z, z - 25, 1e-3);
        EXPECT_NEAR(Get(Lower).boundBox.ptMax.z, z, 1e-3);

        // The next cut starts from the uncut objects, and the section planes come first.
        sections.PlaceMergeCutPlane(true, {0, 0, z + 20});
        sections.vSectionPlanes.push_back({{{{2, 0, 0}, {2, 0, 1}, {2, 1, 0}}}, true});
        Step([&](auto* pSet) { sections.RecalculateSections(pSet); });
        // The section plane keeps x from -5 to 2, hence 7 wide and 10 deep. The height is 20,
        // which would be impossible had the cut started from the half of 12.
        EXPECT_NEAR(GetVolume(Upper), 7 * 10 * 20, 0.1);
        history.Clear();
    }
}

TEST_F(SectionsTest, AttachmentsFollowTheHalfInView)
{
    GeometryObject* pTooth = Add(0xB00, 0, 10);
    GeometryObject* pAttachment = Add(1, 1, 2);
    pAttachment->SetAttachmentOwner(static_cast<uint32_t>(-110), pTooth);
    pTooth->attachments.push_back(pAttachment);
    sections.PlaceMergeCutPlane(true, {0, 0, 5});
    Step([&](auto* pSet) { sections.CutByMergePlane(true, pSet); });
    EXPECT_NE(&Get(0xB00), pTooth);
    // The owner has to change with every exchange: to the half after the cut, to the whole after
    // the reset, and to the half again after the undo.
    EXPECT_EQ(pAttachment->GetAttachmentOwner(), &Get(0xB00));
    document.ResetSection(nullptr, true);
    EXPECT_EQ(pAttachment->GetAttachmentOwner(), pTooth);
    history.Undo();
    EXPECT_EQ(pAttachment->GetAttachmentOwner(), &Get(0xB00));
}

TEST(HolderClipPlane, CornersFollowTheAngles)
{
    Geometry::HolderClipPlane quad;
    quad.size = 10;
    quad.UpdateCorners();
    EXPECT_EQ(quad.corners,
              (std::array<Math::Point, 4>{{{10, 10, 0}, {-10, 10, 0}, {-10, -10, 0}, {10, -10, 0}}}));
    quad.angles = {90, 0, 90};
    quad.UpdateCorners();
    EXPECT_TRUE(quad.corners[0].IsNear({10, 0, 10}, 1e-5));
    // The same angles give another corner here, (0, 10, 10) instead of (10, 0, 10), so the two
    // updates can't stand in for each other.
    quad.UpdateCornersXY();
    EXPECT_TRUE(quad.corners[0].IsNear({0, 10, 10}, 1e-5));

    // One that hangs looks the other way.
    quad.SetFromSegment({0, 0, 0}, {1, 0, 0}, 14);
    // Kept before the next call overwrites the plane. The product of both values is -1 only if
    // their signs differ.
    const double b = quad.plane.b;
    quad.SetFromSegment({0, 0, 0}, {1, 0, 0}, -14);
    EXPECT_EQ(quad.corners[3], Math::Point(1, 0, -14));
    EXPECT_DOUBLE_EQ(quad.plane.b * b, -1);
}

} // namespace

/*
 * Checks the outline in which the plane x = 0 cuts the visible objects, first as segments computed
 * from the document, then as lines in a rendered picture. The outline is built anew for each
 * question, so a change of place, group or visibility counts at once. The expected lengths and
 * widths follow from the sizes of the boxes.
 */
#include "kiru/components/layouts/oneviewwidget.h"
#include "kiru/geometry/scene/crosssectionoutline.h"
#include "kiru/settings/applicationsettings.h"
#include "tests/components/shownstudy.h"

using namespace Kiru;

namespace
{

constexpr Geometry::Colour Red(1, 0, 0, 1);
constexpr Geometry::Colour Blue(0, 0, 1, 1);

using CrossSection = ShownStudy;

double GetLength(const Geometry::CrossSectionOutline::Part& part)
{
    // A plain sum, so neither the order nor the direction of the segments matters.
    double length = 0;
    for (const auto& [from, to] : part.vecSegments) {
        EXPECT_EQ(from.x, 0);
        length += from.Distance(to);
    }
    return length;
}

} // namespace

TEST_F(CrossSection, GoesAroundWhatIsVisible)
{
    // Both boxes begin at x = 1, beyond the plane, so nothing is cut yet.
    Geometry::GeometryObject* pCut = Add(0, Fixtures::Box({1, 0, 0}, {5, 3, 4}), Red);
    Geometry::GeometryObject* pBeside = Add(1, Fixtures::Box({1, 0, 0}, {5, 3, 4}), Red);
    const auto getParts = [this] { return Geometry::CrossSectionOutline(document).vecParts; };
    EXPECT_TRUE(getParts().empty());
    // Places count.
    pCut->parameters.matrix.Translate(-3, 0, 0);
    ASSERT_EQ(getParts().size(), 1u);
    // Moved by -3 the box reaches from x = -2 to 2. The cut is 3 by 4, and 2 * (3 + 4) = 14.
    EXPECT_NEAR(GetLength(getParts()[0]), 14, 1e-4);
    EXPECT_EQ(getParts()[0].colour, Red);
    // A face on the plane belongs to the other side.
    pBeside->parameters.matrix.Translate(-1, 0, 0);
    EXPECT_EQ(getParts().size(), 1u);

    auto pGroup = Utils::MakeRef<Geometry::GeometryGroup>(&document);
    pGroup->parameters.id = 3;
    pGroup->parameters.colour = Blue;
    document.vGroups.push_back(pGroup);
    pCut->GetGroupIdRef() = 3;
    ASSERT_EQ(getParts().size(), 1u);
    // The colour of the group goes before that of the object, and hiding the group hides a visible
    // object.
    EXPECT_EQ(getParts()[0].colour, Blue);
    pGroup->parameters.visible = false;
    EXPECT_TRUE(getParts().empty());
    pCut->GetGroupIdRef() = 4;
    ASSERT_EQ(getParts().size(), 1u) << "no such group";
    EXPECT_EQ(getParts()[0].colour, Red);
    pCut->parameters.visible = false;
    EXPECT_TRUE(getParts().empty());
}

TEST_F(CrossSection, IsDrawnOverTheSceneWhereTheLayoutAsksForIt)
{
    // Leaves only the boxes and the outline for the colour search.
    ApplicationSettings::GetInstance()->ShowRuler = false;
    ApplicationSettings::GetInstance()->ShowCoordinate = false;
    // The red box is hidden in the blue one.
    Add(0, Fixtures::Box({-10, -10, -10}, {10, 10, 10}), Blue);
    Add(1, Fixtures::Box({-5, -5, -5}, {5, 5, 5}), Red);
    Show<Components::OneViewWidget>(200, 200);
    pLayout->SetViewDirection(Components::LeftView, false);
    for (const bool bXRay : {false, true}) {
        for (const bool bOutline : {false, true}) {
            document.bXRayShown = bXRay;
            pLayout->state.bFlags[3] = bOutline;
            const Blob red = FindColour(Look(), Qt::red);
            EXPECT_EQ(red.nPixels > 0, bXRay && bOutline);
            if (red.nPixels > 0) {
                const QRect blue = FindColour(Look(), Qt::blue).bounds;
                // The red box is 10 wide and the blue one 20, hence the half.
                EXPECT_NEAR(red.bounds.width(), blue.width() / 2, 3);
                // At a width of 50 a filled square would have 2500 pixels, while the limit is 300.
                EXPECT_LT(red.nPixels, red.bounds.width() * 6) << "lines, not faces";
            }
        }
    }
}

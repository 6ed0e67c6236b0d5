/*
 * Tests that clicks with Control gather teeth into one temporary group, that undo takes this back
 * click by click, and that a plain click dissolves the group. The clicks go through the document's
 * mouse, with the Control key set beforehand in the shared modifiers. The steps land in the shared
 * history, which is cleared at the end.
 */
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/viewmouse.h"
#include "kiru/history/historystack.h"
#include "kiru/utils/keyboardmodifiers.h"
#include "tests/support/fixtures/teeth.h"

#include <gtest/gtest.h>

namespace Kiru::Geometry
{
namespace
{

TEST(SelectionGroup, ControlClicksCollectTeethAndAPlainClickLetsThemGo)
{
    Geometry document(nullptr);
    History::HistoryStack& history = *History::HistoryStack::Instance();
    std::vector<GeometryObject*> teeth;
    for (const float x : {0.0f, 3.0f, 9.0f}) {
        const int nNumber = 11 + static_cast<int>(teeth.size());
        teeth.push_back(
            Fixtures::AddSurface(document, Fixtures::Box({x - 1, -1, 0}, {x + 1, 1, 1}), nNumber << 8));
        teeth.back()->parameters.pivotPoints[1] = {x, 0, 0};
    }
    // The second is in a group, which joins in its place.
    GeometryGroup* pGroup = document.AddGeometryGroup();
    pGroup->parameters.id = 5;
    pGroup->parameters.pivotPoints[1] = {6, 0, 0};
    teeth[1]->GetGroupIdRef() = 5;
    const auto click = [&](float x, bool bControl) {
        Utils::KeyboardModifiers::Instance().SetPressed(Qt::Key_Control, bControl);
        document.GetMouse().Click({x, 0, 0}, {});
    };

    click(0, false);
    click(3, true);
    const GeometryGroup* pPicked = document.GetSelectedGroup();
    ASSERT_TRUE(pPicked && pPicked->parameters.temporary);
    // The pivot is the mean over the members: (0 + 6) / 2 = 3. The second tooth counts with its
    // group's pivot of 6, not its own 3. The third click makes it (0 + 6 + 9) / 3 = 5.
    EXPECT_EQ(pPicked->parameters.pivotPoints[1], Math::Point(3, 0, 0));
    click(9, true);
    EXPECT_EQ(document.vGroups.size(), 2u);
    EXPECT_EQ(pPicked->parameters.pivotPoints[1], Math::Point(5, 0, 0));
    for (const GeometryObject* pTooth : teeth)
        EXPECT_EQ(document.GetRootGroup(pTooth), pPicked);

    history.Undo();
    history.Undo();
    EXPECT_FALSE(teeth[0]->IsInGroup() || teeth[2]->IsInGroup() || pGroup->IsInGroup());
    EXPECT_EQ(document.GetSelectedObject(), teeth[0]);
    // Redo brings back the same group object, so pPicked can still be compared.
    history.Redo();
    EXPECT_EQ(document.GetRootGroup(teeth[1]), pPicked);

    click(9, false);
    EXPECT_EQ(document.vGroups.size(), 1u);
    EXPECT_EQ(document.GetSelectedObject(), teeth[2]);
    history.Clear();
}

} // namespace
} // namespace Kiru::Geometry

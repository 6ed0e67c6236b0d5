/*
 * Checks that setting one cell of a study's custom view changes one entry across three parallel
 * arrays, and that the shared undo stack takes it back whole.
 */
#include "kiru/history/historystack.h"
#include "kiru/studies/study.h"

#include <gmock/gmock.h>

using namespace Kiru;
using testing::ElementsAre;

TEST(CustomViewSettingsTest, ACellIsChangedInItsEntryAndUndone)
{
    History::HistoryStack& history = *History::HistoryStack::Instance();
    Studies::Study study(false);
    Components::CustomViewSettings& settings = study.customViewSettings;
    EXPECT_THAT(settings.nKinds, ElementsAre(3, 2, 0, 5, 4, 1));
    settings.nValues.fill(9);
    const Components::CustomViewSettings before = settings;

    // Cell 5 lives in entry 3: there the kind 5 becomes 7, the ID 42, and the value 9 is reset.
    study.SetCustomViewCell(5, 7, 42, nullptr);
    EXPECT_THAT(settings.nKinds, ElementsAre(3, 2, 0, 7, 4, 1));
    EXPECT_THAT(settings.nIds, ElementsAre(0, 0, 0, 42, 0, 0));
    EXPECT_THAT(settings.nValues, ElementsAre(9, 9, 9, 0, 9, 9));
    history.Undo();
    EXPECT_EQ(settings, before);
    history.Clear();

    // Cells outside 0 to 5 are ignored.
    settings.SetCellContent(6, 1, 1);
    settings.SetCellContent(-1, 1, 1);
    EXPECT_EQ(settings, before);
}

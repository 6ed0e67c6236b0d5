/*
 * Gives tests a case with teeth and a set-up, together with the stage table that shows it. As the
 * application's hooks, the fixture rebuilds the table after undo or redo and refreshes it when
 * views are to be updated. CreateSteps has to be called before a test works on stages.
 */
#pragma once

#include "kiru/aligners/casealigners.h"
#include "kiru/components/aligners/alignerwidget.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/history/historystack.h"
#include "tests/support/fixtures/teethstudy.h"
#include "tests/support/tablehand.h"

#include <gtest/gtest.h>

namespace Kiru::Fixtures
{

/// The generated set-up on the planning tab, with the stage table but without the rest of the window.
class PlanTest : public testing::Test, private ApplicationHooks
{
protected:
    PlanTest()
    {
        const Dentition teeth = GeneratedTeeth(6000);
        AddTeeth(document, teeth, TeethForm::SeparateTeethOpenGums);
        AddSetUp(document, teeth);
        // Drops what building the case may have recorded, so a test's first undo is of its own
        // edit.
        history.Clear();
        Install(this);
        tables.resize(1000, 760);
        tables.show();
    }
    ~PlanTest() override
    {
        history.Clear();
        Install(nullptr);
    }

    Geometry::GeometryObject& GetTooth(int nNumber) { return *document.GetToothObjectByNumber(nNumber); }
    void CreateSteps(float fMove = 0.25f)
    {
        ASSERT_EQ(aligners.CreateSteps(fMove, 2, 0.2f).toStdString(), "");
        document.bStageMode = true;
    }

    History::HistoryStack& history = *History::HistoryStack::Instance();
    Geometry::Geometry document{nullptr};
    Aligners::CaseAligners& aligners = document.GetAligners();
    // Declared after the document that its callback hands out, so it is destroyed before it.
    Components::AlignerWidget tables{[this] { return &document; }, nullptr};

private:
    int GetCurrentTabId() const override { return 30; }
    void AfterUndoRedo() override { tables.RebuildTables(); }
    void UpdateViews() override { tables.UpdateTables(); }
};

} // namespace Kiru::Fixtures

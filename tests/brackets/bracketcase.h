#pragma once

#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "tests/support/fixtures/brackets.h"

#include <gtest/gtest.h>

namespace Kiru::Fixtures
{

/// An empty case, and a history that is empty again afterwards.
class BracketCase : public testing::Test
{
protected:
    ~BracketCase() override { history.Clear(); }

    /// The generated teeth, with brackets of the standard library.
    void Bond(TeethForm form = TeethForm::WholeJaws)
    {
        AddTeeth(document, GeneratedTeeth(), form);
        PutBrackets(document);
    }
    Brackets::ToothBracket& GetBracket(uint32_t nSlot) { return *brackets.GetToothBracket(nSlot); }
    Geometry::GeometryObject* GetTooth(uint32_t nSlot) { return document.GetToothObjectByIndex(nSlot); }
    Seat GetSeat(uint32_t nSlot)
    {
        return MeasureSeat(GetBracket(nSlot), GetBracket(nSlot).GetContactPoints(), *GetTooth(nSlot));
    }

    Geometry::Geometry document{nullptr};
    Brackets::CaseBrackets& brackets = document.GetBrackets();
    History::HistoryStack& history = *History::HistoryStack::Instance();
};

} // namespace Kiru::Fixtures

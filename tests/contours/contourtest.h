#pragma once

#include "kiru/contours/casecontours.h"
#include "kiru/contours/jobs/gj_segmentation.h"
#include "kiru/contours/toothcontour.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "tests/support/fixtures/outlines.h"
#include "tests/support/objects.h"

#include <gtest/gtest.h>

namespace Kiru::Fixtures
{

/// A case model at the step in which its teeth are outlined.
class ContourTest : public testing::Test
{
protected:
    ~ContourTest() override { history.Clear(); }

    /// Marks the teeth, traces them and paints them. None of it can be undone.
    void Outline(const Dentition& teeth)
    {
        history.Clear();
        document.ClearContent();
        AddMarkedJaws(document, teeth);
        Trace();
    }
    void Trace()
    {
        History::HistorySet dropped;
        document.ShowToothContours(true);
        Geometry::GJ_Segmentation(&document, true, true, dropped).Run(nullptr, L"");
    }

    Contours::ToothContour& GetContour(int nNumber) const
    {
        return *contours.GetToothContour(GetToothIndex(nNumber));
    }
    /// Null while it isn't an object of its own.
    Geometry::GeometryObject* FindTooth(int nNumber) const
    {
        return document.GetToothObjectByNumber(nNumber);
    }
    Geometry::Geometry document{nullptr};
    Contours::CaseContours& contours = document.GetContours();
    History::HistoryStack& history = *History::HistoryStack::Instance();
};

inline std::vector<Math::Point> GetPositions(const Contours::Chain& chain)
{
    std::vector<Math::Point> positions;
    for (const Math::GeometryObjectPoint& point : chain)
        positions.push_back(point.ptPosition);
    return positions;
}

} // namespace Kiru::Fixtures

/*
 * Gives tests a case with a document, its measurements and the history, and helpers that act as a
 * user would. Clicks go through the document, not straight into the measurements, so tools, order
 * and history take part. To mark teeth, jaws must be in the document first; then marking begins, a
 * tooth is chosen, and its width and bracket points follow as clicks.
 */
#pragma once

#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "kiru/measurements/casemeasurements.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/study.h"
#include "tests/support/fixtures/teeth.h"

#include <gtest/gtest.h>

namespace Kiru::Measurements
{

// Type codes of the two jaws, given both to new surfaces and to the points clicked on them.
inline constexpr uint32_t Upper = 0;
inline constexpr uint32_t Lower = 0x10000;
inline constexpr uint32_t Nowhere = Geometry::GeometryObjectTypes::NoObject;

/// A case model, and what a user does to it.
class MeasuredCase : public testing::Test
{
protected:
    // History and settings are shared by the whole process and outlive the test. This body runs
    // before the members are destroyed, so the history is emptied while the study still exists.
    ~MeasuredCase() override
    {
        history.Clear();
        ApplicationSettings::GetInstance()->CreateParIndexSegments = false;
        ApplicationSettings::GetInstance()->DoFrontMeasurement = false;
    }

    /// Two small jaws, turned and shifted apart, so that no point of theirs has its world coordinates.
    void AddPlacedJaws()
    {
        Math::Matrix& upper =
            Fixtures::AddSurface(document, Fixtures::Box({-9, -9, -9}, {9, 9, 9}), Upper)->parameters.matrix;
        upper.Translate(3, -4, 20);
        upper.RotateZ(35);
        upper.RotateX(20);
        Math::Matrix& lower =
            Fixtures::AddSurface(document, Fixtures::Box({-9, -9, -9}, {9, 9, 9}), Lower)->parameters.matrix;
        lower.Translate(-6, 2, -15);
        lower.RotateY(-50);
    }

    /// A place in the world, as a click on that object would give it.
    Math::GeometryObjectPoint On(uint32_t code, const Math::Point& place) const
    {
        // The matrix leads from the object to the world, so its inverse is needed: points are
        // stored in the object's own space.
        Math::Matrix world;
        return {place * Inverse(document.GetObjectMatrix(world, code)), code, 0};
    }

    /// With the tool, on the two jaws in turn.
    void Pick(uint32_t nTool, std::initializer_list<Math::Point> places)
    {
        document.bMeasurementsShown = true;
        document.SetTool(nTool);
        // The count goes on from one call to the next: the first place is on the upper jaw, and
        // after an odd number of places the next call begins on the lower.
        for (const Math::Point& place : places)
            EXPECT_TRUE(document.AddGeometryPoint(On(++nPicks % 2 ? Upper : Lower, place)));
    }

    // At least one measurement must exist.
    Measurement& GetLast() const { return *measurements.vMeasurements.back(); }
    Measurement& Get(uint32_t id) const { return *measurements.GetToothMeasurement(id); }

    /// As the tab of the measurements sets it up.
    void BeginMarking()
    {
        measurements.PrepareToothMarking();
        measurements.bSequence = true;
        document.bBracketsShown = document.bBracketEditing = true;
    }

    void GoTo(uint32_t id)
    {
        // The history takes over the set once it is filled, so choosing a tooth is a step of its
        // own there.
        auto pSet = std::make_unique<History::HistorySet>();
        measurements.BeginToothMeasurement(id, *pSet);
        history.AddSet(std::move(pSet));
    }

    void Mark(const Fixtures::ToothPoints& tooth, bool bOtherWayRound = false)
    {
        const uint32_t nTooth = Fixtures::GetToothIndex(tooth.nNumber);
        // The jaw follows from the tooth's number, not from the code in its points. Its object
        // must already be in the document.
        const auto code = static_cast<uint32_t>(document.GetToothObjectByIndex(nTooth)->typeCode);
        // The flag is used as an index: false clicks ends 0 and 1, true clicks 1 and 0. Bracket
        // points come after both ends, in their own order.
        std::vector<Math::GeometryObjectPoint> points{tooth.widthPoints[bOtherWayRound],
                                                      tooth.widthPoints[!bOtherWayRound]};
        points.insert(points.end(), tooth.bracketPoints.begin(), tooth.bracketPoints.end());
        GoTo(nTooth);
        for (const Math::GeometryObjectPoint& point : points)
            EXPECT_TRUE(document.AddGeometryPoint({point.ptPosition, code, 0}));
    }

    /// By FDI number.
    std::map<int, Fixtures::ToothPoints> MarkAll(const Fixtures::Dentition& teeth,
                                                 bool bOtherWayRound = false)
    {
        BeginMarking();
        std::map<int, Fixtures::ToothPoints> all;
        for (const Fixtures::LabelledJaw* pJaw : {&teeth.upper, &teeth.lower}) {
            for (const Fixtures::ToothPoints& tooth : GetToothPoints(*pJaw)) {
                Mark(tooth, bOtherWayRound);
                all[tooth.nNumber] = tooth;
            }
        }
        return all;
    }

    // The order of these members matters, as each reference is taken from the one before it.
    Studies::Study study{true};
    Geometry::Geometry& document = *study.GetCurrentGeometry();
    CaseMeasurements& measurements = document.GetMeasurements();
    History::HistoryStack& history = *History::HistoryStack::Instance();
    int nPicks = 0;
};

inline Math::Point GetPlace(const Measurement& measurement, uint32_t nPoint)
{
    Math::Point place;
    // A failure is recorded but does not stop the test, so the caller then goes on with whatever
    // place holds.
    EXPECT_TRUE(measurement.GetWorldPoint(nPoint, place));
    return place;
}

} // namespace Kiru::Measurements

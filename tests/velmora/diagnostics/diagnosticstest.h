#pragma once

#include "tests/support/fixtures/teeth.h"
#include "tests/velmora/casetest.h"
#include "velmora/tabs/transformtab.h"

namespace Kiru::Geometry
{
class GeometryObject;
}

namespace Kiru::Fixtures
{

/// Both jaws lie beside the place of centred ones.
Dentition TeethOffTheMidline();

/// The editor at work on diagnostic models.
class DiagnosticsTest : public CaseTest
{
protected:
    enum Step : size_t {
        CheckStep = 1,
        OcclusionStep,
        PositioningStep,
        BaseStep,
        MarkingStep,
        SetUpMarkingStep = 8,
        ExportStep
    };

    /// Loads the files of the test's folder that have a name, and presses Next until the step is shown.
    void Start(Step step, const QString& upper = "upper.stl", const QString& lower = "lower.STL");
    /// Puts the real jaws into the test's folder as "real_upper.stl" and "real_lower.stl", if they are there.
    bool FetchRealJaws(const std::string& suffix = {});
    void Next() { editor.Click("Go to next step"); }
    void Undo() { editor.Press(Qt::Key_Z, Qt::ControlModifier); }
    static size_t GetStep();

    static Components::DoubleSpinBox* GetBox(Tabs::TransformTab::Axis axis);
    /// Over what the box held.
    static void Type(Tabs::TransformTab::Axis axis, const QString& text);
    Geometry::GeometryObject& GetJaw(bool bUpper) const;

    Editor editor;
};

} // namespace Kiru::Fixtures

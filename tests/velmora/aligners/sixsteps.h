#pragma once

#include "tests/support/fixtures/teethstudy.h"
#include "tests/velmora/print/printtest.h"

namespace Kiru::Fixtures
{

/// The editor in the aligner workflow, with an empty upload folder.
class SixStepsTest : public PrintTest
{
protected:
    void WriteCase(const StudyPlan& plan);
    /// From the start screen.
    void Begin();
    /// In the first step.
    void Open(const QString& name);
    void Next() { editor.Click("Go to next step"); }
    /// In the second step: a right click on the front of each base, so far from its end.
    void PlacePlanes(float fDepth);
    /// Takes the one archive out of the upload folder, and expects the models of this many stages in it.
    void ExpectUpload(const QString& number, int nUpper, int nLower);
};

} // namespace Kiru::Fixtures

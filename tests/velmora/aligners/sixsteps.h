#pragma once

#include "tests/support/fixtures/teethstudy.h"
#include "tests/velmora/print/printtest.h"

#include <QAbstractButton>

namespace Kiru::Fixtures
{

/// The editor in the aligner workflow, with an empty upload folder.
class SixStepsTest : public PrintTest
{
protected:
    /// As "case.zev", with the set-up changed so.
    void WriteCase(const StudyPlan& plan, const std::function<void(Geometry::Geometry&)>& change = {});
    /// From the start screen.
    void Begin();
    /// In the first step.
    void Open(const QString& name);
    void Next() { editor.Click("Go to next step"); }
    void Back() { editor.Click("Go to previous step"); }
    bool CanFinish() { return editor.FindButton("Go to last step - Upload")->isEnabled(); }
    /// In the fourth step; the hint names it.
    void SetLimit(const QString& hint, double fValue);
    /// The file dialog that the button opens gets this path, which may be relative to the test's folder.
    void SaveWith(const QString& button, const QString& path);
    /// In the fifth step, in the view that was last looked at.
    void DragInView(const QPoint& from, const QPoint& to, Qt::KeyboardModifiers keys = {});
    /// Of the crown, where the tooth stands in this stage.
    Math::Point GetPlace(int nNumber, int nStage) const;
    /// In the second step: a right click on the front of each base, so far from its end.
    void PlacePlanes(float fDepth);
    /// Takes the one archive out of the upload folder, and expects the models of this many stages in it.
    void ExpectUpload(const QString& number, int nUpper, int nLower);
};

} // namespace Kiru::Fixtures

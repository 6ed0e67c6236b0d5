/*
 * Brings the editor to a chosen step of the workflow with jaw files loaded, and gives tests short
 * ways to what is shown there. Start comes first, because it sets the pDocument and pView that
 * later calls such as GetJaw read. Real jaws have to be fetched before Start names them. GetBox
 * and Type need a transform tab as the current one: the cast to a reference throws for another
 * kind of tab.
 */
#include "tests/velmora/diagnostics/diagnosticstest.h"

#include "kiru/components/controls/doublespinbox.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/settings/applicationsettings.h"
#include "tests/support/fixtures/surfaces.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/tabscontroller.h"
#include "velmora/controller/workflow.h"

#include <QFile>
#include <QTest>

namespace Kiru::Fixtures
{

using namespace Controller;

Dentition TeethOffTheMidline()
{
    Dentition jaws = GeneratedTeeth();
    for (LabelledJaw* pJaw : {&jaws.upper, &jaws.lower}) {
        for (Math::Point& p : pJaw->surface.points)
            p += Math::Point(45, -30, 20);
    }
    return jaws;
}

void DiagnosticsTest::Start(Step step, const QString& upper, const QString& lower)
{
    editor.Click(
        "Orthodontic model ZEV-Ortho standard creation: from working model to full diagnostics-ready data.");
    editor.Start();
    if (!upper.isEmpty())
        editor.ChooseFile("Maxilla", upper);
    if (!lower.isEmpty())
        editor.ChooseFile("Mandible", lower);
    // Next is clicked once per step, so five times for MarkingStep. A step that refuses to be left
    // makes the check below fail, which ends this function but not the calling test.
    for (size_t i = 0; i < step; ++i)
        Next();
    ASSERT_EQ(GetStep(), step);
    pDocument = FileControler::GetInstance()->GetGeometry();
    pView = editor.GetView();
}

bool DiagnosticsTest::FetchRealJaws(const std::string& suffix)
{
    const auto fetch = [&](const std::string& jaw) {
        const std::wstring path = FindSample("jaws/p26_jaw_" + jaw + suffix + ".stl");
        return !path.empty() && QFile::copy(QString::fromStdWString(path),
                                            folder.filePath(QString::fromStdString("real_" + jaw + ".stl")));
    };
    // A missing upper jaw ends the search, so the lower one isn't copied then.
    return fetch("upper") && fetch("lower");
}

size_t DiagnosticsTest::GetStep()
{
    return Workflow::GetInstance()->GetCurrentStepIndex();
}

Components::DoubleSpinBox* DiagnosticsTest::GetBox(Tabs::TransformTab::Axis axis)
{
    return dynamic_cast<Tabs::TransformTab&>(*TabsController::GetInstance()->GetCurrentTab())
        .GetSpinBox(axis);
}

void DiagnosticsTest::Type(Tabs::TransformTab::Axis axis, const QString& text)
{
    QDoubleSpinBox* pBox = GetBox(axis);
    pBox->setFocus();
    pBox->selectAll();
    // Where the locale writes a decimal comma, "1.5" is typed as "1,5".
    QTest::keyClicks(pBox, QString(text).replace('.', pBox->locale().decimalPoint()));
}

Geometry::GeometryObject& DiagnosticsTest::GetJaw(bool bUpper) const
{
    return *pDocument->GetGeometryObjectOfType(bUpper ? 0 : 0x10000);
}

} // namespace Kiru::Fixtures

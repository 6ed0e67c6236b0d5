/*
 * Adds to the transform step its notices on how the jaws lie, a key for quarter turns, and
 * snapshots of the result. FinishStep writes the snapshots when the user goes on, and
 * RunBeforeHide makes up for it when the step is left another way. bFinished_ keeps the two from
 * writing twice.
 */
#include "velmora/tabs/positioningtool.h"

#include "kiru/components/controls/doublespinbox.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometryjob/jawexchange.h"
#include "kiru/geometryjob/wrongscans.h"
#include "kiru/history/historystack.h"

#include <QShortcut>

namespace Kiru::Tabs
{

namespace
{

constexpr double FullTurn = 360;

} // namespace

PositioningTool::PositioningTool(QStackedWidget*, std::wstring title, int tabId)
    : TransformTab(std::move(title), tabId, FullTurn, 1.0), pNotice_(AddNotice())
{
    // The shortcut of a widget sleeps while that is hidden.
    connect(new QShortcut(Qt::Key_R, this), &QShortcut::activated, this, &PositioningTool::RotateByKey);
}

bool PositioningTool::FinishStep()
{
    TransformTab::FinishStep();
    WriteSnapshots(L"after_positioning");
    bFinished_ = true;
    return true;
}

void PositioningTool::RunAfterShow()
{
    TransformTab::RunAfterShow();
    bFinished_ = false;
}

// While the history is busy the step isn't finished from here. The base class comes last, after
// the work that still needs the step.
void PositioningTool::RunBeforeHide()
{
    if (!bFinished_ && !History::HistoryStack::Instance()->IsBusy())
        FinishStep();
    TransformTab::RunBeforeHide();
}

void PositioningTool::JudgeJaws()
{
    const auto [jaws, ways] = GetSeenJaws();
    const Geometry::StanceWords stance = Geometry::DescribeStance(jaws, ways);
    QStringList notices =
        QString::fromStdWString(stance.wrong + L'\n' + stance.tilted).split('\n', Qt::SkipEmptyParts);
    // Turned over, the wrong jaw stands upright as well.
    if (stance.wrong.empty())
        notices << Geometry::DescribeExchange(jaws);
    ShowNotices(pNotice_, notices);
}

void PositioningTool::onCenterAllTransformButtonTriggered()
{
    // What is set but not yet applied is applied first, so that the centring works on the turned
    // jaws.
    onApplyTransformButtonTriggered();
    TransformTab::onCenterAllTransformButtonTriggered();
}

void PositioningTool::RotateByKey()
{
    QDoubleSpinBox* pAngle = GetSpinBox(GetCheckedAxis(RotationX));
    // 300 becomes 390 and so 30, while 270 becomes 360 and stays, as only more than a full turn is
    // reduced.
    const double angle = pAngle->value() + FullTurn / 4;
    pAngle->setValue(angle > FullTurn ? angle - FullTurn : angle);
}

} // namespace Kiru::Tabs

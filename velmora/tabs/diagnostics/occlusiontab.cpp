/*
 * Measures the distance between the jaws and slides one of them along z by that amount, to the
 * first contact. JudgeJaws fills the notice and has the distance calculated, and UpdateGUI turns
 * both into the number shown and the state of the button. The distance lives in the document and
 * ages with each move, so it has to be measured again before a slide.
 */
#include "velmora/tabs/diagnostics/occlusiontab.h"

#include "kiru/components/controls/doublespinbox.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometryjob/jawturn.h"
#include "kiru/geometryjob/wrongscans.h"
#include "velmora/components/applytowidget.h"

#include <QCheckBox>
#include <QLabel>
#include <QPushButton>
#include <QVBoxLayout>

namespace Kiru::Tabs
{

OcclusionTab::OcclusionTab(QStackedWidget*, std::wstring title, int tabId)
    : TransformTab(std::move(title), tabId, 180, 0.1), pNotice_(AddNotice()),
      pJoin_(CreateMainButton({}, tr("Slide models to first teeth's contact"), "join_occlusion")),
      pDistance_(new Components::DoubleSpinBox(this)),
      pPreventInterference_(new QCheckBox(tr("Prevent interference"), this))
{
    for (int axis = 0; axis < AxisCount; ++axis) {
        Components::DoubleSpinBox* pValue = GetSpinBox(static_cast<Axis>(axis));
        // Enter may come before the typed text has become the value, so it is interpreted first.
        // Otherwise the jaw could be moved by the old number.
        connect(pValue, &Components::DoubleSpinBox::EnterPressed, this, [this, pValue] {
            pValue->interpretText();
            onApplyTransformButtonTriggered();
        });
    }
    // On a small screen it gives way to the panel.
    constexpr int LeastHeight = 110;
    pJoin_->setIconSize({LeastHeight, LeastHeight});
    pJoin_->setMinimumHeight(LeastHeight);
    connect(pJoin_, &QPushButton::clicked, this, &OcclusionTab::onApplyOcclusion);

    pDistance_->setReadOnly(true);
    pDistance_->setButtonSymbols(QAbstractSpinBox::NoButtons);
    pDistance_->setDecimals(4);
    // The lower end doubles as the mark for "no distance": at -1000 the field shows a dash, so a
    // real distance has to lie above it.
    pDistance_->setRange(-1000, 1000);
    pDistance_->setSuffix(" mm");
    // At its minimum: jaws that don't stand one above the other have no distance.
    pDistance_->setSpecialValueText(QChar(0x2013));
    AddHint(pDistance_, tr("Current minimal distance between teeth of Upper and Lower jaw"));
    AddMainRow(pJoin_, CreateFields({{tr("Minimal distance"), pDistance_}}));

    pPreventInterference_->setChecked(true);
    pPreventInterference_->hide();
    connect(pPreventInterference_, &QCheckBox::clicked, this, &OcclusionTab::onPreventInterference);
}

void OcclusionTab::RunAfterShow()
{
    TransformTab::RunAfterShow();
    // Comes after the base class, so that its own set-up can't change the choice again.
    GetJawChooser()->ForceMandible();
}

void OcclusionTab::RunBeforeHide()
{
    TransformTab::RunBeforeHide();
    // The step before has no tab that would choose both jaws again.
    GetJawChooser()->UpdateFromController();
    if (Geometry::Geometry* pDocument = GetDocument()) {
        // Ends the measuring and takes its colours off the models, which the other steps would
        // otherwise still show.
        pDocument->CalculateOcclusion(false);
        pDocument->ResetVertexColours();
    }
}

void OcclusionTab::UpdateGUI()
{
    const Geometry::Geometry* pDocument = GetDocument();
    const bool bDistance = pDocument && pDocument->HasOcclusionDistance();
    pDistance_->SetValue(bDistance ? pDocument->fOcclusionOffset : pDistance_->minimum());
    // The notice's text is read as a verdict, so JudgeJaws has to fill it before this runs. A
    // tilted jaw bars the slide even when a distance is known.
    pJoin_->setEnabled(bDistance && pNotice_->text().isEmpty());
}

void OcclusionTab::JudgeJaws()
{
    Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument)
        return;
    const auto [jaws, ways] = GetSeenJaws();
    // One that faces backwards still slides the right way.
    const std::wstring wrong =
        Geometry::FindTiltedJaw(jaws, ways) ? Geometry::DescribeStance(jaws, ways).wrong : std::wstring();
    ShowNotices(pNotice_, QString::fromStdWString(wrong).split('\n', Qt::SkipEmptyParts));
    // Runs despite a notice too, so the distance stays visible while the button is off.
    pDocument->CalculateOcclusion(true);
}

void OcclusionTab::onApplyOcclusion()
{
    // A move that was typed but not applied comes first. Applied after the measuring, it would
    // make the distance wrong.
    onApplyTransformButtonTriggered();
    // The jaw may have been moved in a view since it was measured.
    JudgeAtOnce();
    Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument || !pDocument->HasOcclusionDistance())
        return;
    // Only z changes: an offset of 0.35 moves the jaw by 0.35 mm and leaves x and y alone. The
    // offset carries its own sign, so overlapping jaws need no separate case.
    Math::Matrix slide;
    slide.Translate(0, 0, pDocument->fOcclusionOffset);
    pDocument->ApplyTransform(false, true, slide);
    // Measures once more, since the stored distance still belongs to the position before the
    // slide.
    JudgeAtOnce();
}

void OcclusionTab::onPreventInterference()
{
    if (Geometry::Geometry* pDocument = GetDocument())
        pDocument->bPreventInterference = pPreventInterference_->isChecked();
    JudgeAtOnce();
}

} // namespace Kiru::Tabs

/*
 * Shows the title of the workflow's current step beside a help button. The widget registers itself
 * with the workflow for as long as it lives, and Update fetches title and help from there. The
 * help button opens the manual through the workflow.
 */
#include "velmora/components/stepdescriptionwidget.h"

#include "kiru/components/controls/createicon.h"
#include "velmora/controller/hintscontroller.h"
#include "velmora/controller/workflow.h"

#include <QHBoxLayout>
#include <QLabel>
#include <QPushButton>

namespace Kiru::Components
{

using Controller::Workflow;

StepDescriptionWidget::StepDescriptionWidget()
    : pTitle_(new QLabel(tr("Step header"), this)), pDescription_(new QLabel(tr("Step description"), this))
{
    auto* pHelp = new QPushButton(CreateIcon(":/resources/help.png"), tr("HELP"), this);
    pHelp->setIconSize({55, 55});
    QSizePolicy policy(QSizePolicy::Preferred, QSizePolicy::Preferred);
    policy.setHorizontalStretch(1);
    pHelp->setSizePolicy(policy);
    connect(pHelp, &QPushButton::clicked, this, &StepDescriptionWidget::HelpClicked);
    Controller::HintsController::GetInstance()->AddHint(pHelp, Workflow::GetManualHint());

    pTitle_->setWordWrap(true);
    pDescription_->setWordWrap(true);
    pDescription_->hide();

    auto* pLayout = new QHBoxLayout(this);
    // A stretch of 0 leaves the button the 1 from its size policy, so spare width is shared 5000
    // to 1 and goes almost wholly to the title.
    pLayout->addWidget(pTitle_, 5000);
    pLayout->addWidget(pHelp, 0);

    Workflow::GetInstance()->SetStepDescriptionWidget(this);
}

StepDescriptionWidget::~StepDescriptionWidget()
{
    Workflow::GetInstance()->SetStepDescriptionWidget(nullptr);
}

void StepDescriptionWidget::HelpClicked()
{
    Workflow::GetInstance()->OpenManual();
}

void StepDescriptionWidget::Update()
{
    // Without a current step the former texts stay.
    if (const Controller::WorkflowStep* pStep = Workflow::GetInstance()->GetCurrentStep()) {
        pTitle_->setText(QString::fromStdWString(pStep->title));
        pDescription_->setText(QString::fromStdWString(pStep->help));
    }
}

} // namespace Kiru::Components

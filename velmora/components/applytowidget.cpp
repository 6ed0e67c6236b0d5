/*
 * Lets the user choose between both jaws and either single one, and passes the choice to the
 * shared ApplyToController. A press only emits Changed; the click that follows sets the jaws in
 * the controller and then emits Chosen. The other way round, UpdateFromController and
 * ForceMandible set buttons and controller together, without either signal, since the group
 * reports only what the user presses and clicks.
 */
#include "velmora/components/applytowidget.h"

#include "kiru/settings/applicationsettings.h"
#include "velmora/controller/applytocontroller.h"

#include <QButtonGroup>
#include <QPushButton>
#include <QVBoxLayout>

namespace Kiru::Components
{

using namespace Controller;

ApplyToWidget::ApplyToWidget(QWidget* pParent) : QWidget(pParent)
{
    auto* pGroup = new QButtonGroup(this);
    const auto addButton = [&](const QString& text, const wchar_t* icon) {
        const std::wstring path = ApplicationSettings::GetLayoutResourcePath(icon);
        auto* pButton = new QPushButton(QIcon(QString::fromStdWString(path)), text, this);
        pButton->setCheckable(true);
        pButton->setFixedHeight(40);
        pGroup->addButton(pButton);
        return pButton;
    };
    pBoth_ = addButton(tr("Apply to both jaws"), L"toolbar/frontview.png");
    pMaxilla_ = addButton(tr("Apply to maxilla"), L"toolbar/topview.png");
    pMandible_ = addButton(tr("Apply to mandible"), L"toolbar/bottomview.png");
    connect(pGroup, &QButtonGroup::idPressed, this, &ApplyToWidget::ApplyToChanged);
    connect(pGroup, &QButtonGroup::idClicked, this, &ApplyToWidget::ApplyToClicked);

    auto* pOneJaw = new QHBoxLayout;
    pOneJaw->addWidget(pMaxilla_);
    pOneJaw->addWidget(pMandible_);
    auto* pLayout = new QVBoxLayout(this);
    pLayout->setSpacing(0);
    pLayout->setContentsMargins(0, 0, 0, 0);
    pLayout->addLayout(pOneJaw);
    pLayout->addWidget(pBoth_);

    setToolTip(tr("Model Selection for processing"));
}

void ApplyToWidget::ApplyToChanged(int)
{
    emit Changed();
}

// By now the exclusive group has moved the check mark, so the buttons themselves are asked and the
// id isn't needed. The controller is set before Chosen goes out, so that receivers find the new
// jaws there.
void ApplyToWidget::ApplyToClicked(int)
{
    ApplyToController* pController = ApplyToController::GetInstance();
    if (pBoth_->isChecked())
        pController->SelectJaws(ApplyToBothJaws, false);
    else if (pMaxilla_->isChecked())
        pController->SelectJaws(ApplyToMaxilla, false);
    else if (pMandible_->isChecked())
        pController->SelectJaws(ApplyToMandible, false);
    emit Chosen();
}

void ApplyToWidget::UpdateFromController()
{
    ApplyToController* pController = ApplyToController::GetInstance();
    const ApplyToJaws jaws = pController->GetAvailableJaws();

    // An exclusive group doesn't let go of its checked button.
    QButtonGroup* pGroup = pBoth_->group();
    // While the group is open, a value that fits none of the buttons can leave all three
    // unchecked.
    pGroup->setExclusive(false);
    pBoth_->setChecked(jaws == ApplyToBothJaws);
    pMaxilla_->setChecked(jaws == ApplyToMaxilla);
    pMandible_->setChecked(jaws == ApplyToMandible);
    pGroup->setExclusive(true);

    // setChecked sends no click, so the controller has to be told here.
    pController->SelectJaws(jaws, false);
    pBoth_->setEnabled(pController->AreBothJawsAvailable());
    pMaxilla_->setEnabled(pController->IsMaxillaAvailable());
    pMandible_->setEnabled(pController->IsMandibleAvailable());
}

void ApplyToWidget::ForceMandible()
{
    ApplyToController* pController = ApplyToController::GetInstance();
    // The group is exclusive, so this also unchecks the other two. The lower jaw is selected even
    // if it isn't available; its button is then merely disabled.
    pMandible_->setChecked(true);
    pController->SelectJaws(ApplyToMandible, false);
    pBoth_->setEnabled(false);
    pMaxilla_->setEnabled(false);
    pMandible_->setEnabled(pController->IsMandibleAvailable());
}

} // namespace Kiru::Components

/*
 * Builds two rows of tool buttons and keeps them in step with the history and the open study. Each
 * button shows a QAction made by MakeAction, and a click goes on to the history stack, the views,
 * the jaws or the workflow, which are single instances shared with other code. As listener of the
 * history stack, the widget switches undo and redo on or off in Update, which also fills the list
 * of models. Choosing another model there switches the study, empties the history and then
 * refreshes tabs, lists and views.
 */
#include "velmora/components/historywidget.h"

#include "kiru/components/controls/createicon.h"
#include "kiru/components/layouts/baseviewwidget.h"
#include "kiru/settings/applicationsettings.h"
#include "kiru/studies/study.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/hintscontroller.h"
#include "velmora/controller/tabscontroller.h"
#include "velmora/controller/viewscontroller.h"
#include "velmora/controller/workflow.h"
#include "velmora/tabs/tabprototype.h"

#include <QAbstractSpinBox>
#include <QAction>
#include <QComboBox>
#include <QHBoxLayout>
#include <QLineEdit>
#include <QToolButton>

namespace Kiru::Components
{

using namespace Controller;
using History::HistoryStack;

HistoryWidget::HistoryWidget(QWidget* pParent) : QWidget(pParent), pModels_(new QComboBox(this))
{
    const auto makeRow = [this](std::initializer_list<QAction*> actions) {
        auto* pRow = new QHBoxLayout;
        pRow->setSpacing(2);
        for (QAction* pAction : actions) {
            auto* pButton = new QToolButton(this);
            // This also adds the action to the button, without which the shortcuts of undo and
            // redo would not work: the action is added to no other widget here.
            pButton->setDefaultAction(pAction);
            pButton->setIconSize(QSize(1, 1) * ApplicationSettings::GetIconSize());
            // A click leaves the keyboard in the field that has it, and Undo relies on that when
            // it looks for typed text. The Tab key still reaches the button.
            pButton->setFocusPolicy(Qt::TabFocus);
            pRow->addWidget(pButton);
        }
        return pRow;
    };

    pUndo_ = MakeAction("undo", tr("Undo"));
    pUndo_->setShortcut(QKeySequence::Undo);
    connect(pUndo_, &QAction::triggered, this, &HistoryWidget::Undo);
    pRedo_ = MakeAction("redo", tr("Redo"));
    pRedo_->setShortcuts({QKeySequence("Ctrl+Y"), QKeySequence("Ctrl+Shift+Z")});
    connect(pRedo_, &QAction::triggered, this, [] { HistoryStack::Instance()->Redo(); });

    // This helper and the next one put their actions in viewActions_, so SetViewsShown switches
    // directions and jaws together, while undo, redo and help stay as they are.
    const auto view = [this](const QString& icon, const QString& text, uint32_t nDirection) {
        QAction* pAction = MakeAction(icon, text);
        viewActions_.push_back(pAction);
        connect(pAction, &QAction::triggered, this,
                [nDirection] { ViewsController::GetInstance()->SetViewDirection(nDirection); });
        return pAction;
    };
    const auto jaws = [this](const QString& icon, const QString& text, ApplyToJaws choice) {
        QAction* pAction = MakeAction(icon, text);
        viewActions_.push_back(pAction);
        connect(pAction, &QAction::triggered, this, [this, choice] { ShowJaws(choice); });
        return pAction;
    };
    QAction* pHelp = MakeAction("help", Workflow::GetManualHint());
    connect(pHelp, &QAction::triggered, this, [] { Workflow::GetInstance()->OpenManual(); });

    QHBoxLayout* pViews = makeRow({
        pUndo_,
        pRedo_,
        view("frontview", tr("View from the front"), FrontView),
        view("backview", tr("View from the back"), BackView),
        view("leftview", tr("View from the left"), LeftView),
        view("rightview", tr("View from the right"), RightView),
        view("topview", tr("View from below"), UpperTeethView),
        view("bottomview", tr("View from above"), LowerTeethView),
    });
    pViews->addStretch();
    QHBoxLayout* pJaws = makeRow({
        jaws("maxilla", tr("Show the maxilla"), ApplyToMaxilla),
        jaws("bothjaws", tr("Show both jaws"), ApplyToBothJaws),
        jaws("mandible", tr("Show the mandible"), ApplyToMandible),
        pHelp,
    });
    pJaws->addStretch();
    pJaws->addWidget(pModels_);
    HintsController::GetInstance()->AddHint(pModels_,
                                            tr("The model of the case that is shown") + "\n" +
                                                tr("A is the scanned case, B the copy with separate teeth"));
    // The signal activated comes only from a choice by the user. With currentIndexChanged, the
    // setCurrentIndex in Update would lead into ModelChosen as well.
    connect(pModels_, QOverload<int>::of(&QComboBox::activated), this, &HistoryWidget::ModelChosen);

    auto* pLayout = new QVBoxLayout(this);
    pLayout->setSpacing(2);
    pLayout->addLayout(pViews);
    pLayout->addLayout(pJaws);

    // The actions and the list of models must exist by now, since Update uses them.
    HistoryStack::Instance()->SetListener(this);
    Update();
}

HistoryWidget::~HistoryWidget()
{
    // Otherwise the stack would keep a pointer to a widget that is gone.
    HistoryStack::Instance()->RemoveListener();
}

void HistoryWidget::Undo()
{
    // What is typed goes first, as by the key. The button leaves its field the keyboard.
    QWidget* pFocus = window()->focusWidget();
    // A spin box keeps its text in a line edit inside it, so that one is looked up. With another
    // kind of widget, or with no focus at all, pText is null.
    auto* pText = qobject_cast<QAbstractSpinBox*>(pFocus) ? pFocus->findChild<QLineEdit*>()
                                                          : qobject_cast<QLineEdit*>(pFocus);
    if (pText && pText->isUndoAvailable())
        return pText->undo();
    // Each call takes back one thing only: typed text, else what the tab has pending, else a step
    // of the history. True from DropPending means that the call is used up.
    Tabs::TabPrototype* pTab = TabsController::GetInstance()->GetCurrentTab();
    if (!pTab || !pTab->DropPending())
        HistoryStack::Instance()->Undo();
}

QAction* HistoryWidget::MakeAction(const QString& icon, const QString& text)
{
    const std::wstring path =
        ApplicationSettings::GetLayoutResourcePath(("toolbar/" + icon + ".png").toStdWString());
    auto* pAction = new QAction(CreateIcon(QString::fromStdWString(path)), text, this);
    HintsController::GetInstance()->AddActionHint(pAction, text);
    return pAction;
}

// For the mandible the view gets false and true, for the maxilla true and false, for both jaws
// true twice.
void HistoryWidget::ShowJaws(ApplyToJaws jaws)
{
    ApplyToController::GetInstance()->SelectJaws(jaws, true);
    // Some tabs choose the jaws anew when they are shown. The view follows the user all the same.
    if (ApplyToController::GetInstance()->GetSelectedJaws() != jaws)
        ViewsController::GetInstance()->SetJawsVisibleInCurrentView(jaws != ApplyToMandible,
                                                                    jaws != ApplyToMaxilla, nullptr);
}

QString HistoryWidget::GetModelName(uint32_t nModel)
{
    // Index 0 gives Model A, index 2 gives Model C.
    return tr("Model %1").arg(QChar('A' + nModel));
}

void HistoryWidget::SetViewsShown(bool bShown)
{
    for (QAction* pAction : viewActions_)
        pAction->setEnabled(bShown);
}

void HistoryWidget::SetModelsCBEnabled(bool bEnabled)
{
    pModels_->setEnabled(bEnabled);
}

void HistoryWidget::Update()
{
    pUndo_->setEnabled(HistoryStack::Instance()->CanUndo());
    pRedo_->setEnabled(HistoryStack::Instance()->CanRedo());

    const Studies::Study* pStudy = FileControler::GetInstance()->GetStudy();
    const int nModels = pStudy ? static_cast<int>(pStudy->GetGeometryCount()) : 0;
    // The names depend on the index alone, so a list of the right length needs no new filling.
    // Going from two models to three clears it and adds A, B and C.
    if (pModels_->count() != nModels) {
        pModels_->clear();
        for (int i = 0; i < nModels; ++i)
            pModels_->addItem(GetModelName(static_cast<uint32_t>(i)));
    }
    pModels_->setVisible(nModels > 1);
    // Without a study nModels is 0, so the null pointer is not used here.
    if (nModels > 0)
        pModels_->setCurrentIndex(static_cast<int>(pStudy->GetCurrentGeometryIndex()));
}

void HistoryWidget::ModelChosen(int nIndex)
{
    Studies::Study* pStudy = FileControler::GetInstance()->GetStudy();
    // Choosing the model that is shown already must change nothing, or it would cost the user his
    // undo steps.
    if (!pStudy || pStudy->GetCurrentGeometryIndex() == static_cast<uint32_t>(nIndex))
        return;
    // The switch comes before the refreshes below, so that they meet the new model.
    pStudy->SetCurrentGeometry(static_cast<uint32_t>(nIndex));
    // The steps so far are those of the other model.
    HistoryStack::Instance()->Clear();
    TabsController::GetInstance()->UpdateAlignerTabs();
    TabsController::GetInstance()->UpdateCurrentTab();
    FileControler::GetInstance()->UpdateObjectLists();
    ViewsController::GetInstance()->UpdateViews();
}

} // namespace Kiru::Components

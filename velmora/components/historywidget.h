#pragma once

#include "kiru/history/historystack.h"
#include "velmora/controller/applytocontroller.h"

#include <QWidget>

#include <vector>

class QAction;
class QComboBox;

namespace Kiru::Components
{

/// The toolbar of the workspace: undo and redo, the directions of the view, the jaws, the model and help.
class HistoryWidget : public QWidget, public History::HistoryListener
{
    Q_OBJECT

public:
    explicit HistoryWidget(QWidget* pParent);
    ~HistoryWidget() override;

    /// In the list of the case's models.
    static QString GetModelName(uint32_t nModel);

    /// Its buttons for the views are off while a file browser stands in their place.
    void SetViewsShown(bool bShown);

    /// Off while a tab needs the model that it works on.
    void SetModelsCBEnabled(bool bEnabled) override;

public slots:
    void Update() override;

private:
    QAction* MakeAction(const QString& icon, const QString& text);
    void Undo();
    void ShowJaws(Controller::ApplyToJaws jaws);
    void ModelChosen(int nIndex);

    QAction* pUndo_;
    QAction* pRedo_;
    /// The models of a case by letters; hidden when there is one only.
    QComboBox* pModels_;
    std::vector<QAction*> viewActions_;
};

} // namespace Kiru::Components

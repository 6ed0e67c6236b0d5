#pragma once

#include <QWidget>

class QFileDialog;
class QLabel;
class QPushButton;

namespace Kiru::Components
{

class HelpWindow;
class HintLabel;

/// The step bar: leads through the workflow, shows the help of the current step, and has the keyboard
/// shortcuts of the workspace.
class StepWidget : public QWidget
{
    Q_OBJECT

public:
    /// The shortcuts belong to the workspace.
    explicit StepWidget(QWidget* pWorkspace);
    ~StepWidget() override;

    /// Where models are made on the way, the last step is open only while the case has them.
    void UpdateFinish();
    void ShowWholeHelp();

public slots:
    void NextClicked();
    void PrevClicked();
    void HomeClicked();
    void Update();
    void Wireframe();
    /// Shows the open borders of all meshes, or hides them when they are shown.
    void CheckMesh();
    /// Closes them instead.
    void CheckMeshAndRepair();
    /// For closing single holes of the selected jaw.
    void ShowNextHole();
    void FillShownHole();
    void FinishClicked();
    void BeginClicked();
    void AutoClicked();
    void SaveWorkingCopy();
    void SaveWorkingCopyStep2();
    void HelpClicked();

private:
    QPushButton* AddButton(const QString& icon, const QString& hint, void (StepWidget::*slot)());

    QLabel* pStep_;
    HintLabel* pHelpText_;
    HelpWindow* pHelpWindow_;
    QPushButton* pHome_;
    QPushButton* pBegin_;
    QPushButton* pPrev_;
    QPushButton* pNext_;
    QPushButton* pAuto_;
    QPushButton* pFinish_;
    QFileDialog* pWorkingCopyDialog_ = nullptr;
};

} // namespace Kiru::Components

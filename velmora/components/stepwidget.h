#pragma once

#include <QPointer>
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
    bool eventFilter(QObject* pWatched, QEvent* pEvent) override;

public slots:
    void NextClicked();
    void PrevClicked();
    void HomeClicked();
    void Update();
    void Wireframe();
    /// Shows the open borders of all meshes, or hides them when they are shown.
    void CheckMesh();
    /// Fills the holes instead, and says so.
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
    void SetButtonEnabled(QPushButton* pButton, bool bEnabled);
    void TellOfRepair(bool bChanged, size_t nHoles);

    QLabel* pStep_;
    QWidget* pHelpArea_;
    HintLabel* pHelpText_;
    HelpWindow* pHelpWindow_;
    QPushButton* pHelp_;
    QPushButton* pHome_;
    QPushButton* pBegin_;
    QPushButton* pPrev_;
    QPushButton* pNext_;
    QPushButton* pAuto_;
    QPushButton* pFinish_;
    /// It had the keyboard when it was switched off, and gets it back.
    QPushButton* pWaiting_ = nullptr;
    QFileDialog* pWorkingCopyDialog_ = nullptr;
    QPointer<QWidget> pRepairNote_;
};

} // namespace Kiru::Components

#pragma once

#include "velmora/tabs/tooltab.h"

#include <array>

class QLabel;
class QListWidget;
class QSlider;

namespace Kiru::Aligners
{
class CaseAligners;
}

namespace Kiru::Tabs
{

class WrittenFiles;

/// The user steps through the stages, adds and removes rows, saves the report and a working copy, and builds
/// the models. Which stages are shown is kept by the case; the controls follow it.
class AlignersTabWidget : public ToolTab
{
    Q_OBJECT

public:
    AlignersTabWidget(QStackedWidget* pParent, std::wstring title, int tabId);

    /// Builds the models, unless they belong to the plan as it is.
    bool FinishStep() override;
    void RunAfterShow() override;
    void AfterUndoRedo() override;
    void UpdateGUI() override;

    /// The other jaw stays at its stage.
    void ShowStage(bool bUpper, int nStage);

    /// In the user's words: what a patient's aligners are rarely meant to do. Empty for a plan as it is made.
    static QStringList DescribePlan(const Aligners::CaseAligners& aligners);

public slots:
    void CalculateToothDistances();
    /// Builds the models and goes on to them.
    void NextStep();
    void SaveAndGeneratePDF();
    void SaveAsZEV();

private:
    Geometry::StepLook GetLook() const override;
    void FollowModels(Geometry::Geometry& document) override;

    struct Stepper {
        /// Null for both jaws together.
        QListWidget* pList = nullptr;
        QSlider* pSlider = nullptr;
        QLabel* pStep = nullptr;
    };

    QWidget* CreateStepper(Stepper& stepper, const QString& title, const QString& hint);
    void AddJawSteppers();
    void AddBothStepper();
    void AddButtons();
    void UpdateStageSlider(const Stepper& stepper, int nStage, int nStages);
    void FillStageList(bool bUpper);
    void BothSliderValueChanged(int nStage);
    void PreviousStageClicked();
    void NextStageClicked();
    void ShowPlacement();
    void AddRowClicked();
    void RemoveEmptyClicked();
    /// False when the user has been told why not.
    bool Build();
    /// Empty when the user gives none.
    QString AskForFile(const QString& title, const QString& filter, const QString& suffix,
                       const QString& ending);

    Stepper upper_;
    Stepper lower_;
    Stepper both_;
    /// They change the plan.
    std::array<QPushButton*, 3> planButtons_{};
    QPushButton* pPrevious_;
    QPushButton* pNext_;
    QLabel* pSelected_;
    QLabel* pNotice_;
    WrittenFiles* pWritten_;
};

} // namespace Kiru::Tabs

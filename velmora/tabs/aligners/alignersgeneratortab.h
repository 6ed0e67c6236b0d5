#pragma once

#include "velmora/tabs/tooltab.h"

#include <optional>

class QLabel;
class QSlider;

namespace Kiru::Components
{
class DoubleSpinBox;
}

namespace Kiru::Tabs
{

/// The limits of one aligner, how many stages they make of the set-up, and the button that creates these.
class AlignersGeneratorTab : public ToolTab
{
    Q_OBJECT

public:
    AlignersGeneratorTab(QStackedWidget* pParent, std::wstring title, int tabId);

    static QString DescribeNoMove();
    /// Creates the steps, unless the case has them for these limits.
    bool FinishStep() override;
    void RunAfterShow() override;
    void AfterUndoRedo() override;
    void UpdateGUI() override;

public slots:
    void CreateAligners();
    void SetupStepSliderValueChangedSlot(int nValue, bool bAddHistory);
    void valueChangedSetupSpinBox(double fValue, bool bAddHistory);
    void strippingValueChanged(double fValue, bool bAddHistory);
    void SetTabParameters(float fMove, float fRotation, float fStripping);

private:
    Geometry::StepLook GetLook() const override;
    /// False when the user has been told why not.
    bool CreateSteps();
    void ShowLimitsOfCase();
    /// The steps of the case are kept while the limits are those that they were made for.
    void CompareLimits();

    QSlider* pWay_;
    Components::DoubleSpinBox* pMove_;
    Components::DoubleSpinBox* pRotation_;
    Components::DoubleSpinBox* pStripping_;
    QLabel* pUpperSteps_;
    QLabel* pLowerSteps_;
    QLabel* pNotice_;
    /// What the case had before another was typed: undoing the new steps brings it back with the old ones.
    std::optional<float> strippingOfPlan_;
};

} // namespace Kiru::Tabs

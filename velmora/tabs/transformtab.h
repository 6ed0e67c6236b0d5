#pragma once

#include "kiru/math/matrix.h"
#include "velmora/tabs/tooltab.h"

#include <QTimer>

#include <array>
#include <vector>

class QBoxLayout;
class QRadioButton;
class QScrollBar;

namespace Kiru::Components
{
class DoubleSpinBox;
}

namespace Kiru::Geometry
{
class GeometryObject;
}

namespace Kiru::Tabs
{

/// A tab that turns and moves the chosen jaws. What the six boxes say is only shown until it is applied, so
/// any number of changes make one undo step.
class TransformTab : public ToolTab
{
    Q_OBJECT

public:
    enum Axis : int { RotationX, RotationY, RotationZ, TranslationX, TranslationY, TranslationZ, AxisCount };

    /// Applies what is pending, so that undo takes back the step first and then the move.
    bool FinishStep() override;
    void RunAfterShow() override;
    /// Applies what is pending; an undo that leaves the tab drops it.
    void RunBeforeHide() override;
    void AfterUndoRedo() override;
    bool DropPending() override;
    void ApplyPending() override { onApplyTransformButtonTriggered(); }
    /// Undo is for the jaws again as soon as a number is complete.
    bool eventFilter(QObject* pWatched, QEvent* pEvent) override;

    Components::DoubleSpinBox* GetSpinBox(Axis axis) const { return rows_[axis].pValue; }

protected:
    TransformTab(std::wstring title, int tabId, double fLargestAngle, double fStep);

    Geometry::StepLook GetLook() const override;
    struct SeenJaws {
        std::vector<const Geometry::GeometryObject*> jaws;
        /// From where each was left to where it is seen.
        std::vector<Math::Matrix> ways;
    };
    /// Without those whose teeth are cut out: they tell no more how their jaw stands.
    SeenJaws GetSeenJaws() const;
    void JudgeAtOnce();
    /// Judges the jaws as they are seen: moved, or on trial and at rest.
    virtual void JudgeJaws() = 0;
    /// The one of the three from this axis on whose button is checked.
    Axis GetCheckedAxis(Axis first) const;
    Components::ApplyToWidget* GetJawChooser() const { return pChooser_; }

public slots:
    /// Measures the distances between the jaws at once, for a developer; no control leads here.
    void Test();

protected slots:
    void onApplyTransformButtonTriggered();
    void onClearTransformButtonTriggered();
    virtual void onCenterAllTransformButtonTriggered();

private slots:
    void onTransformChanged();
    void ApplyToChanged();
    void AutoViewClicked();
    void onCenterTransformButtonTriggered();

private:
    enum Centring : int { CentreAll = 0, CentreX = 1, CentreY = 2, CentreZ = 3 };

    struct Row {
        Components::DoubleSpinBox* pValue = nullptr;
        QRadioButton* pChosen = nullptr;
    };
    /// A scroll bar that springs back to its middle, and where it stood last.
    struct Jog {
        QScrollBar* pBar = nullptr;
        int nLast = 0;
    };

    QBoxLayout* AddGroup(QBoxLayout* pParent, const QString& title, Axis first, double fLimit, double fStep);
    QWidget* CreateRow(Axis axis, double fLimit, double fStep);
    QScrollBar* CreateJogBar(Axis first);
    void SelectAxis(Axis axis);
    void ShowAxis(Axis axis);
    static void ReleaseJogBar(Jog& jog);
    void ResetTransformGUI();
    void centerModelWithMeasurements(Centring eWhichAxis);

    Components::ApplyToWidget* pChooser_;
    QPushButton* pAutoView_;
    std::array<Row, AxisCount> rows_;
    std::array<Jog, 2> jogs_;
    Axis lastAxis_ = RotationX;
    /// Until the jaws rest: a large scan would follow the wheel late.
    QTimer rest_;
};

} // namespace Kiru::Tabs

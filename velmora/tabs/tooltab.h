#pragma once

#include "kiru/geometry/document/steplook.h"
#include "velmora/tabs/tabprototype.h"

#include <QWidget>

#include <initializer_list>
#include <optional>
#include <utility>
#include <vector>

class QDoubleSpinBox;
class QLabel;
class QLineEdit;
class QPushButton;
class QStackedWidget;
class QVBoxLayout;

namespace Kiru::Components
{
class ApplyToWidget;
}

namespace Kiru::Controller
{
struct StepSetting;
}

namespace Kiru::Geometry
{
class Geometry;
class GeometryJob;
} // namespace Kiru::Geometry

namespace Kiru::Tabs
{

/// What the work tabs have in common: a column of controls in one look, the way in which they run a job, and
/// the state of the step. That begins when the tab is shown and ends when it is hidden: a tab says in GetLook
/// what its step shows and allows, and never switches it on or off by hand.
/// A tab is as high as its controls; the help of the step gets the rest of the panel.
class ToolTab : public QWidget, public TabPrototype
{
    Q_OBJECT

public:
    /// Begins the step, offers the jaws that there are and enables Next. Who overrides it calls it first.
    void RunAfterShow() override;
    /// Ends the step. Who overrides it calls it last.
    void RunBeforeHide() override;
    /// The colours of the step go.
    void Leave() override;
    bool FinishStep() override;
    /// The step looks as it did, whatever undo has brought back. Who overrides it calls it first.
    void AfterUndoRedo() override;
    QString DescribeUnused() override;
    /// Under the controls.
    void ShowUnused() override;

protected:
    ToolTab(std::wstring title, int tabId);

    /// The current case model; null without a case.
    static Geometry::Geometry* GetDocument();
    static void UpdateViews();
    static void SetNextEnabled(bool bEnabled);
    /// What was begun with the tool ends. No undo step.
    static void PutToolAway();

    /// Which model of the case the step works on, whatever was looked at before: the case itself, or the one
    /// that was chosen for the aligners, unless the tab says otherwise.
    virtual Geometry::Geometry* FindModel() const;
    /// Whether the user may look at the other models meanwhile.
    virtual bool MayChooseModel() const;
    /// The model in which the teeth are set up or, without one, the case itself.
    static Geometry::Geometry* FindSetupModel();
    /// What the step shows, picks and allows.
    virtual Geometry::StepLook GetLook() const;
    /// What goes with the look in the models themselves, as marks and points. Called for the current model
    /// after the look, also when an undo step or a job has brought other objects.
    virtual void FollowModels(Geometry::Geometry&) {}
    /// After something that GetLook depends on has changed.
    void ApplyLook();
    void BeginStep();
    void EndStep();

    /// The numbers of the step follow what its models were made with.
    virtual void FollowNumbers() {}
    /// The field shows the number that a model was made with, else the proposal, else what the user is used
    /// to; and what he types stays until there is another model or proposal.
    void FollowNumber(QDoubleSpinBox* pField, std::optional<float> ofModel,
                      std::optional<float> proposal = {});
    /// Another one was typed since a model was made.
    bool HasUnusedNumber() const;
    /// Something else than a number was changed since the models were made.
    virtual bool HasUnusedChange() { return false; }
    /// As the user reads it on the button that makes the models.
    virtual QString GetWorkName() const;
    /// What the steps of the workflow say so, for its last one.
    static QStringList ListUnused();
    /// For a step that cuts by planes, once the user has left it. Of all models, or of one alone.
    QString DescribeWholeBases(const QString& model = {}) const;

    /// After each change that the step makes, and when other jaws are chosen: its numbers, its controls, its
    /// words and the views.
    void FollowCase();
    /// From a button that has done its work: the next Space or Return isn't meant for it.
    void ReleaseKeyboard();
    /// Behind the progress dialog, which shows the label; then the controls and the views follow. When the
    /// job fails the user is told, in its own words if it has some, and the answer is false.
    bool RunJob(Geometry::GeometryJob& job, const QString& label);
    /// The work of the step can't be done as it is set now. RunJob notes that by itself.
    void NoteFailure();
    void ReportFailure(const QString& text);
    /// For what has worked, but needs a look.
    void ReportRemark(const QString& text);
    /// False, and the user knows why, when there are such faults of the chosen models. Half a last tooth, and
    /// teeth of which only the tips are there, are none if he says, once, that he doesn't need the rest.
    bool MayPass(const QStringList& faults);
    /// Of those he hasn't said so yet.
    static QStringList FindRestOfTeeth();
    /// What the step leaves is kept beside the case under this name, whichever way the user goes on from it.
    /// Empty for nothing.
    virtual std::wstring GetSnapshotStage() const { return {}; }
    /// "<stage>_maxilla.stl" and "<stage>_mandible.stl" in the folder of the case, of the jaw models that
    /// there are. One that can't be written is told of, and keeps nobody from working on.
    static void WriteSnapshots(const std::wstring& stage);
    /// The same for one jaw: the model, or the scan that it was made of.
    static void WriteSnapshot(const std::wstring& stage, bool bUpper, bool bOfScan = false);

    /// Controls go here, from top to bottom.
    QVBoxLayout* GetColumn() const { return pColumn_; }
    /// At the end of the column, which is usually still empty.
    Components::ApplyToWidget* AddJawChooser();
    /// At the end of the column too, in a frame with this title. What the user types is kept with the case.
    QLineEdit* AddNameField(const QString& title, const QString& hint);
    /// Shows it, unless the user has typed another one. Without one there is nothing to be named.
    static void ProposeName(QLineEdit* pField, const QString& name);
    /// At the end of the column, and unseen without a text: what is wrong with the case.
    QLabel* AddNotice();
    /// The same for what is worth knowing, and no fault.
    QLabel* AddRemark();
    QLabel* CreateNotice();
    static void ShowNotices(QLabel* pNotice, const QStringList& lines);
    static void AddHint(QWidget* pWidget, const QString& hint);

    // These are put into a layout by who asks for them. A picture is a name in ":/resources", as "form".
    QPushButton* CreateButton(const QString& text, const QString& hint, const QString& picture = {},
                              int nPictureSize = 50);
    /// The button that does the work of the step: a large picture, in the accent colour.
    QPushButton* CreateMainButton(const QString& text, const QString& hint, const QString& picture,
                                  int nHeight = 200);
    QDoubleSpinBox* CreateSpinBox(double fMinimum, double fMaximum, double fValue, double fStep,
                                  const QString& hint);
    /// A click on it goes to the field.
    QLabel* CreateLabel(const QString& text, QWidget* pField);
    /// One control under the other, each under its label unless that is empty, in the middle of the height.
    QVBoxLayout* CreateFields(std::initializer_list<std::pair<QString, QWidget*>> fields);
    /// A row of the column with the main button and, beside it, its fields.
    void AddMainRow(QPushButton* pButton, QLayout* pFields);

private:
    Controller::StepSetting GetSetting() const;
    void Tell(int nIcon, const QString& title, const QString& text);

    QVBoxLayout* pColumn_;
    /// None before there is something to say.
    QLabel* pUnused_ = nullptr;
    QPushButton* pMain_ = nullptr;
    Components::ApplyToWidget* pJaws_ = nullptr;
    std::vector<QDoubleSpinBox*> numbers_;
    bool bFollowing_ = false;
    /// The history's count of edits up to which the snapshots hold, while the step is shown.
    std::optional<uint64_t> nKept_;
};

} // namespace Kiru::Tabs

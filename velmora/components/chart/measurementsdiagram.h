#pragma once

#include <QWidget>

#include <cstdint>
#include <map>

class QLabel;
class QPushButton;
class QSpinBox;

namespace Kiru::Geometry
{
class Geometry;
}

namespace Kiru::Components
{

class MeasurementEdit;

/// The chart of the teeth of the current case model, a field for each. Its mode says what a field tells, and
/// what a click on it does. The keyboard stays with the view, where Tab goes from tooth to tooth.
class MeasurementsDiagram : public QWidget
{
    Q_OBJECT

public:
    enum Mode : int {
        Widths = 0,
        AnatomicalPoints = 1,
        /// The width of a tooth, then its anatomical points.
        WidthsAndPoints = 2,
        Contours = 3,
        Cones = 4,
        Accepting = 5,
    };
    /// How a field looks; the style sheet knows them by their numbers.
    enum Progress : int {
        Untouched = 0,
        Missing = 1,
        Begun = 2,
        Complete = 3,
        /// Marked, but something speaks against the marks.
        Doubtful = 4,
    };

    MeasurementsDiagram(int nMode, QWidget* pParent);

    /// With the name of its field before it.
    static QString SayOf(uint32_t id, const QString& text);
    /// By the index of a tooth, or the number of a measurement of the arch; null when there is no such field.
    MeasurementEdit* GetEdit(uint32_t id) const;
    Progress GetProgress(uint32_t id) const;
    void UpdateComponents();
    /// The view as it is becomes the one in which the current measurement is shown from now on.
    void SetViewSnapshot();

public slots:
    /// The tooth or measurement of the field becomes the current one.
    void MeasurementFocusInSlot(Kiru::Components::MeasurementEdit* pEdit, bool bHistory = true);
    /// The current one, or takes that back. An undo step.
    void AcceptBracket();
    /// All that are placed, as one undo step.
    void AcceptAllBrackets();

signals:
    /// After the user has clicked a field.
    void FieldChosen();

private:
    void AddEdit(uint32_t id, const QString& name, const QPoint& place);
    void AddCaption(const QString& text, const QRect& place, Qt::Alignment alignment);
    void AddTeeth();
    void AddArchMeasurements();
    void AddContourControls();
    void AddAcceptingControls();
    void PointsToMoveChanged(int nPoints);
    bool IsMarking() const { return nMode_ <= WidthsAndPoints; }
    bool HasWidths() const { return nMode_ == Widths || nMode_ == WidthsAndPoints; }
    uint32_t GetCurrentId(const Geometry::Geometry& document) const;
    /// What a field tells when the mouse rests on it.
    QString GetHint(uint32_t id) const;
    Progress FindProgress(const Geometry::Geometry& document, uint32_t id) const;
    void ChooseField(MeasurementEdit* pEdit);
    void ToggleMissing(MeasurementEdit* pEdit);

    int nMode_;
    QWidget* pChart_;
    /// Says which point comes next.
    QLabel* pPrompt_;
    /// Null but for the contours.
    QSpinBox* pPointsToMove_ = nullptr;
    /// Null but for accepting.
    QPushButton* pAccept_ = nullptr;
    std::map<uint32_t, MeasurementEdit*> edits_;
};

} // namespace Kiru::Components

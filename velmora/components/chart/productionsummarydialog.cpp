/*
 * Colours two small fields per tooth, one for the anatomical points and one for the width, and
 * asks the user to go on or go back. The constructor does all the work once: it collects the
 * doubts, then walks the teeth, drawing each and gathering lines of text. Those lines go into a
 * label under the chart, for which the dialog grows. Marks changed later do not show.
 */
#include "velmora/components/chart/productionsummarydialog.h"

#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/measurements/casemeasurements.h"
#include "velmora/components/chart/doubttexts.h"
#include "velmora/components/chart/measurementsdiagram.h"
#include "velmora/components/chart/toothchart.h"

#include <QKeyEvent>
#include <QLabel>
#include <QLineEdit>
#include <QPushButton>

namespace Kiru::Components
{

namespace
{

// Doubt outranks completeness: a doubtful field is orange whether or not its points are all there.
void ShowStatus(QLineEdit* pField, bool bComplete, bool bDoubtful)
{
    pField->setStyleSheet(QString("background:none;background-color: rgb(%1);border-width: 1px;"
                                  "border-color: rgb(0, 0, 0);background-image: none;")
                              .arg(bDoubtful   ? "240, 140, 0"
                                   : bComplete ? "0, 192, 0"
                                               : "192, 0, 0"));
}

/// Its tooth would stay in the gum.
bool IsBegun(Geometry::Geometry& document, uint32_t nTooth)
{
    const Measurements::Measurement* pWidth = document.GetMeasurements().GetToothMeasurement(nTooth);
    const Brackets::ToothBracket* pBracket = document.GetBrackets().GetToothBracket(nTooth);
    // Without a width point the tooth is not begun, even if its bracket has reference points. With
    // one, it stays begun until the width is complete and a bracket with reference points exists.
    return !pWidth->AreNoPointsSet() &&
           !(pWidth->AreAllPointsSet() && pBracket && pBracket->HasReferencePoints());
}

} // namespace

ProductionSummaryDialog::ProductionSummaryDialog(QWidget* pParent, Geometry::Geometry& document)
    : QDialog(pParent)
{
    setWindowTitle(tr("Measurements"));
    setFixedSize(360, 360);
    // It breaks its lines where the room between the teeth ends, in every language and font.
    const QString message = tr("Please check if all measurements\n              are correct");
    auto* pMessage = new QLabel(message.simplified(), this);
    pMessage->setAlignment(Qt::AlignCenter);
    pMessage->setWordWrap(true);
    pMessage->setGeometry(68, 125, 224, 70);

    const auto addButton = [this](const QString& text, int x, const QString& hint,
                                  void (QDialog::*answer)()) {
        auto* pButton = new QPushButton(text, this);
        pButton->setGeometry(x, 200, 112, 30);
        pButton->setToolTip(hint);
        connect(pButton, &QPushButton::clicked, this, answer);
    };
    addButton(tr("Yes - go next"), 180, tr("Go on with the teeth as they are marked"), &QDialog::accept);
    addButton(tr("No - fix"), 68, tr("Back to the marking of the teeth"), &QDialog::reject);
    const std::vector<Measurements::MarkDoubt> doubts = document.GetMeasurements().FindMarkDoubts();
    QStringList lines, begun;
    for (uint32_t nTooth = 0; nTooth < Measurements::ToothCount; ++nTooth) {
        if (!document.GetMeasurements().HasJawOf(nTooth))
            continue;
        const QStringList against = GetDoubtTexts(doubts, nTooth);
        AddTooth(document, nTooth, !against.isEmpty());
        if (!against.isEmpty())
            lines << MeasurementsDiagram::SayOf(nTooth, against.join("; "));
        if (IsBegun(document, nTooth))
            begun << GetToothNumber(nTooth);
    }
    // These ids have no field in the chart, so their doubts show only as text.
    for (uint32_t id = Measurements::FirstArchWidthId; id < Measurements::FirstContactId; ++id) {
        if (const QStringList against = GetDoubtTexts(doubts, id); !against.isEmpty())
            lines << MeasurementsDiagram::SayOf(id, against.join("; "));
    }
    if (!begun.isEmpty())
        lines << tr("Not all points of these teeth are marked: %1.").arg(begun.join(", "));
    if (lines.isEmpty())
        return;
    // Below the chart. The user has the last word: some teeth are like that.
    auto* pDoubts = new QLabel(lines.join('\n'), this);
    pDoubts->setObjectName("doubts");
    pDoubts->setWordWrap(true);
    pDoubts->setFixedWidth(width() - 40);
    // height() is still 360 here, which puts the label right under the chart, so the dialog must
    // not grow before this. A label 48 high then gives 360 + 48 + 20 = 428.
    pDoubts->move(20, height());
    pDoubts->adjustSize();
    setFixedHeight(height() + pDoubts->height() + 20);
}

void ProductionSummaryDialog::AddTooth(Geometry::Geometry& document, uint32_t nTooth, bool bDoubtful)
{
    // From the central incisor of each quadrant.
    constexpr QPoint Walk[] = {{0, 0},    {40, 10},  {60, 30},   {80, 50},
                               {100, 70}, {120, 90}, {120, 110}, {120, 130}};
    const bool bLeft = 8 <= nTooth && nTooth < 24;
    const bool bUpper = nTooth < 16;
    // The quadrants mirror one walk. Tooth 9 is upper left and takes {40, 10}, so x = 220 and y =
    // 30; tooth 25 is lower right with the same step, so x = 100 and y = 310.
    const QPoint way = Walk[nTooth % 8];
    const int x = bLeft ? 180 + way.x() : 140 - way.x();
    const int y = bUpper ? 20 + way.y() : 320 - way.y();
    const QString number = GetToothNumber(nTooth);
    const auto addField = [&](const QString& name, int nOffset, const QString& hint) {
        auto* pField = new QLineEdit(this);
        pField->setObjectName(name + number);
        pField->setReadOnly(true);
        pField->setFocusPolicy(Qt::NoFocus);
        pField->setGeometry(x + nOffset, y, 20, 20);
        pField->setToolTip(hint.arg(number));
        return pField;
    };

    // The points field lies towards the midline, the width field outside it. Without a bracket the
    // points field gets no status colour.
    QLineEdit* pPoints = addField("bracket", bLeft ? 0 : 15, tr("Anatomical points of tooth %1"));
    if (const Brackets::ToothBracket* pBracket = document.GetBrackets().GetToothBracket(nTooth))
        ShowStatus(pPoints, pBracket->HasReferencePoints(), bDoubtful);
    ShowStatus(addField("measurement", bLeft ? 15 : 0, tr("Width of tooth %1")),
               document.GetMeasurements().GetToothMeasurement(nTooth)->AreAllPointsSet(), bDoubtful);

    auto* pNumber = new QLabel(number, this);
    pNumber->setObjectName("chartCaption");
    pNumber->setAlignment(Qt::AlignCenter);
    // The number stands outside the pair of fields, which is 35 wide. At a front tooth it shifts
    // to clear the neighbour: for index 0 it spans y 15 to 30, where the fields of index 1 begin.
    pNumber->setGeometry(x + (bLeft ? 35 : -15), y + (nTooth % 8 > 0 ? 2 : bUpper ? -5 : 10), 15, 15);
}

// Other keys are not passed on to QDialog, so Escape does not close the dialog. While it is
// visible, close() ends in reject().
void ProductionSummaryDialog::keyPressEvent(QKeyEvent* pEvent)
{
    if (pEvent->key() == Qt::Key_QuoteLeft)
        close();
}

} // namespace Kiru::Components

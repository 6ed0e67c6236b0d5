/*
 * Shows the planned steps of both jaws in two tables and turns the gestures made there into edits
 * of the case. Data runs from the case through UpdateTables and Fill into the cells, and comes
 * back through the signals of the tables. After an edit the tables are filled again from the case,
 * so what a gesture left in the cells is provisional. The flag bStagesChanged of the case decides
 * whether a refill is due, and a hidden widget leaves it set.
 */
#include "kiru/components/aligners/alignerwidget.h"

#include "kiru/aligners/casealigners.h"
#include "kiru/aligners/toothway.h"
#include "kiru/components/aligners/mytablewidget.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/applicationhooks.h"

#include <QBoxLayout>
#include <QGroupBox>

#include <algorithm>
#include <cfloat>
#include <utility>

namespace Kiru::Components
{

using Geometry::GeometryObject;

namespace
{

// Adds a tooltip line for each reduction this tooth shares with another at the stage, then marks
// the cell by the largest of them. Without one the cell keeps its look.
void MarkStripping(QTableWidgetItem& item, const GeometryObject& tooth, int nStage)
{
    const Geometry::GeometryParameters& parameters = tooth.owner->parameters;
    if (nStage >= std::ssize(parameters.stripping.vStageDistances))
        return;
    const auto code = static_cast<uint32_t>(tooth.typeCode);
    double fLargest = 0;
    for (const auto& [teeth, fDepth] : parameters.stripping.vStageDistances[nStage].mapDistances) {
        const double fReduction = Aligners::GetReduction(fDepth);
        // The pair has to hold this tooth exactly once: the two comparisons are equal when neither
        // code or both of them match.
        if ((teeth.first == code) == (teeth.second == code) || fReduction <= FLT_EPSILON)
            continue;
        const uint32_t other = teeth.first == code ? teeth.second : teeth.first;
        // The number shown is bits 8 to 15 of the code, so 0x1500 gives 21.
        item.setToolTip(item.toolTip() + QString("\nIPR %1: %L2 mm").arg(other >> 8 & 0xFF).arg(fReduction));
        fLargest = std::max(fLargest, fReduction);
    }
    if (fLargest == 0)
        return;
    item.setText(QChar(0x2B24));
    // Yellow up to fMaxStripping, equality included, and orange above it.
    item.setForeground(parameters.fMaxStripping >= static_cast<float>(fLargest) ? QColor(255, 255, 0)
                                                                                : QColor(240, 94, 0));
}

} // namespace

AlignerWidget::AlignerWidget(std::function<Geometry::Geometry*()> getDocument, QWidget* pParent)
    : QWidget(pParent), getDocument_(std::move(getDocument)), pUpper_(new MyTableWidget(true, this)),
      pLower_(new MyTableWidget(false, this))
{
    auto* pGroup = new QGroupBox(tr("Treatment progress"), this);
    auto* pRow = new QHBoxLayout(pGroup);
    pRow->setContentsMargins(2, 6, 2, 2);
    for (MyTableWidget* pTable : {pUpper_, pLower_}) {
        pRow->addWidget(pTable);
        connect(pTable, &MyTableWidget::tableWidgetClicked, this, &AlignerWidget::tableWidgetClicked);
        connect(pTable, &MyTableWidget::SpreadWanted, this, [this](int nNumber) {
            Reposition(nNumber, &Aligners::CaseAligners::StoreToothStagePosition);
        });
        connect(pTable, &MyTableWidget::RestoreWanted, this,
                [this](int nNumber) { Reposition(nNumber, &Aligners::CaseAligners::RepositionTooth); });
        connect(pTable, &MyTableWidget::ColumnMoved, this, &AlignerWidget::CommitMovedColumn);
        connect(pTable, &MyTableWidget::ColumnStretched, this, &AlignerWidget::CommitStretchedColumn);
        connect(pTable, &MyTableWidget::GestureDropped, this, &AlignerWidget::RebuildTables);
        // The cast holds because the constructor of MyTableWidget installs a MyHeaderView.
        connect(static_cast<MyHeaderView*>(pTable->verticalHeader()), &MyHeaderView::rowClicked, this,
                [this, pTable](int nRow) { ShowStage(pTable == pUpper_, nRow); });
    }
    auto* pLayout = new QVBoxLayout(this);
    pLayout->setContentsMargins(0, 0, 0, 0);
    pLayout->addWidget(pGroup);
}

void AlignerWidget::showEvent(QShowEvent*)
{
    RebuildTables();
}

// Setting the flag first forces a refill. If the widget is hidden, UpdateTables returns early and
// the flag stays set.
void AlignerWidget::RebuildTables()
{
    if (Geometry::Geometry* pDocument = getDocument_())
        pDocument->GetAligners().bStagesChanged = true;
    UpdateTables();
}

void AlignerWidget::UpdateTables()
{
    Geometry::Geometry* pDocument = isVisible() ? getDocument_() : nullptr;
    if (!pDocument)
        return;
    Aligners::CaseAligners& aligners = pDocument->GetAligners();
    // Cleared after the early return, so a change isn't lost while nothing is shown. It is read
    // once, as both tables need the same answer.
    const bool bChanged = std::exchange(aligners.bStagesChanged, false);
    for (MyTableWidget* pTable : {pUpper_, pLower_}) {
        if (bChanged)
            Fill(*pTable, *pDocument);
        // Asks for scrolling when the marked row has changed, not after each refill.
        if (pTable->SetCurrentStage(aligners.GetShownStage(pTable == pUpper_)))
            pTable->ScrollToCurrentStage();
    }
}

void AlignerWidget::Fill(MyTableWidget& table, const Geometry::Geometry& document)
{
    const Aligners::CaseAligners& aligners = document.GetAligners();
    table.Reset(aligners.CountStages(&table == pUpper_), aligners.GetLimits());
    for (int nColumn = 0; nColumn < table.columnCount(); ++nColumn) {
        const GeometryObject* pTooth = document.GetToothObjectByNumber(table.GetToothNumber(nColumn));
        if (!Aligners::IsPlannedTooth(pTooth))
            continue;
        // Row 0 is the start and has no step. A stage without a step still gets an empty cell,
        // while rows past the last matrix get no item: GetColumn takes the last item for the end
        // of the tooth's way.
        for (int nStage = 1; nStage < std::ssize(pTooth->parameters.stageMatrices); ++nStage) {
            if (const auto step = aligners.GetShownStep(*pTooth, nStage))
                MarkStripping(table.SetCell(nStage, nColumn, {*step, aligners.GetLimits()}), *pTooth, nStage);
            else
                table.SetCell(nStage, nColumn, {});
        }
    }
}

// A press below the last row arrives as -1 and is ignored. The stage of the other jaw is read
// before the fields are written, so that it can be kept. As the row is marked here, a later
// UpdateTables with the same stage finds it unchanged and doesn't scroll.
void AlignerWidget::ShowStage(bool bUpper, int nStage)
{
    Geometry::Geometry* pDocument = getDocument_();
    if (!pDocument || nStage < 0)
        return;
    Aligners::CaseAligners& aligners = pDocument->GetAligners();
    const int nOther = aligners.GetShownStage(!bUpper);
    pDocument->nCurrentStage = -1;
    pDocument->nUpperStage = bUpper ? nStage : nOther;
    pDocument->nLowerStage = bUpper ? nOther : nStage;
    // The row stays under the mouse.
    (bUpper ? pUpper_ : pLower_)->SetCurrentStage(nStage);
    aligners.CalculateTeethPlacement(bUpper, !bUpper, nullptr, false);
    if (GeometryObject* pSelected = pDocument->GetSelectedObject())
        pSelected->CalculateAxes();
    ApplicationHooks::Get()->UpdateCurrentTab();
    ApplicationHooks::Get()->UpdateViews();
}

// The signal chooses which member of CaseAligners plans the tooth. The tables are rebuilt even
// when the tooth isn't found or the plan returns false.
void AlignerWidget::Reposition(int nNumber, bool (Aligners::CaseAligners::*plan)(Geometry::GeometryObject*))
{
    Geometry::Geometry* pDocument = getDocument_();
    GeometryObject* pTooth = pDocument ? pDocument->GetToothObjectByNumber(nNumber) : nullptr;
    if (pTooth)
        (pDocument->GetAligners().*plan)(pTooth);
    RebuildTables();
}

// Reads the loads that a gesture left in the cells. The index of a load is its stage, with entry 0
// for the start. The number must be one that the table has, since the search has no other end: 11
// to 28 are in the upper table, 31 to 48 in the lower.
std::vector<float> AlignerWidget::GetLoads(int nNumber) const
{
    const MyTableWidget& table = nNumber < 30 ? *pUpper_ : *pLower_;
    int nColumn = 0;
    while (table.GetToothNumber(nColumn) != nNumber)
        ++nColumn;
    std::vector<float> loads;
    for (const StageCell& cell : table.GetColumn(nColumn))
        loads.push_back(cell.fLoad);
    return loads;
}

// The moved column exists in the cells alone, so its loads are read before RebuildTables
// overwrites them.
void AlignerWidget::CommitMovedColumn(int nNumber)
{
    if (Geometry::Geometry* pDocument = getDocument_())
        pDocument->GetAligners().MoveToothSteps(pDocument->GetToothObjectByNumber(nNumber),
                                                GetLoads(nNumber));
    RebuildTables();
}

// As for a moved column, but the case is also told the topmost row that the stretch touched.
void AlignerWidget::CommitStretchedColumn(int nNumber, int nFirstRow)
{
    if (Geometry::Geometry* pDocument = getDocument_())
        pDocument->GetAligners().StretchToothSteps(pDocument->GetToothObjectByNumber(nNumber), nFirstRow,
                                                   GetLoads(nNumber));
    RebuildTables();
}

} // namespace Kiru::Components

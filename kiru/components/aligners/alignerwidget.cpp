#include "kiru/components/aligners/alignerwidget.h"

#include "kiru/aligners/casealigners.h"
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

/// Empty for a stage in which the tooth hardly moves.
StageCell GetCell(const GeometryObject& tooth, int nStage)
{
    const auto get = [nStage](const std::map<int, float>& steps) {
        const auto found = steps.find(nStage);
        return found == steps.end() ? 0.0f : found->second;
    };
    const Aligners::CaseAligners& aligners = tooth.owner->GetAligners();
    const Geometry::GeometryParameters& limits = tooth.owner->parameters;
    const float fMovement = get(tooth.parameters.stageTranslations);
    const float fRotation = get(tooth.parameters.stageRotations);
    if (std::max(fMovement, fRotation) <= 0.05 ||
        aligners.GetStageMatrix(tooth, nStage) == aligners.GetStageMatrix(tooth, nStage - 1))
        return {};
    return {std::max(fMovement / limits.fMaxMovePerStep, fRotation / limits.fMaxRotationPerStep), fMovement,
            fRotation};
}

void MarkStripping(QTableWidgetItem& item, const GeometryObject& tooth, int nStage)
{
    const Geometry::GeometryParameters& parameters = tooth.owner->parameters;
    if (nStage >= std::ssize(parameters.stripping.vStageDistances))
        return;
    const auto code = static_cast<uint32_t>(tooth.typeCode);
    double fLargest = 0;
    for (const auto& [teeth, fDepth] : parameters.stripping.vStageDistances[nStage].mapDistances) {
        const double fReduction = Aligners::GetReduction(fDepth);
        if ((teeth.first == code) == (teeth.second == code) || fReduction <= FLT_EPSILON)
            continue;
        const uint32_t other = teeth.first == code ? teeth.second : teeth.first;
        item.setToolTip(item.toolTip() + QString("\nIPR %1: %2 mm").arg(other >> 8 & 0xFF).arg(fReduction));
        fLargest = std::max(fLargest, fReduction);
    }
    if (fLargest == 0)
        return;
    item.setText(QChar(0x2B24));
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
        connect(pTable, &MyTableWidget::AltClicked, this, &AlignerWidget::Reposition);
        connect(pTable, &MyTableWidget::ColumnMoved, this, &AlignerWidget::CommitMovedColumn);
        connect(pTable, &MyTableWidget::ColumnStretched, this, &AlignerWidget::CommitStretchedColumn);
        connect(pTable, &MyTableWidget::GestureDropped, this, &AlignerWidget::RebuildTables);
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
    const bool bChanged = std::exchange(aligners.bStagesChanged, false);
    for (MyTableWidget* pTable : {pUpper_, pLower_}) {
        if (bChanged)
            Fill(*pTable, *pDocument);
        pTable->SetCurrentStage(aligners.GetShownStage(pTable == pUpper_));
    }
}

void AlignerWidget::Fill(MyTableWidget& table, const Geometry::Geometry& document)
{
    table.Reset(document.GetAligners().CountStages(&table == pUpper_));
    for (int nColumn = 0; nColumn < table.columnCount(); ++nColumn) {
        const GeometryObject* pTooth = document.GetToothObjectByNumber(table.GetToothNumber(nColumn));
        for (int nStage = 1; pTooth && nStage < table.rowCount(); ++nStage) {
            if (const StageCell cell = GetCell(*pTooth, nStage); cell.fLoad > 0)
                MarkStripping(table.SetCell(nStage, nColumn, cell), *pTooth, nStage);
        }
    }
}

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
    aligners.CalculateTeethPlacement(bUpper, !bUpper, nullptr, false);
    if (GeometryObject* pSelected = pDocument->GetSelectedObject())
        pSelected->CalculateAxes();
    ApplicationHooks::Get()->UpdateCurrentTab();
    ApplicationHooks::Get()->UpdateViews();
}

void AlignerWidget::Reposition(int nNumber, Qt::MouseButton button)
{
    Geometry::Geometry* pDocument = getDocument_();
    GeometryObject* pTooth = pDocument ? pDocument->GetToothObjectByNumber(nNumber) : nullptr;
    if (pTooth && button == Qt::LeftButton)
        pDocument->GetAligners().RepositionTooth(pTooth);
    if (pTooth && button == Qt::RightButton)
        pDocument->GetAligners().StoreToothStagePosition(pTooth);
    RebuildTables();
}

std::vector<float> AlignerWidget::GetLoads(int nNumber) const
{
    const MyTableWidget& table = nNumber < 30 ? *pUpper_ : *pLower_;
    int nColumn = 0;
    while (table.GetToothNumber(nColumn) != nNumber)
        ++nColumn;
    // The load of an even share is that of its own movement and turn, not the mean of the old loads.
    const Geometry::GeometryParameters& limits = getDocument_()->parameters;
    std::vector<float> loads;
    for (const StageCell& cell : table.GetColumn(nColumn))
        loads.push_back(
            std::max(cell.fMovement / limits.fMaxMovePerStep, cell.fRotation / limits.fMaxRotationPerStep));
    while (!loads.empty() && loads.back() == 0)
        loads.pop_back();
    return loads;
}

void AlignerWidget::CommitMovedColumn(int nNumber)
{
    if (Geometry::Geometry* pDocument = getDocument_())
        pDocument->GetAligners().MoveToothSteps(pDocument->GetToothObjectByNumber(nNumber),
                                                GetLoads(nNumber));
    RebuildTables();
}

void AlignerWidget::CommitStretchedColumn(int nNumber, int nFirstRow)
{
    if (Geometry::Geometry* pDocument = getDocument_())
        pDocument->GetAligners().StretchToothSteps(pDocument->GetToothObjectByNumber(nNumber), nFirstRow,
                                                   GetLoads(nNumber));
    RebuildTables();
}

} // namespace Kiru::Components

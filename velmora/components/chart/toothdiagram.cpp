/*
 * Lays out one push button per tooth in a grid shaped like the two arches and turns a click into
 * the current bracket. The button group carries the tooth index as its id from the constructor to
 * ToothClicked, which sets the bracket in the open document and then refreshes the views.
 */
#include "velmora/components/chart/toothdiagram.h"

#include "kiru/brackets/casebrackets.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/utils/trace.h"
#include "velmora/components/chart/toothchart.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/controller/hintscontroller.h"
#include "velmora/controller/viewscontroller.h"

#include <QButtonGroup>
#include <QGridLayout>
#include <QPushButton>

namespace Kiru::Components
{

ToothDiagram::ToothDiagram(QWidget* pParent) : QWidget(pParent)
{
    auto* pButtons = new QButtonGroup(this);
    auto* pHolder = new QWidget(this);
    // Left and right are the patient's, in each language.
    pHolder->setLayoutDirection(Qt::LeftToRight);
    auto* pGrid = new QGridLayout(pHolder);
    pGrid->setContentsMargins(0, 0, 0, 0);
    pGrid->setHorizontalSpacing(0);
    pGrid->setVerticalSpacing(1);
    for (uint32_t nTooth = 0; nTooth < 32; ++nTooth) {
        auto* pButton = new QPushButton(GetToothNumber(nTooth), pHolder);
        pButton->setFixedSize(35, 20);
        Controller::HintsController::GetInstance()->AddHint(pButton,
                                                            tr("Bracket of tooth %1").arg(pButton->text()));
        pButtons->addButton(pButton, static_cast<int>(nTooth));
        const QPoint cell = GetChartCell(nTooth);
        // A button covers two by two cells, so neighbours can step by a single row. The upper arch
        // takes rows 0 to 13 and the lower one 15 to 28, which leaves row 14 empty.
        pGrid->addWidget(pButton, cell.y(), cell.x(), 2, 2);
    }
    // The row between the arches, which no button holds open.
    pGrid->setRowMinimumHeight(ChartRows / 2, 10);
    auto* pLayout = new QVBoxLayout(this);
    pLayout->addWidget(pHolder);
    pLayout->addStretch();
    connect(pButtons, &QButtonGroup::idClicked, this, &ToothDiagram::ToothClicked);
}

void ToothDiagram::ToothClicked(int nTooth)
{
    qCDebug(Utils::Trace) << "Aktywny : " << nTooth;
    // Without a document no bracket is set, but the views are still updated.
    if (Geometry::Geometry* pDocument = Controller::FileControler::GetInstance()->GetGeometry())
        pDocument->GetBrackets().SetCurrentBracket(static_cast<uint32_t>(nTooth));
    Controller::ViewsController::GetInstance()->UpdateViews();
}

} // namespace Kiru::Components

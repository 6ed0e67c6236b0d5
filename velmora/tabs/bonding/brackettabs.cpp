/*
 * Fills two steps for brackets: one puts a whole library on the teeth, the other gives the
 * brackets their places. The first collects the named libraries when it is built, applies the one
 * of the chosen row to all brackets and moves the workflow on. The second offers a tooth diagram
 * and, when shown, makes each of the 32 slots current in turn.
 */
#include "velmora/tabs/bonding/brackettabs.h"

#include "kiru/brackets/casebrackets.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/historystack.h"
#include "kiru/utils/trace.h"
#include "platform/sorvel/sorvel.h"
#include "velmora/components/chart/toothdiagram.h"
#include "velmora/controller/workflow.h"

#include <QListWidget>
#include <QPushButton>
#include <QVBoxLayout>

namespace Kiru::Tabs
{

LoadBracketIpaTab::LoadBracketIpaTab(QStackedWidget*, std::wstring title, int tabId)
    : ToolTab(std::move(title), tabId), pList_(new QListWidget(this))
{
    // Libraries without a name are left out of both the list and libraries_, so a row is also the
    // index in the vector. If the second of three has no name, row 1 is the third library.
    for (int i = 0; i < Sorvel::GetNumberOfLibrary(); ++i) {
        const uint32_t nLibrary = Sorvel::GetLibraryID(i);
        if (const char* name = Sorvel::GetLibraryName(nLibrary)) {
            libraries_.push_back(nLibrary);
            pList_->addItem(QString::fromUtf8(name));
        }
    }
    AddHint(pList_, tr("The libraries of the bracket catalogue"));
    QPushButton* pButton =
        CreateButton(tr("Put on selected set"), tr("Put the brackets of the selected library on all teeth"));
    connect(pButton, &QPushButton::clicked, this, &LoadBracketIpaTab::PutOnSelectedBracketes);
    GetColumn()->addWidget(pList_);
    GetColumn()->addWidget(pButton);
}

void LoadBracketIpaTab::PutOnSelectedBracketes()
{
    const int nRow = pList_->currentRow();
    qCDebug(Utils::Trace) << "Wybrana biblioteka: " << nRow;
    // The test for a selected row also keeps a current row of -1 from being used as an index.
    if (Geometry::Geometry* pDocument = GetDocument(); pDocument && !pList_->selectedItems().isEmpty()) {
        pDocument->GetBrackets().ApplySelectedLibraryToAllBrackets(libraries_[static_cast<size_t>(nRow)],
                                                                   true, true, true, nullptr);
    }
    Controller::Workflow::GetInstance()->Next();
}

BracketPositioningIpaTab::BracketPositioningIpaTab(QStackedWidget*, std::wstring title, int tabId)
    : ToolTab(std::move(title), tabId)
{
    GetColumn()->addWidget(new Components::ToothDiagram(this));
}

void BracketPositioningIpaTab::RunAfterShow()
{
    ToolTab::RunAfterShow();
    Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument)
        return;
    // Each gets its place when it becomes current.
    auto pSet = std::make_unique<History::HistorySet>();
    for (uint32_t nSlot = 0; nSlot < 32; ++nSlot)
        pDocument->GetBrackets().SetCurrentBracket(nSlot, pSet.get());
    // The set is only lent to each call and handed over after the loop, so the placing of all 32
    // slots is one entry in the history.
    History::HistoryStack::Instance()->AddSet(std::move(pSet));
}

} // namespace Kiru::Tabs

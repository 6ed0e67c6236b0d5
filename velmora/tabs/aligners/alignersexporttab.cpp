/*
 * Lists the stage models of both jaws, previews the chosen pair and writes all models into one zip
 * archive for upload. Each row holds a model's type code, and the codes of the current rows become
 * the document's preview list. A click or an arrow leads to ShowChosenModels, while bChangingRows_
 * silences rows that the code sets itself. The lists have to be filled before the preview is
 * shown, and the preview is emptied when the tab is left.
 */
#include "velmora/tabs/aligners/alignersexporttab.h"

#include "kiru/aligners/casealigners.h"
#include "kiru/aligners/models/stagearchive.h"
#include "kiru/aligners/models/stagemodels.h"
#include "kiru/components/controls/listwidget.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/progressfactory/progressfactory.h"
#include "kiru/utils/paths.h"
#include "velmora/controller/filecontroler.h"
#include "velmora/tabs/aligners/alignerssigntab.h"
#include "velmora/tabs/aligners/alignerstabwidget.h"
#include "velmora/tabs/export/uploadfolder.h"
#include "velmora/tabs/export/writtenfiles.h"

#include <QBoxLayout>
#include <QDir>
#include <QPushButton>
#include <QScopedValueRollback>

#include <algorithm>

namespace Kiru::Tabs
{

namespace
{

// Rows keep the type code instead of a pointer, so a row never holds on to a model that the
// document has replaced.
constexpr int CodeRole = Qt::UserRole + 1;

} // namespace

AlignersExportTab::AlignersExportTab(QStackedWidget*, std::wstring title, int tabId)
    : ToolTab(std::move(title), tabId), lists_{new Components::ListWidget(this),
                                               new Components::ListWidget(this)}
{
    AddHint(lists_[0], tr("Models of the upper jaw"));
    AddHint(lists_[1], tr("Models of the lower jaw"));
    for (QListWidget* pList : lists_) {
        pList->setMinimumHeight(90);
        GetColumn()->addWidget(pList);
        // Both lists share one slot. It ignores its arguments and reads the current row of each
        // list.
        connect(pList, &QListWidget::currentItemChanged, this, &AlignersExportTab::CurrentItemChanged);
    }
    auto* pArrows = new QHBoxLayout;
    for (const int nDirection : {-1, 1}) {
        QPushButton* pArrow =
            nDirection < 0 ? CreateButton("<", tr("Previous model")) : CreateButton(">", tr("Next model"));
        pArrow->setFixedHeight(50);
        pArrows->addWidget(pArrow);
        connect(pArrow, &QPushButton::clicked, this,
                [this, nDirection] { previewButtonsClicked(nDirection); });
    }
    GetColumn()->addLayout(pArrows);
    pNotice_ = AddNotice();
    QPushButton* pUpload =
        CreateMainButton(tr("Upload models"), tr("Upload the models of all steps"), "upload", 100);
    GetColumn()->addWidget(pUpload);
    GetColumn()->addWidget(pWritten_ = new WrittenFiles(this));
    connect(pUpload, &QPushButton::clicked, this, &AlignersExportTab::ExportAligners);
}

void AlignersExportTab::RunAfterShow()
{
    BeginStep();
    FillLists();
    ShowChosenModels();
    if (const Geometry::Geometry* pDocument = GetDocument())
        ShowNotices(pNotice_, AlignersTabWidget::DescribePlan(pDocument->GetAligners()));
}

void AlignersExportTab::RunBeforeHide()
{
    // An empty list ends the preview before the base class leaves the step, so the chosen pair
    // isn't carried into the next one.
    if (Geometry::Geometry* pDocument = GetDocument())
        Aligners::SetPreviewList(*pDocument, {});
    ToolTab::RunBeforeHide();
}

Geometry::StepLook AlignersExportTab::GetLook() const
{
    Geometry::StepLook look = ToolTab::GetLook();
    look.bStageLock = true;
    return look;
}

void AlignersExportTab::FillLists()
{
    // Clearing a list and choosing its first row both emit currentItemChanged. The flag holds
    // these back until both lists are filled, and the caller then shows the models once. Without a
    // document the lists are still cleared, so no rows of an earlier case remain.
    const QScopedValueRollback changing(bChangingRows_, true);
    nPreview_ = 0;
    for (QListWidget* pList : lists_) {
        pList->clear();
        if (!GetDocument())
            continue;
        for (const Geometry::GeometryObject* pModel :
             Aligners::GetStageModels(*GetDocument(), pList == lists_[0]))
            (new QListWidgetItem(QString::fromStdWString(pModel->parameters.name), pList))
                ->setData(CodeRole, pModel->typeCode);
        // In an empty list this selects nothing; ShowChosenModels then finds no current item and
        // skips that jaw.
        pList->setCurrentRow(0);
    }
}

void AlignersExportTab::ShowChosenModels()
{
    Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument)
        return;
    std::vector<uint32_t> codes;
    for (const QListWidget* pList : lists_) {
        if (const QListWidgetItem* pItem = pList->currentItem())
            codes.push_back(pItem->data(CodeRole).toUInt());
    }
    Aligners::SetPreviewList(*pDocument, std::move(codes));
    UpdateViews();
    pDocument->ObjectTransformChanged();
}

void AlignersExportTab::CurrentItemChanged(QListWidgetItem*, QListWidgetItem*)
{
    if (bChangingRows_)
        return;
    // The further row counts, because the shorter list stays at its end: with the upper list at
    // row 7 and the lower one at its last row 4, the next arrow leads to 8.
    nPreview_ = std::max(lists_[0]->currentRow(), lists_[1]->currentRow());
    ShowChosenModels();
}

void AlignersExportTab::previewButtonsClicked(int nDirection)
{
    // The 1 keeps nLast at 0 when both lists are empty, as std::clamp needs an upper bound that
    // isn't below the lower one.
    const int nLast = std::max({lists_[0]->count(), lists_[1]->count(), 1}) - 1;
    nPreview_ = std::clamp(nPreview_ + nDirection, 0, nLast);
    const QScopedValueRollback changing(bChangingRows_, true);
    // With 12 upper and 8 lower models and nPreview_ at 10, the rows become 10 and 7. An empty
    // list gets -1, which means no selection.
    for (QListWidget* pList : lists_)
        pList->setCurrentRow(std::min(nPreview_, pList->count() - 1));
    ShowChosenModels();
}

void AlignersExportTab::ExportAligners()
{
    const Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument)
        return;
    // Checked before the question, so nobody confirms an upload for which there are no current
    // models.
    if (!pDocument->GetAligners().bModelsBuilt) {
        ReportFailure(tr("There are no models of the plan as it is now. Go back one step and build them."));
        return;
    }
    QStringList question{AlignersSignTab::DescribeGuessedNumber(*pDocument)};
    question << AlignersTabWidget::DescribePlan(pDocument->GetAligners()) << ListUnused()
             << tr("Please confirm that you would like to upload work");
    // The descriptions may be empty. Removing them keeps blank paragraphs out of the question.
    question.removeAll({});
    if (!ConfirmUpload(this, question.join("\n\n")))
        return;
    // The question has named a guessed number by now, so going on counts as agreeing to it, just
    // like Enter in the sign tab.
    pDocument->GetAligners().agreedNumber = pDocument->GetAligners().sPatientNumber;
    std::wstring path;
    const std::wstring name = Utils::MakeFileName(
        Controller::FileControler::GetInstance()->GetCase().GetProposedName().toStdWString());
    MakeUploadFilePath(path, name, L".zip");
    const bool bWritten =
        Aligners::WriteStageArchive(*pDocument, path, name + L"_", ProgressFactory::GetModalProgress());
    // After a failed write the list is empty, so no path is offered for an archive that wasn't
    // completed.
    pWritten_->ShowFiles(bWritten ? std::vector{path} : std::vector<std::wstring>());
    // The case isn't done with: the models are sent, and the plan that they come from is only here.
    if (!bWritten)
        return ReportFailure(tr("Error during file export") + "\n" +
                             QDir::toNativeSeparators(QString::fromStdWString(path)));
    Controller::FileControler::GetInstance()->GetCase().SetSentFiles("aligners", {path});
    ReleaseKeyboard();
    DeleteOutdatedFiles(window());
}

} // namespace Kiru::Tabs

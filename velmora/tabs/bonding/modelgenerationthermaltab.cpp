/*
 * Unites the jaws with their brackets into a thermal model and lets the user go on only once the
 * document has one. The button leads to CreateThermalModel, which settles what to do with
 * unaccepted brackets, runs the job under a modal progress and then refreshes the step and the
 * views. Both the notices and the way on depend on HasThermalModel, so they change together after
 * the job.
 */
#include "velmora/tabs/bonding/modelgenerationthermaltab.h"

#include "kiru/brackets/jobs/geometryjobthermalbrackets.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/progressfactory/progressfactory.h"

#include <QMessageBox>
#include <QPushButton>
#include <QVBoxLayout>

namespace Kiru::Tabs
{

ModelGenerationThermalTab::ModelGenerationThermalTab(QStackedWidget*, std::wstring title, int tabId)
    : BondingTab(std::move(title), tabId)
{
    QPushButton* pCreate =
        CreateMainButton(tr("Create thermal model"), tr("Unite each jaw with its brackets"), "form");
    connect(pCreate, &QPushButton::clicked, this, &ModelGenerationThermalTab::CreateThermalModel);
    GetColumn()->addWidget(pCreate);
}

void ModelGenerationThermalTab::RunAfterShow()
{
    BondingTab::RunAfterShow();
    SelectAllJaws();
}

void ModelGenerationThermalTab::UpdateGUI()
{
    BondingTab::UpdateGUI();
    const Geometry::Geometry* pDocument = GetDocument();
    SetNextEnabled(pDocument && Geometry::GeometryJobThermalBrackets::HasThermalModel(*pDocument));
}

QStringList ModelGenerationThermalTab::ListNotices(const Geometry::Geometry& document) const
{
    // Once there is a model, only missing brackets are worth telling; until then, the usual
    // notices and the unaccepted brackets are listed.
    if (Geometry::GeometryJobThermalBrackets::HasThermalModel(document))
        return DescribeMissingBrackets(document, true, true);
    return BondingTab::ListNotices(document) + DescribeUnaccepted(document);
}

void ModelGenerationThermalTab::CreateThermalModel()
{
    Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument)
        return;
    bool bOnlyAccepted = false;
    if (const QStringList unaccepted = DescribeUnaccepted(*pDocument); !unaccepted.isEmpty()) {
        const auto answer =
            QMessageBox::question(window(), tr("Create thermal model"),
                                  unaccepted.join('\n') + "\n" + tr("Are they to be printed too?"),
                                  QMessageBox::Yes | QMessageBox::No | QMessageBox::Cancel, QMessageBox::No);
        // Cancel, or closing the box, ends here before anything is changed. Yes takes the
        // unaccepted brackets too, and No passes bOnlyAccepted as true.
        if (answer != QMessageBox::Yes && answer != QMessageBox::No)
            return;
        bOnlyAccepted = answer == QMessageBox::No;
    }
    pDocument->SetProgress(ProgressFactory::GetModalProgress());
    std::wstring message;
    const bool bMade = Brackets::ThermalBracketJob(*pDocument, message, bOnlyAccepted);
    // Refreshed after a failure as well, and before the outcome is reported.
    UpdateGUI();
    UpdateViews();
    // The job's message has two uses: the reason if it failed, and a remark on the result if it
    // succeeded. An empty message after success is passed over in silence.
    if (!bMade)
        ReportFailure(QString::fromStdWString(message));
    else if (!message.empty())
        ReportRemark(QString::fromStdWString(message));
}

} // namespace Kiru::Tabs

/*
 * Makes the wafers with jigs for the chosen jaws, with a thickness that the user sets. The spin
 * box, the wafer parameters and the wafers already made all carry that thickness: an edit goes
 * into the parameters, a click takes over jaws and height together, and FollowNumbers brings the
 * box back to what the existing wafers were made with. The way on opens with a wafer on either
 * jaw.
 */
#include "velmora/tabs/bonding/wafergenerationipatab.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/modelorigin.h"
#include "kiru/geometryjob/toolparameters.h"
#include "kiru/progressfactory/progressfactory.h"
#include "kiru/studies/study.h"
#include "kiru/wafer/casewafer.h"
#include "velmora/controller/applytocontroller.h"
#include "velmora/controller/filecontroler.h"

#include <QDoubleSpinBox>
#include <QMessageBox>
#include <QPushButton>
#include <QVBoxLayout>

namespace Kiru::Tabs
{

WaferGenerationIpaTab::WaferGenerationIpaTab(QStackedWidget*, std::wstring title, int tabId)
    : BondingTab(std::move(title), tabId)
{
    AddJawChooser();
    QPushButton* pCreate =
        CreateMainButton(tr("Create JIGS"), tr("Make a wafer with a jig for every accepted bracket"), "form");
    pHeight_ =
        CreateSpinBox(Wafer::LeastThickness, Wafer::GreatestThickness, GetWaferParameters()->fThickness, 1,
                      tr("The thickness of the wafer over the highest cusp, in millimetres"));
    AddMainRow(pCreate, CreateFields({{tr("Jig height"), pHeight_}}));
    connect(pCreate, &QPushButton::clicked, this, &WaferGenerationIpaTab::CreateJigs);
    // The box takes its first value from these parameters and writes every change back to them, so
    // a height that was set is kept even without a click on the button.
    connect(pHeight_, qOverload<double>(&QDoubleSpinBox::valueChanged), this,
            [](double fHeight) { GetWaferParameters()->fThickness = static_cast<float>(fHeight); });
}

void WaferGenerationIpaTab::FollowNumbers()
{
    const Geometry::Geometry* pDocument = GetDocument();
    const Controller::ApplyToController* pJaws = Controller::ApplyToController::GetInstance();
    std::optional<float> thickness;
    // The upper jaw comes last and overwrites the lower: with both chosen, a lower wafer of 2.5
    // and an upper one of 3 give 3. A jaw that isn't chosen, has no wafer or whose wafer carries
    // no WaferWork changes nothing, so the thickness can stay empty.
    for (const bool bUpper : {false, true}) {
        const bool bChosen = bUpper ? pJaws->IsMaxillaApplied() : pJaws->IsMandibleApplied();
        const Geometry::GeometryObject* pWafer =
            pDocument && bChosen ? pDocument->GetWafer().GetWaferOfJaw(bUpper) : nullptr;
        if (const auto work = pWafer ? Geometry::FindWork<Geometry::WaferWork>(*pWafer) : std::nullopt)
            thickness = work->fThickness;
    }
    FollowNumber(pHeight_, thickness);
}

void WaferGenerationIpaTab::UpdateGUI()
{
    BondingTab::UpdateGUI();
    const Geometry::Geometry* pDocument = GetDocument();
    SetNextEnabled(pDocument &&
                   (pDocument->GetWafer().GetWaferOfJaw(true) || pDocument->GetWafer().GetWaferOfJaw(false)));
}

QStringList WaferGenerationIpaTab::ListNotices(const Geometry::Geometry& document) const
{
    QStringList lines = BondingTab::ListNotices(document) + DescribeUnaccepted(document);
    if (const std::wstring missing = document.GetWafer().GetMissingMarks(); !missing.empty())
        lines << QString::fromStdWString(missing);
    return lines;
}

void WaferGenerationIpaTab::CreateJigs()
{
    Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument)
        return;
    // Editing the height writes only the thickness, so the choice of jaws has to be taken over
    // here, before the wafers are made.
    const Controller::ApplyToController* pJaws = Controller::ApplyToController::GetInstance();
    *GetWaferParameters() = {pJaws->IsMaxillaApplied(), pJaws->IsMandibleApplied(),
                             static_cast<float>(pHeight_->value())};
    Wafer::CaseWafer& wafer = pDocument->GetWafer();
    Controller::OpenCase& open = Controller::FileControler::GetInstance()->GetCase();
    // Asked beforehand, since new wafers can change the state of the case. Only a case that lacked
    // nothing but its wafers gets that state back below; with other unsaved changes it must not be
    // set, or they would be taken for saved.
    const bool bSaved = open.IsSavedButForWafers();
    pDocument->SetJobRunner(ProgressFactory::GetModalProgress(), tr("Creating JIGS...").toStdWString());
    const Studies::Study* pStudy = Controller::FileControler::GetInstance()->GetStudy();
    if (!wafer.CreateWafers(tr("JIGS").toStdWString(), pStudy->GetGeometry(0)))
        QMessageBox::critical(this, tr("Creating JIGS error"),
                              tr("Error during wafer with JIGS creation") + "\n" +
                                  QString::fromStdWString(wafer.GetFailure()));
    if (bSaved)
        open.SetSavedButForWafers();
    SetNextEnabled(true);
    // The wafers now there may have another thickness than those before, so the box is matched to
    // them again.
    FollowNumbers();
    ShowUnused();
    UpdateViews();
}

} // namespace Kiru::Tabs

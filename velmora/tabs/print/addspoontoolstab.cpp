/*
 * Gives the scans their walls and base in two jobs, GeometryJobOpening and then GeometryJobForm,
 * with the points of the arch calculated anew in between. Proposed points are forgotten before a
 * form is made and when the step is left. UpdateGUI derives bOpen_ from the scans in the document,
 * and that flag holds back the next step and ends the automatic run.
 */
#include "velmora/tabs/print/addspoontoolstab.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/shownname.h"
#include "kiru/geometryjob/geometryjobform.h"
#include "kiru/geometryjob/geometryjobopening.h"
#include "kiru/geometryjob/keptscan.h"
#include "kiru/geometryjob/modelpoints.h"
#include "kiru/geometryjob/wrongscans.h"
#include "kiru/settings/applicationsettings.h"

#include <QBoxLayout>
#include <QPushButton>

#include <algorithm>

namespace Kiru::Tabs
{

AddSpoonToolsTab::AddSpoonToolsTab(QStackedWidget*, std::wstring title, int tabId)
    : PrintTab(std::move(title), tabId)
{
    AddJawChooser();
    pAdd_ = CreateMainButton(tr("Add form"), tr("Add model Base"), "form");
    pInverse_ = CreateButton(tr(" \nInverse\ndirection\n "), tr("Reverse base Direction"), "inverse");
    AddMainRow(pAdd_, CreateFields({{{}, pInverse_}}));
    pNotice_ = AddNotice();
    connect(pAdd_, &QPushButton::clicked, this, [this] {
        if (AddSpoon())
            AreModelsSound(true);
    });
    connect(pInverse_, &QPushButton::clicked, this, &AddSpoonToolsTab::InverseIntraoralPoints);
}

void AddSpoonToolsTab::RunAfterShow()
{
    if (Geometry::Geometry* pDocument = GetDocument())
        pDocument->StartSpoonPointTool();
    PrintTab::RunAfterShow();
}

Geometry::StepLook AddSpoonToolsTab::GetLook() const
{
    Geometry::StepLook look = PrintTab::GetLook();
    look.nStepTool = Geometry::ObjectPointTool;
    return look;
}

void AddSpoonToolsTab::FollowModels(Geometry::Geometry& document)
{
    // Undo can bring back a scan from before this step.
    Geometry::CalculateIntraoralPoints(document, true);
    // Comes after the points are calculated, because the buttons go by them.
    UpdateGUI();
}

bool AddSpoonToolsTab::HasUnusedChange()
{
    // This job is built only to be asked and is not run.
    return Geometry::GeometryJobForm(GetDocument()).IsAskedOtherwise();
}

void AddSpoonToolsTab::RunBeforeHide()
{
    if (Geometry::Geometry* pDocument = GetDocument())
        Geometry::ForgetProposedPoints(*pDocument);
    PrintTab::RunBeforeHide();
}

void AddSpoonToolsTab::UpdateGUI()
{
    const Geometry::Geometry* pDocument = GetDocument();
    // False without a document, so the buttons below need no check of their own.
    const auto isAny = [pDocument](const auto& isSo) {
        return pDocument && std::ranges::any_of(pDocument->vObjects, isSo);
    };
    QStringList open;
    std::vector<const Geometry::GeometryObject*> objects;
    for (size_t i = 0; pDocument && i < pDocument->vObjects.size(); ++i) {
        objects.push_back(pDocument->vObjects[i]);
        if (Geometry::IsOpenScan(*pDocument->vObjects[i]))
            open << Geometry::GetShownName(*pDocument->vObjects[i]);
    }
    bOpen_ = !open.isEmpty();
    // At first the help says what to do.
    const bool bNoneClosed = !pDocument || open.size() == std::ssize(pDocument->vObjects);
    // At most one notice is shown, and what DescribeCutOutTeeth says goes first. Otherwise, with
    // two scans, the text about the missing form appears only while exactly one is open: with both
    // open or both closed it stays empty.
    QString notice = Geometry::DescribeCutOutTeeth(objects);
    if (notice.isEmpty() && bOpen_ && !bNoneClosed)
        notice =
            tr("\"%1\" has no form yet. The next step needs all models closed.").arg(open.join("\", \""));
    // Without a notice the list is empty, rather than holding one empty line.
    ShowNotices(pNotice_, notice.isEmpty() ? QStringList() : QStringList(notice));
    // By other points a form can be made anew.
    const bool bPoints = isAny([](const auto& pObject) { return !pObject->parameters.objectPoints.empty(); });
    pAdd_->setEnabled(bOpen_ || bPoints);
    pInverse_->setEnabled(bOpen_ || bPoints);
    SetNextEnabled(!bOpen_);
}

bool AddSpoonToolsTab::RunAutomatically()
{
    // AddSpoon stands last because it changes the models: with the setting off or the scans not
    // level, they stay as they are.
    if (!ApplicationSettings::GetInstance()->PrintingsAutoMode_AddForms || !AreScansLevel() ||
        !AddSpoon(true))
        return false;
    // AddSpoon works on the chosen jaws, so a scan of the other jaw can still be open after it
    // succeeded.
    if (bOpen_)
        ReportFailure(tr("One jaw has no form yet. Choose it above, and click 'Add form'."));
    return !bOpen_ && AreModelsSound(true);
}

void AddSpoonToolsTab::InverseIntraoralPoints()
{
    Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument)
        return;
    Geometry::InverseIntraoralPoints(*pDocument);
    pDocument->UnselectObject();
    FollowCase();
}

bool AddSpoonToolsTab::AddSpoon(bool bClosedToo)
{
    // Without a document there is nothing to close, which counts as success.
    Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument)
        return true;
    // What was proposed goes by the border, which may move.
    Geometry::ForgetProposedPoints(*pDocument);
    Geometry::GeometryJobOpening opening(pDocument, bClosedToo);
    const bool bOpened = ChangeModels(opening, tr("Creating form..."));
    // Runs even if the opening failed, since the proposed points were forgotten above and would be
    // missing otherwise.
    Geometry::CalculateIntraoralPoints(*pDocument, true);
    if (!bOpened)
        return false;
    std::vector<const Geometry::GeometryObject*> scans;
    // Only jaws that are chosen are checked. Other objects need no points.
    for (const Geometry::GeometryObject* pObject : pDocument->vObjects) {
        if (pObject->IsJawObject() && Geometry::GeometryJob::IsApplied(*pObject))
            scans.push_back(pObject);
    }
    for (const Geometry::GeometryObject* pObject : scans) {
        const size_t nPoints = pObject->parameters.objectPoints.size();
        // Three points or more will do. None will do for a scan that is still closed, as it needs
        // no new form. None on an open scan, or one or two on any, stop the step.
        if (nPoints >= 3 || (nPoints == 0 && !Geometry::IsOpenScan(*pObject)))
            continue;
        // One that lies on its side or in pieces is centred in vain.
        const QString wrong = nPoints == 0 ? Geometry::DescribeWrongScans(scans) : QString();
        const QString text =
            nPoints == 0
                ? tr("\"%1\" doesn't lie around the midline. Please centre it in the positioning step.")
                : tr("The form of \"%1\" needs three points: at both ends of the arch, and on the front "
                     "teeth.");
        // A fault found in the scans as a whole replaces the text about this one. The first scan
        // that fails ends the check, so there is one report, and the form job does not start
        // although the opening job has already run.
        ReportFailure(wrong.isEmpty() ? text.arg(Geometry::GetShownName(*pObject)) : wrong);
        return false;
    }
    Geometry::GeometryJobForm job(pDocument);
    return ChangeModels(job, tr("Creating form..."));
}

} // namespace Kiru::Tabs

/*
 * Chooses the case model for a step that works on brackets, and gathers the notices about them.
 * Brackets count in two forms, which HasBrackets treats alike: those BracketSurvey finds, and
 * thermal models among the objects. Showing the step first brings the chosen jaws into line with
 * those the files have, then refreshes the notices; undo and redo refresh only the notices.
 * UpdateGUI gets the lines from the virtual ListNotices, so a derived step can put in its own.
 */
#include "velmora/tabs/bonding/bondingtab.h"

#include "kiru/brackets/bracketsurvey.h"
#include "kiru/brackets/jobs/geometryjobthermalbrackets.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/document/jaws.h"
#include "kiru/studies/study.h"
#include "velmora/controller/applytocontroller.h"
#include "velmora/controller/filecontroler.h"

#include <QLabel>
#include <QVBoxLayout>

#include <algorithm>
#include <iterator>

namespace Kiru::Tabs
{

using namespace Controller;
using Brackets::BracketSurvey;

namespace
{

/// Set on the teeth, or grown on to them already.
bool HasBrackets(const Geometry::Geometry& document)
{
    return !BracketSurvey(document).IsEmpty() ||
           std::ranges::any_of(document.vObjects, [](const Geometry::GeometryObjectRef& pObject) {
               return Geometry::GeometryJobThermalBrackets::IsThermalModel(*pObject);
           });
}

} // namespace

// The notice is made before the constructor of a derived step can add its controls, which is how
// it comes to stand above them.
BondingTab::BondingTab(std::wstring title, int tabId)
    : ToolTab(std::move(title), tabId), pNotice_(AddNotice())
{
}

Geometry::Geometry* BondingTab::FindBracketModel()
{
    const Studies::Study* pStudy = FileControler::GetInstance()->GetStudy();
    Geometry::Geometry* pCurrent = GetDocument();
    // A current model with brackets is kept, even if a later one has some too.
    if (!pCurrent || HasBrackets(*pCurrent))
        return pCurrent;
    // The test comes before the decrement, so the unsigned index isn't used after it wraps: 3
    // models give 2, 1, 0, and none give no pass.
    for (uint32_t i = pStudy->GetGeometryCount(); i-- > 0;) {
        if (HasBrackets(*pStudy->GetGeometry(i)))
            return pStudy->GetGeometry(i);
    }
    return pCurrent;
}

bool BondingTab::MayChooseModel() const
{
    const Studies::Study* pStudy = FileControler::GetInstance()->GetStudy();
    int nWithBrackets = 0;
    for (uint32_t i = 0; pStudy && i < pStudy->GetGeometryCount(); ++i)
        nWithBrackets += HasBrackets(*pStudy->GetGeometry(i));
    // With none or with two and more the choice stays open. Without a study the count is 0, so it
    // is open then too.
    return nWithBrackets != 1;
}

QStringList BondingTab::DescribeMissingBrackets(const Geometry::Geometry& document, bool bUpper, bool bLower)
{
    using Job = Geometry::GeometryJobThermalBrackets;
    if (!Job::HasThermalModel(document))
        return {};
    QStringList lines;
    std::vector<uint32_t> missing;
    const BracketSurvey survey(document);
    for (const bool bOfUpper : {true, false}) {
        // A jaw that wasn't asked for, or that the model doesn't have, isn't reported as lacking
        // brackets.
        if (!(bOfUpper ? bUpper : bLower) || !Geometry::HasJaw(document, bOfUpper))
            continue;
        const auto isModel = [bOfUpper](const Geometry::GeometryObjectRef& pObject) {
            return pObject->IsUpperJawObject() == bOfUpper && Job::IsThermalModel(*pObject);
        };
        // A jaw without a single thermal model gets one line for the whole jaw. Otherwise its
        // unplaced teeth are gathered, and both jaws share the list below. Slots up to 15 belong
        // to the upper jaw, so 15 is taken in the first pass and 16 in the second.
        if (std::ranges::none_of(document.vObjects, isModel))
            lines << (bOfUpper ? tr("The upper jaw has no brackets.") : tr("The lower jaw has no brackets."));
        else
            std::ranges::copy_if(survey.unplaced, std::back_inserter(missing),
                                 [bOfUpper](uint32_t nSlot) { return (nSlot < 16) == bOfUpper; });
    }
    if (!missing.empty())
        lines << tr("The brackets of these teeth aren't on the model: %1.").arg(Brackets::ListTeeth(missing));
    return lines;
}

void BondingTab::SelectAllJaws()
{
    const FileControler* pFiles = FileControler::GetInstance();
    ApplyToController::GetInstance()->SetAvailableJaws(pFiles->HasMaxilla(), pFiles->HasMandible());
}

void BondingTab::RunAfterShow()
{
    BeginStep();
    const FileControler* pFiles = FileControler::GetInstance();
    const ApplyToController* pJaws = ApplyToController::GetInstance();
    // The choice is set anew only if it differs from the jaws there are, and before the base class
    // and the notices run.
    if (pJaws->IsMaxillaAvailable() != pFiles->HasMaxilla() ||
        pJaws->IsMandibleAvailable() != pFiles->HasMandible())
        SelectAllJaws();
    ToolTab::RunAfterShow();
    UpdateGUI();
}

void BondingTab::AfterUndoRedo()
{
    ToolTab::AfterUndoRedo();
    UpdateGUI();
}

QStringList BondingTab::ListNotices(const Geometry::Geometry& document) const
{
    QStringList lines;
    const BracketSurvey survey(document);
    // This notice stands alone, while the lines further down can add up.
    if (survey.placed.empty() && Geometry::GeometryJobThermalBrackets::HasThermalModel(document))
        return {tr("The brackets are part of the models already. Open the study (.zev) in which they are set "
                   "on the teeth.")};
    if (!HasBrackets(document))
        lines << tr("This file has no brackets. Open a study (.zev) in which brackets are set on the teeth.");
    if (!survey.foreign.empty())
        lines << tr("The brackets of these teeth are of an unknown library: %1.")
                     .arg(Brackets::ListTeeth(survey.foreign));
    if (!survey.unplaced.empty())
        lines << tr("The brackets of these teeth have no place and are left out: %1. To have them too, "
                    "open a study in which they stand on their teeth.")
                     .arg(Brackets::ListTeeth(survey.unplaced));
    return lines;
}

QStringList BondingTab::DescribeUnaccepted(const Geometry::Geometry& document)
{
    const BracketSurvey survey(document);
    if (survey.unaccepted.empty())
        return {};
    return {
        tr("The brackets of these teeth are not accepted: %1.").arg(Brackets::ListTeeth(survey.unaccepted))};
}

void BondingTab::UpdateGUI()
{
    const QStringList lines = GetDocument() ? ListNotices(*GetDocument()) : QStringList();
    ShowNotices(pNotice_, lines);
}

} // namespace Kiru::Tabs

/*
 * Gathers what is wrong or doubtful about the models of the document and keeps a step from
 * changing them until that is settled. The methods that find or describe return text; those that
 * answer with a bool show it or ask, and false means that the step has to stop. A change goes
 * through ChangeModels, which asks about work by hand, then about the stance, then about marks
 * left over, and only then runs the job. The jaws chosen in the controller decide which models the
 * bool checks of stance and marks look at.
 */
#include "velmora/tabs/print/printtab.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/mouse/selection.h"
#include "kiru/geometry/object/shownname.h"
#include "kiru/geometryjob/geometryjobwork.h"
#include "kiru/geometryjob/jawexchange.h"
#include "kiru/geometryjob/jawturn.h"
#include "kiru/geometryjob/keptscan.h"
#include "kiru/geometryjob/modellook.h"
#include "kiru/geometryjob/modelwords.h"
#include "kiru/geometryjob/modelworks.h"
#include "kiru/geometryjob/movessincebase.h"
#include "kiru/geometryjob/openbelow.h"
#include "kiru/geometryjob/updatecutplanes.h"
#include "kiru/geometryjob/wrongscans.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/utils/parallel.h"
#include "velmora/controller/applytocontroller.h"
#include "velmora/controller/workflow.h"
#include "velmora/tabs/print/cutbycontourtoolstab.h"
#include "velmora/tabs/tabid.h"

#include <QMessageBox>

#include <algorithm>
#include <utility>

namespace Kiru::Tabs
{

void PrintTab::RunAfterShow()
{
    ToolTab::RunAfterShow();
    UpdateViews();
}

void PrintTab::ClearMarks(Geometry::Geometry& document)
{
    for (Geometry::GeometryObject* pObject : document.vObjects)
        pObject->ClearMarkedFaces();
}

// Starts from the look of ToolTab by name and not through the virtual call, so an override of
// GetLook can return this one without calling itself.
Geometry::StepLook PrintTab::GetCavityLook() const
{
    Geometry::StepLook look = ToolTab::GetLook();
    look.fModelAlpha = SeeThrough;
    look.bMarkedFacesShown = true;
    return look;
}

// The marks go only where the red plane is still set. A model without that plane keeps its marks,
// and the cavity look goes on showing them.
void PrintTab::FollowUndoInCavity()
{
    ToolTab::AfterUndoRedo();
    const Geometry::Geometry* pDocument = GetDocument();
    for (size_t i = 0; pDocument && i < pDocument->vObjects.size(); ++i) {
        if (pDocument->vObjects[i]->redCutPlane)
            pDocument->vObjects[i]->ClearMarkedFaces();
    }
}

QStringList PrintTab::DescribeTeethAtBack(const Geometry::GeometryObject& model)
{
    const auto [bLeft, bRight] = Geometry::FindTeethBeyondRedPlane(model);
    QStringList lines;
    if (bRight)
        lines << tr("The back plane cuts a tooth of \"%1\", on the patient's right.");
    if (bLeft)
        lines << tr("The back plane cuts a tooth of \"%1\", on the patient's left.");
    for (QString& line : lines)
        line = line.arg(Geometry::GetShownName(model));
    return lines;
}

QStringList PrintTab::FindModelFaults(bool bToBeCut)
{
    const Geometry::Geometry* pDocument = GetDocument();
    std::vector<QStringList> faults(pDocument ? pDocument->vObjects.size() : 0);
    // Models are looked at in parallel, one to a block. Each writes to its own slot only, so no
    // lock is needed, and the messages come out in the order of the document, whichever model is
    // done first.
    Utils::ForBlocks(faults.size(), 1, [&](size_t i, size_t) {
        const Geometry::GeometryObject& model = *pDocument->vObjects[i];
        if (Geometry::GeometryJob::IsApplied(model) && model.parameters.origin)
            faults[i] = Geometry::DescribePrintFaults(model, bToBeCut);
    });
    QStringList all;
    for (const QStringList& lines : faults)
        all << lines;
    // Has to see the joined list, since each model was described without knowing the lines of the
    // others. The doubts are added after it and stay as they are.
    Geometry::SayRemediesOnce(all);
    return all << FindDoubts();
}

// Looks at all models of the document, also at those of a jaw that isn't chosen, because an
// exchange or an obstacle can only be told from both.
QStringList PrintTab::FindDoubts()
{
    std::vector<const Geometry::GeometryObject*> firsts, models;
    std::vector<Geometry::ModelScan> scans;
    const Geometry::Geometry* pDocument = GetDocument();
    for (size_t i = 0; pDocument && i < pDocument->vObjects.size(); ++i) {
        Geometry::GeometryObject& model = *pDocument->vObjects[i];
        // One that came closed may be that of the other jaw as well.
        firsts.push_back(&Geometry::FindFirst(model));
        Geometry::ModelScan scan = Geometry::FindScan(model);
        // Such a model counts for the exchange of jaws only. The two lists below grow together, so
        // that scans[i] belongs to models[i].
        if (!scan.pScan && !Geometry::IsHollow(model))
            continue;
        models.push_back(&model);
        scans.push_back(std::move(scan));
    }
    // The jaws of diagnostic models are moved in their bite, and thermoforming takes them as they are.
    const bool bTurnsCount =
        Controller::Workflow::GetInstance()->GetType() == Controller::WorkflowPrintModels;
    // Why a model leans that was turned with its base is told there.
    std::vector<const Geometry::GeometryObject*> leaning = models;
    // Takes these out of the lean messages alone; they stay in the full list, from which their
    // turns are described further down. Of three models with one turned, two are checked for
    // leaning here and all three for turns.
    if (bTurnsCount)
        std::erase_if(leaning, [](const auto* pModel) { return Geometry::GetTurnSinceBase(*pModel) > 0; });
    QStringList doubts = Geometry::DescribeExchange(firsts) + Geometry::DescribeLean(leaning, true) +
                         Geometry::DescribeEmptyPlate(models) + Geometry::DescribeObstacle(models, scans);
    if (bTurnsCount)
        doubts << Geometry::DescribeTurnsSinceBase(models);
    return doubts;
}

bool PrintTab::AreModelsSound(bool bToBeCut)
{
    return MayPass(FindModelFaults(bToBeCut));
}

// Goes by the order of the document. When both jaws have been worked on, FindWorkDone therefore
// answers for the first one only, even if the second has other values.
const Geometry::GeometryObject* PrintTab::FindWorkedModel()
{
    const Geometry::Geometry* pDocument = GetDocument();
    for (size_t i = 0; pDocument && i < pDocument->vObjects.size(); ++i) {
        const Geometry::GeometryObject& model = *pDocument->vObjects[i];
        if (Geometry::GeometryJob::IsApplied(model) && model.parameters.origin)
            return &model;
    }
    return nullptr;
}

// Models are collected for one common verdict, but it is asked for only if at least one of them
// gives a reason. A jaw whose scan was found, and not by a turn, is left out.
bool PrintTab::AreModelsUpright()
{
    std::vector<const Geometry::GeometryObject*> jaws;
    bool bAsked = false;
    const Geometry::Geometry* pDocument = GetDocument();
    for (size_t i = 0; pDocument && i < pDocument->vObjects.size(); ++i) {
        const Geometry::GeometryObject& model = *pDocument->vObjects[i];
        const Geometry::ModelOrigin* pOrigin = model.parameters.origin.get();
        // Of one that came closed, nobody has asked yet.
        const bool bGiven = pOrigin ? std::holds_alternative<Geometry::GivenWork>(pOrigin->work)
                                    : Geometry::IsSolid(model.vecVertices, model.vecFaces);
        if (!Geometry::GeometryJob::IsApplied(model))
            continue;
        const Geometry::ModelScan scan = Geometry::FindScan(model);
        const bool bToAsk = bGiven || Geometry::IsTurn(scan.way);
        // The other jaw may need the same turn, and keeps its bite when both are told it at once.
        if (bToAsk || !scan.pScan)
            jaws.push_back(&model);
        // A closed model and one without a scan are both in the list, and the first makes this
        // true, so they are judged together. The one without a scan alone leaves it false, and the
        // check passes.
        bAsked |= bToAsk;
    }
    const std::wstring wrong = bAsked ? Geometry::DescribeStance(jaws).wrong : std::wstring();
    if (!wrong.empty())
        ReportFailure(QString::fromStdWString(wrong));
    return wrong.empty();
}

// Models that have their base already are passed over. Two jaws in one scan stop the step in any
// case; stance and lean matter only when some scan is open or has a slanted floor.
bool PrintTab::AreScansLevel()
{
    std::vector<const Geometry::GeometryObject*> scans;
    // They get a level floor, however they stand.
    bool bToLevel = false;
    const Geometry::Geometry* pDocument = GetDocument();
    for (size_t i = 0; pDocument && i < pDocument->vObjects.size(); ++i) {
        const Geometry::GeometryObject& model = *pDocument->vObjects[i];
        if (!Geometry::GeometryJob::IsApplied(model) || Geometry::FindWork<Geometry::BaseWork>(model))
            continue;
        // A plaster model may be closed, and that of the other jaw open. They are told one turn.
        scans.push_back(&model);
        bToLevel |= Geometry::IsOpenScan(model) || Geometry::IsFloorSlanted(model);
    }
    // One of them would be removed as a small part.
    const bool bTwoInOne = std::ranges::any_of(
        scans, [](const Geometry::GeometryObject* pScan) { return Geometry::HoldsOtherJaw(*pScan); });
    if (bTwoInOne) {
        ReportFailure(QString::fromStdWString(Geometry::DescribeStance(scans).wrong));
        return false;
    }
    // Teeth that hang loose stand as they like, and the form tells of them.
    if (!bToLevel || !Geometry::DescribeLooseTeeth(scans).isEmpty())
        return true;
    const Geometry::StanceWords stance = Geometry::DescribeStance(scans);
    const QStringList lean = Geometry::DescribeLean(scans, false);
    if (!stance.bToBeTurned && lean.isEmpty())
        return true;
    // The words on the stance come first, as they tell the turn for all scans; the lean of single
    // ones is shown only when there are none.
    ReportFailure(stance.wrong.empty() ? lean.join('\n') : QString::fromStdWString(stance.wrong));
    return false;
}

QString PrintTab::DescribeMarksLeft()
{
    const Geometry::Geometry* pDocument = GetDocument();
    const bool bLeft =
        pDocument && std::ranges::any_of(pDocument->vObjects, [&](const Geometry::GeometryObjectRef& pModel) {
            return Geometry::GeometryJob::IsApplied(*pModel) &&
                   pDocument->GetSelection()->HasBrushMarks(*pModel);
        });
    // Steps are counted from 0 inside and from 1 for the user: index 4 is shown as step 5.
    return bLeft ? tr("What is marked in step %1 isn't cut off, and would stay on the models.")
                       .arg(Controller::Workflow::GetInstance()->FindStep(TabId::CutByContour) + 1)
                 : QString();
}

bool PrintTab::MayDropMarks()
{
    const QString left = DescribeMarksLeft();
    if (left.isEmpty())
        return true;
    // No is the default, and whatever isn't Yes leaves the marks untouched and stops the step.
    if (QMessageBox::question(window(), CutByContourToolsTab::tr("Cut off Selected"),
                              left + "\n" + tr("Do you want to go on?"), QMessageBox::Yes | QMessageBox::No,
                              QMessageBox::No) != QMessageBox::Yes)
        return false;
    const Controller::ApplyToController* pJaws = Controller::ApplyToController::GetInstance();
    // The document can't be null here, since without one there would have been no text above. Only
    // the chosen jaws lose their marks, the same ones that DescribeMarksLeft looked at.
    GetDocument()->GetSelection()->DropBrushMarks(pJaws->IsMaxillaApplied(), pJaws->IsMandibleApplied());
    return true;
}

// Without a document the job isn't run and the answer is still true, so true doesn't prove that
// models were made.
bool PrintTab::ChangeModels(Geometry::GeometryJob& job, const QString& label)
{
    Geometry::Geometry* pDocument = GetDocument();
    if (!pDocument)
        return true;
    // The stance is checked first, so nobody is asked to give up marks for a step that is then
    // refused.
    if (!AreModelsUpright() || !MayDropMarks())
        return false;
    const bool bDone = RunJob(job, label);
    // The selection and the look are renewed after a failed job too; only the answer differs.
    pDocument->UnselectObject();
    ApplyLook();
    UpdateViews();
    return bDone;
}

bool PrintTab::ChangeModels(Geometry::GeometryJobWork& job, const QString& label)
{
    // Asked before all other checks, and only when the job names models that would lose something.
    // The names are joined inside the quotes of the text: A and B become "A", "B".
    if (const QStringList names = job.FindLosses(); !names.isEmpty()) {
        QMessageBox box(
            QMessageBox::Question, tr("Work by hand would be lost"),
            tr("This is done anew on \"%1\" as it was before, and so is what the steps behind this one "
               "have done since. What you have changed by hand since can't be done again and would "
               "be lost. Do you want to go on?")
                .arg(names.join("\", \"")),
            QMessageBox::Yes | QMessageBox::No, window());
        // A name may hold characters that Qt would otherwise take for markup.
        box.setTextFormat(Qt::PlainText);
        box.setDefaultButton(QMessageBox::No);
        if (box.exec() != QMessageBox::Yes)
            return false;
    }
    // The cast picks the overload above; without it this one would call itself without end.
    return ChangeModels(static_cast<Geometry::GeometryJob&>(job), label);
}

} // namespace Kiru::Tabs

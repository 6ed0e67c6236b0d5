/*
 * Plans the way of each tooth from its start to the set-up as a row of stages, and changes such
 * plans. PlanFrom builds the stages, WriteStages stores them in the tooth, and stage 0 is the
 * start, so a tooth with n stages makes n - 1 steps. An edit records the old state in a HistorySet
 * before it writes, then refreshes the distances between the teeth and hands the set to
 * FinishEdit, which places the teeth anew and updates the views. The Recalculate methods that
 * replan a tooth record nothing themselves, so their callers have to see to the history.
 */
#include "kiru/aligners/alignerstoothdistances.h"
#include "kiru/aligners/casealigners.h"
#include "kiru/aligners/toothway.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/applicationhooks.h"
#include "kiru/history/commands/geometrycommands.h"
#include "kiru/history/historystack.h"

#include <QCoreApplication>

#include <algorithm>
#include <cmath>

namespace Kiru::Aligners
{

using Geometry::GeometryObject;

namespace
{

constexpr int PlanningTab = 30;

/// A short last step is added to the one before, and so is one that the table would have no cell for, unless
/// that makes the one before much too long.
StageSearch GetSearch(const StepSize& limits)
{
    // The result lies between 0.15 and 0.2 of the limit, with TinyStep deciding in between: for a
    // limit of 1 it is never below 0.15 nor above 0.2.
    const auto getShort = [](double limit) {
        return std::max(0.15 * limit, std::min(TinyStep, 0.2 * limit));
    };
    return {limits, {getShort(limits.fMove), getShort(limits.fTurn)}, {}};
}

// The size at an index is that of the step leading to this pose, measured from the pose before.
// The first pose has none and gets an empty size.
std::vector<Step> GetSteps(const ToothGauge& gauge, const std::vector<Math::Matrix>& poses)
{
    std::vector<Step> steps;
    for (const Math::Matrix& pose : poses)
        steps.push_back({pose, steps.empty() ? StepSize() : gauge.Measure(steps.back().pose, pose)});
    return steps;
}

/// All stages of a tooth that goes through these poses and then searches its way to the set-up.
std::vector<Step> PlanFrom(const ToothWay& way, std::vector<Math::Matrix> poses, const StageSearch& search)
{
    // There is at least one pose, and stage 0 is put at the start of the way whatever was handed
    // in for it.
    poses.resize(std::max<size_t>(poses.size(), 1));
    poses.front() = way.start;
    std::vector<Step> rest = SearchStages(way.gauge, poses.back(), way.end, search);
    // A short rest gets no stage of its own. With three poses kept and one tiny step left, the
    // third pose becomes the set-up and the plan stays at three stages. Factors prescribe the
    // stages themselves, so with them the rest is left as it was found.
    if (poses.size() > 1 && search.factors.empty() && rest.size() == 1 &&
        IsWithin(rest[0].size, search.remainder))
        rest.clear();
    // Reached also when the search found nothing more to do. A lone start pose is not replaced, as
    // stage 0 must stay where the tooth begins.
    if (rest.empty() && poses.size() > 1)
        poses.back() = way.end;
    // Measured only now, because the last pose may just have been moved to the set-up and its step
    // has changed with it.
    std::vector<Step> stages = GetSteps(way.gauge, poses);
    stages.insert(stages.end(), rest.begin(), rest.end());
    return stages;
}

std::vector<Math::Matrix> GetPoses(const CaseAligners& aligners, const GeometryObject& tooth, int nCount)
{
    std::vector<Math::Matrix> poses;
    for (int nStage = 0; nStage < nCount; ++nStage)
        poses.push_back(aligners.GetStageMatrix(tooth, nStage));
    return poses;
}

int CountMatrices(const GeometryObject& tooth)
{
    return static_cast<int>(tooth.parameters.stageMatrices.size());
}

// The three maps are rewritten together and share the stage as their key, so they can't get out of
// step. Sizes are stored rounded, poses in full.
void WriteStages(GeometryObject& tooth, const std::vector<Step>& stages)
{
    Geometry::MoveableParameters& stored = tooth.parameters;
    stored.stageMatrices.clear();
    stored.stageTranslations.clear();
    stored.stageRotations.clear();
    for (int nStage = 0; nStage < std::ssize(stages); ++nStage) {
        stored.stageMatrices[nStage] = stages[nStage].pose;
        stored.stageTranslations[nStage] = RoundStep(stages[nStage].size.fMove);
        stored.stageRotations[nStage] = RoundStep(stages[nStage].size.fTurn);
    }
}

// Refuses a plan with more than MostStages stages before anything is written, so after false the
// tooth still has its old plan. EditTooth relies on this, as it then drops the recorded state
// without restoring it.
bool TakeStages(GeometryObject& tooth, const std::vector<Step>& stages)
{
    if (std::ssize(stages) > MostStages)
        return false;
    WriteStages(tooth, stages);
    return true;
}

void MeasureStages(const CaseAligners& aligners, GeometryObject& tooth)
{
    // Only the sizes of the steps follow: the poses stay, also those of a tooth that can't be measured.
    const auto poses = tooth.parameters.stageMatrices;
    WriteStages(tooth, GetSteps(ToothWay(tooth).gauge, GetPoses(aligners, tooth, CountMatrices(tooth))));
    tooth.parameters.stageMatrices = poses;
}

// Cuts off the values at the end that aren't above 0: {0, 1, 0.5, 0, 0} becomes {0, 1, 0.5}, and a
// row of zeros becomes empty. Zeros in between stay, as they stand for pauses. The span still
// points into the caller's data.
std::span<const float> WithoutEmptyEnd(std::span<const float> loads)
{
    while (!loads.empty() && !(loads.back() > 0))
        loads = loads.first(loads.size() - 1);
    return loads;
}

void NameStages(std::map<uint32_t, std::wstring>& names, int nCount, const QString& first,
                const QString& later)
{
    // A plan that was saved in another language gets them in this one.
    names = {{0, first.toStdWString()}};
    for (int nStage = 1; nStage < nCount; ++nStage)
        names[static_cast<uint32_t>(nStage)] = (later + QString::number(nStage)).toStdWString();
}

} // namespace

// Works out all plans before it changes anything, so a refusal leaves the document and the set as
// they were. The caller owns the set and must bring it into the history; an empty string means
// success.
QString CaseAligners::PlanAllTeeth(JawChoice jaw, float fMaxMove, float fMaxRotation,
                                   History::HistorySet& set)
{
    // Written as a negation so that a limit that is not a number is refused as well.
    if (!(fMaxMove > 0 && fMaxRotation > 0))
        return QCoreApplication::translate("CaseAligners",
                                           "The maximal move and rotation per step must be greater than 0.");
    const std::vector<GeometryObject*> chosen = GetTeeth(jaw);
    if (chosen.empty())
        return Kiru::Aligners::AlignersToothDistancesObject::tr("No teeth");

    std::vector<std::pair<GeometryObject*, std::vector<Step>>> plans;
    // The jaw that was not chosen: the lower one for UpperJawOnly, the upper one for LowerJawOnly.
    // More than one stage means that it has a plan, which is then kept; otherwise its teeth get a
    // single stage at their start.
    const bool bOtherJawPlanned = CountStages(jaw != UpperJawOnly) > 1;
    for (GeometryObject* pTooth : GetTeeth()) {
        const ToothWay way(*pTooth);
        if (std::ranges::find(chosen, pTooth) != chosen.end())
            plans.emplace_back(pTooth, PlanFrom(way, {}, GetSearch({fMaxMove, fMaxRotation})));
        else if (!bOtherJawPlanned)
            plans.emplace_back(pTooth, GetSteps(way.gauge, {way.start}));
    }
    if (std::ranges::any_of(plans, [](const auto& plan) { return std::ssize(plan.second) > MostStages; }))
        return QCoreApplication::translate(
                   "CaseAligners",
                   "These limits would need more than %1 steps. Allow a larger move or rotation.")
            .arg(MostStages);

    // The parameters and each tooth are recorded just before they are overwritten, or undo would
    // bring back the new values.
    document_.RecordParameters(&set);
    document_.parameters.fMaxMovePerStep = fMaxMove;
    document_.parameters.fMaxRotationPerStep = fMaxRotation;
    for (const auto& [pTooth, stages] : plans) {
        pTooth->RecordState(&set);
        WriteStages(*pTooth, stages);
    }
    document_.idTriple.nSelectionBlend = document_.idTriple.nDocumentBlend;
    return {};
}

QString CaseAligners::CreateAlignerStages(JawChoice jaw, float fMaxMove, float fMaxRotation)
{
    auto pSet = std::make_unique<History::HistorySet>();
    const QString refusal = PlanAllTeeth(jaw, fMaxMove, fMaxRotation, *pSet);
    if (refusal.isEmpty())
        FinishEdit(std::move(pSet));
    return refusal;
}

// Plans both jaws and works out the stripping as one undo step. The stages have to be written
// before the distances can be calculated, so a failure there comes when the document has already
// changed.
QString CaseAligners::CreateSteps(float fMaxMove, float fMaxRotation, float fMaxStripping,
                                  Utils::Progress* pHost)
{
    using Command = History::Geometry::HistoryCommandGeometry;
    auto pSet = std::make_unique<History::HistorySet>();
    // Recorded first, because planning and the lines after it change the blend values in idTriple.
    pSet->Add(std::make_unique<Command>(pSet.get(), Command::StageSelector, &document_));
    if (QString refusal = PlanAllTeeth(BothJaws, fMaxMove, fMaxRotation, *pSet); !refusal.isEmpty())
        return refusal;
    // PlanAllTeeth has recorded the parameters by now, so undo brings back the former value of
    // this one too.
    document_.parameters.fMaxStripping = fMaxStripping;
    document_.idTriple.nDocumentBlend = document_.idTriple.nSelectionBlend = WholeWay;
    if (QString failure = CalculateToothDistances(pHost); !failure.isEmpty()) {
        // The set doesn't go into the history here. It is executed at once to put back what it
        // recorded, and the teeth are then placed by the restored data.
        pSet->Execute();
        CalculateTeethPlacement(true, true, nullptr, false);
        return failure;
    }
    bStagesCalculated = true;
    bOtherLimitsTyped = false;
    FinishEdit(std::move(pSet));
    return {};
}

// Plans each tooth again from the stored limits and compares the result with what is stored.
// Another number of stages or one matrix element that differs by 0.001 or more counts as an edit.
// Without a plan the answer is false.
bool CaseAligners::IsPlanEdited() const
{
    // In a matrix; a file may keep less than the program reckons with.
    constexpr double Same = 0.001;
    const StageSearch search = GetSearch(GetLimits());
    return HasPlan() && std::ranges::any_of(GetTeeth(), [&](const GeometryObject* pTooth) {
               const std::vector<Step> proposed = PlanFrom(ToothWay(*pTooth), {}, search);
               if (std::ssize(proposed) != CountMatrices(*pTooth))
                   return true;
               for (int nStage = 0; nStage < std::ssize(proposed); ++nStage) {
                   if (!std::ranges::equal(proposed[nStage].pose.m, GetStageMatrix(*pTooth, nStage).m,
                                           [](double a, double b) { return std::abs(a - b) < Same; }))
                       return true;
               }
               return false;
           });
}

// Finds, for each tooth, the stages whose step is larger than the limits explain. Limits that
// aren't above 0 give an empty map, and teeth without such a step have no entry.
std::map<int, std::vector<int>> CaseAligners::GetTooLargeSteps() const
{
    std::map<int, std::vector<int>> found;
    const StepSize limits = GetLimits();
    if (!(limits.fMove > 0 && limits.fTurn > 0))
        return found;
    const StageSearch search = GetSearch(limits);
    for (const GeometryObject* pTooth : GetTeeth()) {
        const auto findAbove = [&](float fMost) {
            std::vector<int> stages;
            for (int nStage = 1; nStage < CountMatrices(*pTooth); ++nStage) {
                const std::optional<StepSize> step = GetShownStep(*pTooth, nStage);
                // Both sides are rounded like the stored sizes, so a difference that vanishes in
                // rounding is not reported.
                if (step && RoundStep(GetLoad(*step, limits)) > RoundStep(fMost))
                    stages.push_back(nStage);
            }
            return stages;
        };
        // A full step that has taken in a short remainder is still in order, hence 1 plus the load
        // of that remainder. Most teeth should pass here, which spares them the planning below.
        float fMost = 1 + GetLoad(search.remainder, limits);
        if (findAbove(fMost).empty())
            continue;
        // On a long turn, the steps of a plan are larger from place to place than along the way.
        const ToothWay way(*pTooth);
        std::vector<Math::Matrix> poses;
        for (const Step& step : PlanFrom(way, {}, search))
            poses.push_back(step.pose);
        // The largest step that a fresh plan would make itself raises the bound, so an untouched
        // plan isn't reported for its own steps.
        for (const Step& step : GetSteps(way.gauge, poses))
            fMost = std::max(fMost, GetLoad(step.size, limits));
        if (std::vector<int> stages = findAbove(fMost); !stages.empty())
            found[pTooth->typeCode >> 8 & 0xFF] = std::move(stages);
    }
    return found;
}

// With a plan, the stored stages count and the limits handed in are ignored: 13 stages are 12
// steps. Without one, the search is run as a trial and nothing is stored; its result doesn't
// contain the start, so its size is already the number of steps. The tooth with the longest way
// decides.
int CaseAligners::CountSteps(bool bUpper, float fMaxMove, float fMaxRotation) const
{
    if (IsPlanned())
        return std::max(CountStages(bUpper) - 1, 0);
    if (!(fMaxMove > 0 && fMaxRotation > 0))
        return 0;
    size_t nSteps = 0;
    for (const GeometryObject* pTooth : GetTeeth(bUpper ? UpperJawOnly : LowerJawOnly)) {
        const ToothWay way(*pTooth);
        nSteps = std::max(
            nSteps, SearchStages(way.gauge, way.start, way.end, GetSearch({fMaxMove, fMaxRotation})).size());
    }
    return static_cast<int>(nSteps);
}

void CaseAligners::UpdateStageNames()
{
    NameStages(mapUpperStageNames, CountStages(true),
               QCoreApplication::translate("CaseAligners", "Initial upper position"),
               QCoreApplication::translate("CaseAligners", "Upper Aligner position - "));
    NameStages(mapLowerStageNames, CountStages(false),
               QCoreApplication::translate("CaseAligners", "Initial lower position"),
               QCoreApplication::translate("CaseAligners", "Lower Aligner position - "));
}

void CaseAligners::RecalculateStageNames()
{
    UpdateStageNames();
    ApplicationHooks::Get()->UpdateCurrentTab();
    document_.ObjectAppearanceChanged();
}

// Measures the steps between the stored poses again; the poses themselves don't change, and
// nothing is recorded for undo.
void CaseAligners::RecalculateStagePositions(GeometryObject* pTooth)
{
    if (!pTooth)
        return;
    MeasureStages(*this, *pTooth);
    bStagesChanged = true;
    ApplicationHooks::Get()->UpdateViews();
}

bool CaseAligners::RecalculateSingleToothStages(GeometryObject* pTooth)
{
    return IsPlannedTooth(pTooth) &&
           TakeStages(*pTooth, PlanFrom(ToothWay(*pTooth), {}, GetSearch(GetLimits())));
}

// Keeps stages 0 to nStage, the last of them being the dragged one, and plans the rest of the way
// from there. For nStage 4 that is five poses. Stage 0 is refused since it is the start. If only a
// short rest remains, PlanFrom puts the dragged stage itself on the set-up.
bool CaseAligners::RecalculateStageAfterDrag(GeometryObject* pTooth, int nStage)
{
    return IsPlannedTooth(pTooth) && nStage > 0 && nStage < CountMatrices(*pTooth) &&
           TakeStages(*pTooth, PlanFrom(ToothWay(*pTooth), GetPoses(*this, *pTooth, nStage + 1),
                                        GetSearch(GetLimits())));
}

bool CaseAligners::RecalculateStageFromFactors(GeometryObject* pTooth, int nStage,
                                               std::span<const float> factors)
{
    // Trimmed before the check, so that a first row lying in the empty end is refused instead of
    // starting a search without factors.
    factors = WithoutEmptyEnd(factors);
    if (!IsPlannedTooth(pTooth) || nStage < 1 || nStage >= std::ssize(factors))
        return false;
    StageSearch search = GetSearch(GetLimits());
    // Stages before nStage keep their poses and the factors from nStage on shape the rest: with
    // six factors and nStage 3, poses 0 to 2 stay and factors 3 to 5 are used.
    search.factors = factors.subspan(static_cast<size_t>(nStage));
    return TakeStages(*pTooth, PlanFrom(ToothWay(*pTooth), GetPoses(*this, *pTooth, nStage), search));
}

// The common end of the edits. The data must be complete when it is called: the teeth are placed
// and the stages named from it before the document and the views are told. The set may be empty.
void CaseAligners::FinishEdit(std::unique_ptr<History::HistorySet> pSet)
{
    History::HistoryStack::Instance()->AddSet(std::move(pSet));
    bModelsBuilt = false;
    bStagesChanged = true;
    CalculateTeethPlacement(true, true, nullptr, false);
    RecalculateStageNames();
    document_.ObjectChanged();
    ApplicationHooks::Get()->UpdateViews();
}

// Runs an edit of one planned tooth as one undo step. The edit must leave the tooth unchanged when
// it returns false, as the recorded state is then thrown away. The parameters are recorded too,
// because they hold the stripping tables that UpdateToothDistances brings up to date.
bool CaseAligners::EditTooth(GeometryObject* pTooth, const std::function<bool()>& edit)
{
    if (!IsPlannedTooth(pTooth))
        return false;
    auto pSet = std::make_unique<History::HistorySet>();
    document_.RecordParameters(pSet.get());
    pTooth->RecordState(pSet.get());
    if (!edit())
        return false;
    MeasureStages(*this, *pTooth);
    UpdateToothDistances(pTooth);
    FinishEdit(std::move(pSet));
    return true;
}

bool CaseAligners::RepositionTooth(GeometryObject* pTooth)
{
    return ApplicationHooks::Get()->GetCurrentTabId() == PlanningTab &&
           EditTooth(pTooth, [&] { return RecalculateSingleToothStages(pTooth); });
}

bool CaseAligners::StoreToothStagePosition(GeometryObject* pTooth)
{
    return EditTooth(pTooth, [&] {
        // Counts the longest plan among the other teeth of the same jaw; the tooth is spread over
        // that many stages if it has fewer so far.
        int nStages = 0;
        for (const GeometryObject* pOther :
             GetTeeth(pTooth->IsUpperJawObject() ? UpperJawOnly : LowerJawOnly))
            nStages = std::max(nStages, pOther == pTooth ? 0 : CountMatrices(*pOther));
        if (nStages < 2 || static_cast<int>(pTooth->CountStagePositions()) >= nStages)
            return false;
        const ToothWay way(*pTooth);
        const StepSize whole = way.Measure(), least = GetLimits(0.1);
        StageSearch search = GetSearch(GetLimits());
        // A move of 2.4 over 13 stages gives 12 steps of 0.2. The lower bounds keep a tooth that
        // hardly moves from getting tiny steps, so it may finish earlier. The remainder stays that
        // of the normal limits, as just the limits are replaced.
        search.limits = {std::max(least.fMove, whole.fMove / (nStages - 1)),
                         std::max(least.fTurn, whole.fTurn / (nStages - 1))};
        return TakeStages(*pTooth, PlanFrom(way, {}, search));
    });
}

bool CaseAligners::MoveToothSteps(GeometryObject* pTooth, std::span<const float> loads)
{
    loads = WithoutEmptyEnd(loads);
    return EditTooth(pTooth, [&] {
        // A step too small for a cell is made together with the next one, or with the last.
        const ToothWay way(*pTooth);
        std::vector<Math::Matrix> goals;
        for (int nStage = 1; nStage < CountMatrices(*pTooth); ++nStage) {
            if (GetShownStep(*pTooth, nStage))
                goals.push_back(GetStageMatrix(*pTooth, nStage));
        }
        if (goals.empty() || loads.size() < 2)
            return false;
        // The last goal is the set-up itself, so a tiny step that was left out at the end is made
        // along with it.
        goals.back() = way.end;
        std::vector<Math::Matrix> poses{way.start};
        size_t nNext = 0;
        // A load counts only as above 0 or not: a filled cell takes the next goal, an empty one
        // repeats the pose as a pause. With goals A, B and the set-up, loads {0, 1, 0, 1, 1} give
        // start, A, A, B, set-up.
        for (const float fLoad : loads.subspan(1))
            poses.push_back(fLoad > 0 && nNext < goals.size() ? goals[nNext++] : poses.back());
        // With fewer filled cells than goals, the plan would stop short of the set-up without
        // this.
        poses.back() = way.end;
        return TakeStages(*pTooth, GetSteps(way.gauge, poses));
    });
}

bool CaseAligners::StretchToothSteps(GeometryObject* pTooth, int nFirstRow, std::span<const float> loads)
{
    return EditTooth(pTooth, [&] { return RecalculateStageFromFactors(pTooth, nFirstRow, loads); });
}

bool CaseAligners::AddStageRow()
{
    auto pSet = std::make_unique<History::HistorySet>();
    for (const JawChoice jaw : {UpperJawOnly, LowerJawOnly}) {
        const int nStages = CountStages(jaw == UpperJawOnly);
        if (nStages == 0 || nStages >= MostStages)
            continue;
        // One tooth in each jaw is lengthened, the first one if several are equally long. A jaw
        // without stages was skipped above, as std::ranges::max must not be given an empty range.
        GeometryObject* pLongest =
            std::ranges::max(GetTeeth(jaw), {}, [](const GeometryObject* p) { return CountMatrices(*p); });
        pLongest->RecordState(pSet.get());
        WriteStages(*pLongest, GetSteps(ToothWay(*pLongest).gauge, GetPoses(*this, *pLongest, nStages + 1)));
    }
    return FinishRowEdit(std::move(pSet));
}

bool CaseAligners::RemoveEmptyStages()
{
    auto pSet = std::make_unique<History::HistorySet>();
    for (GeometryObject* pTooth : GetTeeth()) {
        std::vector<Math::Matrix> poses = GetPoses(*this, *pTooth, CountMatrices(*pTooth));
        // Drops repeated poses at the end: start, A, B, B, B becomes start, A, B. Pauses further
        // forward stay, and so does the last remaining pose.
        while (poses.size() > 1 && poses.back() == poses[poses.size() - 2])
            poses.pop_back();
        if (std::ssize(poses) == CountMatrices(*pTooth))
            continue;
        pTooth->RecordState(pSet.get());
        WriteStages(*pTooth, GetSteps(ToothWay(*pTooth).gauge, poses));
    }
    return FinishRowEdit(std::move(pSet));
}

bool CaseAligners::FinishRowEdit(std::unique_ptr<History::HistorySet> pSet)
{
    // An empty set means that no tooth was changed. The parameters are added only after this
    // check, as they would make the set look filled, but before the update of the distances
    // overwrites them.
    if (pSet->IsEmpty())
        return false;
    document_.RecordParameters(pSet.get());
    UpdateToothDistances(nullptr);
    FinishEdit(std::move(pSet));
    return true;
}

// Returns false only if the stages can't be planned on from the one shown, for instance at stage 0
// or when there would be too many. A tooth outside the plan needs nothing and gives true.
bool CaseAligners::FinishToothDrag(GeometryObject* pTooth)
{
    if (!IsPlannedTooth(pTooth))
        return true;
    document_.parameters.stripping.Clear();
    if (!document_.bStageMode) {
        CalculatePenetrationDepths(pTooth);
        CalculateTeethPlacement(pTooth->IsUpperJawObject(), pTooth->IsLowerJawObject(), nullptr, false);
        return true;
    }
    if (!RecalculateStageAfterDrag(pTooth, GetShownStage(pTooth->IsUpperJawObject())))
        return false;
    UpdateToothDistances(pTooth);
    FinishEdit(std::make_unique<History::HistorySet>());
    return true;
}

} // namespace Kiru::Aligners

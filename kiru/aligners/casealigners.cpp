/*
 * Answers questions about the aligner plan of a case, measures how far its teeth travel, places
 * the pivots, and clears, copies, loads and saves the plan's data. GetTeeth picks the teeth of a
 * jaw, and their parameters give the count, the places and the steps of the stages. GetShownStep
 * builds on these and decides in turn which stages are idle and which covered teeth count.
 * Displacements and statistics go through ToothWay and its gauge. Stages, limits and distances are
 * read from the parameters at each call, so a result kept by a caller is out of date after an
 * edit.
 */
#include "kiru/aligners/casealigners.h"

#include "kiru/aligners/alignerchunks.h"
#include "kiru/aligners/toothway.h"
#include "kiru/brackets/casebrackets.h"
#include "kiru/brackets/toothbracket.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/geometry/object/jawcodes.h"
#include "kiru/history/historystack.h"
#include "kiru/settings/applicationsettings.h"

#include <algorithm>
#include <cmath>

namespace Kiru::Aligners
{

using Geometry::GeometryObject;

namespace
{

/// Which of an item's pivots is which.
enum PivotIndex : uint32_t { DefaultPivot = 0, RootPivot = 1, CopiedPivot = 2 };

// Null for anything but a tooth with a code of 0 or more. The check has to precede the cast, which
// would turn a negative code into a large number.
const Brackets::ToothBracket* GetBracketOf(const Geometry::Geometry& document, const GeometryObject* pObject)
{
    if (!pObject || !pObject->IsTooth() || pObject->typeCode < 0)
        return nullptr;
    return document.GetBrackets().GetBracket(static_cast<uint32_t>(pObject->typeCode));
}

/// Collects the teeth of one range.
class RangeMeter
{
public:
    // Compares each gauge point in the initial place with the same point in the pose. Points that
    // travel 0.4 and 0.7 give fLeast 0.4 and fMost 0.7. Turns of 10 and 60 degrees have the
    // cosines 0.985 and 0.5, and the smaller one stays, as it belongs to the larger turn.
    void Add(const ToothWay& way, const Math::Matrix& pose)
    {
        for (const Math::Point& point : way.gauge.vPoints) {
            const float fDistance = Distance(point * way.start, point * pose);
            // fLeast starts at 0, so the first point has to replace it; a minimum with that 0
            // would stay 0.
            range.fLeast = bEmpty_ ? fDistance : std::min(range.fLeast, fDistance);
            range.fMost = std::max(range.fMost, fDistance);
            bEmpty_ = false;
        }
        const double fTurn = way.gauge.Measure(way.start, pose).fTurn;
        range.fCosine = std::min(range.fCosine, static_cast<float>(GetCosineOfAngle(fTurn)));
    }

    MovementRange range;

private:
    bool bEmpty_ = true;
};

// The selected tooth can stand elsewhere on its way than the others, so it has a blend of its own.
// It counts in its jaw and in the whole as well. A range that gets no tooth keeps 0, 0 and the
// cosine 1.
MovementStatistics GetStatistics(const Geometry::Geometry& document, JawChoice jaw,
                                 const Geometry::GeometryIdTriple& positions)
{
    RangeMeter selected, upper, lower, all;
    for (const GeometryObject* pTooth : document.GetAligners().GetTeeth(jaw)) {
        const ToothWay way(*pTooth);
        const bool bSelected = pTooth == document.GetSelectedObject();
        const Math::Matrix pose =
            way.GetPose(bSelected ? positions.nSelectionBlend : positions.nDocumentBlend);
        all.Add(way, pose);
        (pTooth->IsUpperJawObject() ? upper : lower).Add(way, pose);
        if (bSelected)
            selected.Add(way, pose);
    }
    return {selected.range, upper.range, lower.range, all.range};
}

} // namespace

std::vector<GeometryObject*> CaseAligners::GetTeeth(JawChoice jaw) const
{
    std::vector<GeometryObject*> teeth;
    for (GeometryObject* pObject : document_.vObjects) {
        // For LowerJawOnly the right side is false, which takes the teeth that aren't in the upper
        // jaw.
        if (IsPlannedTooth(pObject) &&
            (jaw == BothJaws || pObject->IsUpperJawObject() == (jaw == UpperJawOnly)))
            teeth.push_back(pObject);
    }
    return teeth;
}

// Stages are numbered from 0, so a count of 5 means that stage 4 is the last.
int CaseAligners::CountStages(bool bUpper) const
{
    size_t nMost = 0;
    for (const GeometryObject* pTooth : GetTeeth(bUpper ? UpperJawOnly : LowerJawOnly))
        nMost = std::max(nMost, pTooth->parameters.stageMatrices.size());
    return static_cast<int>(nMost);
}

Math::Matrix CaseAligners::GetStageMatrix(const GeometryObject& tooth, int nStage) const
{
    const auto& stages = tooth.parameters.stageMatrices;
    const Brackets::ToothBracket* pBracket = GetBracketOf(document_, &tooth);
    // Without reference points the stored stages are ignored, and the tooth stands in its initial
    // place throughout.
    if (stages.empty() || !pBracket || !pBracket->HasReferencePoints())
        return ToothWay(tooth).start;
    // A stage below 0 is read as 0, so GetShownStep can ask for the one before stage 0. For a
    // tooth with stages 0 to 4, stage 7 gives the matrix of stage 4.
    const auto found = stages.find(std::max(nStage, 0));
    return found != stages.end() ? found->second : stages.rbegin()->second;
}

StepSize CaseAligners::GetStep(const GeometryObject& tooth, int nStage)
{
    const auto get = [nStage](const std::map<int, float>& sizes) {
        const auto found = sizes.find(nStage);
        return found == sizes.end() ? 0.0f : found->second;
    };
    return {get(tooth.parameters.stageTranslations), get(tooth.parameters.stageRotations)};
}

std::optional<StepSize> CaseAligners::GetShownStep(const GeometryObject& tooth, int nStage) const
{
    // Where the steps are to be smaller than that, half of one still counts.
    const StepSize step = GetStep(tooth, nStage), half = GetLimits(0.5);
    // Move and turn must both be small, so a mere turn still shows. With a limit of 0.2 for the
    // move, half is 0.1, and a larger TinyStep gives way to it.
    const bool bTiny =
        step.fMove <= std::min(TinyStep, half.fMove) && step.fTurn <= std::min(TinyStep, half.fTurn);
    // The stored sizes alone don't decide: a tooth without reference points has the same matrix in
    // all stages and so shows no step, whatever sizes it has.
    if (bTiny || GetStageMatrix(tooth, nStage) == GetStageMatrix(tooth, nStage - 1))
        return {};
    return step;
}

std::map<int, std::vector<int>> CaseAligners::GetCoveredTeeth() const
{
    std::map<int, std::vector<int>> found;
    if (!bModelsBuilt)
        return found;
    // One that stays where it is has lost nothing: its neighbour has moved along its side, and that one's
    // gum.
    const auto hasMoved = [this](uint32_t nNumber, int nStage) {
        const GeometryObject* pTooth =
            document_.GetToothObjectByIndex(Geometry::GetIndexOfFdiNumber(nNumber));
        // Looks for a shown step in this stage or an earlier one. If the last was in stage 2, a
        // model of stage 5 leads back over 4 and 3 to 2, and the tooth counts. Arriving at 0 means
        // that it hasn't moved yet.
        while (pTooth && nStage > 0 && !GetShownStep(*pTooth, nStage))
            --nStage;
        return pTooth && nStage > 0;
    };
    for (const auto& [code, mesh] : mapStageMeshes) {
        const auto nStage = static_cast<int>(code % MostStageModels);
        for (const uint32_t nNumber : mesh.coveredTeeth) {
            if (hasMoved(nNumber, nStage))
                found[static_cast<int>(nNumber)].push_back(nStage);
        }
    }
    return found;
}

std::vector<int> CaseAligners::GetIdleStages(bool bUpper) const
{
    const std::vector<GeometryObject*> teeth = GetTeeth(bUpper ? UpperJawOnly : LowerJawOnly);
    std::vector<int> stages;
    // Stage 0 is the initial position and has no step to miss. A jaw without teeth has no stages,
    // so none_of isn't asked about an empty list.
    for (int nStage = 1; nStage < CountStages(bUpper); ++nStage) {
        if (std::ranges::none_of(
                teeth, [&](const auto* pTooth) { return GetShownStep(*pTooth, nStage).has_value(); }))
            stages.push_back(nStage);
    }
    return stages;
}

StepSize CaseAligners::GetLimits(double share) const
{
    return {document_.parameters.fMaxMovePerStep * share, document_.parameters.fMaxRotationPerStep * share};
}

bool CaseAligners::HasPlan() const
{
    return CountStages(true) + CountStages(false) > 0 &&
           !document_.parameters.stripping.vStageDistances.empty();
}

int CaseAligners::GetShownStage(bool bUpper) const
{
    // A current stage of 0 or more holds for both jaws; a negative one leaves each jaw its own.
    if (document_.nCurrentStage >= 0)
        return document_.nCurrentStage;
    return bUpper ? document_.nUpperStage : document_.nLowerStage;
}

std::vector<int> CaseAligners::GetUnmeasurableTeeth() const
{
    std::vector<int> numbers;
    for (const GeometryObject* pTooth : GetTeeth()) {
        Math::Matrix initial;
        // A tooth that still has its initial matrix has no way to divide and isn't named, even
        // without an axis. The number is in bits 8 to 15 of the code: 0x1500 gives 0x15, which is
        // tooth 21.
        if (!ToothWay(*pTooth).gauge.bHasAxis &&
            pTooth->GetInitialPositionMatrix(initial) != pTooth->parameters.matrix)
            numbers.push_back(pTooth->typeCode >> 8 & 0xFF);
    }
    std::ranges::sort(numbers);
    return numbers;
}

// A code without an object is answered with a default StepSize, so both results are set in any
// case.
void CaseAligners::GetBracketDisplacement(uint32_t code, const Math::Matrix& a, const Math::Matrix& b,
                                          float& maxDistance, float& planeCos) const
{
    const GeometryObject* pTooth = document_.GetGeometryObjectOfType(code);
    const StepSize size = pTooth ? ToothWay(*pTooth).gauge.Measure(a, b) : StepSize();
    maxDistance = static_cast<float>(size.fMove);
    planeCos = static_cast<float>(GetCosineOfAngle(size.fTurn));
}

void CaseAligners::GetBracketStageDisplacement(uint32_t code, uint32_t nPosition, float& maxDistance,
                                               float& planeCos) const
{
    Math::Matrix start, pose;
    // For an unknown code both matrices stay at their defaults. That does no harm, as
    // GetBracketDisplacement looks the code up again and then doesn't use them.
    if (const GeometryObject* pTooth = document_.GetGeometryObjectOfType(code)) {
        const ToothWay way(*pTooth);
        start = way.start;
        pose = way.GetPose(nPosition);
    }
    GetBracketDisplacement(code, start, pose, maxDistance, planeCos);
}

MovementStatistics CaseAligners::GetBracketMovementStatistics()
{
    // Emptied first, so that a tooth which is no longer planned leaves no entry behind.
    mapToothMovements.clear();
    for (const GeometryObject* pTooth : GetTeeth()) {
        const StepSize whole = ToothWay(*pTooth).Measure();
        mapToothMovements[static_cast<uint32_t>(pTooth->typeCode)] = {static_cast<float>(whole.fMove),
                                                                      static_cast<float>(whole.fTurn)};
    }
    // Both blends are the whole way, so the stage selector has no influence here, unlike in
    // GetBracketStageStatistics.
    return GetStatistics(document_, BothJaws, {WholeWay, WholeWay, 0});
}

MovementStatistics CaseAligners::GetBracketStageStatistics(JawChoice jaw) const
{
    return GetStatistics(document_, jaw, document_.idTriple);
}

// Switching off only sets the pivot index back and leaves the points as they are. Switching on
// computes the root pivots of teeth with reference points anew, then those of the groups from
// their sums.
void CaseAligners::SetRotationCentresFromBrackets(bool bOn, History::HistorySet* pSet)
{
    auto pOwnSet = std::make_unique<History::HistorySet>();
    struct Sum {
        Math::Point centres;
        float fCount = 0;
    };
    std::map<const Geometry::Item3D*, Sum> sums;
    for (const Geometry::GeometryObjectRef& pObject : document_.vObjects) {
        // Has to come before the parameters change, or the set would hold the new state instead of
        // the old one.
        pObject->RecordState(pSet ? pSet : pOwnSet.get());
        Geometry::GeometryObjectParameters& object = pObject->parameters;
        object.pivotIndex = bOn ? RootPivot : DefaultPivot;
        if (!bOn)
            continue;
        Math::Point& centre = object.pivotPoints[RootPivot];
        const Brackets::ToothBracket* pBracket = GetBracketOf(document_, pObject);
        if (pBracket && pBracket->HasReferencePoints()) {
            ApplicationSettings::GetInstance()->SetToothValue(
                pObject->typeCode >> 8 & 0xFF,
                2 * Distance(pBracket->GetBracketPoint(0), pBracket->GetBracketPoint(1)));
            Math::Matrix transform, carrier;
            pObject->GetCarrierMatrix(carrier);
            const Math::Point placed = pObject->GetReferencePoint(centre) * pObject->GetTransform(transform);
            // The object keeps its centre with the carrier taken out, so that centre times carrier
            // gives placed again. The sum takes placed itself, because centres relative to
            // different carriers have no common middle.
            centre = placed * Inverse(carrier);
            object.thirdStudyFlag = true;
            Sum& sum = sums[document_.GetRootGroup(pObject)];
            sum.centres += placed;
            ++sum.fCount;
        } else if (centre == Math::Point()) {
            // Nobody knows its root: the handles stay where they are.
            centre = object.pivotPoints[DefaultPivot];
        }
        // Reached also where an earlier centre was kept, so after switching on the two pivots are
        // equal in each object.
        object.pivotPoints[CopiedPivot] = centre;
    }
    for (const auto& pGroup : document_.vGroups) {
        Geometry::GeometryGroupParameters& group = pGroup->parameters;
        group.pivotIndex = bOn ? RootPivot : DefaultPivot;
        // A sum comes into being together with its first count, so the divisor is at least 1.
        // Teeth placed at x = 2 and x = 6 give their group 4. The sums are kept by root group; a
        // group that finds none keeps its centre, or takes its default pivot if it has no centre
        // yet.
        if (const auto found = sums.find(pGroup.get()); found != sums.end())
            group.pivotPoints[RootPivot] = found->second.centres / found->second.fCount;
        else if (bOn && group.pivotPoints[RootPivot] == Math::Point())
            group.pivotPoints[RootPivot] = group.pivotPoints[DefaultPivot];
    }
    History::HistoryStack::Instance()->AddSet(std::move(pOwnSet));
    // The document is told last, when objects and groups both have their new pivots.
    document_.ObjectAppearanceChanged();
    document_.ObjectChanged();
}

void CaseAligners::Clear()
{
    mapUpperStageNames.clear();
    mapLowerStageNames.clear();
    vCombinedStages.clear();
    mapToothMovements.clear();
    vPreviewCodes.clear();
    mapStageMeshes.clear();
    sPatientNumber.clear();
    agreedNumber.reset();
    bNumberProposed = false;
    labelSize = {};
    bStagesCalculated = bOtherLimitsTyped = false;
    // The meshes are gone, so builtAfterEdit has to go with the flag; it would still name an edit
    // to which models belong.
    OutdateModels();
    bLabelPlacementPending = true;
}

// Takes over names, limits and distances, but neither the stages in the teeth nor models, labels
// and patient number. Whether the stages count as calculated stays as it was.
void CaseAligners::CopyFrom(const Geometry::Geometry& source)
{
    const CaseAligners& other = source.GetAligners();
    mapUpperStageNames = other.mapUpperStageNames;
    mapLowerStageNames = other.mapLowerStageNames;
    vCombinedStages = other.vCombinedStages;
    Geometry::GeometryParameters& parameters = document_.parameters;
    parameters.fMaxMovePerStep = source.parameters.fMaxMovePerStep;
    parameters.fMaxRotationPerStep = source.parameters.fMaxRotationPerStep;
    parameters.fMaxStripping = source.parameters.fMaxStripping;
    parameters.stripping = source.parameters.stripping;
    // The stage tables still show the former plan and learn from this that they have to be
    // rebuilt.
    bStagesChanged = true;
}

// A tag that isn't handled here is no error: nothing is read and the answer is true.
bool CaseAligners::LoadKIRUSection(uint8_t, const Utils::Chunk& chunk)
{
    switch (chunk.nTag) {
    case StageMatricesId:
        return LoadSharedChunk(document_, chunk, "GEOMETRYOBJECT_ALIGNERSMATRICES",
                               LoadChunkGEOMETRYOBJECT_ALIGNERSMATRICES);
    case StageDistancesId:
        return LoadSharedChunk(document_, chunk, "GEOMETRYOBJECT_ALIGNERS_DISTANCES",
                               LoadChunkGEOMETRYOBJECT_ALIGNERS_DISTANCES);
    case SetupDistancesId:
        return LoadSharedChunk(document_, chunk, "GEOMETRYOBJECT_SETUP_DISTANCES",
                               LoadChunkGEOMETRYOBJECT_SETUP_DISTANCES);
    case LimitsId:
        return LoadSharedChunk(document_, chunk, "AlignersParameters", LoadKIRUAlignersParameters);
    default:
        return true;
    }
}

// Has to handle the same tags as LoadKIRUSection. One that is missing here would report success
// with nothing written.
bool CaseAligners::SaveKIRUSection(uint32_t nTag, QIODevice& file) const
{
    switch (nTag) {
    case StageMatricesId:
        return SaveStageMatrices(file, document_, GetModelFileObjects(document_));
    case StageDistancesId:
        return SaveStageDistances(file, document_);
    case SetupDistancesId:
        return SaveSetupDistances(file, document_);
    case LimitsId:
        return SaveAlignersParameters(file, document_);
    default:
        return true;
    }
}

} // namespace Kiru::Aligners

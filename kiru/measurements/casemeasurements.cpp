/*
 * Keeps the lists of a case's measurements, planes, guides and notes in step with the document as
 * its objects change. Lookups by place or pointer give null or NoPoint for what isn't there, and
 * CopyFrom chains two of them to carry plane references from one document to another. Whoever gets
 * a history set records into it before the change; Clear, CopyFrom, MoveWithJaws and ForgetJaw
 * take no set and record nothing. The state holds places in the lists, so it is reset or copied
 * together with them.
 */
#include "kiru/measurements/casemeasurements.h"

#include "kiru/geometry/document/geometry.h"
#include "kiru/history/commands/measurementcommands.h"
#include "kiru/history/historyset.h"
#include "kiru/measurements/kinds/planemeasurements.h"

#include <algorithm>

namespace Kiru::Measurements
{

CaseMeasurements::CaseMeasurements(Geometry::Geometry& document)
    : CasePart(document), vAnalyses(CreateAnalyses(&document)), symetry(document)
{
}

CaseMeasurements::~CaseMeasurements() = default;

void CaseMeasurements::RecordState(History::HistorySet* pSet)
{
    using History::Measurements::HistoryCommandMeasurementState;
    if (pSet)
        pSet->Add(std::make_unique<HistoryCommandMeasurementState>(pSet, &document_, this));
}

CustomPlane* CaseMeasurements::GetCustomPlane(uint32_t nIndex) const
{
    return nIndex < vCustomPlanes.size() ? vCustomPlanes[nIndex].get() : nullptr;
}

// Compares addresses, so a plane with equal data in another document isn't found.
uint32_t CaseMeasurements::GetCustomPlaneIndex(const CustomPlane* pPlane) const
{
    const auto found = std::ranges::find(vCustomPlanes, pPlane, &Utils::Ref<CustomPlane>::get);
    return found == vCustomPlanes.end() ? NoPoint : static_cast<uint32_t>(found - vCustomPlanes.begin());
}

CustomPlane* CaseMeasurements::GetProjectionPlane(uint32_t nMode) const
{
    // Checked before the flags are read, since the mode less one is the index into them.
    if (nMode < FreeProjection || nMode > LowerProjection)
        return nullptr;
    const auto found = std::ranges::find_if(
        vCustomPlanes, [nMode](const CustomPlane* pPlane) { return pPlane->data.referenceFlags[nMode - 1]; });
    return found == vCustomPlanes.end() ? nullptr : found->get();
}

bool CaseMeasurements::IsSymetryCurrent() const
{
    return dynamic_cast<const SymetryAnalyse*>(&GetCurrentAnalysis()) != nullptr;
}

// Relies on CreateAnalyses putting the PAR index last, as it is declared; the cast doesn't check
// it. An analysis added after it would break this.
PARIndexAnalyse& CaseMeasurements::GetParIndex() const
{
    return static_cast<PARIndexAnalyse&>(*vAnalyses.back());
}

// Gives plain pointers that hold nothing alive, so use them before the lists or the macro programs
// change.
std::vector<Measurement*> CaseMeasurements::GetFreeMeasurements() const
{
    std::vector<Measurement*> measurements(vMeasurements.begin(), vMeasurements.end());
    for (const MacroProgram& program : macros.programs) {
        for (const MacroProgramStep& step : program.steps) {
            if (step.measurement)
                measurements.push_back(step.measurement);
        }
    }
    return measurements;
}

void CaseMeasurements::RemapMeasurementObjects(uint32_t nLowerCode, uint32_t nUpperCode,
                                               History::HistorySet* pSet)
{
    for (const auto& [id, pMeasurement] : mToothMeasurements) {
        // Width and height of a tooth lead to the same index: 4 stays 4, and 80 - 76 is 4 too. A
        // number between teeth, such as 60, stays beyond the teeth.
        const uint32_t nTooth = id >= FirstHeightId ? id - FirstHeightId : id;
        const uint32_t code = nTooth < ToothCount ? document_.GetToothTypeFromIndex(nTooth) : NoPoint;
        const bool bOfTooth = nTooth < ToothCount && document_.GetGeometryObjectOfType(code);
        // With the tooth's code given for both jaws, the points go to the tooth whichever jaw they
        // were on. Where the tooth has no object of its own, the jaw codes are used.
        pMeasurement->RemapObjectIds(bOfTooth ? code : nLowerCode, bOfTooth ? code : nUpperCode, pSet);
    }
    for (Measurement* pMeasurement : GetFreeMeasurements())
        pMeasurement->RemapObjectIds(nLowerCode, nUpperCode, pSet);
    for (const auto& pPlane : vCustomPlanes)
        pPlane->RemapObjectIds(nLowerCode, nUpperCode, pSet);
    for (const auto& pGuide : vGuideLines)
        pGuide->RemapObjectIds(nLowerCode, nUpperCode, pSet);
    // Recorded as a whole before its points change, because the loop below remaps them without a
    // set.
    if (pSet)
        symetry.Record(pSet);
    for (auto* pPoints : {&symetry.data.axisPoints, &symetry.data.upperPoints, &symetry.data.lowerPoints}) {
        for (Math::GeometryObjectPoint& point : *pPoints)
            RemapObjectId(point, nLowerCode, nUpperCode);
    }
}

void CaseMeasurements::Clear()
{
    vMeasurements.clear();
    vCustomPlanes.clear();
    vGuideLines.clear();
    mToothMeasurements.clear();
    mRegions.clear();
    // The analyses themselves live as long as this object; just the scores are case data.
    GetParIndex().scores = PARIndexAnalyse::NoScores;
    symetry.data = {};
    macros = {};
    state = {};
    pRegionStroke_.reset();
    meshSection_ = {};
}

// The source must be another document, since Clear comes before the first copy.
void CaseMeasurements::CopyFrom(const Geometry::Geometry& source)
{
    const CaseMeasurements& other = source.GetMeasurements();
    Clear();
    // Planes come first: the measurements copied below look up theirs by place, so a reference to
    // the source's plane 1 becomes one to plane 1 here.
    for (const auto& pPlane : other.vCustomPlanes) {
        vCustomPlanes.push_back(
            Utils::MakeRef<CustomPlane>(&document_, L"", Math::GeometryObjectPoint(), pPlane->GetKind()));
        vCustomPlanes.back()->data = pPlane->data;
    }
    const auto copy = [&](const Measurement& measurement) {
        Utils::Ref<Measurement> pCopy = measurement.Clone();
        pCopy->SetOwner(&document_);
        for (PlaneReference& reference : pCopy->GetPlanes())
            reference.pPlane = GetCustomPlane(other.GetCustomPlaneIndex(reference.pPlane));
        return pCopy;
    };
    for (const auto& pMeasurement : other.vMeasurements)
        vMeasurements.push_back(copy(*pMeasurement));
    for (const auto& [id, pMeasurement] : other.mToothMeasurements)
        mToothMeasurements[id] = copy(*pMeasurement);
    // The copied steps still refer to the source's measurements until the loop gives each its own
    // copy.
    macros = other.macros;
    for (MacroProgram& program : macros.programs) {
        for (MacroProgramStep& step : program.steps) {
            if (step.measurement)
                step.measurement = copy(*step.measurement);
        }
    }
    for (const auto& pGuide : other.vGuideLines)
        vGuideLines.emplace_back(Utils::MakeRef<GuideLine>(&document_))->data = pGuide->data;
    for (const auto& [id, pNote] : other.mRegions)
        AddRegion(id).data = pNote->data;
    GetParIndex().scores = other.GetParIndex().scores;
    symetry.data = other.symetry.data;
    state = other.state;
    // The copied state still points to the source's pending measurement, which must not take
    // points picked here.
    state.pPending = {};
}

// Moves the picked points that lie in a chosen jaw, so a measurement across both jaws changes its
// length when one of them moves.
void CaseMeasurements::MoveWithJaws(const Math::Matrix& m, bool bUpper, bool bLower)
{
    const auto move = [&](Math::GeometryObjectPoint& point, bool bSet) {
        if (bSet && LiesInJaws(point, bUpper, bLower))
            point.ptPosition = point.ptPosition * m;
    };
    const auto moveAll = [&](std::span<MeasuredPoint> points) {
        for (MeasuredPoint& measured : points)
            move(measured.point, measured.picked);
    };
    for (const auto& [id, pMeasurement] : mToothMeasurements)
        moveAll(pMeasurement->data.points);
    for (Measurement* pMeasurement : GetFreeMeasurements())
        moveAll(pMeasurement->data.points);
    for (const auto& pGuide : vGuideLines)
        moveAll(pGuide->data.points);
    for (const auto& pPlane : vCustomPlanes) {
        for (size_t i = 0; i < pPlane->data.points.size(); ++i)
            move(pPlane->data.points[i], pPlane->data.pointSet[i]);
    }
    for (auto* pPoints : {&symetry.data.axisPoints, &symetry.data.upperPoints, &symetry.data.lowerPoints}) {
        for (Math::GeometryObjectPoint& point : *pPoints)
            move(point, true);
    }
}

void CaseMeasurements::ForgetObject(uint32_t code, History::HistorySet* pSet)
{
    const uint32_t nTooth = document_.GetToothSlot(code);
    if (nTooth >= ToothCount)
        return;
    // Takes the records when the caller wants none, as ClearDependents needs a set; it is
    // discarded on return.
    History::HistorySet dropped;
    GetToothMeasurement(nTooth)->Disable(pSet ? pSet : &dropped);
    ClearDependents(nTooth, pSet ? *pSet : dropped);
}

void CaseMeasurements::ForgetJaw(bool bUpper)
{
    const auto liesOnJaw = [bUpper](const Measurement& measurement) {
        // One picked point on the jaw is enough, so a measurement that spans both jaws goes with
        // either.
        return std::ranges::any_of(measurement.data.points, [bUpper](const MeasuredPoint& point) {
            return point.picked && LiesInJaws(point.point, bUpper, !bUpper);
        });
    };
    std::erase_if(mToothMeasurements, [&](const auto& standard) {
        const uint32_t id = standard.first;
        const uint32_t nTooth = id >= FirstHeightId ? id - FirstHeightId : id;
        // The first half of the tooth indices is the upper jaw. Height 76 is tooth 0 and goes with
        // the upper jaw even when it has no points.
        return (nTooth < ToothCount && (nTooth < ToothCount / 2) == bUpper) || liesOnJaw(*standard.second);
    });
    std::erase_if(vMeasurements, [&](const auto& pMeasurement) { return liesOnJaw(*pMeasurement); });
    // The places in it may lie beyond the shortened lists, and the pending measurement may be
    // gone.
    state = {};
}

} // namespace Kiru::Measurements

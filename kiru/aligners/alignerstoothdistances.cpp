/*
 * Measures how deep neighbouring teeth overlap, in the stages of the aligner plan or in the named
 * positions, and gives the tables to the document. FillStageRows and calculateSetupDistances turn
 * pairs and their placements into probes, Measure fills in the depths that aren't known yet, and
 * depths below 0 are then written into the rows. The setup rows go straight into the case, while
 * the stage rows wait in vStageRows_ until StrippingThreadEnd copies them. SetObject has to come
 * before CompleteStageRows when the pairs of one tooth are to be measured anew.
 */
#include "kiru/aligners/alignerstoothdistances.h"

#include "kiru/aligners/overlapdepth.h"
#include "kiru/aligners/toothway.h"
#include "kiru/aligners/workerjob.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <map>
#include <optional>

namespace Kiru::Aligners
{

using Geometry::GeometryObject;
using Geometry::ToothDistances;

namespace
{

constexpr uint32_t ScannedPosition = 1;

/// The one with the lower code first.
struct Neighbours {
    const GeometryObject* pFirst;
    const GeometryObject* pSecond;

    Geometry::ToothPair GetKey() const { return {pFirst->typeCode, pSecond->typeCode}; }
};

// A pair is taken only from the tooth with the lower code, so two teeth that name each other don't
// come twice. The jaw is checked for that first tooth alone.
std::vector<Neighbours> FindNeighbours(const Geometry::Geometry& document, JawChoice jaw)
{
    std::vector<Neighbours> pairs;
    for (const GeometryObject* pTooth : document.GetAligners().GetTeeth(jaw)) {
        for (const GeometryObject* pOther :
             document.GetAdjacentTeeth(static_cast<uint32_t>(pTooth->typeCode))) {
            if (IsPlannedTooth(pOther) && pTooth->typeCode < pOther->typeCode)
                pairs.push_back({pTooth, pOther});
        }
    }
    return pairs;
}

} // namespace

/// Two teeth in the places that they have from the first of these rows until before the last.
struct AlignersToothDistancesObject::Probe {
    Neighbours teeth;
    Math::Matrix firstPlace;
    Math::Matrix secondPlace;
    size_t nBegin;
    size_t nEnd;
    // The depth comes from an earlier table, and Measure leaves it alone.
    bool bKnown = false;
    // Below 0 for an overlap; anything else gets no entry in the rows.
    float fDepth = 0;
};

// Where callers chain it with ||, the first condition that fails ends the run with a single
// returnError and without finished().
bool AlignersToothDistancesObject::Check(bool bHolds, const QString& error)
{
    if (!bHolds)
        emit returnError(error);
    return bHolds;
}

void AlignersToothDistancesObject::reportProgress(qlonglong nPercent)
{
    emit setProgress(nPercent);
}

void AlignersToothDistancesObject::reportTitleChange(const std::wstring& title)
{
    emit setWindowTitle(QString::fromStdWString(title));
}

void AlignersToothDistancesObject::SetObject(uint32_t typeCode)
{
    reportProgress(0);
    if (Check(pDocument_, tr("No geometry loaded")))
        pObject_ = pDocument_->GetGeometryObjectOfType(typeCode);
}

void AlignersToothDistancesObject::Measure(std::vector<Probe>& probes,
                                           const std::function<QString(size_t)>& getTitle)
{
    constexpr size_t Batch = 96;
    // The order by first row lets the titles count upwards. It has to be settled before open takes
    // pointers into the vector.
    std::ranges::stable_sort(probes, {}, &Probe::nBegin);
    std::vector<Probe*> open;
    for (Probe& probe : probes) {
        if (!probe.bKnown)
            open.push_back(&probe);
    }
    // Each tooth is prepared once, however many probes it is in. All keys are inserted before the
    // parallel blocks start, so these never change the map itself: first each fills its own
    // optional, later they only read.
    std::map<const GeometryObject*, std::optional<MeasuredTooth>> teeth;
    for (const Probe* pProbe : open) {
        teeth.try_emplace(pProbe->teeth.pFirst);
        teeth.try_emplace(pProbe->teeth.pSecond);
    }
    // The job uses locals by reference, and the callers read the depths right after Measure, so it
    // has to be over when RunBehind returns.
    RunBehind(pHost_, tr("Calculating aligners distances"), [&] {
        std::vector<decltype(teeth)::value_type*> toMeasure;
        for (auto& tooth : teeth)
            toMeasure.push_back(&tooth);
        Utils::ForBlocks(toMeasure.size(), 1,
                         [&](size_t i, size_t) { toMeasure[i]->second.emplace(*toMeasure[i]->first); });
        for (size_t nDone = 0; nDone < open.size();) {
            reportTitleChange(getTitle(open[nDone]->nBegin).toStdWString());
            const size_t nCount = std::min(Batch, open.size() - nDone);
            Utils::ForBlocks(nCount, 1, [&](size_t i, size_t) {
                Probe& probe = *open[nDone + i];
                probe.fDepth = GetOverlapDepth(*teeth.at(probe.teeth.pFirst), probe.firstPlace,
                                               *teeth.at(probe.teeth.pSecond), probe.secondPlace);
            });
            nDone += nCount;
            // Stops at 99, as the slots report 100 only after the rows are stored. With 200 open
            // probes the batches of 96, 96 and 8 give 47, 95 and 99. With none open the loop
            // doesn't run, so nothing is divided by 0.
            const auto nPercent = static_cast<int>(99 * nDone / open.size());
            reportProgress(nPercent);
            if (pHost_)
                pHost_->SetValue(nPercent);
        }
        if (pHost_)
            pHost_->SetValue(100);
    });
}

void AlignersToothDistancesObject::FillStageRows(JawChoice jaw, std::span<const ToothDistances> known)
{
    const CaseAligners& aligners = pDocument_->GetAligners();
    const int nUpper = jaw == LowerJawOnly ? 0 : aligners.CountStages(true);
    const int nLower = jaw == UpperJawOnly ? 0 : aligners.CountStages(false);
    const int nRows = std::max(nUpper, nLower);

    std::vector<Probe> probes;
    for (const Neighbours& teeth : FindNeighbours(*pDocument_, jaw)) {
        // A jaw without stages stands still through all of them.
        const int nOwn = teeth.pFirst->IsUpperJawObject() ? nUpper : nLower;
        // With 5 upper stages and no lower ones, a lower pair runs through 5 rows with unchanged
        // places and becomes one probe for rows 0 to 4. With 3 lower stages it ends at row 2, and
        // rows 3 and 4 get no entry for it.
        for (int nStage = 0; nStage < (nOwn > 0 ? nOwn : nRows); ++nStage) {
            const auto nRow = static_cast<size_t>(nStage);
            Probe probe{teeth, aligners.GetStageMatrix(*teeth.pFirst, nStage),
                        aligners.GetStageMatrix(*teeth.pSecond, nStage), nRow, nRow + 1};
            // Stage 0 always starts a new probe, so back() belongs to the same pair here. Equal
            // places in rows 3 and 4 are measured once, as a probe with nBegin 3 and nEnd 5.
            if (nStage > 0 && probe.firstPlace == probes.back().firstPlace &&
                probe.secondPlace == probes.back().secondPlace) {
                ++probes.back().nEnd;
                continue;
            }
            probe.bKnown = nRow < known.size() && teeth.pFirst != pObject_ && teeth.pSecond != pObject_;
            if (probe.bKnown) {
                // The table holds overlaps only, so a pair that is missing from a known row has
                // none and gets 0.
                const auto found = known[nRow].mapDistances.find(teeth.GetKey());
                probe.fDepth = found == known[nRow].mapDistances.end() ? 0 : found->second;
            }
            probes.push_back(probe);
        }
    }
    Measure(probes, [jaw](size_t nRow) {
        const QString title = jaw == BothJaws       ? tr("Calculating step") + " "
                              : jaw == UpperJawOnly ? tr("Calculating ") + tr(" upper step ")
                                                    : tr("Calculating ") + tr(" lower step ");
        return title + QString::number(nRow + 1);
    });

    vStageRows_.clear();
    for (int nRow = 0; nRow < nRows; ++nRow)
        vStageRows_.emplace_back(nRow);
    for (const Probe& probe : probes) {
        for (size_t nRow = probe.nBegin; nRow < probe.nEnd && probe.fDepth < 0; ++nRow)
            vStageRows_[nRow].mapDistances[probe.teeth.GetKey()] = probe.fDepth;
    }
}

void AlignersToothDistancesObject::CalculateStages(JawChoice jaw)
{
    if (!Check(pDocument_, tr("No geometry loaded")))
        return;
    const CaseAligners& aligners = pDocument_->GetAligners();
    const bool bStages = (jaw != LowerJawOnly && aligners.CountStages(true) > 0) ||
                         (jaw != UpperJawOnly && aligners.CountStages(false) > 0);
    if (!Check(!aligners.GetTeeth(jaw).empty(), tr("No teeth")) || !Check(bStages, tr("No aligners")))
        return;
    // With an empty table nothing is known, so each pair is measured, whatever object is set.
    FillStageRows(jaw, {});
    StrippingThreadEnd();
    reportProgress(100);
    emit finished();
}

void AlignersToothDistancesObject::calculateSetupDistances()
{
    if (!Check(pDocument_, tr("No geometry loaded")) || !Check(!pDocument_->names.empty(), tr("No setup")) ||
        !Check(!pDocument_->GetAligners().GetTeeth().empty(), tr("No teeth")))
        return;
    std::vector<ToothDistances> rows;
    std::vector<Probe> probes;
    const std::vector<Neighbours> pairs = FindNeighbours(*pDocument_, BothJaws);
    for (const auto& position : pDocument_->names) {
        const uint32_t id = position.first;
        if (id == ScannedPosition)
            continue;
        const auto getPlace = [&](const GeometryObject* pTooth) {
            // The stored matrices of the current position may be behind.
            Math::Matrix place = pTooth->parameters.matrix;
            return id == pDocument_->currentPositionId ? place : pTooth->GetStoredMatrix(place, id);
        };
        // rows.size() is the index of the row that is added after this loop; added earlier, it
        // would shift the probes by one.
        for (const Neighbours& teeth : pairs)
            probes.push_back(
                {teeth, getPlace(teeth.pFirst), getPlace(teeth.pSecond), rows.size(), rows.size() + 1});
        rows.emplace_back(id);
    }
    Measure(probes, [this](size_t) {
        return tr("Calculating stripping for ") + "\n" + QString::fromStdWString(pDocument_->sCaseName);
    });
    for (const Probe& probe : probes) {
        if (probe.fDepth < 0)
            rows[probe.nBegin].mapDistances[probe.teeth.GetKey()] = probe.fDepth;
    }
    // The case keeps its old table until everything is measured.
    pDocument_->parameters.stripping.vPositionDistances = std::move(rows);
    reportProgress(100);
    emit finished();
}

void AlignersToothDistancesObject::CompleteStageRows()
{
    // The span points into the case's own table. That stays unchanged during the run, because the
    // results go to vStageRows_.
    FillStageRows(BothJaws, pDocument_->parameters.stripping.vStageDistances);
}

void AlignersToothDistancesObject::calculateStrippingForObject()
{
    if (!Check(pDocument_, tr("No geometry loaded")) || !Check(pObject_, tr("No object fount")))
        return;
    CompleteStageRows();
    emit finished();
}

void AlignersToothDistancesObject::StrippingThreadEnd()
{
    // Empty rows, before a run or when no jaw has stages, leave the table of the case as it is.
    if (Check(pDocument_, tr("No geometry loaded")) && !vStageRows_.empty())
        pDocument_->parameters.stripping.vStageDistances = vStageRows_;
}

} // namespace Kiru::Aligners

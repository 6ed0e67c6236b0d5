/*
 * Measures how far planned teeth overlap and turns the depths into amounts to strip.
 * AlignersToothDistancesObject does the work for the stages, and its results are read back from
 * parameters.stripping.vStageDistances; a tooth in the current position is measured here and kept
 * in vPositionDistances. In both tables a negative value is an overlap, and the key is the pair of
 * tooth codes with the smaller one first, so a lookup has to sort its pair the same way.
 */
#include "kiru/aligners/alignerstoothdistances.h"
#include "kiru/aligners/casealigners.h"
#include "kiru/aligners/overlapdepth.h"
#include "kiru/aligners/toothway.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/history/applicationhooks.h"

#include <algorithm>
#include <cmath>

namespace Kiru::Aligners
{

using Geometry::GeometryObject;
using Geometry::ToothDistances;

// Rounds an overlap to tenths, halves upwards: -0.23 gives trunc(-2.8) = -2 and so 0.2, while
// -0.25 gives trunc(-3.0) = -3 and so 0.3. For teeth that are apart the result would be negative
// or zero, and the max makes it 0.
double GetReduction(float fDepth)
{
    return std::max(0.0, -std::trunc(static_cast<double>(10 * fDepth) - 0.5) / 10);
}

void CaseAligners::UpdateToothDistances(const GeometryObject* pTooth)
{
    AlignersToothDistancesObject worker(&document_);
    if (pTooth) {
        worker.SetObject(static_cast<uint32_t>(pTooth->typeCode));
        worker.calculateStrippingForObject();
    } else {
        worker.CompleteStageRows();
    }
    worker.StrippingThreadEnd();
}

void CaseAligners::RecalculateToothDistances(GeometryObject* pTooth)
{
    if (!pTooth)
        return;
    UpdateToothDistances(pTooth);
    bStagesChanged = true;
    ApplicationHooks::Get()->UpdateViews();
}

QString CaseAligners::CalculateToothDistances(Utils::Progress* pHost)
{
    const bool bUpper = CountStages(true) > 0, bLower = CountStages(false) > 0;
    // Declared before the worker, so that it outlives the connection that writes to it. If several
    // errors come in, the last one is returned; an empty string means success.
    QString failure;
    AlignersToothDistancesObject worker(&document_, pHost);
    QObject::connect(&worker, &AlignersToothDistancesObject::returnError,
                     [&failure](const QString& error) { failure = error; });
    if (bUpper && bLower)
        worker.calculateAlignersDistances();
    else if (bUpper || bLower)
        worker.calculateOnePart(bUpper);
    bStagesChanged = true;
    return failure;
}

double CaseAligners::GetStageReduction(int nStage, uint32_t code, uint32_t otherCode) const
{
    const std::vector<ToothDistances>& rows = document_.parameters.stripping.vStageDistances;
    if (nStage < 0 || nStage >= std::ssize(rows))
        return 0;
    const auto& depths = rows[static_cast<size_t>(nStage)].mapDistances;
    const auto found = depths.find(std::minmax(code, otherCode));
    return found == depths.end() ? 0 : GetReduction(found->second);
}

double CaseAligners::GetLargestReduction(uint32_t code, uint32_t otherCode) const
{
    // Nothing is stripped at the start, which has no aligner.
    const auto nRows = static_cast<int>(document_.parameters.stripping.vStageDistances.size());
    // Row 0 is read only when it is the sole row.
    double largest = 0;
    for (int nStage = nRows > 1 ? 1 : 0; nStage < nRows; ++nStage)
        largest = std::max(largest, GetStageReduction(nStage, code, otherCode));
    return largest;
}

void CaseAligners::CalculatePenetrationDepths(GeometryObject* pTooth)
{
    if (!IsPlannedTooth(pTooth))
        return;
    std::vector<ToothDistances>& rows = document_.parameters.stripping.vPositionDistances;
    const auto found = std::ranges::find(rows, document_.currentPositionId, &ToothDistances::nRow);
    ToothDistances& row = found != rows.end() ? *found : rows.emplace_back(document_.currentPositionId);
    const auto code = static_cast<uint32_t>(pTooth->typeCode);
    // The tooth's old entries must go first: below, a pair is stored only while it overlaps, so a
    // neighbour that has come free would otherwise keep its former depth.
    std::erase_if(row.mapDistances, [code](const auto& entry) {
        return entry.first.first == code || entry.first.second == code;
    });
    const MeasuredTooth tooth(*pTooth);
    for (const GeometryObject* pOther : document_.GetAdjacentTeeth(code)) {
        Math::Matrix place, otherPlace;
        const float fDepth = GetOverlapDepth(MeasuredTooth(*pOther), pOther->GetTransform(otherPlace), tooth,
                                             pTooth->GetTransform(place));
        if (fDepth < 0)
            row.mapDistances[std::minmax(pTooth->typeCode, pOther->typeCode)] = fDepth;
    }
}

} // namespace Kiru::Aligners

/*
 * Runs the steps chosen in ContourSteps on copies of the contours and of the object list, and
 * writes the outcome back in one go. DoThreadJob fills teeth_ and objects_ from the document, and
 * RunSteps then traces, clips and closes on these members. Finish acts only after success: it lets
 * Commit put contours, axes, objects and stage into the document and record them in the history
 * set. The steps hand work on to each other through teeth_ and objects_, so their order matters.
 */
#include "kiru/contours/jobs/geometryjobcontour.h"

#include "kiru/contours/casecontours.h"
#include "kiru/contours/markedteeth.h"
#include "kiru/contours/toothcontour.h"
#include "kiru/contours/tracing/construction.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/utils/log.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <new>

namespace Kiru::Geometry
{

void GeometryJobContour::SetParameters(const ContourSteps& steps, History::HistorySet* pSet, bool bPush)
{
    steps_ = steps;
    pHistorySet = pSet;
    bPushToHistory = bPush;
}

void GeometryJobContour::DoThreadJob()
try {
    if (!pGeometry || (pGeometry->GetContours().mToothContours.empty() && !steps_.bAllowNoContours &&
                       !steps_.bCheckBrackets))
        return SetSucceeded(false);
    TakeSnapshot();
    const auto nTeeth = static_cast<int>(
        std::ranges::count_if(teeth_, [](const auto& entry) { return !entry.second.contour.empty(); }));
    // Tracing counts one step for each of the 32 tooth places, clipping one and the cones two for
    // each tooth with a contour. Clipping and cones for 10 teeth give 10 * (1 + 2) + 1 = 31. The
    // extra one keeps the range above zero when no other step counts.
    const int nSteps = 32 * steps_.bContourThreads + nTeeth * (steps_.bClipTeeth + 2 * steps_.bAddCones) + 1;
    SetProgressRange(0, nSteps);
    const Utils::ProgressGuard guard(pProgress, static_cast<uint32_t>(nSteps));
    SetSucceeded(RunSteps());
} catch (const std::bad_alloc&) {
    // Memory that runs out halfway ends as a failed job, so Finish commits nothing of the
    // half-done copies.
    Utils::Log("GeometryJobContour::DoThreadJob Memory error");
    SetSucceeded(false);
}

void GeometryJobContour::TakeSnapshot()
{
    // This copies the list, not the meshes. Steps may add, drop or replace entries, but a change
    // made through an entry would reach the document's own object.
    objects_ = pGeometry->vObjects;
    for (const auto& [nTooth, pContour] : pGeometry->GetContours().mToothContours)
        teeth_[nTooth] = {{nTooth, pContour->aPoints, Contours::GetToothPoints(*pGeometry, nTooth)},
                          pContour->bBuilt};
}

bool GeometryJobContour::RunSteps()
{
    // Tracing comes first because the planes cut along the contours in teeth_, and clipping comes
    // before the cones because AddCones closes the open teeth it finds in objects_.
    if (steps_.bContourThreads)
        RunContourThreads();
    if (steps_.bClipTeeth && !ClipTeethByTeethContour()) {
        Utils::Log("GeometryJobContour::ClipTeethByTeethContour() failed");
        return false;
    }
    if (steps_.bAddCones)
        AddCones();
    if (steps_.bManualContour && !CreateToothContourManualMode(pGeometry->parameters.nContourTooth)) {
        Utils::Log("GeometryJobContour::CreateToothContourManualMode() failed");
        return false;
    }
    // Without the check this starts as true and the loop is skipped; with it, the first marked
    // tooth ends the search.
    bool bMarked = !steps_.bCheckBrackets;
    for (uint32_t nTooth = 0; nTooth < 32 && !bMarked; ++nTooth)
        bMarked = Contours::GetToothPoints(*pGeometry, nTooth).IsMarked();
    return bMarked;
}

// No entry is null: teeth without a contour share one empty chain. The others point into teeth_,
// so the table shows later changes there and must not outlive it.
Contours::ContourTable GeometryJobContour::GetContourTable() const
{
    // The model file keeps no empty contours; a missing tooth has to count the same after it was opened
    // again.
    static const Contours::Chain none;
    Contours::ContourTable table;
    table.fill(&none);
    for (const auto& [nTooth, tooth] : teeth_)
        table[nTooth] = &tooth.contour;
    return table;
}

void GeometryJobContour::BuildToothContour(Tooth& tooth, const Contours::JawSurface& jaw,
                                           const std::optional<Contours::ToothPoints>& seeds)
{
    // Seeds have a tooth traced anew even if it is built already. Without them only a contour that
    // has points but isn't built yet is worked on.
    if (!seeds && (tooth.bBuilt || tooth.contour.empty()))
        return;
    Contours::Chain contour =
        seeds ? Contours::TraceFromSeeds(jaw, *seeds) : Contours::TraceThroughPoints(jaw, tooth.contour);
    if (contour.empty())
        return;
    tooth.contour = std::move(contour);
    tooth.points = seeds.value_or(tooth.points);
    // The axis is found from the new contour and the new points, so both are set before it.
    tooth.points.axis = Contours::FindToothAxis(jaw, tooth.contour, tooth.points);
    tooth.bBuilt = tooth.bTraced = true;
}

void GeometryJobContour::RunContourThreads()
{
    Contours::CaseContours& contours = pGeometry->GetContours();
    std::array<std::optional<Contours::ToothPoints>, 32> seeds;
    // All entries are made here, in one thread, because a map can't take new ones while the blocks
    // below look theirs up with at().
    for (uint32_t nTooth = 0; nTooth < 32; ++nTooth) {
        seeds[nTooth] = Contours::GetSeeds(*pGeometry, nTooth);
        if (contours.FindJaw(nTooth < 16))
            teeth_[nTooth].nIndex = nTooth;
    }
    Utils::ForBlocks(2, 1, [&](size_t nJaw, size_t) {
        const auto pJaw = contours.GetJawSurface(nJaw == 0);
        Utils::ForBlocks(pJaw ? 16 : 0, 1, [&](size_t i, size_t) {
            // The upper jaw has the indices 0 to 15 and the lower 16 to 31: nJaw 1 and i 3 give
            // tooth 19.
            const auto nTooth = static_cast<uint32_t>(16 * nJaw + i);
            if (steps_.teeth[nTooth])
                BuildToothContour(teeth_.at(nTooth), *pJaw, seeds[nTooth]);
            StepProgress();
        });
    });
}

bool GeometryJobContour::CreateToothContourManualMode(uint32_t nTooth)
{
    const auto found = teeth_.find(nTooth);
    if (found == teeth_.end())
        return false;
    Tooth& tooth = found->second;
    if (const auto pJaw = pGeometry->GetContours().GetJawSurface(tooth.IsUpper()))
        BuildToothContour(tooth, *pJaw, {});
    // A contour that was built before this job counts as success too, though nothing is traced
    // then.
    return tooth.bBuilt;
}

void GeometryJobContour::Finish()
{
    if (IsSucceeded())
        ChangeDocument([this](History::HistorySet& set) { Commit(set); });
}

void GeometryJobContour::Commit(History::HistorySet& set)
{
    Contours::CaseContours& contours = pGeometry->GetContours();
    for (auto& [nTooth, tooth] : teeth_) {
        // This comes before the test below, so that teeth which only got an entry in
        // RunContourThreads have a contour in the document as well.
        Contours::ToothContour& contour = contours.EnsureContour(nTooth, set);
        if (!tooth.bTraced && !tooth.bPointsChanged)
            continue;
        // The seeds may be named after their tooth, which is no object yet.
        for (Math::GeometryObjectPoint& point : tooth.contour)
            point.nObjectId = Contours::GetJawCode(tooth.IsUpper());
        // The state is recorded before the points are overwritten; afterwards the old contour
        // would be gone.
        contour.RecordState(&set);
        contour.aPoints = tooth.contour;
        // Clipping alone changes no more than the points; only tracing has found a new axis.
        if (tooth.bTraced) {
            contour.bBuilt = true;
            Contours::UpdateToothAxis(*pGeometry, nTooth, tooth.points.axis, set);
            pGeometry->SetTool(NoTool, &set);
        }
    }
    if (steps_.bClipTeeth || steps_.bAddCones)
        ExchangeObjects(objects_, set);
    if (steps_.bAddCones) {
        // Recording and keeping have to come before the clearing, which leaves nothing to take
        // them from.
        contours.RecordContours(set);
        contours.KeepCutContours();
        contours.mToothContours.clear();
    }
    // The furthest step decides: with both clipping and cones the stage becomes Segmented, not
    // TeethClipped.
    if (steps_.bAddCones || steps_.bClipTeeth || steps_.bSetStage3)
        pGeometry->SetSegmentationStage(steps_.bAddCones    ? Contours::Segmented
                                        : steps_.bClipTeeth ? Contours::TeethClipped
                                                            : Contours::EditingCones,
                                        &set);
}

} // namespace Kiru::Geometry

/*
 * Runs a contour job as part of its own work, to make a case ready for the editing of contours.
 * DoThreadJob prepares the surfaces of both jaws and traces, and Finish commits the traced
 * contours into the caller's set before the teeth are painted. The set is held by reference, so it
 * has to outlive the job.
 */
#include "kiru/contours/jobs/gj_segmentation.h"

#include "kiru/contours/casecontours.h"
#include "kiru/geometry/document/geometry.h"
#include "kiru/utils/parallel.h"

namespace Kiru::Geometry
{

GJ_Segmentation::GJ_Segmentation(Geometry* pDocument, bool bContouring, bool bColouring,
                                 History::HistorySet& set, const Contours::ToothSet& teeth)
    : GeometryJob(pDocument), contouring(bContouring), colouring(bColouring), historySet(set),
      contourJob(pDocument)
{
    // A case without contours is allowed, so it doesn't fail the tracing.
    contourJob.SetParameters({.bContourThreads = true, .bAllowNoContours = true, .teeth = teeth}, &set,
                             false);
}

void GJ_Segmentation::DoThreadJob()
{
    SetProgressRange(0, 3);
    StepProgress();
    // What takes long of the colouring too.
    if (contouring || colouring)
        Utils::ForBlocks(2, 1,
                         [this](size_t nJaw, size_t) { pGeometry->GetContours().GetJawSurface(nJaw == 0); });
    StepProgress();
    if (contouring)
        contourJob.DoThreadJob();
    SetSucceeded(contourJob.IsSucceeded());
    StepProgress();
}

void GJ_Segmentation::Finish()
{
    Contours::CaseContours& contours = pGeometry->GetContours();
    if (contouring) {
        contourJob.Finish();
        contours.SetSegmentationMode(Contours::CorrectUpperContours, &historySet, false);
    }
    // Comes after the commit, so that the teeth are painted by the contours just traced.
    if (colouring)
        contours.ColourTeeth();
}

} // namespace Kiru::Geometry

#pragma once

#include "kiru/contours/jobs/geometryjobcontour.h"

namespace Kiru::Geometry
{

/// Prepares the editing of contours: traces the marked ones of these teeth, and paints the teeth. All but the
/// colours is recorded in the set.
class GJ_Segmentation final : public GeometryJob
{
public:
    GJ_Segmentation(Geometry* pDocument, bool bContouring, bool bColouring, History::HistorySet& set,
                    const Contours::ToothSet& teeth = Contours::ToothSet().set());

    void DoThreadJob() override;

private:
    void Finish() override;

    bool contouring;
    bool colouring;
    History::HistorySet& historySet;
    GeometryJobContour contourJob;
};

} // namespace Kiru::Geometry

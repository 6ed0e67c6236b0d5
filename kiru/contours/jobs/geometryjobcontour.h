#pragma once

#include "kiru/contours/jobs/toothjob.h"
#include "kiru/contours/tracing/jawsurface.h"

#include <map>

namespace Kiru::Geometry
{

/// What a contour job is to do, in the order in which it does it.
struct ContourSteps {
    /// Not together with both the clipping and the cones.
    bool bSetStage3 = false;
    /// Traces every marked tooth anew, and builds the contours that were only clicked.
    bool bContourThreads = false;
    /// Cuts the teeth out with planes, exactly along their contours. One that can't be freed stays in the
    /// gum.
    bool bClipTeeth = false;
    /// Closes the teeth that are cut out. The contours leave the case.
    bool bAddCones = false;
    /// Builds the chosen tooth's contour through its points.
    bool bManualContour = false;
    /// Succeeds only when a tooth is marked.
    bool bCheckBrackets = false;
    /// Else a case without contours fails, but for that check.
    bool bAllowNoContours = false;
    /// Those that are traced.
    Contours::ToothSet teeth = Contours::ToothSet().set();
};

/// Builds contours, and makes teeth of them. A job that fails changes nothing; single teeth don't fail it,
/// but are named.
class GeometryJobContour final : public ToothJob
{
public:
    explicit GeometryJobContour(Geometry* pDocument) : ToothJob(pDocument, nullptr) {}

    /// A set stays the caller's.
    void SetParameters(const ContourSteps& steps, History::HistorySet* pSet, bool bPush);
    void DoThreadJob() override;
    void Finish() override;

private:
    struct Tooth : Contours::OutlinedTooth {
        bool bBuilt = false;
        /// By this job.
        bool bTraced = false;
        bool bPointsChanged = false;
    };

    // geometryjobcontour.cpp
    void TakeSnapshot();
    bool RunSteps();
    void RunContourThreads();
    bool CreateToothContourManualMode(uint32_t nTooth);
    /// Without seeds through its points, unless it is built. One for which no way is found stays as it is.
    static void BuildToothContour(Tooth& tooth, const Contours::JawSurface& jaw,
                                  const std::optional<Contours::ToothPoints>& seeds);
    Contours::ContourTable GetContourTable() const;
    void Commit(History::HistorySet& set);

    // geometryjobcontour_teeth.cpp
    bool ClipTeethByTeethContour();
    bool ClipByContours(bool bUpper);
    void AddCones();
    /// The open teeth of a jaw, as one hidden object.
    GeometryObjectRef CreateSubObjectCliped(bool bUpper, const std::vector<GeometryObject*>& teeth) const;

    ContourSteps steps_;
    /// By tooth index; also of the contours that have no points.
    std::map<uint32_t, Tooth> teeth_;
    std::vector<GeometryObjectRef> objects_;
};

} // namespace Kiru::Geometry

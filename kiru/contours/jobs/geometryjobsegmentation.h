#pragma once

#include "kiru/contours/jobs/toothjob.h"
#include "kiru/contours/tracing/toothregions.h"

namespace Kiru::Geometry
{

/// Finds the faces within the contours, and paints them or cuts them out.
class GeometryJobSegmentation final : public ToothJob
{
public:
    enum Mode {
        /// All objects make way for an open tooth for each contour and a closed gum for each jaw. A tooth
        /// whose contour doesn't close it off stays in the gum and is named, as a marked one without contour
        /// is. It fails when all contours are like that.
        ClipTeeth,
        /// On clean jaws. Nothing is recorded.
        ColourAllTeeth,
        /// The current tooth and its neighbours; all other colours stay.
        ColourSelectedTooth,
    };

    GeometryJobSegmentation(Geometry* pDocument, Mode mode, History::HistorySet* pSet)
        : ToothJob(pDocument, pSet), mode_(mode)
    {
    }

    void DoThreadJob() override;

    /// Of those that were cut out, the ones whose contour runs across their crown.
    std::vector<uint32_t> aDividedTeeth;

private:
    struct Jaw {
        bool bUpper = false;
        GeometryObject* pObject = nullptr;
        /// Its mesh without small holes, which a crown goes on round across. None when nothing is cut.
        MeshArrays scan;
        std::shared_ptr<const Contours::JawSurface> pSurface;
        std::vector<Contours::OutlinedTooth> teeth;
        std::vector<Contours::Region> regions;
        std::vector<GeometryObjectRef> results;
        /// For each tooth.
        std::vector<uint8_t> isDivided;
        bool bGumClosed = false;
    };

    void Finish() override;
    void ForBothJaws(const std::function<void(Jaw&)>& work);
    void LeaveOutOpenContours(Jaw& jaw);
    void Clip(Jaw& jaw);
    void Paint(const Jaw& jaw);

    Mode mode_;
    std::array<Jaw, 2> jaws_;
};

} // namespace Kiru::Geometry

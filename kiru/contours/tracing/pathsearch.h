#pragma once

#include "kiru/contours/toothpoints.h"
#include "kiru/contours/tracing/crownframe.h"
#include "kiru/contours/tracing/jawsurface.h"

#include <optional>
#include <vector>

namespace Kiru::Contours
{

/// Finds the cheapest ways along the edges of a jaw, which are those through its grooves. Each thread has its
/// own; a search costs as much as the part of the jaw that it looks at.
class GeometryObjectHelperData
{
public:
    explicit GeometryObjectHelperData(const JawSurface& jaw);

    /// The next search stays within the region, and forgets the limits below.
    void ClearShortestPathVertexDat(const Ball& region);
    /// Keeps the way above the plane, so that the way back takes the other side of the tooth.
    void ExcludeBeyondSegmentPlane(const PlaneD& plane) { side_ = plane; }
    /// Keeps it out of the fissures of the biting surface and near the tooth. Both are made dear, not
    /// forbidden: the groove beside a crowded neighbour can lie under the crown. The frame is kept until the
    /// next limits are set.
    void ExcludeCrownCore(const CrownFrame& crown) { pCrown_ = &crown; }

    /// Appends the vertices after the start, up to the end. False, and nothing appended, without a way.
    bool FindPath(std::vector<uint32_t>& path, uint32_t nStart, uint32_t nEnd);
    bool FindPathOnAllModel(std::vector<uint32_t>& path, uint32_t nStart, uint32_t nEnd);
    /// Between the corners nearest to two points, on all of the jaw if need be, and where there is another
    /// way not along the paths that were found so before.
    void FindPathBetweenPoints(Chain& chain, const Math::GeometryObjectPoint& a,
                               const Math::GeometryObjectPoint& b);

private:
    struct ShortestPathVertexData {
        uint32_t nVertex;
        bool bAllowed;
        float fWeight;
        bool bSettled = false;
        uint32_t nPrevious = NoIndex;
        float fDistance = FLT_MAX;
    };
    /// Good until the next call.
    ShortestPathVertexData& Meet(uint32_t nVertex);

    const JawSurface& jaw_;
    Ball region_;
    std::optional<PlaneD> side_;
    const CrownFrame* pCrown_ = nullptr;
    /// Of the vertices that the search has met, and the place of each vertex among them.
    std::vector<ShortestPathVertexData> aVertexData;
    std::vector<uint32_t> places_;
    std::vector<bool> trodden_;
};

} // namespace Kiru::Contours

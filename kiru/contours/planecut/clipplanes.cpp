#include "kiru/contours/planecut/clipplanes.h"

#include "kiru/math/angles.h"
#include "kiru/utils/log.h"

#include <algorithm>
#include <cmath>
#include <optional>

namespace Kiru::Contours
{

namespace
{

/// By ten degrees more to either side in turn, up to the half turn.
constexpr int Turns = 35;

/// From the point above a clip plane to the one below it. Of its two faces, the one whose corners run that
/// way lies behind it, as the contour runs.
struct CrossedEdge {
    uint32_t nAbove;
    uint32_t nBelow;

    friend bool operator==(const CrossedEdge&, const CrossedEdge&) = default;
};

/// One segment of the contour.
struct ClipPlaneRecord {
    PointD ptStart;
    PointD ptEnd;
    /// That of the start, as it was numbered before any cut.
    uint32_t nFace = 0;
    VectorD vNormal;
    PlaneD planeEnd;
    PlaneD planeClip;
    std::vector<CrossedEdge> aCrossedEdges;
    /// The points of its cut, from joint to joint once the neighbours are cut too.
    std::vector<uint32_t> aCutEdges;

    VectorD GetDirection() const { return Math::GetUnit(ptEnd - ptStart); }
    void SetClipPlaneFromNormal(const VectorD& normal)
    {
        planeClip = MakePlane(ptEnd, ptStart + normal * 3, ptStart);
    }
    /// A cut that strays farther from the segment runs over something else.
    bool IsInSegment(const PointD& p) const
    {
        const double fLength = ptStart.Distance(ptEnd), fAlong = GetDirection().Dot(p - ptStart);
        return fAlong > -1 && fAlong < fLength + 1 && p.IsNear((ptStart + ptEnd) * 0.5, 2.5 * fLength + 1);
    }
};

/// Out of the surface: the mean of the faces beside the ends and the middle of the segment, the near ones
/// most.
VectorD ComputeSegmentNormal(const WorkMesh& mesh, const ClipPlaneRecord& record, const VectorD& ofEnds,
                             std::span<const uint32_t> area)
{
    const PointD middle = (record.ptStart + record.ptEnd) * 0.5;
    const Ball reach{middle, middle.Distance(record.ptEnd) + 1};
    VectorD sum;
    for (uint32_t f : area) {
        const Triangle t = mesh.GetTriangle(f);
        const PointD centroid = (t[0] + t[1] + t[2]) / 3;
        if (!reach.Contains(centroid) || ofEnds.Dot(mesh.GetOutwards(f)) < 0)
            continue;
        for (const PointD& x : {record.ptStart, middle, record.ptEnd}) {
            const PlaneD across = MakePlane(x, record.GetDirection());
            if (centroid.IsNear(x, 1) &&
                (AreSeparated(across, t[0], t[1]) || AreSeparated(across, t[0], t[2])))
                sum += mesh.GetOutwards(f) * (0.1 / std::max(0.1, centroid.Distance(x)));
        }
    }
    return Math::GetUnit(sum.LengthSquared() > 0 ? sum : ofEnds);
}

class ContourClipper
{
public:
    ContourClipper(WorkMesh& mesh, const Chain& contour, std::span<const uint32_t> area) : mesh_(mesh)
    {
        const size_t n = contour.size();
        std::vector<VectorD> normals;
        for (size_t i = 0; i < n; ++i) {
            const Math::GeometryObjectPoint &start = contour[i], &end = contour[(i + 1) % n];
            ClipPlaneRecord& record = aClipRecords.emplace_back();
            record.ptStart = start.ptPosition;
            record.ptEnd = end.ptPosition;
            record.nFace = start.nFaceIndex;
            normals.push_back(ComputeSegmentNormal(
                mesh, record, mesh.GetOutwards(start.nFaceIndex) + mesh.GetOutwards(end.nFaceIndex), area));
        }
        for (size_t i = 0; i < n; ++i) {
            ClipPlaneRecord& record = aClipRecords[i];
            record.vNormal = Math::GetUnit(normals[(i + n - 1) % n] + normals[i] + normals[(i + 1) % n]);
            if (record.vNormal.LengthSquared() == 0)
                Utils::Log("ERROR: Empty clip plane avg normal");
            record.SetClipPlaneFromNormal(record.vNormal);
            record.planeEnd = MakePlane(record.ptEnd, record.GetDirection() + GetNext(i).GetDirection());
        }
    }

    Ring Run()
    {
        for (size_t i = 0; i < aClipRecords.size(); ++i) {
            if (!FindClipPlane(i))
                return {};
            CutAlongClipPlane(i);
        }
        Ring cut;
        for (const ClipPlaneRecord& record : aClipRecords)
            cut.insert(cut.end(), record.aCutEdges.begin(), record.aCutEdges.end() - 1);
        return cut;
    }

private:
    ClipPlaneRecord& GetPrevious(size_t i)
    {
        return aClipRecords[(i + aClipRecords.size() - 1) % aClipRecords.size()];
    }
    ClipPlaneRecord& GetNext(size_t i) { return aClipRecords[(i + 1) % aClipRecords.size()]; }

    bool FindClipPlane(size_t i)
    {
        ClipPlaneRecord& record = aClipRecords[i];
        const VectorD sideways = record.planeClip.vNormal;
        for (int nTurn = 0; nTurn < Turns; ++nTurn) {
            if (TestClip(i))
                return true;
            const int nDegrees = (nTurn / 2 + 1) * (nTurn % 2 == 0 ? 10 : -10);
            const double fAngle = Math::ToRadians(nDegrees);
            record.SetClipPlaneFromNormal(record.vNormal * std::cos(fAngle) + sideways * std::sin(fAngle));
        }
        Utils::Log("Something wrong if(dwPosition < 35) (2807) toothcontour.cpp dwPosition = %d", Turns);
        return false;
    }

    PointD GetCutPoint(const PlaneD& plane, const CrossedEdge& edge) const
    {
        // A little off the ends, so that no face is left without area.
        const double fAbove = plane.Evaluate(mesh_[edge.nAbove]), fBelow = plane.Evaluate(mesh_[edge.nBelow]);
        return mesh_[edge.nAbove] + (mesh_[edge.nBelow] - mesh_[edge.nAbove]) *
                                        std::clamp(fAbove / (fAbove - fBelow), 0.001, 0.999);
    }

    /// The edge of a line of points that the plane crosses nearest to the place.
    std::optional<CrossedEdge> FindLink(const PlaneD& plane, std::span<const uint32_t> line,
                                        const PointD& place) const
    {
        std::optional<CrossedEdge> link;
        for (size_t k = 1; k < line.size(); ++k) {
            if (!AreSeparated(plane, mesh_[line[k - 1]], mesh_[line[k]]))
                continue;
            const CrossedEdge edge = IsBelow(plane, mesh_[line[k]]) ? CrossedEdge{line[k - 1], line[k]}
                                                                    : CrossedEdge{line[k], line[k - 1]};
            if (!link || GetCutPoint(plane, edge).Distance(place) < GetCutPoint(plane, *link).Distance(place))
                link = edge;
        }
        return link;
    }

    /// Where the cut of the first segment enters the face of its start.
    std::optional<CrossedEdge> FindEntry(const ClipPlaneRecord& record) const
    {
        const Corners corners = mesh_.GetCorners(record.nFace);
        for (size_t k = 0; k < 3; ++k) {
            const uint32_t a = corners[k], b = corners[(k + 1) % 3];
            if (IsBelow(record.planeClip, mesh_[a]) && !IsBelow(record.planeClip, mesh_[b]))
                return CrossedEdge{b, a};
        }
        return {};
    }

    /// Follows the plane from face to face: from the cut before it to the one after it or, while there is
    /// none, a little beyond the end of the segment.
    bool TestClip(size_t i)
    {
        ClipPlaneRecord& record = aClipRecords[i];
        const PlaneD& plane = record.planeClip;
        const bool bLast = i + 1 == aClipRecords.size();
        const auto first =
            i == 0 ? FindEntry(record) : FindLink(plane, GetPrevious(i).aCutEdges, record.ptStart);
        const auto last = FindLink(plane, GetNext(i).aCutEdges, record.ptEnd);
        if (!first || (bLast && !last))
            return false;
        record.aCrossedEdges = {*first};
        for (CrossedEdge edge = *first;;) {
            const uint32_t f = mesh_.FindFaceByEdge(edge.nBelow, edge.nAbove);
            if (f == NoIndex)
                return false;
            const uint32_t nThird = mesh_.GetCornersFrom(f, edge.nBelow)[2];
            (IsBelow(plane, mesh_[nThird]) ? edge.nBelow : edge.nAbove) = nThird;
            if (std::ranges::find(record.aCrossedEdges, edge) != record.aCrossedEdges.end())
                return false;
            record.aCrossedEdges.push_back(edge);
            const PointD p = GetCutPoint(plane, edge);
            if (bLast ? edge == *last : record.planeEnd.Evaluate(p) > 0.1)
                return true;
            if (!record.IsInSegment(p))
                return false;
        }
    }

    void CutAlongClipPlane(size_t i)
    {
        ClipPlaneRecord& record = aClipRecords[i];
        std::vector<uint32_t> cut;
        for (const CrossedEdge& edge : record.aCrossedEdges) {
            cut.push_back(mesh_.SplitEdge(edge.nAbove, edge.nBelow, GetCutPoint(record.planeClip, edge)));
            SplitNeighbourCutEdge(edge, cut.back());
        }
        // What the neighbours have cut beyond the joints is no part of the line.
        if (std::vector<uint32_t>& before = GetPrevious(i).aCutEdges; !before.empty())
            before.erase(std::ranges::find(before, cut.front()) + 1, before.end());
        if (std::vector<uint32_t>& after = GetNext(i).aCutEdges; !after.empty())
            after.erase(after.begin(), std::ranges::find(after, cut.back()));
        record.aCutEdges = std::move(cut);
    }

    void SplitNeighbourCutEdge(const CrossedEdge& edge, uint32_t nNew)
    {
        for (ClipPlaneRecord& record : aClipRecords) {
            const auto found = std::ranges::adjacent_find(record.aCutEdges, [&edge](uint32_t a, uint32_t b) {
                return edge == CrossedEdge{a, b} || edge == CrossedEdge{b, a};
            });
            if (found != record.aCutEdges.end())
                record.aCutEdges.insert(found + 1, nNew);
        }
    }

    WorkMesh& mesh_;
    std::vector<ClipPlaneRecord> aClipRecords;
};

} // namespace

Ring ClipToothByToothContour(WorkMesh& mesh, const Chain& contour, std::span<const uint32_t> area)
{
    return contour.size() < 3 ? Ring() : ContourClipper(mesh, contour, area).Run();
}

} // namespace Kiru::Contours

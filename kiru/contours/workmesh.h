#pragma once

#include "kiru/contours/spatial.h"
#include "kiru/math/meshrecords.h"

#include <span>
#include <vector>

namespace Kiru::Contours
{

/// Points in order along a border, against the corners of the faces there: a face on two of them that follow
/// each other winds as the surface does.
using Ring = std::vector<uint32_t>;

/// A mesh that is being cut and added to, and knows the faces at each point all the while. Points and faces
/// keep their numbers: removed faces are only marked.
class WorkMesh
{
public:
    /// The faces at a point, the newest first. Faces may be added and removed on the way.
    class FacesAt
    {
    public:
        FacesAt(const WorkMesh& mesh, uint32_t nCorner) : pMesh_(&mesh), nCorner_(nCorner) { SkipRemoved(); }
        FacesAt begin() const { return *this; }
        std::default_sentinel_t end() const { return {}; }
        bool operator==(std::default_sentinel_t) const { return nCorner_ == NoIndex; }
        bool empty() const { return nCorner_ == NoIndex; }
        uint32_t operator*() const { return nCorner_ / 3; }
        void operator++()
        {
            nCorner_ = pMesh_->nextCorners_[nCorner_];
            SkipRemoved();
        }

    private:
        void SkipRemoved()
        {
            while (nCorner_ != NoIndex && pMesh_->IsRemoved(nCorner_ / 3))
                nCorner_ = pMesh_->nextCorners_[nCorner_];
        }

        const WorkMesh* pMesh_;
        uint32_t nCorner_;
    };

    WorkMesh() = default;
    WorkMesh(std::span<const Geometry::Vertex> vertices, std::span<const Geometry::Face> faces);
    /// Of the faces that are left with this value and their points, with normals.
    Geometry::MeshArrays ToArrays(uint8_t nValue = 0) const;

    uint32_t GetPointCount() const { return static_cast<uint32_t>(points_.size()); }
    /// The removed ones included.
    uint32_t GetFaceCount() const { return static_cast<uint32_t>(faces_.size()); }
    const PointD& operator[](uint32_t v) const { return points_[v]; }
    void Move(uint32_t v, const PointD& place) { points_[v] = place; }
    uint32_t AddPoint(PointD place);

    /// A flat one doesn't count for the normals of its corners.
    uint32_t AddFace(uint32_t a, uint32_t b, uint32_t c, bool bSmooth = true);
    void RemoveFace(uint32_t f) { faces_[f].bRemoved = true; }
    void RemoveFacesAt(uint32_t v);
    bool IsRemoved(uint32_t f) const { return faces_[f].bRemoved; }
    bool IsSmooth(uint32_t f) const { return faces_[f].bSmooth; }
    /// Says which object the face is to go to; 0 at first.
    uint8_t GetValue(uint32_t f) const { return faces_[f].nValue; }
    void SetValue(uint32_t f, uint8_t nValue) { faces_[f].nValue = nValue; }
    /// Those that aren't removed.
    std::vector<uint32_t> GetFaces() const;
    Corners GetCorners(uint32_t f) const { return faces_[f].corners; }
    /// The same, beginning with this one.
    Corners GetCornersFrom(uint32_t f, uint32_t v) const
    {
        const auto& [a, b, c] = faces_[f].corners;
        return a == v ? Corners{a, b, c} : b == v ? Corners{b, c, a} : Corners{c, a, b};
    }
    Triangle GetTriangle(uint32_t f) const
    {
        const auto& [a, b, c] = faces_[f].corners;
        return {points_[a], points_[b], points_[c]};
    }
    /// Of length 1, looking out of the solid.
    VectorD GetOutwards(uint32_t f) const { return Math::GetUnit(GetAreaNormal(GetTriangle(f))); }

    FacesAt GetFacesAt(uint32_t v) const { return {*this, firstCorners_[v]}; }
    size_t CountFacesAt(uint32_t v) const;
    /// Each once, in ascending order.
    std::vector<uint32_t> GetFacesAt(std::span<const uint32_t> points) const;
    std::vector<uint32_t> GetPointsOf(std::span<const uint32_t> faces) const;
    std::vector<uint32_t> GetNeighbours(uint32_t v) const;
    /// The face whose corners run from the one point to the other, or NoIndex.
    uint32_t FindFaceByEdge(uint32_t nFrom, uint32_t nTo) const;
    bool HasEdge(uint32_t a, uint32_t b) const
    {
        return FindFaceByEdge(a, b) != NoIndex || FindFaceByEdge(b, a) != NoIndex;
    }
    /// The two follow each other in a ring.
    bool IsBorderEdge(uint32_t a, uint32_t b) const
    {
        return FindFaceByEdge(b, a) != NoIndex && FindFaceByEdge(a, b) == NoIndex;
    }
    /// The point after this one in its ring; NoIndex when it isn't on a border.
    uint32_t GetNextOnBorder(uint32_t v) const;
    /// Each border once. Where borders touch, they are parted at will.
    std::vector<Ring> FindBorderLoops() const;
    /// Of the closed line through the points.
    double GetLength(const Ring& ring) const;

    /// Each face at the edge becomes two like it, at a new point, which is returned.
    uint32_t SplitEdge(uint32_t a, uint32_t b, const PointD& place);
    /// The edge becomes its middle. False, and nothing changed, when a face would fold over or the surface be
    /// less whole than it is.
    bool CollapseEdge(uint32_t nKept, uint32_t nDropped);

private:
    struct WorkFace {
        Corners corners;
        bool bSmooth;
        bool bRemoved = false;
        uint8_t nValue = 0;
    };

    bool CanMergePoints(uint32_t a, uint32_t b) const;
    /// Of the faces at the point that don't have the other, if the point went there.
    bool WouldFold(uint32_t v, uint32_t nOther, const PointD& place) const;

    std::vector<PointD> points_;
    std::vector<WorkFace> faces_;
    /// The corners at each point as a linked list; corner i of face f is 3 f + i.
    std::vector<uint32_t> firstCorners_;
    std::vector<uint32_t> nextCorners_;
};

/// From the one place of a ring on to the other, both included.
template <typename Point>
std::vector<Point> GetArc(const std::vector<Point>& ring, size_t nFrom, size_t nTo)
{
    std::vector<Point> arc{ring[nFrom]};
    while (nFrom != nTo)
        arc.push_back(ring[nFrom = (nFrom + 1) % ring.size()]);
    return arc;
}

void SortAndUnique(std::vector<uint32_t>& numbers);

} // namespace Kiru::Contours

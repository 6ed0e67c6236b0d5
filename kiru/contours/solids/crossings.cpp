/*
 * Finds faces of a mesh that run through each other, mends them, and finds points of one solid
 * that lie inside another. Candidates come from a box hierarchy and are then decided by edges that
 * pierce triangles. RemoveCrossings repeats search and repair, first by smoothing, then by cutting
 * out and refilling, and after each repair searches the faces concerned against the whole mesh.
 * Points are rounded before the first search and after each smoothing, so even HasCrossings
 * changes the mesh.
 */
#include "kiru/contours/solids/crossings.h"

#include "kiru/contours/solids/cone.h"
#include "kiru/contours/workmeshrepair.h"
#include "kiru/mesh/boxhierarchy.h"
#include "kiru/utils/collectinblocks.h"

#include <algorithm>

namespace Kiru::Contours
{

namespace
{

using Math::BoundingBox;

/// Some faces of a mesh, to be found by their place.
class FaceIndex
{
public:
    FaceIndex(const WorkMesh& mesh, std::vector<uint32_t> faces) : faces_(std::move(faces))
    {
        boxes_.reserve(faces_.size());
        // Boxes and faces share their index, and the hierarchy reports that index. The boxes keep
        // the places the points had here, so a FaceIndex has to be built anew once they move.
        for (uint32_t f : faces_)
            boxes_.push_back(GetBox(mesh.GetTriangle(f)));
        hierarchy_ = Mesh::BoxHierarchy(boxes_);
    }

    template <typename Wanted, typename Visitor>
    void Visit(const Wanted& isWanted, const Visitor& visit) const
    {
        hierarchy_.Visit(isWanted, [&](uint32_t i) {
            if (isWanted(boxes_[i]))
                visit(faces_[i]);
        });
    }

    size_t GetGroupCount() const { return hierarchy_.GetGroupCount(); }
    /// Calls visit(face, other) for each face of the group and each whose box overlaps its own. Neighbours
    /// are looked for together.
    template <typename Visitor>
    void VisitAround(size_t nGroup, const Visitor& visit) const
    {
        const BoundingBox& region = hierarchy_.GetGroupBox(nGroup);
        std::vector<uint32_t> near;
        hierarchy_.Visit([&region](const BoundingBox& box) { return region.Overlaps(box); },
                         [&](uint32_t i) {
                             if (region.Overlaps(boxes_[i]))
                                 near.push_back(i);
                         });
        for (const uint32_t i : hierarchy_.GetGroup(nGroup)) {
            for (const uint32_t k : near) {
                if (boxes_[i].Overlaps(boxes_[k]))
                    visit(faces_[i], faces_[k]);
            }
        }
    }

private:
    std::vector<uint32_t> faces_;
    std::vector<BoundingBox> boxes_;
    Mesh::BoxHierarchy hierarchy_;
};

/// An edge of the first that has no corner of the second goes through it.
bool Pierces(const WorkMesh& mesh, uint32_t nFirst, uint32_t nSecond)
{
    // Faces with a common edge never count, as each edge of a triangle has one of those two
    // corners. With one common corner only the opposite edge is tried.
    const Corners own = mesh.GetCorners(nFirst), other = mesh.GetCorners(nSecond);
    const auto isShared = [&other](uint32_t v) { return v == other[0] || v == other[1] || v == other[2]; };
    for (size_t i = 0; i < 3; ++i) {
        const uint32_t a = own[i], b = own[(i + 1) % 3];
        if (!isShared(a) && !isShared(b) && IsPierced(mesh.GetTriangle(nSecond), mesh[a], mesh[b]))
            return true;
    }
    return false;
}

/// The suspects that cross a face, and those faces.
std::vector<uint32_t> FindCrossingFaces(const WorkMesh& mesh, std::vector<uint32_t> suspects,
                                        bool bSmoothFacesOnly)
{
    const auto isLeftOut = [&](uint32_t f) {
        return mesh.IsRemoved(f) || (bSmoothFacesOnly && !mesh.IsSmooth(f));
    };
    std::erase_if(suspects, isLeftOut);
    const FaceIndex index(mesh, suspects);
    const auto tryPair = [&mesh](uint32_t f, uint32_t g, std::vector<uint32_t>& found) {
        // Both ways, since an edge of f can go through g while no edge of g goes through f.
        if (Pierces(mesh, f, g) || Pierces(mesh, g, f))
            found.insert(found.end(), {f, g});
    };
    constexpr size_t GroupsAtOnce = 256, FacesAtOnce = 16384;
    auto crossing = Utils::CollectInBlocks<uint32_t>(
        index.GetGroupCount(), GroupsAtOnce, [&](size_t begin, size_t end, std::vector<uint32_t>& found) {
            for (size_t nGroup = begin; nGroup < end; ++nGroup) {
                index.VisitAround(nGroup, [&](uint32_t f, uint32_t g) {
                    // A pair is visited from both sides and a face also meets itself; this keeps
                    // each pair once.
                    if (g < f)
                        tryPair(f, g, found);
                });
            }
        });
    // Pairs of two suspects are done; what is left is each other face against the suspects.
    std::vector<bool> suspected(mesh.GetFaceCount());
    for (uint32_t f : suspects)
        suspected[f] = true;
    const auto withOthers = Utils::CollectInBlocks<uint32_t>(
        mesh.GetFaceCount(), FacesAtOnce, [&](size_t begin, size_t end, std::vector<uint32_t>& found) {
            for (auto f = static_cast<uint32_t>(begin); f < end; ++f) {
                if (suspected[f] || isLeftOut(f))
                    continue;
                const BoundingBox box = GetBox(mesh.GetTriangle(f));
                index.Visit([&box](const BoundingBox& other) { return box.Overlaps(other); },
                            [&](uint32_t g) { tryPair(f, g, found); });
            }
        });
    crossing.insert(crossing.end(), withOthers.begin(), withOthers.end());
    SortAndUnique(crossing);
    return crossing;
}

/// What crosses is decided on the points as they will be stored.
void RoundPoints(WorkMesh& mesh, const std::vector<uint32_t>& points)
{
    for (const uint32_t v : points)
        mesh.Move(v, Math::Point(mesh[v]));
}

BoundingBox GetExtent(const WorkMesh& mesh)
{
    // Inside out at first, so that the first point sets all six limits.
    BoundingBox box({FLT_MAX, FLT_MAX, FLT_MAX}, {-FLT_MAX, -FLT_MAX, -FLT_MAX}, 0);
    for (uint32_t v = 0; v < mesh.GetPointCount(); ++v)
        box.Extend(Math::Point(mesh[v]));
    return box;
}

} // namespace

bool HasCrossings(WorkMesh& mesh)
{
    const std::vector<uint32_t> faces = mesh.GetFaces();
    RoundPoints(mesh, mesh.GetPointsOf(faces));
    return !FindCrossingFaces(mesh, faces, false).empty();
}

bool RemoveCrossings(WorkMesh& mesh, std::vector<uint32_t> suspects, bool bSmoothFacesOnly,
                     const std::function<bool(uint32_t)>& isFixed)
{
    // Rounds 0 to 5 smooth, 6 to 13 cut out and refill, and round 14 only looks whether that was
    // enough.
    constexpr int SmoothingRounds = 6, Rounds = 14;
    RoundPoints(mesh, mesh.GetPointsOf(suspects));
    for (int nRound = 0;; ++nRound) {
        std::vector<uint32_t> crossing = FindCrossingFaces(mesh, suspects, bSmoothFacesOnly);
        if (crossing.empty() || nRound == Rounds)
            return crossing.empty();
        // The patch widens by a ring of faces after three rounds: none in rounds 0 to 2, one in 3
        // to 5, then anew none in 6 to 8, one in 9 to 11 and two in 12 and 13.
        for (int nRing = 0; nRing < (nRound < SmoothingRounds ? nRound : nRound - SmoothingRounds) / 3;
             ++nRing)
            crossing = mesh.GetFacesAt(mesh.GetPointsOf(crossing));
        if (nRound < SmoothingRounds) {
            std::vector<uint32_t> points = mesh.GetPointsOf(crossing);
            // Taken before the fixed points are dropped, so faces that crossed but can't move are
            // searched again.
            suspects = mesh.GetFacesAt(points);
            std::erase_if(points, isFixed);
            SmoothFacePoints(mesh, points, 0.1, 2);
            RoundPoints(mesh, points);
            continue;
        }
        for (uint32_t f : crossing) {
            // A face that touches a fixed point stays, even if it crosses another.
            if (std::ranges::none_of(mesh.GetCorners(f), isFixed))
                mesh.RemoveFace(f);
        }
        // Counted before the holes are closed: faces from this number on are the filling, and have
        // to be searched too.
        const uint32_t nKnown = mesh.GetFaceCount();
        if (!CloseMesh(mesh))
            return false;
        // Those removed above are passed over in the next search.
        suspects = std::move(crossing);
        for (uint32_t f = nKnown; f < mesh.GetFaceCount(); ++f)
            suspects.push_back(f);
    }
}

std::vector<Intrusion> FindIntrusions(const WorkMesh& solid, const WorkMesh& other, double fDepth)
{
    constexpr double Deepest = 3;
    const BoundingBox extent = GetExtent(other);
    if (!extent.Overlaps(GetExtent(solid)))
        return {};
    const FaceIndex index(other, other.GetFaces());
    std::vector<Intrusion> intrusions;
    for (uint32_t v = 0; v < solid.GetPointCount(); ++v) {
        const Math::Point p(solid[v]);
        if (!extent.Contains(p) || solid.GetFacesAt(v).empty())
            continue;
        // From inside, a ray leaves the solid once more than it enters it. It starts a little aside, so as
        // not to run through a corner that the two have in common.
        const PointD from = solid[v] + VectorD(1.3e-5, 0.7e-5, 0), to(from.x, from.y, extent.ptMax.z + 1);
        const BoundingBox ray(Math::Point(from), Math::Point(to), 0);
        // Flips with each face the upward ray goes through: once from inside a sphere, twice or
        // not at all from outside it.
        bool bInside = false;
        index.Visit([&ray](const BoundingBox& box) { return ray.Overlaps(box); },
                    [&](uint32_t f) { bInside ^= IsPierced(other.GetTriangle(f), from, to); });
        if (!bInside)
            continue;
        // The ball shrinks to the nearest face found so far, and the search skips boxes it no
        // longer meets: after a face at 1.2, only nearer ones matter. It starts at 3, so with an
        // fDepth of 0 or more a point further in than that gets no way out and isn't reported.
        Ball ball{solid[v], Deepest};
        VectorD wayOut;
        index.Visit([&ball](const BoundingBox& box) { return ball.Meets(box); },
                    [&](uint32_t f) {
                        const VectorD way = GetNearestPoint(other.GetTriangle(f), solid[v]) - solid[v];
                        if (way.Length() < ball.fRadius) {
                            ball.fRadius = way.Length();
                            wayOut = way;
                        }
                    });
        if (wayOut.Length() > fDepth)
            intrusions.push_back({v, wayOut});
    }
    return intrusions;
}

} // namespace Kiru::Contours

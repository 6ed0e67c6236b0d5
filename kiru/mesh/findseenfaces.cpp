/*
 * Decides for each asked face whether a straight view from one of the eyes reaches its middle. The
 * boxes of the valid faces go into one hierarchy, which the views share while they run in parallel
 * blocks. An eye has to stand on the outer side, and no other face may cross the view. A face
 * whose middle is covered counts as hidden, even if a corner shows.
 */
#include "kiru/mesh/findseenfaces.h"

#include "kiru/mesh/boxhierarchy.h"
#include "kiru/utils/parallel.h"
#include "kiru/utils/workarray.h"

#include <algorithm>

namespace Kiru::Mesh
{

namespace
{

using Math::PointD;

struct Triangle {
    Triangle(const Mesh& mesh, int f)
    {
        for (int i = 0; i < 3; ++i)
            corners[i] = PointD(mesh.GetVertexPosition(mesh.GetFace(f).nVertices[i]));
    }

    PointD GetMiddle() const { return (corners[0] + corners[1] + corners[2]) / 3; }
    /// Positive where the outer side is seen.
    double GetHeight(const PointD& p) const
    {
        // The distance times twice the area, so callers use just the sign. The corners (0,0,0),
        // (0,1,0), (1,0,0) run clockwise from above and give 1 for a point at height 1.
        return (corners[2] - corners[0]).Cross(corners[1] - corners[0]).Dot(p - corners[0]);
    }

    PointD corners[3];
};

/// A straight view from one place to another.
class Sight
{
public:
    Sight(const PointD& from, const PointD& to) : from_(from), to_(to) {}

    bool Meets(const Math::BoundingBox& box) const
    {
        double begin = 0, end = 1;
        // Narrows the stretch of the view, 0 at its start and 1 at its end, to the part between
        // two planes: from 0 to 10, a box from 2 to 4 leaves 0.2 to 0.4.
        const auto clip = [&](double low, double high, double from, double to) {
            const double first = (low - from) / (to - from), second = (high - from) / (to - from);
            begin = std::max(begin, std::min(first, second));
            end = std::min(end, std::max(first, second));
        };
        clip(box.ptMin.x, box.ptMax.x, from_.x, to_.x);
        clip(box.ptMin.y, box.ptMax.y, from_.y, to_.y);
        clip(box.ptMin.z, box.ptMax.z, from_.z, to_.z);
        return begin <= end;
    }

    bool Meets(const Triangle& face) const
    {
        if (!(face.GetHeight(from_) * face.GetHeight(to_) < 0))
            return false;
        const auto getSide = [&](int i) {
            return (to_ - from_).Cross(face.corners[i] - from_).Dot(face.corners[(i + 1) % 3] - from_);
        };
        // The signs tell on which side of each edge the view passes; all alike means through the
        // inside.
        const double a = getSide(0), b = getSide(1), c = getSide(2);
        return (a > 0 && b > 0 && c > 0) || (a < 0 && b < 0 && c < 0);
    }

private:
    PointD from_, to_;
};

} // namespace

std::vector<uint8_t> FindSeenFaces(const Mesh& mesh, std::span<const int> faces, std::span<const Point> eyes)
{
    if (faces.empty())
        return {};
    const std::vector<int> all = mesh.GetValidFaces();
    Utils::WorkArray<Math::BoundingBox> boxes(all.size());
    Utils::ForBlocks(boxes.size(), 16384, [&](size_t begin, size_t end) {
        for (size_t i = begin; i < end; ++i) {
            const auto& [a, b, c] = mesh.GetFace(all[i]).nVertices;
            boxes[i].Set(mesh.GetVertexPosition(a));
            boxes[i].Extend(mesh.GetVertexPosition(b));
            boxes[i].Extend(mesh.GetVertexPosition(c));
        }
    });
    const BoxHierarchy hierarchy(boxes);
    const auto isSeen = [&](int f, const PointD& eye) {
        const Triangle face(mesh, f);
        if (!(face.GetHeight(eye) > 0))
            return false;
        const Sight sight(eye, face.GetMiddle());
        bool bFree = true;
        hierarchy.Visit(
            [&](const Math::BoundingBox& box) { return bFree && sight.Meets(box); },
            [&](uint32_t k) { bFree = bFree && (all[k] == f || !sight.Meets(Triangle(mesh, all[k]))); });
        return bFree;
    };
    // Bytes, not bits, since blocks that run at once write neighbouring entries.
    std::vector<uint8_t> seen(faces.size());
    Utils::ForBlocks(faces.size(), 256, [&](size_t begin, size_t end) {
        for (size_t i = begin; i < end; ++i)
            seen[i] = std::ranges::any_of(eyes, [&](const Point& eye) { return isSeen(faces[i], eye); });
    });
    return seen;
}

} // namespace Kiru::Mesh

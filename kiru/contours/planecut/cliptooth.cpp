/*
 * Separates one tooth from the work mesh of its jaw by cutting along its contour and marking the
 * faces on the smaller side. The contour is first turned clockwise and bound to nearby faces,
 * because the cut starts from the face that a point names. The cut comes back as a ring of edges,
 * from which both sides are grown until one is complete. Its faces get a nonzero value, which also
 * keeps them out of the search for later teeth.
 */
#include "kiru/contours/planecut/cliptooth.h"

#include "kiru/contours/planecut/clipplanes.h"
#include "kiru/math/edgekey.h"
#include "kiru/utils/log.h"

#include <algorithm>
#include <unordered_set>

namespace Kiru::Contours
{

namespace
{

// Binds each point to the face with the nearest plane among those it lies over, if that is less
// than 3 away. With planes at 0.4 and 1.2 the first wins. Dropping points may leave fewer than
// three, for which the cut returns an empty ring.
void ValidateToothPoints(const WorkMesh& jaw, Chain& contour, std::span<const uint32_t> area)
{
    for (Math::GeometryObjectPoint& point : contour) {
        const Ball reach{point.ptPosition, 3};
        double fNearest = reach.fRadius;
        point.nFaceIndex = NoIndex;
        for (uint32_t f : area) {
            const Triangle t = jaw.GetTriangle(f);
            if (!(reach.Contains(t[0]) || reach.Contains(t[1]) || reach.Contains(t[2])))
                continue;
            const double fDistance = std::abs(jaw.GetOutwards(f).Dot(reach.ptCentre - t[0]));
            if (fDistance < fNearest && IsOverTriangle(t, reach.ptCentre)) {
                fNearest = fDistance;
                point.nFaceIndex = f;
            }
        }
    }
    std::erase_if(contour,
                  [](const Math::GeometryObjectPoint& point) { return point.nFaceIndex == NoIndex; });
}

/// Both sides of the cut grow face by face, so only as much of the jaw is looked at as the tooth is large.
/// Nothing when they meet.
std::vector<uint32_t> FindSmallerSide(const WorkMesh& jaw, const Ring& cut)
{
    // Each list is both the queue of its side and the result. A mark of 2 means that neither side
    // has reached the face.
    std::array<std::vector<uint32_t>, 2> sides;
    std::vector<uint8_t> marks(jaw.GetFaceCount(), 2);
    bool bMet = false;
    const auto take = [&](uint32_t f, uint8_t nSide) {
        if (f == NoIndex || jaw.GetValue(f) != 0 || marks[f] == nSide)
            return;
        bMet |= marks[f] != 2;
        marks[f] = nSide;
        sides[nSide].push_back(f);
    };
    std::unordered_set<uint64_t> barrier;
    for (size_t i = 0; i < cut.size(); ++i) {
        const uint32_t a = cut[i], b = cut[(i + 1) % cut.size()];
        barrier.insert(Math::GetEdgeKey(a, b));
        // The two directions of a cut edge give the faces on its two sides.
        take(jaw.FindFaceByEdge(a, b), 0);
        take(jaw.FindFaceByEdge(b, a), 1);
    }
    for (size_t k = 0; !bMet; ++k) {
        for (uint8_t nSide = 0; nSide < 2; ++nSide) {
            // A side with no face left to look at is complete, and as both advance in step it is
            // the smaller. A tooth of 300 faces ends the search at k = 300, however large the jaw
            // is.
            if (k == sides[nSide].size())
                return sides[nSide];
            const Corners corners = jaw.GetCorners(sides[nSide][k]);
            for (size_t i = 0; i < 3; ++i) {
                if (!barrier.contains(Math::GetEdgeKey(corners[i], corners[(i + 1) % 3])))
                    take(jaw.FindFaceByEdge(corners[(i + 1) % 3], corners[i]), nSide);
            }
        }
    }
    return {};
}

bool FindClipedTeeth(WorkMesh& jaw, const Ring& cut, uint8_t nValue)
{
    constexpr size_t FewestFaces = 101;
    const std::vector<uint32_t> faces = FindSmallerSide(jaw, cut);
    // 100 faces are too few, 101 are enough. Values are set only after this test.
    if (faces.size() < FewestFaces) {
        Utils::Log("ToothContour::FindClipedTeeth Failed 2");
        return false;
    }
    for (uint32_t f : faces)
        jaw.SetValue(f, nValue);
    return true;
}

} // namespace

std::vector<uint32_t> FindToothArea(const WorkMesh& jaw, const OutlinedTooth& tooth)
{
    const auto& measurement = tooth.points.measurement;
    Ball ball{tooth.points.GetCentre(tooth.contour), 0};
    for (const Math::GeometryObjectPoint& point :
         measurement ? std::span<const Math::GeometryObjectPoint>(*measurement) : tooth.contour)
        ball.fRadius =
            std::max(ball.fRadius, (measurement ? 2 : 3) * ball.ptCentre.Distance(point.ptPosition));
    std::vector<uint32_t> area = jaw.GetFaces();
    std::erase_if(area, [&](uint32_t f) {
        return !std::ranges::all_of(jaw.GetCorners(f), [&](uint32_t v) { return ball.Contains(jaw[v]); });
    });
    return area;
}

void SetContourClockWise(Chain& contour, const VectorD& axis)
{
    const size_t n = contour.size();
    const auto getStep = [&](size_t k) {
        return VectorD(contour[k % n].ptPosition - contour[(k + 1) % n].ptPosition);
    };
    VectorD winding;
    for (size_t k = 0; k < n; ++k)
        winding += getStep(k).Cross(getStep(k + 1));
    // Both steps are negated, which cancels out in the cross product. Seen from the axis tip, the
    // square (0,0), (1,0), (1,1), (0,1) sums to +4, so it is reversed to (0,0), (0,1), (1,1),
    // (1,0).
    if (winding.Dot(axis) > 0)
        std::reverse(contour.begin() + 1, contour.end());
}

bool ClipTooth(WorkMesh& jaw, OutlinedTooth& tooth)
{
    SetContourClockWise(tooth.contour, tooth.points.GetAxisDirection());
    const std::vector<uint32_t> area = FindToothArea(jaw, tooth);
    ValidateToothPoints(jaw, tooth.contour, area);
    const Ring cut = ClipToothByToothContour(jaw, tooth.contour, area);
    return !cut.empty() && FindClipedTeeth(jaw, cut, GetToothValue(tooth.nIndex));
}

} // namespace Kiru::Contours

/*
 * Continues the open border of a crown into a closed stub. MergeToothAndCone picks a tube that
 * fits the gum, adds its wall and flat end to the mesh, turns the tube's rim to face the border,
 * grows four rows of faces from the border towards it and stitches the last gap. Both rings have
 * to run the same way round, and the shares of the border's length tie their points together
 * throughout. The other public functions add rows at a border, smooth points and measure a tooth.
 */
#include "kiru/contours/solids/cone.h"

#include "kiru/contours/solids/borderframes.h"
#include "kiru/utils/log.h"

#include <algorithm>
#include <cmath>
#include <numbers>

namespace Kiru::Contours
{

namespace
{

constexpr size_t Sides = 36;

/// From the last to the first place where the plane cuts the contour.
VectorD GetChord(const Chain& contour, const PlaneD& plane)
{
    std::vector<PointD> crossings;
    for (size_t i = 1; i < contour.size(); ++i) {
        const PointD a = contour[i - 1].ptPosition, b = contour[i].ptPosition;
        if (AreSeparated(plane, a, b))
            crossings.push_back(GetCrossing(plane, a, b));
    }
    // On a winding contour with more crossings the ones between are ignored; a single crossing
    // gives a chord of no length.
    return crossings.empty() ? VectorD() : crossings.front() - crossings.back();
}

/// A tube around an axis, whose rim is open and whose end is flat.
struct Stump {
    /// Its middle lies so far above the rim.
    PointD centre;
    VectorD axis;
    double fLength;
    double fRadius;
    /// Across the axis.
    VectorD u;
    VectorD w;

    PointD GetPlace(size_t nSide, double fBelowRim, double fBeside = 0) const
    {
        const double fAngle = 2 * std::numbers::pi * static_cast<double>(nSide) / Sides;
        return centre - axis * (fLength + fBelowRim) +
               (u * std::cos(fAngle) + w * std::sin(fAngle)) * (fRadius + fBeside);
    }
};

/// As long as the gum has room for it, and as the tooth leans unless only an upright one has that room. Where
/// none has, the one that lies most in the gum.
Stump FindStump(const WorkMesh& mesh, const Ring& border, const OutlinedTooth& tooth, double fConeSize,
                const RootBed& bed)
{
    constexpr double RadiusShares[] = {0.15, 0.15, 0.15, 0.1625, 0.175, 0.175, 0.175, 0.15};
    constexpr double Sizes[] = {1, 0.85, 0.7, 0.55, 0.4, 0.25};
    // In millimetres. A tooth that moves doesn't take all of its gum along.
    constexpr double Room = 0.5;
    PointD middle;
    for (uint32_t v : border)
        middle += mesh[v] / static_cast<double>(border.size());
    const auto [fWidth, fAcross] = MeasureToothWidths(tooth, middle);
    const double fRadius = (fWidth + fAcross) * RadiusShares[tooth.nIndex % 8];

    Stump best;
    std::ptrdiff_t nMost = -1;
    // Each size is tried along the tooth's own axis and then upright before a smaller one, so an
    // upright stump of full size wins over a leaning one of 0.85 when only those two fit.
    for (const double fSize : Sizes) {
        for (const VectorD& axis : {tooth.points.GetAxisDirection(), bed.upright}) {
            // How far the border dips below its middle, against the axis. The centre is lowered by
            // that much, so the whole border lies above it or level with it.
            double fDepth = 0;
            for (uint32_t v : border)
                fDepth = std::max(fDepth, axis.Dot(middle - mesh[v]));
            const PointD centre = middle - axis * fDepth;
            const VectorD u =
                Math::GetUnit(GetFoot(MakePlane(centre, axis), tooth.contour.front().ptPosition) - centre);
            const Stump stump{centre, axis, fConeSize * fSize, fRadius * fSize, u, u.Cross(axis)};
            // Without a test for the gum the first candidate stands: full size, along the tooth's
            // axis.
            if (!bed.findInGum)
                return stump;
            std::vector<Math::Point> places;
            for (size_t i = 0; i < Sides; ++i) {
                places.emplace_back(stump.GetPlace(i, 0, Room));
                places.emplace_back(stump.GetPlace(i, 1, Room));
            }
            const std::vector<uint8_t> within = bed.findInGum(places);
            // nMost starts at -1, so the first candidate is kept even when none of its 72 places
            // lies in the gum. Equal counts keep the earlier one.
            if (const auto nWithin = std::ranges::count(within, true); nWithin > nMost) {
                nMost = nWithin;
                best = stump;
            }
            if (nMost == std::ssize(places))
                return best;
        }
    }
    return best;
}

/// Returns the open rim, in the direction of the border.
Ring BuildCone(WorkMesh& mesh, const Stump& stump)
{
    const auto addCircle = [&](double fBelowRim) {
        Ring circle;
        for (size_t i = 0; i < Sides; ++i)
            circle.push_back(mesh.AddPoint(stump.GetPlace(i, fBelowRim)));
        return circle;
    };
    const Ring end = addCircle(1);
    Ring rim = addCircle(0);
    const uint32_t nMiddle = mesh.AddPoint(stump.centre - stump.axis * (stump.fLength + 1));
    for (size_t i = 0; i < Sides; ++i) {
        const size_t j = (i + 1) % Sides;
        mesh.AddFace(nMiddle, end[j], end[i], false);
        mesh.AddFace(rim[i], end[i], rim[j]);
        mesh.AddFace(rim[j], end[i], end[j]);
    }
    // Turned round only now, because the faces above pair rim[i] with end[i].
    std::ranges::reverse(rim);
    return rim;
}

/// How much of the whole ring lies before each of its points, and 1 for the first one again.
std::vector<double> GetShares(const WorkMesh& mesh, const Ring& ring)
{
    const double fLength = std::max(mesh.GetLength(ring), DBL_EPSILON);
    std::vector<double> shares{0};
    for (size_t i = 0; i < ring.size(); ++i)
        shares.push_back(shares.back() + mesh[ring[i]].Distance(mesh[ring[(i + 1) % ring.size()]]) / fLength);
    return shares;
}

/// Each point of the border goes to the rim by its share of the way round. The rim is turned so that the ways
/// are the shortest on the whole, and the band isn't twisted.
void TurnRimToBorder(const WorkMesh& mesh, const Ring& border, Ring& rim)
{
    const std::vector<double> shares = GetShares(mesh, border);
    std::vector<double> sums(Sides);
    for (size_t i = 0; i < border.size(); ++i) {
        const auto nAt = static_cast<size_t>(std::lround(shares[i] * Sides));
        // Weighted by the length of the edge that follows, so a stretch with many points counts no
        // more than one with few. A point at share 0.25 goes to side 9, and for turn 4 is measured
        // against side 13.
        for (size_t nTurn = 0; nTurn < Sides; ++nTurn)
            sums[nTurn] += (mesh[rim[(nAt + nTurn) % Sides]] - mesh[border[i]]).LengthSquared() *
                           (shares[i + 1] - shares[i]);
    }
    std::ranges::rotate(rim, rim.begin() + (std::ranges::min_element(sums) - sums.begin()));
}

/// Four rows, each a fifth of the way; returns the last ring.
Ring GrowTowardsRim(WorkMesh& mesh, Ring ring, const Ring& rim, const std::vector<double>& shares)
{
    const size_t n = ring.size();
    // The steps are fixed before the first row, so each point runs straight; the last fifth is
    // left for the band that joins ring and rim.
    std::vector<VectorD> steps;
    for (size_t i = 0; i < n; ++i) {
        // A share of 0.26 gives 9.36, so the goal lies 0.36 of the way from side 9 to side 10.
        const auto j = static_cast<size_t>(shares[i] * Sides);
        const PointD from = mesh[rim[j % Sides]], to = mesh[rim[(j + 1) % Sides]];
        steps.push_back((from + (to - from) * (shares[i] * Sides - static_cast<double>(j)) - mesh[ring[i]]) *
                        0.2);
    }
    for (int nRow = 0; nRow < 4; ++nRow) {
        Ring next;
        for (size_t i = 0; i < n; ++i)
            next.push_back(mesh.AddPoint(mesh[ring[i]] + steps[i]));
        for (size_t i = 0; i < n; ++i) {
            const size_t j = (i + 1) % n;
            mesh.AddFace(next[j], ring[i], ring[j]);
            mesh.AddFace(ring[i], next[j], next[i]);
        }
        ring = std::move(next);
    }
    return ring;
}

} // namespace

bool GenerateAdditionalLayer(WorkMesh& mesh, Ring& border, const VectorD& axis, size_t nFirstGroup,
                             int nLayers)
{
    for (int nLayer = 0; nLayer < nLayers; ++nLayer) {
        // Grouping needs enough edges for four groups, so that the new border is still a ring.
        // With 14 edges in groups of 3 the new points stand for edges 0-2, 3-5, 6-8, 9-11 and
        // 12-13.
        const size_t n = border.size(), nGroup = nLayer == 0 && n >= 4 * nFirstGroup ? nFirstGroup : 1;
        if (n < 3)
            return false;
        Ring closed = border;
        closed.push_back(border.front());
        const std::vector<BorderFrame> frames = ComputeBorderFrames(mesh, closed);
        if (frames.empty())
            return false;
        border.clear();
        for (size_t i = 0; i < n; i += nGroup) {
            const size_t nEnd = std::min(n, i + nGroup);
            PointD middle;
            for (size_t k = i; k <= nEnd; ++k)
                middle += mesh[closed[k]] / static_cast<double>(nEnd - i + 1);
            // vInwards points back into the surface, so its negative leads off the border. The
            // weight of the axis grows from 1/3 in the first layer to 1 in the third, which bends
            // the rows further against the axis.
            border.push_back(mesh.AddPoint(
                middle - Math::GetUnit(axis * ((nLayer + 1) / 3.0) + frames[i].vInwards) * 0.2));
            for (size_t k = i; k < nEnd; ++k)
                mesh.AddFace(closed[k + 1], border.back(), closed[k]);
        }
        // Fills the wedge between two new points, down to the old point their groups share; the
        // last wedge ends at the first point again.
        for (size_t j = 0; j < border.size(); ++j)
            mesh.AddFace(border[(j + 1) % border.size()], border[j], closed[std::min(n, (j + 1) * nGroup)]);
    }
    return true;
}

void SmoothFacePoints(WorkMesh& mesh, std::span<const uint32_t> points, double fLargestShift, int nPasses)
{
    std::vector<PointD> places(points.size());
    const auto limit = [fLargestShift](double f) { return std::clamp(f, -fLargestShift, fLargestShift); };
    for (int nPass = 0; nPass < nPasses; ++nPass) {
        for (size_t i = 0; i < points.size(); ++i) {
            const uint32_t v = points[i];
            VectorD shift;
            double fCount = 0;
            for (uint32_t f : mesh.GetFacesAt(v)) {
                const Corners corners = mesh.GetCornersFrom(f, v);
                // Each face brings in its two other corners, so a neighbour between two faces
                // counts twice, and fCount with it. A point without faces stays put.
                shift += mesh[corners[1]] + mesh[corners[2]] - mesh[v] * 2;
                fCount += 2;
            }
            shift = shift / std::max(fCount, 1.0);
            places[i] = mesh[v] + VectorD(limit(shift.x), limit(shift.y), limit(shift.z));
        }
        // Moved only after all places of the pass are known, so the order of the points doesn't
        // matter.
        for (size_t i = 0; i < points.size(); ++i)
            mesh.Move(points[i], places[i]);
    }
}

std::array<double, 2> MeasureToothWidths(const OutlinedTooth& tooth, const PointD& centre)
{
    if (const auto& m = tooth.points.measurement)
        return {(*m)[0].ptPosition.Distance((*m)[1].ptPosition),
                (*m)[2].ptPosition.Distance((*m)[3].ptPosition)};
    VectorD longest;
    for (const Math::GeometryObjectPoint& point : tooth.contour) {
        const VectorD chord = GetChord(tooth.contour, MakePlane(centre, PointD(point.ptPosition) - centre));
        if (chord.LengthSquared() > longest.LengthSquared())
            longest = chord;
    }
    return {longest.Length(), GetChord(tooth.contour, MakePlane(centre, longest)).Length()};
}

bool MergeToothAndCone(WorkMesh& mesh, const Ring& border, const OutlinedTooth& tooth, double fConeSize,
                       const RootBed& bed)
{
    // All checks come before the first change, so on failure the mesh is as it was. FindStump also
    // needs a first contour point.
    const size_t n = border.size();
    if (n == 0 || tooth.contour.empty())
        return false;
    if (n < 3) {
        Utils::Log("ToothContour::MergeToothAndCone found cone and crown edges size is to small (%d, %d)",
                   static_cast<int>(n), static_cast<int>(Sides));
        return false;
    }
    Ring rim = BuildCone(mesh, FindStump(mesh, border, tooth, fConeSize, bed));
    TurnRimToBorder(mesh, border, rim);
    const std::vector<double> shares = GetShares(mesh, border);
    const Ring ring = GrowTowardsRim(mesh, border, rim, shares);
    // Each step adds one face and moves on by one point on one of the two rings, n + 36 faces in
    // all.
    for (size_t i = 0, j = 0; i < n || j < Sides;) {
        const uint32_t nOnRim = rim[j % Sides], nOnRing = ring[i % n];
        // The ring whose next edge has its middle first goes on. Shares of 0.02 and 0.05 give
        // 2.52: more than 1 at j = 0, so the rim goes on, but less than 3 at j = 1, so the ring
        // does.
        const bool bAlongRing =
            j == Sides || (i < n && (shares[i] + shares[i + 1]) * Sides <= static_cast<double>(2 * j + 1));
        mesh.AddFace(nOnRim, nOnRing, bAlongRing ? ring[++i % n] : rim[++j % Sides]);
    }
    return true;
}

} // namespace Kiru::Contours

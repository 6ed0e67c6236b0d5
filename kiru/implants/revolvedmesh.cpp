/*
 * Turns a profile of radii and lengths into a triangle mesh around the z axis. Revolve picks
 * TurnSolid or TurnTube, which place rings of vertices with a Lathe and join neighbouring rings
 * with faces; the lathe only appends vertices, so the indices of a ring stay valid. The tilt is
 * put in while the rings are placed, and the rotation turns the finished vertices, tilt included.
 * The profile must be sound, since its lists are indexed without a check.
 */
#include "kiru/implants/revolvedmesh.h"

#include "kiru/implants/implantlayer.h"

#include <numbers>

namespace Kiru::Implants
{

namespace
{

using Math::PointD;

constexpr double RadiansPerDegree = std::numbers::pi / 180;

/// Vertices that follow each other in the mesh.
struct Ring {
    uint32_t nFirst = 0;
    uint32_t nCount = 0;

    // Wraps round, so k + 1 after the last vertex is the first again and the ring closes.
    uint32_t operator[](uint32_t k) const { return nFirst + k % nCount; }
};

class Lathe
{
public:
    Lathe(uint32_t nSegments, double dAngleOffset) : nSegments_(nSegments), dAngleOffset_(dAngleOffset) {}

    Ring AddRing(const PointD& centre, double dRadius)
    {
        const Ring ring{GetCount(), nSegments_};
        for (uint32_t k = 0; k < nSegments_; ++k) {
            const double dAngle = (k * (360 / nSegments_) + dAngleOffset_) * RadiansPerDegree;
            mesh.vertices.emplace_back(
                Math::Point(centre + PointD(std::cos(dAngle), std::sin(dAngle), 0) * dRadius));
        }
        return ring;
    }

    /// Clockwise from outside when the rings follow each other down the outer side.
    void Join(const Ring& from, const Ring& to)
    {
        for (uint32_t k = 0; k < nSegments_; ++k) {
            AddFace(from[k], to[k + 1], to[k], false);
            AddFace(from[k], from[k + 1], to[k + 1], false);
        }
    }

    /// Half as many faces meet in the middle as stand on the ring.
    void AddCap(Ring ring, const PointD& centre, bool bBottom)
    {
        const uint32_t nCentre = GetCount();
        mesh.vertices.emplace_back(Math::Point(centre));
        if (ring.nCount % 2 == 0) {
            // The inner ring is described before its vertices exist. That holds because they
            // follow directly after the centre and nothing else is added in the loop.
            const Ring inner{GetCount(), ring.nCount / 2};
            for (uint32_t h = 0; h < inner.nCount; ++h) {
                const uint32_t i = 2 * h;
                const Math::Point middle =
                    (mesh.vertices[ring[i]].ptPosition + mesh.vertices[ring[i + 1]].ptPosition) / 2;
                // Halfway between the middle of a side and the centre. A ring of 40 gets 20 such
                // vertices, 60 faces around them and 20 to the centre.
                mesh.vertices.emplace_back((middle + Math::Point(centre)) / 2);
                AddFace(ring[i + 2], ring[i + 1], inner[h], bBottom);
                AddFace(ring[i + 1], ring[i], inner[h], bBottom);
                AddFace(ring[i + 2], inner[h], inner[h + 1], bBottom);
            }
            ring = inner;
        }
        for (uint32_t k = 0; k < ring.nCount; ++k)
            AddFace(nCentre, ring[k + 1], ring[k], bBottom);
    }

    Geometry::MeshArrays mesh;

private:
    uint32_t GetCount() const { return static_cast<uint32_t>(mesh.vertices.size()); }
    void AddFace(uint32_t a, uint32_t b, uint32_t c, bool bReversed)
    {
        mesh.faces.emplace_back().nVertices = bReversed ? std::array{c, b, a} : std::array{a, b, c};
    }

    uint32_t nSegments_;
    double dAngleOffset_;
};

void TurnSolid(Lathe& lathe, const LayerProfile& profile)
{
    const double dOffset = GetTiltOffset(profile);
    PointD centre(dOffset, 0, -profile.dTopDepth);
    Ring last = lathe.AddRing(centre, profile.vecRadii[0]);
    lathe.AddCap(last, centre, false);
    for (uint32_t s = 0; s < profile.nSections; ++s) {
        const auto nWhole = static_cast<int>(profile.vecLengths[s]);
        // Whole millimetres decide the slices: 3.7 gives 3 of about 1.23, and 0.4 gives 1. A
        // length of 0 also needs one, which forms a flat step between two radii.
        const int nSlices = nWhole == 0 ? 1 : nWhole;
        for (int j = 1; j <= nSlices; ++j) {
            // Over the first section the centre moves back to the axis, so the sections below
            // stand straight.
            centre -= PointD(s == 0 ? dOffset : 0, 0, profile.vecLengths[s]) / nSlices;
            const double dRadius =
                std::lerp(profile.vecRadii[s], profile.vecRadii[s + 1], double(j) / nSlices);
            const Ring ring = lathe.AddRing(centre, dRadius);
            lathe.Join(last, ring);
            last = ring;
        }
    }
    lathe.AddCap(last, centre, true);
}

void TurnTube(Lathe& lathe, const LayerProfile& profile)
{
    const double dOffset = GetTiltOffset(profile);
    PointD centre(dOffset, 0, -profile.dTopDepth);
    std::vector rings{lathe.AddRing(centre, profile.dInnerRadius)};
    rings.push_back(lathe.AddRing(centre + PointD(dOffset, 0, 0), profile.vecRadii[0]));
    for (uint32_t s = 0; s < profile.nSections; ++s) {
        centre.z -= profile.vecLengths[s];
        rings.push_back(lathe.AddRing(centre, profile.vecRadii[s + 1]));
    }
    rings.push_back(lathe.AddRing(centre, profile.dInnerRadius));
    // The rings run from the inner top edge over the outer wall to the inner bottom edge, and
    // joining the last to the first makes the inner wall.
    for (size_t i = 0; i < rings.size(); ++i)
        lathe.Join(rings[i], rings[(i + 1) % rings.size()]);

    // In the shell around a sleeve the "inner" wall is the outer one.
    double dVolume = 0;
    const auto at = [&](uint32_t nVertex) { return PointD(lathe.mesh.vertices[nVertex].ptPosition); };
    // Six times the signed volume, from the tetrahedra between each face and the origin. Clockwise
    // faces make it negative; a positive sum means the whole mesh is inside out.
    for (const Geometry::Face& face : lathe.mesh.faces)
        dVolume += at(face.nVertices[0]).Dot(at(face.nVertices[1]).Cross(at(face.nVertices[2])));
    if (dVolume > 0)
        for (Geometry::Face& face : lathe.mesh.faces)
            std::swap(face.nVertices[1], face.nVertices[2]);
}

} // namespace

double GetTiltOffset(const LayerProfile& profile)
{
    // 15 degrees over a first section of 10 mm give 2.68. IsProfileSound also asks for empty
    // profiles, which have no first length.
    return profile.vecLengths.empty()
               ? 0
               : std::tan(profile.dTiltAngle * RadiansPerDegree) * profile.vecLengths[0];
}

Geometry::MeshArrays Revolve(const LayerProfile& profile, uint32_t nSegments, double dAngleOffset)
{
    if (profile.nSections == 0 || nSegments < 3)
        return {};
    Lathe lathe(nSegments, dAngleOffset);
    (profile.bHollow ? TurnTube : TurnSolid)(lathe, profile);
    Math::Matrix turn;
    turn.RotateZ(static_cast<float>(profile.dRotation));
    for (Geometry::Vertex& vertex : lathe.mesh.vertices)
        vertex.ptPosition = vertex.ptPosition * turn;
    return std::move(lathe.mesh);
}

} // namespace Kiru::Implants

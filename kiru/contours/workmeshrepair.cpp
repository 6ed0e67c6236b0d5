/*
 * Turns a mesh with faulty or missing faces into one closed surface. CloseMesh repeats the same
 * steps: MakeManifold takes out faces that don't fit together, RemoveSmallParts drops loose
 * pieces, and FillRing covers each border that is left. The order matters, since borders are
 * looked for only once the faces at each point form a single fan. All state between the steps is
 * in the WorkMesh, whose face numbers stay valid after removals.
 */
#include "kiru/contours/workmeshrepair.h"

#include "kiru/surface/repair/holefilling.h"

#include <algorithm>
#include <numeric>

namespace Kiru::Contours
{

namespace
{

/// A face as one of its corners sees it.
struct Wedge {
    uint32_t nFace;
    uint32_t nAfter;
    uint32_t nBefore;
    size_t nFan = SIZE_MAX;
};

/// Of faces that run along an edge in the same direction; one that is simply there twice stays once.
void FindCrowding(const std::vector<Wedge>& wedges, std::vector<uint32_t>& faces)
{
    for (size_t i = 0; i < wedges.size(); ++i) {
        for (size_t j = 0; j < i; ++j) {
            const Wedge &a = wedges[i], &b = wedges[j];
            if (a.nAfter == b.nAfter && a.nBefore == b.nBefore) {
                // Drops the pairs gathered so far: removing one copy brings the point back into
                // the queue, where the rest is judged again.
                faces = {b.nFace};
                return;
            }
            // The last case is the same three points wound the other way round.
            if (a.nAfter == b.nAfter || a.nBefore == b.nBefore ||
                (a.nAfter == b.nBefore && a.nBefore == b.nAfter))
                faces.insert(faces.end(), {a.nFace, b.nFace});
        }
    }
}

/// Those outside the largest fan.
void FindPinching(std::vector<Wedge>& wedges, std::vector<uint32_t>& faces)
{
    size_t nLargest = 0, nLargestSize = 0;
    for (size_t nFan = 0; nFan < wedges.size(); ++nFan) {
        if (wedges[nFan].nFan != SIZE_MAX)
            continue;
        wedges[nFan].nFan = nFan;
        size_t nSize = 1;
        // Walks both ways, because the first wedge may lie in the middle of an open fan; in a
        // closed one the first walk already goes all the way round. FindCrowding must have found
        // nothing, so that at most one wedge fits on each side.
        for (const auto& [here, there] :
             {std::pair(&Wedge::nBefore, &Wedge::nAfter), std::pair(&Wedge::nAfter, &Wedge::nBefore)}) {
            for (auto next = std::ranges::find(wedges, wedges[nFan].*here, there);
                 next != wedges.end() && next->nFan == SIZE_MAX;
                 next = std::ranges::find(wedges, (*next).*here, there), ++nSize)
                next->nFan = nFan;
        }
        if (nSize > nLargestSize) {
            nLargest = nFan;
            nLargestSize = nSize;
        }
    }
    for (const Wedge& wedge : wedges) {
        if (wedge.nFan != nLargest)
            faces.push_back(wedge.nFace);
    }
}

} // namespace

void MakeManifold(WorkMesh& mesh)
{
    std::vector<uint32_t> waiting(mesh.GetPointCount()), faces;
    std::iota(waiting.rbegin(), waiting.rend(), 0u);
    std::vector<Wedge> wedges;
    while (!waiting.empty()) {
        const uint32_t v = waiting.back();
        waiting.pop_back();
        wedges.clear();
        faces.clear();
        for (uint32_t f : mesh.GetFacesAt(v)) {
            const Corners corners = mesh.GetCornersFrom(f, v);
            wedges.push_back({f, corners[1], corners[2]});
        }
        FindCrowding(wedges, faces);
        if (faces.empty())
            FindPinching(wedges, faces);
        // Every corner of a removed face has to be looked at again, this point included. It comes
        // to an end because each return costs a face.
        for (uint32_t f : faces) {
            mesh.RemoveFace(f);
            for (uint32_t w : mesh.GetCorners(f))
                waiting.push_back(w);
        }
    }
}

MeshParts::MeshParts(const WorkMesh& mesh) : points(mesh.GetPointCount()), sizes(mesh.GetPointCount())
{
    for (const uint32_t f : mesh.GetFaces()) {
        const auto [a, b, c] = mesh.GetCorners(f);
        points.Join(a, b);
        points.Join(a, c);
    }
    // Points without faces count as parts of one point.
    for (uint32_t v = 0; v < mesh.GetPointCount(); ++v)
        ++sizes[points.Find(v)];
}

void RemoveSmallParts(WorkMesh& mesh, size_t nEnough)
{
    const std::vector<uint32_t> faces = mesh.GetFaces();
    if (faces.empty())
        return;
    MeshParts parts(mesh);
    const auto nLargest = static_cast<uint32_t>(std::ranges::max_element(parts.sizes) - parts.sizes.begin());
    for (uint32_t f : faces) {
        const uint32_t nPart = parts.points.Find(mesh.GetCorners(f)[0]);
        if (nPart != nLargest && parts.sizes[nPart] < nEnough)
            mesh.RemoveFace(f);
    }
}

void FillRing(WorkMesh& mesh, const Ring& ring)
{
    // The filler gets only what lies around the hole.
    const std::vector<uint32_t> around = mesh.GetFacesAt(ring), points = mesh.GetPointsOf(around);
    // The binary search needs the points in ascending order, and gives their places in the small
    // mesh.
    const auto getPlace = [&points](uint32_t v) {
        return static_cast<uint32_t>(std::ranges::lower_bound(points, v) - points.begin());
    };
    std::vector<Geometry::Vertex> vertices;
    for (uint32_t v : points)
        vertices.emplace_back(Math::Point(mesh[v]));
    std::vector<Geometry::Face> faces(around.size());
    for (size_t i = 0; i < around.size(); ++i)
        std::ranges::transform(mesh.GetCorners(around[i]), faces[i].nVertices.begin(), getPlace);
    std::list<uint32_t> hole;
    // A ring runs against the faces beside it, so it is turned round to run along with them.
    for (uint32_t v : ring)
        hole.push_front(getPlace(v));
    Geometry::FillHoles(vertices, faces, {&hole, 1});
    for (const Geometry::Face& face : std::span(faces).subspan(around.size()))
        mesh.AddFace(points[face.nVertices[0]], points[face.nVertices[1]], points[face.nVertices[2]]);
}

bool CloseMesh(WorkMesh& mesh)
{
    // A filling that had to use an edge twice goes again with its neighbours, which leaves an easier hole.
    for (int nRound = 0; nRound < 6; ++nRound) {
        MakeManifold(mesh);
        RemoveSmallParts(mesh);
        const std::vector<Ring> holes = mesh.FindBorderLoops();
        // A mesh without faces has no borders either, but doesn't count as closed.
        if (holes.empty())
            return !mesh.GetFaces().empty();
        for (const Ring& hole : holes)
            FillRing(mesh, hole);
    }
    return false;
}

// Adds up the signed tetrahedra between the origin and each face, six times too large until the
// end. Corners (1,0,0), (0,1,0), (0,0,1) give 1 and so 1/6. Where the origin lies makes no
// difference only if the mesh is closed.
double GetVolume(const WorkMesh& mesh)
{
    double fSum = 0;
    for (uint32_t f : mesh.GetFaces()) {
        const Triangle t = mesh.GetTriangle(f);
        fSum += t[0].Dot(t[1].Cross(t[2]));
    }
    return fSum / 6;
}

} // namespace Kiru::Contours

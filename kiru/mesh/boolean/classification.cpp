/*
 * Finds how deep the vertices of each operand lie in the other one while casting as few rays as it
 * can. Vertices linked by edges without a piercing form a part, and the steps along pierced edges
 * tell how much deeper one part lies than the next, which ties parts into groups. One known depth
 * then settles a whole group: a ray gives it where the other operand is whole, the operand's
 * findDepth where it is not. Depths are first written only at the vertex that represents a part
 * and copied to the others at the very end. Counting rays and reversing the shift change the mesh
 * for a while, and both are undone before the result is returned.
 */
#include "kiru/mesh/boolean/classification.h"

#include "kiru/mesh/boolean/lists.h"
#include "kiru/mesh/boolean/partgroups.h"
#include "kiru/utils/disjointsets.h"

#include <atomic>
#include <utility>

namespace Kiru::Mesh::Boolean
{

namespace
{

using Utils::ForBlocks;

constexpr size_t BlockSize = 8192;

/// Joins the vertices that hang together over edges without a piercing: all of such a set lie equally deep.
Utils::DisjointSets FindParts(const WorkingMesh& mesh, const Crossings& crossings)
{
    // Marks both ends of every pierced edge, so that faces away from the crossings need no search
    // among the edges.
    std::vector<uint8_t> pierced(mesh.positions.size());
    for (const PiercedEdge& edge : crossings.edges)
        pierced[edge.nLower] = pierced[edge.nUpper] = 1;

    Utils::DisjointSets parts(mesh.positions.size());
    ForBlocks(mesh.faces.size(), BlockSize, [&](size_t begin, size_t end) {
        for (size_t f = begin; f < end; ++f) {
            const Corners& c = mesh.faces[f];
            if (IsDegenerate(c))
                continue;
            // A pierced edge has two marked ends. With fewer than two marks no side of the face
            // can be pierced, and two joins connect all three corners.
            if (pierced[c[0]] + pierced[c[1]] + pierced[c[2]] < 2) {
                parts.Join(c[0], c[1]);
                parts.Join(c[1], c[2]);
                continue;
            }
            // Two marked ends don't prove that the edge between them is pierced, as each may owe
            // its mark to another edge. Only the search can tell.
            for (int k = 0; k < 3; ++k) {
                const uint32_t a = c[k], b = c[(k + 1) % 3];
                if (!pierced[a] || !pierced[b] || !crossings.FindEdge(a, b))
                    parts.Join(a, b);
            }
        }
    });
    return parts;
}

// Ties together the parts at the two ends of each pierced edge. The steps are counted from the
// lower vertex to the upper one, so their sum is the depth of the upper part less that of the
// lower: an edge that enters and leaves again gives 1 - 1 = 0, one that enters two overlapping
// shells gives 2.
PartGroups FindGroups(const WorkingMesh& mesh, const Crossings& crossings, Utils::DisjointSets& parts)
{
    PartGroups groups;
    for (const PiercedEdge& edge : crossings.edges) {
        int difference = 0;
        for (uint32_t i = edge.nFirst; i < edge.nEnd; ++i)
            difference += crossings.piercings[i].nStep;
        groups.Unite(groups.Add(parts.Find(edge.nLower)), groups.Add(parts.Find(edge.nUpper)), difference);
    }
    // A face can be crossed in its middle only, with no piercing on any edge of its shell.
    for (const FaceCrossing& crossing : crossings.faceCrossings) {
        for (const uint32_t f : crossing.nFaces)
            groups.Add(parts.Find(mesh.faces[f][0]));
    }
    // What isn't crossed may still belong to a shell that is, by faces that aren't there.
    if (mesh.IsPartial()) {
        std::vector<uint8_t> added(mesh.positions.size());
        for (const Corners& c : mesh.faces) {
            // The test for degenerate faces comes first, so that such a face doesn't mark a part
            // as added without adding it.
            if (const uint32_t part = parts.Find(c[0]); !IsDegenerate(c) && !std::exchange(added[part], true))
                groups.Add(part);
        }
    }
    return groups;
}

/// Counts for each vertex the faces of the other operand on a ray to the patient's right.
std::vector<int> CountDepths(WorkingMesh& mesh, const std::vector<uint32_t>& vertices)
{
    // The far ends of the rays are put behind the vertices for the time of the count, because the
    // plane and piercing tests take their points by index. All of them are added before the first
    // plane is made and removed after the last.
    const auto firstEnd = static_cast<uint32_t>(mesh.grid.size());
    // By the operand in which a ray starts, then by height, so that a face finds the rays within
    // its own height by a binary search.
    std::array<std::vector<std::pair<int32_t, uint32_t>>, 2> raysByHeight;
    for (uint32_t i = 0; i < vertices.size(); ++i) {
        const GridPoint start = mesh.grid[vertices[i]];
        raysByHeight[mesh.GetVertexOperand(vertices[i])].emplace_back(start.z, i);
        mesh.grid.push_back({1 << 30, start.y, start.z});
    }
    for (auto& rays : raysByHeight)
        std::sort(rays.begin(), rays.end());

    std::vector<int> depths(vertices.size());
    // The count begins with what holds at the far end of the ray: in an operand that is inside
    // out, that is 1.
    for (uint32_t i = 0; i < vertices.size(); ++i)
        depths[i] = mesh.operands[1 - mesh.GetVertexOperand(vertices[i])].bInsideOut;
    ForBlocks(mesh.faces.size(), BlockSize, [&](size_t begin, size_t end) {
        for (size_t f = begin; f < end; ++f) {
            const Corners& c = mesh.faces[f];
            const auto& rays = raysByHeight[1 - mesh.GetFaceOperand(static_cast<uint32_t>(f))];
            if (rays.empty() || IsDegenerate(c))
                continue;
            const GridBox box = mesh.GetBox(c);
            for (auto ray = std::lower_bound(rays.begin(), rays.end(), std::pair(box.lower.z, 0u));
                 ray != rays.end() && ray->first <= box.upper.z; ++ray) {
                const uint32_t start = vertices[ray->second], rayEnd = firstEnd + ray->second;
                const GridPoint& p = mesh.grid[start];
                // The rays run towards greater x, so a face that ends before the start can't be
                // hit.
                if (p.y < box.lower.y || p.y > box.upper.y || p.x > box.upper.x)
                    continue;
                const GridPlane plane = mesh.GetPlane(c);
                // The inside is above a face. A ray that starts above it leaves the operand there,
                // which adds 1, and one that starts below enters it, which takes 1 away. From
                // outside, a ray through a ball gives -1 + 1 = 0, from within it just 1.
                const bool bFromInside = plane.IsAbove(start);
                // Faces from different blocks may hit the same ray at once, so the sum has to be
                // atomic.
                if (bFromInside != plane.IsAbove(rayEnd) && IsPierced(mesh, start, rayEnd, c))
                    std::atomic_ref(depths[ray->second]) += bFromInside ? 1 : -1;
            }
        }
    });
    mesh.grid.resize(firstEnd);
    return depths;
}

// An operand with a findDepth has only some of its faces in the mesh, and counting them along a
// ray would give a wrong depth.
bool IsOtherWhole(const WorkingMesh& mesh, uint32_t nVertex)
{
    return !mesh.operands[1 - mesh.GetVertexOperand(nVertex)].findDepth;
}

/// No ray can tell how deep a group lies in an operand of which only some faces are there. Its owner can, for
/// most vertices.
void AskDepths(const WorkingMesh& mesh, Utils::DisjointSets& parts, PartGroups& groups,
               std::vector<int>& depths)
{
    const std::vector<uint32_t>& vertices = groups.GetVertices();
    // Leads from the vertex that represents a part to the part's number in the groups. Other
    // entries keep UINT32_MAX.
    std::vector<uint32_t> numbers(mesh.positions.size(), UINT32_MAX);
    for (uint32_t part = 0; part < vertices.size(); ++part)
        numbers[vertices[part]] = part;
    for (uint32_t v = 0; v < numbers.size(); ++v) {
        const uint32_t part = numbers[parts.Find(v)];
        if (part == UINT32_MAX || IsOtherWhole(mesh, v))
            continue;
        const PartGroups::Place place = groups.Find(part);
        if (depths[place.nGroup] != Depths::Unreached)
            continue;
        // The answer holds for this part, so the part's own offset is taken off: depth 1 at a part
        // 1 deeper than its group makes the group 0. Without an answer, later vertices of the
        // group are tried.
        if (const auto depth = mesh.operands[1 - mesh.GetVertexOperand(v)].findDepth(mesh.positions[v]))
            depths[place.nGroup] = *depth - place.nDepth;
    }
}

// Casts one ray for each group, from the part whose number is also the group's, and derives the
// other parts from their offsets.
void ClassifyGroups(WorkingMesh& mesh, Utils::DisjointSets& parts, PartGroups& groups, Depths& depths)
{
    const std::vector<uint32_t>& vertices = groups.GetVertices();
    std::vector<uint32_t> probes, probed;
    for (uint32_t part = 0; part < vertices.size(); ++part) {
        if (groups.Find(part).nGroup == part && IsOtherWhole(mesh, vertices[part])) {
            probes.push_back(vertices[part]);
            probed.push_back(part);
        }
    }
    const std::vector<int> counts = CountDepths(mesh, probes);
    std::vector<int> ofGroups(vertices.size(), Depths::Unreached);
    for (size_t i = 0; i < probed.size(); ++i)
        ofGroups[probed[i]] = counts[i];
    if (mesh.IsPartial())
        AskDepths(mesh, parts, groups, ofGroups);
    for (uint32_t part = 0; part < vertices.size(); ++part) {
        const PartGroups::Place place = groups.Find(part);
        // Unreached has to be tested before the offset is added, since the sum would no longer be
        // recognised as Unreached.
        if (ofGroups[place.nGroup] != Depths::Unreached)
            depths.atVertices[vertices[part]] = ofGroups[place.nGroup] + place.nDepth;
    }
}

/// Shells without a crossing that lie against the other operand: with the shift turned round they cross it,
/// or change from inside to outside.
void ClassifyTouchingShells(WorkingMesh& mesh, const FaceLists& near, Utils::DisjointSets& parts,
                            Depths& depths)
{
    FaceLists unreached;
    std::vector<uint32_t> shells;
    for (const int operand : {0, 1}) {
        for (const uint32_t f : near[operand]) {
            const uint32_t shell = parts.Find(mesh.faces[f][0]);
            if (depths.atVertices[shell] == Depths::Unreached) {
                unreached[operand].push_back(f);
                shells.push_back(shell);
            }
        }
    }
    if (shells.empty())
        return;
    // A shell is listed once for each of its near faces, but one ray is enough.
    SortUnique(shells);

    // These counts belong to the shift with which the crossings were found, so they are the ones
    // kept below. The second set only shows whether the shift decides the result.
    const std::vector<int> counts = CountDepths(mesh, shells);
    ReverseShift(mesh);
    const std::vector<int> reversedCounts = CountDepths(mesh, shells);
    std::vector<uint32_t> crossed;
    // Each pair holds the face of operand 0 first. Here the unreached shells are those of operand
    // 0, in the next loop those of operand 1.
    for (const auto& faces : FindCrossingFaces(mesh, {unreached[0], near[1]}))
        crossed.push_back(parts.Find(mesh.faces[faces[0]][0]));
    for (const auto& faces : FindCrossingFaces(mesh, {near[0], unreached[1]}))
        crossed.push_back(parts.Find(mesh.faces[faces[1]][0]));
    ReverseShift(mesh);
    SortUnique(crossed);
    for (size_t i = 0; i < shells.size(); ++i) {
        // A shell with the same count both ways and no crossing keeps Unreached.
        if (counts[i] != reversedCounts[i] || std::binary_search(crossed.begin(), crossed.end(), shells[i]))
            depths.atVertices[shells[i]] = counts[i];
    }
}

} // namespace

Depths ClassifyVertices(WorkingMesh& mesh, const FaceLists& near, const Crossings& crossings)
{
    Utils::DisjointSets parts = FindParts(mesh, crossings);
    PartGroups groups = FindGroups(mesh, crossings, parts);

    Depths depths;
    depths.atVertices.resize(mesh.positions.size());
    ForBlocks(depths.atVertices.size(), BlockSize, [&](size_t begin, size_t end) {
        std::fill(depths.atVertices.begin() + begin, depths.atVertices.begin() + end, Depths::Unreached);
    });
    ClassifyGroups(mesh, parts, groups, depths);
    if (mesh.IsPartial()) {
        // A bubble so near the surface that nobody can tell is kept like others that aren't crossed.
        const auto isKnown = [&](uint32_t f) {
            return depths.atVertices[parts.Find(mesh.faces[f][0])] != Depths::Unreached;
        };
        // Without a depth for a part that is crossed, the result as a whole counts as unknown.
        for (const FaceCrossing& crossing : crossings.faceCrossings)
            depths.bKnown &= isKnown(crossing.nFaces[0]) && isKnown(crossing.nFaces[1]);
    } else {
        ClassifyTouchingShells(mesh, near, parts, depths);
    }
    // Entries of representing vertices are only read here, so blocks can copy from them while
    // others write.
    ForBlocks(depths.atVertices.size(), BlockSize, [&](size_t begin, size_t end) {
        for (size_t v = begin; v < end; ++v) {
            const uint32_t part = parts.Find(static_cast<uint32_t>(v));
            if (part != v)
                depths.atVertices[v] = depths.atVertices[part];
        }
    });
    return depths;
}

} // namespace Kiru::Mesh::Boolean

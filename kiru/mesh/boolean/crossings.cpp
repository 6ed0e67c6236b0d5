/*
 * Finds where the surfaces of two operands cross, and gives every piercing of an edge through a
 * face one number and one point. Trees of boxes pick out pairs of faces that may meet, and tests
 * on the grid decide which do and at which two piercings their common line begins and ends.
 * Sorting these ends by edge and position brings together the copies that neighbouring faces have
 * found. What crosses and in which order is settled on the shifted grid alone; the given positions
 * serve only afterwards, to place the points. A search for mere pairs of faces stops after the
 * first step.
 */
#include "kiru/mesh/boolean/crossings.h"

#include "kiru/mesh/boolean/lists.h"
#include "kiru/utils/collectinblocks.h"

#include <algorithm>
#include <cmath>
#include <numeric>
#include <optional>

namespace Kiru::Mesh::Boolean
{

// Looks at the line through a and b, not at where it ends. The callers first make sure that a and
// b lie on different sides of the face.
bool IsPierced(const WorkingMesh& mesh, uint32_t a, uint32_t b, const Corners& face)
{
    // All three sides of the triangle turn the same way around the edge.
    const auto turnsLeft = [&](int k) {
        return GridPlane(mesh.grid.data(), a, b, face[k]).IsAbove(face[(k + 1) % 3]);
    };
    const bool bFirst = turnsLeft(0);
    return turnsLeft(1) == bFirst && turnsLeft(2) == bFirst;
}

namespace
{

constexpr size_t BlockSize = 256;

/// As FaceCrossing, before its ends have been numbered.
struct RawCrossing {
    // By operand: the face of operand 0 comes first, whichever list was searched.
    std::array<uint32_t, 2> nFaces;
    // Where an edge of operand 0 enters the other operand or an edge of operand 1 leaves it, with
    // edges taken in the order of their face's corners. A neighbour that runs along the same edge
    // the other way has its end here, so crossings follow one another from face to face.
    Piercing start;
    Piercing end;
};

using Sides = std::array<bool, 3>;

Sides GetSides(const GridPlane& plane, const Corners& c)
{
    return {plane.IsAbove(c[0]), plane.IsAbove(c[1]), plane.IsAbove(c[2])};
}

bool AreEqual(const Sides& sides)
{
    return sides[0] == sides[1] && sides[1] == sides[2];
}

/// Two triangles either don't cross or have exactly two piercings, one at each end of their common line. The
/// plane is that of the face of operand nWithPlane.
bool CrossFaces(const WorkingMesh& mesh, const GridPlane& plane, int nWithPlane, RawCrossing& crossing)
{
    const std::array<Corners, 2> corners{mesh.faces[crossing.nFaces[0]], mesh.faces[crossing.nFaces[1]]};
    std::array<Sides, 2> sides;
    // The plane at hand is tried first, so the second one is made only for pairs that the first
    // can't rule out.
    sides[1 - nWithPlane] = GetSides(plane, corners[1 - nWithPlane]);
    if (AreEqual(sides[1 - nWithPlane]))
        return false;
    sides[nWithPlane] = GetSides(mesh.GetPlane(corners[1 - nWithPlane]), corners[nWithPlane]);
    if (AreEqual(sides[nWithPlane]))
        return false;

    bool bCrossed = false;
    for (const int operand : {0, 1}) {
        for (int k = 0; k < 3; ++k) {
            const uint32_t a = corners[operand][k], b = corners[operand][(k + 1) % 3];
            // Clockwise faces have the inside above them.
            const bool bEnters = sides[operand][(k + 1) % 3];
            // An edge with both ends on one side can't pierce the face. This also meets what
            // IsPierced needs.
            if (sides[operand][k] == bEnters || !IsPierced(mesh, a, b, corners[1 - operand]))
                continue;
            (bEnters == (operand == 0) ? crossing.start : crossing.end) = {
                std::min(a, b), std::max(a, b), crossing.nFaces[1 - operand], bEnters == (a < b) ? 1 : -1, 0};
            bCrossed = true;
        }
    }
    return bCrossed;
}

/// Where an edge meets the plane of a face, from 0 at its lower end to 1. Without a meeting the nearer end.
double GetPosition(const std::array<Math::PointD, 3>& face, const Math::PointD& lower,
                   const Math::PointD& upper)
{
    // The normal isn't scaled to length 1, as its length cancels out in the quotient.
    const Math::VectorD normal = (face[1] - face[0]).Cross(face[2] - face[0]);
    const double fromLower = normal.Dot(lower - face[0]), fromUpper = normal.Dot(upper - face[0]);
    // Given positions can bring this about: an edge that pierces a face on the shifted grid may
    // stop just short of it there.
    if ((fromLower > 0) == (fromUpper > 0))
        return std::abs(fromLower) < std::abs(fromUpper) ? 0 : 1;
    // The signs differ here, so the divisor can't be 0. From 3 above the plane to 1 below it, the
    // position is 3 / (3 + 1) = 0.75.
    return fromLower / (fromLower - fromUpper);
}

template <typename GetPoint>
double GetPosition(const WorkingMesh& mesh, const Piercing& piercing, const GetPoint& getPoint)
{
    const Corners& c = mesh.faces[piercing.nFace];
    return GetPosition({getPoint(c[0]), getPoint(c[1]), getPoint(c[2])}, getPoint(piercing.nLower),
                       getPoint(piercing.nUpper));
}

std::vector<RawCrossing> CollectCrossings(const WorkingMesh& mesh, const FaceLists& near)
{
    // Either list may be empty, as when only one operand has shells left to look at.
    if (near[0].empty() || near[1].empty())
        return {};
    std::array<std::optional<FaceTree>, 2> trees;
    const bool bSmall = near[0].size() + near[1].size() < 1000;
    // For fewer than 1000 faces one block builds both trees; otherwise each tree has a block of
    // its own.
    Utils::ForBlocks(2, bSmall ? 2 : 1, [&](size_t operand, size_t end) {
        for (; operand < end; ++operand)
            trees[operand].emplace(mesh, near[operand]);
    });
    // The longer list is shared out, in groups that look for the faces around them together.
    const int searching = near[0].size() < near[1].size() ? 1 : 0, found = 1 - searching;
    const FaceTree &tree = *trees[searching], &otherTree = *trees[found];
    const auto onGrid = [&](uint32_t v) {
        return Math::PointD(mesh.grid[v].x, mesh.grid[v].y, mesh.grid[v].z);
    };

    constexpr size_t GroupsPerBlock = 128;
    return Utils::CollectInBlocks<RawCrossing>(
        tree.GetGroupCount(), GroupsPerBlock,
        [&](size_t firstGroup, size_t groupEnd, std::vector<RawCrossing>& crossings) {
            // Large enough from the start for most: those that grow queue for new memory.
            constexpr size_t Usual = 256;
            std::vector<size_t> candidates, meeting;
            candidates.reserve(Usual);
            meeting.reserve(Usual);
            crossings.reserve(Usual);
            RawCrossing crossing;
            for (size_t group = firstGroup; group < groupEnd; ++group) {
                candidates.clear();
                // Finds what meets the box around the whole group, so the tree is searched once
                // for several faces. The boxes of the single faces then narrow this down.
                otherTree.CollectMeeting(tree.GetGroupBox(group), candidates);
                const auto [begin, end] = tree.GetGroup(group);
                for (size_t i = begin; i < end; ++i) {
                    const GridBox& box = tree.GetBox(i);
                    // Without branches, as in Meets.
                    meeting.resize(candidates.size());
                    // Every candidate is written, but the count only moves on if it meets the box,
                    // so the next one overwrites a miss. Of 4, 7 and 9, where 7 misses, the list
                    // keeps 4 and 9. The count never passes the number of candidates seen, so the
                    // writes stay within the list.
                    size_t nMeeting = 0;
                    for (const size_t candidate : candidates) {
                        meeting[nMeeting] = candidate;
                        nMeeting += box.Meets(otherTree.GetBox(candidate));
                    }
                    if (nMeeting == 0)
                        continue;
                    crossing.nFaces[searching] = tree.GetFace(i);
                    // One plane serves all candidates of this face and is made only once a box has
                    // met.
                    const GridPlane plane = mesh.GetPlane(mesh.faces[tree.GetFace(i)]);
                    for (const size_t candidate : std::span(meeting).first(nMeeting)) {
                        crossing.nFaces[found] = otherTree.GetFace(candidate);
                        if (!CrossFaces(mesh, plane, searching, crossing))
                            continue;
                        // Taken from the grid, so that the order along an edge agrees with the
                        // tests that found the crossing.
                        for (Piercing* piercing : {&crossing.start, &crossing.end})
                            piercing->dPosition = GetPosition(mesh, *piercing, onGrid);
                        crossings.push_back(crossing);
                    }
                }
            }
        });
}

/// Each piercing has been found once for every face at its edge. Now it gets one number, in order along the
/// edge.
void NumberPiercings(const std::vector<RawCrossing>& raw, Crossings& crossings)
{
    struct End {
        uint64_t nEdge;
        double dPosition;
        uint32_t nFace;
        // Twice the number of the crossing, plus 1 for its end: 7 is the end of crossing 3. The
        // number of crossings therefore has to stay below 2^31.
        uint32_t nSource;
    };
    const auto getPiercing = [&](uint32_t source) -> const Piercing& {
        return source & 1 ? raw[source / 2].end : raw[source / 2].start;
    };
    std::vector<End> ends(2 * raw.size());
    for (uint32_t i = 0; i < ends.size(); ++i) {
        const Piercing& p = getPiercing(i);
        // The lower vertex fills the upper half of the key, so the edges come out ordered by their
        // lower vertex, which the table in FindCrossings depends on.
        ends[i] = {uint64_t{p.nLower} << 32 | p.nUpper, p.dPosition, p.nFace, i};
    }
    Sort(ends, [](const End& a, const End& b) {
        if (a.nEdge != b.nEdge)
            return a.nEdge < b.nEdge;
        // Copies of a piercing have the same edge, face and position. Where different faces share
        // a position, the face number keeps the copies side by side.
        return a.dPosition != b.dPosition ? a.dPosition < b.dPosition : a.nFace < b.nFace;
    });

    crossings.faceCrossings.resize(raw.size());
    for (size_t i = 0; i < raw.size(); ++i)
        crossings.faceCrossings[i].nFaces = raw[i].nFaces;
    for (size_t i = 0; i < ends.size(); ++i) {
        const bool bNewEdge = i == 0 || ends[i].nEdge != ends[i - 1].nEdge;
        // A copy of the piercing before it adds nothing and gets the same number. For one edge
        // with the faces 12, 12 and 30, the numbers are 0, 0 and 1, and the edge spans 0 up to but
        // not including 2.
        if (bNewEdge || ends[i].nFace != ends[i - 1].nFace)
            crossings.piercings.push_back(getPiercing(ends[i].nSource));
        const auto count = static_cast<uint32_t>(crossings.piercings.size());
        if (bNewEdge)
            crossings.edges.push_back(
                {crossings.piercings.back().nLower, crossings.piercings.back().nUpper, count - 1, count});
        crossings.edges.back().nEnd = count;
        FaceCrossing& crossing = crossings.faceCrossings[ends[i].nSource / 2];
        (ends[i].nSource & 1 ? crossing.nEnd : crossing.nStart) = count - 1;
    }
}

/// The order along the edge was found on the shifted surfaces; the places come from the given ones and keep
/// it.
void PlacePiercings(const WorkingMesh& mesh, Crossings& crossings)
{
    crossings.points.resize(crossings.piercings.size());
    Utils::ForBlocks(crossings.edges.size(), BlockSize, [&](size_t begin, size_t end) {
        constexpr double ShiftsOff = 8;
        const auto asGiven = [&](uint32_t v) { return Math::PointD(mesh.positions[v]); };
        for (size_t e = begin; e < end; ++e) {
            const PiercedEdge& edge = crossings.edges[e];
            const Math::PointD lower = asGiven(edge.nLower), upper = asGiven(edge.nUpper);
            // Eight shifts as a share of the edge's length, since positions run from 0 to 1. With
            // a shift of 1 step, 1000 steps per unit and an edge 2 units long, this is 0.004.
            const double farthest = ShiftsOff * mesh.nShift / mesh.dStepsPerUnit / lower.Distance(upper);
            double position = 0;
            for (uint32_t i = edge.nFirst; i < edge.nEnd; ++i) {
                // An edge that runs along the face meets it anywhere, as given: there the shift tells where.
                const double shifted = crossings.piercings[i].dPosition;
                const double given = GetPosition(mesh, crossings.piercings[i], asGiven);
                // The maximum keeps the order along the edge: if 0.31 is followed by 0.30, both
                // piercings are placed at 0.31. They may coincide but can't change places.
                position = std::max(position, std::abs(given - shifted) < farthest ? given : shifted);
                crossings.points[i] = Math::Point(lower + (upper - lower) * position);
            }
        }
    });
}

} // namespace

Crossings FindCrossings(const WorkingMesh& mesh, const FaceLists& near)
{
    const std::vector<RawCrossing> raw = CollectCrossings(mesh, near);
    Crossings crossings;
    NumberPiercings(raw, crossings);
    // Counts the edges of each lower vertex one entry further on, so that after the sums the edges
    // of vertex v run from entry v to entry v + 1. Lower vertices 0, 0 and 2 among three vertices
    // give 0, 2, 2, 3.
    crossings.firstEdges.resize(mesh.positions.size() + 1);
    for (const PiercedEdge& edge : crossings.edges)
        ++crossings.firstEdges[edge.nLower + 1];
    std::partial_sum(crossings.firstEdges.begin(), crossings.firstEdges.end(), crossings.firstEdges.begin());
    PlacePiercings(mesh, crossings);
    return crossings;
}

// Needs neither numbers nor points, so it can be asked about any two lists of faces, the first
// from operand 0 and the second from operand 1.
std::vector<std::array<uint32_t, 2>> FindCrossingFaces(const WorkingMesh& mesh, const FaceLists& lists)
{
    std::vector<std::array<uint32_t, 2>> faces;
    for (const RawCrossing& crossing : CollectCrossings(mesh, lists))
        faces.push_back(crossing.nFaces);
    return faces;
}

} // namespace Kiru::Mesh::Boolean

/*
 * Cleans up the faces along a cut, in place. The vertices of the first nCut faces get small
 * numbers from 1 by which the tables are kept, while a vertex elsewhere has number 0. Points at
 * one place are merged first, then bad faces are mended in rounds from a work list, then pairs of
 * opposite faces are cancelled. A removed face at first only gets three equal corners, so that the
 * indices of faces stay valid until the last pass over them erases it. Marks left by merging and
 * collapsing decide which faces are looked at for cancelling, and go back to the caller.
 */
#include "kiru/mesh/boolean/tidying.h"

#include "kiru/mesh/boolean/lists.h"
#include "kiru/mesh/faceset.h"
#include "kiru/mesh/pointgrid.h"
#include "kiru/utils/collectinblocks.h"

#include <utility>

namespace Kiru::Mesh::Boolean
{

namespace
{

constexpr size_t BlockSize = 1024;
/// Some steps of a coordinate of a jaw. Below that the direction of a face is a matter of chance.
constexpr double SmallestLength = 2e-5;

class CurveTidier
{
public:
    CurveTidier(const WorkingMesh& mesh, const Crossings& crossings, double dTolerance, CurveFaces& curve)
        : mesh_(mesh), crossings_(crossings), dTolerance_(std::max(dTolerance, SmallestLength)),
          faces_(curve.faces), nCut_(curve.nCut),
          numbers_(mesh.positions.size() + crossings.points.size()), vertices_{0}
    {
        // Entry 0 of vertices_ is a placeholder, so that 0 can mean "no number". If the first face
        // has the corners {12, 40, 7}, these get 1, 2 and 3.
        for (size_t i = 0; i < nCut_; ++i) {
            for (const uint32_t v : faces_[i].corners) {
                if (numbers_[v] == 0) {
                    numbers_[v] = static_cast<uint32_t>(vertices_.size());
                    vertices_.push_back(v);
                }
            }
        }
        changed_.resize(vertices_.size());
    }

    /// As the topology mesh would join them, which then finds nothing left to join.
    void JoinEqualPoints()
    {
        PointGrid grid;
        grid.Reserve(vertices_.size());
        std::vector<uint32_t> replacements(vertices_.size());
        bool bJoined = false;
        for (uint32_t number = 1; number < vertices_.size(); ++number) {
            const Math::Point& p = GetPoint(vertices_[number]);
            // Only the first vertex at a place goes into the grid, so a replacement is never
            // replaced itself and one lookup is enough. If 3 and 7 lie at one place,
            // replacements[7] is 3 and replacements[3] stays 3.
            const int same = grid.Find(p);
            replacements[number] = same < 0 ? number : static_cast<uint32_t>(same);
            if (same < 0) {
                grid.Insert(p, static_cast<int>(number));
            } else {
                changed_[same] = 1;
                bJoined = true;
            }
        }
        if (!bJoined)
            return;
        // Includes the faces behind the cut ones: one that kept the old vertex would no longer be
        // joined to its neighbours. A face with two joined corners becomes degenerate and is
        // passed over from here on.
        for (ResultFace& face : faces_) {
            for (uint32_t& v : face.corners) {
                if (numbers_[v] != 0)
                    v = vertices_[replacements[numbers_[v]]];
            }
        }
    }

    /// Collapses short edges and turns the longest edge of flat faces, until nothing is left that can be
    /// mended without opening or folding the surface.
    void MendFaces()
    {
        std::vector<uint32_t> work = FindBadFaces();
        if (work.empty())
            return;
        // Can't be built before the points are joined, as that changes corners. From here on each
        // collapse and turn has to keep these lists in step with faces_.
        facesAt_.resize(vertices_.size());
        for (size_t i = 0; i < faces_.size(); ++i) {
            for (const uint32_t v : faces_[i].corners) {
                if (numbers_[v] != 0 && !IsDegenerate(faces_[i].corners))
                    facesAt_[numbers_[v]].push_back(static_cast<int>(i));
            }
        }
        // A repair can make its neighbours bad or open a way to mend them, so the faces it touched
        // are the work of the next round. The limit ends this even if faces keep being touched;
        // what is still bad then stays.
        constexpr int MostRounds = 12;
        for (int round = 0; round < MostRounds && !work.empty(); ++round) {
            next_.clear();
            for (const uint32_t face : work) {
                if (!IsDegenerate(faces_[face].corners) && !CollapseShortEdge(face))
                    TurnLongestEdge(face);
            }
            SortUnique(next_);
            work.swap(next_);
        }
    }

    /// Two faces with the same corners and opposite directions enclose nothing.
    void CancelOppositeFaces()
    {
        std::vector<std::pair<Corners, uint32_t>> candidates;
        for (uint32_t i = 0; i < faces_.size(); ++i) {
            Corners c = faces_[i].corners;
            // A vertex without a number reads changed_[0], which stays 0, so it never makes a face
            // a candidate.
            if (IsDegenerate(c) ||
                !(changed_[numbers_[c[0]]] | changed_[numbers_[c[1]]] | changed_[numbers_[c[2]]]))
                continue;
            std::sort(c.begin(), c.end());
            candidates.emplace_back(c, i);
        }
        std::sort(candidates.begin(), candidates.end());
        // Tells the two directions apart, whichever corner comes first: {1, 2, 3} and {2, 3, 1}
        // have two rising steps, {1, 3, 2} and {3, 2, 1} have one.
        const auto isEven = [&](uint32_t face) {
            const Corners& c = faces_[face].corners;
            return (c[0] < c[1]) + (c[1] < c[2]) + (c[2] < c[0]) == 2;
        };
        // Faces with the current three corners that have found no opposite yet; they all run the
        // same way. Of three faces that are even, odd and even, the first two cancel and the third
        // stays.
        std::vector<uint32_t> open;
        for (size_t i = 0; i < candidates.size(); ++i) {
            if (i > 0 && candidates[i].first != candidates[i - 1].first)
                open.clear();
            const uint32_t face = candidates[i].second;
            if (open.empty() || isEven(open.back()) == isEven(face)) {
                open.push_back(face);
            } else {
                faces_[face].corners = faces_[open.back()].corners = {};
                open.pop_back();
            }
        }
    }

    void DropDegenerateFaces()
    {
        std::erase_if(faces_, [](const ResultFace& face) { return IsDegenerate(face.corners); });
    }

    // Indexed by vertex, not by number: first those of the mesh, then the crossing points. Starts
    // at 1 because entry 0 of vertices_ stands for no vertex.
    std::vector<uint8_t> MarkChanged() const
    {
        std::vector<uint8_t> marks(numbers_.size());
        for (size_t i = 1; i < vertices_.size(); ++i)
            marks[vertices_[i]] = changed_[i];
        return marks;
    }

private:
    // Crossing points are counted on behind the vertices of the mesh: with 100 of these, 103 is
    // crossings_.points[3].
    const Math::Point& GetPoint(uint32_t v) const
    {
        return v < mesh_.positions.size() ? mesh_.positions[v]
                                          : crossings_.points[v - mesh_.positions.size()];
    }
    Math::PointD GetPointD(uint32_t v) const { return Math::PointD(GetPoint(v)); }
    bool IsPiercing(uint32_t v) const { return v >= mesh_.positions.size(); }
    const FaceSet& GetFacesAt(uint32_t v) const { return facesAt_[numbers_[v]]; }

    // Not normalized: its length is twice the area, which GetHeight relies on.
    Math::VectorD GetNormal(const Corners& c) const
    {
        const Math::PointD origin = GetPointD(c[0]);
        return (GetPointD(c[1]) - origin).Cross(GetPointD(c[2]) - origin);
    }
    /// The corner from which the longest edge runs.
    int FindLongestEdge(const Corners& c, double& dLength) const
    {
        int longest = 0;
        dLength = 0;
        for (int k = 0; k < 3; ++k) {
            const double length = GetPointD(c[k]).Distance(GetPointD(c[(k + 1) % 3]));
            if (length > dLength) {
                dLength = length;
                longest = k;
            }
        }
        return longest;
    }
    // The height above the longest edge, which is the smallest of the three. For (0,0), (4,0),
    // (1,0.5) the normal has length 2 and the longest edge 4, which gives 0.5. With all corners at
    // one place it is 0.
    double GetHeight(const Corners& c) const
    {
        double length = 0;
        FindLongestEdge(c, length);
        return length > 0 ? GetNormal(c).Length() / length : 0;
    }

    /// Flat ones include those with a short edge, unless the tolerance is larger.
    std::vector<uint32_t> FindBadFaces() const
    {
        return Utils::CollectInBlocks<uint32_t>(nCut_, BlockSize,
                                                [&](size_t begin, size_t end, std::vector<uint32_t>& bad) {
                                                    for (size_t i = begin; i < end; ++i) {
                                                        const Corners& c = faces_[i].corners;
                                                        if (!IsDegenerate(c) && GetHeight(c) < dTolerance_)
                                                            bad.push_back(static_cast<uint32_t>(i));
                                                    }
                                                });
    }

    std::vector<uint32_t> GetFacesAtEdge(uint32_t a, uint32_t b) const
    {
        std::vector<uint32_t> faces;
        for (const int face : GetFacesAt(a)) {
            const Corners& c = faces_[face].corners;
            if (c[0] == b || c[1] == b || c[2] == b)
                faces.push_back(static_cast<uint32_t>(face));
        }
        return faces;
    }
    /// By the faces at the first, or at the second where these are fewer: thousands can meet in the middle of
    /// a base. One of the two is a numbered vertex.
    bool AreJoined(uint32_t a, uint32_t b) const
    {
        if (numbers_[a] == 0 || (numbers_[b] != 0 && GetFacesAt(b).size() < GetFacesAt(a).size()))
            std::swap(a, b);
        return !GetFacesAtEdge(a, b).empty();
    }
    /// The faces around a vertex from one of its neighbours on and back to it: where the surface touches
    /// itself along the edge between them, those of one sheet.
    FaceSet GetSheet(uint32_t v, uint32_t nNeighbour) const
    {
        FaceSet sheet;
        uint32_t next = nNeighbour;
        // Each step takes the face that begins with the edge from v to next and goes on to its
        // third corner: from 1, the faces {v,1,2}, {v,2,3}, {v,3,1} lead over 2 and 3 back to 1.
        // At an open border no face follows and the result is empty. No face is taken twice, so
        // the walk ends.
        do {
            const FaceSet& faces = GetFacesAt(v);
            const auto getCorner = [&](int face, size_t nAfter) {
                const Corners& c = faces_[face].corners;
                return c[(std::find(c.begin(), c.end(), v) - c.begin() + nAfter) % 3];
            };
            const int* found = std::find_if(faces.begin(), faces.end(), [&](int face) {
                return getCorner(face, 1) == next && !sheet.contains(face);
            });
            if (found == faces.end())
                return {};
            sheet.push_back(*found);
            next = getCorner(*found, 2);
        } while (next != nNeighbour);
        return sheet;
    }
    std::vector<uint32_t> GetNeighbours(uint32_t v, const FaceSet& faces) const
    {
        std::vector<uint32_t> neighbours;
        for (const int face : faces) {
            for (const uint32_t other : faces_[face].corners) {
                if (other != v)
                    neighbours.push_back(other);
            }
        }
        SortUnique(neighbours);
        return neighbours;
    }

    bool CollapseShortEdge(uint32_t nFace)
    {
        const Corners c = faces_[nFace].corners;
        for (int k = 0; k < 3; ++k) {
            const uint32_t a = c[k], b = c[(k + 1) % 3];
            // Crossing points may be merged within the whole tolerance, but an edge with a vertex
            // of the mesh at one end has to be shorter still. Both directions are tried, since
            // only a crossing point can be moved.
            const double limit = IsPiercing(a) && IsPiercing(b) ? dTolerance_ : SmallestLength;
            if (GetPointD(a).Distance(GetPointD(b)) < limit && (MoveVertex(a, b) || MoveVertex(b, a)))
                return true;
        }
        return false;
    }

    /// Moves a new vertex onto a neighbour, unless that would pinch or fold the surface.
    bool MoveVertex(uint32_t nFrom, uint32_t nTo)
    {
        if (!IsPiercing(nFrom))
            return false;
        // Two faces are the plain case. With four the surface touches itself along this edge, and
        // only the sheet found from nTo moves; the other faces stay at nFrom.
        const size_t nAtEdge = GetFacesAtEdge(nFrom, nTo).size();
        if ((nAtEdge != 2 && nAtEdge != 4) || numbers_[nTo] == 0)
            return false;
        const FaceSet moved = nAtEdge == 2 ? GetFacesAt(nFrom) : GetSheet(nFrom, nTo);
        const std::vector<uint32_t> around = GetNeighbours(nFrom, moved);
        // In a closed sheet the ends of an edge share just two neighbours, the far corners of the
        // two faces there. Another shared one would leave an edge with too many faces after the
        // move. An empty sheet has no neighbours and so is refused here as well.
        if (std::count_if(around.begin(), around.end(),
                          [&](uint32_t v) { return v != nTo && AreJoined(v, nTo); }) != 2)
            return false;

        // Tests all faces before one is changed, so that a refusal leaves everything as it was. A
        // normal that turns by more than a right angle means a fold, but with next to no area its
        // direction says nothing and is ignored.
        for (const int face : moved) {
            Corners c = faces_[face].corners;
            const Math::VectorD before = GetNormal(c);
            std::replace(c.begin(), c.end(), nFrom, nTo);
            const Math::VectorD after = GetNormal(c);
            constexpr double SmallestArea = 1e-7;
            if (!IsDegenerate(c) && before.Dot(after) < 0 && before.Length() > SmallestArea &&
                after.Length() > SmallestArea)
                return false;
        }

        // The faces that have both ends as corners vanish, the others are handed over to nTo. The
        // loop runs over a copy of the list, so the lists themselves may change.
        for (const int face : moved) {
            Corners& c = faces_[face].corners;
            if (std::find(c.begin(), c.end(), nTo) != c.end()) {
                for (const uint32_t v : c)
                    facesAt_[numbers_[v]].erase(face);
                c = {};
                continue;
            }
            std::replace(c.begin(), c.end(), nFrom, nTo);
            facesAt_[numbers_[nFrom]].erase(face);
            facesAt_[numbers_[nTo]].push_back(face);
            next_.push_back(static_cast<uint32_t>(face));
        }
        changed_[numbers_[nTo]] = 1;
        return true;
    }

    /// A flat face and the one beyond its longest edge become two with the other diagonal.
    void TurnLongestEdge(uint32_t nFace)
    {
        const Corners flat = faces_[nFace].corners;
        double length = 0;
        const int longest = FindLongestEdge(flat, length);
        const uint32_t a = flat[longest], b = flat[(longest + 1) % 3], c = flat[(longest + 2) % 3];
        const double height = GetHeight(flat);
        // With any other number of faces there is no single partner to swap the diagonal with.
        const std::vector<uint32_t> atEdge = GetFacesAtEdge(a, b);
        if (height >= SmallestLength || atEdge.size() != 2)
            return;
        const uint32_t other = atEdge[0] == nFace ? atEdge[1] : atEdge[0];
        const Corners beyond = faces_[other].corners;
        const auto at = std::find(beyond.begin(), beyond.end(), b) - beyond.begin();
        const uint32_t d = beyond[(at + 2) % 3];
        // The partner has to run along the edge the other way, from b to a. If d is c, the two lie
        // back to back, and if c and d are already joined, the new diagonal would be a second edge
        // between them.
        if (beyond[(at + 1) % 3] != a || d == c || !GetFacesAtEdge(c, d).empty())
            return;

        const Corners first{a, d, c}, second{d, b, c};
        const Math::VectorD normal = GetNormal(beyond);
        // Compared with the normal of the partner, as that of the flat face is unreliable. The
        // lower height has to grow, so the same pair can't be turned back and forth. With a (0,0),
        // b (2,0), c (1,0.00001) and d (1,-1) it grows from 0.00001 to about 0.7.
        if (GetNormal(first).Dot(normal) < 0 || GetNormal(second).Dot(normal) < 0 ||
            std::min(GetHeight(first), GetHeight(second)) <= std::min(height, GetHeight(beyond)))
            return;
        // Both new faces belong to the parent of the partner, whose plane they nearly keep. nFace
        // gives up b for d and the other gives up a for c, which the lists have to follow.
        faces_[nFace] = {first, faces_[other].nParent};
        faces_[other].corners = second;
        facesAt_[numbers_[b]].erase(static_cast<int>(nFace));
        facesAt_[numbers_[a]].erase(static_cast<int>(other));
        facesAt_[numbers_[c]].push_back(static_cast<int>(other));
        if (numbers_[d] != 0)
            facesAt_[numbers_[d]].push_back(static_cast<int>(nFace));
        next_.insert(next_.end(), {nFace, other});
    }

    const WorkingMesh& mesh_;
    const Crossings& crossings_;
    // At least SmallestLength, even if the caller asks for less.
    double dTolerance_;
    std::vector<ResultFace>& faces_;
    size_t nCut_;
    /// Numbers the vertices of the cut faces from 1. At these all faces are known.
    std::vector<uint32_t> numbers_;
    // The way back from a number to its vertex.
    std::vector<uint32_t> vertices_;
    // By number: 1 where another vertex was merged in or moved to.
    std::vector<uint8_t> changed_;
    // By number, and empty unless MendFaces has work.
    std::vector<FaceSet> facesAt_;
    std::vector<uint32_t> next_;
};

} // namespace

std::vector<uint8_t> TidyCurve(const WorkingMesh& mesh, const Crossings& crossings, double dTolerance,
                               CurveFaces& curve)
{
    CurveTidier tidier(mesh, crossings, dTolerance, curve);
    tidier.JoinEqualPoints();
    tidier.MendFaces();
    // Comes after both steps that move vertices, since either can bring two faces onto the same
    // three corners.
    tidier.CancelOppositeFaces();
    tidier.DropDegenerateFaces();
    return tidier.MarkChanged();
}

} // namespace Kiru::Mesh::Boolean

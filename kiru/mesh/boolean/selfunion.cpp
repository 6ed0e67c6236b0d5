/*
 * Takes a closed surface that passes through itself and builds the outer boundary of what it
 * encloses. ComputeSelfUnion finds the crossed faces and lets SelfUnionWork try up to four tiny
 * shifts of the points until its answers agree. A try goes in a fixed order: lines where two faces
 * cross, points where three meet, depths of parts and edges, pockets turned inside out, and last
 * the new faces from the places of depth 0. A step that meets a contradiction returns false, and
 * the next shift starts afresh. New nodes are numbered after the given vertices.
 */
#include "kiru/mesh/boolean/selfunion.h"

#include "kiru/math/edgekey.h"
#include "kiru/mesh/boolean/facefiller.h"
#include "kiru/mesh/boolean/flatplaces.h"
#include "kiru/mesh/boolean/lists.h"
#include "kiru/mesh/boolean/partgroups.h"
#include "kiru/mesh/boolean/partsheets.h"
#include "kiru/mesh/boolean/selfcrossings.h"
#include "kiru/mesh/boolean/tidying.h"
#include "kiru/utils/collectinblocks.h"
#include "kiru/utils/disjointsets.h"
#include "kiru/utils/log.h"

#include <functional>
#include <optional>
#include <unordered_map>

namespace Kiru::Mesh
{

namespace
{

using namespace Boolean;
using Math::PointD;
using Math::VectorD;
using Utils::ForBlocks;

constexpr uint32_t None = UINT32_MAX;
constexpr size_t BlockSize = 8192;
/// In millimetres. Every point is moved by so much at most, so that none lies exactly on a face and no three
/// faces meet in a line.
constexpr double LargestShift = 1e-5;
/// In millimetres. Shorter edges between new points are collapsed.
constexpr double Tolerance = 1e-4;
/// In square millimetres.
constexpr double SmallestHole = 0.05;
/// The same, of both sides together. Of less than this, nobody would miss anything.
constexpr double SmallestThin = 1;

// The normal isn't brought to length 1, so a side is the distance times twice the area of the
// face. Its sign and the ratio of two sides are what counts.
struct Plane {
    PointD origin;
    /// Into the solid.
    VectorD normal;

    double GetSide(const PointD& p) const { return normal.Dot(p - origin); }
};

/// Where an edge goes through a face.
struct Piercing {
    uint32_t nFace;
    uint32_t nNode;
    /// On the way from the lower end of the edge.
    double dPosition;
    /// 1 when that way leads into the solid here, -1 when out of it.
    int nStep;
};

struct Edge {
    uint32_t nLower;
    uint32_t nUpper;
    // Unordered until FindLines ends, which sorts them by position. Depths along the edge are
    // summed in that order.
    std::vector<Piercing> piercings;
    // The depth at the upper end is nDepth plus this.
    int nAllSteps = 0;
    /// At the lower end.
    int nDepth = 0;
};

/// Where a third face goes through the line along which two others cross.
struct Cut {
    uint32_t nNode;
    double dPosition;
    int nStep;
};

/// The line has what the second face leaves outside on that side of the first one on which a face lies of its
/// own sides, and the reverse.
struct Line {
    std::array<uint32_t, 2> faces;
    /// Corners that both have, or piercings.
    std::array<uint32_t, 2> ends;
    // In order from the first end to the second once FindCuts is done.
    std::vector<Cut> cuts;
};

/// A new point: where it is among the moved ones, and where among the given ones.
struct Node {
    PointD moved;
    // The same fraction between the same ends, but without the shift, so the result can be put
    // back in place.
    PointD given;
    /// For a piercing.
    uint32_t nEdge = None;
};

/// How deep a place lies is how often the solid contains what is just outside the surface there.
class SelfUnionWork
{
public:
    // Keeps spans and a reference, so the surface, the marks and the boxes must outlive the
    // object. It serves for one run, as its lists fill up and aren't emptied.
    SelfUnionWork(const BooleanOperand& solid, std::span<const uint8_t> spared, const FaceBoxes& boxes,
                  uint32_t nSeed)
        : points_(solid.points), faces_(solid.faces), spared_(spared), boxes_(boxes), nSeed_(nSeed)
    {
    }

    bool Run(std::span<const uint32_t> crossed, SelfUnion& result)
    {
        // These steps build on each other in this order, and FindSpikes and Build read the depths
        // that FindDepths leaves.
        if (!FindLines(crossed) || !FindCuts() || !FindDepths())
            return false;
        FindSpikes(result);
        return Build(result);
    }

private:
    PointD GetMoved(uint32_t v) const
    {
        if (v >= points_.size())
            return nodes_[v - points_.size()].moved;
        // The shift follows from the seed and the vertex number alone, so a vertex has the same
        // place in all its faces without a table. The added 1 keeps the start from being 0, which
        // the products would leave at 0 for good.
        uint64_t random = (uint64_t{nSeed_} << 32 | v) + 1;
        const auto next = [&random] {
            random *= 0x9E3779B97F4A7C15u;
            random = (random ^ random >> 29) * 0xBF58476D1CE4E5B9u;
            random ^= random >> 32;
            // The low 32 bits as a signed number, divided by 2^31, lie from -1 to just below 1, so
            // a coordinate moves by 0.00001 at most.
            return static_cast<double>(static_cast<int32_t>(random)) * LargestShift * 0x1p-31;
        };
        const double x = next(), y = next(), z = next();
        return PointD(points_[v]) + VectorD(x, y, z);
    }
    PointD GetGiven(uint32_t v) const
    {
        return v < points_.size() ? PointD(points_[v]) : nodes_[v - points_.size()].given;
    }
    Plane GetPlane(uint32_t f) const
    {
        const Corners& c = faces_[f];
        const PointD a = GetMoved(c[0]);
        return {a, (GetMoved(c[1]) - a).Cross(GetMoved(c[2]) - a)};
    }
    uint32_t AddNode(const std::array<uint32_t, 2>& ends, double dPosition, uint32_t nEdge)
    {
        const PointD moved = GetMoved(ends[0]), given = GetGiven(ends[0]);
        nodes_.push_back({moved + (GetMoved(ends[1]) - moved) * dPosition,
                          given + (GetGiven(ends[1]) - given) * dPosition, nEdge});
        return static_cast<uint32_t>(points_.size() + nodes_.size() - 1);
    }
    uint32_t GetEdge(uint32_t a, uint32_t b)
    {
        // The two ends may come in either order. edges_ can grow here, so a reference to an edge
        // must not be held across this call.
        const auto [place, bNew] =
            edgeNumbers_.try_emplace(Math::GetEdgeKey(a, b), static_cast<uint32_t>(edges_.size()));
        if (bNew)
            edges_.push_back({std::min(a, b), std::max(a, b), {}});
        return place->second;
    }

    /// All three sides of the triangle turn the same way around the edge. Two faces give the same answer for
    /// the side that they share.
    bool IsPierced(uint32_t a, uint32_t b, const Corners& face) const
    {
        // The edge and the side are both taken from lower to higher number, so two faces with a
        // common side compute the same turn. Comparing it with c < d brings back the direction of
        // the face: for 5 to 9 in one face and 9 to 5 in its neighbour the answers are opposite,
        // even when the turn is 0, so a line can't slip through between them.
        const PointD from = GetMoved(std::min(a, b));
        const VectorD way = GetMoved(std::max(a, b)) - from;
        int nLeft = 0;
        for (int k = 0; k < 3; ++k) {
            const uint32_t c = face[k], d = face[(k + 1) % 3];
            const double turn =
                way.Dot((GetMoved(std::min(c, d)) - from).Cross(GetMoved(std::max(c, d)) - from));
            nLeft += (turn > 0) == (c < d);
        }
        return nLeft == 0 || nLeft == 3;
    }

    /// False when the answers contradict each other.
    bool CrossFaces(uint32_t f, uint32_t g)
    {
        const std::array<uint32_t, 2> faces{f, g};
        uint32_t nShared = None;
        for (const uint32_t v : faces_[f]) {
            if (std::ranges::find(faces_[g], v) == faces_[g].end())
                continue;
            if (nShared != None)
                return true;
            nShared = v;
        }
        // The corners of a face against the plane of the other one. A corner exactly on the plane
        // counts as outside, here and below, so that the answers fit together.
        std::array<std::array<double, 3>, 2> sides;
        for (int i = 0; i < 2; ++i) {
            const Plane plane = GetPlane(faces[1 - i]);
            int nInside = 0, nOutside = 0;
            for (int k = 0; k < 3; ++k) {
                const uint32_t v = faces_[faces[i]][k];
                sides[i][k] = plane.GetSide(GetMoved(v));
                nInside += v != nShared && sides[i][k] > 0;
                nOutside += v != nShared && !(sides[i][k] > 0);
            }
            if (nInside == 0 || nOutside == 0)
                return true;
        }
        Line line{faces, {None, None}, {}};
        int nPiercings = 0;
        for (int i = 0; i < 2; ++i) {
            const Corners& c = faces_[faces[i]];
            for (int k = 0; k < 3; ++k) {
                const int next = (k + 1) % 3;
                const bool bEnters = sides[i][next] > 0;
                if (c[k] == nShared || c[next] == nShared || (sides[i][k] > 0) == bEnters ||
                    !IsPierced(c[k], c[next], faces_[faces[1 - i]]))
                    continue;
                // The first end is where the border of the first face goes into the solid behind
                // the second, or where the border of the second comes out from behind the first.
                // The other end is the reverse. AddLines relies on this direction.
                line.ends[bEnters == (i == 0) ? 0 : 1] =
                    AddPiercing(c[k], c[next], faces[1 - i], sides[i][k], sides[i][next]);
                ++nPiercings;
            }
        }
        if (nPiercings == 0)
            return true;
        if (nShared != None)
            line.ends[line.ends[0] == None ? 0 : 1] = nShared;
        // A line has two piercings, or one and the common corner, and one of them at each end.
        // Anything else is a contradiction, and the try is given up.
        if (nPiercings != (nShared == None ? 2 : 1) || line.ends[0] == None || line.ends[1] == None)
            return false;
        for (const uint32_t face : faces)
            linesAt_[face].push_back(static_cast<uint32_t>(lines_.size()));
        lineNumbers_[Math::GetEdgeKey(f, g)] = static_cast<uint32_t>(lines_.size());
        lines_.push_back(std::move(line));
        return true;
    }

    uint32_t AddPiercing(uint32_t a, uint32_t b, uint32_t nFace, double dSideOfA, double dSideOfB)
    {
        if (a > b) {
            std::swap(a, b);
            std::swap(dSideOfA, dSideOfB);
        }
        const uint32_t nEdge = GetEdge(a, b);
        std::vector<Piercing>& piercings = edges_[nEdge].piercings;
        // The neighbour over this edge may have met the same face already. Both must get the same
        // node, or the pieces cut from them wouldn't join.
        const auto known = std::ranges::find(piercings, nFace, &Piercing::nFace);
        if (known != piercings.end())
            return known->nNode;
        // One side is above 0 and the other isn't, so the divisor can't be 0. Sides of -1 and 3
        // give -1 / -4 = 0.25, a quarter of the way up, with a step of 1.
        const double dPosition = dSideOfA / (dSideOfA - dSideOfB);
        const uint32_t nNode = AddNode({a, b}, dPosition, nEdge);
        piercings.push_back({nFace, nNode, dPosition, dSideOfB > 0 ? 1 : -1});
        return nNode;
    }

    bool FindLines(std::span<const uint32_t> crossed)
    {
        enum : uint8_t { Unknown, Open, Done };
        std::vector<uint8_t> states(faces_.size());
        std::vector<uint32_t> open;
        const auto add = [&](uint32_t f) {
            if (states[f] == Unknown) {
                states[f] = Open;
                open.push_back(f);
            }
        };
        std::ranges::for_each(crossed, add);
        std::vector<uint32_t> near;
        for (size_t i = 0; i < open.size(); ++i) {
            const uint32_t f = open[i];
            Math::BoundingBox box = boxes_.boxes[f];
            // The boxes hold the given places. Two faces can each come closer by one shift, so a
            // gap of two shifts can close; four leave some room.
            box.Inflate(4 * LargestShift);
            near.clear();
            boxes_.hierarchy.Visit([&](const Math::BoundingBox& other) { return box.Overlaps(other); },
                                   [&](uint32_t g) {
                                       // A face that is done has already met this one if they are
                                       // near, so no pair is taken twice.
                                       if (g != f && states[g] != Done && box.Overlaps(boxes_.boxes[g]))
                                           near.push_back(g);
                                   });
            const size_t nBefore = lines_.size();
            for (const uint32_t g : near) {
                if (!CrossFaces(f, g))
                    return false;
            }
            // Faces that weren't among the crossed ones can cross under the shift. They join the
            // list here, and the loop reaches them later.
            for (size_t line = nBefore; line < lines_.size(); ++line)
                add(lines_[line].faces[1]);
            states[f] = Done;
        }
        // This waits until the list is worked off, since a later face could still add a piercing
        // to an edge.
        for (Edge& edge : edges_) {
            std::ranges::sort(edge.piercings, {}, &Piercing::dPosition);
            for (const Piercing& piercing : edge.piercings)
                edge.nAllSteps += piercing.nStep;
        }
        // Faces without a line under this shift drop out. Sorting makes the order independent of
        // the map.
        for (const auto& [f, lines] : linesAt_)
            crossed_.push_back(f);
        std::ranges::sort(crossed_);
        return true;
    }

    /// Where three faces meet in a point, each of them cuts the line of the others.
    bool FindCuts()
    {
        for (size_t i = 0; i < lines_.size(); ++i) {
            auto [f, g] = lines_[i].faces;
            if (linesAt_[f].size() > linesAt_[g].size())
                std::swap(f, g);
            for (const uint32_t nSecond : linesAt_[f]) {
                const uint32_t h = lines_[nSecond].faces[lines_[nSecond].faces[0] == f];
                // Of three faces that cross in pairs, just the line of the two lowest numbers
                // passes here, so the three come up once.
                if (h <= std::max(f, g))
                    continue;
                const auto third = lineNumbers_.find(Math::GetEdgeKey(g, h));
                if (third != lineNumbers_.end() &&
                    !CutLines({static_cast<uint32_t>(i), nSecond, third->second}, {h, g, f}))
                    return false;
            }
        }
        for (Line& line : lines_)
            std::ranges::sort(line.cuts, {}, &Cut::dPosition);
        return true;
    }

    bool CutLines(const std::array<uint32_t, 3>& lines, const std::array<uint32_t, 3>& others)
    {
        const auto isCorner = [&](uint32_t f, uint32_t v) {
            return std::ranges::find(faces_[f], v) != faces_[f].end();
        };
        if (std::ranges::any_of(faces_[others[0]],
                                [&](uint32_t v) { return isCorner(others[1], v) && isCorner(others[2], v); }))
            return true;
        std::array<Cut, 3> cuts;
        int nCuts = 0;
        for (int i = 0; i < 3; ++i) {
            const Plane plane = GetPlane(others[i]);
            const Line& line = lines_[lines[i]];
            const double start = plane.GetSide(GetMoved(line.ends[0])),
                         end = plane.GetSide(GetMoved(line.ends[1]));
            nCuts += (start > 0) != (end > 0);
            cuts[i] = {None, start / (start - end), end > 0 ? 1 : -1};
        }
        // A point on two of the lines lies in all three faces, so the third line must pass through
        // it as well. One cut means that two faces cross beside the third, but two cuts contradict
        // each other.
        if (nCuts < 2)
            return true;
        if (nCuts == 2)
            return false;
        // The three lines share one node, placed along the first of them, so that the pieces of
        // the three faces meet in it.
        const uint32_t nNode = AddNode(lines_[lines[0]].ends, cuts[0].dPosition, None);
        for (int i = 0; i < 3; ++i) {
            cuts[i].nNode = nNode;
            lines_[lines[i]].cuts.push_back(cuts[i]);
        }
        return true;
    }

    bool FindDepths()
    {
        touched_.resize(points_.size());
        isCrossed_.resize(faces_.size());
        for (const uint32_t f : crossed_) {
            isCrossed_[f] = 1;
            for (const uint32_t v : faces_[f])
                touched_[v] = 1;
        }
        // The rest of the surface hangs together over the vertices that no crossed face has.
        parts_.emplace(points_.size());
        around_ = Utils::CollectInBlocks<uint32_t>(
            faces_.size(), BlockSize, [&](size_t begin, size_t end, std::vector<uint32_t>& around) {
                for (auto f = static_cast<uint32_t>(begin); f < end; ++f) {
                    const Corners& c = faces_[f];
                    if (touched_[c[0]] | touched_[c[1]] | touched_[c[2]]) {
                        if (!isCrossed_[f])
                            around.push_back(f);
                        // Edges with two untouched ends join their parts. An edge of a crossed
                        // face has two touched ends, so no join leads over a crossing.
                        for (int k = 0; k < 3; ++k) {
                            if (!touched_[c[k]] && !touched_[c[(k + 1) % 3]])
                                parts_->Join(c[k], c[(k + 1) % 3]);
                        }
                    } else {
                        parts_->Join(c[0], c[1]);
                        parts_->Join(c[1], c[2]);
                    }
                }
            });

        bool bFits = true;
        const auto unite = [&](uint32_t nFrom, uint32_t nTo, int nDifference) {
            // The difference is the depth of nTo less that of nFrom. When both are in one group
            // already, Unite changes nothing, and the comparison below tells whether this way
            // agrees with the earlier one.
            const uint32_t from = groups_.Add(nFrom), to = groups_.Add(nTo);
            groups_.Unite(from, to, nDifference);
            bFits &= groups_.Find(to).nDepth - groups_.Find(from).nDepth == nDifference;
        };
        for (const uint32_t f : around_) {
            const Corners& c = faces_[f];
            const uint32_t nPart = GetPart(f);
            for (int k = 0; k < 3; ++k) {
                if (touched_[c[k]] && touched_[c[(k + 1) % 3]])
                    unite(nPart, GetPartOfEdge(c[k], c[(k + 1) % 3]), 0);
            }
        }
        for (const uint32_t f : crossed_) {
            const Corners& c = faces_[f];
            for (int k = 0; k < 3; ++k) {
                const uint32_t before = c[(k + 2) % 3], at = c[k], after = c[(k + 1) % 3];
                int nStep = 0;
                for (const uint32_t i : linesAt_[f]) {
                    // A line that ends in the corner divides the angle of the face there. Passing
                    // it changes the depth by one: up when the far side is inside the other face,
                    // down when it is outside.
                    const Line& line = lines_[i];
                    if (line.ends[0] == at || line.ends[1] == at)
                        nStep +=
                            GetPlane(line.faces[line.faces[0] == f]).GetSide(GetMoved(after)) > 0 ? 1 : -1;
                }
                const uint32_t nFrom = GetPartOfEdge(before, at), nTo = GetPartOfEdge(at, after);
                // An edge keeps its depth at the lower end. If the corner is the upper end, the
                // steps of the edge before it are added and those of the edge after it taken off.
                // For corners 2, 5 and 3 with steps of 1 and 2, and no line at the corner, that
                // gives 1 - 2 = -1.
                nStep += at > before ? edges_[nFrom - points_.size()].nAllSteps : 0;
                nStep -= at > after ? edges_[nTo - points_.size()].nAllSteps : 0;
                unite(nFrom, nTo, nStep);
            }
        }
        if (bFits)
            FindDepthsOfGroups();
        return bFits;
    }

    uint32_t GetPartOfEdge(uint32_t a, uint32_t b)
    {
        return static_cast<uint32_t>(points_.size()) + GetEdge(a, b);
    }
    /// Of a face that isn't crossed.
    uint32_t GetPart(uint32_t f)
    {
        const Corners& c = faces_[f];
        // Any untouched corner will do, as FindDepths has joined those of one face. A face without
        // any goes by its first edge.
        for (const uint32_t v : c) {
            if (!touched_[v])
                return parts_->Find(v);
        }
        return GetPartOfEdge(c[0], c[1]);
    }

    void FindDepthsOfGroups()
    {
        struct Probe {
            double dSize;
            uint32_t nFace;
            int nDepth;
            auto operator<=>(const Probe&) const = default;
        };
        std::unordered_map<uint32_t, std::vector<Probe>> probes;
        for (const uint32_t f : around_) {
            const PartGroups::Place place = groups_.Find(groups_.Add(GetPart(f)));
            const double dSize = GetPlane(f).normal.Length();
            if (dSize > 0)
                probes[place.nGroup].push_back({dSize, f, place.nDepth});
        }
        std::unordered_map<uint32_t, int> depths;
        for (auto& [nGroup, faces] : probes) {
            // Where a floor is folded flat on itself, nobody can say what is just outside a face of it.
            constexpr size_t MostProbes = 16;
            const size_t nProbes = std::min(faces.size(), MostProbes);
            std::ranges::partial_sort(faces, faces.begin() + static_cast<std::ptrdiff_t>(nProbes),
                                      std::greater());
            for (size_t i = 0; i < nProbes; ++i) {
                // The largest face gives an answer even when it isn't certain, and a later one
                // replaces that just when it is. What is stored is the depth that the group is
                // measured from: a face found at depth 1 that lies 1 deeper than that gives 0.
                const auto [nDepth, bCertain] = CountDepth(faces[i].nFace);
                if (i == 0 || bCertain)
                    depths[nGroup] = nDepth - faces[i].nDepth;
                if (bCertain)
                    break;
            }
        }
        const std::vector<uint32_t>& parts = groups_.GetVertices();
        // Parts away from the crossed faces belong to no group. They stay at 0, which Build keeps.
        depths_.assign(points_.size(), 0);
        for (uint32_t i = 0; i < parts.size(); ++i) {
            const PartGroups::Place place = groups_.Find(i);
            const auto depth = depths.find(place.nGroup);
            // A tangle without any smooth face goes.
            const int nDepth = depth == depths.end() ? Nowhere : depth->second + place.nDepth;
            if (parts[i] < points_.size())
                depths_[parts[i]] = nDepth;
            else
                edges_[parts[i] - points_.size()].nDepth = nDepth;
        }
    }

    /// How often the solid contains what is just outside a face, by the faces on the way out. Not certain
    /// when one of them lies flush with it.
    std::pair<int, bool> CountDepth(uint32_t nFace) const
    {
        const Corners& own = faces_[nFace];
        const PointD from = (GetMoved(own[0]) + GetMoved(own[1]) + GetMoved(own[2])) / 3;
        constexpr double Far = 1000;
        // The normal points into the solid, so the minus turns the way outward. It is 1000 long,
        // and the surface has to end before that for the count to hold.
        const VectorD way = GetPlane(nFace).normal * (-Far / GetPlane(nFace).normal.Length());
        std::atomic<int> nDepth{0};
        std::atomic<bool> bCertain{true};
        ForBlocks(faces_.size(), BlockSize, [&](size_t begin, size_t end) {
            int nSteps = 0;
            for (auto f = static_cast<uint32_t>(begin); f < end; ++f) {
                const Corners& c = faces_[f];
                const PointD a = GetMoved(c[0]) - from, b = GetMoved(c[1]) - from, d = GetMoved(c[2]) - from;
                const bool bLeft = way.Dot(a.Cross(b)) > 0;
                if (f == nFace || (way.Dot(b.Cross(d)) > 0) != bLeft || (way.Dot(d.Cross(a)) > 0) != bLeft)
                    continue;
                const VectorD normal = (b - a).Cross(d - a);
                const bool bFromInside = normal.Dot(-a) > 0;
                if (bFromInside == (normal.Dot(way - a) > 0))
                    continue;
                // Coming out of the solid on the way means that the start was inside it. Out, in
                // and out again gives 1 - 1 + 1 = 1.
                nSteps += bFromInside ? 1 : -1;
                // Compares the distance of the start from the plane of this face with the
                // tolerance. So close by, the shift can decide which of the two faces lies in
                // front.
                if (std::abs(normal.Dot(a)) < Tolerance * normal.Length())
                    bCertain = false;
            }
            nDepth += nSteps;
        });
        return {nDepth, bCertain};
    }

    /// A wall can run into the solid and out of it on the other side, through a tooth at worst. What is out
    /// there is turned inside out, and so is the bit of surface that it comes through.
    void FindSpikes(SelfUnion& result)
    {
        std::unordered_map<uint32_t, int> depthsAt;
        for (const Edge& edge : edges_) {
            depthsAt[edge.nLower] = edge.nDepth;
            depthsAt[edge.nUpper] = edge.nDepth + edge.nAllSteps;
        }
        // The hollow of a ball turned inside out lies on the outer side of its faces. The way from
        // there leads into the solid once and not out again, which gives -1.
        const auto isTurned = [&](uint32_t v) {
            return (touched_[v] ? depthsAt[v] : depths_[parts_->Find(v)]) == -1;
        };
        Utils::DisjointSets pockets(points_.size());
        const auto find = [&](uint32_t v) { return pockets.Find(touched_[v] ? v : parts_->Find(v)); };
        for (const Edge& edge : edges_) {
            if (edge.piercings.empty() && edge.nDepth == -1)
                pockets.Join(edge.nLower, edge.nUpper);
        }
        for (const uint32_t f : around_) {
            const Corners& c = faces_[f];
            if (isTurned(c[0]) && isTurned(c[1]) && isTurned(c[2])) {
                pockets.Join(find(c[0]), find(c[1]));
                pockets.Join(find(c[1]), find(c[2]));
            }
        }
        struct Pocket {
            double dArea = 0;
            double dSpared = 0;
            std::vector<uint32_t> faces;
            std::vector<uint32_t> others;
        };
        std::unordered_map<uint32_t, Pocket> turned;
        for (const Line& line : lines_) {
            if (GetDepthAt(line.ends[line.ends[0] < points_.size()]) != -1)
                continue;
            std::array<uint32_t, 2> beyond{None, None};
            for (int i = 0; i < 2; ++i) {
                // A turned corner on the outer side of the other face tells which pocket this face
                // reaches into. The line counts when both faces have one.
                const Plane plane = GetPlane(line.faces[1 - i]);
                for (const uint32_t v : faces_[line.faces[i]]) {
                    if (isTurned(v) && plane.GetSide(GetMoved(v)) < 0)
                        beyond[i] = find(v);
                }
            }
            if (beyond[0] == None || beyond[1] == None)
                continue;
            for (int i = 0; i < 2; ++i) {
                // Both pockets get an entry, so looking up the others with at() below finds them.
                // When the line has the same pocket on both sides, nothing more is noted.
                Pocket& pocket = turned[beyond[i]];
                if (beyond[0] != beyond[1]) {
                    pocket.faces.push_back(line.faces[i]);
                    pocket.others.push_back(beyond[1 - i]);
                }
            }
        }
        if (turned.empty())
            return;
        for (uint32_t f = 0; f < faces_.size(); ++f) {
            for (const uint32_t v : faces_[f]) {
                const auto pocket = isTurned(v) ? turned.find(find(v)) : turned.end();
                if (pocket == turned.end())
                    continue;
                // The normal is twice as long as the area is large, so a sixth of it is the third
                // of the face that one corner brings. A face comes once for each turned corner,
                // and SortUnique removes the repeats.
                const double dShare = GetPlane(f).normal.Length() / 6;
                pocket->second.dArea += dShare;
                pocket->second.dSpared += spared_[f] ? dShare : 0;
                pocket->second.faces.push_back(f);
            }
        }
        // Comparing for equality works here: if all the faces are spared, both sums add the same
        // shares in the same order.
        const auto isSpared = [](const Pocket& pocket) { return pocket.dSpared == pocket.dArea; };
        for (const auto& [v, pocket] : turned) {
            const bool bLeavesHole = std::ranges::any_of(
                pocket.others, [&](uint32_t other) { return turned.at(other).dSpared > SmallestHole; });
            // A pocket that is less than half spared is listed as a spike when more than 0.05 of
            // spared surface lies in a pocket across one of its lines.
            if (bLeavesHole && pocket.dSpared < pocket.dArea / 2)
                result.spikes.insert(result.spikes.end(), pocket.faces.begin(), pocket.faces.end());
            if (pocket.dArea > SmallestThin && isSpared(pocket) &&
                std::ranges::all_of(pocket.others,
                                    [&](uint32_t other) { return isSpared(turned.at(other)); })) {
                result.swapped.push_back(pocket.faces);
                SortUnique(result.swapped.back());
            }
        }
        SortUnique(result.spikes);
        // In no order that depends on the library.
        std::ranges::sort(result.swapped);
    }

    bool Build(SelfUnion& result)
    {
        // Faces with a touched corner stay unmarked here. What is left of them comes anew in
        // result.faces, cut or whole.
        result.kept.resize(faces_.size());
        ForBlocks(faces_.size(), BlockSize, [&](size_t begin, size_t end) {
            for (auto f = static_cast<uint32_t>(begin); f < end; ++f) {
                const Corners& c = faces_[f];
                if (!(touched_[c[0]] | touched_[c[1]] | touched_[c[2]]))
                    result.kept[f] = depths_[parts_->Find(c[0])] == 0;
            }
        });
        CurveFaces curve;
        FaceFiller filler;
        for (const uint32_t f : crossed_) {
            filler.sides.clear();
            AddBorder(f, filler.sides);
            // The border and the lines must close into loops before the face can be filled. If
            // they don't, the whole try fails.
            if (!AddLines(f, filler.sides) || !IsBalanced(filler.sides))
                return false;
            const Corners& c = faces_[f];
            filler.Fill(
                {GetMoved(c[0]), GetMoved(c[1]), GetMoved(c[2])}, [&](uint32_t v) { return GetMoved(v); },
                [&](const Corners& corners) {
                    curve.faces.push_back({corners, f});
                });
        }
        // Taken before the whole faces follow, as nCut tells where the cut ones end.
        curve.nCut = curve.faces.size();
        for (const uint32_t f : around_) {
            const uint32_t nPart = GetPart(f);
            if ((nPart < points_.size() ? depths_[nPart] : edges_[nPart - points_.size()].nDepth) == 0)
                curve.faces.push_back({faces_[f], f});
        }

        // Between faces that lay flush, sheets are left that are thinner than the shift. When the points are
        // back in their places, nothing is between their sides.
        Place(curve, false, result);
        FillFlatPlaces(result.points, result.faces);
        // When faces fall together at the given places, the first placing is thrown away and the
        // points stay where the shift put them.
        if (IsCrowded(result.faces))
            Place(curve, true, result);
        // All points are marked to be looked at. The new ones are numbered after result.points, so
        // they have to be appended to exactly that list.
        const std::vector<Math::Point> added =
            PartSheets(result.faces, std::vector<uint8_t>(result.points.size(), true),
                       [&result](uint32_t v) { return result.points[v]; });
        result.points.insert(result.points.end(), added.begin(), added.end());
        return true;
    }

    void Place(const CurveFaces& curve, bool bMoved, SelfUnion& result) const
    {
        WorkingMesh mesh;
        mesh.positions.assign(points_.begin(), points_.end());
        // Just the corners of crossed faces move. The others are shared with kept faces further
        // off, and keep their given places.
        for (uint32_t v = 0; v < points_.size() && bMoved; ++v) {
            if (touched_[v])
                mesh.positions[v] = Math::Point(GetMoved(v));
        }
        Crossings crossings;
        for (const Node& node : nodes_)
            crossings.points.emplace_back(bMoved ? node.moved : node.given);
        CurveFaces tidied = curve;
        TidyCurve(mesh, crossings, bMoved ? 0 : Tolerance, tidied);
        result.faces = std::move(tidied.faces);
        // All given points come first, used or not, so the kept faces can go on using their old
        // numbers and a node its number after them.
        result.points.assign(mesh.positions.begin(), mesh.positions.end());
        result.points.insert(result.points.end(), crossings.points.begin(), crossings.points.end());
    }

    /// Some edge has two faces that run along it in the same direction.
    static bool IsCrowded(const std::vector<ResultFace>& faces)
    {
        std::vector<std::pair<uint32_t, uint32_t>> sides;
        for (const ResultFace& face : faces) {
            for (int k = 0; k < 3; ++k)
                sides.emplace_back(face.corners[k], face.corners[(k + 1) % 3]);
        }
        // In a simple closed surface an edge is run along once each way. After sorting, a side
        // that occurs twice lies next to its twin.
        std::ranges::sort(sides);
        return std::ranges::adjacent_find(sides) != sides.end();
    }

    void AddBorder(uint32_t f, std::vector<FaceFiller::Side>& sides)
    {
        const Corners& c = faces_[f];
        for (int k = 0; k < 3; ++k) {
            const uint32_t a = c[k], b = c[(k + 1) % 3];
            const Edge& edge = edges_[GetEdge(a, b)];
            const auto add = [&](uint32_t from, uint32_t to) {
                // The walk goes up from the lower end, and its pieces are turned to the direction
                // of the face. A neighbour that runs the other way lists the same pieces reversed,
                // so both fit together.
                sides.push_back(a < b ? FaceFiller::Side(from, to) : FaceFiller::Side(to, from));
            };
            int nDepth = edge.nDepth;
            uint32_t nFrom = edge.nLower;
            for (const Piercing& piercing : edge.piercings) {
                // With depth 0 at the lower end and steps of 1 and -1, the depths are 0, 1 and 0:
                // the first and last pieces stay and the middle one goes.
                if (nDepth == 0)
                    add(nFrom, piercing.nNode);
                nFrom = piercing.nNode;
                nDepth += piercing.nStep;
            }
            if (nDepth == 0)
                add(nFrom, edge.nUpper);
        }
    }

    /// Outside both faces, beside the piercing.
    int GetDepthAt(uint32_t nNode) const
    {
        // The node has to be a piercing, as one made by CutLines has no edge.
        const Edge& edge = edges_[nodes_[nNode - points_.size()].nEdge];
        int nDepth = edge.nDepth;
        for (const Piercing& piercing : edge.piercings) {
            // The outer side of the pierced face counts. A step of 1 comes from there, so the
            // depth stands; a step of -1 leads there, so it is one less.
            if (piercing.nNode == nNode)
                return nDepth + std::min(piercing.nStep, 0);
            nDepth += piercing.nStep;
        }
        return nDepth;
    }

    /// The pieces of the lines that bound what is kept: outside the other face, or inside where both are
    /// turned inside out. False when the depths at both ends contradict each other.
    bool AddLines(uint32_t f, std::vector<FaceFiller::Side>& sides) const
    {
        for (const uint32_t i : linesAt_.at(f)) {
            const Line& line = lines_[i];
            int nAllSteps = 0;
            for (const Cut& cut : line.cuts)
                nAllSteps += cut.nStep;
            const bool bFromStart = line.ends[0] >= points_.size();
            // When the line starts in a corner, its depth there is counted back from the piercing
            // at the other end.
            int nDepth = bFromStart ? GetDepthAt(line.ends[0]) : GetDepthAt(line.ends[1]) - nAllSteps;
            if (bFromStart && line.ends[1] >= points_.size() &&
                GetDepthAt(line.ends[1]) != nDepth + nAllSteps)
                return false;
            uint32_t nFrom = line.ends[0];
            const auto add = [&](uint32_t nTo) {
                // Inside the other face, this one lies 1 deeper than outside it. At 0 the outer
                // part is therefore the one to keep. At -1 it is the inner part, which has the
                // line on its other side, so the piece runs the other way. The two faces of a line
                // use it in opposite directions.
                if (nDepth == 0 || nDepth == -1)
                    sides.push_back((nDepth == 0) == (line.faces[0] == f) ? FaceFiller::Side(nFrom, nTo)
                                                                          : FaceFiller::Side(nTo, nFrom));
            };
            for (const Cut& cut : line.cuts) {
                add(cut.nNode);
                nFrom = cut.nNode;
                nDepth += cut.nStep;
            }
            add(line.ends[1]);
        }
        return true;
    }

    static bool IsBalanced(const std::vector<FaceFiller::Side>& sides)
    {
        // A point must begin as many sides as it ends, or they can't form closed loops. How the
        // loops lie isn't looked at.
        std::vector<uint32_t> starts, ends;
        for (const auto& [from, to] : sides) {
            starts.push_back(from);
            ends.push_back(to);
        }
        std::ranges::sort(starts);
        std::ranges::sort(ends);
        return starts == ends;
    }

    // So far from 0 and -1 that steps don't lead back there: such places are neither kept nor
    // taken for turned.
    static constexpr int Nowhere = 1 << 20;

    std::span<const Math::Point> points_;
    std::span<const Corners> faces_;
    std::span<const uint8_t> spared_;
    const FaceBoxes& boxes_;
    uint32_t nSeed_;

    std::vector<Node> nodes_;
    std::vector<Edge> edges_;
    std::unordered_map<uint64_t, uint32_t> edgeNumbers_;
    std::vector<Line> lines_;
    /// By both faces.
    std::unordered_map<uint64_t, uint32_t> lineNumbers_;
    /// For each crossed face.
    std::unordered_map<uint32_t, std::vector<uint32_t>> linesAt_;
    std::vector<uint32_t> crossed_;

    std::vector<uint8_t> isCrossed_;
    /// The vertices of crossed faces.
    std::vector<uint8_t> touched_;
    /// The other faces that have some of them.
    std::vector<uint32_t> around_;
    // Set in FindDepths. depths_ goes by the vertex that Find gives, so nothing may be joined
    // after the depths are stored.
    std::optional<Utils::DisjointSets> parts_;
    /// Parts of the surface, by a vertex, and edges, numbered after the vertices.
    PartGroups groups_;
    std::vector<int> depths_;
};

} // namespace

bool ComputeSelfUnion(const BooleanOperand& solid, std::span<const uint8_t> spared, SelfUnion& result)
{
    // Made from the given places, so it serves for all the shifts.
    const FaceBoxes boxes(solid);
    const std::vector<uint32_t> crossed = FindSelfCrossings(solid, boxes);
    // Points that lie badly in one shift lie well in another.
    constexpr uint32_t MostShifts = 4;
    for (uint32_t shift = 0; shift < MostShifts && !crossed.empty(); ++shift) {
        // A failed try can leave lists behind, so the next one begins with an empty result.
        result = {};
        if (SelfUnionWork(solid, spared, boxes, shift).Run(crossed, result))
            return true;
    }
    // False comes with an empty result, both when nothing crosses and when no shift works. The
    // second case is logged.
    result = {};
    if (!crossed.empty())
        Utils::Log("Error in ComputeSelfUnion, %d faces cross others", static_cast<int>(crossed.size()));
    return false;
}

} // namespace Kiru::Mesh

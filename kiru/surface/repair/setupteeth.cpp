/*
 * Tells closed solids from the open surface in one mesh, then takes the undersides off them or
 * gives them vertices of their own. Both ways rest on a union of faces in which a solid goes by
 * the number of its root face, so these numbers hold until something more is joined. To open
 * teeth, the border of the open surface is matched with edges of the solids, and a cheapest cut
 * through their faces decides which ones go. The lists are changed at the very end, so a result of
 * false leaves them as they were.
 */
#include "kiru/surface/repair/setupteeth.h"

#include "kiru/math/middle.h"
#include "kiru/mesh/vertexcells.h"
#include "kiru/surface/edgetable.h"
#include "kiru/surface/meshnormals.h"
#include "kiru/surface/meshparts.h"
#include "kiru/surface/repair/cheapestcut.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/utils/disjointsets.h"

#include <algorithm>
#include <iterator>
#include <map>
#include <optional>
#include <span>
#include <utility>

namespace Kiru::Geometry
{

namespace
{

/// Joins the faces of each solid. Along an edge in which several meet, most of the sides are known to belong
/// together from elsewhere. What is open is none.
Utils::DisjointSets FindSolids(std::span<const Face> faces, const EdgeTable& edges,
                               std::vector<uint8_t>& isOpen)
{
    Utils::DisjointSets solids(faces.size());
    std::vector<uint32_t> atBorder;
    std::vector<std::vector<FaceSide>> shared;
    edges.VisitEdges([&](uint32_t, uint32_t, std::span<const FaceSide> sides) {
        if (sides.size() == 1)
            atBorder.push_back(sides[0].GetFace());
        else if (sides.size() == 2)
            solids.Join(sides[0].GetFace(), sides[1].GetFace());
        else
            shared.emplace_back(sides.begin(), sides.end());
    });
    // The flag sits at the root of a set. It stays right during the later joins, because sides of
    // open sets are taken out first and their roots don't change any more.
    isOpen.assign(faces.size(), false);
    for (const uint32_t f : atBorder)
        isOpen[solids.Find(f)] = true;
    for (std::vector<FaceSide>& sides : shared)
        std::erase_if(sides, [&](FaceSide side) { return isOpen[solids.Find(side.GetFace())] != 0; });
    const auto getStart = [&](FaceSide side) { return faces[side.GetFace()].nVertices[side.GetCorner()]; };
    // Two sides that run opposite ways and are of one solid already belong together, so they are
    // taken out. Where two solids touch along an edge, it has four sides: once the two of one
    // solid are known as a pair, the two left must be the other solid and are joined. True when
    // the edge is settled.
    const auto dropPairs = [&](std::vector<FaceSide>& sides) {
        for (size_t i = 0; i < sides.size();) {
            const auto other = std::find_if(sides.begin() + i + 1, sides.end(), [&](FaceSide side) {
                return getStart(side) != getStart(sides[i]) &&
                       solids.Find(side.GetFace()) == solids.Find(sides[i].GetFace());
            });
            if (other == sides.end()) {
                ++i;
                continue;
            }
            // The later one goes first, so that i still points at its partner. The next side then
            // moves to i, which is why i isn't raised.
            sides.erase(other);
            sides.erase(sides.begin() + i);
        }
        if (sides.size() == 2)
            solids.Join(sides[0].GetFace(), sides[1].GetFace());
        return sides.size() <= 2;
    };
    // A join at one edge can make a pair known at another that was passed before, so this goes on
    // until a round settles nothing. The list shrinks in each round before that, so it ends.
    while (std::erase_if(shared, dropPairs) > 0) {
    }
    // Files have one solid after the other.
    for (std::vector<FaceSide>& sides : shared) {
        // Joins made for the edges before this one may have settled it in the meantime. What is
        // left is paired in its order, 0 with 1 and 2 with 3; an odd last side stays alone.
        dropPairs(sides);
        for (size_t i = 1; i < sides.size(); i += 2)
            solids.Join(sides[i - 1].GetFace(), sides[i].GetFace());
    }
    return solids;
}

/// Beside or in an open surface. Most scans have none, and are looked at quickly.
bool MayHoldSolids(std::span<const Face> faces, uint32_t nVertices, const EdgeTable& edges)
{
    std::vector<uint32_t> atBorder;
    bool bShared = false;
    const auto isOdd = [](uint32_t, uint32_t, std::span<const FaceSide> sides) { return sides.size() != 2; };
    edges.VisitEdges(isOdd, [&](uint32_t, uint32_t, std::span<const FaceSide> sides) {
        if (sides.size() == 1)
            atBorder.push_back(sides[0].GetFace());
        bShared |= sides.size() > 2;
    });
    // Without a border there is no open surface to open a solid into. With one, a crowded edge is
    // enough for the full search, as solids may touch there.
    if (atBorder.empty() || bShared)
        return bShared && !atBorder.empty();
    // Here edges have one or two faces, so a part that no border face belongs to is closed. There
    // is at least one border face, so the maximum below has something to look at.
    const std::vector<uint32_t> numbers = NumberParts(faces, nVertices);
    std::vector<uint8_t> isOpen(std::ranges::max(numbers) + size_t{1});
    for (const uint32_t f : atBorder)
        isOpen[numbers[f]] = true;
    return std::ranges::count(isOpen, false) > 0;
}

/// As the corners of a face run.
struct Edge {
    Math::Point from;
    Math::Point to;
    uint32_t nSolid;

    Math::Point GetMiddle() const { return from + (to - from) / 2; }
};

// Looks up edges by their middles. If both ends of two edges lie within some distance of each
// other, so do their middles, hence a search around the middle misses no match.
class Edges
{
public:
    explicit Edges(std::vector<Edge> edges) : edges_(std::move(edges)), cells_(GetMiddles(edges_)) {}

    struct Match {
        /// In millimetres.
        float fMiss;
        // Whether the match runs from start to start, rather than from start to end.
        bool bSameWay = false;
    };
    /// The nearest one of another solid, within these millimetres.
    std::optional<Match> FindSame(const Edge& edge, float fFarthest) const
    {
        // Of the edge.
        constexpr float LargestShare = 0.5f;
        std::optional<Match> same;
        // Within half the length of the edge, another one can't match both ways round, unless it
        // has shrunk to a point. An edge of 0.1 is thus matched within 0.05, even if 0.1 is
        // allowed.
        float fLeast = std::min(fFarthest, LargestShare * static_cast<float>(edge.from.Distance(edge.to)));
        cells_.VisitWithin(edge.GetMiddle(), fLeast, [&](uint32_t i, const Math::Vector&) {
            const auto& [from, to, nSolid] = edges_[i];
            const auto getMiss = [&](const Math::Point& a, const Math::Point& b) {
                return static_cast<float>(std::max(edge.from.Distance(a), edge.to.Distance(b)));
            };
            const float fAlong = getMiss(from, to), fAgainst = getMiss(to, from);
            // The worse of both ends counts, and the limit shrinks with each match, so the nearest
            // one remains.
            if (nSolid == edge.nSolid || std::min(fAlong, fAgainst) > fLeast)
                return;
            fLeast = std::min(fAlong, fAgainst);
            same = {fLeast, fAlong < fAgainst};
        });
        return same;
    }

private:
    static std::vector<Math::Point> GetMiddles(std::span<const Edge> edges)
    {
        std::vector<Math::Point> middles;
        std::ranges::transform(edges, std::back_inserter(middles), &Edge::GetMiddle);
        return middles;
    }

    // Must stay before the cells, which are built from it: members are set up in the order they
    // are declared.
    std::vector<Edge> edges_;
    Mesh::VertexCells cells_;
};

Edge GetEdge(std::span<const Vertex> vertices, std::span<const Face> faces, FaceSide side, uint32_t nSolid)
{
    // A side runs from its corner to the next one, so that at corner 2 leads back to corner 0.
    const auto& corners = faces[side.GetFace()].nVertices;
    return {vertices[corners[side.GetCorner()]].ptPosition,
            vertices[corners[(side.GetCorner() + 1) % 3]].ptPosition, nSolid};
}

/// Where gum ends.
Edges FindRim(std::span<const Vertex> vertices, std::span<const Face> gum)
{
    std::vector<Edge> rim;
    EdgeTable(gum, static_cast<uint32_t>(vertices.size()))
        .VisitEdges(IsBorder, [&](uint32_t, uint32_t, std::span<const FaceSide> sides) {
            // The rim is of no solid. Solids go by face numbers, so this one differs from them and
            // no rim edge is passed over as being of the same solid.
            rim.push_back(GetEdge(vertices, gum, sides[0], UINT32_MAX));
        });
    return Edges(std::move(rim));
}

/// Without an open socket around it, a tooth has no underside to take off: the cheapest cut takes all of it,
/// or a few faces beside some other rim.
void KeepWholeTeeth(std::vector<uint8_t>& ofUnderside, std::span<const Vertex> vertices,
                    std::span<const Face> teeth, std::span<const uint32_t> solids,
                    const Math::Vector& toCusps)
{
    // Of the tooth as it is seen from above. Its neck may be narrow.
    constexpr double LeastUnderside = 0.25;
    struct SeenFromAbove {
        double fTooth = 0, fUnderside = 0;
    };
    // The outward areas of a closed surface add up to nothing. If the cut took a whole tooth, its
    // underside therefore comes to about 0 and the tooth is kept. With 40 seen from above, marked
    // faces that look down by 8 are too few as well, since 10 are needed.
    std::map<uint32_t, SeenFromAbove> seen;
    for (size_t f = 0; f < teeth.size(); ++f) {
        const double fUp = GetOutwards(vertices, teeth[f]).Dot(toCusps);
        seen[solids[f]].fTooth += std::max(fUp, 0.0);
        seen[solids[f]].fUnderside -= ofUnderside[f] ? fUp : 0;
    }
    // A second pass, as the sums of a tooth are complete only after its last face.
    for (size_t f = 0; f < teeth.size(); ++f) {
        const auto& [fTooth, fUnderside] = seen[solids[f]];
        ofUnderside[f] &= fUnderside > LeastUnderside * fTooth;
    }
}

/// Of closed teeth, each with vertices of its own. Along the rim of the gum, the crown is what goes on from
/// there. Between these places both meet where the next tooth does, or where the tooth bends most.
std::vector<uint8_t> FindUndersides(std::span<const Vertex> vertices, std::span<const Face> teeth,
                                    std::span<const uint32_t> solids, const Edges& rim,
                                    const Math::Vector& toCusps)
{
    // For each millimetre, and for each square one that looks the wrong way. Sides of teeth may look down a
    // little.
    constexpr float AtNextTooth = 1, LeastCost = 3, Smooth = 100, CostOfArea = 30, OfSides = 0.2f,
                    Certain = 1e5f, OfUnderside = 1e-3f;
    // In millimetres. Some programs leave a little room around each tooth.
    constexpr float MostRoom = 0.1f, Exact = 0.001f;
    std::vector<Math::Vector> normals;
    std::vector<CutNode> nodes;
    for (const Face& face : teeth) {
        const Math::Vector outwards = GetOutwards(vertices, face);
        const auto fArea = static_cast<float>(outwards.Length());
        const auto fUp = static_cast<float>(normals.emplace_back(Math::GetUnit(outwards)).Dot(toCusps));
        // Faces that look down cost something if they stay with the crown: straight down, an area
        // of 0.1 makes 30 * 0.1 * 0.8 = 2.4. At a slope of -0.1 it is nothing, and the tiny other
        // cost decides for the crown.
        nodes.push_back({CostOfArea * fArea * std::max(-fUp - OfSides, 0.0f), OfUnderside});
    }
    std::vector<CutLink> links;
    std::vector<Edge> edges;
    std::vector<std::pair<size_t, Edges::Match>> atRim;
    std::vector<float> misses;
    EdgeTable(teeth, static_cast<uint32_t>(vertices.size()))
        .VisitEdges([&](uint32_t, uint32_t, std::span<const FaceSide> sides) {
            // Links and edges grow together from here on, so that one index means the same edge in
            // both.
            if (sides.size() != 2)
                return;
            const uint32_t f = sides[0].GetFace(), g = sides[1].GetFace();
            const Edge& edge = edges.emplace_back(GetEdge(vertices, teeth, sides[0], solids[f]));
            // Fissures are as sharp, but hollow.
            const uint32_t nBeyond = teeth[g].nVertices[(sides[1].GetCorner() + 2) % 3];
            // The far corner of the second face lies above the plane of the first one. Such an
            // edge costs 103 per millimetre, so that the cut doesn't follow a fissure.
            const bool bHollow = normals[f].Dot(vertices[nBeyond].ptPosition - edge.from) > 0;
            const float fCost = LeastCost + Smooth * (bHollow ? 1 : GetEvenness(normals[f], normals[g]));
            links.push_back({f, g, fCost * static_cast<float>(edge.from.Distance(edge.to))});
            if (const auto same = rim.FindSame(edge, MostRoom)) {
                atRim.emplace_back(links.size() - 1, *same);
                misses.push_back(same->fMiss);
            }
        });
    if (atRim.empty())
        return {};
    // The first search is generous; the usual miss tells how much room there really is. With a
    // middle of 0.03 the limit is 0.061, and with an exact fit it is 0.001.
    const float fRoom = 2 * Math::TakeMiddle(misses) + Exact;
    const Edges all(edges);
    for (size_t i = 0; i < links.size(); ++i) {
        if (all.FindSame(edges[i], fRoom))
            links[i].fCost = AtNextTooth * static_cast<float>(edges[i].from.Distance(edges[i].to));
    }
    // Has to follow the loop above, which would otherwise put a cost back on edges at the rim.
    // Faces that go on from each other run along their common edge in opposite ways, so the face
    // that runs as the rim does is of the underside, and the one across is of the crown.
    for (const auto& [i, same] : atRim) {
        if (same.fMiss > fRoom)
            continue;
        CutLink& link = links[i];
        nodes[same.bSameWay ? link.nFirst : link.nSecond].fToLeft = Certain;
        nodes[same.bSameWay ? link.nSecond : link.nFirst].fToRight = Certain;
        link.fCost = 0;
    }
    std::vector<uint8_t> ofUnderside = FindCheapestCut(nodes, links);
    KeepWholeTeeth(ofUnderside, vertices, teeth, solids, toCusps);
    return ofUnderside;
}

/// Solids that meet share vertices in a file.
class OwnVertices
{
public:
    /// Puts copies behind the target, which may be the same list.
    OwnVertices(const std::vector<Vertex>& vertices, std::vector<Vertex>& target)
        : vertices_(vertices), target_(target)
    {
    }

    // Rewrites the face in place, so it may be called once for a face: the new numbers would be
    // taken for old ones the next time. Faces of one solid that shared a vertex share its copy.
    void Give(Face& face, uint32_t nSolid)
    {
        for (uint32_t& v : face.nVertices) {
            const auto [found, bNew] = own_.try_emplace({nSolid, v}, static_cast<uint32_t>(target_.size()));
            if (bNew)
                target_.push_back(Vertex(vertices_[v]));
            v = found->second;
        }
    }

private:
    const std::vector<Vertex>& vertices_;
    std::vector<Vertex>& target_;
    std::map<std::pair<uint32_t, uint32_t>, uint32_t> own_;
};

} // namespace

bool OpenTeeth(std::vector<Vertex>& vertices, std::vector<Face>& faces, const EdgeTable& edges)
{
    if (!MayHoldSolids(faces, static_cast<uint32_t>(vertices.size()), edges))
        return false;
    std::vector<uint8_t> isOpen;
    Utils::DisjointSets solids = FindSolids(faces, edges, isOpen);
    // By root face; the other entries stay 0.
    std::vector<double> areas(faces.size());
    for (uint32_t f = 0; f < faces.size(); ++f)
        areas[solids.Find(f)] += GetOutwards(vertices, faces[f]).Length();
    std::vector<uint32_t> numbers, solidOf;
    std::vector<Face> gum, teeth;
    std::vector<Vertex> ofTeeth;
    OwnVertices own(vertices, ofTeeth);
    for (uint32_t f = 0; f < faces.size(); ++f) {
        const uint32_t nSolid = solids.Find(f);
        // Crumbs and whatever is too large for a tooth count as gum, and their borders as rim.
        if (isOpen[nSolid] || areas[nSolid] < LargestCrumb || areas[nSolid] > LargestTooth) {
            gum.push_back(faces[f]);
            continue;
        }
        numbers.push_back(f);
        solidOf.push_back(nSolid);
        // The copy in the list of teeth gets the new vertex numbers. The face itself keeps its
        // own, as it is needed unchanged below.
        own.Give(teeth.emplace_back(faces[f]), nSolid);
    }
    if (teeth.empty())
        return false;
    const std::vector<uint8_t> ofUnderside =
        FindUndersides(ofTeeth, teeth, solidOf, FindRim(vertices, gum),
                       -Math::GetUnit(Math::Vector(MeasureExtent(vertices, gum).opening)));
    // Also catches the empty list that comes back when no tooth touches the rim, before it is read
    // by index.
    if (std::ranges::count(ofUnderside, true) == 0)
        return false;
    std::vector<uint8_t> isHidden(faces.size());
    for (size_t i = 0; i < numbers.size(); ++i)
        isHidden[numbers[i]] = ofUnderside[i];
    // From here on the edge table no longer fits the faces.
    DropMarked(faces, isHidden);
    RemoveUnusedVertices(vertices, faces);
    return true;
}

bool PartRows(std::vector<Vertex>& vertices, std::vector<Face>& faces)
{
    const std::vector<uint32_t> numbers = NumberParts(faces, static_cast<uint32_t>(vertices.size()));
    if (IsOnePart(numbers))
        return false;
    const std::vector<PartSize> sizes = MeasureParts(vertices, faces, numbers);
    std::vector<uint8_t> isRow = FindClosedParts(faces, static_cast<uint32_t>(vertices.size()), numbers);
    // A positive volume means that the faces look outwards. Smaller parts can be single teeth and
    // are left alone.
    for (size_t i = 0; i < sizes.size(); ++i)
        isRow[i] &= sizes[i].fVolume > 0 && sizes[i].fArea > LargestTooth;
    if (std::ranges::count(isRow, true) == 0)
        return false;
    std::vector<uint8_t> isOpen;
    Utils::DisjointSets solids =
        FindSolids(faces, EdgeTable(faces, static_cast<uint32_t>(vertices.size())), isOpen);
    std::vector<uint32_t> counts(sizes.size());
    // Each solid has one face that is its own root, so this counts the solids of a part. Joined
    // faces share an edge and are therefore in the same part.
    for (uint32_t f = 0; f < faces.size(); ++f)
        counts[numbers[f]] += solids.Find(f) == f;
    for (size_t i = 0; i < sizes.size(); ++i)
        isRow[i] &= counts[i] > 1;
    if (std::ranges::count(isRow, true) == 0)
        return false;
    // Copies go behind the vertices that are there, so the numbers in faces not yet visited stay
    // valid. Originals that no face uses any more are removed at the end.
    OwnVertices own(vertices, vertices);
    for (uint32_t f = 0; f < faces.size(); ++f) {
        if (isRow[numbers[f]])
            own.Give(faces[f], solids.Find(f));
    }
    RemoveUnusedVertices(vertices, faces);
    return true;
}

} // namespace Kiru::Geometry

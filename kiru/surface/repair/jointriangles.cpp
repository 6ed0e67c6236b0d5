#include "kiru/surface/repair/jointriangles.h"

#include "kiru/math/middle.h"
#include "kiru/mesh/vertexcells.h"
#include "kiru/surface/edgetable.h"
#include "kiru/surface/meshparts.h"
#include "kiru/surface/repair/droptwins.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/utils/disjointsets.h"

#include <algorithm>
#include <array>
#include <unordered_map>

namespace Kiru::Geometry
{

namespace
{

using Math::PointD;

/// In millimetres. No scanner sees so narrow a gap.
constexpr float UsualMiss = 0.005f;

struct Flaws {
    /// Of the edges that have one face.
    std::vector<FaceSide> border;
    /// Their vertices.
    std::vector<uint32_t> open;
    /// Two faces along an edge run against each other.
    bool bTurned = false;
    bool bCrowded = false;
};

uint32_t GetStart(std::span<const Face> faces, FaceSide side)
{
    return faces[side.GetFace()].nVertices[side.GetCorner()];
}

Flaws FindFlaws(std::span<const Face> faces, uint32_t nVertices)
{
    Flaws flaws;
    std::vector<uint8_t> isOpen(nVertices);
    EdgeTable(faces, nVertices).VisitEdges([&](uint32_t a, uint32_t b, std::span<const FaceSide> sides) {
        if (sides.size() == 1) {
            isOpen[a] = isOpen[b] = true;
            flaws.border.push_back(sides[0]);
        }
        flaws.bTurned |= sides.size() == 2 && GetStart(faces, sides[0]) == GetStart(faces, sides[1]);
        flaws.bCrowded |= sides.size() > 2;
    });
    for (uint32_t v = 0; v < nVertices; ++v) {
        if (isOpen[v])
            flaws.open.push_back(v);
    }
    return flaws;
}

/// What has two corners at one place, and so is a line. False when there was nothing like it.
bool DropCollapsed(std::vector<Face>& faces)
{
    return std::erase_if(faces, [](const Face& face) {
               const auto& [a, b, c] = face.nVertices;
               return a == b || b == c || c == a;
           }) > 0;
}

/// The vertices of each set become one.
void JoinSets(std::vector<Vertex>& vertices, std::vector<Face>& faces, Utils::DisjointSets& sets)
{
    for (Face& face : faces) {
        for (uint32_t& v : face.nVertices)
            v = sets.Find(v);
    }
    DropCollapsed(faces);
    RemoveUnusedVertices(vertices, faces);
}

bool JoinNearVertices(std::vector<Vertex>& vertices, std::vector<Face>& faces, std::span<const uint32_t> open,
                      float fLargestMiss)
{
    std::vector<Math::Point> places;
    places.reserve(open.size());
    for (const uint32_t v : open)
        places.push_back(vertices[v].ptPosition);
    const Mesh::VertexCells cells(places);
    Utils::DisjointSets sets(vertices.size());
    bool bJoined = false;
    const auto join = [&](uint32_t i, uint32_t j) {
        sets.Join(open[i], open[j]);
        bJoined = true;
    };
    std::vector<uint32_t> nearest(open.size());
    for (uint32_t i = 0; i < open.size(); ++i) {
        nearest[i] = i;
        float fNearest = fLargestMiss;
        cells.VisitWithin(places[i], fLargestMiss, [&](uint32_t j, const Math::Vector& way) {
            const float fMiss = way.Length();
            if (j == i)
                return;
            if (fMiss <= UsualMiss)
                join(i, j);
            if (fMiss < fNearest) {
                fNearest = fMiss;
                nearest[i] = j;
            }
        });
        if (nearest[i] < i && nearest[nearest[i]] == i)
            join(i, nearest[i]);
    }
    if (bJoined)
        JoinSets(vertices, faces, sets);
    return bJoined;
}

/// In millimetres, that of half of the triangles is longer.
float GetUsualSide(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    std::vector<float> sides(faces.size());
    std::ranges::transform(faces, sides.begin(), [&](const Face& face) {
        return static_cast<float>(
            vertices[face.nVertices[0]].ptPosition.Distance(vertices[face.nVertices[1]].ptPosition));
    });
    return Math::TakeMiddle(sides);
}

/// Where a surface was written in parts, each open edge has another one close beside it along its whole
/// length, and the surface goes on behind that. No hole is so narrow. Such edges become one. Returns how far
/// their corners may have missed each other, 0 when there were none.
float JoinSeams(std::vector<Vertex>& vertices, std::vector<Face>& faces, std::span<const FaceSide> border)
{
    constexpr float Close = 0.25f; // Of the edge.
    struct Edge {
        uint32_t nFrom, nTo;
        /// The third corner of its face.
        uint32_t nBeside;
        uint32_t nNearest;
        float fMiss;
    };
    const auto getAt = [&vertices](uint32_t v) { return vertices[v].ptPosition; };
    const auto getWay = [&](uint32_t a, uint32_t b) { return getAt(a).Distance(getAt(b)); };
    const float fUsualSide = GetUsualSide(vertices, faces);
    std::vector<Edge> edges;
    std::vector<Math::Point> middles;
    for (const FaceSide side : border) {
        const std::array<uint32_t, 3>& corners = faces[side.GetFace()].nVertices;
        const auto getCorner = [&](uint32_t n) { return corners[(side.GetCorner() + n) % 3]; };
        const uint32_t a = getCorner(0), b = getCorner(1);
        edges.push_back({a, b, getCorner(2), static_cast<uint32_t>(edges.size()),
                         Close * std::min(fUsualSide, getWay(a, b))});
        middles.push_back(getAt(a) + (getAt(b) - getAt(a)) / 2);
    }
    const Mesh::VertexCells cells(middles);
    for (uint32_t i = 0; i < edges.size(); ++i) {
        Edge& edge = edges[i];
        cells.VisitWithin(middles[i], edge.fMiss, [&](uint32_t nOther, const Math::Vector&) {
            const auto [a, b] = std::pair(edges[nOther].nFrom, edges[nOther].nTo);
            // Two with a corner in common are a notch in the border.
            if (edge.nFrom == a || edge.nFrom == b || edge.nTo == a || edge.nTo == b)
                return;
            const float fMiss = std::min(std::max(getWay(edge.nFrom, b), getWay(edge.nTo, a)),
                                         std::max(getWay(edge.nFrom, a), getWay(edge.nTo, b)));
            if (fMiss < edge.fMiss) {
                edge.fMiss = fMiss;
                edge.nNearest = nOther;
            }
        });
    }
    Utils::DisjointSets sets(vertices.size());
    std::vector<float> misses;
    for (uint32_t i = 0; i < edges.size(); ++i) {
        const Edge& edge = edges[i];
        Edge other = edges[edge.nNearest];
        if (edge.nNearest <= i || other.nNearest != i)
            continue;
        if (getWay(edge.nFrom, other.nFrom) < getWay(edge.nFrom, other.nTo)) {
            // One of the faces is turned, or it's a second layer.
            const Math::Vector along = Math::GetUnit(getAt(edge.nTo) - getAt(edge.nFrom));
            const auto getAside = [&](uint32_t v) {
                const Math::Vector way = getAt(v) - getAt(edge.nFrom);
                return way - along * way.Dot(along);
            };
            if (getAside(edge.nBeside).Dot(getAside(other.nBeside)) > 0)
                continue;
            std::swap(other.nFrom, other.nTo);
        }
        sets.Join(edge.nFrom, other.nTo);
        sets.Join(edge.nTo, other.nFrom);
        misses.push_back(edge.fMiss);
    }
    if (misses.empty())
        return 0;
    JoinSets(vertices, faces, sets);
    return std::min(2 * Math::TakeMiddle(misses), Close * fUsualSide);
}

/// The corners that lie on each side of a face, in their order.
using CornersOnSides = std::array<std::vector<uint32_t>, 3>;

void AddInParts(const Face& face, const CornersOnSides& sides, std::vector<Face>& faces)
{
    const size_t i = std::ranges::max_element(sides, {}, &std::vector<uint32_t>::size) - sides.begin();
    if (sides[i].empty()) {
        faces.push_back(face);
        return;
    }
    const auto middle = sides[i].begin() + static_cast<std::ptrdiff_t>(sides[i].size() / 2);
    const size_t nNext = (i + 1) % 3, nLast = (i + 2) % 3;
    Face first = face, second = face;
    first.nVertices[nNext] = second.nVertices[i] = *middle;
    CornersOnSides ofFirst, ofSecond;
    ofFirst[i].assign(sides[i].begin(), middle);
    ofFirst[nLast] = sides[nLast];
    ofSecond[i].assign(middle + 1, sides[i].end());
    ofSecond[nNext] = sides[nNext];
    AddInParts(first, ofFirst, faces);
    AddInParts(second, ofSecond, faces);
}

/// Where a fine part of the surface meets a coarse one, some corners of the fine one lie on the long sides of
/// the other. There these are parted. False when there were none.
bool PartLongSides(std::span<const Vertex> vertices, std::vector<Face>& faces, const Flaws& flaws,
                   double fLargestMiss)
{
    // Of the side. What lies nearer to its ends may be a corner that misses them, or is found when the rest
    // is parted again.
    constexpr double BesideEnd = 0.1;
    // The same: so both parts are shorter than the side, and there is an end to it.
    constexpr double FarthestAside = 0.2;
    std::vector<Math::Point> places;
    places.reserve(flaws.open.size());
    for (const uint32_t v : flaws.open)
        places.push_back(vertices[v].ptPosition);
    const Mesh::VertexCells cells(places);
    std::unordered_map<uint32_t, CornersOnSides> parted;
    for (const FaceSide side : flaws.border) {
        const std::array<uint32_t, 3>& corners = faces[side.GetFace()].nVertices;
        const PointD from(vertices[corners[side.GetCorner()]].ptPosition),
            to(vertices[corners[(side.GetCorner() + 1) % 3]].ptPosition);
        const double fLength = from.Distance(to);
        const Math::VectorD along = Math::GetUnit(to - from);
        std::vector<std::pair<double, uint32_t>> found;
        cells.VisitNear(Math::Point((from + to) / 2), fLength / 2, [&](uint32_t begin, uint32_t end) {
            for (; begin < end; ++begin) {
                const PointD place(cells.GetPoints()[begin]);
                const double fAlong = (place - from).Dot(along);
                const uint32_t v = flaws.open[cells.GetOrder()[begin]];
                if (std::min(fAlong, fLength - fAlong) > BesideEnd * fLength &&
                    place.Distance(from + along * fAlong) < std::min(fLargestMiss, FarthestAside * fLength) &&
                    !std::ranges::count(corners, v))
                    found.emplace_back(fAlong, v);
            }
        });
        std::ranges::sort(found);
        for (const auto& [fAlong, v] : found)
            parted[side.GetFace()][side.GetCorner()].push_back(v);
    }
    if (parted.empty())
        return false;
    std::vector<Face> parts;
    parts.reserve(faces.size() + 2 * parted.size());
    for (uint32_t f = 0; f < faces.size(); ++f) {
        const auto sides = parted.find(f);
        AddInParts(faces[f], sides == parted.end() ? CornersOnSides() : sides->second, parts);
    }
    faces = std::move(parts);
    return true;
}

/// Which faces run the same way. Each is there twice: as it is, and turned round.
class Directions
{
public:
    Directions(std::span<const Face> faces, uint32_t nVertices) : sets_(2 * faces.size())
    {
        const EdgeTable edges(faces, nVertices);
        // What agrees stays together, whatever a fold of the surface says.
        for (const bool bAgreeing : {true, false}) {
            edges.VisitEdges([&](uint32_t, uint32_t, std::span<const FaceSide> sides) {
                if (sides.size() != 2 ||
                    (GetStart(faces, sides[0]) != GetStart(faces, sides[1])) != bAgreeing)
                    return;
                const uint32_t f = sides[0].GetFace(), g = sides[1].GetFace();
                if (GetSurface(f) == GetSurface(g))
                    return;
                sets_.Join(2 * f, 2 * g + !bAgreeing);
                sets_.Join(2 * f + 1, 2 * g + bAgreeing);
            });
        }
    }

    /// By its first face.
    uint32_t GetSurface(uint32_t nFace) { return sets_.Find(2 * nFace) / 2; }
    /// Against that one.
    bool IsTurned(uint32_t nFace) { return sets_.Find(2 * nFace) % 2 != 0; }

private:
    Utils::DisjointSets sets_;
};

/// With all its faces as the first one runs.
struct SurfaceSums {
    /// In square millimetres, of the faces that run so and of the others.
    double areas[2] = {};
    PointD normals;
    double fVolume = 0;
    PointD border;
    double fBorder = 0;

    /// The first face is one of those that run the wrong way.
    bool IsTurned() const
    {
        // With few faces against the others, these say which way is right.
        constexpr double Few = 0.25;
        const double fShare = areas[1] / (areas[0] + areas[1]);
        if (fShare < Few || fShare > 1 - Few)
            return fShare > 0.5;
        // A scan bulges out of its border, even the flattest of lower jaws.
        return fVolume - (fBorder > 0 ? border / fBorder : border).Dot(normals) / 3 > 0;
    }
};

/// False when a fold is all that is there.
bool TurnFacesAlike(std::span<const Vertex> vertices, std::span<Face> faces)
{
    Directions directions(faces, static_cast<uint32_t>(vertices.size()));
    std::unordered_map<uint32_t, SurfaceSums> surfaces;
    for (uint32_t f = 0; f < faces.size(); ++f) {
        const auto at = [&](int i) { return PointD(vertices[faces[f].nVertices[i]].ptPosition); };
        const bool bTurned = directions.IsTurned(f);
        const PointD normal = (at(1) - at(0)).Cross(at(2) - at(0)) * (bTurned ? -0.5 : 0.5);
        SurfaceSums& surface = surfaces[directions.GetSurface(f)];
        surface.areas[bTurned] += normal.Length();
        surface.normals += normal;
        surface.fVolume += at(0).Dot(normal) / 3;
    }
    EdgeTable(faces, static_cast<uint32_t>(vertices.size()))
        .VisitEdges([&](uint32_t a, uint32_t b, std::span<const FaceSide> sides) {
            if (sides.size() != 1)
                return;
            const PointD from(vertices[a].ptPosition), to(vertices[b].ptPosition);
            SurfaceSums& surface = surfaces[directions.GetSurface(sides[0].GetFace())];
            surface.border += (from + to) * ((to - from).Length() / 2);
            surface.fBorder += (to - from).Length();
        });
    bool bTurned = false;
    for (uint32_t f = 0; f < faces.size(); ++f) {
        if (directions.IsTurned(f) != surfaces[directions.GetSurface(f)].IsTurned()) {
            std::swap(faces[f].nVertices[0], faces[f].nVertices[2]);
            bTurned = true;
        }
    }
    return bTurned;
}

/// A closed surface of voxels touches itself along edges here and there. A finished model may lack a triangle
/// beside such an edge.
bool PartClosedSurface(std::vector<Vertex>& vertices, std::vector<Face>& faces, bool bOpen)
{
    // In square millimetres. What is more open may be meant to be.
    constexpr double SmallestOpening = 10;
    if (bOpen && MeasureExtent(vertices, faces).opening.Length() > SmallestOpening)
        return false;
    std::vector<Vertex> partedVertices = vertices;
    std::vector<Face> partedFaces = faces;
    if (MendSolid(partedVertices, partedFaces, false, nullptr, bOpen ? SmallestOpening : LargestHole) !=
        SolidState::Mended)
        return false;
    vertices = std::move(partedVertices);
    faces = std::move(partedFaces);
    return true;
}

} // namespace

bool JoinTriangles(std::vector<Vertex>& vertices, std::vector<Face>& faces)
{
    const bool bCollapsed = DropCollapsed(faces);
    if (bCollapsed)
        RemoveUnusedVertices(vertices, faces);
    const auto findFlaws = [&] { return FindFlaws(faces, static_cast<uint32_t>(vertices.size())); };
    Flaws flaws = findFlaws();
    bool bDropped = DropNearTwins(vertices, faces, flaws.border);
    if (bDropped)
        flaws = findFlaws();
    const float fMissAtSeams = JoinSeams(vertices, faces, flaws.border);
    bool bJoined = fMissAtSeams > 0;
    if (bJoined)
        flaws = findFlaws();
    // Single corners along a seam are left, where an edge is short or both parts have the same place.
    const float fLargestMiss = std::max(UsualMiss, fMissAtSeams);
    if (JoinNearVertices(vertices, faces, flaws.open, fLargestMiss)) {
        bJoined = true;
        flaws = findFlaws();
    }
    while (PartLongSides(vertices, faces, flaws, fLargestMiss)) {
        bJoined = true;
        flaws = findFlaws();
    }
    if (flaws.bCrowded && DropTwins(faces, EdgeTable(faces, static_cast<uint32_t>(vertices.size())))) {
        bDropped = true;
        flaws = findFlaws();
    }
    const bool bTurned = flaws.bTurned && TurnFacesAlike(vertices, faces);
    const bool bParted = flaws.bCrowded && PartClosedSurface(vertices, faces, !flaws.open.empty());
    return bCollapsed || bJoined || bDropped || bTurned || bParted;
}

} // namespace Kiru::Geometry

#include "kiru/surface/repair/unfoldsolid.h"

#include "kiru/surface/columnlook.h"
#include "kiru/surface/crowns.h"
#include "kiru/surface/edgetable.h"
#include "kiru/surface/facesearch.h"
#include "kiru/surface/meshbox.h"
#include "kiru/surface/repair/mendsurface.h"
#include "kiru/utils/disjointsets.h"
#include "kiru/utils/parallel.h"

#include <algorithm>
#include <atomic>
#include <cmath>
#include <iterator>
#include <ranges>
#include <unordered_map>
#include <unordered_set>
#include <utility>

namespace Kiru::Geometry
{

namespace
{

using Math::PointD;

/// The new faces can cross others in their turn. Each round takes a little more away around them.
constexpr int MostRounds = 6;
/// In millimetres, from end to end. Where teeth touch, scans cross themselves in a few edges, which harms
/// nobody.
constexpr float SmallestFold = 1.5f;
/// In square millimetres.
constexpr double SmallestPocket = 1;
/// In square millimetres. Where the two sides of a wide fold are gone, little is missing between them.
constexpr double LargestGap = 1000;
/// Of the surface, what has to be left of it in one piece.
constexpr double LeastRest = 0.9;
/// In cubic millimetres.
constexpr double MostMoved = 30;
/// In cubic millimetres. No slicer stumbles over it, and no face of a tooth should go for it.
constexpr double HarmlessVolume = 0.25;
/// In square millimetres. A larger piece of the outside between folds is more than a rag of the border.
constexpr double LargestIsland = 50;

using Corners = std::array<uint32_t, 3>;
using Triangle = std::array<PointD, 3>;

/// Positive on one side of the triangle, negative on the other.
double GetSide(const PointD& a, const PointD& b, const PointD& c, const PointD& p)
{
    return (b - a).Cross(c - a).Dot(p - a);
}

/// Whether the edge across from this corner goes through the other face, whose sides its corners lie on.
/// Touching it isn't enough.
bool IsEdgeThrough(const Triangle& face, const std::array<double, 3>& sides, int nCorner,
                   const Triangle& other)
{
    const int from = (nCorner + 1) % 3, to = (nCorner + 2) % 3;
    if (!(sides[from] * sides[to] < 0))
        return false;
    const PointD &p = face[from], &q = face[to];
    const double ab = GetSide(p, q, other[0], other[1]), bc = GetSide(p, q, other[1], other[2]),
                 ca = GetSide(p, q, other[2], other[0]);
    return (ab > 0 && bc > 0 && ca > 0) || (ab < 0 && bc < 0 && ca < 0);
}

/// A face that others may cross.
class Crossing
{
public:
    Crossing(const std::vector<Vertex>& vertices, const Corners& face)
        : vertices_(vertices), face_(face), triangle_(GetTriangle(face)), normal_(GetNormal(triangle_))
    {
    }

    /// Neighbours cross when they share one corner only.
    bool With(const Corners& other) const
    {
        int nCommon = 0, nShared = 0, nSharedOfOther = 0;
        for (int i = 0; i < 3; ++i) {
            for (int j = 0; j < 3; ++j) {
                if (face_[i] == other[j]) {
                    ++nCommon;
                    nShared = i;
                    nSharedOfOther = j;
                }
            }
        }
        if (nCommon > 1)
            return false;
        // The other triangle has corners on both sides, without the one that they share.
        const auto isDivided = [nCommon](const Triangle& face, const PointD& normal, const Triangle& divided,
                                         int nCorner, std::array<double, 3>& sides) {
            for (int i = 0; i < 3; ++i)
                sides[i] = nCommon > 0 && i == nCorner ? 0 : normal.Dot(divided[i] - face[0]);
            return std::min({sides[0], sides[1], sides[2]}) < 0 &&
                   std::max({sides[0], sides[1], sides[2]}) > 0;
        };
        const Triangle b = GetTriangle(other);
        std::array<double, 3> sidesA, sidesB;
        if (!isDivided(triangle_, normal_, b, nSharedOfOther, sidesB) ||
            !isDivided(b, GetNormal(b), triangle_, nShared, sidesA))
            return false;
        if (nCommon == 1)
            return IsEdgeThrough(triangle_, sidesA, nShared, b) ||
                   IsEdgeThrough(b, sidesB, nSharedOfOther, triangle_);
        for (int i = 0; i < 3; ++i) {
            if (IsEdgeThrough(triangle_, sidesA, i, b) || IsEdgeThrough(b, sidesB, i, triangle_))
                return true;
        }
        return false;
    }

private:
    Triangle GetTriangle(const Corners& c) const
    {
        return {PointD(vertices_[c[0]].ptPosition), PointD(vertices_[c[1]].ptPosition),
                PointD(vertices_[c[2]].ptPosition)};
    }
    static PointD GetNormal(const Triangle& t) { return (t[1] - t[0]).Cross(t[2] - t[0]); }

    const std::vector<Vertex>& vertices_;
    const Corners& face_;
    const Triangle triangle_;
    const PointD normal_;
};

double GetArea(const std::vector<Vertex>& vertices, const Face& face)
{
    const auto& [a, b, c] = face.nVertices;
    return (vertices[b].ptPosition - vertices[a].ptPosition)
               .Cross(vertices[c].ptPosition - vertices[a].ptPosition)
               .Length() /
           2;
}

/// Whether it lies within the solid, or beyond a side that is turned inside out.
bool IsHidden(const std::vector<Vertex>& vertices, const std::vector<Face>& faces, uint32_t nFace)
{
    const auto getTriangle = [&](const Face& face) {
        const auto& [a, b, c] = face.nVertices;
        return Triangle{PointD(vertices[a].ptPosition), PointD(vertices[b].ptPosition),
                        PointD(vertices[c].ptPosition)};
    };
    const Triangle own = getTriangle(faces[nFace]);
    const PointD from = (own[0] + own[1] + own[2]) / 3;
    PointD outwards = (own[2] - own[0]).Cross(own[1] - own[0]);
    outwards.Normalize();
    const PointD to = from + outwards * 1000;
    int nDepth = 0;
    for (uint32_t f = 0; f < faces.size(); ++f) {
        const Triangle t = getTriangle(faces[f]);
        const double atFrom = GetSide(t[0], t[1], t[2], from), atTo = GetSide(t[0], t[1], t[2], to);
        if (f == nFace || !(atFrom * atTo < 0))
            continue;
        const double ab = GetSide(from, to, t[0], t[1]), bc = GetSide(from, to, t[1], t[2]),
                     ca = GetSide(from, to, t[2], t[0]);
        if ((ab > 0 && bc > 0 && ca > 0) || (ab < 0 && bc < 0 && ca < 0))
            nDepth += atFrom > 0 ? 1 : -1;
    }
    return nDepth != 0;
}

/// What is left of the surface without some faces. A piece goes by its lowest face.
struct Pieces {
    Pieces(const std::vector<Vertex>& vertices, const std::vector<Face>& faces,
           const std::vector<uint8_t>& removed)
        : parts(faces.size()), areas(faces.size())
    {
        EdgeTable(faces, static_cast<uint32_t>(vertices.size()))
            .VisitEdges([&](uint32_t, uint32_t, std::span<const FaceSide> sides) {
                if (sides.size() == 2 && !removed[sides[0].GetFace()] && !removed[sides[1].GetFace()])
                    parts.Join(sides[0].GetFace(), sides[1].GetFace());
            });
        for (uint32_t f = 0; f < faces.size(); ++f) {
            const double area = GetArea(vertices, faces[f]);
            fWhole += area;
            if (!removed[f])
                areas[parts.Find(f)] += area;
        }
    }

    Utils::DisjointSets parts;
    std::vector<double> areas;
    double fWhole = 0;
};

/// For each piece whether it has a vertex of its own. Else it is a bit of a wide wall, which a filling brings
/// back.
std::vector<uint8_t> FindPiecesWithInside(const std::vector<Vertex>& vertices, const std::vector<Face>& faces,
                                          const std::vector<uint8_t>& removed, Pieces& pieces)
{
    constexpr uint32_t None = UINT32_MAX, Shared = None - 1;
    std::vector<uint32_t> owners(vertices.size(), None);
    for (uint32_t f = 0; f < faces.size(); ++f) {
        const uint32_t part = removed[f] ? Shared : pieces.parts.Find(f);
        for (const uint32_t v : faces[f].nVertices)
            owners[v] = owners[v] == None || owners[v] == part ? part : Shared;
    }
    std::vector<uint8_t> hasInside(faces.size());
    for (const uint32_t part : owners) {
        if (part < Shared)
            hasInside[part] = true;
    }
    return hasInside;
}

/// Takes these faces out, with so many rings around them and all that only hung on by them; when sparing, not
/// the spared ones. False when too little would be left, or something that can be seen would go.
bool RemoveFolds(const std::vector<Vertex>& vertices, std::vector<Face>& faces,
                 std::vector<FaceTexCoords>& texCoords, const std::vector<uint32_t>& crossed, int nRings,
                 bool bSparing)
{
    const auto isSpared = [&](size_t f) { return bSparing && faces[f].nSpare != 0; };
    std::vector<uint8_t> removed(faces.size());
    for (const uint32_t f : crossed)
        removed[f] = !isSpared(f);
    std::vector<uint8_t> touched(vertices.size());
    for (int ring = 0; ring < nRings; ++ring) {
        for (size_t f = 0; f < faces.size(); ++f) {
            if (removed[f])
                std::ranges::for_each(faces[f].nVertices, [&](uint32_t v) { touched[v] = true; });
        }
        for (size_t f = 0; f < faces.size(); ++f)
            removed[f] |= !isSpared(f) &&
                          std::ranges::any_of(faces[f].nVertices, [&](uint32_t v) { return touched[v]; });
    }

    Pieces pieces(vertices, faces, removed);
    const std::vector<double>& areas = pieces.areas;
    const auto largest = static_cast<uint32_t>(std::ranges::max_element(areas) - areas.begin());
    if (areas[largest] < LeastRest * pieces.fWhole)
        return false;
    const std::vector<uint8_t> hasInside = FindPiecesWithInside(vertices, faces, removed, pieces);
    for (uint32_t part = 0; part < faces.size(); ++part) {
        if (part != largest && areas[part] > LargestIsland && hasInside[part] &&
            !IsHidden(vertices, faces, part))
            return false;
    }
    size_t nKept = 0;
    for (uint32_t f = 0; f < faces.size(); ++f) {
        if (removed[f] || pieces.parts.Find(f) != largest)
            continue;
        faces[nKept] = faces[f];
        if (!texCoords.empty())
            texCoords[nKept] = texCoords[f];
        ++nKept;
    }
    faces.resize(nKept);
    if (!texCoords.empty())
        texCoords.resize(nKept);
    return true;
}

struct Solid {
    std::vector<Vertex> vertices;
    std::vector<Face> faces;
    std::vector<FaceTexCoords> texCoords;
    /// The faces that pass through others.
    std::vector<uint32_t> folds;
    bool bUnfolded = false;
};

struct Side {
    /// The corner at which it begins.
    int nCorner = 0;
    float fLength = 0;
};

Side FindLongestSide(const std::vector<Vertex>& vertices, const Face& face)
{
    Side longest;
    for (int i = 0; i < 3; ++i) {
        const float fLength =
            vertices[face.nVertices[i]].ptPosition.Distance(vertices[face.nVertices[(i + 1) % 3]].ptPosition);
        if (fLength > longest.fLength)
            longest = {i, fLength};
    }
    return longest;
}

/// A flat base has faces that reach across it. Near folds they become small ones, so that no corner of the
/// base goes with a fold of a millimetre. False when there was nothing to do.
bool SplitLargeFaces(Solid& solid)
{
    // In millimetres.
    constexpr float Longest = 2, Narrowest = 0.001f;
    constexpr int MostHalvings = 100;
    std::vector<Vertex>& vertices = solid.vertices;
    std::vector<Math::BoundingBox> folds;
    for (const uint32_t f : solid.folds) {
        if (FindLongestSide(vertices, solid.faces[f]).fLength <= Longest)
            folds.push_back(GetBox(vertices, solid.faces[f]));
    }
    // Those on both sides of a long edge are among them.
    std::vector<uint32_t> large;
    for (uint32_t f = 0; f < solid.faces.size() && !folds.empty(); ++f) {
        if (FindLongestSide(vertices, solid.faces[f]).fLength > Longest)
            large.push_back(f);
    }

    bool bSplit = false;
    bool bMore = true;
    for (int round = 0; round < MostHalvings && std::exchange(bMore, false); ++round) {
        std::vector<Face> faces;
        for (const uint32_t f : large)
            faces.push_back(solid.faces[f]);
        const EdgeTable edges(faces, static_cast<uint32_t>(vertices.size()));
        std::vector<uint8_t> changed(faces.size());
        for (size_t i = 0; i < faces.size(); ++i) {
            const Side side = FindLongestSide(vertices, faces[i]);
            const Math::BoundingBox box = GetBox(vertices, faces[i]);
            // Halves of a face without any width would be as long as before.
            if (side.fLength <= Longest || GetArea(vertices, faces[i]) < Narrowest * side.fLength ||
                std::ranges::none_of(folds, [&](const auto& fold) { return fold.Overlaps(box); }))
                continue;
            const uint32_t from = faces[i].nVertices[side.nCorner],
                           to = faces[i].nVertices[(side.nCorner + 1) % 3];
            const std::span<const FaceSide> sides = edges.GetSides(from, to);
            if (std::ranges::any_of(sides, [&](FaceSide s) { return changed[s.GetFace()] != 0; })) {
                bMore = true;
                continue;
            }
            Vertex middle = vertices[from];
            middle.ptPosition = (middle.ptPosition + vertices[to].ptPosition) * 0.5f;
            const auto nMiddle = static_cast<uint32_t>(vertices.size());
            vertices.push_back(middle);
            for (const FaceSide s : sides) {
                changed[s.GetFace()] = true;
                const uint32_t nFace = large[s.GetFace()];
                Face half = solid.faces[nFace];
                solid.faces[nFace].nVertices[s.GetCorner()] = nMiddle;
                half.nVertices[(s.GetCorner() + 1) % 3] = nMiddle;
                large.push_back(static_cast<uint32_t>(solid.faces.size()));
                solid.faces.push_back(half);
                if (!solid.texCoords.empty())
                    solid.texCoords.push_back(FaceTexCoords(solid.texCoords[nFace]));
            }
            bSplit = bMore = true;
        }
    }
    return bSplit;
}

size_t CountSpared(const Solid& solid)
{
    return std::ranges::count_if(solid.faces, [](const Face& face) { return face.nSpare != 0; });
}

/// As far as there are fewer folds then.
void Unfold(Solid& solid, bool bSparing)
{
    const double fVolume = GetVolume(solid.vertices, solid.faces);
    Solid next = solid;
    for (int round = 0; round < MostRounds && !next.folds.empty(); ++round) {
        if (!RemoveFolds(next.vertices, next.faces, next.texCoords, next.folds, round, bSparing) ||
            MendSolid(next.vertices, next.faces, true, &next.texCoords, LargestGap) == SolidState::Broken)
            break;
        next.folds = FindFolds(next.vertices, next.faces);
        // Where much of a wall is missing, its filling lies elsewhere.
        if (bSparing && std::abs(GetVolume(next.vertices, next.faces) - fVolume) > MostMoved)
            break;
        if (next.folds.size() < solid.folds.size()) {
            solid = next;
            solid.bUnfolded = true;
        }
    }
}

/// In cubic millimetres, what around the folds lies in the solid more than once, or less than not at all.
double GetFoldVolume(const Solid& solid)
{
    constexpr float Spacing = 0.15f;
    if (solid.folds.empty())
        return 0;
    Math::BoundingBox box = GetBox(solid.vertices, solid.faces[solid.folds[0]]);
    for (const uint32_t f : solid.folds)
        box.Extend(GetBox(solid.vertices, solid.faces[f]));
    return LookAlongColumns(solid.vertices, solid.faces, box, Spacing).fFolded;
}

/// Leaves the mark to those faces of the scan that belong to teeth.
void SpareCrowns(Solid& solid)
{
    std::vector<Face> scan;
    std::ranges::copy_if(solid.faces, std::back_inserter(scan),
                         [](const Face& face) { return face.nSpare != 0; });
    const std::vector<uint8_t> onCrowns = FindVerticesOfCrowns(solid.vertices, scan);
    for (Face& face : solid.faces)
        face.nSpare = face.nSpare != 0 &&
                      std::ranges::any_of(face.nVertices, [&](uint32_t v) { return onCrowns[v] != 0; });
}

} // namespace

void MarkScan(std::span<Face> faces)
{
    for (Face& face : faces)
        face.nSpare = 1;
}

std::vector<uint32_t> FindFolds(const std::vector<Vertex>& vertices, const std::vector<Face>& faces)
{
    const Mesh::BoxHierarchy hierarchy = MakeFaceHierarchy(vertices, faces);
    struct Neighbour {
        uint32_t nFace;
        Math::BoundingBox box;
    };
    const auto getNeighbour = [&](uint32_t f) { return Neighbour{f, GetBox(vertices, faces[f])}; };
    // Without branches: half the boxes overlap, and no processor guesses which.
    const auto pickOverlapping = [](const std::vector<Neighbour>& from, const Math::BoundingBox& box,
                                    std::vector<Neighbour>& picked) {
        picked.resize(from.size());
        size_t nPicked = 0;
        for (const Neighbour& neighbour : from) {
            const auto &low = neighbour.box.ptMin, &high = neighbour.box.ptMax;
            picked[nPicked] = neighbour;
            nPicked += (low.x <= box.ptMax.x) & (box.ptMin.x <= high.x) & (low.y <= box.ptMax.y) &
                       (box.ptMin.y <= high.y) & (low.z <= box.ptMax.z) & (box.ptMin.z <= high.z);
        }
        picked.resize(nPicked);
    };
    // Each pair is tried once, and few cross.
    std::vector<uint8_t> crosses(faces.size());
    constexpr size_t Block = 128, GroupsAtOnce = 8;
    Utils::ForBlocks(hierarchy.GetGroupCount(), Block, [&](size_t begin, size_t end) {
        std::vector<Neighbour> region, around, near;
        for (size_t group = begin; group < end; ++group) {
            if ((group - begin) % GroupsAtOnce == 0) {
                Math::BoundingBox box = hierarchy.GetGroupBox(group);
                for (size_t next = group + 1; next < std::min(group + GroupsAtOnce, end); ++next)
                    box.Extend(hierarchy.GetGroupBox(next));
                region.clear();
                hierarchy.Visit([&](const Math::BoundingBox& other) { return box.Overlaps(other); },
                                [&](uint32_t f) { region.push_back(getNeighbour(f)); });
            }
            pickOverlapping(region, hierarchy.GetGroupBox(group), around);
            for (const uint32_t f : hierarchy.GetGroup(group)) {
                pickOverlapping(around, getNeighbour(f).box, near);
                const Crossing crossing(vertices, faces[f].nVertices);
                for (const Neighbour& neighbour : near) {
                    if (neighbour.nFace > f && crossing.With(faces[neighbour.nFace].nVertices)) {
                        std::atomic_ref(crosses[f]).store(true, std::memory_order_relaxed);
                        std::atomic_ref(crosses[neighbour.nFace]).store(true, std::memory_order_relaxed);
                    }
                }
            }
        }
    });

    std::vector<uint32_t> numbers;
    std::vector<uint8_t> removed(faces.size());
    // What crosses in one place is one fold, by one of its vertices.
    Utils::DisjointSets folds(vertices.size());
    for (uint32_t f = 0; f < faces.size(); ++f) {
        if (!crosses[f])
            continue;
        numbers.push_back(f);
        removed[f] = true;
        const Math::BoundingBox box = getNeighbour(f).box;
        const Crossing crossing(vertices, faces[f].nVertices);
        uint32_t nOther = f;
        hierarchy.Visit([&](const Math::BoundingBox& other) { return box.Overlaps(other); },
                        [&](uint32_t g) {
                            if (nOther == f && crosses[g] && g != f && crossing.With(faces[g].nVertices))
                                nOther = g;
                        });
        for (const uint32_t v : faces[f].nVertices)
            folds.Join(v, faces[nOther].nVertices[0]);
    }
    if (numbers.empty())
        return numbers;
    std::unordered_map<uint32_t, Math::BoundingBox> boxes;
    for (const uint32_t f : numbers) {
        const Math::BoundingBox box = getNeighbour(f).box;
        boxes.try_emplace(folds.Find(faces[f].nVertices[0]), box).first->second.Extend(box);
    }
    // A large pocket can hang on by a small place.
    Pieces pieces(vertices, faces, removed);
    const double fLargest = std::ranges::max(pieces.areas);
    std::unordered_set<uint32_t> pockets;
    for (uint32_t f = 0; f < faces.size(); ++f) {
        const double area = pieces.areas[pieces.parts.Find(f)];
        if (!removed[f] && area > SmallestPocket && area < fLargest)
            std::ranges::for_each(faces[f].nVertices, [&](uint32_t v) { pockets.insert(folds.Find(v)); });
    }
    std::erase_if(numbers, [&](uint32_t f) {
        const uint32_t fold = folds.Find(faces[f].nVertices[0]);
        return boxes[fold].ptMin.Distance(boxes[fold].ptMax) < SmallestFold && !pockets.contains(fold);
    });
    return numbers;
}

bool UnfoldSolid(std::vector<Vertex>& vertices, std::vector<Face>& faces,
                 std::vector<FaceTexCoords>* pTexCoords)
{
    std::vector<uint32_t> folds = FindFolds(vertices, faces);
    if (folds.empty())
        return false;
    Solid before{vertices, faces, pTexCoords ? *pTexCoords : std::vector<FaceTexCoords>(), std::move(folds)};
    if (SplitLargeFaces(before))
        before.folds = FindFolds(before.vertices, before.faces);
    SpareCrowns(before);
    Solid after = before;
    Unfold(after, false);
    if (CountSpared(after) < CountSpared(before)) {
        Solid sparing = before;
        Unfold(sparing, true);
        Solid rest = sparing;
        Unfold(rest, false);
        // A few faces along a gum line are nothing beside a fold, but more are worth more than a hair.
        const size_t nFew = CountSpared(before) / 1000;
        if (CountSpared(rest) + nFew < CountSpared(sparing) && GetFoldVolume(sparing) < HarmlessVolume)
            sparing.folds.clear();
        else
            sparing = std::move(rest);
        const auto isBetter = [nFew](const Solid& a, const Solid& b) {
            const size_t nTolerated = a.folds.empty() && !b.folds.empty() ? nFew : 0;
            return a.folds.size() <= b.folds.size() && CountSpared(a) + nTolerated > CountSpared(b);
        };
        if (isBetter(sparing, after))
            after = std::move(sparing);
    }
    if (!after.bUnfolded)
        return false;
    vertices = std::move(after.vertices);
    faces = std::move(after.faces);
    if (pTexCoords)
        *pTexCoords = std::move(after.texCoords);
    return true;
}

} // namespace Kiru::Geometry

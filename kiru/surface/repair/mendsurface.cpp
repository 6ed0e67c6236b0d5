/*
 * Turns a triangle mesh into a surface whose edges have one face on either side, or a border where
 * it is meant to stay open, and answers whether a mesh is closed, thin or made of several bodies.
 * Mender does the repair: it welds vertices at one place, links the sides of faces that run
 * against each other, drops what can't be linked, and fills holes until none is left to fill or
 * its rounds are used up. The links in across_ and the marks in dropped_ are built anew by each
 * cleaning and must agree with the order of the faces. The checks work on the bare arrays and
 * change nothing. Throughout, faces run clockwise seen from outside, so a solid has a negative
 * volume and a cavity a positive one.
 */
#include "kiru/surface/repair/mendsurface.h"

#include "kiru/surface/distinctpoints.h"
#include "kiru/surface/edgetable.h"
#include "kiru/surface/meshbox.h"
#include "kiru/surface/meshparts.h"
#include "kiru/surface/repair/holefilling.h"
#include "kiru/surface/repair/roundfilling.h"
#include "kiru/surface/repair/sewrags.h"
#include "kiru/utils/disjointsets.h"
#include "kiru/utils/parallel.h"
#include "kiru/utils/workarray.h"

#include <algorithm>
#include <atomic>
#include <cmath>
#include <list>
#include <numeric>
#include <unordered_map>
#include <utility>

namespace Kiru::Geometry
{

namespace
{

// Larger than the number of a side, so a comparison such as the one in FindParts passes over
// borders without a test of their own.
constexpr uint32_t None = UINT32_MAX;
/// Of the area of the largest part.
constexpr double Crumb = 0.02;
/// However large, a hole is filled that a few of the large faces of a flat base have left.
constexpr size_t FewCorners = 24;
/// A filling can be crowded in its turn. Each round takes a little more away around it.
constexpr int MostFillings = 12;

/// Side 3 f + i begins at corner i of face f.
uint32_t GetNextSide(uint32_t nSide)
{
    // Stays within the face: of face 2 with the sides 6, 7 and 8, the one after 8 is 6.
    return nSide % 3 == 2 ? nSide - 2 : nSide + 1;
}

uint32_t GetPreviousSide(uint32_t nSide)
{
    return nSide % 3 == 0 ? nSide + 2 : nSide - 1;
}

uint32_t GetStart(std::span<const Face> faces, uint32_t nSide)
{
    return faces[nSide / 3].nVertices[nSide % 3];
}

uint32_t GetNumber(FaceSide side)
{
    return 3 * side.GetFace() + side.GetCorner();
}

// Both sides belong to one edge, so different starts mean that they run against each other. With
// equal starts the two faces are turned opposite ways and don't fit together.
bool IsPair(std::span<const Face> faces, std::span<const FaceSide> sides)
{
    return sides.size() == 2 && GetStart(faces, GetNumber(sides[0])) != GetStart(faces, GetNumber(sides[1]));
}

bool IsCollapsed(const Face& face)
{
    const auto& [a, b, c] = face.nVertices;
    return a == b || b == c || c == a;
}

/// For each vertex the first one at its place; empty when each has a place of its own.
std::vector<uint32_t> FindTwins(std::span<const Vertex> vertices)
{
    std::vector<Math::Point> places(vertices.size());
    std::ranges::transform(vertices, places.begin(), &Vertex::ptPosition);
    std::vector<uint32_t> numbers = NumberDistinctPoints(places);
    // Numbers are given in the order in which places first appear, so the last vertex has the
    // highest possible number just when no place came before.
    if (numbers.empty() || numbers.back() + 1 == numbers.size())
        return {};
    std::vector<uint32_t> firsts;
    for (uint32_t v = 0; v < numbers.size(); ++v) {
        // A number not met before equals the count of those met. Places A, B, A, C have the
        // numbers 0, 1, 0, 2 and become 0, 1, 0, 3.
        if (numbers[v] == firsts.size())
            firsts.push_back(v);
        numbers[v] = firsts[numbers[v]];
    }
    return numbers;
}

void Renumber(std::span<Face> faces, std::span<const uint32_t> numbers)
{
    for (Face& face : faces) {
        for (uint32_t& v : face.nVertices)
            v = numbers[v];
    }
}

/// 0 for a face that isn't finite.
double GetArea(std::span<const Vertex> vertices, const Face& face)
{
    const auto at = [&](int i) { return vertices[face.nVertices[i]].ptPosition; };
    const double area = (at(1) - at(0)).Cross(at(2) - at(0)).Length() / 2;
    // A single NaN would otherwise spoil the sum of its part and with it the comparison with the
    // largest.
    return std::isfinite(area) ? area : 0;
}

struct Part {
    // The volume has a sign: negative for a body, positive for the inner wall of a cavity.
    double area = 0;
    double volume = 0;
    bool bCrumb = false;
};

/// Empty for a mesh in one piece.
std::vector<Part> MeasureParts(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    const std::vector<uint32_t> numbers = NumberParts(faces, static_cast<uint32_t>(vertices.size()));
    const uint32_t nLast = numbers.empty() ? 0 : std::ranges::max(numbers);
    // Parts are numbered from 0, so a highest number of 0 is a single part, or no face at all.
    // Callers must take the empty result for both.
    if (nLast == 0)
        return {};
    std::vector<Part> parts(nLast + 1);
    for (size_t f = 0; f < faces.size(); ++f) {
        parts[numbers[f]].area += GetArea(vertices, faces[f]);
        parts[numbers[f]].volume += GetVolume(vertices, faces.subspan(f, 1));
    }
    const double largest = std::ranges::max(parts, {}, &Part::area).area;
    // With a largest part of 500, those below 10 are crumbs. The largest itself is never below its
    // own share.
    for (Part& part : parts)
        part.bCrumb = part.area < Crumb * largest;
    return parts;
}

/// Of a face at a vertex, the other corners in its order.
struct Wing {
    uint32_t nFirst;
    uint32_t nLast;
};

/// Whether one way around their vertex leads over all of them. May change their order.
bool IsWholeFan(std::span<Wing> wings)
{
    // Thousands can meet in the middle of a base.
    constexpr size_t Few = 32;
    const bool bMany = wings.size() > Few;
    if (bMany)
        std::ranges::sort(wings, {}, &Wing::nFirst);
    size_t nMet = 0, nNow = 0;
    // The count also ends a walk that runs into a ring without the first wing and would never come
    // back.
    while (nMet < wings.size() && (nMet == 0 || nNow != 0)) {
        const uint32_t nNext = wings[nNow].nLast;
        const auto found = bMany ? std::ranges::lower_bound(wings, nNext, {}, &Wing::nFirst)
                                 : std::ranges::find(wings, nNext, &Wing::nFirst);
        if (found == wings.end() || found->nFirst != nNext)
            return false;
        nNow = found - wings.begin();
        ++nMet;
    }
    return nNow == 0 && nMet == wings.size();
}

/// At each vertex: then two opposed faces meet at every edge.
bool HaveWholeFans(std::span<const Face> faces, size_t nVertices)
{
    // A collapsed face would pass below: (a, a, b) gives a the wings {a,b} and {b,a}, and b the
    // wing {a,a}, which are rings in themselves.
    if (std::ranges::any_of(faces, IsCollapsed))
        return false;
    // Wings of all vertices lie in one array, sorted by counting. The counts are entered one place
    // further on, so that after summing ends[v] is where those of v begin.
    std::vector<uint32_t> ends(nVertices + 1);
    for (const Face& face : faces) {
        for (const uint32_t v : face.nVertices)
            ++ends[v + 1];
    }
    std::partial_sum(ends.begin(), ends.end(), ends.begin());
    // While they are filled in, the beginning of a vertex moves on to its end.
    Utils::WorkArray<Wing> wings(3 * faces.size());
    for (const Face& face : faces) {
        const auto& [a, b, c] = face.nVertices;
        wings[ends[a]++] = {b, c};
        wings[ends[b]++] = {c, a};
        wings[ends[c]++] = {a, b};
    }
    constexpr size_t BlockSize = 16384;
    std::atomic<bool> bWhole = true;
    Utils::ForBlocks(nVertices, BlockSize, [&](size_t begin, size_t end) {
        for (size_t v = begin; v < end && bWhole; ++v) {
            // Two vertices with three wings each have the beginnings 0, 3, 6 before filling and 3,
            // 6, 6 after it, so the end of the vertex before is the beginning of this one. The
            // ranges don't overlap, which lets the blocks sort them side by side.
            const uint32_t nFirst = v == 0 ? 0 : ends[v - 1];
            if (!IsWholeFan(std::span(wings).subspan(nFirst, ends[v] - nFirst)))
                bWhole = false;
        }
    });
    return bWhole;
}

// Holds references to the caller's arrays and changes them in place. Faces to be dropped are only
// marked at first, so that side numbers hold until RemoveDropped closes the gaps.
class Mender
{
public:
    Mender(std::vector<Vertex>& vertices, std::vector<Face>& faces, std::vector<FaceTexCoords>* pTexCoords,
           double fLargestHole = LargestHole)
        : vertices_(vertices), faces_(faces),
          pTexCoords_(pTexCoords && !pTexCoords->empty() ? pTexCoords : nullptr), fLargestHole_(fLargestHole)
    {
    }

    /// False when nothing has changed.
    bool Mend(bool bKeepBorders, bool bDropCrumbs);
    /// After Mend.
    bool IsClosed() const { return !faces_.empty() && std::ranges::find(across_, None) == across_.end(); }

private:
    void Clean(bool bDropCrumbs);
    void LinkSides();
    void DropCrowd(std::span<const FaceSide> sides);
    bool DropLooseFans();
    void DropCrumbs();
    void Drop(uint32_t nFace);
    void RemoveDropped();
    Utils::DisjointSets FindParts() const;
    std::vector<std::list<uint32_t>> FindHoles(bool bKeepBorders) const;

    std::vector<Vertex>& vertices_;
    std::vector<Face>& faces_;
    // Null when there are none, also for an empty array; otherwise kept at one entry for each
    // face, in the same order.
    std::vector<FaceTexCoords>* pTexCoords_;
    const double fLargestHole_;
    /// For each side the one that runs against it.
    std::vector<uint32_t> across_;
    std::vector<uint8_t> dropped_;
    bool bChanged_ = false;
};

// Cuts the links on both ends, so the neighbours get borders and no side points to a dropped face.
// A second call for the same face finds nothing more to cut.
void Mender::Drop(uint32_t nFace)
{
    dropped_[nFace] = true;
    for (uint32_t side = 3 * nFace; side < 3 * nFace + 3; ++side) {
        if (across_[side] != None)
            across_[std::exchange(across_[side], None)] = None;
    }
}

// Needs the links of dropped faces to be cut already, as Drop does: such faces have no new number
// to translate to.
void Mender::RemoveDropped()
{
    if (std::ranges::find(dropped_, true) == dropped_.end())
        return;
    std::vector<uint32_t> numbers(faces_.size());
    uint32_t nKept = 0;
    for (uint32_t f = 0; f < faces_.size(); ++f) {
        if (dropped_[f])
            continue;
        faces_[nKept] = faces_[f];
        if (pTexCoords_)
            (*pTexCoords_)[nKept] = (*pTexCoords_)[f];
        std::copy_n(&across_[3 * f], 3, &across_[3 * nKept]);
        numbers[f] = nKept++;
    }
    faces_.resize(nKept);
    if (pTexCoords_)
        pTexCoords_->resize(nKept);
    across_.resize(3 * size_t{nKept});
    // Done after the loop because a partner further back hasn't got its new number earlier. When
    // face 1 of three goes, face 2 becomes 1 and its side 7 becomes 4.
    for (uint32_t& side : across_) {
        if (side != None)
            side = 3 * numbers[side / 3] + side % 3;
    }
    dropped_.assign(nKept, false);
    bChanged_ = true;
}

/// Of a face that is there twice the first stays; if that isn't the matter, all go.
void Mender::DropCrowd(std::span<const FaceSide> sides)
{
    // All sides here lie on one edge, so the start and the opposite corner settle the whole face
    // and the way it runs. The same face turned round has another start and isn't taken for a
    // repetition.
    const auto getCorners = [this](FaceSide side) {
        const uint32_t nSide = GetNumber(side);
        return std::pair(GetStart(faces_, nSide), GetStart(faces_, GetPreviousSide(nSide)));
    };
    std::vector<FaceSide> left;
    for (const FaceSide side : sides) {
        // Three are a crowd already, so a heap of faces isn't searched over and over.
        const bool bTwice = left.size() < 3 && std::ranges::any_of(left, [&](FaceSide other) {
                                return getCorners(other) == getCorners(side);
                            });
        if (bTwice || IsCollapsed(faces_[side.GetFace()]))
            dropped_[side.GetFace()] = true;
        else
            left.push_back(side);
    }
    // Once repeated and collapsed faces are out, an ordinary pair may remain and is linked. One
    // face left alone simply gets a border here.
    if (IsPair(faces_, left)) {
        across_[GetNumber(left[0])] = GetNumber(left[1]);
        across_[GetNumber(left[1])] = GetNumber(left[0]);
    } else if (left.size() > 1) {
        for (const FaceSide side : left)
            dropped_[side.GetFace()] = true;
    }
}

void Mender::LinkSides()
{
    across_.assign(3 * faces_.size(), None);
    dropped_.assign(faces_.size(), false);
    // No two edges have a side in common.
    const auto isCrowd = [this](uint32_t, uint32_t, std::span<const FaceSide> sides) {
        const bool bPair = IsPair(faces_, sides);
        if (bPair) {
            across_[GetNumber(sides[0])] = GetNumber(sides[1]);
            across_[GetNumber(sides[1])] = GetNumber(sides[0]);
        }
        return !bPair && sides.size() > 1;
    };
    EdgeTable(faces_, static_cast<uint32_t>(vertices_.size()))
        .VisitEdges(isCrowd, [this](uint32_t, uint32_t, auto sides) { DropCrowd(sides); });
    // A face can be linked at one edge and dropped at another. Which ones go is known after all
    // edges are through, so their links are cut here.
    for (uint32_t f = 0; f < faces_.size(); ++f) {
        if (dropped_[f] || IsCollapsed(faces_[f]))
            Drop(f);
    }
}

/// Where several fans meet at a vertex, the one with the most faces stays. False when there is no such place.
bool Mender::DropLooseFans()
{
    // By side, not by face: a side stands for the corner it begins at, and each of the three
    // corners of a face lies in a fan of its own.
    std::vector<uint8_t> seen(across_.size());
    // Calls visit with each side that leaves the vertex in the fan of this one.
    const auto walk = [this](uint32_t nFirst, const auto& visit) {
        uint32_t side = nFirst;
        do {
            visit(side);
            // The previous side runs into the vertex, so the one across it leaves the vertex
            // again, in the neighbouring face.
            side = across_[GetPreviousSide(side)];
        } while (side != None && side != nFirst);
        // A border ended the walk before it came round. The faces on the other side of the first
        // one are still unmet and are fetched going backwards. A closed fan skips this.
        for (uint32_t back = nFirst; side == None && across_[back] != None;)
            visit(back = GetNextSide(across_[back]));
    };

    struct Fan {
        uint32_t nSide = None;
        uint32_t nFaces = 0;
    };
    std::vector<Fan> largest(vertices_.size());
    std::vector<uint32_t> loose;
    for (uint32_t first = 0; first < across_.size(); ++first) {
        if (seen[first] || dropped_[first / 3])
            continue;
        Fan fan{first};
        walk(first, [&](uint32_t side) {
            seen[side] = true;
            ++fan.nFaces;
        });
        Fan& kept = largest[GetStart(faces_, first)];
        // With fans of 5, 2 and 6 faces, the 5 are kept first, the 2 are loose, then the 6 take
        // the place of the 5, which become loose. Of equal fans the earlier stays.
        if (fan.nFaces > kept.nFaces)
            std::swap(fan, kept);
        if (fan.nSide != None)
            walk(fan.nSide, [&](uint32_t side) { loose.push_back(side / 3); });
    }
    // Not before all fans are walked, since dropping cuts the very links the walks follow. A face
    // may be listed more than once.
    for (const uint32_t f : loose)
        Drop(f);
    return !loose.empty();
}

/// Of the faces, which hang together by their edges.
Utils::DisjointSets Mender::FindParts() const
{
    Utils::DisjointSets parts(faces_.size());
    constexpr size_t BlockSize = 49152;
    Utils::ForBlocks(across_.size(), BlockSize, [&](size_t begin, size_t end) {
        for (size_t side = begin; side < end; ++side) {
            // Both sides of a pair name each other; taking the one with the higher number joins
            // each pair once.
            if (across_[side] < side)
                parts.Join(static_cast<uint32_t>(side / 3), across_[side] / 3);
        }
    });
    return parts;
}

void Mender::DropCrumbs()
{
    Utils::DisjointSets parts = FindParts();
    // A short cut for the usual mesh in one piece. Should its part go by another number than that
    // of its first face, the sums below are made and drop nothing.
    const uint32_t nFirst = static_cast<uint32_t>(std::ranges::find(dropped_, false) - dropped_.begin());
    bool bWhole = true;
    for (uint32_t f = nFirst; f < faces_.size() && bWhole; ++f)
        bWhole = dropped_[f] || parts.Find(f) == nFirst;
    if (bWhole)
        return;
    std::vector<double> areas(faces_.size());
    double largest = 0;
    for (uint32_t f = 0; f < faces_.size(); ++f) {
        // The areas only grow while they are summed, so the greatest value on the way is also the
        // greatest in the end.
        if (!dropped_[f])
            largest = std::max(largest, areas[parts.Find(f)] += GetArea(vertices_, faces_[f]));
    }
    for (uint32_t f = 0; f < faces_.size(); ++f) {
        // Dropped faces have no links and no area, so they are parts by themselves and are dropped
        // once more without effect.
        if (areas[parts.Find(f)] < Crumb * largest)
            Drop(f);
    }
}

// Dropping a fan can cut a part in two or leave new loose fans at other vertices, so both steps
// repeat until no vertex has more than one fan. This ends, as every further round has taken away
// at least one face.
void Mender::Clean(bool bDropCrumbs)
{
    LinkSides();
    // Crumbs first: one that hangs by a vertex may have the larger fan there.
    do {
        if (bDropCrumbs)
            DropCrumbs();
    } while (DropLooseFans());
    RemoveDropped();
}

std::vector<std::list<uint32_t>> Mender::FindHoles(bool bKeepBorders) const
{
    struct Border {
        std::list<uint32_t> vertices;
        uint32_t nFace;
        double length = 0;
    };
    // On a clean surface one border side at most leaves a vertex.
    std::unordered_map<uint32_t, uint32_t> leaving;
    // Borders are traced in the order of sides, so their order doesn't depend on that of the hash
    // map.
    std::vector<uint32_t> open;
    for (uint32_t side = 0; side < across_.size(); ++side) {
        if (across_[side] == None) {
            leaving[GetStart(faces_, side)] = side;
            open.push_back(side);
        }
    }
    std::vector<Border> borders;
    for (const uint32_t first : open) {
        Border border{{}, first / 3};
        // Each vertex is taken out of the map as it is passed. The walk therefore ends when it is
        // back at its start, and later sides of the same border find nothing and give an empty
        // one.
        for (auto next = leaving.find(GetStart(faces_, first)); next != leaving.end();) {
            // Both ends are read before the entry is erased, which makes the iterator invalid.
            const uint32_t from = next->first, to = GetStart(faces_, GetNextSide(next->second));
            border.vertices.push_back(from);
            border.length += vertices_[from].ptPosition.Distance(vertices_[to].ptPosition);
            leaving.erase(next);
            next = leaving.find(to);
        }
        if (!border.vertices.empty())
            borders.push_back(std::move(border));
    }

    // In each part the longest border stays open: of borders 120, 8 and 3 long, the last two may
    // be filled. The pointers hold because nothing is added to the borders any more. A single
    // border is the longest of its part and needs no search.
    if (bKeepBorders && borders.size() > 1) {
        Utils::DisjointSets parts = FindParts();
        std::unordered_map<uint32_t, Border*> longest;
        for (Border& border : borders) {
            Border*& pLongest = longest[parts.Find(border.nFace)];
            if (!pLongest || border.length > pLongest->length)
                pLongest = &border;
        }
        for (const auto& entry : longest)
            entry.second->vertices.clear();
    } else if (bKeepBorders) {
        borders.clear();
    }
    std::vector<std::list<uint32_t>> holes;
    for (Border& border : borders) {
        if (!border.vertices.empty() &&
            (border.vertices.size() <= FewCorners || IsSmallHole(vertices_, border.vertices, fLargestHole_)))
            holes.push_back(std::move(border.vertices));
    }
    return holes;
}

bool Mender::Mend(bool bKeepBorders, bool bDropCrumbs)
{
    // First of all, since sides are matched by vertex numbers: two corners at one place with
    // different numbers would leave a seam open.
    if (const std::vector<uint32_t> twins = FindTwins(vertices_); !twins.empty()) {
        Renumber(faces_, twins);
        bChanged_ = true;
    }
    if (bKeepBorders && SewRags(vertices_, faces_, pTexCoords_))
        bChanged_ = true;
    Clean(bDropCrumbs);
    // Measured once, before any filling makes the opening smaller. Without a rim, a surface that
    // may keep its borders has every border treated as a hole, like a solid.
    const bool bHasRim = bKeepBorders && HasRim(MeasureExtent(vertices_, faces_));
    for (int round = 0; round < MostFillings; ++round) {
        const std::vector<std::list<uint32_t>> holes = FindHoles(bHasRim);
        if (holes.empty())
            break;
        const size_t nFaces = faces_.size();
        FillHoles(vertices_, faces_, holes);
        if (bKeepBorders)
            RoundFilling(vertices_, faces_, nFaces);
        // The new faces stand at the end and get empty coordinates, so that the next cleaning can
        // move both arrays alike.
        if (pTexCoords_)
            pTexCoords_->resize(faces_.size());
        bChanged_ = true;
        // Also after the last round, so the links IsClosed looks at belong to the final faces.
        Clean(bDropCrumbs);
    }
    // A mesh that needed no repair keeps even its unused vertices and remains exactly as it was.
    if (bChanged_)
        RemoveUnusedVertices(vertices_, faces_);
    return bChanged_;
}

} // namespace

bool MendSurface(std::vector<Vertex>& vertices, std::vector<Face>& faces,
                 std::vector<FaceTexCoords>* pTexCoords, bool bDropCrumbs)
{
    return Mender(vertices, faces, pTexCoords).Mend(true, bDropCrumbs);
}

SolidState MendSolid(std::vector<Vertex>& vertices, std::vector<Face>& faces, bool bDropCrumbs,
                     std::vector<FaceTexCoords>* pTexCoords, double fLargestHole)
{
    Mender mender(vertices, faces, pTexCoords, fLargestHole);
    const bool bChanged = mender.Mend(false, bDropCrumbs);
    // Written as a negation so that a volume that isn't a number counts as broken too, like one of
    // zero or one turned inside out. The arrays keep the repairs made so far even then.
    if (!mender.IsClosed() || !(GetVolume(vertices, faces) < 0))
        return SolidState::Broken;
    return bChanged ? SolidState::Mended : SolidState::Whole;
}

// Looks at edges and not at vertices: bodies that touch in a single point pass here, but not in
// IsCleanSolid. Vertices at one place count as one, without changing the caller's mesh.
bool IsSolid(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    // Most scans are known to be open at once.
    if (!IsClosed(MeasureExtent(vertices, faces)))
        return false;
    const auto isClosed = [&vertices](std::span<const Face> all) {
        const auto isOpen = [all](uint32_t, uint32_t, auto sides) { return !IsPair(all, sides); };
        bool bClosed = std::ranges::none_of(all, IsCollapsed);
        EdgeTable(all, static_cast<uint32_t>(vertices.size()))
            .VisitEdges(isOpen, [&](uint32_t, uint32_t, auto) { bClosed = false; });
        return bClosed;
    };
    // Both keep one thread busy, and few meshes have twins.
    std::vector<uint32_t> twins;
    bool bClosed = false;
    // Each task writes a variable of its own. The first answer is thrown away if there are twins,
    // because seams between them look open until they are welded.
    Utils::ForBlocks(2, 1, [&](size_t task, size_t) {
        if (task == 0)
            bClosed = isClosed(faces);
        else
            twins = FindTwins(vertices);
    });
    if (!twins.empty()) {
        std::vector<Face> welded(faces.begin(), faces.end());
        Renumber(welded, twins);
        bClosed = isClosed(welded);
    }
    return bClosed;
}

// Stricter than IsSolid: the faces at a vertex must form one ring, and no two vertices may share a
// place. A mesh without faces has no volume and fails.
bool IsCleanSolid(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    bool bWhole = false, bDistinct = false;
    double volume = 0;
    Utils::ForBlocks(3, 1, [&](size_t task, size_t) {
        if (task == 0)
            bWhole = HaveWholeFans(faces, vertices.size());
        else if (task == 1)
            bDistinct = FindTwins(vertices).empty();
        else
            volume = GetVolume(vertices, faces);
    });
    return bWhole && bDistinct && volume < 0;
}

// Needs at least one corner. A square with sides of 2 gives four triangles of 1 around its middle,
// so 4 in all.
bool IsSmallHole(std::span<const Vertex> vertices, const std::list<uint32_t>& hole, double fLargest)
{
    // As large as a fan from its middle.
    Math::Point middle;
    for (const uint32_t v : hole)
        middle += vertices[v].ptPosition / static_cast<float>(hole.size());
    double area = 0;
    // Beginning with the last corner closes the ring: the first triangle lies between the last and
    // the first corner.
    uint32_t last = hole.back();
    for (const uint32_t v : hole)
        area += (vertices[std::exchange(last, v)].ptPosition - middle)
                    .Cross(vertices[v].ptPosition - middle)
                    .Length() /
                2;
    return area <= fLargest;
}

Extent MeasureExtent(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    constexpr size_t BlockSize = 16384;
    // A sum for each block keeps the threads apart, and adding them in order gives the same result
    // whatever thread was done first.
    std::vector<Extent> blocks(faces.size() / BlockSize + 1);
    Utils::ForBlocks(faces.size(), BlockSize, [&](size_t begin, size_t end) {
        Extent& block = blocks[begin / BlockSize];
        for (const Face& face : faces.subspan(begin, end - begin)) {
            const auto at = [&](int i) { return Math::PointD(vertices[face.nVertices[i]].ptPosition); };
            const Math::PointD a = at(0), b = at(1), c = at(2);
            // The signed volume of the tetrahedron between the face and the origin. Over a closed
            // surface the parts outside cancel out.
            block.volume += a.Dot(b.Cross(c)) / 6;
            const Math::PointD normal = (b - a).Cross(c - a) / 2;
            block.area += normal.Length();
            block.opening += normal;
        }
    });
    Extent sum;
    for (const Extent& block : blocks) {
        sum.area += block.area;
        sum.volume += block.volume;
        sum.opening += block.opening;
    }
    return sum;
}

// A quick test that can refuse but not prove: the openings at both ends of a tube cancel out as
// well. IsSolid therefore looks at the edges afterwards.
bool IsClosed(const Extent& extent)
{
    // In square millimetres. What of a closed surface looks one way is as large as what looks the other way.
    constexpr double CertainlyOpen = 1;
    return extent.volume < 0 && extent.opening.Length() <= CertainlyOpen;
}

bool HasRim(const Extent& extent)
{
    constexpr double LeastShare = 0.04;
    // A share of the area, so size doesn't matter. The shell of half a ball has an opening half as
    // large as its area and a rim; on 1000 square millimetres, an opening of up to 40 is no rim.
    return extent.opening.Length() > LeastShare * extent.area;
}

std::optional<double> MeasureThickness(std::span<const Vertex> vertices, std::span<const Face> faces,
                                       const Extent& extent)
{
    // In square millimetres.
    constexpr double LargestOpening = 50;
    if (HasRim(extent) || extent.opening.Length() >= LargestOpening || extent.area <= 0)
        return {};
    // As seen from its middle, where a tiny hole makes no difference.
    const Math::PointD middle(GetBox(vertices, faces).GetCenter());
    // A thin plate has nearly its area twice over, hence the 2: one of 10 by 10 by 1 has a volume
    // of -100 and an area of 240, which gives 0.83. The term with the opening moves the volume
    // from the origin to the middle and is zero for a closed surface. A surface turned inside out
    // gives a negative thickness.
    return -2 * (extent.volume - middle.Dot(extent.opening) / 3) / extent.area;
}

bool IsThinShell(std::span<const Vertex> vertices, std::span<const Face> faces, double fThickest)
{
    // In square millimetres. A single tooth is as thin.
    constexpr double SmallestJaw = 2000;
    const Extent extent = MeasureExtent(vertices, faces);
    if (extent.area <= SmallestJaw)
        return false;
    const std::optional<double> thickness = MeasureThickness(vertices, faces, extent);
    return thickness && std::abs(*thickness) < fThickest;
}

// For an open surface the result depends on where the origin lies. MeasureParts calls this face by
// face and adds up the shares.
double GetVolume(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    double sum = 0;
    for (const Face& face : faces) {
        const auto at = [&](int i) { return Math::PointD(vertices[face.nVertices[i]].ptPosition); };
        sum += at(0).Dot(at(1).Cross(at(2)));
    }
    return sum / 6;
}

bool HasCrumbs(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    return std::ranges::any_of(MeasureParts(vertices, faces), &Part::bCrumb);
}

// A mesh in one piece isn't counted but gets the default values of Bodies, whichever way it is
// turned. A part without volume counts as a solid.
Bodies CountBodies(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    const std::vector<Part> parts = MeasureParts(vertices, faces);
    if (parts.empty())
        return {};
    Bodies bodies{0, 0};
    for (const Part& part : parts) {
        if (!part.bCrumb)
            ++(part.volume > 0 ? bodies.nCavities : bodies.nSolids);
    }
    return bodies;
}

// One entry for each face, or empty when there is no cavity or just one part. Crumbs are included
// here, unlike in CountBodies.
std::vector<bool> FindCavityFaces(std::span<const Vertex> vertices, std::span<const Face> faces)
{
    const std::vector<Part> parts = MeasureParts(vertices, faces);
    if (std::ranges::none_of(parts, [](const Part& part) { return part.volume > 0; }))
        return {};
    std::vector<bool> around;
    // Numbers the same faces again as MeasureParts did, so the numbers fit its parts.
    for (const uint32_t nPart : NumberParts(faces, static_cast<uint32_t>(vertices.size())))
        around.push_back(parts[nPart].volume > 0);
    return around;
}

} // namespace Kiru::Geometry
